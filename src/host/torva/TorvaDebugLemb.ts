import { clock } from '#engine';
import { Log, qel } from '#framework';
import { BaseTorvaPlatformLemb } from './BaseTorvaPlatformLemb.ts';

/** Where there is no service, it counts as started after a second. */
export class TorvaDebugLemb extends BaseTorvaPlatformLemb {
  #callOff?: () => void;

  initialize(): void {
    this.#callOff = clock.after(1000, () => {
      Log.log('TorvaDebugLemb 模拟 sdk 初始化完成');
      qel.ServerLemb.setTorvaShield(false);
      qel.ServerLemb.setElderIn(false);
      qel.EventLemb.emit('TorvaSdkInitFinish');
      qel.RecorderLemb.dotLoadSdkFinish();
    });
  }
  destroy(): void {
    super.destroy();
    this.#callOff?.();
  }
}
