/*
 * Supplies the parts of the full-screen curtains: a dark cloth, and a front with a label and an
 * input blocker.
 */
import { BlockInput, type Element, Sprite } from '#engine';
import { colors, Snow, Text } from '#skin';
import { ComAnimBlackFadeInOut } from '#story/plots/stage/curtains.ts';

/** Covers the widest and the tallest phone. */
export const everywhere = { width: 1002, height: 1834 };

/**
 * The values are names of nodes in the front below, so rename both together.
 */
export const wiring = { bockInputNode: 'blockInput', labTextNode: 'labBlack' };
export const cloth = (
  <node name="sprBg" {...everywhere} color={colors.night}>
    <Sprite frame="skin/pieces/white" />
  </node>
);
export const front = (
  <>
    <Text name="labBlack" look="light" color={colors.lamp} size={42} lineHeight={80} y={-220} />
    <node name="blockInput" {...everywhere}>
      <BlockInput />
    </node>
  </>
);

/**
 * Children and snow lie between cloth and front, so the label stays readable.
 */
export const BlackPage = ({ children }: { children?: Element }): Element => (
  <node name="BlackPagePnl" active={false}>
    <ComAnimBlackFadeInOut {...wiring} />
    {cloth}
    {children}
    <Snow y={930} />
    {front}
  </node>
);
