import { expect, test } from 'vitest';
import { askAgain, holdAnswer, inFront, useApp, type App } from './app';

const openApp = useApp();

const sentBy = ({ gateway }: App, name: string) =>
  gateway.received.operations
    .filter((operation) => operation.name === name)
    .map(({ variables }) => variables as any);

const openAvailability = async (app: App) => {
  await app.page.getByTestId('tab-home').waitFor();
  await app.page.goto(`${app.gateway.url}/settings/edit-availability`);
};

test('a slot of the week is changed once, also when its answer got lost; a date differs from it', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  const evening = gateway.store.weeklySlots.find(({ id }) => id === 'monday-16')!;
  evening.maxJobsPerSlot = null;
  await openAvailability(app);

  await page.getByTestId('MONDAY-16:00:00-20:00:00').click();
  await page.getByRole('checkbox', { name: 'Available on this slot' }).click();
  await press('Save');
  await page.getByLabel('Mon 16-20, available, 4 jobs').waitFor();

  const monday = page.getByTestId('MONDAY-08:00:00-12:00:00');
  await monday.click();
  await press('Increase');
  gateway.refuse('SetDefaultAvailabilities');
  await press('Save');
  await page.getByText('Failed to save maximum jobs per slot').waitFor();
  gateway.allow();
  gateway.drop('SetDefaultAvailabilities');
  await press('Save');
  await page.getByText('Maximum jobs per slot saved').waitFor();
  expect(await monday.innerText()).toBe('3');

  await page.getByRole('radio', { name: 'Daily' }).click();
  const nextMonday = page.getByTestId('slot-2026-03-23-08:00:00');
  await nextMonday.click();
  await page.getByRole('heading', { name: '23 Mon (8-12)' }).waitFor();
  await page.getByRole('checkbox', { name: 'Available on this slot' }).click();
  await press('Save');
  await nextMonday.and(page.getByLabel('23 Mon 8-12, unavailable')).waitFor();
  await page.getByRole('radio', { name: 'Weekly' }).click();
  await monday.and(page.getByLabel('Mon 8-12, available, 3 jobs')).waitFor();

  const { weeklySlots, datedSlots } = gateway.store;
  expect(weeklySlots[0]).toMatchObject({ isAvailable: true, maxJobsPerSlot: 3 });
  expect(datedSlots.filter(({ id }) => id.startsWith('2026-03-23'))).toMatchObject([
    { isAvailable: false, maxJobsPerSlot: 3 },
  ]);
});

test('a slot stays as it was saved, though the answer to an earlier save of that day comes later', async () => {
  const app = await openApp();
  const { page, press } = app;
  await openAvailability(app);
  await page.getByRole('radio', { name: 'Daily' }).click();
  const close = async (slot: string) => {
    await page.getByTestId(slot).click();
    await page.getByRole('checkbox', { name: 'Available on this slot' }).click();
    await press('Save');
  };
  const release = await holdAnswer(page, 'SetAvailabilities', 1);
  await close('slot-2026-03-23-08:00:00');
  await expect.poll(() => sentBy(app, 'SetAvailabilities').length).toBe(1);
  await press('Cancel');
  await close('slot-2026-03-23-12:00:00');
  const afternoon = page.getByTestId('slot-2026-03-23-12:00:00');
  await afternoon.and(page.getByLabel('12-16, unavailable')).waitFor();
  await page.waitForTimeout(1500);

  const refetched = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('"Availabilities"')),
  );
  release();
  await refetched;
  await expect.poll(() => afternoon.getAttribute('aria-label')).toBe('23 Mon 12-16, unavailable');
});

test.each([
  ['America/New_York', '2026-03-18T08:30:00', '2026-03-23T08:00:00.000Z'],
  ['Asia/Tokyo', '2026-07-15T08:30:00', '2026-07-20T07:00:00.000Z'],
])('on a phone in %s slots are those of the UK', async (timezoneId, day, startDateTime) => {
  const app = await openApp({ timezoneId, day });
  const { page, gateway, press } = app;
  await openAvailability(app);
  await page.getByRole('radio', { name: 'Daily' }).click();
  const monday = page.getByTestId(new RegExp(`^slot-${startDateTime.slice(0, 10)}`));
  for (const place of [0, 1]) {
    await monday.nth(place).click();
    // What is known can be changed, also while it can't be fetched again.
    gateway.refuse('Availabilities');
    await page.getByRole('checkbox', { name: 'Available on this slot' }).click();
    await press('Save');
    await page.getByTestId('slot-availability-screen').waitFor({ state: 'detached' });
    await page.clock.runFor(2000);
  }
  expect(await monday.count()).toBe(3);
  expect(gateway.store.datedSlots.slice(-2)).toMatchObject([
    { isAvailable: false, dateTimeWindow: { startDateTime } },
    { isAvailable: false },
  ]);
});

