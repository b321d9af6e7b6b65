/*
 * Builds heads seen from the front as SVG strings, out of pieces of the DiceBear toon-head set and
 * shapes drawn by hand on the same square. Library pieces pass through piece, which recolours them
 * and takes off their black outlines, and onNeck then shrinks the finished drawing and moves it to
 * the neck. Hair comes in a front and an optional back, fetched through hairFront and hairBack.
 * Brows, eyes, mouths and signs are drawn once, when the module loads, into lists whose order has
 * to match the list of names beside each.
 */
import * as toon from '../../node_modules/@dicebear/toon-head/lib/components/index.js';
import { circle, darker, ellipse, group, line, path } from '../kit.ts';

/** The head set draws on a square of 768; the neck's lower end becomes the origin. */
const size = 0.25;
/**
 * The point 384, 575 of the square lands on 0, 0, and 768 units become 192. It must be applied
 * once, to the outermost drawing: a piece passed through it twice would be a sixteenth of its size
 * and out of place.
 */
const onNeck = (drawing: string) => group(drawing, { x: -384 * size, y: -575 * size, scale: size });

const pieces: Record<string, object> = { ...toon };
/**
 * One colour stands in for skin, hair and clothes alike, so a piece is tinted whichever of them it
 * asks for. The kind is checked by the compiler, but the name is a plain string: a misspelt one
 * finds undefined and throws when called. Only the first mask in a piece is whitened; left in a
 * dark colour it would let the masked part show faintly or not at all.
 */
