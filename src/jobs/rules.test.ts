import { describe, expect, test } from 'vitest';
import type { AppointmentRecord, JobContact } from './job';
import {
  getActionListConfigJobs,
  getAutobookDaysColor,
  getCardColors,
  getJobCategory,
  getJobStatus,
  getJobStatusColor,
  type JobCategory,
} from './rules';

const now = new Date('2025-06-04T13:00');
const autobooked = (setForAutobookingAt?: string) =>
  ({ setForAutobooking: true, setForAutobookingAt }) as AppointmentRecord;

const contact = (phoneNumber?: string) =>
  ({ phoneNumberList: phoneNumber ? [{ id: '1', label: 'home', phoneNumber }] : [] }) as JobContact;

const open = { isBooked: false, isComplete: false };
const booked = { isBooked: true, isComplete: false };
const complete = { isBooked: true, isComplete: true };

describe('status', () => {
  test.each([
    ['Done', complete, '2025-06-04T12:00'],
    ['Uncompleted', booked, '2025-06-04T12:59'],
    ['Booked', booked, '2025-06-04T16:00'],
    ['Unbooked', open, null],
    ['In Autobook', { ...open, appointment: autobooked('2025-06-04T08:00') }, null],
    // Yesterday evening is a day ago, though not 24 hours.
    ['In Autobook 1 day', { ...open, appointment: autobooked('2025-06-03T22:00') }, null],
    ['In Autobook 21 days', { ...open, appointment: autobooked('2025-05-14T22:00') }, null],
    ['In Autobook', { ...open, appointment: autobooked() }, null],
  ])('%s', (status, state, windowEnd) => {
    expect(getJobStatus(state, windowEnd, now)).toBe(status);
  });

  test.each([
    ['In Autobook', 'blue', 'green'],
    ['In Autobook 20 days', 'blue', 'green'],
    ['In Autobook 21 days', 'blue', 'orange'],
    ['In Autobook 28 days', 'blue', 'red'],
  ])('%s is %s, its days %s', (status, color, daysColor) => {
    expect(getJobStatusColor(status)).toBe(color);
    expect(getAutobookDaysColor(status)).toBe(daysColor);
  });
});

describe('category', () => {
  const service = { isPrivateJob: false, type: { group: 'service' } };
  const callout = { isPrivateJob: false, type: { group: 'repair' } };
  const privateJob = { isPrivateJob: true, type: { group: 'service' } };
  const inAutobook = { ...open, appointment: autobooked() };

  test.each([
    ['Completed', privateJob, complete],
    ['Unbooked Private', privateJob, inAutobook],
    ['Booked Private', privateJob, booked],
    ['Could not be Autobooked', service, inAutobook],
    ['Could not be Autobooked', callout, inAutobook],
    ['Booked Services', service, { ...booked, appointment: autobooked() }],
    ['Unbooked Services', service, open],
    ['Booked Callouts', callout, booked],
    ['Unbooked Callouts', callout, open],
    ['Unknown', { isPrivateJob: false, type: null }, booked],
  ])('%s', (category, job, state) => {
    expect(getJobCategory(job, state)).toBe(category);
  });
});

test.each<[JobCategory, string | undefined, string[]]>([
  ['Booked Callouts', '07400 123456', ['Reschedule', 'Call', 'SMS']],
  ['Booked Callouts', '0113 496 0000', ['Reschedule', 'Call']],
  ['Booked Callouts', undefined, ['Reschedule']],
  ['Unbooked Callouts', '07400 123456', ['Book', 'Decline']],
])('a %s job whose contact has the number %s allows %j', (category, phoneNumber, actions) => {
  expect(getActionListConfigJobs(category, contact(phoneNumber))).toEqual(actions);
});

describe('colours of a card', () => {
  const service = { isCallout: false, isBooked: false, isLateInAutobook: false };
  const callout = { ...service, isCallout: true };
  const late = { isLateInAutobook: true };

  test.each([
    ['a service job', service, 'Unbooked', {}],
    [
      'a callout that nobody has booked',
      callout,
      'Unbooked',
      { border: 'warning', actions: 'warning' },
    ],
    ['the callout while it is being booked', callout, 'Booking', {}],
    ['a booked callout', { ...callout, isBooked: true }, 'Booked', {}],
    [
      'weeks in autobook',
      { ...service, ...late },
      'In Autobook 28 days',
      { border: 'error', actions: 'error' },
    ],
    [
      'a callout, weeks in autobook',
      { ...callout, ...late },
      'In Autobook 28 days',
      { border: 'error', actions: 'warning' },
    ],
  ] as const)('%s', (_case, view, status, colors) => {
    expect(getCardColors(view, status)).toEqual({
      border: undefined,
      actions: undefined,
      ...colors,
    });
  });
});
