import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { build } from 'esbuild';
import type { Page } from 'playwright-core';
import { preview } from 'vite';
import { launchBrowser, patience } from '../tools/browser.ts';
import { readChunks } from '../tools/chunks.ts';
import { savedAt } from './saves.ts';

export interface Built {
  /** The built game on a small screen, late in the story. */
  open(prepare?: (page: Page) => Promise<unknown>): Promise<Page>;
  close(): Promise<void>;
}

export const openBuilt = async (): Promise<Built> => {
  const server = await preview({ preview: { host: '127.0.0.1', port: 0 }, logLevel: 'warn' });
  const browser = await launchBrowser();
  return {
    async open(prepare) {
      const context = await browser.newContext({ viewport: { width: 195, height: 422 } });
      await context.addInitScript(
        texts => {
          for (const [key, text] of localStorage.length ? [] : Object.entries(texts)) localStorage.setItem(key, text);
        },
        savedAt({ task: 60 }),
      );
      const page = await context.newPage();
      await prepare?.(page);
      await page.goto(server.resolvedUrls!.local[0], { waitUntil: 'commit' });
      return page;
    },
    async close() {
      await browser.close();
      await server.close();
    },
  };
};

const scriptWith = (module: string): string => {
  const chunks = readChunks();
  return `./${basename(Object.keys(chunks).find(file => chunks[file].modules.includes(module))!)}`;
};
/** In the page: imports scripts as the game does, so that each is there once. */
const importing = (files: string[], then: string): string =>
  `import('./assets/${scriptWith('src/engine/scripts.ts')}').then(all => {
    const importFetched = Object.values(all).find(it => it?.name === 'importFetched');
    return Promise.all(${JSON.stringify(files)}.map(file => importFetched(get => get(file), [file])${then}));
  })`;

/** All of the game's scripts at once; answers which failed. */
export const importAll = (): string =>
  `${importing(
    readdirSync('dist/assets').map(file => `./${file}`),
    ".then(() => [], error => file + ': ' + error)",
  )}.then(all => all.flat())`;

/** What the game's own registry answers to that, or does. */
export const game = (question: string): string =>
  `${importing([scriptWith('src/framework/core/qel.ts')], '')}.then(([all]) => {
    const qel = Object.values(all).find(it => it?.PopupLemb?.show);
    return ${question};
  })`;

/** What `tests/player.ts` takes of the engine, by the names that stay in the built page: those of classes and functions. */
const engine = { assets: 'Assets', loop: 'Loop', middleOf: '', ScrollView: '', screen: 'Screen', touch: 'TouchInput' };

/** Brings `tests/player.ts` into the built page, as `player`. */
export const bringPlayer = async (evaluate: (code: string) => Promise<unknown>): Promise<void> => {
  const found = Object.entries(engine).map(
    ([name, type]) =>
      `export const ${name} = handedOn.find(it => (it?.${type ? 'constructor?.' : ''}name) === '${type || name}');`,
  );
  const { outputFiles } = await build({
    entryPoints: ['tests/player.ts'],
    bundle: true,
    write: false,
    globalName: 'player',
    plugins: [
      {
        name: 'built engine',
        setup(build) {
          build.onResolve({ filter: /^#engine$/ }, () => ({ path: 'engine', namespace: 'built' }));
          build.onLoad({ filter: /./, namespace: 'built' }, () => ({ contents: found.join('\n') }));
        },
      },
    ],
  });
  const parts = importing(['src/engine/loop.ts', 'src/framework/core/qel.ts'].map(scriptWith), '');
  await evaluate(`${parts}.then(all => { globalThis.handedOn = all.flatMap(Object.values); })`);
  await evaluate(`void (0, eval)(${JSON.stringify(`${outputFiles[0].text};globalThis.player = player`)})`);
};

const patiently = { polling: 200, timeout: patience };
export const until = (page: Page, holds: string) => page.waitForFunction(holds, undefined, patiently);
/** A strict policy lets the page judge no text. */
export const stands = (page: Page, scene: string) =>
  page.waitForFunction(name => performance.getEntriesByName(name).length, `${scene} stands`, patiently);
