/*
 * Builds a stack for the physics: a fixed pillar, two loose bricks, a gift on top and a wide floor
 * far below. The countdown and the input blocker are inactive at first.
 */
import { BlockInput, Sprite } from '#engine';
import { Body, BoxCollider, PolygonCollider } from '#engine/physics';
import { cornersOf } from '#framework';
import { Board, colors, Icon, Text } from '#skin';
import { LevelBricks } from './parts/LevelBricks.ts';
import { Stage } from './parts/stage.tsx';

/**
 * The board and its collider both use this size. The collider's corner at (-130, -45) is half of
 * it, which centres the shape on the brick.
 */
const brick = { width: 260, height: 90 };

/**
 * The heights fit without gaps. The pillar's top is at -550 + 400 = -150, the bricks fill -150 to
 * -60 and -60 to 30, and the gift's box of 110 around 85 starts at 30. Changing one height means
 * moving everything above it. The scale of 0.25 on the seconds undoes their parent's 4, so the
 * text keeps its size of 80.
 */
export default (
  <Stage title="推掉砖块，别让礼物掉下去" on={<LevelBricks />}>
    <Text look="sign" size={40} x={-30} y={380} text="还剩砖块" />
    <Text name="labLeft" look="sign" size={48} x={85} y={380} text="2" />
    <node y={-550} width={200} height={800} color={colors.brown}>
      <Sprite frame="skin/pieces/white" />
      <Body type="static" />
      <BoxCollider />
    </node>
    <node name="bricks">
      {[-105, -15].map(y => (
        <Board kind="cardOn" y={y} {...brick}>
          <Text size={34} text="← 推 →" />
          <Body />
          <PolygonCollider points={cornersOf({ x: -130, y: -45, ...brick })} />
        </Board>
      ))}
    </node>
    <node name="icon" y={85}>
      <Icon frame="Texture/Things/gift" side={124} />
      <Body fixedRotation />
      <BoxCollider size={{ width: 104, height: 110 }} />
    </node>
    <node name="bottom" y={-640}>
      <Body type="static" />
      <BoxCollider size={{ width: 9000, height: 80 }} />
    </node>
    <node name="time_Node" y={230} scale={4} active={false}>
      <Sprite />
      <Text name="labSeconds" size={80} scale={0.25} text="3" />
    </node>
    <node name="blockInput" width={1002} height={1100} active={false}>
      <BlockInput />
    </node>
  </Stage>
);
