/*
 * Lays out the debugging panel: a row of tabs, a scrolling list with two entries to a row, and a
 * dark bar with two status texts.
 */
import { DebugView } from '#debug/panel/DebugView.ts';
import { Button, type Element, Layout } from '#engine';
import { Board, gap, List, Panel, Text, touchSize } from '#skin';

/**
 * One button of the list. Two of them, 292 wide and centred at -152 and 152, fill the row's 596
 * exactly, with 12 between them.
 */
const Entry = ({ name, x }: { name: string; x: number }): Element => (
  <Board name={name} x={x} width={292} height={104}>
    <Button />
    <Text name="lab" size={26} wrap y={3} width={250} height={76} />
  </Board>
);

/**
 * `sprSelect` has the tab's own size, so when shown it covers the unselected card; the label comes
 * after it to stay readable.
 */
export default (
  <Panel name="DebugView" title="调试" height={820}>
    <DebugView />
    <node name="contentTitle" y={290}>
      <Layout spacingX={gap.small} />
      <Board name="btn" kind="cardOff" width={112} height={touchSize}>
        <Button />
        <Board name="sprSelect" kind="cardOn" width={112} height={touchSize} />
        <Text name="lab" y={3} />
      </Board>
    </node>
    <List y={-26} width={596} height={500}>
      <node width={596} height={104}>
        <Entry name="btn1" x={-152} />
        <Entry name="btn2" x={152} />
      </node>
    </List>
    <Board kind="dark" y={-322} width={596} height={56}>
      <Text look="light" x={-190} text="审核：" />
      <Text name="ElderInLog" look="light" x={-116} text="在审" />
      <Text look="light" x={110} text="策略：" />
      <Text name="TorvaShieldLog" look="light" x={184} text="保守" />
    </Board>
  </Panel>
);
