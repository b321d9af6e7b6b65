// Clothes are drawn from the hip for the normal build, whose buttons run down x 24, and stretched to the wearer.
import {
  at,
  box,
  dot,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  mix,
  oval,
  type Point,
  pairs,
  pale,
  part,
  patch,
  poly,
  shade,
  spot,
} from '../brush.ts';
import { builds, lengthOf } from './builds.ts';
import { fur, gold } from './face.ts';
import { blossom } from './hair.ts';
import type { Person } from './look.ts';

/**
 * The text returned is a drawing for `front` and `collar`, but a plain colour for `cuff` and for a
 * skirt's `colour`, `hem` and `belt`.
 */
type Draw = (who: { colour: string; trim: string; skin: string }) => string;
interface Top {
  /** Painted within the trunk's outline. */
  front: Draw;
  collar?: Draw;
  sleeves?: 'long' | 'wide' | 'short' | 'bare' | 'under';
  cuff?: Draw;
  /** Padded: it hides the waist. */
  loose?: boolean;
  /**
   * Having a skirt also shortens the trunk, which then ends just below the waist instead of at the
   * hem.
   */
  skirt?: {
    /** As a part of the leg. */
    length: number;
    /**
     * Added to the hem on either side; below 0 it narrows the skirt, as for the qipao.
     */
    flare: number;
    colour?: Draw;
    hem?: Draw;
    /**
     * Without it the waistband takes the skirt's own colour.
     */
    belt?: Draw;
    /** Painted on it, the waist at y −24. */
    front?: Draw;
  };
}

const white = () => '#ffffff';
const trim: Draw = who => who.trim;
/**
 * The slanting line down the front that closures follow. Stroked twice it makes a bordered strip:
 * 15 wide in the edge colour under 12 in the trim leaves 1.5 on each side.
 */
const middle = 'M16 -124Q27 -50 24 44';
/**
 * The shift of y / 24 keeps the buttons on the slant of `middle`: x is 21.75 at height −78 and
 * about 24.3 at −16.
 */
const buttons = (colour: string, ...heights: number[]) =>
  each(heights, y => flat(oval(25 + y / 24, y, 3.8), colour, 1.2));
const frogs = (colour: string, ...heights: number[]) =>
  each(heights, y => line(`M${12 + y / 24} ${y + 1}h24`, colour, 4)) + buttons(colour, ...heights);
const pocket = (c: string) => flat('M-26 -16l28 4v20q-15 6 -28 -3Z', mix(c, shade(c), 0.6), 1.6);
const hemBand = (colour: string) => line('M-70 15Q-4 37 66 15', colour, 15);
/**
 * `depth` is the y of the lowest point, so −92 is a shallow neck and −46 a deep one. Nothing is
 * cut out: painted in the skin's colour it looks open, in white it looks like a shirt.
 */
const neckline = (colour: string, depth: number) =>
  flat(`M-12 -130H42Q38 -96 22 ${depth}Q-2 -92 -12 -130Z`, colour, 1.8);
/**
 * Both halves meet at 23, −44, where the front edge of `jacket` begins; move one and the other
 * must follow.
 */
const lapels = (c: string) =>
  flat(
    'M-14 -124L-24 -98l12 -2l-5 12L23 -44Q2 -86 -6 -124ZM40 -124L50 -100l-8 -1l4 11L23 -44Q36 -86 36 -124Z',
    pale(c, 0.14),
    1.8,
  );
const rollCollar = (colour: string) => part('M-30 -128H40C50 -108 32 -96 12 -96C-16 -96 -40 -108 -30 -128Z', colour);
const shirtCollar = (colour: string) =>
  flat('M-16 -122L18 -106L2 -90Q-14 -102 -16 -122ZM40 -122L20 -106L34 -92Q42 -104 40 -122Z', colour, 1.8);
const bow = (colour: string) =>
  flat('M19 -98l-19 -10v22ZM19 -98l17 -10v22Z', colour) + flat(oval(19, -98, 4.6), colour);
