import { useMemo } from 'react';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import type { Query } from '@/api/queryResults';
import type { TradespersonDetails } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import { getNextNumbers } from '../nextNumber';

export type InvoiceDetails = {
  /** Nothing until the gateway has told: what the app remembers may be used up. */
  invoiceNumber?: number;
  quoteNumber?: number;
  isTaxEnabled: boolean;
  taxPercentage: number;
};

type Profile = TradespersonDetails['tradesperson'];

/** What new invoices and quotes start with. */
export function useInvoiceDetails(): Query<InvoiceDetails> {
  const known = useTradespersonDetails();
  const fresh = useTradespersonDetails({ fetchPolicy: 'no-cache' });
  const profile = (fresh.data ?? known.data)?.tradesperson;
  const counted = fresh.data?.tradesperson;

  const details = useMemo(
    () => profile && { ...getNextNumbers(counted), ...getTaxDetails(profile) },
    [profile, counted],
  );
  return {
    data: details ?? undefined,
    loading: fresh.loading,
    error: details ? undefined : fresh.error,
    refetch: fresh.refetch,
  };
}

/** Whoever charges no VAT has no rate either, whatever was stored once. */
export const getTaxDetails = (
  profile?: Pick<NonNullable<Profile>, 'taxEnabled' | 'taxPercentage'> | null,
) => ({
  isTaxEnabled: Boolean(profile?.taxEnabled),
  taxPercentage: (profile?.taxEnabled && profile.taxPercentage) || 0,
});

/** The engineer's VAT, as documents that are stored already show it. */
export function useTradespersonTaxDetails() {
  const hasLineItemTax = useFlag('lineItemTax');
  const { data } = useTradespersonDetails();
  return getTaxDetails(hasLineItemTax ? data?.tradesperson : undefined);
}
