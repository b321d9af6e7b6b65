/*
 * Counts the day's rewarded videos and compares them with a limit from the game_control switch.
 * The count lives in CountingLemb; this class keeps the date it belongs to and clears it when the
 * day changes.
 */
import { CountingConst, DaskUtils, DataLemb, Log, qel, TimeUtils, WEvent } from '#framework';
import { PlatformUtils, QelConst } from '../PlatformUtils.ts';

const counter = CountingConst.CountingsConfig.RewardAdVideoTime;

/** How many rewarded videos a day brings; only the live edition has a limit. */
export class AdVideoLimitTimeLemb extends DataLemb {
  #day = { date: TimeUtils.getTime() };
  /**
   * Stays at -1, meaning no limit, until the service sends one; a limit of 0 means none as well.
   */
  #limit = -1;

  onMade(): void {
    this.#day = this.init('AdLimitTimeLemb').getValue('AdVideoLimitTimeLembInfoKey', this.#day);
    this.eventOn(WEvent.DASKGameLembLazyInitializeEvent, this.#checkDay);
    if (!QelConst.IsAndroidZhiBo || PlatformUtils.isDebug()) return;
    this.eventOn(WEvent.TimeToInitGameConfig, list => {
      const limit = DaskUtils.getConfigValueByKeyNoOpen(list, 'game_control')?.max_daily_reward_video;
      if (limit == null) Log.warn('AdVideoLimitTimeAndroidDylive val.max_daily_reward_video == null');
      else this.#limit = limit;
    });
  }

  #checkDay(): void {
    if (!TimeUtils.isSameDay(this.#day.date, TimeUtils.getTime())) {
      this.#day.date = TimeUtils.getTime();
      qel.CountingLemb.resetCounting(counter);
    }
    this.saveData();
  }
  addAdVideoRewardTime(count = 1): void {
    // The day is checked before adding, so the first video of a new day lands on a cleared
    // counter.
    this.#checkDay();
    qel.CountingLemb.addCounting(counter, count);
  }
  isOverTime(): boolean {
    // With a limit of 5, a count of 4 gives false and 5 gives true.
    return this.#limit > 0 && qel.CountingLemb.getCounting(counter)! >= this.#limit;
  }
}
