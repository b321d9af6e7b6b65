import { ItemConst, qel, tbl } from '#framework';
import { find, gameDay, isShown, press, run, scrollTo } from '../../../tests/player.ts';
import { pricesOf } from './deals.ts';

/** Taps the one button that a row shows. */
export const trade = (id: number): Promise<void> =>
  press(['btnBuy', 'btnLowBuy', 'btnSell', 'btnHightSell'].map(name => `asset${id}/${name}`).find(isShown)!);

const canPay = (id: number): boolean => qel.ItemGameMgr.isItemEngouht(ItemConst.ItemId.Gold, pricesOf(assetOf(id)).now);
const assetOf = (id: number) => qel.ExchangeHallMgr.getExchangeHallListDataById(id)!;
const tabs: Record<number, string> = { 50: 'btnScenery', 51: 'btnMine', 52: 'btnEnergy' };

/** Turns to the asset's market, and scrolls to its row. */
const lookAt = async (id: number): Promise<void> => {
  const { type } = tbl.EHTypeTable.findById(id)!;
  if (!isShown(`asset${id}`)) await press(tabs[type]);
  await scrollTo(find(`asset${id}`)!);
};

/** Answers the rich buyer, if he cuts in on the sale. */
const deal = async (id: number, takesVideos: boolean): Promise<void> => {
  await lookAt(id);
  await trade(id);
  if (isShown('ExchangeHallSellOutView')) await press(`ExchangeHallSellOutView/btn${takesVideos ? 'Video' : 'Cancel'}`);
};

/**
 * From the rich district and back to it: buys buildings in a falling market and sells them at a gain, until so many
 * profits are counted. The market moves for a video, or at midnight.
 */
export const tradeAtExchange = async (profits: number, takesVideos = true): Promise<void> => {
  const { ExchangeHallMgr } = qel;
  await press('btnExchange');
  for (let round = 0; round < 20 * profits; round++) {
    for (const { id } of qel.ExchangeHallTableCtrl.getEHTypeListByType(50)) {
      const { now, paid } = pricesOf(assetOf(id));
      if (assetOf(id).isHas ? now.warNum(paid) > 0 : isShown('arrowDown') && canPay(id)) await deal(id, takesVideos);
      if (ExchangeHallMgr.getExchangeTime() >= profits) return press('ExchangeHallView/btnClose');
    }
    await (takesVideos ? press('btnRefresh') : run(gameDay, 1));
  }
  throw new Error(`The exchange gave only ${ExchangeHallMgr.getExchangeTime()} profits`);
};

/** The dearest that the player holds, or can pay. */
export const dearestAsset = () =>
  qel.ExchangeHallMgr.getExchangeHallInfo()
    .houseRentalArr.filter(({ id, isHas }) => isHas || canPay(id))
    .map(asset => ({ id: asset.id, price: pricesOf(asset).now.getSimpleNumber() }))
    .sort((a, b) => b.price - a.price)
    .at(0);

/** From the rich district and back to it: buys the dearest asset and sells it at once, for the rich buyer's offers. */
export const flipAssets = async (times: number, isEnough: () => boolean): Promise<void> => {
  await press('btnExchange');
  for (let left = times; left > 0 && !isEnough(); left--) {
    const asset = dearestAsset();
    if (!asset) break;
    if (!assetOf(asset.id).isHas) await deal(asset.id, true);
    await deal(asset.id, true);
  }
  await press('ExchangeHallView/btnClose');
};
