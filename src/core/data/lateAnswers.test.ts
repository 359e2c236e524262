import { ApolloLink, execute, gql, type ApolloClient } from '@apollo/client';
import { firstValueFrom, Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { createLateAnswersLink } from './lateAnswers';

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

test('a late answer has what was written since it was asked, and nothing less', async () => {
  const waiting: Subject<ApolloLink.Result>[] = [];
  const link = createLateAnswersLink().concat(
    new ApolloLink(() => {
      const answer = new Subject<ApolloLink.Result>();
      waiting.push(answer);
      return answer;
    }),
  );
  const ask = (document: typeof query) =>
    firstValueFrom(execute(link, { query: document }, { client: {} as ApolloClient }));
  const answer = (data: object) => waiting.shift()!.next({ data } as ApolloLink.Result);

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
