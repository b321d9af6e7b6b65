/*
 * Plays the game inside the test process while loading fails, and checks that the player stays in
 * control and that late things come, or stay away if he has moved on. `cutOff` refuses everything
 * new for a span of game time; `withhold` refuses chosen names until the test releases them. Both
 * are put in place after the starting state is reached, because they replace shared loader methods
 * at once. What must still open during the fault is preloaded before it. The tables `cases` and
 * `parts` hold the steps that their tests run in a fixed order.
 */
import { expect, test, vi } from 'vitest';
import { assets, Bundle, clock, loop, Sprite, scenes, touch } from '#engine';
import { qel, ScenePlotConst, type UIData, ViewInfo } from '#framework';
import { AdConst } from '#host';
import { MiniGameConfig } from '#levels/entry/MiniGameConfig.ts';
import type { LevelVosk2_7 } from '#levels/find/LevelVosk2_7/LevelVosk2_7.ts';
import { skipPrologue } from '#story/plots/player.ts';
import { measure } from '../src/engine/textures.ts';
import { currentLevel, enterLevel, untilPlayable } from './levels.ts';
import { allowErrors } from './log.ts';
import { type Game, play, playHall, until } from './play.ts';
import { run } from './player.ts';
import { savedAt } from './saves.ts';
import { hearToasts } from './toasts.ts';

/** Nothing that the game has not loaded yet comes for so many seconds. */
const cutOff = (seconds: number): void => {
  // The end is fixed at the time of the call: with 20 seconds, loading works again once the clock
  // has moved on by 20,000 ms.
  const back = clock.now() + 1000 * seconds;
  // A function, so that each refused call gets a rejection of its own and none exists before
  // somebody can handle it.
  const refuse = () => Promise.reject(new Error('offline'));
  // The originals are taken before the spies replace them; otherwise the mocks would call
  // themselves.
  const { fetch } = Bundle.prototype;
  const { fetchBundle } = assets;
  const { picture } = measure;
  // Not an arrow function, because `this` has to be the bundle on which `fetch` was called.
  vi.spyOn(Bundle.prototype, 'fetch').mockImplementation(function (this: Bundle, path, kind) {
    // What the bundle already holds is let through, so only new content fails.
    return clock.now() < back && !this.get(path, kind) ? refuse() : fetch.call(this, path, kind);
  } as typeof fetch);
  vi.spyOn(assets, 'fetchBundle').mockImplementation(name =>
    clock.now() < back && !assets.bundle(name) ? refuse() : fetchBundle.call(assets, name),
  );
  // Unlike the two above, this has no check for what is already there: every measurement fails
  // until the time is up.
  vi.spyOn(measure, 'picture').mockImplementation(url => (clock.now() < back ? refuse() : picture(url)));
  allowErrors('offline', 'PopupLemb', '因图片请求连续多次失败');
};

/**
 * The test calls `begin`, cuts the network, then calls `ask`. `place` must still be shown shortly
 * before the network returns. Only the truth of what `isThere` returns counts, so a level object
 * will do. `goOn` shows that the game still obeys.
 */
interface Case {
  begin: () => Promise<Game>;
  /** What he sees until it comes. */
  place: string;
  ask: (game: Game) => unknown;
  isThere: (game: Game) => unknown;
  /** What the player does next. */
  goOn: (game: Game) => Promise<void>;
}
/**
 * Returns a function, so that building the table starts no game. Tests that call it directly need
 * the second pair of parentheses.
 */
