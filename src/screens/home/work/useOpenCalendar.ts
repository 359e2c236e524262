import { useNavigation } from '@/core/navigation/useNavigation';

/** Brings the calendar to the front on that day, whatever it showed last. */
export function useOpenCalendar(day: Date) {
  const { goToTab } = useNavigation();
  return () => goToTab('CalendarTab', 'Calendar', { time: day.getTime() });
}
