/*
 * Turns a play into what a figure needs to move: a track of numbers for each bone, and a list of
 * times with what the person shows from then on. The keys are laid over the play's own pose and
 * solved into bones for this person, which become the tracks. The unsolved poses, with blinks and
 * speech added, become the moments.
 */
import type { BoneTrack } from '../../src/engine/skeleton/data.ts';
import type { Move, Track } from '../figure.ts';
import type { Person } from './look.ts';
import { over, type Play } from './moves.ts';
import type { Moment } from './parts.ts';
import { type Bones, of, sides, solve } from './pose.ts';

const syllable = 0.16;
const blink = 0.13;

/** An angle takes the short way from one key to the next. */
const trackOf = (values: number[], isAngle: boolean): Track => {
  const track: number[] = [];
  for (const value of values) {
    // Whole turns are added until the angle is within 180 of the one before: after 170, -170
    // becomes 190, so the bone turns by 20 and not by 340.
    const turns = isAngle ? Math.round(((track.at(-1) ?? 0) - value) / 360) : 0;
    track.push(+(value + turns * 360).toFixed(2));
  }
  return track.every(value => value === track[0]) ? track[0] : track;
};

const tracksOf = (keys: Bones[]) =>
  Object.fromEntries(
    Object.entries(keys[0]).map(([bone, first]) => {
      const names = Object.keys(first) as BoneTrack[];
      const values = (name: BoneTrack) => keys.map(key => key[bone][name]!);
      return [bone, Object.fromEntries(names.map(name => [name, trackOf(values(name), name === 'angle')]))];
    }),
  );

/** How the bones move in a play, and the moments at which something else may have to be shown. */
export const motionOf = (who: Person, play: Play): { move: Move; moments: [time: number, Moment][] } => {
  const { time = 1, keys = [{}], once, talks, events } = play;
  // A loop gets its first pose again at the end, so two keys make three poses.
  const poses = (once ? keys : [...keys, keys[0]]).map(key => over<Play>(play, key));
  const solved = poses.map(pose => solve(who, pose));
  for (const side of sides) {
    const chain = ['body', 'chest', of('arm', side), of('fore', side), of('hand', side)];
    // Undoes the turns of the whole arm in the first pose, so that a held thing starts upright;
    // `scaleX` flips the sense for a mirrored hand.
    const upright = -chain.reduce((sum, bone) => sum + solved[0][bone].angle!, 0) * solved[0][of('hand', side)].scaleX!;
    for (const bones of solved) bones[of('held', side)] = { angle: upright };
  }
  const bones = tracksOf(solved);
  const beats = Math.max(1, Math.round(time / 0.8));
  const throb = Array.from({ length: 2 * beats + 1 }, (_, i) => (i % 2 ? 1.06 : 0.98));
  bones.sign = { scaleX: throb, scaleY: throb };

  const step = time / Math.max(1, poses.length - 1);
  // An even number, so that the mouth starts shut and ends open, and the loop goes on alternating:
  // 1.6 seconds give 10.
  const syllables = talks ? 2 * Math.max(1, Math.round(time / syllable / 2)) : 0;
  const blinkAt = time > 1.5 ? time * 0.7 : time;
  const times = [
    ...keys.map((_, i) => i * step),
    ...Array.from({ length: syllables }, (_, i) => (i * time) / syllables),
    ...(blinkAt < time ? [blinkAt, blinkAt + blink] : []),
  ];
  const moments = times
    .sort((a, b) => a - b)
    .map((at): [number, Moment] => {
      // a hair later, so that rounding doesn't leave it in the stretch before
      const now = at + 1e-6;
      const speaks = Math.floor((now / time) * syllables) % 2 === 1;
      return [
        +at.toFixed(3),
        { ...poses[Math.floor(now / step)], speaks, blinks: blinkAt < time && now > blinkAt && now < blinkAt + blink },
      ];
    });
  return { move: { time, bones, events }, moments };
};
