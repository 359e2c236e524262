import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { askAgain, inFront, useApp, type App } from './app';

const openApp = useApp();

const home = (page: Page) => page.getByTestId('home-screen');
const today = (page: Page) => home(page).getByRole('button', { name: /Jobs Booked/ });

const bookedOn = ({ gateway }: App, day: string) =>
  gateway.store.jobs.filter(({ appointment: { windowStart } }) => windowStart?.startsWith(day));

/** "6 Jobs Booked, Morning 2, Afternoon 3, Evening 1" */
function describeDay(app: App, day: string) {
  const starts = bookedOn(app, day).map(({ appointment }) =>
    new Date(appointment.windowStart!).getHours(),
  );
  const from = (start: number, end: number) =>
    starts.filter((hour) => hour >= start && hour < end).length;
  const windows = `Morning ${from(0, 12)}, Afternoon ${from(12, 16)}, Evening ${from(16, 24)}`;
  return `${starts.length} Jobs Booked, ${windows}`;
}

test.each(['2026-03-18', '2026-07-15'])(
  'on %s it counts what the calendar shows, and leads there',
  async (day) => {
    const app = await openApp({ day: `${day}T08:30:00` });
    const { page } = app;
    await home(page).getByText('Good Morning, Sam').waitFor();
    await expect.poll(() => today(page).getAttribute('aria-label')).toBe(describeDay(app, day));

    // Whatever day the calendar was left on.
    await page.getByTestId('tab-calendar').click();
    await inFront(page, `day-${day.slice(0, 8)}17`).click();
    await page.getByTestId('tab-home').click();
    await today(page).click();
    await inFront(page, `day-${day}`)
      .and(page.getByLabel(/, selected$/))
      .waitFor();
  },
);

test('each tile leads to what it counts', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  const { privatePartnerId: own, bwcPartnerId: firm } = findPartners(app);
  const opens = async (tile: ReturnType<Page['getByText']>, path: string) => {
    await tile.click();
    await page.waitForURL(`${gateway.url}${path}`);
    await page.getByTestId('tab-home').click();
    await today(page).waitFor();
  };

  await opens(home(page).getByText('Private Invoices'), `/PrivateInvoices?partnerId=${own}`);
  await opens(home(page).getByText('Private Certificates'), '/Records');
  await opens(home(page).getByText(/Unbooked Callouts/), `/BWCPartnerJobs?partnerId=${firm}`);
  const unanswered = home(page).getByText(/no Autobook response/);
  await opens(unanswered, `/AutobookNoResponse?partnerId=${firm}`);
  await opens(page.getByTestId('income-BWC'), `/BWCPartnerInvoices?partnerId=${firm}`);
  const overdue = `/PrivateInvoices?partnerId=${own}&filter=Overdue`;
  await opens(home(page).getByText(/Overdue Invoice/), overdue);
});

function findPartners({ gateway }: App) {
  const idOf = (slug: string) =>
    gateway.store.jobs.find(({ partner }) => partner.slug === slug)!.partner.partnerId;
  return { privatePartnerId: idOf('private'), bwcPartnerId: idOf('brightwell') };
}

test('what fails to load is not told as nothing, and can be asked for again', async () => {
  const app = await openApp({ path: '/' });
  const { page, gateway } = app;
  for (const query of ['CalendarWithJob', 'GetInvoiceIncome', 'PaginatedJobs'])
    gateway.refuse(query);
  await page.goto(gateway.loginLink());
  const retry = page.getByRole('button', { name: 'Failed to load your work' });
  await retry.waitFor();
  await page.getByRole('button', { name: 'Failed to load your income' }).waitFor();
  expect(await page.getByText(/no jobs booked|No invoices/).count()).toBe(0);

  await askAgain(app, retry);
  await expect
    .poll(() => today(page).getAttribute('aria-label'))
    .toBe(describeDay(app, '2026-03-18'));
  await home(page)
    .getByText(/no Autobook response/)
    .waitFor();
  await home(page)
    .getByText(/Overdue Invoice/)
    .waitFor();

  // Once known, a number outlasts the connection.
  gateway.refuse('CalendarWithJob');
  await page.getByTestId('tab-calendar').click();
  await page.getByTestId('tab-home').click();
  await page.clock.runFor(2000);
  expect(await today(page).getAttribute('aria-label')).toBe(describeDay(app, '2026-03-18'));
  expect(await retry.count()).toBe(0);
});

test('a phone that is taken up the next morning shows the new day', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  await today(page).waitFor();
  gateway.store.jobs = gateway.store.jobs.filter(
    (job) => !bookedOn(app, '2026-03-19').includes(job),
  );

  await page.clock.setSystemTime('2026-03-19T08:00:00');
  gateway.setDay('2026-03-19T08:00:00');
  await page.getByTestId('tab-calendar').click();
  await page.getByTestId('tab-home').click();
  await home(page).getByText('Thursday, 19 Mar').waitFor();
  await home(page).getByText('You have no jobs booked today.').waitFor();
  await press('Book more jobs');
  await page.getByTestId('add-new-job-screen').waitFor();
});

test('what stands at the top is there before the gateway answers: nothing moves under a thumb', async () => {
  const { page, gateway } = await openApp();
  const skills = page.getByRole('button', { name: /Level-up your Zervio skills/ });
  await skills.waitFor();
  await expect
    .poll(() => page.evaluate(() => Object.keys(localStorage).join()))
    .toContain('skillsProgress');
  gateway.delay('SkillsTrainer', 60_000);
  await page.reload();
  await skills.waitFor();
});

test('two quick taps dismiss one suggestion', async () => {
  const { page } = await openApp();
  const crosses = page.getByRole('button', { name: /^Dismiss/ });
  const next = await crosses.nth(1).getAttribute('aria-label');
  await page.clock.setFixedTime('2026-03-18T08:31:00');
  const tap = () => crosses.first().evaluate((cross: HTMLElement) => cross.click());
  await tap();
  await tap();
  expect(await crosses.first().getAttribute('aria-label')).toBe(next);
});

test('who has joined private jobs is told so, also when the answer got lost', async () => {
  const { page, gateway, press } = await openApp({
    flags: { allowRegisterPrivateJobsInterestForPrivateJobsUsers: true },
  });
  await page.getByTestId('tab-office').click();
  gateway.drop('PrivateJobsInterestOptIn');
  await press('Join Private Jobs for free!');
  await page.getByText('You are a Private Jobs user').waitFor();
});

test('sent invoices open as soon as it is known whose they are', async () => {
  const { page, gateway } = await openApp();
  await today(page).waitFor();
  gateway.delay('PartnerSettings', 3000);
  await page.reload();
  await home(page)
    .getByText(/Invoices\s+Sent/)
    .waitFor();
  await home(page)
    .getByRole('button', { name: /Invoices\s+Sent/ })
    .click();
  await page.getByRole('heading', { name: 'Private Invoices' }).first().waitFor();
});
