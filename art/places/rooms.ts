/*
 * Draws the insides of houses as strings of markup: walls and floors across the whole scene, and
 * the furniture and light that go on top. Nothing here keeps state; a scene is made by joining the
 * results, and what is joined later covers what came before, so walls and floors go first.
 * Furniture is mostly placed by the middle of its foot and measured in shares of its width, so it
 * scales as a whole. A `State` picks the parts and colours of a piece while its place and width
 * stay the same. Fires, babies and views are left to the caller, who slips them between or behind
 * the pieces.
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
  mix,
  path,
  rect,
  round,
  town,
} from '../kit.ts';
import { picture } from '../picture.ts';
import { boards } from './houses.ts';
import { pine, scatter, skies, wide } from './land.ts';

/** How well off somebody is. A broken thing has the footprint of the whole one. */
export type State = 'broken' | 'poor' | 'good';

const shade = '#2b1a12';
/**
 * A soft shadow for a foot at x, y. `w` is its whole width, and its height follows: 200 wide is 28
 * high. It fades out to nothing at the rim, and it has to be joined before the thing that stands
 * on it.
 */
const under = (x: number, y: number, w: number, strength = 0.42) =>
  ellipse(x, y, w / 2, w * 0.07, round([0, shade, strength], [0.7, shade, strength * 0.8], [1, shade, 0]));

/** What stands on the floor, drawn around its foot at 0, 0, as a picture of its own. */
export const onFloor = (width: number, height: number, drawing: string, below = 32) =>
  picture(width, height, group(drawing, { x: width / 2, y: height - below }));

/** A wall across the whole scene, down to `floor`. */
export const walls = {
  // The number of seams is rounded up, so the last can fall below the wall: for a floor at 640
  // there are 9, the last at 644. The floor has to be drawn afterwards to cover it.
  planks: (floor: number, colour: string = town.plank) =>
    rect(0, 0, wide.width, floor, 0, down(darker(colour, 0.35), colour, darker(colour, 0.12))) +
    scatter(Math.ceil(floor / 78), (a, _, i) => {
      const y = 20 + i * 78;
      // One upright joint per plank. For `a` between 0 and 1 it lies between 120 and 880, clear of
      // the scene's left edge.
      const joint = 120 + a * 760;
      return (
        rect(0, y, wide.width, 5, 0, darker(colour, 0.42), { opacity: 0.6 }) +
        rect(0, y + 5, wide.width, 3, 0, lighter(colour, 0.25), { opacity: 0.35 }) +
        line(`M${joint} ${y + 8} v66`, darker(colour, 0.4), 3, { opacity: 0.6 })
      );
    }) +
    scatter(30, (a, b, i) =>
      ellipse(a * wide.width, b * floor, 7 + (i % 4) * 2, 3, darker(colour, 0.4), { opacity: 0.35 }),
    ),
  // Motifs stand ten to a row, and every second row is shifted by half a step: number 13 is in row
  // 1, column 3, at x = 400, y = 170. The panelling is painted over the lowest 190, so motifs that
  // reach down there are hidden. A floor at 640 gives 5 rows, and the last, at y = 500, is behind
  // the panel, which begins at 450.
  paper: (floor: number, colour = '#e6b8a2', motif = 'snowflake', panel = '#f6ead6') =>
    rect(0, 0, wide.width, floor, 0, down(darker(colour, 0.2), colour)) +
    scatter(20, (_, __, i) => (i % 2 ? rect(i * 50, 0, 50, floor, 0, '#ffffff', { opacity: 0.09 }) : '')) +
    scatter(Math.floor(floor / 110) * 10, (_, __, i) =>
      emoji(
        motif,
        50 + (i % 10) * 100 + (Math.floor(i / 10) % 2) * 50,
        60 + Math.floor(i / 10) * 110,
        20,
        {},
        { opacity: 0.28 },
      ),
    ) +
    rect(0, floor - 190, wide.width, 190, 0, down(panel, darker(panel, 0.1))) +
    rect(0, floor - 200, wide.width, 14, 4, lighter(panel, 0.4)) +
    scatter(9, (_, __, i) =>
      rect(14 + i * 112, floor - 168, 92, 140, 8, 'none', { stroke: darker(panel, 0.14), width: 4 }),
    ),
  tin: (floor: number, colour = '#8a97ad') =>
    rect(0, 0, wide.width, floor, 0, down(darker(colour, 0.35), colour)) +
    scatter(42, (_, __, i) => rect(i * 24, 0, 9, floor, 0, lighter(colour, 0.3), { opacity: 0.28 })) +
    scatter(7, (a, b) => {
      // Leaves room for a patch of 170 by 120: its right edge ends by 990 and its foot at least
      // 120 above the floor. The wall must be more than 240 high, or patches start above the
      // scene.
      const [x, y] = [a * 820, b * (floor - 240)];
      // The `a` that places a patch also picks its colour, so the colour goes with the position,
      // from left to right. It has to stay under 1, since 1 would point past the last of the three
      // colours. The rivets take their column from i % 2 and their row from i > 1.
      return (
        rect(x, y, 170, 120, 4, ['#b0735a', '#6f8f9c', '#a99a6a'][Math.floor(a * 3)]!, { opacity: 0.55 }) +
        [0, 1, 2, 3].map(i => circle(x + 12 + (i % 2) * 146, y + 12 + (i > 1 ? 96 : 0), 4, '#3a4257')).join('')
      );
    }),
  stone: (floor: number, colour = '#9a95a8') =>
    rect(0, 0, wide.width, floor, 0, down(darker(colour, 0.4), darker(colour, 0.1))) +
    scatter(Math.ceil(floor / 70) * 9, (a, b, i) => {
      // Nine stones to a row, and odd rows are moved left by half a stone. Number 13 is column 4
      // in row 1, so it starts at x = 423, y = 73. The ninth stone of a shifted row still reaches
      // 1017; with fewer columns a gap would open on the right.
      const [column, row] = [i % 9, Math.floor(i / 9)];
      // `a` sets how light a stone is and `b` how strongly it shows, from 0.35 up, so that
      // neighbours differ although the grid is regular.
      return rect(column * 120 - (row % 2) * 60 + 3, row * 70 + 3, 114, 64, 14, lighter(colour, a * 0.14), {
        opacity: 0.35 + b * 0.3,
      });
    }),
};

