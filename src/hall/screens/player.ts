import { touch } from '#engine';
import { GBigNum, qel } from '#framework';
import { find, press, run } from '../../../tests/player.ts';

const lacks = (id: number) => qel.ShoppingListMgr.isItemNeeded(id) && !qel.ShoppingListMgr.isItemEnough(id);

/** What the shelf has of the things that the shopping list lacks. */
export const wantedGoods = () =>
  qel.StoreMgr.getCurrGoodList().flatMap(({ id, times, price }, place) =>
    lacks(id) && times ? { place, price: GBigNum.initWithMathPowNumber(price).getSimpleNumber() } : [],
  );

/** From the street and back to it: buys what the list lacks, or has the shelf restocked where it has nothing of that. */
export const visitStore = async (): Promise<void> => {
  await press('btnStore');
  const goods = wantedGoods();
  if (!goods.length) await press('StoreView/btnRefresh');
  for (const { place } of goods) {
    touch.tap(find('StoreView/content')!.children[place]);
    await run(0.7);
    await press('StoreBuyGoodView/btnBuy');
  }
  await press('StoreView/btnClose');
};

/** From the street and back to it, until the store has sold all that the list asks of it. */
export const shopForTheList = async (): Promise<void> => {
  for (let visits = 0; qel.StoreMgr.getCareItemIdList().some(lacks); visits++) {
    if (visits === 20) throw new Error("The store doesn't sell what the list asks of it");
    await visitStore();
  }
};

/** In a company whose screen bears this name: hires all its secretaries, for a video each. */
export const hireSecretaries = async (company: string): Promise<void> => {
  await press(`${company}BtnSecretary`);
  for (const [page] of qel.SecretaryMgr.getSecretaryIdList(company)!.entries()) {
    if (page) await press('SecretaryView/btnRight');
    if (find('SecretaryView/btnAd')!.active) await press('SecretaryView/btnAd');
  }
  await press('SecretaryView/btnClose');
};
