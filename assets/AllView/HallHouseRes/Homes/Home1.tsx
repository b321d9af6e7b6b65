import { Home1 } from '#activities/home/home1/Home1.ts';
import { BlockInput, Button, design, type Element, Widget } from '#engine';
import { PopIn } from '#framework';
import { Btn, Figure, Speech } from '#skin';
import { Fire, Gloom, Outside, type Place, Ske, SnowIn, Spr } from '../parts/things.tsx';

/** A plank on the floor; the frame around it shines while it is needed. */
const Plank = ({ name, light, frame, ...node }: Place & { light: string; frame: string }): Element => (
  <node {...node} name={name} width={210} height={100}>
    <Ske name={light} of={`Home1/${frame}Light`} x={0} y={0} active={false} />
    <Spr name="sprPlank" frame={`Texture/${frame}`} x={0} y={0} />
  </node>
);

export default (
  <node name="Home1" {...design}>
    <Home1 />
    <Spr name="sprBg" frame="Texture/hut" x={0} y={0} />
    <Outside x={-200} y={300} />
    <Ske name="skeWindow" of="Home1/window" play="men-1" x={-200} y={300} />
    <node name="boxWindow" x={-200} y={300} width={240} height={240} />
    <Ske name="skeFixWindow" of="4053_xiuli" play="play" x={-200} y={290} active={false} />
    <node name="btnVase" x={-14} y={312} width={92} height={92}>
      <Button />
      <Spr name="sprVaseLight" frame="Texture/watchLight" x={0} y={0} />
      <Spr name="sprVase" frame="Texture/watch" x={0} y={0} />
    </node>
    <Ske name="skeBabyBed" of="Home1/radio" x={130} y={279} active={false} />
    <Ske name="skeFirewoodInstove" of="3966_daoju" x={270} y={14} />
    {[
      [206, -62],
      [332, -70],
      [58, -58],
    ].map(([x, y], i) => (
      <Ske name={`nodeBug${i + 1}`} of="Home1/mouse" x={x} y={y} active={false} />
    ))}

    <Spr name="sprBadBed" frame="Texture/badBed" x={-150} y={-96} />
    <Spr name="sprGoodBed" frame="Texture/goodBed" x={-150} y={-96} active={false}>
      <PopIn from={0.85} />
    </Spr>
    <Ske name="skeBadBedLight" of="Home1/bedLight" x={-150} y={-110} active={false} />
    <node name="boxBadBed" x={-150} y={-110} width={380} height={200} />
    <Ske name="skeFixBed" of="4053_xiuli" play="play" x={-150} y={-90} active={false} />
    <Gloom />
    <Fire active={false} />
    <Ske name="skeRoleSitAtBed" of="4054_girl" play="idle1" x={-90} y={-234} active={false} />
    <Figure name="skeCat" skeleton="Figures/animals/dog" x={-258} y={-300} scale={0.8} active={false} />
    <Spr name="sprChair" frame="Texture/chair" x={112} y={-88} />
    <Ske name="skeRoleSit" of="4054_girl" play="ku" x={112} y={-186} />
    <Figure name="skeHero" skeleton="Figures/people/hero" x={226} y={-470} />
    <node name="nodeTalk" x={-10} y={-286} active={false}>
      <PopIn />
      <Speech tail="right" width={290} height={100} />
    </node>

    <SnowIn />

    <Plank name="sprWoodWindow" light="skeWoodWindow" frame="plankWindow" x={-30} y={-470} />
    <Plank name="sprWoodBed" light="skeWoodBed" frame="plankBed" x={-236} y={-420} />
    <Ske name="skeJianTou" of="Home1/dragHand" x={-236} y={-430} active={false} />

    {/* it is moved to 211, -95: then the wood lies in the stove */}
    <node name="nodeSkeKillBug" x={10} y={-390} active={false}>
      <Ske name="skeKillBug" of="Home1/kindling" play="" x={59} y={109} />
    </node>
    <Btn name="btnChangeLight" text="柴火生火" size="M" x={262} y={-128} active={false} />
    <Btn name="btnBabyBed" text="放置收音机" kind="sure" size="M" x={84} y={224} active={false} />
    <Btn name="btnWashLeg" text="开始按摩治疗" kind="sure" x={-80} y={-440} active={false} />
    <node name="blockForRemoveBug" {...design} active={false}>
      <BlockInput />
    </node>
    <node name="nodeTop" {...design} height={100}>
      <Widget to="screen" top={150} />
      <Btn name="btnTips" text="提示" kind="quiet" size="M" width={120} x={300} active={false} />
    </node>
  </node>
);
