// The cabin, seen down its aisle toward the cockpit.
import {
  at,
  box,
  clip,
  dot,
  down,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  type Point,
  pairs,
  part,
  poly,
  rod,
  shade,
  spot,
} from '#art/brush.ts';
import { cast } from '#levels/repair/LevelRusk30_120/places.ts';
import { cream, gold, navy, red, seat, steel, wholeSeat } from '../../assets/LevelPirn1/parts/LevelRusk30_120.ts';

/**
 * The height of the vanishing point, which lies at x 0. Points are given as they look on the far
 * wall, measured from here, and near = 1 is that wall itself: 162, 170 lands at 162, -20, and with
 * near = 3 at 486, 320.
 */
const horizon = -190;
/** A point of the far wall, so many times nearer. */
const seen = ([x, y]: Point, near: number): Point => [x * near, horizon + y * near];
/** What lies between two lines that run the cabin's length. */
const strip = (a: Point, b: Point, from = 1, to = 9, radius = 0) =>
  poly([seen(a, from), seen(a, to), seen(b, to), seen(b, from)], radius);
/**
 * Takes a drawing of the right side and adds its mirror image about x 0, so wall details are
 * written once, with positive x.
 */
const bothSides = (right: string) => right + at(0, 0, right, 0, -1);

const [wall, panel, bin] = ['#fff0e4', '#f0b898', '#fffcf8'];
/**
 * The two long edges of the overhead bins. The lids, the opening and the raised flap are all built
 * on them, which is why they fit one another.
 */
const [binTop, binFoot] = pairs([140, -138, 152, -70]);

const porthole = (near: number) => {
  const glass = oval(0, 0, 20, 27);
  const clouds =
    fill(fluff(-8, 19, 20, 10, 8) + fluff(14, 14, 13, 8, 7), '#ffffff') + fill(fluff(-5, -9, 8, 3.4, 6), '#ffffff');
  // The clouds reach past the pane, so the view is clipped to the glass before the frame goes
  // around it.
  const view = clip(glass, fill(glass, down('#2f94f0', '#b8e8ff')) + clouds);
  // Stroke widths are divided by near because the final placing multiplies by it: at 1.2 a width
  // of 2 comes out as 2.4 again. Without this, nearer windows would get heavier outlines.
  const frame = flat(oval(0, 0, 25, 32), '#ffffff', 2.4 / near);
  return at(...seen([162, -22], near), frame + view + line(glass, '#5f80b8', 2.6 / near), 0, near * 0.84, near);
};

/**
 * Both arguments are depths, the farther end first. The handle sits about their middle: for 1.4
 * and 2.95 that is 2.175, so it runs from about 1.96 to 2.39.
 */
const lid = (from: number, to: number) => {
  const near = (from + to) / 2;
  const handle = flat(strip([148, -92], [150, -80], near * 0.9, near * 1.1, 6), steel);
  return form(strip(binTop, binFoot, from, to, 14), bin, fill(strip([142, -124], [144, -114]), red)) + handle;
};

/**
 * Painted from the wall outward: panel, seams and portholes, then the shadow, which is larger than
 * the bins and shows around them, then the lids. Small gaps between the lids' depths, such as 1.36
 * to 1.4, separate the doors. The middle lid has the same depths as locker.shut, so that drawing
 * lies exactly over it.
 */
const side = [
  fill(strip([158, -80], [162, 172]), wall),
  fill(strip([162, 44], [162, 172]), panel) + line(strip([162, 44], [162, 52]), shade(panel)),
  each([1.42, 2.1, 3], near => line(`M${seen([162, -70], near)}L${seen([162, 170], near)}`, shade(wall), 2.4)),
  each([1.2, 1.74, 2.52], porthole),
  flat(strip([136, -146], [160, -60]), shade(wall)),
  lid(1.02, 1.36) + lid(1.4, 2.95) + lid(3.02, 6),
  fill(strip([112, -166], [124, -156]), '#fffce0') + line(strip([112, -166], [124, -156]), '#f0cc88'),
].join('');