/** The floor runs towards the viewer from `y` on. */
export const floors = {
  // The seams fan out from the middle: each one's distance from x = 500 grows 2.1 times on the way
  // down. The first runs from 50 to -445, the sixth straight down at 500, the last from 950 to
  // 1445.
  boards: (y: number, colour = '#8c5d3f') =>
    rect(0, y, wide.width, wide.height - y, 0, down(darker(colour, 0.3), colour, darker(colour, 0.1))) +
    scatter(11, (_, __, i) =>
      line(`M${50 + i * 90} ${y} L${500 + (i * 90 - 450) * 2.1} ${wide.height}`, darker(colour, 0.42), 4, {
        opacity: 0.55,
      }),
    ) +
    scatter(16, (a, b) => {
      // Keeps the short cross joints 40 away from both the wall and the lower edge. The same `b`
      // makes the nearer ones longer, as they should look in perspective.
      const at = y + 40 + b * (wide.height - y - 80);
      return line(`M${a * wide.width} ${at} h${46 + b * 30}`, darker(colour, 0.42), 4, { opacity: 0.45 });
    }),
  // One colour is laid over the whole floor and the tiles of the other are drawn onto it in
  // perspective. The last gradient darkens the floor at the wall and in front, so it has to come
  // after the tiles.
  tiles: (y: number, one = '#efe2cf', other = '#d8b99a') =>
    rect(0, y, wide.width, wide.height - y, 0, one) +
    [0, 1, 2, 3, 4, 5, 6, 7, 8]
      .map(row => {
        // Where row edge i lies, from `y` at 0 to the bottom at 9. The power squeezes the far
        // rows: the first takes about 5% of the depth, the last about 15%.
        const at = (i: number) => y + (wide.height - y) * (i / 9) ** 1.35;
        // How far the tiles have spread at row edge i, from 1 to 2.1. It uses the same power as
        // the edges' heights, which keeps the seams between columns straight from row to row; a
        // different exponent would bend them.
        const scale = (i: number) => 1 + 1.1 * (i / 9) ** 1.35;
        return Array.from({ length: 16 }, (_, i) => {
          // Sixteen columns of 100, measured from the middle: column 8 runs from 0 to 100, column
          // 0 from -800 to -700.
          const [l, r] = [(i - 8) * 100, (i - 7) * 100];
          // Tests the edge nearer to the middle at the top of the row. Rows widen downwards, so a
          // tile that is outside there is outside at its foot too and can be dropped.
          const isOutside = Math.min(Math.abs(l), Math.abs(r)) * scale(row) > wide.width / 2;
          // Every second tile stays empty, and the colour underneath makes the other half of the
          // chequers.
          if ((i + row) % 2 || isOutside) return '';
          return path(
            `M${500 + l * scale(row)} ${at(row)} L${500 + r * scale(row)} ${at(row)} L${500 + r * scale(row + 1)} ${at(row + 1)} L${500 + l * scale(row + 1)} ${at(row + 1)}Z`,
            other,
          );
        }).join('');
      })
      .join('') +
    rect(0, y, wide.width, wide.height - y, 0, down([0, shade, 0.3], [0.3, shade, 0], [1, shade, 0.2])),
};
/**
 * The board reaches 4 below `y` and so hides the seam between wall and floor; it has to be joined
 * after both. Its shadow falls onto the floor from there.
 */
export const skirting = (y: number, colour: string = town.bark, h = 20) =>
  rect(0, y - h + 4, wide.width, h, 0, down(lighter(colour, 0.12), darker(colour, 0.2))) +
  rect(0, y + 4, wide.width, 16, 0, down([0, shade, 0.35], [1, shade, 0]));
