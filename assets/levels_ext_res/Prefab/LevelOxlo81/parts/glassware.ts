/*
 * Draws a glowing, corked flask of a chosen shape and colour, filled to a fixed level.
 */
import { at, box, clip, crescent, down, fill, line, oval, pale, part, poly, spot } from '#art/brush.ts';

/**
 * Every outline has its mouth at y -72 and its foot at 0, so one cork and one liquid level fit
 * them all.
 */
const shapes = {
  cone: poly([-9, -72, 9, -72, 9, -50, 35, 0, -35, 0, -9, -50], 7),
  ball: 'M-9 -72H9V-56.6A29 29 0 1 1 -9 -56.6Z',
  tube: 'M-11 -72H11V-11a11 11 0 0 1 -22 0Z',
  jar: 'M-12 -72H12V-62Q28 -60 28 -46V-9Q28 0 19 0H-19Q-28 0 -28 -9V-46Q-28 -60 -12 -62Z',
};

/** Stands on x, y, and glows. */
export const flask = (shape: keyof typeof shapes, x: number, y: number, colour: string, scale = 1): string => {
  const d = shapes[shape];
  // The liquid is a plain box from y -34 down to 6, wider than any flask; the clip below gives it
  // the flask's shape.
  const inside = [
    fill(box(-40, -34, 80, 40), down(pale(colour), colour)),
    line('M-40 -34h80', pale(colour, 0.7), 3),
    fill(oval(6, -18, 4) + oval(-7, -11, 2.6) + oval(2, -46, 3), '#ffffff', 0.8),
    crescent(d, 5, 0, '#ffffff', 0.55),
  ];
  const glass = fill(d, '#d8f4ff', 0.3) + clip(d, inside) + line(d, '#d8f4ff', 3);
  return at(x, y, [spot(0, -26, 60, 58, colour, 0.42), glass, part(box(-13, -84, 26, 13, 4), '#c98852')], 0, scale);
};
