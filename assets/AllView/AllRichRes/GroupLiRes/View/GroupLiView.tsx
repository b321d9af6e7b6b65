/*
 * Lays out the industry investment screen: a header, a scene with two figures, a scrolling list
 * and one button at the foot. One row is built as a constant and handed to the list as its
 * pattern, while IndustryRow inside it receives the picture paths. GroupLiView sits in the screen
 * as a component beside these parts. Much of the text is left blank here, so the named nodes are
 * the places where values can be filled in.
 */
import { records, tables } from '#data';
import { Sprite } from '#engine';
import { Bar, Board, Btn, Burst, Figure, Icon, List, money, Pill, Ribbon, Screen, Stamp, Text, titleX } from '#skin';
import { GroupLiView } from '#trade/groupLi/GroupLiView.ts';
import { IndustryRow } from '#trade/groupLi/IndustryRow.ts';
import { IncomePlaque, Prestige } from '../../../parts/companyHeader.tsx';

const folder = 'AllView/AllRichRes/GroupLiRes/';
/**
 * The row and the list share this width, so a change here keeps them equal.
 */
const width = 668;
/** The middle of what stands beside the picture. */
const x = 142;

/**
 * The row starts at opacity 0, with lockState and unlockState both inactive. The two cover the
 * same area right of the picture, so only one of them can be shown at a time. Inside unlockState
 * the buttons btnUpgrade, btnAdUpgrade and btnUpGrow share x 142 and y −45, and sprMax lies almost
 * there too: they are alternatives, and showing one means hiding the other three.
 */
const row = (
  <Board width={width} height={216} opacity={0}>
    <IndustryRow grounds={records(tables.GroupLiConfig).map(own => `${folder}Grounds/${own.prefabName}`)} />
    <node name="sprGround" x={-190} y={4} width={274} height={204} scale={0.94}>
      <Sprite />
      <node name="spinePosNode" y={-78} />
    </node>
    <Text name="labItemName" look="head" align="left" x={-34} y={76} width={128} height={44} />
    <node name="lockState" active={false}>
      <Board kind="field" x={x} y={24} width={356} height={56}>
        <Text name="labConditionDesc" look="small" width={336} height={36} />
      </Board>
      <Btn name="btnTouZi" size="M" x={x} y={-50} width={300} text="解锁产业">
        <Pill name="nodeLocked" kind="locked" width={300} text="解锁产业" />
      </Btn>
    </node>
    <node name="unlockState" active={false}>
      <Bar name="sprProSecInocme" fill="Green" x={222} y={76} width={196} progress={1} />
      <Icon name="sprIncome" frame={money} x={130} y={76} side={46} />
      <Text name="labSecIncome" look="sign" size={23} x={234} y={76} width={160} height={34} />
      <Bar name="sprProRank" x={x} y={33} width={356} />
      <Text name="labRank" look="sign" size={23} x={x} y={33} />
      <Btn name="btnUpgrade" x={x} y={-45} width={356}>
        <Text look="carved" size={34} x={-112} y={5} text="升级" />
        <Icon name="sprCost" frame={money} x={-42} y={5} side={48} />
        <Text name="labUpgradeCost" look="carved" size={30} x={72} y={5} width={172} height={42} />
      </Btn>
      <Btn name="btnAdUpgrade" kind="video" x={x} y={-45} width={356} text="免费升级" />
      <Btn name="btnUpGrow" kind="video" x={x} y={-45} width={356}>
        <Text look="sign" size={32} x={28} y={21} text="晋升" />
        <Text name="labGrowMul" look="sign" size={22} x={28} y={-14} width={250} height={32} />
      </Btn>
      <Stamp name="sprMax" x={x} y={-41} scale={1.3} text="已满级" />
    </node>
    <Burst kind="sparks" x={-190} waits />
  </Board>
);

/**
 * In the head the desk comes after both figures, so it is painted over their lower parts; moved
 * ahead of them, it would end up behind their backs.
 */
export default (
  <Screen
    name="GroupLiView"
    header={
      <>
        <IncomePlaque label="labTopIncome" />
        <Prestige />
        <Ribbon x={titleX} y={-3} text="产业投资" />
      </>
    }
    head={
      <>
        <node>
          <Sprite frame={`${folder}Office/view`} />
        </node>
        <Figure skeleton={`${folder}People/owner`} x={-274} y={-246} scale={0.94} />
        <Figure name="woman" skeleton={`${folder}People/woman`} x={268} y={-262} scale={0.9} />
        <node y={-65}>
          <Sprite frame={`${folder}Office/desk`} />
        </node>
      </>
    }
    page={
      <List width={width} gapY={8} fills more>
        {row}
      </List>
    }
    buttons={<Btn name="btnPrestige" size="XL" width={340} icon="Texture/Things/prestige" text="收益提升" />}
  >
    <GroupLiView />
  </Screen>
);
