/*
 * Looks up an incident's effect by id and hands its parameters to the item or the task manager. An
 * unknown id or an effect with no matching type and parameters is logged without throwing, so the
 * caller carries on.
 */
import { Log, qel, Singleton, tbl } from '#framework';

const Type = { RemoveItem: 1, ReceiveMainTask: 2 } as const;

/** What an incident takes from the player, or asks of them. */
export class IncidentEffectMgr extends Singleton {
  requireTriggerIncident(id: number): void {
    const row = tbl.IncidentEffectTable.findById(id);
    if (!row) Log.error('IncidentEffectMgr 不存在,id = ', id);
    else if (row.type === Type.RemoveItem && row.paramStrList)
      qel.ItemGameMgr.requireRemoveItemByExcelFormat(row.paramStrList);
    else if (row.type === Type.ReceiveMainTask && row.paramNumList)
      qel.MainTaskMgr.triggerMainTask(row.paramNumList[0]);
    else Log.warn('IncidentEffectBase 没什么事情发生', row);
  }
}
