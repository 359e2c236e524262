import { expect, test } from 'vitest';
import type { GetInvoiceIncome } from '@/api/types';
import { compareIncome } from './income';

const answer = ([own, partner]: readonly number[]) =>
  ({
    tradesperson: {
      privateJobsStats: {
        totalAmounts: { __typename: 'T', paid: own, unpaid: 0, overdue: 0 },
      },
      partnerJobsStats: { totalAmounts: { __typename: 'T', paid: 0, pending: partner } },
    },
  }) as unknown as GetInvoiceIncome;

const both = { isPrivateAllowed: true, privatePartnerId: 'own', bwcPartnerId: 'firm' };

test.each([
  ['nothing yet', [0, 0], [0, 0], both, 0, 0],
  ['a first income', [250, 0], [0, 0], both, 250, 100],
  ['less than last month', [50, 50], [200, 100], both, 100, -66.67],
  ['more than last month', [100, 125], [100, 100], both, 225, 12.5],
  // Like is compared with like: last month's own invoices don't count either.
  ['no private jobs', [70, 100], [900, 100], { ...both, isPrivateAllowed: false }, 100, 0],
  // Asked without a partner, the gateway answers with the sum of all invoices.
  ['no partner firm', [70, 70], [70, 70], { ...both, bwcPartnerId: undefined }, 70, 0],
] as const)('%s', (_, current, previous, sources, totalIncome, percentDiff) => {
  expect(compareIncome(answer(current), answer(previous), sources)).toMatchObject({
    totalIncome,
    percentDiff,
  });
});
