/*
 * Plays the four search places through the real hall and checks what ends up in the bag. Some
 * tests walk in as a player would, others call a manager directly to get thousands of draws for
 * statistics. Videos that must end late, or not at all, are held back and answered by hand. Much
 * of it is about finds being paid once, whether the player leaves, the page closes or the scene
 * changes.
 */
import { expect, test, vi } from 'vitest';
import { TrackSkeleton } from '#engine/skeleton';
import { qel, TipsUtils } from '#framework';
import { AdConst } from '#host';
import { enterLevel } from '../../../tests/levels.ts';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { type Game, playHall, restart, until } from '../../../tests/play.ts';
import { press, tap } from '../../../tests/player.ts';
import type { Point } from '../../../tests/saves.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { type Place, places } from './places.ts';
import { enterSearch, search, searchForTheList, takeFind } from './player.ts';

const reward = 'AcceptPropWithDoubleView';

const inStreet = async (point: Point): Promise<Game> => {
  // Replaced before the hall starts, so that its Math.random calls take their numbers from the
  // dice from the beginning.
  vi.spyOn(Math, 'random').mockImplementation(dice(5));
  const game = await playHall(point);
  await game.tap('btnGoout');
  await game.run(1);
  return game;
};
const atPlace = async (place: Place, task = 21): Promise<Game> => {
  const game = await inStreet({ task });
  await enterSearch(place);
  return game;
};
/** How many goods of a place lie in the bag; the things of earlier tasks don't count. */
const held = ({ qel }: Game, place: Place) =>
  qel[`${place}Mgr`]
    .getCareItemIdList()
    .filter(id => id < 500)
    .reduce((sum, id) => sum + qel.ItemGameMgr.getItemAmount(id).getSimpleNumber(), 0);

/** The item ids of so many draws from the rubbish. */
const draws = ({ qel }: Game, count: number, byAd: boolean): number[][] => {
  // The popup is stubbed to do nothing, and the ids are read from the list that it gets as its
  // second argument. It is restored at the end so that later finds can be shown again.
  const shown = vi.spyOn(qel.PopupLemb, 'showView').mockImplementation(() => {});
  for (let i = 0; i < count; i++) qel.RubbishMgr.requireFan(byAd);
  const all = shown.mock.calls.map(([, args]) => (args as [{ id: number }[]])[0].map(({ id }) => id));
  shown.mockRestore();
  return all;
};
/**
 * Looks at the first id of a draw. That is the whole find without a video, and the certain item,
 * if there is one, with a video.
 */
const shareOf = (id: number, all: number[][]) => all.filter(([first]) => first === id).length / all.length;

test.for<[task: number, place: Place]>([
  [6, 'Rubbish'],
  [11, 'Hunting'],
  [17, 'UnderWater'],
  [42, 'Hunting'],
])('task %i is done at the place %s', async ([task, place]) => {
  const game = await inStreet({ task });
  // Throws after 20 videos, so a place that cannot supply its list fails here instead of searching
  // forever.
  await searchForTheList(place);
  await game.tap(`${place}View/btnClose`);
  await until(() => game.qel.MainTaskMgr.isTaskFinish(task));
});

test.for<[task: number, place: Place, items: number[]]>([
  [13, 'Rubbish', [509, 510, 511]],
  [19, 'Hunting', [519, 520, 521, 522]],
  [22, 'Fish', [523, 524, 525, 526]],
  [27, 'UnderWater', [527, 528, 529, 530, 531]],
  [35, 'Fish', [543, 544, 545, 546]],
])('during task %i the place %s gives its rare things', async ([task, place, items]) => {
  const game = await inStreet({ task });
  // Without a list that asks for them, searchForTheList would have no reason to go on until these
  // items have come.
  game.qel.ShoppingListMgr.setShoppingList(
    'rare',
    items.map(id => ({ id, amount: 1 })),
  );
  await searchForTheList(place);
  expect(items.filter(id => !game.qel.ItemGameMgr.has(id))).toEqual([]);
  expect(game.text(`${place}View/labNum`)).toMatch(/^[1-9]/);
});

test.for(Object.keys(places) as Place[])('%s gives one, or five, and twice that for a video', async place => {
  const game = await atPlace(place);
  const { one, five, figure, rest, hides } = places[place];
  const videos = vi.spyOn(game.qel.AdLemb, 'requireShowVideoAd');
  await search(place);
  expect(held(game, place)).toBe(1);

  await game.tap(five.button);
  expect([game.isShown(figure), game.find(figure)!.getComponent(TrackSkeleton)!.animation]).toEqual([true, five.act]);
  await takeFind('btnDouble');
  // 1 from the single search, and 5 * 2 = 10 from the doubled five, make 11.
  expect(held(game, place)).toBe(11);
  expect(videos.mock.calls.map(([{ type }]) => type)).toEqual([
    AdConst.Type[`${place}AdFetch`],
    AdConst.Type[`${place}DoubleFetch`],
  ]);
  // Hunting hides its figure between searches, so false is expected there and true elsewhere. The
  // hero is back at the rest animation in either case.
  expect([game.isShown(figure), game.find('skeHero')!.getComponent(TrackSkeleton)!.animation]).toEqual([!hides, rest]);
  expect(game.text(one.button)).toBe(one.text);
});