const hallAt = (task: number) => async () => {
  const game = await playHall({ task });
  await game.run(6);
  return game;
};
const leave = async (game: Game) => {
  // The level has to be playable before its close button is tapped; the bag button then proves
  // that the hall is back.
  await untilPlayable();
  await game.tap('btnClose');
  await until(() => game.isShown('btnBag'));
};
const cases: Record<string, Case> = {
  launch: {
    begin: () => play({ storage: savedAt({ task: 13 }) }),
    place: 'sprBg',
    // Nothing to tap: the loading that `begin` started is itself what is waited for.
    ask: () => {},
    isThere: game => game.isShown('Home1'),
    goOn: async game => {
      await game.run(1);
      await game.tap('btnBag');
    },
  },
  screen: {
    begin: hallAt(13),
    place: 'HallHouseView',
    ask: game => game.tap('btnBag'),
    isThere: game => game.isShown('BagView'),
    goOn: game => game.tap('BagView/btnClose'),
  },
  chat: {
    begin: async () => {
      const game = await hallAt(13)();
      // The phone has to open without network, so that only the chat panel in it is late.
      qel.PopupLemb.preloadView(ViewInfo.PhoneView);
      await game.run(1);
      return game;
    },
    place: 'PhoneView',
    ask: game => game.tap('btnPhone'),
    isThere: game => game.isShown('ChatFriendPanel'),
    goOn: game => game.tap('PhoneView/btnClose'),
  },
  place: {
    begin: hallAt(60),
    place: 'HallHouseView',
    ask: game => game.tap('btnGoout'),
    // Both are asked, since the new place could be shown while the old one is still there.
    isThere: game => game.isShown('HallRichView') && !game.isShown('HallHouseView'),
    goOn: game => game.tap('btnBackHome'),
  },
  office: {
    begin: async () => {
      const game = await hallAt(40)();
      qel.PopupLemb.show(ViewInfo.OfficeView);
      await game.run(1);
      return game;
    },
    place: 'OfficeView',
    ask: game => touch.tap(game.find('OfficeView/content')!.children[0].find('card0')!),
    isThere: currentLevel,
    goOn: leave,
  },
  'merge game': {
    begin: hallAt(60),
    place: 'HallHouseView',
    ask: () => qel.ComposeNumberMgr.runToComposeNumberGame(),
    isThere: currentLevel,
    goOn: leave,
  },
  'story scene': {
    begin: async () => {
      const game = await hallAt(53)();
      qel.HallViewMgr.requireGoRich();
      await game.run(2);
      return game;
    },
    place: 'HallRichView',
    ask: game => game.tap('btnHouseGu'),
    isThere: () => scenes.current === 'StoryPlot201',
    goOn: async game => until(() => game.isShown('guideLabel1')),
  },
};

// Seven cases with three durations each make 21 tests.
test.for(Object.keys(cases).flatMap(name => [1, 5, 20].map(seconds => [name, seconds] as const)))(
  '%s without network for %i s: the player hears of it, and goes on',
  async ([name, seconds]) => {
    const { begin, place, ask, isThere, goOn } = cases[name];
    const game = await begin();
    cutOff(seconds);
    await ask(game);
    let isTold = false;
    // Stops half a second before the network is due. For 1 second there is one pass, for 5 there
    // are nine (4.5 s), for 20 there are 39 (19.5 s).
    for (let left = seconds; left > 0.5; left -= 0.5) {
      await game.run(0.5, 0.1);
      // Remembered across passes, because the toast may be gone again by the end of the loop.
      isTold ||= game.isShown('Toast') && game.text('Toast') === '遇到一点问题，请重新尝试或重启游戏';
    }
    // Of 1, 5 and 20 seconds only the last is above 6, so short gaps must pass without a word. The
    // launch tells nothing here at any length.
    expect([game.isShown(place), isTold]).toEqual([true, seconds > 6 && name !== 'launch']);
    await game.run(2.5);
    // Only a player who was told asks again. After 1 or 5 seconds the thing has to come by itself.
    if (isTold && !isThere(game)) await ask(game);
    await until(() => isThere(game));
    await goOn(game);
  },
);

test('an office whose pictures fail begins with placeholders, and is complete when the network is back', async () => {
  await playHall({ task: 40 });
  const { picture } = measure;
  allowErrors('因图片请求连续多次失败');
  const isAway = vi.spyOn(measure, 'picture').mockRejectedValue(new Error('offline'));
  await enterLevel('LevelVosk2_7');
  const missing = () => {
    const sprites = loop.scene!.getComponentsInChildren(Sprite);
    // A sprite counts as missing if its frame names a picture under `res/` but is not the very
    // object that the loader holds for that path. A sprite without a frame is left out.
    const isMissing = ({ frame }: Sprite) =>
      frame?.assetPath.startsWith('res/') && frame !== assets.picture(frame.assetPath);
    return sprites.filter(isMissing).map(({ node }) => node.name);
  };
  expect(missing().length).toBeGreaterThan(30);
  await run(5);
  isAway.mockImplementation(picture);
  // After more than five seconds of failures the pictures must still come within 1.1 s, so the
  // game may not wait ever longer between its tries.
  await run(1.1);
  expect(missing()).toEqual([]);
  const { bed_1 } = currentLevel<LevelVosk2_7>()!;
  expect(bed_1.width).toBe(370);
});

