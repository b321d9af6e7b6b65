// The camp's gate, in the coordinates of a backdrop. By night the warmth is all inside.
import {
  at,
  blend,
  blur,
  box,
  cap,
  clip,
  dot,
  down,
  each,
  fill,
  form,
  line,
  luck,
  oval,
  pairs,
  part,
  poly,
  rod,
  snow,
  spot,
} from '#art/brush.ts';
import { put, world } from '#art/places/backdrop.ts';
import { byNight, glass } from '#art/places/light.ts';
import { gold } from '#art/places/paints.ts';
import { barrel, campfire, fence, garland, lantern, pennant, tent, woodpile } from '#art/places/props.ts';
import { birds, cloud, moon, sky, stars, sun } from '#art/places/sky.ts';
import { field, icicles, peak, sag } from '#art/places/terrain.ts';
import { forest, pine, pines } from '#art/places/trees.ts';

/** The moon dims a drawing; the sun leaves it as it is. */
type Light = (drawing: string, moonlight: string) => string;
/**
 * Ignores the colour that callers pass, so `camp` can call `lit` the same way by day and by night.
 */
const byDay: Light = drawing => drawing;

const moonlight = '#b4bcf4';
const timber = '#a8552f';
/**
 * The edges of the opening, 426 wide and 464 high, from which doors, posts and stairs are placed.
 * Its middle is 219, but the light on the steps and the `spill` use a written 220, so moving the
 * gate means moving those as well.
 */
const gate = { left: 6, right: 432, top: 196, sill: 660 };

const farHut = at(690, 566, [
  fill(poly([-20, 0, -20, -20, 0, -34, 20, -20, 20, 0]), '#35306e'),
  line('M-25 -19L0 -37L25 -19', '#dfe6ff', 6) + fill(box(-6, -18, 11, 10, 2), '#ffd77a'),
]);

/**
 * Painted from far to near. This land is used only by night, so the pines are dimmed here directly
 * instead of through `lit`.
 */
const wilds = [
  sky('night', 580) + stars(70, 380) + moon(640, 226, 1.25),
  peak(820, 560, 250, 260, '#6660b8', '#d8d4fa') + peak(590, 560, 190, 190, '#5a56ac', '#cdc8f4'),
  forest(556, 44, '#3c3c8c'),
  field([560, 550, 570, 548, 556], '#c4c8f6', '#8e9ce0'),
  farHut + byNight(pines([610, 600, 0.5], [770, 620, 0.7], [836, 660, 0.95]), '#9ca4e8'),
].join('');

/**
 * Has the same five heights as the nearest field in `morning`, so the stairs and stakes meet the
 * ground alike in both pictures.
 */
const ground = field([720, 716, 722, 700, 668], '#b4c0f4', '#7f92e0');

/**
 * Drawn with its foot at 0 and upwards as negative: the point is at -h and the shoulders 34 lower.
 */
const stake = (x: number, foot: number, w: number, h: number, seed: number) => {
  const outline = poly(
    [
      [0, 0],
      [0, 34 - h],
      [w / 2, -h],
      [w, 34 - h],
      [w, 0],
    ],
    5,
  );
  const grain = line(
    `M${w * 0.35} ${-h * (0.3 + luck(seed) * 0.3)}v-60M${w * 0.65} ${-h * 0.15}v-44`,
    '#4a2c48',
    2,
    0.5,
  );
  // The snow ends 4 below the shoulders on the right and 8 below on the left, so it covers the
  // whole point.
  const tip = fill(`M0 ${-h}H${w}V${38 - h}${sag([w, 38 - h], [0, 42 - h], 2, 7)}Z`, '#e8eeff');
  return at(x, foot, form(outline, seed % 2 ? '#7c5468' : '#8a5e6c', grain + tip, { by: [8, -2] }));
};
/**
 * The right-hand row is drawn from the farthest stake to the nearest, so nearer ones overlap those
 * behind. Stake 0 stands at 468 and is 40 wide and 380 high; stake 4 stands at 596 and is 28 wide
 * and 228 high. The three on the left do not recede, and overlap by 4.
 */
const palisade = [
  each([4, 3, 2, 1, 0], i => stake(468 + i * 38 - i * i * 1.5, 748 - i * 13, 40 - i * 3, 380 - i * 38, i)),
  rod('M470 470L620 545M470 670L620 655', '#64445c', 11),
  each(3, i => stake(-136 + i * 36, 752, 40, 470, i)),
].join('');