/**
 * `y` is the beam's top; it is 44 high and throws a shadow 30 further down, so keep 74 free under
 * it.
 */
export const beam = (y: number, colour: string = town.bark) =>
  rect(0, y, wide.width, 44, 0, down(lighter(colour, 0.1), colour, darker(colour, 0.25))) +
  rect(0, y + 44, wide.width, 30, 0, down([0, shade, 0.4], [1, shade, 0]));
/** Dark corners, so that the middle looks warm. */
export const corners = (strength = 0.5) =>
  rect(
    0,
    0,
    wide.width,
    wide.height,
    0,
    down([0, shade, strength], [0.25, shade, 0], [0.8, shade, 0], [1, shade, strength * 0.7]),
  ) +
  rect(
    0,
    0,
    wide.width,
    wide.height,
    0,
    across([0, shade, strength * 0.7], [0.2, shade, 0], [0.8, shade, 0], [1, shade, strength * 0.7]),
  );

/**
 * Five rings, each 8 above the last, drawn around the foot at 0, 0, so that the lean turns the
 * spring about its foot.
 */
const spring = (x: number, y: number, lean: number) =>
  group(
    [0, 1, 2, 3, 4].map(i =>
      ellipse(0, -i * 8, 10, 4.5, 'none', { stroke: i % 2 ? '#8b93a3' : '#c6ced9', width: 3.4 }),
    ),
    { x, y, rotate: lean },
  );
/** The rest stand on their foot at x, y. */
export const bed = (x: number, y: number, w: number, state: State, quilt = '#5f8fc9', wood: string = town.woodDark) => {
  // The unit for every height of the bed. For w = 300 it is 81, which makes a plain head post
  // about 170 high and the foot post about 110. The head is on the left.
  const h = w * 0.27;
  const [l, r] = [x - w / 2, x + w / 2];
  // `cx` is the post's middle. The knob sits on its top, so the whole is 15 higher than `top`.
  const post = (cx: number, top: number, colour = wood) =>
    rect(cx - 15, y - top, 30, top, 10, across(lighter(colour, 0.14), darker(colour, 0.14))) +
    circle(cx, y - top, 15, lighter(colour, 0.16));
  // Three rows of six patches that cover the quilt from 0.3 to 0.99 of the width. Colours move on
  // by 2 along a row and by 3 from row to row, out of five, so patches that share an edge differ:
  // the first row takes 0, 2, 4, 1, 3, 0 and the second begins with 3.
  const patches = () => {
    const colours = [quilt, '#e2857a', '#f0c48a', '#7fae86', '#b79ad0'];
    return Array.from({ length: 18 }, (_, i) =>
      rect(
        l + w * 0.3 + (i % 6) * w * 0.115,
        y - h * 1.66 + Math.floor(i / 6) * h * 0.4,
        w * 0.115,
        h * 0.4,
        0,
        colours[(i * 2 + Math.floor(i / 6)) % 5]!,
      ),
    ).join('');
  };
  // The outline of the quilt for both whole beds. The good one is filled with a single colour; the
  // poor one uses it to cut the patches to shape.
  const cover = `M${l + w * 0.3} ${y - h * 1.34} Q${x + w * 0.14} ${y - h * 1.8} ${r - 14} ${y - h * 1.36} V${y - h * 0.62} Q${x + w * 0.1} ${y - h * 0.36} ${l + w * 0.28} ${y - h * 0.6} Q${l + w * 0.24} ${y - h} ${l + w * 0.3} ${y - h * 1.34}Z`;
  // The wreck is complete in itself and returns early. Its right post is drawn around 0, 0 inside
  // a group, so that it leans from its foot, which `post` can't do. The springs come after the
  // mattress and seem to burst through it; the fallen quilt lies in front of them.
  if (state === 'broken')
    return [
      under(x, y + 4, w * 1.12),
      post(l + 15, h * 2.1),
      group(
        rect(-15, -h * 1.36, 30, h * 1.36, 10, across(lighter(wood, 0.14), darker(wood, 0.14))) +
          circle(0, -h * 1.36, 15, lighter(wood, 0.16)),
        { x: r - 34, y, rotate: 13 },
      ),
      path(
        `M${l + 16} ${y - h} L${x + 6} ${y - h * 0.3} L${x - 4} ${y - 4} L${l + 16} ${y - h * 0.5}Z`,
        across(wood, darker(wood, 0.1)),
      ),
      path(
        `M${r - 12} ${y - h * 0.96} L${x + 18} ${y - h * 0.3} L${x + 28} ${y - 2} L${r - 12} ${y - h * 0.46}Z`,
        across(darker(wood, 0.1), wood),
      ),
      path(`M${x - 14} ${y - h * 0.36} l12 16 l8 -12 l10 18 l10 -20 l-6 -16Z`, lighter(wood, 0.3)),
      path(
        `M${l + 20} ${y - h * 1.36} Q${x - w * 0.12} ${y - h * 1.06} ${x} ${y - h * 0.62} Q${x + w * 0.16} ${y - h * 1.1} ${r - 22} ${y - h * 1.26} L${r - 18} ${y - h * 0.9} Q${x + w * 0.14} ${y - h * 0.66} ${x} ${y - h * 0.2} Q${x - w * 0.16} ${y - h * 0.62} ${l + 18} ${y - h * 0.92}Z`,
        down('#d9d2c8', '#a79f98'),
      ),
      spring(x + w * 0.12, y - h * 0.96, 9),
      spring(x - w * 0.2, y - h * 1.08, -12),
      path(`M${l + 30} ${y - h * 1.34} q22 -30 76 -10 q14 8 4 26 q-44 4 -80 -16Z`, '#c9c1ba'),
      path(`M${x - w * 0.08} ${y - 4} q26 -30 70 -20 q34 -16 66 16 q-60 18 -136 4Z`, darker(quilt, 0.25)),
      line(`M${x + 12} ${y - 10} l16 -6 M${x + 52} ${y - 8} l18 -4`, '#ffffff', 3, { opacity: 0.3 }),
    ].join('');
  const rich = state === 'good';
  // Goes from back to front: headboard, frame, mattress, pillows, quilt, and at last the foot
  // post, which covers the quilt's end. In the poor bed a plain rectangle of the quilt's colour
  // lies under the patches, because the outline bulges a little further left than where they
  // begin.
  return [
    under(x, y + 4, w * 1.12),
    rich
      ? rect(l - 4, y - h * 2.5, 44, h * 2.5, 20, across(lighter('#b5656e', 0.14), '#8d4450'))
      : post(l + 15, h * 2.1),
    rect(l + 10, y - h * 1.02, w - 20, h * 0.8, 10, down(lighter(wood, 0.1), darker(wood, 0.14))),
    rich ? '' : boards(x + w * 0.16, y - h * 0.52, w * 0.24),
    rect(l + 22, y - h * 1.3, w - 50, h * 0.44, 14, '#f3ece2'),
    rect(l + 26, y - h * 1.72, w * 0.26, h * 0.56, h * 0.24, down('#ffffff', '#dfe3ee')),
    rich ? rect(l + 40, y - h * 1.86, w * 0.2, h * 0.54, h * 0.24, down('#ffe3d6', '#eebfae')) : '',
    rich
      ? path(cover, down(lighter(quilt, 0.16), quilt, darker(quilt, 0.16))) +
        line(
          `M${l + w * 0.3} ${y - h * 1.28} Q${l + w * 0.36} ${y - h} ${l + w * 0.31} ${y - h * 0.62}`,
          '#ffffff',
          16,
          { opacity: 0.85 },
        )
      : clip(path(cover, '#fff'), [rect(l, y - h * 2, w, h * 2, 0, quilt), patches()]) +
        path(cover, down([0, '#ffffff', 0.22], [0.5, '#ffffff', 0], [1, shade, 0.25])),
    post(r - 15, h * 1.36),
  ].join('');
};

