import { readFileSync } from 'node:fs';
import { type Browser, chromium, type Page } from 'playwright-core';
import { type PreviewServer, preview } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { findChromium } from '../tools/browser.ts';
import { type Chunks, chunksFile } from '../tools/chunks.ts';
import { savedAt } from './saves.ts';

let server: PreviewServer;
let browser: Browser;
beforeAll(async () => {
  server = await preview({ preview: { host: '127.0.0.1', port: 0 }, logLevel: 'warn' });
  const args = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader'];
  browser = await chromium.launch({ executablePath: findChromium(), args });
});
afterAll(async () => {
  await browser?.close();
  await server?.close();
});

/** The built game on a small screen, late in the story. */
const open = async (prepare?: (page: Page) => Promise<unknown>): Promise<Page> => {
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
};

const chunks: Chunks = JSON.parse(readFileSync(chunksFile, 'utf8'));
const managers = Object.keys(chunks).find(file => chunks[file].modules.includes('src/framework/core/qel.ts'));
/** What the game's own registry answers to that, or does. */
const game = (question: string) => `import('./${managers}').then(all => {
  const qel = Object.values(all).find(it => it?.PopupLemb?.show);
  return !!(${question});
})`;
const until = (page: Page, holds: string) => page.waitForFunction(holds, undefined, { polling: 200, timeout: 60_000 });
const stands = (page: Page, scene: string) => until(page, `performance.getEntriesByName('${scene} stands').length`);

test.concurrent('what could not be fetched comes once the network is back', async () => {
  const page = await open();
  await stands(page, 'Main2Scene');
  const askOffline = async (what: string) => {
    await page.context().setOffline(true);
    await page.evaluate(game(what));
    await page.waitForTimeout(2000);
    await page.context().setOffline(false);
  };
  for (const view of ['BagView', 'HallRichView']) {
    await askOffline(`qel.PopupLemb.showByName('${view}')`);
    await until(page, game(`qel.PopupLemb.getViewNode({ name: '${view}' })`));
  }
  await askOffline("qel.SceneMgr.loadSceneWithBundle('AllView', 'StoryPlot201')");
  await stands(page, 'StoryPlot201');

  await page.route('**/res/**', route => route.abort());
  await askOffline("qel.LevelGameMgr.requireEnterLevelScence(qel.MiniGameConfigMgr.getLevelConfig('LevelVosk2_7'))");
  await stands(page, 'LevelVosk2_7');
  await page.waitForTimeout(1000);
  const picture = page.waitForResponse(answer => answer.url().endsWith('/bed_1.png') && answer.ok());
  await page.unroute('**/res/**');
  await picture;
});

test.concurrent('the launch waits for its files, and goes over to a newer page of this game alone', async () => {
  const page = await open(page => page.route('**/assets/*', route => route.abort()));
  await page.waitForTimeout(1000);
  await page.unroute('**/assets/*');
  await stands(page, 'MainScene');
  await page.context().setOffline(true);
  await page.waitForTimeout(2000);
  await page.context().setOffline(false);
  await stands(page, 'Main2Scene');

  const own = await page.content();
  const isLeftFor = async (body: string) => {
    await page.route(page.url(), route => route.fulfill({ body, contentType: 'text/html' }));
    await page.evaluate(() => {
      document.title = 'old';
      dispatchEvent(new Event('vite:preloadError'));
    });
    await page.waitForTimeout(1000);
    return (await page.title()) !== 'old';
  };
  const newer = own.replaceAll(/launch-[\w-]+/g, 'launch-newer');
  expect([await isLeftFor('<h1>WLAN</h1>'), await isLeftFor(own), await isLeftFor(newer)]).toEqual([
    false,
    false,
    true,
  ]);
});
