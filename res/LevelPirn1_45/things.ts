// What she has, and what she dreams of in its place. Each stands around 0, 0, or hangs from there.
import {
  at,
  box,
  contact,
  dot,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  pairs,
  part,
  patch,
  rod,
  shade,
  sparkle,
  spot,
} from '#art/brush.ts';
import * as kit from '#art/rooms/index.ts';
import { note } from '#art/things/money.ts';
import { blossom, cream, gold, pink, rose } from '../../assets/LevelPirn1/parts/LevelPirn1_45.ts';

/**
 * These colours are shared, so changing one recolours each piece that uses it, along with any tone
 * shade() derives from it: carton serves both pallet and noodleBox, water both tub and the basins
 * of the fountain.
 */
const [carton, tin, water] = ['#cf9a5c', '#a8bcd0', '#7cd4f4'];

/** 0, 0 is where she sits. */
export const pallet = [
  spot(66, 108, 256, 46, '#2a1430', 0.6),
  at(
    -118,
    0,
    form('M-44 0V-150l30 -8l14 14l44 -10V0Z', carton, line('M-20 -146V0M-34 -60v-30l-8 10m8 -10l8 10', '#8a5a34', 3)),
    -6,
  ),
  each([-150, 46, 244], x => part(box(x, 62, 48, 36, 2), '#9a7450')),
  at(70, 104, kit.plank(450, 18, '#c9a47c')) + at(70, 54, kit.plank(460, 22, '#d8b488')),
  form(
    'M-164 14Q-170 -22 -130 -24H264Q300 -22 302 14Q304 44 280 44Q60 36 -146 44Q-166 42 -164 14Z',
    '#dcd8c4',
    each(16, i => line(`M${-150 + i * 29} -26q-10 30 -2 72`, '#7c98b8', 7)) + patch(-116, 16, 40, 30, '#c9785a', 8),
  ),
  line('M-86 -18q-16 -6 0 -12t0 -12t0 -12', '#6c7480', 3.4),
];
/**
 * Later shapes cover earlier ones. The tail goes first so that the body hides its root, and the
 * ears go before the head so that the head overlaps their lower edge.
 */
export const mouse = [
  contact(0, 0, 36),
  line('M-24 -8q-34 4 -26 -26', '#e8a0a8', 4),
  part(oval(0, -24, 28, 25), '#9c98ac'),
  each([-4, 26], x => part(oval(x, -74, 14), '#9c98ac', dot(x, -74, 8, '#f4b4bc'))),
  part('M-8 -54Q-4 -74 18 -70Q34 -64 44 -50Q20 -32 0 -40Z', '#aca8bc'),
  dot(22, -57, 3.4, '#2a2038') + dot(44, -51, 4.4, '#f07c90'),
];

/** It has taken the mouse's place. */
const cat = at(
  -140,
  120,
  [
    rod('M-34 -10q-18 -8 -10 -40', '#ffffff', 10),
    part(oval(-4, -16, 38, 22), '#ffffff'),
    part('M2 -44L2 -68L20 -56L36 -56L52 -66L52 -42Q54 -18 28 -18Q0 -20 2 -44Z', '#ffffff'),
    line('M14 -40q5 -5 10 0M35 -40q5 -5 10 0', '#5a4060', 2.4) +
      dot(30, -33, 2.8, rose) +
      line('M12 -21q16 8 32 -1', rose, 4),
  ],
  0,
  1.15,
);
/**
 * Sets count buttons 44 apart, starting at x and going right, with no check against the cushion's
 * edge: tufts(-106, -44, 8) ends at -106 + 7 * 44 = 202. The three rows on the backrest start at
 * -150, -128 and -106, each half a step further right, which gives the staggered quilting.
 */
const tufts = (x: number, y: number, count: number) =>
  each(count, i => sparkle(x + i * 44, y, 9, shade(rose)) + dot(x + i * 44, y, 3.4, gold));
/**
 * Painted twice with the same outline, first as a thick gold rod and then filled with rose on top,
 * so that just the outer part of the gold stays visible as a rim. Both must keep using this one
 * path.
 */
