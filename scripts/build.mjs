// Bundles the app: `node scripts/build.mjs web` writes dist for the browser tests, `android` or `ios` a
// phone's bundle. `npm run bench` compares `lean`, without the component catalogue, with the empty `shell`.
import { run } from './project.mjs';

const what = process.argv[2] ?? 'web';
const root = process.cwd();
if (what === 'shell') process.chdir('scripts/bench/shell');

const platform = what === 'shell' || what === 'lean' ? 'web' : what;
const output = `${root}/${what === 'web' ? 'dist' : `dist-${what}`}`;
run('npx', ['expo', 'export', '--platform', platform, '--output-dir', output], {
  CI: '1',
  ...(what === 'lean' && { WITHOUT_CATALOGUE: '1' }),
  // The built app talks to whoever serves it.
  EXPO_PUBLIC_GATEWAY: '',
  // A getter for each export would weigh on the bundle and on the start.
  EXPO_UNSTABLE_LIVE_BINDINGS: '0',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
});
