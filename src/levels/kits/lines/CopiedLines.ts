/*
 * Records a stroke drawn inside a frame and repeats it on other pens when the finger lifts. The
 * stroke is kept twice, as world points and as points of the space around the target's node; the
 * copies are made from the latter. Each copy is shifted, scaled and drawn, and then becomes either
 * a plain collider or a body. Bodies are finished in a scheduled step after their creation.
 */
import type { Graphics, Node, Point } from '#engine';
import { Body, PolygonCollider } from '#engine/physics';
import { ComUtils, PointUtils, plus } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Heard } from '../../mixins/gestures/touches.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_Collider } from '../../mixins/physics/WriteLevel_Utils_Collider.ts';
import { WriteLevel_Utils_Ctx } from '../../mixins/physics/WriteLevel_Utils_Ctx.ts';
import { type CopyType, copyOffset } from './rules.ts';

interface CopyOptions {
  /** Its polygon collider is where the player may draw. */
  frame: Node;
  /** Shows the stroke; those of `ctx_arr` get the copies. */
  target_ctx: Graphics;
  ctx_arr?: readonly Graphics[];
  copy_type?: CopyType;
  /** The copies are bodies, not only outlines. */
  need_physics?: boolean;
  line_data?: { density?: number; friction?: number };
  callback?: Heard;
}

const tag = 100;
const origin = { x: 0, y: 0 };

/** A stroke in a frame that appears elsewhere as something solid. */
export const CopiedLines = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    drawn_collider_line_2(options: CopyOptions): void {
      const { frame, target_ctx: ctx, ctx_arr = [] } = options;
      for (const pen of [ctx, ...ctx_arr]) pen.join = pen.cap = 'round';
      [this.worldPo, this.points] = [[], []];
      const isInFrame = (world: Point) => frame.getComponent(PolygonCollider)!.holds(world);
      const local = (world: Point) => ctx.node.parent!.toLocal(world);
      this.traceFinger({
        startCallback: ({ touch: { current } }) => {
          // A touch that begins outside the frame leaves the last drawing as it is, since the pen
          // is cleared only below.
          if (this.gameOver || !isInFrame(current)) return this.clear_currentTouch_RUSK();
          [this.worldPo, this.points] = [[current], [local(current)]];
          ctx.clear();
        },
        moveCallback: ({ touch: { current } }) => {
          // Points closer than 10 to the last one kept are skipped, which keeps the path and the
          // collider made from it small.
          if (!isInFrame(current) || PointUtils.getDisatance(this.points.at(-1)!, local(current)) < 10) return;
          this.worldPo.push(current);
          this.points.push(local(current));
          WriteLevel_Utils_Ctx.drawByPath({ ctx, pathArr: this.points, lastTwoPoint: true });
        },
        endCallback: event => {
          // A mere tap has one point and makes no copy, so earlier copies stay.
          if (this.points.length < 2) return void (this.points = []);
          for (const pen of ctx_arr) this.#copy(pen, ctx_arr[0].node.parent!.scale, options);
          // Scheduled after the steps that `#copy` has scheduled for the bodies.
          this.scheduleOnce(() => options.callback?.(event));
        },
      });
    }

    /** All copies are as large as the first. A collider grows with its node, so it takes the points that are drawn. */
    #copy(
      ctx: Graphics,
      scale: number,
      { frame, copy_type = 'all-right', need_physics, line_data }: CopyOptions,
    ): void {
      const { node } = ctx;
      const offset = copyOffset(this.points, copy_type, frame.width);
      // The factor makes up for the parent's own scale: with 1 on the first parent and 2 on this
      // one it is 0.5. The offset is added before, so it shrinks or grows along with the stroke.
      const points = this.points.map(point => PointUtils.extendVector(plus(point, offset), scale / node.parent!.scale));
      WriteLevel_Utils_Ctx.drawByPath({ ctx, pathArr: points, clear: true });
      // Without physics the node gets just the collider, with no body to set back afterwards.
      if (!need_physics) return void Object.assign(ComUtils.touch(node, PolygonCollider), { plain: true, tag, points });

      const { density = 1.5, friction = 0.5 } = line_data ?? {};
      const damping = (by: number) => ({ linearDamping: by, angularDamping: by });
      const colliderData = { density, friction, tag };
      // The strong damping holds the body nearly still until the scheduled step below, which lifts
      // it to 0.
      WriteLevel_Utils_Collider.createBodyByPath({ node, localPathArr: points, bodyData: damping(100), colliderData });
      // an earlier copy may have rolled away with the node
      this.scheduleOnce(() => {
        Object.assign(node, { position: origin, angle: 0 });
        // Speeds are zeroed along with the place, or the body would carry its old motion into the
        // new stroke.
        Object.assign(node.getComponent(Body)!, { velocity: origin, angularVelocity: 0, ...damping(0) });
      });
    }
  };