const furCollar = (colour: string) => form(fluff(6, -108, 52, 21, 14), colour);
/**
 * Half a sine wave makes the string hang: the ends are at about y −101 and the fourth pearl at
 * −86.
 */
const pearls = () => each(7, i => flat(oval(i * 8 - 6, -108 + 22 * Math.sin(0.3 + i * 0.42), 4), '#fffaf0', 1));
const jacket: Draw = who =>
  neckline('#ffffff', -46) +
  lapels(who.colour) +
  line('M23 -44V8l-10 26M23 8l10 24M-28 -10l28 4', edge(who.colour), 2.2) +
  buttons(gold, -30, -10);
const pattern = pairs([-36, -44, -6, -22, -38, 4, -4, 18, 46, -34, 46, 6, -8, -66]);

export const tops = {
  /** The padded winter coat of the town. */
  parka: {
    loose: true,
    front: ({ colour, trim }) =>
      line('M-70 -70Q0 -52 70 -72M-70 -30Q0 -10 70 -32', shade(colour), 2.4) +
      hemBand(shade(colour)) +
      line(middle, edge(colour), 15) +
      line(middle, trim, 12) +
      buttons('#8a6448', -78, -48, -16) +
      pocket(colour),
    collar: who => rollCollar(pale(who.trim)),
  },
  jacket: {
    front: ({ colour, trim }) =>
      line('M-70 -70Q0 -52 70 -72', trim, 14) +
      hemBand(shade(colour)) +
      line(middle, edge(colour), 5) +
      line(middle, '#e6e0e8', 2, 1, '2 4') +
      pocket(colour),
    collar: who => shirtCollar(shade(who.colour)),
  },
  sweater: {
    front: ({ colour, trim }) =>
      line('M-70 -76Q0 -60 70 -78M-70 -36Q0 -20 70 -38', trim, 4) +
      each(7, i => at(i * 19 - 56, -56 + 8 * Math.sin(i * 0.52), fill('M0 -10l8 10l-8 10l-8 -10Z', trim))) +
      hemBand(shade(colour)),
    collar: who => rollCollar(mix(who.colour, shade(who.colour), 0.5)),
  },
  shirt: {
    front: ({ colour, trim }) =>
      line(middle, shade(colour), 3) +
      buttons(trim, -76, -52, -28) +
      hemBand('#6a4434') +
      flat(box(16, 14, 18, 14, 3), gold),
    collar: who => shirtCollar(pale(who.colour, 0.5)),
  },
  suit: {
    cuff: white,
    front: who =>
      jacket(who) +
      flat('M14 -108h12l-2 9l6 32l-8 14l-9 -13l3 -33Z', who.trim, 1.6) +
      fill('M-34 -70l7 -10l5 6l6 -5l2 11Z', who.trim),
  },
  tuxedo: { cuff: white, front: who => jacket(who) + blossom(44, -78, 5, who.trim), collar: who => bow(who.trim) },
  /** An open coat over a waistcoat with a watch chain. */
  waistcoat: {
    cuff: white,
    // The trim fills everything to the right of the opening, so only the left side keeps the
    // coat's colour and needs a lapel. The buttons are moved by 8 to sit on the waistcoat.
    front: who =>
      flat('M-6 -124H70V40H8C16 -30 8 -80 -6 -124Z', who.trim) +
      neckline('#ffffff', -62) +
      flat('M15 -104h11l5 28l-7 12l-9 -10Z', '#f2a52c', 1.4) +
      at(8, 0, buttons(gold, -46, -26, -6)) +
      line('M32 -26Q24 -8 13 -24', gold, 2.4) +
      flat('M-8 -122L-20 -96l11 -1l-4 12L11 -44Q6 -88 -8 -122Z', pale(who.colour, 0.2), 1.6),
  },
  vest: {
    sleeves: 'under',
    front: ({ colour, trim }) =>
      neckline(trim, -70) +
      line('M22 -70Q26 -20 24 44', edge(colour), 2.4) +
      buttons(gold, -52, -30) +
      pocket(colour) +
      hemBand(pale(colour, 0.6)),
  },
  overalls: {
    sleeves: 'under',
    // The whole upper trunk is first painted as a shirt in the trim, then bib and straps are laid
    // over it.
    front: ({ colour, trim }) =>
      fill(box(-80, -130, 160, 100), trim) +
      flat('M-80 -30Q-20 -24 -12 -76H46Q48 -34 80 -32V60H-80Z', colour) +
      line('M-6 -76L-16 -124M40 -76L38 -124', colour, 10) +
      each([-4, 39], x => flat(oval(x, -68, 4), gold, 1.2)) +
      flat(box(4, -54, 30, 22, 5), shade(colour), 1.4) +
      line('M-70 -14Q0 4 70 -16', '#f4f4e0', 7),
  },
  tunic: {
    loose: true,
    cuff: trim,
    front: who =>
      line(middle, who.trim, 3.4) + frogs(who.trim, -72, -46, -20) + line('M-70 20Q-4 42 66 20', who.trim, 6),
    collar: who => rollCollar(who.trim),
  },
  tee: {
    sleeves: 'short',
    front: who => neckline(who.skin, -92) + line('M-70 -60Q0 -44 70 -62M-70 -30Q0 -14 70 -32', who.trim, 9),
  },
  /** What is worn under the rest. */
  under: { sleeves: 'bare', front: who => neckline(who.skin, -76) },
  /** All of one piece, with a pale belly. */
  costume: { loose: true, front: who => flat(oval(24, -34, 34, 56), who.trim, 1.4) },
  romper: {
    cuff: white,
    front: () => buttons('#ffffff', -30, -4),
    collar: () => part(fluff(14, -88, 34, 32, 9), '#ffffff', dot(16, -76, 9, gold)),
  },
  apron: {
    front: who =>
      flat('M-6 -84H46L50 0H-14Z', who.trim) +
      line('M-2 -84L-12 -124M42 -84L38 -124', who.trim, 7) +
      blossom(22, -58, 6, '#fff6e6'),
    collar: () => shirtCollar('#fff6e6'),
    cuff: () => '#fff6e6',
    skirt: {
      length: 0.55,
      flare: 14,
      belt: trim,
      front: who =>
        flat('M-18 -24H54L62 34Q20 52 -28 38Z', who.trim) + flat('M2 0h36v14q-18 14 -36 0Z', pale(who.trim, 0.4), 1.6),
    },
  },
  blouse: {
    cuff: white,
    front: who => line(middle, shade(who.colour), 2.4) + buttons(who.trim, -70, -50),
    collar: who => shirtCollar('#ffffff') + bow(who.trim),
    skirt: { length: 0.5, flare: 0, colour: trim, belt: who => shade(who.trim) },
  },
  dress: {
    sleeves: 'short',
    front: who => neckline(who.skin, -84),
    collar: pearls,
    skirt: { length: 0.55, flare: 36, hem: trim, belt: trim },
  },
  /** Close and long, with a slanting row of knots. */
  qipao: {
    sleeves: 'short',
    front: who => line('M20 -106Q18 -84 46 -78', who.trim, 4) + blossom(10, -56, 7, who.trim),
    collar: who => part(box(-14, -124, 50, 22, 9), who.colour, line('M-14 -104H36', who.trim, 5)),
    skirt: {
      length: 0.8,
      flare: -4,
      hem: trim,
      front: who => blossom(24, 14, 8, who.trim) + blossom(-16, 44, 7, who.trim),
    },
  },
  /** A long belted coat. */
  coat: {
    front: who => neckline(who.trim, -60) + lapels(who.colour) + buttons(who.trim, -40),
    collar: who => part('M-20 -100L-44 -140L-6 -124L14 -96ZM36 -100L58 -136L34 -124L24 -98Z', who.colour),
    skirt: {
      length: 0.66,
      flare: 16,
      belt: who => shade(who.colour),
      front: who => line('M24 -24L30 120', edge(who.colour), 2.4),
    },
  },
  /** A long winter coat with fur, for ladies. */
  fur: {
    front: who => line(middle, who.trim, 12),
    collar: who => furCollar(who.trim),
    skirt: { length: 0.6, flare: 22, hem: trim, belt: () => gold, front: who => line('M24 -24L32 120', who.trim, 12) },
  },
  /** Crossed collar, sash, long skirts: old times. */
  robe: {
    sleeves: 'wide',
    cuff: trim,
    front: who =>
      neckline('#fff6e6', -84) + line('M-10 -122L24 -80', who.trim, 10) + line('M42 -122Q30 -76 -14 -36', who.trim, 11),
    skirt: {
      length: 0.98,
      flare: 20,
      hem: trim,
      belt: trim,
      front: who => flat('M14 -24h18l8 76h-28Z', who.trim) + flat(oval(24, 14, 7), '#7fd8a8'),
    },
  },
  gown: {
    sleeves: 'bare',
    front: who => flat('M-70 -130H70V-80Q44 -94 24 -76Q-4 -94 -70 -74Z', who.skin),
    collar: pearls,
    skirt: {
      length: 1.08,
      flare: 70,
      hem: trim,
      belt: trim,
      front: who => line('M-90 24q30 26 60 4q30 26 60 2q30 22 60 -8', who.trim, 5),
    },
  },
} satisfies Record<string, Top>;

