import { design, Mask, Sprite } from '#engine';
import { GuideView } from '#story/guide/GuideView.ts';
import { ComGuideArrow } from '#story/guide/widgets/ComGuideArrow.ts';
import { ComGuideMove } from '#story/guide/widgets/ComGuideMove.ts';
import { Finger, GuideHand } from './parts/guideHand.tsx';

/** Names and prices hang under what they belong to, so the hole lies this far below its target. */
const sunk = 38;

export default (
  <node name="GuideView" {...design}>
    <GuideView />
    <node name="guideMask" active={false}>
      <node name="guideHole" y={-sunk}>
        <Mask inverted ellipse />
        {/* reaches every corner from a hole in the opposite one */}
        <node name="sprTouchBlack" width={2400} height={4000} opacity={215}>
          <Sprite frame="skin/pieces/shade" />
        </node>
      </node>
      {/* as wide as the ring in its picture, which hides the hole's ragged edge */}
      <node name="guideRim" y={-sunk} width={240}>
        <node>
          <Sprite frame="AllView/Guide/rim" />
        </node>
      </node>
    </node>
    <node name="guideMove" active={false}>
      <ComGuideMove guidHandIcon="sprFinger" handNode="guideHand" maskNode="guideMask" />
      <Finger name="sprFinger" />
    </node>
    <GuideHand />
    <node name="guideArrow" active={false}>
      <ComGuideArrow guideArrow="sprArrow" />
      <node name="sprArrow">
        <Sprite frame="AllView/Guide/arrow" />
      </node>
    </node>
  </node>
);
