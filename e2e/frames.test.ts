import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { useApp } from './app';

const openApp = useApp();

test('a screen whose data failed to load shows it after a tap', async () => {
  const { page } = await openApp({ path: '/catalogue?set=Screen&story=Failure' });
  await page.getByRole('button', { name: 'Failed to load job types' }).click();
  await page.clock.runFor(1000);
  await page.getByText('Job type 1', { exact: true }).waitFor();
  expect(await page.getByText('Failed to load job types').count()).toBe(0);
});

test('a toast outlives the modal that showed it, then leaves', async () => {
  const { page } = await openApp({ path: '/catalogue?set=ModalScreen&story=Saving closes' });
  await page.getByRole('button', { name: 'Edit' }).click();
  // Else the toast could be gone before a busy machine has looked.
  await page.clock.pauseAt('2026-03-18T09:00:00');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.clock.runFor(1000);
  await page.getByRole('button', { name: 'Save' }).waitFor({ state: 'detached' });
  expect(await page.getByTestId('toast-message').innerText()).toBe('Job updated');
  await page.clock.runFor(3000);
  await page.getByTestId('toast').waitFor({ state: 'detached' });
});

test('a choice is still marked when its list opens again', async () => {
  const { page, press } = await openApp({ path: '/catalogue?set=ChoiceDropdown' });
  await page.getByRole('radio', { name: 'Option2' }).click();
  await press('header Option2');
  expect(await page.getByRole('radio', { checked: true }).getAttribute('aria-label')).toBe(
    'Option2',
  );
});

test('a keyboard goes on with what took the place of what it pressed', async () => {
  const { page, gateway } = await openApp({ path: '/catalogue?set=ChoiceDropdown' });
  const isFocused = (place: Locator) =>
    place.evaluate((element) => element === document.activeElement);
  const choice = page.getByRole('radio', { name: 'Option2' });
  await choice.focus();
  await page.keyboard.press('Space');
  await expect
    .poll(() => isFocused(page.getByRole('button', { name: 'header Option2' })))
    .toBe(true);
  await page.keyboard.press('Enter');
  await expect.poll(() => isFocused(choice)).toBe(true);

  await page.goto(`${gateway.url}/catalogue?set=Screen&story=Failure`);
  const retry = page.getByRole('button', { name: 'Failed to load job types' });
  await retry.focus();
  await page.keyboard.press('Enter');
  await page.clock.runFor(1000);
  await retry.waitFor({ state: 'detached' });
  await expect.poll(() => isFocused(page.locator('body'))).toBe(false);
});

test('every story draws', async () => {
  const { page } = await openApp({ path: '/catalogue' });
  const failures: string[] = [];
  page.on('pageerror', ({ message }) => failures.push(`${page.url()}: ${message}`));

  const list = page.getByRole('main').getByRole('button');
  await list.first().waitFor();
  const sets = await list.allInnerTexts();
  for (const set of sets) {
    await page.getByRole('button', { name: set, exact: true }).dispatchEvent('click');
    const stories = page.getByRole('tab');
    await stories.first().waitFor();
    for (const story of await stories.all()) {
      await story.dispatchEvent('click');
      if (await page.getByText('Something went wrong.').count()) failures.push(page.url());
    }
    await page.getByRole('button', { name: 'All sets' }).dispatchEvent('click');
  }
  expect(failures).toEqual([]);
});
