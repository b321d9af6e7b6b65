import { across, circle, darker, ellipse, group, lighter, line, mix, path, rect } from '../kit.ts';

/** The upper body in the coordinates of the hips: the neck is at y −101, the legs begin at 0. `w` is half its width. */
const shell = (w: number, hem: number, flare: number, colour: string, neck = 13) =>
  path(
    `M${-neck} -102 Q${-w + 2} -99 ${-w} -80 Q${-w - 1} -40 ${-w - flare} ${hem - 6} Q${-w - flare} ${hem} ${-w - flare + 7} ${hem} H${w + flare - 7} Q${w + flare} ${hem} ${w + flare} ${hem - 6} Q${w + 1} -40 ${w} -80 Q${w - 2} -99 ${neck} -102Z`,
    across([0, lighter(colour, 0.07)], [0.55, colour], [1, darker(colour, 0.14)]),
  );
const buttons = (x: number, ys: number[], colour: string, r = 2.6) => ys.map(y => circle(x, y, r, colour)).join('');
const vNeck = (skin: string, depth = 24) => path(`M-12 -104 L0 ${-104 + depth} L12 -104Z`, skin);
const pocket = (x: number, y: number, colour: string) =>
  rect(x - 9, y, 18, 15, 4, darker(colour, 0.13)) + rect(x - 10, y - 1, 20, 5, 2.5, darker(colour, 0.24));

export interface Cloth {
  colour: string;
  /** Collars, buttons, hems, belts. */
  trim: string;
  skin: string;
  /** Half the width of the body. */
  w: number;
}
export interface Top {
  body: (cloth: Cloth) => string;
  /** What hangs from the hips over the legs. */
  skirt?: (cloth: Cloth) => string;
  sleeves?: 'coat' | 'under' | 'wide' | 'bare' | 'short';
  /** Bare legs or stockings go with it instead of trousers. */
  bareLegs?: boolean;
}

const skirt = (w: number, length: number, flare: number, colour: string, hem: string) =>
  path(
    `M${-w} -14 H${w} L${w + flare} ${length - 5} Q${(w + flare) / 2} ${length + 5} 0 ${length} Q${-(w + flare) / 2} ${length + 5} ${-w - flare} ${length - 5}Z`,
    across([0, lighter(colour, 0.07)], [0.55, colour], [1, darker(colour, 0.16)]),
  ) +
  [-0.5, 0, 0.5]
    .map(x => line(`M${x * w} 0 L${x * (w + flare) * 1.1} ${length - 10}`, darker(colour, 0.25), 2, { opacity: 0.5 }))
    .join('') +
  line(
    `M${-w - flare + 2} ${length - 7} Q${-(w + flare) / 2} ${length + 2} 0 ${length - 4} Q${(w + flare) / 2} ${length + 2} ${w + flare - 2} ${length - 7}`,
    hem,
    4,
  );

