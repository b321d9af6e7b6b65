import type { EventName } from '#framework';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { Subscriber } from '../../mixins/Subscriptions.ts';

/** A level's answers to the host's events about time and tips: they are set first, and then subscribed together. */
export class LevelNeft34TimeEvent {
  readonly level: Subscriber;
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

  addEventListener(): void {
    for (const subscribe of this.#subscriptions.values()) subscribe();
  }
  addTimeBtn(): void {
    this.level.emit(LOEventName.LevelNeedAddTimeBtn);
  }
}