/** Its opening is 0.6 wide, 0.4 high, and begins 0.24 of its width over the ground. A good one is enamelled, with brass. */
export const stove = (x: number, y: number, w: number, ceiling = 0, state: State = 'poor', enamel = '#5f8a7a') => {
  const h = w * 1.06;
  const good = state === 'good';
  // Only a good stove uses `enamel`. Broken and poor ones both get the same fixed greys, so
  // passing a colour has no effect on them.
  const [light, body, top] = good
    ? [lighter(enamel, 0.24), enamel, lighter(enamel, 0.5)]
    : ['#59627c', '#3d455c', '#434c66'];
  const metal = good ? town.goldDark : '#262d40';
  // Four frames of 0.215 in steps of 0.235 of the width, which centres them between -0.46 and
  // 0.46. A stove that isn't good shows a single slot in their place.
  const tiles = [0, 1, 2, 3].map(i =>
    rect(x - w * 0.46 + i * w * 0.235, y - h + w * 0.1, w * 0.215, w * 0.15, 5, 'none', {
      stroke: top,
      width: 3,
      opacity: 0.7,
    }),
  );
  // The pipe is drawn before the body, which covers its lower end. It runs from `ceiling` to the
  // stove's top, so `ceiling` must be smaller than y - h. With w = 220, y = 800 and a ceiling of
  // 100 it is 466.8 long, and its band sits in the middle at 333.4. The opening stays dark, ready
  // for a fire laid over it.
  return [
    under(x, y + 3, w * 1.3, 0.5),
    rect(x + w * 0.1, ceiling, w * 0.17, y - h - ceiling, 0, across('#59627c', '#2f374c')),
    line(`M${x + w * 0.08} ${(y - h + ceiling) / 2} h${w * 0.21}`, metal, 9),
    rect(x - w * 0.42, y - w * 0.12, w * 0.14, w * 0.12, 4, metal) +
      rect(x + w * 0.28, y - w * 0.12, w * 0.14, w * 0.12, 4, metal),
    rect(x - w / 2, y - h, w, h - w * 0.08, w * 0.1, across(light, body)),
    rect(x - w * 0.57, y - h - w * 0.06, w * 1.14, w * 0.14, w * 0.05, down(top, good ? light : '#262d40')),
    rect(x - w * 0.34, y - w * 0.7, w * 0.68, w * 0.5, w * 0.09, metal),
    rect(x - w * 0.3, y - w * 0.66, w * 0.6, w * 0.42, w * 0.06, down('#14182a', '#2b2233')),
    good ? tiles.join('') : rect(x - w * 0.2, y - w * 0.86, w * 0.4, w * 0.06, 4, '#2f374c'),
    emoji(
      'teapot',
      x - w * 0.22,
      y - h - w * 0.2,
      w * 0.36,
      good ? { '#F8312F': town.cream, '#CA0B4A': town.goldDark } : {},
    ),
  ].join('');
};
/** A stove that burns: its light on the wall and the floor. The fire itself is a thing of its own. */
export const hearth = (x: number, y: number, ceiling: number, state: State, enamel?: string) => [
  glow(x, y - 170, 380, town.warm, 0.55),
  stove(x, y, 220, ceiling, state, enamel),
  ellipse(x, y + 30, 180, 24, '#ffb95a', { opacity: 0.34 }),
];
/** What is left of a fire. */
export const ashes = (w: number) =>
  path(`M${-w / 2} 0 Q${-w * 0.3} -20 0 -18 Q${w * 0.3} -20 ${w / 2} 0 Z`, down('#a7a3ad', '#6d6875')) +
  line(`M${-w * 0.26} -9 L${w * 0.06} -19`, '#3a3038', 11) +
  line(`M${w * 0.3} -8 L${w * 0.12} -14`, '#3a3038', 9) +
  circle(w * 0.06, -19, 4, '#6a5450') +
  circle(w * 0.12, -14, 3.5, '#6a5450');

