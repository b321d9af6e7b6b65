import { Log } from '#framework';

const refuse = (): void => Log.error('BagLemb 弃用接口,使用ItemGameMgr');

/** The bag of earlier versions: some still ask it, and it owns nothing. */
export const BagLemb = {
  getAllItemList: refuse,
  getItemListByType: (_type: number): void => refuse(),
  requireAddItemList: (_list: unknown[]): void => refuse(),
  requireAddItem: (_id: number, _amount: number): void => refuse(),
  getItemAmount(_id: number): number {
    refuse();
    return 0;
  },
  requireRemoveItem: (_id: number, _amount: number): void => refuse(),
  requireCostItem: (_id: number, _amount: number): void => refuse(),
  isItemEngouht: (_id: number, _amount: number): void => refuse(),
};
