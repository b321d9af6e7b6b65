/*
 * Lays out the panel that puts one good up for sale: the good on a tray, then the stock and the
 * suggested price in two rows, and the button that confirms.
 */
import { Sprite } from '#engine';
import { Board, Btn, Icon, money, Panel, Shine, Text } from '#skin';
import { StreetStallListingView } from '#trade/stall/StreetStallListingView.ts';

/**
 * Figures are aligned to the right so that they grow towards their captions. The price ends at x
 * 152, 8 before the 52 wide icon centred at 186 begins; the stock has no icon and runs to 204, as
 * far from the edge as the caption on the left.
 */
export default (
  <Panel name="StreetStallListingView" title="上架货物" width={580} height={660}>
    <StreetStallListingView />
    <node y={140}>
      <Shine width={340} />
      <node>
        <Sprite frame="AllView/StreetStallRes/Stall/tray" />
      </node>
      <node y={26} scale={1.25}>
        <Icon />
      </node>
      <Text name="labName" look="carved" size={30} y={-62} width={200} height={40} />
    </node>
    <Board kind="field" y={-6} width={460} height={68}>
      <Text align="left" x={-204} text="库存：" />
      <Text name="labAmount" look="number" align="right" x={204} />
    </Board>
    <Board kind="field" y={-86} width={460} height={68}>
      <Text align="left" x={-204} text="指导价格：" />
      <Icon name="sprCostIcon" frame={money} side={52} x={186} />
      <Text name="labCost" look="number" align="right" x={152} />
    </Board>
    <Btn name="btnListing" kind="sure" y={-212} text="上货" />
  </Panel>
);
