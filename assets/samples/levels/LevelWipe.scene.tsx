/*
 * Sets out a board with two crosses to be wiped away and, below it, the cloth as a board of its
 * own, for the level script to work on.
 */
import { Board, Text } from '#skin';
import { LevelWipe } from './parts/LevelWipe.ts';
import { Stage, Thing } from './parts/stage.tsx';

export default (
  <Stage title="来回擦，把叉都擦掉" on={<LevelWipe />}>
    <Board name="marks" y={100} width={640} height={560}>
      <Thing icon="cross" x={-160} y={130} />
      <Thing icon="cross" x={150} y={-110} />
    </Board>
    <Board name="cloth" kind="well" y={-320} width={180} height={130}>
      <Text look="sign" size={40} text="抹布" />
    </Board>
  </Stage>
);
