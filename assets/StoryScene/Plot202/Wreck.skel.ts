/*
 * Builds a jointed figure with three animations, `play1` to `play3`, one for each drawing in
 * `traces`. They share the same eight trace parts and one broken pane; `show` picks which of the
 * three drawings the parts wear. `places` sets both where the blows land and in which order they
 * appear.
 */
import { at, box, each, fill, flat, form, line, oval, pairs, star } from '#art/brush.ts';
import { jointed, type Part, type PartMove } from '#art/jointed/jointed.ts';
import { red } from '#art/places/paints.ts';
import { dagger } from '../parts/handed.ts';

/**
 * Seven copies turned by 52 degrees nearly close the circle, the last at 312. They reach about 118
 * from the middle, past the hole's outer radius of 92, and their inner ends are covered by it.
 */
const cracks = each(7, i => at(0, 0, line('M0 0l14 -44l-10 -26l18 -46M14 -44l30 -14', '#5a2a24', 4), i * 52));
const hole = cracks + form(star(0, 0, 9, 92, 56), '#f6d8a0') + flat(star(2, 4, 9, 74, 44), '#3a1c2c');

const wisp = form(
  'M-58 20C-70 -50 -10 -50 6 -120C20 -80 40 -84 44 -98C90 -20 60 70 0 70Q-50 70 -58 20Z',
  '#8fe8f0',
  fill(oval(-20, 4, 9, 14) + oval(24, 4, 9, 14) + oval(2, 38, 13, 11), '#2c2c6c'),
);
const stamp =
  form(box(-84, -84, 168, 168, 12), '#ffe27a') +
  line(box(-66, -66, 132, 132, 6), red, 10) +
  line('M-36 -36H36M-28 0H28M-40 38H40M0 -36V38', red, 13);

/** What each of the three leaves all over the room. */
const traces = [at(62, -66, dagger, -138, 1.5), at(6, -30, wisp, 0, 0.8), at(46, -40, stamp, 14, 0.55)].map(
  trace => hole + trace,
);
const places = pairs([-310, -250, 170, 330, 310, -380, -210, 270, -70, -490, -150, 540, 320, 40, 210, 580]);
/**
 * The seven strokes in `splits` start exactly at this outline's seven outer corners, so a corner
 * moved here must be moved there too.
 */
const shard = 'M-52 -8l22 -8l-8 -26l24 14l12 -30l8 34l34 -12l-14 28l30 18l-34 2l4 30l-22 -20l-16 16l-6 -22Z';
const splits =
  'M-2 -58l-10 -22l6 -34M40 -36l30 -8l36 -40M56 10l26 18l36 -2M26 42l18 26l-4 34M-12 38l-26 22l-10 46M-52 -8l-34 10l-32 -8M-38 -42l-30 -16l-20 -36';
const pane = fill(shard, '#e4f4ff', 0.6) + line(shard + splits, '#ffffff', 2);
/**
 * Eight places and seven more make 15 steps, so the last trace, appearing at step 8, stays in view
 * for steps 8 to 14.
 */
const steps = places.length + 7;

const parts = places.map(([x, y], i): [string, Part] => [`trace${i}`, { draw: traces, at: [x, y], opacity: 0 }]);
/** One blow after the other, and then a moment to see it all. */
const blows = (show: number) =>
  places.map((_, i): [string, PartMove] => {
    // The value jumps once, just after step `i`: trace 0 is hidden at step 0 and shown from step
    // 1, trace 3 from step 4.
    const track = (before: number, after: number) =>
      Array.from({ length: steps }, (_, step) => (step > i ? after : before));
    const size = track(2.4, 1 + (i % 3) * 0.16);
    // The angle scatters the traces between -30 and 29 degrees without chance: trace 0 gets -30,
    // trace 1 gets 7 and trace 2 gets -16.
    return [`trace${i}`, { show, opacity: track(0, 255), scaleX: size, scaleY: size, angle: ((i * 37) % 60) - 30 }];
  });

export default jointed(
  { pane: { draw: pane, at: [0, -110], opacity: 0 }, ...Object.fromEntries(parts) },
  Object.fromEntries(
    traces.map((_, i) => [
      `play${i + 1}`,
      [
        1.8,
        { pane: { opacity: [0, ...Array(9).fill(255)], scaleX: 2.4, scaleY: 2.4 }, ...Object.fromEntries(blows(i)) },
      ],
    ]),
  ),
);
