/** The whole game in a bench's page: on the street, with five companies whose money waits. */
import bundles from 'virtual:bundles';
import { assets, clock, openWindow, scenes, storage } from '#engine';
import { GBigNum, qel } from '#framework';
import { isShown, run, tap, until } from '../../tests/player.ts';
import { record, savedAt } from '../../tests/saves.ts';

export const openTown = async (): Promise<void> => {
  const owned = record('info', { hadBuyCompanyIdList: [1, 2, 3, 4, 5] });
  const save = { ...savedAt({ task: 41, items: { 1: 500_000, 553: 1 } }), BuyCompanyMgr: owned };
  for (const [key, text] of Object.entries(save)) storage.set(key, text);
  clock.byHand();
  assets.bundles = bundles;
  await openWindow(document.body);
  assets.loadBundle('main', () => scenes.load('MainScene'));
  await until(() => isShown('btnGoout'));
  await run(3);
  // who keeps the market's pot is still to come
  const pot = () => GBigNum.initWithExcelStr('8|4');
  const keeper = { getTotalSecIncome: pot, getSecIncomePerSec: pot, requireAcceptTotalSecIncome: pot };
  qel.SecIncomeMgr.registerSecIncomeReflex('MarketView', keeper);
  tap('btnGoout');
  await run(3);
};
