/*
 * Draws a bare foot close up in a round frame, together with the things used on it, and joins them
 * into one figure with a movement for each treatment. The drawings are strings put together with
 * `+`, and what comes later lies over what came before. What a treatment changes is kept as a pair
 * of drawings in one slot, and `show` picks between them by index, with -1 for nothing. The
 * movements switch those slots part of the way through, while tub, clippers or hand are still in
 * view.
 */
import { nails } from '#activities/legWashing/tools.ts';
import {
  at,
  box,
  clip,
  dot,
  down,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  mix,
  oval,
  type Point,
  pairs,
  pale,
  part,
  patch,
  rod,
  round,
  sparkle,
  spot,
  star,
} from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { jointed, type PartMove } from '#art/jointed/jointed.ts';
import { people } from '#art/people/cast.ts';
import { picture, soft } from '#art/picture.ts';
import { clippers } from '#art/things/gear.ts';
import { roseOil } from '#art/things/medicines.ts';

/**
 * Both colours come from the cast's own girl, so the close-up stays in keeping with the figure on
 * the chair.
 */
const { skin, legs: cloth } = people.girl;

// The foot is seen close up, in a round frame around 0, 0.
const lens = box(-290, -240, 584, 480, 130);
/**
 * Its outline runs down to 260 while the lens ends at 240, so it has to be drawn inside the clip
 * of `ground`.
 */
const cushion = form(
  'M-280 190Q-270 104 -170 104H190Q280 104 286 190L280 260H-280Z',
  '#fff0d8',
  line('M-290 196Q0 246 290 196', '#ef8a7c', 12),
  { by: [0, -14] },
);
/**
 * With luck between 0 and 1 the sparkles land from -280 to 280 across and from -220 to 120 down.
 * The second call takes i + 30, since the same number for both would string them along one
 * slanting line.
 */
const ground =
  fill(lens, round('#6cc4b8', '#3f9a9c', '#27637a')) +
  clip(
    lens,
    each(14, i => sparkle(luck(i) * 560 - 280, luck(i + 30) * 340 - 220, 7, '#8fdccc')) +
      cushion +
      spot(-10, 150, 230, 50, '#8a4a58', 0.5),
  );
/**
 * Drawn on the very outline that clips ground and trousers, so a change to `lens` moves all three
 * together.
 */
const frame = rod(lens, '#fff0d0', 13);
/** From the frame down to where her foot is in the room. */
const beam = soft(picture(420, 500, fill('M0 0H420L262 500H176Z', down([0, '#fff6d0', 0.6], [1, '#fff6d0', 0.1]))));

const instep = 'M40 -130C44 -82 28 -48 -14 -22C-58 4 -116 10 -152 46';
const sole = 'M-84 168C-40 172 -6 160 26 148C56 138 80 146 116 146C184 146 206 76 178 24C162 -6 158 -70 166 -130';
/**
 * `slice(1)` drops the M of `sole`, so its first point, -84 168, becomes the end of the Q curve
 * and the two lines close into one shape. The outline of the foot is drawn from `instep + sole`
 * instead, which leaves it open behind the toes and across the ankle.
 */
const body = `${instep}Q-172 150 ${sole.slice(1)}Z`;
/** The big one first: where its middle is, how thick it is, and how it is turned. */
const toes: [...Point, radius: number, turn: number][] = [
  [-164, 80, 34, -12],
  [-164, 118, 25, -20],
  [-144, 145, 22, -28],
  [-117, 163, 20, -34],
  [-88, 172, 18, -38],
];
/**
 * Draws round 0, 0 at the toe's own radius, then moves and turns the result: for i = 0 that is
 * `at(-164, 80, draw(34), -12)`. An index beyond `toes` throws, so `nails` may not hold more names
 * than there are toes.
 */
