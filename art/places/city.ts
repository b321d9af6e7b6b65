/*
 * Draws the town's special buildings and a tree of lamps as strings of SVG markup. The buildings
 * stand with their middle at `x` on the ground at `y` and take their main measures as shares of
 * the width `w`, while stroke widths and many small parts keep a fixed size. Layers are joined
 * from back to front, so their order decides what hides what. `dark` turns a building off: glows
 * and light on the snow are left out, and `neon` paints one dull stroke in place of three. Without
 * options a building is lit.
 */
import {
  across,
  circle,
  clip,
  darker,
  down,
  ellipse,
  emoji,
  glow,
  group,
  lighter,
  line,
  path,
  rect,
  shadow,
  town,
} from '../kit.ts';
import { boards, lampString, type Open, pane, skyscraper } from './houses.ts';
import { drift, ledge, lightOnSnow, pine, snowWhite } from './land.ts';

const shade = '#1e1a45';

/** A glass tube that shines; `dark` it is only a tube. */
export const neon = (d: string, colour: string, width = 4, dark = false) =>
  dark
    ? line(d, darker(colour, 0.55), width)
    : line(d, colour, width * 3.4, { opacity: 0.22 }) +
      line(d, colour, width * 1.5) +
      line(d, lighter(colour, 0.75), width * 0.6);
const lightBelow = (x: number, y: number, w: number, colour: string) => lightOnSnow(x, y, w, 0.6, colour);

/** Columns, a gable and the rates running over the front. */
export const exchange = (x: number, y: number, w: number, { dark }: Open = {}) => {
  // With w 200 this gives 124: the wall begins 87 above the ground, the dark beam covers 84 to
  // 102, and the gable goes up from there to 151. The beam is painted over the tops of the
  // columns, which also end at 87, so no gap shows.
  const h = w * 0.62;
  const wall = '#d9cfe6';
  const columns = [-0.4, -0.2, 0, 0.2, 0.4];
  // The six steps of the rates add up to 0.82 w across, from −0.42 w to 0.4 w, and climb 9 in all.
  // Across they grow with w, but their ups and downs are fixed. The snow comes last and is wider
  // than the gable by 0.03 w on each side.
  return [
    shadow(x, y + 2, w * 1.2, shade),
    dark ? '' : lightBelow(x, y + 6, w * 1.2, '#ffd45e'),
    rect(x - w / 2, y - 10, w, 10, 2, '#8f86a8') + rect(x - w * 0.46, y - 19, w * 0.92, 10, 2, '#a79dbf'),
    rect(x - w * 0.42, y - h * 0.7, w * 0.84, h * 0.62, 0, dark ? '#3d3a66' : down('#ffdf98', '#d9894a')),
    ...columns.map(part =>
      rect(x + w * part - 7, y - h * 0.7, 14, h * 0.6, 3, across(lighter(wall, 0.4), darker(wall, 0.16))),
    ),
    rect(x - w * 0.48, y - h * 0.82, w * 0.96, h * 0.14, 3, '#2a2550'),
    dark
      ? ''
      : neon(
          `M${x - w * 0.42} ${y - h * 0.73} l${w * 0.12} -6 l${w * 0.1} 5 l${w * 0.14} -8 l${w * 0.12} 6 l${w * 0.16} -9 l${w * 0.18} 3`,
          '#5ff0a8',
          2.4,
        ),
    path(
      `M${x - w * 0.52} ${y - h * 0.82} L${x} ${y - h * 1.22} L${x + w * 0.52} ${y - h * 0.82}Z`,
      across(lighter(wall, 0.2), darker(wall, 0.14)),
    ),
    circle(x, y - h * 0.96, 15, '#fff3cf') + emoji('coin', x, y - h * 0.96, 26),
    path(
      `M${x - w * 0.55} ${y - h * 0.82} L${x} ${y - h * 1.28} L${x + w * 0.55} ${y - h * 0.82} Q${x + w * 0.4} ${y - h * 0.84} ${x + w * 0.32} ${y - h * 0.96} Q${x + w * 0.1} ${y - h * 1.06} ${x} ${y - h * 1.16} Q${x - w * 0.14} ${y - h * 1.02} ${x - w * 0.3} ${y - h * 0.97} Q${x - w * 0.42} ${y - h * 0.82} ${x - w * 0.55} ${y - h * 0.82}Z`,
      snowWhite,
    ),
  ].join('');
};

