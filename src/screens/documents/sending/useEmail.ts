import { useDraft } from '@/core/forms/useDraft';
import { useKeepDraft } from '@/core/forms/useKeepDraft';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { generateAttachmentsListForRequest } from '@/documents/sending/attachments';
import type { Delivery, EmailTexts } from '@/documents/sending/delivery';
import { generateEmailContent, generateEmailSubject } from '@/documents/sending/texts';
import { useSendEmail } from '@/documents/sending/useSendEmail';

/**
 * What an email says, and what sends it. Until they are edited, the texts follow the recipients; what was
 * typed the phone keeps for the same files.
 */
export function useEmail(delivery: Delivery) {
  const { files, customers, engineer } = delivery;
  const draft = useDraft<Partial<EmailTexts>>({});
  const texts: EmailTexts = {
    subject: generateEmailSubject(engineer),
    body: generateEmailContent({
      customers,
      selectedAttachments: files.selectedAttachmentIds,
      engineer,
    }),
    ...draft.value,
  };

  const email = useSendEmail();
  const ids = generateAttachmentsListForRequest(files).map(({ attachmentId }) => attachmentId);
  const save = useKeepDraft(`email/${ids.sort().join('-')}`, {
    draft,
    read: () => draft.value,
    save: () => email(delivery, texts, draft.markKept),
  });
  const [send, isSending] = useAsyncAction(save);
  return { texts, change: draft.change, send, isSending };
}
