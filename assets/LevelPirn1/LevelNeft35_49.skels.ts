/*
 * Builds the figures for a car scene: two passengers, a pair of feet, a wrecked car and an outing
 * with balloons and moving scenery. The drawings are strings of shapes put together once, when the
 * module loads, and the exported table gives them parts, pivots and animations. Each passenger
 * merges a poor and a rich look into one figure. The road scenery is kept as pairs of a part and
 * its move, which `outing` splits under the same keys between its part list and its `drive`
 * animation.
 */
import {
  at,
  box,
  dot,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  oval,
  part,
  rod,
  sparkle,
  spot,
  star,
} from '#art/brush.ts';
import type { Figure } from '#art/figure.ts';
import { cycle, jointed, type Part, type PartMove } from '#art/jointed/jointed.ts';
import { cast, type Scene, waistUp } from '#art/people/person.ts';
import { gold } from '#art/places/paints.ts';
import { leaveToScript, outfits } from '#art/scenes.ts';
import { couple } from '#levels/find/LevelNeft35_49/places.ts';
import { driving, he, shadowOfCar, she, tyres, wreck } from './parts/LevelNeft35_49.ts';

/** Two outfits, and over both the slots of the second that only the script changes. */
const passenger = (poor: Figure, rich: Figure, scripted: string[]): Figure => {
  const figure = outfits(waistUp(poor), waistUp(rich));
  for (const name of scripted) {
    // The rich look's slots carry the prefix `outfit2_` after the merge. Each scripted name must
    // be a slot declared in the rich cast, or nothing is found here and the next line throws.
    const slot = figure.data.slots.find(slot => slot.name === `outfit2_${name}`)!;
    // This passes the name the slot still has, prefix included, so it comes before the rename.
    leaveToScript(figure, [slot.name]);
    slot.name = name;
  }
  return figure;
};

/**
 * One belt object serves both passengers, so a change to its path or buckle shows on him and on
 * her.
 */
const belt: NonNullable<Scene['slots']>[string] = {
  at: 'scarf',
  new: true,
  displays: [rod('M-34 -106Q-6 -50 44 -8', '#e8382e', 15) + at(18, -34, part(box(-13, -12, 26, 24, 5), '#e4e9f8'), 45)],
};

/** Along a loop around his neck. */
const strung = (count: number, bead: string) =>
  each(count, i => {
    // Spreads the beads from 0.06π to 0.94π, which runs from his right edge of the picture to the
    // left through the bottom. With five beads the middle one has angle π/2 and hangs at (12,
    // -74). The count must be at least 2, since one bead would divide zero by zero.
    const angle = Math.PI * (0.06 + (0.88 * i) / (count - 1));
    return at(12 + 42 * Math.cos(angle), -112 + 38 * Math.sin(angle), bead);
  });
/**
 * The cord's arc is centred on x = 12 with a half-width of 42, the same as the loop in `strung`,
 * and it comes first so that the bulbs lie over it.
 */
const garlic =
  line('M-30 -114a42 34 0 0 0 84 0', '#a8823c', 4) +
  strung(
    5,
    part('M-2 -17h4Q3 -9 9 -6C20 2 13 14 0 14C-13 14 -20 2 -9 -6Q-3 -9 -2 -17Z', '#fffaf0', [
      line('M-2 -8Q-10 4 -5 14M2 -8Q10 4 5 14', '#c49ac8', 1.8),
    ]),
  );
const chain =
  strung(11, flat(oval(0, 0, 7.5), gold) + dot(0, 0, 2.6, '#b87414')) +
  part(oval(12, -58, 17), gold, flat(star(12, -57, 5, 11, 5), '#fff3b0', 1)) +
  sparkle(36, -70, 10);

// Her feet lie on the dashboard, the soles toward us.
const skin = '#ffc9b0';
/**
 * The first toe is the big one, 10 by 12. The others narrow from 6.9 to 5.4 and sit lower by the
 * square of their index, so the last is at -94 + 17.6 = -76.4. The sole comes after them and
 * covers their lower ends.
 */
