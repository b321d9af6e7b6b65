import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { type EditionName, editions } from '../src/host/editions/list.ts';

const plainModes = ['development', 'production', 'test'];

/** Where the mode names an edition, the game takes that edition's folder, and is built beside the plain page. */
export const edition = (): Plugin => ({
  name: 'edition',
  config({ build }, { mode }) {
    if (plainModes.includes(mode)) return;
    const folder = editions[mode as EditionName];
    if (!folder) throw new Error(`There is no edition "${mode}", only ${Object.keys(editions).join(', ')}`);
    return {
      resolve: {
        alias: [{ find: /^.*\/editions\/none\.ts$/, replacement: resolve(`src/host/editions/${folder}/index.ts`) }],
      },
      build: { outDir: build?.outDir ?? `dist-${mode}` },
    };
  },
});
