// Bundles the app: `node scripts/build.mjs web` writes dist for the browser tests, `android` dist-android for
// those on a phone. `npm run bench` compares `lean`, without the component catalogue, with the empty `shell`.
import { run } from './project.mjs';

const what = process.argv[2] ?? 'web';
const root = process.cwd();
if (what === 'shell') process.chdir('scripts/bench/shell');

const isPhone = what === 'android' || what === 'ios';
const output = `${root}/${what === 'web' ? 'dist' : `dist-${what}`}`;
const bundle = (options, settings) =>
  run(
    'npx',
    ['expo', 'export', '--platform', isPhone ? what : 'web', '--output-dir', output, ...options],
    { CI: '1', ...settings },
  );

if (isPhone) {
  // First as bytecode: a phone's engine reads less than Node does. What stays is text, which the tests run.
  bundle(['--no-minify']);
  bundle(['--no-minify', '--no-bytecode']);
} else {
  bundle([], {
    ...(what === 'lean' && { WITHOUT_CATALOGUE: '1' }),
    // The built app talks to whoever serves it.
    EXPO_PUBLIC_GATEWAY: '',
    // A getter for each export would weigh on the bundle and on the start.
    EXPO_UNSTABLE_LIVE_BINDINGS: '0',
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
  });
}
