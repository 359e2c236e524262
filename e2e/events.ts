import { expect } from 'vitest';
import type { App } from './app';

/**
 * What analytics has heard of an event. It hears in batches, half a minute after the first: the clock runs
 * there in steps, since a leap would end a request that is on its way.
 */
export const pollEvents = ({ page, gateway }: App, name: string) =>
  expect.poll(
    async () => {
      await page.clock.runFor(5000);
      return gateway.received.analytics
        .filter(({ event }) => event === name)
        .map(({ properties }) => properties);
    },
    { interval: 500 },
  );
