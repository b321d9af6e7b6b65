import { defineConfig } from 'vitest/config';

/** The tests that open the real page in a browser. */
export default defineConfig({
  test: { include: ['tests/*.page.ts'], testTimeout: 180_000, hookTimeout: 180_000 },
});
