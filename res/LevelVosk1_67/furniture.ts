// The hiding places, shut and open. Each gives its maids away a little.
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
  oval,
  pairs,
  part,
  poly,
  rimmed,
  rod,
} from '#art/brush.ts';
import { gloom, gold, jade, peeping, vermilion } from '../../assets/LevelPirn1/parts/LevelVosk1_67.ts';
import { card } from './maids.ts';
import { rosewood } from './stage.ts';

/**
 * Builds the furniture as layers of shapes, collected in one table that the level spreads into its
 * own. Within a drawing later layers cover earlier ones, so darkness comes before the eyes that
 * peep out of it, and lids or peeling paper come last. The cabinet's carcass and the chest are
 * shared by the shut and the open picture, which therefore line up when one takes the other's
 * place. Much of it is drawn straight in stage coordinates and has to agree with the bed, the wall
 * and the trapdoor in stage.ts.
 */
const [pink, mint, lacquer] = ['#ff8fae', '#62cfae', '#b8502c'];

/**
 * The gold heart is sized from r to keep its proportion: the 13 on the cabinet door gives a heart
 * of 4.55. The place is written into the shapes themselves, whereas feet and sleeve are drawn at
 * 0, 0 and moved by at.
 */
const blossom = (x: number, y: number, r: number, colour: string) =>
  fill(fluff(x, y, r, r, 5), colour) + dot(x, y, r * 0.35, gold);
/** Two feet in embroidered shoes, pointing down from 0, 0. */
const feet = (x: number, y: number, turn: number, colour: string) =>
  at(
    x,
    y,
    each(
      [-12, 12],
      dx => flat(box(dx - 7, -14, 14, 26, 4), '#ffffff') + part(oval(dx, 17, 11, 14), colour, dot(dx, 21, 4, gold)),
    ),
    turn,
  );
/** A sleeve that got caught, and its hand. */
const sleeve = (x: number, y: number, turn: number, colour: string) =>
  at(
    x,
    y,
    part('M8 34q0 16 9 16q12 0 10 -18Z', '#fad0b2') +
      part('M0 0H22Q34 16 36 34Q16 42 -2 36Q4 16 0 0Z', colour, line('M-2 33Q16 39 36 31', '#ffffff', 7)),
    turn,
  );
/**
 * Two arcs above one another, centred on x, to show that something shakes. They are used in pairs
 * with opposite turns, -48 and 48 on the quilt, -36 and 36 on the carpet, so that both sides
 * mirror each other.
 */
const giggle = (x: number, y: number, turn: number) =>
  at(x, y, line('M-10 0q10 -8 20 0M-14 -9q14 -10 28 0', '#fff6dc', 3.4), turn);

/**
 * The 21 blossoms form three rows of seven, odd rows shifted by half a step of 44. Blossom 8 is
 * column 1 of row 1: x is 44 - 128 + 22 = -62, y is 40 - 176 = -136. These places don't depend on
 * d, so the pattern stays put when the bulging quilt gives way to the flat one.
 */
const quilt = (d: string, creases: string) =>
  form(
    d,
    '#f0728a',
    [
      each(21, i =>
        blossom((i % 7) * 44 - 128 + (Math.floor(i / 7) % 2) * 22, Math.floor(i / 7) * 40 - 176, 9, '#ffd6dc'),
      ),
      line(creases, '#a82850', 3.4),
      line('M-140 -66Q-60 -54 10 -64T170 -66', gold, 15),
    ],
    { by: [8, -12] },
  );

/**
 * Joined into one string, so that both cabinets can take it as their first layer. The pieces
 * overlap on purpose: the feet start at -24 while the body ends at -18, and the top board reaches
 * 6 below the body's upper edge, so no gap shows between them.
 */
