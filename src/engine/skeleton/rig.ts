/*
 * Turns the names in a skeleton's data into numbers once, so that a pose can work on flat arrays
 * frame by frame. `rigOf` builds the rig and keeps it for the next figure with the same data; a
 * track's `target` says where its value belongs. `valueAt` and `displayAt` read a track at a
 * moment and rely on keys in order of time.
 */
import type { AnimationData, BoneTrack, Key, SkeletonData } from './data.ts';

const channels: BoneTrack[] = ['x', 'y', 'angle', 'scaleX', 'scaleY'];
/** Numbers that place a bone on its parent. */
export const perBone = channels.length;

export interface Track<K = Key> {
  /** A slot's number, or where the value lies among those of all bones. */
  target: number;
  keys: K[];
}

export interface Motion {
  name: string;
  duration: number;
  moves: Track[];
  displays: Track<[time: number, index: number]>[];
  opacities: Track[];
  events: { time: number; name: string }[];
}

/** A skeleton's data with numbers for names; all figures of one kind share it. */
export interface Rig {
  data: SkeletonData;
  rest: Float32Array;
  /** The number of each bone's parent, or −1; parents come first. */
  parents: number[];
  slotBones: number[];
  motions: Map<string, Motion>;
}

/**
 * Found by the data object itself: an equal copy gets a rig of its own.
 */
const rigs = new WeakMap<SkeletonData, Rig>();

export const rigOf = (data: SkeletonData): Rig => {
  const known = rigs.get(data);
  if (known) return known;
  const bones = new Map(data.bones.map(({ name }, i) => [name, i]));
  const slots = new Map(data.slots.map(({ name }, i) => [name, i]));
  const motionOf = (
    name: string,
    { duration, bones: moved = {}, slots: changed = {}, events = [] }: AnimationData,
  ): Motion => {
    const motion: Motion = { name, duration, moves: [], displays: [], opacities: [], events };
    // Unknown bones and empty tracks are left out, since `valueAt` needs a first key. The angle of
    // bone 1 lands at 1 * 5 + 2 = 7.
    for (const [bone, tracks] of Object.entries(moved))
      for (const [channel, keys] of Object.entries(tracks))
        if (bones.has(bone) && keys.length)
          motion.moves.push({ target: bones.get(bone)! * perBone + channels.indexOf(channel as BoneTrack), keys });
    for (const [slot, { display, opacity }] of Object.entries(changed)) {
      const target = slots.get(slot);
      if (target === undefined) continue;
      if (display?.length) motion.displays.push({ target, keys: display });
      if (opacity?.length) motion.opacities.push({ target, keys: opacity });
    }
    return motion;
  };
  const rig = {
    data,
    rest: Float32Array.from(
      data.bones.flatMap(({ x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 }) => [x, y, angle, scaleX, scaleY]),
    ),
    parents: data.bones.map(({ parent }) => bones.get(parent ?? '') ?? -1),
    slotBones: data.slots.map(({ bone }) => bones.get(bone) ?? 0),
    motions: new Map(Object.entries(data.animations).map(([name, animation]) => [name, motionOf(name, animation)])),
  };
  rigs.set(data, rig);
  return rig;
};

/**
 * Rests on the order of `channels`: 8 % 5 = 3 is a scale, 7 % 5 = 2 an angle.
 */
export const isScale = (target: number): boolean => target % perBone > 2;

/**
 * Holds the first value before the first key and the last one after the end. Between [0, 10] and
 * [2, 30], time 0.5 is part 0.25: linear gives 15, smooth 13.125.
 */
export const valueAt = (keys: Key[], time: number): number => {
  let next = 0;
  while (next < keys.length && keys[next][0] <= time) next++;
  if (next === 0) return keys[0][1];
  const from = keys[next - 1];
  if (next === keys.length || from[2] === 'step') return from[1];
  const to = keys[next];
  const part = (time - from[0]) / (to[0] - from[0]);
  return from[1] + (to[1] - from[1]) * (from[2] === 'linear' ? part : part * part * (3 - 2 * part));
};

/**
 * Null before the first key, so that the slot stays as it is.
 */
export const displayAt = (keys: [number, number][], time: number): number | null => {
  let index: number | null = null;
  for (const key of keys) if (key[0] <= time) index = key[1];
  return index;
};
