// Seven weapons, muzzle to the right. In all of them the stock ends at x −150 and the magazine hangs from y 34.
import {
  at,
  box,
  contour,
  dot,
  each,
  edge,
  fill,
  flat,
  form,
  line,
  oval,
  pale,
  part,
  poly,
  rod,
  sparkle,
} from '#art/brush.ts';
import { cropped } from '#art/figure.ts';
import type { Pictures } from '#art/picture.ts';
import { centred } from '#art/rooms/placing.ts';
import { CarModifyConst } from '#trade/arms/CarModifyConst.ts';

const [iron, steel, brass, walnut, cream] = ['#565a80', '#b4c0da', '#ffc83d', '#b9703c', '#fff3d8'];

/**
 * Gives the bodies one common edge and thickness of line, so pieces drawn separately match once
 * they are joined. A change here shows on every weapon.
 */
const solid = (d: string, colour: string, inside = '') => form(d, colour, inside, { by: [4, -9], lip: 0.5, w: 3 });
/**
 * Takes the upper left corner, unlike rivet, which takes the middle. tube passes −8 − thickness /
 * 2 as y, which keeps barrels of any thickness centred on y −8: a thickness of 20 spans −18 to 2.
 */
const block = (x: number, y: number, w: number, h: number, colour: string, radius = 6, inside = '') =>
  solid(box(x, y, w, h, radius), colour, inside);
/** Lies along the axis of the barrel. */
const tube = (from: number, to: number, thickness: number, colour: string, inside = '') =>
  block(from, -8 - thickness / 2, to - from, thickness, colour, 7, inside);
const rivet = (x: number, y: number) => flat(oval(x, y, 5), cream, 1.6);
/**
 * The step is 26 and a slot is 12 wide, so count slots take 26 × count − 14. The carbine's six run
 * from 92 to 234 and stay inside its cream tube, which ends at 246.
 */
const slots = (x: number, y: number, count: number, colour: string) =>
  each(count, i => fill(box(x + i * 26, y, 12, 24, 6), colour));
/**
 * One mark reaches 108 to the right of x, so the hunter's, begun at 110, ends at 218 on wood that
 * goes on to 280. The colour is walnut's edge even on lighter wood.
 */
const grain = (x: number, y: number) =>
  line(`M${x} ${y}q40 -8 80 0M${x + 24} ${y + 18}q40 6 84 -4`, edge(walnut), 2, 0.4);
/**
 * The body that the other pieces meet, from x −152 to 74 and y −46 to 36. Barrels start at about
 * 66, stocks end at −150 and magazines hang from about 34, so each reaches a little way under it.
 * Every frame therefore adds the receiver last: its outline hides the joints, and a shorter body
 * would lay them bare. The emblem goes inside the block and is painted before the bolt and the
 * rivets.
 */
const receiver = (colour: string, emblem: string, radius = 14) =>
  block(-152, -46, 226, 82, colour, radius, fill(box(-152, 16, 226, 20), edge(colour), 0.25) + emblem) +
  part(box(-8, -30, 56, 20, 8), iron) +
  flat(oval(36, -20, 9), steel) +
  rivet(-134, -26) +
  rivet(-134, 18) +
  rivet(56, 18);
/**
 * The handle starts at y 30 and the rods at 36, while the receiver's lower edge is at 36. The grip
 * belongs to behind, so the receiver covers its upper end.
 */
const grip = (colour: string) =>
  rod('M-84 70H-62Q-46 70 -46 52V36', iron, 5) +
  rod('M-68 36q-2 12 6 18', brass, 5) +
  solid(
    'M-126 30H-78L-98 122Q-100 132 -112 130L-146 124Q-156 121 -152 110Z',
    colour,
    line('M-130 66l36 8M-136 84l36 8M-142 102l36 8', edge(colour), 3, 0.5),
  );
/**
 * Spans x −346 to −322, which overlaps a stock ending at −328 by 6. It has to be added after the
 * stock so that its outline closes the end. By default it runs from y −44 to 72; the coil passes
 * −52 and 128 for its wider fork.
 */
const butt = (colour: string, top = -44, height = 116) => block(-346, top, 24, height, colour, 10);
/**
 * An outline that the drum and the hunter share, each with its own colour and filling. Its front
 * edge at x −150 lies 2 inside the receiver.
 */
const shoulder = 'M-150 -32L-214 -24L-236 -38H-328V66L-222 26H-150Z';
/**
 * The mounts go from y −66 down to −42, 4 below the receiver's top at −46. Since the sight belongs
 * to behind, the receiver covers their feet and it seems to be screwed on.
 */
