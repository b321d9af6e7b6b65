import { mkdirSync, writeFileSync } from 'node:fs';
import { relative } from 'node:path';
import type { Plugin } from 'vite';

/** By the name of its file: the chunks that one imports at once, and the modules that it holds. */
export type Chunks = Record<string, { imports: string[]; modules: string[] }>;
export const chunksFile = '.cache/chunks.json';

/** Notes what the build put where, for the test of what the start loads. */
export const chunkList = (): Plugin => ({
  name: 'chunk-list',
  generateBundle(_, bundle) {
    const chunks: Chunks = {};
    for (const chunk of Object.values(bundle))
      if (chunk.type === 'chunk')
        chunks[chunk.fileName] = { imports: chunk.imports, modules: chunk.moduleIds.map(id => relative('.', id)) };
    mkdirSync('.cache', { recursive: true });
    writeFileSync(chunksFile, JSON.stringify(chunks));
  },
});
