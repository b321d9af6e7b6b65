// What the figures, the doors' signs and the pictures of office 3 share. Things are drawn around their middle.
import {
  at,
  box,
  contact,
  dot,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pale,
  part,
  rod,
  shade,
  sparkle,
  star,
} from '#art/brush.ts';
import { type Act, cast, type Look } from '#art/people/person.ts';

export const gold = '#ffcb2e';
export const blue = '#38b0ff';
const red = '#ea3a44';

/**
 * The ring is a stroke 13 wide around an oval of radius 21, so it reaches to about x = -6 and
 * covers the blunt end of the shaft at -14. The pale collar, drawn last, hides the seam. Two teeth
 * of equal width hang from the shaft, at 28 to 40 and 48 to 60.
 */
export const key = (colour: string) =>
  part('M-14 -8H60V24H48V14H40V24H28V8H-14Z', colour) +
  rod(oval(-34, 0, 21), colour, 13) +
  part(box(-12, -13, 10, 26, 4), pale(colour));

/**
 * The fuse starts at y = -42, just inside the body whose top is at -44, and the body is drawn
 * later to hide that end. The gold bands are 1 unit wider than the body on both sides, so no red
 * shows at their ends.
 */
export const firecracker =
  rod('M0 -42Q-4 -66 16 -66', '#fff0d0', 4) +
  flat(star(22, -67, 7, 15, 7), '#ffe45e') +
  form(box(-29, -44, 58, 108, 10), red, fill(box(-30, -36, 60, 12) + box(-30, 44, 60, 12), gold)) +
  flat(star(0, 10, 8, 21, 12, 1), gold);

/**
 * The handle reaches up to -36 and the head down to -18, so the head covers the top 18 units of
 * the handle.
 */
export const hammer =
  part(box(-9, -36, 18, 106, 8), '#fff0d0', fill(box(-9, 22, 18, 50), red)) +
  form(box(-46, -66, 92, 48, 9), '#6f86c0', fill(box(-46, -66, 16, 48) + box(30, -66, 16, 48), '#c4d4f4')) +
  line('M-18 -55H18', '#ffffff', 4, 0.7);

/**
 * Kept as a bare outline because the door with the empty nest draws the same egg as a dashed
 * ghost.
 */
export const eggShape = 'M0 -42C22 -42 33 -8 33 10C33 32 18 42 0 42S-33 32 -33 10C-33 -8 -22 -42 0 -42Z';
export const egg = form(
  eggShape,
  '#ffffff',
  dot(-10, -14, 6, '#7fd4f0') + dot(14, 4, 7, '#7fd4f0') + dot(-12, 16, 5, '#7fd4f0'),
);

/**
 * The light top face repeats three corners of the outline, -48 -44, 6 -58 and 54 -36. Move one of
 * them and the other must follow.
 */
export const stone = form(
  'M-70 40L-74 -2L-48 -44L6 -58L54 -36L74 6L66 42Q0 56 -70 40Z',
  '#9aa0cc',
  fill('M-48 -44L6 -58L54 -36L22 -14L-34 -16Z', '#c8ccec') + line('M22 -14L34 22M-34 -16L-52 14', '#6c6aa0', 2.6),
  { by: [10, -10] },
);

/**
 * The roof is a stroke 13 thick that runs about 6 units above the slanting wall edges, enough to
 * hide them.
 */
export const birdHouse =
  form('M-42 -16L0 -52L42 -16V52H-42Z', '#fff4dc', line('M-42 14h84M-42 34h84', '#e8c898', 2)) +
  flat(oval(0, 4, 21), '#5a2c3c') +
  rod('M-54 -12L0 -58L54 -12', red, 13) +
  part(box(-52, 46, 104, 12, 5), red);

/**
 * The cheeks, eyes and mouth sit right of the centre, with the cheeks at -2 and 40, so the face
 * looks to the right.
 */
export const sunFace =
  form(star(0, 0, 12, 80, 56, 5), '#ffa92a', '', { by: [0, 0] }) +
  form(
    oval(0, 0, 52),
    '#ffe45e',
    each([-2, 40], x => dot(x, 16, 9, '#ff9a5a', 0.7)),
    { by: [4, -4], lean: '#e8861c' },
  ) +
  line('M0 -2q7 -11 14 0M28 -4q6 -10 12 0M12 16q10 12 20 -1', '#9a4420', 3.6);

