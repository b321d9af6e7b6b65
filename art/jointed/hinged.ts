/*
 * Turns two drawings, a movable leaf and what lies behind it, into a figure that opens, shuts, is
 * knocked at and breaks. `door` and `casement` only draw the two and leave all movement to
 * `hinged`. The leaf swings by being squeezed toward its hinge, and breaks by falling while
 * splinters fly from its middle.
 */
import { at, box, dark, down, each, fill, flat, form, oval, pale, part, rod } from '../brush.ts';
import { cropped, type Drawing, type Figure, markup } from '../figure.ts';
import { gloss } from '../icon.ts';
import { jointed, type Part, type PartMove } from './jointed.ts';

const wood = '#c0844e';

/**
 * Anything that hangs on a hinge, a door or a casement: opens, closes, is broken open.
 * Both drawings lie in one coordinate system; `behind` shows once it is open.
 */
export const hinged = (leaf: Drawing, behind: Drawing, hinge: 'left' | 'right' = 'left'): Figure => {
  const turn = hinge === 'left' ? 1 : -1;
  // The measured middle counts y upwards, the parts count it downwards; hence the -y for the
  // splinters.
  const { x, y, picture } = cropped(markup(leaf));
  // Transparent at rest, which also keeps them out of the figure's box. They do not hang on the
  // leaf, so its fall does not carry them along.
  const splinters = Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((i): [string, Part] => [
      `splinter${i}`,
      {
        draw: at(0, 0, part('M-18 -5L12 -8L8 -2L19 4L-10 8Z', pale(wood, i % 2 ? 0.4 : 0.7)), i * 47),
        at: [x, -y],
        opacity: 0,
      },
    ]),
  );
  // Nothing moves in the first third, while the leaf only jerks. Then `i - 2.5` spreads the six
  // evenly to both sides: the first ends a whole leaf's width to the left, the last as far to the
  // right.
  const flying = Object.fromEntries(
    Object.keys(splinters).map((name, i): [string, PartMove] => [
      name,
      {
        x: [0, 0, (i - 2.5) * picture.width * 0.3, (i - 2.5) * picture.width * 0.4],
        y: [0, 0, 60 - (i % 3) * 30, -picture.height * 0.55],
        angle: [0, 0, 200, 360],
        opacity: [0, 255, 255, 0],
      },
    ]),
  );
  // The end of `break` and the whole of `broken`, shared so that nothing jumps between the two.
  // `turn` makes the leaf fall the other way on a right hinge.
  const gone = { angle: -84 * turn, y: -picture.height * 0.4, opacity: 0 };
  // The pivot on the hinge side holds that edge still: at 0.2, a door 190 wide keeps a strip of
  // about 38 there. `opened` repeats the last values of `open`, and `close` starts from them.
  return jointed(
    { behind: { draw: behind }, leaf: { draw: leaf, pivot: hinge }, ...splinters },
    {
      idle: [1],
      open: [0.6, { leaf: { scaleX: [1, 0.6, 0.2], scaleY: [1, 1.02, 1.04] } }],
      opened: [1, { leaf: { scaleX: 0.2, scaleY: 1.04 } }],
      close: [0.5, { leaf: { scaleX: [0.2, 0.7, 1], scaleY: [1.04, 1.02, 1] } }],
      knock: [0.5, { leaf: { x: [0, 3, -2, 3, 0] } }],
      break: [
        0.9,
        {
          leaf: {
            angle: [0, -6 * turn, -50 * turn, gone.angle],
            y: [0, 0, gone.y / 2, gone.y],
            opacity: [255, 255, 255, 0],
          },
          ...flying,
        },
      ],
      broken: [1, { leaf: gone }],
    },
  );
};

export const door = (colour = wood, w = 190, h = 460) => {
  const leaf = box(-w / 2, -h, w, h, 3);
  // a sunken panel has its shade toward the light
  const panels = each([0.07, 0.54], y =>
    form(box(-w * 0.33, (y - 1) * h, w * 0.66, h * 0.39, 6), dark(colour, 0.12), '', { by: [-6, 6] }),
  );
  // The same path is the leaf and the dark opening, so the shut door covers it exactly. The frame
  // adds 16 at the sides and on top, but nothing at the foot, which stands on y 0.
  return hinged(
    form(leaf, colour, panels) + part(oval(w * 0.4, -h * 0.5, 10), '#ffc83d'),
    form(box(-w / 2 - 16, -h - 16, w + 32, h + 16, 5), dark(colour, 0.3)) + fill(leaf, down('#2b1c38', '#54385a')),
  );
};

export const casement = (colour = wood, w = 170, h = 170) => {
  const gap = box(-w / 2, -h, w, h, 4);
  // The pane is set in by 13, but the bars start at 10, so their ends overlap the wood.
  const leaf = [
    form(gap, colour),
    flat(box(13 - w / 2, 13 - h, w - 26, h - 26, 3), '#b4e0f7'),
    gloss(`M${-w * 0.34} ${-h * 0.66}l24 -26M${w * 0.12} ${-h * 0.16}l30 -32`, 7),
    rod(`M0 ${10 - h}V-10M${10 - w / 2} ${-h / 2}H${w / 2 - 10}`, colour, 8),
  ];
  const frame = form(box(-w / 2 - 13, -h - 13, w + 26, h + 20, 6), dark(colour, 0.3));
  // The sill belongs to what lies behind: it stays when the casement swings, and covers the lower
  // edge of the frame.
  return hinged(
    leaf.join(''),
    frame + fill(gap, down('#27407b', '#6d9ad5')) + part(box(-w / 2 - 24, 0, w + 48, 16, 5), colour),
  );
};