/**
 * The things share the width evenly: three on a shelf of 300 stand at -100, 0 and 100. An empty
 * name keeps its place as a gap, and an empty list gives a bare board. The board comes after the
 * things and covers their feet.
 */
export const shelf = (x: number, y: number, w: number, things: string[], size = 60, colour: string = town.bark) =>
  things
    .map((name, i) =>
      name ? emoji(name, x + (i - (things.length - 1) / 2) * (w / things.length), y - size * 0.46, size) : '',
    )
    .join('') +
  rect(x - w / 2, y, w, 16, 5, down(lighter(colour, 0.12), colour)) +
  [-0.36, 0.36].map(part => path(`M${x + w * part - 5} ${y + 15} h10 v22 Z`, darker(colour, 0.2))).join('') +
  rect(x - w / 2 + 6, y + 16, w - 12, 10, 0, down([0, shade, 0.3], [1, shade, 0]));
/** A poor one has a brick under its short leg, a good one a cloth. */
export const table = (x: number, y: number, w: number, state: State = 'poor', h = w * 0.56) => {
  const good = state === 'good';
  const colour = good ? '#b97e4e' : town.wood;
  const step = w / 6;
  // Six scallops that run back from right to left, since the cloth's outline arrives at its right
  // side. At w = 240 each is "q-20 24 -40 0"; together they go back the full 240, so the closing
  // edge is upright.
  const hem = Array.from({ length: 6 }, () => `q${-step / 2} ${step * 0.6} ${-step} 0`).join(' ');
  // Unless the table is good, its right leg ends 12 above the ground and the brick, also 12 high,
  // fills the gap; change both together. A broken table looks like a poor one. The cloth comes
  // last, over the top and the legs.
  return [
    under(x, y + 2, w * 1.15),
    ...[-0.4, 0.4].map(part =>
      rect(x + w * part - 7, y - h, 14, h - (good || part < 0 ? 0 : 12), 4, darker(colour, 0.25)),
    ),
    good ? '' : rect(x + w * 0.4 - 15, y - 12, 30, 12, 3, town.redDark),
    rect(x - w * 0.44, y - h + 8, w * 0.88, 18, 3, darker(colour, 0.16)),
    rect(x - w / 2, y - h - 6, w, 17, 6, down(lighter(colour, 0.16), colour)),
    good
      ? path(`M${x - w / 2} ${y - h - 7} h${w} v${h * 0.34} ${hem}Z`, down('#ffffff', '#e6dff0')) +
        line(`M${x - w / 2 + 4} ${y - h * 0.8} h${w - 8}`, '#e2857a', 5)
      : '',
  ].join('');
};
/**
 * `h` is the height of the back, and the widths follow from it as well. A chair of 100 has a seat
 * 54 wide, 46 above the ground.
 */