const { HallRichView, SettingView, SettingWarnView } = ViewInfo;

test.for<[what: string, act: (game: Game) => unknown]>([
  ['opens another screen', game => game.qel.PopupLemb.show(SettingView)],
  ['goes to another place', game => game.tap('btnGoout')],
  ['comes into another scene', game => game.qel.SceneMgr.loadHallScene()],
  ['begins anew', game => game.tap('SettingWarnView/btnSure')],
])('a level that was asked for without network stays away when the player %s', async ([what, act]) => {
  const game = await hallAt(47)();
  // These screens are loaded before the cut, so that what the player does instead works offline.
  for (const row of [HallRichView, SettingView, SettingWarnView]) qel.PopupLemb.preloadView(row);
  // Opened before the cut and only for this row, whose action taps a button in it.
  if (what === 'begins anew') qel.PopupLemb.show(SettingWarnView);
  await game.run(1);
  cutOff(20);
  qel.ComposeNumberMgr.runToComposeNumberGame();
  await game.run(1);
  await act(game);
  // With the second before it this makes 31 s, so the network has been back for about 11 s and a
  // level still wanted would have had time to come.
  await game.run(30, 0.1);
  // nor does he end up where that level would have led back to
  expect([!!currentLevel(), game.isShown('HallRichView')]).toEqual([false, false]);
});

test('nor does a story that was asked for so come over what he has opened since', async () => {
  const game = await hallAt(53)();
  for (const row of [HallRichView, SettingView]) qel.PopupLemb.preloadView(row);
  await game.run(1);
  qel.HallViewMgr.requireGoRich();
  await game.run(2);
  cutOff(20);
  await game.tap('btnHouseGu');
  await game.run(1);
  qel.PopupLemb.show(SettingView);
  // Again well past the 20 s, so that a story still wanted would have replaced the scene by now.
  await game.run(30, 0.1);
  expect([scenes.current, game.isShown('SettingView')]).toEqual(['Main2Scene', true]);
});

/** These prefabs and bundles fail until they are taken out. */
const withhold = (...names: string[]): Set<string> => {
  // The caller gets this same set, and the mocks look into it at every call: deleting a name lets
  // the next fetch through, adding one blocks it.
  const away = new Set(names);
  const { fetch } = Bundle.prototype;
  vi.spyOn(Bundle.prototype, 'fetch').mockImplementation(function (this: Bundle, path, kind) {
    // Only the last part of the path is compared, so `some/folder/StoryTalkView` is refused for
    // "StoryTalkView". Bundles below are compared by their whole name.
    return away.has(path.split('/').at(-1)!) ? Promise.reject(new Error('offline')) : fetch.call(this, path, kind);
  } as typeof fetch);
  const { fetchBundle } = assets;
  vi.spyOn(assets, 'fetchBundle').mockImplementation(name =>
    away.has(name) ? Promise.reject(new Error('offline')) : fetchBundle.call(assets, name),
  );
  allowErrors('offline', 'PopupLemb');
  return away;
};

test('on a slow first launch the prologue comes late, and so does what leads to the first task', async () => {
  const game = await play();
  const away = withhold('StoryPlot1.scene', 'Config');
  await game.run(20, 0.1);
  expect(scenes.current).toBe('MainScene');
  away.clear();
  // Withheld before the prologue is skipped, so that what follows it is late as well.
  away.add('StoryLineView');
  await skipPrologue();
  await game.run(20, 0.1);
  away.clear();
  await until(() => game.isShown('StoryLineView'), 2);
});

test('the hall waits for its bars and its room', async () => {
  const game = await play({ storage: savedAt({ task: 13 }) });
  const away = withhold('HallTopUIView', 'HallHouseView');
  await game.run(20, 0.1);
  // The scene itself has come; only the two prefabs are awaited in it.
  expect(scenes.current).toBe('Main2Scene');
  away.clear();
  await until(() => game.isShown('btnBag') && game.isShown('Home1'), 2);
});

