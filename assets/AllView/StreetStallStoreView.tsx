/*
 * Lays out the panel where a good is picked for the stall, as a list with four cards to a line.
 * The list and the notice for an empty bag both start hidden, so neither flashes up before it is
 * known which one applies.
 */
import type { Element } from '#engine';
import { Board, Icon, List, money, Panel, Text } from '#skin';
import { ComStreetStallStoreItem } from '#trade/stall/ComStreetStallStoreItem.ts';
import { StreetStallStoreView } from '#trade/stall/StreetStallStoreView.ts';

/**
 * Shared by the ground, the selection frame and `sprNode`, which have to cover each other exactly.
 */
const card = { width: 152, height: 212 };

/**
 * One card, centred at `x` in its line. The selection frame follows the ground but precedes icon
 * and texts, so it never covers them. The price is centred to the right of its icon.
 */
const item = (x: number): Element => (
  <node name="item" x={x}>
    <ComStreetStallStoreItem />
    <Board name="sprBg" {...card} />
    <Board name="sprSelect" kind="cardOn" {...card} />
    <node name="sprNode" {...card} />
    <Icon y={44} />
    <Text name="labAmount" look="sign" size={24} align="right" x={68} y={8} />
    <Text name="labName" look="small" y={-26} width={138} height={32} />
    <Board name="sprCostBg" kind="field" y={-68} width={134} height={44} />
    <Icon name="sprCostIcon" frame={money} side={40} x={-44} y={-68} />
    <Text name="labCost" look="number" size={25} x={20} y={-68} width={86} height={32} />
  </node>
);

/**
 * Cards are 152 wide and 162 apart, which leaves gaps of 10 and fills the line's 648 with 4 * 162.
 * The line is 222 high for cards of 212, so the gap between lines is 10 as well.
 */
export default (
  <Panel name="StreetStallStoreView" title="选择货物" width={710} height={920}>
    <StreetStallStoreView />
    <List y={-24} width={648} height={780} active={false} more>
      <node name="line" width={648} height={222}>
        {[-243, -81, 81, 243].map(item)}
      </node>
    </List>
    <node name="nodeEmpty" active={false}>
      <Icon name="sprEmpty" frame="Texture/Things/bag" side={170} y={80} />
      <Text look="head" y={-60} text="没有可以上架的货物" />
      <Text look="hint" size={26} y={-116} text="去交易所进货，再去别处翻翻看" />
    </node>
  </Panel>
);
