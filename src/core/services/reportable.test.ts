import { expect, test } from 'vitest';
import { toReportable } from './reportable';

test('ids, numbers, dates and choices are reported, and nothing that was typed or describes a person', () => {
  const told = {
    id: 'job-1',
    contact_id: '4f0c1d2e-0b7a-4c57-9d3c-0a1b2c3d4e5f',
    appointmentIds: ['a1', 'a2'],
    orderBy: 'added_DESC',
    duration: 90,
    paid: false,
    paidAt: null,
    startDateTime: '2026-03-18T09:00:00.000Z',
    dates: ['2026-03-18'],
  };
  expect(toReportable(told)).toEqual(told);

  const typed = {
    fullName: 'Ann',
    phoneNumbers: [{ phoneNumber: '07400123456' }],
    bankAccountNumber: '12345678',
    address: { town: 'Leeds' },
    userId: 'ann@example.com',
    notes: 'Away until 2026-03-18',
  };
  expect(toReportable(typed)).toEqual({
    fullName: '…',
    phoneNumbers: [{ phoneNumber: '…' }],
    bankAccountNumber: '…',
    address: { town: '…' },
    userId: '…',
    notes: '…',
  });
});
