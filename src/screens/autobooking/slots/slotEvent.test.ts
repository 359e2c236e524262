import { expect, test } from 'vitest';
import type { SlotAvailabilityParams } from '@/core/navigation/routes';
import { getSlotEvent } from './slotEvent';

const slot = (isAvailable: boolean, maxJobsPerSlot: number): SlotAvailabilityParams => ({
  category: 'weekly',
  slot: { id: 's', weekday: 'Mon', startHour: 8, endHour: 12, isAvailable, maxJobsPerSlot },
});

test.each([
  [true, 4, false, 4, 'made_unavailable', 4, 0],
  [false, 3, true, 5, 'made_available', 0, 5],
  [false, 0, true, 0, 'made_available', 0, 0],
  [true, 4, true, 5, 'changed_max_jobs_in_slot', 4, 5],
])('from %s with %d to %s with %d', (was, jobsBefore, is, jobs, change, before, after) => {
  const event = getSlotEvent(slot(was, jobsBefore), { isAvailable: is, maxJobsPerSlot: jobs });
  expect(event).toMatchObject({
    change_type: change,
    previous_max_jobs_per_slot: before,
    new_max_jobs_per_slot: after,
    slot_weekday: 'monday',
    slot_type: '8-12',
    slot_date: null,
  });
});

test('a slot that stays as it was is no event; one of a date tells the date', () => {
  const same = { isAvailable: true, maxJobsPerSlot: 4 };
  expect(getSlotEvent(slot(true, 4), same)).toBeUndefined();

  const dateTimeWindow = {
    startDateTime: '2026-03-18T08:00:00.000Z',
    endDateTime: '2026-03-18T12:00:00.000Z',
  };
  const dated = { category: 'daily' as const, slot: { ...slot(true, 3).slot, dateTimeWindow } };
  expect(getSlotEvent(dated, same)).toMatchObject({
    slot_date: '2026-03-18',
    slot_start_at: dateTimeWindow.startDateTime,
    slot_weekday: null,
    slot_type: null,
  });
});
