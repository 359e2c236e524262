// The browser for tests and measurements: the one in CHROME_PATH, an installed one, or one installed now.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from 'playwright-core';

const isRoot = process.getuid?.() === 0;

async function open() {
  const paths = [
    process.env.CHROME_PATH,
    '/usr/bin/chromium',
    '/usr/bin/chromium-browser',
    '/snap/bin/chromium',
  ];
  const choices = [
    ...paths
      .filter((path) => path && existsSync(path))
      .map((executablePath) => ({ executablePath })),
    { channel: 'chrome' },
    { channel: 'msedge' },
    {},
  ];
  for (const choice of choices) {
    try {
      return await chromium.launch({ ...choice, args: isRoot ? ['--no-sandbox'] : [] });
    } catch {
      // The next one may be there.
    }
  }
  return undefined;
}

export async function launchBrowser() {
  const found = await open();
  if (found) return found;

  console.log('No browser found: installing one.');
  const install =
    isRoot && existsSync('/usr/bin/apt-get')
      ? 'apt-get update -qq && apt-get install -y -qq --no-install-recommends chromium'
      : 'npx playwright-core install chromium';
  spawnSync(install, { shell: true, stdio: 'inherit' });

  const installed = await open();
  if (installed) return installed;
  throw new Error('Install Chrome, Edge or Chromium, or name one in CHROME_PATH.');
}
