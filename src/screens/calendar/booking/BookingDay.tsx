import { useAppointmentSlotRating } from '@/api/generated/AppointmentSlotRating';
import { useConfiguration } from '@/core/configuration';
import { startOfDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { Day, type DayProps } from '../week/Day';
import { isRecommended, slotRatingVariables } from './slots';

/** A day to book the appointment on, with a mark when it suits well. What lies behind can't be chosen. */
export function BookingDay({ appointmentId, ...cell }: DayProps & { appointmentId: string }) {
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
