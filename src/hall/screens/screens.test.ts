/*
 * Plays the hall's screens by taps and passing time, then checks the managers and the visible
 * nodes. Each test gets a fresh hall from begin, open brings up the screen in question, and hammer
 * taps one spot repeatedly to show that nothing happens twice. holdVideos collects the videos, so
 * that a test ends each of them itself and in the order it likes: true for one seen to its end,
 * false for one broken off.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { middleOf, Slider, Sprite, touch } from '#engine';
import { ItemConst, qel, ViewInfo } from '#framework';
import { AdConst } from '#host';
import { type Game, startHall } from '../../../tests/play.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { skipPrologue } from '../../story/plots/player.ts';
import { HeadIconComp } from './HeadIconComp.ts';

const { Gold, LightGlass, Vase } = ItemConst.ItemId;
const held = (id: number) => qel.ItemGameMgr.getItemAmount(id).getSimpleNumber();

let game: Game;
/**
 * Takes a storage, so that a test can go on from what an earlier game has saved.
 */
const begin = async (storage: Record<string, string> = {}) => {
  game = await startHall(storage);
  for (const row of [ViewInfo.StoryLineView, ViewInfo.StoryTalkView])
    if (qel.PopupLemb.isViewShowing(row)) qel.PopupLemb.closeView(row);
  await game.run(1);
};
const open = async (row: (typeof ViewInfo)[keyof typeof ViewInfo], args?: unknown) => {
  qel.PopupLemb.showView(row, args);
  await game.run(1);
};
/** An impatient finger: it taps on while the screen closes. */
const hammer = async (name: string) => {
  // Measured once, before the first tap: the later ones hit whatever lies there by then, even when
  // the button has gone.
  const place = middleOf(game.find(name)!);
  for (let i = 0; i < 3; i++) {
    touch.tap(place);
    await game.run(0.12);
  }
  await game.run(1);
};

beforeEach(async () => {
  await begin();
});

test('goods from the store lie in the bag, with their count and price', async () => {
  await open(ViewInfo.StoreView);
  const noodles = qel.StoreMgr.getCurrGoodList().findIndex(good => good.id === 21);
  touch.tap(game.find('StoreView/content')!.children[noodles]);
  await game.run(1);
  await game.tap('StoreBuyGoodView/btnAdd');
  await game.run(0.2);
  await game.tap('StoreBuyGoodView/btnAdd');
  // Two taps on the add button lead from 1 to 3, and 60 for three makes 20 apiece.
  expect([game.text('labAmount'), game.text('btnBuy/labPrice')]).toEqual(['3', '60']);
  const { times } = qel.StoreMgr.getCurrGoodList()[noodles];
  expect(game.find('slider')!.getComponent(Slider)!.progress).toBe(2 / (times - 1));
  await hammer('btnBuy');
  // A new game has 500 gold, and 500 - 60 = 440 shows that three taps bought once.
  expect([held(21), held(Gold)]).toEqual([3, 440]);
  // the later taps reached the shelf
  await game.tap('StoreBuyGoodView/btnClose');
  await game.run(1);
  await game.tap('StoreView/btnClose');
  await game.run(1);

  await game.tap('btnBag');
  await game.run(1);
  const cell = game.find('BagView/ScrollViewLayer/item')!;
  expect([game.isShown('description'), game.isShown('labEmpty')]).toEqual([false, false]);
  touch.tap(cell.parent!.children[0]);
  await game.run(0.1);
  expect(['labName', 'labAmount', 'labPrice'].map(name => game.text(`description/${name}`))).toEqual([
    '方便面',
    'x3',
    '30',
  ]);
  // Taken away while the bag is open: the description must go and the empty label appear without
  // another tap.
  qel.ItemGameMgr.requireRemoveItem(21, 3);
  await game.run(0.1);
  expect([game.isShown('description'), game.isShown('labEmpty')]).toEqual([false, true]);
});

