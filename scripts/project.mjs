// What every script needs before anything is installed: only Node's own modules.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { fileURLToPath } from 'node:url';

const [major, minor] = process.versions.node.split('.').map(Number);
if (!(major > 22 || (major === 22 && minor >= 13) || (major === 20 && minor >= 19))) {
  console.error(`Node 22.13 or newer is needed, this is ${process.versions.node}.`);
  process.exit(1);
}

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
Object.assign(process.env, { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' });

const shell = process.platform === 'win32';

/** Runs a command to its end; a failure ends the script. */
export function run(command, args, env) {
  const started = Date.now();
  const { status } = spawnSync(command, args, {
    stdio: 'inherit',
    env: { ...process.env, ...env },
    shell,
  });
  const seconds = ((Date.now() - started) / 1000).toFixed(1);
  console.log(`${status === 0 ? 'ok' : 'FAILED'} ${command} ${args.join(' ')} (${seconds} s)`);
  if (status !== 0) process.exit(status ?? 1);
}

export const start = (command, args, { env, output = 'inherit' } = {}) =>
  spawn(command, args, {
    stdio: ['ignore', output, 'inherit'],
    env: { ...process.env, ...env },
    shell,
  });

const stamp = 'node_modules/.installed';
const readNeeded = () =>
  ['package-lock.json', 'scripts/mendPackages.mjs']
    .reduce((hash, file) => hash.update(readFileSync(file)), createHash('sha1'))
    .digest('hex');

/** Installs what the lock file names, and mends it, unless that has been done. */
export async function install() {
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === readNeeded()) return;
  console.log('Installing packages, which takes a few minutes.');
  const npm = start('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  // Interrupted, npm would go on for a while, and undo what the next try installs.
  const kill = () =>
    shell ? spawnSync('taskkill', ['/f', '/t', '/pid', npm.pid]) : npm.kill('SIGKILL');
  const stop = () => process.exit(1);
  process.on('exit', kill).on('SIGINT', stop).on('SIGHUP', stop);
  const [status] = await once(npm, 'exit');
  process.off('exit', kill).off('SIGINT', stop).off('SIGHUP', stop);
  if (status !== 0) process.exit(status ?? 1);
  // npm may have been told to skip install scripts.
  await import('./mendPackages.mjs');
}

export const markInstalled = () => writeFileSync(stamp, readNeeded());

export const freePort = (from) =>
  new Promise((resolve) => {
    const server = createServer()
      .once('error', () => resolve(freePort(from + 1)))
      .once('listening', () => server.close(() => resolve(from)));
    server.listen(from);
  });
