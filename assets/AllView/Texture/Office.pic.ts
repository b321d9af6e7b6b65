/*
 * Paints a furnished room as one picture with rounded corners. The layers run from the wall
 * through the panelling and floor to the furniture, and each covers what was listed before it.
 * Everything is clipped to `card`, and only then is the outline drawn, so that the clip can't
 * halve its width.
 */
import { at, box, clip, contact, down, each, fill, form, line, oval, part, spot } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { dresser, painting, view, windowFrame } from '#art/rooms/index.ts';

/**
 * Centred on 0, 0 and 580 by 520. The export moves it by 292, 262 into a frame of 584 by 524,
 * which leaves 2 on each side for the outer 1.5 of the outline.
 */
const card = box(-290, -260, 580, 520, 22);
/**
 * The leaves all turn about one point 50 above the foot, and the pot comes after them because it
 * has to hide where they meet.
 */
const plant = [
  each([-48, -22, 4, 28, 52], (turn, i) =>
    at(
      0,
      -50,
      part('M0 0Q-26 -60 0 -116Q26 -60 0 0Z', i % 2 ? '#3f9f6c' : '#62c060', line('M0 0V-96', '#2f7a54', 2)),
      turn,
    ),
  ),
  form('M-34 -58H34L25 0H-25Z', '#3a78c8', fill(box(-34, -44, 68, 9), '#fff6dc')),
].join('');

/** Bright in the middle, where a secretary who isn't hired stands as a shadow. */
const office = [
  fill(card, down('#e8a86c', '#ffe2b0')),
  each(12, i => fill(box(-280 + i * 50, -260, 22, 400), '#fff3dc', 0.22)),
  form(
    box(-300, 50, 600, 90),
    '#2f8f86',
    each(6, i => line(box(-280 + i * 96, 70, 76, 50, 5), '#24706e', 3)),
  ),
  form(box(-300, 42, 600, 14), '#8a5440', '', { by: [0, -4] }),
  fill(box(-290, 138, 580, 122), down('#98592f', '#d9995c')),
  each(11, i => line(`M${(i - 5) * 60} 138L${(i - 5) * 92} 260`, '#7a4228', 2, 0.5)),
  at(-196, -120, view('day') + windowFrame('#8a5440'), 0, 0.72),
  at(204, -140, painting(), 0, 0.9),
  at(226, 164, dresser('good'), 0, 0.56),
  spot(0, -40, 210, 290, '#fffbe0', 0.85),
  form(oval(0, 214, 176, 36), '#c8383e', line(oval(0, 214, 156, 27), '#ffc83d', 3), { by: [0, -4] }),
  contact(-226, 226, 40) + at(-226, 228, plant),
];

export default {
  office: picture(584, 524, at(292, 262, clip(card, office) + line(card, '#6d3f28', 3))),
} satisfies Pictures;
