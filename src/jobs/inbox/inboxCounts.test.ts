import { expect, test } from 'vitest';
import { toInboxCounts } from './inboxCounts';

const open = (id: string | undefined, jobTypeGroup: string, more = {}) =>
  ({ partner: id && { id }, jobTypeGroup, ...more }) as never;
const booked = { windowStart: '2026-03-18T08:00', windowEnd: '2026-03-18T12:00' };

const appointments = [
  open('own', 'repair'),
  open('own', 'service', booked),
  open('firm', 'repair', { setForAutobooking: true }),
  open('firm', 'service'),
  open('firm', 'service', { canBeAutobooked: true }),
  open('firm', 'service', { canBeAutobooked: true, setForAutobooking: true }),
  open('firm', 'repair', booked),
  open('firm', 'repair', { windowStart: booked.windowStart }),
  open('network', 'repair'),
  open(undefined, 'repair'),
];

test('counts by partner, booking and kind', () => {
  expect(toInboxCounts(appointments, { privatePartnerId: 'own', bwcPartnerId: 'firm' })).toEqual({
    private: { booked: 1, unbooked: 1 },
    unbooked: { repairs: 1, services: 2 },
    booked: { repairs: 1, services: 0 },
    autobooking: 1,
    autobookableServices: 1,
  });
});

test('without a partner none of its appointments count, nor those of nobody', () => {
  const counts = toInboxCounts(appointments, { bwcPartnerId: 'firm' });
  expect(counts.private).toEqual({ booked: 0, unbooked: 0 });
});
