import { defineConfig } from 'vitest/config';

/** The tests that open the real page in a browser. */
export default defineConfig({
  // each draws by the processor alone, and too many at once run into their time limits
  test: { include: ['tests/*.page.ts'], testTimeout: 300_000, hookTimeout: 180_000, maxWorkers: 3, maxConcurrency: 3 },
});
