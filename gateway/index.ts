import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createControls, type Controls } from './server/controls';
import { allowOtherOrigins } from './server/http';
import { createRoutes } from './server/routes';
import { createWorld, type World, type WorldOptions } from './server/world';

export type GatewayOptions = Partial<WorldOptions> & {
  /** Any free one, when left out. */
  port?: number;
  /** The exported app, served on every path that is not the gateway's. */
  dir?: string;
};

export type Gateway = Controls &
  Pick<World, 'store' | 'received'> & {
    url: string;
    close(): Promise<void>;
  };

/**
 * Everything that the app talks to over the network, as one server in memory:
 * the GraphQL gateway, the file store, the address lookup, the flag service and
 * the collectors of errors and analytics.
 */
export async function startGateway(options: GatewayOptions = {}): Promise<Gateway> {
  // A busy client would send a request just as its connection ends.
  const server = createServer({ keepAliveTimeout: 0 });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(options.port ?? 0, resolve);
  });
  const url = `http://localhost:${(server.address() as AddressInfo).port}`;

  const world = createWorld({ appUrl: url, ...options });
  const controls = createControls(world);
  const route = createRoutes(world, controls, options.dir);
  server.on('request', async (request, response) => {
    allowOtherOrigins(request, response);
    if (request.method === 'OPTIONS') return response.end();
    try {
      await route(request, response);
    } catch (error) {
      console.error(error);
      response.writeHead(500).end(String(error));
    }
  });

  return {
    ...controls,
    url,
    store: world.store,
    received: world.received,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
