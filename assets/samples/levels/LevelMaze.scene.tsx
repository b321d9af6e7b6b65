/*
 * Builds a walled board with two inner walls that force an S-shaped way from the walker, top left,
 * to the house, bottom right.
 */
import { Graphics, Sprite } from '#engine';
import { Board, colors } from '#skin';
import { LevelMaze } from './parts/LevelMaze.ts';
import { Stage, Thing } from './parts/stage.tsx';

/**
 * Each row is x, y, width, height. The upper inner wall ends at x 120 and leaves a gap on the
 * right; the lower starts at -120 and leaves one on the left. The finds stand in these gaps.
 */
const walls = [
  [0, 370, 680, 24],
  [0, -370, 680, 24],
  [-328, 0, 24, 740],
  [328, 0, 24, 740],
  [-100, 125, 440, 24],
  [100, -125, 440, 24],
];

export default (
  <Stage title="从信画一条路，把它送到家" on={<LevelMaze />}>
    <Board width={680} height={760} />
    <node name="walls">
      {walls.map(([x, y, width, height]) => (
        <node x={x} y={y} width={width} height={height} color={colors.brown}>
          <Sprite frame="skin/pieces/white" />
        </node>
      ))}
    </node>
    <node name="gate" x={-220} y={250} width={160} height={160}>
      <Graphics />
    </node>
    <node name="finds">
      <Thing icon="gift" x={220} y={125} width={100} height={100} />
      <Thing icon="heart" x={-220} y={-125} width={100} height={100} />
    </node>
    <Thing name="house" icon="home" x={220} y={-250} />
    <Thing name="walker" icon="mail" x={-220} y={250} width={110} height={110} />
  </Stage>
);
