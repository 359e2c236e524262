import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { inFront, useApp } from './app';
import { findBookedJob, jobCards, openJob, openNearbyJobs } from './jobs';

const openApp = useApp();

const countJobs = async (page: Page, date: string) =>
  Number((await inFront(page, `day-${date}`).getAttribute('aria-label'))?.match(/(\d+) job/)?.[1]);

test('a moved job leaves one day for another, also in a week that was seen before', async () => {
  const { page, gateway, press } = await openApp({ flags: { datePickerModal: true } });
  const job = findBookedJob(gateway, 'partner', '2026-03-18');
  const showDay = async (date: string) => {
    await page.getByRole('button', { name: 'Choose a date' }).click();
    await inFront(page, `day-${date}`).click();
    await page.getByTestId('select-date-screen').waitFor({ state: 'detached' });
    await expect.poll(() => countJobs(page, date)).toBeGreaterThan(0);
  };
  await page.getByTestId('tab-calendar').click();
  await showDay('2026-03-26');
  const there = await countJobs(page, '2026-03-26');
  await showDay('2026-03-18');
  const here = await countJobs(page, '2026-03-18');

  await jobCards(page, job.contactList[0].fullName).click();
  await inFront(page, 'reschedule-job-button').click();
  await page.getByRole('button', { name: 'Months' }).click();
  await inFront(page, 'day-2026-03-26').click();
  await page.getByRole('radio', { name: 'Afternoon' }).click();
  await press('Confirm booking');
  const question = page.getByRole('alertdialog', { name: 'Notify customer?' });
  await question.waitFor();
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'detached' });
  expect(job.appointment.windowStart).toMatch('2026-03-18');

  await press('Confirm booking');
  await question.getByRole('button', { name: 'Yes' }).click();
  await page.getByText('Job successfully booked').waitFor();
  expect(job.appointment.bookingCommsEnabled).toBe(true);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(() => countJobs(page, '2026-03-18')).toBe(here - 1);
  await showDay('2026-03-26');
  await expect.poll(() => countJobs(page, '2026-03-26')).toBe(there + 1);
});

test.each(['private', 'partner'] as const)(
  'a %s job is booked for a customer with only a landline',
  async (kind) => {
    const app = await openApp();
    const { page } = app;
    const job = findBookedJob(app.gateway, kind, '2026-03-20');
    const phoneNumberList = [{ id: 'home', label: 'landline', phoneNumber: '0113 496 0000' }];
    Object.assign(job.contactList[0], { emailAddress: null, phoneNumberList });

    await openJob(app, job);
    // Until the job is there the button waits for it.
    app.gateway.delay('JobCardDetails', 2000);
    await inFront(page, 'reschedule-job-button').click();
    await inFront(page, 'day-2026-03-19').click();
    await page.getByRole('radio', { name: 'Evening' }).click();
    await app.press('Confirm booking');
    if (kind === 'partner') await app.answer('OK', 'Confirm booking');
    await page.getByText('Job successfully booked').waitFor();
    expect(job.appointment).toMatchObject({
      windowStart: '2026-03-19T16:00:00.000Z',
      bookingCommsEnabled: false,
    });
  },
);

test('with the connection cut a booking can be confirmed again, and is sent only once', async () => {
  const { page, gateway, press } = await openApp();
  await openNearbyJobs(page);
  // The cover firm's: before its bookings the app always asks.
  await page.getByTestId('book-job-button').last().click();
  await inFront(page, 'day-2026-03-20').click();
  await page.getByRole('radio', { name: 'Evening' }).click();

  let isCut = false;
  await page.route('**/graphql', async (route) => {
    if (!isCut && route.request().postData()?.includes('ScheduleAppointment')) {
      isCut = true;
      await route.fetch();
    }
    return isCut ? route.abort() : route.continue();
  });
  const confirm = async () => {
    await press('Confirm booking');
    await page.getByRole('button', { name: /^(Yes|OK)$/ }).click();
  };
  await confirm();
  await page.getByText('Connection lost. Please confirm the booking again.').waitFor();

  await page.unroute('**/graphql');
  await confirm();
  await page.getByText('Job successfully booked').waitFor();
  const sent = gateway.received.operations.filter(({ name }) => name === 'ScheduleAppointment');
  expect(sent).toHaveLength(1);
});

test('a slot that has ended since it was chosen is not booked', async () => {
  const { page, gateway, press, answer } = await openApp({ timezoneId: 'Asia/Tokyo' });
  await openNearbyJobs(page);
  await page.getByTestId('book-job-button').last().click();
  await inFront(page, 'day-2026-03-18').click();
  await page.getByRole('radio', { name: 'Morning' }).click();
  await press('Confirm booking');
  await page.clock.setSystemTime('2026-03-18T12:01:00Z');
  await answer('Yes', 'Notify customer?');
  await page.getByText('This slot is over').waitFor();

  await page.getByRole('radio', { name: 'Evening' }).click();
  await page.clock.setSystemTime('2026-03-19T08:00:00Z');
  await press('Confirm booking');
  // Today's slots, and none chosen.
  await page.getByText('Thursday, 19 Mar 2026').waitFor();
  await page.getByText('Now select a slot to book this job').waitFor();
  const sent = gateway.received.operations.map(({ name }) => name);
  expect(sent).not.toContain('ScheduleAppointment');
});