/** A round house of science with a slit for the telescope. */
export const observatory = (x: number, y: number, w: number, { dark }: Open = {}) => {
  const r = w * 0.3;
  // Where the dome sits on its drum. With w 200 the dome has a radius of 60 and begins 60 above
  // the ground, so its top is at 120; the drum goes 66 to each side and leaves a rim of 6.
  const base = y - w * 0.3;
  // The telescope comes before the dome so that the dome hides its lower end. It is drawn upright
  // around 0, 0, then turned and moved to the middle of the dome: it reaches from 0.5 r to 1.7 r,
  // so 0.7 r sticks out, which is 42 at w 200. When dark it is left out and the slit loses its
  // light.
  return [
    shadow(x, y + 2, w * 1.2, shade),
    dark ? '' : lightBelow(x, y + 6, w * 1.2, '#7cc7f5'),
    rect(x - w / 2, y - w * 0.2, w, w * 0.2, 6, across('#e8ecf6', '#a5b0cf')),
    rect(x - w * 0.33, base - 6, w * 0.66, w * 0.32, 4, across('#f4f6fc', '#b7c1dc')),
    dark ? '' : group(rect(-7, -r * 1.7, 14, r * 1.2, 4, across('#c9d2e8', '#7e8bb0')), { x, y: base, rotate: 32 }),
    path(`M${x - r} ${base} a${r} ${r} 0 0 1 ${2 * r} 0Z`, across('#dbe6f7', '#8fa6cf')),
    path(
      `M${x + r * 0.2} ${base} Q${x + r * 0.22} ${base - r * 0.7} ${x + r * 0.1} ${base - r * 0.98} L${x + r * 0.42} ${base - r * 0.9} Q${x + r * 0.62} ${base - r * 0.5} ${x + r * 0.6} ${base}Z`,
      dark ? '#3d4a78' : '#ffe3a0',
    ),
    path(
      `M${x - r - 4} ${base - r * 0.2} Q${x - r * 0.9} ${base - r * 1.06} ${x} ${base - r * 1.08} Q${x - r * 0.3} ${base - r * 0.8} ${x - r * 0.42} ${base - r * 0.66} Q${x - r * 0.66} ${base - r * 0.6} ${x - r - 4} ${base - r * 0.2}Z`,
      snowWhite,
    ),
    neon(`M${x - w * 0.33} ${base + 2} H${x + w * 0.33}`, '#6fdcff', 3, dark),
    ...[-0.42, -0.24, 0.2, 0.38].map(part =>
      pane(x + w * part - 2, y - w * 0.15, w * 0.085, w * 0.09, '#8fa0c8', !dark),
    ),
    rect(x - w * 0.09, y - w * 0.2, w * 0.18, w * 0.2, 8, dark ? '#4a5684' : down('#e6fbff', '#7cc7f5')),
    line(`M${x} ${y - w * 0.19} V${y}`, '#5d6c9c', 2.5),
    ledge(x - w * 0.42, y - w * 0.2 + 3, w * 0.18, 8) + ledge(x + w * 0.42, y - w * 0.2 + 3, w * 0.18, 8),
  ].join('');
};

/** Coloured stuff bubbles behind its glass. */
export const laboratory = (x: number, y: number, w: number, { dark }: Open = {}) => {
  const h = w * 0.6;
  // A glass, its contents and a lid around `cx`. The glass ends at 0.72 h and the contents at 0.74
  // h, both below the top of the building at 0.76 h, which is painted later and hides their feet.
  // Raised above that, they would float. When dark the contents are duller, without bubbles or
  // glow.
  const tank = (cx: number, colour: string) =>
    rect(cx - w * 0.07, y - h * 1.24, w * 0.14, h * 0.52, w * 0.06, '#dff2fb', { opacity: 0.85 }) +
    rect(cx - w * 0.055, y - h * 1.06, w * 0.11, h * 0.32, w * 0.05, dark ? darker(colour, 0.5) : colour) +
    (dark
      ? ''
      : circle(cx - 4, y - h * 0.96, 3, '#fff', { opacity: 0.8 }) +
        circle(cx + 5, y - h * 0.88, 2.2, '#fff', { opacity: 0.8 }) +
        glow(cx, y - h, w * 0.16, colour, 0.45)) +
    rect(cx - w * 0.08, y - h * 1.27, w * 0.16, 8, 4, '#f7fbff');
  // The pipes follow from the places of the tanks: these are 0.22 w apart and 0.14 w wide, which
  // leaves gaps of 0.08 w, beginning at −0.23 w and −0.01 w. If a tank moves, its pipe must move
  // too.
  return [
    shadow(x, y + 2, w * 1.2, shade),
    dark ? '' : lightBelow(x, y + 6, w * 1.2, '#8ff0b4'),
    tank(x - w * 0.3, '#7fe08a') + tank(x - w * 0.08, '#ff8fb8') + tank(x + w * 0.14, '#8fb4ff'),
    line(`M${x - w * 0.23} ${y - h * 0.92} h${w * 0.08} M${x - w * 0.01} ${y - h * 0.92} h${w * 0.08}`, '#a9b6d6', 6),
    rect(x - w / 2, y - h * 0.76, w, h * 0.76, 10, across('#f1f3fb', '#aeb7d6')),
    rect(x - w * 0.44, y - h * 0.62, w * 0.56, h * 0.34, 6, dark ? '#4a5684' : down('#d8fff0', '#8be0c8')),
    dark
      ? ''
      : emoji('test-tube', x - w * 0.33, y - h * 0.45, 28) +
        emoji('microscope', x - w * 0.15, y - h * 0.45, 30) +
        emoji('alembic', x + w * 0.02, y - h * 0.45, 28),
    rect(x + w * 0.22, y - h * 0.56, w * 0.18, h * 0.56, 6, dark ? '#4a5684' : down('#e6fbff', '#7cc7f5')),
    neon(`M${x - w * 0.46} ${y - h * 0.7} H${x + w * 0.46}`, '#7dffb0', 3, dark),
    ledge(x + w * 0.34, y - h * 0.76 + 4, w * 0.34, 12),
    emoji('satellite-antenna', x + w * 0.38, y - h * 0.98, 42),
  ].join('');
};

