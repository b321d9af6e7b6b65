import { createRequire } from 'node:module';
import { ownIds } from './picture.ts';

/** The colours of the town. */
export const town = {
  snow: '#f7fbff',
  snowShade: '#c9dded',
  ice: '#b3cde1',
  mist: '#dfeaf2',
  night: '#16223a',
  dusk: '#27406b',
  sky: '#5d86b5',
  dawn: '#cfe3f1',
  mountain: '#7fa2c6',
  steel: '#46506a',
  iron: '#2f374c',
  cloth: '#3a4257',
  lamp: '#ffe9a8',
  warm: '#ffbf5a',
  fire: '#f2762e',
  wood: '#b9784a',
  woodDark: '#8d5431',
  bark: '#5f3c27',
  plank: '#9c6b49',
  cream: '#fdf6e8',
  creamDark: '#f3e4c8',
  ink: '#6b4a35',
  red: '#ef6a57',
  redDark: '#cf4038',
  redDeep: '#8d2320',
  orange: '#ffd45e',
  orangeDark: '#f79a2c',
  orangeDeep: '#c66a17',
  blue: '#7cc7f5',
  blueDark: '#3b8fd1',
  blueDeep: '#2a6ea8',
  green: '#7fbf6a',
  greenDark: '#4d8f4b',
  gold: '#ffc83d',
  goldDark: '#d98e1f',
  skin: '#f1c3a5',
} as const;

const channels = (colour: string) => [1, 3, 5].map(i => Number.parseInt(colour.slice(i, i + 2), 16));
/** The colour `part` of the way from one `#rrggbb` to another. */
export const mix = (from: string, to: string, part: number) => {
  const end = channels(to);
  const mixed = channels(from).map((c, i) => Math.round(c + (end[i] - c) * part));
  return `#${mixed.map(c => c.toString(16).padStart(2, '0')).join('')}`;
};
export const darker = (colour: string, by = 0.2) => mix(colour, '#1b1626', by);
export const lighter = (colour: string, by = 0.3) => mix(colour, '#ffffff', by);

/** A gradient brings its definition along: whatever is painted with it is complete. */
export interface Gradient {
  defs: string;
  ref: string;
}
export type Paint = string | Gradient;
/** A colour, with its place from 0 to 1 and its opacity. Plain colours are spread evenly. */
export type Stop = string | [at: number, colour: string, opacity?: number];

/** An id that depends on the content only, so that equal pictures are equal texts. */
const defined = (make: (id: string) => string): Gradient => {
  const defs = ownIds(make('d'));
  return { defs, ref: `url(#${/\bid="([^"]+)"/.exec(defs)![1]})` };
};
const stopTags = (stops: Stop[]) =>
  stops
    .map((stop, i) => (typeof stop === 'string' ? ([i / (stops.length - 1), stop] as const) : stop))
    .map(([at, colour, opacity = 1]) => `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`)
    .join('');

/** From top to bottom. */
export const down = (...stops: Stop[]) =>
  defined(id => `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stopTags(stops)}</linearGradient>`);
/** From left to right. */
export const across = (...stops: Stop[]) =>
  defined(id => `<linearGradient id="${id}">${stopTags(stops)}</linearGradient>`);
/** From the middle outwards. */
export const round = (...stops: Stop[]) =>
  defined(id => `<radialGradient id="${id}">${stopTags(stops)}</radialGradient>`);

export interface Style {
  stroke?: Paint;
  /** Of the stroke; its ends and corners are round. */
  width?: number;
  opacity?: number;
  /** Degrees, about the shape's own middle for rects, ellipses and circles, else about 0, 0. */
  rotate?: number;
}

