import { ApolloClient, gql, HttpLink, type ApolloCache, type DocumentNode } from '@apollo/client';
import type { OperationDefinitionNode } from 'graphql';
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { CalendarJobsDocument } from '@/api/generated/CalendarJobs';
import { GetNotificationsDocument } from '@/api/generated/GetNotifications';
import { JobSheetReportDocument } from '@/api/generated/JobSheetReport';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import type { JobFilter } from '@/api/types';
import { startGateway } from '../../../gateway';
import { day, variables } from '../../../gateway/operationVariables';
import { signIn } from '../../../gateway/signIn';
import { createInMemoryCache, deleteFromCache } from './cache';

const engineerWith = (lists: object): any => ({
  tradesperson: { __typename: 'Tradesperson', id: 't1', ...lists },
});

type Page = [page: number, pageSize: number, ids: string, count: number];

function writeJobs(cache: ApolloCache, [page, pageSize, ids, count]: Page) {
  const results = [...ids].map((id) => ({ __typename: 'Job', id, appointmentId: null }));
  cache.writeQuery({
    query: PaginatedJobsDocument,
    variables: { paging: { page, pageSize } },
    data: engineerWith({
      paginatedJobs: { __typename: 'PaginatedJobConnection', count, results },
    }),
  });
}

function readJobs(cache: ApolloCache) {
  const paging = { page: 1, pageSize: 2 };
  const known = cache.readQuery({ query: PaginatedJobsDocument, variables: { paging } });
  return known?.tradesperson?.paginatedJobs.results.map(({ id }) => id).join('');
}

test.each<[string, Page, string]>([
  ['a larger first page', [1, 6, 'abcdef', 7], 'abcdef'],
  ['the next page', [3, 2, 'ef', 7], 'abcdef'],
  ['a page that repeats an item', [3, 2, 'de', 7], 'abcde'],
  ['the first page once more', [1, 2, 'ab', 7], 'abcd'],
  ['a list that has become shorter', [1, 4, 'abd', 3], 'abd'],
  ['the count alone', [1, 0, '', 7], 'abcd'],
])('two pages of jobs and then %s: each stands once, in order', (_, page, expected) => {
  const cache = createInMemoryCache();
  writeJobs(cache, [1, 2, 'ab', 7]);
  writeJobs(cache, [2, 2, 'cd', 7]);
  writeJobs(cache, page);
  expect(readJobs(cache)).toBe(expected);
});

test('what is booked is known by the chip, not by the moment at which it was pressed', () => {
  const cache = createInMemoryCache();
  const toQuery = (filter: JobFilter) => ({
    query: PaginatedJobsDocument,
    variables: { filter, paging: { page: 1, pageSize: 10 } },
  });
  const results = [{ __typename: 'Job', id: 'a', appointmentId: null }];
  const paginatedJobs = { __typename: 'PaginatedJobConnection', count: 1, results };
  const booked = toQuery({ booked: true, fulfillmentWindowEndAfter: '2026-03-18T08:30:00.000Z' });
  cache.writeQuery({ ...booked, data: engineerWith({ paginatedJobs }) });

  const read = (filter: JobFilter) => cache.readQuery(toQuery({ booked: true, ...filter }));
  expect(read({ fulfillmentWindowEndAfter: '2026-03-18T08:31:00.000Z' })).toBeTruthy();
  expect(read({ fulfillmentWindowEndBefore: '2026-03-18T08:31:00.000Z' })).toBeNull();
  expect(read({})).toBeNull();
});

test('a deleted job leaves no gap in the places that the next page counts on', () => {
  const cache = createInMemoryCache();
  writeJobs(cache, [1, 4, 'abcd', 6]);
  deleteFromCache('Job', 'a', cache);
  writeJobs(cache, [2, 2, 'de', 5]);
  expect(readJobs(cache)).toBe('bcde');
});

test('a job that arrives has no other read anew', () => {
  const cache = createInMemoryCache();
  const query = gql`
    query Card($id: ID!) {
      job(id: $id) {
        id
      }
      latestAppointment(jobId: $id) {
        id
      }
    }
  `;
  const arrive = (id: string) => {
    const job = { __typename: 'Job', id };
    const latestAppointment = { __typename: 'Appointment', id };
    cache.writeQuery({ query, variables: { id }, data: { job, latestAppointment } });
  };
  const read = () => cache.readQuery({ query, variables: { id: 'a' } });
  arrive('a');
  const known = read();
  arrive('b');
  expect(read()).toBe(known);
});

