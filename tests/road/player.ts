/**
 * A player who gets from wherever he is to the last task, by touches alone. He keeps nothing in mind: what he does next
 * follows from the screen and from his belongings, so the game may be started anew under his hands.
 */
import { extendShelter, searchForClues } from '#activities/home/player.ts';
import { treatLeg } from '#activities/legWashing/player.ts';
import { winAtRingToss } from '#activities/ringToss/player.ts';
import { searchForTheList } from '#activities/searches/player.ts';
import { trainStaff } from '#activities/training/player.ts';
import { ItemConst, MainTaskConst, qel, tbl } from '#framework';
import { visitStore, wantedGoods } from '#hall/screens/player.ts';
import { researchUntil } from '#levels/merge/player.ts';
import { experiment } from '#levels/screws/player.ts';
import { readChat } from '#phone/player.ts';
import { followHand } from '#story/guide/player.ts';
import { meetVisitors, playPrologue, returnToCamp, unmaskVisitors } from '#story/plots/player.ts';
import { hearTalk } from '#story/talks/player.ts';
import { antiquesOnOffer, appraiseAntique } from '#trade/antiques/player.ts';
import { assembleWeapon, basesOnOffer, restockBases } from '#trade/arms/player.ts';
import { sellToBuyer } from '#trade/collector/player.ts';
import { tradeAtExchange } from '#trade/exchange/player.ts';
import { takeOver } from '#trade/groupGu/player.ts';
import { unlockIndustries } from '#trade/groupLi/player.ts';
import { startMachines } from '#trade/market/player.ts';
import { sellAtStall } from '#trade/stall/player.ts';
import { isShown, press, run, until } from '../player.ts';
import { afford, inAntiqueShop } from './money.ts';
import { makeOpeningMove } from './opening.ts';
import { at, type Errand, type Habits, type Place, task } from './town.ts';

const { Vase: watch } = ItemConst.ItemId;

const lacking = (giver: string): number[] =>
  qel.ShoppingListMgr.getShoppingListFrom(giver).flatMap(({ id }) => (qel.ShoppingListMgr.isItemEnough(id) ? [] : id));

const shop: Errand = habits =>
  afford(
    wantedGoods().reduce((sum, { price }) => sum + price, 0),
    habits,
    () => at('street', visitStore),
  );

/** Only a video brings an accessory; the eager player also doubles what it is sold for. */
const buildWeapon = (habits: Habits, brand: 'btnGoon' | 'btnBigBrand' = 'btnGoon') => {
  const [cheapest] = basesOnOffer();
  if (!cheapest) return at('street', restockBases);
  const sale = habits.isEager && brand === 'btnBigBrand' ? 'btn_video2' : 'btn_buy';
  return afford(cheapest.price, habits, () => at('street', () => assembleWeapon(brand, sale)));
};

const findAntique: Errand = habits => {
  const missing = antiquesOnOffer().find(({ isMissing }) => isMissing);
  if (!missing) return inAntiqueShop(() => press('btnRefresh'));
  return afford(missing.price, habits, () =>
    inAntiqueShop(() => appraiseAntique(missing.slot, habits.isEager ? 'btnDouble' : 'btnGetIt')),
  );
};

/** Who gives what the shopping list may lack. */
const sources: Record<string, Errand> = {
  ...Object.fromEntries(
    (['Rubbish', 'Hunting', 'UnderWater', 'Fish'] as const).map(place => [
      `${place}Mgr`,
      () => at('street', () => searchForTheList(place).then(() => press(`${place}View/btnClose`))),
    ]),
  ),
  ThrowCircleMgr: () => at('street', () => winAtRingToss(...lacking('ThrowCircleMgr'))),
  StoreMgr: shop,
  CarModifyMgr: habits => buildWeapon(habits, 'btnBigBrand'),
  OldStuffMgr: findAntique,
};

const buyCompany =
  (place: Place, door: string): Errand =>
  habits => {
    if (qel.NPCCollectMgr.canUploadItems()) return at('street', () => sellToBuyer(5));
    const [company] = tbl.MiniTaskTable.findById(task())!.taskParamStr!;
    const price = qel.BuyCompanyMgr.getPrice(company).getSimpleNumber();
    return afford(price, habits, () => at(place, () => press(door, 'BuyCompanyView/btnSign').then(() => run(1))));
  };

