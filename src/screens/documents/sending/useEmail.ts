import { useTradespersonCustomers } from '@/api/generated/TradespersonCustomers';
import { useDraft } from '@/core/drafts/useDraft';
import { usePicked } from '@/core/navigation/usePicked';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { generateAttachmentsListForRequest, type Files } from '@/documents/sending/attachments';
import type { Delivery, EmailTexts } from '@/documents/sending/delivery';
import {
  generateEmailContent,
  generateEmailSubject,
  type Recipient,
} from '@/documents/sending/texts';
import { useSendEmail } from '@/documents/sending/useSendEmail';

/** Subject and body are missing until somebody edits them. */
type Email = Partial<EmailTexts> & {
  /** Ids of customers, as the picker gives them, and of contacts, as documents name them. */
  recipients: string[];
};
type EmailDraft = ReturnType<typeof useEmailDraft>;

/** What is written about these files, and to whom. */
export function useEmailDraft(files: Files, contactId?: string) {
  const ids = generateAttachmentsListForRequest(files).map(({ attachmentId }) => attachmentId);
  // Written to somebody else, it is another email.
  return useDraft<Email>(`email/${[...ids.sort(), contactId].join('/')}`, {
    recipients: contactId ? [contactId] : [],
  });
}

/** What an email says, and what sends it. Until they are edited, the texts follow the recipients. */
export function useEmail({ value, save }: EmailDraft, delivery: Delivery) {
  const { files, customers, engineer } = delivery;
  const { subject, body } = value;
  const texts: EmailTexts = {
    subject: subject ?? generateEmailSubject(engineer),
    body:
      body ??
      generateEmailContent({
        customers,
        selectedAttachments: files.selectedAttachmentIds,
        engineer,
      }),
  };
  const email = useSendEmail();
  const [send, isSending] = useAsyncAction(() => email(delivery, texts, save));
  return { texts, send, isSending };
}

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
