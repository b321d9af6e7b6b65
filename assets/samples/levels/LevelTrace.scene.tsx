/*
 * Places five hearts to be passed in one stroke, with an ink node for the line.
 */
import { Graphics } from '#engine';
import { Board, colors } from '#skin';
import { LevelTrace } from './parts/LevelTrace.ts';
import { Stage, Thing } from './parts/stage.tsx';

/**
 * Joined in this order, the points form an M.
 */
const dots = [
  [-220, -160],
  [-220, 160],
  [0, -40],
  [220, 160],
  [220, -160],
];

export default (
  <Stage title="一笔经过所有的心" on={<LevelTrace />}>
    <Board width={660} height={660} />
    <node name="ink">
      <Graphics lineWidth={16} lineColor={colors.blue} />
    </node>
    <node name="dots">
      {dots.map(([x, y]) => (
        <Thing icon="heart" x={x} y={y} width={90} height={90} />
      ))}
    </node>
  </Stage>
);
