import type { EmailAttachmentsInput } from '@/api/types';
import { errorReporter } from '@/device/errorReporter';
import { storage } from '@/device/storage';

type Email = Pick<EmailAttachmentsInput, 'attachments' | 'contactList'>;

const KEY = 'unansweredEmails';
let known: Promise<Email[]> | undefined;

const readAll = () =>
  (known ??= storage
    .read(KEY)
    .then((kept): Email[] => (kept ? JSON.parse(kept) : []))
    .catch((error) => {
      errorReporter.captureException(error);
      return [];
    }));

async function change(edit: (emails: Email[]) => Email[]) {
  known = readAll().then(edit);
  await storage.write(KEY, JSON.stringify(await known)).catch(errorReporter.captureException);
}

/** Whether somebody of the earlier email gets one of its files a second time. */
const goesAgain = (email: Email) => (earlier: Email) =>
  earlier.contactList.some((id) => email.contactList.includes(id)) &&
  earlier.attachments.some(({ attachmentId }) =>
    email.attachments.some((each) => each.attachmentId === attachmentId),
  );

/**
 * Emails that may have reached their customers although their files still read "Unsent". The phone keeps
 * them: it may end the app before an answer comes.
 */
export const unansweredEmails = {
  has: async (email: Email) => (await readAll()).some(goesAgain(email)),
  start: ({ attachments, contactList }: Email) =>
    change((emails) => [...emails, { attachments, contactList }]),
  /** The gateway has refused this one. */
  refused: ({ attachments }: Email) =>
    change((emails) => emails.filter((each) => each.attachments !== attachments)),
  /** Its files read "Sent": whoever sends them once more means to. */
  sent: (email: Email) =>
    change((emails) => emails.filter((earlier) => !goesAgain(email)(earlier))),
};
