import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createEventQueue } from './eventQueue';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A service that answers with one status after the other, then with 200. */
function createService(...statuses: number[]) {
  const received: object[][] = [];
  const queue = createEventQueue(async (batch) => {
    const status = statuses.shift() ?? 200;
    if (status === 0) throw new Error('offline');
    if (status === 200) received.push(batch);
    return status;
  });
  return { received, ...queue };
}

test.each([
  ['offline', 0, [[{ id: 1 }, { id: 2 }]]],
  ['broken', 503, [[{ id: 1 }, { id: 2 }]]],
  ['refused', 400, [[{ id: 2 }]]],
])('events that met a service that was %s', async (_, status, later) => {
  const { add, flush, received } = createService(status);
  add({ id: 1 });
  await expect(flush()).rejects.toThrow('could not be sent');
  add({ id: 2 });
  await vi.advanceTimersByTimeAsync(30_000);
  expect(received).toEqual(later);
});

test('a flush that waits for a failing one sends what that one gives back', async () => {
  const { add, flush, received } = createService(0);
  add({ id: 1 });
  const first = flush();
  const second = flush();
  await expect(first).rejects.toThrow();
  await second;
  expect(received).toEqual([[{ id: 1 }]]);
});

test('many events go at once, in batches that the service takes', async () => {
  const { add, flush, received } = createService(0, 0, 0, 0, 0, 0);
  for (let id = 0; id < 119; id++) {
    add({ id });
    await vi.advanceTimersByTimeAsync(0);
  }
  await flush().catch(() => flush());
  expect(received.map((batch) => batch.length)).toEqual([100, 19]);
});
