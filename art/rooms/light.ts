import { at, box, each, fill, oval, rimmed, round } from '../brush.ts';
import { cropped } from '../figure.ts';
import { type Picture, picture } from '../picture.ts';
import { stage } from './sizes.ts';

/** What the room is multiplied by: where it is dark, around a pool of light, and in the pool. */
const presets = {
  cold: { dark: '#6f8ad8', near: '#98b8ff', lit: '#e2ecff' },
  warm: { dark: '#b87870', near: '#ffc078', lit: '#fff0d0' },
  fireside: { dark: '#b49cb0', near: '#ffb880', lit: '#fff2d4' },
  violet: { dark: '#8e70cc', near: '#c4a4f0', lit: '#fdf2ff' },
  peach: { dark: '#f0c0b4', near: '#ffe0c8', lit: '#fffcf4' },
  damp: { dark: '#88aaa8', near: '#bcd6c8', lit: '#fafff0' },
  rosy: { dark: '#e8a4c4', near: '#ffd8d8', lit: '#fffaf4' },
  night: { dark: '#5860b0', near: '#9c9cdc', lit: '#fffaf8' },
};

/** An oval of light: its middle, half its width and height, and its strength. Leave one on each face and thing to touch. */
export type Pool = [x: number, y: number, a: number, b: number, strength?: number];

/** For `<Light>` of the skin, which multiplies it over room and people. It has no edges, so very few pixels do. */
export const lightMap = (preset: keyof typeof presets, pools: Pool[]): Picture => {
  const { dark, near, lit } = presets[preset];
  const { width, height } = stage;
  const layer = (colour: string, size: number) => {
    const falloff = round([0.48, colour, 1], [0.66, colour, 0.72], [0.85, colour, 0.22], [1, colour, 0]);
    return each(pools, ([x, y, a, b, strength]) => fill(oval(x, y, a * size, b * size), falloff, strength));
  };
  const light = at(width / 2, height / 2, layer(near, 1.9) + layer(lit, 1));
  return { ...picture(width, height, fill(box(0, 0, width, height), dark) + light), detail: 1 / 9 };
};

/** A drawing all of one colour. */
export const silhouette = (thing: string, colour: string) => thing.replace(/"#[0-9a-f]+"/g, `"${colour}"`);

export const shine = '#fff078';
/** Lies under a thing to touch and shows around its outline. All of one colour, it costs next to no bytes. */
export const halo = (thing: string) => {
  const {
    x,
    y,
    picture: { width, height },
  } = cropped(thing);
  // cropping doesn't see the rim
  const margin = fill(box(x - width / 2 - 12, -y - height / 2 - 12, width + 24, height + 24), shine, 0);
  return margin + rimmed(silhouette(thing, shine), shine, 8);
};