/**
 * The peak lies 0.04 w left of the middle, with the top of the opening right below it. The snow is
 * painted last and covers both. `w` is the tent's own width: a camp of 200 makes its first tent 92
 * wide and 61 high.
 */
const tent = (x: number, y: number, w: number, colour: string, dark: boolean) =>
  path(
    `M${x - w / 2} ${y} L${x - w * 0.04} ${y - w * 0.66} L${x + w / 2} ${y}Z`,
    across(lighter(colour, 0.12), darker(colour, 0.14)),
  ) +
  path(
    `M${x - w * 0.16} ${y} L${x - w * 0.04} ${y - w * 0.5} L${x + w * 0.1} ${y}Z`,
    dark ? '#3a3558' : down('#fff2bd', '#ffb95a'),
  ) +
  path(
    `M${x - w * 0.3} ${y - w * 0.24} L${x - w * 0.04} ${y - w * 0.72} L${x + w * 0.27} ${y - w * 0.27} Q${x + w * 0.14} ${y - w * 0.36} ${x + w * 0.06} ${y - w * 0.46} Q${x - w * 0.06} ${y - w * 0.36} ${x - w * 0.14} ${y - w * 0.42} Q${x - w * 0.2} ${y - w * 0.26} ${x - w * 0.3} ${y - w * 0.24}Z`,
    snowWhite,
  );
/** Tents and stacked boxes behind a gate: where the people from the snow live. */
export const camp = (x: number, y: number, w: number, { dark = false }: Open = {}) => {
  // `cy` is the bottom edge. A box is 0.17 w high, and the second is set exactly that much higher,
  // so it rests on the first; at w 200 each is 80 by 34. The three grooves keep to the left and
  // leave the right for the window.
  const box = (cx: number, cy: number, colour: string) =>
    rect(cx - w * 0.2, cy - w * 0.17, w * 0.4, w * 0.17, 3, across(lighter(colour, 0.1), darker(colour, 0.14))) +
    [-0.12, -0.04, 0.04]
      .map(part => line(`M${cx + w * part} ${cy - w * 0.15} v${w * 0.13}`, darker(colour, 0.2), 2))
      .join('') +
    pane(cx + w * 0.09, cy - w * 0.13, w * 0.07, w * 0.07, colour, !dark);
  // Boxes, tents, fire and gate go from back to front, so the posts and the lamp string stand
  // before everything else. When dark, a snowdrift takes the place of the fire and its logs.
  return [
    shadow(x, y + 2, w * 1.15, shade),
    dark ? '' : lightBelow(x, y + 4, w * 1.2, '#ffbf5a'),
    box(x + w * 0.24, y - 16, '#4f8fa8') +
      box(x + w * 0.22, y - 16 - w * 0.17, '#c9705a') +
      ledge(x + w * 0.22, y - 12 - w * 0.34, w * 0.42, 12),
    tent(x - w * 0.22, y - 14, w * 0.46, '#c98a4a', dark),
    tent(x + w * 0.04, y - 2, w * 0.36, '#7f9a5e', dark),
    dark
      ? drift(x, y + 6, w, 30)
      : emoji('fire', x + w * 0.29, y - 13, 30) +
        line(`M${x + w * 0.23} ${y + 2} l${w * 0.12} -5 M${x + w * 0.24} ${y - 4} l${w * 0.12} 6`, town.bark, 5),
    [-0.48, 0.48].map(part => rect(x + w * part - 5, y - w * 0.5, 10, w * 0.5, 3, town.woodDark)).join(''),
    lampString(x - w * 0.48, y - w * 0.48, x + w * 0.48, y - w * 0.48, { sag: 14, count: 8, dark }),
  ].join('');
};

