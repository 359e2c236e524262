// `npm start`: the local gateway and the app in the browser, and a link that signs in.
import { createInterface } from 'node:readline';
import { freePort, install, start } from './project.mjs';

// By itself it may go on in the background.
if (process.env.npm_lifecycle_event) await import('./endWithParent.mjs');
await install();
console.log('Starting: the first time, this takes a minute.');
const { startGateway } = await import('./gateway.mjs');

const port = await freePort(Number(process.env.PORT ?? 4000));
const appPort = await freePort(8081);
const appUrl = `http://localhost:${appPort}`;
const gateway = await startGateway({ port, appUrl });

const expo = ['--import=./scripts/endWithParent.mjs', 'node_modules/expo/bin/cli'];
const app = start('node', [...expo, 'start', '--web', '--port', String(appPort)], {
  env: {
    // A phone knows this machine by another address.
    EXPO_PUBLIC_GATEWAY: process.env.EXPO_PUBLIC_GATEWAY ?? gateway.url,
    BROWSER: process.env.BROWSER ?? 'none',
  },
  // In a terminal it would offer keys and a code that lead nowhere, and end with Node 20.
  output: 'pipe',
});
// Of no use either: how it starts, and an address that doesn't sign in.
const greeting = /^($|Starting |Waiting on |Logs for )/;
createInterface(app.stdout).on('line', (line) => greeting.test(line) || console.log(line));
app.on('exit', (code) => process.exit(code ?? 0));

while (!(await isReady())) await new Promise((resolve) => setTimeout(resolve, 300));
console.log(`
The app:     ${appUrl}
Sign in:     ${gateway.url}/gateway/login
The gateway: ${gateway.url}  (mailbox, switches)
Ctrl+C stops both.
`);

/** The first time, the bundler takes a while to make what the page asks for. */
async function isReady() {
  try {
    const page = await (await fetch(appUrl)).text();
    const [, script] = /<script src="([^"]+)"/.exec(page);
    await (await fetch(new URL(script, appUrl))).text();
    return true;
  } catch {
    return false;
  }
}
