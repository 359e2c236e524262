// Node 20 can't run the gateway's TypeScript by itself; Vite, which the tests bring along, can.
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

export async function startGateway(options) {
  const alias = { '@': fileURLToPath(new URL('../src', import.meta.url)) };
  const { module } = await runnerImport('./gateway/index.ts', { resolve: { alias } });
  return module.startGateway(options);
}
