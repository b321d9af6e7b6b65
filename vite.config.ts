import { defineConfig } from 'vitest/config';
import { chunkList, fetchFirst, quickStart, startGroups } from './tools/chunks.ts';
import { edition } from './tools/edition.ts';
import { firstNames } from './tools/firstNames.ts';
import { packer } from './tools/pack/index.ts';

export default defineConfig({
  base: './',
  plugins: [edition(), packer(), firstNames(), quickStart(), fetchFirst(), chunkList()],
  server: { watch: { ignored: ['**/.cache/**', '**/look/**'] } },
  // all of them from the start, so that servers which run side by side agree
  optimizeDeps: { include: ['howler', 'pixi.js', 'planck'] },
  build: {
    target: ['es2022', 'safari16'],
    assetsInlineLimit: 0,
    // the launch chunk holds the renderer
    chunkSizeWarningLimit: 700,
    // scripts are found by the names of their classes
    rolldownOptions: { output: { keepNames: true, codeSplitting: { groups: startGroups } } },
  },
  test: {
    // the first test of each worker loads the whole game
    testTimeout: 120_000,
    hookTimeout: 120_000,
    isolate: false,
    setupFiles: ['tests/setup.ts'],
    silent: 'passed-only',
  },
});
