import { ApolloLink, execute, gql, type ApolloClient } from '@apollo/client';
import { firstValueFrom, Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { lateAnswersLink, noteWritten } from './lateAnswers';

const query = gql`
  query {
    jobs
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
  const ask = (document: typeof query) =>
    firstValueFrom(execute(link, { query: document }, { client }));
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
