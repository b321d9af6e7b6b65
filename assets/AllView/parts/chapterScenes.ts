// What happened in each chapter that can be played.
import {
  at,
  type Body,
  blend,
  box,
  cap,
  contact,
  dark,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  oval,
  part,
  rod,
  sparkle,
  spot,
} from '#art/brush.ts';
import { animals } from '#art/jointed/animals.ts';
import { people } from '#art/people/cast.ts';
import { posed } from '#art/people/person.ts';
import type { Picture } from '#art/picture.ts';
import { put } from '#art/places/backdrop.ts';
import { bricks, gabled, siding } from '#art/places/buildings.ts';
import { headquarters, skyline, skyscraper } from '#art/places/district.ts';
import { byNight } from '#art/places/light.ts';
import { gold } from '#art/places/paints.ts';
import { lantern } from '#art/places/props.ts';
import { moon, skies, sun } from '#art/places/sky.ts';
import { rubbishHeap } from '#art/places/street.ts';
import { drift, icicles, peak, snowOn } from '#art/places/terrain.ts';
import { pines } from '#art/places/trees.ts';
import * as kit from '#art/rooms/index.ts';
import { still } from '#art/still.ts';
import { invitation } from '#art/things/goods.ts';
import { folder } from '#art/things/household.ts';
import { disguised } from '../../StoryScene/parts/visitors.ts';
import clues from '../HallHouseRes/TextureHome41.pic.ts';
import { disc, flakes, hills, type Scene, stands } from './scenery.ts';

/**
 * The sky ends at 230 and the snow's crest lies at 214 or higher, so snow drawn later hides the
 * sky's lower edge. Peaks go between the two for the same reason.
 */
const { hero, girl } = people;
const day = fill(box(0, 0, 540, 230), down('#4f9cec', '#d8f0ff'));
const snowfield = hills(214, '#fffaf4', '#ccdafa');

/** Part of a room, just as wide as the card: any larger, the renderer loses a strip of it. */
const indoors = (body: Body[], ...light: Parameters<typeof kit.lightMap>) => {
  // The light map is centred on the room and multiplied over it last, so it tints everything in
  // the body. Room coordinates run from the middle of the card's floor: x -404, y 180 lands at
  // about 54, 308 on the card.
  const map = kit.lightMap(...light);
  return at(270, 212, [...body.flat(), blend('multiply', at(-map.width / 2, -map.height / 2, map.body))], 0, 0.535);
};
/**
 * Pictures are drawn from their upper left; half their size back puts their middle at 0, 0, where
 * `at` and `put` expect it.
 */
const centred = ({ width, height, body }: Picture) => at(-width / 2, -height / 2, body);
/**
 * Shared by the two cradle scenes, so that they are plainly the same room.
 */
const home = kit.shell({ wall: kit.walls.paper(), floor: kit.floors.boards(), timber: '#9a3a2a' });

/**
 * One colour for the front, the flank and the siding of the ruin; the flank takes it darkened.
 */
const boards = '#b0744c';
/** Nobody else wanted it: the wind has been in and out for years. */
const ruin = [
  gabled(
    { w: 170, h: 104, depth: 70, colour: boards, front: siding(boards, 15), flank: siding(dark(boards), 15) },
    78,
    '#7a4a40',
  ),
  // a hole in the roof, a door off its hinge, a window without glass
  flat('M64 -168l26 -14l12 8l18 -10l4 28l-14 18l-20 -6l-18 8Z', '#2a2050'),
  rod('M68 -152l48 -18M80 -136l34 -14', '#7a5a50', 5),
  flat(box(20, -78, 46, 78, 2), '#2a2050') +
    at(24, 0, part(box(0, -78, 44, 78, 2), '#6a8088', siding('#6a8088', 60)), 9),
  flat(box(-66, -72, 58, 44, 2), '#2a2050') +
    at(-37, -48, kit.plank(82, 13), -18) +
    at(-36, -48, kit.plank(76, 13), 20),
  flat('M-26 -134l40 2l-4 6l8 8l-40 -1l4 -8ZM-4 -112l34 1l-4 6l5 7l-38 -1l5 -6Z', '#2a2050') +
    icicles(-100, -98, 60, 30) +
    icicles(60, -98, 40, 30),
  drift(-60, 6, 110, 26) + drift(70, 8, 120, 30),
].join('');
/**
 * The lantern is not in the hero's pose but placed on the card by itself, with its glow at the
 * same point. Whoever moves him has to move both. The ruin is tinted for the night twice, paler
 * for the medal.
 */
