import { expect, test } from 'vitest';
import { holdAnswer, useApp, type App } from './app';
import { jobCards } from './jobs';

const openApp = useApp();

const menuOf = (page: App['page']) => page.getByRole('navigation', { name: 'Settings' });
const openMenu = (page: App['page']) => page.getByRole('button', { name: 'Settings' }).click();

/** A list's filters are tabs, too. */
const findCurrentTab = (page: App['page']) =>
  page.getByTestId(/^tab-/).and(page.getByRole('tab', { selected: true }));

/** Once the app knows that there are none left, it starts on the tabs. */
async function passFirstSteps(page: App['page']) {
  await page.getByTestId('tab-home').waitFor();
  await page.clock.runFor(3000);
  const passedBy = () => page.evaluate(() => localStorage.getItem('firstStepsPassedBy'));
  await expect.poll(passedBy).toBeTruthy();
}

test('a page asked for while signed out opens after the sign-in, and not for the next user', async () => {
  const { page, gateway } = await openApp({ path: '/records' });
  const currentTab = findCurrentTab(page);

  await page.getByLabel('Your email').waitFor();
  await page.goto(gateway.loginLink());
  await expect.poll(() => currentTab.innerText()).toBe('Office');
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('heading', { name: 'Office' }).waitFor();

  await openMenu(page);
  await menuOf(page).getByText('Logout').click();
  await page.getByLabel('Your email').waitFor();
  await page.goBack();
  await page.waitForURL('**/Login');
  await page.reload();
  await page.getByLabel('Your email').waitFor();
  await page.goto(gateway.loginLink());
  await expect.poll(() => currentTab.innerText()).toBe('Home');
});

test('a start straight on a page waits for a new sign-in when the session was over, not after a logout', async () => {
  const { page, gateway } = await openApp();
  const currentTab = findCurrentTab(page);
  const emailField = page.getByLabel('Your email');
  await passFirstSteps(page);
  await page.goto(`${gateway.url}/office`);
  await page.getByRole('heading', { name: 'Office' }).waitFor();
  await openMenu(page);
  await menuOf(page).getByText('Logout').click();
  await emailField.waitFor();
  await page.goto(gateway.loginLink());
  await expect.poll(() => currentTab.innerText()).toBe('Home');

  await passFirstSteps(page);
  gateway.endSessions();
  await page.goto(`${gateway.url}/office`);
  await emailField.waitFor();
  await page.goto(gateway.loginLink());
  await expect.poll(() => currentTab.innerText()).toBe('Office');
});

test.each([
  [
    { autobookSettingsScreen: true, notificationSettingsEnabled: true },
    ['Business Info', 'Notifications', 'Autobook Settings', 'Become unavailable for BWC'],
  ],
  [
    { autobookSettingsScreen: false, notificationSettingsEnabled: false },
    ['Business Info', 'Autobook Availability', 'Drive Time Limit, 30 mins', 'Job Durations'],
  ],
])('with %j the menu begins with %j', async (flags, rows) => {
  const { page } = await openApp({ flags });
  await openMenu(page);
  const labels = menuOf(page).getByRole('button');
  const shown = () => labels.evaluateAll((all) => all.map((row) => row.getAttribute('aria-label')));
  await expect.poll(async () => (await shown()).slice(0, rows.length)).toEqual(rows);
});

test('on a line that hangs the menu waits two seconds, and no row moves when the answers come', async () => {
  const flags = { autobookSettingsScreen: false, showQuickBooksIntegration: true };
  const { page, gateway } = await openApp({ flags });
  await passFirstSteps(page);
  const menu = menuOf(page);
  const held = ['TradespersonDetails', 'PartnerSettings', 'QuickBooksAuthUrl'];
  const releases = await Promise.all(held.map((name) => holdAnswer(page, name)));
  await page.reload();
  await openMenu(page);
  const logout = menu.getByText('Logout');
  await logout.waitFor();
  const { y } = (await logout.boundingBox())!;

  releases.forEach((release) => release());
  await menu.getByText('30 mins').waitFor();
  await menu.getByText('Link QuickBooks Account').waitFor();
  gateway.setFlags({ autobookSettingsScreen: true, showQuickBooksIntegration: false });
  const flagsAnswer = page.waitForResponse(/configuration-files/);
  await page.clock.fastForward(60_000);
  await flagsAnswer;
  await page.clock.runFor(500);
  expect((await logout.boundingBox())!.y).toBe(y);

  await page.keyboard.press('Escape');
  await menu.waitFor({ state: 'detached' });
  await openMenu(page);
  await menu.getByText('Sam Hartley').waitFor();
  await menu.getByText('Autobook Settings').waitFor();
});

