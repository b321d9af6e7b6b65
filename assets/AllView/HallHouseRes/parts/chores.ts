// What is mended in the first home. Each plank has the colour and the shape of what it is for.
import { at, box, dot, each, flat, form, line, oval, pale, part, rod, shade } from '#art/brush.ts';
import { plank } from '#art/rooms/index.ts';

const gold = '#ffc83d';
export const windowPaint = '#5a9c9c';

/** A painted board; its nails stand out while it is loose. */
export const windowPlank = (isLoose = true) =>
  plank(216, 50, '#7cc8c0') +
  each(isLoose ? [-95, 89] : [], x => rod(`M${x} 0l5 -24`, '#c4cce0', 3) + flat(oval(x + 5, -25, 8, 4), '#e2e8f4'));

/** A new rail, thick and square, with holes for its pegs. */
export const bedPlank = (wood = '#f4b860') =>
  flat('M-120 -12l14 -15H122l-14 15Z', pale(wood, 0.45), 2.4) +
  flat('M108 -12l14 -15V11l-14 15Z', shade(wood), 2.4) +
  form(box(-120, -12, 228, 38, 2), wood, line(`M-80 0h70M-36 14h96${oval(46, 1, 10, 4)}`, shade(wood), 2), {
    by: [2, -6],
  }) +
  each([-102, 90], x => flat(box(x - 5, 1, 10, 10, 1), '#8a5440', 1));

/** Around its face; it lies on a cushion in its open case, whose bottom is 48 lower. */
export const watch = () => {
  const strap = part(box(-11, -42, 22, 80, 7), '#b0552f', line('M-6 -38v72M6 -38v72', '#ffd9a0', 1.2, 0.9, '3 3'));
  const face = part(box(21, -4, 8, 8, 2), gold) + part(oval(0, 0, 24), gold) + dot(0, 0, 18, '#fffdf4');
  const hands = line('M0 -16v3M0 16v-3M-16 0h3M16 0h-3', '#6b4a35', 1.6) + line('M-6 -7L0 0L9 -7', '#27406b', 2.6);
  return (
    part(box(-36, -46, 72, 80, 9), '#a82c48') +
    flat(box(-29, -39, 58, 68, 6), '#5c2444', 1) +
    at(0, -4, strap + face + hands) +
    part(box(-42, 26, 84, 22, 5), '#c83c54', line('M-42 33h84', gold, 2.4))
  );
};
