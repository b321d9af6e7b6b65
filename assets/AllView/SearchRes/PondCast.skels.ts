/*
 * Animates an angler at a hole in the ice, his rod and catch, and a shoal under the ice. Short
 * lists of beats drive both the man's poses and the rod's joints, so hands, rod, line and hook
 * agree at each key. From the raised rod the code works back to the swing and length of line that
 * hold the hook over the hole. Waiting loops; the two playing acts run once, and the longer one
 * adds four more leaping fish.
 */
import { at, box, clip, dot, each, fill, line, oval, type Point, part, rod } from '#art/brush.ts';
import { cropped } from '#art/figure.ts';
import { jointed, type PartMove } from '#art/jointed/jointed.ts';
import type { Mood } from '#art/people/moods.ts';
import type { Act } from '#art/people/person.ts';
import { soft } from '#art/picture.ts';
import { goldFish, greenFish, pinkFish } from './parts/fish.ts';
import { along, fists, hero, holding, rays, splash, tossed } from './parts/stage.ts';

/** The longest shopping list ends above his hat. */
const seat = { x: 172, y: 938, size: 1.16 };
const grip: [number, number] = [258, 754];
/** Degrees at the grip; and from there to the bent rod's tip, how steep and how far. */
const [slope, tipSlope, tipReach] = [49, 42, 322];
const tip = along(grip, tipSlope, tipReach);
/**
 * Straight below the resting tip, so the line hangs plumb when the rod is at 0 degrees. Moving the
 * grip or the reach moves the hole as well, and the painted one must follow.
 */
const hole: [number, number] = [tip[0], 900];
const lineLength = hole[1] - tip[1];

/** How far the rod is raised, how high the hook is over the water, and what the angler makes of it. */
type Beat = [degrees: number, height: number, mood: Mood];
/**
 * First and last beat are equal, so that the rod's loop closes.
 */
const waiting: Beat[] = [
  [0, 0, 'happy'],
  [2, 8, 'happy'],
  [0, 0, 'happy'],
];
const biting: Beat[] = [
  [0, 0, 'calm'],
  [-6, -12, 'surprised'],
  [2, 4, 'surprised'],
  [-9, -16, 'stern'],
];
/**
 * A height above 99 is what marks the fish as caught; the beats before stay far below that, and
 * these far above.
 */
const landed: Beat[] = [
  [10, 300, 'happy'],
  [6, 270, 'glad'],
  [8, 286, 'glad'],
  [7, 276, 'glad'],
];
const one = [...biting, ...landed];
/**
 * Repeats the last two beats to keep the catch bobbing. Twelve beats in 2.5 seconds keep almost
 * the pace of eight in 1.6.
 */
const five = [...biting, ...landed, ...landed.slice(2), ...landed.slice(2)];

/**
 * `waiting` is recognised by identity, so a copy of it would be taken for an act that runs once.
 * Its last beat is dropped here because the keys of a looping person return to the first by
 * themselves, whereas the rod's moves spell out the return.
 */
const angling = (beats: Beat[], time: number): Act => ({
  time,
  once: beats !== waiting,
  seat: 89,
  feet: [
    [50, 0, -8],
    [62, 6, -22],
  ],
  keys: (beats === waiting ? beats.slice(0, -1) : beats).map(([degrees, height, mood]) => ({
    ...holding(seat, grip, slope + degrees),
    mood,
    lean: 3 - degrees * 0.7,
    tilt: -degrees * 0.7,
    gaze: height > 99 ? [5, 0] : [4, 3],
  })),
});

/** The line swings and shortens so that the hook stays over the hole. */
const tackle = (beats: Beat[]): Record<string, PartMove> => {
  // From the raised tip to the hook. For the beat [10, 300] the tip is at about (456, 500) and the
  // hook at (497, 600), which gives roughly [41, 100].
  const spans = beats.map(([degrees, height]): Point => {
    const [x, y] = along(grip, tipSlope + degrees, tipReach);
    return [hole[0] - x, hole[1] - height - y];
  });
  const lengths = spans.map(span => Math.hypot(...span));
  // The tip rides on the rod, so the rod's own degrees are taken off its swing: about 22 - 10 = 12
  // in that example. The line shrinks to 108 / 361, or 0.3. The hook hangs on the tip and not on
  // the line, so it is not squashed but has to be lifted by the difference, about 254.
  return {
    rod: { angle: beats.map(([degrees]) => degrees) },
    tip: { angle: spans.map(([x, y], i) => (Math.atan2(x, y) * 180) / Math.PI - beats[i][0]) },
    line: { scaleY: lengths.map(length => length / lineLength) },
    hook: { y: lengths.map(length => lineLength - length) },
  };
};
const catching = (beats: Beat[]): Record<string, PartMove> => {
  // One value until the catch and another from it on, with an entry for each beat so that it keeps
  // time with the rod.
  const once = (before: number, after: (i: number) => number) =>
    beats.map(([, height], i) => (height > 99 ? after(i) : before));
  const grown = once(0, () => 1);
  // Fish and splash are opaque from the start but have a scale of 0, so they grow out of the water
  // at the catch instead of fading in.
  return {
    ...tackle(beats),
    fish: { opacity: 255, scaleX: grown, scaleY: grown, angle: once(0, i => (i % 2 ? -22 : 6)) },
    shine: { opacity: once(0, () => 255), angle: [0, -50] },
    splash: { opacity: 255, scaleX: once(0, () => 1), scaleY: once(0, i => (i % 2 ? 0.8 : 1.1)) },
    ripple: { scaleX: beats.map((_, i) => (i % 2 ? 1.15 : 0.5)) },
  };
};

