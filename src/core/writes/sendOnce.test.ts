import { CombinedGraphQLErrors, gql, InMemoryCache, type ApolloClient } from '@apollo/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createDraft } from '../drafts/draft';
import { unanswered, type Before } from '../drafts/unanswered';
import { waitMs } from '../time/dates';
import { keepFound, sendOnce, takeStock, type Kind } from './sendOnce';

const phone = vi.hoisted(() => ({ texts: new Map<string, string>() }));
vi.mock('@/device/storage', () => ({
  storage: {
    write: async (key: string, text: string) => void phone.texts.set(key, text),
    remove: async (key: string) => void phone.texts.delete(key),
    read: async () => null,
    readAll: async () => [...phone.texts.values()],
  },
}));
const ask = vi.hoisted(() => vi.fn());
vi.mock('@/device/ask', () => ({ ask }));

const lineDown = new TypeError('Failed to fetch');
const refusal = new CombinedGraphQLErrors({ errors: [{ message: 'No such customer' }] });

const client = { cache: new InMemoryCache() } as Partial<ApolloClient> as ApolloClient;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-03-18T09:00:00'), shouldAdvanceTime: true });
  unanswered.dropOf('');
  ask.mockReset();
});
afterEach(() => void vi.useRealTimers());

type Answer = (name: string, before: Before, client: ApolloClient) => Promise<string | undefined>;
type Options = Partial<Parameters<typeof sendOnce<string, string>>[0]>;

/** Sends a value as a new screen would. */
const send = (
  variables: string,
  mutate: () => Promise<string>,
  findMade: Answer = async () => undefined,
  { asking = client, ...options }: Options & { asking?: ApolloClient } = {},
) => {
  const save = { name: 'Save', variables, thing: null, send: mutate, findMade };
  return sendOnce({ before: takeStock(client), ...save, ...options }, asking).then(
    ({ data }) => data,
  );
};

test('what was set although its answer got lost is not set again', async () => {
  const mutate = vi.fn().mockRejectedValueOnce(lineDown);
  expect(await send('Ann', mutate, async () => 'made')).toBe('made');

  mutate.mockRejectedValueOnce(lineDown);
  const stillDown = () => Promise.reject(lineDown);
  await expect(send('Bob', mutate, stillDown)).rejects.toBe(lineDown);
  await expect(send('Bob', mutate, stillDown)).rejects.toBe(lineDown);
  expect(await send('Bob', mutate, async () => 'made')).toBe('made');
  expect(mutate).toHaveBeenCalledTimes(2);

  // What is to be deleted may be gone already.
  const extensions = { response: { status: 404 } };
  mutate.mockRejectedValueOnce(
    new CombinedGraphQLErrors({ errors: [{ message: 'Not found', extensions }] }),
  );
  expect(await send('Cat', mutate, async () => 'gone')).toBe('gone');
});

test('what never arrived is sent again; a refusal is not looked into', async () => {
  const mutate = vi.fn().mockRejectedValueOnce(lineDown).mockRejectedValueOnce(refusal);
  const findMade = vi.fn(async () => undefined);
  await expect(send('Cleo', mutate, findMade)).rejects.toBe(lineDown);
  await expect(send('Dan', mutate, findMade)).rejects.toBe(refusal);
  expect(findMade).toHaveBeenCalledTimes(1);

  mutate.mockResolvedValueOnce('sent');
  expect(await send('Cleo', mutate, findMade)).toBe('sent');
});

test('a form that hangs is left, and the same saved on a new one: it is sent once', async () => {
  const mutate = vi.fn(async () => 'made');
  expect(await Promise.all([send('Ida', mutate), send('Ida', mutate)])).toEqual(['made', 'made']);
  expect(mutate).toHaveBeenCalledTimes(1);

  mutate.mockRejectedValueOnce(lineDown);
  const [first, second] = [send('Jim', mutate), send('Jim', mutate)];
  await expect(first).rejects.toBe(lineDown);
  expect(await second).toBe('made');
});

test('a value that is set, changed and set again is sent each time', async () => {
  const mutate = vi.fn(async () => 'set');
  await Promise.all(['9 am', 'noon', '9 am'].map((value) => send(value, mutate)));
  expect(mutate).toHaveBeenCalledTimes(3);
});

test('the same on another day is sent once more', async () => {
  const mutate = vi.fn().mockRejectedValueOnce(lineDown).mockResolvedValue('second');
  const findMade = vi.fn<Answer>().mockRejectedValueOnce(lineDown).mockResolvedValue('first');
  await expect(send('Fay', mutate, findMade)).rejects.toBe(lineDown);
  vi.setSystemTime(new Date('2026-03-19T09:00:00'));
  expect(await send('Fay', mutate, findMade)).toBe('second');
});

test('what was chosen since a lost answer is done on top of it', async () => {
  const mutate = vi.fn().mockRejectedValue(lineDown);
  const findMade = vi.fn<Answer>().mockRejectedValueOnce(lineDown).mockResolvedValue('one job');
  const change = vi.fn(async (made: string) => `${made}, and another`);
  const options = { sender: {}, change };

  await expect(send('1', mutate, findMade, options)).rejects.toBe(lineDown);
  change.mockRejectedValueOnce(lineDown);
  await expect(send('1, 2', mutate, findMade, options)).rejects.toBe(lineDown);
  expect(await send('1, 2', mutate, findMade, options)).toBe('one job, and another');
  expect(mutate).toHaveBeenCalledTimes(1);
});

