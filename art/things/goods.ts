/*
 * Draws food, keepsakes, fossils, animals and other goods as markup strings built once at load.
 * Pieces are joined from back to front, so the order of a list is the order of depth. Some
 * pictures are drawn from path data alone, while others start from an emoji and pass a map from
 * its colours to new ones. Shapes needed twice, such as a card or a slab of rock, are kept as
 * helpers and placed by the pictures that use them. The path strings often repeat a segment, and
 * the number of repeats has to match the width to be covered.
 */
import {
  at,
  box,
  dot,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pairs,
  part,
  rod,
  spot,
  star,
} from '../brush.ts';
import { emoji, gloss } from '../icon.ts';
import { token } from './money.ts';

/**
 * This palette belongs to this file: the red here is '#e2403a', while gear.ts and household.ts use
 * '#ee4b3c' under the same name.
 */
const red = '#e2403a';
const gold = '#ffc83d';
const ink = '#3a2426';

/** Half out of its red skin. */
export const sausage = at(
  48,
  48,
  [
    part(box(-50, -13, 70, 26, 13), '#f7a090') + gloss('M-39 -5H-22', 3.4),
    part('M40 -3L51 -10V10L40 3Z', red),
    part(
      'M-6 -15Q-16 -27 -26 -21Q-14 -14 -8 -3Q-18 6 -26 20Q-14 22 -6 15H32Q43 10 43 0Q43 -10 32 -15Z',
      red,
      fill(box(8, -16, 17, 32), gold),
    ),
    flat(box(40, -6, 4, 12, 2), '#b9c3dc', 1.4),
  ],
  -40,
  0.98,
);

/**
 * The shape is centred on 0, 0 and placed at a fixed height of 48, so strips differ in x, lean and
 * colour alone.
 */
const strip = (x: number, turn: number, colour: string) =>
  at(
    x,
    48,
    part(
      'M-10 -36Q-2 -42 9 -36Q14 -20 9 -8Q14 8 10 22Q12 36 4 40Q-8 42 -11 32Q-6 16 -11 4Q-15 -16 -10 -36Z',
      colour,
      line('M-2 -30Q3 -16 -1 -4M3 6Q-2 18 1 32', '#e89a6c', 2.6) +
        dot(5, -20, 1.6, '#f3d9a8') +
        dot(-4, 12, 1.6, '#f3d9a8'),
    ),
    turn,
  );
/**
 * The two outer strips lean apart by the same 14, and the lighter one is added last so that it
 * lies in front.
 */
export const jerky = strip(27, -14, '#9a3c2a') + strip(69, 14, '#9a3c2a') + strip(48, 2, '#b95235');

/**
 * The bowl is painted last to cover the bottom of the rice and the top of the foot. One wave
 * segment is 20 wide, so four of them run from 6 to 86, nearly the width of the bowl.
 */
export const seaRice = [
  part(fluff(48, 44, 35, 26, 13), '#fffaf0'),
  each(pairs([32, 36, 62, 38, 48, 22]), ([x, y]) => at(x, y, rod('M-9 4Q-6 -8 8 -2', '#f7838a', 6))),
  part(box(33, 80, 30, 10, 3), '#3b7fc8'),
  form('M7 48H89Q86 85 48 85Q10 85 7 48Z', '#58a8ee', line(`M6 62${'q5 -7 10 0t10 0'.repeat(4)}`, '#ffffff', 3)),
].join('');

/**
 * The lid comes first because it stands behind the noodles. Four loops of 13 run from x 22 to 74,
 * and the rim, painted after them, covers their lower ends at y 27.
 */
export const cupNoodles = [
  part('M14 30L62 5Q72 2 75 10L79 28Z', '#dfe6f4'),
  rod(`M22 27${'q6 -11 13 0'.repeat(4)}`, '#ffd45e', 4),
  form('M14 32H82L74 86Q73 92 66 92H30Q23 92 22 86Z', '#fbfdff', fill(box(10, 45, 76, 31), '#ee4b3c')),
  part(box(10, 27, 76, 9, 4.5), '#fbfdff'),
  flat(oval(49, 60, 12), '#ffd45e', 1.4) + line('M42 60q3.5 -6 7 0t7 0', '#b5561c', 2.6),
].join('');

/**
 * One outline serves for the box and for its lining, so both change together.
 */
