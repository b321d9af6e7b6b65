import type { Move, Track } from '../figure.ts';
import { browKinds, eyeKinds, mouthKinds, signKinds } from './head.ts';

type Face = [
  brows: (typeof browKinds)[number],
  eyes: (typeof eyeKinds)[number],
  mouth: (typeof mouthKinds)[number],
  sign?: (typeof signKinds)[number],
];
export const moods = {
  calm: ['neutral', 'open', 'smile'],
  happy: ['happy', 'open', 'laugh'],
  glad: ['happy', 'glad', 'laugh'],
  wink: ['happy', 'wink', 'laugh'],
  sad: ['sad', 'open', 'sad'],
  crying: ['sad', 'shut', 'grim', 'tears'],
  angry: ['angry', 'wide', 'grim', 'anger'],
  stern: ['angry', 'narrow', 'flat'],
  sly: ['angry', 'narrow', 'smirk'],
  frightened: ['sad', 'wide', 'round', 'sweat'],
  surprised: ['raised', 'wide', 'round'],
  hurt: ['sad', 'tight', 'grim', 'sweat'],
  asleep: ['neutral', 'shut', 'round'],
  shy: ['sad', 'glad', 'smile'],
} satisfies Record<string, Face>;
export type Mood = keyof typeof moods;

/** The displays of the face's slots in a mood. */
export const faceOf = (mood: Mood) => {
  const [brows, eyes, mouth, sign = 'none']: Face = moods[mood];
  return {
    brows: browKinds.indexOf(brows),
    eyes: eyeKinds.indexOf(eyes),
    mouth: mouthKinds.indexOf(mouth),
    sign: signKinds.indexOf(sign),
  };
};

/** Arms and legs count outwards: both sides do the same with the same numbers. */
interface Play extends Move {
  mood?: Mood;
  talks?: boolean;
}
const both = (part: string, angle: Track) => ({ [`${part}L`]: { angle }, [`${part}R`]: { angle } });
const breath = { chest: { y: [0, 1.6, 0] } };
const shiver = { body: { x: [0, 1.6, -1.6, 1.6, -1.6, 1.6, 0] } };