test('on a bad connection the day stays, and the rest of the app comes later', async () => {
  const { page, gateway } = await openApp();
  await page.getByTestId('tab-home').waitFor();
  // A browser that has put the app away loads it anew.
  await page.route('**/moreScreens*', (route) => route.abort());
  await page.goto(`${gateway.url}/calendar`);
  const job = jobCards(page).first();
  await job.waitFor();
  await page.getByTestId('settings-button').click();
  await menuOf(page).getByLabel('Loading').waitFor();

  await page.unroute('**/moreScreens*');
  await menuOf(page).getByText('Business Info').waitFor();
  await page.goBack();
  await job.click();
  const details = page.getByRole('heading', { name: 'Job Details' });
  await details.waitFor();

  await page.reload();
  await details.waitFor();
  // So soon again, the entry screen looks for first steps before it.
  await page.reload();
  await details.waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(() => isInSight(page, 'day-2026-03-18')).toBe(true);
});

test("in a computer's window the app is as wide as a phone, and stays in the middle", async () => {
  const { page } = await openApp();
  await page.setViewportSize({ width: 1440, height: 900 });
  await page.reload();
  await page.getByTestId('tab-calendar').click();
  await jobCards(page).first().waitFor();
  const [week, tabs] = [page.getByTestId('day-2026-03-16'), page.getByRole('tablist').last()];
  const edges = async (part: typeof week) => {
    const { x, width } = (await part.boundingBox())!;
    return [x, x + width].map(Math.round);
  };

  expect(await edges(tabs)).toEqual([505, 935]);
  expect((await edges(week))[0]).toBeGreaterThan(505);
  await page.getByTestId('add-new-button').click();
  expect(await edges(page.getByRole('dialog'))).toEqual([505, 935]);
  await page.keyboard.press('Escape');
  await page.setViewportSize({ width: 390, height: 844 });
  await expect.poll(() => edges(tabs)).toEqual([0, 390]);
});

test.each(['the app', 'the browser'])('after a reload %s goes back page by page', async (who) => {
  const { page, press } = await openApp();
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  const goBack = () => (who === 'the app' ? press('Back') : page.goBack());
  await page.getByRole('button', { name: 'Unbooked Callouts' }).click();
  await heading('BWC Jobs').waitFor();
  await jobCards(page).first().click();
  await heading('Job Details').waitFor();

  await page.reload();
  await heading('Job Details').waitFor();
  await goBack();
  await heading('BWC Jobs').waitFor();
  await goBack();
  await heading('Your work').waitFor();
});

test('a text, a call and a mail leave the app as it is, and no empty tab behind', async () => {
  const { page, gateway } = await openApp();
  await page.getByTestId('tab-home').waitFor();
  const customer = gateway.store.customers.find(({ contact }) => contact.emailAddress)!;
  await page.goto(`${gateway.url}/ContactDetails?customerId=${customer.id}`);
  // Playwright tells of a tab only once it has loaded something.
  const browser = await page.context().browser()!.newBrowserCDPSession();
  const countTabs = async () => {
    const { targetInfos } = await browser.send('Target.getTargets');
    return targetInfos.filter(({ type }) => type === 'page').length;
  };
  const tabs = await countTabs();
  // The browser may ask in a window of its own whether to call. Until somebody answers it lets no press through.
  for (const name of [/^Text /, /^Call /, /^Write to /, 'Back'])
    await page.getByRole('button', { name }).first().dispatchEvent('click');

  await page.getByRole('heading', { name: 'Office' }).waitFor();
  expect(await countTabs()).toBe(tabs);
});

test('back closes the open menu before it leaves the screen', async () => {
  const { page } = await openApp();
  await page.getByTestId('tab-office').click();
  await openMenu(page);
  await menuOf(page).getByText('Business Info').click();
  await page.getByRole('button', { name: 'Back' }).click();
  await menuOf(page).getByText('Business Info').waitFor();

  await page.goBack();
  await menuOf(page).waitFor({ state: 'detached' });
  expect(await findCurrentTab(page).innerText()).toBe('Office');
});

