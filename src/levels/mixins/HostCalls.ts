/*
 * Adds vibration and reward videos to a component. Vibration asks for permission over the global
 * event bus and goes ahead by itself if no answer comes within 0.05 seconds. A video reports back
 * through one of two callbacks.
 */
import type { Component } from '#engine';
import { Log, qel, Toast } from '#framework';
import { AdUtils, type Placement } from '#host';
import { LOEventName } from '../entry/LevelOutside_Const.ts';
import { vibrate } from './gestures/vibrate.ts';
import type { Class } from './mixin.ts';

interface VideoOptions {
  /** Only "userCallback" has a reward to give. */
  type?: 'tips' | 'userCallback';
  adLoc?: Placement;
  userCallback?: () => void;
  failCallback?: () => void;
}

/** What a level asks of the device and of the host. */
export const HostCalls = <B extends Class<Component>>(Base: B) =>
  class extends Base {
    vibrateLong(): void {
      this.#askFor(() => vibrate('vibrateLong'));
    }
    vibrateShort(): void {
      this.#askFor(() => vibrate('vibrateShort'));
    }
    /** Silence is consent. */
    #askFor(vibration: () => void): void {
      // Scheduled before the question is sent, so that an answer given at once finds it there to
      // cancel and the device does not vibrate twice.
      this.scheduleOnce(vibration, 0.05);
      qel.EventLemb.emit(LOEventName.AllowVibrate, isAllowed => {
        this.unschedule(vibration);
        if (isAllowed) vibration();
      });
    }

    showVideoToGetSomething({ type = 'tips', adLoc, userCallback, failCallback }: VideoOptions): void {
      Log.log('观看视频');
      const watched = (isDue: boolean) => {
        // The level may be gone by the time the video ends; then neither callback runs and no
        // toast appears.
        if (!this.isValid) return;
        if (isDue) return type === 'userCallback' ? userCallback?.() : undefined;
        Toast.show('观看完视频才会有奖励哦', 2.3);
        failCallback?.();
      };
      AdUtils.showVideoLevelTips(watched, true, adLoc);
    }
  };
