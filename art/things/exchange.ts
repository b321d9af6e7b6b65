/*
 * Draws the pictures of what can be traded, as strings of vector shapes on a tile of about 96 ×
 * 96. Estates put one or more houses, and extras such as pines or a pool, on snowy ground under a
 * sky; companies put an emoji on a coloured badge. The helpers only build strings, so order is
 * depth: what is joined later covers what came before. The finished pictures are looked up by id
 * in `assets`, while cotton and gas stand alone.
 */
import {
  at,
  type Body,
  box,
  cap,
  clip,
  dark,
  down,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pairs,
  part,
  poly,
  rod,
  snow,
} from '../brush.ts';
import { emoji, gloss } from '../icon.ts';

interface House {
  /** The width of the front. */
  w: number;
  /**
   * Counts the ground floor too, which has the door.
   */
  floors: number;
  wall: string;
  /** The height of the gable; none is a flat roof. */
  roof?: number;
  /**
   * Colour of the panes, lamplight unless given; 5005 has a cold blue instead.
   */
  glass?: string;
}
/**
 * Width of the side wall seen to the right of the front. It counts when the house is centred, so
 * the front alone stands left of 0.
 */
const side = 15;
const floor = 14;
const lamp = '#ffd766';

/** Seen from a corner, under snow, with its lamps lit. It stands on 0, 0. */
const house = ({ w, floors, wall, roof = 0, glass = lamp }: House) => {
  // With w 42 the whole is 57 wide: the front runs from -28.5 to 13.5 and the side wall on to
  // 28.5. Up is negative, so two floors put the top at -2 * 14 - 10 = -38.
  const left = -(w + side) / 2;
  const [right, middle, top] = [left + w, left + w / 2, -floors * floor - 10];
  // One window for each full 13 of width: 42 gives three, 54 gives four.
  const columns = Math.floor(w / 13);
  const pane = (x: number, row: number, width = 7) =>
    fill(box(x - width / 2, -18 - row * floor, width, 9, 1), glass) +
    line(box(x - width / 2, -18 - row * floor, width, 9, 1), edge(wall), 1);
  const windows = each(
    floors,
    row =>
      pane(right + side / 2, row, 5) +
      each(columns, i => {
        const x = left + ((i + 0.5) * w) / columns;
        // On the ground floor the column at half the count is the door, and all others are panes.
        // Three columns put it in the middle; four put it in the third, right of the middle.
        return row || i !== columns >> 1 ? pane(x, row) : flat(`M${x - 5} 0v-11a5 5 0 0 1 10 0V0Z`, '#8a4a2c', 1.2);
      }),
  );
  const snowOnGable = poly(
    [
      [left - 7, top + 3],
      [middle - 1, top - roof - 6],
      [middle + side + 2, top - roof - 7],
      [right + side + 7, top + 1],
      [right + 2, top + 4],
      [middle, top - roof + 1],
      [left - 3, top + 5],
    ],
    3,
  );
  // Side wall, front, windows, then roof: the snow has to come after the walls, since it hangs
  // over their upper edges. A roof of 0 takes the flat cap and has no chimney.
  return [
    flat(
      poly([
        [right, 0],
        [right + side, -2],
        [right + side, top - 2],
        [right, top],
      ]),
      dark(wall, 0.3),
      1.6,
    ),
    flat(
      poly([
        [left, 0],
        [right, 0],
        [right, top],
        [middle, top - roof],
        [left, top],
      ]),
      wall,
      1.6,
    ),
    windows,
    roof
      ? snow(snowOnGable, { w: 1.4, by: [1, -2] }) +
        flat(box(middle + side - 4, top - roof - 11, 7, 11, 1), '#c0563f', 1.2)
      : cap(left - 3, top - 2, w + side + 6, 8),
  ].join('');
};

/**
 * Three tiers from the bottom up, each 9 higher and a fifth smaller (1, 0.8, 0.6), so every tier
 * covers the tip of the one below.
 */
const pine = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    each(3, i =>
      at(
        0,
        -i * 9,
        form('M-12 0Q0 4 12 0L0 -18Z', '#1f8a80', fill('M-9 -7L-3 -9L0 -6L4 -9L9 -7L0 -20Z', '#ffffff'), {
          by: [2, -1],
          w: 1.2,
        }),
        0,
        1 - i * 0.2,
      ),
    ),
    0,
    scale,
  );

/**
 * Shared by estates and companies. An estate is clipped to it and gets its outline outside the
 * clip, which would otherwise cut off the outer half of the line.
 */
const tile = box(2, 2, 92, 92, 16);
/** A view of an estate against the sky; 0, 0 is the middle of its ground. */
const estate = (front: Body, far = '') =>
  clip(tile, [
    fill(tile, down('#4f9be8', '#c4e4fb')),
    far,
    fill('M0 72Q48 62 96 74V96H0Z', '#eef3ff'),
    fill(oval(50, 84, 40, 5), '#b4c0ee'),
    at(48, 83, front),
  ]) + line(tile, '#3f66a8', 2.4);

