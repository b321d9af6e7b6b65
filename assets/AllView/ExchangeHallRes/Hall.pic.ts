/*
 * Draws the exchange hall: the room with its windows and empty board, the two charts that fit the
 * board, the arrows, and the backgrounds for rows of held assets. Charts, arrows and rows are
 * functions of colour and direction, so their variants share one geometry. The board's glass and
 * the charts have the same size, which lets the view lay a chart over the hall picture.
 */
import {
  across,
  at,
  blend,
  blur,
  box,
  cap,
  clip,
  dark,
  dot,
  down,
  each,
  fill,
  form,
  line,
  luck,
  mix,
  pairs,
  poly,
  sparkle,
  spot,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { arch, windows } from '#art/places/buildings.ts';
import { gold, white } from '#art/places/paints.ts';

/**
 * Red stands for a gain and green for a loss here.
 */
const [rise, fall, even] = ['#e2402c', '#2b9a52', '#4a72b8'];
const [brass, mahogany] = ['#e8b25a', '#3a1f22'];

/** An arched window on the town at dusk. */
const pane = (x: number) => {
  // The outline of the pane, used for both frame strokes and as the clip for the view behind it.
  const d = arch(x, 340, 170, 312);
  const towers = each(5, i => {
    // x is part of the seed, so the skyline differs from window to window but is the same at each
    // drawing.
    const [left, top] = [x - 90 + i * 37, 130 + luck(x + i) * 90];
    return (
      fill(box(left, top, 34, 220), i % 2 ? '#33307a' : '#453a8e') +
      cap(left - 1, top, 36, 7) +
      windows(left + 5, top + 14, 2, 8, '#ffd877', 7, 9)
    );
  });
  const snowfall = each(12, i => dot(x - 80 + luck(x * i) * 160, 40 + luck(x + 9 * i) * 120, 1.8, white, 0.8));
  const glass = [
    fill(d, down('#25246e', '#7a48a8', '#f08aa8')),
    snowfall,
    towers,
    line(`M${x} 0V340M${x - 90} 114h180`, mahogany, 5),
  ];
  // Both strokes are centred on the outline and the glass is painted after them, so it covers
  // their inner halves and only the outer halves remain as the frame.
  return line(d, mahogany, 24) + line(d, brass, 9) + clip(d, glass);
};
const pillar = (x: number) =>
  fill(box(x - 24, 0, 48, 330), across('#7a4a3c', '#d09868', '#8d5c48', '#4a2a34')) +
  line(`M${x - 11} 0v330M${x + 1} 0v330M${x + 13} 0v330`, '#4a2a34', 2, 0.4) +
  form(box(x - 32, 8, 64, 20, 6), brass);

/**
 * 392 by 192 around the origin, the size of a chart picture; change them together.
 */
const glass = box(-196, -96, 392, 192, 12);
const board = [
  line('M-140 -140v40M140 -140v40', brass, 6),
  blur(8, fill(box(-204, -92, 416, 216, 20), '#120c2a', 0.5)),
  form(box(-208, -108, 416, 216, 20), brass),
  fill(glass, down('#131c40', '#2a2456')),
  clip(
    glass,
    each(9, i => line(`M${i * 44 - 174} -96v192M-196 ${i * 38 - 76}h392`, '#6a7cc8', 1.2, 0.25)) +
      fill('M-196 -96H-50L-130 96H-196Z', white, 0.05),
  ),
];

/**
 * Windows stand 263 apart and the pillars midway between them. The board's centre (647, 127) is
 * (146, 38) from the middle of the 1002 by 330 picture with y up, which is where the view puts
 * `nodeChart`.
 */
const hall = [
  fill(box(0, 0, 1002, 330), down('#4a2a34', '#8a4e38')),
  each([-25, 238, 501, 764, 1027], pane),
  each([106, 369, 633, 896], pillar),
  blend('screen', spot(270, 170, 200, 190, '#ff8a4a', 0.45)),
  at(647, 127, board),
];

/** `way` is −1 for a curve that climbs. */
const chart = (way: number, colour: string, against: string) => {
  // y grows downwards, so `way` = -1 turns the series over: it runs from 66 to -58 and climbs.
  // With `way` = 1 it runs from -74 to 50, the extra 8 raising the whole curve.
  const heights = [-66, -30, -48, 6, -18, 36, 22, 58].map(y => y * way - (way > 0 ? 8 : 0));
  // Left open, so that it can be stroked as a line and also closed along the bottom for the tinted
  // area.
  const curve = `M${heights.map((y, i) => `${i * 45 - 168} ${y}`).join('L')}`;
  // The arrow head points up before it is turned: 48 degrees for the climbing curve, 132 for the
  // falling one. It sits just beyond the last point, at x = 147.
  const tip = at(
    152,
    heights[7] + 4 * way,
    form(poly([0, -26, 24, 16, -24, 16], 4), colour, '', { w: 0, by: [3, -3] }),
    90 + way * 42,
  );
  // Top and height cancel out, so every bar ends at 96, the lower edge. At y = -58 a bar starts at
  // 29 and is 67 high; at y = 50 it starts at 83 and is 13 high. Every third bar takes the
  // opposing colour.
  const bars = each(heights, (y, i) =>
    fill(box(i * 45 - 176, y / 2 + 58, 22, 38 - y / 2, 3), i % 3 === 2 ? against : colour, 0.55),
  );
  return picture(
    392,
    192,
    at(196, 96, [
      fill(`${curve}V96H-168Z`, down([0, colour, 0.5], [1, colour, 0])),
      bars,
      line(curve, colour, 24, 0.18) + line(curve, colour, 11) + at(0, -2, line(curve, '#fff4b8', 4)),
      tip + sparkle(178, -10 * way, 9),
    ]),
  );
};

/**
 * Kept as points and not as a path, because the loss mark below flips their y.
 */
const pointer = pairs([0, -23, 21, 2, 9, 2, 9, 21, -9, 21, -9, 2, -21, 2]);
const arrow = (colour: string, turn: number) =>
  picture(50, 50, at(25, 25, form(poly(pointer, 3), colour, '', { by: [3, -3] }), turn));

/** The row of something held; the mark tells gain from loss without the colour. */
const held = (colour: string, mark: string) => {
  // The clip gives the coloured right part the card's round corners. Its left edge slants from 334
  // at the top to 321 at the bottom.
  const card = box(2, 2, 664, 102, 22);
  return picture(
    668,
    112,
    [
      fill(box(1, 6, 666, 106, 23), dark(colour, 0.25)),
      fill(card, mix('#fffcf5', colour, 0.13)),
      clip(card, fill('M334 0H668V106H321Z', colour)),
      line(card, colour, 3),
      at(358, 29, fill(mark, white), 0, 0.8),
    ].join(''),
  );
};

/**
 * The view builds some of these names from parts, such as `row` with `Gain`, `Even` or `Loss`, so
 * renaming a key means changing it there too.
 */
export default {
  hall: picture(1002, 330, hall.join('')),
  counter: picture(
    1002,
    26,
    form(box(-20, 2, 1042, 26, 4), '#c98852', line('M0 7H1002', gold, 3, 0.7), { by: [0, -7] }),
  ),
  chartUp: chart(-1, '#ff6a2c', '#3fd07a'),
  chartDown: chart(1, '#3fd07a', '#ff6a2c'),
  arrowUp: arrow('#ea5114', 0),
  arrowDown: arrow(fall, 180),
  rowGain: held(rise, poly(pointer, 3)),
  rowEven: held(even, box(-18, -13, 36, 10, 4) + box(-18, 4, 36, 10, 4)),
  rowLoss: held(
    fall,
    poly(
      pointer.map(([x, y]) => [x, -y]),
      3,
    ),
  ),
} satisfies Pictures;
