/*
 * Ties host events to handlers for one level in two phases: the `set…` fields only note a handler,
 * and `addEventListener` subscribes whatever has been noted by then. `follow` notes the answers
 * for asking, pausing, going on and adding time, and subscribes at once. So handlers for the other
 * two events must be set before it, and one set earlier for its own four is replaced.
 */
import { type EventName, Log } from '#framework';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { TimeCfg } from '../../entry/MiniGameConst.ts';
import type { Subscriber } from '../../mixins/Subscriptions.ts';
import type { LevelClock } from './LevelClock.ts';

/** A level's answers to the host's events about time and tips: they are set first, and then subscribed together. */
export class LevelNeft34TimeEvent {
  readonly level: Subscriber;
  /**
   * One entry per event: setting a name again before subscribing replaces the earlier handler.
   */
  readonly #subscriptions = new Map<EventName, () => void>();

  constructor(level: Subscriber) {
    this.level = level;
  }

  #slot<N extends EventName>(name: N) {
    return (handler: (...args: GameEvents[N]) => void): void => {
      this.#subscriptions.set(name, () => this.level.eventOn(name, handler));
    };
  }
  readonly setLevelShowAnswerTips = this.#slot(LOEventName.LevelShowAnswerTips);
  readonly setLevelAskAddTimeSecondCb = this.#slot(LOEventName.LevelAskAddTimeSecond);
  readonly setLevelRequirePauseCb = this.#slot(LOEventName.LevelRequirePause);
  readonly setLevelRequireGoOnCb = this.#slot(LOEventName.LevelRequireGoOn);
  readonly setLevelRequireAddTimeCb = this.#slot(LOEventName.LevelRequireAddTime);
  readonly setLevelTimeOverCb = this.#slot(LOEventName.LevelTimeOut);

  /** The usual answers. The clock may come later than the host's bar: time that is paid for before counts as well. */
  follow(clock: () => LevelClock | undefined, timeCfg: TimeCfg): void {
    const logged = (word: string, act: () => void) => () => {
      Log.pLog(`${word}===>`);
      act();
    };
    // The clock is asked for at each event, not when `follow` runs. With none yet, an `init` of
    // 180 and a `video` of 120 make 300, for a clock that later starts from the same object.
    const addTime = () => {
      if (clock()) clock()!.addTime(timeCfg.video);
      else timeCfg.init += timeCfg.video;
    };
    this.setLevelAskAddTimeSecondCb(answer => {
      Log.pLog('当前秒数===>', timeCfg.video);
      answer(timeCfg.video);
    });
    this.setLevelRequirePauseCb(logged('暂停', () => clock()?.stopCount()));
    this.setLevelRequireGoOnCb(logged('恢复', () => clock()?.resumeCountDown()));
    this.setLevelRequireAddTimeCb(logged('加时', addTime));
    this.addEventListener();
  }

  addEventListener(): void {
    for (const subscribe of this.#subscriptions.values()) subscribe();
  }
  addTimeBtn(): void {
    this.level.emit(LOEventName.LevelNeedAddTimeBtn);
  }
}
