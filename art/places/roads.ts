import { at, clip, crescent, down, each, fill, line, luck, oval } from '../brush.ts';
import { type Bend, curve } from './curve.ts';
import { white } from './paints.ts';

/** The ground is seen at a slant: what runs across looks this much narrower. */
const slant = 0.6;

/** A line beside the road's middle, `off` of its width away. */
const rail = (bends: readonly Bend[], off: number) =>
  curve(bends, 14).map(([x, y, width], i, all) => {
    const [before, after] = [all[i - 1] ?? all[i], all[i + 1] ?? all[i]];
    const heading = Math.atan2((after[1] - before[1]) / slant, after[0] - before[0]);
    const point = [x - Math.sin(heading) * width * off, y + Math.cos(heading) * width * off * slant];
    return point.map(value => value.toFixed(1)).join(' ');
  });

/** The outline of a road, or of a strip along it that has a `share` of its width. */
export const lane = (bends: readonly Bend[], share = 1, off = 0) =>
  `M${[...rail(bends, off - share / 2), ...rail(bends, off + share / 2).reverse()].join('L')}Z`;

/** Shovelled clear down to the earth, with ruts and cobbles. */
export const dirtRoad = (bends: readonly Bend[]) => {
  const earth = lane(bends);
  const cobbles = each(curve(bends, 12), ([x, y, w], i) => {
    const stone = oval(x + (luck(i) - 0.5) * w, y + luck(i + 0.2) * 8, w * (0.035 + luck(i + 0.4) * 0.03), w * 0.022);
    return fill(stone, i % 2 ? '#f6dcbc' : '#a8765c', 0.55);
  });
  const ruts = each([-0.2, 0.2], off => fill(lane(bends, 0.1, off), '#9a6a5c', 0.3));
  return [
    at(3, 6, fill(lane(bends, 1.22), '#a9b9ee')),
    fill(lane(bends, 1.2), white),
    fill(earth, down('#e0c8c4', '#d9ae8c', '#c8926c')),
    clip(earth, ruts + cobbles + crescent(earth, 6, 6, '#6a5aa8', 0.35)),
  ].join('');
};

/** Asphalt within some outlines, with one kerb around them all. */
export const paved = (...outlines: string[]) =>
  each(outlines, d => at(2, 5, line(d, '#a9b9ee', 20))) +
  each(outlines, d => line(d, white, 18)) +
  each(outlines, d => line(d, '#4c4c8c', 4)) +
  each(outlines, d => fill(d, '#7074b4'));

/** The dashes along a road's middle. */
export const centreLine = (bends: readonly Bend[]) =>
  line(`M${rail(bends, 0).join('L')}`, '#fff0c0', 3.6, 0.9, '16 20');
