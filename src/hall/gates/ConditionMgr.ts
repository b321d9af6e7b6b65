import type { Conditions } from '#data';
import { EventSingleton, Log, qel, tbl, WEvent } from '#framework';
import { type BaseCondition, type ConditionDesc, ConditionFactory } from './conditions.ts';

/** After these a condition may have changed. */
const ConditionChangeEventList = [
  WEvent.UpgradeRoleSuccess,
  WEvent.JobRequireUpgradeSuccess,
  WEvent.ChatFinish,
  WEvent.MainTaskTaskFinish,
] as const;

const find = (name: string): BaseCondition | undefined => {
  const row = tbl.ConditionTable.findById(name);
  return row && ConditionFactory.createCondition(row);
};
const findOrLog = (name: string): BaseCondition | undefined => {
  const condition = find(name);
  if (!condition) Log.log(`ConditionMgr 发现找不到的条件,默认失败,名称:[${name}]`);
  return condition;
};

/** Answers what the tables' condition names ask; no answer is kept. */
export class ConditionMgr extends EventSingleton {
  onMade(): void {
    for (const name of ConditionChangeEventList) this.eventOn(name, () => qel.EventLemb.emit(WEvent.ConditionChange));
  }

  /** All of them; no list at all holds, an empty one too. */
  isConditionEnoughtWithConditionList(names: Conditions | undefined): boolean {
    return !names || names.every(name => !name || !!findOrLog(name)?.isConditionEnought());
  }
  /** At least one of them; no list at all holds, an empty one does not. */
  isConditionEnoughAnyOnetWithConditionList(names: Conditions | undefined): boolean {
    return !names || names.some(name => !!name && !!findOrLog(name)?.isConditionEnought());
  }
  /** Those that give this answer. */
  getConditionList(names: Conditions | undefined, answer: boolean): string[] {
    return (names ?? []).filter(name => find(name)?.isConditionEnought() === answer);
  }
  getConditionDescInfoList(names: Conditions | undefined): (ConditionDesc | undefined)[] {
    return (names ?? []).flatMap(name => {
      const condition = find(name);
      return condition ? [condition.getDescInfo()] : [];
    });
  }
  getConditionDescListString(names: Conditions | undefined, separator = '且'): string {
    return this.getConditionDescInfoList(names)
      .flatMap(info => info?.desc ?? [])
      .join(separator);
  }
}
