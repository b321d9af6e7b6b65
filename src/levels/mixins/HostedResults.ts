/*
 * Passes conclude a delay and a callback that emits the win or the fail event, which is how the
 * result gets out.
 */
import { Log } from '#framework';
import type { LevelJeftBase } from '../base/LevelJeftBase.ts';
import { MiniGameConst } from '../entry/MiniGameConst.ts';
import type { Class } from './mixin.ts';

/** Tells the host how a level ends. */
export const HostedResults = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    showWinView(delay?: number | null): void {
      Log.pLog('LevelQEL30PoWu_Parent >>>>>>>> 显示胜利界面 ------------------------------');
      // Null counts as no delay here and falls back to _winDt, while 0 is kept as 0.
      this.conclude(delay ?? this._winDt, () => this.emit(MiniGameConst.Event.GameWin));
    }
    showFailView(delay = 3.5): void {
      Log.pLog('LevelQEL30PoWu_Parent >>>>>>>> 显示失败界面 ------------------------------');
      this.conclude(delay, () => this.emit(MiniGameConst.Event.GameFail));
    }
  };