test('who waits for the treatment waits in the room, not in the dark', async () => {
  const game = await hallAt(10)();
  const away = withhold('LegWashingScene.scene');
  await game.tap('btnWashLeg');
  await game.run(5, 0.1);
  // Comparing the filtered list checks two things at once: the room is shown, and the black
  // transition does not cover it.
  expect(['SceneTranformBlackHoleView', 'HallHouseView'].filter(game.isShown)).toEqual(['HallHouseView']);
  away.clear();
  await until(() => game.isShown('HomeLegWashing'), 3);
});

test('a level waits for its bar, and a win for its panel', async () => {
  const game = await hallAt(40)();
  const away = withhold('LevelTopBarText', 'MiniGameWinPnl');
  qel.LevelGameMgr.requireEnterLevelScence(MiniGameConfig.LevelVosk2_7);
  await game.run(10);
  // With its bar missing the level has not taken over, and the player still sees the hall.
  expect(game.isShown('HallHouseView')).toBe(true);
  // Only the bar is released. The win panel stays away until the set is cleared, after the win.
  away.delete('LevelTopBarText');
  await untilPlayable();
  expect(game.isShown('LevelTopBarText')).toBe(true);
  qel.EventLemb.emit('MiniGameConstEventGameWin');
  await game.run(10);
  away.clear();
  await until(() => game.isShown('MiniGameWinPnl'), 2);
});

test('a level is won after its files went with a new version: the panel comes all the same', async () => {
  const game = await hallAt(40)();
  await enterLevel('LevelVosk2_7');
  await game.run(1);
  // The cut comes after the level was entered, so the panel can be shown within a second only if
  // it was loaded by then.
  cutOff(20);
  qel.EventLemb.emit('MiniGameConstEventGameWin');
  await game.run(1);
  expect(game.isShown('MiniGameWinPnl')).toBe(true);
});

test('the next level does not come: with the word the win panel is back, and asks for it again', async () => {
  const game = await hallAt(40)();
  await enterLevel('LevelVosk2_7');
  // Kept so that `untilPlayable` at the end can tell the next level from this one.
  const before = currentLevel();
  qel.EventLemb.emit('MiniGameConstEventGameWin');
  await game.run(1);
  cutOff(15);
  // Each pass runs 7 s, so both end at 14 s, still within the cut of 15. The 2 s after the loop
  // carry the clock past it, and the third tap succeeds.
  for (const _ of [1, 2]) {
    await game.tap('btnNext');
    await game.run(1);
    expect(game.isShown('btnNext')).toBe(false);
    await game.run(6, 0.1);
    expect(game.isShown('btnNext')).toBe(true);
  }
  await game.run(2, 0.1);
  await game.tap('btnNext');
  await untilPlayable(before);
});

test.for<[what: string, view: string, ask: () => void]>([
  ['talk', 'StoryTalkView', () => qel.StoryTalkMgr.requireTriggerStoryTalk(12)],
  ['find', 'AcceptPropWithDoubleView', () => qel.PrizeMgr.requireShow([517], AdConst.Type.ThrowCircleDoubleFetch)],
])('a %s that was asked for before the game began anew stays away', async ([, view, ask]) => {
  const game = await hallAt(60)();
  qel.PopupLemb.preloadView(SettingWarnView);
  await game.run(1);
  const away = withhold(view);
  ask();
  await game.run(12, 0.1);
  qel.PopupLemb.show(SettingWarnView);
  await game.run(1);
  await game.tap('SettingWarnView/btnSure');
  // Released only after the new beginning, so that the old request could now be fulfilled if it
  // were still alive.
  away.clear();
  await until(() => {
    // Checked at every poll, not just at the end, so that even a brief appearance is noticed on
    // the way to the prologue.
    expect(['StoryTalkRes', 'AcceptPropWithDoubleView'].filter(game.isShown)).toEqual([]);
    return scenes.current === 'StoryPlot1';
  });
});

test('a talk for home that comes late waits until the player is back', async () => {
  const game = await hallAt(32)();
  // The way out has to work at once, so its view is loaded beforehand.
  qel.PopupLemb.preloadView(ViewInfo.HallOutsideView);
  await game.run(1);
  const away = withhold('StoryTalkView');
  qel.StoryTalkMgr.requireTriggerStoryTalk(11);
  await game.run(12, 0.1);
  await game.tap('btnGoout');
  await game.run(1);
  away.clear();
  await game.run(3);
  // The talk can be loaded by now, but the player is out; it must be kept rather than shown here
  // or dropped.
  expect(game.isShown('StoryTalkRes')).toBe(false);
  await game.tap('btnBackHome');
  await game.run(1);
  expect(game.isShown('StoryTalkRes')).toBe(true);
});

