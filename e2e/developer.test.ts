import { expect, test } from 'vitest';
import { holdRequest, inFront, useApp, type App } from './app';

const openApp = useApp();

const menu = ({ page }: App) => page.getByRole('navigation', { name: 'Settings' });
async function openTool(app: App, name: string) {
  await app.page.getByRole('button', { name: 'Settings' }).click();
  await menu(app).getByText(name, { exact: true }).click();
}
const getName = async (app: App) => {
  await app.page.getByRole('button', { name: 'Settings' }).click();
  const name = await menu(app).getByTestId('tradesperson-name').innerText();
  await app.page.goBack();
  return name;
};

/** Signs in a staff member who has the first steps behind them. */
async function openAsStaff() {
  const app = await openApp({ path: '/', flags: { devTools: true } });
  const { page, gateway } = app;
  const [sam, nina, robin] = gateway.store.engineers;
  robin.trainTracks.activity = [...sam.trainTracks.activity];
  await page.getByLabel('Your email').waitFor();
  await page.goto(gateway.loginLink(robin.emailAddress));
  await page.getByTestId('tab-office').click();
  return { app, nina };
}

async function actAs(app: App, emailAddress: string) {
  await openTool(app, 'Impersonate Tradesperson');
  await signInAs(app, emailAddress);
}

async function signInAs({ page }: App, emailAddress: string) {
  await page.getByTestId('Email address-input').fill(emailAddress);
  await page.getByRole('button', { name: 'Login' }).dblclick();
  await page.getByText(`Logged in as ${emailAddress}`).waitFor();
}

test('staff act as an engineer, take no first step for them, and come back after a restart', async () => {
  const { app, nina } = await openAsStaff();
  const { page, press } = app;
  const getHeaderColor = () =>
    inFront(page, 'header').evaluate((header) => getComputedStyle(header).backgroundColor);
  const own = await getHeaderColor();

  await actAs(app, nina.emailAddress);
  await press('Back to settings');
  await page.goBack();
  await page.getByRole('heading', { name: 'Office' }).waitFor();
  expect(await getHeaderColor()).not.toBe(own);

  await page.reload();
  await page.getByTestId('tab-home').waitFor();
  expect(await getName(app)).toBe(nina.fullName);
  expect(nina.trainTracks.activity).toEqual([]);

  await openTool(app, 'Impersonate Tradesperson');
  await press('Restore original access');
  await page.getByTestId('tab-home').waitFor();
  expect(await getName(app)).toBe('Robin Ward');
});

test("what staff were saving when the connection hung doesn't reach the engineer they then act as", async () => {
  const { app, nina } = await openAsStaff();
  const { page, gateway, press } = app;
  await openTool(app, 'Business Info');
  await page.getByText('Payment Details').click();
  const accountNumber = page.getByLabel('Bank Account Number', { exact: true });
  await accountNumber.fill('12345678');
  gateway.refuse('SetProfile', { status: 0, times: 1 });
  const release = await holdRequest(page, 'SetProfile', 1);
  await press('Save');
  await press('Cancel');
  await press('Back');

  await menu(app).getByText('Impersonate Tradesperson').click();
  await signInAs(app, nina.emailAddress);
  const isLost = page.waitForEvent('requestfailed', (asked) =>
    Boolean(asked.postData()?.includes('"SetProfile"')),
  );
  release();
  await isLost;
  gateway.allow();
  // By now it would have been sent again.
  await page.clock.runFor(5000);
  await press('Back to settings');
  await menu(app).getByText('Business Info').click();
  await page.getByText('Payment Details').click();
  expect(await accountNumber.inputValue()).toBe('');
  expect(nina.bankAccountNumber).toBeNull();
});

test('staff whose own session has got lost can log out instead', async () => {
  const { app, nina } = await openAsStaff();
  const { page, press, answer } = app;
  await actAs(app, nina.emailAddress);
  await page.evaluate(() => {
    for (const key of Object.keys(sessionStorage))
      if (key.includes('IMPERSONATION')) sessionStorage.removeItem(key);
  });
  await press('Restore original access');
  await answer('Log out', 'Could not restore your access');
  await page.getByLabel('Your email').waitFor();
});

test("what an engineer hasn't saved outlives staff who act as them and log out", async () => {
  const app = await openApp({ flags: { devTools: true } });
  const { page, gateway, press } = app;
  const [sam, , robin] = gateway.store.engineers;
  robin.trainTracks.activity = [...sam.trainTracks.activity];
  const name = page.getByLabel('Contact Name', { exact: true });
  const openForm = async () => {
    await page.getByTestId('add-new-button').click();
    await press('Contact');
    await name.waitFor();
  };
  await openForm();
  await name.fill('Ivy Moss');
  gateway.endSessions();
  await page.clock.fastForward(300_000);
  await page.getByLabel('Your email').waitFor();

  await page.goto(gateway.loginLink(robin.emailAddress));
  await page.getByTestId('tab-office').click();
  await actAs(app, sam.emailAddress);
  await page.goto(gateway.url);
  await openForm();
  expect(await page.getByText('Unfinished').count()).toBe(0);
  await press('Back');
  await press('Settings');
  await press('Logout');
  await page.getByLabel('Your email').waitFor();

  await page.goto(gateway.loginLink());
  await openForm();
  await press('Continue');
  await expect.poll(() => name.inputValue()).toBe('Ivy Moss');
});

test('a deleted first step comes again at the next start', async () => {
  const app = await openApp({ flags: { devTools: true } });
  const { page, gateway } = app;
  await page.getByTestId('tab-office').click();
  await page.clock.runFor(4000);
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('firstStepsPassedBy')))
    .toBeTruthy();

  await openTool(app, 'Train Tracks');
  const done = gateway.store.engineers[0].trainTracks.activity;
  const terms = done.find(({ key }) => key.startsWith('terms'))!;
  const row = page.getByText(terms.key, { exact: true });
  await row.waitFor();
  await page.getByRole('button', { name: 'Delete', exact: true }).nth(done.indexOf(terms)).click();
  await row.waitFor({ state: 'detached' });

  await page.goto(gateway.url);
  await page.getByTestId('screen-terms-and-conditions').waitFor();
});

test('triggered feedback is asked for', async () => {
  const app = await openApp({ flags: { devTools: true, requestFeedback: true } });
  const { page, gateway, press } = app;
  await openTool(app, 'Feedback');
  await page.getByTestId('feedback Key-input').fill('jobs');
  await press('Trigger/Create Feedback Entry');
  await page.getByText('Feedback triggered').waitFor();
  await page.goBack();
  await page.goBack();
  const brightwell = gateway.store.partners.find(({ slug }) => slug === 'brightwell')!;
  await page.goto(`${gateway.url}/jobs/${brightwell.partnerId}`);
  await page.getByTestId('feedback-popup').waitFor();
});