export const chair = (x: number, y: number, h: number, state: State = 'poor', colour: string = town.wood) => {
  // `part` is the leg's distance from the middle and `top` its height, both as shares of `h`; a
  // leg with a `top` of 1 also forms the back's upright.
  const leg = (part: number, top: number) => rect(h * part - 6, -h * top, 12, h * top, 5, darker(colour, 0.16));
  // Drawn around a foot at 0, 0, so that the whole chair can tilt. In a broken one the right leg
  // stops 0.34 of the height above the ground, and the second slat of the back hangs askew.
  const body = [
    leg(-0.2, 1),
    state === 'broken' ? rect(h * 0.2 - 6, -h, 12, h * 0.66, 5, darker(colour, 0.16)) : leg(0.2, 1),
    ...(state === 'good' ? [0.94, 0.8, 0.66] : [0.94, 0.76]).map((rise, i) =>
      rect(-h * 0.22, -h * rise, h * 0.44, h * 0.1, 5, lighter(colour, 0.06), {
        rotate: state === 'broken' && i ? 14 : 0,
      }),
    ),
    rect(-h * 0.27, -h * 0.46, h * 0.54, h * 0.1, 6, lighter(colour, 0.1)),
    state === 'good' ? rect(-h * 0.25, -h * 0.53, h * 0.5, h * 0.11, 9, down('#e2857a', '#c9656e')) : '',
  ];
  // The shadow and the broken-off piece lie flat on the floor, so they stay outside the tilted
  // group. The piece is 0.34 of the height long, just what the leg lacks.
  return (
    under(x, y + 2, h * 0.7) +
    group(body, { x, y, rotate: state === 'broken' ? 7 : 0 }) +
    (state === 'broken' ? rect(x + h * 0.08, y - 10, h * 0.34, 12, 5, darker(colour, 0.2), { rotate: 8 }) : '')
  );
};
/** Drawers: fruit boxes on each other, or a dresser with its mirror. */
export const dresser = (x: number, y: number, w: number, state: State) => {
  const h = w * 0.74;
  // Broken and poor look alike here: both get the boxes.
  if (state !== 'good') {
    // `cx` is a box's middle and `cy` its foot; it is 0.62 of its width high. The dark inside goes
    // over the wood, and the thing over that.
    const box = (cx: number, cy: number, bw: number, colour: string, thing: string) =>
      rect(cx - bw / 2, cy - bw * 0.62, bw, bw * 0.62, 4, across(lighter(colour, 0.08), darker(colour, 0.1))) +
      rect(cx - bw * 0.42, cy - bw * 0.53, bw * 0.84, bw * 0.45, 3, '#4a2f22') +
      emoji(thing, cx, cy - bw * 0.26, bw * 0.42);
    // The upper box stands 0.31 of the width up, exactly the height of the lower two: 0.5 * 0.62.
    // For w = 200 those are 62 high and it stands on them at y - 62.
    return (
      under(x, y + 2, w * 1.1) +
      box(x - w * 0.25, y, w * 0.5, town.wood, 'socks') +
      box(x + w * 0.25, y, w * 0.5, '#a9744c', 'scarf') +
      box(x - w * 0.04, y - w * 0.31, w * 0.52, '#c08a5c', 'books')
    );
  }
  const colour = '#c98f63';
  // The mirror comes before the body, which hides its lower rim, so it seems to stand behind. The
  // drawers fill three rows of two; a step of 0.33 with a height of 0.28 leaves the gaps between
  // them.
  return (
    under(x, y + 2, w * 1.1) +
    ellipse(x, y - h - w * 0.3, w * 0.27, w * 0.32, colour) +
    ellipse(x, y - h - w * 0.3, w * 0.22, w * 0.27, down('#e9f6fd', '#a9cde6')) +
    line(`M${x - w * 0.1} ${y - h - w * 0.3} l${w * 0.12} ${-w * 0.14}`, '#ffffff', 7, { opacity: 0.7 }) +
    rect(x - w / 2, y - h, w, h - 8, 8, across(lighter(colour, 0.12), darker(colour, 0.1))) +
    rect(x - w * 0.54, y - h - 8, w * 1.08, 16, 6, lighter(colour, 0.24)) +
    [0, 1, 2]
      .map(i =>
        [-1, 1]
          .map(
            side =>
              rect(
                x + side * w * 0.24 - w * 0.21,
                y - h + 16 + i * (h - 26) * 0.33,
                w * 0.42,
                (h - 26) * 0.28,
                5,
                darker(colour, 0.12),
              ) + circle(x + side * w * 0.24, y - h + 16 + i * (h - 26) * 0.33 + (h - 26) * 0.14, 5, town.gold),
          )
          .join(''),
      )
      .join('') +
    emoji('lotion-bottle', x - w * 0.36, y - h - 26, 42) +
    emoji('potted-plant', x + w * 0.36, y - h - 30, 52)
  );
};
/** A baby's bed: the baby lies between what is in it and its rails. */
export const cotBedding = (x: number, y: number, w: number) =>
  under(x, y + 2, w * 1.1) +
  rect(x - w / 2 + 8, y - w * 0.42, w - 16, w * 0.2, 8, '#f7f1e6') +
  rect(x - w * 0.1, y - w * 0.46, w * 0.54, w * 0.2, 12, down(lighter('#f5c46b', 0.2), '#f5c46b')) +
  rect(x - w * 0.42, y - w * 0.5, w * 0.26, w * 0.14, 12, '#ffffff');
