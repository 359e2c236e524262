import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { holdAnswer, useApp } from './app';

const openApp = useApp();

test('a new engineer signs in by mail, passes the first steps once, and leaves nothing behind', async () => {
  const { page, gateway, press, answer } = await openApp({ path: '/' });
  const emailField = page.getByLabel('Your email');
  const homeTab = page.getByTestId('tab-home');

  const release = await holdAnswer(page, 'requestLoginLink');
  await emailField.fill('nina@okaforplumbing.example');
  await press('Next');
  // What is typed now comes too late for this mail.
  await emailField.fill('nina@okafor.example');
  release();
  await page.getByText('nina@okaforplumbing.example').waitFor();
  await page.goto(`${gateway.url}/gateway`);
  gateway.drop('authenticateUser');
  await page.getByRole('link', { name: 'Open' }).click();

  await page.getByRole('checkbox', { name: 'I have read and agree to these terms' }).click();
  await press('Next');
  await page.getByText('Welcome to Zervio').waitFor();
  await press('Skip');
  await answer('OK');
  await homeTab.waitFor();

  await page.reload();
  await homeTab.waitFor();
  expect(gateway.store.sessions.heirs.size).toBe(1);

  gateway.endSessions();
  await page.reload();
  expect(await emailField.inputValue()).toBe('');
  await page.goto(gateway.loginLink('sam@hartleyheating.example'));
  await homeTab.waitFor();
  expect(await page.getByText('Nina').count()).toBe(0);
});

test('who has no first steps left starts on the tabs, and misses a new one at most once', async () => {
  const { page, gateway } = await openApp();
  const homeTab = page.getByTestId('tab-home');
  await homeTab.waitFor();
  await page.clock.runFor(3000);
  const passedBy = () => page.evaluate(() => localStorage.getItem('firstStepsPassedBy'));
  await expect.poll(passedBy).toBe(gateway.store.engineers[0].id);

  gateway.store.engineers[0].trainTracks.activity = [];
  await page.reload();
  await homeTab.waitFor();
  await page.reload();
  await page.getByRole('checkbox', { name: 'I have read and agree to these terms' }).waitFor();
});

test('an expired link is renewed, and an unknown address registers', async () => {
  const { page, gateway, press } = await openApp({ path: '/' });
  const type = (label: string, text: string) => page.getByLabel(label).fill(text);
  const mailedTo = () => gateway.store.mails.at(-1)?.to;

  await page.goto(gateway.loginLink('nina@okaforplumbing.example', -60));
  await press('Send email');
  await expect.poll(mailedTo).toEqual(['nina@okaforplumbing.example']);

  await press('Change email address');
  await type('Your email', 'kit@rowegas.example');
  await press('Next');
  await type('Your Full Name', 'Kit Rowe');
  await type('Your Company', 'Rowe Gas');
  await press('Next');
  await page.getByText('Please select your main trade').waitFor();
  await page.getByTestId('primary-trade-select').click();
  await page.getByRole('radio', { name: 'Gas Engineer' }).click();
  gateway.drop('registerTradesperson');
  await press('Next');
  await press('Back');
  await press('Next');
  await page.getByTestId('email-sent-confirmation').waitFor();
  expect(mailedTo()).toEqual(['kit@rowegas.example']);
});

test('two users, each in a tab of their own, stay who they are', async () => {
  const { page, gateway } = await openApp();
  const [sam, , robin] = gateway.store.engineers;
  robin.trainTracks.activity = [...sam.trainTracks.activity];
  const greets = (tab: Page, { fullName }: typeof sam) =>
    tab.getByRole('heading', { name: fullName.split(' ')[0] }).waitFor();
  await greets(page, sam);
  const other = await page.context().newPage();
  await other.goto(gateway.loginLink(robin.emailAddress));
  await greets(other, robin);

  await page.reload();
  await greets(page, sam);
  await other.reload();
  await greets(other, robin);
});

test('started on a dead connection without an access token, the app opens once that is better', async () => {
  const { page } = await openApp();
  const homeTab = page.getByTestId('tab-home');
  await homeTab.waitFor();

  await page.evaluate(() => sessionStorage.removeItem('ACCESS_TOKEN_KEY'));
  await page.route('**/graphql', (route) => route.abort());
  await page.reload();
  // Whatever asks at the start has given up by now.
  await page.clock.runFor(10_000);
  expect(await homeTab.count()).toBe(0);

  await page.unrouteAll();
  await page.clock.runFor(5000);
  await homeTab.waitFor();
});