const bare = [
  each([-19, -7, 4, 14, 22], (x, i) => flat(oval(x, -94 + i * i * 1.1, i ? 7.4 - i * 0.5 : 10, i ? 9 : 12), '#ff9c94')),
  form(
    'M-27 -72Q-22 -90 2 -86Q30 -80 27 -54Q20 -30 20 -14Q18 6 0 6Q-18 6 -17 -14Q-10 -36 -20 -50Q-28 -60 -27 -72Z',
    skin,
    [
      spot(0, -68, 26, 18, '#ff7a7a', 0.7) + spot(2, -10, 16, 16, '#ff7a7a', 0.6),
      line('M-12 -52q12 6 24 0', '#d88870', 2),
    ],
  ),
].join('');
const sock = form(
  'M-31 -80Q-32 -110 -4 -108Q32 -102 30 -56Q24 -30 23 -14Q20 8 0 8Q-22 8 -22 -14Q-20 -36 -26 -50Q-31 -62 -31 -80Z',
  '#e8382e',
  [
    fill(oval(-4, -106, 36, 22) + oval(0, 4, 28, 20), '#fffaf0'),
    line('M-34 -66l9 -8l9 8l9 -8l9 8l9 -8l9 8l9 -8M-30 -28h60', '#fffaf0', 4),
    sparkle(1, -47, 11),
  ],
);
/**
 * One foot drawing makes both feet: the first is flipped by its scale of -1 and tilted the other
 * way.
 */
const pair = (foot: string) => at(-84, 204, foot, -9, -1) + at(-24, 204, foot, 9);
const shivers = line('M-124 104l-6 -7l5 -6l-6 -8M-54 90l-4 -8l7 -4l-3 -9M16 106l7 -7l-5 -6l7 -8', '#7fd4ff', 4.4);
/**
 * The legs are drawn in the coordinates of the scene, though they hang on a figure that is moved
 * and scaled. Shifting by -x / scale and scaling by 1 / scale cancels `couple.she`: a point p is
 * drawn at (p - x) / scale, which the figure's own placement turns back into p. This keeps them
 * level with the separate `feet` figure.
 */
const legsUp = (feet: string) => {
  const { x, y, scale } = couple.she;
  const leg = (hip: number, ankle: number) =>
    rod(`M${hip} 232Q${hip + 20} 150 ${ankle - 4} 176`, '#1fa090', 54) + part(oval(ankle - 2, 178, 33, 30), '#fff6e6');
  // The ankles at -24 and -84 are the x positions of the feet in `pair`, so the two must be moved
  // together.
  const trousers = leg(-130, -24) + leg(-190, -84);
  return at(-x / scale, -y / scale, trousers + feet, 0, 1 / scale);
};

/**
 * The strings meet at (x, 200), which is also the pivot given to each bunch in `outing`, so a
 * bunch sways about its knot.
 */
const balloons = (x: number, colours: string[]) =>
  each(colours, (colour, i) => {
    // The sign of x makes a bunch lean outward: at -306 the first balloon floats at x = -334.
    // There are offsets for three balloons only, so a fourth colour would get no position.
    const [toX, toY] = [x + Math.sign(x) * [28, 14, 24][i], [-170, -96, -16][i]];
    return (
      line(`M${x} 200Q${toX} 60 ${toX} ${toY}`, '#fff6e6', 2) +
      form(oval(toX, toY, 31, 38), colour, line(`M${toX + 6} ${toY - 26}q12 4 14 16`, '#ffffff', 4, 0.8))
    );
  });
const fumes = (x: number, y: number, r: number) =>
  form(fluff(x, y, r, r * 0.8, 7), '#8a7c9c', '', { by: [3, -4], w: 2 });

/** What the car leaves behind: snow and stones on the road, and posts that shrink along its sides. */
const passing = Object.fromEntries([
  ...Array.from({ length: 14 }, (_, i) => {
    const draw = i % 2 ? fill(oval(0, 0, 52, 9), '#ffffff', 0.85) : fill(oval(0, 0, 30, 6), '#8f6458', 0.6);
    // Staggers the pieces over six starting phases. For i from 0 to 5 the numerators are 0, 5, 2,
    // 1, 4 and 3, so each phase is used once before they repeat.
    const y = cycle([0, 90, 180, 270, 360, 450], ((i * 4 + (i % 2)) % 6) / 6);
    // Because 3 and 14 share no factor, the 14 pieces land in 14 different columns, 56 apart from
    // -364 to 364, without neighbours in the list being neighbours on the road.
    const at: [number, number] = [((i * 3) % 14) * 56 - 364, 880 + luck(i) * 90];
    // Opacity is 0 wherever y is 0 or 450, the two ends of the run, which hides the jump back to
    // the start. The part itself is also transparent, so nothing shows in `idle`, which has no
    // track for it.
    return [`road${i}`, { part: { draw, at, opacity: 0 }, move: { y, opacity: y.map(up => (up % 450 ? 255 : 0)) } }];
  }),
  ...[-1, 1].flatMap(side =>
    [0, 1, 2, 3].map(i => {
      // along the road's edge, from the car's roof to the horizon
      const stops = side < 0 ? [-262, -196, -150, -122, -116, -100] : [262, 170, 92, 34, 0, -24];
      const draw = rod('M0 0V-84', '#fff6e6', 13) + line('M0 -26V-30M0 -56V-60', '#f0463a', 13);
      // The four posts of a side are a quarter of the cycle apart. Each track of a post goes
      // through this helper, so its position, size and opacity keep the same phase.
      const along = (values: number[]) => cycle(values, i / 4);
      const scale = along([1, 0.74, 0.56, 0.42, 0.32, 0.24]);
      // The post is scaled about its foot at (0, 0), so it shrinks without leaving the road's
      // edge. The zeros at both ends of its opacity hide the return from the horizon.
      const move = { x: along(stops), y: along([90, 170, 222, 258, 288, 314]), scaleX: scale, scaleY: scale };
      return [
        `post${side}${i}`,
        { part: { draw, pivot: [0, 0], opacity: 0 }, move: { ...move, opacity: along([0, 255, 255, 255, 255, 0]) } },
      ];
    }),
  ),
] as [string, { part: Part; move: PartMove }][]);

