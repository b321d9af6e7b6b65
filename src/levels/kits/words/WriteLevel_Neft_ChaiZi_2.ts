import type { Node, Point } from '#engine';
import { MathUtils, minus } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { bindStill } from './host.ts';
import { Typing } from './Typing.ts';

/** Characters hide in a frame that the finger turns; the player types those that they see. */
export const WriteLevel_Neft_ChaiZi_2 = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Typing(Base) {
    declare frame: Node;
    /** Where the running drag began: in the world, and seen from the frame. */
    startPos: Point | null = null;
    startVec: Point | null = null;

    /** Every drag begins with the frame upright. */
    clickFrame(): void {
      const forget = () => {
        this.startPos = this.startVec = null;
      };
      bindStill(this, this.frame, {
        startCallback: forget,
        moveCallback: ({ touch: { current } }) => {
          const arm = minus(current, this.frame.worldPosition);
          if (this.startVec) this.frame.angle = this.vectorsToDegress(this.startVec, arm);
          else [this.startPos, this.startVec] = [current, arm];
        },
        endCallback: forget,
      });
    }
    /** Counter-clockwise from `a` to `b`. */
    vectorsToDegress(a: Point, b: Point): number {
      return MathUtils.Radian2Angle(Math.atan2(MathUtils.cross(a, b), MathUtils.dot(a, b)));
    }
  };
