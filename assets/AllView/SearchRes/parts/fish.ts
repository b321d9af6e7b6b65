/*
 * Draws one fish from three colours and exports it in three colourings as finished pictures, which
 * the pond and its cast place, turn and scale. Tail and fins come before the body, which covers
 * their roots.
 */
import { dark, dot, each, fill, form, line, oval, pale, part } from '#art/brush.ts';

/** 230 long, swimming to the right. */
const fish = (colour: string, belly: string, fin: string) => {
  const scales = each(15, i => {
    // Five columns of three scales, odd columns half a scale lower: number 4 is in column 1, row
    // 1, and starts at (-22, -9).
    const column = Math.floor(i / 3);
    return line(`M${column * 16 - 38} ${(i % 3) * 18 + (column % 2) * 9 - 36}q-11 9 0 18`, pale(colour, 0.6), 2.4, 0.8);
  });
  const tailRays = each(5, i => line(`M-66 0L-130 ${i * 22 - 44}`, dark(fin), 2, 0.4));
  const backRays = each(4, i => line(`M${i * 15 - 22} -36l-8 -40`, dark(fin), 2, 0.4));
  return [
    form('M-62 -12Q-100 -22 -128 -58Q-130 -20 -112 0Q-132 22 -130 52Q-96 26 -62 14Z', fin, tailRays),
    form('M-38 -32Q-34 -72 -8 -76Q22 -68 38 -40Z', fin, backRays),
    part('M-26 32Q-40 56 -36 62Q-10 58 2 40Z', fin),
    form('M-78 0C-40 -58 56 -66 94 -10Q98 0 92 12C60 62 -40 54 -78 0Z', colour, [
      fill('M-80 6Q10 30 100 4V70H-80Z', belly) + scales,
      line('M44 -40Q26 0 44 40', dark(fin, 0.2), 3, 0.6),
    ]),
    part('M28 10Q0 6 -12 30Q14 38 30 20Z', fin),
    part(oval(63, -12, 14), '#ffffff') + dot(66, -12, 8, '#22162e') + dot(69, -15, 3, '#ffffff'),
    part(oval(93, 4, 8, 11), fin) + fill(oval(95, 4, 3.5, 6), '#5a1626'),
  ].join('');
};

export const goldFish = fish('#ffa216', '#ffecb0', '#f24a24');
export const greenFish = fish('#62c8c0', '#dcf6ee', '#2f8fb8');
export const pinkFish = fish('#f58aa4', '#ffe4e4', '#c8508c');
