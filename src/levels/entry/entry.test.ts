/*
 * Drives the managers through a played game: a test starts the hall or a level, sends calls and
 * events, and compares what is shown, counted or still held. The cases follow a level from its
 * entry through results, replays and failing files to its exit. Several of them check that nothing
 * outlives the level it belongs to, such as a late replay, a listener, a recording or an asset.
 */
import { expect, test, vi } from 'vitest';
import { assets, loop, Node, scenes } from '#engine';
import { qel } from '#framework';
import { currentLevel, enterLevel, untilPlayable } from '../../../tests/levels.ts';
import { expectErrors } from '../../../tests/log.ts';
import { playHall, playLevel, restart, until } from '../../../tests/play.ts';
import { record } from '../../../tests/saves.ts';
import { Level } from '../base/Level.ts';
import { sceneOf } from './levelFiles.ts';
import { type LevelRow, MiniGameConfig, screwLevels } from './MiniGameConfig.ts';
import { TextData } from './TextData.ts';

/**
 * The merge game is entered with a whole row rather than a name, so this one is written out here.
 */
const bare: LevelRow = { name: 'LevelBare', isScene: true, TopBar: 'LevelTopBarText', relyBundleList: ['samples'] };

test('every case of the office is a level with words, and a series shares its scene', async () => {
  await playLevel('LevelBare');
  // Compares the names that lack words with an empty list, so a failure shows which they are.
  expect(Object.keys(MiniGameConfig).filter(name => !TextData[name])).toEqual([]);
  // `LevelBare_7` falls back on the scene without the number; for `LevelNone_7` neither name has
  // one.
  expect(['LevelBare_7', 'LevelNone_7'].map(sceneOf)).toEqual(['LevelBare', undefined]);
});

test('the graduate school deals what is not won yet, pays every win, and remembers', async () => {
  // Only index 17 is left unwon, so the school has a single level to deal: `LevelOxlo423_18`.
  const passArr = screwLevels.map((_, index) => index).filter(index => index !== 17);
  const game = await playHall({ storage: { GraduateSchoolMgr: record('info', { passArr }) } });
  // Sixty draws gathered in a set, so that a level dealt wrongly now and then would very likely
  // show.
  const dealt = () => new Set(Array.from({ length: 60 }, () => qel.GraduateSchoolMgr.getRandomLevelName()));
  expect([...dealt()]).toEqual(['LevelOxlo423_18']);
  const prestige = qel.IQMgr.getIQ();
  // The same win is accepted twice and pays 1 each time, hence the rise of 2 after the restart.
  for (const _ of [1, 2]) qel.LevelStateMgr.acceptReward('LevelOxlo423_18');
  await game.run(0.1);
  await restart(game);
  expect([qel.IQMgr.getIQ() - prestige, qel.GraduateSchoolMgr.getPassCount()]).toEqual([2, 2]);
  // With nothing left unwon the choice is wide again, so many names turn up.
  expect(dealt().size).toBeGreaterThan(10);
  expect(qel.LevelStateMgr.getStateInfo('LevelOxlo423_18').winDesc).toBe('成功完成研究，获得声望');
});

test('the merge game hears its results itself, as often as they come, and ends in the rich district', async () => {
  const game = await playHall({ task: 60 });
  qel.LevelGameMgr.requireEnterComposeNumber(bare);
  await untilPlayable();
  const goesOn = vi.fn();
  qel.EventLemb.on('ContinueComposeNumberGame', goesOn);
  // Two wins in a row must both be answered, which a listener that hears only once would fail.
  for (const _ of [1, 2]) qel.EventLemb.emit('MiniGameConstEventGameWin');
  expect(goesOn).toHaveBeenCalledTimes(2);
  await game.tap('LevelTopBarText/btnClose');
  await until(() => game.isShown('HallRichView'));
});

// The delays put the replay at different stages of leaving, from the very moment of closing to
// well after it.
test.each([0, 0.1, 1, 3])('a replay that falls due %f s after the player left leads nowhere', async seconds => {
  const game = await playLevel('LevelBare');
  qel.LevelGameMgr.requireCloseGame();
  if (seconds) await game.run(seconds);
  qel.LevelGameMgr.requireReplayGame();
  qel.LevelGameMgr.requireReplayGameReload();
  await game.run(5);
  expect([scenes.current, game.isShown('OfficeView')]).toEqual(['Main2Scene', true]);
  // Replays must be ignored only outside a level: entered again, the level can be replayed as
  // usual.
  await enterLevel('LevelBare');
  const first = currentLevel();
  qel.LevelGameMgr.requireReplayGame();
  await untilPlayable(first);
});

test('a scene whose files fail is asked for again, until the player leaves', async () => {
  const game = await playLevel('LevelBare');
  // Taken before the spy replaces it, as the mock passes the other scenes on to it and would
  // otherwise call itself.
  const { fetch } = scenes;
  expectErrors('offline');
  const asked = vi
    .spyOn(scenes, 'fetch')
    .mockImplementation(name => (name === 'LevelBare' ? Promise.reject(new Error('offline')) : fetch(name)));
  qel.LevelGameMgr.requireReplayGame();
  await game.run(2);
  // More than three requests within two seconds show that a failed one is repeated.
  expect(asked.mock.calls.length).toBeGreaterThan(3);
  await game.tap('LevelTopBarText/btnClose');
  asked.mockRestore();
  // Files load again now, so a retry still under way would succeed and pull the player out of the
  // hall.
  await game.run(3);
  expect(scenes.current).toBe('Main2Scene');
  await enterLevel('LevelBare');
});