/** A covered market with lanterns and old treasures. */
export const bazaar = (x: number, y: number, w: number, { dark = false }: Open = {}) => {
  // The glow is painted first so that it shines from behind the lantern. The lanterns are hung
  // after the roof, which would otherwise cover the tops of their strings.
  const lantern = (cx: number) =>
    line(`M${cx} ${y - w * 0.46} v10`, '#5a3452', 2) +
    (dark ? '' : glow(cx, y - w * 0.37, 22, '#ff8a5a', 0.6)) +
    emoji('red-paper-lantern', cx, y - w * 0.37, 26);
  // The four goods are centred by i − 1.5: at w 200 they stand at −63, −21, 21 and 63. A fifth
  // would need 2 instead, and a smaller step than 0.21 w to stay between the walls. When dark,
  // boards close the front in their place.
  return [
    shadow(x, y + 2, w * 1.15, shade),
    dark ? '' : lightBelow(x, y + 5, w * 1.2, '#ff9a6a'),
    rect(x - w * 0.46, y - w * 0.48, w * 0.92, w * 0.48, 0, dark ? '#40375f' : down('#ffcf8a', '#b8634e')),
    ...[-0.47, -0.16, 0.16, 0.47].map(part => rect(x + w * part - 5, y - w * 0.5, 10, w * 0.5, 2, '#a8322c')),
    rect(x - w * 0.46, y - w * 0.15, w * 0.92, w * 0.15, 4, across('#8d5431', '#6d3f28')),
    dark
      ? boards(x, y - w * 0.26, w * 0.5)
      : ['amphora', 'framed-picture', 'teapot', 'crystal-ball']
          .map((name, i) => emoji(name, x + (i - 1.5) * w * 0.21, y - w * 0.21, w * 0.15))
          .join(''),
    path(
      `M${x - w * 0.58} ${y - w * 0.44} Q${x - w * 0.42} ${y - w * 0.5} ${x - w * 0.34} ${y - w * 0.66} H${x + w * 0.34} Q${x + w * 0.42} ${y - w * 0.5} ${x + w * 0.58} ${y - w * 0.44} L${x + w * 0.5} ${y - w * 0.42} H${x - w * 0.5}Z`,
      '#7a2b45',
    ),
    ledge(x, y - w * 0.58, w * 0.84, 20),
    [-0.32, 0, 0.32].map(part => lantern(x + w * part)).join(''),
  ].join('');
};

/** A rich man's house on its own hill. */
export const villa = (x: number, y: number, w: number, { dark = false }: Open = {}) =>
  [
    path(
      `M${x - w * 0.62} ${y} Q${x - w * 0.5} ${y - w * 0.3} ${x - w * 0.2} ${y - w * 0.32} H${x + w * 0.24} Q${x + w * 0.5} ${y - w * 0.26} ${x + w * 0.62} ${y} Q${x} ${y + 12} ${x - w * 0.62} ${y}Z`,
      down('#ece6fb', '#a79ad8'),
    ),
    dark ? '' : glow(x, y - w * 0.5, w * 0.42, '#ffcf8a', 0.5),
    rect(x - w * 0.26, y - w * 0.56, w * 0.52, w * 0.26, 3, across('#f3ecf6', '#b8a9d0')),
    rect(x - w * 0.36, y - w * 0.44, w * 0.28, w * 0.14, 3, across('#e3d8ee', '#a596c2')),
    ...[-0.2, -0.05, 0.1].map(part => pane(x + w * part, y - w * 0.51, w * 0.09, w * 0.13, '#8f7fb4', !dark)),
    rect(x - w * 0.3, y - w * 0.6, w * 0.6, 7, 2, '#4a3f73') +
      ledge(x, y - w * 0.58, w * 0.62, 10) +
      ledge(x - w * 0.24, y - w * 0.42, w * 0.28, 8),
    pine(x + w * 0.36, y - w * 0.16, w * 0.34, '#37507f'),
    pine(x - w * 0.44, y - w * 0.12, w * 0.28, '#37507f'),
  ].join('');