/**
 * Goes over the baby, so it has to be joined after it. The nine bars spread from 14 inside the
 * left edge to 14 inside the right, whatever the width.
 */
export const cotRails = (x: number, y: number, w: number) =>
  Array.from({ length: 9 }, (_, i) =>
    rect(x - w / 2 + 14 + i * ((w - 34) / 8), y - w * 0.56, 6, w * 0.42, 3, '#e7c39c'),
  ).join('') +
  [-1, 1]
    .map(side => rect(x + (side * w) / 2 - 8, y - w * 0.7, 16, w * 0.7, 7, across('#e7c39c', '#c99a6e')))
    .join('') +
  rect(x - w / 2, y - w * 0.6, w, 11, 5, '#f0d2b0') +
  rect(x - w / 2, y - w * 0.18, w, 13, 5, '#d9ae82');
/**
 * For an empty cot. With a baby in it, join cotBedding, the baby and cotRails yourself, with the
 * same x, y and w.
 */
export const cot = (x: number, y: number, w: number) => cotBedding(x, y, w) + cotRails(x, y, w);

/** Faded and patched, or with a fringe. */
export const rug = (x: number, y: number, w: number, colour = '#a33d35', state: State = 'poor') => {
  const good = state === 'good';
  const wool = good ? colour : mix(colour, '#8a6f5c', 0.3);
  // Spreads `count` things evenly over an ellipse whose half width is `part` of the rug's. The
  // 0.33 is the flatness of the rug's own outline, 0.165 to 0.5, so a `part` of 0.505 follows its
  // edge and makes the fringe.
  const around = (count: number, part: number, draw: (x: number, y: number) => string) =>
    Array.from({ length: count }, (_, i) => {
      const angle = (i * 2 * Math.PI) / count;
      return draw(x + Math.cos(angle) * w * part, y + Math.sin(angle) * w * part * 0.33);
    }).join('');
  // The fringe goes first, so that the rug covers its inner half. A rug that isn't good gets a
  // patch instead, squashed to 0.42 of its height so that it lies flat on the floor.
  return [
    good ? around(56, 0.505, (cx, cy) => circle(cx, cy, 5, '#f0c48a')) : '',
    ellipse(x, y, w / 2, w * 0.165, wool),
    ellipse(x, y, w * 0.43, w * 0.135, 'none', { stroke: good ? '#f0c48a' : '#cfae8c', width: 7 }),
    ellipse(x, y, w * 0.3, w * 0.085, lighter(wool, 0.14)),
    good
      ? around(8, 0.36, (cx, cy) => circle(cx, cy, 7, '#ffe3a0'))
      : group(
          rect(-32, -32, 64, 64, 4, '#8b97b8') +
            line(
              'M-24 -24 h10 M-4 -24 h10 M16 -24 h8 M-24 24 h10 M-4 24 h10 M16 24 h8 M-24 -6 v10 M24 -6 v10',
              '#e9eefb',
              4,
            ),
          { x: x + w * 0.26, y: y + w * 0.03, scale: [1, 0.42] },
        ),
  ].join('');
};

/**
 * The keys are also looked up in `skies` and become the keys of what `views` returns, so a new
 * hour needs a sky of the same name.
 */
const hours = {
  day: { hills: '#a9c1e0', trees: '#4a7d8e', snow: down('#ffffff', '#d9e7f6'), light: '#fff6d2' },
  night: { hills: '#44598c', trees: '#1f3a5c', snow: down('#a3b8dc', '#6f87ba'), light: '#f6f3e4' },
};
/** What a window shows by day and by night: hills in the snow. */
export const views = (w: number, h: number) =>
  Object.fromEntries(
    Object.entries(hours).map(([hour, { hills, trees, snow, light }]) => [
      hour,
      picture(
        w,
        h,
        rect(0, 0, w, h, 0, down(...skies[hour as keyof typeof hours])) +
          glow(w * 0.68, h * 0.17, 50, light, 0.5) +
          circle(w * 0.68, h * 0.17, 13, light) +
          path(
            `M0 ${h * 0.66} L${w * 0.3} ${h * 0.36} L${w * 0.5} ${h * 0.6} L${w * 0.74} ${h * 0.3} L${w} ${h * 0.6} V${h} H0Z`,
            hills,
          ) +
          pine(w * 0.17, h * 0.8, 62, trees) +
          path(`M0 ${h * 0.76} Q${w * 0.3} ${h * 0.58} ${w * 0.56} ${h * 0.73} T${w} ${h * 0.68} V${h} H0Z`, snow),
      ),
    ]),
  );
