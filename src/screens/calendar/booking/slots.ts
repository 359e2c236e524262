import { setHours } from 'date-fns/setHours';
import type { AppointmentSlotRatingVariables, SlotRating } from '@/api/types';
import { endOfDay, isSameDay, parseISO, startOfDay } from '@/core/time/dates';
import { getSlotShape, getWindowPeriodsForDay, type SlotShape } from '@/core/time/slots';
import type { TimeFrame } from '@/jobs/day/calendarDay';
import { tokens } from '@/ui/theme/tokens';

const { lime, yellow, grey } = tokens.colors.tag;
/** Small letters, to be read outdoors. */
export const ratingColors: Record<SlotRating, string> = {
  eco: lime.text,
  busy: yellow.text,
  quiet: grey.text,
  ok: grey.text,
};

/** Asks how well the appointment would fit anywhere in the day. */
export const slotRatingVariables = (
  appointmentId: string,
  day: Date,
): AppointmentSlotRatingVariables => ({
  appointmentId,
  slot: {
    startDateTime: startOfDay(day).toISOString(),
    endDateTime: endOfDay(day).toISOString(),
  },
});

/** Whether the day gets the recommended mark; without a threshold none does. */
export const isRecommended = (score = 0, recommendedThreshold?: number) =>
  recommendedThreshold !== undefined && score >= recommendedThreshold;

type RatedWindow = { timeFrame: TimeFrame; rating?: SlotRating | null };

/** The slots to choose from, in the configured order. One that is over can't be chosen. */
export function getBookingSlots(
  day: Date,
  dailySlotShape: readonly SlotShape[] | undefined,
  windows: RatedWindow[],
  now: Date,
) {
  const periods = getWindowPeriodsForDay(day, dailySlotShape);
  const ends: Record<string, Date> = {
    Morning: periods.endOfMorning,
    Afternoon: periods.endOfAfternoon,
    Evening: periods.endOfEvening,
  };
  return (dailySlotShape ?? []).map(({ name }) => {
    const isDisabled = now > ends[name];
    const window = windows.find(({ timeFrame }) => timeFrame === name.toLowerCase());
    return { name, isDisabled, rating: isDisabled ? undefined : window?.rating };
  });
}

/** From when to when a booking of that slot runs: full hours, as slots are offered. */
export function getBookingWindow(
  day: Date,
  slotName: string,
  dailySlotShape: readonly SlotShape[] | undefined,
) {
  const { startTime, endTime } = getSlotShape(dailySlotShape, slotName);
  if (Number.isNaN(startTime.hours + endTime.hours)) return undefined;
  return {
    startDateTime: setHours(startOfDay(day), startTime.hours).toISOString(),
    endDateTime: setHours(startOfDay(day), endTime.hours).toISOString(),
  };
}

type Choice = {
  selectedDate?: Date;
  selectedSlot?: string;
  isReschedule?: boolean;
  /** The day on which the job is booked so far. */
  jobBookDate?: string | null;
};

/** Whether the day's job count grows by the job that is being put there. */
export function shouldIncreaseJobCounter(day: Date, choice: Choice) {
  const { selectedDate, selectedSlot, isReschedule, jobBookDate } = choice;
  if (!selectedSlot || !selectedDate || !isSameDay(day, selectedDate)) return false;
  return !(isReschedule && jobBookDate && isSameDay(day, parseISO(jobBookDate)));
}
