import type { SysCostRow } from '#data';
import { ItemConst, Log, Singleton, SysCostSysName, SysCostSysNameArr, tbl } from '#framework';

/** Which item an activity charges and which it pays: Gold where nobody says otherwise. */
export class SysCostMgr extends Singleton {
  getSysCostItemId(id: number): number {
    return this.#row(id)?.cost ?? ItemConst.ItemId.Gold;
  }
  getSysOutputItemId(id: number): number {
    return this.#row(id)?.output ?? ItemConst.ItemId.Gold;
  }
  #row(id: number): SysCostRow | undefined {
    const row = tbl.SysCostTable.findById(id);
    if (!row) Log.error('SysCostMgr VO == null,默认返回金币,name = ', id);
    return row;
  }

  /** Finds the activity by a text that holds its name, such as a view's. */
  getSysItemConfig(text: string): SysCostRow | undefined {
    const name = SysCostSysNameArr.find(known => text.includes(known));
    const row = name && tbl.SysCostTable.findById((SysCostSysName as Record<string, number>)[name]);
    if (!name) Log.error('SysCostMgr 系统没有设置货币类型 ', text);
    else if (!row) Log.error('SysCostMgr 没有找到系统设置的货币类型 ', text);
    return row || undefined;
  }
  getSysCostItemIdByName(text: string): number {
    return this.#itemByName(text, 'cost');
  }
  getSysOutputItemIdByName(text: string): number {
    return this.#itemByName(text, 'output');
  }
  #itemByName(text: string, field: 'cost' | 'output'): number {
    const row = this.getSysItemConfig(text);
    if (!row) Log.error('SysCostMgr config == null,默认返回金币');
    return row?.[field] ?? ItemConst.ItemId.Gold;
  }
}
