import { nullify } from '@/core/writes/nullify';
import { attachmentTypes, type Files } from './attachments';
import type { Engineer, Recipient } from './texts';

/** All that is known once the engineer presses "Send as Email" or "Share". */
export type Delivery = { files: Files; customers: Recipient[]; engineer: Engineer };
export type SendMethod = 'email' | 'share';
export type EmailTexts = { subject: string; body: string };

/** What keeps an email from going, in the order of the form. */
export function findEmailProblem({ subject, body }: EmailTexts, customers: Recipient[]) {
  if (!subject.trim()) return 'Please add email subject';
  if (!body.trim()) return 'Please add email text';
  if (customers.length === 0) return 'Please add recipient';
  if (customers.some(({ contact }) => !contact.emailAddress))
    return 'Please add email address for recipient';
  return undefined;
}

export function toSentEvent(
  { files, customers, engineer }: Delivery,
  sendMethod: SendMethod,
): [name: string, properties: object] {
  const { id, attachmentType, selectedAttachmentIds } = files;
  const counts = Object.fromEntries(
    attachmentTypes.map((type) => [
      type,
      selectedAttachmentIds[type].length + (type === attachmentType ? 1 : 0),
    ]),
  );
  const count = Object.values(counts).reduce((sum, each) => sum + each, 0);
  const properties = {
    send_method: sendMethod,
    tradesperson_id: engineer.id,
    customer_ids: customers.map((customer) => customer.id),
    primary_attachment: { id, type: attachmentType },
    file_type_counts: counts,
    file_ids: selectedAttachmentIds,
  };
  return [count > 1 ? 'Files' : 'File', nullify(properties)];
}