const piece = (kind: keyof typeof toon, name: string, colour = '#000000') =>
  (pieces[kind] as Record<string, (parts: object, colours: object) => string>)[name]!(
    {},
    { skin: colour, hair: colour, clothes: colour },
  )
    .replaceAll(' stroke="black"', '')
    // A mask counts by its brightness here, not by its opacity.
    .replace(/<mask.*?<\/mask>/s, mask => mask.replace(/fill="[^"]+"/g, 'fill="#ffffff"'));

/**
 * The bun without its knot. The pattern is tied to the start of the string, so it works only while
 * the set draws the knot first, as a circle; otherwise the text comes back unchanged, knot and
 * all.
 */
const parted = (colour: string) => piece('hair', 'bun', colour).replace(/^<circle[^>]*\/>/, '');
const shine = (d: string) => line(d, '#ffffff', 12, { opacity: 0.16 });
/**
 * With x as -1 or 1 every sideways step changes sign, so one path serves both sides. The right
 * tail starts at x 574 with its ribbon at 589, the left at 194 with its ribbon at 179.
 */
const tail = (x: number, colour: string, ribbon: string) =>
  path(
    `M${384 + x * 190} 300 q${x * 130} -40 ${x * 130} 110 q0 120 ${x * -70} 170 q${x * 10} -90 ${x * -60} -250Z`,
    colour,
  ) + circle(384 + x * 205, 305, 26, ribbon);

export interface Hair {
  front: (colour: string, ribbon: string) => string;
  back?: (colour: string, ribbon: string) => string;
}
const sides = (colour: string) =>
  path(
    'M214 405 Q176 330 216 250 Q262 262 250 330 Q250 372 236 406Z M554 405 Q592 330 552 250 Q506 262 518 330 Q518 372 532 406Z',
    colour,
  );
export const hairs = {
  short: { front: c => piece('hair', 'sideComed', c) + shine('M300 165 Q350 120 430 128') },
  cropped: {
    // The group's stroke reaches the shapes because piece has removed their own black one. It adds
    // 4.5 all round, which makes the thin hair fuller.
    front: c => `<g stroke="${c}" stroke-width="9" stroke-linejoin="round">${piece('hair', 'undercut', c)}</g>`,
  },
  spiky: { front: c => piece('hair', 'spiky', c) },
  bun: { front: c => piece('hair', 'bun', c) + shine('M250 190 Q300 130 370 122') },
  long: { front: c => parted(c) + shine('M250 190 Q300 130 370 122'), back: c => piece('rearHair', 'longStraight', c) },
  wavy: { front: c => parted(c) + shine('M250 190 Q300 130 370 122'), back: c => piece('rearHair', 'longWavy', c) },
  bob: { front: c => parted(c) + shine('M250 190 Q300 130 370 122'), back: c => piece('rearHair', 'shoulderHigh', c) },
  neat: { front: c => parted(c), back: c => piece('rearHair', 'neckHigh', c) },
  ponytail: {
    front: c => parted(c) + shine('M250 190 Q300 130 370 122'),
    back: (c, ribbon) =>
      path('M470 130 Q690 40 676 330 Q670 480 590 560 Q610 360 520 250Z', c) + circle(532, 150, 34, ribbon),
  },
  tails: {
    front: c => parted(c) + shine('M250 190 Q300 130 370 122'),
    back: (c, ribbon) => tail(-1, c, ribbon) + tail(1, c, ribbon),
  },
  balding: { front: sides },
  /** A man of old times: hair bound up with a pin. */
  topknot: {
    front: (c, ribbon) =>
      ellipse(384, 78, 58, 56, c) +
      line('M296 104 L478 62', ribbon, 14) +
      path('M340 104 h88 v26 h-88z', ribbon) +
      path(
        'M206 340 Q190 110 384 108 Q578 110 562 340 Q540 250 510 214 Q440 176 384 176 Q328 176 258 214 Q228 250 206 340Z',
        c,
      ),
  },
  /** A lady of the palace: loops, gold and pearls. */
  palace: {
    // Both maps run over -1 and 1 to mirror the ornaments about x 384: the loops lie at 292 and
    // 476, tilted opposite ways. The parted hair is painted after the loops to cover their lower
    // parts, and the ribbon discs after the rods to cover their tops.
    front: (c, ribbon) =>
      [-1, 1]
        .map(x =>
          group(ellipse(0, 0, 78, 54, c) + ellipse(0, 0, 34, 18, darker(c, 0.35)), {
            x: 384 + x * 92,
            y: 62,
            rotate: x * -28,
          }),
        )
        .join('') +
      parted(c) +
      path('M330 96 Q384 20 438 96 Q412 118 384 118 Q356 118 330 96Z', '#ffc83d') +
      circle(384, 82, 17, ribbon) +
      [-1, 1]
        .map(
          x =>
            line(`M${384 + x * 186} 150 v120`, '#ffc83d', 8) +
            [0, 40, 80, 120].map(y => circle(384 + x * 186, 160 + y, 11, '#fff6e0')).join('') +
            circle(384 + x * 172, 140, 30, ribbon) +
            circle(384 + x * 172, 140, 12, '#ffc83d'),
        )
        .join(''),
    back: c => piece('rearHair', 'longStraight', c),
  },
  none: { front: () => '' },
} satisfies Record<string, Hair>;

/**
 * These names go straight to the set as keys, so they have to be spelt as it spells them.
 */
export const beards = ['moustacheTwirl', 'fullBeard', 'chin', 'chinMoustache', 'longBeard'] as const;
export const beard = (name: (typeof beards)[number], colour: string) => onNeck(piece('beard', name, colour));

/**
 * An empty drawing stays an empty string and is not wrapped in a group.
 */
export const hairFront = (name: keyof typeof hairs, colour: string, ribbon: string) => {
  const drawn = hairs[name].front(colour, ribbon);
  return drawn && onNeck(drawn);
};
/**
 * The hair behind is darkened by 0.14 to set it off from the front, while the ribbon keeps its
 * colour. The Hair annotation is needed because some entries have no back at all; for those the
 * result is null.
 */
export const hairBack = (name: keyof typeof hairs, colour: string, ribbon: string) => {
  const { back }: Hair = hairs[name];
  return back ? onNeck(back(darker(colour, 0.14), ribbon)) : null;
};

/**
 * Ears takes a colour, and the empty default means none; they come before the head so that it
 * hides their roots. Cheeks is an opacity, so 0 leaves them out. Wrinkles go on last, in a darker
 * tone of the skin.
 */
export const face = (skin: string, { cheeks = 0.3, wrinkles = false, ears = '' } = {}) =>
  onNeck(
    (ears && path('M236 400 Q120 300 96 330 Q110 440 232 470Z M532 400 Q648 300 672 330 Q658 440 536 470Z', ears)) +
      piece('head', 'head', skin) +
      (cheeks ? [278, 490].map(x => ellipse(x, 478, 36, 22, '#f0705a', { opacity: cheeks })).join('') : '') +
      (wrinkles
        ? [
            'M300 252 q84 -20 168 0',
            'M318 226 q66 -14 132 0',
            'M322 474 q-18 18 -18 40',
            'M446 474 q18 18 18 40',
            'M248 436 q14 10 30 8',
            'M520 436 q-14 10 -30 8',
          ]
            .map(d => line(d, darker(skin, 0.5), 6, { opacity: 0.45 }))
            .join('')
        : ''),
  );

export const browKinds = ['neutral', 'happy', 'sad', 'angry', 'raised'] as const;
/** Raised ones would hide under a fringe: they stand a little lower than in the set. */
export const brows = (colour: string) =>
  browKinds.map(kind =>
    onNeck(group(piece('eyebrows', kind, colour), { y: kind === 'happy' || kind === 'raised' ? 26 : 0 })),
  );

const dark = '#4b2422';
/**
 * Position ties these names to the drawings in eyes: shut is the set's humble, glad its bow, and
 * the last two are drawn by hand. The compiler does not compare the lists, so add or move an entry
 * in both.
 */
export const eyeKinds = ['open', 'wide', 'shut', 'glad', 'wink', 'tight', 'narrow'] as const;
export const eyes = [
  ...['happy', 'wide', 'humble', 'bow', 'wink'].map(kind => onNeck(piece('eyes', kind))),
  onNeck(line('M272 382 L336 408 L276 432 M496 382 L432 408 L492 432', dark, 13)),
  onNeck(
    [-1, 1]
      .map(
        x =>
          ellipse(384 + x * 76, 406, 38, 20, '#f6f1e4') +
          circle(384 + x * 72, 408, 19, dark) +
          line(`M${384 + x * 120} 384 Q${384 + x * 76} 372 ${384 + x * 34} 400`, dark, 14),
      )
      .join(''),
  ),
];
/**
 * The same pairing by position as for the eyes: round is the set's agape and grim its angry.
 */
export const mouthKinds = ['smile', 'laugh', 'round', 'grim', 'sad', 'flat', 'smirk'] as const;
export const mouths = [
  line('M342 506 Q384 536 426 506', '#7d3a34', 10),
  ...['laugh', 'agape', 'angry'].map(kind => piece('mouth', kind)),
  line('M346 526 Q384 498 422 526', '#7d3a34', 10),
  line('M352 514 H416', '#7d3a34', 10),
  line('M350 518 Q400 528 430 496', '#7d3a34', 10),
].map(onNeck);

/** What stands on the face besides: tears, a drop of sweat, the mark of anger. */
export const signKinds = ['none', 'tears', 'sweat', 'anger'] as const;
/**
 * The lower half is a half circle about a point r/2 below y, and the tip stands 1.9 r above y.
 * With y 290 and r 26 the drop reaches from about 241 to 329.
 */
const drop = (x: number, y: number, r: number) =>
  path(
    `M${x} ${y - r * 1.9} Q${x + r * 1.3} ${y} ${x + r} ${y + r * 0.5} A${r} ${r} 0 1 1 ${x - r} ${y + r * 0.5} Q${x - r * 1.3} ${y} ${x} ${y - r * 1.9}Z`,
    '#8fd3f7',
  );
/**
 * In the order of signKinds, with null for none.
 */
export const signs = [
  null,
  onNeck(drop(282, 478, 17) + drop(486, 478, 17) + drop(262, 530, 12) + drop(506, 530, 12)),
  onNeck(drop(540, 290, 26)),
  onNeck(
    line('M480 200 q24 6 30 -24 M548 176 q-2 26 28 26 M576 236 q-26 -4 -28 24 M510 262 q0 -26 -30 -26', '#e0443a', 13),
  ),
];
