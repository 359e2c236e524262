import { CombinedGraphQLErrors, gql, InMemoryCache } from '@apollo/client';
import { expect, test, vi } from 'vitest';
import { createSendOnce, takeStock } from './sendOnce';

const lineDown = new TypeError('Failed to fetch');
const refusal = new CombinedGraphQLErrors({ errors: [{ message: 'No such customer' }] });
const before = takeStock({ cache: new InMemoryCache() });

type Answer = () => Promise<string | undefined>;

/** Saves as a new screen would. */
const save = (key: string, send: () => Promise<string>, findMade: Answer) =>
  createSendOnce<string>()({ key, before, send, findMade });

test('what was made although its answer got lost is not made again', async () => {
  const send = vi.fn().mockRejectedValueOnce(lineDown);
  expect(await save('Ann', send, async () => 'made')).toBe('made');

  send.mockRejectedValueOnce(lineDown);
  const stillDown = () => Promise.reject(lineDown);
  await expect(save('Bob', send, stillDown)).rejects.toBe(lineDown);
  await expect(save('Bob', send, stillDown)).rejects.toBe(lineDown);
  expect(await save('Bob', send, async () => 'made')).toBe('made');
  expect(send).toHaveBeenCalledTimes(2);
});

test('what never arrived is sent again; a refusal is not looked into', async () => {
  const send = vi.fn().mockRejectedValueOnce(lineDown).mockRejectedValueOnce(refusal);
  const findMade = vi.fn(async () => undefined);
  await expect(save('Cleo', send, findMade)).rejects.toBe(lineDown);
  await expect(save('Dan', send, findMade)).rejects.toBe(refusal);
  expect(findMade).toHaveBeenCalledTimes(1);

  send.mockResolvedValueOnce('sent');
  expect(await save('Cleo', send, findMade)).toBe('sent');
});

test('a form that was changed after a lost answer changes what it has made', async () => {
  const send = vi.fn().mockRejectedValue(lineDown);
  const findMade = vi.fn<Answer>().mockRejectedValueOnce(lineDown).mockResolvedValue('made');
  const change = vi.fn(async (made: string) => `${made}, changed`);
  const saveForm = createSendOnce<string>();
  const form = { before, send, findMade, change };

  await expect(saveForm({ ...form, key: 'Eve' })).rejects.toBe(lineDown);
  change.mockRejectedValueOnce(lineDown);
  await expect(saveForm({ ...form, key: 'Eve Moss' })).rejects.toBe(lineDown);
  expect(await saveForm({ ...form, key: 'Eve Holt' })).toBe('made, changed');
  expect(send).toHaveBeenCalledTimes(1);
});

test('only what the app knew before a write is older than its result', () => {
  const cache = new InMemoryCache();
  const job = (id: string) => ({ __typename: 'Job', id });
  const load = (id: string) =>
    cache.writeFragment({
      fragment: gql`
        fragment Loaded on Job {
          id
        }
      `,
      data: job(id),
    });
  load('old');
  const { knew } = takeStock({ cache });
  load('new');
  expect([knew(job('old')), knew(job('new'))]).toEqual([true, false]);
});