const scope = (colour: string) =>
  each([-84, -14], x => block(x, -66, 18, 24, iron, 2)) +
  solid('M-124 -94H-96L-84 -88H8L28 -102H60V-54H28L8 -66H-84L-96 -60H-124Z', colour) +
  part(oval(60, -78, 9, 24), '#8fe4ff') +
  part(box(-48, -100, 22, 14, 3), brass);
/**
 * Each stroke runs through the middle and has a tip at both ends, so three copies, turned by 0, 60
 * and 120, give six arms. It reaches 24 from x −70, to −46 at most, and stays clear of the iron
 * plate that begins at −8.
 */
const flake = each(3, i => at(-70, -6, line('M0 -24V24M-7 -20L0 -12L7 -20M-7 20L0 12L7 20', '#ffffff', 4), i * 60));
/**
 * The shape reaches from 30 above the given point to 24 below, times size. At size 0.6 around y 96
 * that is 78 to about 110, which fits the dark window of the dragon's magazine, 74 to 116.
 */
const flame = (x: number, y: number, size: number) =>
  at(x, y, flat('M0 24C-28 22 -24 -4 -12 -14Q-10 -4 -5 -4Q-8 -20 6 -30C6 -14 24 -8 20 10Q16 24 0 24Z', brass), 0, size);

/**
 * Five drawings in one common coordinate system. Because each is already drawn at its place on the
 * finished weapon, they join by being strung together, without any offsets.
 */
export interface Weapon {
  /**
   * The barrel and the receiver: the first part, to which the others are fitted.
   */
  frame: string;
  /**
   * Ends at x −150, under the receiver's left edge.
   */
  stock: string;
  /**
   * Starts just above the receiver's lower edge, so the frame has to be painted after it.
   */
  magazine: string;
  /** Grip, sights and muzzle: they come with the fourth part, behind and over the rest. */
  behind: string;
  /**
   * May be empty, as with the hunter, whose muzzle sight is part of behind.
   */
  over: string;
}

/**
 * The satisfies clause demands all five drawings of each weapon and still keeps the exact names,
 * so a misspelt weapons.dragon fails to compile. Within a drawing, a sum runs from back to front.
 * Repeated details come from each: the drum's eight dots sit 25 above its centre and are turned by
 * i × 45 around it, from 0 to 315. Muzzles in over reach past the barrel they cover, as on the
 * carbine, where the barrel ends at 340 and the cap spans 312 to 352. A new weapon must keep to
 * the same joints, since receiver, grip and piecesOf have their numbers fixed.
 */
