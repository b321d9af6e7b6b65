/*
 * Draws houses, halls, towers and street furniture as strings of markup, sized by a width or
 * height and mostly placed by the foot, with y growing downwards. Each function joins its pieces
 * from back to front, so their order decides what hides what. Light is part of the drawing: `dark`
 * leaves out the glow and the light on the snow and swaps lit paints for dull ones. `house` builds
 * on `pane` and on `boards`, which is declared below it, so it may be called only once this module
 * has loaded. Nothing is kept between calls: the same arguments give the same string.
 */
import { across, circle, clip, darker, down, glow, lighter, line, path, rect, shadow, town } from '../kit.ts';
import { ledge, lightOnSnow, outdoorShade, snowWhite } from './land.ts';

/** Windows glow where somebody lives. */
export const pane = (x: number, y: number, w: number, h: number, wall: string, lit = true) =>
  rect(x - 3, y - 3, w + 6, h + 6, 5, darker(wall, 0.35)) +
  rect(x, y, w, h, 3, lit ? down('#fff2bd', '#ffbf55') : down('#4a5d86', '#6d83ab')) +
  line(`M${x + w / 2} ${y} v${h} M${x} ${y + h / 2} h${w}`, darker(wall, 0.3), 3) +
  rect(x - 5, y + h + 1, w + 10, 5, 2.5, '#f7fbff');

/** `dark`: nobody is there, or it is shut. */
export interface Open {
  dark?: boolean;
}

