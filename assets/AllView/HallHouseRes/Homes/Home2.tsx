/*
 * Lays out the scene in which the girl is bandaged, with the hut already mended: the window
 * boarded, the stove lit and the good bed in place. The lights come before the board and the
 * button, which therefore keep their own colours.
 */
import { Home2 } from '#activities/home/home2/Home2.ts';
import { design } from '#engine';
import { Board, Btn, Icon, Text } from '#skin';
import { places } from '../parts/places.ts';
import { at, Fire, NightLight, Outside, onFloor, Ske, Spr, standing, WarmLight } from '../parts/things.tsx';
import { Top } from '../parts/top.tsx';

/**
 * The box and the puff share this point, so the effect appears where the leg's box lies.
 */
const leg = at(places.chair, -56, 50);
/**
 * The order must match the icons: entry i labels item_504 + i, so the last one belongs to
 * item_507.
 */
const remedies = ['纱布', '消毒水', '解毒剂', '预防针'];
/**
 * Centres four columns 150 apart, from -225 for 0 to 225 for 3. Another number of remedies needs
 * another middle than 1.5.
 */
const xOf = (i: number) => (i - 1.5) * 150;

/** First aid in the hut. */
export default (
  <node name="Home2" {...design}>
    <Home2 />
    <Spr name="sprBg" frame="Texture/hut" />
    <Outside of="Texture" />
    <Ske name="skeWindow" of="Home1/window" play="men-3" {...at(places.window)} />
    <Fire of="Texture" />
    <Spr name="sprDresser" frame="Texture/dresser" {...standing(places.dresser)} />
    <Spr name="sprGoodBed" frame="Texture/goodBed" {...standing(places.bed)} />
    <Ske name="skeRole" of="4054_girl" play="idle1" {...onFloor(places.chair, -1)} />
    <Ske name="skeHero" of="hero" {...onFloor([-30, 380])} />
    <WarmLight of="Texture" />
    <NightLight of="Texture" />

    <node name="boxLeg" {...leg} width={170} height={110} />
    <Ske name="skeBaoZa" of="chores/puff" play="dj-1" {...leg} scale={0.6} active={false} />
    <Board name="nodeBoard" kind="plaque" y={-456} width={640} height={156}>
      {remedies.map((text, i) => (
        <Text look="small" x={xOf(i)} y={-38} text={text} />
      ))}
      {remedies.map((_, i) => (
        <Icon
          name={`sprIcon${i + 1}`}
          frame={`Texture/Icon/item_${504 + i}`}
          x={xOf(i)}
          y={22}
          side={126}
          scale={0.7}
        />
      ))}
    </Board>
    <Btn name="btnStart" text="开始包扎" width={230} x={-244} y={-310} />
    <Top title="替老婆包扎治疗" />
  </node>
);
