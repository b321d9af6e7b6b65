/*
 * Draws the richest of these homes. Its sofa, tea table, fireplace, bookcase, portrait and
 * chandelier are made here from plain shapes, then set into one backdrop with pieces from the kit.
 * The furniture is drawn upwards from a floor at 0, with negative y, because `stand` puts that
 * zero on the given spot. The fireplace uses `kit.hearth` for its mouth, as the shared embers do,
 * so the fire burns inside it.
 */
import {
  at,
  box,
  clip,
  down,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  pale,
  part,
  rod,
  shade,
  spot,
} from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { bust } from '#art/people/person.ts';
import type { Pictures } from '#art/picture.ts';
import * as kit from '#art/rooms/index.ts';
import { ambience } from './parts/ambience.ts';
import { blocks, gold, inNewClothes, plant, rockingHorse } from './parts/belongings.ts';
import { places } from './parts/places.ts';

const { stand } = kit;
const [velvet, walnut, marble] = ['#c83c54', '#9a4a30', '#fff4e4'];

/**
 * Legs come first and the arms last, so each part hides the joints of the one before. The 14
 * buttons make two rows of seven, 56 apart: the upper row starts at x -180, and the lower one is
 * shifted by 28 to start at -152.
 */
const sofa =
  each([-220, 220], x => part(`M${x - 14} -30h28l-6 32h-16Z`, gold)) +
  form(
    'M-228 -70V-190Q-228 -226 -170 -226Q-90 -226 0 -252Q90 -226 170 -226Q228 -226 228 -190V-70Z',
    velvet,
    each(14, i => flat(oval(-180 + (i % 7) * 56 + (i > 6 ? 28 : 0), i > 6 ? -146 : -190, 4), gold, 1)),
  ) +
  form(box(-236, -56, 472, 32, 8), shade(velvet), line('M-236 -34H236', gold, 5)) +
  each([-204, 0], x => form(box(x, -96, 204, 46, 18), pale(velvet, 0.14))) +
  each([-232, 232], x => form(box(x - 30, -140, 60, 116, 26), velvet, line(oval(x, -112, 14), gold, 3)));

/**
 * The marble lies 8 higher than the walnut oval and is a little flatter, so 10 units of wood show
 * as an edge in front.
 */
const teaTable =
  rod('M-62 -56Q-80 -30 -70 -4M62 -56Q80 -30 70 -4', walnut, 13) +
  form(oval(0, -62, 104, 32), walnut) +
  flat(oval(0, -70, 104, 30), marble) +
  line(oval(0, -70, 92, 23), gold, 3) +
  at(-40, -66, kit.bowl('good'), 0, 0.85) +
  at(46, -64, kit.kettle('#6cc0c0'), 0, 0.9);

/** Its mouth is where a stove has its own. */
const fireplace =
  form(
    box(-88, -600, 176, 380),
    '#e8a888',
    line(
      each(12, i => `M-88 ${-570 + i * 30}h176M${i % 2 ? -30 : 0} ${-570 + i * 30}v30m58 0v-30`),
      '#fff0dc',
      2.4,
    ),
  ) +
  form(box(-104, -220, 208, 216, 4), marble, line('M-84 -186V-30M84 -186V-30M-60 -194H60', gold, 4)) +
  rod(`M-50 ${kit.hearth}v-56a50 48 0 0 1 100 0v56Z`, gold, 10) +
  part(box(-118, -238, 236, 22, 5), marble) +
  part(box(-116, -26, 232, 26, 5), marble) +
  part(oval(0, -420, 50), gold) +
  flat(oval(0, -420, 38), '#fffdf4') +
  line('M-14 -434L0 -420L18 -442', '#27406b', 5);

/**
 * Nine books standing on 0, 0. They start 19 apart and are 17 wide, so they run from -86 to 83 and
 * fit a shelf that is 176 wide. The seed shifts the colours: with 7, the first book takes (0 + 7)
 * % 4 = 3, the last in the list.
 */
const books = (seed: number) =>
  each(9, i => {
    const height = 38 + luck(seed + i) * 16;
    return flat(
      box(-86 + i * 19, -height, 17, height, 2),
      ['#4a86c8', '#f0c060', '#d8564c', '#58a888'][(i + seed) % 4],
      1.4,
    );
  });
/**
 * The three openings start at -202, -136 and -70 and are 58 high. The books therefore stand at
 * -144, -78 and -12, each the bottom of its opening; change both sums together.
 */
const bookcase =
  form(box(-100, -216, 200, 216, 5), walnut) +
  each(3, i => fill(box(-88, -202 + i * 66, 176, 58), '#4a2430') + at(0, -144 + i * 66, books(i * 7))) +
  part(box(-108, -226, 216, 16, 5), walnut);

/**
 * Used both as the sky and as the edge that cuts off the busts, so the two cannot drift apart.
 */
const canvas = box(-72, -62, 144, 124, 3);
/**
 * The baby is listed last and so sits in front. The minus in -0.38 mirrors the hero.
 */
const familyPicture =
  form(box(-86, -76, 172, 152, 9), gold, line(box(-79, -69, 158, 138, 6), '#c8841c', 3, 1, '1 8')) +
  clip(canvas, [
    fill(canvas, down('#9cd4f8', '#f0f8ff')),
    at(-34, 22, bust(inNewClothes, 'content'), 0, 0.38),
    at(36, 22, bust(people.hero, 'idle happy'), 0, -0.38),
    at(0, 56, bust(people.baby, 'idle happy'), 0, 0.34),
  ]);

/**
 * The outer arms are listed before the inner ones, which may then overlap them, and the hub comes
 * last to cover where all four meet.
 */
const chandelier =
  rod('M0 -260V10', gold, 5) +
  each([-120, 120, -62, 62], x =>
    [
      rod(`M0 10Q${x * 0.9} 70 ${x} 6`, gold, 6),
      flat(`M${x * 0.7} 44l8 14l-8 18l-8 -18Z`, '#d8f4ff', 1.4),
      spot(x, -22, 54, 54, '#fff4b0', 0.8),
      part(`M${x - 22} 4l9 -42h26l9 42Z`, '#fff6d0'),
    ].join(''),
  ) +
  part(oval(0, 16, 18, 24), gold);

/** The house in the camp. */
const home = kit.backdrop([
  kit.shell({
    wall: kit.walls.paper('#b4dcd4', '#fff4e4'),
    floor: kit.floors.tiles('#fff4e4', '#e4c8a8'),
    ceiling: '#fff0dc',
    timber: '#ecd0a8',
  }),
  kit.door('good', walnut),
  at(110, -322, familyPicture),
  stand(...places.stove, fireplace),
  stand(...places.dresser, bookcase),
  at(40, -520, chandelier),
  stand(470, 90, plant('#4a78c8')),
  at(0, 400, kit.rug('good', '#3a62b0'), 0, 1.35, 1.6),
  stand(...places.sofa, sofa),
  stand(-30, 520, teaTable),
  stand(-360, 790, plant('#f4f0ff')),
  stand(-130, 720, blocks),
  stand(330, 780, rockingHorse, -1),
]);

export default {
  home,
  ...ambience,
  warm: kit.lightMap('warm', [
    [0, -340, 560, 460],
    [0, 240, 580, 560],
  ]),
  window: kit.centred(kit.window('good', velvet)),
} satisfies Pictures;
