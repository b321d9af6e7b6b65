/*
 * Judges fingers that stay: one held for a time, or one on each of several nodes together. A press
 * starts a timer, and the check at its end decides, while a finger lifted before that breaks the
 * attempt. Each call keeps the touches it waits for in variables of its own, so bindings do not
 * share an attempt.
 */
import type { Node, Touch, TouchEvent } from '#engine';
import { isInBox, Log } from '#framework';
import { runtime } from '#host';
import type { Class } from '../mixin.ts';
import { type Binding, type GestureHost, type Heard, listen, loseAt, markWrong, playClick } from './touches.ts';

interface LongPressOptions extends Binding {
  /** Seconds. */
  dt?: number;
  /** Letting go too early loses the level. */
  showLose?: boolean;
  music_click?: boolean;
  startCallback?: Heard;
  winCallback?: Heard;
  /** The press came to nothing. */
  endCallback?: () => void;
}

interface Together {
  /** At least two. */
  elementArr: readonly Node[];
  stopPropagation?: boolean;
  showLose?: boolean;
  winCallback?: () => void;
}

interface PressOptions extends Together {
  /** Seconds from the first press to the look at all. */
  dt?: number;
  errorCallback?: (pressed: Touch[]) => void;
}

interface HoldOptions extends Together {
  /** Seconds from the first press to the last. */
  intervalDt?: number;
  /** Seconds for which all are held. */
  duration?: number;
  satrtCallBack?: () => void;
  /** Once for each node, when an attempt breaks. */
  errorCallback?: () => void;
}

/**
 * Uses where the finger is now, not where it went down, so one that has slid off no longer counts.
 */
const isOn = (node: Node, { current }: Touch): boolean => isInBox(current, node.worldBox);

/** Two of the hosts can tell a finger at rest from one that wanders. */
const mostMoves = (): number => (runtime('wx') || runtime('tt') ? 5 : 100000);

/** Fingers that stay: one for long, or several at once. */
export const Presses = <B extends Class<GestureHost>>(Base: B) =>
  class extends Base {
    longPressTarget(options: LongPressOptions = {}): void {
      const { elementNode: node = this.node, dt = 1.5, showLose = true, music_click = true, endCallback } = options;
      let waiting: TouchEvent | null = null;
      let moves = 0;
      const judge = () => {
        // Still set whenever the timer runs: `start` sets it, and `missed` takes the timer off as
        // it clears it.
        const event = waiting!;
        const { touch } = event;
        // Cleared before the verdict, so that the release after a full press neither clicks nor
        // loses nor ends it twice.
        waiting = null;
        const isValid = touch.isDown && !touch.isSpent && moves <= mostMoves() && isOn(node, touch);
        Log.pLog(isValid ? '有效的' : '无效的');
        if (isValid) options.winCallback?.(event);
        else endCallback?.();
      };
      listen(node, {
        stopPropagation: options.stopPropagation,
        isHeld: true,
        start: event => {
          [waiting, moves] = [event, 0];
          this.unschedule(judge);
          this.scheduleOnce(judge, dt);
          options.startCallback?.(event);
        },
        move: ({ touch: { delta } }) => {
          // Short steps pass as trembling: (2, 2) is about 2.8 long and free, (3, 2) about 3.6 and
          // counted.
          if (Math.hypot(delta.x, delta.y) >= 3.5) moves++;
        },
        judge: event => {
          if (waiting && music_click) playClick();
          // `waiting` is left set here, because `missed` needs it to take the timer off and call
          // `endCallback`.
          if (waiting && showLose) loseAt(this, event);
          return false;
        },
        missed: () => {
          if (!waiting) return;
          waiting = null;
          this.unschedule(judge);
          endCallback?.();
        },
      });
    }

    /** All nodes within a moment. */
    pressAtTheSameTime({ elementArr: nodes, stopPropagation, showLose, dt = 0.03, ...on }: PressOptions): void {
      let presses: Touch[] = [];
      const judge = () => {
        const pressed = presses.filter(touch => !touch.isSpent);
        presses = [];
        if (this.gameOver || !pressed.length) return;
        // With two nodes and one finger on the first, the second finds no touch and the attempt
        // fails.
        if (nodes.every(node => pressed.some(touch => isOn(node, touch)))) return on.winCallback?.();
        on.errorCallback?.(pressed);
        if (!showLose) return;
        // One mark for each finger, but a single loss.
        for (const { current } of pressed) markWrong(this, current);
        this.lose();
      };
      for (const node of nodes)
        listen(node, {
          stopPropagation,
          start: ({ touch }) => {
            if (this.gameOver || presses.length > nodes.length || !isOn(node, touch)) return;
            presses.push(touch);
            this.scheduleOnce(judge, dt);
          },
          judge: event => {
            if (presses.length && showLose) loseAt(this, event);
            return false;
          },
          missed: ({ touch }) => {
            // One lift calls the look off for all; the other fingers stay collected until a new
            // press schedules it again.
            this.unschedule(judge);
            presses = presses.filter(other => other !== touch);
          },
        });
    }

    /** All nodes within a moment, and held for a while. */
    pressAtTheSameTime_2(options: HoldOptions): void {
      const { elementArr: nodes, stopPropagation, intervalDt = 0.1, duration = 0.1 } = options;
      // Keyed by node, so a second finger on the same node adds nothing to the count.
      const held = new Map<Node, Touch>();
      const isComplete = () => held.size >= nodes.length;
      const win = () => isComplete() && ![...held.values()].some(touch => touch.isSpent) && options.winCallback?.();
      // With two nodes and only one held when `intervalDt` is over, this ends the attempt; when
      // all are held it does nothing.
      const tooLate = () => isComplete() || reset();
      const reset = () => {
        if (this.gameOver) return;
        this.unschedule(win);
        this.unschedule(tooLate);
        held.clear();
        for (const _ of nodes) options.errorCallback?.();
      };
      for (const node of nodes)
        listen(node, {
          stopPropagation,
          start: ({ touch }) => {
            if (this.gameOver || held.has(node) || !isOn(node, touch)) return;
            held.set(node, touch);
            if (isComplete()) {
              options.satrtCallBack?.();
              // Counts from the press that completes the set, so with the defaults a win comes 0.1
              // seconds after it.
              this.scheduleOnce(win, duration);
            }
            this.scheduleOnce(tooLate, intervalDt);
          },
          release: ({ touch }) => {
            // A finger whose attempt has already broken is no longer in `held`, so its release
            // does not report a second failure.
            if (this.gameOver || held.get(node) !== touch) return;
            if (options.showLose) markWrong(this, touch.current);
            reset();
          },
        });
    }
  };