test('the last of a good flies into the basket, and leaves no price on the shelf', async () => {
  await open(ViewInfo.StoreView);
  const goods = qel.StoreMgr.getCurrGoodList();
  const noodles = goods.findIndex(good => good.id === 21);
  // Changed in the manager's own list, so that the next purchase takes the last one.
  goods[noodles].times = 1;
  // Looked up at each use, because the shelf is filled again after a purchase.
  const cell = () => game.find('StoreView/content')!.children[noodles];
  const flying = () => game.find('StoreView/pnlMain')!.child('sprIcon');
  touch.tap(cell());
  await game.run(1);
  await game.tap('btnBuy');
  await game.run(0.2);
  // After 0.2 s the copy is still on its first hop of 0.35 s. The whole flight takes 0.85 s, so a
  // second later it must have been destroyed.
  expect([held(21), !!flying()]).toEqual([1, true]);
  await game.run(1);
  expect(flying()).toBeFalsy();
  expect(['nodePrice', 'sprSoldOut'].map(name => cell().child(name)!.active)).toEqual([false, true]);
});

test('an opening is celebrated after the contract has gone, and holds no tap', async () => {
  qel.ItemGameMgr.requireAddItem(Gold, 1_000_000);
  await open(ViewInfo.BuyCompanyView, 'UnderWaterView');
  await game.tap('btnSign');
  await game.run(1.8);
  expect([game.isShown('BuyCompanyView'), game.isShown('nodeOpening')]).toEqual([false, true]);
  // The celebration is still showing here, and the tap has to reach the button all the same.
  await game.tap('btnBag');
  await game.run(2);
  expect([game.isShown('BagView'), game.isShown('nodeOpening')]).toEqual([true, false]);
});

test('a company is bought on its contract, once', async () => {
  await open(ViewInfo.BuyCompanyView, 'UnderWaterView');
  await hammer('btnSign');
  // Without enough gold no tap buys anything, and the contract stays open.
  expect([qel.BuyCompanyMgr.hadBuyCompany('UnderWaterView'), game.isShown('BuyCompanyView')]).toEqual([false, true]);
  qel.ItemGameMgr.requireAddItem(Gold, 1_000_000);
  await game.tap('btnSign');
  await game.run(0.8);
  // Closing the contract 0.8 s after signing calls the purchase off, although the gold would now
  // suffice.
  await game.tap('BuyCompanyView/btnClose');
  await game.run(1);
  expect(qel.BuyCompanyMgr.hadBuyCompany('UnderWaterView')).toBe(false);
  await open(ViewInfo.BuyCompanyView, 'UnderWaterView');
  await hammer('btnSign');
  await game.run(1);
  // Of 1,000,500 gold 500,500 is left, so the price of 500,000 was taken once in spite of three
  // taps.
  expect([qel.BuyCompanyMgr.hadBuyCompany('UnderWaterView'), held(Gold), game.isShown('BuyCompanyView')]).toEqual([
    true,
    500_500,
    false,
  ]);
});

test('a secretary comes for a video that was seen to its end', async () => {
  const videos = holdVideos();
  await open(ViewInfo.SecretaryView, [AdConst.Type.SecretaryFetchForFish, 'FishView']);
  await game.tap('SecretaryView/btnRight');
  await game.run(1);
  await game.tap('btnAd');
  // A video that was broken off brings nobody, so the multiple stays at 1.
  videos[0](false);
  expect(qel.SecretaryMgr.getSecretaryMultiple('FishView')).toBe(1);
  await game.run(0.2);
  await game.tap('btnAd');
  videos[1](true);
  // The first video reports once more when the second has already brought the secretary; she must
  // not be added twice.
  videos[0](true);
  await game.run(0.1);
  expect(qel.SecretaryMgr.getOwnSecretaryIdList('FishView')).toEqual([1011]);
  expect([game.isShown('btnAd'), game.text('labCoolDown')]).toEqual([false, '01:00:00']);
  await game.tap('SecretaryView/btnLeft');
  await game.run(1);
  // The secretary on the first page was not hired, so her button is still offered.
  expect(game.isShown('btnAd')).toBe(true);
});

