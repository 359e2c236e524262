import { expect, test } from 'vitest';
import { choose, toChoice, toListState, type ListKind } from './listFilters';

const opened = new Date('2026-12-23T08:00:00Z');
const later = new Date('2026-12-23T09:00:00Z');
type PartnerType = 'private' | 'bwc' | 'zrv';

function open(kind: ListKind, params: object, partnerType?: PartnerType) {
  let chosen = { choice: toChoice(kind, params), date: opened };
  return {
    state: () => toListState(kind, chosen, partnerType),
    choose(change: object) {
      // Changes carry the later date, so a state that still has the opening date shows that the
      // choice was left as it was.
      chosen = choose(kind, chosen, change, { date: later, partnerType });
    },
  };
}

test.each<[ListKind, PartnerType | undefined, params: object, first: string | undefined]>([
  ['jobs', undefined, {}, 'Unbooked'],
  ['jobs', 'bwc', { filter: 'Done' }, 'Done'],
  ['invoices', 'private', {}, 'Unsent'],
  ['invoices', 'bwc', {}, 'Paid'],
  ['invoices', 'zrv', {}, 'Paid'],
  ['invoices', undefined, {}, undefined],
  ['invoices', 'private', { jobLabel: 'J1', jobId: '1' }, 'All'],
  ['invoices', 'private', { jobLabel: 'J1', filter: 'Paid' }, 'Paid'],
  ['quotes', undefined, { jobLabel: '' }, 'Unsent'],
  ['records', undefined, { jobLabel: 'J1' }, 'All'],
])('%s of %s, opened with %o, begin on %s', (kind, partnerType, params, first) => {
  expect(open(kind, params, partnerType).state().filter).toBe(first);
});

// Paid has no orders of its own, so sent_DESC falls back to added_DESC. The chip "constructor"
// must get the common orders, not a property inherited from Object.
test.each<[ListKind, chosen: string, on: string, shown: string]>([
  ['invoices', 'sent_DESC', 'Paid', 'added_DESC'],
  ['invoices', 'disputed_ASC', 'Disputed', 'disputed_ASC'],
  ['jobs', 'booking_date_ASC', 'In Autobook', 'added_DESC'],
  ['jobs', 'booking_date_ASC', 'constructor', 'booking_date_ASC'],
  ['quotes', 'sent_ASC', 'Unsent', 'added_ASC'],
  ['quotes', 'sent_ASC', 'All', 'sent_ASC'],
  ['records', 'postcode', 'Sent', 'postcode'],
])('%s: %s is chosen; on "%s" the order is %s', (kind, orderBy, filter, shown) => {
  expect(open(kind, { orderBy, filter }).state().orderBy).toBe(shown);
});

test('an order that a chip does not allow comes back with the next that does', () => {
  const jobs = open('jobs', { filter: 'Booked' }, 'bwc');
  jobs.choose({ orderBy: 'booking_date_ASC' });
  jobs.choose({ filter: 'Unbooked' });
  // The chosen booking_date_ASC stays in the choice while Unbooked hides it, which is why it
  // returns under Booked.
  expect(jobs.state()).toMatchObject({ orderBy: 'added_DESC', repairsFirst: true, date: later });
  jobs.choose({ filter: 'Booked' });
  expect(jobs.state()).toMatchObject({ orderBy: 'booking_date_ASC', repairsFirst: false });
});

// Unbooked and added_DESC already stand as derived values, and an equal customer filter is
// compared by content, so these keep the date. Clearing that filter is a real change.
test.each([
  [{}, opened],
  [{ filter: 'Unbooked' }, opened],
  [{ orderBy: 'added_DESC', typeFilter: 'all' }, opened],
  [{ customerFilter: { contactId: '1' } }, opened],
  [{ customerFilter: undefined }, later],
  [{ search: 'boiler' }, later],
])('choosing %o is a change only if it changes something', (change, date) => {
  const jobs = open('jobs', { customerFilter: { contactId: '1' }, partnerId: 'p1' });
  jobs.choose(change);
  expect(jobs.state().date).toBe(date);
});
