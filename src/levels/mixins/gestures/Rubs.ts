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

  turn(dx: number, least: number): number {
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
    rubTarget({ maxCount: maxMoveCount, ...options }: Rubbing & { maxCount?: number } = {}): void {
      const { elementNode: crashNode = this.node, opacityTarget = crashNode } = options;
      const over = options.rubType === 'opacity' ? opacityTarget : crashNode;
      this.#rub({ ...options, crashNode, opacityTarget, maxMoveCount, needMovePostion: false }, 0, over);
    }

    /** The node is the tool, and rubs another. With `data.isNotJudge` it is only carried. */
    rubTargetCrash(options: RubWithOptions = {}): void {
      this.#rub(options, 1.5);
    }

    /** Steps up to `least` are no turn; `over` is marked in the end. */
    #rub(options: RubWithOptions, least: number, over = options.elementNode ?? this.node): void {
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
          if (node.data.isNotJudge || node.data.isRubOver || over.data.isRubOver) return;
          if (!isCrossing(node.worldBox, crashNode.worldBox)) return;
          const isDone =
            rubType === 'count'
              ? stroke.turn(delta.x, least) === maxMoveCount
              : wearAway(opacityTarget, delta, opacity_value);
          if (!isDone) return;
          over.data.isRubOver = true;
          vibrate();
          options.rubCallback?.(event);
        },
        release: event => {
          options.endCallback?.(event);
          stroke = new Stroke();
        },
        judge: event => options.showLose && failIfTap(this, event),
      });
    }
  };