const backrest = 'M-150 30Q-160 -80 -180 -130Q-196 -190 -130 -188Q-60 -186 -20 -130Q40 -70 190 -66Q250 -64 256 0Z';
/**
 * The order builds the depth. The seat, from y -24 to 64, hides the lower edge of the backrest,
 * and the gold trim, starting at 56, hides both the seam under the seat and the tops of the legs
 * at 70. The cat is last because it is on the floor in front, at y 120, a little below the feet of
 * the legs at 114.
 */
export const chaise = [
  spot(84, 108, 254, 46, '#2a1430', 0.6),
  each([-132, 66, 266], x => rod(`M${x} 70q-12 20 0 30q6 8 -6 14`, gold, 13)),
  rod(backrest, gold, 14) + form(backrest, rose, tufts(-150, -140, 3) + tufts(-128, -92, 4) + tufts(-106, -44, 8)),
  form(box(-166, -24, 470, 88, 34), '#ff7ca4', line('M-166 14H304', shade(rose), 2.4) + tufts(-130, 36, 10), {
    by: [0, -10],
  }),
  form(
    'M-166 56H304Q304 80 280 80H110Q70 104 30 80H-142Q-166 80 -166 56Z',
    gold,
    each(17, i => dot(-138 + i * 26, 68, 3.4, '#fff6c8')),
    { by: [0, -6] },
  ),
  cat,
];

/**
 * The glow lies under everything. The flex leaves its holder and runs down to y 116, exactly the
 * top of the socket. The socket is painted after the glass because it has to cover the open neck,
 * which reaches up to 146 while the socket ends at 150. The pull cord ends at 38, 180, where its
 * bead begins.
 */
export const bulb = [
  spot(0, 176, 84, 72, '#fff0a0', 0.55),
  line('M0 54q-10 16 0 28t0 34', '#3a2a30', 4) + part(box(-14, 46, 28, 14, 4), '#55547a'),
  form(
    'M-14 146C-46 168 -34 214 0 214C34 214 46 168 14 146Z',
    '#fff4b8',
    line('M-7 148l-4 32l7 -6l4 8l4 -8l7 6l-4 -32', '#e08a2c', 2.4) + line('M32 176l-12 6l6 8l-10 8', '#8c7c54', 2),
  ),
  part(box(-17, 116, 34, 34, 5), '#8a7a68', line('M-17 128h34M-17 138h34', '#55485a', 2)),
  line('M16 130q22 10 22 50', '#d8d4c4', 2, 1, '1 5') + flat(oval(38, 186, 4, 7), '#d8d4c4', 1),
];
/**
 * x, y is the middle of the dish, not the flame. The wax rises 30 above it and the flame spans y -
 * 54 to y - 32, just clear of the wax. The dish is painted last to cover the foot of the wax.
 */
const candle = (x: number, y: number) =>
  spot(x, y - 42, 26, 28, '#fff6b0', 0.9) +
  flat(box(x - 5, y - 30, 10, 30, 3), '#ffffff', 1.4) +
  flat(`M${x} ${y - 54}q12 16 0 22q-12 -6 0 -22Z`, '#ffb030', 1.2) +
  part(oval(x, y, 15, 6), gold);
/**
 * Hangs downwards from x, y: a short link, then a lozenge whose tip is at y + 34. The link runs 2
 * into the lozenge, so no gap shows between them.
 */
const crystal = (x: number, y: number) =>
  line(`M${x} ${y}v10`, '#ffffff', 2) + flat(`M${x} ${y + 8}l7 14l-7 12l-7 -12Z`, '#d4f4ff', 1.4);
/**
 * Each arm is drawn for way -1 and 1, which mirrors it about x 0. The outer arms end at 106, 160
 * and the inner ones at 54, 140, and the candles repeat those numbers, so an arm and its candle
 * must be moved together. The crystals hang in a curve: the middle one (i = 3) starts at y 222 and
 * the outermost at 222 - 9 * 4 = 186.
 */