export interface House extends Open {
  wall: string;
  roof: string;
  /**
   * Height of the wall up to the eaves, without the roof. Left out, it is 0.56 of the width.
   */
  h?: number;
  /** Painted smoke, for houses in the distance. */
  smoke?: boolean;
  /** Seen from its long side. */
  long?: boolean;
  /** Patched with boards and tin. */
  poor?: boolean;
}
/** `w` is the width of its wall; the roof reaches about as high again as the wall. */
export const house = (x: number, y: number, w: number, look: House) => {
  const { wall, roof, h = w * 0.56, smoke, long, dark, poor } = look;
  const [l, r, top] = [x - w / 2, x + w / 2, y - h];
  // For a wall 100 wide and 56 high with its foot at y = 0, `top` is -56 and the ridge lies at
  // -102, or at -92 when seen from the long side.
  const ridge = top - w * (long ? 0.36 : 0.46);
  const eave = w * 0.1;
  // Details are measured in tenths of the wall's width, so they grow with `w` and not with `h`.
  const u = w / 10;
  // The chimney reaches 3 units below the ridge. It is painted before the roof, which covers its
  // foot.
  const chimney =
    rect(r - u * 2.6, ridge - u * 0.4, u * 1.2, u * 3.4, 2, '#7b5a55') +
    rect(r - u * 2.9, ridge - u * 0.9, u * 1.8, u * 0.9, u * 0.4, '#f7fbff');
  // Later puffs are higher, larger and fainter: the first has a radius of 0.6 units and an opacity
  // of 0.5, the last 1.44 and 0.26. They are painted from the last to the first, so that the small
  // dense one lies on top.
  const puff = (i: number) =>
    circle(r - u * 2 + i * u * 0.9 + (i % 2) * u * 0.5, ridge - u * (2 + i * 1.5), u * (0.6 + i * 0.28), '#e8e6f2', {
      opacity: 0.5 - i * 0.08,
    });
  const cover = long
    ? `M${l - eave} ${top + 4} L${l + u * 1.6} ${ridge} H${r - u * 1.6} L${r + eave} ${top + 4}Z`
    : `M${l - eave} ${top + 6} L${x} ${ridge} L${r + eave} ${top + 6}Z`;
  const hem = [1, 0.35, 1.1, 0.5, 0.95, 0.3];
  // The hem runs over the wall and both eaves, so six steps lead exactly from the right end to the
  // left one, where the outline closes. For a width of 100 a step is 20.
  const step = (w + 2 * eave) / hem.length;
  // Goes from right to left, because the outline of the snow arrives at the right eave. A curve
  // reaches only halfway to its control point, so a drop of 1 hangs about 0.7 units below `top`.
  const snowHem = hem
    .map(
      (drop, i) =>
        `Q${r + eave - step * (i + 0.5)} ${top + u * drop * 1.5} ${r + eave - step * (i + 1)} ${top - u * 0.1}`,
    )
    .join(' ');
  // Only the long roof uses `snowHem`. The other outline follows both slopes and leaves the middle
  // of the gable free for the attic window.
  const snow = long
    ? `M${l - eave} ${top - u * 0.1} L${l + u * 1.5} ${ridge - u * 0.5} Q${x} ${ridge - u} ${r - u * 1.5} ${ridge - u * 0.5} L${r + eave} ${top - u * 0.1} ${snowHem}Z`
    : `M${l - eave - 3} ${top + 4} L${x} ${ridge - u * 0.6} L${r + eave + 3} ${top + 4} Q${r + eave * 0.4} ${top + u * 0.3} ${r - u * 0.6} ${top - u * 1.1} Q${x + u * 2} ${top - u * 1.6} ${x + u * 1.1} ${ridge + u * 2.1} Q${x} ${ridge + u * 1.4} ${x - u * 1.1} ${ridge + u * 2.3} Q${x - u * 2} ${top - u * 1.2} ${l + u * 0.6} ${top - u * 0.9} Q${l - eave * 0.4} ${top + u * 0.5} ${l - eave - 3} ${top + 4}Z`;
  // The width decides for a wall of the usual height; the height takes over once it is less than
  // half the width, so that windows still fit under low eaves.
  const size = Math.min(h * 0.34, w * 0.17);
  // The gable is painted over the roof in the colour of the wall and starts 6 below the ridge,
  // which leaves a rim of roof to see. A long side shows the roof itself and has no gable.
  const front = long
    ? ''
    : path(`M${l} ${top + 8} L${x} ${ridge + 6} L${r} ${top + 8}Z`, wall) +
      pane(x - size * 0.35, top - u * 1.6, size * 0.7, size * 0.7, wall, !dark);
  // The roof must follow the wall, and the snow must follow the gable, or they would be covered.
  // Smoke does not depend on `dark`. The boards come after the windows and the door: one pair
  // crosses the left window, the other stands almost upright at the right corner.
  return [
    shadow(x, y + 2, w * 1.35, outdoorShade),
    dark ? '' : glow(x, y - h * 0.4, w * 0.95, '#ffc873', 0.5) + lightOnSnow(x, y + h * 0.12, w * 1.24),
    smoke ? [3, 2, 1, 0].map(puff).join('') : '',
    chimney,
    rect(l, top, w, h, 5, across(lighter(wall, 0.1), darker(wall, 0.12))),
    [0.25, 0.5, 0.75].map(part => line(`M${l + 4} ${top + h * part} H${r - 4}`, darker(wall, 0.14), 1.5)).join(''),
    path(cover, roof, { stroke: roof, width: 6 }),
    front,
    rect(l, top + 4, w, h * 0.13, 0, darker(wall, 0.4), { opacity: 0.35 }),
    path(snow, snowWhite),
    pane(l + w * 0.12, top + h * 0.34, size, size, wall, !dark),
    pane(r - w * 0.12 - size, top + h * 0.34, size, size, wall, !dark),
    rect(x - u * 1.05, y - h * 0.56, u * 2.1, h * 0.56, u * 0.5, darker(wall, 0.45)),
    rect(x - u * 0.8, y - h * 0.5, u * 1.6, h * 0.5, u * 0.4, '#8a5535'),
    circle(x + u * 0.45, y - h * 0.24, u * 0.2, '#ffd45e'),
    poor ? boards(l + w * 0.2, top + h * 0.52, u * 2.6) + boards(r - u * 1.2, y - u * 1.4, u * 2, 80) : '',
    path(
      `M${l - 8} ${y + 3} Q${l + u} ${y - u * 0.9} ${l + u * 2.6} ${y + 3}Z M${r + 8} ${y + 3} Q${r - u} ${y - u * 0.9} ${r - u * 2.4} ${y + 3}Z`,
      '#f1f6fd',
    ),
  ].join('');
};

