import type { SlotAvailabilityParams } from '@/core/navigation/routes';

export type SlotChange = { isAvailable: boolean; maxJobsPerSlot: number | null };

const weekdays: Record<string, string> = {
  Mon: 'monday',
  Tue: 'tuesday',
  Wed: 'wednesday',
  Thu: 'thursday',
  Fri: 'friday',
  Sat: 'saturday',
  Sun: 'sunday',
};

/** What analytics get to know of a saved slot; nothing when it is as it was. */
export function getSlotEvent({ category, slot }: SlotAvailabilityParams, saved: SlotChange) {
  const { isAvailable, maxJobsPerSlot, dateTimeWindow, startHour, endHour, weekday } = slot;
  const isSwitched = saved.isAvailable !== isAvailable;
  if (!isSwitched && saved.maxJobsPerSlot === maxJobsPerSlot) return undefined;

  const isWeekly = category === 'weekly';
  const made = saved.isAvailable ? 'made_available' : 'made_unavailable';
  const { startDateTime = null, endDateTime = null } = (!isWeekly && dateTimeWindow) || {};
  return {
    availability_type: category,
    change_type: isSwitched ? made : 'changed_max_jobs_in_slot',
    previous_max_jobs_per_slot: isSwitched && saved.isAvailable ? 0 : maxJobsPerSlot,
    new_max_jobs_per_slot: isSwitched && !saved.isAvailable ? 0 : saved.maxJobsPerSlot,
    slot_start_at: startDateTime,
    slot_end_at: endDateTime,
    slot_weekday: isWeekly ? weekdays[weekday] : null,
    slot_type: isWeekly ? `${startHour}-${endHour}` : null,
    slot_date: startDateTime?.slice(0, 10) ?? null,
    screen_name: 'edit_availability',
  };
}