const atToe = (i: number, draw: (radius: number) => string) => {
  const [x, y, radius, turn] = toes[i];
  return at(x, y, draw(radius), turn);
};
/** Rosy all over, but for the colour at toes and heel. */
const bare = (colour: string, tips: string) =>
  each(5, i =>
    atToe(i, r =>
      form(box(-r, -r, 90, 2 * r, r), mix(colour, tips, 0.6), spot(0, -r * 0.4, r, r * 0.7, '#ffffff', 0.35), {
        by: [0, -5],
        w: 3,
      }),
    ),
  ) +
  form(
    body,
    colour,
    [
      spot(170, 96, 64, 66, tips, 0.75),
      spot(-160, 100, 66, 96, tips, 0.7),
      spot(-30, 60, 130, 70, pale(colour, 0.5), 0.7),
    ],
    {
      by: [-1, -1],
      w: 0,
      lip: 0,
    },
  ) +
  clip(body, line(sole, edge(colour), 26, 0.12)) +
  line(instep + sole, edge(colour), 3) +
  line('M104 8q-8 24 16 30', edge(colour), 3, 0.45) +
  gloss('M42 -70Q30 -36 -2 -14', 8, 0.6);

/**
 * Three bars through the middle, at 0, 60 and 120 degrees, make six arms. The x serves as the turn
 * as well, so two flakes at different places don't look alike.
 */
const flake = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    each(3, i => at(0, 0, line('M0 -14V14M-5 -12l5 5l5 -5M-5 12l5 -5l5 5', '#ffffff', 2.6), i * 60)),
    x,
    size,
  );
const frozen = bare(mix(skin, '#ff9c9c', 0.4), '#86a4ff') + flake(164, 84, 1.1) + flake(-132, 74, 0.9);
/**
 * Each row is a patch with a small dot up and to its right: 70, -66 with radius 15 puts the dot at
 * 91, -72.
 */
const grime = each(
  [
    [70, -66, 15],
    [64, 112, 18],
    [-60, 22, 12],
  ],
  ([x, y, r]) => fill(fluff(x, y, r, r * 0.7, 6), '#a8746c', 0.6) + dot(x + r + 6, y - 6, 3, '#a8746c', 0.6),
);
const waterDrop = (colour: string) =>
  flat('M0 -16C4 -7 10 -1 10 6A10 10 0 0 1 -10 6C-10 -1 -4 -7 0 -16Z', colour) + dot(-3, 5, 2.6, '#ffffff');
/**
 * The drops lie near the first two patches of grime, whose place they take in the slot.
 */
const rinsed = at(118, -54, waterDrop('#bfe8ff'), 0, 0.7) + at(76, 108, waterDrop('#bfe8ff'), 0, 0.55);
/**
 * Three points, shared by the sores and the sparkles of the healed foot, so that the shine appears
 * where it hurt. Move them here and both follow.
 */
const sorePlaces = pairs([-78, 92, 10, 44, 112, 56]);
const sores = each(
  sorePlaces,
  ([x, y]) =>
    spot(x, y, 34, 26, '#f0405c', 0.75) + line(`M${x - 7} ${y + 5}l7 -10M${x + 4} ${y + 6}l7 -10`, '#c83c58', 2.6),
);
const sheen =
  gloss('M-40 20Q-84 34 -120 54', 10, 0.75) +
  each(sorePlaces, ([x, y], i) => sparkle(x + 10, y + 14, 20 - i * 3, '#ffffff'));
/**
 * The trimmed nail comes first and the overgrown one second. Both end at 0.17 of the radius on the
 * inner side, so only the tip changes. For the big toe, radius 34, the trimmed one stops at -26.5,
 * inside the toe's end at -34, and the long one sticks out to about -42.
 */
const nail = (i: number) => [
  atToe(
    i,
    r =>
      flat(box(-r * 0.78, -r * 0.5, r * 0.95, r * 0.95, r * 0.42), '#ffc4cc', 1.6) +
      gloss(`M${-r * 0.42} ${-r * 0.22}h${r * 0.25}`, 3),
  ),
  atToe(i, r =>
    part(
      box(-r * 1.1 - 5, -r * 0.5, r * 1.27 + 5, r * 0.95, r * 0.48),
      '#fff6e0',
      fill(oval(-r * 0.1, 0, r * 0.66, r), '#ffb4c0'),
    ),
  ),
];

/**
 * Not hung on the foot, so they keep still while it swings. The two cuffs reach down to about -96
 * and hide the leg's open end at -130.
 */
