// What can be taken, each around its middle, and the rope that is made of it.
import {
  at,
  box,
  clip,
  dot,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  type Point,
  pairs,
  part,
  rimmed,
  rod,
} from '#art/brush.ts';
import { pigeon, snakeHead, snakeSkin } from '#art/jointed/wildlife.ts';
import { blossom } from '#art/people/hair.ts';
import { still } from '#art/still.ts';
import { link } from '#levels/find/LevelVosk2_5/places.ts';
import { boot, looseCoat, sock, trousers, wig } from '../../assets/LevelPirn1/parts/LevelVosk2_5.ts';

/**
 * The loops round the bough in the gorge use the same colour as a literal.
 */
const hemp = '#f0cf8e';
const gold = '#ffd45e';

export const banner =
  form('M-36 -84H38Q46 0 34 92L0 62L-42 90Q-28 0 -36 -84Z', '#ea3a44', [
    line('M-25 -70H28Q34 0 27 68L0 46L-29 66Q-18 0 -25 -70Z', gold, 3),
    dot(12, -36, 9, gold),
    fill('M-18 10L-5 -26L5 -6L12 -16L24 10Z', '#fff6e6'),
  ]) + each([-24, 26], x => line(oval(x, -87, 5, 8), '#a8661c', 3.4));

/**
 * The stem end is at the origin, so `turn` swings the leaf about the point where it is attached.
 */
const leaf = (x: number, y: number, turn: number) =>
  at(x, y, part('M0 0C6 -18 26 -16 36 0C26 16 6 16 0 0Z', '#4cc858', line('M2 0H28', '#2a8a44', 1.8)), turn);
const flower = (x: number, y: number) => dot(x, y, 13, '#a83868') + blossom(x, y, 7.4, '#ff9cc4');
/**
 * Leaves change side with each step, and their x changes every two steps to follow the sway of the
 * stem. The stem is drawn later and covers where they join.
 */
export const vine =
  each(8, i => leaf(i % 4 < 2 ? 6 : -6, i * 26 - 100, i % 2 ? 156 : 22)) +
  rod('M0 -118C26 -80 -24 -50 0 -14S-22 50 0 82C14 104 -4 122 -16 110', '#2f9c4c', 9) +
  flower(8, -78) +
  flower(-4, -6) +
  flower(-4, 62);

/**
 * Offsets run from the outside in, so the middle blades lie on top. The square bends the outer
 * ones down: before the luck term, 68 gives a tip at -8.2 and 10 gives -64.75.
 */
export const grass = each([-68, 66, -50, 48, -30, 30, -10, 12], (x, i) => {
  const [root, tip] = [x / 4, -66 + Math.abs(x) ** 2 / 80 + luck(i) * 8];
  const d = `M${root - 8} 62Q${root - 6} ${tip + 6} ${x} ${tip}Q${root + 10} ${tip + 36} ${root + 8} 62Z`;
  return part(d, i % 4 < 2 ? '#8cd03c' : '#bce450');
});

export const paddle = at(
  0,
  0,
  rod('M0 -20V108', '#c98a50', 11) +
    rod('M-14 108h28', '#c98a50', 9) +
    form('M-7 -6C-10 -26 -30 -30 -30 -56V-100Q0 -122 30 -100V-56C30 -30 10 -26 7 -6Z', '#e8ac60', [
      line('M-34 -90H34', '#2f7ce0', 13),
      line('M-34 -76H34', '#ffffff', 7),
      line('M0 -64V-16', '#b87838', 2.6),
    ]),
  -7,
);

/**
 * One outline serves as the tint, the clip for the threads and the rim, so they cannot drift
 * apart.
 */
const mesh = 'M2 -78C-20 -40 -70 -10 -76 52Q-40 82 0 72Q44 84 78 48C66 -10 24 -40 2 -78Z';
const meshes = each(13, i => `M${i * 20 - 190} -90l150 180M${190 - i * 20} -90l-150 180`);
/**
 * The threads are drawn twice, a dark wide line under a pale narrow one, which gives each an edge
 * on both sides.
 */
