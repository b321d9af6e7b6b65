/*
 * Judges whether one stroke touches all check nodes of a shape. Two public methods differ in where
 * the shape lies and what happens at the end, and hand those differences to `#bind`, which runs
 * the stroke. `touchPointArr` is shared by all of it: filled from start to end, read while judging
 * and emptied afterwards.
 */
import type { Graphics, Node, Point, TouchEvent } from '#engine';
import { isInBox, Log, plus } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Binding, Heard } from '../../mixins/gestures/touches.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_Ctx } from '../../mixins/physics/WriteLevel_Utils_Ctx.ts';

interface Tracing extends Binding {
  graphicsCom?: Graphics;
  /** The stroke has to touch them all; each gets `data.isDrawnOK`. */
  checkNodeArr?: readonly Node[];
}

interface FixedOptions extends Tracing {
  /** Judges instead of the check nodes. */
  isQualifiedCallback?: () => boolean;
  winCallback?: Heard;
  failCallback?: Heard;
}

interface PlacedOptions extends Tracing {
  /** How far beside the stroke's start the shape is tried. */
  dis?: number;
  endCallback?: (event: TouchEvent, isTraced: boolean) => void;
}

declare global {
  interface NodeData {
    isDrawnOK?: boolean;
  }
}

/** Shapes that are traced in one stroke. */
export const Tracings = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    /**
     * Only a type: the class creates no field of its own here, so it doesn't reset a pen that has
     * been set already.
     */
    declare graphicsCom: Graphics;
    /** The stroke, in the world. */
    touchPointArr: Point[] = [];
    /** Freezes `drawnSuitableGraphics_1`. */
    isFire = false;

    /** The shape lies where it lies, and the line goes with the finger. */
    drawnSuitableGraphics(options: FixedOptions): void {
      const { graphicsCom: pen = this.graphicsCom, checkNodeArr = [] } = options;
      this.#bind(options, {
        begin: () => pen.clear(),
        judge: event => {
          // An answer of false from the callback stands. The check nodes are consulted, and
          // marked, only if there is no callback or it returns nothing.
          const isTraced = options.isQualifiedCallback?.() ?? this.#passes(checkNodeArr);
          (isTraced ? options.winCallback : options.failCallback)?.(event);
          // Cleared last, so the line is still there while the callbacks run.
          pen.clear();
        },
      });
    }

    /** The shape may be drawn anywhere, and the line stays. */
    drawnSuitableGraphics_1(options: PlacedOptions): void {
      const { graphicsCom: pen = this.graphicsCom, checkNodeArr = [], dis = 30 } = options;
      const fitsAt = (shift: Point, attempt: number) => {
        const shape = checkNodeArr[0]?.parent;
        // The first check node's parent is taken for the whole shape, so the others have to hang
        // under it too. It is placed in the space around the pen's node and has to share that
        // space.
        if (shape) shape.position = plus(pen.node.parent!.toLocal(this.touchPointArr[0]), shift);
        Log.pLog('检查：', attempt);
        return this.#passes(checkNodeArr);
      };
      // With 30 the tries are (-30, 0), (30, 0), (0, -30) and (0, 30).
      const shifts = [...[-dis, dis].map(x => ({ x, y: 0 })), ...[-dis, dis].map(y => ({ x: 0, y }))];
      this.#bind(options, {
        isFrozen: () => this.isFire,
        // The search stops at the first place that fits and leaves the shape there; after four
        // misses it stays at the last. A stroke without points is a failure and moves nothing.
        judge: event => options.endCallback?.(event, this.touchPointArr.length > 0 && shifts.some(fitsAt)),
      });
    }

    #bind(options: Tracing, how: { begin?: () => void; isFrozen?: () => boolean; judge: Heard }): void {
      const { elementNode = this.node, stopPropagation, graphicsCom: ctx = this.graphicsCom } = options;
      // Asked again at each event, so a stroke that a freeze or the game's end overtakes isn't
      // judged, though it is still emptied.
      const isIgnored = () => this.gameOver || how.isFrozen?.();
      this.traceFinger({
        elementNode,
        stopPropagation,
        oneFinger: true,
        startCallback: ({ touch }) => {
          if (isIgnored()) return;
          how.begin?.();
          this.touchPointArr = [touch.current];
        },
        moveCallback: ({ touch: { previous, current } }) => {
          // No points means that the start was ignored, and then the rest of the stroke is too.
          if (isIgnored() || !this.touchPointArr.length) return;
          WriteLevel_Utils_Ctx.drawByPath({ ctx, pathArr: [previous, current].map(at => elementNode.toLocal(at)) });
          this.touchPointArr.push(current);
        },
        endCallback: event => {
          if (!isIgnored()) how.judge(event);
          this.touchPointArr = [];
        },
      });
    }

    #passes(checks: readonly Node[]): boolean {
      // All nodes are marked before the verdict, so each mark belongs to this try and not to an
      // earlier one. Recorded points count, not the stretches between them; an empty list passes.
      for (const { data, worldBox } of checks) data.isDrawnOK = this.touchPointArr.some(at => isInBox(at, worldBox));
      return checks.every(({ data }) => data.isDrawnOK);
    }
  };
