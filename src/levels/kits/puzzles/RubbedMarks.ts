/*
 * Moves a tool with the finger and counts, for each mark under it, how often the rubbing turns
 * from left to right or back. A mark that reaches the limit is hidden and flagged in its `data`,
 * and `rubCallback` is called once all are flagged. The counts and the last direction are shared
 * by the listeners of one binding and last for one stroke.
 */
import type { Node } from '#engine';
import { isCrossing, Log, plus } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import { type Binding, failIfTap, type Heard, listen } from '../../mixins/gestures/touches.ts';
import { vibrate } from '../../mixins/gestures/vibrate.ts';
import type { Class } from '../../mixins/mixin.ts';

interface RubOptions extends Binding {
  /** The marks; one that is gone has `data.isRubOver`. */
  crashNodeArr?: readonly Node[];
  /** The changes of direction over a mark, within one stroke. */
  maxMoveCount?: number;
  /** A tap loses the level. */
  showLose?: boolean;
  startCallback?: Heard;
  /** All are gone. */
  rubCallback?: Heard;
  endCallback?: Heard;
}

/** A tool that rubs several marks away. */
export const RubbedMarks = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    rubTargetCrash_1(options: RubOptions): void {
      const { elementNode: tool = this.node, crashNodeArr: marks, maxMoveCount = 10 } = options;
      if (!marks) return;
      const counts = new Map<Node, number>();
      let direction = 0;
      tool.data.isRubOver = false;
      tool.data.startPos = tool.position;
      listen(tool, {
        stopPropagation: options.stopPropagation,
        isHeld: true,
        start: options.startCallback,
        move: event => {
          if (this.gameOver || event.touches.length > 1) return;
          const { delta } = event.touch;
          tool.position = plus(tool.position, delta);
          // Small or purely vertical moves still carry the tool but count for nothing. The
          // direction starts at 0, so the first clear move counts too: with a limit of 3, right,
          // left, right over a mark is enough.
          if (Math.abs(delta.x) <= 1.5 || Math.sign(delta.x) === direction || tool.data.isRubOver) return;
          direction = Math.sign(delta.x);
          for (const mark of marks.filter(mark => isCrossing(mark.worldBox, tool.worldBox))) {
            counts.set(mark, (counts.get(mark) ?? 0) + 1);
            if (counts.get(mark) === maxMoveCount) Object.assign(mark, { active: false }).data.isRubOver = true;
          }
          // The flags outlast a stroke, so the marks may be rubbed away one by one with the finger
          // lifted in between.
          if (!marks.every(({ data }) => data.isRubOver)) return;
          Log.pLog('全部擦除');
          tool.data.isRubOver = true;
          vibrate();
          options.rubCallback?.(event);
        },
        release: event => {
          options.endCallback?.(event);
          // A mark that is only partly rubbed has to be started again with the next stroke.
          counts.clear();
          direction = 0;
        },
        judge: event => options.showLose && failIfTap(this, event),
      });
    }
  };