const opening = box(gate.left, gate.top, gate.right - gate.left, gate.sill - gate.top);
/**
 * Clipped to the opening, so the garland and the ground may run from 0 to 440 although the gate
 * spans only 6 to 432.
 */
const inside = clip(opening, [
  fill(opening, down([0, '#c8503c'], [0.35, '#f59a44'], [0.7, '#ffe08c'], [1, '#ffd27a'])),
  forest(500, 120, '#e8843c'),
  fill('M0 520Q220 490 440 520V670H0Z', down('#fff2c4', '#ffcf84')),
  tent(300, 520, 0.9, '#f0a040') + tent(110, 545, 1.25, '#e8683c') + campfire(226, 584, 1.1),
  spot(230, 480, 230, 210, '#fff4c0', 0.4),
  garland([0, 236], [440, 226], 30, 13, colour => put(0, 0, 1.7, pennant(colour))),
  fill(box(0, gate.top, 440, 26), '#5a1c30', 0.35),
]);

/** One of the two doors, swung inward from its post at `x`. */
const leaf = (x: number, side: number) =>
  put(x, 0, side, [
    form(
      poly([
        [0, gate.top],
        [40, gate.top + 44],
        [40, gate.sill - 30],
        [0, gate.sill],
      ]),
      '#c0392f',
      [each(12, i => dot(12 + (i % 2) * 16, 290 + Math.floor(i / 2) * 60, 4, gold))],
    ),
  ]);

/**
 * `x` is the middle of the post. The stone foot comes last because it has to cover the timber's
 * lower end.
 */
const post = (x: number) =>
  form(box(x - 25, 150, 50, 550, 8), timber, [
    line(`M${x - 8} 250v120M${x + 9} 420v150M${x - 10} 500v90`, '#6a2c24', 2.4, 0.55),
    each(
      [232, 610],
      y =>
        fill(box(x - 26, y, 52, 18), '#4c4468') +
        dot(x - 12, y + 9, 3.4, '#c4c8e8') +
        dot(x + 12, y + 9, 3.4, '#c4c8e8'),
    ),
  ]) + form(box(x - 34, 668, 68, 42, 8), '#8884b8');

/**
 * Only the snow goes through `lit`; the wood looks the same by day and night. The 17 seams fan out
 * with the roof: the first runs from -14 at the top to -94 at the eaves, the last from 450 to 530.
 */
const roof = (lit: Light) =>
  [
    form(box(-70, 140, 578, 58, 8), '#94452b', line('M-70 160H508M-70 180H508', '#5a2420', 2, 0.4)),
    form(
      poly([-110, 146, -20, 10, 458, 10, 548, 146], 10),
      '#7a2c3c',
      each(17, i => line(`M${i * 29 - 14} 10L${i * 39 - 94} 146`, '#4a1c34', 3, 0.6)),
    ),
    icicles(476, 146, 66, 46),
    lit(
      snow(
        `M-106 96Q-80 20 -30 -4Q90 -36 220 -20Q350 -40 468 -4Q520 24 540 104${sag([540, 104], [-106, 96], 9, 20)}Z`,
        {
          w: 2,
          by: [-10, -14],
        },
      ),
      '#d4daff',
    ),
  ].join('');
/**
 * Centred on the gate's middle, 108 + 111 = 219. `camp` adds it only by day; by night `onPosts`
 * takes its place.
 */
const overGate = form(box(108, 130, 222, 66, 10), '#3a2a4c', line(box(116, 138, 206, 50, 6), gold, 3));
/** Where no speech covers it. */
const onPosts =
  rod('M622 380V690M712 380V690', '#64445c', 11) +
  form(box(592, 320, 148, 62, 10), '#3a2a4c', line(box(599, 327, 134, 48, 6), gold, 3)) +
  cap(586, 322, 90, 18);

/**
 * `y` is the back edge of the tread, and `spread` widens the step equally on both sides. A spread
 * of 48 gives a left edge of -86 and a width of 610, still centred on 219.
 */
