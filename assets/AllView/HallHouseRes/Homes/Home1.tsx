/*
 * Lays out the hut of the first chores as a tree of named nodes around the Home1 component. The
 * order of the tree is the order of depth: the room and its furniture, then animals and people,
 * then the lights that tint all of these, and after them what keeps its own colours, such as snow,
 * speech, planks and buttons. Many nodes start inactive and wait for their step, like the good
 * bed, which stands in the same place as the bad one. Positions come from the shared places, so
 * pictures, rims and boxes stay together.
 */
import { Home1 } from '#activities/home/home1/Home1.ts';
import { BlockInput, Button, design, type Element, type NodeProps, Widget } from '#engine';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Btn, Burst, Figure, Speech } from '#skin';
import { places } from '../parts/places.ts';
import {
  at,
  ColdLight,
  Dog,
  Fire,
  inStove,
  NightLight,
  Outside,
  onFloor,
  Radio,
  Ske,
  SnowIn,
  Spr,
  standing,
  WarmLight,
} from '../parts/things.tsx';

/**
 * Raised by 70 from the bed's place, for the box and the repair figure alone. The two bed pictures
 * and the rim use the place itself.
 */
const bed = at(places.bed, 0, 70);
/**
 * Shared by the window's figure, its box and the repair figure, so the three stay on one spot.
 */
const window = at(places.window);

/** A plank on the floor; its rim shines while it is needed. */
const Plank = ({ light, frame, angle, ...node }: NodeProps & { light: string; frame: string }): Element => (
  <node {...node} width={240} height={88}>
    <Ske name={light} of={`Home1/${frame}Light`} angle={angle} active={false} />
    <Spr frame={`Texture/${frame}`} angle={angle} />
  </node>
);

/**
 * In skeKillBug, x and y come after the spread and replace the floor position, because the parent
 * node already stands at the hero's place. Mice with an odd index get -1, so neighbours in the
 * list face opposite ways. blockForRemoveBug comes after the buttons and so lies over them, but
 * nodeTop follows it and stays above. nodeTop has no height and is pinned to the top of the
 * screen, so the tips button at y -280 hangs 280 below that edge.
 */
export default (
  <node name="Home1" {...design}>
    <Home1 />
    <Spr name="sprBg" frame="Texture/hut" />
    <Outside of="Texture" />
    <Ske name="skeWindow" of="Home1/window" play="men-1" {...window} />
    <node name="boxWindow" {...window} width={220} height={220} />
    <node name="btnVase" {...at(places.watch)} width={100} height={104}>
      <Button />
      <Spr name="sprVaseLight" frame="Texture/watchLight">
        <ComBubbleScaleAnim endScale={1.06} duration={0.5} />
      </Spr>
      <Spr name="sprVase" frame="Texture/watch" />
    </node>
    <Radio name="skeBabyBed" active={false} />
    <Spr name="sprDresser" frame="Texture/dresser" {...standing(places.dresser)} />
    <Ske name="skeFirewoodInstove" of="3966_daoju" {...inStove} />
    <Fire of="Texture" active={false} />

    <Ske name="skeBadBedLight" of="Home1/bedLight" {...at(places.bed)} active={false} />
    <Spr name="sprBadBed" frame="Texture/badBed" {...standing(places.bed)} />
    <Spr name="sprGoodBed" frame="Texture/goodBed" {...standing(places.bed)} active={false}>
      <PopIn from={0.85} isSolid />
    </Spr>
    <node name="boxBadBed" {...bed} width={340} height={160} />
    <Ske name="skeRoleSitAtBed" of="4054_girl" play="idle1" {...onFloor(places.onBed)} active={false} />

    {places.mice.map((place, i) => (
      <Figure
        name={`nodeBug${i + 1}`}
        skeleton="Figures/animals/mouse"
        {...onFloor(place, i % 2 ? -1 : 1)}
        active={false}
      />
    ))}
    <Dog {...onFloor(places.dog)} active={false} />
    {/* the node is moved to 211, -95; he kneels beside the stove then */}
    <node name="nodeSkeKillBug" {...at(places.hero)} active={false}>
      <Ske name="skeKillBug" of="hero" play="walk" {...onFloor(places.hero)} x={-128} y={0} />
    </node>
    <Ske name="skeRoleSit" of="4054_girl" play="ku" {...onFloor(places.chair, -1)} />
    <Ske name="skeHero" of="hero" {...onFloor(places.hero)} />

    <ColdLight of="Texture" />
    <WarmLight of="Texture" active={false} />
    <NightLight of="Texture" />

    {/* these keep their own colours */}
    <SnowIn />
    <node name="nodeTalk" {...at(places.hero, 56, 582)} active={false}>
      <PopIn />
      <Speech tail="down" width={290} height={100} />
    </node>
    <Ske name="skeFixWindow" of="4053_xiuli" play="play" {...window} active={false} />
    <Ske name="skeFixBed" of="4053_xiuli" play="play" {...bed} active={false} />
    <Burst name="ptDone" kind="sparks" waits />
    <Plank name="sprWoodWindow" light="skeWoodWindow" frame="plankWindow" {...at(places.windowPlank)} angle={-7} />
    <Plank name="sprWoodBed" light="skeWoodBed" frame="plankBed" {...at(places.bedPlank)} angle={6} />
    <Ske name="skeJianTou" of="Home1/dragHand" {...at(places.bedPlank)} active={false} />

    <Btn name="btnChangeLight" text="柴火生火" size="M" {...at(places.stove, -28, -34)} active={false} />
    <Btn name="btnBabyBed" text="放置收音机" kind="sure" size="M" {...at(places.shelf, 0, 50)} active={false} />
    <Btn name="btnWashLeg" text="开始按摩治疗" kind="sure" x={-190} y={-470} active={false} />
    <node name="blockForRemoveBug" {...design} active={false}>
      <BlockInput />
    </node>
    <node name="nodeTop" {...design} height={0}>
      <Widget to="screen" top={0} />
      {/* under the hall's bar and the task that it unfolds */}
      <Btn name="btnTips" text="提示" kind="quiet" size="M" width={120} x={300} y={-280} active={false} />
    </node>
  </node>
);