test('a level announces itself before its own hook, and gets its bar even when that hook throws', async () => {
  await playHall();
  const order: string[] = [];
  for (const name of ['LevelContentRequireClearLevelContent', 'LevelEnter', 'LevelExit'] as const)
    qel.EventLemb.on(name, () => order.push(name));
  class Broken extends Level {
    onLoad(): void {
      order.push('load');
      throw new Error('no door');
    }
    initTopBar = () => void order.push('bar');
    onDestroy = () => void order.push('destroy');
  }
  expectErrors('no door');
  // Loading and destroying happen within this line, so the whole order can be compared without
  // waiting.
  loop.scene!.addChild(new Node()).addComponent(Broken).destroy();
  expect(order).toEqual(['LevelContentRequireClearLevelContent', 'LevelEnter', 'load', 'bar', 'LevelExit', 'destroy']);
});

test('outside the host a level may lose often, and wins once', async () => {
  const { level, run, isShown } = await playLevel<Level>('LevelBare');
  const over = vi.fn();
  loop.events.on(Level.EventOverGame, over);
  // Both losses before the win count, and the win closes the tally: the second win and the last
  // loss add nothing.
  for (const result of ['lose', 'lose', 'win', 'win', 'lose'] as const) level[result]();
  await run(0.6);
  expect(isShown('UserVictoryPlate')).toBe(true);
  qel.LevelGameMgr.requireCloseGame();
  await until(() => !currentLevel());
  // The event came once, after the level had gone, and carried the totals.
  expect(over.mock.calls).toEqual([[{ levelIndex: 0, loseTime: 2, winTime: 1 }]]);
});

test.each([false, true])('a level ends only the recording that it began (one runs already: %s)', async isRunning => {
  await playHall();
  vi.spyOn(qel.RecordScreenLemb, 'isRecordVideoStarting').mockReturnValue(isRunning);
  const calls = (['startRecordVideo', 'cancelShareRecordVideo'] as const).map(name =>
    vi.spyOn(qel.RecordScreenLemb, name),
  );
  await enterLevel('LevelBare');
  qel.LevelGameMgr.requireCloseGame();
  await until(() => !currentLevel());
  // With a recording already running the level neither starts nor cancels one; otherwise it does
  // each once.
  expect(calls.map(call => call.mock.calls.length)).toEqual(isRunning ? [0, 0] : [1, 1]);
});

test('what a level told ends with the next', async () => {
  await playHall();
  const { EventLemb, LevelTopBarData, LevelTmpDataLemb, LevelContentLemb } = qel;
  // One function listens for both keys, so its calls show which of them was answered.
  const read = vi.fn();
  LevelTopBarData.getAsynData('SetTopBarBottomType', read);
  LevelTopBarData.getAsynData('late', read);
  // Only `Paint` reaches the listener, since a request is answered once.
  for (const type of ['Paint', 'Empty']) EventLemb.emit('SetTopBarBottomType', type);
  EventLemb.emit('SubLevelID', 3);
  expectErrors('清理相同的类型内容');
  // Both keys are contents of the type `Tips`, so the second replaces the first and logs the
  // expected error.
  for (const key of ['LevelTipsSingleWord', 'LevelTipsWordAndImage'])
    EventLemb.emit('LevelTipsBar3RegisterLevelContent', key, 1);
  const told = () => [LevelTmpDataLemb.getSubLevelID(), LevelContentLemb.getContentByType('Tips')?.key];
  expect(told()).toEqual([3, 'LevelTipsWordAndImage']);
  await enterLevel('LevelBare');
  // The request for `late` was still open when the level was entered and ended there, so this
  // value reaches nobody.
  LevelTopBarData.setData('late', 1);
  expect([told(), read.mock.calls]).toEqual([[1, undefined], [['Paint']]]);
});

test("a ready level releases what others held, but a board not its container's", async () => {
  await playLevel('LevelBare');
  const held = new Set<unknown>();
  // The function returned is the release, so `held` shows at each moment what is still kept.
  const hold = vi.spyOn(assets, 'hold').mockImplementation(asset => {
    held.add(asset);
    return () => held.delete(asset);
  });
  const clips = ['Old', 'LevelBare', 'Board'].map(assetPath => ({ assetPath, url: '', seconds: 1 }));
  // Each clip is pushed twice, yet the three calls of `hold` show that a repeat is not held again.
  for (const clip of [...clips, ...clips]) qel.LevelAssetsReleaseLemb.pushAssetsProxy(clip.assetPath, clip);
  // The board is ready while `LevelBare` contains it, so both keep their clips and only `Old` is
  // let go.
  qel.EventLemb.emit('LevelOnReady', 'Board');
  expect([[...held], hold.mock.calls.length]).toEqual([clips.slice(1), 3]);
});
