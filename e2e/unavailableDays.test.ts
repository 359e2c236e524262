import { expect, test } from 'vitest';
import { holdRequest, pollEvents, useApp, type App } from './app';

const openApp = useApp();

const openDays = async ({ page }: App) => {
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByTestId('become-unavailable-button').click();
  await page.getByTestId('add-new-dates-button').waitFor();
};
async function choose({ page, press }: App, field: 'from' | 'to', day: string) {
  await page.getByTestId(`add-${field}-dates`).last().click();
  await page.getByTestId('date-picker').fill(day);
  await press('Confirm');
  await page.getByTestId('date-picker').waitFor({ state: 'detached' });
}
const storedFrom = ({ gateway }: App, day: string) =>
  gateway.store.partners
    .flatMap(({ unavailableDates }) => unavailableDates)
    .filter(({ startDate }) => startDate === day).length;

async function endApp(app: App) {
  app.page.once('dialog', (browserAsks) => browserAsks.accept());
  await app.page.goto(app.gateway.url);
  await openDays(app);
}

/** All that the partner knows of. */
function storeEaster({ gateway }: App) {
  const partner = gateway.store.partners.find(({ slug }) => slug === 'brightwell')!;
  partner.unavailableDates = [
    {
      id: 'easter',
      status: 'synced',
      createdAt: '2026-03-01T09:00:00Z',
      startDate: '2026-04-03',
      endDate: '2026-04-07',
      updateAutobookAvailability: true,
    },
  ];
  return partner;
}

test('days off are saved once, although the connection broke, and the calendar shows them at once', async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  await page.getByTestId('tab-calendar').click();
  const tomorrow = page.getByTestId('day-2026-03-19').filter({ visible: true });
  await tomorrow.waitFor();
  await openDays(app);

  await page.getByTestId('add-new-dates-button').click();
  await choose(app, 'from', '2026-03-19');
  await press('Save');
  await page.getByText('Date cannot be empty').waitFor();
  await choose(app, 'to', '2026-03-21');
  await press('Cancel');
  await answer('Cancel', 'Discard changes');

  // Saved, but nobody hears of it.
  gateway.drop('UpdateUnavailableDates');
  gateway.refuse('UnavailableDates', { status: 503 });
  await press('Save');
  await expect.poll(() => storedFrom(app, '2026-03-19')).toBe(1);
  await page.getByText('Failed to update unavailable days.').waitFor();

  gateway.allow();
  await page.getByTestId('add-new-dates-button').click();
  await choose(app, 'from', '2026-03-26');
  await choose(app, 'to', '2026-03-27');
  // Once they are saved nobody hears what the gateway has: the calendar knows it from the save.
  await page.route('**/graphql', async (route) => {
    const isAsked = route.request().postData()?.includes('"UnavailableDates"');
    if (!isAsked || !storedFrom(app, '2026-03-26')) await route.fallback();
  });
  await page.getByRole('button', { name: 'Save' }).dblclick();
  await page.getByTestId('screen-unavailable-days').waitFor({ state: 'detached' });
  expect([storedFrom(app, '2026-03-19'), storedFrom(app, '2026-03-26')]).toEqual([1, 1]);

  await expect.poll(() => tomorrow.getAttribute('aria-label')).toContain('unavailable');
  // The menu is still open.
  await page.goBack();
  await tomorrow.click();
  await page.getByText("You've set yourself as unavailable").waitFor();

  await pollEvents(app, 'Unavailable days updated').toHaveLength(1);
  // "Cancel" alone, without leaving, was no dismissal.
  expect(gateway.received.analytics.map(({ event }) => event)).not.toContain(
    'Unavailable days dismissed',
  );
});

test.each([
  ['at once', async () => {}],
  ['through the end of the app', endApp],
])('what is deleted or added unheard can be entered again or changed %s', async (_when, wait) => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  const days = storeEaster(app);
  await openDays(app);
  await press('Delete 3 April to 7 April');
  await page.getByTestId('add-new-dates-button').click();
  await choose(app, 'from', '2026-03-19');
  await choose(app, 'to', '2026-03-20');
  gateway.drop('UpdateUnavailableDates');
  gateway.refuse('UnavailableDates', { status: 503 });
  await press('Save');
  await expect
    .poll(() => days.unavailableDates.map(({ startDate }) => startDate))
    .toEqual(['2026-03-19']);
  await page.getByText('Failed to update unavailable days.').waitFor();

  await choose(app, 'from', '2026-03-26');
  await choose(app, 'to', '2026-03-27');
  await page.getByTestId('add-new-dates-button').click();
  await choose(app, 'from', '2026-04-03');
  await choose(app, 'to', '2026-04-07');
  gateway.allow();
  await wait(app);
  await press('Save');
  await answer('OK', 'Deleted dates');
  await page.getByTestId('screen-unavailable-days').waitFor({ state: 'detached' });
  const stored = days.unavailableDates.map(({ startDate }) => startDate);
  expect(stored.sort()).toEqual(['2026-03-26', '2026-04-03']);
});