/** Two boards nailed over something. */
export const boards = (x: number, y: number, w: number, turn = 0, colour: string = town.plank) =>
  [-14, 11]
    .map(
      (tilt, i) =>
        `<g transform="translate(${x} ${y + (i - 0.5) * w * 0.24}) rotate(${turn + tilt})">${
          rect(-w / 2, -w * 0.09, w, w * 0.18, 2, i ? colour : darker(colour, 0.12)) +
          circle(-w * 0.42, 0, w * 0.03, '#3a2d2a') +
          circle(w * 0.42, 0, w * 0.03, '#3a2d2a')
        }</g>`,
    )
    .join('');

/** A striped roof of cloth over a shop or a stall, `y` its upper edge. */
export const awning = (x: number, y: number, w: number, colour: string, { h = w * 0.22, poor = false } = {}) => {
  // `| 1` makes the count odd, so that both outer strips have the main colour: a width of 150
  // rounds to 6 and becomes 7.
  const count = Math.max(5, Math.round(w / 24) | 1);
  const step = w / count;
  const strip = (i: number) => {
    const l = x - w / 2 + i * step;
    // Since the count is odd and at least 5, `count - 2` is an odd number from 3 up and never
    // meets strip 2. A poor awning thus gets two patches, one in place of a coloured strip and one
    // in place of a pale strip.
    const patched = poor && i === 2 ? town.blueDark : poor && i === count - 2 ? town.greenDark : undefined;
    return path(
      `M${l} ${y} h${step} v${h} q${-step / 2} ${step * 0.6} ${-step} 0Z`,
      patched ?? (i % 2 ? '#fff8ec' : colour),
    );
  };
  return (
    Array.from({ length: count }, (_, i) => strip(i)).join('') +
    rect(x - w / 2, y + h - 1, w, 4, 0, '#3a2d4a', { opacity: 0.12 }) +
    ledge(x, y + 4, w + 10, 14)
  );
};

/** A chain of coloured lamps that hangs between two points. */
export const lampString = (
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  { sag = 26, count = 7, dark = false } = {},
) => {
  const colours = ['#ffd45e', '#ef6a57', '#7cc7f5', '#8fd07a'];
  // A parabola that hangs `sag` below the straight line at t = 0.5 and meets it at both ends.
  const at = (t: number) => [x1 + (x2 - x1) * t, y1 + (y2 - y1) * t + 4 * sag * t * (1 - t)];
  // The curve passes halfway between its ends and this control point, hence twice the sag: 52 for
  // a sag of 26. This gives the same parabola as `at`, which keeps the lamps on the wire; change
  // both together.
  const [mx, my] = [(x1 + x2) / 2, (y1 + y2) / 2 + 2 * sag];
  return (
    line(`M${x1} ${y1} Q${mx} ${my} ${x2} ${y2}`, '#3a4257', 2) +
    Array.from({ length: count }, (_, i) => {
      // Dividing by one more than the count leaves both ends free: seven lamps hang at 1/8 to 7/8.
      const [x, y] = at((i + 1) / (count + 1)) as [number, number];
      const colour = colours[i % 4]!;
      return (dark ? '' : glow(x, y + 5, 15, colour, 0.6)) + circle(x, y + 5, 4.5, dark ? darker(colour, 0.5) : colour);
    }).join('')
  );
};

/**
 * `h` is the height of the light, not of the whole lamp. With 100 the post ends at 92, and the
 * glass, from 91 to 108, covers its tip.
 */
