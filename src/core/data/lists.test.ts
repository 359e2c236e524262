import { expect, test } from 'vitest';
import { GetNotificationsDocument } from '@/api/generated/GetNotifications';
import { PaginatedJobsDocument } from '@/api/generated/PaginatedJobs';
import type { JobFilter } from '@/api/types';
import { createInMemoryCache } from './cache';
import { addToLists } from './lists';

const engineerWith = (lists: object): any => ({
  tradesperson: { __typename: 'Tradesperson', id: 't1', ...lists },
});
const paging = { page: 1, pageSize: 10 };

/** What a list of jobs with this filter shows after a new, unbooked job of partner p1. */
function listAfterAdding(filter: JobFilter | undefined) {
  const cache = createInMemoryCache();
  const query = { query: PaginatedJobsDocument, variables: { filter, paging } };
  const results = [{ __typename: 'Job', id: 'old', appointmentId: null }];
  const paginatedJobs = { __typename: 'PaginatedJobConnection', count: 7, results };
  cache.writeQuery({ ...query, data: engineerWith({ paginatedJobs }) });

  const added = {
    lists: ['paginatedJobs' as const],
    item: { __typename: 'Job', id: 'new', appointmentId: 'a1' },
    traits: { booked: false, partnerId: 'p1' },
  };
  addToLists(cache, added);
  // A refetch may have brought it already.
  addToLists(cache, added);
  const list = cache.readQuery(query)?.tradesperson?.paginatedJobs;
  return [list?.count, ...(list?.results.map(({ id }) => id) ?? [])];
}

test.each<[JobFilter | undefined, fits: boolean]>([
  [undefined, true],
  [{ booked: false, partnerId: 'p1', contactId: null, q: '' }, true],
  [{ booked: true, partnerId: 'p1' }, false],
  [{ partnerId: 'p2' }, false],
  // Nobody has said what the search looks into.
  [{ booked: false, q: 'boiler' }, false],
])('a list of jobs with %o takes a new one: %s', (filter, fits) => {
  expect(listAfterAdding(filter)).toEqual(fits ? [8, 'new', 'old'] : [7, 'old']);
});

test('a list by cursor takes it, too', () => {
  const cache = createInMemoryCache();
  const query = { query: GetNotificationsDocument, variables: { paging: { first: 10 } } };
  const item = (id: string) => ({ __typename: 'Notification', id, createdAt: '', context: null });
  const notifications = {
    __typename: 'NotificationConnection',
    edges: [{ __typename: 'NotificationEdge', node: item('old') }],
    pageInfo: { __typename: 'PageInfo', hasNextPage: false, nextCursor: null },
  };
  cache.writeQuery({ ...query, data: engineerWith({ notifications }) });
  addToLists(cache, { lists: ['notifications'], item: item('new') });
  addToLists(cache, { lists: ['notifications'], item: item('new') });
  const edges = cache.readQuery(query)?.tradesperson?.notifications?.edges;
  expect(edges?.map((edge) => edge?.node?.id)).toEqual(['new', 'old']);
});
