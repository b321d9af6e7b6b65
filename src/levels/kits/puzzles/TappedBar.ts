/*
 * Fills a progress bar in small ticks towards a target that each tap raises, and lets it sink
 * again once the target is reached. Two scheduled functions, `grow` and `sink`, take turns and
 * share `target` with the tap listener; a tap stops the sinking and starts the growing. The game
 * is won when the bar reaches `maxProgress`, provided that a `winCallBack` is given.
 */
import type { Node, ProgressBar } from '#engine';
import { Log } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import { listen } from '../../mixins/gestures/touches.ts';
import type { Class } from '../../mixins/mixin.ts';

interface BarOptions {
  elementNode?: Node;
  proBar?: ProgressBar | null;
  /** So many quick taps fill it. */
  winCount?: number;
  initProgress?: number;
  minProgress?: number;
  maxProgress?: number;
  /** Every "speed" seconds the bar grows, or sinks, by "count". */
  addProgressSpeed?: number;
  addProgressCount?: number;
  isSubProgress?: boolean;
  subProgressSpeed?: number;
  subProgressCount?: number;
  addMoveCallBack?: () => void;
  subMoveCallBack?: () => void;
  winCallBack?: () => void;
}

/** Ten tenths must make a whole. */
const rounded = (share: number): number => Math.round(share * 1e9) / 1e9;

/** A bar that grows with each tap and sinks when the player rests. */
export const TappedBar = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    clickProgressBar({ elementNode, proBar: bar, ...options }: BarOptions): void {
      if (!elementNode) return Log.warn('clickProgressBar——elementNode节点不存在');
      if (!bar) return Log.warn('clickProgressBar——proBar节点不存在');
      if (bar.progress == null) return Log.warn('clickProgressBar——proBar节点progress属性不存在');
      const { winCount = 5, initProgress = 0, minProgress = 0, maxProgress = 1, isSubProgress = true } = options;
      const { addProgressSpeed = 0.01, addProgressCount = 0.02 } = options;
      const { subProgressSpeed = 0.02, subProgressCount = 0.01 } = options;
      let target = (bar.progress = initProgress);
      let isWon = false;

      const grow = () => {
        // Three taps of 0.2 add up to 0.6000000000000001; without rounding, a bar at 0.6 would
        // take one step too many.
        if (bar.progress < rounded(target)) {
          bar.progress = rounded(bar.progress + addProgressCount);
          options.addMoveCallBack?.();
          if (bar.progress < maxProgress || !options.winCallBack) return;
          isWon = true;
          this.unschedule(grow);
          return options.winCallBack();
        }
        // A step may overshoot, so the bar is set back to the target: steps of 0.03 towards 0.2
        // reach 0.21 first.
        bar.progress = target;
        this.unschedule(grow);
        if (isSubProgress && target > minProgress) this.schedule(sink, subProgressSpeed);
      };
      const sink = () => {
        const isAbove = bar.progress > minProgress;
        // The target sinks along with the bar, so the next tap adds to what is left and not to the
        // old height. A step that lands below the minimum is corrected on the next tick, which
        // also ends the sinking.
        target = bar.progress = isAbove ? rounded(bar.progress - subProgressCount) : minProgress;
        if (isAbove) options.subMoveCallBack?.();
        else this.unschedule(sink);
      };
      listen(elementNode, {
        isHeld: true,
        judge: () => {
          if (this.gameOver || isWon) return;
          // The cap keeps further taps from pushing the target beyond a full bar.
          target = Math.min(maxProgress, target + maxProgress / winCount);
          this.unschedule(sink);
          this.schedule(grow, addProgressSpeed);
        },
      });
    }
  };
