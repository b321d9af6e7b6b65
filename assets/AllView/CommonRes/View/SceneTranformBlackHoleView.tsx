/*
 * Covers the scene with a dark fill that has an elliptical hole. The mask is inverted, so the fill
 * shows outside the ellipse, and `BlockInput` stops touches from reaching what lies below.
 */
import { BlockInput, design, Graphics, Mask } from '#engine';
import { SceneTranformBlackHoleView } from '#framework';

export default (
  <node name="SceneTranformBlackHoleView" {...design}>
    <SceneTranformBlackHoleView />
    <BlockInput />
    <node name="pnlMain">
      <node name="hole">
        <Mask ellipse inverted />
        <node name="sprHole">
          <Graphics fillColor={0x16223a} />
        </node>
      </node>
    </node>
  </node>
);
