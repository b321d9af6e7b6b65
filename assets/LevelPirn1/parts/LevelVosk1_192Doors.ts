// The doors of office 3, each around its middle. Each shows what opens it.
import {
  at,
  type Body,
  box,
  dark,
  dot,
  each,
  fill,
  flat,
  form,
  line,
  oval,
  pale,
  part,
  poly,
  rod,
  shade,
  sparkle,
  star,
} from '#art/brush.ts';
import type { Figure } from '#art/figure.ts';
import { shoutingHead } from '#art/jointed/groundhog.ts';
import { jointed, type Part, type PartMove } from '#art/jointed/jointed.ts';
import { bird } from '#art/jointed/wildlife.ts';
import { headIcon } from '#art/people/person.ts';
import { still } from '#art/still.ts';
import {
  birdHouse,
  blue,
  eggShape,
  firecracker,
  gold,
  hammer,
  key,
  stone,
  sunFace,
  tourist,
} from './LevelVosk1_192.ts';

/**
 * The doorway is 240 wide and 280 high around 0, 0. What is drawn on a leaf has to reach x = ±120
 * and y = ±140 to leave no bare edge.
 */
export const arch = 'M-120 140V-50Q-120 -140 0 -140Q120 -140 120 -50V140Z';
const cream = '#fff6e0';

const leaf = (colour: string, inside: Body) => form(arch, colour, inside, { by: [-8, 12], w: 3 });
/**
 * Five seams from x = -80 to 80 divide the width of 240 into six planks of 40.
 */
const planks = (colour: string) =>
  line(
    each(5, i => `M${i * 40 - 80} -140v280`),
    shade(colour),
    3,
  );
/**
 * The band sticks out by 4 on both sides of the leaf. The six rivets at -100 to 100 fall in the
 * middle of the planks, so the two spacings of 40 belong together.
 */
const rivets = (y: number, colour: string) =>
  flat(box(-124, y - 11, 248, 22), colour) + each(6, i => flat(oval(i * 40 - 100, y, 4.5), pale(colour, 0.6), 1.2));
const plaque = (d: string, rim: string) => fill(d, cream) + rod(d, rim, 6);
/**
 * The legs of the shackle end at -26 and the body begins at -32, so the body, drawn second, covers
 * their ends.
 */
const padlock = (colour: string) =>
  rod('M-26 -26V-44a26 26 0 0 1 52 0V-26', '#dfe6f6', 11) +
  form(box(-48, -32, 96, 80, 14), colour) +
  fill(`${oval(0, -2, 12)}M-5 2H5L10 32H-10Z`, '#4a2440');
/**
 * It points right; the doors below turn it by 90 toward the mat or by -90 toward the stone.
 */
const arrow = line('M-12 0H12M3 -10L13 0L3 10', '#ea3a44', 6);

const wooden =
  leaf('#1f9a94', planks('#1f9a94') + rivets(-62, '#35507c') + rivets(96, '#35507c')) +
  at(0, 24, padlock(gold), 0, 1.25);

/**
 * Used for the window and again for its flying pieces, so the two match.
 */
const panes = ['#ff8ab0', '#8ae0f4', '#ffe070', '#9ae89a', '#c0a0f8'];
const glass =
  leaf('#8ae0f4', [
    each(10, i => {
      // A wedge with its point in the middle. Its half width of 75 at a distance of 230 is an
      // angle of about 18 degrees, so ten wedges turned in steps of 36 close the circle without
      // gaps. The length of 230 is more than the 184 or so to the farthest corner of the door.
      // With five colours, opposite wedges come out alike.
      const pane = poly([0, 0, -75, -230, 75, -230]);
      return at(0, 0, fill(pane, panes[i % 5]) + line(pane, '#4a4478', 5), i * 36);
    }),
    line('M-100 60L-20 -130M30 140L110 -50', '#ffffff', 14, 0.45),
  ]) +
  plaque(oval(0, -8, 84), '#4a4478') +
  at(-24, -16, shoutingHead('#ea3a44'), 0, 1.02);

/**
 * The cream star has the same eleven points as the orange one under it but smaller radii, which
 * leaves an orange rim all round.
 */
const iron =
  leaf('#66749c', line('M0 -140v280', '#454c78', 4) + rivets(-84, '#4c5684') + rivets(112, '#4c5684')) +
  part(star(0, 8, 11, 100, 72, 3), '#ffb82e', fill(star(0, 8, 11, 76, 58, 3), cream)) +
  at(-4, 14, firecracker, 18, 0.85);

