/*
 * Decides whether the player owns what a door's limit asks for, and words the refusal. Both
 * methods unpack the table's tuple through one reader, so a check and its tip work on the same
 * values.
 */
import type { FunctionStatusRow } from '#data';
import { GBigNum, Item2DUtils, Log, qel, Singleton, TipsUtils } from '#framework';

const DoorLimitConst = { Type: { None: -1, UseItem: 1, HasItem: 2 } } as const;
const { HasItem, UseItem } = DoorLimitConst.Type;

type DoorLimit = NonNullable<FunctionStatusRow['doorLimit']>;
const read = ([type, item, amount]: DoorLimit) => ({
  type: Number(type),
  item: Number(item),
  amount: GBigNum.initWithExcelStr(amount),
});

/** Doors that open only for those who carry something. */
export class DoorLimitMgr extends Singleton {
  /** What is asked for stays with the player. */
  isCanEnterDoor(limit: DoorLimit): boolean {
    const { type, item, amount } = read(limit);
    // A type of -1, or one not known here, keeps the door shut without asking about the item.
    return (type === HasItem || type === UseItem) && qel.ItemGameMgr.isItemEngouht(item, amount);
  }
  showTips(limit: DoorLimit): void {
    const { type, item, amount } = read(limit);
    if (type !== HasItem) return Log.error('DoorLimitMgr 未支持', type);
    // An amount of 1 is left out and the tip names the item alone; 3 would follow the name.
    const count = amount.equalNum(1) ? '' : `${amount.formatString()} `;
    TipsUtils.showTips(`需要拥有 ${Item2DUtils.getName(item)} ${count}才能进入`);
  }
}
