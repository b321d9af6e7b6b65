// Office 9: a couple's drive through the country, seen from before the bonnet. Any mix of old and new has to look right.
import {
  at,
  box,
  dot,
  each,
  fade,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pale,
  part,
  rod,
  shade,
  sparkle,
  spot,
} from '#art/brush.ts';
import { bust } from '#art/people/person.ts';
import { gold, steel, white } from '#art/places/paints.ts';
import { gift } from '#art/places/props.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { note } from '#art/things/money.ts';
import { couple, places } from '#levels/find/LevelNeft35_49/places.ts';
import { driving, he, she, tarpaulin, wreck } from '../assets/LevelPirn1/parts/LevelNeft35_49.ts';
import { country, newMap, tornMap } from './LevelNeft35_49/country.ts';

/**
 * The bonnet and the cabin shell both use the lacquer, which keeps the two separate cut-outs
 * matching. The leather covers the seats and also stitches the cushion.
 */
const [lacquer, leather] = ['#ee3a34', '#fff0d8'];

// The new car

const headlight = (x: number) =>
  part(oval(x, 326, 52), steel) +
  part(oval(x, 326, 40), '#fff2a0', spot(x, 326, 34, 34, white)) +
  sparkle(x + 22, 302, 20, white);
/**
 * Everything is laid out evenly about x = 0. The steel surround goes under the dark mouth, and
 * nine gold bars run from -104 to 104 in steps of 26. The number plate comes after the bumper
 * because it lies over it; each of its four figures is a small ring above a larger one, which
 * reads as an 8, at x -39, -13, 13 and 39.
 */
const bonnet = [
  form(
    'M-308 222H308Q346 250 344 330L336 424H-336L-344 330Q-346 250 -308 222Z',
    lacquer,
    [
      fill('M-40 220h28l-4 110h-34ZM40 220h-28l4 110h34Z', '#fff6e6'),
      line('M-160 240q-24 34 -18 90M160 240q24 34 18 90', shade(shade(lacquer)), 3),
      line('M-300 268q30 -14 90 -12M214 256q60 -2 88 14', white, 8, 0.6),
    ],
    { by: [10, -12] },
  ),
  // this one smiles
  part('M-146 320Q0 340 146 320Q130 408 0 408Q-130 408 -146 320Z', steel),
  form(
    'M-128 334Q0 350 128 334Q110 396 0 396Q-110 396 -128 334Z',
    '#4a2840',
    each(9, i => rod(`M${i * 26 - 104} 330v70`, gold, 6)),
  ),
  headlight(-236) + headlight(236),
  form(box(-346, 412, 692, 42, 21), steel, line('M-320 424H320', white, 6)),
  part(
    box(-62, 416, 124, 42, 7),
    '#3b86d4',
    each(4, i => line(oval(i * 26 - 39, 430, 5.5) + oval(i * 26 - 39, 443, 7), white, 3)),
  ),
];
/**
 * The x is the middle of a seat 192 wide. The seams are one stroke that goes down and up with
 * relative moves, at -66, -33, 0, 33 and 66 from the middle. The outer two start at y 30 and the
 * inner three at 20, which follows the rounded corners.
 */
const seat = (x: number) =>
  form(
    box(x - 96, 10, 192, 214, 46),
    leather,
    line(`M${x - 66} 30v190m33 0v-200m33 0v200m33 0v-200m33 10v190`, '#dcb494', 2.4),
  );
/**
 * The glass and its glints are painted last at 0.35, so the seats and the frame show through it;
 * put earlier, they would cover it. The seats span -286 to -94 and 92 to 284, which leaves the gap
 * between them open.
 */
const cabin = [
  form('M-290 224L-274 40Q-270 10 -230 10H230Q270 10 274 40L290 224Z', lacquer),
  form(box(-250, 30, 500, 194, 24), '#a8503c', line('M-50 30v190M0 30v190M50 30v190', shade('#a8503c'), 3)),
  seat(-190) + seat(188),
  rod('M-304 216L-296 -140Q-294 -180 -250 -180H250Q294 -180 296 -140L304 216', '#c4cce8', 15),
  fade(
    0.35,
    fill('M-286 -150L-256 -172H256L286 -150L296 210H-296Z', '#b8e8ff') +
      line('M-110 -120l-50 90M-76 -120l-30 54M110 -60l-30 54', white, 12),
  ),
];

