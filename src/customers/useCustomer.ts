import { useTradespersonCustomer } from '@/api/generated/TradespersonCustomer';
import type { CustomerQueryFragment } from '@/api/types';

export type Customer = CustomerQueryFragment;
export type CustomerAddress = Customer['customerAddresses'][number];

/** One customer, absent until loaded. Without an id nothing is asked. */
export function useCustomer(customerId?: string | null) {
  const customerQuery = useTradespersonCustomer({
    variables: { id: customerId ?? '' },
    skip: !customerId,
  });
  return { customer: customerQuery.data?.tradesperson?.customer ?? undefined, customerQuery };
}
