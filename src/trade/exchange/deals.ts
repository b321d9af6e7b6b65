import { GBigNum, ItemConst, qel, WEvent } from '#framework';
import { ExchangeHallEvent } from './ExchangeHallConst.ts';
import type { Asset } from './ExchangeHallMgr.ts';

const { Gold } = ItemConst.ItemId;

export const pricesOf = ({ currPrice, buyPrice }: Asset) => ({
  now: GBigNum.initWithMathPowNumber(currPrice),
  paid: GBigNum.initWithMathPowNumber(buyPrice),
});

/** Answers whether the player could pay. */
export const buy = (asset: Asset): boolean => {
  const { now } = pricesOf(asset);
  if (!qel.ItemGameMgr.isItemEngouhtAndNotify(Gold, now)) return false;
  qel.ExchangeHallMgr.requireRemoveGold(now);
  qel.ExchangeHallMgr.setExchangeHallInfoData({ ...asset, isHas: 1 });
  return true;
};

/** Pays the price that was quoted, and so many per cent more. The market may have moved since: its price stays. */
export const sell = (quoted: Asset, markup = 0, itemId: number = Gold): void => {
  const { EventLemb, ExchangeHallMgr } = qel;
  const asset = ExchangeHallMgr.getExchangeHallListDataById(quoted.id);
  const { now, paid } = pricesOf(quoted);
  const proceeds = now.mul(1 + markup / 100);
  if (!asset?.isHas || !ExchangeHallMgr.getRent(proceeds)) return;
  EventLemb.emit(WEvent.ChatRewardItem, itemId, proceeds);
  if (proceeds.warNum(paid) > 0) ExchangeHallMgr.addExchangeTime();
  ExchangeHallMgr.setExchangeHallInfoData({ ...asset, isHas: 0, buyPrice: asset.currPrice });
  EventLemb.emit(ExchangeHallEvent.ExchangeHallUpdateTABView);
};
