import { DataLemb, listOf, qel, tbl, WEvent } from '#framework';
import { QueueIncident } from '../queue.ts';

/** Things that happen to the player once, when their conditions come true. */
export class IncidentMgr extends DataLemb {
  onMade(): void {
    this.init('IncidentMgr');
    this.eventOn(WEvent.ConditionChange, this.checkTriggerIncidentEvent);
  }
  get #info(): { finishIdList: number[] } {
    return this.getValue('info', { finishIdList: listOf(0) });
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
    if (this.isIncidentFinish(id)) return;
    qel.IncidentEffectMgr.requireTriggerIncident(id);
    this.#info.finishIdList.push(id);
    qel.QueueLemb.addQueue(new QueueIncident(id));
    this.saveData();
  }
}
