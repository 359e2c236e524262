import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { TextInputProps } from 'react-native';
import type { ListState } from '@/core/lists/listFilters';
import type { PagedList } from '@/core/lists/usePagedList';
import { getPartnerJobsScreenTitle, type Partner } from '@/core/partners/partnerRules';
import { useDeepCompareEffect } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';

/** Tells analytics how engineers narrow a jobs list, and whether that finds the job. */
export function useTrackJobs(
  state: ListState<'jobs'>,
  jobs: PagedList<unknown>,
  partner?: Partner,
) {
  const { name: screen_name } = useRoute();
  const corrections = useRef(0);
  const { search, filter, orderBy } = state;
  const partner_name = partner?.name ?? null;
  const asked = { search_string: search, is_sort_applied: true, sort_key: orderBy };
  const chosen = { filter_type_status: filter, filter_type_job_type: '' };

  const title = getPartnerJobsScreenTitle(partner) ?? '';
  const { search: _search, date: _date, ...filters } = state;
  useDeepCompareEffect(() => {
    trackEvent('Jobs filtered', {
      screen_name: 'PartnerJobsScreen',
      partner_name: title,
      is_search_applied: search !== '',
      ...chosen,
      ...asked,
    });
  }, [filters, title]);

  const reported = useRef('');
  const isAnswered = !jobs.loading && !jobs.error && jobs.data !== undefined;
  useEffect(() => {
    if (search !== '' && (!isAnswered || search === reported.current)) return;
    reported.current = search;
    if (search === '') return;
    trackEvent('Jobs searched', {
      screen_name,
      partner_name,
      count_of_jobs_shown: jobs.data?.length ?? null,
      count_of_corrections: corrections.current,
      ...chosen,
      ...asked,
    });
    // oxlint-disable-next-line react/exhaustive-deps
  }, [search, isAnswered]);

  const trackKeyPress: TextInputProps['onKeyPress'] = ({ nativeEvent }) => {
    if (nativeEvent.key === 'Backspace') corrections.current += 1;
  };
  const trackJobClicked = (job_id: string, brand?: string) =>
    trackEvent('Job clicked', {
      screen_name,
      partner_name,
      job_brand: brand ?? null,
      job_id,
      count_of_jobs_shown: jobs.count ?? null,
      count_of_corrections: corrections.current,
      ...asked,
    });
  return { trackKeyPress, trackJobClicked };
}