/**
 * The return type widens the entry to `Top`, so that callers can ask for fields that this garment
 * leaves out.
 */
export const topOf = (who: Person): Top => tops[who.top];

/** Stretches what was drawn for the normal build. */
const fitted = ({ body }: Person, drawing: string) => {
  const [back, front] = body.chest;
  // 103 is the normal chest, 53 + 50, and has to change with it. The stout build gets 160 / 103 =
  // 1.55 across, 156 / 122 = 1.28 down and a shift of 3. An empty drawing is returned as it is,
  // without a wrapper.
  return drawing && at((front - back) / 2 + 1, 0, drawing, 0, (back + front) / 103, body.trunk / builds.normal.trunk);
};

/** A smooth line on from the first point through all others. */
const through = (points: Point[]) =>
  each(points.slice(1), (to, i) => {
    // At either end a neighbour is lacking, and the end point itself stands in for it.
    const [before, from, after] = [points[i - 1] ?? points[i], points[i], points[i + 2] ?? to];
    // A handle lies a sixth of the way between the two neighbours. For heights 0, 30 and 60 the
    // first curve has its handles at 5 and 20, and the next one leaves 30 at the same slope, so no
    // corner shows.
    const handle = (on: Point, a: Point, b: Point) => `${on[0] + (b[0] - a[0]) / 6} ${on[1] + (b[1] - a[1]) / 6}`;
    // There is no move to the first point: the pen must be there already.
    return `C${handle(from, before, to)} ${handle(to, after, from)} ${to.join(' ')}`;
  });