export const net =
  fill(mesh, '#2a6c94', 0.55) +
  clip(mesh, line(meshes, '#1f4c74', 5.4) + line(meshes, '#a8f0ff', 2.8)) +
  rod(mesh, '#a8f0ff', 3.4) +
  each(pairs([-70, 56, -36, 72, 2, 72, 40, 73, 72, 52]), ([x, y], i) =>
    part(oval(x, y, 12, 10), i % 2 ? '#ffffff' : '#ff7a3c'),
  );

export const cord = (d: string) => rod(d, hemp, 6) + line(d, '#b88848', 5, 0.8, '1 7');
const knot = (y: number) => part(oval(0, y, 9, 6.5), hemp, line(`M-3 ${y - 6}l-2 12M4 ${y - 6}l-2 12`, '#b88848', 1.6));
/** Any two join: each begins with a knot, in the middle. Small as they are, their outline is drawn again. */
const tied = (thing: string) => cord(`M0 ${-link / 2}v${link}`) + rimmed(thing, '#5a2c40', 1.6) + knot(-link / 2);

/**
 * Shrunk copies, centred so that a cord can pass behind them at x 0. The order of the keys matters
 * to the garland.
 */
const small = {
  rope_1: at(2, 2, banner, -66, 0.5),
  rope_2: at(0, 36, still(pigeon(), 'fly', 0), 0, -0.64),
  rope_3: at(0, 0, grass, 0, 0.66, 0.46) + flat(box(-15, 12, 30, 8, 4), hemp),
  rope_4:
    leaf(4, -8, -14) +
    leaf(-4, 6, 190) +
    leaf(4, 14, 24) +
    rod('M0 -24C16 -10 -16 10 0 24', '#2f9c4c', 8) +
    flower(-6, -2),
  rope_5: snakeSkin('M0 24C-50 20 -40 -2 -6 4S20 -20 0 -20Q-20 -18 -8 -8T28 -4', 12) + at(32, -4, snakeHead, 0, 0.62),
  rope_6: at(-8, 0, sock),
  rope_7: at(6, 19, looseCoat, 0, 0.44, 0.36),
  rope_8: at(16, 22, wig, 0, 0.4),
  rope_9: at(-14, -14, trousers, -40, 0.46),
  rope_10: at(0, 2, paddle, 74, 0.48),
  rope_11: at(-8, 8, boot, 0, 0.74),
  rope_12: at(0, 0, net, 0, 0.56, 0.36),
};
/**
 * `tied` runs the cord from -link / 2 to link / 2 with the knot on top, so pieces set `link` apart
 * meet end to knot. Object.fromEntries forgets the key names; the cast brings them back for the
 * code that picks a piece by name.
 */
export const pieces = Object.fromEntries(
  Object.entries(small).map(([key, thing]) => [key, tied(thing)]),
) as typeof small;

export const handle = cord('M0 -31V-2L-24 32M0 -2L24 32') + knot(-2) + rod('M-28 34H28', '#ea3a44', 11);

/**
 * The same curve as the cord of the garland, written out as a function: 0 gives (-360, 92), 0.5
 * gives (-175, 282) and 1 gives (10, 92). Change the path and this together.
 */
const swag = (along: number): Point => [along * 370 - 360, 92 + 760 * along * (1 - along)];
/**
 * Eleven pieces remain, which makes index 5 the middle one in the spacing below.
 */
const { rope_6, ...given } = pieces;
/** The rope after its work hangs on the cliff like bunting. */
export const garland =
  cord('M-360 92Q-175 472 10 92') +
  each(Object.values(given), (piece, i) => {
    // evenly along the bow, which is steep at its ends
    const along = 0.5 + Math.sin((i - 5) * 0.19) * 0.56;
    // The angle is the slope of `swag` at this point. Pieces are drawn upright, so 90 is taken off
    // to lay their cord along the bow: the middle one gets -90, the first about -28.
    return at(...swag(along), piece, (Math.atan2(760 * (1 - 2 * along), 370) * 180) / Math.PI - 90, 0.9);
  });
