/** "5|4" is 5 × 10⁴, "30" is 30 and "" is 0. */
export type Amount = '' | `${number}` | `${number}|${number}`;
/** An item's id and how much of it, both as text. */
export type ItemPair = [id: `${number}`, amount: Amount];
/** An item's id and a count. */
export type ItemCount = [id: number, count: number];
/** An `id` of `ConditionConfig`. */
export type ConditionId = string;
export type Conditions = ConditionId[] | null;
export type Range = [min: number, max: number];
export type Flag = 0 | 1;
/** What a search or the ring toss may yield. */
export interface DrawRow {
  id: number;
  itemId: number;
  weight: number;
  /** The weight after a rewarded video. */
  adWeight: number;
  conditionList: Conditions;
}
