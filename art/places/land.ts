/*
 * Paints the land, sky and plants of a place and wraps drawings into pictures. Most functions
 * return a string of markup to be joined with others, where later pieces cover earlier ones.
 * `scene`, `nightfall` and `standing` turn such strings into a `Picture`, and `doorways` runs
 * `standing` twice for each door. What looks random comes from `chance`, which depends on its seed
 * alone, so no state passes between calls.
 */
import {
  across,
  circle,
  clip,
  darker,
  down,
  ellipse,
  glow,
  group,
  lighter,
  line,
  mix,
  type Paint,
  path,
  rect,
  round,
  type Stop,
  shadow,
} from '../kit.ts';
import { type Picture, picture } from '../picture.ts';

/** The size of a picture that fills every phone's screen; the design's 750 × 1334 is its middle. */
export const wide = { width: 1000, height: 1834 };
/**
 * The body uses the coordinates of `wide`; whatever reaches beyond the frame is clipped.
 */
export const scene = (body: string[]): Picture =>
  picture(wide.width, wide.height, clip(rect(0, 0, wide.width, wide.height, 0, '#fff'), body));

/** Lies over a whole place at night, drawn at a quarter of its size: dark, but for the light around lamps and windows. */
export const nightfall = (lights: [x: number, y: number, r: number][], dark: Paint, warmth = 0.42): Picture => {
  // Gives 250 by 459, the height rounded up from 458.5 so that the last rows stay covered.
  // Positions and radii of the lights are full size and are divided by 4 below.
  const [width, height] = [wide.width / 4, Math.ceil(wide.height / 4)];
  const cover = (fill: Paint) => rect(0, 0, width, height, 0, fill);
  // Black in a mask hides what is masked, here the darkness. At 0.8 a fifth of the dark remains in
  // the middle of a light, half of it midway, and all of it at the rim.
  const holes = lights.map(([x, y, r]) =>
    circle(x / 4, y / 4, r / 4, round([0, '#000', 0.8], [0.5, '#000', 0.5], [1, '#000', 0])),
  );
  return picture(
    width,
    height,
    `<mask id="lit">${cover('#fff')}${holes.join('')}</mask><g mask="url(#lit)">${cover(dark)}</g>` +
      lights.map(([x, y, r]) => glow(x / 4, y / 4, r / 3.4, '#ffb45a', warmth)).join(''),
  );
};

/**
 * What stands on the ground: drawn around its foot at 0, 0. All states of a thing share the box, and light that reaches
 * its edges fades there.
 */
export const standing = (width: number, height: number, body: string | string[], below = 40): Picture => {
  // The fade is 26 wide but takes at most a fifth of the box at each end: 0.104 for a width of
  // 250, and 0.2 instead of 0.26 for a width of 100.
  const [side, end] = [Math.min(26 / width, 0.2), Math.min(26 / height, 0.2)];
  const edge = (fill: Paint) => rect(0, 0, width, height, 0, fill);
  const fade = (part: number): Stop[] => [
    [0, '#000'],
    [part, '#000', 0],
    [1 - part, '#000', 0],
    [1, '#000'],
  ];
  // Two black frames, one across and one down, lie over white, so the drawing fades at all four
  // edges. The size is part of the mask's id, which keeps boxes of different sizes apart. The foot
  // stands `below` above the lower edge, leaving room for shadows and light in front of it.
  return picture(
    width,
    height,
    `<mask id="edge${width}x${height}" maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}">${edge('#fff')}${edge(across(...fade(side)))}${edge(down(...fade(end)))}</mask>` +
      `<g mask="url(#edge${width}x${height})">${group(body, { x: width / 2, y: height - below })}</g>`,
  );
};

