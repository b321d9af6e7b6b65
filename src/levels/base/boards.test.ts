/*
 * Plays levels the way a player or the host would: a test enters a level, taps, drags or emits
 * events, lets game time pass with run() and then looks at what is left. The hall is played before
 * each test. The tests of the bundle loader and of the card list work on bare objects and enter no
 * level.
 */
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { beforeEach, expect, test, vi } from 'vitest';
import { assets, Label, Node, Sprite, type Tree, touch } from '#engine';
import { qel } from '#framework';
import { currentLevel, enterLevel } from '../../../tests/levels.ts';
import { expectErrors } from '../../../tests/log.ts';
import { playHall, until } from '../../../tests/play.ts';
import { find, isShown, run, tap } from '../../../tests/player.ts';
import type { LevelOxlo_SubLevelSceneBase } from './boards/LevelOxlo_SubLevelSceneBase.ts';
import type { LevelOxlo42_DifficultySoars_emptySceneParent } from './boards/LevelOxlo42_DifficultySoars_emptySceneParent.ts';
import { transitionPath } from './boards/LevelOxlo42_veRuvAr_TableSceneAim.ts';
import { Level_CCC_guideMgr_Click2 } from './guide/Level_CCC_guideMgr_Click2.ts';
import { LevelJeftBase } from './LevelJeftBase.ts';
import { LevelCCC_BundleMgr } from './loading/LevelCCC_BundleMgr.ts';
import {
  LevelOxlo_CCC_LinkedListNode,
  LevelOxlo_CCC_LinkedListUtils as lists,
} from './tools/LevelOxlo_CCC_LinkedList.ts';
import { LevelOxlo_CCC_showTipsMgrWrapper } from './tools/LevelOxlo_CCC_showTipsMgrWrapper.ts';

const level = () => currentLevel<LevelOxlo42_DifficultySoars_emptySceneParent>()!;
/**
 * Asked for anew at each use, because a restart or a win puts another board in its place. A test
 * that needs the old board must keep it in a constant first.
 */
const board = () => level().getSceneMgr().getCurScene() as LevelOxlo_SubLevelSceneBase;
const secondsLeft = () => board().getTimeMgr().getTimeMgr().getCurTime();
const slide = () => touch.drag(find('arrow')!, find('arrow')!.toWorld({ x: 200, y: 0 }));

const enterChain = async () => {
  await enterLevel('LevelChain');
  // The boards are loaded after the level has started, so the first one's button tells when there
  // is something to play.
  await until(() => isShown('btnWin'));
  await run(0.5);
};

beforeEach(async () => void (await playHall()));

test('boards follow each other behind the transition, a lost one begins anew, and the last wins the level', async () => {
  await enterChain();
  expect([level().getSceneMgr().getSceneCount(), find('boundBox')?.getComponent(Sprite)?.frame?.width]).toEqual([
    2, 32,
  ]);
  const lost = board();
  tap('btnLose');
  await run(2.2);
  expect([lost.isValid, board().sceneIndex, secondsLeft()]).toEqual([false, 1, 178]);

  const paused = vi.fn();
  qel.EventLemb.on('LevelRequirePause', paused);
  tap('btnWin');
  await run(1);
  // a further pause from the old board could stop the new one's clock
  expect(paused).toHaveBeenCalledOnce();
  // One second into the transition of 1.25 seconds, the new board lies there with opacity 0. The
  // same slide wins it further down; here it must do nothing, which the hidden win panel confirms
  // after the transition.
  slide();
  expect([find('Board_A'), board().node.opacity]).toEqual([null, 0]);
  await run(1.5);
  expect([board().node.opacity, secondsLeft(), isShown('MiniGameWinPnl')]).toEqual([255, 178, false]);

  slide();
  await until(() => isShown('MiniGameWinPnl'));
  const stopped = secondsLeft();
  // A request to go on that comes after the win must not set the clock running again.
  qel.EventLemb.emit('LevelRequireGoOn');
  await run(3);
  expect(secondsLeft()).toBe(stopped);
});

