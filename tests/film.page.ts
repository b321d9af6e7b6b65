/*
 * Takes the built game through a chain of scene and screen changes, films each in the browser and
 * expects no hole in the picture. The changes are strings of code that run inside the page. They
 * share one page per processor speed and each starts where the last one ended, so their order
 * matters.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Built, game, openBuilt, stands } from './built.ts';

let built: Built;
beforeAll(async () => {
  built = await openBuilt();
});
afterAll(() => built?.close());

const view = (name: string) => `qel.PopupLemb.getViewNode({ name: '${name}' }).getComponent('${name}')`;
/** In the order in which a player goes these ways. */
const changes = {
  office: "qel.LevelGameMgr.requireEnterLevelScence(qel.MiniGameConfigMgr.getLevelConfig('LevelVosk2_7'))",
  replay: 'qel.LevelGameMgr.requireReplayGame()',
  next: "qel.LevelStateMgr.nextGame('LevelVosk2_7')",
  back: 'qel.LevelGameMgr.requireCloseGame()',
  street: `${view('OfficeView')}.closeSelf()`,
  city: 'qel.HallViewMgr.requireGoRich()',
  home: 'qel.HallViewMgr.requireBackHome()',
  out: 'qel.HallViewMgr.requireGoOutside()',
};
const fades = {
  store: "qel.PopupLemb.showByName('StoreView')",
  closed: `${view('StoreView')}.closeSelf()`,
};

test.each([1, 4])('on a processor %i times slower no change shows a hole', async rate => {
  // An init script runs before the page's own scripts, so `film` is there from the start.
  const page = await built.open(page => page.addInitScript({ path: 'tools/film.js' }));
  await stands(page, 'Main2Scene');
  await page.evaluate(game("qel.PopupLemb.showByName('OfficeView')"));
  await page.waitForTimeout(2000);
  const tools = await page.context().newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate });
  for (const [name, act] of Object.entries({ ...changes, ...fades })) {
    const film = game(`film(() => ${act}, ${name in fades})`);
    const { holes, strip } = await page.evaluate<{ holes: number[]; strip: string }>(film);
    // Soft, so that a change with holes doesn't keep the later ones from being filmed.
    expect.soft(holes, `${name}, milliseconds after the tap; see look/film/`).toEqual([]);
    if (!holes.length) continue;
    mkdirSync('look/film', { recursive: true });
    // The strip is a data URL: the picture in base64 follows its comma.
    writeFileSync(`look/film/${name}${rate}.png`, strip.split(',')[1], 'base64');
  }
  await page.context().close();
});
