import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { waitMs } from '@/core/time/dates';
import { mainToasts } from '@/core/toast';
import { errorReporter } from '@/device/errorReporter';
import { generateAttachmentsListForRequest } from './attachments';
import { toSentEvent, type Delivery, type SendMethod } from './delivery';
import { markAttachmentsAsSent } from './markAsSent';

/** The files have gone: on a bad line nobody needs to wait any longer for the marks. */
const MARKS_AT_MOST_MS = 3000;

/** What follows a delivery: its files are marked as sent, and the engineer is back where it began. */
export function useDelivered() {
  const client = useApolloClient();
  const { rawNavigation, pop } = useNavigation();

  return async function finish(delivery: Delivery, method: SendMethod) {
    mainToasts.showToast('Success', { mode: 'success' });
    trackEvent(...toSentEvent(delivery, method));

    const attachments = generateAttachmentsListForRequest(delivery.files);
    const marked = markAttachmentsAsSent(attachments, client).catch(errorReporter.captureException);
    await Promise.race([marked, waitMs(MARKS_AT_MOST_MS)]);
    // The two screens of the delivery, unless the engineer has gone on.
    if (rawNavigation.isFocused()) pop(2);
  };
}
