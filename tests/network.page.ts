import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Built, game, openBuilt, stands, until } from './built.ts';

let built: Built;
beforeAll(async () => {
  built = await openBuilt();
});
afterAll(() => built?.close());

const askOffline = async (page: Page, what: string) => {
  await page.context().setOffline(true);
  await page.evaluate(game(what));
  await page.waitForTimeout(2000);
  await page.context().setOffline(false);
};
const openOffline = async (page: Page, view: string) => {
  await askOffline(page, `qel.PopupLemb.showByName('${view}')`);
  await until(page, game(`!!qel.PopupLemb.getViewNode({ name: '${view}' })`));
};

test.concurrent('the launch picture is on its way before the engine has come', async () => {
  let picture: Promise<unknown> | undefined;
  await built.open(page => {
    picture = page.waitForRequest('**/pages/*.webp');
    return page.route('**/launch-*.js', () => {});
  });
  await picture;
});

test.concurrent('what could not be fetched comes once the network is back', async () => {
  const page = await built.open();
  await stands(page, 'Main2Scene');
  for (const view of ['BagView', 'HallRichView']) await openOffline(page, view);
  await askOffline(page, "qel.SceneMgr.loadSceneWithBundle('AllView', 'StoryPlot201')");
  await stands(page, 'StoryPlot201');

  await page.route('**/res/**', route => route.abort());
  await askOffline(
    page,
    "qel.LevelGameMgr.requireEnterLevelScence(qel.MiniGameConfigMgr.getLevelConfig('LevelVosk2_7'))",
  );
  await stands(page, 'LevelVosk2_7');
  await page.waitForTimeout(1000);
  const picture = page.waitForResponse(answer => answer.url().endsWith('/bed_1.png') && answer.ok());
  await page.unroute('**/res/**');
  await picture;
});

test.concurrent('the launch waits for its files, and goes over to a newer page of this game alone', async () => {
  const page = await built.open(page => page.route('**/assets/*', route => route.abort()));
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
      dispatchEvent(new Event('script-missing'));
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
