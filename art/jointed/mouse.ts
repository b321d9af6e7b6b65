/*
 * Builds a mouse that stands upright, waves one thing, and can run or carry another. Body and feet
 * hang separately on the root, so the body can lean while the feet step beneath it; head and arm
 * follow the body. What the mouse has in its hand is part of the arm's drawing, and changing it
 * means changing the arm's display.
 */
import { at, contact, each, fill, flat, form, line, oval, part, rod, shade, spot } from '../brush.ts';
import type { Figure } from '../figure.ts';
import { blink, eyes } from './beast.ts';
import { jointed } from './jointed.ts';

const [fur, pink, cream] = ['#b4acc8', '#f7a1a6', '#fff0d4'];
const ear = part(oval(0, 0, 19, 21), fur, fill(oval(2, 2, 12, 14), pink));
/**
 * The sole stays near y 0 for any x, and the toes point right, since the oval lies 4 ahead of x.
 */
const foot = (x: number, colour: string) => part(oval(x + 4, -5, 13, 6), colour);

/** A mouse on its hind legs, 140 tall, in a waistcoat. It waves what it `holds`, and can carry a `load` instead. */
export const uprightMouse = (waistcoat: string, holds: string, load: string): Figure => {
  // Goes from one side to the other and back, raised by 5 halfway. The feet get 14 and -14, so one
  // is in front while the other is behind.
  const stride = (from: number) => ({ x: [from, -from, from], y: [0, 5, 0] });
  // Display 0 of the arm has `holds`, display 1 `load`, which only `carry` shows. Both things are
  // drawn about their own 0, 0, which comes to lie at 44, -44, and the paw is painted over them as
  // a grip. Only the first display counts for the figure's box, so a larger `load` does not widen
  // it. The body's -18 in `run` leans it forward.
  return jointed(
    {
      shadow: { draw: contact(0, -2, 36) },
      tail: { draw: rod('M-18 -16C-52 -4 -40 -48 -58 -52Q-70 -52 -66 -40', pink, 4), pivot: [-18, -16] },
      farFoot: { draw: foot(10, shade(pink)) },
      body: {
        draw: form('M-14 -70H16Q36 -30 24 -12Q0 0 -24 -12Q-34 -34 -14 -70Z', fur, [
          fill(oval(12, -32, 16, 28), cream),
          flat('M-40 -74H0L10 -42L4 -22H-40ZM40 -74H18L14 -42L20 -22H40Z', waistcoat),
          each([-40, -30], y => flat(oval(6, y, 2.8), '#ffc83d', 1)),
        ]),
        pivot: [0, -8],
      },
      nearFoot: { draw: foot(-12, pink) },
      head: {
        draw: at(2, -86, [
          at(16, -30, ear, 14, 0.85),
          form('M-28 0C-28 -34 18 -32 28 -10L46 4Q38 26 0 24Q-28 22 -28 0Z', fur, spot(-4, 11, 13, 9, pink), {
            by: [4, -4],
          }),
          at(-24, -26, ear, -14),
          flat('M19 14h9v9h-9Z', '#ffffff', 1.2) + line('M8 9Q20 19 36 12', '#6a5070', 2),
          flat(oval(45, 2, 6), '#f4777c', 1.6) + line('M4 13l-20 3M6 17l-16 9M42 11l16 7', '#fffaf0', 1.5),
        ]),
        pivot: [0, -66],
        on: 'body',
      },
      eyes: { draw: eyes([6, -92], 20, 6.5), on: 'head' },
      arm: {
        draw: [holds, load].map(
          thing => at(44, -44, thing) + rod('M-8 -54Q10 -34 34 -42', fur, 8) + part(oval(37, -43, 6.5), pink),
        ),
        pivot: [-8, -54],
        on: 'body',
      },
    },
    {
      idle: [
        1.6,
        { eyes: blink, arm: { angle: [0, 9, 0, 9, 0] }, head: { angle: [0, 5, 0] }, tail: { angle: [0, 14, 0] } },
      ],
      run: [
        0.2,
        { body: { angle: -18, y: [0, 5, 0] }, nearFoot: stride(14), farFoot: stride(-14), tail: { angle: 30 } },
      ],
      carry: [0.6, { arm: { show: 1 }, body: { angle: [6, 2, 6], y: [0, 4, 0] }, tail: { angle: [0, 20, 0] } }],
    },
  );
};
