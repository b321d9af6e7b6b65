/*
 * Plays a bare level through its bar and panels as a player would, with emitted events standing in
 * for the level's own reports. The tests check which panels are shown, which events were heard and
 * what a video gives. Where holdVideos is used, the test itself decides when a video ends and
 * whether it is rewarded, even after the play it belonged to is over.
 */
import { expect, test, vi } from 'vitest';
import { scenes } from '#engine';
import { type EventName, qel, ResUtils } from '#framework';
import { currentLevel, enterLevel, untilPlayable } from '../../../tests/levels.ts';
import { type Game, playHall, playLevel, restart } from '../../../tests/play.ts';
import { press } from '../../../tests/player.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { MiniPanleConfig } from '../entry/MiniGameConfig.ts';
import { MiniGameConst } from '../entry/MiniGameConst.ts';
import { TextData } from '../entry/TextData.ts';

const { GameWin, GameFail, TimeOut, AddTime, PauseTime, ResumeTime, LevelDynamicTipsAllTexts } = MiniGameConst.Event;

/**
 * The array is live: it grows with later events, in the order they come, so a test can compare it
 * again and again.
 */
const hear = (...names: EventName[]): string[] => {
  const heard: string[] = [];
  for (const name of names) qel.EventLemb.on(name, () => heard.push(name));
  return heard;
};
/**
 * 0.6 s outlasts the 0.1 s that MiniGameTimeCtrl waits before it offers more time.
 */
const tell = async (game: Game, name: EventName) => {
  qel.EventLemb.emit(name);
  await game.run(0.6);
};
/**
 * In the order of MiniPanleConfig's keys, not of opening.
 */
const panels = (game: Game) => Object.keys(MiniPanleConfig).filter(name => name.endsWith('Pnl') && game.isShown(name));

test('out of time: a video goes on, a no is a loss, and a replay is a new level with a result of its own', async () => {
  const game = await playLevel('LevelBare');
  const heard = hear(AddTime);
  const videos = holdVideos();
  await tell(game, TimeOut);
  expect(game.text('labTime')).toBe('60s');
  // The first video ends unrewarded; the second round's check proves that the panel is still there
  // and no time was added.
  for (const isRewarded of [false, true]) {
    expect([panels(game), heard]).toEqual([['MiniGameTimeOutPnl'], []]);
    await press('btnAd');
    videos.at(-1)!(isRewarded);
    await game.run(0.6);
  }
  expect([panels(game), heard]).toEqual([[], [AddTime]]);

  await tell(game, TimeOut);
  await press('btnAd');
  await press('btnCancel');
  // This reward comes after the player has given up, so AddTime must not be heard a second time.
  videos.at(-1)!(true);
  expect([game.text('labFailDesc'), heard]).toEqual(['解决失败，再试一次吧！', [AddTime]]);
  await game.tap('btnReplace');
  await untilPlayable(game.level);
  // True marks the time-out as a win, and the new play must take it although the last one was
  // lost.
  qel.EventLemb.emit(TimeOut, true);
  await game.run(0.6);
  expect(panels(game)).toEqual(['MiniGameWinPnl']);
});

test('time that was paid for is lost with its play', async () => {
  const game = await playLevel('LevelBare');
  const heard = hear(AddTime);
  const videos = holdVideos();
  await press('btnAddTime');
  await tell(game, GameFail);
  // The same video pays twice, once over the lost play and once in the new one; neither may add
  // time.
  videos.at(-1)!(true);
  await game.tap('btnReplace');
  await untilPlayable(game.level);
  videos.at(-1)!(true);
  expect(heard).toEqual([]);
});

test('a play has one result, and it takes the place of the tips', async () => {
  const game = await playLevel('LevelBare');
  await press('btnTips');
  // The first GameWin decides; the three reports after it must change nothing, and the tips must
  // have closed.
  for (const name of [GameWin, TimeOut, GameFail, GameWin]) await tell(game, name);
  expect(panels(game)).toEqual(['MiniGameWinPnl']);
});

test('tips cost one video for good, and stop the clock while they are read', async () => {
  let game: Game = await playLevel('LevelBare');
  const heard = hear(PauseTime, ResumeTime);
  expect(game.isShown('btnTips/sprVideo')).toBe(true);
  await press('btnTips');
  expect(heard).toEqual([PauseTime]);
  expect(game.isShown('btnTips/sprVideo')).toBe(false);
  await press('MiniGameTipsPnl/btnClose');
  expect(heard).toEqual([PauseTime, ResumeTime]);

  game = await restart(game);
  await enterLevel('LevelBare');
  // No held video is answered in this test, so tips that open prove the unlock outlived the
  // restart.
  holdVideos();
  expect(game.isShown('btnTips/sprVideo')).toBe(false);
  await press('btnTips');
  expect(panels(game)).toEqual(['MiniGameTipsPnl']);
});

