import { StoreBuyGoodView } from '#hall/screens/StoreBuyGoodView.ts';
import { Board, BuyBtn, colors, Icon, IconBtn, Panel, SlideBar, Text } from '#skin';

export default (
  <Panel name="StoreBuyGoodView" title="购买" width={580} height={680}>
    <StoreBuyGoodView />
    <Board kind="well" y={164} width={170} height={170}>
      <Icon side={136} />
    </Board>
    <Text name="labName" look="head" y={48} width={480} height={46} />
    <Text align="right" x={-126} y={-6} color={colors.inkSoft} text="单价:" />
    <Text name="labUnitPrice" look="number" align="left" x={-118} y={-6} width={130} height={40} />
    <Text align="right" x={118} y={-6} color={colors.inkSoft} text="数量:" />
    <Text name="labAmount" look="number" align="left" x={126} y={-6} width={100} height={40} />
    <node name="nodeBar" y={-92}>
      <IconBtn name="btnSub" x={-218} side={64} frame="Texture/Things/minus" />
      <SlideBar width={280} />
      <IconBtn name="btnAdd" x={218} side={64} frame="Texture/Things/plus" />
    </node>
    <BuyBtn name="btnBuy" y={-226} width={300} />
  </Panel>
);
