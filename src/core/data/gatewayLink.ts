import { BatchHttpLink } from '@apollo/client/link/batch-http';
import { env } from '@/core/env';
import { thisBuild } from '@/core/version/release';

/** A line that hangs counts as cut: rather "try again" than a spinner without end. */
const GIVE_UP_AFTER_MS = 20_000;

const fetchInTime: typeof fetch = (address, request) => {
  const giveUp = new AbortController();
  setTimeout(() => giveUp.abort(), GIVE_UP_AFTER_MS);
  request?.signal?.addEventListener('abort', () => giveUp.abort());
  return fetch(address, { ...request, signal: giveUp.signal });
};

/** Operations that start close together, as a screen's do, share one request. */
export const gatewayLink = new BatchHttpLink({
  uri: env.ZERVIO_GATEWAY_URI,
  fetch: fetchInTime,
  batchInterval: 10,
  batchMax: 20,
  clientAwareness: { name: 'zervio', version: thisBuild.version },
  enhancedClientAwareness: { transport: false },
});
