import { ApolloLink, execute, gql, type ApolloClient } from '@apollo/client';
import { firstValueFrom, Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { createInMemoryCache } from './cache';
import { askAnew, lateAnswersLink, noteGone, noteWritten } from './lateAnswers';
import { addToLists } from './lists';

const query = gql`
  query {
    jobs
  }
`;
const countQuery = gql`
  query Count {
    jobs
  }
`;
const engineerQuery = gql`
  query {
    tradesperson {
      id
    }
  }
`;
const mutation = gql`
  mutation {
    write
  }
`;

function openLink(known = {}) {
  const waiting: Subject<ApolloLink.Result>[] = [];
  const link = lateAnswersLink.concat(
    new ApolloLink(() => {
      const answer = new Subject<ApolloLink.Result>();
      waiting.push(answer);
      return answer;
    }),
  );
  const client = { cache: { extract: () => known } } as ApolloClient;
  const ask = (document: typeof query, context = {}) =>
    firstValueFrom(execute(link, { query: document, context }, { client }));
  const answer = (data: object) => waiting.shift()!.next({ data } as ApolloLink.Result);
  return { waiting, ask, answer };
}

test('a late answer has what was written since it was asked, and nothing less', async () => {
  const { waiting, ask, answer } = openLink();

  const job = (more: object) => ({ __typename: 'Job', id: 'j1', ...more });
  const contact = { __typename: 'Contact', id: 'c1', name: 'Jo', phone: '1' };
  const before = {
    jobs: [job({ notes: '', visit: { at: 1 }, contact }), { ...job({}), id: 'j2' }],
  };

  const early = ask(query);
  const write = ask(mutation);
  waiting.reverse();
  answer({ write: job({ notes: 'Ring', visit: null, contact: { ...contact, name: 'Di' } }) });
  await write;
  const late = ask(query);
  answer(before);
  answer(before);

  const renewed = job({ notes: 'Ring', visit: null, contact: { ...contact, name: 'Di' } });
  expect((await early).data).toEqual({ jobs: [renewed, before.jobs[1]] });
  expect((await late).data).toEqual(before);
});

test('what belongs together by now is asked for anew', async () => {
  const { waiting, ask, answer } = openLink();
  const invoice = (...items: string[]) => ({
    __typename: 'Invoice',
    id: 'i1',
    items: items.map((id) => ({ __typename: 'Item', id })),
  });
  const early = ask(query);
  const write = ask(mutation);
  waiting.reverse();
  answer({ write: invoice('call-out', 'pump') });
  await write;
  answer({ invoice: invoice('call-out') });
  answer({ invoice: invoice('call-out', 'pump') });
  expect((await early).data).toEqual({ invoice: invoice('call-out', 'pump') });
});

test('a late answer has what was found to be written after the answer to that got lost', async () => {
  const { ask, answer } = openLink();
  const early = ask(query);
  noteWritten({ __typename: 'Job', id: 'j1', completedAt: 'today' });
  answer({ jobs: [{ __typename: 'Job', id: 'j1', completedAt: null }] });
  expect((await early).data).toMatchObject({ jobs: [{ completedAt: 'today' }] });
});

test('a late list is without what was deleted', async () => {
  const { ask, answer } = openLink();
  const early = ask(query);
  const job = (id: string) => ({ __typename: 'Job', id });
  noteGone(job('j1'));
  answer({ jobs: [job('j1'), job('j2')], edges: [{ node: job('j1') }, { node: null }] });
  expect((await early).data).toEqual({ jobs: [job('j2')], edges: [{ node: null }] });
});

test('a late list that lacks what was made, and a late count, are asked for anew', async () => {
  const { waiting, ask, answer } = openLink();
  const engineer = { __typename: 'Tradesperson', id: 't1' };
  const job = (id: string) => ({ __typename: 'Job', id });
  const cache = createInMemoryCache();
  cache.writeQuery({ query: engineerQuery, data: { tradesperson: engineer } });
  const list = ask(query);
  const other = ask(query);
  const count = ask(countQuery);
  const ownCount = ask(countQuery, { queryDeduplication: false });
  addToLists(cache, { lists: ['paginatedJobs'], item: job('new') });
  askAnew(['Count']);

  const jobs = (...ids: string[]) => ({
    tradesperson: {
      ...engineer,
      paginatedJobs: { __typename: 'Page', results: ids.map(job) },
    },
  });
  answer(jobs('old'));
  answer({ tradesperson: { ...engineer, name: 'Jo' } });
  answer({ jobs: 1 });
  answer({ jobs: 1 });
  expect((await ownCount).data).toEqual({ jobs: 1 });
  expect((await other).data).toMatchObject({ tradesperson: { name: 'Jo' } });
  expect(waiting).toHaveLength(2);
  answer(jobs('new', 'old'));
  answer({ jobs: 2 });
  expect((await list).data).toEqual(jobs('new', 'old'));
  expect((await count).data).toEqual({ jobs: 2 });
});

test.each([
  ['first', { name: 'New', vat: false }, { name: 'Old', vat: false }],
  ['last', { name: 'New', vat: true }, { name: 'New', vat: false }],
])(
  'of two writes the earlier is answered late: done %s, both are kept',
  async (_, newer, earlier) => {
    const profile = (values: object) => ({
      profile: { __typename: 'Profile', id: 'p1', ...values },
    });
    const { waiting, ask, answer } = openLink({ 'Profile:p1': { name: 'Old', vat: true } });
    const setVat = ask(mutation);
    const setName = ask(mutation);
    waiting.reverse();
    answer(profile(newer));
    await setName;
    answer(profile(earlier));
    expect((await setVat).data).toEqual(profile({ name: 'New', vat: false }));
  },
);