const step = (y: number, spread: number, colour: string) => {
  const [left, width] = [gate.left - 44 - spread, 514 + 2 * spread];
  const tread = poly([
    [left + 16, y],
    [left + width - 16, y],
    [left + width, y + 30],
    [left, y + 30],
  ]);
  // One joint falls in each sixth of the width. With `luck` from 0 to 1 it lies 0.4 to 0.8 of the
  // way across, so joints neither meet nor touch the ends. Adding `y` to the seed varies them from
  // step to step.
  const joints = each(6, i =>
    line(`M${left + ((i + 0.4 + luck(i + y) * 0.4) * width) / 6} ${y + 30}v26`, '#4c3c68', 2.4),
  );
  // The front is drawn first and starts at `y + 28`, so the tread overlaps it by 2 and no gap
  // shows.
  return (
    form(box(left, y + 28, width, 28, 4), '#86709c', joints) +
    form(tread, colour, spot(220, y, 240, 50, '#ffe6a8', 0.8), { by: [2, -2] })
  );
};
/**
 * Lowest step first, because the front of the step above must cover the back edge of the one
 * below: the middle front ends at 708 + 56 = 764, past the lower tread's 758.
 */
const stairs =
  step(758, 48, '#c8a8c4') +
  step(708, 24, '#e0b0b0') +
  step(gate.sill - 4, 0, '#f4c09c') +
  cap(420, 762, 110, 24) +
  cap(400, 712, 96, 20) +
  cap(-100, 762, 120, 24);

/** Yellow thinned over blue turns grey, so the light steps through rose and apricot. */
const spill = each(
  [
    [1, '#d9b4e8', 0.75],
    [0.8, '#ffc8c4', 0.8],
    [0.55, '#ffe6c0', 0.9],
  ] as const,
  ([share, colour, opacity]) =>
    fill(
      `M${220 - 290 * share} 800H${220 + 290 * share}L${300 + 480 * share} ${820 + 330 * share}Q320 ${900 + 400 * share} ${300 - 440 * share} ${820 + 330 * share}Z`,
      down([0, colour, opacity], [0.6, colour, opacity * 0.7], [1, colour, opacity * 0.15]),
    ),
);

/**
 * Starts at 450 to 520, across the right end of the widest `spill`, which is at 220 + 290 = 510.
 */
const postShadow = fill('M450 812H520L880 1130V1290Z', '#5a60c8', 0.22);

/**
 * `x` and `y` mark the middle of the foot, `w` is half the width, and the crest rises about `h`.
 * The underside bulges slightly below `y`.
 */
const bank = (x: number, y: number, w: number, h: number) =>
  form(
    `M${x - w} ${y}Q${x - w * 0.8} ${y - h * 0.7} ${x - w * 0.45} ${y - h * 0.6}Q${x - w * 0.1} ${y - h * 1.4} ${x + w * 0.35} ${y - h * 0.65}Q${x + w * 0.8} ${y - h * 0.8} ${x + w} ${y}Q${x} ${y + h * 0.35} ${x - w} ${y}Z`,
    '#dfe6ff',
    '',
    { lean: '#6679d6', w: 0, by: [-8, -8] },
  );
/**
 * Prints step 26 to the side in turn and grow as they come nearer, from 13 by 5 at the stairs to
 * 17.8 by 7.4 at the ninth.
 */
const footprints = each(9, i =>
  fill(oval(210 + i * 20 + (i % 2) * 26, 836 + i * 17, 13 + i * 0.6, 5 + i * 0.3), '#b088c0', 0.45),
);
const ripples = each(16, i => {
  // Different seeds keep the two coordinates from rising and falling together, which would line
  // the ripples up.
  const [x, y] = [world.left + luck(i + 3) * world.width, 880 + luck(i + 0.4) * 640];
  return line(`M${x} ${y}q40 -14 ${90 + luck(i) * 50} 0`, i % 2 ? '#eef2ff' : '#7c8cdc', 3.4, 0.55);
});

const tuft = (x: number, y: number) =>
  at(x, y, line('M0 0q-4 -22 -18 -32M4 0q0 -26 6 -44M8 0q6 -16 22 -24', '#7c5468', 3.4) + bank(4, 4, 26, 9));

const lamp = (x: number) =>
  line(`M${x} 196v40`, '#4a2c30', 4) + blend('screen', spot(x, 290, 100, 100, '#ff6a3a', 0.7)) + lantern(x, 290, 2.7);

/**
 * The order hides the joins. The doors hang at 20 and 418, and the posts drawn after them reach to
 * 23 and from 415, covering the hinged edges. By night `sign` stays empty because the board is
 * already part of `land`.
 */
