/*
 * Lays red strokes over a plain set of the same size. They are active but fully transparent, and
 * the frame matches the board's 490 square, so both sets line up.
 */
import { Board, Btn, colors, Page } from '#skin';
import { LevelStrokes } from './parts/LevelStrokes.ts';
import { Stage } from './parts/stage.tsx';
import { Found, Strokes } from './parts/words.tsx';

export default (
  <Stage title="点笔画，拆出十、口、王、工" on={<LevelStrokes />}>
    <Page y={-20} width={690} height={900}>
      <Board y={155} width={490} height={490}>
        <Strokes side={180} />
        <node name="frame" width={490} height={490}>
          <Strokes name="stroke" side={180} color={colors.red} opacity={0} />
        </node>
      </Board>
      <Found y={-190} />
      <Btn name="replay_bt" kind="quiet" x={-155} y={-335} text="重选" />
      <Btn name="ok_bt" kind="sure" x={155} y={-335} text="确定" />
    </Page>
  </Stage>
);
