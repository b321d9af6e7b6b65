import { animate, type Node, type Point, to } from '#engine';
import { isCrossing, plus } from '#framework';
import type { Class } from '../mixin.ts';
import { type Binding, failIfTap, type GestureHost, type Heard, listen } from './touches.ts';
import { vibrate } from './vibrate.ts';

interface Rubbing extends Binding {
  /** Counts the changes of direction, or rubs `opacityTarget` away. */
  rubType?: 'count' | 'opacity';
  opacityTarget?: Node;
  /** A tap loses the level. */
  showLose?: boolean;
  rubCallback?: Heard;
}

interface RubWithOptions extends Rubbing {
  /** What is rubbed over. */
  crashNode?: Node;
  /** The thing follows the finger. */
  needMovePostion?: boolean;
  maxMoveCount?: number;
  /** What is fainter than this is gone. */
  opacity_value?: number;
  startCallback?: Heard;
  endCallback?: Heard;
}

/** The changes of direction within one stroke; its first move is one. */
class Stroke {
  #direction = 0;
  #count = 0;

  turn(dx: number, least = 0): number {
    if (Math.abs(dx) > least && Math.sign(dx) !== this.#direction) {
      this.#direction = Math.sign(dx);
      this.#count++;
    }
    return this.#count;
  }
}

/** Answers whether it is faint enough to go. */
const wearAway = (target: Node, { x, y }: Point, least: number): boolean => {
  if (target.opacity >= least) {
    if (Math.hypot(x, y) > 7) target.opacity -= 2;
    return false;
  }
  if (target.opacity) animate(target, to(0.3, { opacity: 0 }));
  return target.opacity > 0;
};

/** Back and forth, within one stroke. Done is `data.isRubOver`. */
export const Rubs = <B extends Class<GestureHost>>(Base: B) =>
  class extends Base {
    /** The finger rubs the node. */
    rubTarget(options: Rubbing & { maxCount?: number } = {}): void {
      const { elementNode: node = this.node, rubType = 'count', maxCount = 10, opacityTarget = node } = options;
      let stroke = new Stroke();
      node.data.isRubOver = false;
      node.data.startPos = node.position;
      listen(node, {
        stopPropagation: options.stopPropagation,
        isHeld: true,
        move: event => {
          if (this.gameOver || node.data.isRubOver || event.touches.length > 1) return;
          const { delta } = event.touch;
          const isDone =
            rubType === 'count'
              ? stroke.turn(delta.x) === maxCount
              : !opacityTarget.data.isRubOver && wearAway(opacityTarget, delta, 120);
          if (!isDone) return;
          (rubType === 'count' ? node : opacityTarget).data.isRubOver = true;
          vibrate();
          options.rubCallback?.(event);
        },
        release: event => {
          stroke = new Stroke();
          if (options.showLose) failIfTap(this, event);
        },
      });
    }

    /** The node is the tool, and rubs another. With `data.isNotJudge` it is only carried. */
    rubTargetCrash(options: RubWithOptions = {}): void {
      const { elementNode: node = this.node, crashNode = this.node, needMovePostion = true } = options;
      const { rubType = 'count', maxMoveCount = 10, opacityTarget = crashNode, opacity_value = 120 } = options;
      let stroke = new Stroke();
      node.data.isRubOver = false;
      node.data.startPos = node.position;
      listen(node, {
        stopPropagation: options.stopPropagation,
        isHeld: true,
        start: options.startCallback,
        move: event => {
          if (this.gameOver || event.touches.length > 1) return;
          const { delta } = event.touch;
          if (needMovePostion) node.position = plus(node.position, delta);
          if (node.data.isNotJudge || node.data.isRubOver || !isCrossing(node.worldBox, crashNode.worldBox)) return;
          const isDone =
            rubType === 'count'
              ? stroke.turn(delta.x, 1.5) === maxMoveCount
              : wearAway(opacityTarget, delta, opacity_value);
          if (!isDone) return;
          node.data.isRubOver = true;
          vibrate();
          options.rubCallback?.(event);
        },
        release: event => {
          options.endCallback?.(event);
          stroke = new Stroke();
          if (options.showLose) failIfTap(this, event);
        },
      });
    }
  };
