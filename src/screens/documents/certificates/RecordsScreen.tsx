import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { useListFilters } from '@/core/lists/useListFilters';
import { usePicked } from '@/core/navigation/usePicked';
import { RecordItem } from '@/documents/certificates/RecordItem';
import { formatRecordType } from '@/documents/certificates/recordTypes';
import { useRecordTypesModal } from '@/documents/certificates/useRecordTypesModal';
import { DocumentListScreen } from '@/documents/lists/DocumentListScreen';
import { FeedbackPopUp } from '@/ui/connected/FeedbackPopUp';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { TypeFilterBanner } from '@/ui/lists/filterBanners';
import { NoRecordsToDisplayIcon } from './NoRecordsToDisplayIcon';
import { toCommonFilter, useRecords, useRecordStats } from './useRecords';

/** All certificates, or those for one job, and new ones. */
export function RecordsScreen() {
  const filters = useListFilters('records');
  const { state, setStateProperties } = filters;
  const list = useRecords(state);
  const shown = useRecordStats(toCommonFilter(state));
  const all = useRecordStats();
  useRefetchOnFocus(all);
  const { modal, initiate } = useRecordTypesModal();
  // "Add New" opens the list with the question which type it is to be.
  usePicked<{ recordTypeModalVisible: true }>(['recordTypeModalVisible'], () =>
    initiate('RecordsScreenNew, add_new_record_plus_button'),
  );

  return (
    <DocumentListScreen
      testID="record-category-screen"
      title="Certificates"
      filters={filters}
      chips={[
        { value: 'Unsent', total: shown.data?.drafts },
        { value: 'Sent', total: shown.data?.sent },
        { value: 'All', total: shown.data?.total },
      ]}
      stats={shown}
      searchPlaceholder="enter address, name, record type, record #"
      sorting={{ labels, typeFilterOptions: toTypeOptions(all.data?.recordTypes) }}
      hasSortButton={!list.data || list.data.length > 0}
      banners={
        state.typeFilter !== 'all' && (
          <TypeFilterBanner
            type={formatRecordType(state.typeFilter)}
            onDismiss={() => setStateProperties({ typeFilter: 'all' })}
          />
        )
      }
      hasNone={
        all.data?.total === 0 && {
          secondaryAction: {
            text: 'Create your first certificate',
            onPress: () => initiate('RecordsScreenNew, add_new_record_empty_state', state.jobId),
          },
        }
      }
      list={list}
      failure="Failed to load records"
      empty={
        <Stack spaceBetween={6}>
          <NoRecordsToDisplayIcon />
          <P align="center">There are no certificates to display</P>
          <CTAButton
            testID="create-new-record-button"
            onPress={() => initiate('RecordsScreenNew, empty_state_button', state.jobId)}
          >
            Create New Certificate
          </CTAButton>
        </Stack>
      }
      renderItem={(record) => <RecordItem item={record} />}
    >
      {modal}
      <FeedbackPopUp topic="records" />
    </DocumentListScreen>
  );
}

const labels = {
  header: 'View certificate by',
  sortHeader: 'Sort',
  typeFilterHeader: 'Show only one certificate type',
};

function toTypeOptions(types: readonly { recordType: string; count: number }[] = []) {
  const total = types.reduce((sum, { count }) => sum + count, 0);
  return [
    { value: 'all', label: 'All', total },
    ...types.map(({ recordType, count }) => ({
      value: recordType,
      label: formatRecordType(recordType),
      total: count,
    })),
  ];
}