test('an avatar is unlocked by a video and worn', async () => {
  await open(ViewInfo.SettingView);
  const [, second] = game.find('headScrollView/content')!.children;
  const videos = holdVideos();
  touch.tap(second);
  // The tap alone changes nothing; the avatar is worn only when the video has ended.
  expect(qel.HeadIconMgr.getCurrUsingHeadIconName()).toBe('nztx_001');
  videos[0](true);
  await game.run(0.2);
  // The list has been rebuilt since the tap, yet the same node is asked, so this test also relies
  // on the entries being reused.
  expect(second.find('sprSelect')!.active).toBe(true);
  expect(second.find('sprAd')!.active).toBe(false);
  expect(second.find('sprIcon')!.getComponent(Sprite)!.grey).toBe(false);

  // the next video outlasts the screen
  touch.tap(game.find('headScrollView/content')!.children[2]);
  await game.tap('SettingView/btnClose');
  await game.run(1);
  // The settings are closed by now, but the avatar must still be unlocked, worn and shown in the
  // hall's top bar.
  videos[1](true);
  await game.run(0.2);
  const worn = game.find('HallTopUIView')!.getComponentsInChildren(HeadIconComp)[0].node;
  expect(worn.getComponent(Sprite)!.frame!.assetPath).toMatch('nztx_003');
  // Starts again from a copy of the storage, which proves that the choice was saved and not just
  // remembered.
  await begin(Object.fromEntries(game.storage));
  expect(qel.HeadIconMgr.getCurrUsingHeadIconName()).toBe('nztx_003');
});

test('after a reset the game is as on the first day', async () => {
  // The keys that a new game has saved, sorted because the order in which they were written
  // doesn't matter.
  const first = [...game.storage.keys()].sort();
  qel.ItemGameMgr.requireAddItem(Gold, 1_000_000);
  qel.BuyCompanyMgr.requireBuyCompany('UnderWaterView');
  await open(ViewInfo.SettingView);
  await game.tap('btnMusic');
  // One button has switched off both music and sound.
  expect([qel.AudioCtrl.isOpenMusic(), qel.AudioCtrl.isOpenSound()]).toEqual([false, false]);
  await game.tap('btnDataReset');
  await game.run(1);
  // The first tap already tears the scene down, and those after it must not disturb the restart.
  await hammer('SettingWarnView/btnSure');
  await skipPrologue();
  await game.run(8);
  // The added gold is gone, and the music that was switched off before the reset plays again.
  expect([held(Gold), qel.IQMgr.getIQ(), qel.AudioCtrl.isOpenMusic()]).toEqual([500, 10, true]);
  expect(qel.BuyCompanyMgr.hadBuyCompany('UnderWaterView')).toBe(false);
  expect([...game.storage.keys()].sort()).toEqual(first);
});

test('a reward is paid once, however often it is taken', async () => {
  // Given as num, so this also covers the older spelling that normalise turns into amount.
  await open(ViewInfo.AcceptPropView, [{ id: Vase, num: 1 }]);
  await hammer('btnSure');
  expect([held(Vase), game.isShown('AcceptPropView')]).toEqual([1, false]);

  const videos = holdVideos();
  const finished = vi.fn();
  qel.EventLemb.eventOn('ThrowCircleRewardFinish', finished);
  const won = [[{ id: Vase, num: 2 }], AdConst.Type.FishDoubleFetch];
  await open(ViewInfo.AcceptPropWithDoubleView, won);
  await game.tap('btnDouble');
  videos[0](false);
  await hammer('btnSure');
  videos[0](true);
  // The video ended after the single reward had been taken, so its double no longer counts: 1 + 2
  // = 3.
  expect(held(Vase)).toBe(3);

  await open(ViewInfo.AcceptPropWithDoubleView, won);
  await game.tap('btnDouble');
  videos[1](true);
  await hammer('btnSure');
  // Twice 2 is added to the 3 and the later taps add nothing, which makes 7. The event came once
  // for each of the two popups.
  expect([held(Vase), held(LightGlass), finished.mock.calls.length]).toEqual([7, 0, 2]);
});
