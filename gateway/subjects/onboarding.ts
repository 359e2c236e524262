import type { FeedbackActivity } from './accountStore';
import { findById, signedIn, type Context, type Subject } from './context';

type FeedbackInput = { key: string; complete?: boolean; feedbackGiven?: boolean };

const answerFeedback = ({ complete, feedbackGiven }: Partial<FeedbackInput>, { now }: Context) => ({
  requestFeedback: !complete,
  delay: false,
  completedAt: complete ? now().toISOString() : null,
  feedbackGiven: feedbackGiven ?? null,
});

const joinPrivateJobs =
  (field: 'optedInAt' | 'onWaitListAt') => (_: unknown, __: unknown, context: Context) => {
    const { privateJobsInterest } = signedIn(context);
    privateJobsInterest[field] = context.now().toISOString().slice(0, 10);
    return privateJobsInterest;
  };

export default {
  Mutation: {
    recordTrainTracksActivity(_, { keys }: { keys: string[] }, context) {
      const { id, trainTracks } = signedIn(context);
      for (const key of keys) {
        if (!trainTracks.activity.some((each) => each.key === key)) {
          trainTracks.activity.push({ id: `track-${id}-${key}`, key });
        }
      }
      return { trainTracks };
    },
    removeTrainTracksActivity(_, { ids }: { ids: string[] }, context) {
      const { trainTracks } = signedIn(context);
      trainTracks.activity = trainTracks.activity.filter(({ id }) => !ids.includes(id));
      return { trainTracks };
    },
    recordFeedbackActivity(_, args: { feedback: FeedbackInput[] }, context) {
      const { id, feedback } = signedIn(context);
      for (const { key, ...answer } of args.feedback) {
        const entry: FeedbackActivity = {
          id: `feedback-${id}-${key}`,
          key,
          ...answerFeedback(answer, context),
        };
        feedback.activity = [...feedback.activity.filter((each) => each.key !== key), entry];
      }
      return { feedback };
    },
    updateFeedbackActivity(_, args: { feedback: (FeedbackInput & { id: string })[] }, context) {
      const { feedback } = signedIn(context);
      for (const { id, ...answer } of args.feedback) {
        Object.assign(findById(feedback.activity, id, 'Feedback'), answerFeedback(answer, context));
      }
      return { feedback };
    },
    removeFeedbackActivity(_, { ids }: { ids: string[] }, context) {
      const { feedback } = signedIn(context);
      feedback.activity = feedback.activity.filter(({ id }) => !ids.includes(id));
      return { feedback };
    },
    privateJobsInterestOptIn: joinPrivateJobs('optedInAt'),
    privateJobsInterestOnWaitList: joinPrivateJobs('onWaitListAt'),
    dismissSuggestion(_, { id }: { id: string }, context) {
      const me = signedIn(context);
      me.suggestions = me.suggestions.filter((each) => each.id !== id);
      return { id };
    },
  },
} satisfies Subject;
