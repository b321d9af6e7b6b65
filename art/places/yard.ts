/*
 * Draws the things that stand outdoors in a snowy town, with plain functions that return strings
 * of drawing markup built from the kit's shapes. Most take the horizontal middle as `x`, the
 * ground line as `y`, and one size from which the other proportions follow; the car and the sign
 * board use their own origin instead. Parts are joined back to front, so their order decides what
 * covers what, and moving a line in a list changes the picture. Where a function accepts `dark`,
 * that flag takes away light, goods or animals, shuts things up, or buries them deeper in snow.
 * Nothing is kept between calls.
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
import { awning, boards, type Open, pane } from './houses.ts';
import { drift, ledge, lightOnSnow, outdoorShade, pool, snowWhite } from './land.ts';

/**
 * The height follows from the width: a crate 50 wide is 36 high. The two grooves lie at 0.48 and
 * 0.24 of `w`, here 24 and 12 above the ground, which cuts the front into three equal boards. The
 * corner posts come last and cover the ends of the grooves.
 */
export const crate = (x: number, y: number, w: number, colour: string = town.wood) =>
  rect(x - w / 2, y - w * 0.72, w, w * 0.72, 3, across(lighter(colour, 0.1), darker(colour, 0.1))) +
  line(
    `M${x - w / 2 + 2} ${y - w * 0.48} h${w - 4} M${x - w / 2 + 2} ${y - w * 0.24} h${w - 4}`,
    darker(colour, 0.25),
    2,
  ) +
  rect(x - w / 2, y - w * 0.72, w * 0.14, w * 0.72, 2, darker(colour, 0.12)) +
  rect(x + w * 0.36, y - w * 0.72, w * 0.14, w * 0.72, 2, darker(colour, 0.12));
/** Food, tools or whatever stands on a crate, each 26 wide. */
export const wares = (x: number, y: number, names: string[], size = 26) =>
  names.map((name, i) => emoji(name, x + (i - (names.length - 1) / 2) * size * 0.92, y - size * 0.44, size)).join('');
/**
 * Here `h` is the height and the width is 0.68 of it. The hoops sit 0.34 of `h` from the top and
 * from the bottom, so a barrel of 50 is 34 wide with hoops at 33 and 17. `barrelFire` paints its
 * flame before the barrel, so the front hides whatever reaches below the rim.
 */
export const barrel = (x: number, y: number, h: number, colour: string = town.blueDeep) =>
  rect(x - h * 0.34, y - h, h * 0.68, h, h * 0.1, across(lighter(colour, 0.2), colour, darker(colour, 0.2))) +
  line(
    `M${x - h * 0.34} ${y - h * 0.66} h${h * 0.68} M${x - h * 0.34} ${y - h * 0.34} h${h * 0.68}`,
    darker(colour, 0.3),
    3,
  );
/** What people warm their hands at. */
export const barrelFire = (x: number, y: number, h: number) =>
  shadow(x, y, h * 1.4, outdoorShade) +
  lightOnSnow(x, y + 2, h * 4.4) +
  glow(x, y - h * 1.2, h * 1.7, town.warm, 0.5) +
  emoji('fire', x, y - h * 1.28, h * 0.95) +
  barrel(x, y, h, '#6d5148') +
  [-0.16, 0.02, 0.2].map(part => circle(x + h * part, y - h * 0.5, h * 0.05, town.fire)).join('');
/**
 * `load` is finished markup, already placed by the caller. It goes first so that the deck covers
 * its underside. The sledge points right: with `w` 100 the runner curls up to 60 right of the
 * middle, 10 past the end of the deck. Line widths are fixed and don't grow with `w`.
 */
export const sledge = (x: number, y: number, w: number, load = '') =>
  load +
  rect(x - w / 2, y - w * 0.24, w, w * 0.08, 3, town.wood) +
  line(`M${x - w * 0.3} ${y - w * 0.2} V${y} M${x + w * 0.24} ${y - w * 0.2} V${y}`, town.woodDark, 4) +
  line(`M${x - w * 0.5} ${y} H${x + w * 0.44} Q${x + w * 0.64} ${y} ${x + w * 0.6} ${y - w * 0.2}`, town.redDark, 4);
/**
 * Drawn upright around its foot at 0, 0, then moved and tilted as one piece. The blade covers the
 * lower end of the shaft, which reaches 0.04 of `h` into it. For `h` 100 the blade's lower edge
 * runs from -6 through a control point at 6 back to -6, which puts its lowest point exactly at 0.
 */
