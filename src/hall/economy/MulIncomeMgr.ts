/*
 * Keeps one saved multiplier with its end time in milliseconds, and compares that with the clock
 * on each call. requireMulIncome refuses while one runs; requireMulIncome2 adds time instead, then
 * saves and emits MulIncomeChange.
 */
import { DataLemb, Log, maybe, qel, TimeUtils, WEvent } from '#framework';

/** A multiplier of incomes that runs for a time. */
export class MulIncomeMgr extends DataLemb {
  onMade(): void {
    this.init('MulIncomeMgr');
  }
  get #info(): { finishMulRadioTimestamp: number | null; radio: number } {
    return this.getValue('info', { finishMulRadioTimestamp: maybe(0), radio: 1 });
  }

  getMulIncomeRadio(): number {
    // The saved radio outlives its time, so it counts only while the end lies ahead.
    return this.isMulRadioGoing() ? this.#info.radio : 1;
  }
  isMulRadioGoing(): boolean {
    return TimeUtils.getTimeMill() < this.getFinishMulRadioTimestamp();
  }
  /** In seconds. */
  getMulRadioRemainTime(): number {
    return Math.max(0, this.getFinishMulRadioTimestamp() - TimeUtils.getTimeMill()) / 1000;
  }
  getFinishMulRadioTimestamp(): number {
    return this.#info.finishMulRadioTimestamp ?? 0;
  }

  requireMulIncome(radio = 1, seconds = 0): void {
    if (this.isMulRadioGoing()) Log.warn('MulIncomeMgr 进行中');
    else this.requireMulIncome2(radio, seconds);
  }
  /** Lengthens one that runs. */
  requireMulIncome2(radio = 1, seconds = 0): void {
    // With 20 seconds left, 60 more end 80 seconds from now; a finished one starts from now. The
    // new radio also replaces the old one for the time left.
    const from = Math.max(TimeUtils.getTimeMill(), this.getFinishMulRadioTimestamp());
    Object.assign(this.#info, { finishMulRadioTimestamp: from + seconds * 1000, radio });
    this.saveData();
    qel.EventLemb.emit(WEvent.MulIncomeChange);
  }
  getrMulRadioTiems(): number | undefined {
    const times = qel.PublicMgr.getConfigParam1('FullIncomeAddition', [])[0];
    if (times === undefined) Log.error('MulIncomeMgr 在公共配置表上找不到字段 FullIncomeAddition');
    return times;
  }
}
