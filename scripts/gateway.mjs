// Node 20 can't run the gateway's TypeScript by itself; Vite, which the tests bring along, can.
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const alias = { '@': fileURLToPath(new URL('../src', import.meta.url)) };
const load = async (file) => (await runnerImport(file, { resolve: { alias } })).module;

export const startGateway = async (options) =>
  (await load('./gateway/index.ts')).startGateway(options);

export const signIn = async (gateway) => (await load('./gateway/signIn.ts')).signIn(gateway);
