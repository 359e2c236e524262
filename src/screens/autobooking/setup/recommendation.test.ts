import { expect, test } from 'vitest';
import type { Appointments, TradespersonDetails } from '@/api/types';
import { recommendSlots } from './recommendation';

const service = { jobTypeGroup: 'service', canBeAutobooked: true };
const list = (count: number, node: object = service) => Array.from({ length: count }, () => node);

test.each([
  ['none', [], null, 3],
  ['40', list(40), 4, 4],
  ['100, two a slot', list(100), 2, 19],
  ['100, with no number set', list(100), 0, 10],
  [
    '100 that Autobook can’t take or has already',
    [
      ...list(25, { ...service, canBeAutobooked: undefined }),
      ...list(25, { ...service, jobTypeGroup: 'repair' }),
      ...list(25, { ...service, setForAutobooking: true }),
      ...list(25, { ...service, windowStart: '2026-03-18T08:00:00Z' }),
    ],
    2,
    3,
  ],
])('with services waiting: %s', (_, nodes, maxJobsPerSlot, slots) => {
  const appointments = {
    tradesperson: { appointments: { edges: nodes.map((node) => ({ node })) } },
  } as Appointments;
  const profile = { tradesperson: { maxJobsPerSlot } } as TradespersonDetails;
  expect(recommendSlots([appointments, profile])).toBe(
    `We recommend ${slots} slots per week for you.`,
  );
});
