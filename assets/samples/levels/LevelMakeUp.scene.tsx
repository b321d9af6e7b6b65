/*
 * Offers the two halves of 明 in boxes below a square of paper. The moon comes first, at x -120,
 * and the sun at 120, the reverse of their order in the character.
 */
import { Board, Btn, Text } from '#skin';
import { LevelMakeUp } from './parts/LevelMakeUp.ts';
import { Stage } from './parts/stage.tsx';

export default (
  <Stage title="在框里拼出“明”字" on={<LevelMakeUp />}>
    <Board name="paper" z={1} y={170} width={500} height={500} />
    <node name="boxLayer" y={-210}>
      {Object.entries({ moon: '月', sun: '日' }).map(([name, text], i) => (
        <Board x={i * 240 - 120} width={190} height={190}>
          <node name={name} width={170} height={200}>
            <Text size={180} text={text} />
          </node>
        </Board>
      ))}
    </node>
    <Btn name="btnSubmit" kind="sure" y={-400} text="拼好了" />
  </Stage>
);