/** Places that one enters, each open and, with "Dark" after its name, shut. */
export const doorways = (doors: Record<string, (dark: boolean) => string>, heights: Record<string, number> = {}) => {
  // Open and shut get the same box, so one can replace the other in place. Without a height of its
  // own, a door gets 214, with its foot at 174.
  const draw = (name: string, dark: boolean) => standing(250, heights[name] ?? 214, doors[name]!(dark));
  return Object.fromEntries(
    Object.keys(doors).flatMap(name => [
      [name, draw(name, false)],
      [`${name}Dark`, draw(name, true)],
    ]),
  );
};

/** The same at every build, between 0 and 1. */
export const chance = (seed: number) => Math.abs(Math.sin(seed * 127.1) * 43758.5453) % 1;
/**
 * The 91.7 gives `b` other seeds than `a`. Whole seeds closer together than `count` repeat points:
 * with seed 1, point 0 is what point 1 was with seed 0.
 */
export const scatter = (count: number, draw: (a: number, b: number, i: number) => string, seed = 0) =>
  Array.from({ length: count }, (_, i) => draw(chance(i + 1 + seed), chance(i + 91.7 + seed), i)).join('');

/**
 * A paint and not a plain colour; the snow on ledges, drifts and roofs shares it, so a change here
 * shows on all of them.
 */
export const snowWhite = down('#ffffff', '#cfdcf2');
export const outdoorShade = '#3b5a8f';

/**
 * From the top of the sky to the horizon. `as const` keeps the names exact, so a new entry can at
 * once be passed to `sky` as an hour.
 */
export const skies = {
  day: ['#5f97d3', '#8dbbe4', '#c2dcf0', '#f3ead8'],
  dusk: ['#2f4c86', '#5d80bd', '#b7b4d4', '#f7cda6'],
  night: ['#0f1832', '#1d3160', '#3d5a94', '#7d86b4'],
  neon: ['#1a1440', '#3a2a74', '#7f4c9c', '#f08fb0'],
} as const;
export const sky = (hour: keyof typeof skies, height: number) =>
  rect(0, 0, wide.width, height, 0, down(...skies[hour]));
/**
 * Stars fade towards the horizon, from an opacity of 0.95 at the top to 0.35 at `height`, and take
 * four sizes in turn, with radii from 1.2 to 3.3.
 */
export const stars = (count: number, height: number) =>
  scatter(count, (a, b, i) =>
    circle(a * wide.width, b * height, 1.2 + (i % 4) * 0.7, '#fff', { opacity: 0.95 - b * 0.6 }),
  );
export const moon = (x: number, y: number, r: number) =>
  glow(x, y, r * 3, '#dfeaff', 0.4) +
  circle(x, y, r, '#f6f3e4') +
  circle(x - r * 0.3, y - r * 0.26, r * 0.19, '#e4e0cf') +
  circle(x + r * 0.33, y + r * 0.22, r * 0.26, '#e4e0cf');
/**
 * `y` is the flat underside. The four steps add up to `w` across and 0 down, so closing the
 * outline draws a level line.
 */
export const cloud = (x: number, y: number, w: number, colour = '#ffffff', opacity = 0.7) =>
  path(
    `M${x - w / 2} ${y} q${w * 0.02} ${-w * 0.14} ${w * 0.2} ${-w * 0.12} q${w * 0.1} ${-w * 0.18} ${w * 0.3} ${-w * 0.08} q${w * 0.18} ${-w * 0.08} ${w * 0.24} ${w * 0.08} q${w * 0.22} 0 ${w * 0.26} ${w * 0.12}Z`,
    colour,
    { opacity },
  );

