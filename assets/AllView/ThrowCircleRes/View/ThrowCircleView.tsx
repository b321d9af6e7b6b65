/*
 * Lays out the ring-toss booth as one screen: backdrop, onlookers, nine places for snowmen, the
 * ring's start, the gauge and the flourish over it all. The snowmen's places, the back wall, the
 * ring's start, the onlookers and the gauge are given in the backdrop's own measure, from the
 * upper left, and `spotAt` turns them into node positions around the middle. Siblings are drawn in
 * the order they stand here, so that order decides what covers what. Panels that are not wanted at
 * the start are built anyway and stay inactive.
 */
import { TCVOnlooker } from '#activities/ringToss/booth/TCVOnlooker.ts';
import { ThrowCircleView } from '#activities/ringToss/ThrowCircleView.ts';
import { type Element, Layout, type NodeProps, Sprite } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { PopIn } from '#framework';
import { Badge, Board, Btn, Icon, Ribbon, Screen, Shine, Snow, Text } from '#skin';
import { ShoppingList } from '../../CommonRes/parts/shoppingList.tsx';
import { CompanyHeader } from '../../parts/companyHeader.tsx';
import { ringStart, rows, spotAt, wall } from '../parts/booth.ts';
import { belly } from '../parts/pieces.tsx';

const booth = (name: string) => `AllView/ThrowCircleRes/Booth/${name}`;
const act = (name: string) => `AllView/ThrowCircleRes/Acts/${name}`;
/**
 * Comes out as x 0, y -429 (667 - 1096): the middle of the carpet. The marker and both arrows
 * share it, so they cannot drift apart.
 */
const start = spotAt(375, ringStart);
/** Covers every window, from wherever in it it stands. */
const everywhere = { width: 2000, height: 4000 };

/**
 * `who` serves twice, as the node's name and as the skeleton's file among the Acts, so the two
 * must agree.
 */
const Onlooker = ({ who, ...node }: NodeProps & { who: string }): Element => (
  <node name={who} {...node}>
    <SlotSkeleton skeleton={act(who)} animation="idle" />
    <TCVOnlooker />
  </node>
);

/**
 * The panel and two of its buttons each have their own `active` flag: showing the panel leaves
 * btnAddReward and btnPayToAddTime hidden until they are switched on themselves.
 */
const startPanel = (
  <node name="nodeStartPnl" active={false}>
    <Layout spacingX={32} />
    <Btn name="btnPlay" size="XL" text="玩一局" />
    <Btn name="btnAdPlay" kind="video" size="XL" text="五圈连环" hint="(额外送盲盒)" />
    <Btn name="btnAddReward" kind="video" text="重新进货" active={false} />
    <Btn name="btnPayToAddTime" active={false}>
      <Text name="labBtnPayToAddTimeTop" look="light" y={22} />
      <Icon name="sprBtnPayToAddTimeIcon" x={-60} y={-10} side={32} />
      <Text name="labBtnPayToAddTimeBottom" look="light" x={16} y={-10} />
    </Btn>
  </node>
);

const tip = (
  <Board kind="dark" name="nodeTips" width={520} height={68} active={false}>
    <Text look="light" size={32} width={480} height={44} text="提示:长按蓄力滑动控制方向" />
  </Board>
);

/**
 * The bar runs upward inside a node of 36 by 140; the needle is a node of its own beside it, so
 * the two move independently.
 */
const gauge = (
  <node name="nodePower" {...spotAt(72, 1065)} scale={0.92} active={false}>
    <Sprite frame={booth('gauge')} />
    <node name="sprPower" y={8} width={36} height={140}>
      <Sprite frame={booth('power')} mode="bar" vertical />
    </node>
    <node name="sprNeedle" x={38}>
      <Sprite frame={booth('needle')} />
    </node>
    <Badge y={-82} width={96} text="力 度" />
  </node>
);

/**
 * Places are numbered from the farthest row, left to right: row 0, column -1 gives place1, and row
 * 2, column 1 gives place9. Each stands a belly's height above the feet, shrunk with its row: 950
 * - 56 = 894 in front, 570 - 40.32 = 529.68 at the back. The arrows are anchored at their lower
 * end, so they point away from the ring's start.
 */
export default (
  <Screen
    name="ThrowCircleView"
    back="btnBack"
    header={<CompanyHeader viewName="ThrowCircleView" locKey="SecretaryFetchForCircle" />}
    note={<ShoppingList mgrName="ThrowCircleMgr" />}
    ground={booth('ground')}
    foot="wood"
    buttons={
      <node>
        <node y={30}>
          <Sprite frame={booth('bunting')} />
        </node>
        {startPanel}
        {tip}
      </node>
    }
  >
    <ThrowCircleView />
    <node name="nodeBackWall" {...spotAt(375, wall)} />
    <node name="nodeFloor" />
    <Onlooker who="child" {...spotAt(72, 690)} scale={0.72} />
    <Onlooker who="keeper" {...spotAt(684, 676)} scale={[-0.72, 0.72]} />
    {rows.flatMap(({ y, scale, step }, row) =>
      [-1, 0, 1].map(column => (
        <node name={`place${row * 3 + column + 2}`} {...spotAt(375 + column * step, y - belly * scale)} scale={scale} />
      )),
    )}
    <node name="nodeCircleBeginPos" {...start} />
    {['arrowOne', 'arrowFive'].map(name => (
      <node name={name} {...start} anchor={[0.5, 0]} active={false}>
        <Sprite frame={booth(name)} />
      </node>
    ))}
    <node name="nodeCircleLayer" />
    <Snow y={930} rate={3} />
    {gauge}
    <node name="nodeTouchLayer" {...everywhere} />
    <node name="nodeFlourish" y={60} active={false}>
      <node {...everywhere}>
        <Sprite frame="skin/pieces/shade" />
      </node>
      <Shine width={720} y={-40} />
      <node name="skeFiveCircle">
        <SlotSkeleton skeleton={act('fiveRings')} />
      </node>
      <node y={-150}>
        <PopIn />
        <Ribbon text="五圈连环" />
      </node>
    </node>
  </Screen>
);