const heart = 'M48 89Q3 58 6 32Q10 8 32 10Q44 12 48 22Q52 12 64 10Q86 8 90 32Q93 58 48 89Z';
/**
 * Centres of the six sweets as x, y pairs. Their order matters, since the colour depends on the
 * position in the list.
 */
const sweets = pairs([28, 31, 68, 31, 48, 42, 32, 53, 64, 53, 48, 66]);
/**
 * The lining is the same heart at 0.855. Scaling draws it towards 0, 0, and the shift of 7, 6
 * brings it back: 48 * 0.855 + 7 is about 48, so it stays centred. Sweets at even positions,
 * counted from 0, are dark and the others light.
 */
export const pralines = [
  form(heart, '#e03a54') + at(7, 6, flat(heart, '#ffe9d0', 1.4), 0, 0.855),
  each(
    sweets,
    ([x, y], i) =>
      part(oval(x, y, 9.5), i % 2 ? '#b0703e' : '#7a4428') + line(`M${x - 4} ${y - 1}q4 -6 8 0`, '#f3c9a0', 2),
  ),
].join('');

/**
 * A blank card of 48 by 70 around 0, 0, so a suit can be added in the card's own coordinates.
 */
const card = form(box(-24, -35, 48, 70, 7), '#ffffff', '', { by: [3, -3] });
/**
 * Each suit is joined to its card before the turn, so it leans with it. The heart sits up and to
 * the left because the second card covers part of the first.
 */
export const cards =
  at(35, 48, card + emoji('heart-suit', -8, -16, 24), -14) + at(62, 51, card + emoji('spade-suit', 0, -1, 34), 12);

/**
 * Used both for the beast's main colour and for the block, so that they look like one stone.
 */
const jade = '#7fd8a4';
/** The emperor's: a beast on a block of jade, one corner mended with gold. */
export const imperialSeal = [
  emoji('dragon', 48, 31, 58, { '#00D26A': jade, '#008463': '#4aa575', '#F70A8D': gold, '#FCD53F': '#b9f0cf' }),
  part(box(14, 78, 68, 13, 3), red),
  form(box(11, 54, 74, 30, 5), jade, fill(box(11, 54, 74, 8), '#c8f5d8') + flat('M64 85L86 64V85Z', gold, 1.4)),
].join('');

/**
 * The dashed route starts at 19, 73 and ends at 46, 44, just below the cross around 49, 31. The
 * loose scraps are separate shapes to the right of the ragged edge, with a gap between.
 */
export const tornMap = [
  form(
    'M8 18L40 8L68 16L61 31L74 42L61 54L72 66L59 86L36 79L8 89Z',
    '#f7dba0',
    [
      fill('M40 8H80V90H36Z', '#c98a4a', 0.25) + fill('M14 30Q26 20 33 32Q28 46 16 42Z', '#8fc87a'),
      line('M19 73q6 -14 16 -13t11 -16', '#a3552f', 3, 1, '4 6') + line('M43 25L55 37M55 25L43 37', red, 5),
    ],
    { by: [3, -4] },
  ),
  part('M79 22L92 17L90 34L81 37ZM80 58L93 63L85 76Z', '#f7dba0'),
].join('');

/**
 * The stem and the bow are two subpaths of one stroke, so no outline divides them. The teeth start
 * at x 4, half the stem's thickness of 8, and the stem is painted over their edge.
 */
export const rustyKey = at(
  48,
  48,
  [
    part('M4 22H19V29H13V34H19V42H4Z', '#b06a3e'),
    rod(`M0 -12V42${oval(0, -28, 14)}`, '#b97444', 8),
    part(box(-9, -11, 18, 7, 3), '#b06a3e'),
    dot(-12, -34, 3, '#6fa890') + dot(1, 10, 3, '#6fa890') + dot(12, -21, 2.4, '#7a3a22') + dot(0, 28, 2.4, '#7a3a22'),
  ],
  -42,
);

/**
 * The same emoji as in imperialSeal with other colours. The wheels follow the board because they
 * overlap its lower edge.
 */
export const toyDragon = [
  emoji('dragon', 48, 40, 76, { '#00D26A': '#f2603e', '#008463': '#b5322e', '#F70A8D': gold }),
  part(box(8, 73, 80, 10, 4), '#3b9fe0'),
  each([25, 71], x => part(oval(x, 84, 9), gold) + dot(x, 84, 2.6, edge(gold))),
].join('');

