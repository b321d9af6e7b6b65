/*
 * Shows an empty shelf, with one locked and one unlocked thing kept inactive beside it.
 */
import { Board } from '#skin';
import { LevelOddOne } from './parts/LevelOddOne.ts';
import { Stage, Thing } from './parts/stage.tsx';

export default (
  <Stage title="找出那把打开的锁" on={<LevelOddOne />}>
    <Board name="shelf" width={670} height={800} />
    <Thing name="usual" icon="locked" active={false} />
    <Thing name="odd" icon="unlocked" active={false} />
  </Stage>
);