export const shovel = (x: number, y: number, h: number, lean = 12) =>
  group(
    line(`M0 ${-h * 0.3} V${-h}`, town.wood, h * 0.05) +
      line(`M${-h * 0.08} ${-h} h${h * 0.16}`, town.woodDark, h * 0.06) +
      path(
        `M${-h * 0.13} ${-h * 0.34} h${h * 0.26} V${-h * 0.06} Q0 ${h * 0.06} ${-h * 0.13} ${-h * 0.06}Z`,
        '#8ea0bd',
      ),
    { x, y, rotate: lean },
  );
/** Washing on a line between two posts; frozen stiff, of course. */
export const washing = (x: number, y: number, w: number, things = ['t-shirt', 'socks', 'jeans', 'briefs']) =>
  [-1, 1].map(side => rect(x + (side * w) / 2 - 3, y - 74, 6, 76, 2, town.woodDark)).join('') +
  line(`M${x - w / 2} ${y - 68} Q${x} ${y - 58} ${x + w / 2} ${y - 68}`, '#5b6785', 2) +
  things
    .map((name, i) =>
      emoji(name, x - w / 2 + (w * (i + 1)) / (things.length + 1), y - 47, 30, {}, { rotate: i % 2 ? 6 : -4 }),
    )
    .join('');

/** An old bus under the snow where somebody has moved in. */
export const busHome = (x: number, y: number, w: number, { dark }: Open = {}, colour = '#c9574b') => {
  // Half the width, though the body takes up just 0.9 of it; the rest is left for the wheels. A
  // bus 200 wide has `h` 100 and a body 90 high.
  const h = w * 0.5;
  // The upper left corner of the body. Most parts are placed as fractions of the width and height
  // from here.
  const [l, top] = [x - w / 2, y - h];
  // The windows start at 0.08, 0.28 and 0.48 of the width. The boards are centred at 0.155, the
  // middle of the first window, and have to follow `pane` to cover it. For `w` 200 the wheels
  // reach 7 below `y`, so the drifts at the end are needed to sink them into the snow. When it is
  // dark, the empty string in the second place simply adds nothing to the result.
  return [
    shadow(x, y + 2, w * 1.2, outdoorShade),
    dark ? '' : glow(x, y - h * 0.5, w * 0.7, '#ffc873', 0.45) + lightOnSnow(x, y + 8, w * 1.1),
    rect(l + w * 0.74, top - h * 0.42, 11, h * 0.5, 2, '#59607a') +
      rect(l + w * 0.74 - 5, top - h * 0.48, 21, 8, 4, '#f7fbff'),
    rect(l, top, w, h * 0.9, 16, down(lighter(colour, 0.12), colour, darker(colour, 0.14))),
    rect(l, top + h * 0.58, w, h * 0.09, 0, town.cream),
    ...[0, 1, 2].map(i => pane(l + w * (0.08 + i * 0.2), top + h * 0.18, w * 0.15, h * 0.3, colour, !dark)),
    boards(l + w * 0.155, top + h * 0.34, w * 0.2),
    rect(l + w * 0.7, top + h * 0.14, w * 0.2, h * 0.72, 5, darker(colour, 0.45)),
    rect(l + w * 0.72, top + h * 0.18, w * 0.16, h * 0.64, 3, dark ? '#53648c' : down('#fff2bd', '#ffbf55')),
    line(`M${l + w * 0.8} ${top + h * 0.18} v${h * 0.64}`, darker(colour, 0.4), 3),
    ...[0.2, 0.56].map(
      part =>
        circle(l + w * part, y - h * 0.08, h * 0.15, '#2f374c') +
        circle(l + w * part, y - h * 0.08, h * 0.07, '#aab6cc'),
    ),
    ledge(x, top + 5, w * 0.99, 17),
    drift(l + w * 0.36, y + 5, w * 0.5, 16),
    drift(l + w * 0.02, y + 5, w * 0.3, 26),
  ].join('');
};

