import { expect, test } from 'vitest';
import { useApp } from './app';

const openApp = useApp();

test('a switched flag reaches the open app, and the next start knows it without the flag service', async () => {
  const { page, gateway } = await openApp({ path: '/', flags: { devTools: true } });
  const toast = page.getByTestId('toast-message');
  await toast.getByText('devTools - ON').waitFor();

  gateway.setFlags({ newModal: false });
  await page.clock.runFor(60_000);
  await expect.poll(() => toast.innerText()).toBe('Flags updated: newModal - OFF');

  await page.route('**/config_v6.json*', (route) => route.abort());
  await page.reload();
  await toast.getByText('newModal - OFF').waitFor();
});

test('the maker learns what an engineer does and what goes wrong', async () => {
  const { page, gateway } = await openApp();
  const engineer = gateway.store.engineers[0].id;
  const { analytics, errors } = gateway.received;
  await page.getByRole('tab').first().waitFor();

  await page.clock.runFor(30_000);
  await expect.poll(() => analytics.map(({ type }) => type)).toContain('identify');
  expect(analytics.find(({ type }) => type === 'identify')).toMatchObject({ userId: engineer });

  await page.evaluate(() => void Promise.reject(new TypeError('no such job')));
  await expect.poll(() => errors.length).toBe(1);
  expect(errors[0]).toMatchObject({
    user: { id: engineer },
    exception: { values: [{ type: 'TypeError', value: 'no such job' }] },
  });
});