/**
 * The old and the new dashboard share this outline and differ in colour and in what is drawn
 * inside, so either one fits the same car. A change to the path moves both.
 */
const dashboard = (colour: string, inside: string) =>
  form('M-320 257Q-318 208 -286 208Q0 198 286 208Q318 208 320 257Q0 270 -320 257Z', colour, inside);
/**
 * Just the upper half of the rim is drawn, round a hub at 122, 226 with radii 64 and 60. Its top
 * is therefore at y 166, where the new wheel puts its gold stud. Whatever is passed as bound goes
 * on last, over the rim.
 */
const wheel = (colour: string, bound = '') =>
  rod('M122 226L86 184M122 226L158 184', shade(colour), 9) + rod('M58 226A64 60 0 0 1 186 226', colour, 13) + bound;

// The back seat

const carton = '#d8a060';
/**
 * The point x, y is the middle of the bottom edge, since the box runs from -h up to 0. That makes
 * stacking simple: a crate of height 82 at y 56 ends at -26, where the next one stands. The
 * printed marks keep a fixed distance from the sides, so a much narrower crate would push them
 * into each other.
 */
const crate = (x: number, y: number, w: number, h: number, turn: number, colour = carton) =>
  at(
    x,
    y,
    form(box(-w / 2, -h, w, h, 3), colour, [
      fill(box(-10, -h, 20, h * 0.4), '#f4dcac'),
      line(`M${18 - w / 2} -12v-20l-6 8m6 -8l6 8M${w / 2 - 40} -14h26m0 -9h-18`, '#7a4a2c', 2.6),
      fill(fluff(w / 2 - 10, -h + 12, 20, 14, 5), '#7a4a2c', 0.3),
    ]),
    turn,
  );
/**
 * Eleven flat sheets rise in steps of 15 from y 214 to 64, and the first crate stands on them at
 * 56. The remainders give an uneven but fixed stack: the sheets for i = 0, 1, 2 are shifted by -6,
 * 1 and -4 and tilted by -3, 2 and 0. The open flaps come before the upper crate, so that it
 * covers their roots.
 */
const cardboard = [
  each(11, i =>
    at(((i * 7) % 12) - 6, 214 - i * 15, part(box(-88, -7, 176, 15, 1), i % 2 ? carton : '#b8824c'), ((i * 5) % 7) - 3),
  ),
  line('M-40 220V56M44 220V56', '#f4ecd8', 4),
  crate(0, 56, 150, 82, 3, '#c88c50'),
  at(
    0,
    -26,
    part('M-54 -64l-24 -22l12 -10l40 32ZM54 -64l28 -14l-8 -16l-44 30Z', shade(carton)) + crate(0, 0, 112, 66, 0),
    -7,
  ),
];
/**
 * The belly and the muzzle are paled from this tone, so they follow it.
 */
const fur = '#e8a050';
/**
 * The body and ears come before the head, which covers the neck and the roots of the ears. In the
 * arms, side is -1 or 1 and flips each sideways number, so one path serves for both. The result is
 * a single string, which lets presents join it with a plus.
 */
const teddy = at(0, -56, [
  form(oval(0, 104, 56, 72), fur, fill(oval(0, 112, 32, 44), pale(fur, 0.7))),
  each([-1, 1], side => rod(`M${side * 42} 66q${side * 22} 20 ${side * 8} 50`, fur, 27)),
  each([-44, 44], x => part(oval(x, -46, 22), fur, dot(x, -46, 12, '#ffd0b0'))),
  form(oval(0, 0, 60, 53), fur),
  part(oval(0, 16, 25, 20), pale(fur, 0.8)),
  dot(-24, -8, 6, '#3a1c2c') + dot(24, -8, 6, '#3a1c2c') + fill(oval(0, 8, 9, 6), '#3a1c2c'),
  line('M-10 22q5 6 10 -2q5 8 10 2', '#3a1c2c', 2.4) +
    spot(-40, 14, 12, 9, '#ff6a6a', 0.6) +
    spot(40, 14, 12, 9, '#ff6a6a', 0.6),
  part('M0 58L-34 44V76ZM0 58L34 44V76Z', '#28a09a') + part(oval(0, 58, 9), '#28a09a'),
]);
/**
 * The bear goes first so that the parcels, painted over it, stand in front.
 */