export const tops = {
  /** The padded winter coat of the town. */
  parka: {
    body: ({ colour, trim, w }) =>
      shell(w, 14, 3, colour) +
      [-62, -34]
        .map(y => line(`M${-w + 1} ${y} Q0 ${y + 7} ${w - 1} ${y}`, darker(colour, 0.2), 2, { opacity: 0.45 }))
        .join('') +
      rect(-4, -94, 8, 106, 3, trim) +
      buttons(0, [-74, -50, -26], darker(trim, 0.4), 2.4) +
      pocket(-21, -16, colour) +
      pocket(21, -16, colour) +
      rect(-w - 3, 6, w * 2 + 6, 9, 4.5, darker(colour, 0.28)) +
      path('M-25 -99 Q-27 -84 0 -82 Q27 -84 25 -99 Q16 -108 0 -107 Q-16 -108 -25 -99Z', lighter(trim, 0.25)),
  },
  jacket: {
    body: ({ colour, trim, w }) =>
      shell(w, 4, 0, colour) +
      path(`M${-w} -72 Q0 -60 ${w} -72 L${w} -62 Q0 -50 ${-w} -62Z`, trim) +
      line('M0 -90 V2', darker(colour, 0.35), 3) +
      rect(-w + 1, -4, w * 2 - 2, 9, 4, darker(colour, 0.3)) +
      path('M-19 -104 L-4 -86 L-17 -82 L-25 -97Z M19 -104 L4 -86 L17 -82 L25 -97Z', darker(colour, 0.22)),
  },
  sweater: {
    body: ({ colour, trim, w }) =>
      shell(w, 4, 0, colour) +
      rect(-w, -6, w * 2, 11, 5, darker(colour, 0.18)) +
      [-4, -2, 0, 2, 4].map(x => path(`M${x * 7} -62 l6 7 l-6 7 l-6 -7Z`, trim)).join('') +
      line(`M${-w + 1} -70 H${w - 1} M${-w + 1} -40 H${w - 1}`, trim, 3, { opacity: 0.8 }) +
      rect(-16, -108, 32, 14, 7, darker(colour, 0.14)),
  },
  shirt: {
    body: ({ colour, trim, w, skin }) =>
      shell(w, 4, 0, colour) +
      vNeck(skin, 18) +
      line('M0 -86 V2', darker(colour, 0.2), 2) +
      buttons(0, [-72, -52, -32, -12], trim, 2.2) +
      path('M-15 -105 L0 -87 L-11 -79 L-22 -98Z M15 -105 L0 -87 L11 -79 L22 -98Z', lighter(colour, 0.35)) +
      rect(10, -66, 15, 15, 3, darker(colour, 0.12)),
  },
  suit: {
    body: ({ colour, trim, w }) =>
      shell(w, 10, 2, colour) +
      path('M-13 -103 L0 -38 L13 -103Z', '#fdfdfd') +
      path('M-4 -96 h8 l-2 8 l5 32 l-7 10 l-7 -10 l5 -32Z', trim) +
      path(
        'M-15 -105 L0 -36 L-12 -58 L-21 -62 L-18 -70 L-26 -76Z M15 -105 L0 -36 L12 -58 L21 -62 L18 -70 L26 -76Z',
        lighter(colour, 0.14),
      ) +
      line('M0 -36 V9', darker(colour, 0.4), 2) +
      buttons(4, [-28, -12], darker(colour, 0.5), 2.6) +
      path('M14 -64 h13 l-2 -7 l-4 4 l-3 -5 l-3 5Z', trim) +
      rect(-w + 5, -12, 16, 4, 2, darker(colour, 0.35)) +
      rect(w - 21, -12, 16, 4, 2, darker(colour, 0.35)),
  },
  /** Padded, without sleeves: the shirt's arms show. */
  vest: {
    body: ({ colour, trim, w }) =>
      shell(w + 1, 6, 1, colour) +
      [-70, -48, -26]
        .map(y => line(`M${-w + 2} ${y} Q0 ${y + 6} ${w - 2} ${y}`, darker(colour, 0.26), 2.4, { opacity: 0.6 }))
        .join('') +
      rect(-2.5, -94, 5, 98, 2, trim) +
      rect(-19, -108, 38, 17, 8, darker(colour, 0.16)),
    sleeves: 'under',
  },
  /** Standing collar and knotted fastenings: what the old wear. */
  tunic: {
    body: ({ colour, trim, w }) =>
      shell(w, 14, 4, colour) +
      line('M0 -92 V12', darker(colour, 0.3), 2) +
      [-76, -54, -32, -10].map(y => line(`M-9 ${y} H9`, trim, 3.4) + circle(0, y, 3, trim)).join('') +
      path('M-16 -107 H-2 V-92 Q-16 -92 -19 -99Z M16 -107 H2 V-92 Q16 -92 19 -99Z', darker(colour, 0.2)) +
      pocket(-21, -12, colour) +
      pocket(21, -12, colour),
  },
  apron: {
    body: ({ colour, trim, w }) =>
      shell(w, 4, 0, trim) +
      path('M-19 -108 Q0 -88 19 -108 L26 -98 Q0 -76 -26 -98Z', lighter(trim, 0.4)) +
      line('M-20 -70 L-15 -100 M20 -70 L15 -100', colour, 5) +
      rect(-22, -72, 44, 76, 8, colour) +
      rect(-13, -30, 26, 18, 5, darker(colour, 0.13)) +
      line('M-13 -26 H13', '#ffffff', 2, { opacity: 0.5 }),
    skirt: ({ colour, w }) =>
      path(`M${-w} -4 H${w} L${w - 2} 30 Q0 40 ${-w + 2} 30Z`, colour) + rect(-w, -6, w * 2, 7, 3, darker(colour, 0.2)),
    sleeves: 'under',
  },
  blouse: {
    body: ({ colour, trim, w, skin }) =>
      shell(w - 2, 2, -1, colour) +
      vNeck(skin, 24) +
      path('M-15 -105 L0 -78 L-16 -80 L-22 -98Z M15 -105 L0 -78 L16 -80 L22 -98Z', lighter(colour, 0.5)) +
      path('M0 -78 L-11 -85 V-70Z M0 -78 L11 -85 V-70Z', trim) +
      circle(0, -78, 3.4, darker(trim, 0.15)) +
      buttons(0, [-58, -40, -22], trim, 2),
    skirt: ({ trim, w }) => skirt(w - 3, 30, 3, trim, darker(trim, 0.2)),
    bareLegs: true,
  },
  dress: {
    body: ({ colour, trim, w, skin }) =>
      shell(w - 3, 2, -2, colour) +
      vNeck(skin, 20) +
      line('M-14 -104 L0 -83 L14 -104', trim, 4) +
      rect(-w + 2, -14, w * 2 - 4, 10, 4, trim) +
      circle(0, -9, 5.5, lighter(trim, 0.45)),
    skirt: ({ colour, trim, w }) => skirt(w - 4, 38, 15, colour, trim),
    bareLegs: true,
  },
  /** A long winter coat with fur, for ladies. */
  fur: {
    body: ({ colour, trim, w }) =>
      shell(w - 1, 4, 0, colour) +
      line('M0 -84 V2', darker(colour, 0.35), 2.4) +
      buttons(6, [-54, -34], '#ffc83d', 3) +
      rect(-w + 1, -14, w * 2 - 2, 9, 4, darker(colour, 0.4)) +
      rect(-7, -16, 14, 13, 3, '#ffc83d') +
      [
        [-24, -94],
        [-14, -86],
        [0, -82],
        [14, -86],
        [24, -94],
      ]
        .map(([x, y]) => circle(x!, y!, 12, trim))
        .join('') +
      path('M-30 -100 Q0 -74 30 -100 Q14 -110 0 -108 Q-14 -110 -30 -100Z', trim),
    skirt: ({ colour, trim, w }) =>
      skirt(w - 2, 34, 9, colour, trim) + [-1, -0.5, 0, 0.5, 1].map(x => circle(x * (w + 4), 32, 8, trim)).join(''),
    bareLegs: true,
  },
  /** Crossed collar, sash, long skirts: old times. */
  robe: {
    body: ({ colour, trim, w }) =>
      shell(w, 4, 0, colour) +
      path('M-8 -106 L-22 -100 L16 -22 L28 -24Z', trim) +
      path('M8 -106 L22 -100 L-16 -22 L-28 -24Z', lighter(trim, 0.16)) +
      path('M-9 -106 L0 -88 L9 -106Z', '#fdfdfd') +
      rect(-w, -26, w * 2, 19, 5, darker(trim, 0.25)) +
      rect(-8, -28, 16, 23, 4, '#ffc83d') +
      circle(0, -17, 5, '#3f9b6c'),
    skirt: ({ colour, trim, w }) => skirt(w - 2, 52, 11, colour, trim) + rect(-6, -8, 12, 50, 3, trim),
    sleeves: 'wide',
  },
  gown: {
    body: ({ colour, trim, w }) =>
      path(
        `M${-w + 3} -74 Q-14 -88 0 -74 Q14 -88 ${w - 3} -74 L${w - 6} 2 H${-w + 6}Z`,
        across([0, '#ffffff'], [1, darker(colour, 0.08)]),
      ) +
      rect(-w + 5, -12, w * 2 - 10, 9, 4, trim) +
      [-14, -7, 0, 7, 14].map(x => circle(x, -97 + (15 - Math.abs(x)) * 0.5, 2.6, '#ffffff')).join(''),
    skirt: ({ colour, trim, w }) =>
      skirt(w - 6, 56, 30, colour, trim) +
      [-1, 0, 1].map(x => circle(x * 24, 30 - Math.abs(x) * 5, 4.5, trim)).join(''),
    sleeves: 'bare',
    bareLegs: true,
  },
  /** What everybody wears under the rest. */
  under: {
    body: ({ colour, w, skin }) =>
      shell(w - 2, 4, 0, colour) +
      path('M-14 -104 Q0 -82 14 -104Z', skin) +
      line('M-14 -103 Q0 -82 14 -103', darker(colour, 0.15), 3) +
      line(`M${-w + 4} 0 H${w - 4}`, darker(colour, 0.15), 3),
  },
  tee: {
    body: ({ colour, trim, w, skin }) =>
      shell(w - 1, 4, 0, colour) +
      path('M-15 -104 Q0 -84 15 -104Z', skin) +
      line('M-15 -103 Q0 -84 15 -103', trim, 4) +
      circle(0, -48, 12, trim) +
      path('M0 -57 l3 6 l6 1 l-4.5 4.500 l1 6.500 l-5.500 -3 l-5.500 3 l1 -6.500 l-4.500 -4.500 l6 -1Z', colour),
    sleeves: 'short',
  },
} satisfies Record<string, Top>;

