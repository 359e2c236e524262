import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { askAgain, inFront, useApp } from './app';
import { findBookedJob, jobCards } from './jobs';

const openApp = useApp();

const inStrip = (page: Page, date: string) => inFront(page, `day-${date}`);
const shows = (page: Page, day: string) => page.getByRole('heading', { name: day }).waitFor();

/** With a finger, over the day's jobs. */
async function drag(page: Page, x: number, y: number) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: way === undefined ? [] : [{ x: 195 + x * way, y: 500 + y * way }],
    });
  await touch('touchStart', 0);
  for (const way of [0.2, 0.4, 0.6, 0.8, 1]) await touch('touchMove', way);
  await touch('touchEnd');
}

test('today by its windows, with jobs nearby, and the ways to other days', async () => {
  const { page, gateway } = await openApp({ flags: { datePickerModal: true } });
  const jobs = gateway.store.jobs.filter(({ appointment }) =>
    appointment.windowStart?.startsWith('2026-03-18'),
  );
  await page.getByTestId('tab-calendar').click();
  await jobCards(page)
    .nth(jobs.length - 1)
    .waitFor();

  const text = await page.getByRole('main').filter({ visible: true }).innerText();
  const windows = text.split(/\d+:00-\d+:00/);
  for (const { appointment, contactList } of jobs) {
    const window = [8, 12, 16].indexOf(new Date(appointment.windowStart!).getHours());
    expect(windows[window + 1]).toContain(contactList[0].fullName);
  }
  await expect
    .poll(() => inStrip(page, '2026-03-18').getAttribute('aria-label'))
    .toBe(`Wednesday 18 March, today, ${jobs.length} jobs, selected`);
  await page
    .getByText(/Nearby Jobs/)
    .first()
    .click();
  await page.getByText('Unbooked', { exact: true }).first().waitFor();

  await inStrip(page, '2026-03-16').click();
  await shows(page, 'Mon, 16 Mar 2026');
  // The weeks beside this one are drawn a moment later.
  await page.getByTestId('day-2026-03-23').waitFor({ state: 'attached' });
  await inStrip(page, '2026-03-18').hover();
  await page.mouse.wheel(390, 0);
  await shows(page, 'Mon, 23 Mar 2026');
  // A mouse drags the strip, and doesn't press the day that it lets go over. A hover waits until the strip stands.
  await inStrip(page, '2026-03-25').hover();
  const { x, y } = (await inStrip(page, '2026-03-25').boundingBox())!;
  for (const [way, monday] of [
    [-20, '30 Mar'],
    [-20, '06 Apr'],
    [20, '30 Mar'],
    [20, '23 Mar'],
  ] as const) {
    await page.mouse.move(x + 25 - way, y + 30);
    await page.mouse.down();
    await page.mouse.move(x + 25 + way, y + 30);
    await page.mouse.up();
    await shows(page, `Mon, ${monday} 2026`);
  }
  // Turned on its side and back, the phone shows the same week.
  const screen = page.getByTestId('calendar-screen');
  const leftOf = async (element: typeof screen) => (await element.boundingBox())!.x;
  for (const width of [844, 390]) {
    await page.setViewportSize({ width, height: 844 });
    await expect
      .poll(async () => (await leftOf(inStrip(page, '2026-03-23'))) - (await leftOf(screen)))
      .toBeCloseTo(10, -1);
  }
  await drag(page, -120, 20);
  await shows(page, 'Tue, 24 Mar 2026');
  await drag(page, 120, 20);
  await shows(page, 'Mon, 23 Mar 2026');
  // Nobody waits for the jobs of each day on the way.
  for (let times = 0; times < 3; times++) await drag(page, -120, 0);
  await shows(page, 'Thu, 26 Mar 2026');
  for (let times = 0; times < 3; times++) await drag(page, 120, 0);
  await shows(page, 'Mon, 23 Mar 2026');
  // A scroll is no swipe.
  await drag(page, 20, -120);
  await shows(page, 'Mon, 23 Mar 2026');

  // The same day may be picked again after another one was shown.
  for (let times = 0; times < 2; times++) {
    await page.getByRole('button', { name: 'Choose a date' }).click();
    await inStrip(page, '2026-03-25').click();
    await page.getByTestId('select-date-screen').waitFor({ state: 'detached' });
    await shows(page, 'Wed, 25 Mar 2026');
    await drag(page, -120, 0);
    await shows(page, 'Thu, 26 Mar 2026');
  }
  await page.getByRole('button', { name: 'Today', exact: true }).click();
  await shows(page, 'Wed, 18 Mar 2026');
});

