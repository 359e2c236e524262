import { useState } from 'react';
import { useTradespersonCustomers } from '@/api/generated/TradespersonCustomers';
import { usePicked } from '@/core/navigation/usePicked';
import type { Recipient } from '@/documents/sending/texts';

/** The customers who get the files: at first the one of the document, then whoever is picked. */
export function useRecipients(contactId?: string) {
  // Of customers and of contacts: a picker names the one, a document the other.
  const [ids, setIds] = useState(contactId ? [contactId] : []);
  const query = useTradespersonCustomers();
  const known: Recipient[] = query.data?.tradesperson?.customers ?? [];

  usePicked<{ customerId: string }>(['customerId'], ({ customerId }) => {
    if (customerId) setIds((others) => [...others, customerId]);
  });
  return {
    customers: known.filter(({ id, contact }) => ids.includes(id) || ids.includes(contact.id)),
    query,
    remove: ({ id, contact }: Recipient) =>
      setIds((all) => all.filter((each) => each !== id && each !== contact.id)),
  };
}
