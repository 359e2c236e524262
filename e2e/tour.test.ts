import { expect, test } from 'vitest';
import { pollEvents, useApp, type App } from './app';

const openApp = useApp();
const flags = { devTools: true, showRecords2: true, showPrivateInvoices: true };

async function startTour() {
  const app = await openApp({ flags });
  const { page, press } = app;
  await press('Settings');
  await page.getByRole('navigation').getByText('Playground', { exact: true }).click();
  await press('Product tour');
  await page.getByRole('dialog').waitFor();
  return app;
}

/** The sample records are nothing that a gateway knows. */
const getSampleRequests = ({ gateway }: App) =>
  gateway.received.operations.filter(({ variables }) =>
    JSON.stringify(variables).includes('mock-'),
  );

const isRecorded = ({ gateway }: App) =>
  gateway.store.engineers[0].trainTracks.activity.some(
    ({ key }) => key === 'private-jobs-tourguide-v1',
  );

test('the tour leads over nine places to a first job of their own', async () => {
  const app = await startTour();
  const { page, press } = app;
  const steps = [
    ['purple “Private” tag', 'View Job'],
    ['Add your customers', 'View Customer Details'],
    ['Add contact details', 'Next'],
    ['multiple addresses', 'Return to Job'],
    ['complete a certificate', 'View Record'],
    ['date of inspection', 'Return to Job'],
    ['an invoice can be created', 'View Invoice'],
    ['Add Invoice details', 'Return to Office'],
    ['Create your first private job', 'Create A Job'],
  ];
  for (const [text, next] of steps) {
    await page.getByRole('dialog').getByText(text).waitFor();
    await press(next);
  }
  await page.getByRole('heading', { name: 'New Job' }).waitFor();
  expect(getSampleRequests(app)).toEqual([]);
  await expect.poll(() => isRecorded(app)).toBe(true);
  await pollEvents(app, 'private-jobs-onboarding-tourguide-v1').toEqual([
    { action: 'End' },
    { action: 'New Job' },
  ]);
});

test('in a small window with a text that is too long for it, the tour can still go on', async () => {
  const { page } = await startTour();
  const window = { width: 200, height: 220 };
  await page.setViewportSize(window);
  const getEnd = async () => {
    const button = await page.getByRole('button', { name: 'View Job' }).boundingBox();
    return button!.y + button!.height;
  };
  await expect.poll(getEnd).toBeLessThan(window.height);
});

/** A link to the open app: it isn't loaded anew. */
const follow = ({ page }: App, address: string) =>
  page.evaluate((to) => {
    history.pushState(null, '', to);
    dispatchEvent(new PopStateEvent('popstate'));
  }, address);

const leave: Record<string, (app: App) => Promise<unknown>> = {
  '"Skip Tour"': ({ press }) => press('Skip Tour'),
  "the browser's back button": ({ page }) => page.goBack(),
  'a reload': ({ page }) => page.reload(),
  'a link': (app) => follow(app, '/calendar'),
  'a session that ends': async (app) => {
    const { page, gateway } = app;
    gateway.endSessions();
    // The app asks for its settings from time to time.
    await page.clock.fastForward(300_000);
    await page.getByLabel('Your email').waitFor();
    await follow(app, gateway.loginLink());
  },
};

test.each(Object.keys(leave))('cut short by %s it leaves no sample behind', async (way) => {
  const app = await startTour();
  const { page, gateway, press } = app;
  await press('View Job');
  await page.getByRole('dialog').getByText('Add your customers').waitFor();
  await leave[way](app);
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await page.getByTestId('tab-office').click();
  await page.getByTestId('private-jobs-button').click();
  const { fullName } = gateway.store.jobs.find(({ partner }) => partner.slug === 'private')!
    .contactList[0];
  await page.getByText(fullName).first().waitFor();
  expect(getSampleRequests(app)).toEqual([]);
  expect(isRecorded(app)).toBe(false);
});
