import { trackEvent } from '../services/analytics';
import { getFeedbackTrackingData, type FeedbackData } from './answers';
import { FEEDBACK_SCALE, type FeedbackRequest } from './topics';

const describe = (request: FeedbackRequest) => ({
  feedback_type: request.requestType,
  feedback_topic: request.key,
  message: request.message,
  question: request.question,
  feedback_scale: FEEDBACK_SCALE,
  success_message: request.successMessage ?? null,
});

export const trackFeedbackShown = (request: FeedbackRequest, screenType: 'onscreen' | 'modal') =>
  trackEvent('Feedback request shown', { ...describe(request), screen_type: screenType });

export const trackFeedbackSubmitted = (
  request: FeedbackRequest,
  data: FeedbackData & { rating: number },
) =>
  trackEvent('Feedback given', {
    ...describe(request),
    ...getFeedbackTrackingData(request.key, data),
  });

export const trackPopUpClosed = ({ message, question, key }: FeedbackRequest, scale: string) =>
  trackEvent('Feedback pop up closed', {
    message,
    question,
    feedback_scale: scale,
    feedback_topic: key,
  });
