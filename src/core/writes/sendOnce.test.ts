import { CombinedGraphQLErrors, gql, InMemoryCache, type ApolloClient } from '@apollo/client';
import { expect, test, vi } from 'vitest';
import { waitMs } from '../time/dates';
import { sendOnce, takeStock } from './sendOnce';

const lineDown = new TypeError('Failed to fetch');
const refusal = new CombinedGraphQLErrors({ errors: [{ message: 'No such customer' }] });
const at = new Date('2026-03-18T09:00:00');

const client = {} as ApolloClient;

type Answer = (client: ApolloClient) => Promise<string | undefined>;

/** Saves as a new screen would. */
const save = (key: string, send: () => Promise<string>, findMade: Answer, when = at) =>
  sendOnce({ key, sender: {}, at: when, send, findMade }, client);

test('what was made although its answer got lost is not made again', async () => {
  const send = vi.fn().mockRejectedValueOnce(lineDown);
  expect(await save('Ann', send, async () => 'made')).toBe('made');

  send.mockRejectedValueOnce(lineDown);
  const stillDown = () => Promise.reject(lineDown);
  const findMade = vi.fn<Answer>(stillDown);
  await expect(save('Bob', send, findMade)).rejects.toBe(lineDown);
  await expect(save('Bob', send, stillDown)).rejects.toBe(lineDown);
  findMade.mockResolvedValue('made');
  expect(await save('Bob', send, stillDown)).toBe('made');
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

test('a form that hangs is left, and the same saved on a new one: it is sent once', async () => {
  const send = vi.fn(async () => 'made');
  const nothing = async () => undefined;
  const both = [save('Ida', send, nothing), save('Ida', send, nothing)];
  expect(await Promise.all(both)).toEqual(['made', 'made']);
  expect(send).toHaveBeenCalledTimes(1);

  send.mockRejectedValueOnce(lineDown);
  const [first, second] = [save('Jim', send, nothing), save('Jim', send, nothing)];
  await expect(first).rejects.toBe(lineDown);
  expect(await second).toBe('made');
});

test('a value that is set, changed and set again is sent each time', async () => {
  const send = vi.fn(async () => 'set');
  const nothing = async () => undefined;
  await Promise.all(['9 am', 'noon', '9 am'].map((value) => save(value, send, nothing)));
  expect(send).toHaveBeenCalledTimes(3);
});

test('the same on another day is made once more', async () => {
  const send = vi.fn().mockRejectedValueOnce(lineDown).mockResolvedValue('second');
  const findMade = vi.fn<Answer>().mockRejectedValueOnce(lineDown).mockResolvedValue('first');
  await expect(save('Fay', send, findMade)).rejects.toBe(lineDown);
  expect(await save('Fay', send, findMade, new Date('2026-03-19T09:00:00'))).toBe('second');
});

test('a form that was changed after a lost answer changes what it has made', async () => {
  const send = vi.fn().mockRejectedValue(lineDown);
  const findMade = vi.fn<Answer>().mockRejectedValueOnce(lineDown).mockResolvedValue('made');
  const change = vi.fn(async (made: string) => `${made}, changed`);
  const form = { sender: {}, at, send, findMade, change };

  await expect(sendOnce({ ...form, key: 'Eve' }, client)).rejects.toBe(lineDown);
  change.mockRejectedValueOnce(lineDown);
  await expect(sendOnce({ ...form, key: 'Eve Moss' }, client)).rejects.toBe(lineDown);
  expect(await sendOnce({ ...form, key: 'Eve Holt' }, client)).toBe('made, changed');
  expect(send).toHaveBeenCalledTimes(1);
});

test('a search that hangs ends, and after a sign-out the next data client looks', async () => {
  vi.useFakeTimers();
  const send = vi.fn().mockRejectedValue(lineDown);
  const findMade: Answer = async (asked) => (asked === client ? new Promise(() => {}) : 'made');
  const save = { key: 'Gus', at, send, findMade };
  const first = sendOnce({ ...save, sender: {} }, client).catch((error) => error);
  await vi.advanceTimersByTimeAsync(0);
  expect(await sendOnce({ ...save, sender: {} }, {} as ApolloClient)).toBe('made');
  expect(send).toHaveBeenCalledTimes(1);

  await vi.advanceTimersByTimeAsync(20_000);
  expect(await first).toBe(lineDown);
  vi.useRealTimers();
});

test('after a save that has hung for its whole time, the search is short', async () => {
  vi.useFakeTimers();
  const send = () => waitMs(20_000).then(() => Promise.reject(lineDown));
  const failed = vi.fn();
  save('Hal', send, () => new Promise(() => {}), new Date()).catch(failed);
  await vi.advanceTimersByTimeAsync(24_000);
  expect(failed).toHaveBeenCalledWith(lineDown);
  vi.useRealTimers();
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

test('what was sent before the phone ended the app is looked for first', async () => {
  const send = vi.fn(async () => 'second');
  const findSent = vi.fn<Answer>().mockRejectedValueOnce(lineDown).mockResolvedValue('first');
  const change = async (made: string) => `${made}, changed`;
  const form = { key: 'Kim', sender: {}, at, send, findMade: async () => undefined };
  await expect(sendOnce({ ...form, findSent, change }, client)).rejects.toBe(lineDown);
  expect(await sendOnce({ ...form, findSent, change }, client)).toBe('first, changed');
  expect(send).not.toHaveBeenCalled();
});
