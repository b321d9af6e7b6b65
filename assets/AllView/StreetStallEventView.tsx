/*
 * Lays out the offer of a rich passer-by: his picture in a lit frame, the request, a bar that
 * starts full, and a button each to decline and to ask for help.
 */
import { Mask, Sprite } from '#engine';
import { Bar, Btn, Figure, Icon, money, Panel, Shine, Text } from '#skin';
import { StreetStallEventView } from '#trade/stall/StreetStallEventView.ts';

/**
 * The clipped area is 6 smaller than the frame on each side, so the painted rim stays visible
 * while the 640 wide shine and the figure, which starts below the lower edge, are cut off. The
 * first two notes lie higher and the later two in front of them, all leaning with x: 170 / 14
 * gives about 12 degrees.
 */
export default (
  <Panel name="StreetStallEventView" title="贵客光临" width={640} height={840} closes={false}>
    <StreetStallEventView />
    <node y={156} width={540} height={360}>
      <Sprite frame="AllView/StreetStallRes/Stall/spotlight" />
      <node width={528} height={348}>
        <Mask />
        <Shine width={640} />
        <Figure skeleton="AllView/StreetStallRes/people/tycoon" x={-10} y={-286} scale={0.98} />
        {[-216, 216, -160, 170].map((x, i) => (
          <Icon frame={money} x={x} y={i < 2 ? -104 : -146} angle={x / 14} side={112} />
        ))}
      </node>
    </node>
    <Text
      look="head"
      size={32}
      lineHeight={48}
      wrap
      y={-94}
      width={440}
      height={104}
      text="<color=#512613>首富路过，似乎可以求他帮你</color> <color=#512613>清空背包所有物品</color>"
    />
    <Bar name="barTime" y={-186} width={440} progress={1} />
    <Btn name="btnListing" kind="quiet" x={-156} y={-298} width={220} text="不用" />
    <Btn name="btnVideo" kind="video" x={122} y={-298} text="求助" />
  </Panel>
);
