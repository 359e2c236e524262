import type { Page } from 'playwright-core';
import type { Gateway } from '../gateway';
import type { App } from './app';

type Job = Gateway['store']['jobs'][number];

/** A job that is booked and not done yet: on that day, where one is given. */
export const findBookedJob = (
  { store }: Gateway,
  kind: 'private' | 'partner' | 'repair',
  day = '',
): Job =>
  store.jobs.find(({ partner, type, completedAt, appointment: { windowStart } }) => {
    if (completedAt || !windowStart?.startsWith(day)) return false;
    if (partner.slug === 'private') return kind === 'private';
    return kind === 'partner' || kind === type.group;
  })!;

/** The cards of jobs: all that the page holds, or one customer's. */
export const jobCards = (page: Page, customer = '') =>
  page
    .getByRole('button')
    .filter({ has: page.getByTestId('job-card-contact-name'), hasText: customer });

/** By a link, from wherever the engineer is. */
export async function openJob({ page, gateway }: App, { id }: Pick<Job, 'id'>) {
  await page.getByRole('tab').first().waitFor();
  await page.goto(`${gateway.url}/job/${id}`);
}

/** The form of a new invoice, for a private job that is done. */
export async function openNewInvoice(app: App) {
  const job = app.gateway.store.jobs.find(
    ({ partner, completedAt }) => partner.slug === 'private' && completedAt,
  )!;
  await openJob(app, job);
  await app.press('Create Invoice');
  return job;
}

/** Today in the calendar, with the jobs that are offered near the first window's. */
export async function openNearbyJobs(page: Page) {
  await page.getByTestId('tab-calendar').click();
  const nearby = page.getByText(/Nearby Jobs/);
  await nearby.first().click();
}

/** What an engineer does on the forms of both job sheets. */
export const fillIn = (page: Page) => ({
  choose: (question: string, answer: string) =>
    page
      .getByRole('radiogroup', { name: question, exact: true })
      .getByRole('radio', { name: answer, exact: true })
      .click(),
  type: (field: string, text: string) =>
    page.getByRole('textbox', { name: field, exact: true }).fill(text),
  /** Types a part of a name into a lookup and chooses what is found. */
  async find(lookupId: string, typed: string, choice: string) {
    const lookup = page.getByTestId(lookupId);
    await lookup.getByRole('searchbox').fill(typed);
    await lookup.getByRole('radio', { name: choice, exact: true }).click();
  },
});
