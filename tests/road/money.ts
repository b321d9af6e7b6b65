// How the road's players come by Gold.
import { qel } from '#framework';
import { hireSecretaries } from '#hall/screens/player.ts';
import { antiquesOnOffer, resellAntique } from '#trade/antiques/player.ts';
import { assembleWeapon, basesOnOffer, restockBases } from '#trade/arms/player.ts';
import { dearestAsset, flipAssets } from '#trade/exchange/player.ts';
import { isShown, press, run } from '../player.ts';
import { at, gold, type Habits, type Place } from './town.ts';

const companies = {
  UnderWater: 'UnderWaterView',
  Fish: 'FishView',
  Circle: 'ThrowCircleView',
  Market: 'MarketView',
  FixCar: 'FixCarView',
};
const sum = (values: number[]) => values.reduce((a, b) => a + b, 0);

/** The bubbles of the two maps: what waits in each, and what is added in a second. */
export const pots = () => {
  const { SecIncomeMgr: street, GroupGuMgr, GroupLiMgr } = qel;
  const pot = (place: Place, of: string, ...amounts: { getSimpleNumber(): number }[]) => {
    const [money, rate] = amounts.map(amount => amount.getSimpleNumber());
    return { place, bubble: `btn${of}SecIncome`, money, rate };
  };
  return [
    ...Object.entries(companies)
      .filter(([, name]) => qel.BuyCompanyMgr.hadBuyCompany(name))
      .map(([of, name]) => pot('street', of, street.getTotalSecIncome(name), street.getSecIncomePerSec(name))),
    pot('city', 'GroupGu', GroupGuMgr.getTotalSecIncome(), GroupGuMgr.getSecIncome()),
    pot('city', 'GroupLi', GroupLiMgr.getTotalSecIncome(), GroupLiMgr.getTotalSecIncomeSec()),
  ];
};

/** Goes to the fullest pot, and empties those around it too. */
const collect = () => {
  const [{ place }] = pots().sort((a, b) => b.money - a.money);
  return at(place, async () => {
    for (const pot of pots()) if (pot.place === place && isShown(pot.bubble)) await press(pot.bubble);
    await run(1, 1);
  });
};

/** A way to earn with videos: about so much Gold in a second of play, the videos' time included. */
type Venture = [rate: number, take: () => Promise<unknown>];

const dearest = <Offer extends { price: number }>(offers: Offer[]) => offers.findLast(({ price }) => price <= gold());

const arms = (): Venture => {
  const base = dearest(basesOnOffer());
  if (!basesOnOffer().length) return [1e5, () => at('street', restockBases)];
  return [
    ((base?.price ?? 0) * 1.8) / 90,
    () => at('street', () => assembleWeapon('btnBigBrand', 'btn_video2', base!.pos)),
  ];
};

/** From the rich district and back to it. */
export const inAntiqueShop = (visit: () => Promise<void>) =>
  at('city', async () => {
    await press('btnOldStuff');
    await visit();
    await press('OldStuffView/btnClose');
  });

const antiques = (): Venture => {
  const offer = dearest(antiquesOnOffer());
  // a new shelf has one for a hundred millions more often than not
  if (!offer) return [gold() < 1e8 ? 0 : 2e6, () => inAntiqueShop(() => press('btnRefresh'))];
  return [(offer.price * 2.3) / 85, () => inAntiqueShop(() => resellAntique(offer.slot))];
};

const exchange = (isEnough: () => boolean): Venture => [
  ((dearestAsset()?.price ?? 0) * 0.045) / 13,
  () => at('city', () => flipAssets(10, isEnough)),
];

/** They pay for as long as he would still have to wait. */
const secretaries = (seconds: number): Venture => {
  const own = qel.SecIncomeMgr.getSecIncomePerSec('FixCarView').getSimpleNumber();
  const hire = async () => {
    await press('btnFixCar');
    await hireSecretaries('FixCarView');
    await press('CarMSelectView/btnClose');
  };
  return [
    qel.SecretaryMgr.getValidSec('FixCarView') ? 0 : (7 * own * Math.min(seconds, 3600)) / 100,
    () => at('street', hire),
  ];
};

const bestVenture = (missing: number, income: number, isEnough: () => boolean): Venture | undefined => {
  const { MainTaskMgr: tasks } = qel;
  const open = [
    ...(tasks.isTaskFinish(36) ? [arms()] : []),
    ...(tasks.isTaskFinish(39) ? [antiques()] : []),
    ...(tasks.isTaskFinish(46) ? [exchange(isEnough)] : []),
  ];
  const pace = Math.max(income, ...open.map(([rate]) => rate));
  if (tasks.isTaskFinish(36) && !tasks.isTaskFinish(44)) open.push(secretaries(missing / pace));
  return open.filter(([rate]) => rate > income).sort((a, b) => b[0] - a[0])[0];
};

/** Does something that costs so much; while the purse is short, it takes one step toward that sum instead. */
export const afford = async (price: number, { isEager }: Habits, spend: () => unknown): Promise<unknown> => {
  if (gold() >= price) return spend();
  const waiting = () => sum(pots().map(({ money }) => money));
  const isEnough = () => gold() + waiting() >= price;
  if (isEnough() || (isEager && waiting() > gold() / 4 + 30 * sum(pots().map(({ rate }) => rate)))) return collect();

  const [missing, income] = [price - gold() - waiting(), sum(pots().map(({ rate }) => rate))];
  if (!income) throw new Error(`${missing} Gold are missing, and nothing earns`);
  const seconds = Math.ceil(missing / income);
  const venture = isEager && seconds > 60 && bestVenture(missing, income, isEnough);
  return venture ? venture[1]() : run(Math.min(seconds, isEager ? 40 : 3600), 1);
};
