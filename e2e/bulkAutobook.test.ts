import { expect, test } from 'vitest';
import type { Gateway } from '../gateway';
import { holdAnswer, inFront, useApp, type App } from './app';

const openApp = useApp();

/** Of the jobs that Autobook can take. */
const ticks = ({ page }: App) =>
  page.getByRole('checkbox', { disabled: false }).filter({ visible: true });
const tick = async (app: App, ...rows: number[]) => {
  for (const row of rows) await ticks(app).nth(row).click();
};
const openAutobook = async ({ page }: App) => {
  await page.getByTestId('tab-office').click();
  await inFront(page, 'save-time-touchable').click();
};
const countSent = ({ received }: Gateway, operation: string) =>
  received.operations.filter(({ name }) => name === operation).length;

/** Closes the engineer's weeks but for one morning, which takes that many more jobs. */
function leaveRoomFor(jobs: number, { store }: Gateway) {
  const taken = store.jobs.filter(({ appointment: { windowStart, setForAutobookingAt } }) =>
    windowStart ? windowStart > '2026-03-18T08:30' : setForAutobookingAt,
  );
  const friday = store.weeklySlots.find(({ weekday }) => weekday === 'FRIDAY')!;
  for (const slot of store.weeklySlots) slot.isAvailable = false;
  store.datedSlots = [
    {
      id: `2026-03-20-${friday.id}`,
      type: 'override',
      isAvailable: true,
      maxJobsPerSlot: taken.length + jobs,
      dateTimeWindow: {
        startDateTime: '2026-03-20T08:00:00.000Z',
        endDateTime: '2026-03-20T12:00:00.000Z',
      },
    },
  ];
}

test('many jobs are declined once and leave the list, although the answer got lost', async () => {
  const app = await openApp({ flags: { autobookRecentlyUsed2: true } });
  const { page, gateway, press } = app;
  await openAutobook(app);
  const title = page.getByRole('heading', { name: /Selected$/ });
  await tick(app, 0, 1);
  const listed = Number((await title.innerText()).match(/2 of (\d+)/)![1]);

  const jobs = gateway.store.jobs.length;
  gateway.drop('DeclineJobs');
  await page.getByRole('button', { name: 'Decline', exact: true }).dblclick();
  await page.getByText('Jobs declined successfully').waitFor();
  await title.waitFor({ state: 'detached' });
  expect(gateway.store.jobs).toHaveLength(jobs - 2);
  expect(countSent(gateway, 'DeclineJobs')).toBe(1);

  // What is known of the list is right before the gateway says so.
  gateway.delay('Appointments', 60_000);
  await openAutobook(app);
  await press('Select All');
  await expect.poll(() => title.innerText()).toBe(`${listed - 2} of ${listed - 2} Selected`);
});

test('the engineer hears how many jobs Autobook had room for, and finds the others again', async () => {
  const app = await openApp({ flags: { autobookRecentlyUsed2: true } });
  const { page, gateway, press, answer } = app;
  await openAutobook(app);
  await tick(app, 0, 1, 2);
  leaveRoomFor(2, gateway);
  gateway.drop('SetAppointmentsForAutobooking');
  await press('Send to Autobook');
  await page.getByText(/^2 appointments out of the 3 selected were set/).waitFor();
  await answer('OK', 'Autobooked Jobs');
  expect(countSent(gateway, 'SetAppointmentsForAutobooking')).toBe(1);

  await openAutobook(app);
  await tick(app, 0);
  await press('Send to Autobook');
  const noRoom = 'Increase your availability to set more jobs for autobooking.';
  await page
    .getByText(`0 appointments out of the 1 selected were set for autobooking. ${noRoom}`)
    .and(page.getByText(/autobooking\.$/))
    .waitFor();
  await answer('OK', 'Autobooked Jobs');

  // Some of these customers have neither an email address nor a mobile number.
  await openAutobook(app);
  await press('Select All');
  await press('Send to Autobook');
  await page.getByText(`${noRoom} Jobs without a valid email address`).waitFor();
  await answer('OK', 'Autobooked Jobs');

  leaveRoomFor(50, gateway);
  await openAutobook(app);
  await press('Select All');
  await press('Send to Autobook');
  await page.getByText('set for autobooking. Jobs without a valid email address').waitFor();
});

test("the set-up's own steps decline and send, and let go before the finished tracks are known", async () => {
  const app = await openApp({ flags: { autobookRecentlyUsed2: false } });
  const { page, gateway, press, answer } = app;
  await page.getByTestId('tab-office').click();
  // The start's own look at the tracks is over: what is sent along with a delayed query waits, too.
  await page.clock.runFor(4000);
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('firstStepsPassedBy')))
    .toBeTruthy();
  gateway.delay('CompletedTrainTracks', 60_000);
  await inFront(page, 'save-time-touchable').click();
  await press('Set Up Autobook');

  await tick(app, 0, 1);
  await press('Decline');
  await answer('Cancel', 'Decline');
  await page.getByText('0 selected').waitFor();
  await tick(app, 0);
  await press('Decline');
  await answer('OK', 'Decline');
  await page.getByText('Jobs successfully declined').waitFor();

  const next = page.getByRole('button', { name: 'Next', exact: true }).filter({ visible: true });
  for (const step of ['drive-time-limit', 'recurring-availability', 'exceptional-availability']) {
    await page.getByTestId(`autobook-${step}-screen`).waitFor();
    await next.last().click();
  }
  // All whom Autobook can reach are ticked.
  await ticks(app).first().waitFor();
  expect(
    await ticks(app)
      .and(page.getByRole('checkbox', { checked: false }))
      .count(),
  ).toBe(0);
  await press('Autobook');
  await answer('OK', 'We’ll get them booked!');
  await page.getByTestId('tab-home').waitFor();
});

test('who goes back while jobs are being declined is not led on', async () => {
  const app = await openApp({ flags: { autobookRecentlyUsed2: false } });
  const { page, press, answer } = app;
  await openAutobook(app);
  await press('Set Up Autobook');
  await tick(app, 0);
  const release = await holdAnswer(page, 'DeclineJobs');
  await press('Decline');
  await answer('OK', 'Decline');
  await page.goBack();
  release();
  await page.getByText('Jobs successfully declined').waitFor();
  await page.waitForTimeout(300);
  expect(await page.getByTestId('autobook-drive-time-limit-screen').count()).toBe(0);
});