/**
 * Six stripes of 9, from -37 to 17, red first. The numbers fit the front of 5004, which runs from
 * -34.5 to 19.5, and don't follow when its width changes.
 */
const awning = each(6, i => flat(`M${-37 + i * 9} -30h9v9a4.5 4.5 0 0 1 -9 0Z`, i % 2 ? '#fff3dc' : '#e5483c', 1));
const pool =
  flat(oval(-12, 2, 27, 7), '#a89cb8', 1.4) +
  fill(oval(-12, 1, 22, 4.5), '#5fd8e8') +
  line('M-28 -3q-4 -4 0 -8t0 -8M-16 -3q-4 -4 0 -8t0 -8', '#ffffff', 2.6);
/**
 * Unlike the houses it is drawn in the tile's own coordinates, because `far` isn't moved to the
 * ground's middle. The snowy ground comes after it and hides its foot.
 */
const slope = [
  form(
    'M-10 80L34 12L56 44L68 30L106 80Z',
    '#9aa4e0',
    fill('M34 10L16 42L29 36L37 46L44 36L54 42ZM68 28L58 44L68 42L80 48Z', '#ffffff'),
    { w: 0 },
  ),
  line('M0 34L96 8M74 14V22', '#3f4266', 1.6),
  flat(box(65, 21, 18, 15, 4), '#ee4b3c', 1.4) + fill(box(68, 24, 12, 6, 1.5), '#d0f0ff'),
].join('');

/** A company's badge: its trade on its colour. */
const company = (trade: string, colour: string) =>
  form(tile, colour, '', { by: [2, -5] }) + flat(oval(48, 46, 35), '#fff8e8', 1.4) + emoji(trade, 48, 46, 56);

export const cotton = [
  rod('M48 90Q44 66 48 44M47 78Q30 72 25 58M47 76Q66 70 71 58', '#9a6a3e', 3),
  each(pairs([24, 48, 72, 48, 48, 24]), ([x, y]) =>
    at(
      x,
      y,
      part(fluff(0, 0, 15, 14, 5), '#ffffff') + part('M-16 6L-6 9L0 3L6 9L16 6Q12 20 0 20Q-12 20 -16 6Z', '#8fae4f'),
    ),
  ),
].join('');
/**
 * The last argument of `emoji` swaps colours: the flame's two oranges become blues.
 */
export const gas = [
  part(box(41, 8, 14, 14), '#b9c3dc') + rod('M35 8H61', '#ee4b3c', 4),
  part(box(29, 82, 38, 11, 3), '#525a80'),
  form(box(21, 18, 54, 69, 19), '#45b4dc') + gloss('M58 25Q67 28 68 38', 3),
  flat(oval(49, 55, 17), '#ffffff', 1.4) + emoji('fire', 49, 54, 27, { '#FF6723': '#2f86d8', '#FFB02E': '#8fd6ff' }),
].join('');

/** The estates and companies that the exchange trades, by the asset's id. */
export const assets: Record<number, string> = {
  5000: estate(at(0, 0, house({ w: 44, floors: 1, wall: '#c98a55', roof: 18 }), 0, 1.15)),
  5001: estate(house({ w: 42, floors: 2, wall: '#f0bd62', roof: 20 })),
  5002: estate(house({ w: 48, floors: 3, wall: '#d9694a' })),
  5003: estate([
    at(2, -2, house({ w: 42, floors: 2, wall: '#fbeed4', roof: 20 })),
    at(-22, 3, house({ w: 28, floors: 1, wall: '#4fa3dc', roof: 14 }), 0, 0.8),
    pine(34, 2, 0.9),
  ]),
  5004: estate([
    house({ w: 54, floors: 2, wall: '#2fa8a0' }),
    awning,
    flat(box(-26, -52, 32, 16, 4), '#ffc83d', 1.4),
    line('M-19 -44h18', '#c0392b', 4, 1, '2 6'),
  ]),
  5005: estate(house({ w: 40, floors: 4, wall: '#4f74c0', glass: '#c4f0ff' })),
  5006: estate([at(5, -4, house({ w: 54, floors: 2, wall: '#d0503f', roof: 13 })), pool]),
  5007: estate([at(-10, 2, house({ w: 40, floors: 1, wall: '#b9784a', roof: 15 }), 0, 0.9), pine(32, 2, 0.9)], slope),
  5100: company('fire', '#e8574a'),
  5101: company('sled', '#3b8fd1'),
  5102: company('brick', '#8a93b3'),
  5103: company('evergreen-tree', '#b9784a'),
  5104: company('light-bulb', '#6a5cc0'),
  5105: company('pick', '#2fa3a8'),
  5106: company('deer', '#6fae5a'),
  5107: company('gear', '#3a5a98'),
};
