/*
 * Draws and animates the band that passes over the screen between two boards. The parts are built
 * as still drawings around 0, 0, and the timeline at the end scales, turns and shifts them. Its
 * eleven keys divide 1.25 into steps of 0.125, so the medal's width is zero at the fifth key, at
 * 0.5, which is when `show` changes the tick for the arrows. Move one of these and the other must
 * follow, or the change of pictures is seen.
 */
import {
  at,
  box,
  dot,
  down,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  oval,
  poly,
  snow,
  sparkle,
  star,
} from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';

/**
 * The band is 1120 × 500 around its middle. The waves below rely on that width: 8 × 140, 5 × 224.
 */
const [half, tall] = [560, 250];

/** A drift along the band's edge; `side` is 1 below and −1 above. */
const drift = (side: number) => {
  // Runs from left to right along the edge that faces the band's middle; the minus makes it bulge
  // inwards on both sides.
  const inner = each(8, i => `q70 ${side * (-24 - 40 * luck(i + side + 4))} 140 0`);
  // Runs back from right to left and bulges away from the middle, so that the outline closes.
  const outer = each(5, i => `q-112 ${side * (24 + 34 * luck(i + 9))} -224 0`);
  // For the lower drift the outline starts at 236 and returns at 266, which hides the band's
  // straight edge at 250.
  return snow(`M${-half} ${side * (tall - 14)}${inner}v${side * 30}${outer}Z`, { by: [3, -9], w: 2.4 });
};
const bough = (top: number, reach: number) => {
  const d = `M0 ${top}L${reach} ${top + 72}Q0 ${top + 88} ${-reach} ${top + 72}Z`;
  return form(d, '#2f7f86', fill(fluff(0, top + 14, 60, reach * 0.72, 11), '#f7fbff'), { by: [7, -4] });
};
/**
 * The widest bough comes first and the narrower ones above overlap it. The foot is at 230, where
 * the lower drift, drawn later, buries it.
 */
const pine = (x: number, size: number) => at(x, tall - 20, [bough(-84, 60), bough(-122, 48), bough(-156, 35)], 0, size);
/**
 * Five waves of 224 span the whole band; `seed` gives each row its own heights.
 */
const hills = (top: number, colour: string, seed: number) =>
  fill(`M${-half} ${tall}V${top}${each(5, i => `q112 ${-50 - 110 * luck(i + seed)} 224 0`)}V${tall}Z`, colour);
/**
 * Painted from back to front. The second row of hills is scaled by -1 and so hangs upside down
 * from the upper edge, and the drifts come last to cover the edges and the trees' feet.
 */
const band = [
  fill(box(-half, -tall, 2 * half, 2 * tall), down('#22397c', '#3f6fc8', '#8fc0f0')),
  hills(110, '#7fa6e6', 2),
  at(0, 0, hills(180, '#c4d9f8', 7), 0, -1),
  each([-500, -420, -262, -338, 258, 430, 336, 510], (x, i) => pine(x, 0.75 + 0.12 * (i % 4) + 0.3 * luck(i + 3))),
  each(60, i => dot((luck(i) * 2 - 1) * half, (luck(i + 50) * 2 - 1) * 210, 2 + 3 * luck(i + 99), '#ffffff', 0.8)),
  drift(-1),
  drift(1),
].join('');

/**
 * The brown disc lies 12 lower and looks like the medal's thickness. Sixteen studs, 22.5 degrees
 * apart, sit at 135, between the coloured face at 118 and the rim at 152.
 */
const medal = (colour: string, sign: string) =>
  [
    form(oval(0, 12, 152), '#9a5a2c', '', { w: 3 }),
    form(
      oval(0, 0, 152),
      '#f6bd45',
      each(16, i => at(0, 0, dot(0, -135, 4.5, '#fff2bd'), i * 22.5)),
      { w: 3 },
    ),
    form(oval(0, 0, 118), colour, fill('M-118 -10Q0 -70 118 -30V-120H-118Z', '#ffffff', 0.14), {
      by: [-4, 9],
      lip: 0,
      w: 3,
    }),
    sign,
  ].join('');
const cream = (d: string) => at(0, 7, fill(d, '#2a1430', 0.25)) + form(d, '#fff8e6', '', { by: [2, -6], w: 3 });
const tick = cream(poly([-78, 4, -48, -26, -20, 4, 50, -66, 80, -36, -20, 64], 9));
// biome-ignore format: one outline
const arrow = (x: number) =>
  cream(poly([[x - 42, -62], [x - 2, -62], [x + 46, 0], [x - 2, 62], [x - 42, 62], [x + 4, 0]], 9));

const rays = flat(star(0, 0, 16, 206, 160, 12), '#ffe9a8', 2.4);
/**
 * Large sparkles at 215 from the middle alternate with small ones at 251.
 */
const sparks = each(8, i => at(0, 0, sparkle(0, -215 - 36 * (i % 2), i % 2 ? 18 : 30, '#ffd95e'), i * 45 + 20));
const wind = each(7, i =>
  line(`M${(luck(i + 20) * 2 - 1) * 420} ${i * 40 - 180}h${90 + 120 * luck(i)}`, '#ffffff', 4, 0.35),
);

/** A snowy band blows in with the tick of the board that is won; that turns over to "onward", and all blows out. */
export default jointed(
  {
    band: { draw: band, pivot: [0, 0] },
    wind: { draw: wind, pivot: [0, 0], on: 'band' },
    rays: { draw: rays, at: [0, 6], pivot: [0, 6] },
    medal: { draw: [medal('#5cb94b', tick), medal('#f2862a', arrow(-32) + arrow(36))], pivot: [0, 0] },
    sparks: { draw: sparks, pivot: [0, 0] },
  },
  {
    idle: [
      1.25,
      {
        band: { scaleY: [0.1, 1.08, 1, 1, 1, 1, 1, 1, 1, 1.06, 0] },
        wind: { x: [260, -260] },
        rays: {
          angle: [0, -50],
          scaleX: [0, 0.8, 1, 1, 0, 1.1, 1, 1, 0.7, 0, 0],
          scaleY: [0, 0.8, 1, 1, 0, 1.1, 1, 1, 0.7, 0, 0],
        },
        medal: {
          x: [0, 0, 0, 0, 0, 0, 0, 0, -36, 220, 700],
          y: [0, 0, 0, 0, 44, 10, 0, 0, 0, 0, 0],
          scaleX: [0.2, 1.12, 1, 1, 0, 1.14, 1, 1, 0.94, 1.1, 1.1],
          scaleY: [0.2, 1.12, 1, 1, 1.12, 1.1, 1, 1, 1.04, 0.94, 0.9],
          show: [
            [0, 0],
            [0.5, 1],
          ],
        },
        sparks: {
          scaleX: [0, 0, 0, 0, 0.5, 0.9, 1.08, 1.18, 1.24, 1.3, 1.3],
          scaleY: [0, 0, 0, 0, 0.5, 0.9, 1.08, 1.18, 1.24, 1.3, 1.3],
          opacity: [0, 0, 0, 0, 0, 255, 255, 255, 120, 0, 0],
        },
      },
    ],
  },
);
