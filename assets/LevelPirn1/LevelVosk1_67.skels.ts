/*
 * Builds the figures of one level: two people with their acts, three things that burst, and a
 * mallet blow. The three breakables come from one function, so they share animation names and
 * timing and differ only in drawings and colour. The people and the blow are described directly in
 * the export.
 */
import { at, flat, star } from '#art/brush.ts';
import { jointed, type PartMove } from '#art/jointed/jointed.ts';
import { cast } from '#art/people/person.ts';
import { halo } from '#art/rooms/index.ts';
import { armed, breakables, mallet, matron, peeping, shard, slant, steward } from './parts/LevelVosk1_67.ts';

/**
 * Makes entries named shard0 to shard5. The drawings and the flights both go through it, so each
 * flight finds a part of the same name.
 */
const six = <T>(make: (i: number) => T) => Object.fromEntries([0, 1, 2, 3, 4, 5].map(i => [`shard${i}`, make(i)]));

/** Eyes blink in its crack until it bursts. */
const breakable = ({ whole, broken, colour }: (typeof breakables)['vase']) => {
  // Shared by play, idle_2 and idle_3, so the broken drawing stays up and the eyes stay hidden
  // after the burst.
  const open = { body: { show: 1 }, eyes: { opacity: 0 } };
  const flying = (i: number): PartMove => {
    // Steps of 1.05 radians spread six pieces almost evenly round a full turn, since 6 × 1.05 =
    // 6.3.
    const [x, y] = [Math.cos(i * 1.05) * 130, Math.sin(i * 1.05) * 110];
    // Piece 0 has x 130 and y 0, so it passes x 0, 91, 130 and y 0, 20, -50, and ends at opacity
    // 0.
    return { x: [0, x * 0.7, x], y: [0, y * 0.8 + 20, y - 50], angle: [0, 140, 260], opacity: [255, 255, 0] };
  };
  // The shards start at opacity 0 and idle does not touch them; only play raises them.
  return jointed(
    {
      body: { draw: [whole, broken] },
      eyes: { draw: peeping(0, -4) },
      ...six(i => ({ draw: shard(0, 0, colour, (i % 2) * 90), opacity: 0 })),
    },
    {
      idle: [2.6, { eyes: { x: [0, 0, 4, 4, 0], scaleY: [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0.1, 1, 1] } }],
      play: [0.5, { ...open, ...six(flying) }],
      idle_2: [1, open],
      idle_3: [1, open],
    },
  );
};

export default {
  steward: cast(steward, {
    animations: {
      idle: { do: 'think sly', gaze: [5, -3], lean: 3, far: { to: [70, -30], grip: 'fist' } },
      startled: {
        do: 'frightened surprised',
        lean: 0,
        hip: [0, 4],
        feet: [[-4], [6]],
        gaze: [5, -2],
        near: { to: [10, -60], reversed: false },
        far: { to: [84, -60] },
      },
      count: { do: 'point happy', time: 1.9 },
      win: 'clap',
    },
  }),
  matron: cast(matron, {
    animations: {
      idle: { do: 'idle sly up', ...armed },
      laugh: { do: 'idle glad talk', time: 1.6, ...armed, keys: [{}, { tilt: -9 }, { tilt: -3 }, { tilt: -9 }] },
      win: { do: 'laugh', ...armed },
    },
    slots: {
      chui: { at: 'heldFar', displays: [at(0, 0, halo(mallet) + mallet, slant)] },
    },
  }),
  vase: breakable(breakables.vase),
  wall: breakable(breakables.wall),
  panel: breakable(breakables.panel),
  /** It is set down to the right of what it hits, and below. */
  blow: jointed(
    {
      spark: { draw: flat(star(-74, -4, 9, 44, 22), '#ffd83d'), opacity: 0 },
      mallet: { draw: at(2, 50, mallet, -16), pivot: [2, 50] },
    },
    {
      play: [
        0.8,
        {
          mallet: { angle: [0, -28, 20, -26, 20, 8] },
          spark: { opacity: [0, 0, 255, 0, 255, 120] },
        },
      ],
    },
  ),
};
