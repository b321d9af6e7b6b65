import { type Figure, mirrored } from '../figure.ts';
import { circle, darker, ellipse, emoji, group, lighter, line, path, shadow } from '../kit.ts';
import { jointed, type Part, type PartMove } from './jointed.ts';

interface Beast {
  colour: string;
  /** Facing us, its middle at 0, 0. */
  head: string;
  belly?: string;
  legs?: number;
  /** A path from 0, 0 to the right, and its thickness. */
  tail?: [path: string, thick: number];
  hooves?: string;
  spots?: string;
}

/** Four legs, seen from the side with the face towards us. */
export const beast = ({
  colour,
  head,
  belly = lighter(colour, 0.45),
  legs = 40,
  tail = ['M0 0 q26 -6 30 -34', 12],
  hooves,
  spots,
}: Beast): Figure => {
  const back = -legs - 26;
  const leg = (x: number, far: boolean): Part => ({
    draw:
      line(`M${x} ${back + 10} V-8`, far ? darker(colour, 0.2) : colour, 17) +
      (hooves ? line(`M${x} -9 v2`, hooves, 17) : ellipse(x - 3, -6, 12, 6, far ? darker(colour, 0.2) : colour)),
    pivot: [x, back + 10],
  });
  const gait = (angle: number): Record<string, PartMove> => ({
    farFront: { angle: [angle, -angle, angle] },
    nearFront: { angle: [-angle, angle, -angle] },
    farBack: { angle: [-angle, angle, -angle] },
    nearBack: { angle: [angle, -angle, angle] },
  });
  const toLeft = jointed(
    {
      shadow: { draw: shadow(0, 0, 170, '#2b3550') },
      whole: { pivot: [0, 0] },
      farFront: { ...leg(-30, true), on: 'whole' },
      farBack: { ...leg(50, true), on: 'whole' },
      tail: {
        draw: group(line(tail[0], colour, tail[1]), { x: 56, y: back - 12 }),
        pivot: [56, back - 12],
        on: 'whole',
      },
      nearFront: { ...leg(-46, false), on: 'whole' },
      nearBack: { ...leg(36, false), on: 'whole' },
      body: {
        draw:
          path(
            `M-62 ${back} Q-64 ${back - 32} -34 ${back - 32} H40 Q68 ${back - 32} 66 ${back + 2} Q64 ${back + 24} 38 ${back + 24} H-36 Q-60 ${back + 24} -62 ${back}Z`,
            colour,
          ) +
          path(
            `M-52 ${back + 14} Q0 ${back + 4} 54 ${back + 15} Q48 ${back + 24} 38 ${back + 24} H-36 Q-48 ${back + 24} -52 ${back + 14}Z`,
            belly,
          ) +
          (spots
            ? [
                [-14, -14, 10],
                [16, -20, 13],
                [42, -8, 9],
              ]
                .map(([x, y, r]) => circle(x!, back + y!, r!, spots))
                .join('')
            : ''),
        on: 'whole',
      },
      head: { draw: group(head, { x: -58, y: back - 38 }), pivot: [-46, back - 14], on: 'whole' },
    },
    {
      idle: [
        2.4,
        {
          head: { angle: [0, 4, 0, -3, 0], y: [0, -2, 0] },
          tail: { angle: [0, 14, 0, 14, 0] },
          body: { scaleY: [1, 1.03, 1] },
        },
      ],
      walk: [
        0.7,
        { ...gait(24), whole: { y: [0, 3, 0, 3, 0] }, head: { angle: [0, 4, 0, 4, 0] }, tail: { angle: [-6, 12, -6] } },
      ],
      run: [0.4, { ...gait(44), whole: { y: [0, 12, 0], angle: [-3, 3, -3] }, tail: { angle: [-10, 10, -10] } }],
      hop: [
        0.7,
        {
          ...gait(0),
          whole: { y: [0, 40, 0], angle: [0, -6, 0] },
          nearFront: { angle: [0, -34, 0] },
          farFront: { angle: [0, -34, 0] },
          nearBack: { angle: [0, 34, 0] },
          farBack: { angle: [0, 34, 0] },
        },
      ],
      eat: [1.2, { head: { angle: [34, 42, 34], y: -24 }, tail: { angle: [0, 10, 0] } }],
      lie: [
        3,
        {
          whole: { y: -legs * 0.72 },
          nearFront: { angle: -84 },
          farFront: { angle: -84 },
          nearBack: { angle: -84 },
          farBack: { angle: -84 },
          head: { y: [-8, -10, -8] },
        },
      ],
    },
    [-95, 0, 190, -back + 85],
  );
  return mirrored(toLeft);
};

const face = (name: string, size = 96) => emoji(name, 0, 0, size);
const deerFace = (c: string) =>
  line('M-14 -38 q-6 -34 -30 -42 M-22 -58 q-16 -2 -22 12 M14 -38 q6 -34 30 -42 M22 -58 q16 -2 22 12', '#8d5431', 8) +
  [-1, 1]
    .map(
      x =>
        ellipse(x * 40, -24, 19, 9, c, { rotate: x * -24 }) +
        ellipse(x * 40, -24, 11, 5, '#f3c4a0', { rotate: x * -24 }),
    )
    .join('') +
  path('M-30 -20 Q-30 -44 0 -44 Q30 -44 30 -20 Q28 22 14 32 Q0 40 -14 32 Q-28 22 -30 -20Z', c) +
  ellipse(0, 24, 16, 13, lighter(c, 0.55)) +
  ellipse(0, 17, 8, 6, '#3a2a25') +
  [-1, 1].map(x => circle(x * 17, -8, 5.5, '#2b2420') + circle(x * 17 - 2, -10, 1.8, '#ffffff')).join('');

