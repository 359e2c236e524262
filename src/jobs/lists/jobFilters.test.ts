import { expect, test } from 'vitest';
import type { ListState } from '@/core/lists/listFilters';
import { toCountFilter, getPaginatedJobsParams } from './jobFilters';

const date = new Date('2026-03-18T08:30:00Z');
const state: ListState<'jobs'> = {
  filter: 'All',
  orderBy: 'added_DESC',
  search: 'canal',
  typeFilter: 'all',
  date,
};

test.each([
  ['All', {}],
  ['Unbooked', { booked: false, completed: false }],
  ['In Autobook', { booked: false, completed: false, autobooked: true }],
  ['Booked', { booked: true, completed: false, fulfillmentWindowEndAfter: date.toISOString() }],
  [
    'Uncompleted',
    { booked: true, completed: false, fulfillmentWindowEndBefore: date.toISOString() },
  ],
  ['Done', { completed: true }],
])('%s', (filter, asked) => {
  expect(getPaginatedJobsParams('p1', { ...state, filter }).filter).toEqual({
    ...asked,
    partnerId: 'p1',
    q: 'canal',
  });
});

test('one type and one customer narrow list and counts, a search only the list', () => {
  // A link can name more than a customer.
  const customerFilter = { contactId: 'c1', partnerId: 'p2' };
  const narrowed = { ...state, typeFilter: 'powerflush', customerFilter };
  const asked = { partnerId: 'p1', contactId: 'c1', jobType: 'powerflush' };
  expect(getPaginatedJobsParams('p1', narrowed).filter).toEqual({ ...asked, q: 'canal' });
  expect(toCountFilter('p1', narrowed, 'Done')).toEqual({ ...asked, completed: true, q: '' });
});
