/*
 * Runs step lists on any object: `stepsOf` turns each pair of seconds and properties into a tween
 * and passes waits and callbacks through. `getActionToList` only builds a step for its caller to
 * run, while the others start at once on their target. The red dot's shake and the rolling amount
 * go on until stopped, so both first stop what already runs on their node.
 */
import { type Animation, animate, forever, type Node, repeat, type Step, sequence, stopAnimations, to } from '#engine';
import { Log } from '../core/Log.ts';
import { GBigNum } from '../money/GBigNum.ts';
import { LabelUtils } from '../nodes/LabelUtils.ts';

/** A pair changes properties over so many seconds. */
type Step2D = number | (() => void) | [seconds: number, props: Parameters<typeof to>[1]];

const stepsOf = (steps: Step2D[]): Step[] => steps.map(step => (Array.isArray(step) ? to(...step) : step));
const stopAllActions = (target: object): void => stopAnimations(target);

const shake = (node: Node, sec: number, angle: number): Animation =>
  animate(node, forever(to(sec, { angle: -angle }, 'smooth'), to(sec, { angle }, 'smooth')));

/** The newer twin of `ActionUtils`: pairs are steps too, and any object can be moved. */
export const Action2DUtils = {
  stopAllActions,
  getActionToList: (_target: object, ...steps: Step2D[]): Step => sequence(...stepsOf(steps)),
  sequenceTo: (target: object, ...steps: Step2D[]): Animation => animate(target, ...stepsOf(steps)),
  repeatForever: (target: object, ...steps: Step2D[]): Animation => animate(target, forever(...stepsOf(steps))),
  fadeIn(node: Node, sec = 1): void {
    node.opacity = 0;
    animate(node, to(sec, { opacity: 255 }));
  },
  scaleTo(node: Node, sec = 1, scale = 1): void {
    node.scale = 0;
    animate(node, to(sec, { scale }));
  },
  delayCall: (target: object, sec: number, fn: () => void): Animation => animate(target, sec, fn),
  shake,
  /** How a red dot calls for attention. */
  shakeOutSideRedpoint(node: Node): void {
    stopAllActions(node);
    shake(node, 0.4, 10);
  },
  // The number of steps is rounded, so 1 second in steps of 0.3 gives 3. `onStep` comes before
  // each wait, `onDone` after the last.
  repeatByTime: (
    target: object,
    totalSec: number,
    stepSec: number,
    onStep?: () => void,
    onDone?: () => void,
  ): Animation => animate(target, repeat(Math.round(totalSec / stepSec), onStep ?? 0, stepSec), onDone ?? 0),
  /** An amount on a label that runs to another, fast at first. `rate`: the share of the rest that each step covers. */
  runLabForGBNum(labelNode: Node, from: GBigNum, end: GBigNum, rate: number, interval = 0.1, done?: () => void): void {
    // While rolling, the power can have a fraction, which moves into the number: 2 with power 3.5
    // is shown as about 6.32 with power 3.
    const show = (num: number, pow: number) =>
      LabelUtils.setString(labelNode, new GBigNum(num * 10 ** (pow % 1), Math.trunc(pow)).formatString());
    const { num, pow } = end.getMathPowNumber();
    if (rate > 1) {
      Log.error('ActionUtils 靠近速度需要 在(0,1) 内');
      return show(num, pow);
    }
    const now = from.getMathPowNumber();
    const step = () => {
      const [restNum, restPow] = [num - now.num, pow - now.pow];
      // Each step leaves a share of `1 - rate` and so only comes near: at 0.25 a distance of 4
      // becomes 3, then 2.25. Below this limit the exact end is written.
      if (Math.abs(restNum) < 1e-6 && Math.abs(restPow) < 1e-6) {
        show(num, pow);
        stopAllActions(labelNode);
        done?.();
        return;
      }
      now.num += restNum * rate;
      now.pow += restPow * rate;
      show(now.num, now.pow);
    };
    stopAllActions(labelNode);
    animate(labelNode, forever(step, interval));
  },
};
