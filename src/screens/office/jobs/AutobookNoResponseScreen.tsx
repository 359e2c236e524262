import { usePagedList } from '@/core/lists/usePagedList';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { InfoCard } from '@/ui/kit/InfoCard';
import { ListScreen } from '@/ui/lists/ListScreen';
import { jobsSource, ListedJobCard, NoJobs } from './ListedJobCard';

/** Jobs whose customers were asked to book and never did, the longest waiting first. */
export function AutobookNoResponseScreen() {
  const { partnerId } = useRouteParams('AutobookNoResponse');
  const { navigate } = useNavigation();
  const jobs = usePagedList(
    jobsSource({
      filter: {
        autobooked: true,
        autobookStale: true,
        booked: false,
        completed: false,
        partnerId,
        q: '',
      },
      orderBy: 'set_for_autobook_ASC',
      repairsFirst: true,
    }),
  );
  return (
    <ListScreen
      testID="autobook-no-response-screen"
      title="No Autobook response"
      back
      list={jobs}
      failure="Failed to load jobs"
      controls={
        <InfoCard
          infoText="Below are the jobs you've sent to Autobook more than 28 days ago, and after three reminders from us, customers still haven't booked them."
          linkText="Learn more about unresponsive jobs"
          onPress={() =>
            navigate('AutobookEducationalGenericModal', { modalName: 'UnresponsiveJobs' })
          }
        />
      }
      empty={<NoJobs />}
      renderItem={(job) => <ListedJobCard job={job} />}
    />
  );
}
