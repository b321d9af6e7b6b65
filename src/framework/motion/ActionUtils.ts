/*
 * Starts short animations from engine steps, mostly on the node they change. The local `repeat` is
 * the endless loop on which `moveToBySpeed` and `rotation` run their own step functions. An absent
 * `done` becomes 0, a wait of no length, which keeps the step list valid.
 */
import {
  type Animation,
  animate,
  by,
  forever,
  loop,
  type Node,
  type Point,
  type Step,
  stopAnimations,
  to,
} from '#engine';
import { length, minus } from '../geometry/mathCore.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';

type Props = Parameters<typeof to>[1];
type Done = () => void;

const repeat = (node: Node, ...steps: Step[]): Animation => animate(node, forever(...steps));

/** Small animations as a flat list: a number waits, a function is called. */
export const ActionUtils = {
  sequence: (node: Node, ...steps: Step[]): Animation => animate(node, ...steps),
  /** Until the node's actions are stopped. */
  repeat,
  getActionList: (...steps: Step[]): Step[] => steps,
  tweenTo: (target: object, sec: number, props: Props): Animation => animate(target, to(sec, props, 'cubicOut')),
  tweenBy: (target: object, sec: number, props: Props): Animation => animate(target, by(sec, props)),
  fadeIn(node: Node, sec: number, done?: Done): void {
    node.opacity = 0;
    animate(node, to(sec, { opacity: 255 }), done ?? 0);
  },
  fadeOut(node: Node, sec: number, done?: Done): void {
    animate(node, to(sec, { opacity: 0 }), done ?? 0);
  },
  fadeInAndScaleTo(node: Node, sec: number, fromScale = 1, toScale = 1, done?: Done): void {
    node.opacity = 0;
    node.scale = fromScale;
    animate(node, to(sec, { opacity: 255, scale: toScale }), done ?? 0);
  },
  /** Two steps a frame, until the node's actions are stopped. */
  moveToBySpeed(node: Node, target: Point, speed: number, onStep?: Done): void {
    const step = () => {
      const { x, y } = node;
      const way = minus(target, { x, y });
      // The share of the remaining way for this step: 100 away at speed 300 and 1/60 second it is
      // 0.05. The cap of 1 prevents overshooting, and `|| 1` prevents a division by zero on
      // arrival.
      const part = Math.min(1, (speed * loop.dt) / (length(way) || 1));
      node.position = { x: x + way.x * part, y: y + way.y * part };
      onStep?.();
    };
    repeat(node, step, step);
  },
  /** Turns the target by the runner's actions. */
  rotation(runner: Node, target: { angle: number }, sec: number, from: number, end: number, done?: Done): void {
    // Degrees for each sixtieth of a second: 0 to 90 in 1.5 seconds gives 1.
    const step = (end - from) / sec / 60;
    target.angle = from;
    // An older loop on the runner would go on adding its own step to the angle.
    stopAnimations(runner);
    repeat(runner, 1 / 60, () => {
      target.angle += step;
      // The sign of the step tells which side of the end is still before it. With no difference
      // the first step finishes.
      if (step > 0 ? target.angle < end : target.angle > end) return;
      target.angle = end;
      stopAnimations(runner);
      done?.();
    });
  },
  getWPosMoveAction: (node: Node, sec: number, worldPoint: Point): Step =>
    to(sec, { position: NodeUtils.worldPos2NodeParentPos(worldPoint, node) }),
};
