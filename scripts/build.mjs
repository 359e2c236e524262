// Bundles the app: `node scripts/build.mjs web` writes dist, as the browser tests and `npm run bench` serve it.
import { run } from './project.mjs';

const platform = process.argv[2] ?? 'web';
run('npx', ['expo', 'export', '-p', platform, '--output-dir', platform === 'web' ? 'dist' : `dist-${platform}`], {
  CI: '1',
  // The built app talks to whoever serves it.
  EXPO_PUBLIC_GATEWAY: '',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
});
