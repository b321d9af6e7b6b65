/*
 * Plays the built game in a browser and spoils its network, then checks that the game recovers.
 * The tests run concurrently on one shared `built`, and each opens its own page from it. Faults
 * come in two kinds: the whole context goes offline, or a route aborts, holds back or rewrites
 * chosen requests. A route that must affect the start of the game is set in the callback given to
 * `built.open`; the others are set once a scene stands.
 */
import { readFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Built, bringPlayer, game, openBuilt, stands, until } from './built.ts';

let built: Built;
beforeAll(async () => {
  built = await openBuilt();
});
// If `openBuilt` throws, `built` is still undefined, and the optional call keeps a second error
// from hiding the first.
afterAll(() => built?.close());

/**
 * The two seconds are real time, long enough for the request to fail. The network is back on
 * return, so callers can check that the thing arrives without being asked for again.
 */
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
    // A handler that does nothing leaves the request pending, so the picture cannot have been
    // asked for by the launch script.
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

  // The network is back after `askOffline`, but these pictures still fail: the level has to stand
  // without them.
  await page.route('**/res/**', route => route.abort());
  await askOffline(
    page,
    "qel.LevelGameMgr.requireEnterLevelScence(qel.MiniGameConfigMgr.getLevelConfig('LevelVosk2_7'))",
  );
  await stands(page, 'LevelVosk2_7');
  await page.waitForTimeout(1000);
  // The wait begins before the route is lifted, or a quick answer could slip by unseen.
  const picture = page.waitForResponse(answer => answer.url().endsWith('/bed_1.png') && answer.ok());
  await page.unroute('**/res/**');
  await picture;
});

test.concurrent.for([
  ['script', 'BagView', '**/BagView*'],
  ['pictures', 'PhoneView', '**/pages/*'],
])(
  "when nothing comes of a screen's %s, the player is told, is free again, and may ask again",
  async ([, view, files]) => {
    const page = await built.open();
    await stands(page, 'Main2Scene');
    await bringPlayer(code => page.evaluate(code));
    // `void` drops the result, so `evaluate` does not wait for a promise that hangs as long as the
    // files do.
    const ask = game(`void qel.PopupLemb.showByName('${view}')`);
    // The requests neither succeed nor fail, so the toast can't be the answer to a network error.
    await page.route(files, () => {});
    await page.evaluate(ask);
    await until(page, "player.isShown('Toast') && player.text('Toast').startsWith('遇到一点问题')");
    expect(await page.evaluate(`['block', '${view}'].filter(player.isShown)`)).toEqual([]);
    await page.unroute(files);
    await page.evaluate(ask);
    await until(page, `player.isShown('${view}')`);
  },
);

test.concurrent('under the policy that the README names it plays as well', async () => {
  const page = await built.open(page =>
    page.route('**/', async route => {
      const response = await route.fetch();
      // Takes what stands between backticks from `default-src` on. Without such a passage the
      // match is null and the destructuring throws.
      const [policy] = readFileSync('README.md', 'utf8').match(/(?<=`)default-src[^`]+/)!;
      await route.fulfill({ response, headers: { ...response.headers(), 'Content-Security-Policy': policy } });
    }),
  );
  await stands(page, 'Main2Scene');
});

test.concurrent('the launch comes though one of its first files fails, and nothing comes of it the next time', async () => {
  let tries = 0;
  const page = await built.open(page =>
    page.route('**/launch-*.js', route => {
      // Request 1 is aborted, request 2 stays pending because neither branch takes it, and request
      // 3 goes through.
      tries++;
      if (tries === 1) route.abort();
      else if (tries > 2) route.continue();
    }),
  );
  await stands(page, 'MainScene');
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
  // Serves `body` at the page's own address and reports whether the document was replaced: a title
  // that is still "old" means that the page stayed.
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
  // The calls run in order, and the newest route wins. The body that is followed comes last, since
  // it replaces the document under test.
  expect([await isLeftFor('<h1>WLAN</h1>'), await isLeftFor(own), await isLeftFor(newer)]).toEqual([
    false,
    false,
    true,
  ]);
});

test.concurrent('of several pages the last that was seen has the save, and an older one gives way when it can', async () => {
  const older = await built.open();
  await stands(older, 'Main2Scene');
  await older.evaluate(() => {
    document.title = 'older';
  });
  const tap = async () => {
    await older.mouse.click(5, 300);
    await older.waitForTimeout(1000);
    return [await older.title(), await older.textContent('#game')];
  };

  // A page of the same context shares its storage with the older one.
  const newer = await older.context().newPage();
  await newer.addInitScript(() => {
    // Configurable, so that the page can be made visible further down.
    Object.defineProperty(document, 'hidden', { value: true, configurable: true });
    const uses: string[] = Object.assign(window, { uses: [] }).uses;
    for (const name of ['getItem', 'setItem', 'removeItem', 'clear', 'key'] as const) {
      const use = Storage.prototype[name] as (...args: unknown[]) => unknown;
      Storage.prototype[name] = function (this: Storage, ...args: unknown[]) {
        uses.push(`${name} ${args}`);
        return use.apply(this, args);
      } as never;
    }
  });
  await newer.goto(older.url(), { waitUntil: 'commit' });
  await until(newer, "performance.getEntriesByType('resource').some(({ name }) => name.includes('managers'))");
  await newer.waitForTimeout(2000);
  // While hidden, the newer page has not touched the storage, and the older one plays on without a
  // message.
  expect([await newer.evaluate('uses'), await tap()]).toEqual([[], ['older', '']]);

  await newer.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: false });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await stands(newer, 'Main2Scene');
  // Offline the older page cannot load anew, so it keeps its title and shows the message at both
  // taps. Its title changes back once it can reload.
  await older.context().setOffline(true);
  for (const _ of [1, 2]) expect(await tap()).toEqual(['older', expect.stringContaining('另一个页面')]);
  await older.context().setOffline(false);
  await until(older, "document.title === '雪岭镇'");
});
