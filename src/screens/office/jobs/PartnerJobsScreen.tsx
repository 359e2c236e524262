import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { useListFilters } from '@/core/lists/useListFilters';
import { usePagedList } from '@/core/lists/usePagedList';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { getPartnerJobsScreenTitle, type Partner } from '@/core/partners/partnerRules';
import { usePartners, useRoutePartner } from '@/core/partners/partners';
import { useUpdatingRef } from '@/core/react/hooks';
import { useObservedState } from '@/core/react/observe';
import { currentTour } from '@/core/tour/tour';
import { useLinkJob } from '@/documents/linkJob';
import { AutobookNoResponseBanner } from '@/jobs/inbox/AutobookNoResponseBanner';
import { getPaginatedJobsParams } from '@/jobs/lists/jobFilters';
import { useJobCount } from '@/jobs/lists/useJobCount';
import { CustomerFilterBanner } from '@/ui/connected/CustomerFilterBanner';
import { EmptyStateCard } from '@/ui/connected/EmptyStateCard';
import { FeedbackPopUp } from '@/ui/connected/FeedbackPopUp';
import { TourGuideZone } from '@/ui/connected/TourGuideZone';
import { Spinner } from '@/ui/kit/Spinner';
import { TypeFilterBanner } from '@/ui/lists/filterBanners';
import { ListScreen } from '@/ui/lists/ListScreen';
import { ListSearch } from '@/ui/lists/ListSearch';
import { useSortView } from '@/ui/lists/useSortView';
import { theme } from '@/ui/theme';
import { SaveTimeAutobooking } from '../SaveTimeAutobooking';
import { formatTypeFilterOption, JobFilters, useJobTypeOptions } from './JobFilters';
import { jobsSource, ListedJobCard, NoJobs } from './ListedJobCard';
import { useTrackJobs } from './useTrackJobs';

/** The jobs of one partner, or the engineer's own. A form or a document can have one of them picked. */
export function PartnerJobsScreen() {
  const { mode } = useRouteParams('PartnerJobs');
  const { link, isLinking } = useLinkJob(mode);
  const isPicker = mode?.name === 'select-job' || link !== undefined;
  const { partner, partnerId } = useRoutePartner();
  const { canDoBWCJobs } = usePartners('cache-and-network');
  const isTouring = useObservedState(currentTour) !== undefined;
  const isPrivate = partner?.type === 'private';
  const ownJobs = useJobCount({ partnerId }, { skip: !isPrivate || isPicker });
  const hasNoJobs = ownJobs.data === 0;

  const filters = useListFilters('jobs');
  const { state, setStateProperties } = filters;
  const jobs = usePagedList(jobsSource(getPaginatedJobsParams(partnerId, state)), filters);
  const { trackKeyPress, trackJobClicked } = useTrackJobs(state, jobs, partner);
  const { sortModal, sortButton } = useSortView({
    filters,
    labels: sortLabels,
    typeFilterOptions: useJobTypeOptions(partner?.partnerId),
  });

  const press = useUpdatingRef((jobId: string, brand?: string) => {
    const wasSearched = state.search !== '';
    if (wasSearched) trackJobClicked(jobId, brand);
    // Linking may fail: what was searched stays for another try.
    if (link) void link(jobId);
    else if (wasSearched) setStateProperties({ search: '' });
  });
  const onPress = useCallback(
    (jobId: string, brand?: string) => press.current(jobId, brand),
    [press],
  );

  return (
    <ListScreen
      testID="partner-jobs-screen"
      title={isPrivate && !canDoBWCJobs ? 'Jobs' : getPartnerJobsScreenTitle(partner)}
      back
      actions={partner && !hasNoJobs ? [sortButton] : []}
      list={jobs}
      failure="Failed to load jobs"
      beginsWith={state}
      controls={
        partner && (
          <>
            <JobFilters filters={filters} partner={partner} />
            {state.typeFilter !== 'all' && (
              <TypeFilterBanner
                type={formatTypeFilterOption(state.typeFilter)}
                onDismiss={() => setStateProperties({ typeFilter: 'all' })}
              />
            )}
            <ListSearch
              filters={filters}
              placeholder="enter address, name, job type, job id"
              trackKeyPress={trackKeyPress}
            />
            <CustomerFilterBanner
              {...state.customerFilter}
              onDismiss={() => setStateProperties({ customerFilter: undefined })}
            />
          </>
        )
      }
      above={<Alerts partner={partner} filter={state.filter} />}
      instead={isLinking ? <Spinner fill /> : hasNoJobs && <EmptyStateCard />}
      empty={<NoJobs />}
      renderItem={(job) => {
        const card = (
          <ListedJobCard
            job={job}
            hideActionList={isPicker}
            shouldNavigateOnPress={!link}
            onPress={onPress}
          />
        );
        // The tour has a single job. In a long list each card would bear the weight.
        return isTouring ? <TourGuideZone zoneKey="job-details-card">{card}</TourGuideZone> : card;
      }}
    >
      {asksForFeedback.has(state.filter) && <FeedbackPopUp topic="jobs" />}
      {sortModal}
    </ListScreen>
  );
}

/** What could be done about the partner firm's jobs that nobody has booked. */
function Alerts({ partner, filter }: { partner?: Partner; filter?: string }) {
  const hasNoResponse = useFlag('autobookNoResponseViews');
  return (
    <View style={styles.alerts}>
      {filter === 'Unbooked' && partner?.type === 'bwc' && (
        <SaveTimeAutobooking origin="BWC jobs screen" />
      )}
      {filter === 'In Autobook' && hasNoResponse && <AutobookNoResponseBanner />}
      {/* An alert that doesn't show takes no room: the gap lies between it and this. */}
      <View />
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({ alerts: { marginHorizontal: space[3], rowGap: space[1] } });

/** The chips under which a job that was just booked may be looked for. */
const asksForFeedback = new Set<string | undefined>(['Unbooked', 'Booked', 'Uncompleted']);

const sortLabels = {
  header: 'View job by',
  sortHeader: 'Sort',
  typeFilterHeader: 'Show only one job type',
};