test('days off that failed to be saved after the form was left are there again', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  await openDays(app);
  await page.getByTestId('add-new-dates-button').click();
  await choose(app, 'from', '2026-03-19');
  await choose(app, 'to', '2026-03-21');
  gateway.refuse('UpdateUnavailableDates');
  const release = await holdRequest(page, 'UpdateUnavailableDates');
  await press('Save');
  await press('Cancel');
  release();
  await page.getByText('Failed to update unavailable days.').waitFor();

  gateway.allow();
  await page.getByTestId('become-unavailable-button').click();
  await page.getByText('19-03-2026').waitFor();
  await press('Save');
  await expect.poll(() => storedFrom(app, '2026-03-19')).toBe(1);
});

test('days off that are saved while others are on their way stand once', async () => {
  const app = await openApp();
  const { page, press } = app;
  await openDays(app);
  const release = await holdRequest(page, 'UpdateUnavailableDates');
  const add = async (from: string, to: string) => {
    await page.getByTestId('add-new-dates-button').click();
    await choose(app, 'from', from);
    await choose(app, 'to', to);
    await press('Save');
  };
  await add('2026-03-19', '2026-03-20');
  await press('Cancel');
  await page.getByTestId('become-unavailable-button').click();
  await add('2026-03-23', '2026-03-24');
  release();
  await page.getByTestId('screen-unavailable-days').waitFor({ state: 'detached' });
  expect([storedFrom(app, '2026-03-19'), storedFrom(app, '2026-03-23')]).toEqual([1, 1]);
});

test('days off that are changed or deleted while their save is on its way stay so', async () => {
  const app = await openApp();
  const { page, gateway, press, answer } = app;
  const { unavailableDates: known } = gateway.store.partners.find(
    ({ slug }) => slug === 'brightwell',
  )!;
  const getStored = () =>
    gateway.store.partners
      .find(({ slug }) => slug === 'brightwell')!
      .unavailableDates.slice(known.length)
      .map(({ startDate, updateAutobookAvailability }) => [startDate, updateAutobookAvailability]);
  const isClosed = () => page.getByTestId('screen-unavailable-days').waitFor({ state: 'detached' });
  await openDays(app);
  const add = async (from: string, to: string) => {
    await page.getByTestId('add-new-dates-button').click();
    await choose(app, 'from', from);
    await choose(app, 'to', to);
  };
  await add('2026-03-19', '2026-03-20');
  await add('2026-03-23', '2026-03-24');
  await add('2026-03-26', '2026-03-27');
  const release = await holdRequest(page, 'UpdateUnavailableDates');
  await press('Save');
  await press('Cancel');

  await page.getByTestId('become-unavailable-button').click();
  await press('Delete 19 March to 20 March');
  await page.getByRole('checkbox').first().click();
  release();
  // The third of them is saved by now.
  await page.getByText('For both Callouts and Boiler Services').waitFor();
  await press('Save');
  await answer('OK', 'Deleted dates');
  await isClosed();
  expect(getStored()).toEqual([
    ['2026-03-26', true],
    ['2026-03-23', false],
  ]);

  await page.getByTestId('become-unavailable-button').click();
  await press('Delete 26 March to 27 March');
  await press('Save');
  await answer('OK', 'Deleted dates');
  await isClosed();
  expect(getStored()).toEqual([['2026-03-23', false]]);
});

test.each(['before', 'after'])(
  'a range that was entered again can be deleted %s that is saved',
  async (time) => {
    const app = await openApp();
    const { page, press, answer } = app;
    const days = storeEaster(app);
    const message = page.getByRole('alertdialog', { name: 'Deleted dates' });
    const hear = () => answer('OK', 'Deleted dates');
    await openDays(app);
    await press('Delete 3 April to 7 April');
    await page.getByTestId('add-new-dates-button').click();
    await choose(app, 'from', '2026-04-03');
    await choose(app, 'to', '2026-04-07');
    const release = await holdRequest(page, 'UpdateUnavailableDates');
    await press('Save');
    await press('Cancel');

    await page.getByTestId('become-unavailable-button').click();
    await press('Delete 3 April to 7 April');
    if (time === 'before') await press('Save');
    release();
    await hear();
    if (time === 'after') await press('Save');
    // Two saves that are through together have told it once.
    const closed = expect.poll(async () => {
      if (await message.isVisible()) await hear();
      return page.getByTestId('screen-unavailable-days').count();
    });
    await closed.toBe(0);
    expect(days.unavailableDates).toEqual([]);
  },
);

test('a saved range can only be deleted, and the engineer hears what stays closed', async () => {
  const app = await openApp();
  const { page, press, answer } = app;
  const days = storeEaster(app);
  await openDays(app);
  await page.getByTestId('add-from-dates').click();
  await page.getByText('Saved dates can only be deleted').waitFor();

  await press('Delete 3 April to 7 April');
  await press('Save');
  await answer('OK', 'Deleted dates');
  await page.getByTestId('screen-unavailable-days').waitFor({ state: 'detached' });
  expect(days.unavailableDates).toEqual([]);
});
