/*
 * Collects a finger's path into points, draws it as it grows and, if asked, turns each finished
 * stroke into a collider. Both ways of drawing lead to `#draw`, which binds to `traceFinger` and
 * passes start, moves and end through the caller's callbacks and the banned polygons. `worldPo`
 * and `points` are filled together, and all bindings of the level share them.
 */
import { crossesPolygon, type Graphics, isInPolygon, type Node, type Point, type TouchEvent } from '#engine';
import { type Body, LineCollider, physics } from '#engine/physics';
import { PointUtils } from '#framework';
import type { Class } from '../mixin.ts';
import { change_to_world_points } from '../physics/WriteLevel_Utils_Collider.ts';
import { WriteLevel_Utils_Ctx } from '../physics/WriteLevel_Utils_Ctx.ts';
import type { DragOptions } from './Drags.ts';
import type { GestureHost, Heard } from './touches.ts';

interface Stroking {
  /** Where no line may go: polygons in the space of their nodes. */
  ban_arr?: readonly { node: Node; points: Point[]; offset?: Point }[];
  /** After a stroke of at least two points. */
  callback?: Heard;
}

interface SolidOptions extends Stroking {
  main_layer?: Node;
  line_data?: { density?: number; friction?: number };
}

interface StrokeOptions extends Stroking {
  elementNode: Node;
  /** A stroke can't begin on a collider. */
  onTestPoint?: boolean;
  /** The shortest stretch. */
  mag?: number;
  /** These three refuse with false. */
  startCallback?: (event: TouchEvent) => boolean;
  moveCallback?: (event: TouchEvent) => boolean;
  endCallback?: (event: TouchEvent) => boolean;
  moveCallback_drawLine?: Heard;
}

/** Lines that the player draws with one finger, on the level's `path_graphics`. */
export const Strokes = <B extends Class<GestureHost & { traceFinger(options: DragOptions): void }>>(Base: B) =>
  class extends Base {
    declare path_graphics: Graphics;
    declare layer: Node;
    /** The latest stroke, in the world and in the space that is drawn in. */
    worldPo: Point[] = [];
    points: Point[] = [];
    rigibodyLogic: Body | null = null;

    drawn_physics_line(callback?: Heard, line_data?: SolidOptions['line_data']): void {
      this.drawn_physics_line_2({ callback, line_data });
    }

    /** The line becomes a body; each further stroke adds a collider of its own to it. */
    drawn_physics_line_2({ main_layer = this.layer, line_data, ban_arr, callback }: SolidOptions = {}): void {
      const pen = this.path_graphics;
      pen.join = pen.cap = 'round';
      const solidify: Heard = event => {
        // Made with the first finished stroke and kept in the field, so later strokes find it and
        // add only a collider.
        this.rigibodyLogic ??= physics.embody(pen.node);
        const { density = 1.5, friction = 0.5 } = line_data ?? {};
        pen.node.addComponent(LineCollider, { density, friction, lineWidth: pen.lineWidth, points: this.points });
        callback?.(event);
      };
      this.#draw(main_layer, { elementNode: this.node, ban_arr, callback: solidify });
    }

    /** Only a line. */
    drawn_physics_line_3(options: StrokeOptions): void {
      this.#draw(this.path_graphics.node, options);
    }

    #draw(space: Node, options: StrokeOptions): void {
      const { elementNode, ban_arr = [], onTestPoint = true, mag = 10 } = options;
      // Worked out anew for each start and move, so that the polygons follow nodes that have moved
      // since.
      const bans = () => ban_arr.map(({ node, points, offset }) => change_to_world_points(node, points, offset));
      const add = (world: Point) => {
        this.worldPo.push(world);
        this.points.push(space.toLocal(world));
      };
      let isDrawing = false;
      [this.worldPo, this.points] = [[], []];
      this.traceFinger({
        elementNode,
        startCallback: event => {
          const { current } = event.touch;
          const isBlocked =
            (onTestPoint && physics.colliderAt(current)) || bans().some(ban => isInPolygon(current, ban));
          // The callback is asked even where the place is blocked. Only false refuses; without a
          // callback the stroke may begin.
          isDrawing = options.startCallback?.(event) !== false && !isBlocked;
          if (!isDrawing) return;
          // New arrays instead of emptied ones, so the points handed to an earlier collider stay
          // untouched. A refused start returns before this and leaves the last stroke readable.
          [this.worldPo, this.points] = [[], []];
          add(current);
        },
        moveCallback: event => {
          const { current } = event.touch;
          if (!isDrawing || options.moveCallback?.(event) === false) return;
          // The whole stretch from the last kept point is tested, so a quick finger can't jump
          // over a polygon. After a refusal that point stays, and the stroke goes on once a
          // straight way from it is free.
          if (bans().some(ban => crossesPolygon(this.worldPo.at(-1)!, current, ban))) return;
          // Measured from the last kept point, so small moves add up. With 10 and a last point of
          // (0, 0), (6, 6) is about 8.5 away and skipped; (6, 8) is 10 away and kept.
          if (PointUtils.getDisatance(this.points.at(-1)!, space.toLocal(current)) < mag) return;
          add(current);
          WriteLevel_Utils_Ctx.drawByPath({ ctx: this.path_graphics, pathArr: this.points, lastTwoPoint: true });
          options.moveCallback_drawLine?.(event);
        },
        endCallback: event => {
          if (!isDrawing || options.endCallback?.(event) === false) return;
          // One point makes no line, so a mere touch never becomes a collider.
          if (this.points.length > 1) options.callback?.(event);
          else this.points = [];
        },
      });
    }

    /**
     * The drawing above doesn't call this; colliders get the points as they were kept.
     */
    optimize_path(path: Point[], angle?: number, leastDistance?: number): Point[] {
      return WriteLevel_Utils_Ctx.optimizePath(path, angle, leastDistance);
    }
  };
