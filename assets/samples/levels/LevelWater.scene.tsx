/*
 * Builds an open cup from solid boards, with two empty nodes and a cloud above it, and a camera
 * whose subject is that whole layer. A board beside the cup holds the sprite and controller for
 * the camera's view. The water node starts inactive.
 */
import { Camera, type Element, type NodeProps, Sprite } from '#engine';
import { Body, BoxCollider, CircleCollider } from '#engine/physics';
import { WriteLevel_WavelightController } from '#levels/kits/water/WriteLevel_WavelightController.ts';
import { Board, Text } from '#skin';
import { LevelWater } from './parts/LevelWater.ts';
import { Stage } from './parts/stage.tsx';

/**
 * The body is static, so walls and floor stay put when water lands on them.
 */
const Side = (node: NodeProps): Element => (
  <Board {...node}>
    <Body type="static" />
    <BoxCollider />
  </Board>
);

/**
 * The floor spans x from -322 to 22, exactly the outer edges of the two side walls, so the corners
 * have no gap.
 */
export default (
  <Stage title="看水滴落进杯子" on={<LevelWater />}>
    <node name="water_layer">
      <Side x={-300} y={-150} width={44} height={340} />
      <Side x={0} y={-150} width={44} height={340} />
      <Side x={-150} y={-310} width={344} height={44} />
      <node name="ball0" x={-210} y={200} />
      <node name="ball1" x={-115} y={200} />
      <node name="cloud" x={-150} y={260} width={120} height={120} scale={2}>
        <Sprite />
      </node>
    </node>
    <node name="water_init_pos" />
    <node name="prefab_water" width={44} height={44} active={false}>
      <Sprite />
      <Body />
      <CircleCollider radius={19} friction={0} />
    </node>
    <node name="waterCamera">
      <Camera subject="water_layer" />
    </node>
    <Board kind="dark" x={200} y={-100} width={280} height={460}>
      <Text look="light" y={196} text="摄像机" />
      <node name="water_camera_show_layer" x={66} y={-24} scale={0.45}>
        <Sprite />
        <WriteLevel_WavelightController />
      </node>
    </Board>
  </Stage>
);
