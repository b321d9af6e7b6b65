/*
 * Lays out the search for clues in the shared NewHome room. One list feeds both the boxes in the
 * room and the cards on the board, so a clue's box, icon and label carry the same number. The cold
 * light tints what comes before it; the clues follow it to keep their colours, and the father and
 * the dog, who follow it too, get a bluish tint from their own node instead. The boxes and the
 * board start inactive, and the board hangs from the top of the screen.
 */
import { Home41 } from '#activities/home/Home41.ts';
import type { Point } from '#art/brush.ts';
import { design, type Element, Sprite, Widget } from '#engine';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Board, Btn, Icon, Text } from '#skin';
import { NewHome } from '../parts/newHome.tsx';
import { places } from '../parts/places.ts';
import { at, ColdLight, Dog, NightLight, onFloor, Ske, SnowIn, Spr, standing } from '../parts/things.tsx';
import { Band, Top } from '../parts/top.tsx';

/**
 * The order is the numbering: the first entry makes btnBox1, sprIcon1 and labName1, so moving an
 * entry renumbers all three. Place and size shape the box in the room, while frame and scale serve
 * only the picture on the card. The cards stand 180 apart, from -270 to 270, and their middle of
 * 1.5 suits four entries only.
 */
const clues: { text: string; frame: string; scale: number; place: Point; size: Point }[] = [
  { text: '落下的钱包', frame: 'wallet', scale: 0.62, place: places.wallet, size: [160, 124] },
  { text: '整齐的老婆', frame: 'mother', scale: 0.84, place: [places.mother[0] + 10, 196], size: [200, 440] },
  { text: '完好的物资', frame: 'supplies', scale: 0.44, place: [places.supplies[0], 70], size: [220, 190] },
  { text: '大开的窗户', frame: 'bone', scale: 0.8, place: places.window, size: [280, 250] },
];

/**
 * A larger glint beats more slowly: a side of 96 gives a duration of 0.8 and one of 64 about 0.53,
 * so the two in a box do not keep step.
 */
const Glint = ({ x, y, side }: { x: number; y: number; side: number }): Element => (
  <node x={x} y={y} width={side} height={side} color={0xfff078}>
    <ComBubbleScaleAnim endScale={0.4} duration={side / 120} />
    <Sprite frame="skin/specks/spark" />
  </node>
);

/** The morning on which the baby is gone. */
export default (
  <node name="Home41" {...design}>
    <Home41 />
    <NewHome window="TextureHome41/openWindow" />
    <Spr name="sprBabyBed" frame="Texture3/cradle" {...standing(places.cradle)} />
    <Ske name="skeRole" of="family/mother" play="miss" {...onFloor(places.mother)} />
    <ColdLight of="TextureHome41" />
    <NightLight of="Texture3" />

    {/* the clues keep their own colours */}
    <Spr frame="TextureHome41/supplies" {...at(places.supplies, 0, 62)} />
    <node color={0xe2ecff}>
      <Ske name="skeHero" of="family/father" play="search" {...onFloor(places.father, -1)} />
      <Dog play="lie" {...onFloor([248, 500], -1)} />
    </node>
    <Spr frame="TextureHome41/bone" {...at(places.window, 10, -72)} />
    <Spr frame="TextureHome41/wallet" {...at(places.wallet)} />
    <SnowIn />
    {clues.map(({ place, size: [width, height] }, i) => (
      <node name={`btnBox${i + 1}`} {...at(place)} width={width} height={height} active={false}>
        <Glint x={64} y={-26} side={96} />
        <Glint x={-58} y={-44} side={64} />
      </node>
    ))}

    <Btn name="btnFindLine" text="寻找线索" width={236} x={-12} y={-470} />
    <Top title="寻找宝宝失踪线索" below />
    <node name="nodeBoard" width={design.width} height={0} active={false}>
      <Widget to="screen" top={0} />
      <Band height={170} />
      <Board kind="dark" width={400} height={56}>
        <Widget to="screen" bottom={40} />
        <Text look="light" text="点一点屋里可疑的地方" />
      </Board>
      {clues.map(({ text, frame, scale }, i) => (
        <Board x={(i - 1.5) * 180} y={-72} width={168} height={128}>
          <Icon name="sprUnknown" frame="Texture/Things/magnifier" side={60} opacity={110} />
          <Board name={`sprIcon${i + 1}`} kind="cardOn" width={168} height={128}>
            <PopIn from={1.4} />
            <Spr frame={`TextureHome41/${frame}`} y={18} scale={scale} />
            <Icon name="sprTick" frame="Texture/Things/tick" x={62} y={42} side={36} />
          </Board>
          <Text name={`labName${i + 1}`} look="small" y={-36} text={text} />
        </Board>
      ))}
    </node>
  </node>
);