/**
 * Forty bricks make ten rows of four. The rows start at -142 and the last ends at 143, and both
 * kinds of row reach past ±120, so the leaf is covered to its edges.
 */
const bricks =
  leaf('#f0dcc0', [
    each(40, i => {
      const row = i >> 2;
      // Odd rows are shifted by 28 so that the joints don't line up. Brick 13 is in row 3 and
      // column 1: x = 72 - 150 + 28 = -50 and y = 87 - 142 = -55. Every third brick gets the paler
      // colour.
      return fill(box((i % 4) * 72 - 150 + (row % 2) * 28, row * 29 - 142, 67, 24, 3), i % 3 ? '#8090b0' : '#9aa8c4');
    }),
    line('M20 -140l-16 34l20 24M-120 70l40 -14l20 12M50 60l20 34l-14 20l12 26M70 -30l28 -20l22 6', '#35284a', 6),
  ]) +
  plaque(oval(0, 0, 76), '#ea3a44') +
  at(-4, 4, hammer, 35, 0.85);

/**
 * The egg in the dark hole is only a faint fill with a dashed outline, so it reads as a place to
 * be filled. The bird, the arrow and the bird house above it are the hint.
 */
const hollow =
  leaf('#5cb454', planks('#5cb454')) +
  plaque(box(-96, -92, 192, 84, 20), '#a86a3c') +
  at(-52, -18, still(bird(), 'idle', 0), 0, 0.66) +
  at(4, -50, arrow) +
  at(56, -48, birdHouse, 0, 0.56) +
  part(oval(0, 66, 60), '#a86a3c', dot(0, 66, 51, '#3c3048')) +
  at(0, 64, fill(eggShape, '#ffffff', 0.35) + line(eggShape, '#ffffff', 4.5, 1, '9 9'));

/** No knocker, which would invite a tap: only her likeness, and a mat for her feet. */
const hers =
  leaf('#f478a4', planks('#f478a4')) +
  plaque(box(-70, -106, 140, 140, 28), gold) +
  at(-68, -104, headIcon({ ...tourist, mood: 'happy' }, '#a8e8f0', 136).body) +
  at(0, 60, arrow, 90, 1.3) +
  plaque(oval(0, 108, 66, 22), gold) +
  each([-1, 1], side => at(side * 20, 108, fill(oval(0, -4, 11, 9) + oval(0, 11, 7, 4), '#c8306c'), side * 10));

/**
 * The key on the plaque and the padlock share one blue, which sets this lock apart from the gold
 * one on the wooden door.
 */
const violet =
  leaf('#6c48b0', planks('#6c48b0') + rivets(76, '#3c3070')) +
  plaque(box(-78, -110, 156, 104, 20), blue) +
  at(14, -32, key(blue), 0, 0.62) +
  at(20, -74, stone, 10, 0.5) +
  at(-46, -62, arrow, -90, 1.3) +
  at(0, 80, padlock(blue), 0, 0.95);

/**
 * This one calls form directly because leaf has no way to pass its own lean colour. The icicles
 * get longer toward the sides: the middle one, i = 3, is 70 + 16 + 0 = 86 long, and the first, i =
 * 0, is 70 + 0 + 42 = 112.
 */
const ice =
  form(
    arch,
    '#8cd4fc',
    [
      fill('M-120 20L-40 -30L-70 140H-120ZM40 -140L120 -20L60 10ZM20 140L70 50L120 100V140Z', '#ffffff', 0.55),
      line('M-120 20L-40 -30L-70 140M-40 -30L-60 -130M60 10L70 50L20 140', '#6cb8ec', 3),
      each(7, i => fill(`M${i * 34 - 120} -150h36l-18 ${70 + (i % 2) * 16 + Math.abs(i - 3) * 14}Z`, '#ffffff')),
    ],
    { by: [-8, 12], lean: '#4a78d0', w: 3 },
  ) +
  plaque(oval(0, 26, 66), '#6cb8ec') +
  at(0, 26, sunFace, 0, 0.7) +
  sparkle(-88, 96, 16) +
  sparkle(88, -16, 13);

/**
 * A door's look and movement are settled first, and the animation's name comes last, from the
 * door's place in the list at the end.
 */