/** The upper arm hangs from the shoulder at 0, 0 to the elbow at y 28, the forearm from there to the wrist at y 26. */
export const upperArm = (sleeves: string, colour: string, skin: string) =>
  sleeves === 'bare'
    ? line('M0 0 V28', skin, 17)
    : sleeves === 'short'
      ? line('M0 0 V28', skin, 17) + line('M0 0 V12', colour, 21)
      : line('M0 0 V28', colour, 21);
export const foreArm = (sleeves: string, colour: string, trim: string, skin: string) =>
  sleeves === 'bare' || sleeves === 'short'
    ? line('M0 0 V24', skin, 17)
    : sleeves === 'wide'
      ? path('M-10.500 0 A10.500 10.500 0 0 1 10.500 0 L19 26 Q0 34 -19 26Z', colour) +
        line('M-18 26 Q0 33 18 26', trim, 4)
      : line('M0 0 V15', colour, 21) + rect(-11, 15, 22, 10, 5, trim);
export const hand = (colour: string, mitten = false) =>
  circle(0, 6, 10.5, colour) +
  line('M-7 3 L-11 9', colour, 7) +
  (mitten ? '' : line('M3 12 v3 M-2 13 v2', darker(colour, 0.25), 1.4, { opacity: 0.5 }));

/** The thigh hangs from the hip at 0, 0 to the knee at y 28, the shin from there to the ground at y 34. */
export const thigh = (colour: string, thick = 22) => line('M0 0 V28', colour, thick);
export const shoes = {
  boots: c =>
    path('M-13 12 H13 V25 Q17 26 17 32 Q17 35 13 35 H-13 Q-16 35 -15 30Z', c) +
    rect(-14.5, 9, 29, 9, 4.5, lighter(c, 0.3)) +
    rect(-15, 31, 32, 4, 2, darker(c, 0.4)),
  shoes: c =>
    path('M-11 22 Q0 18 11 22 Q18 26 17 32 Q17 35 13 35 H-12 Q-15 35 -14 30Z', c) +
    rect(-14, 31.5, 31, 3.5, 1.7, darker(c, 0.4)),
  heels: c => path('M-9 24 Q0 29 10 24 Q17 30 14 35 H-9Z', c) + circle(2, 27, 2, lighter(c, 0.5)),
  slippers: c => path('M-13 28 Q-10 20 2 20 Q17 21 17 31 Q17 35 13 35 H-13Z', c) + circle(3, 23, 4, lighter(c, 0.5)),
  bare: c => path('M-9 22 H9 Q16 26 15 32 Q14 35 11 35 H-10 Q-12 30 -9 22Z', c),
} satisfies Record<string, (colour: string) => string>;
export const shin = (colour: string, shoe: keyof typeof shoes, shoeColour: string, thick = 22) =>
  line('M0 0 V20', colour, thick) + shoes[shoe](shoeColour);