const shape = (tag: string, fill: Paint, { stroke, width = 4, opacity, rotate }: Style, pivot = '') => {
  const paints = [fill, stroke].map(paint => (typeof paint === 'object' ? paint : { defs: '', ref: paint }));
  const line = stroke
    ? ` stroke="${paints[1].ref}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`
    : '';
  const turn = rotate ? ` transform="rotate(${rotate} ${pivot})"` : '';
  // only what has both paints is drawn apart for it: that is slow, and the renderer falls over some that lie outside
  const faded = !stroke ? 'fill-opacity' : fill === 'none' ? 'stroke-opacity' : 'opacity';
  const faint = opacity === undefined ? '' : ` ${faded}="${opacity}"`;
  return `${paints[0].defs}${paints[1].defs}<${tag} fill="${paints[0].ref}"${line}${faint}${turn}/>`;
};

/** `x`, `y` is the upper left corner, `r` the radius of the corners. */
export const rect = (x: number, y: number, w: number, h: number, r: number, fill: Paint, style: Style = {}) =>
  shape(`rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}"`, fill, style, `${x + w / 2} ${y + h / 2}`);
export const ellipse = (x: number, y: number, rx: number, ry: number, fill: Paint, style: Style = {}) =>
  shape(`ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"`, fill, style, `${x} ${y}`);
export const circle = (x: number, y: number, r: number, fill: Paint, style: Style = {}) =>
  ellipse(x, y, r, r, fill, style);
export const path = (d: string, fill: Paint, style: Style = {}) => shape(`path d="${d}"`, fill, style);
/** A line with round ends along a path. */
export const line = (d: string, stroke: Paint, width: number, style: Style = {}) =>
  path(d, 'none', { ...style, stroke, width });

export interface Place {
  x?: number;
  y?: number;
  rotate?: number;
  /** One number, or one for each axis: [-1, 1] mirrors. */
  scale?: number | [number, number];
  opacity?: number;
}
export const group = (body: string | string[], { x = 0, y = 0, rotate = 0, scale = 1, opacity }: Place = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${rotate}) scale(${[scale].flat().join(' ')})"${opacity === undefined ? '' : ` opacity="${opacity}"`}>${[body].flat().join('')}</g>`;

/** What lies within the given shapes. */
export const clip = (shapes: string, body: string | string[]) => {
  const { defs, ref } = defined(id => `<clipPath id="${id}">${shapes}</clipPath>`);
  return `${defs}<g clip-path="${ref}">${[body].flat().join('')}</g>`;
};

/** A rim of one colour all around a drawing, as on a sticker. */
export const rimmed = (body: string | string[], colour: string, width = 3) => {
  const { defs, ref } = defined(
    id =>
      `<filter id="${id}" x="-.2" y="-.2" width="1.4" height="1.4" color-interpolation-filters="sRGB"><feGaussianBlur in="SourceAlpha" stdDeviation="${width * 0.62}"/><feComponentTransfer result="rim"><feFuncA type="linear" slope="14" intercept="-.8"/></feComponentTransfer><feFlood flood-color="${colour}"/><feComposite in2="rim" operator="in"/><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>`,
  );
  return `${defs}<g filter="${ref}">${[body].flat().join('')}</g>`;
};

/** The one soft shadow under everything that stands; `y` is the ground. Indoors it is warm. */
export const shadow = (x: number, y: number, width: number, colour = '#5b7da0') =>
  ellipse(x, y, width / 2, width * 0.09, round([0, colour, 0.42], [0.7, colour, 0.36], [1, colour, 0]));

/** A glow of light about a window, a lamp or a fire. */
export const glow = (x: number, y: number, r: number, colour: string = town.warm, strength = 0.6) =>
  circle(x, y, r, round([0, colour, strength], [1, colour, 0]));

const set = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json') as {
  icons: Record<string, { body: string }>;
};
/** A thing of the emoji set with its middle at x, y. `colours` swaps colours of the drawing, `#RRGGBB` as written there. */
export const emoji = (
  name: string,
  x: number,
  y: number,
  size: number,
  colours: Record<string, string> = {},
  place: Place = {},
) => {
  const icon = set.icons[name];
  if (!icon) throw new Error(`No emoji is called "${name}"`);
  const body = icon.body.replace(/#[0-9a-f]{6}\b/gi, colour => colours[colour.toUpperCase()] ?? colour);
  return group(group(ownIds(body), { x: -size / 2, y: -size / 2, scale: size / 32 }), { ...place, x, y });
};
