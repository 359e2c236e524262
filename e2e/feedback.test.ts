import { expect, test } from 'vitest';
import type { Gateway } from '../gateway';
import { inFront, pollEvents, useApp, type App } from './app';
import { findBookedJob, openJob } from './jobs';

const openApp = useApp();
const flags = { requestFeedback: true };

const findRequest = ({ store }: Gateway, topic: string) =>
  store.engineers[0].feedback.activity.find(({ key }) => key === topic);

async function book(app: App) {
  await inFront(app.page, 'day-2026-03-19').click();
  await app.page.getByRole('radio', { name: 'Evening' }).click();
  await app.press('Confirm booking');
}

test('after a booking the engineer is asked about it, until an answer has arrived', async () => {
  const app = await openApp({ flags });
  const { page, gateway, press } = app;
  gateway.refuse('ScheduleAppointment', { times: 1 });
  await openJob(app, findBookedJob(gateway, 'private', '2026-03-20'));
  await inFront(page, 'reschedule-job-button').click();
  await book(app);
  await page.getByText('Failed to save appointment').waitFor();
  expect(findRequest(gateway, 'jobs')).toBeUndefined();
  await press('Confirm booking');
  await expect.poll(() => findRequest(gateway, 'jobs')).toBeDefined();

  await page.getByTestId('tab-office').click();
  await page.getByTestId('private-jobs-button').click();
  const popUp = inFront(page, 'feedback-popup');
  await popUp.getByText('We see you recently booked a job').waitFor();
  const rate = (face: string) => page.getByRole('radio', { name: face, exact: true }).click();
  await rate('Great');
  await page.getByText("That's great!").waitFor();
  // Who leaves begins anew.
  await rate('Bad');
  await page.goBack();
  await rate('Great');
  await page.getByRole('radio', { name: 'It saves me time' }).click();
  await press('Leave a comment');
  await page.getByTestId('feedback-comment-input').fill('Done between two doors');

  gateway.refuse('updateFeedbackActivity', { times: 1 });
  await press('Submit');
  await page.getByText('Error giving feedback').waitFor();
  await press('Submit');
  await page.getByRole('heading', { name: 'Feedback', exact: true }).waitFor({ state: 'detached' });
  await popUp.waitFor({ state: 'detached' });
  expect(findRequest(gateway, 'jobs')).toMatchObject({ feedbackGiven: true });
  await pollEvents(app, 'Feedback given').toContainEqual(
    expect.objectContaining({
      feedback_type: 'popup',
      feedback_topic: 'jobs',
      rating: 3,
      follow_up_answer: 'It saves me time',
      comment: 'Done between two doors',
    }),
  );
});

test('the first email ends in a question, the next in "Success"; a form given up is asked about later', async () => {
  const { page, gateway, press, answer } = await openApp({ flags });
  await page.getByTestId('tab-office').click();
  await press('Quotes');
  await page.getByTestId('quote-card').first().click();
  const send = async (button: string) => {
    await inFront(page, 'quote-details-screen').getByRole('button', { name: button }).click();
    await press('Next');
    await press('Send as Email');
  };
  await send('Send');
  await page.getByText('Successfully sent!').waitFor();
  await press('OK');
  // Looked for from the start: it goes by itself.
  await Promise.all([page.getByText('Success', { exact: true }).waitFor(), send('Resend')]);
  await expect
    .poll(() => findRequest(gateway, 'multi-send-email'))
    .toMatchObject({ feedbackGiven: false });

  await page.getByTestId('add-new-button').click();
  await press('Quote');
  await page.getByRole('textbox', { name: 'Additional comments for customer' }).fill('Hm');
  await press('Back');
  await answer('Yes');
  await press('Back');
  const popUp = page.getByTestId('feedback-popup');
  await popUp.getByText("We see you've given Quotes a try").waitFor();
  // It lies over the list: it goes at once, whatever the connection.
  gateway.delay('updateFeedbackActivity', 60_000);
  await popUp.getByRole('button', { name: 'Close' }).click();
  await popUp.waitFor({ state: 'detached' });
});

test.each([
  ['private-invoices-button', 'invoices', "We see you've given Invoices a try"],
  ['private-records-button', 'records', "We see you've given Certificates a try"],
])('%s leads to the question about what was tried there', async (button, key, message) => {
  const { page, gateway } = await openApp({ flags, path: '/' });
  const asked = { requestFeedback: true, delay: false, completedAt: null, feedbackGiven: null };
  gateway.store.engineers[0].feedback.activity.push({ id: key, key, ...asked });
  await page.goto(gateway.loginLink());
  await page.getByTestId('tab-office').click();
  await page.getByTestId(button).click();
  const popUp = page.getByTestId('feedback-popup');
  await popUp.getByText(message).waitFor();
});

test('the suggestion on home stays after a look at it, and goes once it is dismissed', async () => {
  const { page, gateway, press } = await openApp({ flags });
  const suggestion = page.getByRole('button', { name: 'How do you like the app?', exact: true });
  await suggestion.click();
  await press('OK');
  await press('Dismiss "How do you like the app?"');
  await suggestion.waitFor({ state: 'detached' });
  expect(findRequest(gateway, 'new-app')).toMatchObject({ feedbackGiven: false });

  await page.reload();
  await page.getByText('Questions? Talk to us').waitFor();
  expect(await suggestion.count()).toBe(0);
});

test('the last skill is learnt by opening the menu, and celebrated', async () => {
  const { page, gateway, press } = await openApp({ flags: { showSkillsTrainerInSettings: true } });
  const skills = gateway.store.engineers[0].skills.flatMap((section) => section.skills);
  for (const skill of skills) skill.value = skill.name !== 'explore_the_menu';
  await page.reload();
  const reminder = page.getByTestId('home-screen').getByText('Level-up your Zervio skills');
  await reminder.click();
  await page.getByTestId('screen-skillstrainer').getByText('92%').waitFor();
  await press('OK');

  await press('Settings');
  await reminder.waitFor({ state: 'detached' });
  await page.getByRole('navigation').getByText('Level-up your Zervio skills').click();
  await page.getByTestId('confetti').waitFor();
});
