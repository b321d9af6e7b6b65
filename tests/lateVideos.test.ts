/*
 * Checks that the reward of a video arrives even when the player walks away while it runs. Each
 * row of the table names the task to start from, a way to ask for the video, a reading of what it
 * should change, and that reading before and after. The one test body at the end treats all rows
 * alike: start the hall, hold the videos, ask, leave, read, let the videos end, read again. The
 * helpers above the table walk to the screens and back out of them.
 */
import { expect, test } from 'vitest';
import { touch } from '#engine';
import { qel, type UIData, ViewInfo } from '#framework';
import { AdConst } from '#host';
import { places } from '../src/activities/searches/places.ts';
import { enterSearch } from '../src/activities/searches/player.ts';
import { tapSlots, untilSettled } from '../src/levels/merge/player.ts';
import { openChat } from '../src/phone/player.ts';
import { listAtStall } from '../src/trade/stall/player.ts';
import { currentLevel, enterLevel } from './levels.ts';
import { savedStage } from './mergeBoards.ts';
import { playHall, until } from './play.ts';
import { find, isShown, press, run } from './player.ts';
import { addTestChat } from './testChat.ts';
import { holdVideos } from './videos.ts';

type Ask = () => Promise<void>;
/**
 * Item ids: the test body puts one of the noodles and one pan into the bag, and none of the bath
 * salt.
 */
const [noodles, pan, bathSalt] = [21, 23, 504];
const held = (...ids: number[]) => ids.map(id => qel.ItemGameMgr.getItemAmount(id).getSimpleNumber());

const open = async (row: UIData, args: unknown = null) => {
  qel.PopupLemb.show(row, args);
  await run(1);
};
/** Of a few nodes with one name. */
const tapIn = async (list: string, row: number, name?: string) => {
  const node = find(list)!.children[row];
  touch.tap(name ? node.find(name)! : node);
  await run(0.7);
};
/**
 * Returns the ask instead of doing it, as the table is built before any hall stands. With no
 * buttons it stops once the pan is listed.
 */
const atStall =
  (...buttons: string[]): Ask =>
  async () => {
    await press('btnGoout', 'btnStreetStall');
    await listAtStall(pan);
    await press(...buttons);
  };
const atOffice =
  (button: string): Ask =>
  async () => {
    await open(ViewInfo.OfficeView, {});
    await tapIn('OfficeView/content', 0, 'card2');
    await press(button);
  };

const leave = async () => {
  // Only a request: the wait below goes on until the level is gone and the hall's top bar is
  // there.
  if (currentLevel()) qel.LevelGameMgr.requireCloseGame();
  await until(() => !currentLevel() && find('HallTopUIView'));
  // Closes the view on top, one after another with 0.7 seconds for each, until the manager names
  // none.
  for (let row: UIData | null; (row = qel.PopupLemb.getWhoIsTheLevel2ViewIgnoreSomeView()); await run(0.7))
    qel.PopupLemb.closeView(row);
};

