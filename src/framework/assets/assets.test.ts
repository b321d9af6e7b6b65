/*
 * Runs the loaders inside a game hall that is started once and shared by the tests. A typical test
 * starts loads, lets the game run for a while and then looks at sprites, nodes, callbacks or bus
 * events. Failures come from paths that lead nowhere, mocks that give a bad answer and callbacks
 * that throw; `expectErrors` names the error text that a test causes on purpose.
 */
import { expect, test, vi } from 'vitest';
import { assets, type Component, http, Missing, Node, Sprite } from '#engine';
import { expectErrors } from '../../../tests/log.ts';
import { playHall } from '../../../tests/play.ts';
import { measure } from '../../engine/textures.ts';
import {
  EventLemb,
  ImageManager,
  LoaderUtils,
  qel,
  ResRequirer,
  ResUtils,
  Sprite2DUtils,
  SuperConfigLoader,
  ViewInfo,
  WEvent,
} from '../index.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';

const game = await playHall();
const missing = 'res/nowhere/lost.png';
/**
 * Gives a new node with an empty sprite under the shared canvas, where it stays unless the test
 * destroys it.
 */
const picture = (): Node => {
  const node = new Node('picture');
  node.addComponent(Sprite);
  return game.find('Canvas')!.addChild(node);
};
const shown = (node: Node) => node.getComponent(Sprite)!.frame?.assetPath;

test('a node shows the icon that it was told last, whichever comes first', async () => {
  const [node, done] = [picture(), vi.fn()];
  qel.IconMgr.loadItemIcon(node, 20, done);
  await game.run(0.2);
  const first = shown(node);
  expect(first).toMatch(/^Texture\/Icon\/./);
  expect(done).toHaveBeenCalledExactlyOnceWith(node);
  qel.IconMgr.loadItemIcon(node, 21, done);
  // The request for 21 is overtaken by this one, so only 20 may be shown and call `done`: one call
  // from before and one from here make 2.
  qel.IconMgr.loadItemIcon(node, 20, done);
  await game.run(0.2);
  expect(shown(node)).toBe(first);
  expect(done).toHaveBeenCalledTimes(2);

  qel.IconMgr.loadItemIcon(node, 22);
  // Cleared while icon 22 is still loading; its late answer must not bring the picture back.
  Sprite2DUtils.clear(node);
  await game.run(0.2);
  expect(shown(node)).toBeUndefined();
  qel.IconMgr.loadStoryPlotIcon(node, 'Texture', null);
  expect(node.active).toBe(false);
});

test.each([
  ['the network held back comes once it is back', new Error('offline'), 23, /^Texture/],
  ["the server doesn't have isn't asked for again", new Missing('offline'), 24, /^$/],
])('an icon that %s', async (_, error, itemId, expected) => {
  expectErrors('offline');
  const node = picture();
  // Only the first load fails, and it does so at once; a second request would reach the real
  // bundle.
  vi.spyOn(assets.bundle('Texture')!, 'load').mockImplementationOnce((_path, _kind, done) => done!(error, null));
  qel.IconMgr.loadItemIcon(node, itemId);
  expect(shown(node)).toBeUndefined();
  // 1.2 s covers the pause of 1000 ms before the next request and leaves 0.2 s for the load.
  await game.run(1.2);
  expect(shown(node) ?? '').toMatch(expected);
});

test('a picture that stays missing is replaced after three tries, and takes its place when it comes', async () => {
  expectErrors('res/nowhere/lost.png');
  const [node, load] = [picture(), vi.spyOn(assets, 'loadPicture')];
  // Returns how many requests had gone out when it was called, which shows that the third try came
  // before the callback.
  const cb = vi.fn(() => load.mock.calls.length);
  ImageManager.instance.setNetWorkTexture2D(missing, node, cb);
  await game.run(1);
  // The callback gets both the error and a frame that carries the address asked for.
  expect(cb).toHaveBeenCalledExactlyOnceWith(expect.any(Error), expect.objectContaining({ assetPath: missing }));
  expect(cb).toHaveReturnedWith(3);
  expect(node.width).toBeGreaterThan(0);

  // The next measurement succeeds with 30 × 40, so a later try brings the picture; the node takes
  // its width, and `cb` isn't called a second time.
  vi.spyOn(measure, 'picture').mockResolvedValueOnce({ width: 30, height: 40 });
  await game.run(1.1);
  expect([node.width, cb.mock.calls.length]).toEqual([30, 1]);
});

test('a level is ready when its pictures are, also when one of them is lost', async () => {
  expectErrors('res/nowhere/other.png');
  const calls: string[] = [];
  class LevelTry extends ResRequirer {
    onStart() {
      const { mainbg } = this.resUtils.commentImage;
      this.setNetWorkSpriteImage(mainbg, this.node.child('bare'));
      this.setNetWorkFrameTexture('res/nowhere/other.png');
      this.requireLevelOnlineParam('LevelTry', (_, json) => calls.push(`params ${JSON.stringify(json)}`));
      calls.push('start');
    }
    onDownloadedAllUsefulSprites() {
      calls.push('sprites');
    }
    onReady() {
      calls.push('ready');
    }
  }
  // Kept so that it can be put back below, since later tests use the same `http`.
  const { fetch } = http;
  http.fetch = async () => new Response('{"speed":3}');
  const node = new Node('level');
  const bare = node.addChild(new Node('bare'));
  node.addComponent(LevelTry);
  const canvas = game.find('Canvas')!;
  canvas.on('onReady', (level: Component) => calls.push(`canvas ${level.node.name}`));
  qel.EventLemb.eventOn('LevelOnReady', name => calls.push(name));
  canvas.addChild(node);
  await game.run(3);
  http.fetch = fetch;
  // The end has a fixed order: the level's method, the node event at the canvas, then the bus.
  expect(calls.slice(-3)).toEqual(['ready', 'canvas level', 'LevelTry']);
  // What comes before is sorted, so the test doesn't depend on whether the parameters or the
  // sprites arrive first.
  expect(calls.slice(0, -3).sort()).toEqual(['params {"speed":3}', 'sprites', 'start']);
  // `bare` had no sprite; one was added for it, and the node took the size of the picture.
  expect([bare.width, bare.height]).toEqual([1000, 1834]);
  expect(shown(bare)).toBe(ResUtils.commentImage.mainbg);
});

