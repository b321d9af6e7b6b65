/*
 * Fires incidents from a table when their conditions come true, and remembers which have been
 * fired. A change of conditions picks the first open row; its effect is applied, its id is noted
 * as finished, and it is queued and saved. The effect is looked up in a second table under the
 * same id.
 */
import { DataLemb, Log, qel, Singleton, tbl, WEvent } from '#framework';
import { QueueIncident } from './queue.ts';

/** Things that happen to the player once, when their conditions come true. */
export class IncidentMgr extends DataLemb {
  #info: { finishIdList: number[] } = { finishIdList: [] };

  onMade(): void {
    super.onMade();
    this.init('IncidentMgr');
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      this.#info = this.getValue('info', this.#info);
    });
    this.eventOn(WEvent.ConditionChange, this.checkTriggerIncidentEvent);
  }

  /** One at a time; the next waits for the next change. */
  checkTriggerIncidentEvent(): void {
    const row = tbl.IncidentTable.findFirst(
      ({ id, conditionList }) =>
        !this.isIncidentFinish(id) && qel.ConditionMgr.isConditionEnoughtWithConditionList(conditionList),
    );
    if (row) this.triggerIncident(row.id);
  }
  isIncidentFinish(id: number): boolean {
    return this.#info.finishIdList.includes(id);
  }
  triggerIncident(id: number): void {
    // Guards callers that come here directly; the search above has already left out finished ids.
    if (this.isIncidentFinish(id)) return;
    qel.IncidentEffectMgr.requireTriggerIncident(id);
    this.#info.finishIdList.push(id);
    qel.QueueLemb.addQueue(new QueueIncident(id));
    this.saveData();
  }
}

/**
 * The first kind reads its items from paramStrList, the second its task from the first entry of
 * paramNumList.
 */
const Type = { RemoveItem: 1, ReceiveMainTask: 2 } as const;

export class IncidentEffectMgr extends Singleton {
  /**
   * A missing or unusable row is only logged. The caller gets no word of it and still marks the
   * incident as finished.
   */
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