/**
 * The prefabs in `names` are withheld before `before` runs, so that step must manage without them.
 * `ask` is called once, and `isThere` must turn true without a second call.
 */
interface Part {
  task: number;
  /** Its prefabs. */
  names: string[];
  before?: (game: Game) => unknown;
  ask: (game: Game) => unknown;
  isThere: (game: Game) => unknown;
}
/**
 * Gives back a step for the table; nothing is shown until the test calls it with its game.
 */
const open = (row: UIData, args?: unknown) => async (game: Game) => {
  qel.PopupLemb.show(row, args);
  await game.run(1);
};
const parts: Record<string, Part> = {
  'the secretary of a company': {
    task: 20,
    names: ['Animation1003'],
    ask: open(ViewInfo.SecretaryView, [AdConst.Type.SecretaryFetchForFish, 'FishView']),
    isThere: game => game.isShown('Animation1003'),
  },
  'the boxes of the ring toss': {
    task: 25,
    names: [1, 2, 3, 4, 5].map(look => `RewardBox${look}`),
    ask: open(ViewInfo.ThrowCircleView),
    isThere: game => game.isShown('btnPlay'),
  },
  'its rings': {
    task: 25,
    names: ['TCVCircle'],
    before: open(ViewInfo.ThrowCircleView),
    ask: game => game.tap('btnPlay'),
    isThere: game => game.isShown('TCVCircle'),
  },
  'the panel of a machine': {
    task: 29,
    names: ['UnlockGridPnl'],
    before: open(ViewInfo.MarketView),
    ask: game => game.tap('btnGrid1'),
    isThere: game => game.isShown('UnlockGridPnl'),
  },
  'the tips of a plot': {
    task: 53,
    names: ['StoryTipPnl'],
    ask: () => qel.SceneMgr.loadStoryPlotScene(ScenePlotConst.StoryPlot201),
    // Looks for the node alone, whether it is shown or not.
    isThere: game => game.find('StoryTipPnl'),
  },
  'a talk, though a level was played meanwhile,': {
    task: 60,
    names: ['StoryTalkView'],
    // The talk is still pending while a whole level is entered and left, so the request has to
    // outlive the change of scene.
    ask: async game => {
      qel.StoryTalkMgr.requireTriggerStoryTalk(12);
      await enterLevel('LevelOxlo423_1');
      await game.tap('LevelTopBarSolt/btnClose');
    },
    isThere: game => game.isShown('StoryTalkRes'),
  },
  'what a throw or a search has won': {
    task: 25,
    names: ['AcceptPropWithDoubleView'],
    ask: () => qel.PrizeMgr.requireShow([517], AdConst.Type.ThrowCircleDoubleFetch),
    isThere: game => game.isShown('AcceptPropWithDoubleView'),
  },
  'more time for a level': {
    task: 40,
    names: ['MiniGameTimeOutPnl'],
    before: () => enterLevel('LevelBare'),
    ask: () => qel.EventLemb.emit('LevelTimeOut'),
    isThere: game => game.isShown('MiniGameTimeOutPnl'),
  },
  'another chance on a screw board': {
    task: 60,
    names: ['MiniGameRevivePnl'],
    before: () => enterLevel('LevelOxlo423_1'),
    ask: () => qel.EventLemb.emit('LevelUnLockBoxRevive', () => {}),
    isThere: game => game.isShown('MiniGameRevivePnl'),
  },
};

test.for(Object.entries(parts))(
  '%s comes when the network is back, and the player hears of it once',
  async ([, part]) => {
    const { task, names, before, ask, isThere } = part;
    const game = await hallAt(task)();
    const away = withhold(...names);
    await before?.(game);
    // Listening begins after the preparation, so that only toasts from the request itself count.
    const toasts = hearToasts();
    await ask(game);
    await game.run(15, 0.1);
    // Exactly one toast in 15 s, however often the loading was tried meanwhile.
    expect([!!isThere(game), toasts()]).toEqual([false, ['遇到一点问题，请重新尝试或重启游戏']]);
    away.clear();
    await until(() => isThere(game), 3);
  },
);