test('the week counts one job less as soon as it is deleted', () => {
  const cache = createInMemoryCache();
  const query = CalendarJobsDocument;
  const toEdge = (id: string) => ({
    __typename: 'JobEdge',
    node: { __typename: 'Job', id, startedAt: null, completedAt: null, fulfillmentWindow: null },
  });
  const jobs = { __typename: 'JobConnection', edges: ['a', 'b'].map(toEdge) };
  cache.writeQuery({ query, data: engineerWith({ jobs }) });
  deleteFromCache('Job', 'a', cache);
  expect(cache.readQuery({ query })?.tradesperson?.jobs?.edges).toEqual([toEdge('b')]);
});

test('the feed grows at both ends, in whatever order the answers come; the polled one stands apart', () => {
  const cache = createInMemoryCache();
  const query = GetNotificationsDocument;
  const write = (ids: string, after?: string, apolloQueryKey = 'regular') =>
    cache.writeQuery({
      query,
      variables: { apolloQueryKey, paging: { first: 2, after } },
      data: engineerWith({
        notifications: {
          __typename: 'NotificationConnection',
          edges: [...ids].map((id) => ({
            __typename: 'NotificationEdge',
            node: { __typename: 'Notification', id, createdAt: '', context: null },
          })),
          pageInfo: { __typename: 'PageInfo', hasNextPage: true, nextCursor: ids },
        },
      }),
    });
  const read = () =>
    cache
      .readQuery({ query, variables: { apolloQueryKey: 'regular' } })
      ?.tradesperson?.notifications?.edges?.map((edge) => edge?.node?.id)
      .join('');

  write('ab');
  write('bc', 'ab');
  write('xy', undefined, 'poll');
  expect(read()).toBe('abc');
  deleteFromCache('Notification', 'b', cache);
  expect(read()).toBe('ac');
  write('za');
  expect(read()).toBe('zac');
  // Too much is new to say what lies between.
  write('vw');
  expect(read()).toBe('vw');
});

test('a job sheet that is known answers for its id', () => {
  const cache = createInMemoryCache();
  const query = JobSheetReportDocument;
  expect(cache.readQuery({ query, variables: { id: 's1' } })).toBeNull();
  const jobSheet = { __typename: 'JobSheet', id: 's1', submittedAt: null, report: { done: true } };
  cache.restore({ 'JobSheet:s1': jobSheet });
  expect(cache.readQuery({ query, variables: { id: 's1' } })).toEqual({ jobSheet });
});

const folder = new URL('../../api/generated/', import.meta.url);
const files = readdirSync(folder).filter((name) => /^[A-Z]/.test(name));
// Not in the test: on a busy machine that would use up its time.
const operations = await Promise.all(files.map((name) => import(new URL(name, folder).href)));

/** Where objects have no id, one screen's answer could wipe out another's, and both fetch for ever. */
test('the answers to all queries fit into one cache', async () => {
  const gateway = await startGateway({ day });
  const tokens = await signIn(gateway);
  const link = new HttpLink({
    uri: `${gateway.url}/graphql`,
    headers: { authorization: `Bearer ${tokens.accessToken}` },
  });
  const client = new ApolloClient({ cache: createInMemoryCache(), link });

  const queries = operations
    .flatMap((each) => Object.values<any>(each))
    .filter((each) => each?.definitions?.[0].operation === 'query')
    .flatMap((query: DocumentNode) => {
      const { name } = query.definitions[0] as OperationDefinitionNode;
      const asked = [variables[name!.value]?.(gateway.store) ?? {}].flat().slice(0, 2);
      return asked.map((values) => ({ name: name!.value, query, variables: values }));
    });
  for (const query of queries) await client.query(query);
  await gateway.close();

  const torn = queries.filter((query) => !client.cache.readQuery(query));
  expect(torn.map(({ name }) => name)).toEqual([]);
  expect(queries.length).toBeGreaterThan(64);
});
