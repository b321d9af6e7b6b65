// What lies about in the cabin, each drawn around its middle.
import { at, box, dot, each, fill, flat, fluff, form, line, oval, pairs, part, rod, shade } from '#art/brush.ts';
import { blossom } from '#art/people/hair.ts';
import { cream, gold, navy, red, steel } from '../../assets/LevelPirn1/parts/LevelRusk30_120.ts';

/** On its hanger, with wings on the chest. */
const uniform = (colour: string, below: string, neck: string) =>
  [
    rod('M0 -92v-10q14 -4 10 -14q-8 -8 -18 2', steel, 4) + below,
    each([-1, 1], side =>
      at(
        0,
        0,
        form('M40 -84Q58 -80 62 -62L76 14L50 20L36 -40Z', colour, line('M44 2L80 -6M42 -9L78 -17', gold, 5)),
        0,
        side,
      ),
    ),
    form('M-16 -94H16L46 -82Q40 -20 46 26H-46Q-40 -20 -46 -82Z', colour, [
      flat('M-18 -96H18L0 -42Z', '#ffffff') + neck + line('M0 -42V26', shade(shade(colour))),
      each([-28, -10, 8], y => dot(6, y, 4, gold)) + flat('M12 -58h28l-9 8h-10Z', gold, 1),
    ]),
  ].join('');
/**
 * The skirt starts at y 20, above the jacket's hem at 26. As uniform paints the lower part first,
 * the jacket hides its top edge.
 */
export const herUniform = uniform(
  red,
  form('M-40 20H40L56 104Q0 118 -56 104Z', '#b42844', line('M-18 30l-8 80M18 30l8 80', shade('#b42844'))),
  flat('M0 -80l-15 -9v18ZM0 -80l15 -9v18Z', '#b42844'),
);
/**
 * The notch up to 0, 50 parts the trouser legs. The tie ends at -44, just inside the white
 * triangle's point at -42.
 */
export const hisUniform = uniform(
  navy,
  form('M-40 20H40L42 118H8L0 50L-8 118H-42Z', navy),
  flat('M-5 -92H5L8 -56L0 -44L-8 -56Z', gold, 1.4),
);

/**
 * Five flower heads; the last, at 0, -22, is painted over the others and so sits in front.
 */
const blooms = pairs([-34, -26, 34, -26, -18, -50, 18, -52, 0, -22]);
/**
 * Leaves come first so that the paper covers their inner ends, and the bow comes last, over the
 * paper's waist at y 46. The foot of the paper has the same corners as shapes.flowers; reshape
 * both together or the bunch no longer fits its outline.
 */
export const flowers = [
  each([-1, 1], side => at(side * 46, -44, flat(oval(0, 0, 17, 9), '#4d9f5b'), side * -40)),
  form('M-54 -22L0 -40L54 -22L10 46L20 70H-20L-10 46Z', '#ffd0e0', line('M-50 -16L8 40M50 -16L0 20', shade('#ffd0e0'))),
  each(blooms, ([x, y], i) => flat(fluff(x, y, 18, 18, 7), i % 2 ? '#ff5c80' : red) + blossom(x, y, 5, '#ff9cb0')),
  flat('M0 44l-22 -12v24ZM0 44l22 -12v24Z', gold) + flat(oval(0, 44, 6), gold),
].join('');

/** Outlines, for the things and for their empty places. */
export const shapes = {
  bottle: 'M-8 -76H8V-42Q24 -32 24 -12V58Q24 65 16 65H-16Q-24 65 -24 58V-12Q-24 -32 -8 -42Z',
  glass: 'M-17 -46H17Q25 -2 4 4V38L17 45H-17L-4 38V4Q-25 -2 -17 -46Z',
  flowers: 'M-50 -20Q-62 -50 -36 -52Q-20 -78 0 -64Q20 -78 36 -52Q62 -50 50 -20L10 46L20 70H-20L-10 46Z',
};
/**
 * A faint fill under a dashed line marks a place still to be filled. The shape has to be path
 * text, as it is both filled and stroked.
 */
export const wanted = (shape: string) => fill(shape, '#ffffff', 0.16) + line(shape, '#fff0b8', 3, 1, '6 7');

/**
 * Built on the same outline that the cart shows for the missing bottle. The test on x sets the
 * grapes in a triangle: -7 and 7 at y 17, and 0 at y 28.
 */
export const wine = form(shapes.bottle, '#7c1c44', [
  fill(box(-12, -80, 24, 30), gold) + fill(box(-26, 0, 52, 44), cream),
  each([-7, 7, 0], x => dot(x, x ? 17 : 28, 6.5, '#9c3c88')),
]);
/**
 * Shares its outline with the empty place on the cart, so a change to shapes.glass alters both.
 */
export const glass = form(shapes.glass, '#e0f6ff', line('M-9 -36q-3 18 3 26', '#ffffff', 4), {
  by: [3, -2],
  lean: '#3c64b0',
});
/**
 * The meat's middle is 8 above the plate's, so it rises over the far rim and seems to lie on top.
 */
export const steak = flat(oval(0, 8, 32, 12), '#ffffff') + part(oval(0, 0, 22, 12), '#a85838');
/**
 * The noodles reach down to about y 2, and the bowl, whose rim is at -8, is painted afterwards to
 * hide their lower part.
 */
export const noodles = part(fluff(0, -12, 30, 14, 9), gold) + part('M-38 -8H38Q34 30 0 30Q-34 30 -38 -8Z', red);

/**
 * Unlike its neighbours, it is drawn where it hangs in the cabin, with the mount at y -592 and the
 * body turned about -40, -516. It is therefore used without a further shift, and the snapshot at
 * -60, -424 comes out just beneath it.
 */
export const camera = [
  part(oval(-50, -592, 38, 12), steel) + rod('M-50 -586V-550', steel, 12),
  at(
    -40,
    -516,
    [
      part(box(44, -24, 42, 50, 10), navy) + flat(oval(82, 1, 14, 24), '#20284c') + flat(oval(84, 1, 8, 15), '#6cc8ff'),
      form(box(-80, -34, 136, 70, 16), '#f4f4ff', line('M-20 2h50M-20 14h50', steel, 4)),
      part(box(-86, -44, 164, 18, 9), '#8c9cc8') + flat(oval(-52, 0, 9), '#8c4c5c'),
    ],
    12,
  ),
].join('');

/** It floats over sleepers. */
export const snore = (x: number, y: number) =>
  each(3, i =>
    at(
      x + i * 26,
      y - i * 30,
      line('M-9 -9H9L-9 9H9', navy, 9) + line('M-9 -9H9L-9 9H9', '#ffffff', 4.4),
      10,
      0.8 + i * 0.3,
    ),
  );
