import { BatchHttpLink } from '@apollo/client/link/batch-http';
import { env } from '@/core/env';
import { readRelease, release } from '@/core/release';

/** Operations that start close together, as a screen's do, share one request. */
export const gatewayLink = new BatchHttpLink({
  uri: env.ZERVIO_GATEWAY_URI,
  batchInterval: 10,
  batchMax: 20,
  clientAwareness: { name: 'zervio', version: readRelease(release.release).version },
  enhancedClientAwareness: { transport: false },
});