/** The lower edge from left to right: a bow, or rags. */
const hemLine = (who: Person, left: number, right: number, y: number) =>
  who.poor
    ? each(
        10,
        i => `L${left + ((right - left) * (i + 1)) / 10} ${y + (i % 2 ? 0 : 11) + 7 * Math.sin((i + 1) * 0.314)}`,
      )
    : `Q${(left + right) / 2} ${y + 20} ${right} ${y}`;

/** Where skirts hang, from the hip. */
export const waistOf = (who: Person) => -who.body.trunk * 0.2;
const coins = () => each(pattern, ([x, y]) => line(`${oval(x, y, 8)}M${x - 3} ${y - 3}h6v6h-6Z`, gold, 1.8, 0.85));
const furHem = (left: number, right: number, y: number, colour: string) => {
  // The same bow as a plain hem, drawn in by 2 at both ends.
  const d = `M${left + 2} ${y}Q${(left + right) / 2} ${y + 20} ${right - 2} ${y}`;
  // Dashes of 0.1 with round ends become dots, which give the fur its bumpy rim. The solid line of
  // 13 closes the gaps between them.
  return line(d, edge(colour), 19.6, 1, '0.1 10') + line(d, colour, 15.6, 1, '0.1 10') + line(d, colour, 13);
};