export const weapons = {
  carbine: {
    frame:
      tube(200, 340, 20, steel) + tube(66, 246, 60, cream, slots(92, -22, 6, '#3b8fd1')) + receiver('#3fa4ec', flake),
    stock:
      tube(-230, -150, 30, steel) +
      solid('M-206 -38H-328V66H-300L-250 16H-206Z', '#3fa4ec', fill(poly([-306, -16, -252, -16, -306, 32], 6), cream)) +
      butt(iron),
    magazine: solid(
      'M-36 34H18Q20 84 46 116L0 140Q-34 98 -36 34Z',
      cream,
      line('M-20 48Q-16 94 6 122M0 48Q4 88 24 112', '#3b8fd1', 5),
    ),
    behind: grip(iron) + rod('M-112 -44L-98 -82H22L40 -44', iron, 13) + solid('M258 -14L272 -72H286L292 -14Z', iron),
    over: tube(312, 352, 36, '#ff8a3a'),
  },
  drum: {
    frame:
      tube(66, 336, 30, iron) +
      each(8, i => tube(80 + i * 22, 94 + i * 22, 56, steel)) +
      receiver('#f5852a', line('M-116 -24H-30M-116 -8H-30', cream, 7)),
    stock: solid(shoulder, walnut, grain(-314, -12)) + butt(brass),
    magazine:
      solid(
        oval(4, 86, 54),
        iron,
        line(oval(4, 86, 38), brass, 5) + each(8, i => at(4, 86, dot(0, -25, 4, steel), i * 45)),
      ) + part(oval(4, 86, 13), brass),
    behind:
      grip(walnut) +
      solid('M176 12H226Q212 34 218 48Q204 62 208 78Q196 108 164 98Z', walnut) +
      block(-110, -68, 44, 26, iron) +
      part(oval(0, -56, 14), brass),
    over: solid('M296 -24Q330 -26 346 -52V36Q330 10 296 8Z', brass) + part(oval(346, -8, 9, 44), '#a85a24'),
  },
  coil: {
    frame:
      tube(66, 316, 34, '#6ff0f0', line('M70 -12H310', '#ffffff', 7)) +
      each(4, i => solid(oval(112 + i * 52, -8, 15, 52 - i * 6), cream)) +
      receiver('#9462f0', flat('M-60 -36L-96 0H-74L-84 28L-44 -12H-66Z', '#6ff0f0'), 34),
    stock:
      rod('M-156 -16Q-240 -52 -326 -30M-156 12Q-250 4 -326 54', '#9462f0', 22) +
      solid(oval(-268, 0, 24), '#6ff0f0', sparkle(-264, -4, 14)) +
      butt(cream, -52, 128),
    magazine:
      block(-32, 40, 52, 84, '#6ff0f0', 10, line('M-18 66H6M-18 82H6M-18 98H6', '#ffffff', 6)) +
      block(-38, 34, 64, 18, cream) +
      block(-38, 114, 64, 20, '#9462f0'),
    behind:
      grip(cream) +
      solid('M-110 -42L-138 -104Q-50 -100 20 -42Z', '#ff7ac0', line('M-112 -84Q-64 -78 -30 -54', cream, 5)),
    over: solid(oval(326, -8, 26), '#ff7ac0', sparkle(330, -14, 15)),
  },
  hunter: {
    frame:
      tube(66, 348, 20, iron) +
      solid('M66 -14H280Q292 18 250 22L66 34Z', '#dca560', grain(110, 0)) +
      tube(220, 238, 56, brass) +
      receiver('#d8dce8', line('M-116 -4q16 -30 32 -6t32 -6q10 18 -8 18', '#c08a2c', 4)),
    stock:
      solid(
        shoulder,
        '#dca560',
        fill(box(-306, -40, 76, 110), '#7c4434') +
          each(3, i =>
            part(box(-298 + i * 22, -20, 16, 46, 4), '#e8503c', fill(box(-298 + i * 22, -20, 16, 12), brass)),
          ),
      ) + butt('#7c4434'),
    magazine:
      block(-34, 34, 68, 62, iron, 8, line('M-16 48V80M0 48V80M16 48V80', steel, 4)) + block(-40, 88, 80, 16, brass),
    behind:
      rod('M-290 56Q-40 190 228 20', '#a8583c', 11) + grip('#dca560') + scope(iron) + block(322, -34, 12, 20, brass, 3),
    over: '',
  },
  dragon: {
    frame:
      tube(
        66,
        300,
        54,
        brass,
        each(8, i => line(`M${78 + i * 24} -34q16 13 0 26q16 13 0 26`, '#d8842a', 3)),
      ) + receiver('#ea4638', flame(-70, -4, 1.05), 24),
    stock: solid(
      'M-150 -32Q-240 -20 -338 -70Q-310 -30 -346 -6Q-310 14 -336 72Q-250 18 -150 26Z',
      '#ea4638',
      line('M-170 -8Q-250 -8 -310 -44M-170 -2H-316M-170 6Q-250 8 -308 44', brass, 5),
    ),
    magazine:
      block(-18, 34, 28, 20, steel) +
      block(-40, 48, 74, 92, '#ff8a3a', 28, fill(box(-40, 74, 74, 42), '#b82c34') + flame(-2, 96, 0.6)),
    behind:
      grip(iron) +
      each(8, i => part(`M${-128 + i * 44} ${i < 5 ? -44 : -32}l-4 -34l38 36Z`, '#ff8a3a')) +
      part('M262 -44Q236 -58 222 -96Q266 -84 286 -52Z', cream),
    over:
      part('M304 -16l8 16l8 -16l8 16l8 -16ZM308 18l8 -14l8 14Z', '#ffffff') +
      solid(
        'M240 -8Q236 -60 290 -58Q308 -58 314 -44Q352 -54 352 -16H300Q284 0 300 16H342Q340 42 280 40Q242 36 240 -8Z',
        '#ea4638',
      ) +
      flat(oval(286, -34, 12), '#ffffff') +
      dot(290, -34, 6, '#3a2040') +
      dot(338, -32, 3.5, '#7a2030'),
  },
  harpoon: {
    frame:
      rod('M60 -30H320', steel, 10) +
      solid('M352 -30L296 -58L310 -30L296 -2Z', steel) +
      block(66, -20, 214, 46, walnut, 16, grain(130, -4)) +
      receiver(
        '#58b058',
        each(3, i => fill(`M-72 ${-36 + i * 14}l${14 + i * 5} 24h${-28 - i * 10}Z`, cream)),
      ),
    stock:
      rod('M-156 -18H-326M-156 12L-326 54M-250 -16V32', '#58b058', 17) +
      each(4, i => rod(`M${-222 + i * 11} -30l-4 ${62 - i * 3}`, '#ecd09c', 6)) +
      butt(walnut),
    magazine:
      block(-18, 34, 28, 22, iron) +
      solid(
        oval(-4, 88, 44),
        '#ecd09c',
        each(3, i => line(oval(-4, 88, 36 - i * 9), '#b08850', 3)),
      ) +
      rod('M-4 88L34 120', iron, 7) +
      part(oval(36, 122, 11), '#ea4638'),
    behind:
      grip(walnut) +
      line('M176 -122L70 -30L176 110', cream, 4) +
      rod('M176 -122Q204 -124 226 -84Q268 -6 226 72Q204 112 176 110', '#3f8f4a', 16) +
      rod(oval(-90, -66, 17), brass, 6),
    over: block(232, -28, 30, 58, brass),
  },
  gatling: {
    frame:
      each([-36, -8, 20], y => block(66, y - 12, 280, 24, steel)) +
      tube(66, 150, 96, iron, slots(84, -40, 2, brass) + slots(84, 0, 2, brass)) +
      receiver(
        '#8d9ab8',
        each(4, i => fill(`M${-116 + i * 28} -28h14l-14 40h-14Z`, brass)),
        8,
      ),
    stock:
      block(-250, -34, 100, 62, iron, 8, slots(-232, -16, 3, steel)) +
      rod('M-250 -22L-284 -44H-330V56H-284L-250 16', brass, 15) +
      block(-346, -28, 32, 70, '#ea4638', 12),
    magazine:
      block(-40, 62, 104, 76, '#6a9a54', 8, line('M-40 82H64', edge('#6a9a54'), 3) + sparkle(12, 108, 18, brass)) +
      each(4, i => part(box(-28 + i * 17, 34, 14, 32, 5), brass)),
    behind:
      grip('#ea4638') +
      rod('M-100 -44Q-100 -96 -50 -96H60Q108 -96 108 -52', iron, 13) +
      block(-50, -108, 100, 25, '#ea4638', 12),
    over: each([216, 304], x => tube(x, x + 24, 100, brass, line(`M${x + 15} -46V20`, pale(brass, 0.7), 4))),
  },
} satisfies Record<string, Weapon>;

