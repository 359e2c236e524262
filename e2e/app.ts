import { existsSync } from 'node:fs';
import type { Browser, BrowserContext, Locator, Page, Request } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, vi } from 'vitest';
import { startGateway, type Gateway, type GatewayOptions } from '../gateway';
import { launchBrowser } from '../scripts/browser.mjs';

/** A Wednesday, so that the week has days on both sides. */
const DAY = '2026-03-18T08:30:00';

type Opening = GatewayOptions & {
  /** Below the app's address; a login link when left out. */
  path?: string;
  flags?: Record<string, boolean>;
  /** Where the phone is. */
  timezoneId?: string;
};

export type App = {
  page: Page;
  gateway: Gateway;
  /** A button, by its whole name, once it isn’t busy: until then it does nothing. */
  press(name: string): Promise<void>;
  /** A button of the question that is open. */
  answer(name: string, question?: string): Promise<void>;
};

/** Covered screens stay where they are: the last one in sight is in front. */
export const inFront = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true }).last();

/**
 * The built app in a phone-sized browser, each time with a gateway of its own.
 * Without a path the sample engineer signs in and lands on the tabs.
 */
export function useApp() {
  let browser: Browser;
  const open: { context: BrowserContext; gateway: Gateway }[] = [];
  // A busy machine is no fault of the app.
  vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });

  beforeAll(async () => {
    if (!existsSync('dist/index.html')) throw new Error('Build first: node scripts/build.mjs web');
    browser = await launchBrowser();
  });
  afterAll(() => browser?.close());
  afterEach(async () => {
    for (const { context, gateway } of open.splice(0)) {
      // What a test holds back or changes on its way may still be under way.
      for (const page of context.pages()) await page.unrouteAll({ behavior: 'ignoreErrors' });
      await context.close();
      await gateway.close();
    }
  });

  return async function openApp({
    path,
    flags = {},
    timezoneId = 'Europe/London',
    ...options
  }: Opening = {}): Promise<App> {
    const gateway = await startGateway({ dir: 'dist', day: DAY, ...options });
    gateway.setFlags(flags);
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      hasTouch: true,
      locale: 'en-GB',
      timezoneId,
    });
    open.push({ context, gateway });

    const page = await context.newPage();
    page.setDefaultTimeout(30_000);
    await awaitSheets(page);
    await page.clock.install({ time: options.day ?? DAY });
    await page.goto(path === undefined ? gateway.loginLink() : gateway.url + path);
    const ready = page.locator(':not([aria-busy="true"])');
    const press = (name: string) =>
      page.getByRole('button', { name, exact: true }).and(ready).click();
    const answer = (name: string, question?: string) =>
      page
        .getByRole('alertdialog', { name: question })
        .getByRole('button', { name, exact: true })
        .click();
    return { page, gateway, press, answer };
  };
}

/**
 * A sheet slides in and out. Pressed on its way, a button of it may be gone from under the press, or be where the
 * last one was: the app takes that for the second press of a thumb that means one. Every press waits for its end.
 */
const awaitSheets = (page: Page) =>
  page.addLocatorHandler(
    page.locator('[role=dialog] [style*="translateY("]:not([style*="translateY(0px)"])').first(),
    async () => {},
  );

/**
 * Analytics hears in batches, half a minute after the first event of each: the clock runs there in steps, since a
 * leap would end a request that is on its way.
 */
export const pollAnalytics = <Heard>({ page }: App, read: () => Heard) =>
  expect.poll(() => page.clock.runFor(5000).then(read), { interval: 500 });

/** What analytics has heard of an event. */
export const pollEvents = (app: App, name: string) =>
  pollAnalytics(app, () =>
    app.gateway.received.analytics
      .filter(({ event }) => event === name)
      .map(({ properties }) => properties),
  );

/**
 * The gateway does its work, but the answer stays on the way until the returned function is called.
 * Later ones can pass it.
 */
export async function holdAnswer(page: Page, operation: string, times = Infinity) {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/graphql', async (route) => {
    const isAnswer = route.request().postData()?.includes(`"${operation}"`);
    if (!isAnswer || times-- <= 0) return route.fallback();
    const response = await route.fetch();
    await isReleased;
    return route.fulfill({ response });
  });
  return release;
}

async function hold(page: Page, operation: string, times: number) {
  const held = new Set<Request>();
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/graphql', async (route) => {
    const request = route.request();
    if (request.postData()?.includes(`"${operation}"`) && times-- > 0) {
      held.add(request);
      await isReleased;
    }
    return route.fallback();
  });
  return { held, release };
}

/** The request itself stays on the way: until then the gateway hears nothing of it. */
export const holdRequest = async (page: Page, operation: string, times = Infinity) =>
  (await hold(page, operation, times)).release;

/**
 * The gateway does its work, but nobody hears of it: from then on the line is gone, until the returned function is
 * called.
 */
export async function endLineAfter(page: Page, operation: string) {
  let isGone = false;
  await page.route('**/graphql', async (route) => {
    if (!isGone && !route.request().postData()?.includes(`"${operation}"`)) return route.fallback();
    if (!isGone) await route.fetch();
    isGone = true;
    return route.abort();
  });
  return () => page.unroute('**/graphql');
}

/** Until nothing is on its way any more, but for what the test holds. */
export async function awaitAnswers(page: Page, held = new Set<Request>()) {
  for (const request of await page.requests())
    if (request.url().endsWith('/graphql') && !held.has(request)) await request.response();
}

/**
 * Ends the faults with a press on what tells of a failure. The app asks again by itself, too: an answer before the
 * press would take the button away, and a press would join what is on its way and be refused with it.
 */
export async function askAgain({ page, gateway }: App, failure: Locator) {
  await failure.waitFor();
  // Whatever it asks for.
  const { held, release } = await hold(page, 'query', Infinity);
  await awaitAnswers(page, held);
  await failure.click();
  gateway.allow();
  release();
}

/** Pictures stay on the way to the store; later ones can pass them. */
export async function holdUploads(page: Page, times = Infinity) {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/files', async (route) => {
    if (times-- > 0) await isReleased;
    return route.fallback();
  });
  return release;
}

/** On the pad, which slides in first: a hover waits until it stands. */
export async function drawSignature(page: Page) {
  const pad = page.getByTestId('signature-pad');
  await pad.hover({ position: { x: 40, y: 60 } });
  await page.mouse.down();
  await pad.hover({ position: { x: 90, y: 300 } });
  await page.mouse.up();
}
