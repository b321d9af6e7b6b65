/*
 * Lays out the negotiation: the hero and a partner face each other across the boardroom table,
 * with the contract and the progress bar between them, the messages on the page below and the
 * payments at the foot. The GroupGuTalkView component sits among the named nodes. What only some
 * moments need, such as the deal's seal, the finish button and the partners, starts inactive.
 */
import { type Element, Sprite, Widget } from '#engine';
import { PopIn } from '#framework';
import { Badge, Bar, Board, Btn, Burst, Confetti, colors, Icon, List, money, Screen, Shine, Text } from '#skin';
import { GroupGuTalkView } from '#trade/groupGu/GroupGuTalkView.ts';
import { Boardroom, frames, Seated } from '../parts/boardroom.tsx';

/** Over it is room for the mark of what is new. */
const card = { y: -8, width: 664, height: 118 };

/**
 * Starting at -240, a width of 550 ends at 310, inside the card's edge at 332. Beside the button
 * it must be 370, to end at 130 before the button begins at 144. The height holds two lines of 35.
 */
const Words = ({ name, width = 550 }: { name: string; width?: number }): Element => (
  <Text
    name={name}
    size={26}
    lineHeight={35}
    align="left"
    wrap
    x={-240}
    y={0}
    width={width}
    height={76}
    text="<b></b>"
  />
);

/**
 * One item holds all the forms a message can take, on boards of the same place and size, so only
 * one board should be active at a time. The icons share a spot in the same way. The card fills -67
 * to 51 of the item's 134, and the 16 left above it serve as the gap, which is why the list has a
 * gapY of 0.
 */
const talkItem = (
  <node name="talkItem" width={card.width} height={134} active={false}>
    <Board kind="cardOn" name="nodeCommonFirst" {...card}>
      <Words name="labRichCommonFirst" />
    </Board>
    <Board name="nodeCommon" {...card}>
      <Words name="labRichCommon" />
    </Board>
    <Board kind="well" name="nodeActionBtn" {...card}>
      <Icon name="sprRumour" frame="Texture/Things/mail" x={-286} y={-4} side={60} />
      <Words name="labRichActionBtn" width={370} />
      <Btn name="btnAction" kind="sure" size="M" x={232} width={176} text="点击互动" />
    </Board>
    <Icon name="sprRise" frame="Texture/Things/rise" x={-286} y={-10} side={56} />
    <Icon name="sprFall" frame="Texture/Things/fall" x={-286} y={-10} side={56} />
    <Badge name="labNewMess" x={-258} y={45} width={136} text="最新消息:" />
  </node>
);

/**
 * The five partners are all created at the same spot, so showing another is only a matter of which
 * one is active. Within the table's children later ones lie on top: the seal over the contract,
 * and the rate over the bar at the same y.
 */
export default (
  <Screen
    name="GroupGuTalkView"
    title="谈判"
    foot="night"
    buttons={
      <>
        <Btn name="btnPay" size="XL" width={340}>
          <Icon name="sprFee" frame={money} x={-112} y={6} side={66} />
          <Text look="carved" size={37} x={32} y={22} text="增加投入" />
          <Text name="labPayMoney" look="carved" x={32} y={-18} width={180} height={34} />
        </Btn>
        <Btn name="btnAd" kind="video" size="XL" width={340} text="增加筹码" />
        <Btn name="btnFinish" kind="sure" size="XL" text="确 定" active={false} />
      </>
    }
  >
    <GroupGuTalkView />
    <Boardroom
      people={
        <>
          <Seated name="skeHero" who="hero" x={-200} />
          {[1, 2, 3, 4, 5].map(id => (
            <Seated name={`skePartner${id}`} who={`partner${id}`} x={220} active={false} />
          ))}
        </>
      }
      page={
        <>
          <List name="scrollview" y={-232} width={668} height={476} gapY={0} />
          {talkItem}
        </>
      }
    >
      <node x={14} y={56} scale={0.86}>
        <Sprite frame={`${frames}contract`} />
      </node>
      <Burst waits y={90} />
      <node name="nodeDeal" y={50} active={false}>
        <Shine width={260} />
        <node>
          <PopIn />
          <Sprite frame={`${frames}seal`} />
        </node>
        <Confetti />
      </node>
      <Bar name="barProgress" y={-70} width={460} scale={1.45} />
      <Text name="labSupposeRate" look="sign" size={30} y={-70} />
    </Boardroom>
    {/* beside the floating button; a short window has no room for it over what the partner thinks */}
    <Board kind="dark" name="nodeClock" width={306} height={54}>
      <Widget top={116} centerX={-122} />
      <Icon name="sprClock" frame="Texture/Things/clock" x={-138} side={60} />
      <Text name="labRemainTimeKey" look="light" size={26} align="left" x={-100} text="剩余时间:" />
      <Text name="labRemainTime" look="light" size={30} color={colors.lamp} x={78} width={130} height={40} />
    </Board>
  </Screen>
);
