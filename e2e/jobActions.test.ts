import { expect, test } from 'vitest';
import { holdAnswer, holdRequest, useApp } from './app';
import { findBookedJob, jobCards, openJob, openNearbyJobs } from './jobs';

const openApp = useApp();

test('a declined job leaves the day, although the answer got lost', async () => {
  const { page, gateway, answer } = await openApp();
  await openNearbyJobs(page);

  const decline = page.getByTestId('decline-job-button');
  await decline.first().waitFor();
  const offered = await decline.count();
  const jobs = [...gateway.store.jobs];

  gateway.drop('DeclineJob');
  const release = await holdRequest(page, 'NearbyUnbookedAppointments');
  await decline.first().click();
  await answer('OK');
  await page.getByText('Job successfully declined').waitFor();
  const declined = jobs.filter((job) => !gateway.store.jobs.includes(job));
  expect(declined).toHaveLength(1);
  // It doesn't wait for the lists.
  const card = jobCards(page, declined[0].contactList[0].fullName);
  await card.waitFor({ state: 'detached' });
  release();
  // Another one from nearby takes its place.
  await expect.poll(() => decline.count()).toBe(offered);
});

test('a start time that could not be saved is kept, and saved by the next press', async () => {
  const { page, gateway } = await openApp({ flags: { newJobDetailsScreen: true } });
  const job = findBookedJob(gateway, 'private', '2026-03-18');
  const card = jobCards(page, job.contactList[0].fullName);
  await page.getByTestId('tab-calendar').click();
  await card.click();

  gateway.refuse('UpdateJobDurationAndStartTime');
  await page.getByRole('button', { name: 'Set Start time' }).click();
  // Another device sets what this sheet doesn't show.
  job.duration = 225;
  await page.getByLabel('Hour').selectOption('9');
  const save = page.getByRole('button', { name: 'Use these times' });
  await save.click();
  await page.getByText('Could not update the job duration and start time').waitFor();

  gateway.allow();
  await save.click();
  await page.getByText('Job successfully updated').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await card.getByText(/09:\d\d/).waitFor();
  expect(job.duration).toBe(225);
});

test('a sheet that was closed while it saved stays open when it was opened again', async () => {
  const { page, press } = await openApp({ flags: { newJobDetailsScreen: true } });
  await page.getByTestId('tab-calendar').click();
  const cards = jobCards(page);
  await cards.filter({ hasText: 'PRIVATE' }).first().click();

  const release = await holdAnswer(page, 'UpdateJobDurationAndStartTime');
  const save = page.getByRole('button', { name: 'Use these times' });
  await press('Set Start time');
  await save.click();
  await press('Close');
  await save.waitFor({ state: 'detached' });
  await press('Set Start time');
  release();
  await page.getByText('Job successfully updated').waitFor();
  await page.clock.runFor(1000);
  expect(await save.count()).toBe(1);
});

test('autobooking needs free slots; with them one request is enough, also when its answer got lost', async () => {
  const app = await openApp();
  const { page, gateway, answer } = app;
  const { jobs, weeklySlots } = gateway.store;
  const job = jobs.find(
    ({ partner, type, contactList, appointment: { windowStart, setForAutobookingAt } }) =>
      partner.slug === 'brightwell' &&
      type.group === 'service' &&
      contactList[0].emailAddress &&
      !windowStart &&
      !setForAutobookingAt,
  )!;
  await openJob(app, job);
  const autobook = page.getByTestId('autobook-job-button');

  const open = weeklySlots.splice(0);
  await autobook.click();
  await answer('Ignore', 'Not Enough Slots Available');
  await answer('OK', 'Autobooked Jobs');

  weeklySlots.push(...open);
  gateway.received.operations.length = 0;
  gateway.drop('SetAppointmentsForAutobooking');
  await autobook.click();
  await page.getByText("We'll get this job booked for you!").waitFor();
  await autobook.waitFor({ state: 'detached' });
  await page.getByText('Sent to autobook').waitFor();
  const sent = gateway.received.operations.filter(({ name }) => name.startsWith('SetAppointments'));
  expect(sent).toHaveLength(1);
});