test.each<[video: string, task: number, ask: Ask, worth: () => unknown, before: unknown, after: unknown]>([
  [
    'a head',
    3,
    async () => {
      await open(ViewInfo.SettingView);
      await tapIn('headScrollView/content', 1);
    },
    () => qel.HeadIconMgr.getCurrUsingHeadIconName(),
    'nztx_001',
    'nztx_002',
  ],
  ['a grid of the stall', 6, atStall('sprBg4'), () => qel.StreetStallMgr.isUnLockGridByIndex(4), false, true],
  ['the sale of what is listed', 6, atStall('btnSellAll'), () => held(noodles, pan), [1, 1], [1, 0]],
  [
    'the tycoon',
    6,
    async () => {
      await atStall()();
      await open(ViewInfo.StreetStallEventView);
      await press('btnVideo');
    },
    () => held(noodles, pan),
    [1, 1],
    [0, 0],
  ],
  [
    'the rise of prices at the stall',
    6,
    atStall('btnAddPrice'),
    async () => {
      // This reading walks to the stall and back, because the test body takes it twice from the
      // hall.
      await press('btnStreetStall');
      const [{ price }] = qel.StreetStallDataMgr.getGridMap();
      await leave();
      return price.getSimpleNumber();
    },
    0,
    150,
  ],
  [
    "the buyer's raise",
    13,
    () => press('btnGoout', 'btnNPCCollect', 'btnAdUpPrice'),
    () => qel.NPCCollectMgr.getUpPrecent(),
    0.1,
    0.5,
  ],
  ...(['Rubbish', 'Hunting', 'UnderWater', 'Fish'] as const).map(
    (place): [string, number, Ask, () => unknown, unknown, unknown] => [
      `the five finds of ${place}`,
      21,
      async () => {
        await press('btnGoout');
        await enterSearch(place);
        await press(places[place].five.button);
      },
      () => [isShown('AcceptPropWithDoubleView'), qel.PrizeMgr.getWaiting().length],
      [false, 0],
      [true, 5],
    ],
  ),
  [
    'a delivery to the shop',
    6,
    async () => {
      // Sold out by hand, so that any number above 0 afterwards must come from the delivery.
      qel.StoreMgr.getCurrGoodList()[0].times = 0;
      await open(ViewInfo.StoreView);
      await press('btnRefresh');
    },
    () => qel.StoreMgr.getCurrGoodList()[0].times > 0,
    false,
    true,
  ],
  [
    'a delivery to the factory',
    37,
    async () => {
      qel.CarModifyMgr.getCarInfoByPos(1)!.hadSell = true;
      await press('btnGoout', 'btnFixCar', 'btnVideo');
    },
    () => qel.CarModifyMgr.isCarHadSellByPos(1),
    true,
    false,
  ],
  [
    'a secretary',
    21,
    async () => {
      await open(ViewInfo.SecretaryView, [AdConst.Type.SecretaryFetchForFish, 'FishView']);
      await press('SecretaryView/btnAd');
    },
    () => qel.SecretaryMgr.getOwnSecretaryIdList('FishView').length,
    0,
    1,
  ],
  ['an office', 40, atOffice('btnUnLockLevel'), () => qel.OfficeMgr.isUnLockLevelById(3), false, true],
  ['all offices', 40, atOffice('btnUnLock24h'), () => qel.OfficeMgr.getUnLockAllLevelAdCount(), 0, 1],
  [
    'the tip of an office',
    40,
    async () => {
      await enterLevel('LevelVosk2_7');
      await press('btnTips');
    },
    () => qel.LevelTipsMgr.isTextTipsHadOpen(),
    false,
    true,
  ],
  [
    'a slot of the merge game',
    60,
    async () => {
      await enterLevel('LevelOxlo81_103');
      await untilSettled();
      // The slot tapped as 10 is entry 9 of the record, which must start locked.
      tapSlots(10);
    },
    () => qel.ComposeNumberMgr.getRecordList()!.gridStateList[9].unLock,
    false,
    true,
  ],
  [
    'a gift of a friend',
    4,
    async () => {
      // The message carries 3 of item 504 as its reward, so the amount held goes from 0 to 3.
      qel.ChatMgr.triggerChat(addTestChat({}, [{ reward: [`${bathSalt}`, '3'], isNeedAd: 1 }]).id);
      await openChat();
      await run(2);
      await press('PhoneView/btnAd');
    },
    () => held(bathSalt),
    [0],
    [3],
  ],
])('a video brings %s also when the player has left', async (_, task, ask, worth, before, after) => {
  await playHall({ task, items: { 1: 1e6, [noodles]: 1, [pan]: 1 }, storage: savedStage(1, ['1', '2']) });
  const videos = holdVideos();
  await ask();
  await leave();
  // Nothing may be paid out while the video still runs.
  expect(await worth()).toEqual(before);
  // Only now do the videos end, with the player already back in the hall.
  for (const end of videos) end(true);
  await run(0.7);
  // The count guards against a row that asks for no video or for two.
  expect([videos.length, await worth()]).toEqual([1, after]);
});
