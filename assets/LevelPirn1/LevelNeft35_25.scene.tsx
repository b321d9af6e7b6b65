/*
 * Lays out a farm on which twelve notes are spent, one for each thing to be improved. The old
 * state of a thing is active and its new state lies ready but inactive, with names and places from
 * the level's own module. Over the pictures lie the spots that receive what is dragged, and the
 * tray holds the pile of notes. Node names tie these parts to the level's script, so they must
 * match it.
 */
import { Particles } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import type { Place } from '#levels/base/picture/places.ts';
import { LevelNeft35_25 } from '#levels/find/LevelNeft35_25/LevelNeft35_25.ts';
import { climb, couple, places } from '#levels/find/LevelNeft35_25/places.ts';
import { task, title } from '#levels/find/LevelNeft35_25/words.ts';
import { Steam } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { Figure, OfficeScene, Pile, picturesAt, Spot, standing, TrayNote, within } from './parts/scene.tsx';

/**
 * A picture takes its place from its name, so a new one needs an entry in the places first.
 */
const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelNeft35_25';
const { he, she } = couple;
/**
 * Used for both the man and the armchair that replaces him, so the swap happens on one spot.
 */
const seat = standing(he);

/**
 * Later nodes lie over earlier ones. The woman's node is centred 200 above her feet and her figure
 * 200 below that centre, so the feet land on her place while the node covers her whole body for
 * dragging. Her negative x scale turns her round. The hen's wish is a child of the hen and shows
 * only with her, so its place is converted to her coordinates.
 */
const farm = [
  <Picture name="level7110_map_1" />,
  <Picture name="level7110_map_2" active={false} />,
  <Picture name="level7110_map_3" />,
  <Picture name="level7110_map_4" active={false} />,
  <Picture name="level7110_refrigerator_1" />,
  <Picture name="level7110_refrigerator_2" active={false} />,
  <Figure name="2880_door_ske" skeleton={`${own}/door`} />,
  <Picture name="level7110_door" active={false} />,
  <Figure name="2881_window_ske" skeleton={`${own}/window`} />,
  <Picture name="level7011_window" active={false} />,
  <Picture name="ropeWanted">
    <ComBubbleScaleAnim endScale={1.03} duration={0.5} />
  </Picture>,
  <Picture name="level7011_line_2" active={false} />,
  <Picture name="level7011_line_3" active={false} />,
  <Picture name="level7110_chicken_1" />,
  <Picture name="level7110_chicken_2" active={false}>
    <Picture name="henWish" {...within(places.level7110_chicken_2, places.henWish)}>
      <ComBubbleScaleAnim endScale={1.08} duration={0.4} />
    </Picture>
  </Picture>,
  <Picture name="level7110_nvPu" active={false} />,
  <Figure name="2878_man_ske" skeleton={`${own}/he`} animation="idle_1" {...seat} />,
  <Figure name="2882_people_ske" skeleton={`${own}/armchair`} animation="idle_2" {...seat} active={false} />,
  <Figure name="2883_man_ske" skeleton={`${own}/lad`} x={274} y={-518} scale={0.62} active={false} />,
  <Picture name="level7110_fire_1" />,
  <Picture name="level7110_fire_2" active={false}>
    <Steam y={60} width={60} />
  </Picture>,
  <node name="boxNaiNai" x={she.x} y={200 - she.y} width={168} height={400}>
    <Figure name="2879_woman_ske" skeleton={`${own}/she`} animation="idle_1" y={-200} scale={[-she.scale, she.scale]} />
    <node name="naiNaiMiddle" width={20} height={20} />
  </node>,
  <Picture name="level7011_line_1" />,
  <node name="sleet" x={200} y={920} width={1300} height={10}>
    <Particles
      frame="skin/specks/flake"
      rate={64}
      life={[3.6, 4]}
      speed={[420, 520]}
      direction={[-106, -102]}
      sizes={[9, 11]}
      opacities={[210, 210]}
      warm
    />
  </node>,
];

// Of two that a note meets the earlier wins: so he is dressed before he is seated, and the hen shod before she hires.
const him: Place = [-340, -40, 220, 356];
const chicken: Place = [-76, 82, 190, 242];
/**
 * Shared by the spot that takes the rope and the one that takes the note for it, so the note goes
 * where the rope was hung. The latter starts inactive.
 */
const wall: Place = [-150, -250, 112, 320];
/**
 * The house comes last in its layer, because its area from -150 to 400 takes in the window and the
 * wall and overlaps the door; placed earlier it would win notes meant for them. The spots for the
 * rope and for leading her aside take no notes and stay outside `boxLayer`. The three positions
 * negate their y, since the places count downwards and nodes upwards.
 */
const spots = [
  <node name="boxLayer">
    <Spot name="box_yeye" at={him} />
    <Spot name="box_yeye_bandeng" at={him} />
    <Spot name="box_door" at={[-24, -144, 114, 224]} />
    <Spot name="box_window" at={[156, -170, 170, 164]} />
    <Spot name="box_caigang" at={[140, -420, 170, 190]} />
    <Spot name="box_fire" at={[-180, 346, 210, 170]} />
    <Spot name="box_chicken" at={chicken} />
    <Spot name="box_chicken_xie" at={chicken} />
    <Spot name="box_nainai" at={[84, 60, 280, 410]} />
    <Spot name="box_shengzi" at={wall} active={false} />
    <Spot name="box_moon" at={[-360, -480, 230, 200]} />
    <Spot name="box_fangzi" at={[-150, -260, 550, 330]} />
  </node>,
  <Spot name="box_qiangBi" at={wall} />,
  <Spot name="box_out" at={[84, 170, 90, 200]} />,
  <node name="position1" x={climb.x} y={-climb.foot} />,
  <node name="position2" x={climb.x} y={-climb.roof} />,
  <node name="position3" x={60} y={-climb.roof} />,
];

/** Spent from left to right. */
const notes = Array.from({ length: 12 }, (_, i) => <Picture name="money" x={i * 14 - 77} y={12} angle={11 - i * 2} />);

/**
 * The twelve answers match the twelve notes and the twelve spots in `boxLayer`, so a change to one
 * must reach the others. The notes fan evenly about the middle: x runs from -77 to 77 and the
 * angle from 11 to -11.
 */
export default (
  <OfficeScene
    script={<LevelNeft35_25 />}
    title={title}
    answers={[12, 0, 0, 0]}
    scenes={[[farm, spots]]}
    tray={[<TrayNote text={task} />, <Pile top={<Picture name="money" y={22} />}>{notes}</Pile>]}
  >
    <Bubble name="bubble" />
  </OfficeScene>
);