export const chandelier = [
  rod('M0 56V200', gold, 7) + part(oval(0, 56, 28, 10), gold),
  each(
    [-1, 1],
    way =>
      rod(`M0 186Q${way * 96} 236 ${way * 106} 160M0 176Q${way * 50} 204 ${way * 54} 140`, gold, 6) +
      line(`M0 84Q${way * 30} 170 ${way * 106} 164`, '#ffffff', 5, 1, '0 9'),
  ),
  each([-106, -54, 54, 106], x => candle(x, Math.abs(x) > 60 ? 160 : 140)),
  each(7, i => crystal(i * 34 - 102, 222 - Math.abs(i - 3) ** 2 * 4)),
  part('M0 120Q12 150 22 180Q24 212 0 220Q-24 212 -22 180Q-12 150 0 120Z', gold, dot(0, 186, 8, rose)),
  sparkle(-76, 96, 11) + sparkle(118, 232, 10),
];

/** She has chalked a face on it and tied it a bow. */
export const mop = [
  contact(0, -4, 56),
  rod('M0 -20V-270', '#c98a50', 10),
  form('M-48 -84H48L38 -2Q0 8 -38 -2Z', '#d85c4c', line('M-48 -62Q0 -50 48 -62', shade('#d85c4c'), 4)) +
    flat(oval(0, -84, 48, 10), '#7c3c3c') +
    rod('M0 -84V-110', '#c98a50', 10),
  rod('M-66 -190L0 -214L66 -190Z', '#98a0ac', 2.4),
  each(13, i =>
    rod(
      `M${i * 5 - 30} -312Q${i * 11 - 66} -290 ${i * 9.6 - 58} ${-232 - luck(i) * 14}`,
      i % 2 ? '#e8d8a4' : '#d4c088',
      8,
    ),
  ),
  part('M0 -210L-28 -224V-196ZM0 -210L28 -224V-196Z', '#5c8cd8') + flat(oval(0, -210, 6), '#5c8cd8'),
  at(
    0,
    -304,
    form(
      'M-44 0L-34 -62H34L44 0Q0 12 -44 0Z',
      '#7ca0d8',
      line('M-44 -14Q0 -2 44 -14', '#4c6ca8', 4) + kit.rust(14, -40, 9),
    ) + line('M42 -8q34 20 14 50', '#55627c', 3),
    -8,
  ),
  each([-22, 8], x => flat(oval(x, -272, 8), '#ffffff', 1.4) + dot(x - 3, -271, 3.6, '#2a2038')),
];
/**
 * The coat goes over the pole and the hat comes last, so that its brim, centred at y -284, covers
 * the top of the pole at -290. The hat is drawn level around its own origin and tilted as a whole.
 */
export const coatStand = [
  contact(0, -4, 46),
  rod('M0 -30L-40 -2M0 -30L40 -2M0 -26V-290M0 -236L-34 -258M0 -236L34 -258', '#8a5c3c', 8),
  form(
    'M-14 -232H14L42 -218L60 -150l-18 6l-10 -34L50 -72l-16 -8l-14 12l-18 -12l-16 12l-16 -12l-20 6L-32 -178l-10 34l-18 -6L-42 -218Z',
    '#9c84c0',
    patch(16, -116, 26, 24, '#d8b868', 10) +
      line('M-14 -232L0 -204L14 -232M0 -204V-76', shade('#9c84c0'), 3) +
      each(3, i => dot(-9, -184 + i * 26, 3.4, cream)),
  ),
  at(
    0,
    -284,
    part(oval(0, 0, 60, 15), '#e8c874', line('M34 6l6 8M44 2l10 8', '#8a6c34', 2)) +
      part('M-30 -2Q-30 -40 0 -40Q30 -40 30 -2Q0 8 -30 -2Z', '#e8c874', line('M-30 -8Q0 2 30 -8', '#d8605c', 9)),
    10,
  ),
];

/**
 * Three faces make the carton: lid, right side and front. They meet at shared corners such as 76,
 * -104 and 90, -134, so a change of size has to be made in all three paths or gaps open. The
 * bowl's origin, at y -116, lies on the lid, which spans -134 to -104. Inside the bowl, what
 * sticks out is painted before the bowl, and the broth after it.
 */