test('a board that is won is neither lost nor out of time while its win is on the way', async () => {
  await enterChain();
  const [script, timeOut] = [board().getComponent(LevelJeftBase)!, vi.fn()];
  qel.EventLemb.on('LevelTimeOut', timeOut);
  // The clock would run out after 1 second while the win takes 3, so both moments lie within the
  // 3.5 seconds that are played. Index 2 shows that the win still came through.
  board().getTimeMgr().getTimeMgr().setInitTime(1);
  script.win(3);
  script.lose(0);
  await run(3.5);
  expect([board().sceneIndex, timeOut.mock.calls.length]).toEqual([2, 0]);
});

test('a level of boards has one result', async () => {
  await enterChain();
  const [won, failed] = [vi.fn(), vi.fn()];
  qel.EventLemb.on('MiniGameConstEventGameWin', won);
  qel.EventLemb.on('MiniGameConstEventGameFail', failed);
  // There are two boards: the first skip leads to the second board, the next one wins the level,
  // and the third asks for a win that has already been given. The failure after them must not
  // count either.
  for (const _ of [1, 2, 3]) qel.EventLemb.emit('LevelRequireSkip');
  level().gameFail();
  await run(2);
  expect([won.mock.calls.length, failed.mock.calls.length]).toEqual([1, 0]);
});

test('without its transition a board is swapped at once; two restarts in a frame leave one board', async () => {
  await enterChain();
  // With no transition to play, the manager swaps and shows the board within the same call. That
  // is why the next check needs no run() before it.
  level().getSceneMgr().gotoSceneAnimationComp = null;
  qel.EventLemb.emit('LevelRequireSkip');
  expect([isShown('Board_B'), board().node.opacity]).toEqual([true, 255]);
  // The first restart makes a copy that gets its parent a frame later. The second finds that copy
  // still without a parent and returns early, so one board is added and not two.
  for (const _ of [1, 2]) qel.EventLemb.emit('LevelRequireRestart');
  await run(0.2);
  expect(find('subLevelLayer')!.children.map(({ name, active }) => active && name)).toEqual(['Board_B']);

  // Collected while the level is still there, as level() gives nothing once it has closed. The
  // templates are copies outside the scene tree, so they have to be destroyed separately when the
  // scene ends.
  const templates = [...level().getSceneMgr().levelSceneMgr.getSceneMap().values()].map(info => info.prefab);
  qel.LevelGameMgr.requireCloseGame();
  await until(() => !level());
  expect(templates.map(template => template.isValid)).toEqual([false, false]);
});

test('a board that begins anew leaves nothing of the old one in memory', async () => {
  await enterChain();
  const old: WeakRef<Node>[] = [];
  for (const _ of [1, 2, 3]) {
    // A weak reference lets the old node be collected. A plain one in this list would keep it
    // alive and the test could not pass.
    old.push(new WeakRef(board().node));
    qel.EventLemb.emit('LevelRequireRestart');
    await run(0.2);
  }
  // what was looked at stays until the engine's turn ends
  await new Promise(setImmediate);
  // The flag is set while the process runs, so gc is fetched from a new context, which is created
  // with it; the present global object does not gain it.
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  expect(old.map(node => !!node.deref())).toEqual([false, false, false]);
});

test('a level hears once that its loads have come, also when one failed at first', async () => {
  await enterLevel('LevelGuided');
  const [cache, finished] = [level().getAssetsCacheMgr(), vi.fn()];
  // Replacing the method on the instance works because the level's listener looks it up at the
  // moment of the event. Calls are counted from here on.
  level().LevelOxloBaseWrapper_allLoadFinishCb = finished;
  expectErrors('loadAssets 加载失败了');
  // Just the first fetch fails; later ones reach the real bundle. Both assets can lie in the cache
  // at the end only if the failed load is tried again.
  vi.spyOn(assets.bundle('levels_ext_res')!, 'fetch').mockRejectedValueOnce(new Error('offline'));
  level().getBundleMgr().loadExRePrefab(transitionPath);
  level().getBundleMgr().loadExReSpriteAtlas('image');
  await run(1);
  expect(finished).toHaveBeenCalledOnce();
  expect(cache.getAsset(transitionPath)?.data.name).toBe('LevelOxlo42_gotoSceneAnimationNode');
  expect(Object.keys(cache.getAsset<'atlas'>('image')!)).toEqual(['default_sprite_splash']);
});

