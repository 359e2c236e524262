import { BatchHttpLink } from '@apollo/client/link/batch-http';
import { fetchInTime } from '@/device/fetchInTime';
import { env } from '../env';
import { thisBuild } from '../version/release';

/** Operations that start close together, as a screen's do, share one request. */
export const gatewayLink = new BatchHttpLink({
  uri: env.ZERVIO_GATEWAY_URI,
  fetch: fetchInTime,
  batchInterval: 10,
  batchMax: 20,
  clientAwareness: { name: 'zervio', version: thisBuild.version },
  enhancedClientAwareness: { transport: false },
});