/**
 * Answers as a level with steps would; MiniGameTipsPnl asks for these before it turns to its
 * written tips.
 */
const steps = () => qel.EventLemb.on(LevelDynamicTipsAllTexts, answer => answer('1. 开窗\n'));
test.each<[string, () => unknown, RegExp]>([
  ['the long tip', () => {}, /向左拉开窗帘/],
  ['the short one without it', () => (TextData.LevelBare!.tips = ['短', '-']), /^短$/],
  ['the steps before both', steps, /^1. 开窗\n$/],
  [
    'a picture before all',
    () => [steps(), qel.LevelTipsMgr.setTmpTipsImageUrl(ResUtils.commentImage.mainbg)],
    /^picture$/,
  ],
  ['nothing without any', () => (TextData.LevelBare!.tips = ['-', '-']), /^$/],
  ['not itself without a record', () => delete TextData.LevelBare, /^closed$/],
])('the tips panel shows %s', async (_, prepare, shown) => {
  const game = await playLevel('LevelBare');
  prepare();
  await press('btnTips');
  await game.run(0.6);
  const text = game.isShown('labDesc') ? game.text('labDesc') : '';
  // One string for the outcomes. The label's text is appended to "picture", so /^picture$/ also
  // proves that no words are shown with it.
  expect(panels(game).length ? (game.isShown('sprItem') ? `picture${text}` : text) : 'closed').toMatch(shown);
});

// The button, how often callback must run, and the panels left afterwards.
test.each([
  ['btnAd', 1, []],
  ['MiniGameRevivePnl/btnClose', 0, ['MiniGameFailPnl']],
])('the revive panel: %s', async (button, revivals, after) => {
  const game = await playLevel('LevelBare');
  const callback = vi.fn();
  qel.MiniGameMgr.OpenPanle(MiniPanleConfig.MiniGameRevivePnl, { type: 'LevelUnLockBoxRevive', callback });
  await game.run(0.6);
  expect(game.text('labDesc')).toBe('复活并解锁一个盒子');
  await press(button);
  expect([callback.mock.calls.length, panels(game)]).toEqual([revivals, after]);
});

test('the bar answers for its level, shows a hint, and can be blocked', async () => {
  const game = await playLevel('LevelBare');
  const answer = vi.fn();
  qel.EventLemb.emit(MiniGameConst.Event.LevelAnswercTips, answer);
  expect(answer.mock.calls).toEqual([['1.窗户\n2.炉子\n']]);
  qel.EventLemb.emit('LevelShowMisdirectHint', '不是这里');
  expect([game.isShown('labHint'), game.text('labHint')]).toEqual([true, '不是这里']);
  await tell(game, 'TopBarShowBlockInput');
  // The tap must fail because the active blockNode takes the touch in the button's place.
  await expect(game.tap('btnTips')).rejects.toThrow('blockNode took it');
  await tell(game, 'TopBarHideBlockInput');
  await press('btnTests');
  await press('btnTestWin');
  expect(panels(game)).toEqual(['MiniGameWinPnl']);
});

test("a player sees no tester's button", async () => {
  const game = await playHall();
  // Set before the level is entered, because the bar reads isTester as it is built.
  vi.spyOn(qel.SdkTagMgr, 'isTester').mockReturnValue(false);
  await enterLevel('LevelBare');
  expect(['btnTests', 'btnTestWin'].map(name => game.find(name)!.active)).toEqual([false, false]);
});

test('a recording is shared once', async () => {
  const game = await playLevel('LevelBare');
  const heard = hear('ShareVideoSuccess');
  const forgotten = vi.spyOn(qel.RecordScreenLemb, 'clearVideo');
  await tell(game, GameFail);
  await press('btnShare');
  expect([heard.length, forgotten.mock.calls.length]).toEqual([1, 1]);
});

test('a result or a video that comes after leaving brings nothing into the hall', async () => {
  const game = await playLevel('LevelBare');
  const videos = holdVideos();
  await press('btnTips');
  qel.LevelGameMgr.requireCloseGame();
  await tell(game, GameWin);
  // The reward for the tips arrives when their bar is gone; the isValid check in MiniGameBtnCtrl
  // keeps the panel from opening.
  videos.at(-1)!(true);
  await game.run(1);
  expect([scenes.current, currentLevel(), panels(game)]).toEqual(['Main2Scene', null, []]);
});
