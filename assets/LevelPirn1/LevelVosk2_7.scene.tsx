/*
 * Lays out an office level in which fourteen notes are dragged from a pile onto spots in a poor,
 * cold room that has a better counterpart for much of what it holds. The room holds both states at
 * once, with the second mostly inactive, and lies under the drop spots and two slide areas.
 * Curtain and door are grouped by state, so one switch on a group changes all its parts. The pile
 * in the tray supplies the notes, and two bubbles speak over the scene.
 */
import { Particles, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { LevelVosk2_7 } from '#levels/find/LevelVosk2_7/LevelVosk2_7.ts';
import { couple, hearth, places } from '#levels/find/LevelVosk2_7/places.ts';
import { lines, title } from '#levels/find/LevelVosk2_7/words.ts';
import { Steam } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { clipsIn, Figure, OfficeScene, Pile, picturesAt, SlideCue, Spot, standing } from './parts/scene.tsx';

const Picture = picturesAt(places);
/**
 * Skeletons and clips are both found under this prefix; the skeleton names are keys of the skels
 * file.
 */
const own = 'LevelPirn1/LevelVosk2_7';
const { he, she } = couple;

/**
 * A square puff of light, since `height` is taken from `width` after the spread. It adds its
 * colour to what lies beneath, so it has to come after the things it lights, and it swells by 8%
 * to flicker.
 */
const Glow = (node: { x?: number; y: number; width: number; opacity: number }) => (
  <node {...node} height={node.width} blend="add" color={0xff7a1a}>
    <ComBubbleScaleAnim endScale={1.08} duration={0.35} />
    <Sprite frame="skin/specks/puff" />
  </node>
);

/** It falls through the hole in the roof. */
const snow = (
  <node x={268} y={500} width={110} height={10}>
    <Particles
      frame="skin/specks/flake"
      rate={5}
      life={[4, 6]}
      speed={[80, 120]}
      direction={[-112, -100]}
      sizes={[8, 12]}
      opacities={[0, 240, 240, 0]}
      warm
    />
  </node>
);

/**
 * The snow sits inside oldDoor, so it vanishes with that group. The `man` picture is wrapped in
 * two nodes whose offsets cancel: the outer one puts the centre of the breathing scale at his
 * feet, and the inner one moves the picture back. With feet at x -190, y 400 the offsets are
 * (-190, -400) and (190, 400). Without the inner node the picture would shift. The multiplying
 * lights come after the people so that they tint them, and the lamps come after the lights so that
 * they are not darkened.
 */
const room = [
  <Picture name="bk_1" />,
  <Picture name="bk_2" active={false} />,
  <Picture name="bk_3" />,
  <Picture name="bk_4" active={false} />,
  <Picture name="poster_1" />,
  <Picture name="poster_2" active={false} />,
  <Picture name="window_1" active={false} />,
  <Picture name="window_2" active={false} />,
  <node name="oldChuangLian">
    <Picture name="curtain_1" />
    <Picture name="curtain_2" active={false} />
  </node>,
  <node name="newChuangLian" active={false}>
    <Picture name="curtain_3" />
    <Picture name="curtain_4" active={false} />
  </node>,
  <node name="oldDoor">
    <Picture name="door_2" />
    <Picture name="door_3" active={false} />
    <Picture name="door_1" />
    <Picture name="door_4" />
    {snow}
  </node>,
  <node name="newDoor" active={false}>
    <Picture name="door_6" />
    <Picture name="door_7" active={false} />
    <Picture name="door_5" />
    <Picture name="door_8" />
  </node>,
  <Picture name="bed_1" />,
  <Picture name="bed_2" active={false} />,
  <Picture name="quilt_1" />,
  <Picture name="quilt_2" active={false} />,
  <Picture name="mat_3" />,
  <Picture name="shoes_1" />,
  <Picture name="shoes_2" active={false} />,
  <Picture name="mat_1" />,
  <Picture name="mat_2" active={false} />,
  <Figure name="skeFire" skeleton={`${own}/brazier`} x={hearth.x} y={-hearth.y}>
    <Glow y={90} width={190} opacity={90} />
  </Figure>,
  <Picture name="warmer2" active={false}>
    <Figure skeleton={`${own}/flames`} y={-88} />
    <Glow y={-60} width={300} opacity={110} />
    <Steam x={-66} y={112} width={14} />
  </Picture>,
  <Figure name="skeMan" skeleton={`${own}/he`} {...standing(he)} />,
  <node x={he.x} y={-he.y}>
    <ComBubbleScaleAnim endScale={1.014} duration={1.5} />
    <node x={-he.x} y={he.y}>
      <Picture name="man" active={false} />
    </node>
  </node>,
  <Figure name="skeWoman" skeleton={`${own}/she`} {...standing(she, -1)} />,
  <Picture name="coldLight" blend="multiply" />,
  <Picture name="warmLight" blend="multiply" opacity={0} />,
  <Picture name="lamp_1" blend="add" active={false} />,
  <Picture name="lamp_2" active={false} />,
];

// The script knows them by their order. Of two that a note meets the earlier wins, so the large ones lie around the small.
const spots = (
  <node name="boxLayer">
    <Spot name="boxBed" at={[72, -72, 330, 96]} />
    <Spot name="boxMat" at={[-180, 424, 440, 90]} />
    <Spot name="boxSideWall" at={[-500, -440, 262, 420]} />
    <Spot name="boxFloor" at={[-96, 128, 222, 88]} />
    <Spot name="boxWoman" at={[136, 50, 210, 356]} />
    <Spot name="boxQuilt" at={[96, -182, 190, 96]} />
    <Spot name="boxMan" at={[-282, 0, 176, 406]} />
    <Spot name="boxFire" at={[-76, 226, 190, 184]} />
    <Spot name="boxShoes" at={[-62, 30, 170, 88]} />
    <Spot name="boxPoster" at={[-52, -312, 124, 156]} />
    <Spot name="boxCurtain" at={[96, -446, 280, 248]} x={96} anchor={[0, 0.5]} />
    <Spot name="boxZhiPi" at={[-222, -330, 136, 270]} active={false} />
    <Spot name="boxSanLun" at={[196, -424, 164, 226]} active={false} />
    <Spot name="boxLamp" at={[-50, -452, 120, 126]} />
    <Spot name="boxBingLi" at={[-500, 700, 88, 88]} active={false} />
    <Spot name="boxLintel" at={[-238, -450, 180, 110]} />
    <Spot name="boxLowWall" at={[-76, -146, 150, 88]} />
    <Spot name="boxRoof" at={[-500, -917, 1000, 457]} />
    <Spot name="boxLeftFloor" at={[-500, 20, 214, 897]} />
    <Spot name="boxNearFloor" at={[170, 524, 330, 393]} />
  </node>
);

/**
 * These lie over the spots. The curtain's area has the same rectangle as boxCurtain, and only it
 * shows a cue. The door's area covers boxZhiPi and reaches 20 further up.
 */
const slides = [
  <Spot name="slideChuangLianBox" at={[96, -446, 280, 248]}>
    <SlideCue x={56} y={-30} />
  </Spot>,
  <Spot name="slideDoorBox" at={[-222, -350, 136, 290]} />,
];

/** Spent from its ends inwards. */
const notes = Array.from({ length: 14 }, (_, i) => {
  // Runs 7, -6, 6, -5 and so on to 1 and 0, giving each note its own place in a fan. Note 0 lies
  // at x 77, y 6.24 with angle -18.2; the last lies upright at x 0, y 18. The square in y bends
  // the row into an arc, and the angle grows with the distance from the middle.
  const out = (i % 2 ? -1 : 1) * ((14 - i) >> 1);
  return <Picture name="money" x={out * 11} y={18 - out * out * 0.24} angle={-out * 2.6} />;
});

/**
 * The first answer count, 14, is also the number of notes made above, so the two change together.
 * The extra note on top of the pile is not one of them.
 */
export default (
  <OfficeScene
    script={<LevelVosk2_7 />}
    title={title}
    clips={clipsIn(own, lines)}
    answers={[14, 0, 0, 0]}
    scenes={[[room, spots, slides]]}
    tray={<Pile top={<Picture name="money" y={20} />}>{notes}</Pile>}
  >
    <Bubble name="bubble1" x={-118} y={2} lean={1} widest={310} />
    <Bubble name="bubbleWoman" x={190} y={-40} lean={-1} widest={310} />
  </OfficeScene>
);
