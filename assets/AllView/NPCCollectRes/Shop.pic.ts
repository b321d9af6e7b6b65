/*
 * Paints the shop in two pictures, the room behind and the counter in front, so that a figure can
 * stand between them. Both are drawn around the middle of the counter's top, with negative y going
 * up, and are moved into picture coordinates only in the export. Small wares come from shared
 * drawings and are set on shelves, in the cabinet and on the counter by their foot.
 */
import {
  at,
  blend,
  box,
  contact,
  dark,
  down,
  each,
  edge,
  fill,
  flat,
  form,
  line,
  luck,
  mix,
  oval,
  pairs,
  part,
  shade,
  spot,
} from '#art/brush.ts';
import { props } from '#art/people/props.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { gold, red, teal } from '#art/places/paints.ts';
import { lantern } from '#art/places/props.ts';
import { frost, harvest, jar, kettle, sack, shelf, view, window } from '#art/rooms/index.ts';
import { coinOnStand, crystals, goldBar, ingot, notes } from '#art/things/money.ts';

// Both stand on the counter's top: 0, 0 is its middle.

const [side, high] = [510, 1000];
const [wall, lacquer, timber] = ['#2f6f78', '#a8502f', '#7a3c30'];

/**
 * 15 boards of 68 make 1020, from -510 to 510. The picture shows only -500 to 500, so the
 * outermost edges fall outside it.
 */
const boards = each(15, i => {
  const d = box(i * 68 - side, -high, 68, high);
  return fill(d, mix(wall, shade(wall), luck(i) * 0.6)) + line(d, edge(wall), 2.4, 0.6);
});

/** A chest of many small drawers, each with its label. */
const drawers =
  form(box(-side, -330, 400, 340, 6), timber) +
  each(5, row =>
    each(5, i => {
      // Steps of 77 and 63 leave a gap of 7 between drawers of 70 by 56. The last column ends at
      // -124, inside the chest's right side at -110.
      const [x, y] = [i * 77 - side + 8, row * 63 - 318];
      return (
        part(box(x, y, 70, 56, 5), lacquer) +
        fill(box(x + 19, y + 10, 32, 14, 2), '#f6e2b8') +
        flat(oval(x + 35, y + 38, 6), gold, 1.4)
      );
    }),
  );

/**
 * Takes the point where the thing stands. These drawings have their foot near 48, 88, so that
 * point, scaled, is taken off: at 0, 0 and size 0.8 the drawing begins at -38.4, -70.4.
 */
const icon = (x: number, y: number, drawing: string, size = 0.8) => at(x - 48 * size, y - 88 * size, drawing, 0, size);
/**
 * Wares are placed from the middle of the shelf's top and painted over it.
 */
const stocked = (x: number, y: number, width: number, wares: string) => at(x, y, shelf(width) + wares);

/** Sets that she has bought already. */
const cabinet = [
  form(box(212, -270, 310, 280, 6), timber),
  each([-254, -134], y => fill(box(228, y, 290, 106, 3), down('#40202c', '#8a4a34'))),
  each([crystals('#ff6a8a'), coinOnStand, crystals('#4fd39a'), goldBar], (ware, i) =>
    icon(272 + i * 76, -150, ware, 0.76),
  ),
  each(4, i => at(262 + i * 72, -28, props.vase, 0, 0.8)),
].join('');

/**
 * Order matters here. The beams come after the harvest bundles and hide their upper ends. The
 * darkness under the ceiling covers what is painted before it, while the firelight and the
 * lanterns come later and keep their full glow.
 */
const room = [
  boards,
  drawers,
  at(-440, -330, jar('good'), 0, 0.6) + at(-320, -330, props.vase) + at(-220, -368, props.parcel, 0, 0.9),
  at(0, -610, view('night') + window('good') + frost(), 0, 0.86),
  cabinet,
  stocked(
    340,
    -560,
    400,
    at(-130, 0, kettle('#f0a044')) +
      icon(-30, 0, crystals('#b06af0')) +
      at(60, 0, props.vase) +
      at(140, 0, sack(), 0, 0.6),
  ),
  stocked(
    -340,
    -560,
    400,
    at(-130, 0, jar('good'), 0, 0.55) +
      icon(-30, 0, goldBar) +
      at(50, 0, props.gift) +
      icon(130, 0, crystals('#5cc2ff')),
  ),
  each([-420, -330, 330, 420], (x, i) => at(x, -790, harvest(i % 2 ? gold : red, 8))),
  each([-820, -960], y => form(box(-side, y, 2 * side, 44), timber, '', { by: [0, -14] })),
  fill(box(-side, -high, 2 * side, 420), down([0, '#241a48', 0.6], [1, '#241a48', 0])),
  blend('screen', spot(-130, -200, 330, 320, '#e8782a', 0.6)),
  each(
    pairs([-340, -490, 440, -450]),
    ([x, y]) =>
      line(`M${x} -780V${y}`, dark(timber), 3) +
      blend('screen', spot(x, y + 26, 100, 100, '#ff7a1a', 0.6)) +
      lantern(x, y, 2),
  ),
];

/**
 * Each book lies 21 higher than the last, just its own thickness, and every second one is pushed 8
 * to the right.
 */
const ledgers = each(['#3b6cb4', red, teal], (cover, i) =>
  at((i % 2) * 8, -i * 21, part(box(-50, -21, 100, 21, 5), cover, fill(box(-34, -16, 90, 11), '#fff0cf'))),
);

/**
 * The front starts at 24 and the top reaches down to 30, so no gap shows between them. The front
 * also runs on past the picture's lower border, at 760.
 */
const counter = [
  form(
    box(-side, 24, 2 * side, 1000),
    timber,
    each(9, i => line(box(i * 120 - 530, 60, 100, 900, 8), dark(timber), 4)),
  ),
  form(
    box(-side, -18, 2 * side, 48),
    '#e0a464',
    line('M-400 -4h150M-80 6h170M220 -6h120', '#b8763f', 2.4) + fill(box(-side, 14, 2 * side, 18), lacquer),
    { by: [0, -4] },
  ),
  contact(-316, 2, 70) + at(-326, 4, ledgers),
  contact(300, 4, 60) + icon(272, 14, notes, 0.8) + icon(336, 16, ingot, 0.7),
  at(-440, 8, props.tea) + at(446, 6, sack(), 0, 0.6),
];

/**
 * The counter keeps 80 above its top for the things on it; the ledgers need 59. NPCCollectView
 * places both pictures by these sizes, so change them together.
 */
export default {
  room: picture(1000, high, at(500, high, room)),
  counter: picture(1000, 840, at(500, 80, counter)),
} satisfies Pictures;
