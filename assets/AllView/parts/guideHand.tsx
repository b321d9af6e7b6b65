/*
 * Builds the guide's tapping hand in two variants, which share the same nodes and differ in the
 * script put inside. The hand's anchor is worked out from the fingertip, about 0.18 and 0.90, so a
 * position given to its node is where the finger touches.
 */
import { type Element, Sprite } from '#engine';
import { ComGuideClick, ComGuideClickExtendPos } from '#story/guide/widgets/ComGuideClick.ts';
import { fingertip } from './fingertip.ts';

/** Its node stands on the fingertip. */
export const Finger = ({ name }: { name: string }): Element => (
  <node name={name} anchor={[fingertip.x / fingertip.width, 1 - fingertip.y / fingertip.height]}>
    <Sprite frame="AllView/Guide/hand" />
  </node>
);

/**
 * The ring precedes the hand, so the hand is drawn over it.
 */
const Tapping = ({ name, children }: { name: string; children: Element }): Element => (
  <node name={name} active={false}>
    {children}
    <node name="guideCircle">
      <Sprite frame="AllView/Guide/ring" />
    </node>
    <Finger name="guidHandIcon" />
  </node>
);
/**
 * These must match the node names in `Tapping`, odd spelling included.
 */
const parts = { guidHandIcon: 'guidHandIcon', guideCircle: 'guideCircle' };

/** The hand of the guide's own popup. */
export const GuideHand = (): Element => (
  <Tapping name="guideHand">
    <ComGuideClick {...parts} handDownAngle={15} />
  </Tapping>
);
/** A screen's own hand, hidden until `playGuideAnimWithWorldPos`. */
export const GuideLayer = (): Element => (
  <Tapping name="guideLayer">
    <ComGuideClickExtendPos {...parts} />
  </Tapping>
);
