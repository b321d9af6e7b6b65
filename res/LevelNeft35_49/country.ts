// A country road on a bright morning, and the map that stands beside it.
import {
  at,
  box,
  cap,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  part,
  rod,
  shade,
  snow,
} from '#art/brush.ts';
import { animals } from '#art/jointed/animals.ts';
import { house } from '#art/places/buildings.ts';
import { gold, red } from '#art/places/paints.ts';
import { fence } from '#art/places/props.ts';
import { birds, cloud, skies, sun } from '#art/places/sky.ts';
import { drift, field, peak, shadow } from '#art/places/terrain.ts';
import { bareTree, forest, pine, shrub } from '#art/places/trees.ts';
import { plank } from '#art/rooms/index.ts';
import { still } from '#art/still.ts';

/**
 * This colours the body of the stack. The strands have fixed colours of their own and won't follow
 * a change here.
 */
const straw = '#f0b840';
/**
 * The point x, y is the foot, and size scales the stack from there. A strand's place and its slant
 * use the same luck(i), so the straw fans outwards: a 0 starts at -55 and leans 4 left, a 1 starts
 * at 55 and leans 4 right. One strand in three is pale. The snow goes on last, over the straw and
 * the foot of the pole.
 */
const haystack = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      shadow(0, 0, 70),
      rod('M0 -100V-126', '#8f5530', 4),
      form('M-60 -4Q-66 -76 0 -108Q66 -76 60 -4Q0 12 -60 -4Z', straw, [
        each(30, i =>
          line(
            `M${luck(i) * 110 - 55} ${-70 + luck(i + 40) * 62}l${luck(i) * 8 - 4} 14`,
            i % 3 ? '#c4801e' : '#fff0b0',
            2,
          ),
        ),
        line('M-62 -34Q0 -16 62 -34', '#9a5c24', 3),
      ]),
      snow('M-46 -70Q-30 -100 0 -112Q30 -100 46 -70q-12 10 -22 -4q-12 18 -26 2q-12 12 -22 -2q-10 12 -22 4Z', {
        w: 1.6,
        by: [-3, -4],
      }),
    ],
    0,
    size,
  );

/** Of the kit, which measures from the screen's upper left corner. */
const wide = (body: string) => at(-375, 0, body);
/**
 * The shift in wide is sideways only, so the heights are y values in the scene's own coordinates.
 * Without top and foot, field is passed undefined for both.
 */
const land = (heights: number[], top?: string, foot?: string) => wide(field(heights, top, foot));

/**
 * Nine tufts make a row, and every new row starts 9 further right and 14 lower, so the stalks
 * don't stand in columns. For i = 10, the second tuft of the second row, that gives 31, 14 before
 * scaling.
 */
const stubble = (x: number, y: number, rows: number, size: number) =>
  at(
    x,
    y,
    each(rows * 9, i =>
      line(`M${(i % 9) * 22 + Math.floor(i / 9) * 9} ${Math.floor(i / 9) * 14}l-3 -7m3 7l3 -8`, '#dca848', 2),
    ),
    0,
    size,
  );

/**
 * One frozen pose, made once when the module loads and placed twice in country at different sizes.
 */
const hen = still(animals.chicken(), 'idle', 0);

/**
 * A closed outline, from 14 wide at the horizon to 940 wide at the bottom. The scene strokes it in
 * white at 12 and then fills it; the fill hides the inner half of the stroke, which leaves a snowy
 * edge of about 6 on either side.
 */
const road =
  'M-74 -392C-10 -372 -130 -350 -110 -316C-90 -270 -250 -160 -300 60L-470 917H470L310 60C250 -160 40 -250 -20 -318C-50 -350 30 -374 -60 -392Z';

/**
 * Painted from the far end to the near one, and sizes grow on the way: the haystacks go from 0.46
 * at y -322 to 2.2 at y 860. The houses and pines stand between y -368 and -352, on the strip
 * between the first field's ridge and the second's, which is painted after them. Set lower, their
 * feet would vanish behind that second field.
 */
