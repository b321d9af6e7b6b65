/*
 * Stacks two boards of equal size: the upper holds the sun and the twin line, the lower takes the
 * ink. Both are spread from one size.
 */
import { Graphics } from '#engine';
import { CircleCollider, PolygonCollider } from '#engine/physics';
import { cornersOf } from '#framework';
import { Board, colors, Icon, Text } from '#skin';
import { LevelCopy } from './parts/LevelCopy.ts';
import { Stage } from './parts/stage.tsx';

/**
 * The collider corners start at (-300, -190), half of this size, so those two numbers must change
 * along with it.
 */
const size = { width: 600, height: 380 };

export default (
  <Stage title="在下面画线，让上面的线碰到太阳" on={<LevelCopy />}>
    <Board kind="well" y={200} {...size}>
      <node name="goal" x={200} y={90}>
        <Icon frame="Texture/Things/sun" side={100} />
        <CircleCollider radius={45} plain />
      </node>
      <node name="twin">
        <Graphics lineWidth={12} lineColor={colors.orange} />
      </node>
    </Board>
    <Board name="paper" y={-220} {...size}>
      <PolygonCollider points={cornersOf({ x: -300, y: -190, ...size })} plain />
      <Text look="hint" size={26} y={-140} text="线到了上面，会靠到最右边" />
      <node name="ink">
        <Graphics lineWidth={12} lineColor={colors.blue} />
      </node>
    </Board>
  </Stage>
);
