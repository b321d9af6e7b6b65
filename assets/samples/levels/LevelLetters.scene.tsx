/*
 * Lays out four answer fields over eight letter cards, all with empty labels.
 */
import { Board, Btn, Text } from '#skin';
import { LevelLetters } from './parts/LevelLetters.ts';
import { Stage } from './parts/stage.tsx';

/**
 * Centres are 160 apart and boards 140 wide, which leaves gaps of 20. The y is relative to the
 * parent layer.
 */
const row = (kind: 'field' | 'card', y: number) =>
  [-240, -80, 80, 240].map(x => (
    <Board kind={kind} x={x} y={y} width={140} height={140}>
      <Text name="Label" size={76} />
    </Board>
  ));

export default (
  <Stage title="点出这个成语" on={<LevelLetters />}>
    <Text look="sign" size={34} y={350} text="在别人最冷的时候，带去温暖" />
    <node name="answerLayer" y={210}>
      {row('field', 0)}
    </node>
    <node name="keys">{[-40, -200].map(y => row('card', y))}</node>
    <Btn name="btnErase" kind="quiet" y={-380} text="删一个字" />
  </Stage>
);
