/*
 * Lets the player write one stroke over a character and looks for a hidden answer that it follows.
 * Moves only collect and draw points; the button judges them. A match uses up its answer, fills
 * the next box and fades the found character in, and a miss wipes the stroke and loses. `reset`
 * brings stroke, finger and labels back to the start, and it runs before each new stroke as well
 * as after a judgement.
 */
import { animate, Label, type Node, type Point, stopAnimations, type Touch, to } from '#engine';
import { isInBox, Log, PointUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import { listen } from '../../mixins/gestures/touches.ts';
import type { Class } from '../../mixins/mixin.ts';
import { Pens } from './Pens.ts';
import { defaultFit, type Fit, follows, placeTrace } from './rules.ts';

interface OneStrokeOptions {
  /** The character in which the answers hide. */
  zi_content: string;
  /** The answers, between commas, and their traces. */
  child: string;
  points: readonly (readonly Point[])[];
  /** The traces are laid into its space. */
  content: Node;
  /** Where the player may write. */
  frame: Node;
  graphicsNode: Node;
  /** They show the character, and for a moment what was found in it. */
  contentLab: Label;
  rightLab: Label;
  /** Each has a label, for one answer. */
  boxs: readonly Node[];
  button: Node;
  errorValueData?: Partial<Fit>;
}

/**
 * Checked in this order, and only the first one missing is reported. An empty string counts as
 * missing, an empty list doesn't.
 */
const needed = [
  'zi_content',
  'child',
  'points',
  'content',
  'frame',
  'graphicsNode',
  'contentLab',
  'rightLab',
  'boxs',
  'button',
] as const;
const answersToWin = 4;

/** Characters that are found inside another by writing each in one stroke. */
export const OneStroke = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Pens(Base) {
    oneStroke(options: OneStrokeOptions): void {
      const missing =
        needed.find(name => !options[name]) ??
        (['contentLab', 'rightLab'] as const).filter(name => options[name].text == null).map(name => `${name}.text`)[0];
      if (missing) return Log.warn(`${missing}不存在`);

      const { content, frame, graphicsNode, contentLab, rightLab, button } = options;
      const fit = { ...defaultFit, ...options.errorValueData };
      // Answers and traces are matched by index, so `points` has to follow the order of `child`.
      const open = options.child
        .split(',')
        .map((text, i) => ({ text, trace: placeTrace(options.points[i] ?? [], fit) }));
      const boxes = options.boxs.map(box => box.getComponentInChildren(Label)!);
      const isOnPaper = ({ current }: Touch) => !this.gameOver && isInBox(current, frame.worldBox);
      // `isJudging` is true while a found answer is being shown.
      let [found, isJudging] = [0, false];
      let stroke: Point[] = [];
      let finger: Touch | null = null;

      const reset = () => {
        // Lowering the flag here lets a new stroke cut the show short.
        [stroke, finger, isJudging] = [[], null, false];
        this.clearLine(graphicsNode);
        // the end of a fade would wipe a stroke that was begun meanwhile
        for (const { node } of [contentLab, rightLab]) stopAnimations(node);
        contentLab.node.opacity = graphicsNode.opacity = 255;
        rightLab.node.opacity = 0;
      };
      const accept = (text: string) => {
        Log.pLog('成功匹配----', text);
        isJudging = true;
        rightLab.text = text;
        // Boxes fill in the order of finding, not in that of `child`; once they run out, an answer
        // still counts.
        const box = boxes[found++];
        if (box) Object.assign(box, { text }).node.active = true;
        graphicsNode.opacity = 0;
        animate(contentLab.node, to(0.5, { opacity: 0 }));
        // `reset` hangs on this fade, and it also gives the character and the pen their opacity
        // back.
        animate(rightLab.node, to(0.5, { opacity: 255 }), 1, reset);
        if (found < answersToWin) return;
        Log.pLog('游戏成功');
        this.winOverEvent(1.5, button);
      };
      const judge = () => {
        // Up to 3 points are wiped without a loss; 4 are judged.
        if (stroke.length <= 3) return reset();
        // The stroke outlives its match until the fade ends, so a second press would judge it
        // again, against the remaining answers.
        if (isJudging) return;
        // Stroke points belong to the level's node, the traces to `content`, so they meet by way
        // of the world.
        const written = stroke.map(point => content.toLocal(this.node.toWorld(point)));
        // An answer may be written from either end; the direction drawn is tried on all open
        // answers first.
        for (const way of [written, written.toReversed()]) {
          const index = open.findIndex(({ trace }) => trace.length && follows(way, trace, fit.errorValue));
          // Taken out of the open ones, so the same entry can't be found twice.
          if (index >= 0) return accept(open.splice(index, 1)[0].text);
        }
        Log.pLog('匹配失败}');
        reset();
        this.loseOver(undefined, button);
      };

      contentLab.text = options.zi_content;
      for (const { node } of boxes) node.active = false;
      reset();
      this.clickCallBack({ elementNode: button, isCanMoveClick: true, endCallback: judge });
      listen(this.node, {
        start: ({ touch }) => {
          // A second finger is ignored while the first is down.
          if (finger?.isDown || !isOnPaper(touch)) return;
          reset();
          [finger, stroke] = [touch, [this.node.toLocal(touch.current)]];
        },
        move: ({ touch }) => {
          if (touch !== finger || !isOnPaper(touch)) return;
          const [prePointPos, currentPointPos] = [stroke.at(-1)!, this.node.toLocal(touch.current)];
          const step = PointUtils.getDisatance(prePointPos, currentPointPos);
          // Steps up to 10 are tremble. After a jump of 50 or more the last point stays, so the
          // stroke goes on only once the finger is back within 50 of it.
          if (step <= 10 || step >= 50) return;
          stroke.push(currentPointPos);
          this.drawLine({ graphicsNode, prePointPos, currentPointPos, lineWidth: 20 });
        },
        // A tap leaves a single point and is wiped at once; longer strokes wait for the button.
        release: ({ touch }) => touch === finger && stroke.length <= 1 && reset(),
      });
    }
  };