/** The trunk. Whoever is `seated` has the hem in the lap. */
export const trunk = (who: Person, seated = false) => {
  const { trunk: height, chest, waist, hem, neck } = who.body;
  const { front, loose, skirt } = topOf(who);
  // A skirt counts before sitting. With a trunk of 122 the end is at −16.4 under a skirt, at −6
  // when seated and at 19.5 otherwise.
  const end = skirt ? waistOf(who) + 8 : seated ? -6 : height * 0.16;
  const flank = (side: 0 | 1): Point[] => {
    const out = side ? 1 : -1;
    const foot = skirt ? waist[side] : hem[side] + (loose ? 4 : 0);
    // Padding keeps the belt at least halfway between chest and foot: a slim back in a parka gets
    // 47.5 instead of its waist of 37.
    const belt = loose ? Math.max(waist[side], (chest[side] + foot) / 2) : waist[side];
    // Five points from the collar down. The belt stays at least 16 above the end, or the curve
    // would bunch up there: under a skirt it moves from −24.4 to −32.4.
    return [
      [out * chest[side] * 0.4 + 2, -height],
      [out * chest[side] * 0.84, -height * 0.88],
      [out * chest[side], -height * 0.62],
      [out * belt, Math.min(waistOf(who), end - 16)],
      [out * foot, end],
    ];
  };
  // The front is reversed because the outline runs down the back, along the lower edge and up the
  // front. Each stretch has to end where the next begins, as the curves do not move the pen.
  const [back, belly] = [flank(0), flank(1).reverse()];
  const [left, right] = [back[4][0], belly[0][0]];
  const outline = `M${back[0].join(' ')}${through(back)}${skirt ? `H${right}` : hemLine(who, left, right, end)}${through(belly)}Z`;
  const mends = who.poor ? patch(-24, -2, 28, 24, '#b9705a', -8) + patch(42, -46, 18, 20, '#8f9d6a', 10) : '';
  // Coins lie under the garment's own pattern and mends on top. The shade below the chin stays
  // outside `fitted`, since it is already placed by the wearer's own height.
  const inside =
    fitted(who, (who.rich ? coins() : '') + front(who) + mends) + spot(8, 14 - height, 56, 26, edge(who.colour), 0.4);
  // Painted before the trunk, which covers its lower end.
  const throat = part(box(neck[0] - 11, neck[1] - 26, 28, 46, 10), shade(who.skin));
  return (
    throat +
    form(outline, who.colour, inside, { by: [13, -7] }) +
    (who.rich && !skirt ? furHem(left, right, end, fur) : '')
  );
};

/** The seat of the trousers. */
export const pelvis = ({ body, legs }: Person) => {
  // Kept 6 inside the hem behind and 8 before, so that the seat does not stick out beside the
  // trunk.
  const [back, front] = body.hem;
  return form(box(6 - back, -20, back + front - 14, 20 + body.leg.radii[0], 20), legs);
};

