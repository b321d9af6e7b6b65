import { animation, type Figure } from '#art/figure.ts';
import { cycle, jointed, type PartMove } from '#art/jointed/jointed.ts';
import { fire, guide, highlight } from '#art/jointed/things.ts';
import { circle, darker, down, emoji, group, line, rect, round, town } from '#art/kit.ts';
import { boards } from '#art/places/houses.ts';

const [w, h] = [216, 216];
const leaf = (side: number) => {
  const x = side < 0 ? -w / 2 : 0;
  return (
    rect(x, -h / 2, w / 2, h, 6, '#8fbbe0', { opacity: 0.34 }) +
    rect(x + 6, -h / 2 + 6, w / 2 - 12, h - 12, 4, 'none', { stroke: town.woodDark, width: 12 }) +
    line(`M${x + 8} 0 h${w / 2 - 16}`, town.woodDark, 9) +
    line(`M${x + 26} -52 l22 -22`, '#ffffff', 6, { opacity: 0.6 })
  );
};
const leaves = (left: PartMove, right: PartMove) => ({ left, right });
const open = { scaleX: 0.34, scaleY: 1.07 };

/** Two leaves before the snow: "men-1" broken open, "shan" beating in the wind, "men-2" shut and nailed, "men-3" done. */
const window = jointed(
  {
    frame: {
      draw:
        rect(-w / 2 - 9, -h / 2 - 9, w + 18, h + 18, 8, 'none', {
          stroke: down(town.bark, darker(town.bark, 0.25)),
          width: 22,
        }) +
        rect(-w / 2 - 32, h / 2 + 12, w + 64, 20, 6, darker(town.bark, 0.1)) +
        rect(-w / 2 - 26, h / 2 + 5, w + 52, 12, 6, '#f4f8ff'),
    },
    left: { draw: leaf(-1), pivot: 'left' },
    right: { draw: leaf(1), pivot: 'right' },
    board: { draw: boards(0, -24, 262, 0, '#c98f63'), opacity: 0 },
  },
  {
    'men-1': [2.6, leaves({ ...open, angle: [-4, -6, -4] }, { ...open, scaleX: [0.34, 0.42, 0.34] })],
    shan: [
      1.3,
      leaves(
        { scaleX: [0.34, 0.8, 0.5, 0.9, 0.34], scaleY: 1.04 },
        { scaleX: [0.7, 0.3, 0.86, 0.4, 0.7], scaleY: 1.04 },
      ),
    ],
    'men-2': [
      1.2,
      {
        ...leaves(
          { scaleX: [0.34, 0.8, 1, 1], scaleY: [1.07, 1, 1, 1] },
          { scaleX: [0.34, 0.8, 1, 1], scaleY: [1.07, 1, 1, 1] },
        ),
        board: { opacity: [0, 0, 255, 255], scaleX: [1.3, 1.3, 1.1, 1], scaleY: [1.3, 1.3, 1.1, 1] },
      },
    ],
    'men-3': [1, { board: { opacity: 255 } }],
  },
);

/** The box of the stove's mouth is 132 wide. */
const flames = fire(104);
const burning: Figure = {
  ...flames,
  data: { ...flames.data, animations: { fire_loop: flames.data.animations.idle! } },
};

const puff = circle(0, 0, 30, round([0, '#c9c6d2', 0.9], [0.6, '#8e8fa5', 0.7], [1, '#8e8fa5', 0]));
/** A match is struck, smoke rises, and the firewood catches fire. */
const kindling = jointed(
  {
    wood: { draw: emoji('wood', 0, -24, 78), pivot: 'bottom' },
    smoke: { draw: puff, at: [0, 40], opacity: 0 },
    flame: { draw: emoji('fire', 0, -34, 74), pivot: 'bottom', opacity: 0 },
    match: { draw: group(line('M0 0 V34', '#e7c39c', 6) + emoji('fire', 0, -12, 30), { x: 44, y: -60 }), opacity: 0 },
  },
  {
    firewood_all: [
      2.4,
      {
        match: {
          x: [0, 0, -30, -36, -36, -36, -36],
          y: [30, 10, -14, -20, -20, -20, -20],
          opacity: [0, 255, 255, 255, 0, 0, 0],
        },
        smoke: {
          y: [0, 0, 0, 0, 30, 70, 120],
          scaleX: [0.4, 0.4, 0.4, 0.6, 1, 1.5, 2],
          scaleY: [0.4, 0.4, 0.4, 0.6, 1, 1.5, 2],
          opacity: [0, 0, 0, 220, 220, 140, 0],
        },
        flame: {
          scaleX: [0.2, 0.2, 0.2, 0.4, 0.7, 1.1, 1],
          scaleY: [0.2, 0.2, 0.2, 0.4, 0.8, 1.2, 1],
          opacity: [0, 0, 0, 255, 255, 255, 255],
        },
      },
    ],
  },
  [-60, 0, 120, 110],
);

const hand = guide.hand();
/** Shows how a plank is dragged up to the bed. */
const dragHand: Figure = {
  ...hand,
  data: {
    ...hand.data,
    animations: {
      idle: animation({
        time: 2.4,
        bones: { hand: { x: [0, 0, 44, 88, 88], y: [-30, 0, 160, 320, 320] } },
        opacity: { hand: [0, 255, 255, 255, 0] },
      }),
    },
  },
};

const mouse = jointed(
  { mouse: { draw: emoji('mouse', 0, -24, 54), pivot: 'bottom' } },
  { idle: [1.6, { mouse: { x: [0, 0, 14, 14, 0], angle: [0, 5, 0, -5, 0], scaleY: cycle([1, 0.92, 1, 1.06]) } }] },
);

const radio = jointed(
  {
    radio: { draw: emoji('radio', 0, -36, 84), pivot: 'bottom' },
    note1: { draw: emoji('musical-note', 34, -70, 30), opacity: 0 },
    note2: { draw: emoji('musical-notes', -24, -74, 32), opacity: 0 },
  },
  {
    idle: [
      2.4,
      {
        radio: { scaleY: [1, 1.04, 1, 1.04, 1, 1.04, 1] },
        note1: { y: [0, 20, 44, 60], x: [0, 8, 0, 8], opacity: [0, 255, 200, 0] },
        note2: { y: [0, 0, 26, 54], x: [0, -6, 4, -8], opacity: [0, 0, 255, 0] },
      },
    ],
  },
);

export default {
  window,
  fire: burning,
  kindling,
  dragHand,
  mouse,
  radio,
  plankWindowLight: highlight(238, 62),
  plankBedLight: highlight(208, 62),
  bedLight: highlight(404, 226),
};
