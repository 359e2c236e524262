import type { WatchQueryFetchPolicy } from '@apollo/client';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCalendarJobs } from '@/api';
import type { UnavailableDateRange } from '@/api/types';
import { format, isSameDay } from '@/core/dates';
import { now } from '@/device/clock';
import { Heading3 } from '@/ui/kit';
import { BookingDay } from '../booking/BookingDay';
import { Day, DAY_HEIGHT } from '../Day';
import type { MonthCell } from '../months';
import { shouldIncreaseJobCounter } from '../slots';
import { calendarJobsSummary, isUnavailable, weekVariables } from '../weeks';

/** What a day can be chosen for, and what is chosen so far. */
export type DayChoice = {
  onSelectDay(day: Date): void;
  /** The appointment to book: each day says how well it would fit there. */
  appointmentId?: string;
  selectedDate?: Date;
  selectedSlot?: string;
  isReschedule?: boolean;
  jobBookDate?: string | null;
};

type MonthlyCalendarWeekProps = DayChoice & {
  week: MonthCell[];
  unavailableDateRanges: UnavailableDateRange[];
  fetchPolicy?: WatchQueryFetchPolicy;
};

/** A week's days with their jobs, or a month's name. */
export const MonthlyCalendarWeek = memo(function MonthlyCalendarWeek({
  week,
  unavailableDateRanges,
  fetchPolicy,
  onSelectDay,
  appointmentId,
  ...choice
}: MonthlyCalendarWeekProps) {
  const firstDay = week.find((cell) => cell instanceof Date);
  const { data } = useCalendarJobs({
    variables: firstDay && weekVariables(firstDay),
    skip: !firstDay,
    fetchPolicy,
  });
  const summaries = calendarJobsSummary(data, now());

  const toDay = (day: Date) => {
    const cell = {
      day,
      onSelectDay,
      dailySummary: summaries[format(day, 'yyyy-MM-dd')],
      isUnavailable: isUnavailable(day, unavailableDateRanges),
      isSelected: choice.selectedDate && isSameDay(day, choice.selectedDate),
      shouldIncreaseJobCounter: shouldIncreaseJobCounter(day, choice),
    };
    return appointmentId ? <BookingDay appointmentId={appointmentId} {...cell} /> : <Day {...cell} />;
  };

  return (
    <View style={styles.row}>
      {week.map((cell, column) => (
        <View key={column} style={styles.cell}>
          {cell instanceof Date ? toDay(cell) : <Heading3 align="center">{cell}</Heading3>}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: DAY_HEIGHT },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