/**
 * The poor looks own the odd idles and the rich looks the even ones. His `jxl_1` starts on display
 * 1, the garlic, with the chain at 0. Her `shenti_1` has nothing at 0 and 1, so the bare feet are
 * index 2 and the socks index 3; reordering these lists changes what an index shows. In the `feet`
 * figure, only `idle_4` brings up the socks and the glints.
 */
export default {
  he: passenger(
    cast(he.poor, { animations: { idle_1: driving('worried'), idle_3: driving('happy') } }),
    cast(he.rich, {
      animations: { idle_2: driving('calm'), idle_4: driving('wink') },
      slots: { anquandai: belt, jxl_1: { at: 'scarf', new: true, displays: [chain, garlic], show: 1 } },
    }),
    ['anquandai', 'jxl_1'],
  ),
  she: passenger(
    cast(she.poor, { animations: { idle_1: 'cold', cheer_1: 'clap', scold_1: 'fist' } }),
    cast(she.rich, {
      animations: { idle_2: 'idle happy ahead', cheer_2: 'clap', scold_2: 'fist' },
      slots: {
        anquandai: belt,
        shenti_1: {
          at: 'blanket',
          new: true,
          displays: [null, null, legsUp(pair(bare) + shivers), legsUp(pair(sock))],
        },
      },
    }),
    ['anquandai', 'shenti_1'],
  ),
  // over her own feet, which they never uncover
  feet: jointed(
    {
      feet: { draw: [pair(bare), pair(sock)], pivot: 'bottom' },
      glints: { draw: sparkle(-128, 104, 16) + sparkle(20, 96, 20), show: -1 },
    },
    {
      idle: [0.3, { feet: { show: 0, scaleY: [1, 1.04, 1] } }],
      idle_4: [0.5, { feet: { show: 1, scaleX: [1, 1.1, 1], scaleY: [1, 1.2, 1] }, glints: { show: 0 } }],
    },
  ),
  wreck: jointed(
    {
      fumes: { draw: fumes(326, 226, 16) + fumes(340, 170, 22) + fumes(338, 96, 28), pivot: 'bottom' },
      wheels: { draw: wreck.wheels },
      cabin: { draw: wreck.cabin },
      front: { draw: wreck.front },
      bumper: { draw: wreck.bumper, pivot: [-220, 424] },
      eye: { draw: wreck.eye, pivot: [228, 326] },
    },
    {
      idle: [
        1.4,
        {
          fumes: { scaleY: [0.85, 1.1, 0.85], scaleX: [1, 1.12, 1] },
          bumper: { angle: [0, -0.8, 0, -0.8, 0] },
          eye: { angle: [8, -14, 8] },
        },
      ],
    },
  ),
  outing: jointed(
    {
      ...Object.fromEntries(Object.entries(passing).map(([name, { part }]) => [name, part])),
      left: { draw: balloons(-306, ['#ffd23e', '#ff8ad0', '#4fd39a']), pivot: [-306, 200] },
      right: { draw: balloons(306, ['#ff5f5a', '#5cc2ff', '#ffd23e']), pivot: [306, 200] },
      wheels: { draw: shadowOfCar + tyres('#3c3858') },
    },
    {
      idle: [3, { left: { angle: [-1, 2, -1] }, right: { angle: [-2, 1, -2] } }],
      drive: [
        1.2,
        {
          ...Object.fromEntries(Object.entries(passing).map(([name, { move }]) => [name, move])),
          left: { angle: [2, 7, 3, 8, 2] },
          right: { angle: [-3, -8, -2, -7, -3] },
          wheels: { y: [0, 3, 0, 3, 0, 3, 0] },
        },
      ],
    },
  ),
};