/** Hats stand on the head's coordinates: the neck at 0, 0, the crown at y −112, the brow at −82. */
export const hats = {
  knitted: (c, trim) =>
    circle(0, -137, 11, trim) +
    path('M-49 -86 Q-50 -132 0 -133 Q50 -132 49 -86Z', across([0, lighter(c, 0.1)], [1, darker(c, 0.12)])) +
    [-30, -15, 0, 15, 30]
      .map(x => line(`M${x * 0.7} -128 Q${x * 1.05} -112 ${x * 1.15} -98`, darker(c, 0.2), 2, { opacity: 0.5 }))
      .join('') +
    rect(-53, -99, 106, 20, 10, trim),
  earflaps: (c, trim) =>
    path('M-45 -92 Q-46 -136 0 -136 Q46 -136 45 -92Z', c) +
    path('M-54 -94 Q-62 -40 -46 -34 Q-32 -38 -38 -88Z M54 -94 Q62 -40 46 -34 Q32 -38 38 -88Z', trim) +
    path('M-52 -86 Q-56 -116 -34 -116 Q0 -124 34 -116 Q56 -116 52 -86 Q0 -98 -52 -86Z', trim),
  cap: (c, trim) =>
    path('M-48 -88 Q-50 -130 0 -131 Q50 -130 48 -88Z', c) +
    path('M-50 -92 Q0 -104 50 -92 Q58 -80 44 -77 Q0 -92 -44 -77 Q-58 -80 -50 -92Z', darker(c, 0.25)) +
    circle(0, -108, 8, trim),
  helmet: (c, trim) =>
    path('M-48 -88 Q-48 -136 0 -136 Q48 -136 48 -88Z', c) +
    rect(-7, -139, 14, 48, 6, lighter(c, 0.35)) +
    rect(-56, -93, 112, 11, 5.5, darker(c, 0.12)) +
    circle(0, -100, 6, trim),
  straw: (c, trim) =>
    ellipse(0, -92, 76, 15, c) +
    path('M-40 -96 Q-38 -134 0 -134 Q38 -134 40 -96Z', lighter(c, 0.15)) +
    path('M-40 -104 Q0 -94 40 -104 V-95 Q0 -85 -40 -95Z', trim),
  chef: (c, trim) =>
    [-30, 0, 30].map(x => circle(x, -132 - (x ? 0 : 8), 24, c)).join('') +
    rect(-42, -126, 84, 38, 6, c) +
    rect(-44, -96, 88, 12, 5, trim),
  headscarf: (c, trim) =>
    path('M-52 -62 Q-58 -134 0 -134 Q58 -134 52 -62 Q44 -94 0 -100 Q-44 -94 -52 -62Z', c) +
    [
      [-30, -108],
      [0, -118],
      [30, -108],
      [-44, -84],
      [44, -84],
    ]
      .map(([x, y]) => circle(x!, y!, 4.5, trim))
      .join(''),
  crown: c =>
    path('M-40 -96 L-46 -134 L-24 -114 L0 -142 L24 -114 L46 -134 L40 -96 Q0 -86 -40 -96Z', c) +
    [
      [-46, -134],
      [0, -142],
      [46, -134],
    ]
      .map(([x, y]) => circle(x!, y!, 5, '#ef6a57'))
      .join('') +
    circle(0, -104, 6, '#5fc1e8'),
  /** The wide black hat of an official. */
  official: (c, trim) =>
    [-1, 1].map(x => ellipse(x * 66, -108, 30, 8, c)).join('') +
    path('M-46 -84 Q-48 -120 -30 -122 Q-26 -142 0 -142 Q26 -142 30 -122 Q48 -120 46 -84 Q0 -98 -46 -84Z', c) +
    rect(-10, -112, 20, 15, 4, trim),
  /** A board with strings of pearls. */
  emperor: (c, trim) =>
    path('M-42 -88 Q-40 -126 0 -126 Q40 -126 42 -88 Q0 -100 -42 -88Z', c) +
    rect(-56, -138, 112, 12, 4, darker(c, 0.3)) +
    rect(-56, -138, 112, 4, 2, trim) +
    [-48, -36, -24, 24, 36, 48]
      .map(x => [0, 9, 18, 27, 36].map(y => circle(x, -122 + y, 3.2, y % 2 ? trim : '#fff6e0')).join(''))
      .join(''),
  veil: (_, trim) =>
    [-36, -22, -8, 8, 22, 36]
      .map(
        x =>
          circle(x, -116 - (36 - Math.abs(x)) * 0.35, 8, trim) +
          circle(x, -116 - (36 - Math.abs(x)) * 0.35, 3, '#ffe39a'),
      )
      .join(''),
  nurse: (c, trim) =>
    path('M-36 -106 Q-38 -132 -28 -134 Q0 -144 28 -134 Q38 -132 36 -106 Q0 -118 -36 -106Z', c) +
    rect(-3, -133, 6, 18, 1, trim) +
    rect(-9, -127, 18, 6, 1, trim),
  /** The hood of a frog costume. */
  frog: c =>
    path(
      'M-57 -60 Q-62 -134 0 -136 Q62 -134 57 -60 Q54 8 0 12 Q-54 8 -57 -60Z M-39 -52 Q-40 -5 0 -3 Q40 -5 39 -52 Q40 -92 0 -94 Q-40 -92 -39 -52Z',
      c,
    ).replace('<path', '<path fill-rule="evenodd"') +
    [-1, 1]
      .map(x => circle(x * 30, -130, 19, c) + circle(x * 30, -132, 13, '#ffffff') + circle(x * 29, -131, 7, '#2b2420'))
      .join('') +
    line('M-12 -108 Q0 -101 12 -108', darker(c, 0.4), 3.5),
  witch: (c, trim) =>
    path('M-38 -98 Q-20 -150 16 -176 Q14 -140 38 -98Z', c) +
    ellipse(0, -96, 68, 13, c) +
    path('M-36 -104 Q0 -92 36 -104 V-95 Q0 -83 -36 -95Z', trim),
} satisfies Record<string, (colour: string, trim: string) => string>;

