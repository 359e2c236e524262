import { defineConfig } from 'vitest/config';

// Metro and the linter read the alias in tsconfig.json; Vitest needs its own.
export default defineConfig({
  resolve: { alias: { '@': new URL('./src', import.meta.url).pathname } },
  test: { exclude: ['node_modules/**', 'dist/**'], env: { TZ: 'Europe/London' } },
});
