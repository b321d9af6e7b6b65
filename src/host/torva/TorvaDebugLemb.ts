/*
 * Plays the part of an absent service: when the timer set by initialize runs out, it clears two
 * server flags and only then emits the event on which TorvaLemb lets its held calls go.
 */
import { clock } from '#engine';
import { DaskUtils, Log, qel, WEvent } from '#framework';
import { BaseTorvaPlatformLemb } from './BaseTorvaPlatformLemb.ts';

/** Where there is no service, it counts as started after a second. */
export class TorvaDebugLemb extends BaseTorvaPlatformLemb {
  #callOff?: () => void;

  initialize(): void {
    super.initialize();
    this.#callOff = clock.after(1000, () => {
      Log.log('TorvaDebugLemb 模拟 sdk 初始化完成');
      qel.ServerLemb.setTorvaShield(false);
      qel.ServerLemb.setElderIn(false);
      qel.EventLemb.emit(WEvent.TorvaSdkInitFinish);
      qel.RecorderLemb.dotLoadSdkFinish();
    });
  }
  initExamState(): void {
    if (DaskUtils.isDaRenWeb()) qel.ServerLemb.setElderIn(false);
  }
  destroy(): void {
    super.destroy();
    // Calls off a start that is still pending.
    this.#callOff?.();
  }
}
