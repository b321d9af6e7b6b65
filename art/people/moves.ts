/*
 * Holds the shared moves and turns a scene's wish, a few words or an `Act`, into one complete
 * `Play`. Each word becomes a partial play, and these are laid in order over `idle`, with the
 * wish's own fields on top. Hands are merged field by field, so a later layer can change where a
 * hand goes and keep its grip. Keys stay differences from the pose here; whoever uses the play
 * must lay each of them over it.
 */
import type { Drawing, Move } from '../figure.ts';
import { gazes, type Mood, moods } from './moods.ts';
import type { Foot, Hand, Pose } from './pose.ts';
import { props } from './props.ts';

/** A pose, and how it changes. */
export interface Play extends Pose {
  /** Seconds. */
  time?: number;
  /** Evenly spread; each says what differs from the pose. The last leads back to the first. */
  keys?: Pose[];
  /** It ends in its last key. */
  once?: boolean;
  /**
   * The mouth opens and shuts in turn for the whole time, whatever the keys do.
   */
  talks?: boolean;
  /** In both arms, its middle at 0, 0. */
  carries?: Drawing;
  /** The colour of a blanket that hides all but the head. */
  blanket?: string;
  events?: Move['events'];
}
/**
 * Fields set here go over the moves named in `do`. Own `keys` replace the shared ones as a whole,
 * while `near` and `far` are merged with what the move says of each hand.
 */
export interface Act extends Play {
  /** Shared moves, moods and gazes to start from, the later over the earlier: 'sit crying', 'walk talk', 'idle up'. */
  do?: string;
  /** In the hand that the move uses. */
  holds?: Drawing;
}

/**
 * The empty key is the pose itself, so a play with these keys swings between its pose and one with
 * a little more breath and tilt.
 */
const breathing: Pose[] = [{}, { breath: 2.4, tilt: 1.5 }];
/**
 * An even number of keys, so that the way from the last, 1.8, back to the first, -1.8, is one more
 * shake of the same size.
 */
const shivering: Pose[] = Array.from({ length: 12 }, (_, i) => ({ shift: [i % 2 ? 1.8 : -1.8, 0] }));
export const onHip: Hand = { to: [-46, -30], grip: 'fist', turn: -20 };
/**
 * Meant to be spread into a play. A plain spread doesn't merge hands, so a `near` or `far` written
 * after it in the same play would replace that whole hand.
 */
const clasped = {
  near: { to: [30, -66], grip: 'fist', turn: -10 },
  far: { to: [62, -70], grip: 'fist', turn: -30 },
} satisfies Pose;
/**
 * The parcel is in `carries` and not in a hand's `holds`, so it follows neither hand; both hands
 * have to be placed to fit it.
 */
const carrying = {
  near: { to: [40, -42], grip: 'give' },
  far: { to: [100, -52], grip: 'give', turn: -30 },
  carries: props.parcel,
} satisfies Play;
const apart: Pose['feet'] = [[-16], [16]];
/**
 * Shared by `lie`, `sleep` and the last three keys of `fall`, so that a fall ends where lying
 * begins. The -58 in the fourth key of `fall` is a small bounce before the body rests at -50.
 */
const lying = { turn: -90, shift: [190, -50], tilt: 14, feet: [[0], [-12]] } satisfies Pose;

/** Two steps: each foot goes back on the ground and forward through the air, and the arms swing against them. */
const steps = (stride: number, height: number, swing: (ahead: number) => Pose): Pose[] =>
  Array.from({ length: 8 }, (_, i) => {
    // Eight keys of 45 degrees make one full cycle. A ninth would equal the first, so the loop
    // closes without a jump.
    const phase = (i * Math.PI) / 4;
    // `at` is the foot's place in the cycle: from 0 to 180 degrees it goes back along the ground,
    // from 180 to 360 forward through the air.
    const foot = (at: number, inward: number): Foot => {
      // The sine is negative only in the second half of the cycle; without the lower limit of 0
      // the foot would be pushed into the ground during the first.
      const [ahead, raised] = [Math.cos(at), Math.max(0, -Math.sin(at))];
      // At the very front the toe tips up by 18. Toward the back it tips down for the push: at 180
      // degrees by (1 - 0.5) * 56 = 28, and at 270, the middle of the swing, by 20.
      const toe = ahead > 0.9 ? -18 : Math.max(0, -ahead - 0.5) * 56 + raised * 20;
      // A foot with its toe down has to be lifted by a part of that tilt. In `walk`, with a height
      // of 18, the highest key is at 270 degrees: 18 + 20 * 0.4 = 26.
      return [inward + stride * ahead, raised * height + (toe > 0 ? toe * 0.4 : 3), toe];
    };
    // This is 1 when the first foot is foremost and -1 when the other is. Its square moves the hip
    // at both, by 4.2 in `walk`, and by 0 as the feet pass each other. `swing` gets it with its
    // sign, so the arms go back and forth once in a cycle.
    const ahead = Math.cos(phase);
    return {
      hip: [0, (stride * ahead * ahead) / 10],
      feet: [foot(phase, 10), foot(phase + Math.PI, -10)],
      ...swing(ahead),
    };
  });