const trousers = clip(lens, [
  form(
    'M22 -150C10 -200 14 -240 24 -270H214C210 -220 200 -180 186 -140Z',
    cloth,
    line('M70 -170q-4 -30 10 -56', edge(cloth), 3) + patch(140, -186, 40, 32, '#3f9a9c', 10),
    { by: [14, 0], w: 3 },
  ),
  each([-166, -136], (y, i) =>
    at(
      102,
      y + 20,
      form(
        box(-90 + i * 6, -20, 180 - i * 12, 40, 19),
        mix(cloth, '#fbe6c8', 0.3 + i * 0.12),
        line('M-50 -4q30 10 60 2', edge(cloth), 2, 0.5),
        { by: [4, -8], w: 3 },
      ),
      3,
    ),
  ),
]);

const tub =
  form(
    'M-232 66Q0 116 232 66L196 196Q0 244 -196 196Z',
    '#c98a52',
    [
      each(7, i => line(`M${i * 58 - 174} 70L${i * 50 - 150} 230`, '#8d5431', 3)),
      line('M-232 112Q0 162 232 112M-210 174Q0 222 210 174', '#6f7aa0', 13),
    ],
    { by: [16, -6], w: 3 },
  ) + rod('M-232 66Q0 116 232 66', '#e0a868', 14);
/**
 * The middle puff, i = 4, sits lowest at 66 and the outer ones at 38, before luck lifts them by up
 * to 16. That follows the tub's rim, which sags in the middle too.
 */
const foam = each(9, i =>
  form(fluff(i * 52 - 208, 66 - Math.abs(i - 4) * 7 - luck(i) * 16, 38, 26, 7), '#ffffff', '', {
    lean: '#7fa8e0',
    by: [4, -6],
  }),
);
const bubbles = each(9, i => {
  // Height and size draw on different luck, or the bigger bubbles would always be the higher ones.
  const [x, y, r] = [i * 48 - 200, -luck(i + 3) * 110, 9 + luck(i) * 12];
  return (
    dot(x, y, r, '#dff4ff', 0.5) + line(oval(x, y, r), '#ffffff', 2.4) + dot(x + r / 3, y - r / 3, r / 5, '#ffffff')
  );
});
const fingers = ['M-14 -14L-42 26', 'M2 -8L-20 42', 'M18 -4L2 44', 'M30 -6L24 34', 'M-18 -34L-54 -18'];
/**
 * Fingers first, so that the palm covers their roots; the cuff goes last, over the wrist.
 */
const hand = at(-40, 10, [
  each(fingers, d => rod(d, '#f7c9a6', 17)),
  fill(oval(6, -26, 36, 32), '#f7c9a6') + line('M41 -22Q44 -40 34 -54M-22 -46l8 -14', edge('#f7c9a6')),
  at(14, -66, part(box(-40, -34, 80, 44, 12), '#d65b40', line('M-40 -4H40', '#f0c48a', 6)), 14),
]);
const red = '#e8323c';
/**
 * The heel comes first and the shoe covers its upper end.
 */
const shoe =
  form('M118 110L150 214H168L184 80Z', '#b82038') +
  form(
    'M-248 150C-246 92 -212 40 -140 34C-126 88 -70 122 -10 100C50 76 110 56 166 4C204 56 196 122 128 126C60 128 20 196 -70 204C-150 210 -236 190 -248 150Z',
    red,
    line('M-250 156C-230 196 -150 208 -70 202C20 194 60 128 128 126', '#7f1d2c', 12),
    { by: [6, -14], w: 3 },
  ) +
  gloss('M-218 124Q-204 86 -172 70', 9) +
  part('M-130 88l-40 -4l16 44ZM-130 88l12 -38l28 34Z', '#ffd45e') +
  flat(oval(-130, 88, 10), '#ffb02e');
const pangs = each(pairs([-190, 0, -40, -70, 226, 10]), ([x, y]) => part(star(x, y, 7, 36, 18, 2), '#ffd83d'));

/**
 * Spread into the movement of a part that rests at -1, it brings out that part's first drawing.
 */
const shown = { show: 0 };
/** A slot changes at this second. */
const turns = (second: number, from: number, to: number): PartMove => ({
  show: [
    [0, from],
    [second, to],
  ],
});
/** From the big toe over each of the others, and away. */
const alongToes = (axis: 0 | 1, away: number) => [
  away,
  ...toes.map(toe => (toe[axis] - toes[0][axis]) * (axis ? -1 : 1)),
  away,
];

