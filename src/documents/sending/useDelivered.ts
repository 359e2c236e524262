import type { AttachmentsPdfInput } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { useFeedback } from '@/core/feedback/useFeedback';
import { useNavigation } from '@/core/navigation/useNavigation';
import { whenInFront } from '@/core/navigation/whenInFront';
import { trackEvent } from '@/core/services/analytics';
import { useAuth } from '@/core/session/AuthProvider';
import { waitMs } from '@/core/time/dates';
import { mainToasts } from '@/core/toast';
import { errorReporter } from '@/device/errorReporter';
import { isE2E } from '@/device/launchArguments';
import { deliveriesOf } from './deliveries';
import { toSentEvent, type Delivery, type SendMethod } from './delivery';
import { markSent } from './markSent';

/** The files have gone: on a bad connection nobody needs to wait any longer for the marks. */
const MARKS_AT_MOST_MS = 3000;

const topics = { email: 'multi-send-email', share: 'multi-share' } as const;

/**
 * What follows a delivery: the files that went are marked as sent, and the engineer is back where it began. The first
 * time the app asks how it went, in place of its message.
 */
export function useDelivered(method: SendMethod) {
  const client = useDataClient();
  const { owner } = useAuth();
  const { rawNavigation, pop } = useNavigation();

  const { requestFeedback, askForFeedback } = useFeedback(topics[method]);
  const isAsking = requestFeedback && !(method === 'email' && isE2E());
  const tell = () => mainToasts.showToast('Success', { mode: 'success' });

  return async function finish(delivery: Delivery, attachments: AttachmentsPdfInput[]) {
    // First of all: the phone may end the app at any moment.
    await deliveriesOf(owner).gone(attachments);
    if (!isAsking) tell();
    // A share that is asked about goes without its event.
    if (!isAsking || method === 'email') trackEvent(...toSentEvent(delivery, method));

    const marked = markSent(client, owner).catch(errorReporter.captureException);
    await Promise.race([marked, waitMs(MARKS_AT_MOST_MS)]);
    const isInFront = rawNavigation.isFocused();
    if (isAsking && !isInFront) tell();
    // The two screens of the delivery, unless the engineer has gone on.
    whenInFront(rawNavigation, () => {
      pop(2);
      if (isAsking && isInFront) askForFeedback();
    });
  };
}