/** A peak with its lit side to the left. */
export const peak = (x: number, y: number, w: number, h: number, colour: string) => {
  const top = y - h;
  const cap = h * 0.42;
  // Half the width of the mountain at the depth of the snow line, where `w` is half the width of
  // its foot. For w 100 and h 200 the snow reaches 84 down and 42 to each side.
  const edge = (w * cap) / h;
  // The first and last values must stay 1, so that the snow ends exactly on the slopes.
  const hem = [1, 0.66, 0.96, 0.7, 1.08, 0.74, 1];
  const zigzag = hem.map((low, i) => `L${x - edge + (2 * edge * i) / (hem.length - 1)} ${top + cap * low}`).join(' ');
  const body = `M${x - w} ${y} L${x} ${top} L${x + w} ${y}Z`;
  const shade = path(
    `M${x} ${top} L${x + w * 0.05} ${top + h * 0.3} L${x - w * 0.05} ${top + h * 0.55} L${x + w * 0.1} ${y} H${x + w} Z`,
    '#2c437c',
    { opacity: 0.2 },
  );
  return clip(path(body, '#fff'), [
    path(body, down(lighter(colour, 0.12), lighter(colour, 0.3))),
    path(`M${x} ${top} ${zigzag}Z`, '#fdf3ee'),
    shade,
  ]);
};

export const pine = (x: number, y: number, h: number, colour = '#2f6478') => {
  const tier = (i: number) => {
    // Each tier is narrower and higher than the last: they span 0.12 to 0.5, 0.36 to 0.75 and 0.6
    // to 1 of the height. Painted from the lowest up, each covers the tip of the one below.
    const [half, low, top] = [h * (0.3 - i * 0.07), y - h * (0.12 + i * 0.24), y - h * (0.5 + i * 0.25)];
    const snow = mix('#f4f8ff', colour, 0.12);
    const hem = low - (low - top) * 0.42;
    return (
      path(`M${x - half} ${low} Q${x} ${low + h * 0.07} ${x + half} ${low} L${x} ${top}Z`, colour, {
        stroke: colour,
        width: h * 0.03,
      }) +
      path(
        `M${x - half * 0.62} ${hem} L${x} ${top - 2} L${x + half * 0.62} ${hem} Q${x + half * 0.3} ${low - (low - top) * 0.24} ${x + half * 0.12} ${low - (low - top) * 0.46} Q${x - half * 0.2} ${low - (low - top) * 0.2} ${x - half * 0.62} ${hem}Z`,
        snow,
      )
    );
  };
  return (
    shadow(x, y, h * 0.6, outdoorShade) +
    rect(x - h * 0.03, y - h * 0.16, h * 0.06, h * 0.17, 2, '#4a3a3c') +
    [0, 1, 2].map(tier).join('')
  );
};
/** A leafless tree with snow on its boughs. */
export const bare = (x: number, y: number, h: number, colour = '#6a5364') => {
  // Where a bough leaves the trunk, how far it reaches to the side (negative is left) and where it
  // ends, as parts of the height.
  const boughs = [
    [0.4, -0.28, 0.62],
    [0.48, 0.3, 0.72],
    [0.62, -0.2, 0.86],
    [0.68, 0.2, 0.94],
  ];
  // Drawn twice: first the wood, then a thinner white line raised by `rise`, so that snow lies
  // along the upper side. At a height of 100 the wood is 3 wide, the snow 1.6 and 2 higher.
  const bough = (rise: number, colour: string, width: number) =>
    boughs
      .map(([from, side, to]) =>
        line(
          `M${x} ${y - h * from - rise} Q${x + h * side * 0.5} ${y - h * (from + 0.06) - rise} ${x + h * side} ${y - h * to - rise}`,
          colour,
          width,
        ),
      )
      .join('');
  return (
    shadow(x, y, h * 0.4, outdoorShade) +
    path(`M${x - h * 0.05} ${y} L${x - h * 0.012} ${y - h} h${h * 0.024} L${x + h * 0.05} ${y}Z`, colour) +
    bough(0, colour, h * 0.03) +
    bough(h * 0.02, '#ffffff', h * 0.016)
  );
};

/** Ground below a line: `d` runs along its upper edge from left to right. */
export const ground = (d: string, top: string, low: string, bottom = wide.height) =>
  path(`${d} V${bottom} H0Z`, down([0, top], [0.5, mix(top, low, 0.6)], [1, low]));

