import { GetRecordsDocument } from '@/api/generated/GetRecords';
import { useGetRecordStats } from '@/api/generated/GetRecordStats';
import { GetRecordsV2Document } from '@/api/generated/GetRecordsV2';
import { useParseQuery } from '@/api/queryResults';
import type { GetRecordStats, RecordFilter, RecordStatsFilter } from '@/api/types';
import { useConfiguration } from '@/core/configuration';
import { useFlag } from '@/core/flags/flags';
import type { ListState } from '@/core/lists/listFilters';
import { byCursor, byPage } from '@/core/lists/listSource';
import { usePagedList } from '@/core/lists/usePagedList';

const statusFilters: Record<string, RecordFilter | undefined> = {
  Unsent: { draft: true },
  Sent: { draft: false },
};

/** What narrows the list and its counts alike. */
export const toCommonFilter = ({ typeFilter, jobId }: ListState<'records'>) => ({
  ...(typeFilter !== 'all' && { recordType: typeFilter }),
  ...(jobId && { jobId }),
});

/** The certificates under a chip. */
export function useRecords(state: ListState<'records'>) {
  const isNewSorting = useFlag('newSortingAndFiltering');
  const filter = { ...toCommonFilter(state), ...statusFilters[state.filter ?? ''] };
  return usePagedList(
    isNewSorting
      ? byPage(
          GetRecordsV2Document,
          { filter: { ...filter, q: state.search }, orderBy: state.orderBy },
          ({ tradesperson }) => tradesperson?.recordsV2,
        )
      : byCursor(GetRecordsDocument, { filter }, ({ tradesperson }) => tradesperson?.records),
  );
}

/** How many certificates there are, by state and by type. */
export function useRecordStats(filter: RecordStatsFilter = {}) {
  const { gqlConfig } = useConfiguration();
  const query = useGetRecordStats({
    variables: { filter },
    pollInterval: gqlConfig?.pollInterval ?? 0,
  });
  return useParseQuery(query, toStats);
}

function toStats({ tradesperson }: GetRecordStats) {
  const stats = tradesperson?.recordStats;
  if (!stats) return undefined;
  const { total, drafts, recordTypes } = stats;
  return { total, drafts, sent: total - drafts, recordTypes };
}
