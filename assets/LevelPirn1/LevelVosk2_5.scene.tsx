/*
 * Lays out an office level in which things found in the scene are dragged to a woman, and a rope
 * of up to twelve lengths hangs from a bough. There is no tray: what can be dragged lies among the
 * scenery, either as a picture or as a spot with a picture or figure inside. All of it forms a
 * single scene, drawn back to front.
 */
import { Layout } from '#engine';
import { LevelVosk2_5 } from '#levels/find/LevelVosk2_5/LevelVosk2_5.ts';
import { bough, link, places, stands } from '#levels/find/LevelVosk2_5/places.ts';
import { lines, title } from '#levels/find/LevelVosk2_5/words.ts';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { clipsIn, Figure, OfficeScene, picturesAt, Spot, standing } from './parts/scene.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelVosk2_5';

/**
 * The part of each length that lies over its neighbour. With a height of 60 and a link of 50 it
 * would be 10, and each further length would add 50.
 */
const overlap = places.rope_1[3] - link;

/**
 * Anchored at its top, the column grows downwards from the bough, with the handle last. The
 * lengths start inactive. `as const` keeps the numbers literal, so that `rope_${i}` can be checked
 * against the picture names.
 */
const rope = (
  <node name="ropes" x={bough.x} y={overlap / 2 - bough.y} anchor={[0.5, 1]}>
    <Layout kind="column" spacingY={-overlap} />
    {([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const).map(i => (
      <Picture name={`rope_${i}`} active={false} />
    ))}
    <Picture name="handle" />
  </node>
);

/**
 * The woman is there twice with one skeleton: the first lies behind the rope, the second, inactive
 * and playing `saved`, in front of it. The four clothing spots are active from the start, though
 * the pictures in them are not. boxWoman comes last and so lies over the rest.
 */
const stranded = [
  <Picture name="sky" />,
  <node name="sunrise">
    <Picture name="sun" />
  </node>,
  <Picture name="map_1" />,
  <Picture name="map_2" />,
  <Picture name="brand_2" />,
  // what can be taken lies over it, and so stands out
  <Picture name="dawnLight" blend="multiply" />,
  <Picture name="brand_1" />,
  <Picture name="paddle_2" />,
  <Picture name="paddle_1" />,
  <Picture name="map_3" />,
  <Picture name="net" />,
  <Picture name="grass" />,
  <Spot name="skeSnakeBox" at={[-350, 314, 160, 146]}>
    <Figure name="skeSnake" skeleton={`${own}/snake`} y={-65} />
  </Spot>,
  <Spot name="skePigeonBox" at={[240, -452, 132, 116]}>
    <Figure name="skePigeon" skeleton={`${own}/pigeon`} animation="fly" x={-12} y={-56} scale={[-1, 1]} />
  </Spot>,
  <Picture name="clothes_2" active={false} />,
  <Figure name="skeMan" skeleton={`${own}/he`} animation="anxious" {...standing(stands.he)} />,
  <Figure name="skeWoman" skeleton={`${own}/she`} {...standing(stands.she, -1)} />,
  rope,
  <Figure name="skeWoman2" skeleton={`${own}/she`} animation="saved" active={false} {...standing(stands.she, -1)} />,
  <Spot name="kuziBox" at={[-256, -46, 160, 112]}>
    <Picture name="clothes_1" active={false} />
  </Spot>,
  <Spot name="waitaoBox" at={[-276, -200, 196, 154]}>
    <Picture name="clothes" active={false} />
  </Spot>,
  <Spot name="hariBox" at={[-330, -400, 280, 200]}>
    <Picture name="hair" active={false} />
  </Spot>,
  <Spot name="xieziBox" at={[256, 356, 116, 116]} angle={270}>
    <Picture name="shoe" active={false} />
  </Spot>,
  // it reaches up the rope, where a player may aim just as well
  <Spot name="boxWoman" at={[40, -440, 190, 920]} />,
];

/**
 * The first answer count, 11, equals the number of drags in the example.
 */
export default (
  <OfficeScene
    script={<LevelVosk2_5 />}
    title={title}
    clips={clipsIn(own, lines)}
    answers={[11, 0, 0, 0]}
    scenes={[stranded]}
  >
    <Bubble name="bubbleGirl" x={222} y={-80} lean={0.4} widest={290} />
    <Bubble name="bubbleMan" x={-150} y={366} widest={310} />
  </OfficeScene>
);
