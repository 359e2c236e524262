import { ApolloLink, ServerError } from '@apollo/client';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { delay, NEVER, of, throwError } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { CreateCustomerDocument } from '@/api/generated/CreateCustomer';
import { CreateInvoiceDocument } from '@/api/generated/CreateInvoice';
import { RequestLoginLinkDocument } from '@/api/generated/RequestLoginLink';
import { SetJobNotesDocument } from '@/api/generated/SetJobNotes';
import { SetProfileDocument } from '@/api/generated/SetProfile';
import { TradespersonCreatedAtDocument } from '@/api/generated/TradespersonCreatedAt';
import { errorReporter } from '@/device/errorReporter';
import { createTokenStore } from '../session/tokenStore';
import { createDataClient } from './client';

afterEach(() => void vi.useRealTimers());

/** Without one the connection hangs. */
type Answer = ApolloLink.Result | Error | undefined;
type Sent = { name?: string; token?: string };
type Gateway = (sent: Sent, operation: ApolloLink.Operation) => Answer;

const tradesperson = { __typename: 'Tradesperson', id: 't1', createdAt: '2022-01-01' };
const refused = (extensions: Record<string, unknown>): Answer => ({
  errors: [{ message: 'No', extensions }],
});
const UNAUTHENTICATED = refused({ code: 'UNAUTHENTICATED' });
const newTokens = (accessToken: string): Answer => ({
  data: { refreshAuthTokens: { accessToken, refreshToken: `for ${accessToken}` } },
});

const storeOf = (token?: string, write = async () => {}) =>
  createTokenStore({ read: async () => token, write, remove: async () => {} }, vi.fn());

/** A client whose gateway answers as it is told, and a list of what reached it. */
function connect(
  answer: Gateway,
  kept: { access?: string; refresh?: string; saveRefresh?(): Promise<void> } = {},
) {
  const sent: Sent[] = [];
  const transport = new ApolloLink((operation) => {
    const name = operation.operationName;
    const token = operation.getContext().headers?.authorization?.replace('Bearer ', '');
    sent.push({ name, token });
    const answered = answer({ name, token }, operation);
    if (!answered) return NEVER;
    return answered instanceof Error ? throwError(() => answered) : of(answered).pipe(delay(1));
  });
  const events = {
    emitForbiddenError: vi.fn(),
    emitTokenRefreshFailed: vi.fn(),
    emitNoRefreshToken: vi.fn(),
  };
  const accessToken = storeOf(kept.access);
  const refreshToken = storeOf(kept.refresh, kept.saveRefresh);
  const data = createDataClient({ accessToken, refreshToken, events, transport });
  /** A query that no other one answers for. */
  const ask = () =>
    data.client.query({
      query: TradespersonCreatedAtDocument,
      fetchPolicy: 'no-cache',
      context: { queryDeduplication: false },
    });
  return { ...data, accessToken, refreshToken, events, sent, ask };
}

const names = (sent: Sent[]) =>
  sent.map(({ name, token }) => [name, token].filter(Boolean).join(' '));
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

test('operations refused together cause one refresh and go out once more', async () => {
  const { ask, sent, refreshToken } = connect(
    ({ name, token }) => {
      if (name === 'RefreshAuthTokens') return newTokens('new');
      return token === 'new' ? { data: { tradesperson } } : UNAUTHENTICATED;
    },
    { access: 'old', refresh: 'r1' },
  );
  const answers = await Promise.all([ask(), ask()]);
  expect(answers.map(({ data }) => data?.tradesperson?.id)).toEqual(['t1', 't1']);
  expect(names(sent)).toEqual([
    'TradespersonCreatedAt old',
    'TradespersonCreatedAt old',
    'RefreshAuthTokens',
    'TradespersonCreatedAt new',
    'TradespersonCreatedAt new',
  ]);
  expect(refreshToken()).toBe('for new');
});

test('a late refusal of the old token leaves the new one alone', async () => {
  const { ask, accessToken, sent } = connect(
    ({ token }) => {
      if (token === 'new') return { data: { tradesperson } };
      void accessToken.setToken('new');
      return UNAUTHENTICATED;
    },
    { access: 'old', refresh: 'r1' },
  );
  await ask();
  expect(names(sent)).toEqual(['TradespersonCreatedAt old', 'TradespersonCreatedAt new']);
});

test('an operation refused twice comes back with the refusal', async () => {
  const { ask, sent } = connect(
    ({ name }) => (name === 'RefreshAuthTokens' ? newTokens('new') : UNAUTHENTICATED),
    { access: 'old', refresh: 'r1' },
  );
  await expect(ask()).rejects.toThrow('UNAUTHENTICATED');
  expect(sent).toHaveLength(3);
});

