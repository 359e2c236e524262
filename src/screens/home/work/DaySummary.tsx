import { useNavigateToJobs } from '@/core/navigation/partnerLists';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { useCalendarDay } from '@/jobs/day/useCalendarDay';
import { EmptyWidget } from '../EmptyWidget';
import { LargeInfoWidget } from '../InfoWidgets';
import { isMissing, Missing } from '../Missing';
import { SentRow } from './SentRow';
import { useOpenCalendar } from './useOpenCalendar';
import { useGetSentStats } from './useWorkStats';

/** Today's jobs by the windows of the day, as the calendar has them. */
export function DaySummary({ today, showsSent }: { today: Date; showsSent: boolean }) {
  const day = useCalendarDay(today);
  const sent = useGetSentStats('Day', today, showsSent);
  const openCalendar = useOpenCalendar(today);
  if (day.data?.total === 0) return <NoJobs />;

  const [morning, afternoon, evening] = day.data?.windows ?? [];
  return (
    <>
      <LargeInfoWidget
        icon="calendar"
        iconColor="blue"
        text="Jobs Booked"
        number={day.data?.total}
        isMissing={isMissing(day)}
        extraInfo={[
          { text: 'Morning', value: morning?.jobIds.length },
          { text: 'Afternoon', value: afternoon?.jobIds.length },
          { text: 'Evening', value: evening?.jobIds.length },
        ]}
        onPress={openCalendar}
      />
      {showsSent && <SentRow {...sent} />}
      <Missing message="Failed to load your work" queries={[day, ...Object.values(sent)]} />
    </>
  );
}

function NoJobs() {
  const { isPrivateAllowed, bwcPartnerId } = usePartners();
  const { push } = useNavigation();
  const navigateToJobs = useNavigateToJobs();
  return (
    <EmptyWidget
      banner="🛋"
      heading="Sit back and relax!"
      subtitle="You have no jobs booked today."
      buttonText={isPrivateAllowed || bwcPartnerId ? 'Book more jobs' : undefined}
      onPress={() => {
        if (isPrivateAllowed) push('AddNewJob');
        else if (bwcPartnerId) navigateToJobs({ partnerId: bwcPartnerId });
      }}
    />
  );
}
