import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { useApp } from './app';

const openApp = useApp();

/** A thumb's second tap comes a tenth of a second after the first, however busy the machine is. */
async function tapTwice(page: Page, [x, y]: readonly [number, number]) {
  const session = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  for (const timestamp of [start, start + 0.1]) {
    const touch = (type: 'touchStart' | 'touchEnd', ...touchPoints: object[]) =>
      session.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp } as any);
    await touch('touchStart', { x, y });
    await touch('touchEnd');
  }
}

/** On a slow phone the second tap comes before what the first one opened is drawn. */
const tapTwiceSlowly = (page: Page, place: readonly [number, number]) =>
  page.evaluate(([clientX, clientY]) => {
    const touch = { pointerType: 'touch', detail: 1, clientX, clientY };
    const tap = () =>
      document
        .elementFromPoint(clientX, clientY)!
        .dispatchEvent(new PointerEvent('click', { bubbles: true, cancelable: true, ...touch }));
    tap();
    const start = new Event('').timeStamp;
    while (new Event('').timeStamp < start + 500);
    tap();
  }, place);

test('a sheet holds the focus while it is open and gives it back', async () => {
  const { page } = await openApp({ path: '/catalogue?set=FormModal' });
  const opener = page.getByRole('button', { name: 'Show Form Modal' });
  const focused = () => page.evaluate(() => document.activeElement?.getAttribute('aria-label'));

  await opener.focus();
  await page.keyboard.press('Enter');
  await page.getByRole('dialog', { name: 'Show Form Modal' }).waitFor();
  await expect.poll(focused).toBe('Close');
  await page.keyboard.press('Tab');
  expect(await focused()).toBe('Close');

  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await expect.poll(focused).toBe('Show Form Modal');
});

test('an option of a sheet acts when the sheet has gone', async () => {
  const { page } = await openApp({ path: '/catalogue?set=ActionModal' });
  await page.getByRole('button', { name: 'Show Address Modal' }).click();
  const sheet = page.getByRole('dialog');
  await sheet.waitFor();

  const sheetWasOpen = page.evaluate(
    () =>
      new Promise((resolve) => {
        new MutationObserver(() => {
          const log = document.getElementById('root')?.innerText ?? '';
          if (/^Press$/m.test(log)) resolve(document.querySelector('[role=dialog]') !== null);
        }).observe(document.body, { childList: true, subtree: true, characterData: true });
      }),
  );
  await sheet.getByRole('button').first().click();
  expect(await sheetWasOpen).toBe(false);
});

test.each(['thumb', 'thumb on a slow phone', 'mouse'])(
  'a %s that presses twice does not answer what it opens',
  async (by) => {
    const { page, press } = await openApp();
    await page.getByTestId('add-new-button').click();
    await press('Contact');
    const row = page.getByTestId('Delete Address-action-card');
    const placeOf = async (element: typeof row) => (await element.boundingBox())!;

    await row.click();
    const answer = page.getByRole('alertdialog').getByRole('button', { name: 'Delete' });
    const { x, y } = await placeOf(answer);
    await press('Cancel');
    // Questions come up in the middle. In a window of this height that is over the row.
    const rowAt = await placeOf(row);
    await page.setViewportSize({ width: 390, height: 844 + 2 * Math.round(rowAt.y - y) });

    const place = [x + 20, rowAt.y + 20] as const;
    if (by === 'mouse') await page.mouse.dblclick(...place);
    else if (by === 'thumb on a slow phone') await tapTwiceSlowly(page, place);
    else await tapTwice(page, place);
    await answer.waitFor();
    expect(await row.count()).toBe(1);
    await answer.tap();
    await row.waitFor({ state: 'detached' });
  },
);
