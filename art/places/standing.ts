import { Resvg } from '@resvg/resvg-js';
import { at } from '../brush.ts';
import { type Pictures, picture } from '../picture.ts';
import { lightsOf, shut } from './light.ts';
import { drift } from './terrain.ts';

/** No standing picture is larger than this to each side of its foot, and upwards. */
const reach = 510;
/** How far its lower edge lies under the foot. */
const below = 40;

/** How far a drawing's pixels reach from its foot. Its outlines won't tell: what is clipped reaches much further. */
const measure = (drawing: string) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * reach}" height="${reach + below}">${at(reach, reach, drawing)}</svg>`;
  const { pixels, width } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
  let [half, height] = [0, 0];
  for (let i = 0; i < pixels.length / 4; i++)
    if (pixels[4 * i + 3]) {
      half = Math.max(half, Math.abs((i % width) - reach) + 2);
      height = Math.max(height, reach - Math.floor(i / width) + 1);
    }
  return { half, height };
};

type Drawings = Record<string, string>;
/** All looks of a thing, by what their names end in, share one box. Its foot lies in the middle. */
const standing = (drawings: Drawings, looksOf: (drawing: string) => Drawings): Pictures =>
  Object.fromEntries(
    Object.entries(drawings).flatMap(([name, drawing]) => {
      const looks = { '': drawing, ...looksOf(drawing) };
      const { half, height } = measure(Object.values(looks).join(''));
      return Object.entries(looks).map(([ending, look]) => [
        name + ending,
        picture(2 * half, height + below, at(half, height, look)),
      ]);
    }),
  );

/** Things drawn around their foot at 0, 0, each with what shines of it at night: "lamp" and "lampLights". */
export const withLights = (drawings: Drawings) => standing(drawings, drawing => ({ Lights: lightsOf(drawing) }));

/** Places that one enters are also shut and snowed in: "store", "storeLights" and "storeDark". */
export const doorways = (drawings: Drawings) =>
  standing(drawings, drawing => ({
    Lights: lightsOf(drawing),
    Dark: shut(drawing) + drift(-42, 6, 100, 30) + drift(46, 8, 96, 24),
  }));