/** A slope with a cable car that nobody has repaired yet. */
export const slope = (x: number, y: number, w: number, { dark = false }: Open = {}) =>
  [
    path(
      `M${x - w * 0.6} ${y} Q${x - w * 0.34} ${y - w * 0.3} ${x - w * 0.1} ${y - w * 0.7} Q${x + w * 0.04} ${y - w * 0.84} ${x + w * 0.16} ${y - w * 0.62} Q${x + w * 0.4} ${y - w * 0.2} ${x + w * 0.6} ${y} Q${x} ${y + 12} ${x - w * 0.6} ${y}Z`,
      down('#f6f1ff', '#c5bbec', '#9a8fd0'),
    ),
    pine(x - w * 0.3, y - w * 0.08, w * 0.3, '#37507f'),
    pine(x + w * 0.34, y - w * 0.06, w * 0.34, '#37507f'),
    line(`M${x - w * 0.5} ${y - w * 0.12} L${x + w * 0.04} ${y - w * 0.84}`, '#4a4378', 2.5),
    emoji('aerial-tramway', x - w * 0.2, y - w * 0.44, w * 0.22),
    dark ? '' : glow(x - w * 0.2, y - w * 0.4, w * 0.2, '#ffe3a0', 0.5),
  ].join('');

/** Three towers over one lobby. */
export const headquarters = (
  x: number,
  y: number,
  w: number,
  h: number,
  { dark = false }: Open = {},
  glass = '#3f62ac',
  edge = '#7fe3ff',
) =>
  skyscraper(x - w * 0.3, y - 8, w * 0.36, h * 0.66, {
    glass: darker(glass, 0.12),
    edge,
    dark,
    seed: 2,
    roof: 'slant',
  }) +
  skyscraper(x + w * 0.3, y - 8, w * 0.36, h * 0.78, { glass: darker(glass, 0.06), edge, dark, seed: 5 }) +
  skyscraper(x, y - 4, w * 0.42, h, { glass, edge, dark, seed: 3, roof: 'spire' }) +
  (dark ? '' : lightBelow(x, y + 6, w * 1.3, edge)) +
  rect(x - w / 2, y - 38, w, 38, 5, across('#5a5f9c', '#3a3a74')) +
  rect(x - w * 0.4, y - 30, w * 0.8, 30, 3, dark ? '#46497e' : down('#fff2bd', '#ffbf55')) +
  [-0.2, 0, 0.2].map(part => line(`M${x + w * part} ${y - 30} v30`, '#3a3a74', 4)).join('') +
  neon(`M${x - w * 0.48} ${y - 41} H${x + w * 0.48}`, edge, 3, dark) +
  ledge(x - w * 0.4, y - 37, w * 0.2, 8);

/** A tree of lamps, as rich streets have them. */
export const lampTree = (x: number, y: number, h: number, colour = '#ff9ad5') =>
  shadow(x, y, h * 0.4, shade) +
  clip(rect(x - h, y - h * 1.3, h * 2, h * 1.3, 0, '#fff'), [
    glow(x, y - h * 0.6, h * 0.5, colour, 0.45),
    line(`M${x} ${y} V${y - h * 0.9}`, '#5a4a78', h * 0.05),
  ]) +
  [0.42, 0.54, 0.66, 0.78, 0.9]
    .map((rise, i) => {
      // The boughs get shorter towards the top: with h 200 they reach 68, 56, 44, 32 and 20 to
      // each side. A seventh tier would come out negative.
      const reach = h * (0.34 - i * 0.06);
      // `side` is a share of the reach: the lamps at ±1 sit just above the tips of the boughs,
      // those at ±0.5 a little higher. The colours alternate from tier to tier, beginning with the
      // tinted one at the bottom.
      return (
        line(
          `M${x} ${y - h * (rise - 0.1)} Q${x + reach * 0.7} ${y - h * rise} ${x + reach} ${y - h * (rise - 0.06)} M${x} ${y - h * (rise - 0.1)} Q${x - reach * 0.7} ${y - h * rise} ${x - reach} ${y - h * (rise - 0.06)}`,
          '#5a4a78',
          h * 0.02,
        ) +
        [-1, -0.5, 0.5, 1]
          .map(side =>
            circle(
              x + side * reach,
              y - h * (rise - (Math.abs(side) === 1 ? 0.04 : 0)),
              h * 0.022,
              i % 2 ? '#fff6cf' : lighter(colour, 0.4),
            ),
          )
          .join('')
      );
    })
    .join('') +
  ellipse(x, y, h * 0.12, h * 0.035, '#f4f0ff');
