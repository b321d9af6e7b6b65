/*
 * Lays out a desert scene in which a woman is stuck in quicksand beside a doorway with a stack of
 * doors. Things lying about are dragged to the doorway or moved aside, and each door has its own
 * drop spot there. The woman appears as three figures, stuck, knocking and cheering, of which the
 * first alone is active at the start. The order of the list is the order of drawing.
 */
import type { Place } from '#levels/base/picture/places.ts';
import { LevelVosk1_192 } from '#levels/find/LevelVosk1_192/LevelVosk1_192.ts';
import { doorway, places, stands } from '#levels/find/LevelVosk1_192/places.ts';
import { lines, noises, title } from '#levels/find/LevelVosk1_192/words.ts';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { clipsIn, Figure, OfficeScene, picturesAt, SlideCue, Spot, standing } from './parts/scene.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelVosk1_192';
const { stuck, knocking, free } = stands;

/**
 * A box of 260 by 300 with the doorway in its middle, shared by all nine door spots. Places count
 * y downwards and nodes upwards, which is why the nodes at the doorway take `-doorway.y`.
 */
const doorSpot: Place = [doorway.x - 130, doorway.y - 150, 260, 300];
/**
 * Used for both the doors and their spots. Number 5 has no figure, but an empty node holds its
 * position so that the indices of the others don't shift.
 */
const numbers = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/**
 * The woman's box runs from y 20 to 500, so its middle is at 260, and 260 - stuck.y turns her
 * standing place into a height within the box: for a stuck.y of 400 she would be at -140. The lip
 * of the quicksand comes after her and covers her lower part. The stone comes after `key2`, so it
 * can lie over it. Just `boxDoor1` starts active.
 */
const sinking = [
  <Picture name="bj" />,
  <Picture name="sun_2" />,
  <Picture name="desert" />,
  <Picture name="gate" />,
  <Picture name="cactus" />,
  <Picture name="nest" />,
  // the first lies on top
  <node name="door" x={doorway.x} y={-doorway.y}>
    {numbers.toReversed().map(i => (i === 5 ? <node /> : <Figure skeleton={`${own}/door${i}`} />))}
  </node>,
  <Picture name="sun" blend="add" active={false} />,
  <Picture name="tree" />,
  <Figure name="skeTree" skeleton={`${own}/tree`} active={false} />,
  <Picture name="cloud">
    <SlideCue name="cloudCue" y={-14} scale={1.2} color={0xff9a2a} active={false} />
  </Picture>,
  <Picture name="quicksand" />,
  <node name="meltwater" active={false}>
    <Picture name="pool" />
  </node>,
  <Spot name="skeGirlBox" at={[stuck.x - 130, 20, 260, 480]}>
    <Figure name="skeGirl" skeleton={`${own}/she`} animation="stuck" y={260 - stuck.y} scale={stuck.scale} />
  </Spot>,
  <Picture name="quicksandLip" />,
  <Picture name="wall" />,
  <Picture name="key1" />,
  <Picture name="key2" />,
  <Picture name="stone">
    <SlideCue name="stoneCue" angle={-90} y={6} color={0xff9a2a} active={false} />
  </Picture>,
  <Picture name="c4" />,
  <Picture name="egg" active={false} />,
  <Spot name="skeHammerBox" at={[-370, 188, 144, 150]}>
    <Figure name="skeHammer" skeleton={`${own}/hammer`} />
  </Spot>,
  <Spot name="skeGroundhogBox" at={[220, 136, 144, 164]}>
    <Figure name="skeGroundhog" skeleton={`${own}/groundhog`} y={-76} scale={[-1.05, 1.05]} />
  </Spot>,
  <Spot name="skeBirdBox" at={[-166, -232, 136, 112]}>
    <Figure name="skeBird" skeleton={`${own}/bird`} y={-46} scale={[-1, 1]} />
  </Spot>,
  <Spot name="skeLoveBox" at={[246, 40, 92, 92]} active={false}>
    <Picture name="heart" />
  </Spot>,
  <Figure name="skeBoom" skeleton={`${own}/boom`} x={doorway.x} y={-doorway.y} active={false} />,
  <Figure name="skeGirl2" skeleton={`${own}/she`} animation="knock" active={false} {...standing(knocking)} />,
  <Figure name="skeGirl3" skeleton={`${own}/she`} animation="cheer" active={false} {...standing(free)} />,
  <Spot name="birdHouseBox" at={[-336, -250, 156, 250]} />,
  <node name="boxLayer">
    {numbers.map(i => (
      <Spot name={`boxDoor${i}`} at={doorSpot} active={i === 1} />
    ))}
  </node>,
];

/**
 * The 8 in `answers` matches the eight real doors, 1 to 4 and 6 to 9. Clips are gathered from the
 * lines and from the values of `noises`, which are the names the sounds are stored under.
 */
export default (
  <OfficeScene
    script={<LevelVosk1_192 />}
    title={title}
    clips={clipsIn(own, [...lines, ...Object.values(noises)])}
    answers={[8, 0, 0, 0]}
    scenes={[sinking]}
  >
    <Bubble name="bubbleN1" x={124} y={-106} lean={1} widest={310} />
    <Bubble name="bubbleN2" x={-70} y={-20} lean={1} widest={310} />
    <Bubble name="bubbleMan" />
  </OfficeScene>
);