test('of 200 weeks only those near the screen are asked for, also after a long swipe', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  await openAvailability(app);
  await page.getByRole('radio', { name: 'Daily' }).click();
  await page.getByTestId('slot-2026-03-16-08:00:00').waitFor();

  gateway.refuse('Availabilities');
  await page.getByTestId('flatlist-calendar').evaluate(async (list) => {
    for (let week = 0; week < 200; week += 2) {
      list.scrollTop = (week / 200) * list.scrollHeight;
      await new Promise(requestAnimationFrame);
    }
    list.scrollTop = list.scrollHeight;
  });
  const failure = page
    .getByRole('button', { name: 'Failed to load weeks availabilities' })
    .and(page.locator(':below(:text("Jan 7-13 2030"))'));
  await askAgain(app, failure);
  await page.getByTestId('slot-2030-01-13-16:00:00').waitFor();

  const weeks = new Set(sentBy(app, 'Availabilities').map(({ days }) => days[0]));
  expect(weeks.size).toBeLessThan(15);
});

test('the wizard leads from the menu to the unbooked jobs, and saves only what was chosen', async () => {
  const app = await openApp({ flags: { autobookSettingsScreen: true } });
  const { page, gateway, press } = app;
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByTestId('autobook-settings-button').click();
  await page.getByTestId('autobook-setup-wizard-button').click();

  await press('Learn more about Autobook');
  await page.getByText('24 jobs per week').waitFor();
  await press('Edit Drive Time Limit');
  await page.getByTestId('picker').waitFor();
  await press('Cancel');

  await press('Continue');
  gateway.refuse('SetDefaultAvailabilities');
  await page.getByText('Learn more about Availability').click();
  await page.getByRole('heading', { name: 'Why you need to set your availability' }).waitFor();
  await press('Close');
  for (const step of ['Availability Template', 'Availability exceptions', 'Max Driving Time']) {
    await page.getByRole('heading', { name: step }).waitFor();
    await inFront(page, 'header-button-next').click();
    if (step === 'Availability Template')
      await page.getByText('Failed to save weekly availability').waitFor();
  }
  await press('Go to Unbooked Jobs');
  await page.getByRole('heading', { name: 'BWC Jobs' }).waitFor();
  // The menu, from which it all began, is not in the way.
  await page.getByRole('tab', { name: 'Calendar' }).click();
  expect(sentBy(app, 'SetProfile')).toEqual([]);
});

test('the older set-up writes the drive time that it shows, but not over one that it doesn’t know', async () => {
  const app = await openApp({ path: '', flags: { autobookRecentlyUsed2: false } });
  const { page, gateway, press } = app;
  gateway.refuse('TradespersonDetails');
  await page.goto(gateway.loginLink());
  await page.getByTestId('tab-office').click();
  await page.getByTestId('save-time-touchable').click();
  await press('Set Up Autobook');
  await inFront(page, 'header-button-skip').click();

  const failure = page.getByRole('button', { name: 'Failed to load your settings' });
  await failure.waitFor();
  await press('Next');
  await page.getByText(/^Set weekly recurring slots/).waitFor();
  await inFront(page, 'header').getByRole('button', { name: 'Back' }).click();
  expect(sentBy(app, 'SetProfile')).toEqual([]);

  await askAgain(app, failure);
  await page.getByRole('slider', { name: 'Drive time limit' }).getByText('30').waitFor();
  await press('Next');
  await page.getByText(/^We recommend \d+ slots per week for you\.$/).waitFor();
  expect(sentBy(app, 'SetProfile')).toEqual([{ updates: { maxTravelTime: 30 } }]);

  // Nobody waits for the gateway where nothing is left to save.
  gateway.delay('SetDefaultAvailabilities', 60_000);
  await press('Next');
  await page.getByTestId('autobook-exceptional-availability-screen').waitFor();
  await press('Next');
  await page.getByTestId('autobook-job-selection-screen').waitFor();
});