test('a day that fails to load can be asked for again, and other days stay in reach', async () => {
  const app = await openApp({ flags: { datePickerModal: true } });
  const { page, gateway } = app;
  const card = jobCards(page).first();
  await page.getByTestId('tab-calendar').click();
  await card.waitFor();

  gateway.refuse('CalendarWithJob');
  await inStrip(page, '2026-03-20').click();
  const retry = page.getByRole('button', { name: 'Failed to load jobs for Fri 20 Mar' });
  await retry.waitFor();
  await inStrip(page, '2026-03-18').click();
  await card.waitFor();
  await inStrip(page, '2026-03-20').click();
  await askAgain(app, retry);
  await card.waitFor();
  await retry.waitFor({ state: 'detached' });
});

test('a day shows the number of its jobs once it is known', async () => {
  const { page, gateway } = await openApp();
  const today = inStrip(page, '2026-03-18');
  gateway.refuse('CalendarJobs');
  await page.getByTestId('tab-calendar').click();
  await jobCards(page).first().waitFor();
  const isRefused = () =>
    gateway.received.operations.some(({ name, errors }) => name === 'CalendarJobs' && errors[0]);
  await expect.poll(isRefused).toBe(true);
  expect(await today.getAttribute('aria-label')).toBe('Wednesday 18 March, today, selected');
  expect(await today.innerText()).toBe('18');

  gateway.allow();
  await page.getByTestId('tab-office').click();
  await page.getByTestId('tab-calendar').click();
  await page.clock.runFor(1000);
  await expect.poll(() => today.getAttribute('aria-label')).toMatch(/ jobs, selected$/);
});

test('jobs nearby that somebody else has taken leave the list and its number', async () => {
  const { page, gateway } = await openApp();
  await page.getByTestId('tab-calendar').click();
  const nearby = page.getByRole('button', { name: /Nearby Jobs$/ });
  await nearby.first().waitFor();
  // The list itself is asked for again too late.
  await page.clock.runFor(2000);
  gateway.delay('NearbyUnbookedAppointments', 60_000);

  const isNearby = ({ appointment, completedAt }: (typeof gateway.store.jobs)[number]) =>
    !appointment.windowStart && !completedAt;
  gateway.store.jobs = gateway.store.jobs.filter((job) => !isNearby(job));
  await nearby.first().click();
  await expect.poll(() => page.getByRole('button', { expanded: true }).count()).toBe(0);
});

test('a booking whose time ran out while the phone was away is overdue', async () => {
  const { page, gateway } = await openApp();
  await page.getByTestId('tab-calendar').click();
  const { contactList, appointment } = findBookedJob(gateway, 'private', '2026-03-18');
  const card = jobCards(page, contactList[0].fullName);
  await card.getByText('Booked').waitFor();

  const turn = (visibilityState: DocumentVisibilityState) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibilityState);
  await turn('hidden');
  await page.clock.setSystemTime(Date.parse(appointment.windowEnd!) + 60_000);
  await turn('visible');
  await card.getByText('Uncompleted').waitFor();

  await turn('hidden');
  await page.clock.setSystemTime('2026-03-19T08:00:00');
  await turn('visible');
  await shows(page, 'Thu, 19 Mar 2026');
});