/** The bridal veil falls behind. */
export const veilBack = path('M-44 -112 Q-74 -30 -70 40 Q0 66 70 40 Q74 -30 44 -112 Q0 -136 -44 -112Z', '#ffffff', {
  opacity: 0.55,
});

export const glasses = {
  round: (c: string) =>
    [-1, 1]
      .map(x =>
        circle(x * 19, -41, 14.5, '#ffffff', { stroke: c, width: 3, opacity: 0.9 }).replace(
          'fill="#ffffff"',
          'fill="#ffffff" fill-opacity=".18"',
        ),
      )
      .join('') + line('M-4.500 -42 Q0 -46 4.500 -42 M-33 -43 L-44 -46 M33 -43 L44 -46', c, 3),
  dark: (c: string) =>
    rect(-36, -53, 32, 23, 9, c) +
    rect(4, -53, 32, 23, 9, c) +
    line('M-6 -46 H6 M-35 -46 L-45 -48 M35 -46 L45 -48', c, 4) +
    line('M-29 -46 l8 -3 M11 -46 l8 -3', '#ffffff', 3, { opacity: 0.35 }),
  eyepatch: (c: string) => line('M-44 -70 L46 -40', c, 4) + ellipse(19, -42, 15, 14, c),
} as const;

export const scarf = (colour: string) =>
  path('M8 -92 L24 -94 L27 -46 Q18 -41 10 -46Z', darker(colour, 0.14)) +
  line('M12 -52 L25 -52', lighter(colour, 0.5), 3) +
  path('M-29 -103 Q-32 -84 0 -81 Q32 -84 29 -103 Q0 -90 -29 -103Z', colour) +
  line('M-26 -94 Q0 -80 26 -94', darker(colour, 0.2), 2, { opacity: 0.5 });
/** Poor clothes: mended in another stuff. */
export const patches = (colour: string) =>
  [
    [-20, -52, 8],
    [18, -30, -10],
    [-10, -4, 4],
  ]
    .map(([x, y, turn]) =>
      group(
        rect(-8, -7, 16, 14, 2, mix(colour, '#d9b27c', 0.6)) +
          line('M-9 -4 h3 M-9 3 h3 M6 -4 h3 M6 3 h3 M-4 -9 v3 M3 -9 v3 M-4 6 v3 M3 6 v3', '#fff3d6', 1.3),
        { x: x!, y: y!, rotate: turn! },
      ),
    )
    .join('');
