// `npm test`: types, lint, format, rules, then the built app in a browser, the phone projects, and the app on Android.
import { install, run } from './project.mjs';

await install();
// Once for all: the tests begin several at a time, and only one could install a browser.
const { launchBrowser } = await import('./browser.mjs');
await (await launchBrowser()).close();

run('npx', ['tsc']);
run('npx', ['oxlint', '--deny-warnings']);
run('npx', ['oxfmt', '--check']);
run('npx', ['vitest', 'run', 'src', 'gateway', '--reporter=dot']);
run('node', ['scripts/build.mjs', 'web']);
// Browsers share the processors: fewer at a time are quicker.
run('npx', ['vitest', 'run', 'e2e', '--exclude=e2e/phone', '--maxWorkers=4']);
run('node', ['scripts/prebuild.mjs']);
run('node', ['scripts/build.mjs', 'android']);
run('npx', ['vitest', 'run', 'e2e/phone']);
