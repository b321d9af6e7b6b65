/*
 * Keeps the latest switch list that came from the service, and turns a question about recent
 * playing time into a yes or no. The list arrives by the event that ServerLemb emits; the question
 * goes straight to the SDK. Whatever goes wrong on that way is logged and answered with false.
 */
import { EventSingleton, type GameConfigEntry, Log, WEvent } from '#framework';
import { zindo } from '#sdk';

/** The switches as the publisher's service sent them, and how long the player was active lately. */
export class OnlineLemb extends EventSingleton {
  gameConfig?: GameConfigEntry[];

  onMade(): void {
    this.eventOn(WEvent.TimeToInitGameConfig, (list, isFromSdk) => {
      // A list sent with isFromSdk false is ignored, so this stays undefined until the service's
      // own list comes.
      if (isFromSdk) this.gameConfig = list;
    });
  }

  /**
   * The detail is the time after a good reply, the whole reply after an unusable one, and absent
   * when the SDK lacks the call or fails.
   */
  useSdkJudgeOnlineTimeIsOverSec(seconds: number, callback: (isOver: boolean, detail?: unknown) => void): void {
    const sdk = zindo();
    if (!sdk?.getRecentActiveTime) {
      Log.error('OnlineLemb ZindoSDK.getRecentActiveTime == null');
      return callback(false);
    }
    sdk.getRecentActiveTime({
      success: reply => {
        const time = reply.d?.active_time;
        // Comparing with null lets a time of 0 through as a real answer. With seconds = 60, a time
        // of 60 gives true and 59 gives false.
        if (reply.c === 0 && time != null) return callback(time >= seconds, time);
        const why = reply.c !== 0 ? 'res.c !=0' : reply.d ? 'res.active_time == null' : 'res.d == null';
        Log.warn(`OnlineLemb ${why},默认返回失败`);
        callback(false, reply);
      },
      fail: error => {
        Log.error('OnlineLemb fail,默认返回失败 err = ', error);
        callback(false);
      },
    });
  }
}
