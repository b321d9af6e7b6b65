// Hats, drawn for the oval skull.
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
  pale,
  part,
  shade,
  star,
} from '../brush.ts';
import { gold } from './face.ts';

type Draw = (colour: string, trim: string) => string;
/**
 * Both strings come apart so that the head can go between them: the ties, wings and long cloth
 * that hang behind are in back, the rest in front. A Draw may take fewer parameters than it is
 * given, which is why chef can ignore both colours and still fit the type.
 */
export interface Hat {
  front: Draw;
  back?: Draw;
  /** It hides the top of the hair; a hood hides the ear as well. */
  covers?: 'hair' | 'ear';
}

/**
 * The lower edge bends upwards in the middle, from -34 on the left and -44 on the right, to follow
 * the round of the brow. Several hats share this outline, so a change here moves their bands and
 * seams out of place as well.
 */
const dome = 'M-76 -34C-82 -126 72 -132 74 -44Q0 -62 -76 -34Z';
const turnUp = 'M-80 -50Q0 -84 76 -60Q84 -46 76 -34Q0 -56 -76 -20Q-88 -34 -80 -50Z';
/**
 * Thirteen short strokes, 12 apart from x -70 to 74, whose tops follow the arch of turnUp. The
 * sine gives the arch: stroke 0 starts at y -46, stroke 8 at about -65 and stroke 12 at about -61.
 * Reshape turnUp and these numbers have to follow.
 */
const ribs = (colour: string) =>
  each(13, i => line(`M${i * 12 - 70} ${-46 - 19 * Math.sin(i * 0.185)}l1 16`, colour, 2.4));
/**
 * A flat list of x and y in turn, which pairs makes into six points, the first being -66, -6. The
 * count of numbers has to stay even.
 */
const dots = pairs([-66, -6, -60, -44, -34, -74, 2, -86, 40, -80, -64, 22]);
const ring = 'M-92 0C-96 -128 92 -130 88 -6C88 60 50 88 6 88C-50 88 -90 60 -92 0Z';
/** A hood's opening is drawn the other way round, which leaves it empty. */
const opening = 'M-46 10C-46 56 -10 74 20 74C52 72 72 46 70 4C68 -62 -46 -66 -46 10Z';
/**
 * Ring and opening must go to fill as one path: only together do their opposite directions cut the
 * hole. Filled one by one, the opening would be painted over the face. The last line strokes both
 * outlines, the outer rim and the edge round the face.
 */
const hood = (colour: string) =>
  fill(ring + opening, colour) +
  line('M-82 -10C-82 50 -50 74 -20 79', shade(colour), 14, 0.6) +
  line(ring + opening, edge(colour));
/**
 * White, pupil and glint each sit further to the right than the last, so the eye looks the way the
 * head is turned. The frog hat draws one eye before its hood and one after, so the hood overlaps
 * the first and the second lies on top.
 */
const frogEye = (x: number, y: number, colour: string) =>
  form(oval(x, y, 29), colour) +
  flat(oval(x + 3, y - 1, 18), '#ffffff') +
  dot(x + 8, y, 9, '#3a1c1c') +
  dot(x + 11, y - 4, 3, '#fff');

/**
 * Strings are painted in the order they are joined, so in each hat the later parts hide the raw
 * edges of the earlier ones. The satisfies clause checks every entry against Hat yet keeps the
 * names, from which Look takes the list of hats one may wear.
 */