/** He goes in with the money for some deals, and comes out when it is gone. */
const research = (habits: Habits, score: number) => {
  const deal = qel.ComposeNumberSingleton.getSubLevelPrice().getSimpleNumber();
  return afford(20 * deal, habits, () => at('city', () => researchUntil(score)));
};

const winOver =
  (percent: number): Errand =>
  () =>
    at('city', () => takeOver(percent));

/** The three industries that cost nothing come first: they help to earn the other two. */
const openIndustries: Errand = habits => {
  const isOpen = (id: number) => qel.GroupLiMgr.isUnLock(id);
  const unlock = () => at('city', unlockIndustries);
  if (!isOpen(5))
    return qel.GraduateSchoolMgr.getPassCount() < 20 ? at('city', () => experiment(habits.isEager)) : unlock();
  if (!isOpen(4)) return qel.ComposeNumberMgr.getScore() < 40 ? research(habits, 40) : unlock();
  if (!isOpen(3)) return qel.CarModifyMgr.getAddCarModifyTimes() < 30 ? buildWeapon(habits) : unlock();
  return afford((isOpen(1) ? 0 : 2e12) + (isOpen(2) ? 0 : 5e12), habits, unlock);
};

/** By task, what is left to do when the shopping list lacks nothing. The others are chats, talks and lists alone. */
const errands: Record<number, Errand> = {
  4: () => at('street', () => sellAtStall(watch)),
  10: () => at('home', treatLeg),
  13: buyCompany('street', 'btnUnderWater'),
  15: () => at('home', () => press('btnBabyBed')),
  19: buyCompany('street', 'btnFish'),
  20: () => at('home', extendShelter),
  22: buyCompany('street', 'btnCircle'),
  27: buyCompany('street', 'btnGameList'),
  29: () => at('street', startMachines),
  31: () => at('home', searchForClues),
  35: buyCompany('street', 'btnFixCar'),
  37: habits => buildWeapon(habits),
  44: buyCompany('city', 'btnCompose'),
  45: () => at('city', trainStaff),
  46: habits => research(habits, 10),
  47: ({ isEager }) => at('city', () => tradeAtExchange(20, isEager)),
  49: winOver(60),
  51: winOver(100),
  53: () => at('city', returnToCamp),
  55: buyCompany('city', 'btnElectronic'),
  56: ({ isEager }) => at('city', () => experiment(isEager)),
  60: buyCompany('city', 'btnGroupLi'),
  62: openIndustries,
  64: () => at('city', () => meetVisitors().then(unmaskVisitors)),
};

const step: Errand = async habits => {
  if (isShown('StoryPlot1')) return playPrologue();
  if (task() < 4 || (task() === 4 && !qel.ItemGameMgr.has(watch))) return makeOpeningMove();
  // what the story has to say comes by itself
  await run(0.3);
  if (isShown('StoryTalkRes')) return hearTalk();
  if (isShown('IncidentView')) return run(0.4).then(() => press('IncidentView/btnSure'));
  if (task() > 4 && isShown('GuideView/guideHand')) return followHand();
  if (qel.StoryTalkMgr.hasStory()) return at(isShown('HallHouseView') ? 'street' : 'home');
  if (qel.ChatMgr.existNotFinishChat()) return readChat();

  const source = Object.keys(sources).find(giver => lacking(giver).length);
  const errand = source ? sources[source] : errands[task()];
  if (errand) return errand(habits);
  const before = task();
  await until(() => task() !== before || qel.ChatMgr.existNotFinishChat());
};

export const untilUp = (): Promise<void> =>
  until(() => (isShown('HallTopUIView') || isShown('StoryPlot1')) && qel.GameInitEventMgr.isGameReady());

/** From the launch, the prologue or the hall, until that task has begun. */
export const travel = async (habits: Habits, goal: number = MainTaskConst.TaskId.EndTaskId): Promise<void> => {
  await untilUp();
  for (let steps = 0, current = task(); task() < goal; steps++) {
    if (task() !== current) [steps, current] = [0, task()];
    if (steps > 2000) throw new Error(`Task ${current} doesn't end`);
    await step(habits);
  }
};