const hut: Scene = {
  view: [
    fill(box(0, 0, 540, 230), skies.night) + moon(64, 64, 0.8),
    peak(60, 216, 130, 100, '#5a56ac', '#cdc8f4') + peak(210, 216, 120, 70, '#6660b8', '#d8d4fa'),
    hills(222, '#c4c8f6', '#8290dc'),
    byNight(pines([236, 236, 0.6], [524, 250, 1.1], [20, 250, 0.7]), '#9ca4e8'),
    at(376, 276, byNight(ruin, '#ccc8f4'), 0, 1.06),
    flakes(50) + spot(160, 306, 200, 56, '#ffc8a4', 0.9),
    stands(hero, { do: 'walk', mood: 'worried', far: { to: [100, -96], grip: 'fist' } }, 180, 316),
    put(238, 226, 1.1, lantern(0, 0)) + blend('screen', spot(238, 226, 70, 70, '#ff7a3a', 0.7)),
    stands(girl, 'cold', 76, 320),
  ],
  medal: disc('#2c3494', '#c4c8f6') + at(52, 92, byNight(ruin, '#dcd8fc'), 0, 0.46),
};

/**
 * The folder is shifted back by 48 both ways before it is placed, and belongs to the pose, so it
 * goes wherever the hero goes. The merchant's negative size turns him toward the hero.
 */
const junkyard: Scene = {
  view: [
    day + peak(70, 210, 150, 120) + peak(480, 210, 160, 140) + snowfield + pines([30, 226, 0.7], [514, 230, 0.7]),
    put(286, 264, 1.34, rubbishHeap()) + flakes(24),
    stands(hero, { do: 'give', mood: 'proud', holds: put(0, -20, 0.9, at(-48, -48, folder)) }, 100, 320),
    stands(people.merchant, 'clap', 452, 320, -0.54),
  ],
  medal: disc('#7cbcf4', '#fff6e8') + at(74, 104, rubbishHeap(), 0, 0.86),
};

/**
 * Raised by 62 from the cradle's foot, so it lies inside and not on the floor.
 */
const baby = at(0, -62, posed(people.baby, 'happy'), 0, 1.1);
/**
 * The back goes first and the front last, so whoever is passed in lies between them. Without an
 * argument the cradle is empty.
 */
const inCradle = (whom = '') => kit.cradle().back + whom + kit.cradle().front;
/**
 * The contact shadow is drawn before the cradle, which would otherwise be darkened by it. Father's
 * and girl's places mirror each other at 236 to either side, and her scale of -1 turns her toward
 * the middle. The medal takes the cradle and baby without the room.
 */
const family: Scene = {
  view: indoors(
    [
      home + at(-190, -290, kit.painting()) + at(0, -270, kit.view('night') + kit.window('good')),
      kit.stovepipe(400, -170, 'good'),
      kit.stand(400, -10, kit.stove('good') + kit.inStove.embers() + at(0, kit.hearth - 12, kit.flame())),
      at(0, 160, kit.rug('good')) +
        at(-236, 156, posed(hero, 'clap')) +
        at(236, 156, posed(girl, 'wave loving'), 0, -1),
      contact(0, 180, 140),
      at(0, 180, inCradle(baby), 0, 1.16),
      at(-404, 196, still(animals.dog(), 'idle', 0), 0, 1.1),
    ],
    'fireside',
    [[0, 40, 440, 330]],
  ),
  medal: disc('#ffe0a0', '#f0a860') + at(58, 158, inCradle(baby), 0, 0.66),
};

