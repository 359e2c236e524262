import { SendAttachmentsAsEmailDocument } from '@/api/generated/SendAttachmentsAsEmail';
import type { EmailAttachmentsInput } from '@/api/types';
import { EmptyAnswerError, isUnanswered } from '@/core/data/gatewayErrors';
import type { Draft } from '@/core/drafts/draft';
import { useAuth } from '@/core/session/AuthProvider';
import { mainToasts } from '@/core/toast';
import { saysYes } from '@/core/writes/saysYes';
import { useWrite } from '@/core/writes/useWrite';
import { generateAttachmentsListForRequest } from './attachments';
import { deliveriesOf } from './deliveries';
import { findEmailProblem, type Delivery, type EmailTexts } from './delivery';
import { maySend } from './maySend';
import { useDelivered } from './useDelivered';

/**
 * Has the gateway email the files. They count as sent once it says that they have gone; while it hasn't
 * answered, nobody gets them a second time unasked. The promise holds what has gone, or nothing.
 */
export function useSendEmail() {
  const finish = useDelivered('email');
  const { owner } = useAuth();
  const deliveries = deliveriesOf(owner);
  const [write] = useWrite(SendAttachmentsAsEmailDocument, {
    check({ sendAttachmentsAsEmail }) {
      if (sendAttachmentsAsEmail === false) throw new EmptyAnswerError('The email was not sent');
    },
    failure: (error) =>
      isUnanswered(error) ? 'No answer. The email may have gone' : 'Could not send the email',
    onFailed(error, { input }) {
      if (!isUnanswered(error)) void deliveries.refused(input);
    },
  });

  return async function send(
    delivery: Delivery,
    { subject, body }: EmailTexts,
    /** The texts needn't be kept once the email has gone: the files are marked after that. */
    save: Draft['save'],
  ) {
    const { customers, files } = delivery;
    const problem = findEmailProblem({ subject, body }, customers);
    if (problem) return void mainToasts.showToast(problem, { mode: 'error' });

    const input: EmailAttachmentsInput = {
      attachments: generateAttachmentsListForRequest(files),
      emailSubject: subject,
      emailBody: body,
      contactList: customers.map(({ contact }) => contact.id),
    };
    if (!(await maySend(owner, input.attachments))) return undefined;
    if ((await deliveries.mayHaveArrived(input)) && !(await mayGoAgain())) return undefined;

    await deliveries.start(input);
    if (!(await save(() => write({ input })))) return undefined;
    await finish(delivery, input.attachments);
    return input;
  };
}

export const mayGoAgain = () =>
  saysYes({
    title: 'Send again?',
    message: 'The last email with these files may have arrived already.',
    no: 'Cancel',
    yes: 'Send again',
  });
