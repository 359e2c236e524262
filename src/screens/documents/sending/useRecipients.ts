import { useTradespersonCustomers } from '@/api/generated/TradespersonCustomers';
import { usePicked } from '@/core/navigation/usePicked';
import type { Recipient } from '@/documents/sending/texts';
import type { EmailDraft } from './useEmail';

/** The customers who get the files: at first the one of the document, then whoever is picked. */
export function useRecipients({ value: { recipients: ids }, change }: EmailDraft) {
  const query = useTradespersonCustomers();
  const known: Recipient[] = query.data?.tradesperson?.customers ?? [];

  usePicked<{ customerId: string }>(['customerId'], ({ customerId }) => {
    if (customerId) change({ recipients: [...ids, customerId] });
  });
  return {
    customers: known.filter(({ id, contact }) => ids.includes(id) || ids.includes(contact.id)),
    query,
    remove: ({ id, contact }: Recipient) =>
      change({ recipients: ids.filter((each) => each !== id && each !== contact.id) }),
  };
}
