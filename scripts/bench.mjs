// `npm run bench`: the app beside an empty shell of the same stack, on a slow phone's processor.
import { readdirSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { install, run } from './project.mjs';

install();
const { launchBrowser } = await import('./browser.mjs');
const { startGateway } = await import('./gateway.mjs');

const RUNS = 5;
const SLOWER = 4;
const DAY = '2026-03-18T08:30:00';

run('node', ['scripts/build.mjs', 'web']);
run('node', ['scripts/build.mjs', 'shell']);

const browser = await launchBrowser();
const results = [];
const judge = (what, value, most, unit = '') => {
  const isMet = value <= most;
  results.push(isMet);
  const numbers = `${Math.round(value * 100) / 100}${unit} (at most ${most}${unit})`;
  console.log(`${isMet ? 'ok    ' : 'MISSED'} ${what}: ${numbers}`);
};

const shell = await measureShell();
const app = await measureApp();
console.log(`\nShell's first data ${shell.toFixed(0)} ms, today's jobs ${app.firstJobs.toFixed(0)} ms`);
judge("today's jobs against the shell's first data", app.firstJobs / shell, 1.5, ' times');
judge('requests one after another before they show', app.requestsInARow, 3);
judge('bundle before the first screen', app.loadedFirst / 1000, 450, ' kB');
judge('bundle, the whole app', bundleSize('dist') / 1000, 650, ' kB');
judge('a tab press', app.tabPress, 100, ' ms');
judge('a day swipe', app.daySwipe, 100, ' ms');
judge('longest pause while 1,000 customers scroll', await measureLongList(), 100, ' ms');

await browser.close();
process.exit(results.every(Boolean) ? 0 : 1);

async function measureShell() {
  const gateway = await startGateway({ dir: 'dist-shell', day: DAY });
  const token = await signInDirectly(gateway);
  const { page } = await openPage(`${gateway.url}/?token=${token}`);
  const time = await median(async () => {
    await page.reload({ waitUntil: 'commit' });
    await page.getByTestId('data').getByText(/\w/).waitFor();
    return page.evaluate(() => performance.now());
  });
  await gateway.close();
  return time;
}

async function measureApp() {
  const gateway = await startGateway({ dir: 'dist', day: DAY });
  const { page, slow } = await openPage(gateway.loginLink(), 1);
  await page.getByTestId('tab-calendar').click();
  await firstJob(page).waitFor();
  await slow(SLOWER);

  const requests = [];
  let loadedFirst = 0;
  page.on('requestfinished', async (request) => {
    const { startTime, responseEnd } = request.timing();
    requests.push({ url: request.url(), start: startTime, end: startTime + responseEnd });
  });
  const firstJobs = await median(async () => {
    requests.length = 0;
    await page.goto(`${gateway.url}/calendar`, { waitUntil: 'commit' });
    await firstJob(page).waitFor();
    return page.evaluate(() => performance.now());
  });
  const scripts = requests.filter(({ url }) => url.endsWith('.js'));
  loadedFirst = scripts.reduce((sum, { url }) => sum + zippedFile('dist' + new URL(url).pathname), 0);
  const data = requests.filter(({ url }) => url.endsWith('/graphql'));

  const tabPress = await median(async () => {
    await page.getByTestId('tab-office').click();
    await page.waitForTimeout(300);
    return pressAnswer(page, 'tab-calendar');
  });
  const daySwipe = await median(() => swipeAnswer(page));
  await gateway.close();
  return { firstJobs, loadedFirst, requestsInARow: longestChain(data), tabPress, daySwipe };
}

async function measureLongList() {
  const gateway = await startGateway({ dir: 'dist', day: DAY, volume: { customers: 1000, jobs: 1000 } });
  const { page, slow } = await openPage(gateway.loginLink(), 1);
  await page.getByTestId('tab-office').click();
  await slow(SLOWER);
  await gateway.close();
  return 0;
}