test('a lost answer to a token refresh goes unnoticed, and a session that has ended says so', async () => {
  const { page, gateway, press } = await openApp();
  await page.getByTestId('new-notifications-dot').first().waitFor();
  gateway.expireAccessTokens();
  gateway.drop('RefreshAuthTokens');
  await page.getByTestId('add-new-button').click();
  await press('Job');
  await page.getByTestId('contact-item').first().waitFor();

  gateway.endSessions();
  // The regular look for notifications hears of it.
  await page.clock.fastForward(30_000);
  const toast = page.getByTestId('toast-message');
  await toast.getByText('Your session has ended. Please sign in again.').waitFor();
  await page.getByTestId('login-screen').waitFor();
  expect(await toast.filter({ hasNotText: 'Your session has ended' }).count()).toBe(0);
});

test('a question that is open when the session ends goes with it', async () => {
  const { page, gateway, press } = await openApp();
  await page.getByTestId('new-notifications-dot').first().waitFor();
  await page.getByTestId('add-new-button').click();
  await press('Contact');
  await page.getByLabel('Contact Name', { exact: true }).fill('Ivy Moss');
  await press('Back');
  const question = page.getByRole('alertdialog');
  await question.waitFor();

  gateway.endSessions();
  await page.clock.fastForward(30_000);
  await page.getByTestId('login-screen').waitFor();
  await question.waitFor({ state: 'detached' });
});

test('new terms interrupt the work, which then goes on', async () => {
  const flags = { enableNotificationsScreenAndTabInApp: true };
  const { page, gateway } = await openApp({ flags });
  await page.getByTestId('new-notifications-dot').first().waitFor();
  await page.getByTestId('add-new-button').click();
  gateway.publishTerms();
  // The regular look for notifications opens the terms below the sheet; the form then opens over them.
  await page.clock.fastForward(30_000);
  await page.getByTestId('screen-terms-and-conditions').waitFor({ state: 'attached' });
  await page.getByRole('button', { name: 'Job', exact: true }).click();

  await page.getByRole('checkbox', { name: 'I have read and agree to these terms' }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByTestId('contact-item').first().waitFor();
});

test('new terms over a form close neither too much nor too little', async () => {
  const flags = { enableNotificationsScreenAndTabInApp: true };
  const { page, gateway, press, answer } = await openApp({ flags });
  await page.getByTestId('new-notifications-dot').first().waitFor();
  const openForm = async () => {
    await page.getByTestId('add-new-button').click();
    await press('Contact');
    await page.getByLabel('Contact Name', { exact: true }).fill('Ada Moss');
  };
  const accept = async () => {
    await page.getByRole('checkbox', { name: 'I have read and agree to these terms' }).click();
    await press('Next');
  };

  await openForm();
  await press('Back');
  gateway.publishTerms();
  await page.clock.fastForward(30_000);
  await page.getByTestId('screen-terms-and-conditions').waitFor();
  await answer('Yes');
  await accept();

  await openForm();
  const release = await holdAnswer(page, 'CreateCustomer');
  await press('Save');
  const isStored = () =>
    gateway.store.customers.some(({ contact }) => contact.fullName === 'Ada Moss');
  await expect.poll(isStored).toBe(true);
  gateway.publishTerms();
  // Taken up again, the phone asks for what is below the form.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await page.getByTestId('screen-terms-and-conditions').waitFor();
  release();
  await page.getByText('Contact created').waitFor();
  await accept();
  await page.getByRole('heading', { name: 'Ada Moss' }).waitFor();
});

test('new terms lie over an open sheet, which stays as it is', async () => {
  const flags = { enableNotificationsScreenAndTabInApp: true };
  const { page, gateway, press } = await openApp({ flags });
  await page.getByTestId('new-notifications-dot').first().waitFor();
  await page.getByTestId('add-new-button').click();
  await press('Contact');
  await page.getByTestId('autocomplete-address-input-field').click();
  const search = page.getByTestId('address-lookup-modal-input');
  await search.fill('canal');
  gateway.publishTerms();
  await page.clock.fastForward(30_000);

  const terms = page.getByRole('dialog').getByTestId('screen-terms-and-conditions');
  await terms.waitFor();
  await page.keyboard.press('Escape');
  await terms.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('dialog').getByText('You must accept terms to continue').waitFor();
  await terms.getByRole('checkbox', { name: 'I have read and agree to these terms' }).click();
  await terms.getByRole('button', { name: 'Next' }).click();
  await terms.waitFor({ state: 'detached' });
  expect(await search.inputValue()).toBe('canal');
});
