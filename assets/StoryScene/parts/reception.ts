// The company's reception, seen from behind its desk. 0, 0 is the screen's middle.
import {
  at,
  blend,
  box,
  cap,
  contact,
  dark,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  oval,
  part,
  poly,
  rod,
  spot,
} from '#art/brush.ts';
import { props } from '#art/people/props.ts';
import { house } from '#art/places/buildings.ts';
import { byNight } from '#art/places/light.ts';
import { gold } from '#art/places/paints.ts';
import { fence, garland, lampPost, lantern, pennant } from '#art/places/props.ts';
import { moon, skies, stars } from '#art/places/sky.ts';
import { field, icicles, peak } from '#art/places/terrain.ts';
import { forest, pines } from '#art/places/trees.ts';

/** The window at which visitors stand. */
export const hatch = { left: -300, top: -420, width: 600, height: 610 };
/**
 * This is y 190, since y grows downwards: -420 + 610. The desk top, its grain and its rear ledge
 * are measured from here and follow a change of the window, while the posts, the side panels and
 * the things on the desk have fixed places and must be moved by hand.
 */
const sill = hatch.top + hatch.height;
const opening = box(hatch.left, hatch.top, hatch.width, hatch.height);
const timber = '#a8552f';

/** From the window's upper left corner. */
export const street = [
  fill(box(0, 0, hatch.width, 360), skies.night) + stars(60, 240) + moon(500, 110),
  spot(320, 230, 330, 260, '#b088f0', 0.85),
  peak(90, 340, 220, 190, '#5a56ac', '#cdc8f4') +
    peak(480, 340, 200, 140, '#6660b8', '#d8d4fa') +
    forest(338, 40, '#3c3c8c'),
  field([340, 336, 346, 332, 340], '#c4c8f6', '#8e9ce0'),
  byNight(
    house(70, 400, 0.9, '#c8683c', 2) + house(520, 390, 0.75) + pines([180, 380, 0.6], [590, 450, 1.1]),
    '#b4bcf4',
  ),
  byNight(fence(-10, 480, 6, 2, 1.3) + lampPost(520, 520, 1.9), '#b4bcf4'),
  spot(300, 600, 330, 150, '#ffc8c4', 0.9) + spot(300, 610, 240, 90, '#ffe6c0', 0.9),
  cap(-20, 600, 150, 34) + cap(470, 602, 160, 30) + icicles(0, 8, 170, 50) + icicles(440, 8, 170, 44),
].join('');

/**
 * The opening is a second outline in the same path, and the even-odd rule turns it into a hole
 * through which the street can show. The upright stripes must not cross that hole: the three
 * outermost on either side run down to -46, just above the panels' rail, while the eleven from x
 * -300 to 300 stop at -430, ten above the window.
 */
const wall = [
  `<path d="${box(-500, -917, 1000, 1130)}${opening}" fill-rule="evenodd" fill="#f0c488"/>`,
  each(
    [-500, 300],
    x =>
      form(
        box(x, -30, 200, 240),
        '#2f8078',
        line(box(x + 30, 10, 60, 150, 5) + box(x + 110, 10, 60, 150, 5), '#1f605c', 3),
      ) + flat(box(x, -44, 200, 16), timber),
  ),
  each(17, i => line(`M${i * 60 - 480} -917V${Math.abs(i - 8) > 5 ? -46 : -430}`, '#d9a468', 14, 0.5)),
  fill(box(-500, -917, 1000, 480), down([0, '#5a2440', 0.75], [1, '#5a2440', 0])),
  each([-860, -700], y =>
    form(box(-510, y, 1020, 50), '#8a4430', line(`M-510 ${y + 25}H510`, gold, 8, 1, '0.1 40'), { by: [0, -14] }),
  ),
].join('');

/**
 * The posts stand just outside the opening, at -336 to -300 and 300 to 336, and the lintel reaches
 * down to -412, so it hides the hole's raw upper edge at -420. The lanterns hang on cords from the
 * garland's two ends; their glow is screened on, which can only brighten what lies behind it.
 */
