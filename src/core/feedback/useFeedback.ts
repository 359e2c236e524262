import { useApolloClient } from '@apollo/client/react';
import { useGetFeedback } from '@/api/generated/GetFeedback';
import { useFlag } from '../flags/flags';
import { useNavigation } from '../navigation/useNavigation';
import { useObservedState } from '../react/observe';
import { useUpdatingRef } from '../react/useUpdatingRef';
import { feedbackDevToolsConfigStore } from '../stores';
import { currentTour } from '../tour/tour';
import { trackPopUpClosed } from './events';
import { shouldRequestFeedback } from './rule';
import { FEEDBACK_SCALE, FeedbackTypes, toRequest, type FeedbackType } from './topics';
import { completeFeedbackRequest } from './writes';

/** Whether the engineer is to be asked about a topic now, and the ways to ask and to let it be. */
export function useFeedback(key: FeedbackType) {
  const client = useApolloClient();
  const { navigate } = useNavigation();
  const { data } = useGetFeedback();
  const requestFeedback = shouldRequestFeedback(
    { key, ...FeedbackTypes[key] },
    {
      record: data?.tradesperson?.feedback,
      loading: !data,
      allowFeedback: useFlag('requestFeedback'),
      isTouring: useObservedState(currentTour) !== undefined,
      developer: useObservedState(feedbackDevToolsConfigStore),
    },
  );
  const latest = useUpdatingRef(requestFeedback);

  return {
    requestFeedback,
    /** Opens the feedback screen if the topic is still to be asked about, and tells whether it was. */
    askForFeedback(rating?: number) {
      if (latest.current) navigate('Feedback', toRequest(key, rating));
      return latest.current;
    },
    /** The engineer doesn't want to say anything. */
    async closePopUp(scale = FEEDBACK_SCALE) {
      await completeFeedbackRequest(key, false, client);
      trackPopUpClosed(toRequest(key), scale);
    },
  };
}
