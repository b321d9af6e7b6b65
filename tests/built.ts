import type { Page } from 'playwright-core';
import { preview } from 'vite';
import { launchBrowser } from '../tools/browser.ts';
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

/** What the game's own registry answers to that, or does. */
export const game = (question: string): string => {
  const chunks = readChunks();
  const managers = Object.keys(chunks).find(file => chunks[file].modules.includes('src/framework/core/qel.ts'));
  return `import('./${managers}').then(all => {
    const qel = Object.values(all).find(it => it?.PopupLemb?.show);
    return ${question};
  })`;
};

export const until = (page: Page, holds: string) =>
  page.waitForFunction(holds, undefined, { polling: 200, timeout: 60_000 });
export const stands = (page: Page, scene: string) =>
  until(page, `performance.getEntriesByName('${scene} stands').length`);