/** A table under a patched roof, with what there is to sell. */
export const stall = (
  x: number,
  y: number,
  w: number,
  goods: string[],
  { dark }: Open = {},
  colour: string = town.red,
) => {
  // Height up to the lower reference line of the roof; `awning` is given a further 0.2 of it as
  // its own height.
  const h = w * 0.72;
  // The goods stand between the back wall and the counter: their foot line at 0.36 of `h` is just
  // below the counter's upper edge at 0.37, so the counter covers their lowest part. Counter and
  // front overlap by 0.01 of `h`, which leaves no gap. The grooves divide the front into five: for
  // `w` 100 it starts at `x` - 47 and they fall 28.2 and 9.4 to either side of the middle. In the
  // dark the goods are gone and the roof has a duller colour.
  return [
    shadow(x, y + 2, w * 1.15, outdoorShade),
    dark ? '' : glow(x, y - h * 0.5, w * 0.66, '#ffc873', 0.5) + lightOnSnow(x, y + 8, w * 1.1),
    ...[-1, 1].map(side => rect(x + side * w * 0.44 - 4, y - h * 0.9, 8, h * 0.9, 2, town.woodDark)),
    rect(x - w * 0.44, y - h * 0.72, w * 0.88, h * 0.46, 0, dark ? '#43527a' : '#7a4f3e', { opacity: 0.55 }),
    dark ? '' : wares(x, y - h * 0.36, goods, w * 0.19),
    rect(x - w / 2, y - h * 0.37, w, h * 0.1, 4, lighter(town.wood, 0.12)),
    rect(x - w * 0.47, y - h * 0.28, w * 0.94, h * 0.28, 3, across(town.wood, town.woodDark)),
    [0.2, 0.4, 0.6, 0.8]
      .map(part => line(`M${x - w * 0.47 + w * 0.94 * part} ${y - h * 0.27} V${y - 2}`, darker(town.wood, 0.3), 2))
      .join(''),
    awning(x, y - h, w * 1.08, dark ? '#8a6f86' : colour, { h: h * 0.2, poor: true }),
  ].join('');
};

/** Things that others threw away. */
export const heap = (x: number, y: number, w: number, { dark }: Open = {}) =>
  [
    shadow(x, y + 2, w * 1.2, outdoorShade),
    path(
      `M${x - w * 0.52} ${y} Q${x - w * 0.42} ${y - w * 0.34} ${x - w * 0.2} ${y - w * 0.36} Q${x - w * 0.04} ${y - w * 0.62} ${x + w * 0.12} ${y - w * 0.42} Q${x + w * 0.4} ${y - w * 0.36} ${x + w * 0.52} ${y}Z`,
      down('#8b93ad', '#5c6786'),
    ),
    emoji('couch-and-lamp', x - w * 0.23, y - w * 0.32, w * 0.36, {}, { rotate: -9 }),
    emoji('television', x + w * 0.2, y - w * 0.36, w * 0.28, {}, { rotate: 14 }),
    emoji('wheel', x + w * 0.4, y - w * 0.13, w * 0.24),
    emoji('bathtub', x - w * 0.02, y - w * 0.16, w * 0.32, {}, { rotate: 6 }),
    emoji('oil-drum', x - w * 0.41, y - w * 0.13, w * 0.26),
    emoji('canned-food', x + w * 0.2, y - w * 0.06, w * 0.14, {}, { rotate: 80 }),
    dark ? '' : emoji('raccoon', x + w * 0.01, y - w * 0.56, w * 0.26),
    drift(x + w * 0.02, y + 6, w * 1.04, dark ? w * 0.34 : 15),
    drift(x - w * 0.26, y - w * 0.42, w * 0.22, 9),
  ].join('');

/** Snowmen to throw rings at. */
export const snowman = (
  x: number,
  y: number,
  h: number,
  hat: string = town.cloth,
  scarf: string = town.red,
  ring = '',
) =>
  shadow(x, y, h * 0.75, outdoorShade) +
  circle(x, y - h * 0.24, h * 0.27, down('#ffffff', '#c4d5ee')) +
  circle(x, y - h * 0.6, h * 0.19, down('#ffffff', '#d3e0f3')) +
  (ring && ellipse(x, y - h * 0.36, h * 0.33, h * 0.09, 'none', { stroke: ring, width: h * 0.055 })) +
  rect(x - h * 0.16, y - h * 0.49, h * 0.32, h * 0.08, h * 0.04, scarf) +
  rect(x + h * 0.06, y - h * 0.46, h * 0.08, h * 0.2, h * 0.03, darker(scarf, 0.1)) +
  circle(x - h * 0.07, y - h * 0.64, h * 0.024, '#2b3146') +
  circle(x + h * 0.07, y - h * 0.64, h * 0.024, '#2b3146') +
  path(`M${x} ${y - h * 0.6} l${h * 0.17} ${h * 0.035} l${-h * 0.17} ${h * 0.03}Z`, town.orangeDark) +
  rect(x - h * 0.19, y - h * 0.79, h * 0.38, h * 0.05, h * 0.02, hat) +
  rect(x - h * 0.12, y - h * 0.97, h * 0.24, h * 0.2, h * 0.03, hat);

