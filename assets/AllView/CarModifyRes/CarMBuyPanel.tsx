/*
 * Lays out a small dialog with a weapon's picture, a caption and a button each for declining and
 * accepting.
 */
import { Sprite, Widget } from '#engine';
import { Board, Btn, Panel, Shine, Text } from '#skin';
import { CarMBuyPanel } from '#trade/arms/CarMBuyPanel.ts';

/**
 * With closes set to false, the answer is left to btnNo and btnOk. The Widget's four zero margins
 * tie the panel to the edges of its parent.
 */
export default (
  <Panel name="CarMBuyPanel" title="挑选武器" closes={false} width={620} height={660}>
    <CarMBuyPanel />
    <Widget left={0} right={0} top={0} bottom={0} />
    <Shine y={100} width={340} />
    <node name="sprIcon" y={110} scale={1.15}>
      <Sprite />
    </node>
    <Board kind="dark" y={-86} width={480} height={72}>
      <Text name="labDesc" look="light" size={36} text="<b>组装武器</b>" />
    </Board>
    <Btn name="btnNo" kind="quiet" x={-138} y={-216} width={250} text="我再看看" />
    <Btn name="btnOk" x={138} y={-216} width={250} text="就是它" />
  </Panel>
);
