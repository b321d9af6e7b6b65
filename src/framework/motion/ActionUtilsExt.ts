/*
 * Adds timed effects to `ActionUtils`: scrolling numbers, typed text, blinking and shaking.
 * `linearTo` is the base of `labelScrollTo`: it computes the value from the total time in every
 * frame, not by adding steps, so uneven frames don't shift the end. Typing and `linearTo` stop all
 * of the node's animations when they finish, so nothing else should run on that node meanwhile.
 */
import { type Animation, animate, blink, Label, type Node, repeat, stopAnimations, to } from '#engine';
import { Log } from '../core/Log.ts';
import { LabelUtils } from '../nodes/LabelUtils.ts';
import { TimeUtils } from '../time/TimeUtils.ts';
import { StringUtils } from '../words/StringUtils.ts';
import { ActionUtils } from './ActionUtils.ts';

type Done = () => void;

const linearTo = (
  node: Node,
  sec: number,
  from: number,
  end: number,
  cb: (value: number, slope: number, intercept: number, isOver: boolean) => void,
): void => {
  const start = TimeUtils.getTotalTimeSec();
  const slope = (end - from) / sec;
  // The value is a straight line over total time: 0 to 100 in 4 seconds from second 10 has slope
  // 25 and intercept -250, so second 12 gives 50.
  const intercept = from - slope * start;
  ActionUtils.repeat(node, () => {
    const now = TimeUtils.getTotalTimeSec();
    if (now <= start + sec) return cb(slope * now + intercept, slope, intercept, false);
    // Stopping comes before the last call, so that an animation started in the callback survives.
    // That call gets `end` itself, without rounding errors.
    stopAnimations(node);
    cb(end, slope, intercept, true);
  });
};

export const ActionUtilsExt = {
  /** Every frame, until the node's actions are stopped. */
  tick: (node: Node, fn: Done): Animation => ActionUtils.repeat(node, fn),
  repeatScale: (node: Node, upSec = 0.5, upScale = 1.2, downSec = 0.5, downScale = 0.8): Animation =>
    ActionUtils.repeat(node, to(upSec, { scale: upScale }), to(downSec, { scale: downScale })),
  blink: (node: Node, sec: number, times: number, done?: Done): Animation =>
    animate(node, blink(sec, times), done ?? 0),
  scaleTo(node: Node, sec: number, done?: Done): void {
    node.scale = 0;
    animate(node, to(sec, { scale: 1 }, 'fade'), done ?? 0);
  },
  /** A number on a label that runs from one value to another. */
  labelScrollTo(labelNode: Node, sec: number, from: number, end: number, done?: Done): void {
    LabelUtils.setString(labelNode, from);
    linearTo(labelNode, sec, from, end, (value, _slope, _intercept, isOver) => {
      LabelUtils.setString(labelNode, value);
      if (isOver) done?.();
    });
  },
  linearTo,
  /** Like a typewriter. */
  speakWords(labelNode: Node, text: string, stepSec: number, done?: Done): void {
    const label = labelNode.getComponent(Label);
    if (!label) return Log.error('ActionUtils com == null');
    const letters = StringUtils.SplitStr(text);
    let shown = 0;
    label.text = '';
    stopAnimations(labelNode);
    const next = () => {
      label.text = letters.slice(0, ++shown).join('');
    };
    // Each letter comes after its wait, so the label stays empty for the first `stepSec`.
    animate(labelNode, repeat(letters.length, stepSec, next), () => {
      stopAnimations(labelNode);
      done?.();
    });
  },
  shakeNode(node: Node, angleA: number, angleB: number, totalSec: number, times: number, onEach?: Done, onDone?: Done) {
    // The time is shared by the turn to `angleA`, the swings and the turn home: 5 seconds with 3
    // swings make 1 second each.
    const turn = (angle: number) => to(totalSec / (times + 2), { angle });
    // The first turn already reaches `angleA`, so the swings begin with `angleB`; `onEach` follows
    // the swings only.
    const swings = Array.from({ length: times }, (_, i) => [turn(i % 2 ? angleA : angleB), onEach ?? 0]).flat();
    animate(node, turn(angleA), ...swings, turn(node.angle), onDone ?? 0);
  },
};
