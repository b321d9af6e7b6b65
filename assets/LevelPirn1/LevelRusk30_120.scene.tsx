/*
 * Builds an aircraft cabin to be put in order, with the views that can lie over it. The room holds
 * pictures, crew and drop spots under one scale, the foot holds the two bars and two commit
 * buttons, and RoomScene joins them with the script and the clips. Each sleeper has a standing
 * twin that starts inactive, and the broken seat likewise shares its place with several inactive
 * figures. Touch areas and the figures inside them are worked out from the same coordinates, so
 * that they stay together.
 */
import { BlockInput, type NodeProps, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { everywhere, nodeAt, type Place } from '#levels/base/picture/places.ts';
import { LevelRusk30_120 } from '#levels/repair/LevelRusk30_120/LevelRusk30_120.ts';
import { cabinScale, cast, places } from '#levels/repair/LevelRusk30_120/places.ts';
import { noises, title, verdicts } from '#levels/repair/LevelRusk30_120/words.ts';
import { Board, Btn, Confetti, Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { Commit, FillBar, RoomScene } from './parts/room.tsx';
import { Blank, clipsIn, Dark, Figure, picturesAt, Spot, standing, TapCue } from './parts/scene.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelRusk30_120';

/** Its place in the cabin, seen from the middle of the spot that holds it. */
const placed = (who: keyof typeof cast, spot: Place = [0, 0, 0, 0]): NodeProps => {
  // A child is placed from the middle of its parent, so the spot's middle is taken off the
  // figure's place. The spot [-460, 300, 280, 310] has its middle at x -320, so a figure standing
  // at x -300 gets 20. Without a spot the middle is 0 and the place stays as it is.
  const [{ x, y, scale }, middle] = [standing(cast[who]), nodeAt(spot)];
  return { x: x - middle.x, y: y - middle.y, scale };
};
const Crew = ({ who, at, active }: { who: keyof typeof cast; at: Place; active?: boolean }) => {
  // A key of cast thus also makes the node names: girlStand gives boxGirlStand and skeGirlStand.
  // Renaming a key renames both nodes.
  const name = who[0].toUpperCase() + who.slice(1);
  // Without the fallback an omitted active would be handed on as undefined.
  return (
    <Spot name={`box${name}`} at={at} active={active ?? true}>
      <Figure name={`ske${name}`} skeleton={`${own}/${who}`} {...placed(who, at)} />
    </Spot>
  );
};

/**
 * Used for the spot and again for the screws inside it; both must get the same area, or the screws
 * slip off the seat.
 */
const brokenSeat: Place = [-460, 300, 280, 310];

/**
 * The seat, its screws and the screwdriver all take their place from the seat entry in cast, so
 * that they meet; only the screws lie in a spot and need it as second argument. The blanks beiZi2
 * and rou2 borrow the place of a picture through nodeAt. For beiZi2 the spread has to come before
 * x, y, angle and scale, since later props win: it keeps what else nodeAt gives and lies at a spot
 * of its own.
 */
const room = (
  <node name="viewBG" scale={cabinScale}>
    <Picture name="cabin" />
    <Picture name="jiaShiMen" />
    <Picture name="guiZiMen" />
    <Picture name="huaOff" active={false} />
    <Crew who="girl" at={[220, -250, 230, 370]} />
    <Picture name="shouBa" />
    <Crew who="girlStand" at={[-34, -190, 190, 460]} active={false} />
    <Picture name="cart" />
    <Spot name="boxCanZhuoTop" at={[260, 70, 200, 114]} active={false} />
    <Spot name="boxCanZhuoBottom" at={[260, 120, 200, 320]} />
    <node name="beiZiLayer" />
    <Picture name="chuang" />
    <Figure name="skeYiZi" skeleton={`${own}/seat`} {...placed('seat')} active={false} />
    <Spot name="boxHuaiYiZi" at={brokenSeat} active={false}>
      <Figure name="skeDingZi" skeleton={`${own}/screws`} {...placed('seat', brokenSeat)} />
    </Spot>
    <Figure name="skeLuoSiDao" skeleton={`${own}/screwdriver`} animation="play_3" {...placed('seat')} active={false} />
    <Crew who="man" at={[-420, 170, 400, 440]} />
    <Crew who="manStand" at={[-240, 130, 190, 500]} active={false} />
    <Spot name="boxYanZhao" at={[-450, 220, 260, 190]} />
    <Spot name="boxYanZhaoStand" at={[-280, 90, 240, 180]} />
    <Picture name="napLight" blend="multiply" scale={1.26} />
    <Picture name="camera" />
    <node name="recording" x={-92} y={528} width={44} height={44} color={0xff2030}>
      <ComBubbleScaleAnim endScale={1.7} duration={0.4} />
      <Sprite frame="skin/specks/puff" />
    </node>
    <Picture name="snapshot">
      <TapCue x={50} y={-10} />
    </Picture>
    <Spot name="boxBiLu" at={[-150, -590, 220, 240]} />
    <Spot name="boxGuiZiMen" at={[200, -590, 260, 290]} />
    <TapCue name="lockerCue" x={350} y={385} scale={1.2} active={false} />
    <Picture name="wish" active={false} />
    <Picture name="yiFuMan" x={-78} y={222} />
    <Picture name="yiFuNv" x={78} y={222} />
    <Picture name="hua" x={-276} y={-34} angle={-34} />
    <Picture name="luoSiDao" x={112} y={-346} />
    <Picture name="jiuPing" x={128} y={-440} angle={-76} scale={1.15} />
    <Picture name="beiZi" x={70} y={-540} angle={-112} scale={1.2} />
    <Blank name="beiZi2" {...nodeAt(places.beiZi)} x={204} y={-556} angle={-68} scale={1.2} />
    <Picture name="yanZhao" active={false} />
    <node name="galley" active={false}>
      <Picture name="rou" x={-100} />
      <Blank name="rou2" {...nodeAt(places.rou)} />
      <Picture name="mian" x={100} />
      <Spot name="boxMaTong" at={[440, 130, 114, 114]} />
      <node name="beiZiMTLayer" />
    </node>
  </node>
);

/** The captain walks along the upper bar as the time runs out. */
const foot = [
  <Text look="light" size={26} x={-296} y={16} text="机长返回" />,
  <FillBar name="barImg" x={-36} y={16} width={370}>
    <node x={-185}>
      <Picture name="head" x={370} y={4} />
    </node>
  </FillBar>,
  <Text look="light" size={26} x={-296} y={-38} text="收拾进度" />,
  <node name="barLayer2" x={-36} y={-38}>
    <FillBar name="barImg2" width={370} fillRange={0} />
  </node>,
  <Commit />,
  <Commit name="btnCommit2" text="迎机长" active={false} />,
];

/**
 * The clips are the verdicts and the noises together, the same two lists from which the sounds are
 * made, so a new noise needs an entry there too. While zhaoPianView is active it covers
 * everything, and BlockInput keeps touches from reaching the cabin under it. In the upper bar of
 * the foot, the captain's head hangs in a node at -185, the left end of a bar 370 wide, so his x
 * of 370 is the right end and 0 would be the left.
 */
export default (
  <RoomScene
    script={<LevelRusk30_120 />}
    title={title}
    clips={clipsIn(own, [...Object.keys(verdicts), ...noises])}
    room={room}
    foot={foot}
  >
    <node name="zhaoPianView" active={false} {...nodeAt(everywhere)}>
      <BlockInput />
      <Dark opacity={190} />
      <Board kind="plaque" y={86} width={584} height={452} />
      <Picture name="photo" y={90} />
      <Text look="sign" size={34} y={360} text="糟了，打盹被拍下来了！" />
      <Btn name="boxClose" kind="sure" size="M" text="返回" x={-140} y={-210} width={220} />
      <Btn name="boxDel" size="M" text="删除" x={140} y={-210} width={220} />
    </node>
    <node name="failNode" active={false}>
      <node name="finale" active={false}>
        <Confetti x={-200} y={-300} />
        <Confetti x={200} y={-300} />
      </node>
      <Figure name="skeFailRole" skeleton={`${own}/captain`} animation="come" x={236} y={-1460} scale={[-1.1, 1.1]} />
      <Bubble x={244} y={-84} widest={260} />
    </node>
  </RoomScene>
);
