import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { askAgain, inFront, useApp, type App } from './app';
import { jobCards } from './jobs';

const openApp = useApp();

const cards = (page: Page) => jobCards(page).filter({ visible: true });
const chip = (page: Page, name: RegExp) =>
  page.getByRole('tab', { name }).filter({ visible: true });

async function openPartnerJobs({ page }: App) {
  await page.getByTestId('tab-office').click();
  await page.getByTestId('bwc-jobs-button').click();
  await cards(page).first().waitFor();
  // The list asks once more a moment after it opened.
  await page.clock.runFor(1000);
}

/** Scrolls on until the text is in view. */
async function scrollTo(page: Page, text: string) {
  await page.mouse.move(200, 500);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 600);
      return inFront(page, 'partner-jobs-screen').getByText(text).isVisible();
    })
    .toBe(true);
}

test('a page that is refused can be asked for again', async () => {
  const app = await openApp({ volume: { jobs: 200 } });
  const { page, gateway } = app;
  await openPartnerJobs(app);

  gateway.refuse('PaginatedJobs');
  await scrollTo(page, 'Failed to load more');
  await askAgain(app, page.getByText('Failed to load more'));
  await expect.poll(() => page.getByText('Failed to load more').count()).toBe(0);

  gateway.refuse('PaginatedJobs');
  await chip(page, /Done/).click();
  const retry = page.getByRole('button', { name: 'Failed to load jobs' });
  await retry.waitFor();
  expect(await page.getByText('There are no jobs to display').count()).toBe(0);
  await askAgain(app, retry);
  await cards(page).first().waitFor();
});

test('a list that has grown at its head meanwhile is loaded to its end, and then rests', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  await openPartnerJobs(app);
  await chip(page, /^Done/).click();
  const done = gateway.store.jobs
    .filter(({ partner, completedAt }) => partner.slug === 'brightwell' && completedAt)
    .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt));
  await page.getByText(done[0].referenceId).filter({ visible: true }).last().waitFor();
  gateway.store.jobs.push({ ...done[0], id: 'job-new' });

  let asked = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('PaginatedJobs')) asked++;
  });
  await scrollTo(page, done.at(-1)!.referenceId);
  const countRequests = async () => {
    const before = asked;
    await page.waitForTimeout(1500);
    return asked - before;
  };
  await expect.poll(countRequests).toBe(0);
});

test('a job opens and closes in its place of the list, and a declined one leaves it', async () => {
  const app = await openApp();
  const { page, gateway, answer } = app;
  await openPartnerJobs(app);
  const unbooked = gateway.store.jobs.filter(
    ({ partner, appointment, completedAt }) =>
      partner.slug === 'brightwell' && !appointment.windowStart && !completedAt,
  );
  await chip(page, new RegExp(`Unbooked ${unbooked.length}`)).waitFor();

  const last = unbooked.find(({ type }) => type.group === 'service')!;
  const reference = page.getByText(last.referenceId).filter({ visible: true }).last();
  await scrollTo(page, last.referenceId);
  await reference.scrollIntoViewIfNeeded();
  const place = (await reference.boundingBox())!.y;
  await reference.click();
  await page.getByRole('heading', { name: 'Job Details' }).waitFor();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await reference.waitFor();
  await page.clock.runFor(2000);
  expect((await reference.boundingBox())!.y).toBe(place);

  const decline = '*[@data-testid="decline-job-button"]';
  await reference.locator(`xpath=ancestor::*[.//${decline}][1]//${decline}`).click();
  await answer('OK');
  await chip(page, new RegExp(`Unbooked ${unbooked.length - 1}`)).waitFor();
  await expect.poll(() => reference.count()).toBe(0);
});

test('a job is picked for a certificate, which keeps what was filled in', async () => {
  const { page, gateway, press } = await openApp({ flags: { linkJobToFile: true } });
  const job = gateway.store.jobs.find(({ partner }) => partner.slug === 'private')!;
  const { fullName } = job.contactList[0];
  await page.getByTestId('add-new-button').click();
  await press('Certificate');
  await page.getByTestId('landlord gas safety-selection').click();
  const work = page.getByTestId('details-of-work-done');
  await work.fill('New injectors');

  await inFront(page, 'linked-job-input').click();
  await chip(page, /^All/)
    .and(page.getByRole('tab', { selected: true }))
    .waitFor();
  await inFront(page, 'search-input').fill(job.referenceId);
  await page.clock.runFor(500);
  await expect.poll(() => cards(page).count()).toBe(1);
  expect(await inFront(page, 'book-job-button').count()).toBe(0);
  await cards(page).click();

  await inFront(page, 'linked-job-input').getByText(fullName).waitFor();
  expect(await work.inputValue()).toBe('New injectors');
});

test('a link from outside opens the plain list, whatever it wants a tap to do', async () => {
  const { page, gateway } = await openApp();
  const invoice = gateway.store.invoices.find(({ job, paidAt }) => job && paidAt)!;
  const { job } = invoice;
  await page.getByTestId('tab-home').waitFor();
  const mode = { name: 'link-job-to-invoice', params: { invoiceId: invoice.id } };
  const link = `/jobs/source-private?mode=${encodeURIComponent(JSON.stringify(mode))}`;
  await page.goto(gateway.url + link);
  await cards(page).first().click();
  await page.getByRole('heading', { name: 'Job Details' }).waitFor();
  expect(invoice.job).toBe(job);
});

test('a reload shows the list in its tab, also one that a form has opened', async () => {
  const { page, press } = await openApp();
  await page.getByTestId('add-new-button').click();
  await press('Invoice');
  await inFront(page, 'linked-job-input').click();
  await cards(page).first().waitFor();
  await page.reload();
  await cards(page).first().waitFor();
  await press('Back');
  await page.getByTestId('private-jobs-button').waitFor();
});