const camp = (land: string, lit: Light, sign = '') =>
  [
    land + ripples + footprints + palisade,
    inside + leaf(gate.left + 14, 1) + leaf(gate.right - 14, -1) + stairs + post(gate.left - 8) + post(gate.right + 8),
    roof(lit) + sign + lamp(492) + lamp(-56),
    lit(woodpile(590, 790, 1.35) + put(690, 770, 1.5, barrel(0, 0, '#c8683c') + cap(-19, -46, 38, 10)), moonlight),
    bank(640, 806, 130, 30) + bank(-60, 860, 120, 44) + lit(pine(850, 1010, 2.3), '#9ca4e8'),
    each(pairs([250, 1010, 40, 930, 600, 1190, 730, 1090]), ([x, y]) => tuft(x, y)),
    lit(fence(-120, 1250, 6, 3, 2.2), moonlight),
  ].join('');

/**
 * Each pair is spread into the last two arguments of `field`. Night and day bring their own
 * colours here, since nothing in this strip passes through `lit`.
 */
const nearSnow = (near: [string, string], nearest: [string, string]) =>
  field([1236, 1262, 1300, 1276, 1226], ...near) +
  tuft(230, 1296) +
  tuft(520, 1300) +
  field([1380, 1350, 1400, 1420, 1370], ...nearest);

/**
 * The spilled light belongs to the land, so the footprints, stairs and palisade are painted over
 * it.
 */
export const campByNight =
  camp(wilds + ground + onPosts + blur(16, spill) + postShadow, byNight) +
  nearSnow(['#d4dcfc', '#8c9ce4'], ['#aebaf0', '#6674cc']);

/**
 * Repeats the positions of `wilds` for peaks, forest, fields and pines, so a hill moved in one has
 * to be moved in the other.
 */
const morning = [
  sky('day', 580) +
    sun(650, 250, 50) +
    cloud(760, 330, 1.4) +
    cloud(560, 20, 1.7) +
    cloud(90, -110, 1.3) +
    birds(690, 110),
  peak(820, 560, 250, 260) + peak(590, 560, 190, 190) + forest(556, 44),
  field([560, 550, 570, 548, 556]) + farHut + pines([610, 600, 0.5], [770, 620, 0.7], [836, 660, 0.95]),
  field([720, 716, 722, 700, 668], '#e8eeff', '#c0d0fc'),
  blur(30, fill(oval(320, 980, 470, 220), '#fff6e6')),
].join('');
export const campByDay = camp(morning, byDay, overGate) + nearSnow(['#fffaf4', '#c0cef8'], ['#e4eaff', '#9cb0f0']);

/** What was thrown out after them: a bedroll, a case and a lamp. Its foot is at 0, 0. */
export const belongings = [
  fill(oval(6, -8, 160, 26), '#4a50c0', 0.3),
  at(
    -56,
    -92,
    [
      form(box(-84, -44, 168, 88, 40), '#5f8fc9', [
        each(8, i => dot(i * 22 - 74, (i % 2) * 36 - 18, 6, '#fff0cf')),
        line('M-40 -46q-10 46 0 92M26 -46q-10 46 0 92', '#e8c080', 8),
      ]),
      part(oval(66, 0, 25, 42), '#fbe6c8', line('M66 0c-8 -8 6 -20 11 -4s-8 40 -20 14s4 -48 18 -38', '#c89c78', 3)),
      cap(-66, -44, 96, 16),
    ],
    -14,
  ),
  at(
    10,
    -42,
    [
      rod('M-24 -44v-16h48v16', '#5a3a2b', 7),
      form(box(-84, -44, 168, 86, 12), '#b8683a', [
        line('M-48 -44v86M48 -44v86', '#6a3c28', 13) + line('M-84 -18H84', '#6a3c28', 3),
        each([-48, 48], x => part(box(x - 10, -26, 20, 18, 3), gold)) + part(oval(0, 12, 20, 14), '#fff0cf'),
      ]),
      part(
        'M62 -20q30 -6 38 22l-2 34l-22 -2l2 -30q-4 -12 -16 -10Z',
        '#ef6a57',
        line('M74 20h30M74 8h30', '#fff0cf', 5),
      ),
    ],
    7,
  ),
  at(
    -112,
    -24,
    [
      line('M-16 -42c0 -28 32 -28 32 0', '#46548a', 4),
      part(
        'M-17 -34Q-28 -8 -15 12H15Q28 -8 17 -34Z',
        '#ffe27a',
        fill(oval(0, -10, 24, 26), glass) + fill(oval(0, -6, 6, 12), '#ff8a2c'),
      ),
      part(box(-20, -44, 40, 12, 5), '#c0392f') + part(box(-23, 10, 46, 14, 5), '#c0392f'),
    ],
    -12,
  ),
  bank(-20, 8, 120, 20),
].join('');