/** Snow that lies on an upper edge and hangs over it a little. */
export const ledge = (x: number, y: number, w: number, h = w * 0.08) => {
  const [l, r] = [x - w / 2, x + w / 2];
  const hem = [0.9, 0.2, 1.2, 0.3, 0.8, 0.1];
  const step = w / hem.length;
  // From right to left, because the outline has just crossed the top to the right end. The deepest
  // drip pulls its curve about 0.84 of `h` below `y`.
  const drips = hem.map((drop, i) => `Q${r - step * (i + 0.5)} ${y + h * drop * 1.4} ${r - step * (i + 1)} ${y}`);
  return path(
    `M${l} ${y} Q${l} ${y - h} ${l + h} ${y - h} H${r - h} Q${r} ${y - h} ${r} ${y} ${drips.join(' ')}Z`,
    snowWhite,
  );
};
/** A heap of snow at the foot of something. */
export const drift = (x: number, y: number, w: number, h = w * 0.26) =>
  path(
    `M${x - w / 2} ${y} Q${x - w * 0.36} ${y - h * 0.9} ${x - w * 0.16} ${y - h * 0.8} Q${x + w * 0.02} ${y - h * 1.25} ${x + w * 0.2} ${y - h * 0.7} Q${x + w * 0.4} ${y - h * 0.7} ${x + w / 2} ${y} Q${x} ${y + h * 0.24} ${x - w / 2} ${y}Z`,
    snowWhite,
  );
export const rock = (x: number, y: number, w: number, colour = '#7688a8') =>
  path(
    `M${x - w / 2} ${y} L${x - w * 0.36} ${y - w * 0.4} L${x + w * 0.04} ${y - w * 0.56} L${x + w * 0.4} ${y - w * 0.32} L${x + w / 2} ${y}Z`,
    down(lighter(colour, 0.15), darker(colour, 0.12)),
    { stroke: colour, width: 3 },
  ) + ledge(x + w * 0.02, y - w * 0.44, w * 0.6, w * 0.1);
/**
 * `w` and `h` are the full size of the water; the pale bank and blue rim reach beyond it. They are
 * painted first, so the water leaves only their edges to see.
 */
export const pool = (x: number, y: number, w: number, h: number, frozen = false) =>
  ellipse(x, y - 2, w / 2 + 9, h / 2 + 7, '#ffffff') +
  ellipse(x, y + 2, w / 2 + 4, h / 2 + 2, '#a9c3e2') +
  ellipse(x, y + 3, w / 2, h / 2, frozen ? down('#cfe4f4', '#b3d0ea') : down('#2d6ea6', '#5cb0dc')) +
  (frozen
    ? line(
        `M${x - w * 0.3} ${y} l${w * 0.16} ${h * 0.14} l${w * 0.1} ${-h * 0.3} l${w * 0.2} ${h * 0.16}`,
        '#ffffff',
        2.5,
      )
    : line(`M${x - w * 0.3} ${y + h * 0.06} h${w * 0.2} M${x + w * 0.02} ${y + h * 0.24} h${w * 0.18}`, '#d5eefb', 3, {
        opacity: 0.7,
      }));
/**
 * About a quarter as high as it is wide, so that it lies flat on the ground, and faded to nothing
 * at the rim.
 */
export const lightOnSnow = (x: number, y: number, w: number, strength = 0.75, colour = '#ffd58a') =>
  ellipse(x, y, w / 2, w * 0.13, round([0, colour, strength], [1, colour, 0]));
/**
 * Steps alternate 7 to the left and 7 to the right of the given points, starting on the left. The
 * shift is only sideways, which suits a trail that runs up or down the picture.
 */
export const footprints = (d: [x: number, y: number][], colour = '#7f9bcb') =>
  d.map(([x, y], i) => ellipse(x + (i % 2 ? 7 : -7), y, 5, 3.2, colour, { opacity: 0.5 })).join('');