/**
 * The names are the words that `do` understands. A play needs to state only what differs from
 * `idle`, since it is laid over that. `satisfies` checks each play but keeps the exact names, on
 * which the lookups by `keyof typeof plays` depend.
 */
export const plays = {
  idle: { time: 3.2, keys: breathing },
  talk: {
    time: 1.6,
    talks: true,
    far: { grip: 'give' },
    keys: [
      { tilt: -3, far: { to: [90, -52] } },
      { tilt: 2, lean: 2, far: { to: [100, -72], turn: -10 } },
    ],
  },
  walk: {
    time: 0.8,
    lean: 4,
    keys: steps(42, 18, ahead => ({
      near: { to: [-28 - 40 * ahead, -14] },
      far: { to: [44 + 44 * ahead, -22 - 10 * ahead] },
    })),
  },
  run: {
    time: 0.48,
    lean: 14,
    tilt: -8,
    keys: steps(58, 40, ahead => ({
      shift: [0, -12 * ahead * ahead],
      near: { to: [-24 - 50 * ahead, -44], grip: 'fist' },
      far: { to: [56 + 44 * ahead, -56 - 24 * ahead], grip: 'fist' },
    })),
  },
  wave: {
    time: 0.7,
    mood: 'happy',
    lean: -3,
    tilt: -5,
    far: { grip: 'open' },
    keys: [{ far: { to: [102, -120], turn: -10 } }, { far: { to: [112, -104], turn: 20 } }],
  },
  happy: {
    time: 0.7,
    mood: 'glad',
    near: { grip: 'open', reversed: true },
    far: { grip: 'open' },
    keys: [
      { hip: [0, 12], near: { to: [-92, -112] }, far: { to: [94, -112] } },
      {
        shift: [0, -22],
        tilt: -6,
        feet: [
          [-14, 10, 24],
          [0, 4, 20],
        ],
        near: { to: [-96, -146] },
        far: { to: [100, -144] },
      },
    ],
  },
  clap: {
    time: 0.44,
    mood: 'glad',
    tilt: -4,
    keys: [
      { near: { to: [20, -66], grip: 'open', turn: -20 }, far: { to: [92, -74], grip: 'open', turn: -20 } },
      { breath: 2, near: { to: [44, -72], grip: 'open', turn: -30 }, far: { to: [70, -76], grip: 'open', turn: -20 } },
    ],
  },
  thumb: {
    time: 1.6,
    mood: 'wink',
    lean: -4,
    near: onHip,
    far: { to: [98, -72], grip: 'thumb', turn: 16 },
    keys: breathing,
  },
  laugh: {
    time: 0.36,
    mood: 'glad',
    lean: -7,
    near: { to: [0, -36] },
    far: { to: [92, -64], grip: 'open' },
    keys: [{ tilt: -8 }, { tilt: -12, breath: 4 }],
  },
  sad: {
    time: 3,
    mood: 'sad',
    lean: 7,
    near: { to: [-18, -2] },
    far: { to: [54, -6] },
    keys: [{ tilt: 6 }, { tilt: 9, breath: -2 }],
  },
  cry: {
    time: 0.5,
    mood: 'crying',
    lean: 4,
    near: { to: [-42, 8], from: 'mouth', grip: 'fist' },
    far: { to: [46, 10], from: 'mouth', grip: 'fist' },
    keys: [{ tilt: 2 }, { tilt: 5, breath: 3 }],
  },
  angry: {
    time: 0.6,
    mood: 'angry',
    lean: 6,
    near: onHip,
    far: { to: [78, -26], grip: 'fist' },
    keys: [{ feet: apart }, { breath: 3, feet: [[-16], [22, 20, -14]] }],
  },
  point: {
    time: 0.8,
    mood: 'angry',
    talks: true,
    feet: apart,
    near: onHip,
    far: { grip: 'point' },
    keys: [
      { lean: 3, far: { to: [106, -100], turn: 10 } },
      { lean: 7, far: { to: [118, -106] } },
    ],
  },
  fist: {
    time: 0.5,
    mood: 'angry',
    lean: 4,
    feet: apart,
    near: onHip,
    far: { grip: 'fist' },
    keys: [{ far: { to: [92, -112] } }, { tilt: -3, far: { to: [100, -136] } }],
  },
  frightened: {
    time: 0.9,
    mood: 'frightened',
    lean: -10,
    tilt: -4,
    hip: [-8, 6],
    near: { to: [-88, -118], grip: 'open', reversed: true },
    far: { to: [96, -106], grip: 'open', turn: -20 },
    feet: [[-6], [30, 28, -24]],
    keys: shivering,
  },
  cold: { time: 1.1, mood: 'freezing', lean: 7, tilt: 2, hip: [-4, 7], ...clasped, keys: shivering },
  /** Hands held out to a fire. */
  warm: {
    time: 2.4,
    mood: 'content',
    lean: 6,
    near: { to: [50, -64], grip: 'open', turn: -30 },
    far: { to: [108, -74], grip: 'open', turn: -34 },
    keys: breathing,
  },
  hurt: {
    time: 0.7,
    mood: 'hurt',
    near: { to: [4, -44] },
    far: { grip: 'open' },
    keys: [
      {},
      { lean: -18, tilt: -12, hip: [-16, 8], far: { to: [104, -110] }, feet: [[-24], [24, 20, -24]] },
      { lean: -8, tilt: -4, hip: [-12, 8], far: { to: [96, -70] }, feet: [[-24], [10]] },
    ],
  },
  sit: { time: 3.2, seat: 76, feet: [[44], [50]], near: { to: [20, -28] }, far: { to: [76, -34] }, keys: breathing },
  /** On the floor, the legs stretched out. */
  sprawl: {
    time: 3.2,
    seat: 0,
    lean: -4,
    feet: [
      [96, 0, -64],
      [100, 4, -70],
    ],
    near: { to: [-66, -12], grip: 'open' },
    keys: breathing,
  },
  kneel: {
    time: 1.6,
    mood: 'sad',
    kneels: true,
    feet: [
      [-40, 2, 100],
      [-36, 2, 100],
    ],
    ...clasped,
    keys: [{ lean: 4, tilt: -6 }, { lean: 12 }],
  },
  lie: {
    time: 3.2,
    mood: 'asleep',
    ...lying,
    near: { to: [0, -30] },
    far: { to: [30, -6] },
    keys: [{}, { breath: 2 }],
  },
  /** The mattress is at y 0, the head on the left. */
  sleep: { time: 3.6, mood: 'asleep', ...lying, blanket: '#5f8fc9', keys: [{ tilt: 44 }, { tilt: 47 }] },
  fall: {
    time: 0.8,
    mood: 'hurt',
    once: true,
    far: { grip: 'open' },
    keys: [
      {},
      { turn: -34, shift: [50, -34], far: { to: [110, -110] }, feet: [[0], [40, 30]] },
      {
        ...lying,
        far: { to: [100, -90] },
        feet: [
          [30, 20],
          [50, 30],
        ],
      },
      { ...lying, shift: [190, -58] },
      { ...lying, far: { to: [36, -8] } },
    ],
  },
  work: {
    time: 0.8,
    gaze: [4, 3],
    feet: apart,
    near: { to: [14, -38], grip: 'fist' },
    far: { grip: 'fist', holds: props.hammer },
    keys: [
      { lean: -3, far: { to: [96, -126] } },
      { lean: 12, hip: [0, 5], far: { to: [108, -66], turn: 10 } },
      { lean: 9, hip: [0, 4], far: { to: [106, -76] } },
    ],
  },
  carry: { time: 2.4, lean: -3, ...carrying, keys: breathing },
  haul: { time: 0.9, lean: -2, ...carrying, keys: steps(34, 14, () => ({})) },
  give: {
    time: 1.6,
    mood: 'happy',
    tilt: -5,
    feet: apart,
    near: { to: [8, -54] },
    far: { grip: 'give', holds: props.gift },
    keys: [
      { lean: 4, far: { to: [98, -62] } },
      { lean: 8, far: { to: [108, -70] } },
    ],
  },
  eat: {
    time: 1,
    mood: 'content',
    talks: true,
    near: { grip: 'hold', from: 'mouth', holds: props.bun },
    keys: [{ near: { to: [-8, 56] } }, { tilt: 4, near: { to: [-18, 36] } }],
  },
  think: {
    time: 3,
    mood: 'puzzled',
    near: { to: [-14, 46], from: 'mouth', grip: 'fist' },
    keys: [{ tilt: -5 }, { tilt: -8, breath: 2 }],
  },
  shrug: {
    time: 1.8,
    mood: 'tired',
    near: { to: [-92, -66], grip: 'give', reversed: true },
    far: { to: [94, -68], grip: 'give' },
    keys: [{ tilt: -3 }, { tilt: -8, breath: 5 }],
  },
  beg: {
    time: 1.2,
    mood: 'worried',
    talks: true,
    hip: [-4, 5],
    ...clasped,
    keys: [
      { lean: 6, tilt: -8 },
      { lean: 13, tilt: -4 },
    ],
  },
  bow: { time: 1.8, mood: 'content', ...clasped, keys: [{}, { lean: 30, tilt: 8, hip: [-14, 3] }] },
  hit: {
    time: 0.6,
    mood: 'angry',
    feet: [[-24], [26]],
    near: { to: [10, -66], grip: 'fist' },
    far: { to: [72, -76], grip: 'fist' },
    keys: [
      { hip: [0, 6] },
      { lean: -10, hip: [-10, 8] },
      { lean: 16, hip: [18, 12], far: { to: [118, -116] } },
      { lean: 8, hip: [10, 9] },
    ],
  },
  throw: {
    time: 0.9,
    mood: 'angry',
    feet: [[-22], [22]],
    hip: [0, 5],
    far: { grip: 'hold' },
    keys: [
      { near: { to: [20, -40] }, far: { to: [84, -40] } },
      { lean: -12, near: { to: [0, -30] }, far: { to: [70, -30] } },
      { lean: 14, near: { to: [52, -90] }, far: { to: [116, -110], turn: 110 } },
      { lean: 9, near: { to: [46, -70] }, far: { to: [112, -90], turn: 90 } },
    ],
  },
  kick: {
    time: 0.8,
    mood: 'angry',
    near: { to: [-70, -40], grip: 'fist' },
    far: { to: [84, -70], grip: 'fist' },
    keys: [
      {},
      { lean: 8, feet: [[0], [-40, 26, 40]] },
      { lean: -18, hip: [8, 2], feet: [[0], [108, 92, -70]] },
      { lean: -8, feet: [[0], [46, 36, -20]] },
    ],
  },
} satisfies Record<string, Play>;

