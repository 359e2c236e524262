import { expect, test } from 'vitest';
import { useApp } from './app';

const openApp = useApp();

test('a new engineer signs in by mail, passes the first steps once, and leaves nothing behind', async () => {
  const { page, gateway } = await openApp({ path: '/' });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const emailField = page.getByLabel('Your email');
  const homeTab = page.getByTestId('tab-home');

  await emailField.fill('nina@okaforplumbing.example');
  await press('Next');
  await page.getByText('nina@okaforplumbing.example').waitFor();
  await page.goto(`${gateway.url}/gateway`);
  await page.getByRole('link', { name: 'Open' }).click();

  await page.getByRole('checkbox', { name: 'I have read and agree to these terms' }).click();
  await press('Next');
  await page.getByText('Welcome to Zervio').waitFor();
  await press('Skip');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await homeTab.waitFor();

  await page.reload();
  await homeTab.waitFor();
  expect(gateway.store.sessions.spentTokens.size).toBe(1);

  gateway.endSessions();
  await page.reload();
  expect(await emailField.inputValue()).toBe('');
  await page.goto(gateway.loginLink('sam@hartleyheating.example'));
  await homeTab.waitFor();
  expect(await page.getByText('Nina').count()).toBe(0);
}, 30_000);
