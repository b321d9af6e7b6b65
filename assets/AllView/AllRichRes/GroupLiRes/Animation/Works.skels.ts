/*
 * Draws five industries as small jointed scenes, each looping a single idle animation. A scene is
 * a record of parts, and a part carries its drawing together with its movement, the point it turns
 * about and sometimes the part it rides on. One helper separates the movements from the drawings
 * and hands both to jointed. For a loop without a jump, a movement has to end looking as it began.
 */
import { at, box, cap, dot, each, fill, flat, form, line, oval, part, rod, sparkle, star } from '#art/brush.ts';
import { cycle, jointed, type Part, type PartMove } from '#art/jointed/jointed.ts';
import { awning, block } from '#art/places/buildings.ts';
import { car } from '#art/places/car.ts';
import {
  blue,
  brights,
  cream,
  gold,
  green,
  iron,
  lamplight,
  plank,
  red,
  steel,
  teal,
  white,
  wood,
} from '#art/places/paints.ts';

// Each is 240 wide and 170 high, its foot at 0, 0. Locked it is nearly black, so its outline alone must tell what it is.

const works = (seconds: number, parts: Record<string, Part & { move?: PartMove }>) => {
  // The entries keep the order in which the parts are written, and the scenes list them from back
  // to front. Each move is taken off its part and goes into idle under the same name; a part
  // without one gets an empty move and stays still.
  const all = Object.entries(parts);
  return jointed(Object.fromEntries(all.map(([name, { move: _, ...own }]) => [name, own])), {
    idle: [seconds, Object.fromEntries(all.map(([name, { move = {} }]) => [name, move]))],
  });
};
/**
 * turning(-360) gives 0, -180, -360. A smaller turn loops cleanly only if the drawing looks the
 * same after it, as the three-bladed rotor does after 240.
 */
const turning = (degrees: number): PartMove => ({ angle: [0, degrees / 2, degrees] });
/**
 * The start is a share of the loop: the robot's rack uses 0 and 0.5, so its two sets of lights
 * take turns.
 */
const blinking = (start: number): PartMove => ({ opacity: cycle([255, 40], start) });
/** A disc with holes, which show that it turns. */
const disc = (x: number, y: number, r: number, colour: string, holes: string) => ({
  draw:
    part(oval(x, y, r), colour) +
    each(5, i => at(x, y, dot(0, r * 0.54, r * 0.2, holes), i * 72)) +
    dot(x, y, r * 0.18, holes),
  pivot: [x, y] as [number, number],
  move: turning(-360),
});
/**
 * The cross is drawn in relative steps, 4 in from the edges: for a side of 32 it goes 24 down and
 * right, jumps 24 up, then goes 24 down and left.
 */
const crate = (x: number, y: number, side: number, colour = plank) =>
  part(
    box(x, y, side, side, 3),
    colour,
    line(`M${x + 4} ${y + 4}l${side - 8} ${side - 8}m0 ${8 - side}l${8 - side} ${side - 8}`, wood, 3),
  );

/**
 * The load turns about 14, -146, where its rope meets the beam, so it swings and does not spin.
 * The wheels are parts of their own and stay on the ground while the lorry's body shakes three
 * times a loop. Wheels and lower crates all end at y 4.
 */
const logistics = works(2, {
  crane: {
    draw:
      rod('M-112 -12V-146M-94 -12V-146M-112 -20l18 -20l-18 -20l18 -20l-18 -20l18 -20l-18 -20', gold, 3.5) +
      form(
        box(-122, -160, 172, 15, 4),
        gold,
        line(
          'M-110 -147l10 -11l10 11l10 -11l10 11l10 -11l10 11l10 -11l10 11l10 -11l10 11l10 -11l10 11l10 -11l10 11',
          wood,
          2,
        ),
      ) +
      cap(-120, -160, 70, 9),
  },
  load: {
    draw: line('M14 -146v16l-13 9m13 -9l13 9', iron, 2.5) + crate(-2, -122, 32),
    pivot: [14, -146],
    move: { angle: [-12, 12, -12] },
  },
  lorry: {
    draw: [
      part(box(-58, -28, 170, 14, 4), iron),
      form(
        box(-60, -82, 110, 58, 6),
        cream,
        fill(box(-60, -40, 110, 9), red) + flat('M-32 -66h30v-8l20 14l-20 14v-8h-30Z', blue),
      ),
      form('M54 -20V-72H88Q96 -72 100 -62L106 -48Q116 -46 116 -36V-20Z', red),
      part('M64 -64H88L96 -47H64Z', '#bfe8ff') + flat(oval(112, -33, 4, 5), lamplight),
    ].join(''),
    move: { y: [0, 2, 0, 2, 0, 2, 0] },
  },
  rear: disc(-28, -12, 16, iron, steel),
  front: disc(84, -12, 16, iron, steel),
  crates: { draw: crate(-122, -26, 30) + crate(-92, -22, 26, '#f0c078') + crate(-110, -52, 26) },
});

