/*
 * Draws trees and shrubs around a foot at 0, 0, which put then moves and scales, with shadows
 * under the near ones. A pine is stacked from overlapping rings, lowest first, so an upper ring
 * covers the tip of the one below. The far wood is a row of plain shapes spread over the world's
 * width, varied by luck.
 */
import { box, clip, dot, each, fill, line, luck, oval, part, rod } from '../brush.ts';
import { put, world } from './backdrop.ts';
import { white } from './paints.ts';
import { sag, shadow } from './terrain.ts';

/** One of a pine's four rings of boughs, from below: snow on top, shade to the right and under the next. */
const boughs = (ring: number, needles: string, snow: string) => {
  // Rings rise by 30 but are about 58 high, hence the overlap. Ring 0 is 56 wide to each side with
  // its tip at -74; ring 3 is 21.5 wide with its tip at -155, the pine's full height.
  const [w, foot] = [56 - ring * 11.5, -16 - ring * 30];
  const tip = foot - 58 + ring * 3;
  const hem = `Q${w * 0.7} ${foot + 6} ${w * 0.45} ${foot}Q0 ${foot + 12} ${-w * 0.45} ${foot}Q${-w * 0.7} ${foot + 6} ${-w} ${foot - 3}`;
  const d = `M0 ${tip}Q${w * 0.4} ${foot - 22} ${w} ${foot - 3}${hem}Q${-w * 0.4} ${foot - 22} 0 ${tip}Z`;
  return (
    fill(d, needles) +
    clip(d, [
      fill(`M${-w} ${tip}H${w}V${foot - 14}${sag([w, foot - 14], [-w, foot - 19], 3, 9)}Z`, snow),
      fill(`M0 ${tip}L8 ${foot + 12}H${w}V${tip}Z`, '#2c3596', 0.3),
      ring < 3 ? fill(oval(0, foot - 32, w, 13), '#1c2a6a', 0.28) : '',
    ])
  );
};

/** 155 high at size 1. */
export const pine = (x: number, y: number, size = 1, needles = '#1f7a78', snow = '#f7fbff') =>
  put(x, y, size, [
    shadow(8, 0, 54, 11),
    fill(box(-6, -22, 12, 24, 3), '#663c40'),
    each(4, ring => boughs(ring, needles, snow)),
  ]);

/** Pines as [x, y, size]; the nearer ones stand in front. */
export const pines = (...trees: [x: number, y: number, size: number][]) =>
  each(
    trees.sort((a, b) => a[1] - b[1]),
    tree => pine(...tree),
  );

/** A far wood along the horizon. */
export const forest = (y: number, height = 36, colour = '#8494d8') =>
  each(Math.ceil(world.width / (height * 0.42)), i => {
    const tree = 'M0 -40l8 15h-4l8 14h-4l7 15H-15l7 -15h-4l8 -14h-4Z';
    const size = (height / 40) * (0.7 + luck(i) * 0.5);
    // At height 36 the trees follow every 15.12, shifted by luck. Their base lies at 4, not 0, so
    // they sink slightly below y.
    return put(world.left + (i + luck(i + 0.5)) * height * 0.42, y, size, fill(tree, colour));
  });

export const shrub = (x: number, y: number, size = 1, berries = '#f0453a') => {
  const d = 'M-24 0a11 11 0 0 1 0 -20a13 13 0 0 1 16 -13a12 12 0 0 1 22 6a11 11 0 0 1 11 11a9 9 0 0 1 0 16Z';
  const snowy = fill(`M-34 -50H34V-22${sag([34, -22], [-34, -22], 5, 6)}Z`, white);
  const fruit = dot(-17, -8, 3, berries) + dot(1, -11, 3, berries) + dot(16, -7, 3, berries);
  return put(x, y, size, shadow(2, 0, 36) + part(d, '#2a8a74', snowy) + fruit);
};

/** A tree without leaves, 150 high at size 1. */
export const bareTree = (x: number, y: number, size = 1) => {
  const branches = 'M0 -56Q-30 -70 -40 -108M2 -76Q30 -86 38 -124M0 -80Q-8 -116 -2 -148M-27 -80L-56 -84M27 -97L54 -100';
  return put(x, y, size, [
    shadow(4, 0, 40),
    rod(branches, '#8a5c50', 5),
    part('M-11 0Q-4 -30 -6 -82H6Q5 -30 12 0Z', '#8a5c50'),
    line('M-33 -86L-55 -89M33 -103L54 -105M-9 -67Q-16 -70 -21 -77', white, 5),
  ]);
};