/** What hangs from the waist at 0, 0: down, over a lap, or to the knees on the ground. */
export const skirt = (who: Person, fall: 'hanging' | 'seated' | 'kneeling' = 'hanging') => {
  const cut = topOf(who).skirt;
  if (!cut) return '';
  const { waist, hem, leg } = who.body;
  const [top, colour] = [waistOf(who), cut.colour?.(who) ?? who.colour];
  // How far forward a seated lap reaches: 53 + 19 + 40 = 112 for the normal build.
  const knee = leg.lengths[0] + who.body.stance + 40;
  const full = lengthOf(leg) * cut.length;
  // Sitting takes up 0.6 of the thigh's length but leaves a drop of at least 26; kneeling stops at
  // the thigh's length. A normal wearer's dress has a full length of 57.2, and so 26 seated and 53
  // kneeling.
  const end = {
    hanging: full,
    seated: Math.max(26, full - leg.lengths[0] * 0.6),
    kneeling: Math.min(full, leg.lengths[0]),
  }[fall];
  const [left, right] = fall === 'seated' ? [4, knee + 4] : [-hem[0] - cut.flare, hem[1] + cut.flare];
  const lower = hemLine(who, left, right, end);
  // Seated, the outline goes round behind the hip, forward below the thighs to the drop at the
  // knees, and back over the lap. Otherwise it falls on both sides, bulging with the flare.
  const outline =
    fall === 'seated'
      ? `M${-waist[0]} ${top}C${-hem[0] - 14} 0 ${-hem[0] - 6} 22 -34 22Q-6 24 ${left} ${end}${lower}C${right + 2} -14 ${knee} -24 ${waist[1]} ${top}Z`
      : `M${-waist[0]} ${top}Q${-hem[0] - 4 - cut.flare * 0.6} 6 ${left} ${end}${lower}Q${hem[1] + 4 + cut.flare * 0.6} 6 ${waist[1]} ${top}Z`;
  // The upper ends are drawn in to 0.75 of their x, so the folds spread downwards.
  const folds = each([0.25, 0.5, 0.78], along =>
    line(
      `M${(left + (right - left) * along) * 0.75} 8L${left + (right - left) * along} ${end + 8}`,
      shade(colour),
      2.2,
    ),
  );
  const border = cut.hem ? line(`M${left} ${end}${lower}`, cut.hem(who), 16) : '';
  // The front is drawn for a hanging skirt and would not fit over a lap, so a seated wearer goes
  // without it.
  const painted = fall === 'seated' ? '' : fitted(who, cut.front?.(who) ?? '');
  const mend = who.poor ? patch(right * 0.4, end - 14, 24, 22, '#7f9a94', -8) : '';
  // Covers the joint: the trunk ends 8 below the waist, and the band reaches from 8 above it to 7
  // below.
  const band: Point[] = [
    [-waist[0] - 1, top - 8],
    [waist[1] + 1, top - 8],
    [waist[1] + 3, top + 7],
    [-waist[0] - 3, top + 7],
  ];
  // For the rich the fur colour goes before the trim, even on the fur coat.
  const furred = who.rich || who.top === 'fur' ? furHem(left, right, end, who.rich ? fur : who.trim) : '';
  // Up to here everything is counted from the hip. The shift by −top puts the waist at 0, 0, and
  // the band comes last to lie over skirt and fur.
  return at(0, -top, [
    form(outline, colour, folds + painted + border + mend, { by: [13, -5] }),
    furred,
    part(poly(band, 5), cut.belt?.(who) ?? colour),
  ]);
};

/**
 * The loose end comes first, so that the wrap hides where it starts.
 */
const scarf = (colour: string) =>
  part(
    'M-24 -112C-50 -116 -66 -92 -92 -94L-84 -68C-58 -68 -42 -88 -22 -96Z',
    mix(colour, shade(colour), 0.4),
    line('M-81 -97l8 34', pale(colour, 0.7), 5),
  ) +
  part(
    'M-34 -128H44C56 -106 36 -91 12 -91C-20 -91 -47 -104 -34 -128Z',
    colour,
    line('M-36 -114Q6 -94 48 -114', shade(colour), 2.4),
  );

/**
 * Only one is worn: a scarf goes before the fur of the rich, and that before the garment's own
 * collar. With none of them the result is empty.
 */
export const collar = (who: Person) =>
  fitted(who, who.scarf ? scarf(who.scarf) : who.rich ? furCollar(fur) : (topOf(who).collar?.(who) ?? ''));
