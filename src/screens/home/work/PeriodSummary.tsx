import { Inline } from '@/ui/kit/Inline';
import { SmallInfoWidget } from '../InfoWidgets';
import { Missing, toFigure } from '../Missing';
import { SentRow } from './SentRow';
import { useOpenCalendar } from './useOpenCalendar';
import { useGetSentStats, useGetWorkStats } from './useWorkStats';

type Props = { type: 'Week' | 'Month'; today: Date; showsSent: boolean };

/** How a week or a month is going. */
export function PeriodSummary({ type, today, showsSent }: Props) {
  const stats = useGetWorkStats(type, today);
  const sent = useGetSentStats(type, today, showsSent);
  const openCalendar = useOpenCalendar(today);
  return (
    <>
      <Inline spaceBetween={3}>
        <SmallInfoWidget
          icon="calendar"
          iconColor="blue"
          text="Jobs Booked"
          onPress={openCalendar}
          {...toFigure(stats, ({ tradesperson }) => tradesperson?.bookedJobs?.total)}
        />
        <SmallInfoWidget
          icon="tick"
          text="Jobs Done"
          onPress={openCalendar}
          {...toFigure(stats, ({ tradesperson }) => tradesperson?.completedJobs?.total)}
        />
      </Inline>
      {showsSent && <SentRow {...sent} />}
      <Missing message="Failed to load your work" queries={[stats, ...Object.values(sent)]} />
    </>
  );
}
