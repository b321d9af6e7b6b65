/*
 * Compares one reading of the phone's tilt with a named pose, or asks the caller's own test, and
 * reports the result. Nothing is remembered between readings, so each call judges only its own.
 */
import type { Class } from '../mixin.ts';
import { vibrate } from './vibrate.ts';

/** Where down is, 1 being the pull of the earth. */
interface Reading {
  x: number;
  y: number;
  z: number;
}

const { abs } = Math;
const poses = {
  left: ({ x, y }: Reading) => x < -0.8 && abs(y) < 0.2,
  right: ({ x, y }: Reading) => x > 0.8 && abs(y) < 0.2,
  cover: ({ x, y, z }: Reading) => abs(x) < 0.22 && abs(y) < 0.22 && z <= -0.9,
  vertical: ({ x, y, z }: Reading) => abs(x) <= 0.2 && y > 0.7 && y <= 1 && z > 0.7 && z <= 1,
  down: ({ y, z }: Reading) => y >= 0.6 && y <= 1.1 && z >= -0.4 && z <= 0.7,
};
const isUpright = ({ y, z }: Reading) => y <= -0.7 && z >= -0.4 && z <= 0.3;

interface TiltOptions {
  accEvent: Reading;
  type?: keyof typeof poses | 'custom';
  customJudgeResult?: () => boolean;
  /** Success ends the readings. */
  autoClose?: boolean;
  winCallback?: () => void;
  /** Not yet. */
  failCallback?: () => void;
}

/** How the phone is held. The level hands over each reading that it gets. */
export const Tilts = <B extends Class<{ setAccelerometerEnabled(on: boolean): void }>>(Base: B) =>
  class extends Base {
    onGravity({ accEvent, type = 'left', autoClose = true, ...on }: TiltOptions): void {
      const isRight = type === 'custom' ? on.customJudgeResult?.() : poses[type](accEvent);
      if (!isRight) {
        // For `down`, a miss is reported only while the phone is upright; y = 0.3 lies between and
        // calls nothing.
        if (type !== 'down' || isUpright(accEvent)) on.failCallback?.();
        return;
      }
      // `down` keeps its readings whatever `autoClose` says, so it can succeed again. For the
      // others they end before `winCallback`, which may switch them on again.
      if (autoClose && type !== 'down') {
        vibrate();
        this.setAccelerometerEnabled(false);
      }
      on.winCallback?.();
    }

    onDown({ accEvent, winCallback }: Pick<TiltOptions, 'accEvent' | 'winCallback'>): void {
      // Judged as `cover`, not `down`, so the first success ends the readings.
      this.onGravity({ accEvent, type: 'cover', winCallback });
    }
  };