const rings = each([1.3, 1.75, 2.4, 3.3, 4.4], near =>
  line(`M${seen([-136, -146], near)}Q${seen([0, -270], near)} ${seen([136, -146], near)}`, shade(wall), 2.6),
);
const floor =
  fill(strip([-162, 170], [162, 170]), '#d88880') +
  fill(strip([-58, 170], [58, 170]), '#ffe4c0') +
  bothSides(line(`M${seen([52, 170], 1)}L${seen([52, 170], 9)}`, red, 6)) +
  each(10, i => {
    // Growth by a constant factor widens the gaps toward the viewer: the first diamond is at 1.15,
    // or y 5.5, and the tenth at about 7.4.
    const near = 1.15 * 1.23 ** i;
    return at(...seen([0, 170], near), fill('M0 -7L16 0L0 8L-16 0Z', '#f4c498'), 0, near);
  });
const rail = each([-136, 136], x => part(box(x - 9, -342, 18, 28, 6), steel)) + rod('M-136 -328H136', gold, 8);
/**
 * Its foot at -20 is the horizon plus 170, the far end of the floor.
 */
const farWall = form(`M-160 -20V-260L-138 -336Q0 -460 138 -336L160 -260V-20Z`, '#ffdcb8', [
  fill(box(-170, -110, 340, 100), panel),
  spot(0, -360, 170, 90, '#fffce0', 0.8),
]);

/**
 * A negative scale mirrors the seat, which is how the rows right of the aisle face the other way.
 */
const row = (x: number, y: number, scale: number) => at(x, y, wholeSeat() + seat.arm, 0, scale);
const { girl } = cast;

/**
 * Joined into one string because it is added to others with +; an array would be turned into text
 * with commas between its parts. The rail is left out, so the nap scene can use the bare hull.
 */
export const hull = [
  fill(box(-540, -1150, 1080, 1200), down('#f8d0b8', wall)) + rings,
  floor + bothSides(side) + farWall,
].join('');
/**
 * Rows go from far to near so that closer seats cover those behind. The girl's seat lacks its arm,
 * which is a drawing of its own.
 */
export const cabin = [
  hull + rail,
  row(-200, 36, 0.62) + row(200, 36, -0.62),
  row(-296, 170, 0.84) + row(-440, 370, 1.02),
  at(girl.x, girl.y, wholeSeat(), 0, girl.scale),
  each([-1, 1], out => row(out * 440, 1130, -out * 1.6)),
].join('');

export const cockpitDoor = form(box(0, -306, 120, 286, 18), '#8c9cc8', [
  flat(oval(60, -240, 28), steel) + flat(oval(60, -240, 21), '#8fd8ff'),
  rod('M18 -150h22', gold, 6) + line('M24 -70h72M24 -56h72', navy, 3, 0.5),
]);

/**
 * Same edges, depths and corner radius as the lid that locker.shut draws, so opening the door
 * leaves no step in the outline.
 */
const opening = strip(binTop, binFoot, 1.4, 2.95, 14);
/**
 * The raised flap keeps the bin's top edge as its hinge, from 196, -383 to 413, -597, and swings
 * its other edge up to fixed points. The outline passed to open must already be in the cabin's
 * coordinates, as it is put inside unmoved.
 */
export const locker = {
  shut: lid(1.4, 2.95),
  /** With room for what belongs in it. */
  open: (outline: string) =>
    form(opening, '#6a4c78', [
      fill(strip([150, -86], binFoot), '#a87c8c'),
      spot(350, -440, 110, 90, '#ffd890', 0.5),
      outline,
    ]) +
    form(
      poly([seen(binTop, 1.4), seen(binTop, 2.95), [330, -668], [160, -440]], 12),
      bin,
      line('M170 -428L352 -654', red, 12),
    ),
};

/** Its lower shelf shows what is missing from it. */
export const cart = (missing: string) => [
  each([288, 432], x => flat(oval(x, 432, 17), navy) + dot(x, 432, 6, steel)),
  form(box(266, 160, 188, 260, 14), '#dfe4f4', [
    flat(box(278, 190, 164, 162, 8), '#4c4478') + missing,
    fill(box(260, 372, 200, 16), red) + line('M260 398H460', gold, 4),
  ]),
  part(box(272, 344, 176, 14, 5), cream),
  rod('M440 150V108q0 -10 12 -10h6', steel, 8),
  form(box(256, 146, 208, 26, 10), red),
  part('M292 146q-10 -46 10 -54h24q20 8 10 54Z', '#f4f4ff', line('M284 126h60', gold, 5)) +
    flat(oval(314, 88, 8, 6), gold),
  rod('M290 118l-14 -16', '#f4f4ff', 5) + each(3, i => part(box(356, 134 - i * 12, 62, 12, 5), cream)),
];
