import { useNavigateToJobs } from '@/core/navigation/partnerLists';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { useCalendarDay } from '@/jobs/day/useCalendarDay';
import { Inline } from '@/ui/kit/Inline';
import { EmptyWidget } from '../EmptyWidget';
import { hasFailed, Missing, toFigure } from '../Figure';
import { LargeInfoWidget, SmallInfoWidget } from '../InfoWidgets';
import { useGetSentStats, useGetWorkStats, type SentStats } from './useWorkStats';

/** Today's jobs by the windows of the day, as the calendar has them. */
export function DaySummary({ today, showsSent }: { today: Date; showsSent: boolean }) {
  const day = useCalendarDay(today);
  const sent = useGetSentStats('Day', today, showsSent);
  const { goToTab } = useNavigation();
  if (day.data?.total === 0) return <NoJobs />;

  const [morning, afternoon, evening] = day.data?.windows ?? [];
  return (
    <>
      <LargeInfoWidget
        icon="calendar"
        iconColor="blue"
        text="Jobs Booked"
        number={day.data?.total}
        isMissing={hasFailed(day)}
        extraInfo={[
          { text: 'Morning', value: morning?.jobIds.length },
          { text: 'Afternoon', value: afternoon?.jobIds.length },
          { text: 'Evening', value: evening?.jobIds.length },
        ]}
        // Whatever the calendar showed last.
        onPress={() => goToTab('CalendarTab', 'Calendar', { time: today.getTime() })}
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

type Props = { type: 'Week' | 'Month'; today: Date; showsSent: boolean };

/** How a week or a month is going. */
export function PeriodSummary({ type, today, showsSent }: Props) {
  const stats = useGetWorkStats(type, today);
  const sent = useGetSentStats(type, today, showsSent);
  return (
    <>
      <Inline spaceBetween={3}>
        <SmallInfoWidget
          icon="calendar"
          iconColor="blue"
          text="Jobs Booked"
          {...toFigure(stats, ({ tradesperson }) => tradesperson?.bookedJobs?.total)}
        />
        <SmallInfoWidget
          icon="tick"
          text="Jobs Done"
          {...toFigure(stats, ({ tradesperson }) => tradesperson?.completedJobs?.total)}
        />
      </Inline>
      {showsSent && <SentRow {...sent} />}
      <Missing message="Failed to load your work" queries={[stats, ...Object.values(sent)]} />
    </>
  );
}

/** What the engineer sent to customers. */
function SentRow({ invoices, records }: SentStats) {
  const { privatePartnerId, canDoBWCJobs } = usePartners();
  const { navigate } = useNavigation();
  // Whose list to open, the partners tell: until then there is nothing to press.
  const openInvoices =
    privatePartnerId && (() => navigate('PrivateInvoices', { partnerId: privatePartnerId }));
  return (
    <Inline spaceBetween={3}>
      <SmallInfoWidget
        icon="GBP"
        iconColor="amber"
        text={canDoBWCJobs ? 'Private Invoices\nSent' : 'Invoices Sent'}
        onPress={openInvoices || undefined}
        {...toFigure(invoices, ({ tradesperson }) => tradesperson?.invoiceStats?.sent)}
      />
      <SmallInfoWidget
        icon="ribbon"
        iconColor="lime"
        text={canDoBWCJobs ? 'Private Certificates Sent' : 'Certificates Sent'}
        onPress={() => navigate('Records')}
        {...toFigure(records, ({ tradesperson }) => tradesperson?.recordStats?.total)}
      />
    </Inline>
  );
}