export const country = [
  fill(box(-500, -917, 1000, 540), skies.day),
  sun(-190, -446, 34),
  cloud(-170, -572, 0.9) + cloud(290, -572, 1.1) + cloud(40, -790, 1) + cloud(-440, -500, 0.9) + birds(30, -466),
  peak(-380, -385, 170, 96) + peak(-40, -385, 130, 56) + peak(200, -385, 190, 110) + peak(450, -385, 150, 80),
  wide(forest(-384, 24)),
  land([-386, -394, -388, -396, -386]),
  house(-178, -362, 0.3, '#e0644c') + house(-236, -356, 0.36) + pine(-286, -352, 0.4) + pine(-132, -368, 0.26),
  land([-330, -346, -322, -350, -336], '#fffaf4', '#c4d4fa'),
  land([-170, -214, -150, -226, -190], '#fff8ee', '#c4d4fa'),
  stubble(-460, -296, 4, 1) + stubble(-500, 20, 5, 1) + stubble(330, -190, 4, 1) + stubble(360, 260, 5, 1.2),
  line(road, '#ffffff', 12) + fill(road, down([0, '#e8c8b0'], [0.4, '#d0a488'], [1, '#b88468'])),
  line('M-90 -322C-70 -270 -190 -150 -220 60L-270 917M-52 -322C-10 -250 190 -150 220 60L270 917', '#9a6c5c', 9, 0.35),
  each(9, i => fill(oval(-70 + i * 5 + luck(i) * i * 7, -310 + i * 20, 5 + i * 2, 2 + i * 0.4), '#f7fbff', 0.8)),
  each(26, i =>
    fill(
      oval(luck(i) * 700 - 350, 500 + luck(i + 30) * 400, 10 + luck(i + 5) * 22, 5),
      i % 2 ? '#f7fbff' : '#8f6458',
      0.6,
    ),
  ),
  haystack(44, -322, 0.46) + haystack(-186, -286, 0.6) + haystack(78, -268, 0.66) + haystack(-306, -226, 0.95),
  bareTree(440, -230, 1.2) + pine(-450, -130, 1.3),
  fence(-490, -20, 7, -7, 1.3) + fence(330, -70, 7, 8, 1.3),
  haystack(-410, 260, 1.7) + haystack(430, 150, 1.5),
  drift(-400, 540, 240) + drift(410, 560, 260) + shrub(-352, 528, 1.6) + shrub(366, 548, 1.8),
  at(10, -232, hen, 0, -0.44) + at(-34, -262, hen, 0, -0.28),
  haystack(-430, 860, 2.2) + haystack(470, 820, 1.9),
];

/**
 * The posts end at y 106 and these drifts lie at 116, so they have to be painted after the posts
 * to bury the ends. Both maps use the same pair.
 */
const feetOfPosts = drift(-70, 116, 50) + drift(70, 116, 50);
/**
 * Both maps go through this one spot, so replacing the torn one with the new one doesn't shift the
 * board.
 */
const onBoard = (body: string[]) => at(240, -372, body);

/**
 * The posts and their snow stay outside the tilted group, so the board hangs crooked by 6 while
 * the posts remain planted. The planks lie 48 apart and are asked for at 44, which leaves a slit
 * between them. The sheet's right side is a zigzag, and the piece torn from it is a separate shape
 * further right. The nail and the snow come last, on top of the paper.
 */
export const tornMap = onBoard([
  rod('M-70 106L-76 0M70 106L62 0', '#94786a', 11) + feetOfPosts,
  at(
    0,
    -14,
    [
      each(3, i => at(0, i * 48 - 48, plank(216, 44, '#a88c74'))),
      form('M-92 -60H48l-12 22l20 14l-16 20l28 12l-10 22l22 28H-30l-12 -16l-18 16H-92l8 -50Z', '#f0e2b8', [
        fill('M-92 20Q-50 -4 -20 24T70 30V60H-92Z', '#b8c498') + line('M-20 -60Q-40 -20 -4 0T20 60', '#9cc0d8', 8),
        fill('M-80 -20l16 -28l12 18l8 -10l12 20Z', '#a09484'),
        line('M-70 36Q-60 -4 -26 8T44 -18', '#c8584c', 4, 1, '7 8'),
        flat('M-2 -44l14 -6l8 12l-8 14l-14 -4Z', '#7a6258'),
      ]),
      part('M62 -56L96 -60L104 6L84 22l-6 -30l-18 -14Z', '#dcc898'),
      dot(-82, -50, 4, '#55547a') + cap(-104, -72, 130, 16),
    ],
    -6,
  ),
]);

/**
 * The posts are upright here and the board has no tilt. The sheet leaves a frame of 12 on each
 * side. The route is the same path drawn twice, 11 wide in white and then 4 wide in dashed red, so
 * an edit has to be made in both. The gold roof overhangs the frame by 12 at either end and covers
 * its upper edge.
 */
export const newMap = onBoard([
  rod('M-70 106V0M70 106V0', red, 12) + feetOfPosts,
  form(box(-112, -80, 224, 148, 10), red),
  form(
    box(-100, -68, 200, 124, 6),
    '#a8e090',
    [
      line('M-10 -70Q-34 -20 0 0T14 60', '#5cc2ff', 14),
      flat('M-92 -20l22 -38l16 24l10 -14l18 28Z', '#8c88d8') + fill('M-78 -44l8 -14l9 14l-8 -3Z', '#ffffff'),
      line('M-78 36Q-60 -4 -22 14T54 0', '#ffffff', 11) + line('M-78 36Q-60 -4 -22 14T54 0', '#f0463a', 4, 1, '7 8'),
      flat(oval(62, -8, 28, 13), '#5cc2ff') +
        each([48, 62, 76], x => line(`M${x} -22q-7 -8 0 -15t0 -15`, '#f0463a', 4)),
      flat(oval(-78, 36, 9), gold) + pine(60, 50, 0.22) + pine(82, 48, 0.18),
    ],
    { by: [0, 0] },
  ),
  part('M-124 -76L-104 -102H104L124 -76Z', gold, line('M-120 -82H120', shade(gold), 3)) + cap(-100, -100, 200, 11),
]);
