/*
 * Fences a meadow with four walls and places two sheep to be roped and two boars to be left out.
 * Animals share one build, and only the kind and position tell them apart. The drawing node and
 * rope_layer start empty.
 */
import { type Element, Graphics, type NodeProps } from '#engine';
import { Body, BoxCollider, CircleCollider } from '#engine/physics';
import { WriteLevel_Utils_Contact } from '#levels/mixins/physics/WriteLevel_Utils_Contact.ts';
import { Board } from '#skin';
import { Critter, Outline } from './parts/critters.tsx';
import { LevelRope } from './parts/LevelRope.ts';
import { Stage, Thing } from './parts/stage.tsx';

/**
 * The body starts static, so fixedRotation and linearDamping matter only once its type is changed.
 */
const Animal = ({ kind, ...node }: NodeProps & { kind: string }): Element => (
  <node {...node}>
    <Body type="static" fixedRotation linearDamping={1} />
    <CircleCollider radius={38} />
    <Outline width={80} />
    <WriteLevel_Utils_Contact />
    <Critter kind={kind} animation="idle" />
  </node>
);
/**
 * Size is given on the node, and the collider gets none of its own.
 */
const Wall = (node: NodeProps): Element => (
  <node name="wall" {...node}>
    <Body type="static" />
    <BoxCollider />
  </node>
);

/**
 * Go by the contents of the layers, not their names: enemy_layer holds the sheep and barrier_layer
 * the boars. The upper and lower walls have their inner faces at y 440 and -440, right on the
 * board's edges.
 */
export default (
  <Stage title="画根绳兜住羊，别兜住野猪" on={<LevelRope />}>
    <node name="bg" />
    <Board name="bg_2" width={710} height={880} color={0xdcf0c0} />
    <node name="wall_layer">
      <Wall x={-375} width={60} height={960} />
      <Wall x={375} width={60} height={960} />
      <Wall y={-470} width={800} height={60} />
      <Wall y={470} width={800} height={60} />
    </node>
    <node name="farmer" x={-290} y={220}>
      <Critter kind="farmer" animation="idle" scale={0.45} y={-40} />
    </node>
    <node name="role" x={290} y={220}>
      <Critter kind="herder" animation="idle" scale={[-0.45, 0.45]} y={-40} />
    </node>
    <node name="ctx">
      <Graphics lineColor={0xa8703c} />
    </node>
    <node name="rope_layer" />
    <node name="enemy_layer">
      <Animal kind="sheep" x={-90} y={40} />
      <Animal kind="sheep" x={90} y={0} />
    </node>
    <node name="barrier_layer">
      <Animal kind="boar" x={-150} y={-280} />
      <Animal kind="boar" x={170} y={-300} />
    </node>
    <node name="explode_layer">
      <Critter name="explode" kind="boom" animation="boom" active={false} />
    </node>
    <Thing name="alertBox" icon="warning" y={360} active={false} />
  </Stage>
);
