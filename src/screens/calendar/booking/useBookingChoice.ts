import { useCallback, useMemo, useState } from 'react';
import { parseISO, startOfDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { getWeekIndex } from '../week/weeks';

/** Which day and slot the engineer has in mind, and which week is in sight. */
export function useBookingChoice(bookedFrom?: string | null) {
  const [chosen, setChosen] = useState<{ day?: Date; slot?: string }>({});
  const [turnedTo, setTurnedTo] = useState<number>();

  const bookedDay = useMemo(() => getInitialDate(bookedFrom), [bookedFrom]);
  const selectedDate = chosen.day ?? bookedDay;
  const weekOfDay = selectedDate ? getWeekIndex(selectedDate, now()) : 0;

  const selectDay = useCallback((day: Date) => {
    setChosen({ day: startOfDay(day) });
    setTurnedTo(undefined);
  }, []);
  /** A second press on the chosen slot lets go of it. */
  const selectSlot = (slot: string) =>
    setChosen({ day: selectedDate, slot: slot === chosen.slot ? undefined : slot });

  return {
    selectedDate,
    selectedSlot: chosen.slot,
    selectDay,
    selectSlot,
    page: turnedTo ?? weekOfDay,
    turnTo: setTurnedTo,
  };
}

/** A booking is moved from where it is, unless that day is over. */
function getInitialDate(bookedFrom?: string | null) {
  if (!bookedFrom) return undefined;
  const day = startOfDay(parseISO(bookedFrom));
  return day < startOfDay(now()) ? undefined : day;
}
