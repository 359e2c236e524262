import { expect, test } from 'vitest';
import { holdRequest, inFront, useApp } from './app';

const openApp = useApp();
const flags = { enableNotificationsScreenAndTabInApp: true, notificationSettingsEnabled: true };
const POLL_MS = 30_000;

async function open() {
  const app = await openApp({ flags });
  const { page, gateway } = app;
  const { notifications } = gateway.store;
  return {
    ...app,
    dot: page.getByTestId('new-notifications-dot').first(),
    cards: page.getByTestId('notification-card'),
    add(context: object, createdAt = gateway.store.notifications[0].createdAt) {
      notifications.unshift({ id: `new-${notifications.length}`, createdAt, context });
    },
  };
}

test('the bell has a dot until its list is opened', async () => {
  const { page, dot, cards, add } = await open();
  await dot.waitFor();
  await page.getByTestId('tab-notifications').click();
  await cards.first().waitFor();
  await expect.poll(() => dot.count()).toBe(0);

  const now = await page.evaluate(() => new Date().toISOString());
  const later = (minutes: number) => new Date(Date.parse(now) + minutes * 60_000).toISOString();
  add({ type: 'from_the_future' }, later(5));
  const looked = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('"poll"')),
  );
  await page.clock.fastForward(POLL_MS);
  await looked;
  await page.waitForTimeout(300);
  expect(await dot.count()).toBe(0);

  add({ type: 'generic', messageText: 'The office is closed on Friday' }, later(10));
  const news = page.getByText('New notifications');
  // The next look is due half a minute after the answer to the last one, whenever that came.
  const goOn = () => page.clock.runFor(5000).then(() => news.count());
  await expect.poll(goOn, { interval: 500 }).toBe(1);
  await news.click();
  await page.getByText('The office is closed on Friday').waitFor();
  await expect.poll(() => dot.count()).toBe(0);
});

test('a colleague who looks on the same phone leaves the dot alone', async () => {
  const { page, gateway, dot } = await open();
  const [sam, nina] = gateway.store.engineers;
  Object.assign(nina, { trainTracks: sam.trainTracks, consent: sam.consent });
  const signInAs = async ({ emailAddress }: typeof sam) => {
    await inFront(page, 'settings-button').click();
    await page.getByText('Logout').click();
    await page.getByTestId('tab-home').waitFor({ state: 'detached' });
    await page.goto(gateway.loginLink(emailAddress));
  };
  await dot.waitFor();
  await signInAs(nina);
  await page.getByTestId('tab-notifications').click();
  await page.getByText('No notifications.').waitFor();
  expect(await dot.count()).toBe(0);
  await signInAs(sam);
  await dot.waitFor();
});

test('older notifications come with scrolling, and their place is kept', async () => {
  const { page, press, gateway, cards } = await open();
  // Slow enough for one to come while the list is covered.
  gateway.delay('GetNotifications', 700);
  await page.getByTestId('tab-notifications').click();
  await cards.first().waitFor();
  const seen = new Set<string>();
  const news = cards.filter({ hasText: 'View new job' }).last();
  const scroll = async () => {
    for (const text of await cards.allInnerTexts()) seen.add(text);
    await cards.last().scrollIntoViewIfNeeded();
    return seen.size;
  };
  await expect.poll(scroll).toBeGreaterThan(25);

  const id = /ID: \w+/.exec(await news.innerText())![0];
  const card = cards.filter({ hasText: id });
  await card.scrollIntoViewIfNeeded();
  const place = await card.boundingBox();
  await card.getByRole('button').click();
  await page.getByRole('heading', { name: 'Job Details' }).first().waitFor();
  const refetched = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('"regular"')),
  );
  await press('Back');
  await refetched;
  await page.waitForTimeout(300);
  await expect.poll(() => card.boundingBox()).toEqual(place);
});

test('of quick taps on a switch the last one counts, and a failed one goes back', async () => {
  const { page, gateway, press } = await open();
  await page.getByTestId('tab-notifications').click();
  await press('Notifications Settings');
  const [topic] = gateway.store.engineers[0].notificationsSettings;
  const before = { ...topic };
  const email = page.getByTestId('email-setting').first();
  const push = page.getByTestId('push-setting').first();
  const isOn = (one: typeof email) => one.getAttribute('aria-checked');

  gateway.delay('UpdateNotificationSettings', 300);
  for (let tap = 0; tap < 3; tap++) await email.click();
  await expect.poll(() => isOn(email)).toBe(String(!before.emailEnabled));
  await expect.poll(() => topic.emailEnabled).toBe(!before.emailEnabled);

  // The answer to one gets lost while the other is pressed.
  gateway.allow();
  gateway.refuse('UpdateNotificationSettings', { status: 0, times: 1 });
  await email.click();
  await push.click();
  await expect
    .poll(() => topic)
    .toMatchObject({ emailEnabled: before.emailEnabled, pushEnabled: !before.pushEnabled });

  // Saved, but nobody hears of it: the app looks what is stored.
  gateway.drop('UpdateNotificationSettings', 3);
  const looked = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('GetNotificationsSettings')),
  );
  await email.click();
  await looked;
  await page.waitForTimeout(300);
  expect(await isOn(email)).toBe(String(!before.emailEnabled));

  gateway.refuse('UpdateNotificationSettings');
  const release = await holdRequest(page, 'UpdateNotificationSettings');
  await push.click();
  await expect.poll(() => isOn(push)).toBe(String(before.pushEnabled));
  release();
  await expect.poll(() => isOn(push)).toBe(String(!before.pushEnabled));

  // The line was gone for a while: the next tap counts.
  gateway.refuse('UpdateNotificationSettings', { status: 0 });
  gateway.refuse('GetNotificationsSettings', { status: 0 });
  await push.click();
  await expect.poll(() => isOn(push)).toBe(String(before.pushEnabled));
  await expect.poll(() => isOn(push)).toBe(String(!before.pushEnabled));
  gateway.allow();
  await push.click();
  await expect.poll(() => topic.pushEnabled).toBe(before.pushEnabled);
});
