import { afterEach, expect, test, vi } from 'vitest';
import { findAddresses } from './findAddresses';

afterEach(() => void vi.useRealTimers());

test('a search whose connection hangs ends, too', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', (_address: string, { signal }: RequestInit) => {
    return new Promise((_, reject) =>
      signal!.addEventListener('abort', () => reject(signal!.reason)),
    );
  });
  const search = findAddresses({ text: 'M4 6JG' }, new AbortController().signal);
  vi.runAllTimers();
  await expect(search).rejects.toThrow();
});