/** A hut on runners beside a hole in the ice. */
export const fishingHut = (x: number, y: number, w: number, { dark }: Open = {}, colour = '#4f8f9b') => {
  // Slightly taller than wide; the roof rises a further 0.2 of this above the wall.
  const h = w * 1.05;
  // Upper left corner of the wall, not of the roof, which reaches 9 further out on both sides.
  const [l, top] = [x - w / 2, y - h];
  // The wall stops 5 above `y` because the runner, 6 thick around `y` - 2, begins right there.
  // Make one thicker or move it and the other has to follow, or a gap opens. The window is painted
  // over the grooves, and the roof comes down 6 over the wall to hide its upper edge.
  return [
    shadow(x, y + 2, w * 1.4, outdoorShade),
    dark ? '' : glow(x, y - h * 0.5, w * 0.9, '#ffc873', 0.45),
    rect(l, top, w, h - 5, 3, across(lighter(colour, 0.12), darker(colour, 0.12))),
    [0.25, 0.5, 0.75].map(part => line(`M${l + w * part} ${top} V${y - 6}`, darker(colour, 0.15), 1.6)).join(''),
    pane(x - w * 0.2, top + h * 0.26, w * 0.4, h * 0.26, colour, !dark),
    line(`M${l - 8} ${y - 2} H${l + w + 8}`, town.woodDark, 6),
    path(`M${l - 9} ${top + 6} L${l + 4} ${top - h * 0.2} H${l + w - 4} L${l + w + 9} ${top + 6}Z`, '#365c70'),
    ledge(x, top - h * 0.06, w * 1.1, h * 0.14),
  ].join('');
};
/**
 * The hut is placed in proportion to the pond: with `w` 300 it is 102 wide, 75 left of the middle,
 * and its foot is 72 above `y`. `dark` is handed on to both pool and hut so that they change
 * together. The second branch of the choice is the whole chain of sums, so fish, ripple, duck and
 * bucket go away as one and a drift takes their place. The ripple runs from 0.05 to 0.19 of `w`,
 * centred on the fish at 0.12.
 */
export const fishPond = (x: number, y: number, w: number, { dark }: Open = {}) =>
  [
    shadow(x, y + 4, w * 1.05, outdoorShade),
    pool(x, y - w * 0.14, w * 0.98, w * 0.3, dark),
    fishingHut(x - w * 0.25, y - w * 0.24, w * 0.34, { dark }),
    dark
      ? drift(x + w * 0.2, y - w * 0.08, w * 0.36)
      : emoji('tropical-fish', x + w * 0.12, y - w * 0.3, w * 0.22, {}, { rotate: 30 }) +
        line(`M${x + w * 0.05} ${y - w * 0.14} q${w * 0.07} ${-w * 0.05} ${w * 0.14} 0`, '#e9f7ff', 4) +
        emoji('duck', x + w * 0.3, y - w * 0.19, w * 0.19) +
        emoji('bucket', x - w * 0.02, y - w * 0.02, w * 0.15),
  ].join('');

