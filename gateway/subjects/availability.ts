/*
 * Answers when the engineer and the partners are available, and stores changes to it. Weekly slots
 * are the pattern, and a dated slot replaces one of them on a single day. Reads merge the two
 * through `slotsBetween`, while a change to one day goes through `findDatedSlot`, which makes the
 * dated slot when it is first needed. A partner's unavailable range can write to the same dated
 * slots through `closeDays`, and then shows in the engineer's own availability.
 */
import { addDays } from 'date-fns';
import { randomUUID } from 'node:crypto';
import type {
  AvailabilityInput,
  MutationSetAvailabilityArgs,
  MutationSetDefaultAvailabilityArgs,
  MutationUpdateUnavailableDatesArgs,
  TradespersonAvailabilitiesArgs,
  TradespersonPartnerUnavailableDatesArgs,
} from '@/api/types';
import type { DatedSlot, Partner, Store, WeeklySlot } from '../store';
import { closeDays, slotsBetween, toCalendarDay, toDatedSlot, toDay } from './availabilitySlots';
import { findById, refusal, type Context, type Subject } from './context';
import { agrees } from './lists';

/** The slot of one day that a change is for. One that followed the week becomes the day's own. */
function findDatedSlot({ id, dateTimeWindow }: AvailabilityInput, store: Store): DatedSlot {
  const dated = store.datedSlots.find((slot) => slot.id === id);
  if (dated) return dated;

  // An id that belongs to no dated slot has to be a weekly one, or `findById` throws.
  const weekly = findById(store.weeklySlots, id, 'Slot');
  if (!dateTimeWindow) throw refusal('A slot of the week needs the window of its day');
  const slot = toDatedSlot(weekly, toDay(new Date(dateTimeWindow.startDateTime)));
  // A caller may still send the weekly id after the day got its own slot. The same weekly slot and
  // day give the same dated id, so this second look finds the earlier slot instead of storing a
  // duplicate.
  const known = store.datedSlots.find((each) => each.id === slot.id);
  if (!known) store.datedSlots.push(slot);
  return known ?? slot;
}

export default {
  Tradesperson: {
    partners: (_, __, { store }) => store.partners,
    partner: (_, { id }, { store }) => store.partners.find((partner) => partner.id === id),
    defaultAvailability: (_, __, { store }) => store.weeklySlots,
    availabilities(_, { filter }: TradespersonAvailabilitiesArgs, { store, now }) {
      const from = new Date(filter?.startDateTime ?? now());
      const to = new Date(filter?.endDateTime ?? addDays(from, 28));
      return slotsBetween(store, from, to).filter(({ isAvailable }) =>
        agrees(filter?.isAvailable, isAvailable),
      );
    },
  },
  TradespersonPartner: {
    // Only the end date is compared, as text and with both bounds included: a range that began
    // before `after` still counts if it ends on that day or later.
    unavailableDates: (
      { unavailableDates }: Partner,
      { filter }: TradespersonPartnerUnavailableDatesArgs,
    ) =>
      unavailableDates.filter(
        ({ endDate }) =>
          endDate >= (filter?.after ?? '') && endDate <= (filter?.before ?? '9999-12-31'),
      ),
  },
  AvailabilityItem: {
    __resolveType: (slot: WeeklySlot | DatedSlot) =>
      'weekday' in slot ? 'DefaultAvailabilityItem' : 'CustomAvailabilityItem',
  },
  Mutation: {
    // Dated slots hold copies of the weekly values, so days that already have their own slot keep
    // them.
    setDefaultAvailability(_, { updates }: MutationSetDefaultAvailabilityArgs, { store }) {
      const changed = updates.map(({ id, ...change }) =>
        Object.assign(findById(store.weeklySlots, id, 'Slot'), change),
      );
      return { changed, changedSlots: changed };
    },
    setAvailability(_, { updates }: MutationSetAvailabilityArgs, { store }) {
      const slots = updates.map((update) => {
        const { isAvailable, maxJobsPerSlot } = update;
        const slot = findDatedSlot(update, store);
        return Object.assign(slot, {
          isAvailable,
          maxJobsPerSlot: maxJobsPerSlot ?? slot.maxJobsPerSlot,
        });
      });
      const days = slots.map(({ dateTimeWindow }) =>
        toDay(new Date(dateTimeWindow.startDateTime!)),
      );
      // Built after all updates, and once per day even if several of its slots changed.
      const changed = [...new Set(days)].map((day) => toCalendarDay(day, store));
      return { changed, changedDays: changed };
    },
    updateUnavailableDates,
  },
} satisfies Subject;

function updateUnavailableDates(
  _: unknown,
  { partnerId, updates }: MutationUpdateUnavailableDatesArgs,
  { store, now }: Context,
) {
  const partner = findById(store.partners, partnerId, 'Partner');
  const removed = (updates.remove ?? []).map((id) =>
    findById(partner.unavailableDates, id, 'Range'),
  );
  const added = (updates.add ?? []).map((range) => ({
    ...range,
    id: randomUUID(),
    status: 'pending',
    createdAt: now().toISOString(),
    updateAutobookAvailability: !!range.updateAutobookAvailability,
  }));
  // Checked before the partner or any slot changes. Equal dates are refused too, because the end
  // is exclusive: the 6th to the 8th closes the 6th and 7th, the 6th to the 6th nothing.
  if (added.some(({ startDate, endDate }) => startDate >= endDate)) {
    throw refusal('The end date must come after the start date');
  }

  const kept = partner.unavailableDates.filter((range) => !removed.includes(range));
  partner.unavailableDates = [...kept, ...added];
  for (const range of added) if (range.updateAutobookAvailability) closeDays(store, range);
  return { tradespersonPartner: partner };
}
