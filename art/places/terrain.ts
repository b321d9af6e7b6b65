import { at, clip, crescent, down, each, fill, form, line, luck, oval, type Point, poly, snow } from '../brush.ts';
import { put, world } from './backdrop.ts';
import { white } from './paints.ts';

/** Snow that lies on something and needs an outline against the snow behind it. */
export const snowOn = (d: string) => snow(d, { by: [-4, -5], w: 1.6 });

/** The lower edge of snow, which sags in uneven lobes: it goes on with a path that has reached `from`. */
export const sag = (from: Point, to: Point, lobes: number, deep = 8) => {
  const along = (step: number) => from.map((start, axis) => start + ((to[axis] - start) * step) / lobes);
  return each(lobes, i => {
    const [x, y] = along(i + 0.5);
    return `Q${x} ${y + deep * (i % 2 ? 0.7 : 1.4)} ${along(i + 1).join(' ')}`;
  });
};

/** Hang from an edge that starts at x, y. */
export const icicles = (x: number, y: number, width: number, long = 20) =>
  each(Math.floor(width / 15), i => {
    const d = `M${x + i * 15 + luck(i) * 5} ${y}h9l-4.5 ${long * (0.4 + luck(i + width))}Z`;
    return fill(d, '#dcf3ff') + line(d, '#7c9bdc', 1.2);
  });

export const drift = (x: number, y: number, w: number, h = w / 4) => {
  const crest = `Q${-w * 0.42} ${-h * 0.7} ${-w * 0.24} ${-h * 0.6}Q${-w * 0.05} ${-h * 1.4} ${w * 0.18} ${-h * 0.65}`;
  const d = `M${-w / 2} 0${crest}Q${w * 0.4} ${-h * 0.8} ${w / 2} 0Q0 ${h * 0.35} ${-w / 2} 0Z`;
  return at(x, y, snow(d, { by: [-5, -5] }));
};

/** What something `reach` wide to each side throws on the snow, to its right. */
export const shadow = (x: number, y: number, reach: number, depth = reach * 0.2) =>
  fill(oval(x + reach * 0.16, y, reach, depth), '#4a50c0', 0.22);

/** A snowfield from edge to edge: `heights` are those of its crest, from left to right. Draw the farthest first. */
export const field = (heights: number[], top = '#fffaf4', foot = '#ccdafa') => {
  const step = world.width / (heights.length - 1);
  const bends = each(heights.slice(1), (y, i) => {
    const x = world.left + (i + 0.5) * step;
    return `C${x} ${heights[i]} ${x} ${y} ${x + step / 2} ${y}`;
  });
  const crest = `M${world.left} ${heights[0]}${bends}`;
  const shaded = 150 / (world.bottom - Math.min(...heights));
  const body = fill(`${crest}V${world.bottom}H${world.left}Z`, down([0, top], [Math.min(1, shaded), foot]));
  return body + line(crest, white, 4);
};

/** A far mountain; `w` is half its width. */
export const peak = (x: number, y: number, w: number, h: number, colour = '#a4a4e4', summit = '#fff6ee') => {
  const shape = (shares: string, radius = 0) =>
    poly(
      shares.split(',').map((pair): Point => {
        const [across, up] = pair.trim().split(' ').map(Number);
        return [x + across * w, y - up * h];
      }),
      radius,
    );
  const outline = shape('-1 0, -.42 .62, -.28 .6, 0 1, .45 .5, .58 .52, 1 0', 6);
  const snowLine = shape('-1 1, 1 1, 1 .4, .4 .5, .25 .38, .05 .54, -.15 .36, -.31 .52, -.6 .3, -1 .4');
  const farSide = shape('0 1, .1 .65, -.04 .45, .25 0, 1 0, 1 1');
  return fill(outline, colour) + clip(outline, fill(snowLine, summit) + fill(farSide, '#5a56c0', 0.3));
};

export const rock = (x: number, y: number, size = 1) => {
  const snowy = fill(`M-40 -50H40V-24${sag([40, -24], [-40, -20], 4, 6)}Z`, white);
  const stone = form('M-32 0L-27 -24L-8 -38L18 -33L33 -10L30 0Z', '#8c88c8', snowy, { by: [-8, -3], w: 2 });
  return put(x, y, size, shadow(0, 0, 40) + stone);
};

/** Footprints in the snow. */
export const tracks = ([x, y]: Point, [toX, toY]: Point) => {
  const steps = Math.round(Math.hypot(toX - x, toY - y) / 13);
  return each(steps, i =>
    fill(oval(x + ((toX - x) * i) / steps, y + ((toY - y) * i) / steps + (i % 2) * 7, 4.6, 2.4), '#9cace8'),
  );
};

/** Water or ice within an outline, sunk into a bank of snow. */
export const water = (d: string, inside = '', paint = down('#8fe0ff', '#2f9ae8')) =>
  line(d, '#a9b9ee', 22) +
  at(0, -3, line(d, white, 19)) +
  fill(d, paint) +
  clip(d, crescent(d, 0, 9, '#2a6ec8', 0.6) + inside);