type Opening = (name: string) => Figure;

/** The leaf folds away toward one of its sides. */
const folding =
  (draw: string, pivot: Part['pivot'], move: PartMove, seconds = 1): Opening =>
  name =>
    jointed({ leaf: { draw, pivot } }, { idle: [1], [name]: [seconds, { leaf: move }] });
/**
 * The right edge stays put while the width shrinks to nothing. The height swells to 1.06 on the
 * way, as if the free edge came nearer.
 */
const swinging = (draw: string) => folding(draw, 'right', { scaleX: [1, 0.97, 0.5, 0], scaleY: [1, 1, 1.06, 1] });

/** It shakes, and falls to pieces of these colours. */
const breaking =
  (draw: string, piece: string, colours: string[]): Opening =>
  name => {
    const pieces = Array.from({ length: 12 }, (_, i) => {
      // Three columns at -70, 0 and 70, and four rows at -90, -28, 34 and 96. Piece 7, for
      // example, starts at 0, 34.
      const [x, y] = [(i % 3) * 70 - 70, Math.floor(i / 3) * 62 - 90];
      // The opacity of 0 keeps the pieces out of sight while the door is idle; only their flight
      // brings them up.
      const shard: Part = { draw: part(piece, colours[i % colours.length]), at: [x, y], opacity: 0 };
      // Positions here are offsets from the piece's start, and y counts upward, against the
      // drawing. So a piece drawn at -90 ends at -220 and one at 96 ends at -34, and both land at
      // 130 in the drawing, near the door's foot. The first two keys are equal, which holds the
      // pieces in place while the door shakes. Odd pieces drift and spin one way and even ones the
      // other, so the middle column spreads too.
      const flight: PartMove = {
        x: [0, 0, x * 0.5, x * 0.8, x + (i % 2 ? 24 : -24)],
        y: [0, 0, 30, (y - 130) / 2, y - 130],
        angle: [i * 50, i * 50, i * 50 + (i % 2 ? 200 : -200)],
        opacity: [0, 255, 255, 255, 255, 0],
      };
      return { name: `piece${i}`, shard, flight };
    });
    // Parts and movements are both built from this list under the same names, so no piece can end
    // up with another's flight.
    const all = <T>(of: (piece: (typeof pieces)[number]) => T) =>
      Object.fromEntries(pieces.map(it => [it.name, of(it)]));
    // The leaf is switched off at 0.25. That is also where the second of a piece's five position
    // keys falls if they are spread evenly, so the pieces start to fly as the leaf disappears.
    const shaking: PartMove = {
      x: [0, 5, -5, 5, 0, 0, 0, 0, 0, 0, 0, 0],
      show: [
        [0, 0],
        [0.25, -1],
      ],
    };
    // The leaf is listed before the pieces. The name becomes a key beside idle, so an opening
    // called idle would replace the resting state.
    return jointed(
      { leaf: { draw }, ...all(it => it.shard) },
      { idle: [1], [name]: [1, { leaf: shaking, ...all(it => it.flight) }] },
    );
  };

/** In the order of opening. The fifth has none. */
const openings = [
  swinging(wooden),
  breaking(glass, 'M-30 -26L34 -12L-8 34Z', panes),
  breaking(iron, 'M-32 -20L10 -30L32 4L4 12L-14 30Z', ['#66749c', dark('#66749c')]),
  breaking(bricks, box(-33, -14, 66, 28, 3), ['#8090b0', '#9aa8c4']),
  null,
  folding(hollow, 'top', { scaleY: [1, 0.96, 0.5, 0] }),
  swinging(hers),
  swinging(violet),
  folding(ice, 'bottom', { scaleY: [1, 0.8, 0.4, 0.04], scaleX: [1, 0.94, 1, 1.1] }, 1.3),
];

/**
 * The bare drawing, without the animation that door1 adds to it.
 */
export const firstDoor = wooden;
/**
 * The null yields no entry but still uses up its number, so door5 is missing and the next is door6
 * with play_6. The first animation is plain play, without a number. The double brackets are needed
 * because flatMap takes off one layer and must leave a name and figure pair. The figures are built
 * once, when the module loads, and shared by whoever imports them.
 */
export const doors = Object.fromEntries(
  openings.flatMap((opening, i) => (opening ? [[`door${i + 1}`, opening(i ? `play_${i + 1}` : 'play')]] : [])),
);
