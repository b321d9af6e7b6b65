/*
 * Lays out a scene around a car and a couple, on which ten true notes or ten false ones can be
 * spent. Background, car and spots are stacked in that order, and what appears later is already
 * present but inactive. A false note leaves a marked copy stuck to the thing it was spent on, so
 * there is one hidden `Stuck` node per step. The tray holds both piles, which are built by one
 * function and differ only in how a note is drawn.
 */
import { type Element, type NodeProps, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { LevelNeft35_49 } from '#levels/find/LevelNeft35_49/LevelNeft35_49.ts';
import type { Step } from '#levels/find/LevelNeft35_49/LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk334.ts';
import { couple, places, twins } from '#levels/find/LevelNeft35_49/places.ts';
import { lines, title } from '#levels/find/LevelNeft35_49/words.ts';
import { Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { clipsIn, Figure, OfficeScene, picturesAt, Spot, standing, Tray } from './parts/scene.tsx';

/**
 * These three have no places of their own here and borrow their twins', so that one picture can
 * take over from the other on the same spot.
 */
const Picture = picturesAt({
  ...places,
  level334_box_2: places[twins.level334_box_2],
  level334_map_3: places[twins.level334_map_3],
  level334_map_4: places[twins.level334_map_4],
});
/**
 * The folder for both the skeletons and the sound clips.
 */
const own = 'LevelPirn1/LevelNeft35_49';
/**
 * He is placed with a -1, which turns him round. What hangs on him would be turned as well, so the
 * notes stuck to him have a negative x scale and their mark stays readable.
 */
const { he, she } = couple;

/**
 * Place and scale go to the outer node and the pulse to the inner picture, so the animation does
 * not disturb the mirrored scale that one of the signs has.
 */
const BeltSign = (node: NodeProps) => (
  <node {...node}>
    <Picture name="beltSign">
      <ComBubbleScaleAnim endScale={1.1} duration={0.4} />
    </Picture>
  </node>
);

/**
 * The red character means "false". It appears on the stuck notes and on the top of the false pile.
 */
const FalseNote = () => (
  <Picture name="level334_cash">
    <Text text="假" color={0xd8281e} size={34} x={27} angle={12} />
  </Picture>
);
/** Sticks to what it was spent on. */
const Stuck = ({ on, ...node }: NodeProps & { on: Step }) => (
  <node name={`stuck_${on}`} active={false} {...node}>
    <FalseNote />
  </node>
);

// What is new lies over what is old, so the dashboard and the wheel need no hiding.
const car = [
  <Figure name="skeLanChe" skeleton={`${own}/wreck`} />,
  <Figure name="skeHaoCheFengJing" skeleton={`${own}/outing`} active={false} />,
  <Picture name="level334_car_2_2" active={false} />,
  <Picture name="level334_car_2_1" active={false} />,
  <Picture name="level334_box_1" />,
  <Picture name="level334_box_2" active={false} />,
  <Picture name="level334_box_3" active={false} />,
  <Picture name="level334_car_2_4" active={false} />,
  <Stuck on="cardboard" x={0} y={-100} angle={-8} />,
  <Stuck on="roof" x={-20} y={190} angle={6} />,
  <Figure name="skeNan1" skeleton={`${own}/he`} animation="idle_1" {...standing(he, -1)}>
    {(['man', 'neck'] as const).map(step => (
      <Stuck on={step} x={-10} y={184} angle={8} scale={[-0.7, 0.7]} />
    ))}
    <Stuck on="hisBelt" x={-10} y={150} angle={-8} scale={[-0.7, 0.7]} />
  </Figure>,
  <Figure name="skeNv1" skeleton={`${own}/she`} animation="idle_1" {...standing(she)}>
    <Stuck on="woman" x={-12} y={190} angle={-8} scale={0.7} />
    <Stuck on="herBelt" x={-10} y={150} angle={8} scale={0.7} />
  </Figure>,
  <Figure name="skeNvJiao" skeleton={`${own}/feet`} active={false} />,
  <Picture name="steeringWheel" />,
  <Picture name="level334_car_2_5" active={false} />,
  <Picture name="dashboard" />,
  <Picture name="level334_car_2_3" active={false} />,
  <Picture name="box_jiao_2" active={false} />,
  <Stuck on="feet" x={-54} y={-150} angle={-6} scale={0.9} />,
  <Stuck on="car" x={84} y={-284} angle={7} />,
];

/**
 * The car comes last, since its area from -320 to 375 takes in the people and the feet. The two
 * spots for the feet have the same area and are both inactive at first: one is for the old car and
 * the other for the new. The belt spots lie within the lower part of each person's area and bring
 * their sign along when they are activated.
 */
const spots = [
  <Spot name="box_nan" at={[100, -106, 190, 330]} />,
  <Spot name="box_nan2" at={[100, 128, 190, 92]} active={false}>
    <BeltSign x={8} y={14} scale={[-0.9, 0.9]} />
  </Spot>,
  <Spot name="box_xiangLian" at={[100, -60, 190, 188]} active={false} />,
  <Spot name="box_nv" at={[-296, -106, 186, 330]} />,
  <Spot name="box_jiao" at={[-120, 96, 132, 128]} active={false} />,
  <Spot name="box_jiao_3" at={[-120, 96, 132, 128]} active={false} />,
  <Spot name="box_nv2" at={[-296, 40, 170, 188]} active={false}>
    <BeltSign x={14} y={-26} scale={0.9} />
  </Spot>,
  <Spot name="box_car" at={[-320, -236, 695, 736]} />,
];

/** Nine notes, spent from the bottom, and the handle on top. */
const pile = (note: (lying?: { x: number; y: number; angle: number }) => Element) => ({
  notes: Array.from({ length: 9 }, (_, i) => {
    // Gives 5, -4, 4, -3, 3, -2, 2, -1, 1 for i from 0 to 8, so the fan narrows towards the top
    // and the outermost note, at the bottom, goes first.
    const out = (i % 2 ? -1 : 1) * ((10 - i) >> 1);
    // The first note lies at x 27.5, y 6.5 and angle -12, the last at 5.5, 13.7 and -2.4: the
    // further out, the lower and the more tilted.
    return note({ x: out * 5.5, y: 14 - out * out * 0.3, angle: -out * 2.4 });
  }),
  top: [<node y={18}>{note()}</node>, <node name="moneyMiddle" width={24} height={16} />],
});
/**
 * The top note is made without a position, and spreading undefined adds nothing, so it stays
 * centred in its node.
 */
const good = pile(lying => <Picture name="money" {...lying} />);
/**
 * A note that lies in the fan is plain; only the top one, made without a position, carries the
 * mark.
 */
const bad = pile(lying => (lying ? <Picture name="level334_cash" {...lying} /> : <FalseNote />));

/**
 * Ten answers stand for nine notes in the fan and the one on the handle. In either box the fan
 * comes before the drag node, so the note that is dragged lies above the rest. The open road
 * starts at opacity 0 and lies under the car but over the maps, so it can be faded in without
 * covering the couple.
 */
export default (
  <OfficeScene
    script={<LevelNeft35_49 />}
    title={title}
    clips={clipsIn(own, lines)}
    answers={[10, 0, 0, 0]}
    scenes={[
      [
        <Picture name="level334_background" />,
        <Picture name="level334_map_1" />,
        <Picture name="level334_map_2" active={false} />,
        <Picture name="level334_map_3" active={false} />,
        <Picture name="level334_map_4" active={false} />,
        <Stuck on="map" x={230} y={362} angle={-6} />,
        <node name="openRoad" y={-690} width={1000} height={460} color={0xc39277} opacity={0}>
          <Sprite frame="levels_ext_res/image/default_sprite_splash" />
        </node>,
        <node name="wholeCar">{car}</node>,
        spots,
      ],
    ]}
    tray={
      <Tray width={390}>
        <node name="moneyBox1" x={-94}>
          {good.notes}
          <node name="moneyDragBox1" width={186} height={100}>
            {good.top}
          </node>
        </node>
        <node name="moneyBox2" x={94}>
          {bad.notes}
          <node name="moneyDragBox2" width={186} height={100}>
            {bad.top}
          </node>
        </node>
      </Tray>
    }
  >
    <Bubble name="bubble" x={-190} y={222} lean={0.7} widest={310} />
  </OfficeScene>
);
