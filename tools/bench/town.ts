/** The whole game in a bench's page: on the street, with five companies whose money waits. */
import bundles from 'virtual:bundles';
import { assets, clock, openWindow, scenes } from '#engine';
import { qel } from '#framework';
import { isShown, run, tap } from '../../tests/player.ts';
import { savedAt } from '../../tests/saves.ts';

export const openTown = async (): Promise<void> => {
  const owned = { original: {}, secret: { info: { hadBuyCompanyIdList: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] } } };
  const save = { ...savedAt(40, { 1: 500_000 }), BuyCompanyMgr: JSON.stringify(owned) };
  for (const [key, text] of Object.entries(save)) localStorage.setItem(key, text);
  clock.byHand();
  assets.bundles = bundles;
  await openWindow(document.body);
  assets.loadBundle('main', () => scenes.load('MainScene'));
  while (!isShown('btnGoout')) await run(0.1);
  await run(3);
  // the market's own keeper is still to come
  qel.SecIncomeMgr.registerSecIncomeReflex('MarketView', qel.CompanySecIncomeMgr);
  tap('btnGoout');
  await run(3);
};
