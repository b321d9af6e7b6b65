import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, relative } from 'node:path';
import { transform } from 'esbuild';
import type { Plugin } from 'vite';
import { scriptEnd } from '../src/engine/manifest.ts';

/** By the name of its file: the chunks that one imports at once, and the modules that it holds. */
type Chunks = Record<string, { imports: string[]; modules: string[] }>;
const chunksFile = '.cache/chunks.json';

/**
 * Left alone, the bundler makes a file of every module that two screens share, and on a slow line each costs a round
 * trip. So what each step of the start needs, with all that it imports, is one file.
 */
export const startGroups = [
  { name: 'ahead', test: /src\/ahead\.ts$/ },
  { name: 'launch', test: /src\/main\.ts$|MainScene\.scene/ },
  {
    name: 'managers',
    test: (id: string) =>
      [
        /(FrameWorkMain|Config|Script1|StoryScene)(\/index\.ts)?$/,
        // what both the prologue and the hall are made of
        /virtual:bundle\/(AllView|Animation|Figures|LoadingScene|Sound|Texture|resources)$/,
        /assets\/skin\/\w+\.tsx?$|src\/framework\/(nodes|scenes|skeletons|touch)\//,
      ].some(part => part.test(id)),
  },
  {
    name: 'hall',
    test: /(Main2Scene\.scene|HallTopUIView|HallHouseView|UIDView|FeedBackFlyBtnView|HallHouseRes\/parts\/\w+)\.tsx$/,
  },
  { name: 'prologue', test: /(StoryPlot1\.scene|StoryTipPnl)\.tsx$/ },
].map((group, i, { length }) => ({ ...group, priority: length - i }));

/** Spares a slow line the round trips in which it would only learn what to ask for next. */
export const quickStart = (): Plugin => ({
  name: 'quick-start',
  apply: 'build',
  // else the page has one script, which waits for all that it imports; so each has a tag, and `ahead` runs when it has come
  config: () => ({ build: { modulePreload: { polyfill: false } } }),
  generateBundle: {
    order: 'pre',
    /** What is imported out of a group gets a file that only hands it on: whoever imports that takes the group itself. */
    handler(_, bundle) {
      const chunks = Object.values(bundle).filter(file => file.type === 'chunk');
      const direct = new Map<string, string>();
      for (const { fileName, code, facadeModuleId } of chunks) {
        const [, names, group] = code.match(/^(?:import|export\{([^}]+)\}from)"([^"]+)";\s*$/) ?? [];
        if (!group || facadeModuleId?.endsWith('.html')) continue;
        const members = (names?.split(',') ?? []).map(pair => {
          const [own, name = own] = pair.split(' as ');
          return `get ${name}(){return it.${own}}`;
        });
        direct.set(`./${basename(fileName)}`, `import("${group}").then(it=>({${members}}))`);
        delete bundle[fileName];
      }
      for (const chunk of chunks)
        chunk.code = chunk.code.replace(/import\([`"'](.+?)[`"']\)/g, (load, file) => direct.get(file) ?? load);
    },
  },
});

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

/** Has the built page import its scripts by `src/engine/scripts.ts`. */
export const fetchFirst = (): Plugin => ({
  name: 'fetch-first',
  apply: 'build',
  // a script that needs no other would not be listed
  config: () => ({
    build: { modulePreload: { resolveDependencies: (file, files) => (files.length ? files : [file]) } },
  }),
  transform: {
    filter: { id: /vite\/preload-helper/ },
    handler(code) {
      const helper = 'export const __vitePreload =';
      if (!code.includes(helper)) throw new Error(`Vite's helper for imports no longer says "${helper}"`);
      return `import { importFetched } from '/src/engine/scripts.ts';
        ${code.replace(helper, `${helper} importFetched;\nconst unused =`)}`;
    },
  },
  generateBundle: {
    order: 'post',
    async handler(_, bundle) {
      const chunks = Object.values(bundle).filter(file => file.type === 'chunk');
      const needed = new Set(chunks.flatMap(({ imports }) => imports));
      for (const chunk of chunks) {
        chunk.code = chunk.code.replace(/\(\)=>import\((?=[`"'])/g, 'get=>get(');
        if (!scriptEnd.test(chunk.code)) chunk.code += 'export{};';
        if (needed.has(chunk.fileName)) await refuseAwait(chunk.fileName, chunk.code);
      }
    },
  },
});

const refuseAwait = (file: string, code: string): Promise<unknown> =>
  transform(code, { supported: { 'top-level-await': false }, logLevel: 'silent' }).catch(({ errors }) => {
    const { lineText, column } = errors[0].location;
    const place = Buffer.from(lineText).toString('utf8', column, column + 80);
    throw new Error(`Safari runs too early what needs ${file}, since that awaits something while it is read: ${place}`);
  });

export const readChunks = (): Chunks => JSON.parse(readFileSync(chunksFile, 'utf8'));

/** All modules that come to the built page together with these. */
export const fetchedWith = (wanted: RegExp[]): string[] => {
  const chunks = readChunks();
  const files = new Set(
    Object.keys(chunks).filter(file => chunks[file].modules.some(id => wanted.some(one => one.test(id)))),
  );
  for (const file of files) for (const next of chunks[file].imports) files.add(next);
  return [...files].flatMap(file => chunks[file].modules);
};
