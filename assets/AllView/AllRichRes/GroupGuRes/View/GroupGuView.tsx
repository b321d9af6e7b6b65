/*
 * Lays out the group's main screen: the chairman's throne and plaque in the boardroom, the
 * player's share on a bar, and a list of partners on the page below. Small helpers pair a caption
 * or a money icon with a named figure. The chairman's plaque and the partner's row each hold the
 * nodes for several states in the same place, and the GroupGuView component is placed beside them
 * in the tree.
 */
import { type Element, type NodeProps, Sprite } from '#engine';
import { Bar, Board, Btn, colors, Icon, List, money, Pill, Ribbon, Screen, Shine, Stamp, Text, titleX } from '#skin';
import { GroupGuView } from '#trade/groupGu/GroupGuView.ts';
import { IncomePlaque, Prestige } from '../../../parts/companyHeader.tsx';
import { Boardroom, frames, Seated } from '../parts/boardroom.tsx';

/** A caption with its figure after it. */
const Fact = ({
  caption,
  label,
  size = 24,
  ...node
}: NodeProps & { caption: string; label: string; size?: number }): Element => (
  <node {...node}>
    <Text size={size} color={colors.inkSoft} align="left" text={caption} />
    <Text name={label} look="number" size={size + 4} align="left" x={size * 4.6} />
  </node>
);

/**
 * The rest of the props go to the outer node, so a caller can place or name the icon and figure as
 * one. The icon ends at -19 and the figure starts at -12.
 */
const Fee = ({ label, ...node }: NodeProps & { label: string }): Element => (
  <node {...node}>
    <Icon name="sprFee" frame={money} x={-38} side={38} />
    <Text name={label} look="number" size={27} align="left" x={-12} width={100} height={36} />
  </node>
);

/**
 * The talk button, the running talk and the finished control share one place, and the last two
 * start inactive. Both facts use size 26, so their figures line up 119.6 to the right of the
 * captions. The countdown is aligned right and grows to the left, which keeps the words after it
 * in place.
 */
const chairman = (
  <Board kind="plaque" x={180} y={176} width={340} height={324}>
    <Text name="labLeaderName" look="head" y={110} width={290} height={46} />
    <Fact caption="拥有股份:" label="labTopStockPrecent" size={26} x={-100} y={62} />
    <node name="nodeAfterOwnHideAll">
      <Fact caption="谈判进度:" label="labTopTalkingProcess" size={26} x={-100} y={22} />
    </node>
    <Btn name="btnTopTalk" y={-90} width={270} text="发起谈判">
      <Fee label="labTalkPrice" y={72} />
      <Pill name="nodeTopLocked" kind="locked" size="L" width={270} text="发起谈判" />
    </Btn>
    <Btn name="btnTopTalking" kind="sure" y={-90} width={270} text="谈判中" active={false}>
      <Text name="labTopCoolDown" color={colors.red} size={26} align="right" x={12} y={72}>
        <Text size={26} align="left" x={4} text="后结束" />
      </Text>
    </Btn>
    <node name="btnTopCtrl" y={-40} active={false}>
      <Icon name="sprTrophy" frame="Texture/Things/trophy" y={26} side={96} />
      <Stamp y={-46} angle={4} scale={1.4} text="已完成控制" />
    </node>
  </Board>
);

/**
 * The row that the list repeats. The price and the countdown share one spot, the three buttons
 * another, and the stamp lies across them. None starts inactive here, so whatever fills a row must
 * show only the nodes of its state, or they cover one another.
 */
const partner = (
  <Board width={664} height={132}>
    <Board kind="cardOn" name="sprTalking" width={664} height={132} />
    <Icon x={-266} y={3} side={106} />
    <Text name="labName" look="head" size={32} align="left" x={-196} y={30} />
    <Fact caption="拥有股份:" label="labStockPrecent" size={22} x={-70} y={28} />
    <Text look="hint" align="left" x={-196} y={-24} text="谈判进度:" />
    <Bar name="barProcess" x={8} y={-24} width={200} />
    <Text name="labProcess" look="sign" size={22} x={8} y={-24} />
    <Fee name="nodePrice" label="labPrice" x={224} y={40} />
    <Text name="labCountDown" color={colors.red} size={27} x={224} y={40} />
    <Btn name="btnTalk" size="M" x={222} y={-18} text="发起谈判">
      <Pill name="nodeLocked" kind="locked" text="发起谈判" />
    </Btn>
    <Btn name="nodeTalking" kind="sure" size="M" x={222} y={-18} text="谈判中" />
    <Btn name="btnFinish" kind="danger" size="M" x={222} y={-18} text="谈判已结束" />
    <Stamp name="nodeCtrl" x={224} y={3} scale={1.3} angle={8} text="已完成控制" />
  </Board>
);

/**
 * The throne comes before the figures so that they sit in front of it. Two leaders share the seat:
 * partner1 at first, and the inactive hero, whose shine is in the same node and so appears with
 * him. Four rows of 132 with gaps of 10 make 568, the list's height.
 */
export default (
  <Screen
    name="GroupGuView"
    header={
      <>
        <IncomePlaque label="labTopIncome" />
        <Prestige />
        <Ribbon x={titleX} y={-3} text="顾氏集团" />
      </>
    }
  >
    <GroupGuView />
    <Boardroom
      people={
        <>
          <node x={-206} anchor={[0.5, 0]}>
            <Sprite frame={`${frames}throne`} />
          </node>
          <Seated name="nodeLeaderOther" who="partner1" x={-200} />
          <node name="nodeLeaderMy" active={false}>
            <Shine x={-200} y={240} width={520} />
            <Seated who="hero" animation="chair" x={-200} />
          </node>
        </>
      }
      page={
        <List y={-284} width={668} height={568} gapY={10}>
          {partner}
        </List>
      }
    >
      {chairman}
      <Text look="sign" color={colors.lamp} x={-286} y={-70} text="我的股权" />
      <Bar name="barShare" x={-20} y={-70} width={390} />
      <Text name="labTopCtrlPrecent" look="sign" x={270} y={-70} width={170} height={40} />
    </Boardroom>
  </Screen>
);
