/*
 * Covers the screen with cloth except for an elliptical hole; the label stays outside the mask,
 * uncut.
 */
import { Mask } from '#engine';
import { ComAnimBlackHole } from '#story/plots/stage/curtains.ts';
import { cloth, front, wiring } from './parts/curtain.tsx';

export default (
  <node name="BlackHolePnl">
    <ComAnimBlackHole {...wiring} />
    <node name="blackHole">
      <Mask ellipse inverted />
      {cloth}
    </node>
    {front}
  </node>
);