/**
 * Straight to 110 along the handle, then bent over to the tip. A point written into the string
 * becomes "x,y", which a path accepts.
 */
const shaft = `M${along(grip, slope, -40)}L${along(grip, slope, 110)}C${along(grip, slope, 250)} ${tip[0] - 50} ${tip[1] - 70} ${tip}`;
/** Its top touches the rod. */
const reel =
  part(oval(0, 0, 20), '#c9d6ea') +
  part(oval(0, 0, 8), '#ffc83d') +
  rod('M0 0L10 13', '#5c6684', 3) +
  dot(11, 15, 5, '#e5483c');
const leaper = (fish: string) => ({ draw: at(0, 0, fish, -70, 0.56), at: hole, opacity: 0 });
/**
 * Start and end are fractions of the act, and the sides alternate. The last fish leaves at 0.63
 * and lands at 0.99, so one more at this spacing would overrun the end. The plops of `play2` are
 * timed to these landings.
 */
const leap = (i: number, side: number) =>
  tossed(0.36 + i * 0.09, 0.72 + i * 0.09, [side * 180, 0], 200 + i * 60, side * -150);
/** Looks out of the hole at the float. */
const peeker = clip('M-70 -130H70V-10Q0 14 -70 -10Z', at(0, -10, goldFish, 76, -0.62));
/**
 * Each list ends on its first value, so the loop has no jump. A negative `far` goes with the
 * mirrored pink fish, which swims left.
 */
const swim = (far: number): PartMove => ({ x: [0, far, 0], y: [0, 8, 0, -8, 0], angle: [0, 5, -5, 5, -5, 5, 0] });
const bubbles = each(3, i => line(oval((i % 2) * 12, -i * 19, 6 - i), '#c8f6ff', 1.8, 0.7));

const angler = hero(
  seat,
  {
    colour: '#ea5540',
    trim: '#fff3dc',
    hat: 'knitted',
    hatColour: '#2fa39a',
    scarf: '#ffc83d',
    mittens: '#2fa39a',
    legs: '#3f4f86',
    warm: true,
  },
  { idle: angling(waiting, 2.6), play: angling(one, 1.6), play2: angling(five, 2.5) },
);

/**
 * The rod's fish is turned nose up and set 116 lower, which brings its mouth just under the hook.
 * The peeker is hidden by default and only `idle` shows it, so it is gone as soon as a fish bites.
 */
export default {
  angler,
  fists: fists(angler),
  rod: jointed(
    {
      shine: { draw: soft(cropped(rays(210)).picture), at: [hole[0], 740], opacity: 0 },
      ripple: { draw: line(oval(0, 0, 66, 13) + oval(0, 0, 32, 6), '#a8f0ff', 3, 0.8), at: [hole[0], 908] },
      rod: {
        draw: [
          rod(shaft, '#e8b25a', 7) + line(shaft, '#8d4a22', 7, 1, '2 44'),
          at(...along(along(grip, slope, 104), slope - 90, 18), reel, -slope),
          rod(`M${along(grip, slope, -40)}L${along(grip, slope, 126)}`, '#7d4a30', 13),
        ].join(''),
        pivot: grip,
      },
      tip: { pivot: tip, on: 'rod' },
      line: {
        draw: line(`M${tip}L${hole}`, '#1d4f8a', 4.5, 0.55) + line(`M${tip}L${hole}`, '#ffffff', 2.2),
        pivot: tip,
        on: 'tip',
      },
      hook: {
        draw:
          rod('M0 -44V-20', '#ffc83d', 3) +
          part(oval(0, -10, 14, 17), '#ffffff', fill(box(-15, -28, 30, 19), '#ee4034')),
        at: hole,
        pivot: hole,
        on: 'tip',
      },
      fish: { draw: at(0, 116, goldFish, -90, 1.15), at: hole, pivot: hole, on: 'hook', opacity: 0 },
      peeker: { draw: peeker, at: [hole[0] + 72, 908], pivot: 'bottom', opacity: 0 },
      second: leaper(greenFish),
      third: leaper(pinkFish),
      fourth: leaper(pinkFish),
      fifth: leaper(greenFish),
      splash: { draw: splash, at: [hole[0], 910], pivot: 'bottom', opacity: 0 },
    },
    {
      idle: [
        2.6,
        {
          ...tackle(waiting),
          peeker: { opacity: 255, scaleY: [0.9, 1.05, 0.95, 1.05, 0.9], angle: [0, 6, 0] },
          ripple: { scaleX: [0.4, 1.2], scaleY: [0.4, 1.2], opacity: [0, 255, 255, 0] },
        },
      ],
      play: [1.6, catching(one)],
      play2: [
        2.5,
        { ...catching(five), second: leap(0, 1), third: leap(1, -1), fourth: leap(2, 1), fifth: leap(3, -1) },
      ],
    },
  ),
  shoal: jointed(
    {
      green: { draw: at(150, 1104, greenFish, -6, 0.5) },
      pink: { draw: at(640, 1100, pinkFish, 12, -0.42) },
      gold: { draw: at(440, 1096, goldFish, -24, 0.56) },
      bubbles: { draw: bubbles, at: [250, 1120] },
    },
    {
      idle: [
        6,
        { green: swim(60), pink: swim(-40), gold: swim(24), bubbles: { y: [0, 44], opacity: [0, 255, 255, 0] } },
      ],
    },
  ),
};
