import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useFlag } from '@/core/flags/flags';
import { getTaxDetails } from './useInvoiceDetails';

/** The engineer's VAT, as documents that are stored already show it. */
export function useTradespersonTaxDetails() {
  const hasLineItemTax = useFlag('lineItemTax');
  const { data } = useTradespersonDetails();
  return getTaxDetails(hasLineItemTax ? data?.tradesperson : undefined);
}
