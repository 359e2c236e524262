import type {
  AttachmentsPdfInput,
  MutationGenerateAttachmentsPdfArgs,
  MutationSendAttachmentsAsEmailArgs,
} from '@/api/types';
import { findById, refusal, type Context, type Subject } from './context';
import { findContact } from './customers';

/** The address of each document as a PDF. */
function toPdfs(attachments: AttachmentsPdfInput[], { store, openPdfUrl }: Context) {
  const papers = {
    invoices: store.invoices,
    quotes: store.quotes,
    records: store.certificates,
  };
  return attachments.map(({ type, attachmentId }) => {
    const { id } = findById<{ id: string }>(papers[type], attachmentId, 'Document');
    return { id, type, url: openPdfUrl(type, id) };
  });
}

export default {
  Mutation: {
    generateAttachmentsPdf: (_, { input }: MutationGenerateAttachmentsPdfArgs, context) => ({
      attachments: toPdfs(input.attachments, context),
    }),
    sendAttachmentsAsEmail(_, { input }: MutationSendAttachmentsAsEmailArgs, context) {
      const to = input.contactList.map((id) => {
        const { fullName, emailAddress } = findContact(id, context.store);
        if (!emailAddress) throw refusal(`${fullName} has no email address`);
        return emailAddress;
      });
      if (!to.length) throw refusal('An email needs somebody to go to');

      const links = toPdfs(input.attachments, context).map(({ url }) => url);
      context.store.mails.push({
        to,
        subject: input.emailSubject ?? '',
        text: [input.emailBody, ...links].join('\n'),
        sentAt: context.now().toISOString(),
      });
      return true;
    },
  },
} satisfies Subject;
