/*
 * Lays out the room of a repair level inside one background picture and passes it to RoomScene
 * with a foot of ten money bundles. What a repair brings in, such as the second floor, nan and
 * nv2, is in the tree from the start but inactive. The boots take two steps in the sample runs, a
 * tap on click and then money on click2, and both of these spots begin inactive too.
 */
import { Particles } from '#engine';
import { nodeAt } from '#levels/base/picture/places.ts';
import { LevelPirn1_45 } from '#levels/repair/LevelPirn1_45/LevelPirn1_45.ts';
import { cast, places } from '#levels/repair/LevelPirn1_45/places.ts';
import { title } from '#levels/repair/LevelPirn1_45/words.ts';
import { Confetti } from '#skin';
import { ProblemFoot, RoomScene } from './parts/room.tsx';
import { Blank, Figure, figuresOf, picturesAt, Spot, TapCue } from './parts/scene.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelPirn1_45';
const figure = figuresOf(own);

/** The room's picture lies around the middle of the map, as all in it does. */
const [, top, width, height] = places.viewBG;
/**
 * Puts the picture's anchor on the map's origin, so that children can use map coordinates. The
 * anchor counts from the bottom: a height of 1000 with a top of -600 would give 0.4, which is 400
 * above the lower edge. The left edge is not read, as 0.5 holds only for a picture centred on x 0.
 */
const whole = { x: 0, y: 0, width, height, anchor: [0.5, 1 + top / height] as [number, number] };

/**
 * A drop lives 0.4 at speed 200 and so falls about 80. At two drops a second one is gone before
 * the next appears.
 */
const drip = (
  <node y={30}>
    <Particles
      frame="skin/specks/flake"
      colors={[0x8fd8ff]}
      rate={2}
      life={[0.4, 0.4]}
      speed={[200, 200]}
      direction={[-90, -90]}
      sizes={[14, 16]}
    />
  </node>
);

// Of two targets that a bundle meets the later wins.
const room = (
  <Picture name="viewBG" {...whole}>
    <Blank name="fadingRoom" {...nodeAt(places.viewBG)} />
    <Picture name="floor_1" />
    <Picture name="floor_2" active={false} />
    <Spot name="bareWall" at={[-375, -440, 120, 120]} />
    <Picture name="common_article_15">
      <Picture name="common_article_16" x={0} y={0} />
    </Picture>
    <Picture name="common_article_13" />
    <Picture name="common_article_12">{drip}</Picture>
    <Picture name="common_article_14" active={false} />
    <Picture name="common_article_7" />
    <Figure name="nv2" {...figure('nv2', cast.nv2, -1)} active={false} />
    <Picture name="common_article_5" />
    <Figure name="nan" {...figure('nan', cast.nan, -1)} active={false} />
    <Picture name="common_article_1" />
    <Picture name="common_article_2" active={false} />
    <Picture name="common_article_21" />
    <Figure name="nv" {...figure('nv', cast.nv)} />
    <Picture name="common_article_8" />
    <Spot name="common_article_1Click" at={[-350, 290, 480, 216]} />
    <Spot name="nvClick" at={[-232, 30, 258, 316]} />
    <Spot name="click2" at={[-30, 278, 146, 100]} active={false} />
    <Picture name="dampLight" blend="multiply" />
    <Picture name="dreamLight" blend="multiply" opacity={0} />
    <Picture name="common_article_3" />
    <Picture name="common_article_4" active={false} />
    <Spot name="click" at={[-220, 270, 350, 170]} active={false}>
      <TapCue x={50} y={-10} />
    </Spot>
    <node name="finale" active={false}>
      <Confetti x={-200} y={-300} />
      <Confetti x={200} y={-300} />
    </node>
  </Picture>
);

/**
 * Nine targets and the boots make ten bundles. The clip's last part, 37_right, has to match the
 * key that the sounds module exports.
 */
export default (
  <RoomScene
    script={<LevelPirn1_45 />}
    title={title}
    clips={[`${own}/37_right`]}
    room={room}
    foot={<ProblemFoot count={10} piece={node => <Picture {...node} name="money" />} />}
  />
);
