/*
 * Holds the decoration painted on planks, as functions that draw with a pen. The pen turns
 * hundredths of a shape's size into real units, so a detail follows the plank's width and height
 * without knowing them. planks.ts looks a shape up by name, calls what it finds with a pen of that
 * shape's size, and adds nothing for a name that isn't listed. Details may run past the outline,
 * because they are clipped to the plank there.
 */
import { each, fill, line, oval } from '#art/brush.ts';
import type { ShapeName } from '#levels/screws/boards/shapes.ts';

const [white, plum, pink, gold, orange, red, glass] = [
  '#ffffff',
  '#4a2870',
  '#ff7fae',
  '#ffd84a',
  '#ff8a24',
  '#f0485a',
  '#d8f6ff',
];

/** Draws in a shape's own places: hundredths of its size, y up. Paths take M, L, Q and Z only. */
export const pen = (width: number, height: number) => {
  // ky is negative, which turns y up into the y down of SVG. On a plank of 200 by 100, the point
  // 37,-31 becomes 74 31.
  const [kx, ky] = [width / 100, -height / 100];
  // Only pairs written as x,y with a comma and no space are converted. A lone number, as after H
  // or V, would pass through unscaled, and the flags of an arc would be taken for a point.
  const path = (d: string) => d.replace(/(-?[\d.]+),(-?[\d.]+)/g, (_, x, y) => `${x * kx} ${y * ky}`);
  // Left out, b is chosen to make a true circle: on 200 by 100 an a of 10 gives a b of 20, and
  // both radii come to 20.
  const ellipse = (x: number, y: number, a: number, b = (a * width) / height) => oval(x * kx, y * ky, a * kx, -b * ky);
  return {
    // Widths are real units and not hundredths, so a line is equally thick on small and large
    // planks.
    stroke: (d: string, colour = white, wide = 5, opacity = 0.7) => line(path(d), colour, wide, opacity),
    ink: (d: string, wide = 5) => line(path(d), plum, wide, 0.75),
    stitch: (d: string) => line(path(d), white, 4, 0.85, '8 10'),
    area: (d: string, colour = white, opacity = 0.55) => fill(path(d), colour, opacity),
    // b stays undefined unless it is given, which lets ellipse make the blot round.
    blot: (x: number, y: number, a: number, colour = white, opacity = 0.6, b?: number) =>
      fill(ellipse(x, y, a, b), colour, opacity),
    // Passes a for both radii, so unlike a blot it takes the plank's proportions and turns oval on
    // an oblong one.
    ring: (a: number, colour = white, wide = 5, opacity = 0.6) => line(ellipse(0, 0, a, a), colour, wide, opacity),
  };
};
type Pen = ReturnType<typeof pen>;
type Detail = (pen: Pen) => string;

const spokes = (count: number, from: number, to: number) =>
  each(count, i => {
    // Angles run from the top, with sine for x and cosine for y. An array in a template joins with
    // a comma, just the x,y form that path looks for, and toFixed keeps out exponents, which path
    // can't read. For six spokes of 42, number 1 ends at 36.4,21.0.
    const at = (far: number) => [Math.sin, Math.cos].map(of => (of((2 * Math.PI * i) / count) * far).toFixed(1));
    return `M${at(from)}L${at(to)}`;
  });
const cheeks = ({ blot }: Pen, x: number, y: number) => each([-x, x], at => blot(at, y, 8, pink, 0.7));
const eyeball: Detail = ({ blot }) => blot(0, 2, 42, white, 0.75);
const heartOfGold: Detail = ({ blot }) => blot(0, 0, 25, gold, 0.9);
/**
 * The frame reaches from -31 to 38, so the crossbar at 3 lies near its middle.
 */
const panes: Detail = ({ area, stroke }) =>
  area('M-37,38L37,38L37,-31L-37,-31Z', gold, 0.9) + stroke('M0,38L0,-31M-37,3L37,3', '#b9661c', 5, 0.9);
const spots: Detail = ({ blot }) =>
  blot(-32, 2, 7) + blot(-12, 32, 6) + blot(18, 22, 8) + blot(36, -18, 6) + blot(-6, -18, 7);
const veins: Detail = ({ stroke }) =>
  stroke('M0,36L0,-38M0,8L20,20M0,8L-20,20M0,-16L22,-2M0,-16L-22,-2', white, 4, 0.55);
