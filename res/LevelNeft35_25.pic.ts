// Office 12: the yard of a mountain farm. Any mix of old and new has to look right.
import {
  at,
  box,
  cap,
  contact,
  dot,
  down,
  each,
  fade,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  part,
  rod,
  shade,
  sparkle,
  spot,
} from '#art/brush.ts';
import { headIcon, posed } from '#art/people/person.ts';
import { gold, ink, steel, white } from '#art/places/paints.ts';
import { flame, icicles } from '#art/rooms/index.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { note } from '#art/things/money.ts';
import { climb, couple, places } from '#levels/find/LevelNeft35_25/places.ts';
import { bench, carer, he, oldDoor, oldWindow, she } from '../assets/LevelPirn1/parts/LevelNeft35_25.ts';
import { cottage, farm, hovel, persimmon } from './LevelNeft35_25/farm.ts';

/**
 * Shared by the door, the window, the stove and the hen, among others, so a new shade changes them
 * all.
 */
const red = '#e0362e';

// The house

const door = [
  form(box(-38, -148, 142, 222, 4), '#7a3428'),
  each([-26, 34], x =>
    form(box(x, -136, 58, 208, 2), red, [
      each(12, i => dot(x + 12 + (i % 3) * 17, [-120, -100, 32, 52][Math.floor(i / 3)], 4, gold)),
      part(oval(x + 29, -48, 11), gold) + line(oval(x + 29, -30, 13), gold, 4.4),
    ]),
  ),
  form(box(-42, 66, 150, 18, 4), '#d4ccd8'),
];
/**
 * The order matters: the bars come after the lanterns and cross in front of them, and the upright
 * at 239 is the middle of the 130 wide pane that starts at 174. The sill covers the foot of the
 * frame, and the fruit stands on it.
 */
const glazed = [
  form(box(162, -160, 154, 134, 6), red),
  fill(box(174, -148, 130, 110), down('#fff6bd', '#ffb43c')),
  each([206, 272], x => flat(fluff(x, -84, 17, 17, 8), red, 1) + sparkle(x, -84, 12, '#ffe27a')),
  rod('M239 -148v110M174 -122h130', red, 5),
  form(box(156, -32, 166, 14, 4), '#d4ccd8'),
  each([184, 214, 296], x => persimmon(x, -43)),
];
/**
 * What sticks out is drawn before the pot, so the rim hides its lower ends. One number serves as
 * both place and lean: -34 puts a piece 20.4 to the left and tilts it by -34 degrees.
 */
const crock = at(225, -226, [
  each([-34, 0, 30], (x, i) =>
    at(
      x * 0.6,
      -104,
      part(
        'M-9 0Q-28 -34 -12 -52Q0 -66 12 -52Q28 -34 9 0Z',
        i % 2 ? '#b8b858' : '#8a9c48',
        line('M0 0V-46', '#eee8b8', 4),
      ),
      x,
    ),
  ),
  form('M-46 -106C-78 -76 -66 -24 -38 0H38C66 -24 78 -76 46 -106Z', '#a05c38', [
    line('M-70 -80q70 16 140 0', '#e0b878', 5),
    line('M24 -104l-10 26l16 18l-14 22l8 30M30 -60l22 -4', '#2c1c28', 4),
    fill('M-40 -44l20 -12l12 16l-8 18l-18 -2Z', '#2c1c28'),
  ]),
  part('M-54 -118H12l10 10l10 -10H54v16H-54Z', '#7a4430') + cap(-58, -118, 34, 12) + icicles(-52, -102, 44, 22),
]);
/**
 * Stands on the same height as the crock, -226, with its foot near its own zero. Three strokes
 * turned by 0, 60 and 120 degrees make a star of six arms.
 */
const fridge = at(232, -226, [
  form(box(-62, -206, 124, 204, 16), '#a8ecdc', line('M-62 -136H62', shade(shade('#a8ecdc')), 4)),
  rod('M-44 -182v30M-44 -118v48', steel, 7),
  each(3, i => at(18, -172, line('M-17 0H17', white, 4), i * 60)),
  at(14, -76, flat(box(-24, -28, 48, 56, 3), white) + persimmon(0, 4) + dot(0, -24, 5, red), 6),
  sparkle(70, -200, 18) + sparkle(-68, -110, 12),
]);

// The rope

const hemp = '#f0a03c';
/**
 * The strands are a dashed line over the rope, 1 drawn and 13 left out. It is 3 narrower than the
 * rope, so a width of 3 or less would leave nothing to draw.
 */
const twisted = (d: string, width = 9) => rod(d, hemp, width) + line(d, '#b8502c', width - 3, 0.8, '1 13');
/**
 * Drawn around its own zero, so that the coil, the wish for a rope and the hung rope can each
 * place it with `at`.
 */