export const streetLamp = (x: number, y: number, h: number, dark = false) =>
  [
    dark ? '' : glow(x, y - h, h * 0.9, '#ffcf7a', 0.6) + lightOnSnow(x, y + 2, h * 1.24, 0.9),
    rect(x - h * 0.022, y - h * 0.92, h * 0.044, h * 0.92, 2, '#2f374c'),
    rect(x - h * 0.06, y - h * 0.06, h * 0.12, h * 0.06, 3, '#2f374c'),
    path(
      `M${x - h * 0.07} ${y - h * 1.08} h${h * 0.14} l${-h * 0.03} ${h * 0.17} h${-h * 0.08}Z`,
      dark ? down('#7d8db0', '#5d6c90') : down('#fff6cf', '#ffc25a'),
      { stroke: '#2f374c', width: h * 0.018 },
    ),
    path(`M${x - h * 0.1} ${y - h * 1.07} Q${x} ${y - h * 1.24} ${x + h * 0.1} ${y - h * 1.07}Z`, '#f7fbff'),
  ].join('');

/** A long hall with a saw-tooth roof and chimneys. */
export const works = (x: number, y: number, w: number, { wall = '#8a94ad', dark = false, h = w * 0.38 } = {}) => {
  const [l, top] = [x - w / 2, y - h];
  const teeth = 3;
  const step = w / teeth;
  // The bands are straight boxes 24 wide; the clip cuts them to the tapering stack, 22 wide at the
  // foot and 16 at the top. The snow lies above the top, so it stays outside the clip.
  const stack = (cx: number, height: number) =>
    clip(path(`M${cx - 11} ${y} L${cx - 8} ${y - height} h16 L${cx + 11} ${y}Z`, '#fff'), [
      rect(cx - 12, y - height, 24, height, 0, across('#f6efe6', '#cfc4c4')),
      ...[0, 1, 2].map(i => rect(cx - 12, y - height + 4 + i * 26, 24, 13, 0, '#d8574b')),
    ]) + rect(cx - 10, y - height - 5, 20, 8, 4, '#f7fbff');
  return [
    shadow(x, y + 2, w * 1.2, outdoorShade),
    dark ? '' : glow(x, y - h * 0.4, w * 0.72, '#ffc873', 0.45) + lightOnSnow(x, y + 8, w * 1.1),
    stack(l + w * 0.2, h * 2.2),
    stack(l + w * 0.34, h * 1.9),
    ...Array.from({ length: teeth }, (_, i) => {
      // A tooth is upright on its left and slopes down to the right. Its snow runs 4 past `b`,
      // where the next tooth is painted over it.
      const [a, b] = [l + i * step, l + (i + 1) * step];
      const rise = h * 0.46;
      return (
        path(`M${a} ${top + 3} L${a} ${top - rise} L${b} ${top + 3}Z`, darker(wall, 0.25)) +
        path(
          `M${a + 5} ${top} V${top - rise * 0.74} L${a + step * 0.36} ${top - rise * 0.42} V${top}Z`,
          dark ? '#5d7199' : '#ffd98a',
        ) +
        path(
          `M${a - 3} ${top - rise - 4} Q${a + step * 0.1} ${top - rise - 9} ${a + step * 0.2} ${top - rise * 0.86} L${b + 4} ${top} Q${b - step * 0.1} ${top + 8} ${b - step * 0.24} ${top - rise * 0.1} Q${a + step * 0.4} ${top - rise * 0.36} ${a - 3} ${top - rise + 6}Z`,
          snowWhite,
        )
      );
    }),
    rect(l, top, w, h, 4, across(lighter(wall, 0.12), darker(wall, 0.12))),
    [0.2, 0.4, 0.6, 0.8].map(part => line(`M${l + w * part} ${top + 4} V${y}`, darker(wall, 0.12), 1.5)).join(''),
    rect(l, top, w, 8, 0, darker(wall, 0.4), { opacity: 0.3 }),
  ].join('');
};

