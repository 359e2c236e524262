import { memo, useState } from 'react';
import { useCalendarJobs } from '@/api/generated/CalendarJobs';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { addWeeks, getStartOfWeek, isSameDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { useGetUnavailableDates } from '../useGetUnavailableDates';
import { CurrentWeekHeader } from './CurrentWeekHeader';
import { Day } from './Day';
import { WeekPager } from './WeekPager';
import { WeekRow } from './WeekRow';
import {
  CURRENT_CALENDAR_PAGE,
  getWeekIndexForCalendar,
  isInStrip,
  isUnavailable,
  readDailySummaries,
  weekVariables,
} from './weeks';

type Props = { selectedDate: Date; onSelectDay(day: Date): void };

/** The strip of weeks. A swipe takes the selected day along to the other week. */
export function CurrentWeek({ selectedDate, onSelectDay }: Props) {
  const selectedPage = getWeekIndexForCalendar(selectedDate, now());

  // A day beyond its ends leaves the strip where it is.
  const isWithin = isInStrip(selectedPage);
  const [page, setPage] = useState(CURRENT_CALENDAR_PAGE);
  if (isWithin && page !== selectedPage) setPage(selectedPage);

  return (
    <>
      <CurrentWeekHeader selectedDate={selectedDate} highlightSelectedDay={isWithin} />
      <WeekPager
        page={page}
        onSettle={(reached) => onSelectDay(addWeeks(selectedDate, reached - selectedPage))}
        renderWeek={(week) => (
          <CurrentWeekList
            offset={week - CURRENT_CALENDAR_PAGE}
            selectedDate={week === selectedPage ? selectedDate : undefined}
            onSelectDay={onSelectDay}
          />
        )}
      />
    </>
  );
}

type ListProps = Pick<Props, 'onSelectDay'> & {
  /** In weeks from the current one. */
  offset: number;
  selectedDate?: Date;
};

/** The weeks beside the selected day's aren't drawn again when the day changes. */
const CurrentWeekList = memo(function CurrentWeekList({
  offset,
  selectedDate,
  onSelectDay,
}: ListProps) {
  const monday = addWeeks(getStartOfWeek(now()), offset);
  const query = useCalendarJobs({
    variables: weekVariables(monday),
    fetchPolicy: 'cache-and-network',
    sparing: true,
  });
  useRefetchOnFocus(query);
  const summaryOf = readDailySummaries(query.data, now());
  const unavailable = useGetUnavailableDates();

  return (
    <WeekRow
      monday={monday}
      renderDay={(day) => (
        <Day
          day={day}
          onSelectDay={onSelectDay}
          dailySummary={summaryOf(day)}
          isSelected={selectedDate && isSameDay(day, selectedDate)}
          isUnavailable={isUnavailable(day, unavailable)}
        />
      )}
    />
  );
});