test.each([
  ['a refused refresh token', UNAUTHENTICATED, 'Refresh token operation failed'],
  ['a spent one', refused({ response: { status: 422 } }), 'Refresh token operation failed'],
  ['an answer without tokens', { data: { refreshAuthTokens: null } }, 'No refresh token returned'],
  [
    'a refusal in the body of an HTTP error',
    new ServerError('401', {
      response: new Response(null, { status: 401 }),
      bodyText: JSON.stringify([UNAUTHENTICATED]),
    }),
    'Refresh token operation failed',
  ],
])('%s ends the session, and nobody sends what was waiting', async (_, answer, message) => {
  const { ask, client, accessToken, sent, events } = connect(() => answer, { refresh: 'r1' });
  events.emitTokenRefreshFailed.mockImplementation(() => client.stop());
  const waiting = vi.fn();
  ask().then(waiting, waiting);
  ask().then(waiting, waiting);
  const reasons = () => events.emitTokenRefreshFailed.mock.calls.map(([error]) => error.message);
  await expect.poll(reasons).toEqual([message]);

  await accessToken.setToken('of the next user');
  await settle();
  expect(names(sent)).toEqual(['RefreshAuthTokens']);
});

test.each<[string, failures: number, outcome: string, sentThen: string[]]>([
  ['for a while stops nobody', 10, 'done', ['CreateInvoice new', 'CreateInvoice new']],
  ['for longer fails everybody who waits', 60, 'No answer in time', []],
])('a refresh that fails %s', async (_, failures, outcome, sentThen) => {
  vi.useFakeTimers();
  let refreshes = 0;
  const { client, sent, events } = connect(
    ({ name }) => {
      if (name !== 'RefreshAuthTokens') return { data: { createInvoice: null } };
      refreshes += 1;
      return refreshes > failures ? newTokens('new') : refused({ response: { status: 500 } });
    },
    { refresh: 'r1' },
  );
  const write = () =>
    client.mutate({ mutation: CreateInvoiceDocument, variables: { input: {} as any } }).then(
      () => 'done',
      ({ message }) => message,
    );
  const writes = Promise.all([write(), write()]);
  await vi.runAllTimersAsync();
  expect(await writes).toEqual([outcome, outcome]);
  expect(names(sent).filter((each) => each !== 'RefreshAuthTokens')).toEqual(sentThen);
  expect(events.emitTokenRefreshFailed).not.toHaveBeenCalled();
});

test('tokens that arrive after a logout are not taken', async () => {
  const { ask, accessToken, refreshToken } = connect(() => newTokens('new'), { refresh: 'r1' });
  void ask().catch(() => {});
  await refreshToken.ready;
  await refreshToken.clearToken();
  await settle();
  expect(accessToken()).toBeUndefined();
});

test.each<[string, logsOut: boolean, used?: string]>([
  ['before the new access token is used', false, 'new'],
  ['which nobody uses after a logout', true],
])('the phone has the new refresh token %s', async (_, logsOut, used) => {
  let save = () => {};
  const { ask, accessToken, refreshToken } = connect(() => newTokens('new'), {
    refresh: 'r1',
    saveRefresh: () => new Promise((resolve) => (save = resolve)),
  });
  void ask().catch(() => {});
  await expect.poll(refreshToken).toBe('for new');
  await settle();
  expect(accessToken()).toBeUndefined();
  if (logsOut) void refreshToken.clearToken();
  save();
  await settle();
  await expect.poll(accessToken).toBe(used);
});

test('without tokens an operation waits for a sign-in, unless it needs none', async () => {
  const { ask, client, accessToken, sent, events } = connect(({ name }) => ({
    data:
      name === 'requestLoginLink'
        ? { requestLoginLink: { __typename: 'EmailAddress', emailAddress: 'a@example.com' } }
        : { tradesperson },
  }));
  const answer = ask();
  await client.mutate({
    mutation: RequestLoginLinkDocument,
    variables: { emailAddress: 'a@example.com' },
    context: { requiresAuth: false },
  });
  expect(names(sent)).toEqual(['requestLoginLink']);
  expect(events.emitNoRefreshToken).toHaveBeenCalledTimes(1);

  await accessToken.setToken('first');
  await answer;
  expect(names(sent)).toEqual(['requestLoginLink', 'TradespersonCreatedAt first']);
});

test('on a bad connection queries and writes that set a value are sent again, others never', async () => {
  vi.useFakeTimers();
  const { client, ask, sent } = connect(() => new TypeError('Network request failed'), {
    access: 'a',
  });
  const all = Promise.allSettled([
    ask(),
    client.mutate({ mutation: SetJobNotesDocument, variables: { id: 'j', notes: 'x' } }),
    client.mutate({ mutation: CreateInvoiceDocument, variables: { input: {} as any } }),
  ]);
  await vi.runAllTimersAsync();
  await all;
  const count = (name: string) => sent.filter((each) => each.name === name).length;
  expect(['TradespersonCreatedAt', 'SetJobNotes', 'CreateInvoice'].map(count)).toEqual([3, 3, 1]);
});

