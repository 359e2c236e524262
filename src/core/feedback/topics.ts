import type { Routes } from '../navigation/routes';

/** One question to the engineer, as the feedback screen takes it. */
export type FeedbackRequest = Routes['Feedback'];

type Topic = Omit<FeedbackRequest, 'key' | 'rating'> & {
  /** Asked at once and only once, without a request that the gateway releases. */
  noDelay?: true;
  /** Asked although the engineer gave feedback on something else a moment ago. */
  ignoreBlocking?: true;
};

const topic = (value: Topic) => value;

/** A card over a list, which nobody has to answer. */
const popUp = (message: string, question?: string) =>
  topic({ message, question, requestType: 'popup', allowCancel: true });

const afterDelivery = (successMessage: string, question: string) =>
  topic({ successMessage, question, noDelay: true });

/** What the engineer can be asked about. The gateway and analytics know the topics by these names. */
export const FeedbackTypes = {
  invoices: popUp("We see you've given Invoices a try"),
  quotes: popUp("We see you've given Quotes a try"),
  records: popUp("We see you've given Certificates a try"),
  jobs: popUp('We see you recently booked a job', 'How did you find the experience?'),
  'multi-send-email': afterDelivery(
    'Successfully sent!',
    'How did you find your sending experience?',
  ),
  'multi-share': afterDelivery('Successfully shared!', 'How did you find your sharing experience?'),
  'new-app': topic({
    requestType: 'home-screen',
    allowCancel: true,
    noDelay: true,
    ignoreBlocking: true,
  }),
  // The gateway knows these as well; nothing asks for them.
  'invoice-sent': topic({}),
  'quote-sent': topic({}),
  'record-sent': topic({}),
  test: topic({}),
  'test-2': topic({}),
  'test-3': topic({}),
};

export type FeedbackType = keyof typeof FeedbackTypes;

export const FEEDBACK_SCALE = '4 smileys';

/** A request with the usual words where it has none of its own. */
export const withDefaults = (request: FeedbackRequest) => ({
  ...request,
  message: request.message ?? 'We value your feedback',
  question: request.question ?? 'How did you find it?',
  requestType: request.requestType ?? 'modal',
});

/** How a topic is asked for. */
export function toRequest(key: FeedbackType, rating?: number) {
  const { noDelay: _, ignoreBlocking: __, ...words } = FeedbackTypes[key];
  return withDefaults({ key, rating, ...words });
}
