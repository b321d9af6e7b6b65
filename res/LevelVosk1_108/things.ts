// What stands in the shop, each as it is and as it becomes. All are drawn around their foot.
import {
  at,
  box,
  contact,
  dark,
  dot,
  each,
  edge,
  fill,
  flat,
  fluff,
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
import { cobweb, plank, rust } from '#art/rooms/index.ts';
import { flatbread, gold, lacquer, red, rosette, straw } from '../../assets/LevelPirn1/parts/LevelVosk1_108.ts';
import { doubleJoy } from './hall.ts';

/**
 * The order is relied on where the things are placed: the first entry becomes the name ending in
 * an odd number, the second the even one.
 */
type States = [old: string[], fresh: string[]];
/**
 * hollow is the one dark for cracks, holes and open insides, so damage looks alike on wood, clay
 * and steel.
 */
const [wood, hollow, jade, china] = ['#c4a47c', '#33202c', '#2a9c84', '#f4f8ff'];
const crack = (d: string) => line(d, hollow, 3);
/**
 * y is the underside of the pile, and each brick adds 19 upward: 3 bricks from 0 reach -57, close
 * under the bed's boards. Every second brick is shifted by 6 so that the pile looks loosely
 * stacked.
 */
const bricks = (x: number, y: number, count: number) =>
  each(count, i => part(box(x - 22 + (i % 2) * 6, y - 19 * (i + 1), 44, 19, 3), '#b87860'));
/**
 * y is where the outer two wisps begin. The middle one, where dx is 0, starts 6 higher. Each rises
 * 36 in two opposite bends, so the whole reaches 42 above y.
 */
const fumes = (x: number, y: number, colour: string) =>
  each([-22, 0, 22], dx => line(`M${x + dx} ${y - (dx ? 0 : 6)}q-9 -9 0 -18t0 -18`, colour, 4, 0.85));

/**
 * The fresh bed is built from back to front: back panel, mattress, carved front, posts with
 * curtains, fringe, roof. The later pieces hide the tops of the posts and curtains. Only the left
 * post and curtain are written out; the loop mirrors them. The fringe runs back from 136 in 8
 * scallops of 34, which is 272 and ends exactly at -136, so a new width needs a new count or
 * scallop size.
 */
export const bed: States = [
  [
    contact(0, 2, 116),
    form(
      'M-118 -272Q0 -244 120 -282L116 -190l-18 -22l-14 34l-20 -40l-30 16l-22 -22l-34 24l-20 -20l-26 44l-16 -26l-18 50Z',
      '#b8c0c0',
      patch(-60, -236, 34, 28, '#b9705a', -10) +
        patch(60, -244, 30, 26, '#7f9a94', 8) +
        line('M-20 -256v46M96 -270v50', '#8890a0', 2.4),
    ),
    rod('M-116 -60L-122 -288M116 -60L124 -296', '#b8a060', 8),
    bricks(-92, 0, 3) + bricks(88, 0, 3),
    form('M-108 -124H108L128 -72H-128Z', wood, line('M-116 -106H116M-122 -90H122', edge(wood), 2)),
    at(-60, -60, plank(138, 24, wood), 4) + at(64, -60, plank(132, 24, wood), -5),
  ],
  [
    contact(0, 2, 116),
    form(
      box(-120, -280, 240, 170),
      '#7c1c28',
      spot(0, -170, 130, 90, '#f08048', 0.7) + each(9, i => line(`M${i * 28 - 112} -280v170`, '#58141e', 2.4, 0.5)),
    ),
    form('M-116 -126H116L128 -70H-128Z', '#c87848'),
    form(
      'M-132 -72H132V0H108Q104 -20 80 -20H-80Q-104 -20 -108 0H-132Z',
      lacquer,
      each(3, i => line(box(i * 80 - 114, -60, 68, 28, 8), gold, 3) + dot(i * 80 - 80, -46, 5, gold)),
    ),
    each([1, -1], side =>
      at(
        0,
        0,
        rod('M-126 -72V-284', lacquer, 11) +
          form(
            'M-124 -280H-24Q-50 -206 -108 -184L-100 -120H-126Z',
            red,
            line('M-64 -280Q-78 -220 -114 -188M-96 -280L-118 -190', shade(red), 3),
          ) +
          rod('M-126 -182h20', gold, 6),
        0,
        side,
      ),
    ),
    form(`M-136 -284H136v18${each(8, () => 'q-17 26 -34 0')}Z`, gold),
    form(
      'M-146 -314Q-130 -304 -110 -306H110Q130 -304 146 -314L136 -280H-136Z',
      lacquer,
      line('M-126 -292H126', gold, 4, 1, '12 9'),
    ),
    rosette(0, -288, 0.9),
  ],
];

/**
 * Drawn in the bed's coordinates, not around a foot of its own: the mattress top is near -124. The
 * straw lines lean from -16 on the left to about 15 on the right, following the boards as they
 * widen to the front. In the fresh state each quilt is 8 narrower and starts 4 further right, so
 * all three stay centred on 52. The red cover comes last and hides the lower edges of quilts and
 * pillows.
 */
export const bedding: States = [
  [
    form(
      'M-92 -124H88L108 -76l-10 22l-14 -12l-12 18l-16 -16l-26 8l-18 -10l-22 12l-20 -12l-24 14l-14 -14l-22 8l-8 -12Z',
      straw,
      [
        line(
          `${each(14, i => `M${i * 14 - 92} -124l${i * 2.4 - 16} 76`)}M-110 -108H110M-110 -92H110M-110 -76H110`,
          shade(straw),
          2,
        ),
        flat(fluff(34, -96, 22, 10, 7), '#6c4c3c'),
      ],
    ),
    line('M-104 -84l-12 -10M100 -98l14 -8M60 -124l8 -12M50 -124l-2 -14', straw, 3),
    part(box(-92, -138, 58, 28, 6), '#b87860'),
  ],
  [
    each([jade, '#ff9ab8', gold], (colour, i) => part(box(10 + i * 4, -142 - i * 20, 84 - i * 8, 22, 11), colour)),
    each([-96, -50], x => part(box(x, -152, 52, 36, 14), '#fff0d0', dot(x + 26, -134, 8, red))),
    form(
      'M-100 -126H100Q116 -100 114 -54Q0 -44 -114 -54Q-116 -100 -100 -126Z',
      '#ff4a40',
      line('M-114 -58Q0 -48 114 -58', gold, 10) +
        doubleJoy(0, -91, 0.6) +
        each([-68, 68], x => fill(fluff(x, -92, 13, 11, 6), gold)),
    ),
  ],
];

/**
 * Both stoves use this opening, so the fire hole keeps its place and size when the old stove gives
 * way to the new.
 */
const mouth = 'M-34 -10V-42Q0 -84 34 -42V-10Z';
/**
 * The old pot is tilted by -7 inside its own group, while its smoke stays outside that group and
 * rises straight. On the fresh stove the brick joints move by 22, half a brick, in every second
 * course. The steamers are 29 high at a step of 28, so they overlap by 1 and leave no gap; the
 * upper one ends at -182, and the breads lie there. The gold around the mouth is drawn before the
 * dark fill, which covers its inner half.
 */
export const stove: States = [
  [
    contact(0, 2, 84),
    form('M-88 0Q-92 -70 -80 -118H44l10 20l16 -4l12 10Q90 -50 88 0Z', '#c8a078', [
      spot(0, -70, 60, 50, hollow, 0.7),
      crack('M-62 -116l10 28l-16 18l12 28M62 -96l-10 26l16 16l-8 30'),
      bricks(-66, 0, 2),
    ]),
    flat(mouth, hollow) + fill('M-30 -10q14 -20 30 -10q16 -8 30 10Z', '#aaa8c0') + rod('M-20 -14l46 -18', '#5a4a5c', 6),
    part('M-90 -132H40l8 18H-92Z', '#a88868'),
    at(
      -8,
      -142,
      [
        rod('M-58 -18h-16M58 -18h16', '#585468', 6),
        form('M-60 -22Q-52 20 0 20T60 -22Z', '#686478'),
        flat(oval(0, -22, 60, 13), '#3c3448'),
        flat('M10 -10l12 18l12 -20Z', '#3c3448'),
        rust(-28, 2, 10),
      ],
      -7,
    ),
    fumes(-8, -178, '#a8a0a8'),
  ],
  [
    contact(0, 2, 84),
    form(
      box(-88, -112, 176, 112, 6),
      '#d85c3c',
      each(5, i =>
        line(`M-88 ${-i * 22}h176${each(4, k => `M${k * 44 - 66 + (i % 2) * 22} ${-i * 22}v-22`)}`, '#ffd8a8', 2.4),
      ),
    ),
    line(mouth, gold, 10) + flat(mouth, '#6c2020') + spot(0, -30, 34, 30, '#ff9a30'),
    form(box(-96, -126, 192, 20, 6), china, line('M-96 -114H96', '#3f6fc4', 4, 1, '10 8')),
    each(2, i =>
      form(box(-62, -154 - i * 28, 124, 29, 9), '#f0c878', line(`M-62 ${-148 - i * 28}h124m0 17h-124`, '#b8843c', 3)),
    ),
    flatbread(-28, -188) + flatbread(28, -188) + flatbread(0, -202),
  ],
];

/**
 * The blade is the caller's, but handle and rivet are fixed. Its outline has to start near y = -22
 * to cover the lower end of the grip, and has to include the point -18, 44, where the second hole
 * is drawn.
 */
const cleaver = (blade: string, steel: string, grip: string, marks: string) =>
  at(
    0,
    -4,
    [
      rod('M-22 -24V-54', grip, 14),
      dot(-22, -52, 3.4, hollow),
      form(blade, steel, marks, { by: [4, -4] }),
      dot(-18, 44, 4.4, hollow),
    ],
    -8,
  );
/**
 * Both blades fill the same space, from -32 to 30 and from -22 to 58. The old edge has two
 * notches: one goes in from 30 to 17 and back between y = -4 and 10, the other to 14 between 22
 * and 38. Rosette and sparkle are added outside cleaver, so they are not tilted with it.
 */
export const knife: States = [
  [
    cleaver(
      'M-32 -22H30V-4l-13 7l13 7V22l-16 8l16 8V58H-32Z',
      '#b8b8c4',
      '#a07850',
      rust(-12, 0, 14) + rust(4, 40, 12) + rust(-26, 26, 8),
    ),
  ],
  [
    cleaver(
      'M-32 -22H30Q38 20 30 58H-32Z',
      gold,
      red,
      line('M26 -22Q33 20 26 58', '#fffbe0', 12) + line('M-22 16L4 -12M-20 30L8 0', '#fffbe0', 4),
    ),
    rosette(-26, -28, 0.5),
    sparkle(40, -30, 15),
  ],
];

/**
 * The old string is drawn outside the picture's tilt, with its ends already worked out for it: the
 * rod's point 44, -76 turned by 8 degrees lands near 54, -69, and the string ends at 54, -68. A
 * different tilt needs new ends. In the fresh state the sign is drawn twice, first dark and moved
 * by 1.5, 3, which gives the gold one a shadow.
 */
export const photo: States = [
  [
    line('M-40 -82L0 -102L54 -68', '#a88860', 2.4),
    at(
      0,
      0,
      [
        form('M-56 -76H56V30L36 22L30 50L8 44L-4 76L-26 62L-56 84Z', '#c8b488', [
          line('M-56 60V-74H56V20', '#5c7088', 18),
          dot(24, -42, 13, '#d08868'),
          fill('M-56 30L-24 -34L0 4L16 -14L56 36V90H-56Z', '#8ca098'),
          spot(-24, 44, 30, 26, '#8a5c30', 0.7),
          crack('M56 -20l-24 10l6 10l-26 14'),
          patch(-32, -48, 26, 24, '#b9705a', -10),
        ]),
        rod('M-64 -76H64', '#8a6448', 8),
      ],
      8,
    ),
  ],
  [
    line('M-44 -86L0 -102L44 -86', gold, 3),
    form(box(-66, -86, 132, 176), red, line(box(-57, -74, 114, 152, 4), gold, 3) + spot(0, 0, 66, 76, '#ff8048', 0.6)),
    doubleJoy(1.5, 6, 1.2, lacquer) + doubleJoy(0, 3, 1.2),
    rod('M-74 -86H74M-74 92H74', gold, 8),
  ],
];

/**
 * The old door is drawn from its top left corner, so its turn of 11 swings it around that corner
 * like a door on one hinge, and the lower end moves about 23 to the left. The right half has no
 * door and shows the dark inside. The fresh doors span -63 to -1 and 1 to 63; the round lock at 0,
 * -128 sits over the gap, halfway down their height, with its own split line continuing it.
 */
export const cabinet: States = [
  [
    contact(0, 0, 72),
    rod('M-62 -30V-4', wood, 12) + bricks(56, 0, 1),
    at(
      0,
      -20,
      [
        form(box(-74, -192, 148, 186, 4), wood),
        flat(box(-62, -178, 124, 124), hollow) + rod('M-60 -116H60', shade(wood), 6) + at(62, -178, cobweb(), 0, -0.6),
        part('M10 -138h36q-2 18 -18 18t-18 -18Z', '#c8d4e4'),
        at(
          -62,
          -178,
          form(
            box(0, 0, 60, 122, 2),
            '#d8b88c',
            line(box(10, 12, 40, 98), edge(wood), 2) + crack('M30 0l-8 26l12 16l-6 22') + dot(50, 64, 4, hollow),
          ),
          11,
        ),
        at(0, -30, part(box(-60, -15, 120, 30, 2), '#d8b88c', dot(0, 0, 4, hollow)), -5),
        part('M-82 -204H56l8 7l-6 9H-82Z', wood),
      ],
      2,
    ),
  ],
  [
    contact(0, 0, 72),
    form('M-78 -204H78V0H58L50 -16H-50L-58 0H-78Z', '#4a2030', line(box(-70, -196, 140, 172, 3), gold, 2.4)),
    each([-63, 1], x =>
      part(
        box(x, -188, 62, 120, 3),
        red,
        each([-168, -88], y => fill(fluff(x + 31, y, 12, 8, 6), gold)),
      ),
    ),
    part(
      oval(0, -128, 24),
      gold,
      line('M0 -152v48', edge(gold), 2) + line(oval(-10, -126, 5, 8) + oval(10, -126, 5, 8), edge(gold), 2),
    ),
    part(box(-63, -60, 126, 28, 3), red, dot(-30, -46, 5, gold) + dot(30, -46, 5, gold)),
    form('M-92 -222Q-80 -214 -66 -216H66Q80 -214 92 -222L84 -200H-84Z', gold),
  ],
];

/**
 * The old table's right leg stops at -44, and the two bricks under it reach from 2 up to -36 to
 * carry it. On the fresh table the round top is drawn after the cloth and hides the cloth's
 * straight upper edge; both lie at -110, and the food is placed to suit that height.
 */
export const table: States = [
  [
    contact(0, 0, 100),
    rod('M-66 -90V-24M66 -90V-24', shade(wood), 11) +
      rod('M-92 -80L-98 -4M92 -80L94 -44M-94 -40L10 -54', wood, 14) +
      bricks(92, 2, 2),
    form(
      'M-92 -138H92L116 -90V-74H60l-10 -10l-8 10H-116V-90Z',
      wood,
      line('M-116 -90H116M-100 -122H100M-108 -106H108', edge(wood), 2) +
        crack('M50 -84l10 -18l-8 -12') +
        patch(-84, -104, 26, 20, '#98a0a8', 8),
    ),
  ],
  [
    contact(0, 0, 100),
    rod('M-88 -60Q-100 -24 -90 -4M88 -60Q100 -24 90 -4', '#4a2030', 15),
    form(
      'M-116 -110L-120 -40Q0 6 120 -40L116 -110Z',
      red,
      line('M-120 -42Q0 4 120 -42', gold, 12) + line('M-76 -90v58M76 -90v58', shade(red), 3) + doubleJoy(0, -52, 0.52),
    ),
    form(oval(0, -110, 117, 32), '#ffe6a8', line(oval(0, -110, 106, 25), gold, 3)),
  ],
];

/**
 * A circle seen from the side, 0.3 as high as it is wide. The inner ring is 4 less in height, so r
 * has to be above about 13.4; the smallest used, 40, leaves a ring 8 high.
 */
const dish = (x: number, y: number, r: number) =>
  part(oval(x, y, r, r * 0.3), china, line(oval(x, y, r - 6, r * 0.3 - 4), '#3f6fc4', 2));
/**
 * Within each plate the things further back are written first. The three buns are two side by side
 * at y = -26 and a third at -46, halfway between them, so it rests on both. The burnt breads use
 * the same shape as the good ones on the stove, with their own colours and turns.
 */
export const food: States = [
  [
    dish(0, -6, 64),
    flat('M36 12l6 -14l12 9Z', '#8890a8'),
    flatbread(-22, -14, '#5c4038', -6),
    flatbread(22, -14, '#6c4838', 8),
    flatbread(0, -30, '#4c3434'),
    fumes(0, -48, '#c8c0c8'),
  ],
  [
    form('M62 -14Q48 -44 68 -54L64 -72H84L80 -54Q100 -44 86 -14Z', jade, '', { by: [4, -3] }) +
      part(oval(74, -74, 10, 6), red),
    dish(-66, -14, 40) +
      each(pairs([-82, -26, -52, -26, -67, -46]), ([x, y]) =>
        part(`M${x} ${y - 18}q20 12 16 24q-16 12 -32 0q-4 -12 16 -24Z`, '#fff0e0', spot(x, y - 14, 16, 16, '#ff5a78')),
      ),
    dish(8, -2, 58) + flat(fluff(8, -8, 44, 9, 10), '#68b850'),
    form('M-30 -10Q-38 -54 6 -54Q44 -52 44 -12Q8 0 -30 -10Z', '#e08830', line('M-18 -36q8 -12 24 -11', '#ffe0a0', 4)),
    rod('M30 -36L50 -54', '#fff6e6', 6) + part('M0 -18Q-2 -42 20 -42L36 -40Q34 -12 0 -18Z', '#c86824'),
  ],
];

/**
 * Shared by both states, so the mended crock has the same outline as the cracked one.
 */
const belly = 'M-44 -116C-78 -92 -70 -30 -42 0Q0 10 42 0C70 -30 78 -92 44 -116Z';
/**
 * The leak is matched to the crack by hand. The crack starts at 16, -96 and its steps lead to 12,
 * -38; the jet starts beside that at 14, -40 and falls into the puddle. Moving the crack means
 * moving the jet. The puddle is drawn first so that the crock stands in it. On the fresh crock the
 * sign lies near the middle of the red diamond, which is centred on 0, -60.
 */
export const crock: States = [
  [
    flat('M-50 0Q0 -12 62 -6Q86 2 66 10Q0 18 -50 0Z', '#8cc4e8'),
    form(
      belly,
      '#b8805c',
      crack('M16 -96l-12 20l16 16l-8 22M4 -76l-22 6l-8 16') + line('M-66 -84Q0 -66 66 -84', shade('#b8805c'), 4),
      { by: [12, -6] },
    ),
    part(oval(0, -118, 52, 15), '#cc9870', fill(oval(0, -118, 42, 9), hollow)) +
      fill('M0 -112l16 24l8 -12l10 4l6 -20Z', hollow),
    line('M14 -40Q50 -48 60 -4', '#a8dcff', 6) + dot(70, -16, 3, '#a8dcff'),
  ],
  [
    contact(0, 2, 54),
    form(belly, '#2c5cb0', line('M-70 -24Q0 -6 70 -24', gold, 5) + line('M44 -92q10 14 6 34', '#ffffff', 5, 0.6), {
      by: [12, -6],
    }),
    flat('M0 -98L38 -60L0 -22L-38 -60Z', red) + doubleJoy(0, -59, 0.44),
    form('M-38 -124C-50 -162 50 -162 38 -124L58 -102l-24 -2l-14 8l-20 -8l-20 8l-14 -8l-24 2Z', red) +
      rod('M-38 -122Q0 -112 38 -122', gold, 5),
  ],
];

/**
 * One outline for both pails. It narrows from 104 at the rim to 80 at the foot, and staves and
 * hoops are fitted to that.
 */
const tub = 'M-52 -88Q-58 -40 -40 0Q0 12 40 0Q58 -40 52 -88Z';
/**
 * The hoops end about 2 units beyond the tub's side at their height, so they reach right across
 * without a gap at the edge.
 */
const hoops = (colour: string) => line('M-56 -66Q0 -50 56 -66M-50 -22Q0 -6 50 -22', colour, 7);
/**
 * The wings come first, so the body covers the place where they meet.
 */
const fly = (x: number, y: number) =>
  each([-4, 4], dx => fill(oval(x + dx, y - 5, 4, 5), '#e8f4ff')) + dot(x, y, 4.4, hollow);
/**
 * The old staves start 20 apart at the top and end 16 apart at the bottom, following the taper.
 * The old lid is drawn after the open rim and turned by 20, so it lies half across it. On the
 * fresh pail the handle is drawn before the tub, which hides its ends, and the knob at -108 sits
 * on the lid's highest point, near -107.
 */
export const pail: States = [
  [
    contact(0, 2, 52),
    form(
      tub,
      '#b89868',
      line(
        each(5, i => `M${i * 20 - 40} -84L${i * 16 - 32} 6`),
        edge(wood),
        2,
      ) +
        hoops('#6c6878') +
        fill('M8 -52l12 -4l-2 28l-10 4Z', hollow),
    ),
    part(oval(0, -88, 53, 16), wood, fill(oval(0, -88, 44, 10), hollow)),
    at(30, -102, part('M-30 -4L-20 -12H26Q44 0 26 10H-24Z', wood) + part(box(-4, -20, 16, 11, 3), dark(wood)), 20),
    fumes(-20, -102, '#a8c860'),
    each(3, i => fly(i * 44 - 50, -128 - luck(i + 2) * 16)),
  ],
  [
    contact(0, 2, 52),
    rod('M-52 -80C-60 -160 60 -160 52 -80', gold, 6),
    form(tub, red, hoops(gold) + fill(fluff(0, -36, 14, 10, 6), gold)),
    form('M-56 -86Q0 -128 56 -86Q0 -66 -56 -86Z', lacquer, line('M-56 -86Q0 -66 56 -86', gold, 8)) +
      part(oval(0, -108, 10, 8), gold),
    sparkle(-54, -120, 13),
  ],
];
