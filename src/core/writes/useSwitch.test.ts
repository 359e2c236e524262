import { ApolloClient, ApolloLink } from '@apollo/client';
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { GetNotificationsSettingsDocument } from '@/api/generated/GetNotificationsSettings';
import { UpdateNotificationSettingsDocument } from '@/api/generated/UpdateNotificationSettings';
import { createInMemoryCache } from '../data/cache';
import { mainToasts } from '../toast';
import { callHook } from './callHook';
import { useSwitch } from './useSwitch';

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
      useSwitch(UpdateNotificationSettingsDocument, {
        optimistic: ({ input }) => ({ updateNotificationSettings: { ...topic, ...input } }),
        success: (_, { input }) => `Push ${input.pushEnabled}`,
        failure: 'Failed',
      }),
    );
  const write = openScreen();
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
  const writeAgain = openScreen();
  void writeAgain({ input: { id: topic.id, pushEnabled: false } });
  await settle();
  for (const index of [5, 6, 7]) await answer(index);
  expect(sent.slice(5).map(({ asked }) => asked)).toEqual([false, true, false]);
});
