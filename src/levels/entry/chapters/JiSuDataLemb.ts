/*
 * Stores the best and the last time and lets the best one lapse with its week. A new time becomes
 * the best if there is none, if the old one has lapsed or if it is lower. The event
 * `JiSuUploadScore` clears a lapsed best, and changes are written through `#save`.
 */
import { clock } from '#engine';
import { DataLemb } from '#framework';

const none = -1;
/**
 * Merged over the record to forget a best; `lastResultTime` is not in it and so survives.
 */
const noBest = { bestResultTime: none, bestResultDateTime: none, markExpiredData: none };

/** The week's best time of the speed challenge; lower is better. */
export class JiSuDataLemb extends DataLemb {
  #info = { ...noBest, lastResultTime: none };

  onMade(): void {
    this.#info = this.init('JiSuDataLemb').getValue('JiSuDataLemb.JiSuDataKey', this.#info);
    this.eventOn('JiSuUploadScore', this.toDayCanMarkExpiredData);
  }
  #save(changes: Partial<typeof noBest & { lastResultTime: number }>): void {
    Object.assign(this.#info, changes);
    this.saveData();
  }
  /** With the last second of the next Sunday. */
  get #hasExpired(): boolean {
    const end = this.getBestResultDate();
    // From Wednesday the 7th, 7 + 7 - 3 gives the 11th, that week's Sunday. A best set on a
    // Sunday, day 0, gets seven more days.
    end.setDate(end.getDate() + 7 - end.getDay());
    return clock.now() > end.setHours(23, 59, 59, 0);
  }

  updateBestResult(time: number): boolean {
    const isBest = this.getBestResult() === none || this.#hasExpired || time < this.getBestResult();
    if (isBest) this.setBestResult(time);
    return isBest;
  }
  toDayCanMarkExpiredData(): void {
    if (this.hasData() && this.#hasExpired) this.#save(noBest);
  }
  setBestResult(time: number): void {
    // Time and moment are written together, because the expiry is reckoned from the moment.
    this.#save({ bestResultTime: time, markExpiredData: 0, bestResultDateTime: clock.now() });
  }
  setBestResultDate(date: unknown): void {
    if (date instanceof Date) this.#save({ bestResultDateTime: date.getTime() });
  }
  setLastResultTime(time: number): void {
    this.#save({ lastResultTime: time });
  }
  getBestResult = () => this.#info.bestResultTime;
  getBestResultDate = () => new Date(this.begun(this.#info, 'bestResultDateTime'));
  getLastResultTime = () => this.#info.lastResultTime;
  isExpiredData = () => this.#info.markExpiredData;
  /**
   * One missing value of the three is enough for false, so a best without a last time does not
   * count as data.
   */
  hasData(): boolean {
    const { bestResultTime, lastResultTime, bestResultDateTime } = this.#info;
    return ![bestResultTime, lastResultTime, bestResultDateTime].includes(none);
  }
}
