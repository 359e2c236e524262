import { BatchHttpLink } from '@apollo/client/link/batch-http';
import { env } from '@/core/env';
import { thisBuild } from '@/core/version/release';
import { fetchInTime } from '@/device/fetchInTime';

/** Operations that start close together, as a screen's do, share one request. */
export const gatewayLink = new BatchHttpLink({
  uri: env.ZERVIO_GATEWAY_URI,
  fetch: fetchInTime,
  batchInterval: 10,
  batchMax: 20,
  clientAwareness: { name: 'zervio', version: thisBuild.version },
  enhancedClientAwareness: { transport: false },
});