export const hats = {
  knitted: {
    covers: 'hair',
    // The bobble comes first so that the cap covers its lower half, and the turn-up last so that
    // it covers the cap's lower edge.
    front: (c, trim) =>
      form(fluff(-14, -122, 19, 18, 9), trim) +
      form(
        'M-74 -40C-78 -136 66 -140 72 -50Z',
        c,
        line('M-62 -76l14 -14l12 8l14 -14l14 10l14 -12l14 12l14 -8l14 14', trim, 5),
      ) +
      form(turnUp, c, ribs(shade(c))),
  },
  earflaps: {
    covers: 'ear',
    back: c => form(fluff(72, 4, 14, 42, 10), pale(c, 0.8)),
    front: c =>
      form(dome, c, line('M-10 -104Q-40 -84 -44 -46', shade(c), 2.4)) +
      line('M-62 56q-6 16 2 30', edge(c), 3) +
      form(fluff(-64, 8, 23, 50, 12), pale(c, 0.8)) +
      at(14, -60, form(fluff(0, 0, 62, 23, 14), pale(c, 0.8)), -3),
  },
  cap: {
    covers: 'hair',
    // The peak goes on last, over the rim of the dome, and takes the shade of the cap's colour to
    // stand apart from it. Trim colours only the star.
    front: (c, trim) =>
      flat(oval(-4, -104, 8, 6), c) +
      form(dome, c, line('M-4 -104Q-26 -84 -26 -46', shade(c), 2.4) + flat(star(28, -74, 5, 14, 7, 1), trim, 1.4)) +
      form('M-14 -48Q40 -64 76 -52Q112 -46 124 -28Q90 -22 60 -34Q20 -44 -14 -48Z', shade(c), '', { by: [2, -4] }),
  },
  /** An officer's. */
  peaked: {
    covers: 'hair',
    front: (c, trim) =>
      form('M-68 -56L-98 -84Q-10 -128 96 -120Q92 -90 68 -62Z', c) +
      form('M-72 -62Q0 -84 72 -70V-44Q0 -58 -72 -32Z', shade(c), line('M-72 -42Q0 -66 72 -53', trim, 4)) +
      flat(star(34, -94, 5, 14, 7, 1), gold, 1.4) +
      part('M-10 -50Q40 -56 72 -46Q96 -38 100 -26Q40 -24 -10 -50Z', '#3d3044'),
  },
  beret: {
    covers: 'hair',
    front: c =>
      line('M-8 -108l-4 -16', edge(c), 6) +
      form('M-72 -30C-128 -44 -96 -108 -6 -112C60 -114 92 -78 68 -50Q0 -66 -72 -30Z', c),
  },
  helmet: {
    covers: 'hair',
    front: c =>
      form(
        'M-76 -36C-82 -134 72 -138 76 -46Z',
        c,
        flat('M4 -116Q34 -96 36 -48H14Q12 -92 -16 -114Z', pale(c, 0.4), 1.6),
      ) + form('M-88 -38Q0 -66 84 -54Q106 -46 104 -34Q0 -50 -86 -22Q-94 -30 -88 -38Z', c, '', { by: [2, -5] }),
  },
  straw: {
    covers: 'hair',
    // Six straws fan out from the tip at -6, -132 to feet 40 apart, from x -96 to 104.
    front: (c, trim) =>
      form(
        'M-132 -22L-6 -132L132 -42Q10 -46 -132 -22Z',
        c,
        each(6, i => line(`M-6 -132L${i * 40 - 96} -26`, shade(c), 2)),
      ) + line('M-40 -102Q0 -98 34 -106', trim, 5),
  },
  fedora: {
    covers: 'hair',
    front: (c, trim) =>
      form('M-62 -46L-52 -116Q-24 -132 0 -116Q28 -134 52 -120L64 -54Z', c, line('M-66 -58Q0 -64 66 -68', trim, 17)) +
      form('M-116 -44Q-80 -42 -50 -50Q30 -68 122 -44Q96 -18 30 -28Q-80 -8 -116 -44Z', c, '', { by: [3, -6] }),
  },
  topHat: {
    covers: 'hair',
    front: (c, trim) =>
      form('M-56 -52L-68 -158Q-4 -178 58 -166L56 -60Z', c, line('M-62 -70Q0 -76 60 -78', trim, 18)) +
      form(
        'M-96 -58Q-70 -46 -50 -56Q10 -72 60 -64Q84 -62 96 -74Q100 -40 50 -44Q-10 -48 -60 -32Q-96 -30 -96 -58Z',
        c,
        '',
        { by: [3, -5] },
      ),
  },
  /** A lady's, with a feather. */
  brimmed: {
    covers: 'hair',
    // The feather is drawn first: crown and brim then hide its root.
    front: (c, trim) =>
      form(
        'M-40 -80C-110 -90 -130 -140 -112 -164C-70 -156 -40 -124 -30 -84Z',
        trim,
        line('M-36 -82Q-84 -110 -108 -156', shade(trim), 2),
      ) +
      form('M-62 -50C-68 -128 54 -134 60 -62Z', c, line('M-66 -62Q0 -72 62 -74', trim, 14)) +
      form('M-138 -8C-110 -56 40 -84 136 -62C120 -34 60 -46 0 -38C-60 -30 -100 4 -138 -8Z', c, '', { by: [3, -6] }),
  },
  /** A rich man's round cap. */
  skullcap: {
    covers: 'hair',
    // Only the dome takes the given colour, and only its seams the trim. Button, fur and jewel
    // keep their own colours whatever is passed.
    front: (c, trim) =>
      flat(oval(-2, -114, 10), '#e8463c') +
      form(dome, c, line('M-2 -106Q-30 -90 -32 -50M-2 -106Q32 -92 36 -56', trim, 2.2)) +
      form(turnUp, '#8a5636', ribs('#b98358')) +
      flat(oval(28, -57, 10, 11), gold) +
      flat(oval(28, -57, 5.5, 6.5), '#3fc08a', 1),
  },
  chef: {
    covers: 'hair',
    front: () =>
      form(fluff(-4, -118, 76, 38, 8), '#ffffff') +
      form(
        'M-66 -92Q0 -108 64 -98L68 -44Q0 -58 -70 -32Z',
        '#ffffff',
        line('M-30 -96v36M2 -100v34M34 -100v36', '#d8ccd8', 2.2),
      ),
  },
  headscarf: {
    covers: 'ear',
    back: c =>
      form('M-60 30C-84 24 -104 36 -110 54C-88 58 -74 52 -66 44C-80 58 -82 74 -76 86C-58 72 -52 54 -52 38Z', c),
    front: (c, trim) =>
      form(
        'M-46 36C-50 -10 -30 -54 16 -62C42 -66 64 -52 76 -24C86 -70 50 -104 -2 -102C-64 -100 -94 -46 -83 4Q-78 32 -58 44Z',
        c,
        each(dots, ([x, y]) => dot(x, y, 4.6, trim)),
      ) + flat(oval(-58, 40, 10, 9), c),
  },
  /** Knotted on top, for work. */
  kerchief: {
    // The dash of 0.1 with a gap of 14 breaks the white line into separate dots.
    front: c =>
      part('M30 -84Q-4 -104 0 -128Q30 -120 34 -88Q50 -124 78 -118Q72 -90 38 -80Z', c) +
      form(
        'M-76 -8C-66 -56 0 -92 58 -80L68 -62C10 -72 -46 -40 -62 6Z',
        c,
        line('M-68 -6C-52 -50 4 -82 62 -70', '#fff', 4, 0.9, '0.1 14'),
      ) +
      flat(oval(34, -80, 10, 9), c),
  },
  frog: { covers: 'ear', front: c => frogEye(52, -92, c) + hood(c) + frogEye(-30, -94, c) },
  crown: {
    // Points here count from the middle of the crown's foot, which at then moves to -2, -84 and
    // tilts by -8. The balls sit 2 above the tips: the middle tip is at -60 and its ball at -62,
    // the outer ones at -48 and -50.
    front: c =>
      at(
        -2,
        -84,
        [
          form(
            'M-40 4L-52 -48L-22 -26L0 -60L22 -26L52 -48L40 4Q0 -6 -40 4Z',
            c,
            line('M-44 -8Q0 -18 44 -8', shade(c), 3),
          ),
          each([-52, 0, 52], x => flat(oval(x, x ? -50 : -62, 6), c)),
          flat(oval(4, -26, 6, 8), '#e0342c'),
        ],
        -8,
      ),
  },
  /** The winged black hat of an official. */
  official: {
    covers: 'hair',
    back: c =>
      part('M-60 -62Q-150 -92 -152 -62Q-148 -36 -60 -52ZM56 -66Q134 -98 138 -70Q134 -44 56 -56Z', c) +
      form(box(-56, -142, 78, 80, 30), c),
    front: (c, trim) =>
      form(dome, c, line('M-78 -40Q0 -68 76 -50', trim, 8)) + flat(box(18, -78, 20, 16, 4), '#7fd8a8'),
  },
  /** A board with strings of pearls. */
  emperor: {
    covers: 'hair',
    // The strings start at a height that follows the slanting board, -110 for x -96 and -124 for x
    // 72, and the board is painted after them to hide their upper ends. An x that divides by 4
    // gives gold, so -96, 72 and 100 are gold, -82 and 86 trim.
    front: (c, trim) =>
      form(
        'M-70 -36L-52 -116H48L70 -46Q0 -62 -70 -36Z',
        c,
        line('M-72 -44Q0 -70 72 -54', gold, 9) + flat(oval(20, -88, 10), gold),
      ) +
      each([-96, -82, 72, 86, 100], x => line(`M${x} ${-118 - x / 12}v62`, x % 4 ? trim : gold, 7, 1, '0.1 10')) +
      form('M-106 -122L108 -142L110 -126L-104 -106Z', c, line('M-104 -108L110 -128', gold, 5), { by: [2, -3] }),
  },
  veil: {
    // The fold is added to the path for the stroke alone; in the fill it would close into a shape
    // of its own and be painted too.
    back: () => {
      const d = 'M-20 -98C-110 -96 -120 40 -150 190Q-110 214 -84 196Q-50 216 -20 190L40 -60Z';
      return fill(d, '#ffffff', 0.8) + line(`${d}M-70 -30Q-92 80 -104 190`, '#c9b4d6', 2);
    },
    // Six blossoms along an arch, white and trim by turns, beginning with trim. The hat's own
    // colour is not used.
    front: (_, trim) =>
      each(6, i => part(fluff(i * 22 - 58, -56 - 34 * Math.sin(0.2 + i * 0.42), 11, 11, 6), i % 2 ? '#ffffff' : trim)),
  },
  nurse: {
    front: (_, trim) =>
      form('M-44 -72L-54 -116Q4 -136 60 -118L52 -74Q4 -88 -44 -72Z', '#ffffff', line('M14 -116v22M3 -105h22', trim, 7)),
  },
  earmuffs: {
    // The band and the near pad belong to the front. The far pad, a slimmer one, is left to back.
    front: c => line('M-60 0C-76 -110 56 -124 70 -30', edge(c), 7) + form(fluff(-58, 18, 24, 26, 10), c),
    back: c => form(fluff(70, 6, 15, 24, 9), c),
  },
} satisfies Record<string, Hat>;
