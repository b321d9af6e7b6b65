import { circle, clip, darker, ellipse, emoji, glow, group, lighter, line, path, rect } from '../kit.ts';
import { twinkle } from './marks.ts';

interface Fish {
  /** Half the length and half the height of the body. */
  long: number;
  high: number;
  colour: string;
  belly?: string;
  fins?: string;
  /** Where the body is highest: 0 at the snout, 1 at the tail. */
  hump?: number;
  tail?: 'fork' | 'fan';
  /** Fins, drawn behind the body. The snout is at -long, 0. */
  behind?: string;
  /** Markings, cut off at the body's edge. */
  marks?: string;
  /** What lies over it all. */
  front?: string;
  tilt?: number;
  scale?: number;
}

const fish = ({
  long,
  high,
  colour,
  belly = lighter(colour, 0.55),
  fins = darker(colour),
  hump = 0.4,
  ...more
}: Fish) => {
  const { tail = 'fork', behind = '', marks = '', front = '', tilt = -27, scale = 1.08 } = more;
  const peak = -long + 2 * long * hump;
  const body = path(
    `M${-long} 1 C${-long + 6} ${-high * 0.9} ${peak - 8} ${-high} ${peak} ${-high} S${long - 8} -5 ${long} -4 V5 C${long - 8} 6 ${peak + 14} ${high} ${peak} ${high} S${-long + 6} ${high * 0.8} ${-long} 1Z`,
    colour,
  );
  const tails = {
    fork: `M${long - 4} 0 L${long + 15} -17 Q${long + 8} 0 ${long + 15} 17Z`,
    fan: `M${long - 4} -3 Q${long + 6} -15 ${long + 14} -12 Q${long + 18} 0 ${long + 14} 12 Q${long + 6} 15 ${long - 4} 3Z`,
  };
  const eye = -long + 9 + high * 0.18;
  return group(
    [
      path(tails[tail], fins),
      behind,
      body,
      clip(body, [ellipse(-4, high * 1.05, long * 1.1, high * 0.85, belly), marks]),
      line(`M${eye + 9} ${-high * 0.5} Q${eye + 14} 0 ${eye + 9} ${high * 0.5}`, darker(colour, 0.25), 2.5),
      circle(eye, -high * 0.2, 4.6, '#fff'),
      circle(eye - 0.6, -high * 0.2, 2.8, '#1c1c1c'),
      front,
    ],
    { x: 44, y: 51, rotate: tilt, scale },
  );
};
const dots = (places: [number, number][], r: number, colour: string) =>
  places.map(([x, y]) => circle(x, y, r, colour)).join('');

export const pike = fish({
  long: 38,
  scale: 0.98,
  high: 11,
  hump: 0.5,
  colour: '#5f8f4e',
  fins: '#b9692e',
  behind: path('M14 -8 Q24 -26 34 -20 L32 -4Z M14 8 Q24 24 34 18 L32 4Z M-8 8 L2 22 L6 8Z', '#b9692e'),
  marks: dots(
    [
      [-12, -4],
      [-2, -6],
      [8, -3],
      [18, -5],
      [-6, 3],
      [4, 4],
      [14, 3],
      [26, -1],
    ],
    2.6,
    '#d9e38a',
  ),
  front: path('M-36 1 Q-50 -4 -48 2 Q-50 8 -34 7Z', '#5f8f4e') + line('M-46 3 H-32', '#3c6132', 2),
});
export const bass = fish({
  long: 34,
  high: 20,
  colour: '#8a9a5a',
  fins: '#5e6b3c',
  behind: path('M-18 -14 L-14 -34 L-6 -28 L-2 -36 L5 -27 L10 -31 L14 -16Z M-2 14 L6 30 L14 12Z', '#5e6b3c'),
  marks: [-12, 0, 12, 23].map(x => path(`M${x - 4} -22 H${x + 4} L${x} 5Z`, '#4c5a30')).join(''),
});
export const cod = fish({
  long: 36,
  high: 15,
  colour: '#a79a7c',
  belly: '#f3ead6',
  fins: '#857757',
  tail: 'fan',
  behind: path(
    'M-20 -10 L-10 -29 L-3 -11Z M0 -11 L10 -27 L16 -9Z M19 -8 L27 -21 L32 -4Z M-2 11 L8 25 L13 9Z M17 8 L25 20 L30 4Z',
    '#857757',
  ),
  marks: line('M-22 -3 Q0 -8 36 0', '#fff6e0', 3),
  front: line('M-31 9 L-33 20', '#857757', 3),
});
export const trout = fish({
  long: 36,
  high: 16,
  colour: '#6d93a8',
  belly: '#e7eef0',
  fins: '#4f7488',
  behind: path('M-8 -12 L2 -28 L14 -12Z M22 -6 L30 -15 L32 -4Z M-6 12 L2 26 L8 12Z', '#4f7488'),
  marks:
    rect(-30, -2, 70, 7, 3, '#f2748a') +
    dots(
      [
        [-10, -8],
        [-2, -11],
        [6, -7],
        [14, -9],
        [22, -5],
        [-2, -6],
      ],
      2,
      '#27404d',
    ),
});
export const loach = [
  path('M80 34 Q94 18 92 36 Q94 50 78 44Z', '#7a5230'),
  line('M18 60 Q32 38 48 52 T80 39', '#99693e', 17),
  line('M20 66 Q34 46 48 60 T78 46', '#d9b07a', 6),
  dots(
    [
      [34, 45],
      [45, 48],
      [56, 54],
      [67, 48],
      [76, 39],
    ],
    3,
    '#6a4426',
  ),
  line('M11 62 Q6 70 8 78 M16 68 Q14 76 18 82 M10 56 Q2 56 3 48', '#99693e', 3),
  circle(18, 56, 4.4, '#fff'),
  circle(17.4, 56, 2.6, '#1c1c1c'),
].join('');
export const snakehead = fish({
  long: 39,
  scale: 0.98,
  high: 13,
  hump: 0.35,
  colour: '#4a5260',
  fins: '#2f3540',
  belly: '#c9ced6',
  tail: 'fan',
  behind: path('M-18 -10 Q-14 -25 0 -23 L26 -20 Q35 -18 34 -4 H-10Z M-6 10 L2 22 L26 19 L33 4Z', '#2f3540'),
  marks: [-14, 0, 13, 26].map(x => ellipse(x, -5, 5, 7, '#232833')).join(''),
});
export const crucian = fish({
  long: 32,
  high: 25,
  colour: '#b0a376',
  fins: '#85784d',
  behind: path('M-14 -20 Q-8 -37 2 -34 L22 -26 L24 -10Z M-2 20 L8 35 L16 16Z', '#85784d'),
  marks: [-4, 5, 14].map(x => line(`M${x} -14 q6 6 0 12 q6 6 0 12`, '#8d8057', 2.5)).join(''),
});
export const carp = fish({
  long: 35,
  high: 19,
  colour: '#f0672e',
  belly: '#ffd9a0',
  fins: '#c9411f',
  behind: path('M-16 -15 Q-10 -32 0 -27 L24 -20 L28 -6Z M-12 14 Q-8 30 4 30 L4 14Z M14 12 L24 25 L28 6Z', '#c9411f'),
  marks: ellipse(-2, -14, 11, 9, '#fff4e6') + ellipse(20, -4, 8, 9, '#fff4e6'),
  front: line('M-33 6 Q-40 10 -38 18 M-29 10 Q-33 16 -29 22', '#c9411f', 3),
});
export const silverCarp = fish({
  long: 37,
  high: 17,
  colour: '#aebccb',
  belly: '#ffffff',
  fins: '#7f92a8',
  hump: 0.45,
  behind: path('M2 -14 L6 -30 L18 -12Z M-14 12 L-6 27 L0 14Z M16 10 L24 22 L28 5Z', '#7f92a8'),
  marks: line('M-16 -6 Q6 6 38 0', '#8da0b5', 2.5) + ellipse(2, 8, 20, 6, '#fff'),
});

