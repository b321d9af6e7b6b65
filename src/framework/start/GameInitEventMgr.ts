import { clock } from '#engine';
import { EventSingleton } from '../core/EventSingleton.ts';
import { qel } from '../core/qel.ts';
import { type EventName, WEvent } from '../core/WEvent.ts';

/** What must have happened before the game is ready, in any order. */
const gate = [WEvent.TorvaSdkInitFinish, WEvent.LoadLocalConfigFinish, WEvent.LoadRemoteConfigFinish];

/** The gate between the registry's making and the game: the managers build what they need on its events. */
export class GameInitEventMgr extends EventSingleton {
  #missing = new Set<EventName>(gate);
  #isReady = false;
  #callOffs: (() => void)[] = [];

  onMade(): void {
    for (const name of gate) this.eventOn(name, () => this.#pass(name));
  }

  isGameReady(): boolean {
    return this.#isReady;
  }

  #pass(name: EventName): void {
    this.#missing.delete(name);
    if (this.#missing.size) return;
    this.#callOffs = [
      clock.after(20, () => {
        this.#isReady = true;
        qel.EventLemb.emit(WEvent.GameInitReadyFinishFirst);
        qel.EventLemb.emit(WEvent.GameInitReadyFinish);
      }),
      clock.after(40, () => qel.EventLemb.emit(WEvent.GameInitReadyFinishLazy)),
    ];
  }

  destroy(): void {
    super.destroy();
    for (const callOff of this.#callOffs) callOff();
  }
}