export const animals = {
  dog: () => beast({ colour: '#e0a765', head: face('dog-face'), tail: ['M0 0 q34 0 26 -38', 13] }),
  cat: () =>
    beast({ colour: '#f5a83a', head: face('cat-face', 88), legs: 32, tail: ['M0 0 q44 6 30 -52 q-6 -18 10 -20', 11] }),
  fox: () => beast({ colour: '#f2762e', head: face('fox', 92), tail: ['M0 0 q40 16 58 -14', 24], hooves: '#3a2a25' }),
  wolf: () => beast({ colour: '#8d8d92', head: face('wolf', 96), tail: ['M0 0 q34 12 48 10', 20] }),
  bear: () => beast({ colour: '#9a6150', head: face('bear', 104), legs: 36, tail: ['M0 0 h8', 16] }),
  rabbit: () => beast({ colour: '#cfc6d8', head: face('rabbit-face', 92), legs: 22, tail: ['M0 0 h10', 22] }),
  cow: () =>
    beast({
      colour: '#f4f2f0',
      head: face('cow-face', 100),
      spots: '#5a5560',
      tail: ['M0 0 q24 6 22 44', 8],
      hooves: '#3a3440',
    }),
  deer: () =>
    beast({
      colour: '#c98d55',
      head: deerFace('#c98d55'),
      legs: 58,
      tail: ['M0 0 h10', 15],
      hooves: '#5f3c27',
      spots: '#e9c39a',
    }),
  frog: (): Figure => {
    const c = '#2fbf5c';
    const limb = (x: number, y: number, d: string, thick: number): Part => ({
      draw: group(line(d, darker(c, 0.12), thick), { x, y }),
      pivot: [x, y],
      on: 'body',
    });
    const jump: PartMove = { scaleY: [0.86, 1.15, 1.05, 0.86], y: [0, 56, 40, 0] };
    return jointed(
      {
        shadow: { draw: shadow(0, 0, 120, '#2b3550') },
        body: { draw: ellipse(0, -30, 44, 30, c) + ellipse(0, -22, 28, 20, '#ffe07a'), pivot: [0, 0] },
        legL: limb(-34, -24, 'M0 0 L-18 12 L-4 20 H-20', 13),
        legR: limb(34, -24, 'M0 0 L18 12 L4 20 H20', 13),
        head: { draw: emoji('frog', 0, -72, 92), pivot: [0, -44], on: 'body' },
      },
      {
        idle: [2.2, { body: { scaleY: [1, 1.04, 1] }, head: { y: [0, 2, 0] } }],
        hop: [0.7, { body: jump, legL: { angle: [0, 46, 30, 0] }, legR: { angle: [0, -46, -30, 0] } }],
        walk: [0.7, { body: jump, legL: { angle: [0, 46, 30, 0] }, legR: { angle: [0, -46, -30, 0] } }],
      },
    );
  },
  chicken: (): Figure => {
    const leg = (x: number): Part => ({
      draw: line(`M${x} -28 V-4 M${x - 11} -3 H${x + 4}`, '#f2962e', 6),
      pivot: [x, -28],
      on: 'body',
    });
    const white = '#fbf7ee';
    const toLeft = jointed(
      {
        shadow: { draw: shadow(0, 0, 100, '#2b3550') },
        body: {
          draw:
            path('M-34 -44 Q-36 -20 0 -20 Q42 -20 52 -84 Q30 -72 12 -72 Q-30 -74 -34 -44Z', white) +
            path('M36 -72 L58 -96 L52 -66Z', darker(white, 0.12)),
          pivot: [0, -24],
        },
        legL: leg(-6),
        legR: leg(12),
        wing: {
          draw: path('M-8 -54 Q20 -62 34 -48 Q22 -28 2 -32 Q-12 -38 -8 -54Z', darker(white, 0.1)),
          pivot: [-2, -50],
          on: 'body',
        },
        head: {
          draw:
            [-36, -27, -18].map((x, i) => circle(x, -109 - (i === 1 ? 4 : 0), 8, '#ef4f43')).join('') +
            path('M-44 -52 Q-50 -108 -26 -108 Q-4 -108 -6 -56 Q-24 -40 -44 -52Z', white) +
            path('M-43 -92 L-60 -84 L-43 -78Z', '#f2962e') +
            ellipse(-39, -70, 5, 9, '#ef4f43') +
            circle(-30, -90, 4, '#2b2420'),
          pivot: [-22, -56],
          on: 'body',
        },
      },
      {
        idle: [1.8, { head: { angle: [0, 0, 8, 0, 0] }, body: { y: [0, 1, 0] } }],
        walk: [
          0.6,
          {
            legL: { angle: [24, -24, 24] },
            legR: { angle: [-24, 24, -24] },
            head: { x: [0, -7, 0, -7, 0] },
            body: { y: [0, 2, 0, 2, 0] },
          },
        ],
        hop: [0.6, { body: { y: [0, 34, 0] }, wing: { angle: [0, 70, 0, 60, 0] } }],
        eat: [0.9, { head: { angle: [60, 92, 60] } }],
      },
    );
    return mirrored(toLeft);
  },
} satisfies Record<string, () => Figure>;
