// `npm run bench`: the app beside the least that it could be, with the processor of a slow phone.
import { readdirSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { gzipSync } from 'node:zlib';
import { answerTo, longestFrame, noteWhenSeen, timeUntilSeen } from './bench/page.mjs';
import { install, run } from './project.mjs';

await install();
const { launchBrowser } = await import('./browser.mjs');
const { signIn, startGateway } = await import('./gateway.mjs');

const RUNS = 5;
const PRESSES = 9;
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
const answers = await withGateway('dist-shell', (...shell) =>
  withGateway('dist-lean', (...app) => measureAnswers(shell, app)),
);
await browser.close();

console.log(`
The shell's data after ${start.shell} ms, today's jobs after ${start.app} ms.
The shell is drawn anew ${answers.shell} ms after a press. The app answers a tab press after ${answers.tabPress} ms and a swipe to
another day after ${answers.daySwipe} ms; while ${CUSTOMERS} customers scroll, a picture stands for up to ${answers.scroll} ms.
`);
const results = [
  judge('the start, against the shell', start.app / start.shell, 2, 'times'),
  judge('requests one after another before they show', start.requestsInARow, 3, ''),
  judge('bundle before the first screen', start.firstBundle, 460, 'kB'),
  judge('bundle, the whole app', bundleSize('dist-lean'), 1000, 'kB'),
  // On a quiet machine the shell takes the 100 ms that an answer may take.
  judge('a tab press, against the shell', answers.tabPress / answers.shell, 1, 'times'),
  judge('a day swipe, against the shell', answers.daySwipe / answers.shell, 1, 'times'),
  judge('a scrolled list, against the shell', answers.scroll / answers.shell, 1, 'times'),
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
  let finished = [];
  page.on('requestfinished', (request) => finished.push(request));

  const times = { shell: [], app: [] };
  const bundles = [];
  for (let i = 0; i < RUNS; i++) {
    // Whoever has used the app for a moment has no first steps to wait for the next time.
    await page.waitForTimeout(KNOWS_ENGINEER_AFTER_MS);
    times.shell.push(await timeUntilSeen(shellPage, `${shellGateway.url}/?token=${accessToken}`));
    finished = [];
    times.app.push(await timeUntilSeen(page, `${gateway.url}/calendar`));
    const addresses = finished.map((request) => new URL(request.url()).pathname);
    const scripts = addresses.filter((path) => path.endsWith('.js'));
    bundles.push(scripts.reduce((sum, path) => sum + zipped(`dist-lean${path}`), 0));
  }
  const queries = finished.filter((request) => request.url().endsWith('/graphql'));

  return {
    shell: median(times.shell),
    app: median(times.app),
    // On a busy machine what comes later may be there before it is asked.
    firstBundle: Math.min(...bundles),
    requestsInARow: longestChain(queries.map((request) => request.timing())),
  };
}

/** In turns, too, and always of the same day: the next one may have no jobs. */
async function measureAnswers([shellGateway, shellPage], [gateway, page]) {
  addCustomers(gateway);
  gateway.setFlags({ showNewCreateJobFlow: true });
  const { accessToken } = await signIn(shellGateway);
  await shellPage.goto(`${shellGateway.url}/?token=${accessToken}`);
  await openSignedIn(gateway, page);
  const rest = (ms = 500) => page.waitForTimeout(ms);

  const times = { shell: [], tabPress: [], daySwipe: [], scroll: [] };
  for (let i = 0; i < PRESSES; i++) {
    await rest();
    times.shell.push(await answerTo(shellPage, () => shellPage.getByTestId('data').click()));
    await page.getByTestId('tab-office').click();
    await rest();
    times.tabPress.push(await answerTo(page, () => page.getByTestId('tab-calendar').click()));
    await rest();
    await swipe(page, { from: 330, to: 60 });
    await rest();
    times.daySwipe.push(await answerTo(page, () => swipe(page, { from: 60, to: 330 })));
    await rest();
    await page.getByTestId('add-new-button').click();
    await page.getByText('Job', { exact: true }).click();
    await page.getByText('Customer Number 1', { exact: true }).waitFor();
    // Known customers show at once, and are fetched again.
    await rest(2000);
    times.scroll.push(await longestFrame(page, () => scroll(page)));
    await page.goBack();
  }
  return Object.fromEntries(Object.entries(times).map(([what, all]) => [what, median(all)]));
}

function addCustomers({ store }) {
  const [one] = store.customers;
  for (let i = 0; i < CUSTOMERS; i++) {
    const contact = { ...one.contact, id: `contact-${i}`, fullName: `Customer Number ${i}` };
    store.customers.push({ ...one, id: `customer-${i}`, contact });
  }
}

async function scroll(page) {
  await page.mouse.move(195, 500);
  for (let i = 0; i < 40; i++) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(50);
  }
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

async function swipe(page, { from, to }) {
  await page.mouse.move(from, 500);
  await page.mouse.down();
  await page.mouse.move(to, 505, { steps: 5 });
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

function median(times) {
  return Math.round(times.sort((a, b) => a - b)[Math.floor(times.length / 2)]);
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