/**
 * The reels reach down to -106, just below the camera's top at -108, so the body drawn after them
 * hides the join. The clapper is hinged at its left end: it opens from 26 to 30, holds, shuts at
 * 0, holds, and returns to 26 for the next loop.
 */
const film = works(2, {
  booth: {
    draw: at(
      62,
      -14,
      block({
        w: 92,
        h: 86,
        depth: 16,
        colour: '#d8486a',
        front: part(box(-22, -44, 44, 44, 4), lamplight) + line('M0 -44V0', wood, 3),
      }) + awning(0, -62, 90, 18, gold, 6, 5),
    ),
  },
  sign: {
    draw: form(star(66, -134, 5, 32, 16, 4), gold) + sparkle(102, -152, 9),
    pivot: [66, -134],
    move: { angle: [-10, 10, -10], scaleX: [1, 1.12, 1], scaleY: [1, 1.12, 1] },
  },
  rear: disc(-92, -130, 24, steel, iron),
  front: disc(-44, -134, 28, gold, iron),
  camera: {
    draw: [
      rod('M-66 -60L-98 0M-66 -60V2M-66 -60L-34 0', plank, 6),
      form('M-30 -90L2 -106V-58L-30 -74Z', steel),
      form(
        box(-110, -108, 84, 52, 9),
        '#4a78c8',
        part(oval(-52, -82, 13), cream) + line('M-98 -78h20M-98 -68h20', cream, 3),
      ),
    ].join(''),
  },
  lamp: { draw: flat(oval(-94, -94, 5), '#ff5f5a'), move: blinking(0) },
  slate: { draw: part(box(-14, -30, 52, 34, 3), iron, line('M-6 -16h36M-6 -6h22', white, 2.5)) },
  clapper: {
    draw: part(box(-14, -41, 52, 11, 2), white, line('M-4 -44l-6 16M12 -44l-6 16M28 -44l-6 16', iron, 6)),
    pivot: [-14, -31],
    move: { angle: [26, 30, 30, 0, 0, 26] },
  },
});

/**
 * The blades are drawn around 0, 0 and then placed, so the size changes their reach but not the
 * pivot: 0.72 brings 52 down to about 37. The blades stand 120 apart, so a turn of 240 ends on the
 * same picture.
 */
const rotor = (x: number, y: number, size: number) => ({
  draw: at(
    x,
    y,
    each(3, i => at(0, 0, part('M-3 0Q-13 -20 0 -52Q7 -22 3 0Z', white, fill(box(-12, -54, 24, 16), red)), i * 120)) +
      part(oval(0, 0, 7), gold),
    0,
    size,
  ),
  pivot: [x, y] as [number, number],
  move: turning(-240),
});
/**
 * The masts come first so that the hubs cover their tops; a rotor's x must match the middle of its
 * mast, -64 and 28. The bolt uses the same keys for both scales, so it swells evenly, twice a
 * loop.
 */
const energy = works(2, {
  masts: { draw: part('M-72 -14L-67 -116h6L-56 -14Z', white) + part('M22 -30L26 -120h4L34 -30Z', steel) },
  large: rotor(-64, -116, 1),
  small: rotor(28, -122, 0.72),
  panel: {
    draw:
      rod('M-80 -14V2', steel, 5) +
      part('M-102 -52H-40L-52 -12H-116Z', '#3f7ae0', line('M-82 -52l-13 40M-61 -52l-13 40M-110 -32h66', '#bfe8ff', 2)),
  },
  charger: { draw: form(box(92, -92, 30, 84, 8), cream, flat(box(98, -84, 18, 22, 3), green)) },
  bolt: {
    draw: part('M110 -146L90 -118h13L98 -96L122 -126h-13Z', gold),
    move: { scaleX: [1, 1.25, 1, 1.25, 1], scaleY: [1, 1.25, 1, 1.25, 1] },
  },
  car: { draw: at(36, 2, car('#ff8a3c'), 0, 0.9), move: { y: [0, 1.5, 0, 1.5, 0] } },
});

/**
 * The move from 36 back to 0 falls between two keys with opacity 0, so the bubble's return is not
 * seen. Both cycles need the same start and number of keys for that to hold.
 */
const bubble = (x: number, r: number, start: number) => ({
  draw: part(oval(x, -124, r), '#8ff0b0'),
  move: { y: cycle([0, 12, 24, 36, 0, 0], start), opacity: cycle([255, 255, 200, 0, 0, 0], start) },
});
/**
 * The bubbles start a third of the loop apart, one each second, and come before the flask so that
 * its neck hides them at first. Each tube is 5 shorter and starts 5 lower than the last, so all
 * end at -4. The atom's dots sit on alternate ends of rings 60 apart, which spaces them 120 from
 * one another.
 */