const OFFLINE = new TypeError('Network request failed');
const PROFILE = {
  mutation: SetProfileDocument,
  variables: { updates: { bankSortCode: '102030' } },
};

/** The write has begun, and somebody else signs in before it is done. */
test.each<[whoRepeats: string, first: Answer, sentBefore: string[], again?: boolean]>([
  ['the connection, after no answer came', OFFLINE, ['SetProfile staff']],
  ['a new token, after the old one was refused', UNAUTHENTICATED, ['SetProfile staff']],
  ['the form that it came from', { data: { setProfile: null } }, ['SetProfile staff'], true],
  ['nobody, while it waits for a token', undefined, []],
])('a write never changes hands, whoever repeats it: %s', async (_, first, sentBefore, again) => {
  vi.useFakeTimers();
  const isWaiting = sentBefore.length === 0;
  const { client, accessToken, refreshToken, sent } = connect(
    ({ name, token }) => {
      if (name === 'RefreshAuthTokens') return newTokens('too late');
      return token === 'staff' ? first : { data: { setProfile: null } };
    },
    isWaiting ? { refresh: 'r1' } : { access: 'staff', refresh: 'r1' },
  );
  const write = () =>
    client.mutate(PROFILE).then(
      () => 'done',
      ({ name }) => name,
    );
  let outcome = write();
  await vi.advanceTimersByTimeAsync(again ? 500 : 0);

  client.stop();
  void refreshToken.setToken('r2');
  void accessToken.setToken('engineer');
  if (again) outcome = write();
  await vi.runAllTimersAsync();
  expect(await outcome).not.toBe('done');
  expect(names(sent).filter((each) => each !== 'RefreshAuthTokens')).toEqual(sentBefore);
});

test('on a connection that hangs a save ends after 20 seconds, and is not sent again', async () => {
  vi.useFakeTimers();
  const { client, sent } = connect(() => undefined, { access: 'a' });
  const failed = vi.fn();
  void client
    .mutate({ mutation: SetJobNotesDocument, variables: { id: 'h', notes: 'x' } })
    .catch(failed);
  await vi.advanceTimersByTimeAsync(19_000);
  expect(failed).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(2000);
  expect(failed).toHaveBeenCalled();
  await vi.runAllTimersAsync();
  expect(sent).toHaveLength(1);
});

test('a forbidden answer is passed on and told', async () => {
  const { ask, events } = connect(() => refused({ response: { status: 403 } }), { access: 'a' });
  await expect(ask()).rejects.toThrow();
  expect(events.emitForbiddenError).toHaveBeenCalledTimes(1);
});

test('no token and nothing that describes a customer stays in the trail that reports carry', async () => {
  const trail = vi.spyOn(errorReporter, 'addBreadcrumb');
  const { client } = connect(
    ({ name, token }) => {
      if (name === 'RefreshAuthTokens') return newTokens('secret new');
      if (token !== 'secret new') return UNAUTHENTICATED;
      const response = { status: 400, body: { emailAddress: ['secret@ is no address'] } };
      return { errors: [{ message: 'secret@ is no address', extensions: { response } }] };
    },
    { access: 'secret', refresh: 'secret too' },
  );
  const input = { fullName: 'Secret Ann', emailAddress: 'secret@', notes: 'secret key' };
  const refusal = await client
    .mutate({ mutation: CreateCustomerDocument, variables: { input } })
    .catch((error) => error);
  const told = JSON.stringify([trail.mock.calls, refusal.message, refusal.stack]);
  expect(told).toContain('CreateCustomer');
  expect(told).toContain('RefreshAuthTokens');
  expect(told).toContain('400 emailAddress');
  expect(told.toLowerCase()).not.toContain('secret');
});

test("after a sign-out nothing holds the last user's data", async () => {
  /** The stores outlast the client, and something still waits for a token when it ends. */
  async function signOut() {
    const { client, ask, accessToken } = connect(() => ({ data: { setProfile: null } }), {
      access: 'a',
    });
    await client.mutate(PROFILE);
    await accessToken.clearToken();
    void ask().catch(() => {});
    await settle();
    client.stop();
    return { accessToken, ended: new WeakRef(client) };
  }
  const { accessToken, ended } = await signOut();
  await settle();
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  expect(ended.deref()).toBeUndefined();
  expect(accessToken()).toBeUndefined();
});
