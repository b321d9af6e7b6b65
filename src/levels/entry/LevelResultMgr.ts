import { qel, Singleton } from '#framework';
import { LevelEvent } from './MiniGameConst.ts';

type Action = (() => void) | null;

/** What a win, a loss and the return to the hall lead to; whoever enters a level says it. */
export class LevelResultMgr extends Singleton {
  #win: Action = null;
  #lose: Action = null;
  #return: Action = null;

  registerWin(action: Action): void {
    this.#win = action;
  }
  registerLose(action: Action): void {
    this.#lose = action;
  }
  registerCloseGameAfterCallback(action: Action): void {
    this.#return = action;
  }

  /** From the way into a level until the way back has been gone. */
  get isAway(): boolean {
    return !!this.#return;
  }

  reuqireWin(): void {
    qel.AudioCtrl.playSound('musicWin');
    this.#win?.();
  }
  reuqireLose(): void {
    qel.AudioCtrl.playSound('musicFail');
    this.#lose?.();
  }
  reuqireCloseGameAfterCallback(): void {
    const action = this.#return;
    action?.();
    if (this.#return === action) this.#return = null;
  }
  /** The way back stays. */
  reuqireClearAllCallback(): void {
    this.#win = this.#lose = null;
  }

  requireTestWinBtnCallback(): void {
    qel.EventLemb.emit(LevelEvent.TestWinBtnCallback);
  }
  requireTestLoseBtnCallback(): void {
    qel.EventLemb.emit(LevelEvent.TestLoseBtnCallback);
  }
}