export const lanternFish = [
  glow(20, 22, 20, '#ffe07a', 0.9),
  line('M52 32 Q46 6 24 18', '#3f3a78', 5),
  circle(20, 22, 9, '#ffe58a'),
  path('M76 52 L94 34 Q90 54 94 74Z M44 28 L60 16 L70 32Z', '#3f3a78'),
  path('M10 56 Q18 28 50 28 Q76 30 82 54 Q76 84 48 86 Q26 86 16 74Z', '#5a54a4'),
  path('M12 58 L44 60 Q46 76 18 76Z', '#241f4a'),
  path('M15 58 L20 68 L25 59 L30 69 L35 60 L40 68 L43 60Z M20 76 L25 68 L30 75 L35 69 L38 73Z', '#fff'),
  circle(40, 46, 7, '#fff'),
  circle(38, 46, 4, '#1c1c1c'),
  path('M58 60 Q74 58 70 72 Q60 76 56 66Z', '#3f3a78'),
].join('');

/** Larger than an island: stars on its back, clouds below. */
export const kun = [
  emoji('spouting-whale', 50, 46, 88, { '#00A6ED': '#3d46b5', '#AEDDFF': '#b9c9ff', '#26C9FC': '#ffd45e' }),
  twinkle(44, 42, 6, '#ffe07a'),
  twinkle(58, 54, 5, '#ffe07a'),
  twinkle(30, 46, 4, '#ffe07a'),
  path('M6 88 Q4 76 18 76 Q24 66 36 74 Q46 68 54 76 Q66 68 74 78 Q90 76 90 88Z', '#fff'),
].join('');

/** Not a mermaid but the other way round. */
export const fishLady = [
  line('M40 74 V90 M56 74 V90', '#8fc8e6', 7),
  line('M35 91 H41 M55 91 H61', '#e2476b', 7),
  line('M30 58 L18 68 M66 58 L78 68', '#8fc8e6', 7),
  path('M34 46 H62 L72 80 H24Z', '#f2748a'),
  path('M24 80 L27 71 H69 L72 80Z', '#fff0c8'),
  path('M48 2 L62 14 L48 18 L36 14Z M74 30 L90 20 L88 42Z', '#2f86b8'),
  path('M10 32 Q20 8 50 10 Q76 12 80 32 Q76 52 50 54 Q20 54 10 32Z', '#5cb6e0'),
  path('M14 38 Q32 44 50 42 Q70 42 78 38 Q70 54 50 54 Q24 54 14 38Z', '#c8ecfa'),
  circle(32, 27, 7, '#fff'),
  circle(31, 28, 4.4, '#1c1c1c'),
  line('M26 21 L22 16 M32 19 L31 13 M38 21 L41 16', '#1c1c1c', 2.5),
  ellipse(42, 38, 5, 3, '#ff9db0'),
  path('M8 36 Q12 31 17 36 Q13 42 8 36Z', '#e2476b'),
  path('M56 14 L70 4 V22Z M56 14 L44 4 V22Z', '#ffc83d', { stroke: '#ffc83d', width: 3 }),
].join('');
