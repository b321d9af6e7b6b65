/*
 * Sets a ball at the top left, a bag at the bottom right and an ink node between them for drawn
 * ramps. The ball's body starts static, so gravity does not move it until its type changes.
 */
import { Graphics } from '#engine';
import { Body, BoxCollider, CircleCollider } from '#engine/physics';
import { Board, Btn, colors, Icon } from '#skin';
import { LevelRamps } from './parts/LevelRamps.ts';
import { Stage } from './parts/stage.tsx';

/**
 * The floor has no picture; its top lies at y -360.
 */
export default (
  <Stage title="画几条坡，让太阳滚进袋子" on={<LevelRamps />}>
    <Board y={20} width={700} height={780} />
    <node name="ink">
      <Graphics lineWidth={14} lineColor={colors.blue} />
      <Body type="static" />
    </node>
    <node name="basket" x={210} y={-290}>
      <Icon frame="Texture/Things/bag" side={150} />
      <Body type="static" />
      <BoxCollider size={{ width: 150, height: 130 }} />
    </node>
    <node y={-400}>
      <Body type="static" />
      <BoxCollider size={{ width: 9000, height: 80 }} />
    </node>
    <node name="ball" x={-220} y={320}>
      <Icon frame="Texture/Things/sun" side={90} />
      <Body type="static" />
      <CircleCollider radius={40} />
    </node>
    <Btn name="btnDrop" y={-440} text="放手" />
  </Stage>
);
