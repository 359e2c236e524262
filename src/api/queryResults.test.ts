/*
 * Checks the plain functions beneath the query hooks, so nothing is rendered. Small hand-made
 * results stand for loaded, loading and failed queries, and go through parsing, merging and the
 * choice of sample data.
 */
import { expect, test } from 'vitest';
import { mergeQueries, parseAnswer, ParseQueryError } from './queryResults';
import { shouldUseMockQuery } from './useQuery';

const down = new Error('down');
const loaded = { data: { jobs: 2 }, loading: false, variables: { id: '1' } };
const loading = { data: undefined, loading: true };

test('an answer becomes view data; without one there is the default', () => {
  const count = (data: { jobs: number }) => `${data.jobs} jobs`;
  expect(parseAnswer({ jobs: 2 }, count, 'none')).toEqual({ data: '2 jobs' });
  expect(parseAnswer(undefined, count, 'none')).toEqual({ data: 'none' });
});

test('an answer that cannot be read is an error of the query', () => {
  // The parser throws a SyntaxError, which `parseAnswer` catches and returns beside the default;
  // its message must survive the conversion.
  const parsed = parseAnswer(loaded, () => JSON.parse('{'), 'none');
  expect(parsed.data).toBe('none');
  expect(ParseQueryError.isParseQueryError(parsed.error)).toBe(true);
  expect(parsed.error?.message).toContain('JSON');
});

// Data comes as a pair or not at all: one loaded half is withheld while the other loads, fails or
// is empty.
test.each([
  ['both loaded', loaded, loaded, { loading: false, data: [loaded.data, loaded.data] }],
  ['one loading', loaded, loading, { loading: true, data: undefined }],
  ['one without data', loaded, { loading: false }, { loading: false, data: undefined }],
  ['the second failed', loaded, { loading: false, error: down }, { error: down, data: undefined }],
])('two queries as one: %s', (_, first, second, expected) => {
  expect(mergeQueries(first, second)).toMatchObject(expected);
});

// Undefined leaves the choice to the store, while true or false overrules it. Null counts as a
// refusal, not as undefined.
test.each([
  [true, undefined, true],
  [false, undefined, false],
  [true, false, false],
  [false, true, true],
  [true, null, false],
])(
  'a query in the store: %s, asked for sample data: %s, gets it: %s',
  (isInStore, useMock, gets) => {
    expect(shouldUseMockQuery(isInStore, useMock)).toBe(gets);
  },
);