/**
 * The colour map turns the emoji's colours into dull ones, and the three wavy lines are laid over
 * it at the end.
 */
export const smellySocks = [
  emoji('socks', 48, 56, 76, { '#46A4FB': '#b8b466', '#3F5FFF': '#87843a', '#F9C23C': '#d3cb8a' }),
  line('M12 42q-7 -6 0 -12t0 -12M46 17q-6 -6 0 -12M86 36q-7 -6 0 -12t0 -12', '#6fae2a', 4),
].join('');

/**
 * The bare stone under both fossils; its colour is the one thing that differs.
 */
const slab = (colour: string) => form('M6 54Q4 22 34 12Q66 2 85 24Q98 52 84 76Q62 94 32 87Q10 80 6 54Z', colour);
/**
 * The five ribs curve across the body at y 0, 7, 14, 21 and 28. The head comes after them and
 * hides the front ones. The animal is turned by 18 while the slab stays as it is.
 */
export const trilobite =
  slab('#d0bea4') +
  at(
    48,
    48,
    [
      part(
        oval(0, 3, 19, 28),
        '#96745a',
        each(5, i => line(`M-20 ${i * 7}q20 -8 40 0`, '#5a4030', 1.6)) + line('M-5 -12V30M5 -12V30', '#5a4030', 1.4),
      ),
      part('M-23 4Q-24 -30 0 -30Q24 -30 23 4Q18 -12 0 -11Q-18 -12 -23 4Z', '#b08c68') +
        dot(-9, -19, 2.8, ink) +
        dot(9, -19, 2.8, ink),
    ],
    18,
  );
/**
 * The five teeth start at x 19 and step by 8. They hang from y 50 to 59 and are painted before the
 * jaws, so the upper jaw, which ends near 53, covers their roots.
 */
export const seaLizard = [
  slab('#8f9ab8'),
  each(5, i => flat(`M${19 + i * 8} 50l3 9l4 -9Z`, '#ffffff', 1)),
  part('M18 64L66 57Q79 54 78 64Q64 75 44 73Q26 73 18 69Z', '#f5e8cc'),
  part('M13 45Q36 39 50 25Q68 17 80 31Q85 48 70 52L17 53Q10 51 13 45Z', '#fbf3e0'),
  dot(63, 36, 7, '#55557a') + dot(28, 46, 2.2, '#55557a'),
].join('');

/**
 * The bar of the hat passes behind the face and the cap, which leaves its two ends showing. The
 * beard needs to come before the white smile, and the gold ingot is last because it lies in front
 * of the robe.
 */
export const wealthGod = [
  form('M12 92Q12 56 48 54Q84 56 84 92Z', red),
  rod('M10 24H86', red, 4) + part(oval(9, 24, 6) + oval(87, 24, 6), gold),
  part(oval(48, 40, 22), '#ffd9b0', spot(33, 46, 8, 6, '#ff7a6a') + spot(63, 46, 8, 6, '#ff7a6a')),
  part('M25 33Q24 4 48 4Q72 4 71 33Q48 23 25 33Z', red, line('M25 31Q48 21 71 31', gold, 5)) +
    part(oval(48, 15, 5), gold),
  line('M36 40q3 -4 7 0M53 40q3 -4 7 0', ink, 2.4),
  fill('M35 50Q42 45 48 49Q54 45 61 50Q58 66 48 72Q38 66 35 50Z', ink) + fill('M43 53Q48 59 53 53Z', '#ffffff'),
  part(oval(48, 79, 9), '#ffe58a') + part('M28 77Q48 88 68 77Q66 93 48 93Q30 93 28 77Z', gold),
].join('');

/**
 * The letter lies between the back and the front of the envelope. Its sides disappear behind the
 * front, whose notch dips to y 62, and the seal at 48, 63 covers the tip of that notch.
 */
export const invitation = [
  part('M9 36L48 5L87 36V60H9Z', '#b02c36'),
  part(box(19, 14, 58, 52, 4), '#fff8e6', line('M30 26H66M36 35H60', '#e0b04a', 3.4)),
  form('M9 36L48 62L87 36V83Q87 90 80 90H16Q9 90 9 83Z', red, line('M11 88L42 60M85 88L54 60', '#a82a30', 2)),
  part(oval(48, 63, 13), gold) + fill(star(48, 63, 5, 9, 4.4, 1), '#fff8d8'),
].join('');

