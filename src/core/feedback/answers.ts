import { trackEvent } from '../services/analytics';
import { FEEDBACK_SCALE, type FeedbackRequest, type FeedbackType } from './topics';

export type ButtonOption = 'A' | 'B' | 'C';
type Answers = Partial<Record<ButtonOption, string>>;

/** What the engineer has chosen and written so far. */
export type FeedbackData = {
  /** From 0, the worst, to 3. */
  rating?: number;
  buttonSelected?: ButtonOption;
  comment: string;
};

const positive: Answers = { A: 'It’s easy to use', B: 'It saves me time' };
const negative: Answers = {
  A: 'Takes too long',
  B: 'Just trying it out',
  C: 'I have a better solution',
};

/** By topic and rating, where the usual answers don't fit. */
const alternatives: Partial<Record<FeedbackType, Answers[]>> = {
  'new-app': [
    { ...negative, A: "It's confusing" },
    { ...negative, A: "It's a bit confusing" },
  ],
};

const isNegative = (rating: number) => rating < 2;

/** The answers to choose from: the buttons show them, and analytics gets the chosen one. */
export const getAnswers = (rating: number, topic: string): Answers =>
  alternatives[topic as FeedbackType]?.[rating] ?? (isNegative(rating) ? negative : positive);

/** The question that follows the rating, in its two parts. */
export const getFollowUpQuestion = (rating: number) =>
  [isNegative(rating) ? 'Sorry to hear!' : "That's great!", 'Can you tell us more?'] as const;

/** A chosen answer is dropped where the same button says something else for the new rating. */
export function keepAnswer(
  chosen: ButtonOption | undefined,
  topic: string,
  [before, after]: [before: number | undefined, after: number],
) {
  if (!chosen || before === undefined) return chosen;
  const [old, now] = [before, after].map((rating) => getAnswers(rating, topic)[chosen]);
  return old && now && old !== now ? undefined : chosen;
}

/** What analytics gets to know of an answer. */
export const getFeedbackTrackingData = (
  topic: string,
  { rating, buttonSelected, comment }: FeedbackData & { rating: number },
) => ({
  rating,
  follow_up_question: getFollowUpQuestion(rating).join(' '),
  follow_up_answer: (buttonSelected && getAnswers(rating, topic)[buttonSelected]) ?? null,
  comment: comment || null,
});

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
