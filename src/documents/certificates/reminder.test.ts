import { expect, test } from 'vitest';
import {
  getActionListConfigRecords,
  getCountdown,
  getDateOfReminder,
  moveNextCheck,
} from './reminder';

const now = new Date('2026-03-18T16:00');

test.each([
  ['2026-05-27', '2 months till next check'],
  ['2026-05-02', '6 weeks till next check'],
  // The clocks go forward in between.
  ['2026-04-01', '2 weeks till next check'],
  ['2026-03-28', '1 week till next check'],
  ['2026-03-23', 'Next check due soon'],
])('before a check on %s it says "%s"', (nextCheck, countdown) => {
  expect(getCountdown(nextCheck, now)).toBe(countdown);
});

test('a reminder goes out two weeks before the check', () => {
  expect(getDateOfReminder('2026-06-30')).toBe('2026-06-16');
});

test.each([
  ['moves along', '2026-06-16', { dateOfReminder: '2026-07-01' }],
  ['is not set by that', null, {}],
])('with the next check its reminder %s', (_, dateOfReminder, moved) => {
  const dateOfNextCheck = '2026-07-15';
  expect(moveNextCheck({ dateOfReminder }, dateOfNextCheck)).toEqual({ dateOfNextCheck, ...moved });
});

const safety = { recordType: 'landlord_gas_safety', dateOfNextCheck: '2025-06-18' };

test.each([
  ['two weeks ahead, before five', safety, '2025-06-04T16:59', ['Send', 'SetCheckReminder']],
  ['two weeks ahead, from five', safety, '2025-06-04T17:00', ['Send']],
  ['more than two weeks ahead', safety, '2025-06-03T23:00', ['Send', 'SetCheckReminder']],
  [
    'a reminder is set',
    { ...safety, dateOfReminder: '2025-06-04' },
    '2025-06-10T09:00',
    ['Send', 'ViewCheckReminder'],
  ],
  ['the check is over', { ...safety, dateOfReminder: '2025-06-04' }, '2025-06-19T09:00', ['Send']],
  ['no next check', { ...safety, dateOfNextCheck: null }, '2025-06-04T09:00', ['Send']],
  ['a warning', { ...safety, recordType: 'gas_warning_notice' }, '2025-05-01T09:00', ['Send']],
])('a certificate, %s', (_case, certificate, now, actions) => {
  expect(getActionListConfigRecords(certificate, new Date(now))).toEqual(actions);
});