/**
 * Parts are listed hindmost first. `foot` has no drawing of its own: it carries the slots, nails
 * and shoe, and turns them about the ankle. In daoju_1 the seven clipper keys, spread evenly over
 * 1.8 seconds, are 0.3 apart, so toe i is reached at 0.3 * (i + 1), just when its nail changes and
 * `scaleY` nips to 0.7. Change the length or the number of toes and these must be matched again.
 * `alongToes` flips the y, as drawings count downwards and movements upwards: the second toe, 38
 * lower, gives -38.
 */
export default jointed(
  {
    beam: { draw: beam, at: [-40, 440] },
    ground: { draw: ground },
    foot: { pivot: [100, -120] },
    slot_zang2: { on: 'foot', draw: [frozen, bare(skin, '#f58a7c')] },
    slot_zang: { on: 'foot', draw: [grime, rinsed] },
    slot_sores: { on: 'foot', draw: [sores, sheen] },
    ...Object.fromEntries(nails.map((name, i) => [name, { on: 'foot', draw: nail(i), show: 1 }])),
    shoe: { on: 'foot', draw: shoe, show: -1 },
    trousers: { draw: trousers },
    frame: { draw: frame },
    clippers: { draw: at(-372, 10, clippers, 0, 1.8), pivot: 'right', show: -1 },
    foam: { draw: foam, pivot: 'bottom', show: -1 },
    tub: { draw: tub, show: -1 },
    bubbles: { draw: bubbles, show: -1 },
    drop: { draw: at(-56, -60, waterDrop('#ff8fb4'), 0, 1.3), show: -1 },
    bottle: { draw: at(-200, -196, roseOil, 0, 1.6), show: -1 },
    hand: { draw: hand, show: -1 },
    pangs: { draw: pangs, show: -1 },
  },
  {
    daoju_0: [2.4, { foot: { angle: [0, -2.5, 0] } }],
    daoju_1: [
      1.8,
      {
        clippers: {
          ...shown,
          x: alongToes(0, 0),
          y: alongToes(1, 50),
          scaleY: [1, 1, ...toes.flatMap(() => [0.7, 1]), 1],
          opacity: [0, 255, 255, 255, 255, 255, 0],
        },
        ...Object.fromEntries(nails.map((name, i) => [name, turns(0.3 * (i + 1), 1, 0)])),
      },
    ],
    daoju_2: [
      2.2,
      {
        tub: { ...shown, y: [-30, 0, 0, 0, 0, 0, -30], opacity: [0, 255, 255, 255, 255, 255, 0] },
        foam: { ...shown, scaleY: [0.2, 1, 1.3, 1, 1.3, 1, 0.2], opacity: [0, 255, 255, 255, 255, 255, 0] },
        bubbles: { ...shown, y: [-60, 90], opacity: [0, 255, 255, 0] },
        foot: { angle: [0, 5, -4, 5, -4, 0] },
        slot_zang: turns(0.8, 0, 1),
        slot_zang2: turns(1.3, 0, 1),
      },
    ],
    daoju_3: [
      1.2,
      {
        bottle: { ...shown, angle: [0, -120, -130, -120, -130, -60], opacity: [0, 255, 255, 255, 255, 0] },
        drop: { ...shown, y: [0, 0, -90, 0, -90, 0, -90], opacity: [0, 255, 200, 0, 255, 0, 200] },
      },
    ],
    daoju_4: [
      1.5,
      {
        hand: {
          ...shown,
          x: [0, 120, -30, 130, -30, 60],
          y: [0, 10, -30, 0, -30, 0],
          opacity: [0, 255, 255, 255, 255, 0],
        },
        foot: { angle: [0, 3, -2, 3, -2, 0] },
        slot_sores: turns(1, 0, 1),
      },
    ],
    daoju_5: [
      1.2,
      {
        shoe: { ...shown, x: [-70, -10, 0, 0], y: [-50, -10, 0, 0], opacity: [0, 255, 255, 255] },
        foot: { angle: [0, -6, 0, 0] },
      },
    ],
    daoju_7: [
      1,
      {
        shoe: { ...shown, x: [0, 0, -200], y: [0, 0, 120], angle: [0, 0, -70], opacity: [255, 255, 255, 0] },
        foot: { angle: [0, 5, -8, 5, -16, 4, -6, 0] },
        pangs: { ...shown, scaleX: [0.7, 1.05, 0.9, 1.05, 1], scaleY: [0.7, 1.05, 0.9, 1.05, 1] },
      },
    ],
  },
);
