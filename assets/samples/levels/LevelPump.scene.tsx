/*
 * Shows an empty charge bar above one large button to be tapped again and again.
 */
import { Bar, Board, IconBtn } from '#skin';
import { LevelPump } from './parts/LevelPump.ts';
import { Stage } from './parts/stage.tsx';

export default (
  <Stage title="连着点，把电充满" on={<LevelPump />}>
    <Board width={640} height={600} />
    <Bar y={180} width={520} progress={0} />
    <IconBtn name="pump" frame="Texture/Things/energy" y={-60} side={240} />
  </Stage>
);
