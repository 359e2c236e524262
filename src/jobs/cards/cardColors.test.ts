import { expect, test } from 'vitest';
import { getCardColors } from './cardColors';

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
  expect(getCardColors(view, status)).toEqual({ border: undefined, actions: undefined, ...colors });
});
