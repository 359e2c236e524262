// Bundles the app: `node scripts/build.mjs web` writes dist for the browser tests, `android` dist-android for
// those on a phone. `npm run bench` compares `lean`, without the component catalogue, with the bare `shell`.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { run } from './project.mjs';

const what = process.argv[2] ?? 'web';
const root = process.cwd();
if (what === 'shell') process.chdir('scripts/bench/shell');

const isPhone = what === 'android' || what === 'ios';
const platform = isPhone ? what : 'web';
const output = `${root}/${what === 'web' ? 'dist' : `dist-${what}`}`;
const bundle = (options, env) =>
  run('npx', ['expo', 'export', '--platform', platform, '--output-dir', output, ...options], {
    CI: '1',
    ...env,
  });

if (isPhone) {
  bundle(['--no-bytecode', '--no-minify']);
  compile(`${output}/_expo/static/js/${what}`);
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

/** The tests run a phone's bundle in Node, which reads more than a phone's own engine does. */
function compile(folder) {
  const system = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform];
  const options = ['-w', '-O0', '-emit-binary', '-out', `${output}/index.hbc`];
  const [bundle] = readdirSync(folder);
  // Joined, since Windows starts no program by a path with slashes.
  run(join('node_modules/hermes-compiler/hermesc', system, 'hermesc'), [
    ...options,
    `${folder}/${bundle}`,
  ]);
}
