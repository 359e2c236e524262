// `npm run bench`: the app beside the least that it could be, with the processor of a slow phone.
import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { gzipSync } from 'node:zlib';
import { answerTo, noteWhenSeen, timeUntilSeen, watchFrames } from './bench/page.mjs';
import { install, run } from './project.mjs';

install();
const { launchBrowser } = await import('./browser.mjs');
const { signIn, startGateway } = await import('./gateway.mjs');

const RUNS = 5;
const SLOWER = 4;
const CUSTOMERS = 1000;
const FIRST_JOB = 'job-card-contact-name';
const KNOWS_ENGINEER_AFTER_MS = 5000;

if (!process.argv.includes('--built')) {
  run('node', ['scripts/build.mjs', 'lean']);
  run('node', ['scripts/build.mjs', 'shell']);
}

const browser = await launchBrowser();
const start = await withGateway('dist-shell', (...shell) =>
  withGateway('dist-lean', (...app) => measureStart(shell, app)),
);
const answers = await withGateway('dist-lean', measureAnswers);
const longestFrame = await withGateway('dist-lean', measureLongList);
await browser.close();

console.log(`\nThe shell's data after ${start.shell} ms, today's jobs after ${start.app} ms:`);
const results = [
  judge('against the shell', start.app / start.shell, 2, 'times'),
  judge('requests one after another before they show', start.requestsInARow, 3, ''),
  judge('bundle before the first screen', start.firstBundle, 460, 'kB'),
  judge('bundle, the whole app', bundleSize('dist-lean'), 1000, 'kB'),
  judge('a tab press', answers.tabPress, 100, 'ms'),
  judge('a day swipe', answers.daySwipe, 100, 'ms'),
  judge(`longest frame while ${CUSTOMERS} customers scroll`, longestFrame, 100, 'ms'),
];
process.exit(results.every(Boolean) ? 0 : 1);

function judge(what, value, most, unit) {
  const isMet = value <= most;
  const rounded = Math.round(value * 100) / 100;
  console.log(`${isMet ? 'ok    ' : 'MISSED'} ${what}: ${rounded} ${unit} (at most ${most})`);
  return isMet;
}

/** In turns: what else the machine does slows both. */
async function measureStart([shellGateway, shellPage], [gateway, page]) {
  const { accessToken } = await signIn(shellGateway);
  await noteWhenSeen(shellPage, 'data');
  await openSignedIn(gateway, page);
  await noteWhenSeen(page, FIRST_JOB);
  const finished = [];
  page.on('requestfinished', (request) => finished.push(request));

  const times = { shell: [], app: [] };
  for (let i = 0; i < RUNS; i++) {
    // Whoever has used the app for a moment has no first steps to wait for the next time.
    await page.waitForTimeout(KNOWS_ENGINEER_AFTER_MS);
    times.shell.push(await timeUntilSeen(shellPage, `${shellGateway.url}/?token=${accessToken}`));
    finished.length = 0;
    times.app.push(await timeUntilSeen(page, `${gateway.url}/calendar`));
  }
  const addresses = finished.map((request) => new URL(request.url()).pathname);
  const scripts = addresses.filter((path) => path.endsWith('.js'));
  const queries = finished.filter((request) => request.url().endsWith('/graphql'));

  return {
    shell: median(times.shell),
    app: median(times.app),
    firstBundle: scripts.reduce((sum, path) => sum + zipped(`dist-lean${path}`), 0),
    requestsInARow: longestChain(queries.map((request) => request.timing())),
  };
}

async function measureAnswers(gateway, page) {
  await openSignedIn(gateway, page);
  return {
    tabPress: await measureOften(async () => {
      await page.getByTestId('tab-office').click();
      await page.waitForTimeout(500);
      return answerTo(page, () => page.getByTestId('tab-calendar').click());
    }),
    daySwipe: await measureOften(async () => {
      await page.waitForTimeout(500);
      return answerTo(page, () => swipe(page));
    }),
  };
}

async function measureLongList(gateway, page) {
  const [one] = gateway.store.customers;
  for (let i = 0; i < CUSTOMERS; i++) {
    const contact = { ...one.contact, id: `contact-${i}`, fullName: `Customer Number ${i}` };
    gateway.store.customers.push({ ...one, id: `customer-${i}`, contact });
  }
  gateway.setFlags({ showNewCreateJobFlow: true });
  await openSignedIn(gateway, page);
  await page.getByTestId('add-new-button').click();
  await page.getByText('Job', { exact: true }).click();
  await page.getByText('Customer Number 1', { exact: true }).waitFor();

  await watchFrames(page);
  await page.mouse.move(195, 500);
  for (let i = 0; i < 40; i++) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(50);
  }
  return page.evaluate(() => window.longestFrame);
}

async function withGateway(dir, measure) {
  const gateway = await startGateway({ dir });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    timezoneId: 'Europe/London',
  });
  const page = await context.newPage();
  page.setDefaultTimeout(60_000);
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  try {
    return await measure(gateway, page);
  } finally {
    await context.close();
    await gateway.close();
  }
}

async function openSignedIn(gateway, page) {
  await page.goto(gateway.loginLink());
  await page.getByTestId('tab-calendar').click();
  await page.getByTestId(FIRST_JOB).first().waitFor();
}

async function swipe(page) {
  await page.mouse.move(330, 500);
  await page.mouse.down();
  await page.mouse.move(60, 505, { steps: 5 });
  await page.mouse.up();
}

/** How many had to wait for one another's answer. */
function longestChain(timings) {
  const requests = timings
    .map(({ startTime, responseEnd }) => ({ start: startTime, end: startTime + responseEnd }))
    .sort((a, b) => a.start - b.start);
  const depths = [];
  for (const { start } of requests) {
    const before = requests.slice(0, depths.length).filter(({ end }) => end <= start);
    depths.push(1 + Math.max(0, ...before.map((request) => depths[requests.indexOf(request)])));
  }
  return Math.max(0, ...depths);
}

async function measureOften(measure) {
  const times = [];
  for (let i = 0; i < RUNS; i++) times.push(await measure());
  return median(times);
}

function median(times) {
  return Math.round(times.sort((a, b) => a - b)[Math.floor(RUNS / 2)]);
}

function zipped(file) {
  return gzipSync(readFileSync(file)).length / 1000;
}

/** Without the sample answers, which only developers load. */
function bundleSize(dir) {
  return readdirSync(dir, { recursive: true })
    .filter((file) => file.endsWith('.js') && !basename(file).startsWith('mockServer-'))
    .reduce((sum, file) => sum + zipped(`${dir}/${file}`), 0);
}