/** A half-round hall of corrugated iron, its front to the viewer. */
export const quonset = (x: number, y: number, w: number, { wall = '#7d8c5e', dark = false } = {}) => {
  const h = w * 0.56;
  // Three of these arches share one foot line and shrink from 0.53 to 0.45 of the width, so that
  // the snow and the dark rim show around the front.
  const arch = (half: number, high: number) =>
    `M${x - half} ${y} V${y - high * 0.3} C${x - half} ${y - high * 1.02} ${x - half * 0.45} ${y - high} ${x} ${y - high} S${x + half} ${y - high * 1.02} ${x + half} ${y - high * 0.3} V${y}Z`;
  return [
    shadow(x, y + 2, w * 1.3, outdoorShade),
    dark ? '' : glow(x, y - h * 0.4, w * 0.8, '#ffc873', 0.45) + lightOnSnow(x, y + 8, w * 1.15),
    path(arch(w * 0.53, h * 1.1), snowWhite),
    path(arch(w * 0.49, h * 0.98), darker(wall, 0.35)),
    path(arch(w * 0.45, h * 0.9), across(lighter(wall, 0.12), darker(wall, 0.1))),
    [-0.36, -0.24, -0.12, 0, 0.12, 0.24, 0.36]
      .map(part => line(`M${x + w * part} ${y - h * (0.84 - part * part * 2.6)} V${y}`, darker(wall, 0.13), 1.6))
      .join(''),
  ].join('');
};

/** A tower of glass; its windows are lit here and there. */
export const skyscraper = (
  x: number,
  y: number,
  w: number,
  h: number,
  {
    glass = '#3c5a9a',
    light = '#ffe3a0',
    edge = '#8fd8ff',
    dark = false,
    seed = 1,
    roof = 'flat' as 'flat' | 'slant' | 'spire',
  } = {},
) => {
  const [l, top] = [x - w / 2, y - h];
  const slant = roof === 'slant' ? w * 0.34 : 0;
  // A slant lowers only the left corner; `h` is the height of the right one. The outline is also
  // the clip, which cuts off the windows in the missing corner.
  const outline = `M${l} ${y} V${top + slant} L${x + w / 2} ${top} V${y}Z`;
  // At least three columns, however narrow the tower. One 60 wide and 170 high gets 4 by 10 cells
  // of 15 by 17, each with a pane of 10 by 10.
  const [columns, rows] = [Math.max(3, Math.round(w / 15)), Math.round(h / 17)];
  const [dx, dy] = [w / columns, h / rows];
  const cells = Array.from({ length: columns * rows }, (_, i) => {
    // A fraction from 0 to 1 that depends only on cell and seed, so a tower keeps its windows;
    // about 42 in 100 are lit. The 0.37 is needed for a seed of 0, which would otherwise make
    // every sine 0 and light them all.
    const on = !dark && Math.abs(Math.sin((i + 1) * 12.9898 * (seed + 0.37)) * 43758.5453) % 1 < 0.42;
    const [cx, cy] = [l + (i % columns) * dx + 2.5, top + Math.floor(i / columns) * dy + 4];
    return rect(cx, cy, dx - 5, dy - 7, 1.5, on ? light : lighter(glass, 0.18), { opacity: on ? 0.95 : 0.5 });
  });
  return [
    shadow(x, y + 2, w * 1.5, '#1e1a45'),
    roof === 'spire' ? line(`M${x} ${top} v${-w * 0.5}`, edge, 4) + circle(x, top - w * 0.5, 5, '#ff6b8a') : '',
    clip(path(outline, '#fff'), [path(outline, across(lighter(glass, 0.16), darker(glass, 0.2))), ...cells]),
    dark ? '' : line(`M${l} ${y} V${top + slant} L${x + w / 2} ${top} V${y}`, edge, 3, { opacity: 0.85 }),
    slant
      ? path(`M${l - 3} ${top + slant + 4} L${x + w / 2 + 3} ${top + 3} v-9 L${l - 3} ${top + slant - 8}Z`, snowWhite)
      : ledge(x, top + 3, w + 6, 9),
  ].join('');
};
