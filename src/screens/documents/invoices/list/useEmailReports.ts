import { useState } from 'react';
import { EmailInvoiceReportsDocument } from '@/api/generated/EmailInvoiceReports';
import { useEvent } from '@/core/events';
import { useNavigation } from '@/core/navigation/useNavigation';
import { whenInFront } from '@/core/navigation/whenInFront';
import { EmptyAnswerError, isUnanswered } from '@/core/writes/sendOnce';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useWrite } from '@/core/writes/useWrite';
import { mayGoAgain } from '@/documents/sending/useSendEmail';
import { areCopiesRefused, firstTexts, splitAddresses } from './reportEmail';

type Problems = { copies?: string; subject?: string };

/** The invoices of emails that nobody has answered for: they may have gone. */
const unanswered = new Set<string>();

/** Emails the reports of invoices to the engineer, with copies to others. */
export function useEmailReports(invoiceIds: string[]) {
  const { goBack, rawNavigation } = useNavigation();
  const tellSent = useEvent('invoices-sent');
  const [problems, setProblems] = useState<Problems>({});
  const key = [...invoiceIds].sort().join();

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
      if (isUnanswered(error)) unanswered.add(key);
      if (areCopiesRefused(error)) setProblems({ copies: 'The email addresses are not valid' });
    },
  });

  const [send, isSending] = useAsyncAction(
    async ({ copies, subject, message }: typeof firstTexts) => {
      setProblems({ subject: subject ? undefined : 'This field is required' });
      if (!subject || (unanswered.has(key) && !(await mayGoAgain()))) return;
      const emailAddresses = splitAddresses(copies);
      if (!(await write({ ids: invoiceIds, subject, message, emailAddresses }))) return;
      unanswered.delete(key);
      // The lists below learn of it first, so that they never show what was ticked.
      tellSent();
      whenInFront(rawNavigation, goBack);
    },
  );
  return { send, isSending, problems };
}
