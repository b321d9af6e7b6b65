/*
 * Stores records in one list per type and finds them by type, by values or by node. Types become
 * strings, so 1 and "1" share a list. Lookups hand out the stored list and records themselves, so
 * changes to them reach the store.
 */
import type { Node } from '#engine';
import { Log } from '#framework';

/** "break," ends the walk after this list, ",break" leaves this list, "break,break" does both. */
type Visit<T> = (record: T, index: number, list: T[], type: string) => unknown;

/** Records about nodes, grouped by a type. */
export class LevelOxlo_CCC_DataTypeMgr<T extends { node?: Node }> {
  readonly #lists = new Map<string, T[]>();

  /** Keeps a copy. */
  addData(type: string | number, record: T): void {
    // An empty type is ignored. Adding builds a new list, so one fetched earlier doesn't grow.
    if (type !== '') this.#lists.set(`${type}`, [...(this.#lists.get(`${type}`) ?? []), { ...record }]);
  }
  getDataByDataType(type: string | number): T[] | undefined {
    const list = this.#lists.get(`${type}`);
    if (list?.length) return list;
    Log.pLog('getDataByDataType 没找到数据', type);
  }
  getDataByKeyValues(type: string | number, values: Partial<T>): T | undefined {
    return this.getDataByDataType(type)?.find(record =>
      Object.entries(values).every(([key, value]) => record[key as keyof T] === value),
    );
  }
  getDataByKeyNode(type: string | number, node: Node): T | undefined {
    return this.getDataByDataType(type)?.find(record => record.node === node);
  }

  removeDataByNode(node: Node): void {
    // Only the first match goes: a splice answers "break,break", which stops both loops before the
    // shifted indexes matter.
    this.mapAllData((record, index, list) => record.node === node && list.splice(index, 1) && 'break,break');
  }
  clearAllData(): void {
    this.#lists.clear();
  }

  mapAllData(visit: Visit<T>): void {
    for (const [type, list] of this.#lists) {
      // Fresh for each list, or a ",break" would also keep the next one from being walked.
      let orders: string[] = [];
      for (let i = 0; i < list.length && orders[1] !== 'break'; i++)
        orders = `${visit(list[i], i, list, type)}`.split(',');
      if (orders[0] === 'break') return;
    }
  }
}