const carcass = [
  contact(-276, -2, 84),
  each([-364, -210], x => part(box(x, -24, 22, 24, 3), rosewood)),
  form(box(-368, -364, 184, 346, 4), rosewood),
  form(box(-376, -378, 200, 20, 6), lacquer, line('M-366 -368H-186', gold, 3, 1, '14 8'), { by: [0, -4] }),
].join('');
/**
 * The x is the left edge of a leaf 76 wide. With -362 and -266 the leaves end at -286 and begin at
 * -266, which leaves a crack of 20 around -276, where the eyes are. The dark strip behind runs
 * from -290 to -262, 4 under each leaf, so moving a leaf means checking the strip too.
 */
const door = (x: number) =>
  form(
    box(x, -352, 76, 320, 3),
    lacquer,
    [
      line(box(x + 10, -340, 56, 120, 14) + box(x + 10, -150, 56, 106, 14), gold, 2.6),
      line(`M${x + 26} -232q22 -40 6 -88m4 50l18 -16`, '#6a2820', 3.4),
      blossom(x + 32, -318, 8, '#ffe6d0') + blossom(x + 54, -286, 7, '#ffe6d0') + blossom(x + 38, -98, 13, gold),
    ],
    { by: [4, -4] },
  );
/**
 * Only the right leaf is drawn, measured from the cabinet's middle, and cabinet_2 mirrors it with
 * a scale of -1. Its hinge at 86 lands on -276 + 86 = -190, the outer edge of the shut right leaf,
 * and on -362 at the left. The free edge is the taller one, from -378 to 10, because it swings
 * towards the viewer.
 */
const openDoor = at(
  0,
  0,
  form('M86 -354L126 -378V10L86 -30Z', lacquer, line('M96 -344L116 -356V-20L96 -40Z', gold, 2.6), { by: [3, -3] }) +
    flat(oval(118, -186, 5, 14), gold),
);

/**
 * The lower part alone, since the two lockers differ in their lids. It has to follow the dark
 * filling, whose lower edge it covers: in locker_1 that filling ends at 216, while the chest
 * begins at 208.
 */
const chest = [
  contact(-112, 288, 66),
  form(box(-184, 208, 144, 82, 6), '#2a8f9c', [
    line('M-160 208V290M-64 208V290', gold, 9),
    each([-184, -58], x => fill(box(x, 272, 18, 18), gold)),
  ]),
  part(fluff(-112, 236, 17, 17, 6), gold, dot(-112, 233, 4, gloom) + line('M-112 234v9', gloom, 3.4)),
].join('');

/**
 * Kept apart because the outline is used four times: as the carpet's shape and for three border
 * strokes. Those run from wide to narrow, or the wide one would hide the others; blue at 28 over
 * gold at 38 leaves 5 of gold on either side. The outline must also go on covering the trapdoor,
 * which stage.ts paints between 384 and 486.
 */
const rug =
  'M-154 352Q-120 350 -104 332Q-80 314 -40 320Q10 306 60 320Q90 318 104 340Q114 352 136 352Q150 420 172 490Q120 500 84 488Q40 504 -8 490Q-60 504 -104 488Q-140 500 -188 490Q-166 420 -154 352Z';

/**
 * The wallpaper qiangzi spans -134 to 156 and -454 to -238, 4 more on each side than the opening
 * painted in stage.ts, so the two move together. On table_2 the fringe runs from right to left in
 * four scallops of 47, which makes the 188 between 166 and -22; the tassels sit at their middles,
 * 1.5, 48.5, 95.5 and 142.5. The lid of locker_1 is 148 wide and tilted by 7 degrees, which opens
 * a gap of about 18 at one end for the eyes. The book is drawn around 0, 0 instead of at a place
 * on the stage.
 */