/** Thrown back over the edge. */
const blanket = form('M-16 -106Q36 -122 96 -104Q104 -62 82 -6Q60 6 42 -8Q22 6 2 -10Q-10 -56 -16 -106Z', '#f8c868');
/** The wind comes in where somebody went out. */
const emptyCradle: Scene = {
  view: indoors(
    [
      home,
      at(10, -250, kit.view('night') + centred(clues.openWindow), 0, 1.15),
      contact(0, 180, 140) + at(0, 180, inCradle() + blanket, 0, 1.16),
      at(-250, 160, posed(hero, 'frightened')) + at(260, 160, posed(girl, 'cry'), 0, -1),
      at(-404, 180, still(animals.dog(), 'idle', 0), 0, 1.1) + put(-296, 186, 0.62, centred(clues.bone)),
    ],
    'cold',
    [
      [10, -250, 240, 220],
      [0, 120, 420, 200],
    ],
  ),
  medal:
    disc('#5c78c4', '#3a3c78') +
    at(56, 18, kit.view('night') + kit.windowFrame('#fff0d4') + kit.frost(), 0, 0.36) +
    at(56, 94, inCradle() + blanket, 0, 0.38),
};

/**
 * Used for the blocks and again for the bricks on them, so both change together.
 */
const wall = '#a88cb4';
/**
 * Posed once for the view and the medal; both mirror him with a negative size, and the invitation
 * in his hand turns with him.
 */
const keeper = posed(people.grandpa, { do: 'give', holds: at(-48, -80, invitation, 0, 1.2) });
/**
 * The walls are 180 wide at 0 and 360, which leaves an opening from 180 to 360. The posts, at 164
 * and 342, cover their inner edges, and the lanterns at 181 and 359 hang on the posts' middles.
 * The snow on each wall reaches 8 past it on both sides. The city stands before the snowfield in
 * the list so that the snow covers its foot.
 */
const cityGate: Scene = {
  view: [
    day + put(270, 214, 0.8, skyline(0, 200, '#b4b8f0')) + put(270, 222, 0.52, skyscraper()),
    snowfield,
    each(
      [0, 360],
      x =>
        form(box(x, 60, 180, 190), wall, at(x + 90, 250, bricks(wall), 0, 1.4)) +
        snowOn(`M${x - 8} 66q0 -22 30 -20h136q30 0 30 20q-40 10 -90 4t-106 -4Z`),
    ),
    form(box(164, 30, 34, 230, 4), '#8a4430') + form(box(342, 30, 34, 230, 4), '#8a4430'),
    form(box(150, 14, 240, 40, 8), '#7a2c3c', line(box(158, 21, 224, 26, 5), gold, 2.4)) + cap(146, 16, 250, 20),
    lantern(181, 90, 1.2) + lantern(359, 90, 1.2) + flakes(24),
    stands(hero, 'happy', 130, 320),
    put(410, 320, -0.56, keeper),
  ],
  medal: disc('#7cbcf4', '#fff6e8') + put(86, 152, -0.38, keeper),
};

/** Of the camp, with the group's seal. */
const deed = at(6, -30, [
  form(box(-40, -52, 80, 104, 4), '#fff6dc', line('M-26 -34H26M-26 -18H26M-26 -2H10', '#b89878', 4)),
  line(oval(14, 26, 14), '#e0342c', 4) + sparkle(14, 26, 9, '#e0342c'),
]);
/**
 * A copy of the hero's look with other clothes; `people.hero` itself is untouched, so the other
 * scenes keep his usual ones.
 */
const owner = posed({ ...hero, top: 'suit', colour: '#34508c', trim: '#ef6a57' }, { do: 'give', holds: deed });
/**
 * From left to right around the table. `as const` keeps each entry a pair, so that taking it apart
 * gives a person and an act, not a mixture of both.
 */
const seats = [
  [people.partner2, 'thumb'],
  [people.partner3, 'clap'],
  [people.partner5, 'idle glad'],
  [people.partner4, 'clap'],
] as const;
/**
 * The partners come before the table in the list, so the table hides their legs. Partners, panels
 * and papers all step by 158 from their own starting points; a change to the step has to be made
 * in each of them. The first two partners look right and the last two left, by `i > 1`.
 */