test('a search that hangs ends, and after a sign-out the next data client looks', async () => {
  const mutate = vi.fn().mockRejectedValue(lineDown);
  const findMade: Answer = async (_name, _before, asked) =>
    asked === client ? new Promise(() => {}) : 'made';
  const first = send('Gus', mutate, findMade).catch((error) => error);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await first).toBe(lineDown);
  expect(await send('Gus', mutate, findMade, { asking: {} as ApolloClient })).toBe('made');
  expect(mutate).toHaveBeenCalledTimes(1);
});

test('after a save that has hung for its whole time, the search is short', async () => {
  const mutate = () => waitMs(20_000).then(() => Promise.reject(lineDown));
  const failed = vi.fn();
  send('Hal', mutate, () => new Promise(() => {})).catch(failed);
  await vi.advanceTimersByTimeAsync(24_000);
  expect(failed).toHaveBeenCalledWith(lineDown);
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
  const stock = takeStock({ cache });
  load('new');
  expect([stock.knew(job('old')), stock.knew(job('new'))]).toEqual([true, false]);
  expect([stock.listKnown('Job'), stock.listKnown('Customer')]).toEqual([['Job:old'], []]);
});

/** Of an invoice the text says for what, and when it was begun. */
const invoice: Kind<string, string> = {
  typename: 'Invoice',
  isAlike: (one, other) => one.split(' at ')[0] === other.split(' at ')[0],
  idOf: (made) => made,
  nameOf: (made) => `#${made}`,
  toForm: (made) => ({ number: made }),
};
const stillDown = () => Promise.reject(lineDown);
const openForm = (text: string) => createDraft({ from: { text: '' }, values: { text } });

test('a form that is saved again after a lost answer is that of what it has made', async () => {
  const mutate = vi.fn(stillDown);
  const form = openForm('Boiler');
  const options = { kind: invoice, form };
  await expect(send('Boiler at 9', mutate, stillDown, options)).rejects.toBe(lineDown);
  form.change({ text: 'Boiler and flue' });

  expect(await send('Boiler and flue at 9', mutate, async () => '22', options)).toBe('22');
  expect([mutate, ask].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  expect(form.getState()).toMatchObject({
    storedId: '22',
    from: { text: 'Boiler', number: '22' },
    values: { text: 'Boiler and flue', number: '22' },
  });
});

test.each(['before', 'while'])(
  'what the app finds %s a save looks for it, too, is made once',
  async (when) => {
    const mutate = vi.fn(stillDown);
    const options = { kind: invoice, form: openForm('Boiler') };
    await expect(send('Boiler at 9', mutate, stillDown, options)).rejects.toBe(lineDown);
    options.form.loseAnswer();
    const [sent] = unanswered.find();
    const find = () => keepFound(sent, '22', invoice);
    if (when === 'before') find();
    // What is known by then is passed over.
    const findTooLate = async () => void (when === 'while' && find());
    expect(await send('Boiler at 9', mutate, findTooLate, options)).toBe('22');
    expect(mutate).toHaveBeenCalledTimes(1);
  },
);

test.each([
  ['opened', 1, '22', 1],
  ['made once more', 2, 'sent', 2],
  ['left for later', 0, undefined, 1],
])('the same from another form is never silent: %s', async (_, choice, outcome, sent) => {
  const mutate = vi.fn(async () => 'sent').mockImplementationOnce(stillDown);
  const save = (text: string, findMade: Answer) =>
    send(text, mutate, findMade, { kind: invoice, form: openForm(text) });
  await expect(save('Boiler at 9', stillDown)).rejects.toBe(lineDown);
  // Without a connection nobody knows yet.
  await expect(save('Boiler at 10', stillDown)).rejects.toBe(lineDown);

  ask.mockResolvedValue(choice);
  expect(await save('Boiler at 10', async () => '22')).toBe(outcome);
  expect(ask.mock.calls[0][0]).toBe('Saved already as #22');
  expect(mutate).toHaveBeenCalledTimes(sent);
  expect(await save('Sink at 11', async () => '22')).toBe('sent');
});

test('what was deleted since is made again without a question', async () => {
  const mutate = vi.fn(async () => 'sent').mockImplementationOnce(stillDown);
  const save = (findMade: Answer) =>
    send('Boiler at 9', mutate, findMade, { kind: invoice, form: openForm('Boiler') });
  await expect(save(stillDown)).rejects.toBe(lineDown);
  ask.mockResolvedValue(0);
  expect(await save(async () => '22')).toBeUndefined();

  unanswered.dropMade('22');
  expect(await save(async () => undefined)).toBe('sent');
  expect(ask).toHaveBeenCalledTimes(1);
});

test('the phone keeps what something new was sent with, and what was known then', async () => {
  const stock = { ...takeStock(client), listKnown: () => ['Invoice:21'] };
  const options = { kind: invoice, form: openForm('Boiler'), before: stock };
  await expect(send('Boiler at 9', stillDown, stillDown, options)).rejects.toBe(lineDown);
  const kept = new Map(phone.texts);
  unanswered.dropOf('');
  expect(phone.texts.size).toBe(0);

  kept.forEach((text, key) => phone.texts.set(key, text));
  await unanswered.open();
  const [sent] = unanswered.find('Save');
  const { knew } = unanswered.getRun(sent).before;
  expect(sent).toMatchObject({ variables: 'Boiler at 9', form: { values: { text: 'Boiler' } } });
  expect(['21', '22'].map((id) => knew({ __typename: 'Invoice', id }))).toEqual([true, false]);

  unanswered.belongTo('somebody else');
  expect(unanswered.find()).toEqual([]);
  unanswered.belongTo();
});