const grapnel = rod('M0 22V-16M0 -12Q-20 -22 -22 4M0 -12Q20 -22 22 4', '#b8c4e0', 6);
/**
 * The loops are stacked from the bottom up: each is 11 higher and 4 narrower in radius than the
 * last, from 62 down to 50.
 */
const coil = at(-274, 468, [
  contact(0, 26, 66),
  each(4, i => twisted(oval(-8, 16 - i * 11, 62 - i * 4, 20))),
  twisted('M40 -16Q66 6 68 -12') + at(72, -30, grapnel, 14),
]);
/**
 * `roof` is the smaller number, since y grows downwards. The wanted rope, the hung one and the
 * ladder are all measured from these three, but their curves, knots and rungs have fixed steps and
 * don't grow with a longer climb. Callbacks below that name their own `x` hide this one.
 */
const { x, foot, roof } = climb;
/**
 * The dashed outline runs from 6 below the roof to 44 above the foot. In the rope's path, `t`
 * mirrors the first bend, so it swings left and then right.
 */
const ropeWanted = [
  fill(box(x - 36, roof + 6, 72, foot - roof - 50, 26), white, 0.2) +
    line(box(x - 36, roof + 6, 72, foot - roof - 50, 26), white, 4, 1, '10 10'),
  fade(0.55, twisted(`M${x} ${roof + 60}q-16 46 0 90t0 92`) + at(x, roof + 44, grapnel)),
];
/**
 * The two pieces end at 120 and start again at 150 below the roof; the thin lines bridge that gap.
 * The knots follow the bends: the one at 70 sits 3 to the left, those at 190 and 244 sit 3 to the
 * right. The hook comes last, over the rope's end.
 */
const hung = [
  twisted(`M${x} ${roof + 20}q-8 50 0 100`) + twisted(`M${x} ${roof + 150}q8 60 0 124`),
  // it hangs by a thread
  line(
    `M${x} ${roof + 118}v34M${x} ${roof + 120}l-16 12m16 -12l15 11M${x} ${roof + 150}l-15 -11m15 11l17 -10`,
    '#ffe0a0',
    3,
  ),
  line(`M${x} ${foot - 34}l-12 20m12 -20v24m0 -24l13 19`, '#ffe0a0', 3),
  each([70, 190, 244], y => part(oval(x + (y > 150 ? 3 : -3), roof + y, 13, 11), hemp)),
  at(x, roof + 4, grapnel),
];
/**
 * Eight rungs, 36 apart, lie from 30 to 282 below the roof. The side rails are drawn after them
 * and cover their ends.
 */
const ladder = [
  each(8, i => rod(`M${x - 34} ${roof + 30 + i * 36}h68`, gold, 10)),
  each(
    [-34, 34],
    side => rod(`M${x + side} ${foot}V${roof - 10}`, '#28a09a', 11) + part(oval(x + side, roof - 14, 10), gold),
  ),
];

// The fire

const embers = at(-76, 494, [
  contact(0, 6, 80),
  rod('M-66 0L-4 -128M66 0L-10 -130', '#7a5c48', 7) + line('M-6 -116v26', ink, 2.4),
  form('M-42 -88h58l6 10l6 -10h6Q34 -48 -4 -48T-42 -88Z', '#565070', line('M-14 -88l6 16l-8 10', ink)) +
    icicles(-34, -56, 50, 16),
  rod('M-34 0L30 -14M-30 -16L36 2', '#5a4038', 10),
  spot(0, -16, 40, 30, '#ff7a1a', 0.5) + at(0, -10, flame(), 10, 0.38),
  each(6, i => part(oval(i * 26 - 65, 10 - Math.abs(i - 2.5) * 3, 14, 10), '#a8a4bc')),
]);
/**
 * The fire is painted over the dark opening, and the top plate over the hood. Of the four pieces
 * on the plate, the first two stand 6 higher, so the later two overlap them as if nearer.
 */
const stove = at(-76, 508, [
  contact(0, -4, 76),
  form(
    'M-72 -96H72L62 -4H-62Z',
    '#d8603c',
    line('M-72 -66H72M-72 -34H72M-50 -96v30M50 -96v30M-46 -34v30M46 -34v30', '#f8c8a0', 2.4),
  ),
  flat('M-34 -8V-44a34 30 0 0 1 68 0V-8Z', '#5a2020') +
    spot(0, -30, 60, 46, '#ffb43c', 0.8) +
    at(0, -9, flame(), 0, 0.78),
  form('M-80 -126H80Q76 -86 0 -86T-80 -126Z', '#e89838') + each([-88, 88], x => rod(oval(x, -114, 8), gold, 4)),
  part(oval(0, -126, 80, 16), '#ffd070'),
  each([-46, 46, -16, 18], (x, i) =>
    part(
      `M${x - 21} ${i < 2 ? -124 : -118}q0 -26 21 -32q21 6 21 32q-21 8 -42 0Z`,
      '#fffaf0',
      dot(x, i < 2 ? -146 : -140, 3, red),
    ),
  ),
]);

// The hen. Shod, she covers what she was.

