import { useGetFeedback } from '@/api/generated/GetFeedback';
import { useDataClient } from '../data/client';
import { useFlag } from '../flags/flags';
import { useNavigation } from '../navigation/useNavigation';
import { useUpdatingRef } from '../react/hooks';
import { useObservedState } from '../react/observe';
import { feedbackDevToolsConfigStore } from '../stores';
import { currentTour } from '../tour/tour';
import { useAsyncAction } from '../writes/useAsyncAction';
import { trackPopUpClosed } from './answers';
import { completeFeedbackRequest, shouldRequestFeedback } from './requests';
import { FEEDBACK_SCALE, FeedbackTypes, toRequest, type FeedbackType } from './topics';

/** Whether the engineer is to be asked about a topic now, and the ways to ask and to let it be. */
export function useFeedback(key: FeedbackType) {
  const client = useDataClient();
  const { navigate } = useNavigation();
  const allowFeedback = useFlag('requestFeedback');
  const { data } = useGetFeedback({ skip: !allowFeedback });
  const requestFeedback = shouldRequestFeedback(
    { key, ...FeedbackTypes[key] },
    {
      record: data?.tradesperson?.feedback,
      loading: !data,
      allowFeedback,
      isTouring: useObservedState(currentTour) !== undefined,
      developer: useObservedState(feedbackDevToolsConfigStore),
    },
  );
  const latest = useUpdatingRef(requestFeedback);
  const [closePopUp] = useAsyncAction(async (scale: string = FEEDBACK_SCALE) => {
    await completeFeedbackRequest(key, false, client);
    trackPopUpClosed(toRequest(key), scale);
  });

  return {
    requestFeedback,
    /** Opens the feedback screen, if the topic is still to be asked about. */
    askForFeedback(rating?: number) {
      if (latest.current) navigate('Feedback', toRequest(key, rating));
    },
    /** The engineer doesn't want to say anything. */
    closePopUp,
  };
}
