import type { WatchQueryFetchPolicy } from '@apollo/client';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppointmentSlotRating } from '@/api/generated/AppointmentSlotRating';
import { useCalendarJobs } from '@/api/generated/CalendarJobs';
import type { UnavailableDateRange } from '@/api/types';
import { useConfiguration } from '@/core/configuration';
import { isSameDay, startOfDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { Heading3 } from '@/ui/kit/Heading';
import { isRecommended, shouldIncreaseJobCounter, slotRatingVariables } from '../booking/slots';
import { Day, DAY_HEIGHT, type DayProps } from '../week/Day';
import { weekStyles } from '../week/WeekRow';
import { isUnavailable, readDailySummaries, weekVariables } from '../week/weeks';
import type { MonthCell } from './months';

/** What a day is chosen for, and what is chosen so far. */
export type DayChoice = {
  onSelectDay(day: Date): void;
  /** The appointment to book: each day then tells whether it would suit. */
  appointmentId?: string;
  selectedDate?: Date;
  selectedSlot?: string;
  isReschedule?: boolean;
  jobBookDate?: string | null;
};

type Props = DayChoice & {
  week: MonthCell[];
  unavailableDateRanges: UnavailableDateRange[];
  fetchPolicy?: WatchQueryFetchPolicy;
};

/** The days of one week with their jobs, or the name of the month that begins below. */
export const MonthlyCalendarWeek = memo(function MonthlyCalendarWeek({
  week,
  unavailableDateRanges,
  fetchPolicy,
  onSelectDay,
  appointmentId,
  ...choice
}: Props) {
  const firstDay = week.find((cell) => cell instanceof Date);
  const { data } = useCalendarJobs({
    variables: firstDay && weekVariables(firstDay),
    skip: !firstDay,
    fetchPolicy,
  });
  const summaryOf = readDailySummaries(data, now());

  function drawDay(day: Date) {
    const cell = {
      day,
      onSelectDay,
      dailySummary: summaryOf(day),
      isUnavailable: isUnavailable(day, unavailableDateRanges),
      isSelected: choice.selectedDate && isSameDay(day, choice.selectedDate),
      shouldIncreaseJobCounter: shouldIncreaseJobCounter(day, choice),
    };
    return appointmentId ? (
      <BookingDay appointmentId={appointmentId} {...cell} />
    ) : (
      <Day {...cell} />
    );
  }

  return (
    <View style={[weekStyles.row, styles.row]}>
      {week.map((cell, column) => (
        <View key={column} style={weekStyles.place}>
          {cell instanceof Date ? drawDay(cell) : cell && <Heading3>{cell}</Heading3>}
        </View>
      ))}
    </View>
  );
});

/** A day to book the appointment on, with a mark when it suits well. What lies behind can't be chosen. */
function BookingDay({ appointmentId, ...cell }: DayProps & { appointmentId: string }) {
  const { slotRating } = useConfiguration();
  const isPast = cell.day < startOfDay(now());
  const { data } = useAppointmentSlotRating({
    variables: slotRatingVariables(appointmentId, cell.day),
    skip: isPast,
  });
  const score = data?.appointmentSlotRating?.score;
  const isEco = Boolean(data) && isRecommended(score, slotRating?.recommendedThreshold);
  return <Day {...cell} disabled={isPast} isEco={isEco} />;
}

const styles = StyleSheet.create({
  row: { height: DAY_HEIGHT, alignItems: 'flex-end' },
});
