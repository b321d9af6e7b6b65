import { ownIds } from './picture.ts';

// Colour. Shade and outline come from the colour itself and lean to plum: never grey, never black.

const channels = (colour: string) => [1, 3, 5].map(i => Number.parseInt(colour.slice(i, i + 2), 16));
const hex = (values: number[]) => `#${values.map(n => Math.round(n).toString(16).padStart(2, '0')).join('')}`;
/** The colour `part` of the way from one `#rrggbb` to another. */
export const mix = (from: string, to: string, part: number) =>
  hex(channels(from).map((c, i) => c + (channels(to)[i] - c) * part));
/** A colour as it looks in a light. */
export const times = (colour: string, light: string) =>
  hex(channels(colour).map((c, i) => (c * channels(light)[i]) / 255));
export const shade = (colour: string) => times(colour, '#cdb4c4');
export const edge = (colour: string) => mix(times(colour, '#96707c'), '#2a1622', 0.3);
export const dark = (colour: string, by = 0.3) => mix(colour, '#351552', by);
export const pale = (colour: string, by = 0.3) => mix(colour, '#fff6dc', by);

/** A gradient brings its definition along: whatever is painted with it is complete. */
interface Gradient {
  defs: string;
  ref: string;
}
export type Paint = string | Gradient;
/** A colour, with its place from 0 to 1 and its opacity. Plain colours are spread evenly. */
export type Stop = string | [at: number, colour: string, opacity?: number];

