/*
 * Keeps the hired secretary ids of each company, by view name, with one shared count of seconds.
 * After GameInitReadyFinish a timer lowers the counts and drops a company whose time is up. The
 * multiplier is worked out from the number of ids, so deleting the entry is enough to end the
 * bonus.
 */
import { DataLemb, idOf, Log, listOf, mapOf, qel, TipsUtils, WEvent } from '#framework';

declare global {
  interface GameEvents {
    'SecretaryEvent.AddSecretary': [viewName: string, secretaryId: number];
  }
}

interface Staff {
  secretaryIdList: number[];
  /** Seconds until all of them leave. */
  validSec: number;
}

/** How often the count-down is written; closing the page costs no more than that. */
const saveEvery = 30;

/** The secretaries of the companies: each doubles the income, and they leave together. */
export class SecretaryMgr extends DataLemb {
  #addSec = 5;
  #ticks = 0;

  onMade(): void {
    this.init('SecretaryMgr');
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      this.#addSec = qel.PublicMgr.getConfigParam1WithIndex('SecretaryAddTime', 0, this.#addSec);
      this.registerTimer(this.#tick, this, 1);
    });
  }
  get #staff(): Record<string, Staff> {
    const staff = { secretaryIdList: listOf(idOf('SecretaryTable')), validSec: 0 };
    return this.getValue('info', { secretaryInfo: mapOf(staff) }).secretaryInfo;
  }

  #tick(): void {
    const staff = this.#staff;
    const names = Object.keys(staff);
    // The filter also does the counting: it takes one second off every company and keeps the names
    // that have run out. Running it twice in a tick would count double.
    const left = names.filter(name => --staff[name].validSec <= 0);
    for (const name of left) delete staff[name];
    // A departure is saved at once; otherwise a tick counts towards the thirtieth only while
    // someone is hired.
    if (left.length || (names.length && ++this.#ticks % saveEvery === 0)) this.saveData();
  }

  requireAddSecretary(viewName: string, secretaryId: number): void {
    const own = (this.#staff[viewName] ??= { secretaryIdList: [], validSec: 0 });
    own.secretaryIdList.push(secretaryId);
    // The time is added for the whole company, so a new hire also keeps the earlier ones longer.
    own.validSec += this.#addSec;
    this.saveData();
    qel.EventLemb.emit('SecretaryEvent.AddSecretary', viewName, secretaryId);
    TipsUtils.showTips(`该产业收益已提升 ${this.getSecretaryMultiple(viewName)} 倍`, 2);
  }

  getSecretaryMultiple(viewName: string): number {
    // No secretary gives 1, one gives 2, two give 4.
    return 2 ** this.getOwnSecretaryIdList(viewName).length;
  }
  getValidSec(viewName: string): number {
    return this.#staff[viewName]?.validSec ?? 0;
  }
  getOwnSecretaryIdList(viewName: string): number[] {
    return this.#staff[viewName]?.secretaryIdList ?? [];
  }
  /** Whom the company may hire; null for one without secretaries. */
  getSecretaryIdList(viewName: string): number[] | null {
    const row = qel.BuyCompanyMgr.getVOByViewName(viewName);
    if (row) return row.secretaryIdList;
    Log.warn('SecretaryMgr  VO = null, viewName = ', viewName);
    return [];
  }
  hasSecretary(id: number): boolean {
    return Object.values(this.#staff).some(own => own.secretaryIdList.includes(id));
  }
  isOwnSecretary(id: number): boolean {
    return this.hasSecretary(id);
  }
}
