import { GBigNum, qel, TipsUtils } from '#framework';

/** "5|4" or "50000", as tables write amounts; nothing typed is 0. Null for what is no amount. */
export const amountOf = (text: string): GBigNum | null => {
  const [num, power = 0, ...rest] = text.split('|').map(Number);
  return Number.isFinite(num) && num >= 0 && Number.isInteger(power) && power >= 0 && !rest.length
    ? new GBigNum(num, power)
    : null;
};

export const refuse = (): void => TipsUtils.showTips('输入有误');

/** Of too large an amount the inventory itself tells. */
export const addTyped = (id: number, text: string, success: string): void => {
  const amount = amountOf(text);
  if (!amount || !Number.isInteger(id)) refuse();
  else if (qel.ItemGameMgr.requireAddItem(id, amount)) TipsUtils.showTips(success);
};
