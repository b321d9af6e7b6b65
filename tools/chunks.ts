import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { relative } from 'node:path';
import type { Plugin } from 'vite';

/** By the name of its file: the chunks that one imports at once, and the modules that it holds. */
export type Chunks = Record<string, { imports: string[]; modules: string[] }>;
export const chunksFile = '.cache/chunks.json';

/**
 * Left alone, the bundler makes a file of every module that two screens share, and on a slow line each costs a round
 * trip. So what each step of the start needs, with all that it imports, is one file.
 */
export const startGroups = [
  { name: 'launch', test: /src\/main\.ts$|MainScene\.scene|virtual:bundle\/main$/, priority: 3 },
  { name: 'managers', test: /(FrameWorkMain|Config|Script1|StoryScene)(\/index\.ts)?$/, priority: 2 },
  {
    name: 'hall',
    test: /(Main2Scene\.scene|HallTopUIView|HallHouseView|UIDView|FeedBackFlyBtnView)\.tsx$/,
    priority: 1,
  },
];

/** Notes what the plain page's build put where, for the tests of what the start and a level load. */
export const chunkList = (): Plugin => ({
  name: 'chunk-list',
  apply: (_, { mode }) => mode === 'production',
  generateBundle(_, bundle) {
    const chunks: Chunks = {};
    for (const chunk of Object.values(bundle))
      if (chunk.type === 'chunk')
        chunks[chunk.fileName] = { imports: chunk.imports, modules: chunk.moduleIds.map(id => relative('.', id)) };
    mkdirSync('.cache', { recursive: true });
    writeFileSync(chunksFile, JSON.stringify(chunks));
  },
});

/** All modules that come to the built page together with these. */
export const fetchedWith = (wanted: RegExp[]): string[] => {
  const chunks: Chunks = JSON.parse(readFileSync(chunksFile, 'utf8'));
  const files = new Set(
    Object.keys(chunks).filter(file => chunks[file].modules.some(id => wanted.some(one => one.test(id)))),
  );
  for (const file of files) for (const next of chunks[file].imports) files.add(next);
  return [...files].flatMap(file => chunks[file].modules);
};
