import { DataLemb, idOf, listOf, maybe, qel, tbl, ViewInfo, WEvent } from '#framework';
import { QueueIncident } from '../queue.ts';

/** Things that happen to the player once, when their conditions come true. */
export class IncidentMgr extends DataLemb {
  onMade(): void {
    this.init('IncidentMgr');
    this.eventOn(WEvent.ConditionChange, this.checkTriggerIncidentEvent);
    // what the last run had no time to tell
    this.eventOn(WEvent.PlayerPlaceChange, this.#tell);
    this.eventOn(WEvent.CloseView, row => {
      if (row !== ViewInfo.IncidentView) return;
      this.#info.untoldId = null;
      this.saveData();
    });
  }
  get #info(): { finishIdList: number[]; untoldId: number | null } {
    return this.getValue('info', { finishIdList: listOf(0), untoldId: maybe(idOf('IncidentTable')) });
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
    this.#info.untoldId = id;
    this.saveData();
    this.#tell();
  }
  #tell(): void {
    const { untoldId } = this.#info;
    if (untoldId) qel.QueueLemb.addQueue(new QueueIncident(untoldId));
  }
}
