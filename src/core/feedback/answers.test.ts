import { expect, test } from 'vitest';
import { getFeedbackTrackingData, getAnswers, keepAnswer } from './answers';

test.each([
  ['jobs', 0, ['Takes too long', 'Just trying it out', 'I have a better solution']],
  ['jobs', 2, ['It’s easy to use', 'It saves me time']],
  ['new-app', 0, ["It's confusing", 'Just trying it out', 'I have a better solution']],
  ['new-app', 1, ["It's a bit confusing", 'Just trying it out', 'I have a better solution']],
  ['new-app', 3, ['It’s easy to use', 'It saves me time']],
])('%s rated %d offers its answers', (topic, rating, answers) => {
  expect(Object.values(getAnswers(rating, topic))).toEqual(answers);
});

test.each([
  ['the same text', 'B', 'jobs', [0, 1], 'B'],
  ['another text', 'A', 'jobs', [1, 2], undefined],
  ['no text, unseen', 'C', 'jobs', [1, 2], 'C'],
  ['its text again', 'C', 'jobs', [2, 1], 'C'],
  ['other words for the topic', 'A', 'new-app', [0, 1], undefined],
] as const)('a chosen answer that turns into %s', (_, chosen, topic, [before, after], kept) => {
  expect(keepAnswer(chosen, topic, [before, after])).toBe(kept);
});

test('analytics gets whole texts, and null for what is missing', () => {
  expect(getFeedbackTrackingData('jobs', { rating: 3, buttonSelected: 'C', comment: '' })).toEqual({
    rating: 3,
    follow_up_question: "That's great! Can you tell us more?",
    follow_up_answer: null,
    comment: null,
  });
});