test('a keyboard goes into the menu, stays there and comes back', async () => {
  const { page } = await openApp();
  await page.getByTestId('tab-office').click();
  const opener = page.getByTestId('settings-button').filter({ visible: true });
  await opener.focus();
  await page.keyboard.press('Enter');
  await menuOf(page).getByText('Logout').waitFor();

  const isOn = (selector: string) =>
    page.evaluate((at) => document.activeElement!.closest(at) !== null, selector);
  await page.keyboard.press('Tab');
  expect(await isOn('[aria-label="Business Info"]')).toBe(true);
  for (let presses = 0; presses < 20; presses++) {
    await page.keyboard.press('Tab');
    expect(await isOn('[role=main], [role=tablist]')).toBe(false);
  }
  await page.keyboard.press('Escape');
  await expect.poll(() => isOn('[data-testid=settings-button]')).toBe(true);
});

test('a link opens the menu from cold, also through the sign-in', async () => {
  const { page, gateway } = await openApp({ path: '/settings-drawer' });
  await page.getByLabel('Your email').waitFor();
  await page.goto(gateway.loginLink());
  await menuOf(page).getByText('Business Info').waitFor();
  await page.goto(`${gateway.url}/settings-drawer`);
  await menuOf(page).getByText('Business Info').waitFor();
});

test('a browser goes back to the job that was open on the other tab', async () => {
  const { page } = await openApp();
  await page.getByTestId('tab-calendar').click();
  await jobCards(page).first().click();
  const details = page.getByRole('heading', { name: 'Job Details' });
  await details.waitFor();
  await page.getByTestId('tab-office').click();
  await page.getByRole('heading', { name: 'Office' }).waitFor();

  await page.goBack();
  await details.waitFor();
  await page.goBack();
  await expect.poll(() => isInSight(page, 'day-2026-03-18')).toBe(true);
});

test('the tabs fill the window and no more', async () => {
  const { page } = await openApp();
  await page.getByTestId('add-new-button').waitFor();
  const height = await page.evaluate(() => document.documentElement.scrollHeight);
  expect(height).toBe(page.viewportSize()!.height);
});

test('a logout without a connection ends on the sign-in page', async () => {
  const { page } = await openApp();
  await page.getByTestId('tab-office').waitFor();
  const signIn = page.waitForEvent('requestfinished', (asked) =>
    asked.url().includes('entryScreens'),
  );
  await page.reload();
  await page.getByTestId('tab-office').click();
  await openMenu(page);
  await menuOf(page).getByText('Logout').waitFor();
  await signIn;
  await page.context().setOffline(true);
  await menuOf(page).getByText('Logout').click();
  await page.getByLabel('Your email').waitFor();
});

test('the accounting page leads back to the app, which knows of the link', async () => {
  const { page } = await openApp({ flags: { showQuickBooksIntegration: true } });
  await openMenu(page);
  const opening = page.waitForEvent('popup');
  await menuOf(page).getByText('Link QuickBooks Account').click();
  const accounting = await opening;
  const closing = accounting.waitForEvent('close');
  await accounting.getByRole('link', { name: 'Back to the app' }).click();
  await closing;
  await page.clock.runFor(1000);
  await menuOf(page).getByText('Manage QuickBooks Access').waitFor();
});

test('the accounting link ends when the gateway has ended it', async () => {
  const { page, gateway } = await openApp({ flags: { showQuickBooksIntegration: true } });
  gateway.linkQuickBooks();
  await page.reload();
  await openMenu(page);
  const revoke = async () => {
    await menuOf(page).getByText('Manage QuickBooks Access').click();
    await page.getByRole('button', { name: 'Revoke Access' }).click();
  };

  gateway.refuse('RevokeQuickBooksAuth');
  // In sight, which is to say over the menu: a press would hit it, if toasts didn't let presses through.
  await page.addStyleTag({ content: '[role=alert] * { pointer-events: auto !important }' });
  await revoke();
  await page.getByText("Couldn't log out of QuickBooks").click({ trial: true });
  gateway.allow('RevokeQuickBooksAuth');
  await revoke();
  await menuOf(page).getByText('Link QuickBooks Account').waitFor();
});

async function isInSight(page: App['page'], testID: string) {
  const { x } = (await page.getByTestId(testID).boundingBox()) ?? { x: -1 };
  return x >= 0 && x < page.viewportSize()!.width;
}