test('two who ask for a bundle while it loads are both answered', async () => {
  const [loader, answered] = [new LevelCCC_BundleMgr(), vi.fn()];
  for (const _ of [1, 2]) loader.loadBundleAndFailResetLoad('levels_ext_res', answered);
  // No answer yet proves that the second request was made while the first was still on its way.
  expect(answered).not.toHaveBeenCalled();
  await until(() => !!loader.getBundle('levels_ext_res'));
  await run(0.2);
  expect(answered).toHaveBeenCalledTimes(2);
});

test('the strict guide lets touches through its holes only, and none while it waits', async () => {
  await enterLevel('LevelGuided');
  const touchAll = async (...names: string[]) => {
    for (const name of names) {
      touch.tap(find(name)!);
      await run(0.1);
    }
    return find('things')!.children.map(({ name }) => name);
  };
  // Step by step: crown is no hole yet and stays, mail is the hole and goes, then crown and gift
  // are tapped during the wait and stay. A second later gift is still refused and crown goes.
  expect(await touchAll('crown', 'mail', 'crown', 'gift')).toEqual(['gift', 'crown', 'trophy']);
  await run(1);
  expect(await touchAll('gift', 'crown')).toEqual(['gift', 'trophy']);
  await run(1);
  // The array is filled from left to right, so the guide is seen to be hidden before gift is
  // tapped. With the guide gone, gift can be taken freely.
  expect([isShown('newPlayer'), await touchAll('gift')]).toEqual([false, ['trophy']]);
});

// Each row holds the steps that are done and the step expected after next() from step 1. With 2
// done it is 3; with 2 and 3 done none is left, and the step is 0.
test.each([
  [[], 2],
  [[2], 3],
  [[2, 3], 0],
])('the mild guide passes over the steps %j that are done', async (done: number[], next) => {
  await enterLevel('LevelGuided');
  const guide = new Level_CCC_guideMgr_Click2(level(), find('newPlayer')!);
  for (const at of [1, 2, 3])
    guide.addUiData(at, { wPosListArr: [], touch_wPosListArr: [], isFinish: () => done.includes(at) });
  guide.goto(1);
  guide.next();
  expect(guide.getCurStep()).toBe(next);
});

test('a tip that was hidden early does not take the next one with it', async () => {
  await enterLevel('LevelGuided');
  const part = (name: string, components: Tree['components'] = []): Tree => ({ name, components, children: [] });
  const children = [part('$bg'), part('$text', [{ component: Label, settings: {} }])];
  const tips = new LevelOxlo_CCC_showTipsMgrWrapper(level());
  tips.setPrefab({ assetPath: 'tip', data: { ...part('tip'), children } });
  const parent = level().node.addChild(new Node());
  tips.setConfig({ text: '第一', duration: 1, parent });
  const first = tips.show();
  await run(0.7);
  // Hidden after 0.7 of its 1 second. If its timer lived on, it would fire 0.3 seconds into the
  // second tip, which uses the same node.
  tips.hideFn(first);
  tips.setConfig({ text: '第二句话', duration: 2, parent });
  const { node, bgNode, labelNode } = tips.show();
  await run(1.4);
  expect([node === first.node, node.opacity, node.y, bgNode.width - labelNode.width]).toEqual([true, 255, 0, 30]);
  // That makes 2.1 seconds for a tip that lasts 2, so by now it must have left its parent.
  await run(0.7);
  expect(parent.children).toEqual([]);
});

test('a run of cards moves to another stack', () => {
  const [a, b, c, other] = [1, 2, 3, 4].map(() => new LevelOxlo_CCC_LinkedListNode());
  lists.change_linked_list(b, a);
  lists.change_linked_list(c, b);
  // The list was a, b, c. Moving b takes c along and gives other, b, c, while a stays behind alone
  // as its own last node.
  lists.change_linked_list(b, other);
  expect([lists.getLast(a) === a, lists.getFast(c) === other]).toEqual([true, true]);
  // Taking b out of the middle joins its neighbours, so c follows other directly.
  lists.destroyTempNode(b);
  expect([other.getNext() === c, b.getPre()]).toEqual([true, null]);
});
