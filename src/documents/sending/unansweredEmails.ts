import type { EmailAttachmentsInput } from '@/api/types';

type Email = Pick<EmailAttachmentsInput, 'attachments' | 'contactList'>;

/** On their way, or without an answer for good: these may have reached their customers. */
const unanswered = new Set<Email>();

const goesAgain = (email: Email) => (earlier: Email) =>
  earlier.contactList.some((id) => email.contactList.includes(id)) &&
  earlier.attachments.some(({ attachmentId }) =>
    email.attachments.some((each) => each.attachmentId === attachmentId),
  );

export const unansweredEmails = {
  /** Whether somebody may get one of the files a second time. */
  has: (email: Email) => [...unanswered].some(goesAgain(email)),
  start: (email: Email) => void unanswered.add(email),
  /** The gateway has refused it. */
  refused: (email: Email) => void unanswered.delete(email),
  /** It has gone: whoever sends the files once more means to. */
  sent: (email: Email) =>
    [...unanswered].filter(goesAgain(email)).forEach((earlier) => unanswered.delete(earlier)),
};