const grain: Detail = ({ stroke }) => stroke('M-42,22L-12,22M-4,-12L28,-12M14,24L40,24', plum, 3, 0.2);
/**
 * Fills from the top edge down to a scalloped line, like snow lying on the shape.
 */
const snowy: Detail = ({ area }) => area('M-50,50L50,50L50,24Q20,8 8,22Q0,8 -8,22Q-20,8 -50,24Z', white, 0.8);
/**
 * At 70 it reaches beyond the sides, which lie at 50, so the shape itself gives the edge.
 */
const fleece: Detail = ({ blot }) => blot(0, 0, 70, white, 0.55);
const cuff: Detail = ({ area }) => area('M-50,50L50,50L50,28L-50,28Z', white, 0.8);

/** What is painted on a plank, untinted. Plain shapes have to be many things, and stay bare. */
export const details: Partial<Record<ShapeName, Detail>> = {
  // Takes the whole pen, since cheeks needs it as well as the mouth.
  face: pen => cheeks(pen, 33, -10) + pen.ink('M-20,-20Q0,-40 20,-20', 7),
  beam: grain,
  nut: ({ ring }) => ring(32),
  moon: ({ blot }) => blot(0, 0, 80, gold, 0.55),
  flake: ({ stroke }) => stroke(spokes(6, 0, 42), white, 6, 0.9),
  boot: cuff,
  flame: ({ blot, area }) => blot(0, 0, 90, orange, 0.55) + area('M2,20Q44,-40 0,-42Q-42,-40 2,20Z', gold, 0.7),
  leaf: ({ stroke }) => stroke('M0,34L0,-34', white, 5, 0.45),
  star: ({ blot }) => blot(0, 0, 70, gold, 0.55),
  bough: snowy,
  fir: snowy,
  cloud: fleece,
  eye: eyeball,
  kite: ({ stroke }) => stroke('M0,44L0,-44M-44,0L44,0', white, 3, 0.5),
  mitten: ({ area }) => area('M-50,-28L50,-28L50,-50L-50,-50Z', white, 0.8),
  fish: ({ blot, stroke }) => blot(34, 10, 3.5, plum, 0.9) + stroke('M-30,8L-42,22M-30,-4L-42,-18'),
  wing: ({ stroke }) => stroke('M-40,20L-4,16M-26,-8L4,-6M-6,-32L14,-24'),
  bird: ({ blot, area }) => blot(27, 32, 3.5, plum, 0.9) + area('M39,34L54,22L39,12Z', orange, 0.95),
  wave: ({ stroke }) => stroke('M-46,8Q-37,46 -22,6M-10,14Q0,46 12,12M26,10Q37,46 46,8', white, 5, 0.8),
  fin: ({ stroke }) => stroke('M10,14L-26,36M10,-14L-26,-34'),
  door: ({ stroke, blot }) => stroke('M-17,42L-17,-44M17,42L17,-44', plum, 3, 0.25) + blot(32, -12, 6, gold, 1),
  gear: ({ ring }) => ring(28),
  // The order matters: the thick tyre covers the outer ends of the spokes, and the white ring then
  // marks its inner rim.
  wheel: ({ ring, stroke }) =>
    stroke(spokes(8, 0, 34), white, 5, 0.8) + ring(43, plum, 24, 0.7) + ring(35, white, 4, 0.9),
  bow: ({ stroke }) => stroke('M-10,24L-10,-22M10,24L10,-22', plum, 4, 0.4),
  flower: heartOfGold,
  crown: ({ blot }) => blot(0, 0, 80, gold, 0.45) + blot(-28, -22, 5, red, 0.9) + blot(28, -22, 5, red, 0.9),
  window: panes,
  apple: ({ blot }) => blot(0, -12, 56, red, 0.5),
  bell: ({ stroke }) => stroke('M-38,-30Q0,-22 38,-30', white, 9),
  sun: ({ blot }) => blot(0, 0, 70, gold, 0.5) + blot(0, 0, 29, orange, 0.6),
  // The 11 makes this blot an upright oval instead of a circle.
  cup: ({ blot }) => blot(37, 8, 5, plum, 0.5, 11),
  bone: fleece,
  // Each k draws one side's two toes, and the other sign mirrors them.
  paw: ({ blot }) => each([-1, 1], k => blot(k * 17, 36, 7, pink, 0.9) + blot(k * 40, 8, 6, pink, 0.9)),
  // The nose has a b of its own, and the mouth is inked last, starting from its middle.
  muzzle: ({ blot, ink }) =>
    blot(0, 0, 60) + blot(0, 20, 20, plum, 0.8, 22) + ink('M0,0L0,-12M-24,-12Q-12,-32 0,-12Q12,-32 24,-12'),
  hat: ({ area }) => area('M-31,-4L31,-4L30,-22L-30,-22Z', red, 0.8),
  tower: ({ stroke }) => stroke('M-40,24L40,24M-38,-4L-10,-4M6,-14L38,-14M-38,-40L-18,-40', plum, 3, 0.3),
  toadstool: spots,
  cab: ({ area }) => area('M-34,41L7,41L22,6L-34,6Z', glass, 0.9),
  flask: ({ area }) => area('M-50,-8L50,-8L50,-50L-50,-50Z', pink, 0.6),
  onion: ({ stroke }) => stroke('M-4,30Q-42,-6 -18,-44M4,30Q42,-6 18,-44'),
  hull: ({ area }) => area('M-50,52L50,52L50,26Q0,20 -50,26Z', red, 0.75) + area('M-50,-32L50,-32L50,-38L-50,-38Z'),
  carrot: ({ blot, stroke }) => blot(0, 0, 70, orange, 0.85) + stroke('M6,26L8,4M22,-14L22,2', plum, 3, 0.4),
  puff: fleece,
  pane: ({ area }) => area('M-38,38L38,38L38,-32L-38,-32Z', glass, 0.85),
  drift: fleece,
  elbow: ({ stitch }) => stitch('M25,38L25,-12Q22,-34 -40,-34'),
  cockpit: ({ area }) => area('M-42,41Q40,40 42,-36L-42,-36Z', glass, 0.85),
  honeycomb: heartOfGold,
  crystal: ({ stroke }) => stroke('M0,46L-20,18L-20,-18L0,-44L20,-18L20,18Z', white, 3),
  rainbow: ({ stitch }) => stitch('M-39,-34Q-34,26 0,28Q34,26 39,-34'),
  cheese: ({ blot }) => blot(-30, -20, 6, gold, 0.9) + blot(30, 18, 6, gold, 0.9),
  holly: veins,
  sweet: ({ stroke }) => stroke('M-22,-20L-4,40M4,-36L22,22', red, 9, 0.6),
  scallop: ({ stroke }) => stroke('M0,-36L0,42M-6,-36L-32,26M6,-36L32,26', white, 3),
  spiral: ({ stroke }) =>
    stroke(
      'M0,0Q10,8 12,-4Q10,-17 -4,-16Q-21,-12 -20,5Q-16,26 6,25Q31,21 31,-5Q28,-34 -4,-34Q-38,-31 -40,2Q-39,30 -18,42',
      plum,
      9,
      0.45,
    ),
  tentacle: ({ blot }) =>
    blot(-38, -10, 3.5) + blot(-24, -30, 3.5) + blot(28, -28, 3.5) + blot(40, -6, 3.5) + blot(41, 16, 3),
  buoy: ({ ring, blot }) => ring(38, white, 8, 0.7) + blot(0, 0, 25, plum, 0.45),
  log: grain,
  gem: ({ stroke }) => stroke('M-48,14L48,14M-14,46L-22,14L0,-44L22,14L14,46', white, 3),
  spark: ({ blot }) => blot(0, 0, 70, gold, 0.5),
  button: eyeball,
  cap: spots,
  petal: veins,
  // Starting at 14 keeps the middle free, and the first arm points straight up.
  starfish: ({ stitch }) => stitch(spokes(5, 14, 42)),
  // Five stripes 16 apart, each leaning 8 to the right on its way up: the first runs from -36 to
  // -28, the last from 28 to 36.
  rod: ({ stroke }) =>
    stroke(
      each(5, i => `M${i * 16 - 36},-50L${i * 16 - 28},50`),
      white,
      12,
      0.3,
    ),
  // Goes to 52, a little past the edge at 50, so that no bare rim is left along the top.
  acorn: ({ area }) => area('M-52,52L52,52L52,8L-52,8Z', plum, 0.35),
  // The same face as above with smaller features.
  stalk: pen => cheeks(pen, 28, -14) + pen.ink('M-14,-16Q0,-30 14,-16', 6),
  jar: cuff,
  daisy: heartOfGold,
  skate: ({ stitch }) => stitch('M-44,-8Q-18,-10 -16,-44M26,-16Q16,-28 18,-44'),
  sock: cuff,
};
