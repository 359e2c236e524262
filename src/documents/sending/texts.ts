import type { AttachmentsPdfResult } from '@/api/types';
import type { DocumentName } from '../description';
import { attachmentTypes, type SelectedAttachments } from './attachments';

/** A customer who gets the files. */
export type Recipient = {
  id: string;
  contact: { id: string; fullName?: string | null; emailAddress?: string | null };
};
export type Engineer = { id: string; fullName?: string | null; companyName?: string | null };

export const generateEmailSubject = (engineer?: Engineer) =>
  `Recent work carried out by ${join(engineer?.fullName, engineer?.companyName)}`;

type EmailContent = {
  customers: Recipient[];
  selectedAttachments: SelectedAttachments;
  engineer?: Engineer;
};

export function generateEmailContent({ customers, selectedAttachments, engineer }: EmailContent) {
  const isMany = attachmentTypes.some((type) => selectedAttachments[type].length > 0);
  return [
    customers.length > 0 ? `${greet(customers)}\n\n` : '',
    `Please find attachment${isMany ? 's' : ''} for recent work done.\n\n`,
    CLOSING,
    engineer ? `${engineer.fullName ?? ''} \n${engineer.companyName ?? ''}` : '',
  ].join('');
}

const linkLabels: Record<DocumentName, [one: string, several: string]> = {
  invoices: ['Invoice', 'Invoices'],
  quotes: ['Quote', 'Quotes'],
  records: ['Certificate', 'Certificates'],
};

type ShareContent = {
  customers: Recipient[];
  attachments: Pick<AttachmentsPdfResult, 'type' | 'url'>[];
  engineer?: Engineer;
};

export function generateShareContent({ customers, attachments, engineer }: ShareContent) {
  const blocks = attachmentTypes.map((type) => {
    const links = attachments.filter((each) => each.type === type).map(({ url }) => `${url}\n`);
    if (links.length === 0) return '';
    const [one, several] = linkLabels[type];
    return `${links.length > 1 ? several : one}\n${links.join('')}\n`;
  });
  return [
    greet(customers),
    '\n\nPlease find the links below for work recently done.\n\n',
    ...blocks,
    `\n${CLOSING}`,
    engineer?.fullName ?? '',
  ].join('');
}

const CLOSING = 'Let me know if you have any questions.\n\nKind Regards,\n';

/** Several people aren't named in each other's mail. */
const greet = (customers: Recipient[]) =>
  customers.length === 1 ? `Hello ${customers[0].contact.fullName ?? ''},` : 'Hello ';

const join = (...names: (string | null | undefined)[]) => names.filter(Boolean).join(', ');
