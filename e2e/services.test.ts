import { expect, test } from 'vitest';
import { pollAnalytics, useApp } from './app';

const openApp = useApp();

test('a switched flag reaches the open app, and the next start knows it without the flag service', async () => {
  const { page, gateway } = await openApp({ path: '/', flags: { devTools: true } });
  const toast = page.getByTestId('toast-message');
  await toast.getByText('devTools - ON').waitFor();

  gateway.setFlags({ newModal: false });
  // In one leap: on the way there the toast could come and go.
  await page.clock.fastForward(60_000);
  await toast.getByText('Flags updated: newModal - OFF', { exact: true }).waitFor();

  await page.route('**/config_v6.json*', (route) => route.abort());
  await page.reload();
  await toast.getByText('newModal - OFF').waitFor();
});

test('the maker learns what an engineer does and what goes wrong', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  const engineer = gateway.store.engineers[0].id;
  const { analytics, errors } = gateway.received;
  await page.getByRole('tab').first().waitFor();

  await pollAnalytics(app, () => analytics.map(({ type }) => type)).toContain('identify');
  expect(analytics.find(({ type }) => type === 'identify')).toMatchObject({ userId: engineer });

  await page.evaluate(() => void Promise.reject(new TypeError('no such job')));
  await expect.poll(() => errors.length).toBe(1);
  expect(errors[0]).toMatchObject({
    user: { id: engineer },
    exception: { values: [{ type: 'TypeError', value: 'no such job' }] },
  });
});

test('each screen counts once, and whoever comes after the sign-out is somebody else', async () => {
  const app = await openApp();
  const { page, gateway } = app;
  await page.getByTestId('tab-office').click();
  await page.getByRole('heading', { name: 'Office' }).waitFor();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByText('Logout').click();
  await page.getByLabel('Your email').waitFor();

  const screens = () => gateway.received.analytics.filter(({ type }) => type === 'screen');
  const ways = () => screens().map(({ name, properties }) => [properties.current_screen, name]);
  await pollAnalytics(app, ways).toEqual([
    ['No previous screen', 'Initial'],
    ['Initial', 'Home'],
    ['Home', 'Office'],
    ['No previous screen', 'Login'],
  ]);
  const [initial, home, office, login] = screens().map(({ anonymousId }) => anonymousId);
  expect([home, office]).toEqual([initial, initial]);
  expect(login).not.toBe(initial);
});