const hen = (isShod: boolean) => {
  // Also tints the wing, and the tail as long as she is unshod.
  const feathers = isShod ? '#f0a040' : '#d8b080';
  // Both kinds of leg start inside the body, which is painted later and hides their upper ends.
  // The shod body reaches lower, to -40 instead of -49, so its legs may start at -50 rather than
  // -56.
  const leg = (x: number) =>
    isShod
      ? rod(`M${x} -50V-26`, gold, 7) +
        part(`M${x - 15} -28h26v10q22 0 22 20H${x - 15}Z`, red, dot(x + 18, -7, 4, gold)) +
        part(fluff(x - 2, -29, 16, 6, 8), white)
      : rod(`M${x} -56V-6M${x - 8} -3h28M${x} -7l16 -3`, '#7fb8f0', 4);
  // Painted from back to front: tail, legs, comb, body, neck, wing, face. The shod body has radii
  // of 52 and 36 around the same centre as the 40 and 27 of the unshod one; keep it the larger, or
  // the old outline shows around it.
  return [
    each([-50, -22, 6], turn =>
      at(-30, -86, part(oval(0, -24, isShod ? 13 : 6, isShod ? 26 : 22), isShod ? '#2f8a6a' : feathers), turn - 8),
    ),
    leg(-22) + leg(18),
    part('M16 -138Q6 -160 22 -154Q28 -168 36 -154Q50 -158 42 -136Z', isShod ? red : '#c8808c'),
    form(
      oval(0, -76, isShod ? 52 : 40, isShod ? 36 : 27),
      feathers,
      isShod ? '' : fill(fluff(-12, -84, 14, 9, 6), '#ffc4b8'),
    ),
    form('M12 -88C2 -154 56 -152 50 -112L38 -78Z', feathers),
    part('M10 -80Q-10 -86 -30 -76Q-16 -50 10 -64Z', shade(feathers)),
    part(oval(48, -104, 5, 9), red) + part('M46 -126L66 -117L46 -110Z', gold),
    isShod
      ? line('M26 -122q7 -9 14 0', ink, 3) + rod('M12 -100q16 10 30 2M16 -96l-6 20', '#3b86d4', 9)
      : flat(oval(33, -122, 8), white, 1.4) +
        dot(34, -120, 4, ink) +
        line('M24 -128l14 -6', ink) +
        flat('M26 -114q-6 10 0 11q6 -1 0 -11Z', '#7fd4ff', 1),
  ].join('');
};
/**
 * Gives both hens one place and one scale, which the covering depends on. Only the unshod one is
 * passed in with a shadow on the ground.
 */
const inYard = (drawing: string) => at(20, 308, drawing, 0, 1.08);
/**
 * The white ovals come first, as the ground for the head and the note.
 */
const wish = [
  flat(oval(28, 164, 7) + oval(-24, 118, 54, 46), white),
  at(-56, 78, headIcon(carer, white, 72).body),
  at(-52, 158, note(), 12, 0.7),
];

/**
 * The keys go to `cutOut` together with the places, so their spelling counts, including the mix of
 * 7110 and 7011. States of one thing have keys of their own, as with embers and stove. Some of
 * these drawings are used again in the thumbnail.
 */
const drawings = {
  level7110_map_1: farm(false),
  level7110_map_2: farm(true),
  level7110_map_3: hovel,
  level7110_map_4: cottage,
  level7110_door: door,
  level7011_window: glazed,
  level7110_refrigerator_1: crock,
  level7110_refrigerator_2: fridge,
  level7110_fire_1: embers,
  level7110_fire_2: stove,
  level7110_chicken_1: inYard(contact(0, 0, 44) + hen(false)),
  level7110_chicken_2: inYard(hen(true)),
  henWish: wish,
  level7110_nvPu: at(14, 310, posed(carer, { do: 'carry happy', carries: at(0, 40, hen(true), 0, 0.66) }), 0, 0.82),
  level7011_line_1: coil,
  ropeWanted,
  level7011_line_2: hung,
  level7011_line_3: ladder,
  money: at(0, 0, note(), 0, 1.5),
};

/**
 * The thumbnail shows the yard in its old state, listed from the ground to the people. Its key
 * comes after the spread, so it would replace a drawing of the same name.
 */
export default {
  ...cutOut(places, drawings, {
    level7110_map_1: 0.62,
    level7110_map_2: 0.62,
    level7110_map_3: 0.8,
    level7110_map_4: 0.8,
  }),
  thumbnail: thumbnail(
    [
      drawings.level7110_map_1,
      hovel,
      crock,
      ...Object.values(oldDoor),
      oldWindow.frame,
      drawings.level7110_chicken_1,
      at(couple.he.x, 340, bench + posed(he.poor, 'sit cold'), 0, 1.15),
      at(couple.she.x - 30, 370, posed(she.poor, 'sad'), 0, -1.15),
    ],
    [-390, -316, 780],
  ),
};
