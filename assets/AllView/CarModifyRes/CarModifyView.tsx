/*
 * Lays out the bench on which a weapon is put together from parts. The plan and the fitted parts
 * lie at one place, a loose part arrives lower down, and a board shows the running estimate.
 * group_refitted holds the work itself, and group_over, inactive at first, holds the two ways to
 * sell. CarModifyView is the component placed among these nodes.
 */
import { Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { Board, Btn, Burst, Confetti, colors, Icon, money, Screen, Text } from '#skin';
import { CarModifyConst } from '#trade/arms/CarModifyConst.ts';
import { CarModifyView } from '#trade/arms/CarModifyView.ts';
import { Finger } from '../parts/guideHand.tsx';
import { frames, oilCan, Workshop } from './parts/workshop.tsx';

/**
 * Pieces is also what parts/weapons.ts uses to centre each picture, so a place changed there moves
 * the drawing's centre and the node together.
 */
const { Pieces, PartStart } = CarModifyConst;
/** So far from where a part arrives that a mere tap doesn't fit it. */
const weapon = { y: -112, scale: 0.94 };
/**
 * Two button slots at the height where a part arrives. btnGoon and btn_buy use the left one,
 * btnBigBrand and btn_video2 the right one. Since btn_part lies at that height as well, the first
 * pair starts inactive and the second waits inside group_over.
 */
const [left, right] = [-174, 174].map(x => ({ x, y: PartStart.y, size: 'XL' as const }));

/**
 * sprPlan stands outside icon_vehicle, so the offset that a fitted part gets from its parent is
 * worked out by hand: with a Pieces[3].y of 10 it would be −112 + 10 × 0.94 = −102.6. Without the
 * scale the plan would slip against the weapon. The map counts from 0 and the names from 1, so
 * Pieces[0] becomes vehicle_part_1, the name piecesOf gives its first picture. The fourth part is
 * painted last and covers the others.
 */
export default (
  <Screen name="CarModifyView" title="组装武器">
    <CarModifyView />
    <Workshop animation="watch" />
    <node y={-118}>
      <Sprite frame={`${frames}plan`} />
    </node>
    {oilCan}
    <node name="sprPlan" {...weapon} y={weapon.y + Pieces[3].y * weapon.scale}>
      <Sprite />
    </node>
    <Board kind="plaque" y={-322} width={440} height={128}>
      <Icon frame={money} x={-168} y={22} side={54} />
      <Text look="head" size={30} x={-100} y={22} text="估价:" />
      <Text name="label_now_price" look="number" size={44} x={70} y={22} width={250} height={56} text="0" />
      <Text name="label_buying_price" look="small" color={colors.inkSoft} y={-24} width={380} height={32} />
    </Board>
    <node name="nodeWork">
      <node name="group_refitted">
        <node name="icon_vehicle" {...weapon}>
          {Pieces.map((place, i) => (
            <node name={`vehicle_part_${i + 1}`} {...place} active={false}>
              <Sprite />
            </node>
          ))}
        </node>
        <Burst kind="sparks" waits />
        <node name="nodePartName" y={PartStart.y}>
          <node width={400} height={220} opacity={170}>
            <Sprite frame={`${frames}glow`} />
          </node>
          <Board kind="dark" y={-124} width={170} height={56}>
            <Text name="label_type" look="light" size={32} color={colors.lamp} />
          </Board>
        </node>
        <node name="btn_part" {...PartStart} width={300} height={190}>
          <node name="icon_part">
            <Sprite />
          </node>
        </node>
        <node name="guideHand" x={104} y={PartStart.y} active={false}>
          <node>
            <ComBubbleScaleAnim endScale={1.12} duration={0.5} />
            <node angle={24}>
              <Finger name="finger" />
            </node>
          </node>
          <Text look="sign" size={30} x={-104} y={62} text="↑ 拖到图纸上" />
        </node>
        <Btn name="btnGoon" {...left} text="继 续" active={false} />
        <Btn name="btnBigBrand" {...right} kind="video" text="购买配件" active={false} />
      </node>
      <node name="group_over" active={false}>
        <node name="light" y={weapon.y + 40} width={500} height={500} blend="add" opacity={190}>
          <Sprite frame="skin/frames/rays" />
        </node>
        <Confetti y={weapon.y} />
        <Btn name="btn_buy" {...left} label="label_buy" />
        <Btn name="btn_video2" {...right} kind="video" text="双倍卖出" />
      </node>
    </node>
    <Board name="nodeBrand" kind="plaque" y={500} width={560} height={84} active={false}>
      <Text name="labOverFinish" look="head" y={3} width={510} height={46} />
    </Board>
  </Screen>
);
