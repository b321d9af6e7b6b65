/*
 * Adds listeners for common gestures: following the finger, snapping back, counted releases, long
 * presses and two nodes held as a pair. Counters and start positions live in the closure of each
 * call, so two calls never share them. The basic listeners come from `touchCore`, which reports a
 * missing node and adds nothing.
 */
import type { Node, TouchEvent } from '#engine';
import { qel } from '../core/qel.ts';
import { type MaybeNode, removeAllTouch, type TouchCallback, touchCore } from './touchCore.ts';

const { isThere, operations } = touchCore('Touch2DUtils');
const { beginTouch, endTouch, touchMove } = operations;

type PairCallback = (event1: TouchEvent | undefined, event2: TouchEvent | undefined) => void;

/** The newer twin of `TouchUtils`. */
export const Touch2DUtils = {
  ...operations,
  registerTouch(options: {
    node: MaybeNode;
    beginCallback?: TouchCallback;
    moveCallback?: TouchCallback;
    endCallback?: TouchCallback;
    cancelCallback?: TouchCallback;
  }): void {
    const { node, beginCallback, moveCallback, endCallback, cancelCallback } = options;
    if (!isThere(node, 'registerTouch')) return;
    // The node is its own receiver here, as in `bindTap`, which clears that receiver first;
    // binding a tap later therefore drops these listeners too.
    if (beginCallback) node.on('touch-start', beginCallback, node);
    if (moveCallback) node.on('touch-move', moveCallback, node);
    if (endCallback) node.on('touch-end', endCallback, node);
    if (cancelCallback) node.on('touch-cancel', cancelCallback, node);
  },
  followTouch(node: MaybeNode): void {
    touchMove(node, ({ touch }) => {
      // The node can't be missing here, since `touchMove` adds no listener without one.
      node!.worldPosition = touch.current;
    });
  },
  endTouchToOriginPos(node: MaybeNode): void {
    if (!isThere(node)) return;
    // Read once at the call, so each release leads back to this same place, wherever the press
    // began.
    const origin = node.worldPosition;
    endTouch(node, () => {
      node.worldPosition = origin;
    });
  },
  /** At the n-th release: that one alone, or every later one as well. */
  touchNTimeTrigger(node: MaybeNode, n = 1, cb?: TouchCallback, once = true): void {
    if (!isThere(node, 'touchNTimeTrigger')) return;
    const count = (event: TouchEvent) => {
      // With an `n` of 3 the releases leave 2, 1 and 0, so the third gets through; below 0 every
      // later one does too, unless `once` took the listener off.
      if (--n > 0) return;
      if (once) node.off('touch-end', count);
      cb?.(event);
    };
    endTouch(node, count);
  },
  longTouchTriggler(options: {
    node: Node;
    time: number;
    callback: () => void;
    beginCallback?: TouchCallback;
    moveCallback?: TouchCallback;
    endCallback?: TouchCallback;
  }): void {
    const { node, time, callback, beginCallback, moveCallback, endCallback } = options;
    beginTouch(node, event => {
      beginCallback?.(event);
      qel.TimeLemb.registerTimer(callback, node, time, 1);
    });
    if (moveCallback) touchMove(node, moveCallback);
    endTouch(node, event => {
      // Callback and node are the same pair that registered the timer, so both must stay unchanged
      // between press and release.
      qel.TimeLemb.unRegisterTimer(callback, node);
      endCallback?.(event);
    });
  },
  /** Two touches as one, one on each node; moves count while both are down. */
  doubleTouchTriggle(options: {
    node1: Node;
    node2: Node;
    beginCallback?: PairCallback;
    moveCallback?: PairCallback;
    endCallback?: PairCallback;
    cancelCallback?: PairCallback;
  }): void {
    const { node1, node2, beginCallback, moveCallback, endCallback, cancelCallback } = options;
    // The last event of each node, undefined until it has been touched. A release doesn't clear
    // it, so a later press of one node is told along with the other's old event.
    const latest: [TouchEvent?, TouchEvent?] = [];
    let down = 0;
    [node1, node2].forEach((node, index) => {
      const tell = (change: number, cb?: PairCallback) => (event: TouchEvent) => {
        // Only moves have a change of 0. Two presses bring `down` to 2 and let moves through; the
        // first release makes it 1 and silences them.
        if (!change && down !== 2) return;
        down += change;
        latest[index] = event;
        cb?.(latest[0], latest[1]);
      };
      node.on('touch-start', tell(1, beginCallback));
      node.on('touch-move', tell(0, moveCallback));
      node.on('touch-end', tell(-1, endCallback));
      node.on('touch-cancel', tell(-1, cancelCallback));
    });
  },
  removeAllTouch,
};