const presents = teddy + gift(-44, 222, '#ff8ad0', 3.6) + gift(54, 222, '#4fd39a', 3) + gift(52, 150, '#5cc2ff', 2.2);

// Signs and money

/** Where the belt should be, and the dashboard's symbol for it. */
const beltSign = [
  at(
    0,
    0,
    fill(box(-66, -13, 132, 26, 6), white, 0.55) + line(box(-66, -13, 132, 26, 6), '#e8281e', 3.4, 1, '8 7'),
    48,
  ),
  flat(oval(0, 0, 31), white, 2.4),
  dot(0, -16, 8, '#2a4a94') + fill(box(-15, -6, 30, 29, 9), '#2a4a94'),
  line('M-13 -7L15 17H-17', white, 9) + line('M-13 -7L15 17H-17', '#f0342a', 5),
];
/** Torn from an exercise book and done in crayon. The scene stamps it. */
const falseNote = form('M-57 -33L-10 -35l6 8l8 -8L56 -32L58 10l-8 6l7 6l-2 12L-40 33l-16 -14Z', '#ece4ec', [
  line('M-60 -14H60M-60 4H60M-60 22H60', '#a8b8e0', 1.2),
  line('M-48 -25L48 -24L49 26L-38 25L-49 14Z', '#a880c0', 2.6),
  line(
    `${oval(-24, 2, 17, 15)}${oval(-24, 6, 7, 5)}M-38 -7l-2 -11l11 5M-10 -7l2 -11l-11 5M-31 -4v1M-17 -4v1`,
    '#f0709c',
    2.8,
  ),
  fill(oval(27, 0, 25), white, 0.8) + line(oval(27, 0, 25), '#d8281e', 3),
]);

/**
 * This table is handed to cutOut together with places, so a key here has to stay the same as the
 * name used there. A value may be one string or a list of them. The dashboard and steeringWheel
 * entries are the old car's and are read again by the thumbnail below, while the new car's
 * versions come from the same two functions.
 */
const drawings = {
  level334_background: country,
  level334_map_1: tornMap,
  level334_map_2: newMap,
  level334_box_1: cardboard,
  level334_box_3: presents,
  level334_car_2_1: bonnet,
  level334_car_2_2: cabin,
  dashboard: dashboard('#5c7c80', line('M-200 204l14 16l-8 12M230 204l-12 20l14 10', '#34404c', 2.4)),
  level334_car_2_3: dashboard('#b42428', line('M-318 246Q0 262 318 246', steel, 6)),
  level334_car_2_4: tarpaulin,
  steeringWheel: wheel('#6a5a68', line('M140 162l-3 14m11 -11l-4 13m12 -9l-6 12', '#efe0b4', 4)),
  level334_car_2_5: wheel('#8a3c28', dot(122, 166, 5, gold)),
  // a cushion for her heels
  box_jiao_2:
    form(
      'M-124 200Q-54 188 16 200Q10 214 20 230Q-54 242 -128 230Q-118 214 -124 200Z',
      '#8a70e0',
      line('M-120 220Q-54 230 12 220', leather, 3, 1, '7 6'),
    ) + each([-131, 23], x => part(oval(x, 232, 7), gold)),
  beltSign,
  money: at(0, 0, note(), 0, 1.5),
  level334_cash: falseNote,
};

/**
 * Facing has to be 1 or -1. It moves the person 7 to that side and also sets the sign of the
 * scale, so any other number would resize them as well.
 */
const riding = (who: keyof typeof couple, drawing: string, facing: number) =>
  at(couple[who].x + facing * 7, 62, drawing, 0, facing * couple[who].scale);

/**
 * The thumbnail shows the old state: the wreck, the cardboard and the couple in their poor
 * clothes. The lists are spread into one, and its order is the painting order, so the parts of
 * wreck are layered in the order their keys are declared. The wheel and the dashboard come after
 * the riders to lie in front of them.
 */
export default {
  ...cutOut(places, drawings, { level334_background: 0.73 }),
  thumbnail: thumbnail(
    [
      ...country,
      ...Object.values(wreck),
      ...cardboard,
      riding('he', bust(he.poor, driving('worried')), -1),
      riding('she', bust(she.poor, 'cold'), 1),
      drawings.steeringWheel,
      drawings.dashboard,
    ],
    [-410, -240, 820],
  ),
};