const shares: Scene = {
  view: indoors(
    [
      kit.shell({
        wall: kit.walls.paper('#f4e4d0', '#4a6a9c'),
        floor: kit.floors.boards('#b8745c'),
        timber: '#7a4450',
      }),
      each([-90, 210], x => at(x, -280, kit.view('day') + kit.windowFrame('#fff0d4'))),
      each(seats, ([who, act], i) => at(-76 + i * 158, 120, posed(who, act), 0, i > 1 ? -0.94 : 0.94)),
      form(
        box(-150, 36, 700, 200, 20),
        '#9a5438',
        each(4, i => line(box(i * 158 - 122, 78, 126, 120, 10), '#6a3428', 4) + dot(i * 158 - 59, 138, 16, gold)),
      ),
      form(box(-176, 0, 740, 54, 12), '#c87c48'),
      // what each of them has signed
      each(4, i => flat(`M${i * 158 - 96} 8h70l8 30h-86Z`, '#fff6dc') + dot(i * 158 - 36, 29, 7, '#e0342c')),
      at(-320, 190, owner),
    ],
    'peach',
    [[0, 0, 500, 330]],
  ),
  medal: disc('#b8d4f4', '#6c8cc4') + at(22, 164, owner, 0, 0.43),
};

/**
 * The root is at x, y, and the size grows the plant upward from there: at 0.5 and y 260, the stem
 * ends at 245.
 */
const sprout = (x: number, y: number, size = 1) =>
  put(x, y, size, [
    fill(oval(0, 1, 20, 6), '#4a2a34', 0.5) + rod('M0 0Q3 -14 0 -30', '#5cb84c', 4),
    part('M0 -28Q-6 -50 -34 -48Q-30 -24 0 -28Z', '#7ed45c') + part('M0 -28Q4 -56 34 -56Q32 -28 0 -28Z', '#9ae070'),
  ]);
/**
 * Depth comes from size and height together: sprouts of 0.5 at y 260, 0.8 at 296 and 1.7 at 318.
 * The furrows draw closer toward the horizon to match. The largest sprout is last, in front of
 * everybody.
 */
const field: Scene = {
  view: [
    fill(box(0, 0, 540, 230), skies.dawn) + sun(270, 150, 30) + peak(90, 214, 150, 110) + peak(460, 214, 150, 120),
    snowfield + pines([24, 232, 0.7], [520, 236, 0.8]),
    form(
      'M60 330Q120 226 270 226T480 330Z',
      '#8a5440',
      line('M130 330Q180 250 240 230M270 330V228M410 330Q360 250 300 230', '#5a3040', 5, 0.6),
    ),
    each([200, 250, 296, 340], x => sprout(x, 260, 0.5)) + sprout(180, 296, 0.8) + sprout(360, 296, 0.8),
    line(
      'M222 236q-14 -20 0 -40t0 -40M318 236q14 -20 0 -40t0 -40M160 270q-12 -18 0 -36t0 -36M384 270q12 -18 0 -36t0 -36',
      '#ffffff',
      6,
      0.55,
    ),
    stands(hero, 'kneel glad', 110, 318) + stands(girl, 'happy', 440, 318, -0.54),
    sprout(270, 318, 1.7),
  ],
  medal: disc('#9cc0f0', '#ffe6a6') + fill(oval(56, 124, 80, 50), '#8a5440') + sprout(56, 98, 1.4),
};

/**
 * For the medal only; the view places the same two separately. At 0.35 the gap of 166 shrinks to
 * about 58, which keeps both within the circle's 112.
 */
const pair = posed(disguised.NvGui, 'idle sly') + at(166, 0, posed(disguised.YaoJing, 'idle stern'));
/**
 * The hero alone has a negative size, so he faces the three who stand to his left.
 */
const visitors: Scene = {
  view: [
    day + snowfield + put(426, 256, 1.8, headquarters()) + flakes(24),
    stands(disguised.LaoRen, 'idle proud', 66, 320),
    stands(disguised.NvGui, 'idle sly', 172, 320),
    stands(disguised.YaoJing, 'idle stern', 262, 320),
    stands(hero, 'think', 450, 320, -0.54),
  ],
  medal: disc('#7cbcf4', '#fff6e8') + at(24, 150, pair, 0, 0.35),
};

/**
 * The order is part of the data: a scene put in the middle moves the index of those after it. The
 * full cradle has to come before the empty one for the story to make sense.
 */
export const played = [hut, junkyard, family, emptyCradle, cityGate, shares, field, visitors];
