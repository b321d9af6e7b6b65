/*
 * Builds the one room of a drag level in which stacks of money are dropped on spots. The room list
 * holds pictures and figures in their successive states, with later states inactive at first, and
 * the spots list holds the areas that take the drops. Both go to OfficeScene as a single scene,
 * next to the script, the clips and the tray of money. Order matters among the spots: a stack let
 * go at (200, 400) lies in both mouse_11 and the floor's level369_bk2_11, and goes to the mouse
 * because boxLayer comes before boxLayer_2.
 */
import { type Element, Particles } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { nodeAt, type Place } from '#levels/base/picture/places.ts';
import { WholeTray } from '#levels/find/drag/WholeTray.ts';
import { LevelOxlo81_123 } from '#levels/find/LevelOxlo81_123/LevelOxlo81_123.ts';
import { places, stands } from '#levels/find/LevelOxlo81_123/places.ts';
import { lines, title } from '#levels/find/LevelOxlo81_123/words.ts';
import { Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { clipsIn, Figure, figuresOf, OfficeScene, picturesAt, Spot, Tray } from './parts/scene.tsx';

/**
 * Bound to this level's places, so the pictures below are asked for by name and mostly need no x
 * or y of their own.
 */
const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelOxlo81_123';
/**
 * The first argument is a key of the skeletons exported by LevelOxlo81_123.skels.ts, the second a
 * stand. The result is spread into a Figure, and props written after it, such as animation, are
 * set per use.
 */
const figure = figuresOf(own);

/**
 * The things that oldAndNew can build, with the old picture showing and the new one hidden. The
 * chit and the door do not fit that pattern and are written out in the room: the chit's first
 * state is a Text, and both door pictures start hidden.
 */
type Thing = 'bk' | 'bk2' | 'staircase' | 'red_paint' | 'window' | 'sofa';
/** The drags swap by name: the spot "x_11" hides "x_1" and shows "x_2". */
const oldAndNew = (thing: Thing, onOld?: Element) => [
  <Picture name={`level369_${thing}_1`}>{onOld}</Picture>,
  <Picture name={`level369_${thing}_2`} active={false} />,
];

/** On a spot that opens late: now money can go here. */
const Tag = (node: { x?: number; y?: number }) => (
  <node {...node}>
    <ComBubbleScaleAnim endScale={1.1} duration={0.5} />
    <Picture name="tag" />
  </node>
);

/**
 * Hangs inside the old window picture, so it goes when that picture is hidden. The flakes drift
 * down and to the left and fade in and out; at a speed of 70 to 110 and a life of 3 to 4, one
 * travels about 210 to 440 units.
 */
const snow = (
  <node y={-20} width={90} height={10}>
    <Particles
      frame="skin/specks/flake"
      rate={4}
      life={[3, 4]}
      speed={[70, 110]}
      direction={[-135, -115]}
      sizes={[8, 13]}
      opacities={[0, 240, 240, 0]}
      warm
    />
  </node>
);

/**
 * Listed from back to front: floor and wall first, the light layers near the end. States of one
 * figure share a stand, such as dog_1, dog_2 and dogAtHome, so that a swap does not make it jump.
 * The courier's negative scale turns him to face the other way on the boyfriend's stand at the
 * door. Stands count y downwards and nodes count it upwards, which is why outHoleEndPos negates
 * the mouse's y.
 */
const room = [
  oldAndNew('bk2'),
  oldAndNew('bk'),
  oldAndNew('red_paint'),
  oldAndNew('staircase'),
  oldAndNew('window', snow),
  <Picture name="doorway" />,
  <Picture name="level369_door_1" active={false}>
    <Text size={38} x={24} y={-6} color={0xc8342c} text="招工" />
  </Picture>,
  <Figure name="nan2_1" {...figure('creditor', stands.creditor)} />,
  <Text name="level369_chit_1" size={30} x={-331} y={294} color={0xc8342c} text="欠条" />,
  <Picture name="level369_chit_2" active={false}>
    <Text size={26} y={38} color={0x1c8a6c} text="还清" />
  </Picture>,
  <node name="nan_b2" active={false}>
    <Figure name="nan_31" {...figure('he', stands.atDoor)} animation="sheepish" />
    <Figure name="nan_32" {...figure('courier', { ...stands.atDoor, scale: -stands.atDoor.scale })} active={false} />
  </node>,
  <Picture name="level369_door_2" active={false} />,
  oldAndNew('sofa'),
  <Picture name="nan_move_hide" />,
  <Figure name="nan_move" {...figure('he', stands.onSofa)} />,
  <Figure name="nan_2" {...figure('he', stands.onSofa)} animation="spoilt" active={false} />,
  <node name="nan22_2" active={false}>
    <Figure name="nan2_2" {...figure('he', stands.onSofa)} animation="leaving" />
    <node name="nan2_2_endPos" x={-10} y={-270} />
  </node>,
  <Picture name="dogBed" active={false} />,
  <Figure name="dog_1" {...figure('dog', stands.dog)} animation="hungry" />,
  <Figure name="dog_2" {...figure('dog', stands.dog)} animation="run" active={false} />,
  <node name="dog_2_endPos" x={-40} y={-190} />,
  <Figure name="dogAtHome" {...figure('dog', stands.dog)} animation="play" active={false} />,
  <Figure name="nv_1" {...figure('shePoor', stands.she)} />,
  <Figure name="nv_2" {...figure('sheGlad', stands.she)} active={false} />,
  <Picture name="mouse_1" />,
  <Picture name="mouse_2" active={false} />,
  <Figure name="mouseSke" {...figure('mouse', stands.mouse)} animation="wait" />,
  <node name="backHoleEndPos" x={310} y={-508} />,
  <node name="outHoleEndPos" x={stands.mouse.x + 20} y={-stands.mouse.y} />,
  <Picture name="duskLight" blend="multiply" />,
  <Picture name="dayLight" blend="multiply" opacity={0} />,
  <Figure name="nv1_1" skeleton={`${own}/cares`} />,
];

/**
 * Left, top, width and height, with y running down. The door spot is itself placed by
 * nodeAt(door), so the node inside it is moved back by the same amount; nan_b1 can then use its
 * place in the room instead of being shifted twice.
 */
const door: Place = [-290, -340, 310, 360];

// Of two that a stack meets the earlier wins: the small come first, and the boyfriend last, so that no slip pays him.
const spots = [
  <node name="boxLayer">
    <Spot name="mouse_11" at={[150, 350, 280, 160]} />
    <Spot name="dog_11" at={[-84, 340, 170, 170]} />
    <Spot name="level369_chit_11" at={[-420, -326, 240, 290]} />
    <Spot name="level369_red_paint_11" at={[-96, -440, 150, 140]} />
    <Spot name="level369_window_11" at={[160, -490, 200, 190]} />
    <Spot name="nan_311" at={[-130, -280, 160, 320]} active={false}>
      <Tag x={56} y={0} />
    </Spot>
    <Spot name="level369_staircase_11" at={[30, -250, 170, 230]} />
    <Spot name="nv_11" at={[-310, 50, 170, 450]} />
    <Spot name="level369_sofa_11" at={[40, 70, 120, 190]} />
    <Spot name="nan_11" at={[210, -80, 160, 340]} />
    <Spot name="nan22_11" at={[210, -80, 160, 340]} active={false} />
  </node>,
  <node name="boxLayer_2">
    <Spot name="level369_bk_11" at={[-500, -917, 1000, 430]} />
    <Spot name="level369_bk_11" at={[-100, -280, 110, 240]} />
    <Spot name="level369_bk_11" at={[220, -290, 280, 170]} />
    <Spot name="level369_bk_11" at={[-500, -100, 200, 70]} />
    <Spot name="level369_bk_11" at={[-500, -500, 380, 130]}>
      <Tag x={146} y={30} />
    </Spot>
    <Spot name="level369_bk2_11" at={[-500, 0, 1000, 510]} />
    <Spot name="level369_bk2_11" at={[-110, 100, 110, 160]}>
      <Tag x={10} y={44} />
    </Spot>
  </node>,
  <Spot name="nan_box" at={door} active={false}>
    <node x={-nodeAt(door).x} y={-nodeAt(door).y}>
      <Picture name="nan_b1" />
    </node>
  </Spot>,
];

/**
 * Both boxes share one row, spaced by 26 and centred on the tray: stacks(6, 0) gives x from -130
 * to 0, and stacks(5, 6) goes on from 26 to 130. Changing one count means changing the other's
 * first index too. The eleven stacks match the eleven things to pay besides the boyfriend's two
 * spots, so a stack that goes to him leaves one of them unpaid.
 */
const stacks = (count: number, first: number, active: boolean) =>
  Array.from({ length: count }, (_, i) => <Picture name="money" x={(first + i - 5) * 26} y={8} active={active} />);

/**
 * The five pictures of moneyBox2 start inactive, so the tray first shows six stacks and has room
 * for the rest. The spots follow the room in the same scene and therefore lie over its pictures.
 */
export default (
  <OfficeScene
    script={<LevelOxlo81_123 />}
    title={title}
    clips={clipsIn(own, lines)}
    answers={[11, 0, 0, 0]}
    scenes={[[room, spots]]}
    tray={
      <Tray width={376}>
        <WholeTray />
        <node name="moneyBox">{stacks(6, 0, true)}</node>
        <node name="moneyBox2">{stacks(5, 6, false)}</node>
        <node name="money33" active={false}>
          <Picture name="money" />
        </node>
      </Tray>
    }
  >
    <Bubble name="bubble" />
    <Bubble name="bubbleGirl" x={-130} y={-100} lean={1} widest={310} />
    <Bubble name="bubbleGirl2" x={270} y={100} lean={-1} widest={280} />
    <Bubble name="bubbleGirl3" x={0} y={130} lean={1} widest={280} />
  </OfficeScene>
);
