import { expect, test } from 'vitest';
import { autobook, calculateRecommendedSlots, type AppointmentSelection } from './autobook';

test.each([
  [{ jobs: 1, perSlot: 1, options: { minSlots: 3 } }, 3],
  [{ jobs: 3, perSlot: 1, options: { minSlots: 3 } }, 5],
  [{ jobs: 10, perSlot: 2, options: {} }, 8],
  [{ jobs: 10, perSlot: 2, options: { recurring: true, minSlots: 1 } }, 2],
])('recommended slots for %o: %i', ({ jobs, perSlot, options }, slots) => {
  expect(calculateRecommendedSlots(jobs, perSlot, options)).toBe(slots);
});

const yes = { appointmentID: 'a', canBeAutobooked: true };
const no = { appointmentID: 'b', canBeAutobooked: false };

type Case = {
  selected: AppointmentSelection[];
  freeSlots?: number;
  maxJobsPerSlot?: number | null;
  /** The buttons that the engineer presses, one for each question. */
  presses?: string[];
};

/** What the engineer meets on the way, in order. */
async function run({ selected, freeSlots = 99, maxJobsPerSlot = 1, presses = [] }: Case) {
  const road: string[] = [];
  const say = (kind: string) => (text: string | string[]) => void road.push(`${kind}: ${text}`);
  const left = [...presses];
  await autobook(selected, {
    checkAvailability: async () => ({ freeSlots, maxJobsPerSlot }),
    ask: async (title, _message, answers) => {
      road.push(`ask: ${title}`);
      return answers.findIndex(({ text }) => text === left[0] && left.shift());
    },
    warn: say('warn'),
    track: () => {},
    setAvailability: () => say('open')('availability'),
    submit: async (ids) => say('book')(ids),
  });
  return road;
}

const notEnough = 'ask: Not Enough Slots Available';
const notAll = 'ask: Some jobs can’t be Autobooked.';
const unreachable = 'warn: No mobile or email available for this customer.';

test.each<[string, Case, string[]]>([
  ['nothing selected', { selected: [] }, ['warn: Select jobs to Autobook']],
  ['all is well', { selected: [yes] }, ['book: a']],
  ['just enough slots', { selected: [yes], freeSlots: 3 }, ['book: a']],
  ['no limit set', { selected: [yes], freeSlots: 0, maxJobsPerSlot: null }, ['book: a']],
  [
    'too few slots, ignored',
    { selected: [yes], freeSlots: 2, presses: ['Ignore'] },
    [notEnough, 'book: a'],
  ],
  [
    'too few slots, off to set more',
    { selected: [yes], freeSlots: 2, presses: ['Set Availability'] },
    [notEnough, 'open: availability'],
  ],
  ['the question dismissed', { selected: [yes], freeSlots: 2 }, [notEnough]],
  ['a customer out of reach', { selected: [no] }, [unreachable]],
  [
    'some out of reach, the rest booked',
    { selected: [no, yes], presses: ['Autobook 1 job'] },
    [notAll, 'book: a'],
  ],
  ['some out of reach, cancelled', { selected: [no, yes], presses: ['Cancel'] }, [notAll]],
])('%s', async (_case, given, road) => {
  expect(await run(given)).toEqual(road);
});
