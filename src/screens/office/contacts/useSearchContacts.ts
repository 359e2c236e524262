import { useMemo, useState } from 'react';
import { useTradespersonCustomers } from '@/api/generated/TradespersonCustomers';
import { useParseQuery } from '@/api/queryResults';
import type { TradespersonCustomers } from '@/api/types';
import { createModifiedContactsArray, filterContacts } from '@/customers/listedContacts';

const toContacts = ({ tradesperson }: TradespersonCustomers) =>
  createModifiedContactsArray(tradesperson?.customers ?? []);

/** The engineer's customers: those known at once, fresh ones a moment later. */
export function useSearchContacts() {
  const customers = useTradespersonCustomers({ fetchPolicy: 'cache-and-network' });
  const contactsQuery = useParseQuery(customers, toContacts);
  const [search, setFilterString] = useState('');
  const allContacts = contactsQuery.data;
  const filteredContacts = useMemo(
    () => filterContacts(allContacts ?? [], search),
    [allContacts, search],
  );
  return { contactsQuery, filteredContacts, setFilterString };
}