export const noodleBox = [
  contact(0, -8, 78),
  form('M-86 -104L-66 -134H90L76 -104Z', '#e4b878', fill('M-12 -104L4 -134H24L8 -104Z', '#f4e0b0')),
  form('M76 -104L90 -134V-36L76 -4Z', shade(carton)),
  form(
    'M-86 -104H76V-4H-72l-14 -16l6 -20l-6 -14Z',
    carton,
    fill(box(-12, -104, 20, 34), '#f0d8a8') + line('M-56 -22v-28l-8 10m8 -10l8 10M24 -26h34M24 -40h34', '#7a4a2c', 3),
  ),
  at(-8, -116, [
    line('M-14 -84q-10 -12 0 -20t0 -18M12 -86q-8 -10 0 -18', '#ffffff', 4, 0.7),
    part('M14 -66Q40 -112 62 -92Q60 -70 42 -60Z', cream),
    form(
      'M-46 -62H46L34 0Q0 8 -34 0Z',
      '#e8483c',
      fill('M-46 -42H46V-18H-46Z', cream) + line('M-24 -30q6 -8 12 0t12 0t12 0t12 0', '#e89a1c', 4),
    ),
    flat(oval(0, -62, 46, 12), '#ffd870') + line('M-30 -62q6 -7 12 0t12 0t12 0t12 0t12 0', '#d8902c', 2.4),
    rod('M-14 -64L-54 -104', '#ffffff', 4),
  ]),
];
/**
 * y is the underside of the layer and half is half its width. The icing starts 2 above the cake
 * and closes with four scallops of half / 2 each, which add up to the full width: with half 50,
 * four times 25 is 100. Changing the number of scallops means changing their width too.
 */
const tier = (y: number, half: number, colour: string) =>
  part(
    box(-half, y - 36, half * 2, 36, 7),
    colour,
    fill(`M${-half} ${y - 38}v12${each(4, () => `q${half / 4} 16 ${half / 2} 0`)}v-12Z`, '#ffffff'),
  );
/**
 * Six scallops of 32 make the cloth's 192, from -96 to 96. The layers of cake rise by 34 although
 * each is 36 high, so every upper one overlaps the one below by 2 and no line of background shows.
 * The flat list given to pairs is read as x, y couples: two pieces on the ledge of the lowest
 * layer and one on the very top, at -104.
 */
export const teaTable = [
  contact(0, -10, 70),
  rod('M0 -70V-34M0 -40Q-10 -10 -52 -10M0 -40Q10 -10 52 -10', gold, 11),
  form(`M-96 -112V-74${each(6, () => 'q16 24 32 0')}V-112Z`, '#8ce0d8', line('M-96 -82H96', '#ffffff', 5, 1, '0 11')),
  form(oval(0, -112, 96, 24), '#ffffff', '', { by: [0, -4] }),
  at(0, -108, [
    flat(oval(0, 0, 60, 11), gold),
    tier(0, 50, rose) + tier(-34, 37, '#ffd870') + tier(-68, 24, pink),
    each(pairs([-42, -40, 42, -40, 0, -112]), ([x, y]) =>
      part(`M${x} ${y - 12}q14 14 6 20h-12q-8 -6 6 -20Z`, '#f03040'),
    ),
  ]),
  each([-76, 76], x => part(`M${x - 13} -128h26q0 22 -13 22t-13 -22Z`, cream, line(`M${x - 13} -122h26`, gold, 4))),
];

/** It comes down the side wall; 0, 0 is the floor under its leak. */
export const pipe = [
  rod('M-76 -500V-260Q-76 -232 -48 -232H-24Q0 -232 0 -204', '#b08c6c', 20),
  kit.rust(-74, -340, 10) + kit.rust(-12, -224, 9),
  part(box(-92, -300, 32, 14, 4), '#8a6c58') + part(box(-16, -208, 32, 14, 4), '#8a6c58'),
  part(box(-50, -248, 22, 32, 5), cream, line('M-44 -248v32M-36 -248v32', shade(cream), 2)),
];
/**
 * The drops fall along x 0, above the ring on the water, which is centred there too. The pipe's
 * mouth is also at x 0 with its collar ending at y -194, and the upper drop begins at -190, so the
 * two fit when tub and pipe share one origin. Rim and water go over the body to close its open
 * top.
 */
