// What stands in the two sets, what the steps add to them, and the ten props.
import {
  at,
  box,
  contact,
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
  star,
} from '#art/brush.ts';
import { markup } from '#art/figure.ts';
import { garment, headIcon, type Look } from '#art/people/person.ts';
import { brights, cream, gold, ink, iron, plank, steel, white } from '#art/places/paints.ts';
import { flame } from '#art/rooms/stove.ts';
import { note } from '#art/things/money.ts';
import {
  apron,
  aunt,
  book,
  boss,
  housekeeper,
  lobster,
  pillow,
  salad,
  secretary,
  wagePacket,
} from '../../assets/LevelPirn1/parts/LevelNeft35_84.ts';

/**
 * Drawn round its own middle, so the pegged papers, the one on the desk and the props can turn and
 * shrink it in place.
 */
const sheet = part(
  box(-36, -46, 72, 92, 4),
  white,
  line('M-22 -28h44M-22 -12h44M-22 4h26', '#8ca0d8', 4) +
    line(oval(14, 26, 11), '#e8384a', 3) +
    fill(star(14, 26, 5, 7, 3), '#e8384a'),
);
/**
 * It spans -66 to 66, so a turn swings it about its middle. The blade is painted after the rods
 * and covers the top of the shaft.
 */
const spatula =
  rod('M0 -10V30', steel, 7) +
  rod('M0 30V66', '#d8562c', 13) +
  part('M-30 -66H30L22 -10H-22Z', steel, line('M-12 -54v30M0 -54v30M12 -54v30', iron, 4));
/**
 * The rim lies at -12 and the bottom at 32. The dark oval comes last as the open mouth, so
 * whatever is cooking must be painted after the wok.
 */
const wok = (colour: string) =>
  rod('M-56 -8l-34 -14', '#7a4630', 9) +
  form('M-64 -12H64Q54 32 0 32Q-54 32 -64 -12Z', colour) +
  flat(oval(0, -12, 64, 11), '#2c2444');
/**
 * Each leek moves 12 further and leans 10 more than the last, which opens the three into a fan.
 */
const leeks = each(3, i =>
  at(i * 12, 0, rod('M0 0V-36', '#f4fadc', 8) + rod('M0 -36l-6 -34M0 -36l8 -30', '#48b858', 6), i * 10),
);
/**
 * Three notes, flattened to 0.62 of their height and raised 8 apiece to look like a pile seen from
 * above. The paper band goes over them last.
 */
const bundle = each(3, i => at(0, -i * 8, note(), 0, 1, 0.62)) + flat(box(-9, -30, 18, 44), cream);
/**
 * The white mount is 4 wider than the picture on every side: a size of 80 gives a square of 88
 * with corners of 20.
 */
const portrait = (look: Look, ground: string, size: number) =>
  part(box(-size / 2 - 4, -size / 2 - 4, size + 8, size + 8, size / 4), white) + markup(headIcon(look, ground, size));

/**
 * These pieces use the studio's own coordinates and land in its left half. The tossed food follows
 * half a sine wave: i = 0 lies at -30, i = 3 near -86 and i = 6 back at about -31. In wages the
 * third number is the height of a pile: the first stacks 5 bundles upward from 388 to 268 in steps
 * of 30, shifting every other one by 6.
 */
export const inScullery = {
  range: [
    contact(-92, 240, 66),
    each([-160, -40], x => part(box(x, 216, 18, 26, 5), iron)),
    form(box(-168, 76, 152, 148, 10), '#e8504a'),
    part(box(-148, 128, 112, 78, 10), '#4a2c44', line('M-130 190l34 -46', white, 6, 0.25)),
    rod('M-142 120H-42', gold, 5),
    each(4, i => flat(oval(-140 + i * 32, 98, 8), cream)),
    form(box(-174, 58, 164, 24, 7), iron),
    line('M-132 56v-10h16M-52 56v-10h-16', '#2c2444', 7),
  ],
  levelyusk445_bj4_2: [
    each([-132, -54, -94], x => at(x, 62, flame(), 0, 0.6)),
    at(-92, 18, wok('#5a6498')),
    part(fluff(-92, -2, 46, 13, 10), '#ffc84a'),
    each(7, i =>
      at(
        -142 + i * 17,
        -30 - Math.sin(i * 0.52) * 56,
        part(box(-9, -8, 18, 16, 5), ['#f0463a', '#62c85a', gold][i % 3]),
        i * 40,
      ),
    ),
    at(-40, -44, spatula, 206, 0.62),
  ],
  levelyusk445_bj11: [
    line('M-376 -404Q-200 -350 -14 -404', cream, 4),
    each([-396, -380, -380, -394], (y, i) =>
      at(
        -326 + i * 88,
        y + 46,
        sheet + part(box(-5, -56, 10, 24, 3), plank) + flat('M0 54q12 18 0 20q-12 -2 0 -20', '#8fd8ff'),
        i * 4 - 6,
      ),
    ),
  ],
  basket: [
    contact(-86, 384, 50),
    at(-78, 332, leeks),
    part(fluff(-112, 312, 26, 26, 8), '#9ae05a'),
    part(oval(-82, 322, 16), '#f0463a'),
    form(
      'M-144 326H-28L-42 386H-130Z',
      plank,
      line('M-144 346H-28M-144 366H-28M-114 326l4 60M-86 326v60M-58 326l-4 60', '#a86c34', 3),
    ),
    rod('M-144 326H-28', '#c88848', 7),
  ],
  wages: [
    // biome-ignore format: each pile's foot, and its bundles
    each([[-336, 388, 5], [-160, 396, 2], [-58, 494, 4]], ([x, y, high]) =>
      each(high, i => at(x + (i % 2) * 6, y - i * 30, bundle))),
    sparkle(-352, 222, 18) + sparkle(-34, 360, 16),
  ],
};

