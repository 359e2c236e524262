import { expect, test } from 'vitest';
import { askAgain, holdAnswer, holdRequest, useApp, type App } from './app';
import { findBookedJob, jobCards } from './jobs';

const openApp = useApp();

/** Opens one of today's private jobs from the calendar, as the engineer would. */
async function openPrivateJob({ page, gateway }: App) {
  const job = findBookedJob(gateway, 'private', '2026-03-18');
  const card = jobCards(page, job.contactList[0].fullName);
  await page.getByTestId('tab-calendar').click();
  await card.click();
  return { job, card };
}

test('a job can be worked with before all of it has loaded', async () => {
  const app = await openApp();
  const { page, gateway, press } = app;
  gateway.refuse('JobInfo');
  const { job, card } = await openPrivateJob(app);
  await page.getByText(job.address!.line1!).last().waitFor();
  const retry = page.getByText('Failed to load the rest of the job, tap to try again');
  await retry.waitFor();

  // However often it is sent, its answer gets lost.
  gateway.drop('CompleteJob', 9);
  await press('Mark as Done');
  await page.getByText('Job successfully completed').waitFor();
  await askAgain(app, retry);
  await press('Create Quote');
  await press('Back');

  await press('Back');
  await card.getByText('Done').waitFor();
});

test('what is done with a job shows also while the job is being asked for again', async () => {
  const app = await openApp();
  const { page, press } = app;
  await openPrivateJob(app);
  // While it is still being asked for the first time, nobody asks again.
  await page.getByRole('button', { name: 'Create Quote' }).waitFor();
  // What has just been asked for isn't asked for again.
  await page.clock.runFor(2000);
  const isAsked = page.waitForRequest((asked) => Boolean(asked.postData()?.includes('"JobInfo"')));
  const release = await holdRequest(page, 'JobInfo');
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await isAsked;
  await press('Mark as Done');
  await page.getByText('Completed on').waitFor();
  release();
});

test('a job that takes long to be marked as done can be left meanwhile', async () => {
  const app = await openApp();
  const { page, press } = app;
  const { card } = await openPrivateJob(app);
  const release = await holdRequest(page, 'CompleteJob');
  await press('Mark as Done');
  await press('Back');
  await card.getByText('Booked').waitFor();
  release();
  await card.getByText('Done').waitFor();
});

test('a job is changed, done and deleted, and leads back to its day', async () => {
  const app = await openApp({ flags: { newJobDetailsScreen: true } });
  const { page, gateway, press, answer } = app;
  const { job, card } = await openPrivateJob(app);

  // Another device has given it to another customer since: that stays.
  const other = gateway.store.customers.find(
    ({ contact }) => contact.id !== job.contactList[0].id,
  )!;
  const { address } = other.customerAddresses[0];
  const moved = { contactList: [other.contact], address };
  await page.getByTestId('job-type-card').click();
  Object.assign(job, moved);
  await page.getByRole('radio', { name: 'Drainage' }).click();
  await page.getByTestId('job-type-card').getByText('Drainage').waitFor();
  expect(job).toMatchObject({ ...moved, type: { name: 'drainage_repair' } });
  // A clock that stands would stop the sheet on its way out.
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  // A double tap: the second one meets the button that has taken the first one's place.
  await page.clock.pauseAt('2026-03-18T09:00:00');
  await page.getByTestId('mark-job-as-done-button').click();
  const next = page.getByTestId('mark-job-as-uncompleted-button');
  await expect.poll(() => page.clock.runFor(50).then(() => next.count())).toBe(1);
  await next.click();
  await page.clock.resume();

  await press('Delete Job');
  await answer('Delete');
  await page.getByText('Job deleted').waitFor();
  await page.getByTestId('tab-calendar').waitFor();
  await expect.poll(() => card.count()).toBe(0);
  expect(gateway.store.jobs).not.toContain(job);
  expect(job.completedAt).toBeTruthy();
});

test('a slow deletion leaves the form alone that was opened meanwhile', async () => {
  const app = await openApp({ flags: { newJobDetailsScreen: true } });
  const { page, press, answer } = app;
  const { card } = await openPrivateJob(app);
  const release = await holdAnswer(page, 'DeleteJob');
  await press('Delete Job');
  await answer('Delete');

  await page.getByTestId('add-new-button').click();
  await press('Contact');
  const name = page.getByLabel('Contact Name', { exact: true });
  await name.fill('Ada Moss');
  release();
  await page.getByText('Job deleted').waitFor();
  expect(await name.inputValue()).toBe('Ada Moss');

  // The job's page has gone from below it.
  await press('Back');
  await answer('Yes');
  await page.getByTestId('tab-calendar').waitFor();
  await expect.poll(() => card.count()).toBe(0);
  await expect.poll(() => page.getByRole('heading', { name: 'Job Details' }).count()).toBe(0);
});
