/*
 * Paints the still backdrop of a scrapyard at dusk, lit by one street lamp. Layers are joined from
 * far to near: sky and houses, fence and heap, lamp, the back of the skip, and the litter in
 * front. Most solid things pass through `byNight` to take the evening tint, while snow, lamp and
 * skip are coloured directly. The light cone is blended over what is already painted, so whatever
 * should be lit by it has to come earlier.
 */
import {
  at,
  blend,
  box,
  cap,
  contact,
  dot,
  down,
  each,
  fill,
  fluff,
  form,
  line,
  luck,
  oval,
  part,
  rod,
  spot,
} from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { backdrop, put } from '#art/places/backdrop.ts';
import { house } from '#art/places/buildings.ts';
import { byNight } from '#art/places/light.ts';
import { barrel, garland, gear, tyre } from '#art/places/props.ts';
import { cloud, moon, sky, stars } from '#art/places/sky.ts';
import { field, peak, tracks } from '#art/places/terrain.ts';
import { forest } from '#art/places/trees.ts';
import { crate, sack } from '#art/rooms/clutter.ts';
import { brokenPhone } from '#art/things/gear.ts';
import { cupNoodles } from '#art/things/goods.ts';
import { skis } from '#art/things/household.ts';
import { appleCore, bananaPeel } from '#art/things/plants.ts';
import { thing } from './parts/stage.ts';

const far = [
  sky('dusk', 600) +
    stars(50, 330) +
    moon(620, 200, 1.1) +
    cloud(690, 250, 1.1, '#8c6cc8') +
    cloud(330, 300, 1.2, '#a070c4') +
    cloud(120, 20, 1.6, '#3c3c9c'),
  peak(120, 600, 300, 230, '#7c68c0', '#f4c4dc') +
    peak(620, 600, 320, 260, '#7060bc', '#f4c4dc') +
    forest(596, 70, '#54489c'),
  field([596, 590, 598, 592, 596], '#a898e0', '#7870c4'),
  byNight(house(-40, 640, 1.1, '#e0964c', 2) + house(130, 630, 0.9, '#d8604c') + house(310, 630, 0.8, '#4c9cc0', 2)),
];

const board = (i: number) => {
  // The boards are 56 apart and 54 wide, which leaves a narrow gap. Only the top varies; the
  // height is 900 less the top, so the feet stay level.
  const [x, top] = [i * 56 - 130, 630 + luck(i) * 26];
  const grain = line(`M${x + 18} ${top + 60}v70M${x + 36} ${top + 110}v60`, '#6a4038', 2, 0.5);
  const nails = dot(x + 27, 700, 3, '#4a3048') + dot(x + 27, 830, 3, '#4a3048');
  return (
    form(box(x, top, 54, 900 - top, 5), ['#b8805c', '#a87058', '#6c94a8', '#c08c60'][i % 4], grain + nails) +
    cap(x - 2, top, 58, 14)
  );
};
/**
 * Stands on the origin, with the aerial drawn first so that the box covers its foot.
 */
const television =
  line('M0 -84l-26 -40M0 -84l34 -34', '#46548a', 4) +
  form(
    box(-56, -86, 112, 86, 10),
    '#c8784c',
    part(box(-46, -76, 74, 64, 14), '#7cb4c8', line('M-20 -76l10 26l-14 14l16 24', '#f0faff', 2.4)) +
      dot(42, -62, 6, '#ffe0a0') +
      dot(42, -42, 6, '#ffe0a0'),
  );
/**
 * The skis come before the mound, which buries their lower ends. Adding 0.5 to the index gives
 * each scrap a second value of `luck`, so that its height does not simply follow its x.
 */
const heap = [
  at(690, 520, thing(skis, 2.2, 10)),
  form(
    fluff(690, 810, 300, 250, 15),
    '#7c6c9c',
    each(16, i =>
      fill(fluff(470 + luck(i) * 400, 580 + luck(i + 0.5) * 280, 40, 26, 6), i % 2 ? '#5c5088' : '#9480a8'),
    ),
  ),
  cap(590, 548, 230, 36) + at(476, 716, television, -8, 1) + gear(730, 630, 48, '#d8884c'),
  put(480, 760, 1.9, barrel(0, 0, '#d8604c', -18)) + put(800, 740, 2.2, tyre(0, 0)) + at(690, 780, crate(), 10, 0.7),
];
const dusk = '#b8a8e4';
/**
 * The snowfield covers the feet of the fence and the bottom of the heap. The pool of light on it
 * is three ovals, each smaller and brighter than the last, left out of the tint so that they glow.
 */
const yard = [
  byNight(each(18, board) + heap.join(''), dusk),
  field([880, 872, 884, 890, 876], '#c4bcf0', '#8c88d8'),
  fill(oval(440, 1070, 420, 140), '#c898dc', 0.7) +
    fill(oval(450, 1068, 340, 108), '#ffbcb4', 0.8) +
    fill(oval(460, 1066, 250, 78), '#ffe6c0'),
  garland([-125, 440], [716, 400], 60, 14),
];

/**
 * The cone widens from 68 at the shade to 480 on the ground. Pole, glow and shade follow it, so
 * the blend does not touch them.
 */
const lamp = [
  blend('overlay', fill('M486 400H554L760 900H280Z', down([0, '#fff0d0'], [1, '#ffd8a8', 0.2]))),
  rod('M722 900V380Q722 310 620 310T520 360', '#46548a', 12),
  spot(520, 404, 110, 100, '#ffc8a0', 0.85) + dot(520, 400, 22, '#fffbe0'),
  form('M462 400Q468 350 520 350T578 400Z', '#2f8c84') + cap(484, 356, 72, 14),
];
/** The back of the skip; its front is a figure, for the hands to go behind. */
const skip = [
  contact(520, 1106, 200, '#4a2c78'),
  form(
    'M392 850L410 706Q412 694 426 694H668Q682 694 684 706L696 850Z',
    '#2a8068',
    line('M470 716l-8 120M548 716V836M626 716l6 120', '#1c5c58', 7),
  ),
  cap(406, 696, 284, 24) + form('M340 900L386 840H700L716 900Z', '#24504c'),
];
/**
 * The peel, cup and core keep their own colours, as they lie near the pool of light. The things at
 * the bottom edge get a different tint and the largest sizes, which brings them closest to the
 * viewer.
 */
const near = [
  byNight(
    put(-30, 960, 2.4, tyre(0, 0) + tyre(4, -16)) +
      at(56, 930, sack('#6c88c8'), -6, 0.9) +
      put(800, 1000, 2.6, barrel(0, 0)),
    dusk,
  ),
  at(350, 1136, thing(bananaPeel, 0.8)) +
    at(60, 1090, thing(cupNoodles, 0.7, -70)) +
    at(700, 1130, thing(appleCore, 0.6, 30)),
  byNight(
    [
      at(300, 1300, tracks([0, 0], [-30, -60]), 0, 2) + at(520, 1290, thing(brokenPhone, 0.8, 60)),
      at(-40, 1330, crate(), -6, 1.3) +
        at(810, 1340, sack(), 8, 1.6) +
        put(60, 1540, 3.4, tyre(0, 0)) +
        put(720, 1580, 3.4, barrel(0, 0, '#d8604c', 12)),
    ].join(''),
    '#9088d4',
  ),
];

export default { ground: backdrop([...far, ...yard, ...lamp, ...skip, ...near]) } satisfies Pictures;