/** The later pose over the earlier; a hand keeps what the later doesn't say of it. */
export const over = <T extends Pose>(earlier: T, later: T): T => ({
  ...earlier,
  ...later,
  near: { ...earlier.near, ...later.near },
  far: { ...earlier.far, ...later.far },
});

/**
 * Gives what one word adds, where `i` is its place in the wish. Order matters: the first word may
 * bring a whole move with legs, later ones only add to it. A mood is looked for before a gaze, and
 * a gaze before a move.
 */
const meaningOf = (word: string, i: number): Play => {
  // 'walk talk' has to keep the arms of the walk, so only the moving mouth is taken and not the
  // gestures of the `talk` play.
  if (i && word === 'talk') return { talks: true };
  // 'happy' begins a dance of joy, and after another move is only its face
  if (word in moods && (i || !(word in plays))) return { mood: word as Mood };
  if (word in gazes) return { gaze: gazes[word as keyof typeof gazes] };
  // Has to stay before the cast in the next line, which hides from the type checker that a word
  // may be missing.
  if (!(word in plays)) throw new Error(`No move or mood is called "${word}"`);
  const play: Play = plays[word as keyof typeof plays];
  if (!i) return play;
  // a second move is done with the upper body only, and its keys replace the first's: 'sit clap'
  const upper = ({ hip, feet, shift, ...pose }: Pose): Pose => ({ ...pose, shift: shift && [shift[0], 0] });
  // The keys need the same cut, or their `hip` and `feet` would come back when they are laid over
  // the pose. 'sit throw' keeps the seat and feet of `sit`, and takes the 0.9 seconds, the mood
  // and the arms of `throw`.
  return { ...upper(play), keys: play.keys?.map(upper) };
};

/**
 * Lays the layers from the general to the special: `idle`, the words in their order, the act's own
 * fields, and at last the thing held.
 */
export const playOf = (wish: string | Act): Play => {
  // An act without `do` is built on `idle`, so it breathes unless it has keys of its own.
  const { do: words = 'idle', holds, ...own }: Act = typeof wish === 'string' ? { do: wish } : wish;
  // Starting from `idle` means that there is a time and a list of keys even if the words give
  // neither: 'crying' alone lasts 3.2 seconds and breathes.
  const play = [...words.split(' ').map(meaningOf), own].reduce(over<Play>, plays.idle);
  // The new thing goes to the near hand if that already holds something, as with the bun of `eat`;
  // otherwise to the far one, where it replaces the gift of `give` or fills an empty hand. The
  // grip stays as the move has it.
  return holds ? over<Play>(play, play.near?.holds ? { near: { holds } } : { far: { holds } }) : play;
};
