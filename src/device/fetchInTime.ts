/** A line that hangs counts as cut: rather "try again" than a spinner without end. */
const GIVE_UP_AFTER_MS = 20_000;

export const fetchInTime: typeof fetch = (address, request) => {
  const giveUp = new AbortController();
  setTimeout(() => giveUp.abort(), GIVE_UP_AFTER_MS);
  request?.signal?.addEventListener('abort', () => giveUp.abort());
  return fetch(address, { ...request, signal: giveUp.signal });
};
