import { expect, test } from 'vitest';
import { shouldRequestFeedback, type FeedbackRecord } from './requests';

const due = { id: '1', key: 'jobs', requestFeedback: true };
const held = { ...due, requestFeedback: false, delay: true };
const off = { skipDelay: false, ignoreBlockingFeedback: false, forceRequestAllFeedback: false };

type Case = {
  activity?: object[];
  record?: object;
  asked?: object;
  situation?: object;
  developer?: object;
};

function isAsked({ activity = [due], record, asked, situation, developer }: Case) {
  const known = { id: 'f', blocked: false, pausedList: [], activity, ...record };
  return shouldRequestFeedback(
    { key: 'jobs', ...asked },
    {
      record: known as unknown as FeedbackRecord,
      loading: false,
      allowFeedback: true,
      isTouring: false,
      developer: { ...off, ...developer },
      ...situation,
    },
  );
}

const noDelay = { noDelay: true };
const done = { ...due, completedAt: '2026-03-01T09:00:00Z' };

test.each<[string, Case]>([
  ['a request is due', {}],
  ['only another topic is paused', { record: { pausedList: ['quotes'] } }],
  [
    'a blocked engineer may be asked for this',
    { record: { blocked: true }, asked: { ignoreBlocking: true } },
  ],
  [
    'a developer ignores blocks',
    { record: { blocked: true }, developer: { ignoreBlockingFeedback: true } },
  ],
  ['a developer skips the delay', { activity: [held], developer: { skipDelay: true } }],
  ['a topic without delay was never asked for', { activity: [], asked: noDelay }],
  ['the engineer has no record yet', { asked: noDelay, situation: { record: null } }],
  [
    'a developer forces all, answered ones too',
    {
      activity: [done],
      situation: { loading: true },
      developer: { forceRequestAllFeedback: true },
    },
  ],
])('asks when %s', (_, given) => {
  expect(isAsked(given)).toBe(true);
});

test.each<[string, Case]>([
  ['nothing was requested', { activity: [] }],
  ['it was answered', { activity: [done] }],
  ['of two requests the first was answered', { activity: [done, due] }],
  ['it is held back', { activity: [held] }],
  ['a topic without delay has been asked for', { activity: [due], asked: noDelay }],
  ['the engineer is blocked', { record: { blocked: true } }],
  ['the topic is paused', { record: { pausedList: ['jobs'] } }],
  ['a tour is on', { situation: { isTouring: true } }],
  ['the flag is off', { situation: { allowFeedback: false } }],
  ['the record is loading', { asked: noDelay, activity: [], situation: { loading: true } }],
])("doesn't ask when %s", (_, given) => {
  expect(isAsked(given)).toBe(false);
});
