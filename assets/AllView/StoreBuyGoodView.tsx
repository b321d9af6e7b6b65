/*
 * Lays out the purchase panel: the good with its unit price and amount, a bar to choose how many,
 * and the button that buys. The good and the bar are the two rows of a column, so hiding `nodeBar`
 * is enough to close the gap.
 */
import { Layout } from '#engine';
import { StoreBuyGoodView } from '#hall/screens/StoreBuyGoodView.ts';
import { Board, BuyBtn, colors, Icon, IconBtn, Panel, Shine, SlideBar, Text } from '#skin';

/**
 * The first row is anchored at 0.19 of its 320, so its contents are measured from a point about 61
 * above its lower edge. Captions end 8 short of where their figures begin, -126 and -118 for the
 * price, so longer figures grow away from them.
 */
export default (
  <Panel name="StoreBuyGoodView" title="购买" width={580} height={720}>
    <StoreBuyGoodView />
    {/* without the bar the good moves to the middle */}
    <node y={66}>
      <Layout kind="column" />
      <node height={320} anchor={[0.5, 0.19]}>
        <node y={182} scale={1.1}>
          <Shine width={330} />
          <Icon side={136} />
        </node>
        <Board kind="field" y={-6} width={490} height={64} />
        <Text name="labName" look="head" size={38} y={66} width={480} height={46} />
        <Text align="right" x={-126} y={-6} color={colors.inkSoft} text="单价:" />
        <Text name="labUnitPrice" look="number" align="left" x={-118} y={-6} width={130} height={40} />
        <Text align="right" x={118} y={-6} color={colors.inkSoft} text="数量:" />
        <Text name="labAmount" look="number" align="left" x={126} y={-6} width={100} height={40} />
      </node>
      <node name="nodeBar" height={88}>
        <IconBtn name="btnSub" x={-218} side={64} frame="Texture/Things/minus" />
        <SlideBar width={280} />
        <IconBtn name="btnAdd" x={218} side={64} frame="Texture/Things/plus" />
      </node>
    </node>
    <BuyBtn name="btnBuy" size="XL" y={-234} />
  </Panel>
);
