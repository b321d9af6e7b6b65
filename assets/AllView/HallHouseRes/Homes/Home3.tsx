/*
 * Lays out the old hut together with all that can replace it. Each new piece follows its old one
 * at the same place and starts inactive, so once shown it lies over the old. The five spots match
 * the five wads on the tray, which lie 136 apart, from -272 for the first to 272 for the last. The
 * spot for the walls is by far the largest and comes last, so going through the spots in order
 * meets the smaller ones first. Spots, tray and buttons come after the lights and are not tinted.
 */
import { Home3 } from '#activities/home/home3/Home3.ts';
import { design, type Element, type NodeProps, Sprite } from '#engine';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Btn, Burst, Text } from '#skin';
import { places } from '../parts/places.ts';
import { at, Dog, Fire, NightLight, Outside, onFloor, Radio, Ske, Spr, standing, WarmLight } from '../parts/things.tsx';
import { Top } from '../parts/top.tsx';

/**
 * The old and the new figure both spread this, so changing one for the other makes no jump in
 * place, size or direction.
 */
const girl = onFloor([224, 430], -1);

/** Where money may be dropped, with a mark that says what it buys. */
const Spot = ({ text, markY = 0, ...node }: NodeProps & { text: string; markY?: number }): Element => (
  <node {...node}>
    <Spr frame="Extension/slot" y={markY}>
      <ComBubbleScaleAnim endScale={1.06} duration={0.6} />
      <Text look="sign" text={text} />
    </Spr>
  </node>
);

/**
 * A piece that can be bought. The active prop comes after the spread, so a caller cannot make it
 * start visible. The PopIn sits inside, so each piece brings its own entrance.
 */
const New = (props: NodeProps & { frame: string }): Element => (
  <Spr {...props} active={false}>
    <PopIn from={0.8} isSolid />
  </Spr>
);

/** The hut, and all that it becomes. */
export default (
  <node name="Home3" {...design}>
    <Home3 />
    <Spr name="sprBg" frame="Texture/hut" />
    <Spr name="sprNewBg" frame="Texture3/home" active={false} />
    <Outside of="Texture" />
    <Ske name="skeWindow" of="Home1/window" play="men-3" {...at(places.window)} />
    <New name="sprNewWindow" frame="Texture3/window" {...at(places.window)} />
    <Radio name="skeRadio" />
    <Fire of="Texture" />
    <Spr name="sprDresser" frame="Texture/dresser" {...standing(places.dresser)} />
    <New name="sprNewDresser" frame="Texture3/dresser" {...standing(places.dresser)} />
    <Spr name="sprGoodBed" frame="Texture/goodBed" {...standing(places.bed)} />
    <New name="sprNewBed" frame="Texture3/bed" {...standing(places.bed)} />
    <Dog {...onFloor([-256, 390])} />
    <Ske name="skeRoleOld" of="4054_girl" play="idle3" {...girl} />
    <Ske name="skeRoleNew" of="family/mother" play="idle3" {...girl} active={false} />
    <Ske name="skeHero" of="family/father" play="plan" {...onFloor([-24, 490])} />
    <WarmLight of="Texture3" />
    <NightLight of="Texture" />

    <node name="nodeSpots" active={false}>
      <Spot name="boxBed" text="换新床" {...at(places.bed, -20, 80)} width={290} height={160} />
      <Spot name="boxGirl" text="换新衣" x={224} y={-220} markY={-70} width={170} height={420} />
      <Spot name="boxDresser" text="换新柜" {...at(places.dresser, 0, 100)} width={160} height={180} />
      <Spot name="boxWindow" text="换新窗" {...at(places.window)} width={200} height={200} />
      {/* all of the walls that the others leave */}
      <Spot name="boxBg" text="翻新墙" x={140} y={400} width={1300} height={680} />
    </node>
    <node name="nodeDone" active={false}>
      <Ske name="skePuff" of="chores/puff" play="play" />
      <Burst name="ptDone" kind="sparks" waits />
    </node>
    <Top title="装修房间" />
    <node name="nodeMoney" {...at(places.money)} active={false}>
      <Sprite frame="AllView/HallHouseRes/Extension/tray" />
      {[1, 2, 3, 4, 5].map(i => (
        <Spr name={`sprMoney${i}`} frame="Extension/wad" x={(i - 3) * 136} y={4} />
      ))}
    </node>
    <Ske name="skeJianTou" of="chores/payHand" {...at(places.money)} active={false} />
    <Btn name="btnStart" text="开始扩建" width={250} x={200} y={-474} />
  </node>
);