test('single finds follow the weights; a task item comes during its task, and once', async () => {
  const game = await inStreet({ task: 6 });
  // 10000 / 13452 is about 0.743. A precision of 1.5 digits allows a difference of 10^-1.5 / 2,
  // about 0.016, which leaves room for chance in 4000 draws.
  expect(shareOf(502, draws(game, 4000, false))).toBeCloseTo(10000 / 13452, 1.5);

  game.qel.ItemGameMgr.requireAddItem(502, 1);
  const later = draws(game, 4000, false);
  expect([shareOf(502, later), shareOf(509, later)]).toEqual([0, 0]);
  // With 502 in the bag its 10000 leaves the sum: 13452 - 10000 = 3452, and 54 comes at about
  // 0.29.
  expect(shareOf(54, later)).toBeCloseTo(1000 / 3452, 1.5);
});

test('five finds differ, and begin with the first that the list lacks', async () => {
  const game = await inStreet({ task: 9 });
  const { ItemGameMgr, ShoppingListMgr } = game.qel;
  const byChance = draws(game, 3000, true);
  // Later finds of a draw are not counted, so the share stays the plain ratio of weights, 100 /
  // 450 or about 0.22.
  expect(shareOf(50, byChance)).toBeCloseTo(100 / 450, 1.5);
  expect(shareOf(54, byChance)).toBe(0);

  // two lists want one each, so one in the bag is too few
  ShoppingListMgr.setShoppingList(
    'one',
    [58, 50].map(id => ({ id, amount: 1 })),
  );
  ShoppingListMgr.setShoppingList('other', [{ id: 50, amount: 1 }]);
  ItemGameMgr.requireAddItem(50, 1);
  const certain = draws(game, 200, true);
  // 50 comes first though 58 stands before it in its list: two are wanted and one is held. The
  // second 50 added below meets both lists, and then 58 leads.
  expect(shareOf(50, certain)).toBe(1);
  ItemGameMgr.requireAddItem(50, 1);
  expect(shareOf(58, draws(game, 20, true))).toBe(1);
  // The filter keeps the bad draws: those without exactly five ids, or with one twice.
  expect([...byChance, ...certain].filter(ids => ids.length !== 5 || new Set(ids).size !== 5)).toEqual([]);
});

test('the rubbish is turned five times, tells the guide, and takes no second tap meanwhile', async () => {
  const game = await atPlace('Rubbish');
  const played = vi.spyOn(game.find('skeFan')!.getComponent(TrackSkeleton)!, 'setAnimation');
  const [tips, guide] = [vi.spyOn(TipsUtils, 'showTips'), vi.spyOn(game.qel.GuideCtrl, 'requireReportGuide')];
  const answers = holdVideos();
  // The first tap begins the search. The other two find the screen busy, so each brings a tip, and
  // the last asks for no video, which is why answers stays empty.
  for (const button of ['btnFan', 'btnFan', 'btnAdFan']) {
    await game.tap(button);
    await game.run(0.3);
  }
  expect(tips.mock.calls).toEqual([['别急，再等一会就好'], ['别急，再等一会就好']]);
  await takeFind();
  await game.run(3);
  // Rubbish has plays: 5, so the act starts itself again four times before the rest animation
  // follows.
  expect(played.mock.calls.map(([name]) => name).join(' ')).toBe('fan fan fan fan fan jingzhi');
  expect([answers, guide.mock.calls, held(game, 'Rubbish')]).toEqual([[], [[403]], 1]);
});

test('what the net falls on is gone until the player has seen the find', async () => {
  const game = await atPlace('Hunting');
  const isSeen = (animal: string) =>
    game.find('skePrey')!.getComponent(TrackSkeleton)!.slot(animal)!.displayIndex === 0;
  await game.tap('btnShouLie');
  await game.run(0.3);
  expect(['rabbit', 'fox'].map(isSeen)).toEqual([true, true]);
  await until(() => game.isShown(reward));
  await game.run(1);
  // The rabbit stays away while the find is shown, because a place that hides its figure restarts
  // the rest animation only when the popup closes. The fox was not caught and stays in sight
  // throughout.
  expect(['rabbit', 'fox'].map(isSeen)).toEqual([false, true]);
  await takeFind();
  expect(isSeen('rabbit')).toBe(true);
});