/**
 * The order is the depth. The frame comes after the grip, stock and magazine because its receiver
 * hides their ends, and the muzzle comes last to cover the barrel's tip.
 */
export const whole = ({ behind, stock, magazine, frame, over }: Weapon) => behind + stock + magazine + frame + over;

/** The four pieces, each around its own middle, the two that look different while they are loose, and the plan. */
export const piecesOf = (weapon: Weapon): Pictures => {
  // Moves the place named in Pieces to the origin, so the picture's middle falls where the screen
  // puts its node. Places count y upward and drawings count it downward, hence −x but plain y: a
  // place at (−240, −10) is (−240, 10) in the drawing, and a shift by (240, −10) brings it to 0.
  // With −y the part would sit off its mark by twice that height.
  const piece = (index: number, drawing: string) => {
    const { x, y } = CarModifyConst.Pieces[index];
    return centred(at(-x, y, drawing));
  };
  // The peg is painted first, so only the end that juts out of the part shows. The stock's runs
  // from x −160 to −124 and sticks out 26 past the stock's end at −150; the magazine's begins at y
  // 18, which is 16 above its top. The turn, the enlargement and the cropping break the link with
  // Pieces, so these pictures suit a part that has not been fitted yet.
  const loose = (peg: string, drawing: string) => cropped(at(0, 0, part(peg, brass) + drawing, -10, 1.25)).picture;
  // Index and name differ by one: vehicle_part_1 uses Pieces[0]. The fourth picture is the whole
  // weapon, not just grip and muzzle, because behind has to lie beneath the frame and over on top
  // of it, which one separate layer could not do. The plan uses the same place, index 3, so its
  // contours lie exactly under the finished weapon. Only the second and third parts get a loose
  // picture, marked by the trailing underscore.
  return {
    vehicle_part_1: piece(0, weapon.frame),
    vehicle_part_2: piece(1, weapon.stock),
    vehicle_part_3: piece(2, weapon.magazine),
    vehicle_part_4: { ...piece(3, whole(weapon)), shrinks: true },
    plan: {
      ...piece(
        3,
        each(Object.values(weapon), part => contour(part, '#d8ecff')),
      ),
      page: 'plan',
    },
    vehicle_part_2_: loose(box(-160, -16, 36, 24, 5), weapon.stock),
    vehicle_part_3_: loose(box(-16, 18, 24, 24, 5), weapon.magazine),
  };
};