/** Its id depends on the content only, so that equal pictures are equal texts. */
const defined = (tag: string, settings: string, content: string): Gradient => {
  const defs = ownIds(`<${tag} id="d" ${settings}>${content}</${tag}>`);
  return { defs, ref: `url(#${/\bid="([^"]+)"/.exec(defs)![1]})` };
};
const stopTags = (stops: Stop[]) =>
  each(stops, (stop, i) => {
    const [at, colour, opacity = 1] = typeof stop === 'string' ? [i / (stops.length - 1), stop] : stop;
    return `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
  });
/** From top to bottom. */
export const down = (...stops: Stop[]) => defined('linearGradient', 'x2="0" y2="1"', stopTags(stops));
/** From left to right. */
export const across = (...stops: Stop[]) => defined('linearGradient', '', stopTags(stops));
/** From the middle outwards. */
export const round = (...stops: Stop[]) => defined('radialGradient', '', stopTags(stops));

// Repeating.

/** Draws each of a list, or so many times. */
export function each(count: number, draw: (i: number) => string): string;
export function each<T>(list: readonly T[], draw: (item: T, i: number) => string): string;
export function each(list: number | readonly any[], draw: (item: any, i: number) => string): string {
  return (typeof list === 'number' ? [...Array(list).keys()] : list).map(draw).join('');
}
/** The same "chance" between 0 and 1 on every run. */
export const luck = (seed: number) => {
  const value = Math.sin(seed * seed * 12.9898 + seed * 78.233 + 1) * 43758.5453;
  return value - Math.floor(value);
};

// Outlines are path texts, y down, so that one outline can be filled, clipped to and shaded. Two add up with +.

export type Point = readonly [x: number, y: number];
/** Points that are written down are x and y in turn, which the formatter sets side by side; computed ones are pairs. */
export type Points = readonly number[] | readonly Point[];
export const pairs = (points: Points): Point[] => {
  const numbers = points.flat();
  // an x without its y makes half a length, which is an error
  return [...Array(numbers.length / 2).keys()].map(i => [numbers[2 * i], numbers[2 * i + 1]]);
};

export const oval = (x: number, y: number, a: number, b = a) =>
  `M${x - a} ${y}a${a} ${b} 0 1 1 ${2 * a} 0a${a} ${b} 0 1 1 ${-2 * a} 0Z`;
/** `x`, `y` is the upper left corner, `radius` that of the corners. */
export const box = (x: number, y: number, w: number, h: number, radius = 0) => {
  const r = Math.min(radius, w / 2, h / 2);
  const corner = (dx: number, dy: number) => (r ? `a${r} ${r} 0 0 1 ${dx * r} ${dy * r}` : '');
  const [a, b] = [w - 2 * r, h - 2 * r];
  return `M${x + r} ${y}h${a}${corner(1, 1)}v${b}${corner(-1, 1)}h${-a}${corner(-1, -1)}v${-b}${corner(1, -1)}Z`;
};
/** Its corners are rounded by `radius`. */
export const poly = (outline: Points, radius = 0) => {
  const points = pairs(outline);
  const corners = each(points, ([x, y], i) => {
    const towards = ([toX, toY]: Point) => {
      const part = Math.min(0.5, radius / Math.hypot(toX - x, toY - y));
      return `${x + (toX - x) * part} ${y + (toY - y) * part}`;
    };
    const corner = radius && `${towards(points.at(i - 1)!)}Q${x} ${y} ${towards(points[(i + 1) % points.length])}`;
    return `${i ? 'L' : 'M'}${corner || `${x} ${y}`}`;
  });
  return `${corners}Z`;
};
export const star = (x: number, y: number, tips: number, outer: number, inner: number, radius = 0) =>
  poly(
    Array.from({ length: 2 * tips }, (_, i): Point => {
      const [angle, reach] = [(i * Math.PI) / tips, i % 2 ? inner : outer];
      return [x + Math.sin(angle) * reach, y - Math.cos(angle) * reach];
    }),
    radius,
  );
/** An oval with a scalloped rim: fur, steam, foliage. */
export const fluff = (x: number, y: number, a: number, b: number, lobes = 12) => {
  const on = (i: number, reach = 1) => {
    const angle = (i * 2 * Math.PI) / lobes;
    return `${x + a * reach * Math.cos(angle)} ${y + b * reach * Math.sin(angle)}`;
  };
  const bulge = 1 + 2.6 / lobes;
  return `M${on(0)}${each(lobes, i => `C${on(i + 0.15, bulge)} ${on(i + 0.85, bulge)} ${on(i + 1)}`)}Z`;
};
/** The same outline in another place. */
export const moved = (d: string, dx: number, dy: number) =>
  d.replace(/([MLCQTSHVA])([^a-df-zA-Z]*)/g, (_, command: string, list: string) => {
    const steps = { H: [dx], V: [dy], A: [0, 0, 0, 0, 0, dx, dy] }[command] ?? [dx, dy];
    const numbers = list.match(/-?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?/g) ?? [];
    return command + numbers.map((value, i) => +(+value + steps[i % steps.length]).toFixed(2)).join(' ');
  });

// Drawings are SVG markup; they add up with +, or stand in a list.

export type Body = string | readonly string[];
const joined = (body: Body) => (typeof body === 'string' ? body : body.join(''));
const painted = (paint: Paint, tag: (ref: string) => string) =>
  typeof paint === 'string' ? tag(paint) : paint.defs + tag(paint.ref);

export const fill = (d: string, paint: Paint, opacity = 1) =>
  painted(paint, ref => `<path d="${d}" fill="${ref}" fill-opacity="${opacity}"/>`);
/** Its ends and corners are round. `dash` is "drawn gap". */
export const line = (d: string, paint: Paint, width = 2.4, opacity = 1, dash = '') =>
  painted(
    paint,
    ref =>
      `<path d="${d}" fill="none" stroke="${ref}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"${dash && ` stroke-dasharray="${dash}"`}/>`,
  );
export const dot = (x: number, y: number, r: number, paint: Paint, opacity = 1) => fill(oval(x, y, r), paint, opacity);

/** Sets a drawing down, turned by degrees and scaled; a negative `scale` mirrors it. */
export const at = (x: number, y: number, body: Body, turn = 0, scale = 1, scaleY = Math.abs(scale)) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale} ${scaleY})">${joined(body)}</g>`;
export const fade = (opacity: number, body: Body) => `<g opacity="${opacity}">${joined(body)}</g>`;
export const blend = (mode: 'multiply' | 'screen' | 'overlay', body: Body) =>
  `<g style="mix-blend-mode:${mode}">${joined(body)}</g>`;
/** What lies within the outlines. A clipped group far outside its picture brings the renderer down. */
export const clip = (outlines: string | string[], body: Body) => {
  const paths = each([outlines].flat(), d => `<path d="${d}"/>`);
  return painted(defined('clipPath', '', paths), ref => `<g clip-path="${ref}">${joined(body)}</g>`);
};

const filter = (steps: string, body: Body) =>
  painted(
    defined('filter', 'x="-.3" y="-.3" width="1.6" height="1.6" color-interpolation-filters="sRGB"', steps),
    ref => `<g filter="${ref}">${joined(body)}</g>`,
  );
export const blur = (by: number, body: Body) => filter(`<feGaussianBlur stdDeviation="${by}"/>`, body);
/** A rim of one colour that follows a drawing's outline: the highlight of a thing to touch. */
export const rimmed = (body: Body, colour = '#ffffff', width = 5) =>
  filter(
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${width * 0.62}"/><feComponentTransfer result="rim"><feFuncA type="linear" slope="14" intercept="-.8"/></feComponentTransfer><feFlood flood-color="${colour}"/><feComposite in2="rim" operator="in"/><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge>`,
    body,
  );
/** Only the outline of all that is drawn, within its edge: what is yet to come on a plan. */
export const contour = (body: Body, colour = '#ffffff', width = 2.5) =>
  filter(
    `<feMorphology in="SourceAlpha" operator="erode" radius="${width}" result="inner"/><feFlood flood-color="${colour}"/><feComposite in2="SourceAlpha" operator="in"/><feComposite in2="inner" operator="out"/>`,
    body,
  );

// The one brush.

/** What an outline's shifted copy leaves uncovered; clip it to the outline. */
export const crescent = (d: string, dx: number, dy: number, colour: string, opacity = 1) =>
  `<path d="${d}${moved(d, dx, dy)}" fill-rule="evenodd" fill="${colour}" fill-opacity="${opacity}"/>`;

interface Solid {
  /** Toward the light, as far as the shade is wide. */
  by?: Point;
  /** The strength of the pale rim. */
  lip?: number;
  /** The width of the outline; 0 for the far distance. */
  w?: number;
  /** The colour that shade and outline lean to, where it isn't plum: blue on snow. */
  lean?: string;
}
/** Anything solid: its colour, what is painted `inside`, a crescent of shade, a pale rim, an outline. */
export const form = (
  d: string,
  colour: string,
  inside: Body = '',
  { by = [7, -6], lip = 0.3, w = 2.4, lean }: Solid = {},
) =>
  fill(d, colour) +
  clip(d, [
    joined(inside),
    crescent(d, by[0], by[1], lean ?? mix(edge(colour), '#7a2848', 0.3), 0.25),
    crescent(d, -by[0] * 0.4, -by[1] * 0.7, pale(colour, 0.7), lip),
  ]) +
  (w ? line(d, lean ?? edge(colour), w) : '');
/** A solid of a hand's size. */
export const part = (d: string, colour: string, inside: Body = '') => form(d, colour, inside, { by: [3, -2.6], w: 2 });
/** For what is too small to be shaded. */
export const flat = (d: string, colour: string, width = 2) => fill(d, colour) + line(d, edge(colour), width);
/** A round stick along a line. */
export const rod = (d: string, colour: string, width: number) =>
  line(d, edge(colour), width + 4.4) +
  line(d, colour, width) +
  at(width * 0.14, -width * 0.14, line(d, pale(colour), width * 0.3, 0.7));
/** Snow is shaded blue. */
export const snow = (d: string, solid: Solid = {}) => form(d, '#f7fbff', '', { lean: '#6679d6', w: 0, ...solid });
/** Snow lying on an edge that starts at x, y. */
export const cap = (x: number, y: number, w: number, h = 22) => {
  const shares =
    'M0 .2Q.02 -.6 .22 -.45Q.4 -.9 .62 -.45Q.96 -.6 1 .15Q.95 .55 .8 .35Q.68 .95 .55 .4Q.42 .25 .3 .55Q.04 .8 0 .2Z';
  const d = shares.replace(/([-\d.]+) ([-\d.]+)/g, (_, a, b) => `${x + a * w} ${y + b * h}`);
  return snow(d, { by: [3, -4] });
};

/** A soft pool of colour: a blush, a glow about a flame. */
export const spot = (x: number, y: number, a: number, b: number, colour: string, strength = 1) =>
  fill(
    oval(x, y, a, b),
    round([0, colour, strength], [0.35, colour, strength * 0.8], [0.7, colour, strength * 0.28], [1, colour, 0]),
  );
/** The shadow where something touches the ground; `a` is half its width. */
export const contact = (x: number, y: number, a: number, colour = '#2a1430', strength = 0.5) =>
  spot(x, y, a * 1.25, a * 0.28, colour, strength * 0.7) + fill(oval(x, y, a * 0.8, a * 0.13), colour, strength * 0.5);
/** A piece of cloth, sewn on. */
export const patch = (x: number, y: number, w: number, h: number, colour: string, turn = 0) => {
  const seam = line(box(3.5 - w / 2, 3.5 - h / 2, w - 7, h - 7, 1), pale(colour, 0.75), 1.6, 1, '3 4.5');
  return at(x, y, flat(box(-w / 2, -h / 2, w, h, 3), colour, 1.6) + seam, turn);
};
export const sparkle = (x: number, y: number, r: number, colour = '#fffbe0') =>
  at(x, y, fill('M0 -10Q1.4 -1.4 10 0Q1.4 1.4 0 10Q-1.4 1.4 -10 0Q-1.4 -1.4 0 -10Z', colour), 0, r / 10);