export const tub = [
  contact(0, -6, 52),
  each([-176, -128], y =>
    flat(
      `M0 ${y - 14}C4 ${y - 6} 9 ${y} 9 ${y + 5}A9 9 0 0 1 -9 ${y + 5}C-9 ${y} -4 ${y - 6} 0 ${y - 14}Z`,
      water,
      1.6,
    ),
  ),
  form(
    'M-62 -66L-48 -6Q0 10 48 -6L62 -66Z',
    tin,
    line('M-60 -42Q0 -20 60 -42', shade(tin), 4) + kit.rust(-26, -16, 10),
  ),
  flat(oval(0, -66, 63, 19), '#dce8f4') +
    flat(oval(0, -65, 54, 13), water, 1.4) +
    line(oval(0, -65, 24, 5), '#ffffff', 2.4),
  line('M-12 -76l-10 -14M12 -76l10 -14', water, 4),
];
/**
 * y is the height of the rim, half the half-width and deep the drop to the bottom. The ribs run
 * closer together downwards: with half 80 they start between -64 and 64 and end between -32 and
 * 32. Rim and water come last because they lie over the upper ends of the ribs. half must stay
 * above 7, or the water gets no width.
 */
const basin = (y: number, half: number, deep: number) =>
  form(
    `M${-half} ${y}Q${-half + 6} ${y + deep} 0 ${y + deep}Q${half - 6} ${y + deep} ${half} ${y}Z`,
    cream,
    each(5, i => line(`M${(i - 2) * half * 0.4} ${y}L${(i - 2) * half * 0.2} ${y + deep}`, shade(cream), 2)),
  ) +
  flat(oval(0, y, half, half * 0.24), gold) +
  flat(oval(0, y, half - 7, half * 0.15), water, 1.2);
/**
 * Built from the ground up, each part sinking a little into the next: the lower bowl reaches y -12
 * inside a foot that starts at -20, and the upper bowl reaches -114 over a stem that ends at -120.
 * One pair of jets falls from the upper rim into the lower bowl, the other from the figure into
 * the upper bowl. Moving a bowl means moving the ends of the jets.
 */
export const fountain = [
  contact(0, -4, 62),
  part(box(-36, -20, 72, 20, 8), gold) + basin(-66, 80, 54),
  rod('M0 -68V-120', gold, 14) + basin(-144, 46, 30),
  each([-1, 1], way =>
    rod(`M${way * 42} -144Q${way * 60} -130 ${way * 58} -70M0 -206Q${way * 26} -286 ${way * 34} -148`, '#a8ecff', 4),
  ),
  part(
    'M-8 -146Q-24 -170 -12 -196Q-8 -212 0 -204Q8 -212 12 -196Q24 -170 8 -146Z',
    gold,
    dot(-6, -188, 2.6, '#5a3040') + line('M-10 -172q10 8 20 0M-8 -160q8 6 16 0', '#d89a2c', 2),
  ),
  blossom(-30, -68, 9, rose) + blossom(28, -64, 8, pink) + sparkle(-52, -216, 11) + sparkle(56, -190, 8),
];

/**
 * Three slabs are painted from the lowest to the topmost, each 7 higher, and just the middle one
 * is pale, which separates the layers. The band runs from -35 to 39 because it has to pass over
 * the whole stack, which ends at 38.
 */
export const bundle = [
  each([16, 9, 2], y => part(box(-46, y - 24, 92, 46, 6), y === 9 ? '#e4f8dc' : '#3fa864')),
  at(0, -8, note(), 0, 1.24),
  flat(box(22, -35, 13, 74, 2), cream, 1.6),
];
