/*
 * Builds a ring to throw. Its shadow and both halves hang under `nodeLook`, so they can be moved
 * as one, and the shadow comes first to lie beneath.
 */
import { TCVCircle } from '#activities/ringToss/throw/TCVCircle.ts';
import { Outline, Piece, RingHalf } from '../parts/pieces.tsx';

export default (
  <node name="TCVCircle">
    <TCVCircle />
    <Outline x={30} y={16} />
    <node name="nodeLook">
      <Piece name="sprShadow" frame="shadow" x={4} y={-12} />
      <node name="nodeHoop">
        <RingHalf name="sprCircle1" side="Far" />
        <RingHalf name="sprCircle2" side="Near" />
      </node>
    </node>
  </node>
);