export const furniture = {
  beizi_1: [
    quilt(
      'M-128 -70Q-134 -116 -104 -140Q-100 -196 -50 -200Q-10 -202 10 -180Q50 -188 84 -176Q120 -166 122 -132Q156 -116 152 -70Q152 -54 130 -56Q60 -48 10 -56Q-60 -46 -110 -54Q-130 -54 -128 -70Z',
      'M-104 -140q14 20 10 54M122 -132q-14 16 -10 46M10 -180q16 14 22 40',
    ),
    flat('M-34 -54Q-28 -104 10 -104Q48 -104 54 -54Z', gloom) +
      line('M-36 -56Q-28 -106 10 -106Q48 -106 56 -56', gold, 8),
    peeping(10, -78),
    card(-70, -50, -50) + card(92, -52, 40, gloom) + card(112, -54, 74),
    giggle(-110, -186, -48) + giggle(130, -170, 48),
  ],
  beizi_2: [
    quilt(
      'M-130 -72C-140 -120 -110 -150 -70 -146Q10 -176 96 -148C140 -154 160 -116 152 -72Q10 -96 -130 -72Z',
      'M-100 -124Q10 -150 124 -124',
    ),
    card(-6, -66, -64) + card(14, -66, 70, gloom),
  ],
  cabinet_1: [
    carcass,
    fill(box(-290, -352, 28, 320), gloom),
    door(-362) + door(-266),
    each([-318, -272, -130], y => peeping(-276, y, 0.62)),
    each([-300, -252], x => part(oval(x, -186, 13), gold) + line(oval(x, -172, 8), '#8a5a1c', 3.4)),
    sleeve(-284, -100, -14, pink) + sleeve(-280, -246, 62, mint),
  ],
  cabinet_2: [
    carcass,
    form(
      box(-360, -352, 168, 320),
      '#5a2c34',
      each(3, i => line(`M${-318 + i * 42} -352V-32`, '#3c1c2c', 2.6)) + fill(box(-360, -58, 168, 26), '#8a4a3c'),
      { by: [-8, 10], lip: 0 },
    ),
    rod('M-358 -332H-194', '#c8905a', 5),
    each([1, -1], side => at(-276, 0, openDoor, 0, side)),
  ],
  qiangzi: [
    form(box(-134, -454, 290, 216, 3), '#cdeadc', [
      dot(92, -402, 26, '#ff8a6a'),
      fill('M-134 -300Q-90 -390 -56 -340Q-20 -430 24 -344Q60 -380 90 -330Q124 -366 156 -310V-238H-134Z', '#8cc8bc'),
      fill('M-134 -238V-270Q-60 -326 -10 -280Q60 -330 156 -264V-238Z', '#4f9f9c'),
      line('M156 -440Q90 -446 40 -420M104 -438l-22 -12', rosewood, 5),
      each(pairs([40, -420, 66, -434, 128, -436]), ([x, y]) => blossom(x, y, 8, pink)),
      line(box(-128, -448, 278, 204), gold, 7),
    ]),
    // its left edge has come off
    flat('M-134 -448L-70 -352L-134 -242Z', gloom),
    peeping(-110, -372, 0.7) + peeping(-104, -342, 0.8) + peeping(-114, -312, 0.62),
    fill('M-130 -446Q-70 -410 -22 -338Q-70 -280 -130 -244L-70 -352Z', gloom, 0.25),
    form('M-134 -452Q-80 -424 -36 -352Q-80 -276 -134 -240Q-76 -310 -78 -352Q-80 -396 -134 -452Z', '#fffaf0', '', {
      by: [-6, 0],
    }),
  ],
  table_1: [
    contact(72, 264, 74),
    each([16, 116], x => part(box(x, 130, 12, 110, 3), '#6a2c28')),
    each([-10, 138], x => part(`M${x} 130h16v128q6 12 -8 12t-8 -12Z`, rosewood)),
    form(box(-14, 122, 172, 22, 4), rosewood, line('M0 135H144', gold, 2.6, 1, '14 8'), { by: [0, -4] }),
    form(poly([0, 98, 144, 98, 162, 126, -18, 126], 5), lacquer, '', { by: [0, -4] }),
  ],
  table_2: [
    form(
      'M-2 94H146L164 126Q162 200 172 262Q160 282 140 268Q126 282 112 270H32Q18 282 4 268Q-16 282 -28 262Q-18 200 -20 126Z',
      '#ffcf4a',
      [
        fill('M-2 94H146L164 126H-20Z', '#ffe58c'),
        fill(
          'M2 140Q-10 210 -8 274H6Q2 210 2 140ZM142 140Q154 210 152 274H138Q142 210 142 140ZM30 170Q20 220 22 274H32ZM114 170Q124 220 122 274H112Z',
          '#d8942c',
          0.7,
        ),
        line('M-26 260Q72 272 170 260', vermilion, 12),
        form(`M-22 126H166${each(4, () => 'q0 34 -23.5 34t-23.5 -34')}Z`, vermilion, '', { by: [0, -4] }),
        each(4, i => line(`M${i * 47 + 1.5} 160v10`, vermilion, 3) + flat(`M${i * 47 - 2} 168h7l3 20h-13Z`, jade, 1.4)),
      ],
    ),
    flat('M34 272Q44 218 72 216Q100 218 110 272Z', gloom) + line('M32 270Q44 216 72 214Q100 216 112 270', vermilion, 7),
    peeping(72, 246),
  ],
  xin_1: rimmed(
    at(
      78,
      80,
      [
        part(box(-46, -30, 92, 62, 4), '#fffaf0', line('M-46 32L-10 0M46 32L10 0', '#d9b8a0', 2.4)),
        flat('M-45 -29H45L0 8Z', '#ffe8cc'),
        part(fluff(0, 4, 11, 11, 6), vermilion),
      ],
      -8,
    ),
    '#fff078',
    4,
  ),
  locker_1: [
    fill(box(-180, 186, 136, 30), gloom),
    chest,
    peeping(-92, 199, 0.8),
    at(
      -186,
      206,
      form('M0 0V-12Q2 -28 22 -28H126Q146 -28 148 -12V0Z', '#2a8f9c', line('M26 -30V0M122 -30V0', gold, 9), {
        by: [3, -4],
      }),
      -7,
    ),
    sleeve(-160, 206, 8, '#7fb8f4'),
  ],
  locker_2: [
    form(
      'M-178 196L-186 134Q-186 118 -168 118H-56Q-38 118 -38 134L-46 196Z',
      '#2a8f9c',
      fill(poly([-168, 194, -174, 130, -50, 130, -56, 194], 6), '#c8404c'),
    ),
    flat(poly([-176, 192, -48, 192, -40, 210, -184, 210]), gloom),
    chest,
  ],
  ditan: [
    line('M-182 496H168', '#ffe2a0', 16, 1, '0.1 13'),
    feet(-116, 482, 14, pink) + feet(104, 482, -16, mint),
    form(
      rug,
      '#c42c3c',
      [
        each(9, i =>
          line(`M${i * 46 - 250} 500q50 -110 130 -190M${i * 46 - 134} 500q-50 -110 -130 -190`, '#e8645a', 3),
        ),
        line(rug, gold, 38) + line(rug, '#24508c', 28) + line(rug, '#9fc4f0', 14, 0.8, '1 26'),
        form(
          fluff(-8, 400, 56, 32, 8),
          '#24508c',
          line(fluff(-8, 400, 38, 20, 8), gold, 4) + fill(fluff(-8, 400, 16, 9, 4), gold),
        ),
        line('M-84 352q-16 30 -14 70M62 346q22 30 22 70', '#7a1830', 4, 0.7),
      ],
      { by: [4, -6] },
    ),
    flat('M-62 494Q-46 452 -8 452Q30 452 46 494Z', gloom) + line('M-64 492Q-46 450 -8 450Q30 450 48 492', gold, 7),
    peeping(-8, 476),
    giggle(-112, 330, -36) + giggle(98, 330, 36),
  ],
  book: part(box(-36, -11, 72, 22, 3), '#3a66cc', fill(box(-26, -5, 64, 10), '#fff6dc') + line('M-31 -11v22', jade, 3)),
};