const frame = [
  garland([-356, -650], [356, -650], 34, 15, colour => at(0, 0, pennant(colour), 0, 2.4)),
  each([-336, 300], x => form(box(x, -440, 36, 640, 4), timber, line(`M${x + 18} -420V190`, dark(timber), 5, 0.6))),
  form(
    box(-350, -474, 700, 62, 12),
    '#5a6890',
    each(12, i => dot(i * 58 - 319, -428, 4, '#c4c8e8')),
    { by: [0, -10] },
  ),
  form(box(-180, 116, 360, 76, 12), '#7a2c3c', line(box(-171, 125, 342, 52, 7), gold, 3)),
  each(
    [-1, 1],
    side =>
      line(`M${side * 356} -650V-380`, '#4a2c30', 4) +
      lantern(side * 356, -330, 2.7) +
      blend('screen', spot(side * 390, -330, 90, 110, '#ff6a3a', 0.5)),
  ),
].join('');

/**
 * Drawn with its foot at 0, 0, so that the desk can set it down anywhere. The leaves turn about a
 * point at -56, below the pot's rim at -66, and the pot comes last to hide where they meet. Only
 * the turns 20 and 0 divide by 4, which gives the two front leaves the lighter green.
 */
const plant = [
  contact(0, 0, 44),
  each([-50, 46, -22, 20, 0], turn =>
    at(
      0,
      -56,
      part('M0 0Q-30 -60 0 -116Q30 -60 0 0Z', turn % 4 ? '#3f9a6a' : '#58b878', line('M0 0V-96', '#2a7050', 2)),
      turn,
    ),
  ),
  form(
    'M-38 -66H38L28 0H-28Z',
    '#f4f8ff',
    line('M-40 -52H40M-40 -14H40', '#3f6fc4', 5) + line(oval(0, -33, 9), '#3f6fc4', 3),
  ),
].join('');

/**
 * `x` is the drawer's middle. With a width of 280 and steps of 310 in the desk, 30 of the front
 * stays visible between neighbours.
 */
const drawer = (x: number) =>
  form(box(x - 140, 716, 280, 130, 10), '#94502e', '', { by: [-5, 6] }) + rod(`M${x - 34} 770q34 26 68 0`, gold, 7);

/**
 * Painted from the front board upwards: the top covers 190 to 680 and so overlaps the front, which
 * begins at 660. The gaps in the grain widen towards the viewer by the squared term, with lines at
 * 230, 291, 362, 443, 534 and 635, which makes the flat top seem to recede.
 */
const desk = [
  form(
    box(-510, 660, 1020, 270),
    '#7a3e28',
    fill(box(-510, 660, 1020, 70), down([0, '#2a1430', 0.6], [1, '#2a1430', 0])),
  ),
  each([-310, 0, 310], drawer),
  form(
    box(-510, sill, 1020, 490),
    '#c07c44',
    [
      each(6, i => line(`M-510 ${sill + 40 + i * 56 + i * i * 5}H510`, '#8a5030', 2.4, 0.55)),
      spot(0, 320, 460, 220, '#ffd890', 0.6),
    ],
    { by: [0, -20] },
  ),
  form(box(-356, sill - 8, 712, 30, 8), '#d8975a', '', { by: [0, -8] }),
  form(
    poly([-226, 226, 226, 226, 252, 446, -252, 446], 18),
    '#2f8078',
    line(poly([-214, 238, 214, 238, 237, 434, -237, 434], 12), gold, 2.4, 0.8),
    { by: [0, -6] },
  ),
  at(-330, 300, plant) + contact(322, 340, 50) + at(312, 356, props.tea, 0, 1.5),
  line('M312 278q-12 -14 0 -26t0 -26M334 278q-10 -12 0 -24', '#fff6e6', 5, 0.7),
  form(box(-352, 478, 704, 176, 30), '#39446c', '', { by: [0, -14] }) +
    form(
      box(-352, 466, 704, 172, 30),
      '#5a6890',
      each([-330, 330], x => flat(oval(x, 490, 5) + oval(x, 614, 5), '#c4c8e8')),
      { by: [0, -4] },
    ),
].join('');

/** The window is left open. */
export const reception = wall + frame + desk;