/**
 * The new screen repeats the exact box of the one painted in office and hides it, so the two must
 * keep the same numbers. Its bars grow by 16 as their tops rise by 16, which keeps the feet at
 * -270: the last is 84 tall from -354. The papers on the table are 14 thick at steps of 13, so no
 * gap shows.
 */
export const inOffice = {
  desk: [
    contact(110, 288, 78, ink, 0.9),
    form(box(28, 170, 164, 120, 4), '#eef0fc', line('M28 262H192', gold, 6) + flat(star(84, 216, 4, 26, 10), gold)),
    form('M28 138H190L204 166V180H16V166Z', '#b8663c', line('M16 166H204', '#e09a68', 3)),
  ],
  levelyusk445_table2: [
    each(6, i => part(box(22 + (i % 2) * 5, 146 - i * 13, 62, 14, 3), [white, '#ffc83d', white, '#5cc2ff'][i % 4])),
    at(122, 122, sheet, 8, 0.76),
  ],
  levelyusk445_bj3_2: [
    fill(box(82, -400, 216, 136, 6), '#f4faff'),
    each(5, i => flat(box(98 + i * 38, -290 - i * 16, 28, 20 + i * 16, 3), gold)),
    rod('M98 -316l50 -22l26 8l96 -56m-26 -4l26 4l-10 24', '#e8384a', 6),
  ],
  levelyusk445_bj4_3: [
    form(fluff(160, -186, 86, 50, 10), '#6a587c', fill(fluff(146, -176, 46, 24, 8), '#54446a')),
    each(4, i => form(fluff(136 + Math.min(i, 1) * 36, 84 - i * 56, 18 + i * 5, 18 + i * 4, 8), '#7c6a8c')),
    at(120, 130, wok('#3c3050') + part(fluff(0, -16, 30, 9, 8), ink) + at(22, -12, flame(), 0, 0.4), 0, 0.9),
  ],
};

/** Who is inside, for all to see. */
const namePlate = (look: Look, ground: string, side: number) =>
  form(box(side * 226 - 130, 424, 260, 64, 16), cream, '', { by: [0, -7] }) +
  at(side * 314, 456, portrait(look, ground, 80));

/**
 * y is the top of the bar. clapper draws it twice, once fixed and once raised.
 */
const stripes = (y: number) =>
  form(
    box(-130, y, 260, 40, 5),
    '#34285c',
    each(5, i => fill(`M${i * 56 - 124} ${y}h28l-18 40h-28Z`, white)),
  );

/**
 * The raised bar of the clapper is first moved 130 right, which brings its left end to the origin;
 * the turn of -11 then swings it about that end, not about its middle. bar2 is 4 smaller on each
 * side than ProgressBar and fits inside it. One confetti piece in four is a star, 15 of the 60.
 */
export const studioThings = {
  plates: namePlate(housekeeper, '#ffc860', -1) + namePlate(boss, '#8cc8ff', 1),
  clapper:
    form(box(-130, -30, 260, 160, 10), '#34285c') +
    stripes(-34) +
    at(-130, -34, at(130, 0, stripes(-40)), -11) +
    dot(-118, -32, 9, steel),
  confetti: each(60, i =>
    at(
      i * 16 - 472,
      luck(i) * 380 - 450,
      flat(i % 4 ? box(-12, -6, 24, 12, 3) : star(0, 0, 5, 20, 9, 2), brights[i % 5]),
      i * 47,
    ),
  ),
  note: at(0, 0, note(), 0, 1.2),
  ProgressBar: flat(box(-128, -16, 256, 32, 16), '#34285c', 3),
  bar2: fill(box(-124, -12, 248, 24, 12), '#ff9a2c') + line('M-112 -5H112', '#ffe27a', 4),
  '3944_slap2': at(0, 0, pillow, 0, 1.12),
};

/**
 * Drawn round their own origins, with the sizes and small shifts here fitting each into its icon.
 * The portraits carry a second object at the lower right, added later so it overlaps the frame.
 * Spreading aunt makes a copy, so her mood elsewhere is untouched.
 */
export const props = {
  box_3945_aunt: portrait({ ...aunt, mood: 'happy' }, '#ffd8a0', 112) + at(40, 62, leeks, 0, 0.8),
  box_3939_woman: portrait(secretary, '#b8c8ff', 112) + at(50, 34, sheet, 10, 0.56),
  levelyusk445_prop5: at(0, 0, spatula, 48, 1.05),
  levelyusk445_prop4:
    part(box(-58, -54, 112, 112, 8), '#3b86d4') + at(-12, 0, sheet, -8, 1.1) + rod('M62 -40L34 30', gold, 8),
  levelyusk445_prop2: at(0, 2, apron, 0, 0.69),
  levelyusk445_prop1: at(0, 0, markup(garment({ top: 'suit', colour: '#e8384a', trim: gold }, 'clothes')), 0, 0.76),
  levelyusk445_prop7: at(0, 8, lobster),
  levelyusk445_prop3: at(0, 4, salad, 0, 1.1),
  levelyusk445_prop8_1: wagePacket,
  levelyusk445_prop6: at(0, 0, book, -8, 1.02),
};