test('a prefab stands once under its parent, until it is hidden or its scene goes', async () => {
  const prefaberInfo = { bundleName: 'ClickPlate', path: 'prefab/ClickPlate', name: 'ClickPlate' };
  const parent = game.find('Canvas')!.addChild(new Node('parent'));
  const show = async (more = {}) => {
    qel.PrefabShowLemb.show({ prefaberInfo, parent, offset: { x: 0, y: -290 }, ...more });
    await game.run(0.1);
    return parent.children.length;
  };
  // The second call is refused while the first node stands; `repeat: 1` passes the check and adds
  // another.
  expect([await show(), await show(), await show({ repeat: 1 })]).toEqual([1, 1, 2]);
  expect(parent.children[0].y).toBe(-290);
  qel.PrefabShowLemb.hide(parent);
  qel.PrefabShowLemb.destroy(prefaberInfo);
  // The first child, destroyed just above, still holds index 0 until the game runs on, so the
  // second is at index 1.
  qel.PrefabShowLemb.hide(parent.children[1]);
  await game.run(0.1);
  expect([parent.children.length, await show()]).toEqual([0, 1]);
  // Destroyed without the manager's knowledge: the dead entry must not block the next `show`.
  parent.destroyAllChildren();
  await game.run(0.1);
  expect(await show()).toBe(1);
  // The event empties the list but leaves the node, so the next one stands beside it.
  qel.EventLemb.emit(WEvent.GameEnterAfter);
  expect(await show()).toBe(2);
});

test('a prefab whose script throws at its start costs a line, also when it was loaded before', async () => {
  expectErrors('the script has a fault');
  const prefaberInfo = { bundleName: 'AllView', path: 'StoreView', name: 'StoreView' };
  const parent = new Node('parent');
  const initialize = vi.spyOn(BaseComponent.prototype, 'initialize').mockImplementation(() => {
    throw new Error('the script has a fault');
  });
  for (const times of [1, 2]) {
    qel.PrefabShowLemb.show({ prefaberInfo, parent });
    await game.run(0.2);
    expect([initialize.mock.calls.length, qel.PrefabShowLemb.isShowingByPrefaberInfo(prefaberInfo)]).toEqual([
      times,
      true,
    ]);
    // Without this the second round would be refused as a duplicate.
    qel.PrefabShowLemb.destroy(prefaberInfo);
  }
});

test('the end of a load is announced also when its prefab fails, or nobody waits for it any more', async () => {
  expectErrors('There is no prefab "AllView/Nothing"');
  const announced = [WEvent.TouchInputBlockLoading, WEvent.TouchInputBlockRemoveLoading];
  const heard: string[] = [];
  const bus = new EventLemb();
  for (const name of announced) bus.on(name, () => heard.push(name));
  const owner = picture();
  owner.destroy();
  // One prefab doesn't exist, the other has an owner that is already destroyed; neither may reach
  // the callback, so `prefab` must not be heard.
  for (const [path, its] of [['Nothing'], ['StoreView', owner]] as const) {
    qel.PrefabLoadAss.loadPrefabWithBlock('AllView', path, () => heard.push('prefab'), its);
    await game.run(0.2);
  }
  bus.destroy();
  expect(heard).toEqual([...announced, ...announced]);
});

test("a screen's load is announced before its bundles have come", () => {
  // Bundles don't answer here, so an event that waited for them wouldn't be heard.
  vi.spyOn(qel.BundleLemb, 'loadBundle').mockImplementation(() => {});
  const heard = vi.fn();
  qel.EventLemb.once(WEvent.TouchInputBlockLoading, heard);
  qel.PrefabLoadAss.loadViewWithBlock(ViewInfo.BagView, () => {});
  expect(heard).toHaveBeenCalledExactlyOnceWith('BagView');
});

test('a callback that throws does not load its prefab again', async () => {
  expectErrors('the caller has a fault');
  const cb = vi.fn(() => {
    throw new Error('the caller has a fault');
  });
  // The second round finds the prefab already loaded; two loads must still give exactly two calls.
  for (let i = 0; i < 2; i++) {
    LoaderUtils.loadPrefab('AllView', 'StoreView', cb);
    await game.run(0.2);
  }
  expect(cb).toHaveBeenCalledTimes(2);
});

test('a table comes from the configuration server, once, as soon as that answers', async () => {
  expectErrors('Failed to load configuration table');
  const fetch = vi.spyOn(http, 'fetch').mockImplementation(async () => Response.json([['id'], [1]]));
  // The first answer isn't JSON and the later ones are, so `done` must get only the table from a
  // later one.
  fetch.mockResolvedValueOnce(new Response('no table'));
  const done = vi.fn();
  new SuperConfigLoader().load('PriceConfig', done);
  await game.run(1);
  expect(done).toHaveBeenCalledExactlyOnceWith([['id'], [1]]);
  expect(fetch.mock.lastCall![0]).toMatch(/\d\/PriceConfig\.json$/);
});
