/*
 * Lays out an office level in which fourteen IOUs are dragged from a pile onto spots in a room.
 * Room, spots and sleeve are stacked in that order as one scene, while the pile, the task note and
 * the slide cue sit in the tray. Spots whose names differ only after the underscore stand for one
 * answer: the example gets tip 5 from both box4_1 and box4_4. The `at` rectangles give left, top,
 * width and height with y growing downwards, whereas x and y on nodes grow upwards.
 */
import { LevelVosk1_91 } from '#levels/find/LevelVosk1_91/LevelVosk1_91.ts';
import { couple, places } from '#levels/find/LevelVosk1_91/places.ts';
import { task, title } from '#levels/find/LevelVosk1_91/words.ts';
import { Steam } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { Figure, OfficeScene, Pile, picturesAt, SlideCue, Spot, standing, TapCue, TrayNote } from './parts/scene.tsx';

const Picture = picturesAt(places);
/**
 * Skeleton paths are this prefix plus a key of the level's skels file, such as `he` or `she`.
 */
const own = 'LevelPirn1/LevelVosk1_91';
const { he, she } = couple;

/**
 * Later entries lie over earlier ones, so the order matters: the people come after the back
 * furniture and before table_2 and the food, and map_5 multiplies over everything. Most pictures
 * come in pairs, with one of the two inactive at the start.
 */
const room = [
  <Picture name="map_2" />,
  <Picture name="map_1" active={false} />,
  <Picture name="map_4" />,
  <Picture name="map_3" active={false} />,
  <Picture name="windows_1" />,
  <Picture name="map_6" opacity={0} />,
  <Picture name="door_2" />,
  <Picture name="door_1" active={false} />,
  <Picture name="fan_2" />,
  <Picture name="fan_1" active={false} />,
  <Picture name="cabinet_2" />,
  <Picture name="cabinet_1" active={false} />,
  <Picture name="cabinet_4" />,
  <Picture name="cabinet_3" active={false} />,
  <Picture name="table_4" />,
  <Picture name="table_3" active={false}>
    <Steam x={-10} y={104} width={40} />
  </Picture>,
  <Picture name="vase_2" />,
  <Picture name="vase_1" active={false} />,
  <Picture name="broom_2" />,
  <Picture name="broom_1" active={false} />,
  <Figure name="skeMan" skeleton={`${own}/he`} {...standing(he)} />,
  <Figure name="skeWoman" skeleton={`${own}/she`} {...standing(she, -1)} />,
  <Picture name="table_2" />,
  <Picture name="table_1" active={false} />,
  <Picture name="food_2" />,
  <Picture name="food_1" active={false}>
    <Steam y={10} width={90} />
  </Picture>,
  <Picture name="watch" active={false} />,
  <Picture name="map_5" blend="multiply" />,
];

// Of two that an IOU meets the earlier wins, so the table's lie around the crab and the watch.
const spots = (
  <node name="boxLayer">
    <Spot name="box0" at={[-340, -456, 216, 120]} />
    <Spot name="box1" at={[-152, -322, 140, 274]} />
    <Spot name="box2" at={[8, -440, 200, 140]} />
    <Spot name="box3" at={[-116, 64, 180, 100]} />
    <Spot name="box4_1" at={[-176, 364, 176, 140]} />
    <Spot name="box4_2" at={[-186, 314, 26, 66]} />
    <Spot name="box4_3" at={[76, 328, 110, 40]} />
    <Spot name="box4_4" at={[0, 364, 176, 140]} />
    <Spot name="box5" at={[-350, -20, 168, 454]} />
    <Spot name="box6" at={[180, 10, 170, 420]} />
    <Spot name="box7" at={[240, -240, 112, 220]} />
    <Spot name="box8" at={[12, -206, 200, 160]} />
    <Spot name="box9" at={[-146, 206, 200, 146]} />
    <Spot name="box10" at={[-376, -296, 208, 230]} />
    <Spot name="box11" at={[68, 244, 100, 100]} active={false} />
    <Spot name="box12_1" at={[-500, -917, 1000, 450]} />
    <Spot name="box12_2" at={[-118, -467, 120, 136]} />
    <Spot name="box12_3" at={[8, -298, 220, 90]} />
    <Spot name="box13_1" at={[-170, -40, 390, 100]} />
    <Spot name="box13_2" at={[-500, 440, 320, 477]} />
    <Spot name="box13_3" at={[180, 440, 320, 477]} />
  </node>
);

/**
 * Lies after the spots in the scene, and its lower edge overlaps the top of box11, from 244 to
 * 260.
 */
const sleeve = (
  <Spot name="shoubiBox" at={[84, 130, 140, 130]}>
    <TapCue x={8} y={-4} scale={0.8} />
  </Spot>
);

/** The lowest goes first. */
const ious = Array.from({ length: 14 }, (_, i) => {
  // Runs 7, -6, 6, -5, 5 and so on down to 1 and 0, so the fourteen notes get fourteen different
  // places. Note 0 lies at x 77, y 2 and the last at x 0, y 16. The angle stays between -6 and 6.
  const out = (i % 2 ? -1 : 1) * ((14 - i) >> 1);
  return <Picture name="money" x={out * 11} y={16 - Math.abs(out) * 2} angle={((i * 5) % 13) - 6} />;
});

/**
 * The first answer count, 14, equals the number of IOUs in the pile; change them together.
 */
export default (
  <OfficeScene
    script={<LevelVosk1_91 />}
    title={title}
    answers={[14, 0, 0, 0]}
    scenes={[[room, spots, sleeve]]}
    tray={[
      <Pile top={<Picture name="money" y={20} />}>{ious}</Pile>,
      <TrayNote text={task} />,
      <SlideCue name="pileCue" y={136} angle={-90} />,
    ]}
  >
    <Bubble name="bubbleMan" x={-150} y={20} lean={1} widest={310} />
  </OfficeScene>
);
