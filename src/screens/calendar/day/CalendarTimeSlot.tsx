import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SlotRating } from '@/api/types';
import type { TimeFrame } from '@/jobs/day/calendarDay';
import { counted } from '@/ui/counted';
import { P, Strong } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { ratingColors } from '../booking/slots';

const hours: Record<TimeFrame, string> = {
  morning: '8:00-12:00',
  afternoon: '12:00-16:00',
  evening: '16:00-20:00',
};

type Props = {
  timeFrame: TimeFrame;
  /** How well the job that is being booked would fit here. */
  rating?: SlotRating | null;
  jobsCount?: number;
  children?: ReactNode;
};

/** One of the day's windows with what is in it. */
export const CalendarTimeSlot = ({ timeFrame, rating, jobsCount = 0, children }: Props) => (
  <>
    <View role="heading" aria-level={2} style={styles.heading}>
      <P size={0} color="dark" textTransform="uppercase">
        <Strong>{timeFrame}</Strong>
      </P>
      <P size={0} color="dark" flex="flexibile">
        {hours[timeFrame]}
      </P>
      {jobsCount > 0 && <P size={0}>{counted(jobsCount, 'job')}</P>}
      {rating && (
        <P
          size={0}
          weight="bold"
          textTransform="capitalize"
          style={{ color: ratingColors[rating] }}
        >
          {rating}
        </P>
      )}
    </View>
    {children}
  </>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[2],
    paddingHorizontal: space[4],
    paddingVertical: space[2],
    backgroundColor: colors.background.light,
  },
});