/** A blue cave in the ice with a pool inside. */
export const iceCave = (x: number, y: number, w: number, { dark }: Open = {}) => {
  // One ice crystal, drawn around the middle of its base and then leaned over. The second shape
  // repeats its right half in a deeper blue at 40% and so makes a shaded face; it shares its
  // points with the first, and both must change together. A shard of 50 is 20 wide.
  const shard = (cx: number, base: number, h: number, lean: number) =>
    group(
      path(
        `M${-h * 0.2} 0 L${-h * 0.16} ${-h * 0.7} L0 ${-h} L${h * 0.18} ${-h * 0.66} L${h * 0.2} 0Z`,
        across('#c9efff', '#7cc0ec'),
      ) + path(`M0 ${-h} L${h * 0.18} ${-h * 0.66} L${h * 0.2} 0 H0Z`, '#4f9bd3', { opacity: 0.4 }),
      { x: cx, y: base, rotate: lean },
    );
  // The white mound comes first and the blue mouth is cut into it by painting over. What fills the
  // mouth is either boards and a deep drift, or glow, pool, seal and mask. The icicles follow the
  // arch: at 0.06 from the middle they hang from 0.442 of `w`, at 0.2 from 0.4, and their lengths
  // alternate between 13 and 21. The shards lean outwards and are painted last, in front of the
  // mound's edges.
  return [
    shadow(x, y + 3, w * 1.2, outdoorShade),
    path(
      `M${x - w * 0.54} ${y} Q${x - w * 0.5} ${y - w * 0.44} ${x - w * 0.24} ${y - w * 0.5} Q${x} ${y - w * 0.86} ${x + w * 0.26} ${y - w * 0.54} Q${x + w * 0.54} ${y - w * 0.42} ${x + w * 0.54} ${y}Z`,
      down('#ffffff', '#dcebfa', '#9fc4e8'),
    ),
    path(
      `M${x - w * 0.3} ${y} V${y - w * 0.22} Q${x - w * 0.28} ${y - w * 0.5} ${x + w * 0.02} ${y - w * 0.52} Q${x + w * 0.32} ${y - w * 0.48} ${x + w * 0.32} ${y - w * 0.2} V${y}Z`,
      down('#0f2f5c', '#1f5b97'),
    ),
    dark
      ? boards(x, y - w * 0.24, w * 0.7) + drift(x, y + 5, w * 0.86, w * 0.2)
      : glow(x, y - w * 0.12, w * 0.34, '#6fe0ff', 0.75) +
        ellipse(x, y - w * 0.05, w * 0.27, w * 0.055, down('#3fb3e4', '#a9ecff')) +
        emoji('seal', x - w * 0.01, y - w * 0.17, w * 0.28) +
        emoji('diving-mask', x - w * 0.4, y - w * 0.1, w * 0.21),
    [-0.2, -0.08, 0.06, 0.2]
      .map((part, i) =>
        path(`M${x + w * part - 5} ${y - w * (0.46 - Math.abs(part) * 0.3)} h10 l-5 ${13 + (i % 2) * 8}Z`, '#d9f3ff'),
      )
      .join(''),
    shard(x - w * 0.47, y, w * 0.3, -10),
    shard(x + w * 0.44, y, w * 0.4, 8),
    shard(x + w * 0.56, y + 2, w * 0.24, 16),
  ].join('');
};

/** A wooden seat on legs to look out for game. */
export const lookout = (x: number, y: number, h: number, { dark }: Open = {}) => {
  // The width of the cabin. Legs and roof reach further out, up to 0.72 of it on either side.
  const w = h * 0.44;
  // Floor level, on which legs, cabin and roof depend. The snowy tip is 0.54 of `h` above it,
  // which makes `h` the full height: for 200 the floor is at 92 and the tip 108 higher.
  const floor = y - h * 0.46;
  // The legs go before the cabin and floor beam, which cover their upper ends. The braces stop 6
  // below floor level, just under the beam. The snow is wider and higher than the roof, but its
  // wavy lower edge turns back early enough to leave a strip of roof showing.
  return [
    shadow(x, y, w * 1.5, outdoorShade),
    line(`M${x - w * 0.42} ${floor} L${x - w * 0.6} ${y} M${x + w * 0.42} ${floor} L${x + w * 0.6} ${y}`, town.bark, 6),
    line(
      `M${x - w * 0.52} ${y - h * 0.14} L${x + w * 0.48} ${floor + 6} M${x + w * 0.52} ${y - h * 0.14} L${x - w * 0.48} ${floor + 6}`,
      town.woodDark,
      3,
    ),
    dark ? '' : glow(x, floor - h * 0.2, w * 0.9, '#ffc873', 0.5),
    rect(x - w / 2, floor - h * 0.3, w, h * 0.3, 3, across('#a9744c', '#845738')),
    pane(x - w * 0.26, floor - h * 0.25, w * 0.52, h * 0.13, '#845738', !dark),
    rect(x - w * 0.62, floor - 3, w * 1.24, 7, 2, town.bark),
    path(
      `M${x - w * 0.68} ${floor - h * 0.28} L${x} ${floor - h * 0.5} L${x + w * 0.68} ${floor - h * 0.28}Z`,
      '#5d4052',
    ),
    path(
      `M${x - w * 0.72} ${floor - h * 0.28} L${x} ${floor - h * 0.54} L${x + w * 0.72} ${floor - h * 0.28} Q${x + w * 0.4} ${floor - h * 0.3} ${x + w * 0.3} ${floor - h * 0.37} Q${x} ${floor - h * 0.4} ${x - w * 0.24} ${floor - h * 0.35} Q${x - w * 0.4} ${floor - h * 0.28} ${x - w * 0.72} ${floor - h * 0.28}Z`,
      snowWhite,
    ),
  ].join('');
};