const crab = '#d8446c';
/**
 * The legs and claw are drawn once, to the right of a middle line at x 0, and placed at 48 with a
 * scale of 1 and then -1 for the other side. The shell hides where they begin. Its two radii, 29
 * and 23, are close, which keeps the spikes short.
 */
export const kingCrab = [
  each([1, -1], side =>
    at(
      48,
      0,
      [
        rod('M16 60L34 54L42 64M16 66L32 68L38 80M12 74L24 80L26 90M14 52L28 40', crab, 4),
        part('M30 44Q48 36 41 14L33 27L26 13Q14 30 30 44Z', crab),
      ],
      0,
      side,
    ),
  ),
  form(star(48, 61, 11, 29, 23, 2), crab, '', { by: [4, -4] }),
  each([40, 56], x => flat(oval(x, 56, 5.5), '#ffffff', 1.2) + dot(x, 57, 3, ink)) + line('M42 68q6 5 12 0', ink, 2),
  emoji('crown', 48, 28, 32),
].join('');

/**
 * The tail and legs are painted before the body, which covers their upper ends. The beak follows
 * it because it reaches from the face at x 15 out to 3.
 */
export const sparrow = [
  part('M66 52L92 32L91 52L72 66Z', '#845230'),
  rod('M42 78V89h-7M55 78V89h-7', '#f0a03a', 1.6),
  form(
    'M14 36C12 6 52 6 54 36C90 44 86 82 52 82C24 82 16 58 14 36Z',
    '#c4884e',
    fill('M8 32Q34 24 48 42Q36 62 80 76L50 90L8 70Z', '#fbeed4') +
      fill('M8 32Q10 4 36 8Q56 12 55 38Q36 20 8 32Z', '#8f542c'),
    { by: [4, -4] },
  ),
  flat('M15 34L3 40L16 45Z', '#f0a03a', 1.6) +
    dot(26, 35, 3.8, ink) +
    dot(27, 34, 1.3, '#ffffff') +
    dot(38, 42, 4, '#6a4430'),
  part('M44 52Q68 42 82 60Q66 74 50 66Z', '#8f542c', line('M56 58Q66 54 76 60', '#fbeed4', 2.6)),
].join('');

export const wildcat = emoji('cat', 48, 48, 92, { '#D3883E': '#5c5560', '#F3AD61': '#9a9098', '#FFDEA7': '#ddd5cc' });

/**
 * One crest moves 22 to the right and returns to its starting height, so four lead from 4, 74 to
 * 92, 74. The lower curve starts from that point, so a different count would need a new end for
 * it.
 */
export const waterMonkey = [
  emoji('monkey', 48, 43, 80, {
    '#6D4534': '#2f9488',
    '#E39D89': '#bfe8c8',
    '#FF8687': '#8fd0b0',
    '#BB1D80': '#1f5c58',
  }),
  part(
    `M4 74${'q11 4 15 -8q3 10 7 8'.repeat(4)}Q92 92 48 92T4 74Z`,
    '#4fb0ee',
    line('M26 83h12M54 84h14', '#d0f0ff', 2.6),
  ),
].join('');

/**
 * Strokes the same path twice, first as a thick cord and then as a dashed line. A dash of length 0
 * shows no more than its cap, which gives a row of small marks 7 apart.
 */
const hemp = (d: string) => rod(d, '#e0b06a', 7) + line(d, '#a8743a', 3, 1, '0 7');
/**
 * The four coils are painted from the bottom up, at y 58, 49, 40 and 31, while their width radius
 * shrinks from 35 to 32. The loose ends come before and after them, so one goes under the coil and
 * one over it.
 */
export const rope =
  hemp('M70 62Q90 74 66 86H52') + each(4, i => hemp(oval(46, 58 - i * 9, 35 - i, 17))) + hemp('M60 45Q66 58 58 74');

/**
 * The handle is painted before the bag so that its ends go behind the bag's top edge at y 36.
 */
export const storePoints = [
  token('#5aa0f5'),
  rod('M39 40Q39 25 48 25T57 40', '#ffc83d', 1.6),
  part('M32 36H64L68 66H28Z', '#3d7fe0') + fill(star(48, 52, 5, 11, 5.4, 1), '#ffe07a'),
].join('');
