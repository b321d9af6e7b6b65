/*
 * Builds the hall's screen over the painted backdrop: one button per machine, the foreman, and a
 * pile of money beside each machine. Positions come from floor.ts, where y grows downward, so they
 * are negated here. Stall, still, skeleton and pile share one number, counted from 1 in the order
 * of places.
 */
import { Button, Sprite } from '#engine';
import { ComBubbleScaleAnim, ComFlyMoney, PopIn } from '#framework';
import { Board, Btn, Burst, Figure, Icon, RedDot, Screen } from '#skin';
import { MarketView } from '#trade/market/MarketView.ts';
import { CompanyHeader, IncomePlaque, Prestige } from '../../parts/companyHeader.tsx';
import { GuideLayer } from '../../parts/guideHand.tsx';
import { foremanAt, places } from '../parts/floor.ts';

const frames = 'AllView/MarketRes/Hall/';
const figures = 'AllView/MarketRes/Works/';
/** Half of a machine's height. */
const middle = 120;

/**
 * The node's centre lies half a machine above the foot: with y 112 and size 1 it is at 8, and the
 * foot at 8 - 120 = -112. The still's foot is 130 below the middle of its sheet, hence the lift of
 * 10; the skeleton's origin is its foot, so it drops by the full 120.
 */
const stalls = places.map(({ x, y, size }, i) => (
  <node name={`btnGrid${i + 1}`} x={x} y={middle * size - y} width={210 * size} height={2 * middle * size}>
    <Button zoom={0.96} />
    <node y={10 * size} scale={size} name="sprFrozen">
      <Sprite frame={`${frames}machine${i + 1}`} />
    </node>
    <node name="sprIcon" y={-middle * size} active={false}>
      <Figure skeleton={`${figures}machine${i + 1}`} scale={size} />
    </node>
    <node name="sprAdd" y={-middle * size + 52}>
      <ComBubbleScaleAnim endScale={1.06} duration={0.7} />
      <Board kind="bubble" width={132} height={76}>
        <Icon frame="Texture/Things/plus" name="sprPlus" x={-28} side={48} />
        <Icon name="sprBattery" x={27} y={1} side={62} />
      </Board>
      <RedDot name="sprReady" x={60} y={32} />
    </node>
    <Burst kind="sparks" waits />
  </node>
));

/**
 * The money components refer to nodes by name, so gridMoney has to match the hidden icon at the
 * end. In a pile, the pop, the pulse and the fixed scale sit on separate nested nodes, so that no
 * animation overwrites the size.
 */
export default (
  <Screen
    name="MarketView"
    ground={`${frames}hall`}
    header={
      <>
        <IncomePlaque label="labTopSecIncome" />
        <Prestige />
        <CompanyHeader viewName="MarketView" />
      </>
    }
    buttons={<Btn name="btnPrestige" size="XL" width={340} icon="Texture/Things/prestige" text="收益提升" />}
  >
    <MarketView />
    <ComFlyMoney sprMoney="gridMoney" parentNode="pnlMain" endNode="labGoldIcon" />
    <node name="mapLayer">{stalls}</node>
    <node name="foreman" x={foremanAt.x} y={-foremanAt.y}>
      <Figure name="skeForeman" skeleton={`${figures}foreman`} scale={0.9} />
    </node>
    <node name="gridMoneyLayer">
      {places.map(({ x, y, size }, i) => (
        <node name={`pile${i + 1}`} x={x + 48 * size} y={18 * size - y} width={124} height={100} active={false}>
          <Button />
          <node>
            <PopIn />
            <node>
              <ComBubbleScaleAnim endScale={1.08} duration={0.5} />
              <node scale={size * 0.9}>
                <Sprite frame={`${frames}pile`} />
              </node>
            </node>
          </node>
        </node>
      ))}
    </node>
    <GuideLayer />
    <Icon name="gridMoney" frame="Texture/Things/note" side={60} active={false} />
  </Screen>
);
