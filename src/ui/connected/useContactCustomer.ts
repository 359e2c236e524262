import { useTradespersonCustomers } from '@/api/generated/TradespersonCustomers';

/** The customer whom a contact belongs to. */
export function useContactCustomer(contactId?: string) {
  const customerQuery = useTradespersonCustomers({ skip: !contactId });
  const customer = customerQuery.data?.tradesperson?.customers?.find(
    ({ contact }) => contact?.id === contactId,
  );
  return { customer, customerQuery };
}
