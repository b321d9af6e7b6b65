/*
 * Lays out the dialog that asks for an item to start a machine. The shine shares the cell's centre
 * at y 130 and comes before it, so it glows from behind.
 */
import { UnlockGridPnl } from '#hall/screens/UnlockGridPnl.ts';
import { Btn, CloseBtn, ItemCell, Panel, Shine, Text } from '#skin';

export default (
  <Panel name="UnlockGridPnl" title="启动机器" closes={false} width={600} height={620}>
    <UnlockGridPnl />
    <Shine y={130} width={300} />
    <ItemCell y={130} side={162} amount="1" />
    <Text name="labDesc" wrap y={-12} lineHeight={40} width={500} height={90} />
    <Text name="labDescTips" look="hint" y={-92} width={500} height={36} />
    <Btn name="btnSure" kind="sure" y={-194} text="提交" />
    <CloseBtn name="btnClosePnl" x={276} y={296} />
  </Panel>
);
