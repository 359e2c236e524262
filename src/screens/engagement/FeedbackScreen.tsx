import { useEffect, useState } from 'react';
import { useDataClient } from '@/core/data/client';
import {
  trackFeedbackShown,
  trackFeedbackSubmitted,
  type FeedbackData,
} from '@/core/feedback/answers';
import { completeFeedbackRequest } from '@/core/feedback/requests';
import { withDefaults } from '@/core/feedback/topics';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { whenInFront } from '@/core/navigation/whenInFront';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { SuccessHeader } from '@/ui/frame/SuccessHeader';
import { EmojiModalCard } from './EmojiModalCard';

/** The engineer rates something and may say why. */
export function FeedbackScreen() {
  const client = useDataClient();
  const { goBack, rawNavigation } = useNavigation();
  const [request] = useState(withDefaults(useRouteParams('Feedback')));
  const [data, setData] = useState<FeedbackData>({ rating: request.rating, comment: '' });
  const { rating } = data;
  useEffect(() => trackFeedbackShown(request, 'modal'), [request]);

  const [submit, isBusy] = useAsyncAction(async () => {
    if (rating === undefined) {
      // Nobody waits for the gateway to hear that there is nothing to say.
      if (!request.allowCancel) void completeFeedbackRequest(request.key, false, client);
      return goBack();
    }
    const isKnown = await completeFeedbackRequest(request.key, true, client);
    // Also after a failure: only this event carries the rating.
    trackFeedbackSubmitted(request, { ...data, rating });
    if (!isKnown) return;
    whenInFront(rawNavigation, goBack);
  });

  return (
    <ModalScreen
      title="Feedback"
      close={false}
      action={{
        title: rating === undefined ? 'OK' : 'Submit',
        onPress: () => void submit(),
        isBusy,
      }}
      background="grey"
    >
      {request.successMessage && <SuccessHeader successMessage={request.successMessage} />}
      <EmojiModalCard request={request} data={data} onChange={setData} />
    </ModalScreen>
  );
}
