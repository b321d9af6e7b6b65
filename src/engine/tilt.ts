import { loop } from './loop.ts';

/** iPhones ask the player first, and only within a tap. */
type Asking = typeof DeviceMotionEvent & { requestPermission?: () => Promise<string> };

/** While it is on, `loop.events` hears "tilt" with {x, y, z}: where down is, 1 being the pull of the earth. */
export const tilt = {
  on(): void {
    if (!('DeviceMotionEvent' in globalThis)) return;
    (DeviceMotionEvent as Asking).requestPermission?.().catch(() => {});
    addEventListener('devicemotion', tell);
  },
  off(): void {
    globalThis.removeEventListener?.('devicemotion', tell);
  },
};

const tell = ({ accelerationIncludingGravity: pull }: DeviceMotionEvent): void => {
  if (!pull) return;
  // Apple's devices say where things fall, all others what holds them up
  const unit = /iP(hone|ad|od)|Macintosh/.test(navigator.userAgent) ? 9.81 : -9.81;
  loop.events.emit('tilt', { x: (pull.x ?? 0) / unit, y: (pull.y ?? 0) / unit, z: (pull.z ?? 0) / unit });
};
