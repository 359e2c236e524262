import { useRef, useState } from 'react';
import { EmailInvoiceReportsDocument } from '@/api/generated/EmailInvoiceReports';
import { EmptyAnswerError, isUnanswered } from '@/core/data/gatewayErrors';
import { useEvent } from '@/core/events';
import { useNavigation } from '@/core/navigation/useNavigation';
import { whenInFront } from '@/core/navigation/whenInFront';
import { useIsMounted } from '@/core/react/hooks';
import { useAuth } from '@/core/session/AuthProvider';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useWrite } from '@/core/writes/useWrite';
import { deliveriesOf } from '@/documents/sending/deliveries';
import { mayGoAgain } from '@/documents/sending/useSendEmail';
import { areCopiesRefused, firstTexts, splitAddresses } from './reportEmail';

type Problems = { copies?: string; subject?: string };

/** What goes a second time if it is sent again: the engineer gets it, whoever has a copy. */
const toEmail = (invoiceIds: string[]) => ({
  attachments: invoiceIds.map((attachmentId) => ({ attachmentId, type: 'invoices' as const })),
  contactList: ['engineer'],
});

/** Emails the reports of invoices to the engineer, with copies to others. */
export function useEmailReports(invoiceIds: string[]) {
  const { goBack, rawNavigation } = useNavigation();
  const tellSent = useEvent('invoices-sent');
  const [problems, setProblems] = useState<Problems>({});
  const deliveries = deliveriesOf(useAuth().owner);
  const isOpen = useIsMounted();
  const lastEmail = useRef(toEmail([]));

  const [write] = useWrite(EmailInvoiceReportsDocument, {
    success: 'Your invoices are being emailed',
    event: ['Email Invoices', { number_of_invoices: invoiceIds.length }],
    check({ emailInvoices }) {
      if (!emailInvoices) throw new EmptyAnswerError('emailInvoices');
    },
    failure(error) {
      if (areCopiesRefused(error)) return undefined;
      return isUnanswered(error)
        ? 'No answer. The email may have gone'
        : 'Failed to email invoices';
    },
    onFailed(error) {
      if (!isUnanswered(error)) void deliveries.refused(lastEmail.current);
      if (areCopiesRefused(error)) setProblems({ copies: 'The email addresses are not valid' });
    },
  });

  const [send, isSending] = useAsyncAction(
    async ({ copies, subject, message }: typeof firstTexts) => {
      setProblems({ subject: subject ? undefined : 'This field is required' });
      const email = toEmail(invoiceIds);
      if (!subject || ((await deliveries.mayHaveArrived(email)) && !(await mayGoAgain()))) return;
      lastEmail.current = email;
      await deliveries.start(email);
      const emailAddresses = splitAddresses(copies);
      if (!(await write({ ids: invoiceIds, subject, message, emailAddresses }))) return;
      // Whoever has left may be ticking others by now, or these again without having seen that they went.
      if (!isOpen.current) return;
      await deliveries.marked(email.attachments);
      // The lists below learn of it first, so that they never show what was ticked.
      tellSent();
      whenInFront(rawNavigation, goBack);
    },
  );
  return { send, isSending, problems };
}