const science = works(3, {
  first: bubble(-8, 8, 0),
  second: bubble(6, 6, 1 / 3),
  third: bubble(-2, 5, 2 / 3),
  flask: {
    draw:
      form(
        'M-14 -116V-80L-48 -14Q-54 2 -36 2H36Q54 2 48 -14L14 -80V-116Z',
        '#e8f8ff',
        fill('M-60 -48q30 -12 60 0t60 0V4H-60Z', '#3fd08a') +
          dot(-14, -20, 6, white, 0.7) +
          dot(14, -30, 4, white, 0.7) +
          line('M-6 -104v26l-14 26', white, 4),
      ) + part(box(-20, -124, 40, 11, 5), white),
  },
  microscope: {
    draw: [
      rod('M-96 -8Q-130 -50 -96 -84', blue, 10) + rod('M-104 -34h42', iron, 4),
      at(
        -90,
        -84,
        part(box(-10, -30, 20, 58, 4), white) +
          part(box(-7, -42, 14, 13, 2), iron) +
          part(box(-6, 27, 12, 11, 2), gold),
        -22,
      ),
      part(box(-120, -10, 62, 12, 5), blue) + part(oval(-102, -78, 7), gold),
    ].join(''),
  },
  tubes: {
    draw:
      each(3, i =>
        part(
          box(62 + i * 19, -60 + i * 5, 14, 56 - i * 5, 7),
          white,
          fill(box(62 + i * 19, -40, 14, 40), brights[[0, 1, 3][i]]),
        ),
      ) +
      part(box(56, -30, 64, 8, 3), plank) +
      part(box(56, -6, 64, 8, 3), plank),
  },
  atom: {
    draw:
      each(3, i =>
        at(78, -116, line(oval(0, 0, 38, 14), '#7a4ad0', 3.5) + flat(oval(i % 2 ? -38 : 38, 0, 5), teal), i * 60),
      ) + part(oval(78, -116, 9), red),
    pivot: [78, -116],
    move: turning(360),
  },
});

const glow = '#6af4ff';
/**
 * Only the height differs between the open eye, 9, and the shut one, 2; the middle stays at -112,
 * so a blink closes in place.
 */
const eyes = (height: number) => each([-17, 17], x => fill(oval(x, -112, 7, height), glow));
/**
 * The eyes hold two drawings, and show picks one by time: the shut pair from 2 to 2.15 seconds,
 * within the loop of 2.4. They ride on the head, or its tilt would leave them behind. The arm
 * turns about its shoulder at 26, -58. The even lights sit on the rack's first and third units,
 * the odd ones on the second and fourth.
 */
const intelligence = works(2.4, {
  rack: {
    draw: form(
      box(-120, -104, 52, 102, 6),
      '#7a8ad8',
      each(4, i => part(box(-114, -97 + i * 23, 40, 18, 3), iron, line(`M-96 ${i * 23 - 88}h16`, steel, 2))),
    ),
  },
  even: { draw: dot(-106, -88, 4, glow) + dot(-106, -42, 4, gold), move: blinking(0) },
  odd: { draw: dot(-106, -65, 4, '#8ff0b0') + dot(-106, -19, 4, glow), move: blinking(0.5) },
  arm: {
    draw: rod('M26 -58Q58 -50 78 -72', steel, 9) + part(oval(80, -74, 11), gold),
    pivot: [26, -58],
    move: { angle: [-5, 6, -5] },
  },
  chip: {
    draw: at(
      88,
      -122,
      each(4, i => at(0, 0, rod('M-11 -18v-10M0 -18v-10M11 -18v-10', gold, 2), i * 90)) +
        form(box(-21, -21, 42, 42, 6), teal) +
        line('M-13 9L-6 -9L1 9M-10 3h8M10 -9V9', white, 3.5),
      10,
    ),
    move: { y: [-2, 8, -2], angle: [0, 10, 0] },
  },
  body: {
    draw: [
      rod('M-26 -58Q-50 -50 -48 -30', steel, 9) + part(oval(-48, -26, 10), gold),
      each([-28, 3], x => part(box(x, -14, 25, 16, 7), blue)),
      form(box(-32, -76, 64, 66, 22), white, part(oval(0, -44, 13), gold) + dot(0, -44, 6, red)),
    ].join(''),
  },
  head: {
    draw: [
      rod('M0 -138v-14', steel, 3) + part(oval(0, -157, 7), red) + part(box(-53, -122, 106, 28, 10), blue),
      form(box(-45, -142, 90, 68, 26), white) +
        flat(box(-34, -130, 68, 44, 17), '#2a3268') +
        line('M-7 -98q7 6 14 0', glow, 3),
    ].join(''),
    pivot: [0, -76],
    move: { angle: [3, -6, 3] },
  },
  eyes: {
    draw: [eyes(9), eyes(2)],
    on: 'head',
    move: {
      show: [
        [0, 0],
        [2, 1],
        [2.15, 0],
      ],
    },
  },
});

/**
 * The keys end the skeleton paths in the Animation/Prefab files, and Grounds.pic.ts uses the same
 * ones, so a rename has to reach all three.
 */
export default {
  WuLiuYunShu: logistics,
  YingShiYuLe: film,
  CheLiangGaiZhuang: energy,
  HuaXueZhiZuo: science,
  AIXinPian: intelligence,
};
