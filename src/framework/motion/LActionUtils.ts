/*
 * Builds the steps that carry a hand or an arrow from one point to another. Each begins with
 * `set`, which puts the node back at its start when `repeatForeverAction` loops the step.
 */
import { type Animation, animate, forever, type Node, type Point, type Step, sequence, set, to } from '#engine';
import { minus, plus, times } from '../geometry/mathCore.ts';

const moveHandAction = (from: Point, end: Point, moveTime = 0.5, hold = 0.35): Step =>
  sequence(set({ position: from }), to(moveTime, { position: end }), hold);
const moveByArrowAction = (from: Point, delta: Point, wait = 0.2, total = 0.65): Step => {
  // The long middle part takes 80% of `total`, in hundredths: 0.65 gives 0.52, and after 0.1 for
  // fading in 0.03 is left for fading out. `total` must therefore be above about 0.5.
  const middle = Math.round(80 * total) / 100;
  return sequence(
    set({ position: from, opacity: 0 }),
    wait,
    to(0.1, { position: plus(from, times(delta, 0.1)), opacity: 255 }),
    to(middle, { position: plus(from, times(delta, 0.8)) }),
    to(total - 0.1 - middle, { position: plus(from, delta), opacity: 0 }),
  );
};

/** How a guide's hand and its arrow move. */
export const LActionUtils = {
  repeatForeverAction: (node: Node, action: Step): Animation => animate(node, forever(action)),
  moveHandAction,
  moveByHandAction: (from: Point, delta: Point, moveTime?: number, hold?: number): Step =>
    moveHandAction(from, plus(from, delta), moveTime, hold),
  moveArrowAction: (from: Point, end: Point, wait?: number, total?: number): Step =>
    moveByArrowAction(from, minus(end, from), wait, total),
  moveByArrowAction,
};
