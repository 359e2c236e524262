import { expect, test } from 'vitest';
import { getActionListConfigRecords } from './cardActions';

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
