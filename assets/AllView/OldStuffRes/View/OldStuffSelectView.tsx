/*
 * Lays out a choice of three antiques as columns 240 apart. The sold sign and the buy button of a
 * column share the height -122.
 */
import { Badge, BuyBtn, colors, Text } from '#skin';
import { OldStuffSelectView } from '#trade/antiques/OldStuffSelectView.ts';

/**
 * Most names count from 0, but btnSelectStuff from 1: the left column holds stuffPos0 and
 * btnSelectStuff1.
 */
export default (
  <node name="OldStuffSelectView">
    <OldStuffSelectView />
    {[-240, 0, 240].map((x, i) => (
      <node x={x} y={-258}>
        <node name={`stuffPos${i}`} />
        <Text name={`sprSold${i}`} look="sign" color={colors.lamp} y={-122} text="已售出" />
        <node name={`btnSelectStuff${i + 1}`} y={80} width={230} height={290} />
        <BuyBtn name={`stuffBtn${i}`} label="Label" size="M" y={-122} width={204} />
      </node>
    ))}
    <Badge text="鉴宝" x={-190} y={-486} width={110} />
    <Text look="sign" color={colors.lamp} x={62} y={-484} text="选择其中一个古董去鉴定" size={30} />
  </node>
);
