import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: {
    // Metro and the linter read the alias in tsconfig.json; Vitest needs its own.
    alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) },
    // Node is no phone: where a module has a browser's twin, tests take that.
    extensions: ['.web.ts', '.web.tsx', '.mjs', '.js', '.mts', '.ts', '.jsx', '.tsx', '.json'],
  },
  test: {
    exclude: ['node_modules/**', 'dist/**'],
    env: { TZ: 'Europe/London' },
    // Enough for a rule. The tests in `e2e` take more.
    testTimeout: 30_000,
    hookTimeout: 30_000,
    expect: { poll: { timeout: 30_000 } },
  },
});
