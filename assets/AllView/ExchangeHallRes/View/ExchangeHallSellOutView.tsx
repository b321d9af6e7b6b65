/*
 * Lays out the panel in which a rich buyer offers more for an asset, with one button to sell at
 * the plain price and one to sell higher by video. The stage is stacked by sibling order: curtain,
 * shine, bidder, table, then the framed icon.
 */
import { Mask, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { Btn, colors, Figure, Icon, Panel, Shine, Text } from '#skin';
import { ExchangeHallSellOutView } from '#trade/exchange/ExchangeHallSellOutView.ts';

const frames = 'AllView/ExchangeHallRes/Offer/';

/**
 * The bidder's origin at y = -244 lies below the stage's lower edge at -185, so table and mask
 * hide where the figure ends. Frame and icon share one pulsing node and so grow together.
 */
export default (
  <Panel name="ExchangeHallSellOutView" title="意外事件" height={820} closes={false}>
    <ExchangeHallSellOutView />
    <node y={140} width={570} height={370}>
      <Mask />
      <Sprite frame={`${frames}curtain`} />
      <Shine x={160} y={-20} width={340} />
      <Figure skeleton="AllView/ExchangeHallRes/People/bidder" x={-140} y={-244} scale={1.04} />
      <node>
        <Sprite frame={`${frames}table`} />
      </node>
      <node x={160} y={-9}>
        <ComBubbleScaleAnim endScale={1.06} duration={0.7} />
        <node y={4} width={205} height={205}>
          <Sprite frame={`${frames}frame`} />
        </node>
        <Icon side={126} />
      </node>
    </node>
    <Text look="head" y={-94} text="土豪老板，横插一手，加价" />
    <Text name="labContent" look="number" size={76} color={colors.red} align="right" x={34} y={-174} text="0%" />
    <Text look="head" align="left" x={46} y={-184} text="收购" />
    <Btn name="btnCancel" kind="quiet" x={-166} y={-298} width={240} text="原价出售" />
    <Btn name="btnVideo" kind="video" x={128} y={-298} width={310} text="高价转卖" />
  </Panel>
);