export const plays = {
  idle: { time: 3.2, bones: { ...breath, ...both('arm', [0, 3, 0]), head: { angle: [0, 1, 0, -1, 0] } } },
  talk: {
    time: 1.6,
    talks: true,
    bones: {
      ...breath,
      head: { angle: [0, 3, 0, -3, 0] },
      armR: { angle: [12, 24, 14, 26, 12] },
      foreR: { angle: [80, 105, 84, 110, 80] },
      armL: { angle: [0, 4, 0] },
    },
  },
  walk: {
    time: 0.8,
    bones: {
      body: { y: [0, 5, 0, 5, 0], angle: [-2, 1, -2, 1, -2] },
      look: { x: 5 },
      ...both('leg', [24, -24, 24]),
      shinL: { angle: [0, 4, 14, 40, 0] },
      shinR: { angle: [-14, -40, 0, -4, -14] },
      ...both('arm', [20, -8, 20]),
      ...both('fore', [0, -20, 0]),
    },
  },
  run: {
    time: 0.48,
    mood: 'surprised',
    bones: {
      body: { y: [0, 9, 0, 9, 0], angle: -9 },
      look: { x: 6 },
      ...both('leg', [42, -42, 42]),
      shinL: { angle: [0, 10, 30, 70, 0] },
      shinR: { angle: [-30, -70, 0, -10, -30] },
      ...both('arm', [44, -8, 44]),
      foreL: { angle: 60 },
      foreR: { angle: -70 },
    },
  },
  wave: {
    time: 1.2,
    mood: 'happy',
    bones: {
      ...breath,
      head: { angle: [0, -4, 0] },
      armR: { angle: [112, 116, 112, 116, 112] },
      foreR: { angle: [20, 62, 20, 62, 20] },
    },
  },
  happy: {
    time: 0.8,
    mood: 'glad',
    bones: {
      body: { y: [0, 14, 0], scaleY: [0.97, 1.02, 0.97] },
      ...both('arm', [104, 130, 104]),
      ...both('fore', [40, 20, 40]),
    },
  },
  laugh: {
    time: 0.7,
    mood: 'glad',
    bones: {
      chest: { y: [0, 3, 0, 3, 0] },
      head: { angle: [-5, -7, -5, -7, -5], y: [0, 3, 0, 3, 0] },
      ...both('arm', 44),
      ...both('fore', [-104, -100, -104]),
    },
  },
  sad: {
    time: 3,
    mood: 'sad',
    bones: {
      chest: { y: [-1, 1, -1] },
      head: { angle: [5, 7, 5], y: -4 },
      look: { y: -4 },
      ...both('arm', -8),
      ...both('fore', -8),
    },
  },
  cry: {
    time: 0.9,
    mood: 'crying',
    bones: {
      chest: { y: [0, 2.5, 0, 2.5, 0] },
      head: { y: -4, angle: [-3, 3, -3] },
      armL: { angle: [112, 116, 112] },
      foreL: { angle: [108, 102, 108] },
      armR: { angle: -6 },
      foreR: { angle: -30 },
    },
  },
  angry: {
    time: 1,
    mood: 'angry',
    bones: {
      body: { angle: [0, 1.5, 0, -1.5, 0] },
      head: { y: [0, -2, 0] },
      ...both('arm', [42, 46, 42]),
      ...both('fore', -100),
    },
  },
  point: {
    time: 1,
    mood: 'angry',
    talks: true,
    bones: {
      body: { angle: -3 },
      head: { angle: [-3, 2, -3] },
      armR: { angle: [76, 84, 76] },
      foreR: { angle: [4, 12, 4] },
      armL: { angle: 42 },
      foreL: { angle: -100 },
    },
  },
  fist: {
    time: 0.7,
    mood: 'angry',
    bones: {
      head: { angle: [-2, 2, -2] },
      armR: { angle: [74, 92, 74] },
      foreR: { angle: [92, 70, 92] },
      armL: { angle: 42 },
      foreL: { angle: -100 },
    },
  },
  frightened: {
    time: 0.6,
    mood: 'frightened',
    bones: { ...shiver, head: { y: -3 }, ...both('arm', 58), ...both('fore', [132, 136, 132]) },
  },
  cold: {
    time: 0.5,
    mood: 'sad',
    bones: { ...shiver, head: { y: -5 }, ...both('arm', 12), ...both('fore', [-112, -108, -112]) },
  },
  hurt: {
    time: 0.7,
    mood: 'hurt',
    bones: {
      body: { angle: [0, 16, 12, 6, 0], x: [0, 12, 9, 4, 0] },
      head: { angle: [0, 12, 6, 0] },
      ...both('arm', [20, 74, 50, 20]),
      ...both('fore', [0, 30, 0]),
    },
  },
  sit: {
    time: 3.2,
    shows: { lap: 0 },
    bones: {
      ...breath,
      hips: { y: -22 },
      skirt: { scaleY: 0.75 },
      ...both('leg', 0),
      legL: { scaleY: 0.22, y: -2 },
      legR: { scaleY: 0.22, y: -2 },
      shinL: { scaleY: 4.5 },
      shinR: { scaleY: 4.5 },
      ...both('arm', 4),
      ...both('fore', -38),
    },
  },
  kneel: {
    time: 1.4,
    mood: 'sad',
    talks: true,
    shows: { lap: 0 },
    bones: {
      hips: { y: -38 },
      skirt: { scaleY: 0.45 },
      legL: { scaleY: 0.1 },
      legR: { scaleY: 0.1 },
      shinL: { scaleY: 5 },
      shinR: { scaleY: 5 },
      chest: { y: [0, -3, 0] },
      ...both('arm', 14),
      ...both('fore', [-128, -122, -128]),
    },
  },
  lie: { time: 3.2, mood: 'asleep', bones: { ...breath, body: { angle: 90, x: 140, y: 36 }, ground: { scaleX: 2.6 } } },
  fall: {
    time: 0.8,
    mood: 'hurt',
    bones: {
      body: { angle: [0, 30, 90, 86, 90], x: [0, 40, 140, 140, 140], y: [0, 12, 36, 40, 36] },
      ground: { scaleX: [1, 1.5, 2.6, 2.6, 2.6] },
      ...both('arm', [10, 80, 30, 20]),
    },
  },
  work: {
    time: 0.9,
    bones: {
      body: { angle: [-3, 4, 5, -3] },
      armR: { angle: [124, 40, 40, 124] },
      foreR: { angle: [44, 18, 18, 44] },
      armL: { angle: 30 },
      foreL: { angle: -80 },
    },
  },
  carry: { time: 2.4, bones: { ...breath, ...both('arm', 16), ...both('fore', -48) } },
  haul: {
    time: 0.8,
    bones: {
      body: { y: [0, 4, 0, 4, 0] },
      look: { x: 5 },
      ...both('arm', 16),
      ...both('fore', -48),
      ...both('leg', [22, -22, 22]),
      shinL: { angle: [0, 4, 14, 36, 0] },
      shinR: { angle: [-14, -36, 0, -4, -14] },
    },
  },
  give: {
    time: 1.6,
    mood: 'happy',
    bones: { ...breath, armR: { angle: [58, 66, 58] }, foreR: { angle: [24, 32, 24] }, body: { angle: [-2, -4, -2] } },
  },
  eat: {
    time: 0.9,
    mood: 'glad',
    talks: true,
    bones: { ...breath, armR: { angle: [74, 104, 74] }, foreR: { angle: [106, 112, 106] } },
  },
  think: {
    time: 3,
    mood: 'stern',
    bones: {
      ...breath,
      head: { angle: [4, 7, 4] },
      armR: { angle: 40 },
      foreR: { angle: [-208, -204, -208] },
      armL: { angle: 14 },
      foreL: { angle: -102 },
    },
  },
  beg: {
    time: 1.2,
    mood: 'sad',
    talks: true,
    bones: {
      body: { angle: [0, 2, 0] },
      chest: { y: [0, -4, 0] },
      ...both('arm', 16),
      ...both('fore', [-136, -128, -136]),
    },
  },
  hit: {
    time: 0.6,
    mood: 'angry',
    bones: {
      body: { angle: [0, -10, 12, 6, 0] },
      armR: { angle: [20, 128, 70, 30, 0] },
      foreR: { angle: [60, 60, -10, 0, 0] },
    },
  },
  throw: {
    time: 0.8,
    mood: 'angry',
    bones: {
      body: { angle: [0, 8, -12, -8, 0] },
      ...both('arm', [10, 20, 80, 60, 10]),
      ...both('fore', [-60, -80, 20, 10, 0]),
    },
  },
  kick: {
    time: 0.8,
    mood: 'angry',
    bones: {
      body: { angle: [0, 10, -14, -8, 0] },
      legR: { angle: [0, -16, 96, 60, 0] },
      shinR: { angle: [0, -30, 0, 0, 0] },
      ...both('arm', [10, 50, 70, 40, 10]),
    },
  },
} satisfies Record<string, Play>;
export type PlayName = keyof typeof plays;

