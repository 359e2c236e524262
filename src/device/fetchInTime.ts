/** A connection that hangs counts as lost: rather "try again" than a spinner without end. */
const GIVE_UP_AFTER_MS = 20_000;

export const fetchInTime = (
  address: Parameters<typeof fetch>[0],
  request?: RequestInit,
  giveUpAfterMs = GIVE_UP_AFTER_MS,
) => {
  const giveUp = new AbortController();
  setTimeout(() => giveUp.abort(), giveUpAfterMs);
  request?.signal?.addEventListener('abort', () => giveUp.abort());
  return fetch(address, { ...request, signal: giveUp.signal });
};
