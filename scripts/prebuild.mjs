// Writes the Android and iOS projects in a copy, which proves that every plugin of app.config.ts works.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from './project.mjs';

const root = process.cwd();
const copy = mkdtempSync(join(tmpdir(), 'zervio-'));
process.on('exit', () => rmSync(copy, { recursive: true, force: true }));

for (const name of ['app.config.ts', 'package.json', 'assets'])
  cpSync(name, join(copy, name), { recursive: true });
symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'), 'junction');

process.chdir(copy);
// The error reporter's plugin comes with a token.
run('npx', ['expo', 'prebuild', '--no-install'], { CI: '1', SENTRY_AUTH_TOKEN: 'any' });
process.chdir(root);
