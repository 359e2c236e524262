import { expect, test } from 'vitest';
import type { JobInvoicingDetails } from '@/api/types';
import { findRateTypeProblem, getRateType, readRateCard } from './rateCard';

const rate = (type: string, amount: number, unit = 'hour') => ({
  __typename: 'Rate' as const,
  id: `rate-${type}`,
  type,
  unit,
  amount,
  currency: 'GBP',
});
const answer = (invoicingRateId: string): JobInvoicingDetails => ({
  job: {
    __typename: 'Job',
    id: 'job',
    invoicingRateId,
    invoicingDetails: {
      __typename: 'InvoicingDetails',
      rates: [null, rate('normal', 48), rate('ooh', 72), rate('phone_fix', 25, 'job')],
      partMarkup: { __typename: 'PartMarkup', id: 'markup', rate: 15 },
      vat: { __typename: 'VAT', id: 'vat', rate: 20, registered: true },
    },
  },
});

test.each([
  ['rate-normal', undefined, 48, false],
  ['rate-normal', 'ooh', 72, true],
  ['rate-normal', 'weekend', 48, false],
  ['rate-ooh', 'normal', 48, true],
  ['rate-ooh', 'phone_fix', 25, false],
  ['none', 'normal', 48, false],
])('%s, asked for %s: £%d, out of hours is offered: %s', (own, type, amount, offersOutOfHours) => {
  const card = readRateCard(answer(own), 'job', type);
  expect(card).toMatchObject({ rate: { amount }, offersOutOfHours });
});

test.each([[{ job: null }], [answer('none')]])('a job without a price: %#', (details) => {
  expect(() => readRateCard(details, 'job-1')).toThrow('No Invoicing Details for job job-1');
});

const report = (resolvedByPhone: string) => ({
  sections: { fault: { resolvedByPhone }, 'job-costs': { rateType: 'saved' } },
});

test.each([
  ['heating_repair', 'YES', 'ooh', 'phone_fix'],
  ['boiler_service', 'YES', 'ooh', 'ooh'],
  ['heating_repair', 'NO', 'ooh', 'ooh'],
  ['heating_repair', 'NO', '', 'saved'],
])('%s, fixed by phone %s, "%s" chosen: %s', (jobType, byPhone, chosen, type) => {
  expect(getRateType(report(byPhone), jobType, chosen)).toBe(type);
});

test.each([
  [['1', '0.5'], undefined],
  [['0.4', '0.8', '0.3'], undefined],
  [['1', '0.75'], 'Labour can not exceed 1.5 out of hours'],
])('%j hours out of hours: %s', (hours, problem) => {
  const labour = hours.map((each) => ({ hours: each }));
  expect(findRateTypeProblem('ooh', labour)).toBe(problem);
  expect(findRateTypeProblem('normal', labour)).toBeUndefined();
});