/** What falls through a window onto the floor at x, y: the light of day, or the moon's. */
export const light = (x: number, y: number, w: number) =>
  [0, 1, 2, 3]
    .map(i => {
      // Splits 0 to 3 into two columns and two rows of panes: 3 is the right one in the lower row.
      const [column, row] = [i % 2, i >> 1];
      // Turns shares of the window into a point on the floor. Further down, the light slides right
      // and widens a little. With w = 100, part 0.52 and down 0.46 land at x + 70.5, y + 27.6.
      // Share 0, 0 is x, y itself, so that is the upper left corner and not the middle.
      const at = (part: number, down: number) =>
        `${x + w * (part * (1 + down * 0.12) + down * 0.34)} ${y + w * 0.6 * down}`;
      // The gap from 0.46 to 0.52 is the shadow of the window's upright bar.
      const [left, right] = [column * 0.52, column * 0.52 + 0.46];
      // The upper row covers 0 to 0.4 and the lower 0.46 to 0.96: it is longer because it falls
      // nearer to the viewer, and the gap between them is the crossbar's shadow.
      const [top, bottom] = [row * 0.46, row * 0.46 + 0.4 + row * 0.1];
      return path(`M${at(left, top)} L${at(right, top)} L${at(right, bottom)} L${at(left, bottom)}Z`, '#fff0c4', {
        opacity: 0.17,
      });
    })
    .join('');
/** A window that stays shut: patched with boards and cloth, or with curtains and flowers. One looks through its panes. */
export const window = (x: number, y: number, w: number, h: number, state: State, curtain = '#e2857a') => {
  // In this module the name `window` means this function and not the browser's global. x, y is the
  // middle of the opening.
  const colour = state === 'good' ? '#f7efe2' : town.bark;
  // The frame has no filling, so a picture from `views` has to be joined before it to show through
  // the panes. Curtains or boards then cover the bars, and the sill and flowerpots come last. A
  // broken window is boarded up like a poor one.
  return [
    rect(x - w / 2 - 8, y - h / 2 - 8, w + 16, h + 16, 8, 'none', { stroke: colour, width: 18 }),
    line(`M${x} ${y - h / 2} v${h} M${x - w / 2} ${y - h * 0.08} h${w}`, colour, 11),
    line(`M${x - w * 0.38} ${y - h * 0.24} l26 -26`, '#ffffff', 6, { opacity: 0.5 }),
    state === 'good'
      ? path(
          `M${x - w / 2 - 24} ${y - h / 2 - 20} h${w * 0.34} q${-w * 0.02} ${h * 0.5} ${-w * 0.3} ${h * 0.78} v${h * 0.34} h${-w * 0.06}Z`,
          across(lighter(curtain, 0.1), curtain),
        ) +
        path(
          `M${x + w / 2 + 24} ${y - h / 2 - 20} h${-w * 0.34} q${w * 0.02} ${h * 0.5} ${w * 0.3} ${h * 0.78} v${h * 0.34} h${w * 0.06}Z`,
          across(curtain, lighter(curtain, 0.1)),
        ) +
        rect(x - w / 2 - 40, y - h / 2 - 32, w + 80, 14, 7, town.goldDark)
      : boards(x, y - h * 0.2, w * 1.16),
    rect(x - w / 2 - 26, y + h / 2 + 10, w + 52, 18, 6, state === 'good' ? '#ffffff' : darker(colour, 0.12)),
    state === 'good'
      ? emoji('potted-plant', x - w * 0.24, y + h / 2 - 18, 58) + emoji('tulip', x + w * 0.2, y + h / 2 - 14, 48)
      : '',
  ].join('');
};
/** Hangs from above; `y` is its light. */
export const lamp = (x: number, y: number, w: number, colour: string = town.redDark) =>
  glow(x, y, w * 2.3, town.warm, 0.4) +
  line(`M${x} 0 V${y - w * 0.4}`, '#2b2233', 5) +
  circle(x, y, w * 0.16, '#fff6cf') +
  path(
    `M${x - w / 2} ${y} Q${x - w * 0.44} ${y - w * 0.44} ${x} ${y - w * 0.46} Q${x + w * 0.44} ${y - w * 0.44} ${x + w / 2} ${y}Z`,
    down(lighter(colour, 0.16), darker(colour, 0.12)),
  );
/**
 * x, y is the middle, since a picture hangs. The border is 0.08 of the width on all four sides.
 */
export const frame = (x: number, y: number, w: number, thing: string, colour: string = town.goldDark) =>
  rect(x - w / 2, y - w * 0.4, w, w * 0.8, 6, colour) +
  rect(x - w * 0.42, y - w * 0.32, w * 0.84, w * 0.64, 3, '#fdf6e8') +
  emoji(thing, x, y, w * 0.54);
/** Something that lies about. */
export const thing = (name: string, x: number, y: number, size: number) =>
  under(x, y, size * 1.05) + emoji(name, x, y - size * 0.44, size);
