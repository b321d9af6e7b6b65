import { DataLemb, qel, tbl, within } from '#framework';

declare global {
  interface GameEvents {
    IQChange: [];
  }
}

/** Prestige: points that only grow, and the ranks that raise the incomes of market and business group. */
export class IQMgr extends DataLemb {
  onMade(): void {
    this.init('IQMgr');
  }
  get #info(): { iq: number } {
    return this.getValue('info', { iq: within(0, Number.MAX_SAFE_INTEGER) });
  }

  requireAddIQ(points: number): void {
    this.#info.iq += points;
    this.saveData();
    qel.EventLemb.emit('IQChange');
  }
  getIQ(): number {
    return this.#info.iq;
  }

  /** The row of the prestige table; −1 below the first. */
  getCurrAdditionRank(): number {
    const rows = tbl.PrestigeTable.VOList;
    const next = rows.findIndex(row => row.IQAmount > this.getIQ());
    return (next < 0 ? rows.length : next) - 1;
  }
  getNextRank(rank: number): number {
    return tbl.PrestigeTable.VOList[rank + 1] ? rank + 1 : rank;
  }
  getIQAmountByRank(rank: number): number {
    return tbl.PrestigeTable.VOList[rank]?.IQAmount ?? 0;
  }
  getAdditionByRank(rank: number): number {
    return Math.floor(100 * (tbl.PrestigeTable.VOList[rank]?.addition ?? 0)) / 10000;
  }
  getAdditionWithSelfRadio(rank: number): number {
    return 1 + this.getAdditionByRank(rank);
  }
  getCurrAdditionWithSelfRadio(): number {
    return this.getAdditionWithSelfRadio(this.getCurrAdditionRank());
  }
}
