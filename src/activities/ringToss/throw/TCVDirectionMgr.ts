import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';

/** Aims at the finger; one below the ring aims along the same line, as with a sling. */
export class TCVDirectionMgr extends TCVBaseMgr {
  constructor(view: ThrowCircleView) {
    super(view);
    this.on('ThrowCircleTouchMove', (_, finger) => {
      const ring = this.dd.nodeCircleBeginPos.worldPosition;
      const angle = (Math.atan2(finger.y - ring.y, finger.x - ring.x) * 180) / Math.PI;
      view.emit('ThrowCircleAngleChange', angle < 0 ? angle + 180 : angle);
    });
  }
}