/** The tree and what hangs on it are drawn where they stand. */
export const house = { x: -257, y: -166 };
/**
 * The clump is flat: its height is 0.36 of its width, so a = 70 gives a half height of about 25.
 */
const leaves = (x: number, y: number, a: number, colour: string) =>
  form(fluff(x, y, a, a * 0.36, 12), colour, '', { by: [5, -10] });
/**
 * The order hides the joints: branches first, the trunk over their roots, and the leaves over the
 * branch ends and the top of the trunk.
 */
export const tree =
  contact(-356, -4, 50, '#8a3c2c') +
  rod('M-352 -170Q-330 -250 -226 -262M-356 -190Q-390 -250 -430 -270', '#8a5238', 15) +
  form(
    'M-386 -2Q-360 -40 -372 -130Q-378 -200 -356 -280H-338Q-348 -200 -338 -130Q-332 -40 -322 -2Q-354 8 -386 -2Z',
    '#8a5238',
  ) +
  leaves(-420, -290, 70, '#3c9a58') +
  leaves(-330, -306, 84, '#4cb060') +
  leaves(-240, -280, 66, '#6cc45c');
/**
 * The string runs from -254 to -220, and the roof's peak lies at -166 - 58 = -224, so the house
 * covers the knot. Only x follows the house; if house.y changes, the string's height must be
 * changed by hand.
 */
export const hangingHouse = rod(`M${house.x} -254v34`, '#fff0d0', 3) + at(house.x, house.y, birdHouse);

export const tourist: Look = {
  build: 'slim',
  skull: 'round',
  skin: '#f9cfae',
  lashes: true,
  brows: 1,
  lips: '#e8506c',
  hair: 'bob',
  hairColour: '#3a2440',
  hat: 'fedora',
  hatColour: '#fffaf0',
  top: 'shirt',
  colour: '#3a72e0',
  trim: '#ff5c94',
  scarf: '#ff5c94',
  legs: '#f4f4ff',
  shoes: 'shoes',
  shoeColour: '#ff5c94',
};

/**
 * The index picks the row of a pearl: the first three lie at y = 9 and the last two at y = 1,
 * above the gaps. The straw is drawn first so that it stands behind the cup.
 */
const milkTea =
  rod('M2 -40L10 -74', '#ff5c94', 5) +
  part(
    'M-21 -44H21L16 16H-16Z',
    '#f4d4b0',
    each([-9, 0, 9, -5, 5], (x, i) => dot(x, i < 3 ? 9 : 1, 3.6, '#5a3030')) + fill(box(-22, -44, 44, 14), '#ffffff'),
  ) +
  part(box(-24, -49, 48, 8, 4), shade('#ffffff')) +
  sparkle(-10, -20, 6);

/** Whatever happens, the tea stays out of the sand. */
const withTea = (act: Act): Act => ({
  near: { to: [-104, -80], grip: 'hold', reversed: true, holds: milkTea },
  ...act,
});

/**
 * A function, so each call casts a new figure. Every animation goes through withTea, which sets
 * the near hand before spreading the act: an act that gave its own near would lose the tea, and
 * none here does. When she knocks, the far fist moves between 88, -116 and 116, -108.
 */
export const woman = () =>
  cast(tourist, {
    detail: 1.15,
    animations: {
      stuck: withTea({
        do: 'idle angry up',
        time: 1.2,
        tilt: -8,
        far: { grip: 'point' },
        keys: [
          { lean: -2, far: { to: [108, -108] } },
          { lean: 3, far: { to: [112, -122] } },
        ],
      }),
      pleased: withTea({ do: 'idle glad', time: 1.6, tilt: -5, far: { to: [98, -92], grip: 'thumb', turn: 16 } }),
      idle: withTea({ do: 'idle tired up', tilt: -7, far: { to: [96, -80], grip: 'give' } }),
      knock: withTea({
        mood: 'stern',
        lean: 6,
        time: 0.33,
        far: { grip: 'fist' },
        keys: [{ far: { to: [88, -116] } }, { far: { to: [116, -108] } }],
      }),
      cheer: withTea({ do: 'wave glad' }),
    },
  });
