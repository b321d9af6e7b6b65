import { ItemConst, qel } from '#framework';
import { isShown, run, tap } from '../../../tests/player.ts';
import { pricesOf } from './deals.ts';

const press = async (button: string): Promise<void> => {
  tap(button);
  await run(0.5);
};

/** Taps the one button that a row shows. */
export const trade = (id: number): Promise<void> =>
  press(['btnBuy', 'btnLowBuy', 'btnSell', 'btnHightSell'].map(name => `asset${id}/${name}`).find(isShown)!);

/** From the rich district and back to it: buys houses in a falling market and sells them at a gain, until so many profits are counted. */
export const tradeAtExchange = async (profits: number): Promise<void> => {
  const { ExchangeHallMgr, ItemGameMgr } = qel;
  await press('btnExchange');
  for (let round = 0; round < 20 * profits; round++) {
    for (const id of [5000, 5001, 5002, 5003]) {
      const asset = ExchangeHallMgr.getExchangeHallListDataById(id)!;
      const { now, paid } = pricesOf(asset);
      const isBargain = isShown('arrowDown') && ItemGameMgr.isItemEngouht(ItemConst.ItemId.Gold, now);
      if (asset.isHas ? now.warNum(paid) > 0 : isBargain) await trade(id);
      if (isShown('ExchangeHallSellOutView')) await press('ExchangeHallSellOutView/btnVideo');
      if (ExchangeHallMgr.getExchangeTime() >= profits) return press('ExchangeHallView/btnClose');
    }
    await press('btnRefresh');
  }
  throw new Error(`The exchange gave only ${ExchangeHallMgr.getExchangeTime()} profits`);
};
