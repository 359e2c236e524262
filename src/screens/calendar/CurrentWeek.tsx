import { useCalendarJobs } from '@/api';
import { addWeeks, format, getStartOfWeek, isSameDay } from '@/core/dates';
import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import { now } from '@/device/clock';
import { Day } from './Day';
import { useGetUnavailableDates } from './unavailability';
import { WeekPager } from './WeekPager';
import { WeekRow } from './WeekRow';
import {
  calendarJobsSummary,
  CURRENT_CALENDAR_PAGE,
  getWeekIndexForCalendar,
  isUnavailable,
  weekVariables,
} from './weeks';

type Props = { selectedDate: Date; onSelectDay(day: Date): void };

/** The strip of weeks. A swipe takes the selected day along to the other week. */
export function CurrentWeek({ selectedDate, onSelectDay }: Props) {
  const selectedPage = getWeekIndexForCalendar(selectedDate, now());
  const thisMonday = getStartOfWeek(now());
  return (
    <WeekPager
      page={selectedPage}
      onSettle={(page) => onSelectDay(addWeeks(selectedDate, page - selectedPage))}
      renderWeek={(page) => (
        <CurrentWeekList
          monday={addWeeks(thisMonday, page - CURRENT_CALENDAR_PAGE)}
          selectedDate={selectedDate}
          onSelectDay={onSelectDay}
        />
      )}
    />
  );
}

function CurrentWeekList({ monday, selectedDate, onSelectDay }: Props & { monday: Date }) {
  const query = useCalendarJobs({
    variables: weekVariables(monday),
    fetchPolicy: 'cache-and-network',
  });
  useRefetchOnFocus(query);
  const summaries = calendarJobsSummary(query.data, now());
  const unavailable = useGetUnavailableDates();

  return (
    <WeekRow
      monday={monday}
      renderDay={(day) => (
        <Day
          day={day}
          onSelectDay={onSelectDay}
          dailySummary={summaries[format(day, 'yyyy-MM-dd')]}
          isSelected={isSameDay(day, selectedDate)}
          isUnavailable={isUnavailable(day, unavailable)}
        />
      )}
    />
  );
}