test('a refused video frees the screen', async () => {
  const game = await atPlace('Fish');
  const answers = holdVideos();
  for (const isRewarded of [false, true]) {
    await game.tap('btnAdOpen');
    await game.run(0.3);
    // Takes the callback of the latest request. The refusal must have cleared the busy flag, or
    // the second tap would have asked for no video and this would answer the old one again.
    answers.at(-1)!(isRewarded);
  }
  await takeFind();
  expect(held(game, 'Fish')).toBe(5);
});

test.for<[when: string, go: () => Promise<void>, back?: () => void]>([
  ['in the middle of their search', async () => {}],
  ['at another place', () => enterSearch('Hunting')],
  [
    'during another search',
    async () => {
      await enterSearch('Fish');
      await press('btnOpen');
    },
  ],
  ['back from a level', () => enterLevel('LevelBare'), () => qel.LevelGameMgr.requireCloseGame()],
])('who left finds what his video brought %s', async ([when, go, back]) => {
  const game = await atPlace('Fish');
  const answers = holdVideos();
  await press('btnAdOpen');
  // Taking the callback out of the list makes a second call harmless. In the first case the video
  // has ended before the screen closes, and the call after go() then finds nothing.
  const endVideo = () => answers.shift()?.(true);
  if (when === 'in the middle of their search') endVideo();
  await press('FishView/btnClose');
  await go();
  endVideo();
  await game.run(1);
  // Inside a level the finds must wait, so no popup is expected until back() has closed it. The
  // other cases show them right away.
  expect(game.isShown(reward)).toBe(!back);
  back?.();
  await takeFind();
  expect(held(game, 'Fish')).toBe(5);
});

test('a video that comes after all, though the host spoke of none, is paid', async () => {
  const game = await atPlace('Fish');
  const answers = holdVideos();
  await game.tap('btnAdOpen');
  // The same callback is called twice. The refusal frees the screen, and the reward that follows
  // must still start the search.
  for (const isRewarded of [false, true]) answers[0](isRewarded);
  await takeFind();
  expect(held(game, 'Fish')).toBe(5);
});

test.for<[when: string, taps: string[]]>([
  ['during their search', []],
  ['while they are shown', [reward]],
  ['during the video that doubles them', [reward, `${reward}/btnDouble`]],
  ['in the frame in which they are taken', [reward, `${reward}/btnSure`]],
])('when the page closes %s, five finds are in the bag at the next start, once', async ([, taps]) => {
  const game = await atPlace('Fish');
  await game.tap('btnAdOpen');
  await game.run(0.3);
  // Set up after the first video has paid, so what it holds back is the one that would double the
  // finds.
  holdVideos();
  for (const path of taps) {
    await until(() => game.isShown(path));
    await game.run(0.6);
    tap(path);
  }
  const later = await restart(game);
  // The first restart pays the five that were saved before they were shown, and says so in a
  // toast. The second must find nothing left to pay.
  expect([held(later, 'Fish'), later.text('Tips/Toast')]).toEqual([5, '上次获得的道具已放入背包']);
  expect(held(await restart(later), 'Fish')).toBe(5);
});

test('finds that came while others were shown are shown next', async () => {
  const game = await atPlace('Fish');
  for (let i = 0; i < 2; i++) game.qel.FishMgr.requireOpen(true);
  for (const count of [0, 5, 10]) {
    // Setting the place to what it already is must neither pay the waiting finds nor lose them, so
    // the bag holds 0, then 5, then 10.
    game.qel.PlayerPlaceMgr.setPlace(game.qel.PlayerPlaceMgr.getPlace());
    expect(held(game, 'Fish')).toBe(count);
    if (count < 10) await takeFind();
  }
});

test('finds whose screen went with its scene are paid once, though the video that doubles them ends later', async () => {
  const game = await atPlace('Fish');
  const answers = holdVideos();
  game.qel.FishMgr.requireOpen(true);
  await game.run(1);
  await game.tap(`${reward}/btnDouble`);
  game.qel.SceneMgr.loadHallScene();
  await game.run(1);
  answers[0](true);
  // Five and not ten: the finds were paid when their screen went, and the late reward may not add
  // to them.
  expect(held(game, 'Fish')).toBe(5);
});

test.for(Object.keys(places) as Place[])('senseless touches do %s no harm', async place => {
  const game = await atPlace(place);
  const monkey = new Monkey(dice(3));
  await monkey.play(90, 'btnClose');
  await monkey.leave();
  expect(monkey.faults).toEqual([]);
  // Proves that the touches got as far as a finished search; without it, a monkey that reached
  // nothing would pass too.
  expect(held(game, place)).toBeGreaterThan(0);
});