/**
 * A move by its words: the first gives the body, the rest the face: 'talk angry', 'sit crying', 'walk talk'.
 * Whoever rests in another mood than calm keeps it wherever the move has none of its own.
 */
export const moveOf = (words: string, rest: Mood = 'calm'): Move => {
  const [first = '', ...others] = words.split(' ');
  const { mood, talks, shows, ...body }: Play = plays[first as PlayName] ?? { ...plays.idle, mood: first as Mood };
  const shown = (others.find(word => word in moods) as Mood | undefined) ?? mood ?? rest;
  if (!(shown in moods)) throw new Error(`No move or mood is called "${words}"`);
  const face = faceOf(shown);
  const time = body.time;
  const open = [mouthKinds.indexOf('laugh'), mouthKinds.indexOf('round')];
  const mouth: [number, number][] =
    talks || others.includes('talk')
      ? [0, 1, 2, 3, 4, 5, 6, 7].map(i => [(i * time) / 8, i % 2 ? face.mouth : open[(i >> 1) % 2]!])
      : [[0, face.mouth]];
  const blinks = ['open', 'wide', 'narrow'].includes(eyeKinds[face.eyes]!) && time > 1.5;
  const eyes: [number, number][] = blinks
    ? [
        [0, face.eyes],
        [time * 0.7, eyeKinds.indexOf('shut')],
        [time * 0.7 + 0.13, face.eyes],
      ]
    : [[0, face.eyes]];
  return { ...body, shows: { ...shows, brows: face.brows, eyes, mouth, sign: face.sign } };
};
