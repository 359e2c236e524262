import { ApolloClient, ApolloLink, gql } from '@apollo/client';
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { GetNotificationsSettingsDocument } from '@/api/generated/GetNotificationsSettings';
import { SetJobNotesDocument } from '@/api/generated/SetJobNotes';
import { UpdateNotificationSettingsDocument } from '@/api/generated/UpdateNotificationSettings';
import { createInMemoryCache } from '../data/cache';
import { createDraft } from '../drafts/draft';
import { mainToasts } from '../toast';
import { callHook } from './callHook';
import { useChange, useWrite } from './useWrite';

const topic = {
  __typename: 'NotificationSettings' as const,
  id: 'n1',
  topic: 'invoices',
  displayName: 'Invoices',
  emailEnabled: false,
  pushEnabled: false,
};

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('a switch shows its new state at once, and of quick taps the last one counts', async () => {
  const sent: { asked: boolean; answer: Subject<ApolloLink.Result> }[] = [];
  const link = new ApolloLink(({ variables }) => {
    const answer = new Subject<ApolloLink.Result>();
    sent.push({ asked: variables.input.pushEnabled, answer });
    return answer;
  });
  const client = new ApolloClient({ cache: createInMemoryCache(), link });
  client.writeQuery({
    query: GetNotificationsSettingsDocument,
    data: {
      tradesperson: { __typename: 'Tradesperson', id: 't1', notificationsSettings: [topic] },
    },
  });
  const isOn = () =>
    client.cache.readQuery({ query: GetNotificationsSettingsDocument }, true)?.tradesperson
      ?.notificationsSettings?.[0]?.pushEnabled;
  const answer = async (index: number) => {
    const { asked } = sent[index];
    const updateNotificationSettings = { ...topic, pushEnabled: asked };
    sent[index].answer.next({ data: { updateNotificationSettings } });
    sent[index].answer.complete();
    await settle();
  };
  const openScreen = () =>
    callHook(client, () =>
      useWrite(UpdateNotificationSettingsDocument, {
        optimistic: ({ input }) => ({ updateNotificationSettings: { ...topic, ...input } }),
        success: (_, { input }) => `Push ${input.pushEnabled}`,
        failure: 'Failed',
      }),
    );
  const [write] = openScreen();
  const press = (pushEnabled: boolean) => write({ input: { id: topic.id, pushEnabled } });

  const first = press(true);
  expect(isOn()).toBe(true);
  void press(false);
  void press(true);
  void press(false);
  await settle();
  expect(isOn()).toBe(false);
  expect(sent.map(({ asked }) => asked)).toEqual([true]);

  await answer(0);
  expect([isOn(), mainToasts.state().message]).toEqual([false, '']);
  await answer(1);
  await first;
  expect(sent.map(({ asked }) => asked)).toEqual([true, false]);
  expect([isOn(), mainToasts.state().message]).toEqual([false, 'Push false']);

  const failing = press(true);
  expect(isOn()).toBe(true);
  await settle();
  sent[2].answer.error(new TypeError('Failed to fetch'));
  await failing;
  expect([isOn(), mainToasts.state().message]).toEqual([false, 'Failed']);

  // The switch beside it is answered only later.
  void write({ input: { id: topic.id, emailEnabled: true } });
  const last = press(true);
  await settle();
  await answer(4);
  await last;
  expect(isOn()).toBe(true);

  // The screen is left meanwhile and opened anew.
  void press(false);
  void press(true);
  const [writeAgain] = openScreen();
  void writeAgain({ input: { id: topic.id, pushEnabled: false } });
  await settle();
  for (const index of [5, 6, 7]) await answer(index);
  expect(sent.slice(5).map(({ asked }) => asked)).toEqual([false, true, false]);
});

test('an older save that fails says nothing once a newer one of its form is on its way', async () => {
  const sent: Subject<ApolloLink.Result>[] = [];
  const link = new ApolloLink(() => {
    sent.push(new Subject());
    return sent.at(-1)!;
  });
  const client = new ApolloClient({ cache: createInMemoryCache(), link });
  const form = createDraft({ from: { notes: '' }, values: { notes: '' } });
  const [change] = callHook(client, () =>
    useChange(SetJobNotesDocument, { form, failure: 'Failed' }),
  );
  const save = (notes: string) => {
    form.change({ notes });
    return form.save(() => change('17', async () => ({ id: '17', notes })));
  };
  const fail = async (index: number) => {
    await settle();
    sent[index].error(new TypeError('Failed to fetch'));
    await settle();
    return mainToasts.state().message;
  };
  mainToasts.showToast('', { mode: 'success' });
  void save('Ring first');
  void save('Ring first, the dog is loose');
  expect(await fail(0)).toBe('');
  expect(await fail(1)).toBe('Failed');
});

test('an older save undoes no newer one, nor what was read before it; others pass', async () => {
  let stored: Record<string, string> = { notes: '', total: '£20' };
  const arriving: (() => void)[] = [];
  const link = new ApolloLink(({ variables }) => {
    const answer = new Subject<ApolloLink.Result>();
    arriving.push(() => {
      stored = { ...stored, ...variables.input };
      answer.next({ data: { update: variables.id } });
      answer.complete();
    });
    return answer;
  });
  const client = new ApolloClient({ cache: createInMemoryCache(), link });
  const document = gql`
    mutation Update($id: ID!, $input: JSON!) {
      update(id: $id, input: $input)
    }
  `;
  const [[write], [change]] = callHook(
    client,
    () => [useWrite(document), useChange(document, {})] as const,
  );
  const setWhole = (changes: object) =>
    change('17', async () => ({ id: '17', input: { ...stored, ...changes } }));

  void setWhole({ total: '£40' });
  void setWhole({ total: '£100' });
  void setWhole({ notes: 'Flue is unsafe' });
  void write({ id: '17', input: { paidAt: 'today' } });
  void write({ id: '18', input: {} });
  await settle();
  expect(arriving).toHaveLength(2);
  // Each starts the next.
  for (let index = 0; index < 5; index += 1) {
    arriving[index]();
    await settle();
  }
  expect(stored).toEqual({ notes: 'Flue is unsafe', total: '£100', paidAt: 'today' });
});