/** The town's car, from each side that one sees of it on its way; 0, 0 is where it stands. */
export const carViews = (colour: string = town.orangeDark) => {
  // Shared by the side view and both end views, so that the windows match.
  const glass = down('#bfe3f6', '#7fb4d8');
  // Centre and radius are both 11, so the tyre just touches the ground at 0.
  const wheel = (x: number) => circle(x, -11, 11, '#2b2a38') + circle(x, -11, 5, '#c6ced9');
  // Gives the side and end outlines the same shading, derived from the one `colour`.
  const body = (d: string) => path(d, down(lighter(colour, 0.18), colour, darker(colour, 0.15)));
  // The tree is turned by 90 because it lies along the roof; the end views draw their own,
  // unturned.
  const load = emoji('christmas-tree', 0, 0, 40, {}, { rotate: 90 });
  // The car faces left: the lamp colour is at -58 and the red light at 51. The snow on the roof
  // follows the tree and so lies over it where they meet.
  const side =
    shadow(0, 0, 124, outdoorShade) +
    body(
      'M-56 -14 Q-58 -34 -42 -36 L-24 -38 Q-16 -62 4 -62 H34 Q50 -60 54 -36 Q58 -30 57 -14 Q56 -8 50 -8 H-50 Q-56 -8 -56 -14Z',
    ) +
    path('M-18 -39 Q-10 -56 4 -56 H8 V-39Z M14 -56 H32 Q44 -54 47 -39 H14Z', glass) +
    rect(-58, -28, 8, 8, 3, town.lamp) +
    rect(51, -30, 6, 9, 3, town.redDeep) +
    wheel(-32) +
    wheel(32) +
    group(load, { x: 20, y: -72 }) +
    path('M-14 -61 Q12 -68 40 -61 L38 -57 H-10Z', '#ffffff');
  // Front and back share one outline and differ in the lamps and the plate between them. The tyres
  // precede the body, which hides them down to about -6; their lower ends reach 2 below the ground
  // line.
  const end = (front: boolean) =>
    shadow(0, 0, 84, outdoorShade) +
    rect(-33, -16, 14, 18, 5, '#2b2a38') +
    rect(19, -16, 14, 18, 5, '#2b2a38') +
    body(
      'M-36 -12 V-34 Q-36 -42 -28 -43 L-22 -62 Q-20 -67 -14 -67 H14 Q20 -67 22 -62 L28 -43 Q36 -42 36 -34 V-12 Q36 -6 30 -6 H-30 Q-36 -6 -36 -12Z',
    ) +
    path('M-23 -44 L-18 -60 H18 L23 -44Z', glass) +
    [-1, 1].map(s => rect(s * 27 - 6, -35, 12, 10, 4, front ? town.lamp : town.redDeep)).join('') +
    rect(-14, -20, 28, 9, 3, front ? darker(colour, 0.3) : town.cream) +
    group(emoji('christmas-tree', 0, 0, 38), { y: -82 }) +
    path('M-19 -65 Q0 -72 19 -65 L16 -61 H-16Z', '#ffffff');
  // The keys are directions of travel: going `down` the car shows its front, going `top` its back.
  // The side view is built around x 0, so mirroring it for `right` keeps it in place.
  return { left: side, right: group(side, { scale: [-1, 1] }), down: end(true), top: end(false) };
};

/** A board on two posts; the text on it is a label. */
export const signBoard = (w: number, h: number, colour: string = town.woodDark) =>
  rect(1, 5, w - 2, h - 6, 12, darker(colour, 0.45)) +
  rect(1, 2, w - 2, h - 7, 12, down(lighter(colour, 0.12), darker(colour, 0.06))) +
  rect(5, 6, w - 10, h - 15, 9, 'none', { stroke: lighter(colour, 0.35), width: 1.6, opacity: 0.6 }) +
  clip(
    rect(0, 0, w, h, 12, '#fff'),
    path(
      `M0 0 H${w} V6 Q${w * 0.9} 14 ${w * 0.8} 7 Q${w * 0.66} 3 ${w * 0.5} 6 Q${w * 0.3} 12 ${w * 0.2} 6 Q${w * 0.1} 3 0 10Z`,
      '#ffffff',
    ),
  );
