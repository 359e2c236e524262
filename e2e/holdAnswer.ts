import type { Page } from 'playwright-core';

/**
 * The gateway does its work, but the answer stays on the way until the returned function is called.
 * Later ones can pass it.
 */
export async function holdAnswer(page: Page, operation: string, times = Infinity) {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/graphql', async (route) => {
    const isAnswer = route.request().postData()?.includes(`"${operation}"`);
    if (!isAnswer || times-- <= 0) return route.continue();
    const response = await route.fetch();
    await isReleased;
    return route.fulfill({ response });
  });
  return release;
}
