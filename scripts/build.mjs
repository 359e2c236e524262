// Bundles the app: `node scripts/build.mjs web` writes dist, which the browser tests and `npm run bench` serve.
import { run } from './project.mjs';

const what = process.argv[2] ?? 'web';
const root = process.cwd();
if (what === 'shell') process.chdir('scripts/bench/shell');

const platform = what === 'shell' ? 'web' : what;
const output = `${root}/${what === 'web' ? 'dist' : `dist-${what}`}`;
run('npx', ['expo', 'export', '--platform', platform, '--output-dir', output], {
  CI: '1',
  // The built app talks to whoever serves it.
  EXPO_PUBLIC_GATEWAY: '',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
});
