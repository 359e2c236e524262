import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Gateway } from '../gateway';
import { useApp } from './app';
import { findNavigator } from './navigator';

const openApp = useApp();

type Target = [name: string, params?: object];

test('every route of a signed-in engineer opens by its name', async () => {
  const { page, gateway } = await openApp({ flags: { devTools: true } });
  await page.getByTestId('tab-home').waitFor();
  const navigator = await findNavigator(page);
  const params = anyParams(gateway);

  await navigator.evaluate((at) => at.navigate('Flows'));
  const readRoot = () => navigator.evaluate((at) => at.getRootState());
  // A navigator tells of its routes a moment after it was drawn.
  await expect.poll(async () => (await readRoot()).routes.at(-1)!.state).toBeDefined();
  const root = await readRoot();
  await navigator.evaluate((at) => at.goBack());
  const inTab = (screen: string): Target => [
    'Authenticated',
    { screen: 'Home', params: { screen: 'OfficeTab', params: { screen, params } } },
  ];
  const [shell, flows] = root.routes.map(({ state }) => state!);
  const ofTabs = shell.routes[0].state!.routes[0].state!.routeNames;

  expect(await openEach(page, ofTabs, inTab)).toEqual([]);
  expect(await openEach(page, flows.routeNames, (screen) => ['Flows', { screen }])).toEqual([]);
  const aboveTabs = root.routeNames.filter((name) => name !== 'EntryPoint');
  expect(await openEach(page, aboveTabs, (name) => [name, params])).toEqual([]);
});

test("a link's page lies above the tabs, so that Android's back key leads there", async () => {
  const { page, gateway } = await openApp();
  await page.getByTestId('tab-home').waitFor();
  await page.goto(`${gateway.url}/settings`);
  await page.getByRole('heading', { name: 'Business Info' }).waitFor();
  // Where this says no, the key leaves the app.
  const navigator = await findNavigator(page);
  expect(await navigator.evaluate((at) => at.canGoBack())).toBe(true);
});

test('every entry route opens by its name', async () => {
  const { page } = await openApp({ path: '/' });
  await page.getByRole('textbox').waitFor();
  const inEntry = (screen: string): Target => ['EntryPoint', { screen, params: { uuid: '1' } }];
  const names = ['RenewLogin', 'Registration', 'LoginHelp', 'Login'];
  expect(await openEach(page, names, inEntry)).toEqual([]);
});

/** Opens one after another, and tells what went wrong. */
async function openEach(page: Page, names: string[], toTarget: (name: string) => Target) {
  const navigator = await findNavigator(page);
  const failures: string[] = [];
  page.on('pageerror', ({ message }) => failures.push(message));

  for (const name of names) {
    await navigator.evaluate((at, target) => at.navigate(...target), toTarget(name));
    await expect.poll(() => page.getByLabel('Loading').locator('visible=true').count()).toBe(0);
    if (await page.getByText('Something went wrong.').count()) failures.push(`${name} broke`);
    await navigator.evaluate((at) => at.goBack());
  }
  return failures;
}

/** Whatever any screen may want to be opened with. */
const anyParams = ({
  store: { jobs, customers, invoices, quotes, certificates, weeklySlots },
}: Gateway) => ({
  jobId: jobs[0].id,
  appointmentId: jobs[0].appointment.id,
  customerId: customers[0].id,
  invoiceId: invoices[0].id,
  quoteId: quotes[0].id,
  recordId: certificates[0].id,
  id: invoices[0].id,
  attachmentType: 'invoices',
  selectedAttachmentIds: { invoices: [invoices[0].id], quotes: [], records: [] },
  invoiceIds: [invoices[0].id],
  category: 'Sent',
  slot: { ...weeklySlots[0], weekday: 'Mon', startHour: 8, endHour: 12 },
});
