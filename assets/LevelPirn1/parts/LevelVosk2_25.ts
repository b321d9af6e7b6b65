// What the figures and the pictures of office 19 share.
import { at, box, dot, each, fill, flat, fluff, form, line, oval, part, patch, rod, sparkle } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { type Act, cast, type Look } from '#art/people/person.ts';
import { plank } from '#art/rooms/index.ts';

/**
 * Matched by position, like a list: keep names and colours in the same order.
 */
export const [brass, emerald, onyx] = ['#f2bc48', '#17806a', '#1c3c44'];

/** Half a sun: the ornament of the whole house. */
export const rays = (x: number, y: number, from: number, to: number, count = 9) =>
  each(count, i => {
    // The half step puts each ray in the middle of its slice of the half circle. With nine rays
    // they stand at 10, 30 and so on up to 170 degrees, so none lies flat along the base, and an
    // odd count gives one that is upright.
    const angle = (Math.PI * (i + 0.5)) / count;
    // The sine is subtracted because y grows downward in the drawing and the rays should rise.
    const on = (reach: number) => `${x + Math.cos(angle) * reach} ${y - Math.sin(angle) * reach}`;
    return `M${on(from)}L${on(to)}`;
  });

const water = '#8fdcff';
/**
 * The point is up at turn 0. The drops above the hat are turned by 140 to 180, so that their
 * points face down toward it.
 */
export const drop = (x: number, y: number, turn = 0, size = 1) =>
  at(x, y, flat('M0 -12Q9 0 6 5Q0 11 -6 5Q-9 0 0 -12Z', water, 1.4), turn, size);
/**
 * The second oval widens the puddle to the right and a little to the front. All sizes follow from
 * a, so 84 gives a half height of about 18.
 */
export const puddle = (x: number, y: number, a: number) =>
  fill(oval(x, y, a, a * 0.22) + oval(x + a * 0.5, y + a * 0.16, a * 0.6, a * 0.15), '#86b8cc') +
  line(oval(x, y, a * 0.5, a * 0.1), '#e4f6ff', 2, 0.8);

const mink = '#b884d0';
const ermine = (x: number, y: number) => fill(`M${x} ${y}q-5 12 0 17q5 -5 0 -17Z`, '#4a3050');
/** Worn over her own. */
const sleeves = { top: 'robe', colour: '#fff4ea', trim: mink } satisfies Look;
/**
 * Sixteen ermine tails in four rows of four, with odd rows shifted by 12: tail 6 is in column 2 of
 * row 1, at x = -50 + 56 + 12 = 18 and y = -66 + 36 = -30. The coat takes its colour from the
 * sleeves, which are shown in slots of their own and have to match. The mink hem is drawn last,
 * over the lower edge.
 */
const furCoat = [
  form(
    fluff(-2, 0, 66, 110, 26),
    sleeves.colour,
    each(16, i => ermine(-50 + (i % 4) * 28 + ((i >> 2) % 2) * 12, -66 + (i >> 2) * 36)),
    { by: [13, -5] },
  ),
  rod('M20 -90Q26 0 28 84', mink, 15),
  form(fluff(-2, 90, 72, 20, 16), mink) + sparkle(-62, 10, 12),
].join('');
/**
 * The sine makes the nine beads sag: they start near -88, are lowest at about -56 for i = 4 and
 * rise again. That bead is at x = 20, where the pendant hangs, so a change to the curve must move
 * the pendant too.
 */
const furCollar = [
  form(fluff(0, -100, 62, 27, 15), mink),
  each(9, i => flat(oval(i * 7 - 8, -96 + 40 * Math.sin(0.2 + i * 0.34), 4.6), brass, 1.2)),
  part('M20 -60l13 14l-13 17l-13 -17Z', '#2fd0a0') + sparkle(36, -58, 11),
].join('');

/**
 * The earring is set to undefined after the spread, so one in the borrowed look doesn't come
 * through.
 */
const lady: Look = {
  ...people.lady,
  skull: 'oval',
  eyes: 'almond',
  earring: undefined,
  hair: 'wavy',
  hairColour: '#4a2a3c',
  hat: 'beret',
  hatColour: '#c8384c',
  top: 'apron',
  colour: '#6c94cc',
  trim: '#d8dcec',
  shoes: 'shoes',
};
const scheming: Act = { do: 'think sly ahead', far: { to: [74, -22] } };

/**
 * Cast once when the module loads, so all users share this figure. The coat is spread over five
 * slots: its body on the skirt, and an upper and a lower sleeve for each arm, so that the sleeves
 * can bend with her. These have to be shown or hidden together, or the coat loses an arm. The
 * sleeve slots hold looks, while the other slots hold drawings. The coat is lowered by 23 to sit
 * on the skirt.
 */
export const woman = cast(lady, {
  animations: {
    idle: scheming,
    pleased: { do: 'thumb', time: 1.2 },
    ready: { do: 'give sly', far: { holds: '' } },
    weep: 'cry',
    cross: 'angry',
    goodbye: 'wave glad',
  },
  slots: {
    mend: { at: 'skirt', new: true, show: 0, displays: [patch(-26, 52, 34, 30, '#e0a05a', -10)] },
    woman_st_02: { at: 'scarf', displays: [furCollar] },
    coat: { at: 'skirt', new: true, show: 0, displays: [at(0, 23, furCoat)] },
    coatArmFar: { at: 'armFar', new: true, show: 0, displays: [sleeves] },
    coatForeFar: { at: 'foreFar', new: true, show: 0, displays: [sleeves] },
    coatArmNear: { at: 'armNear', new: true, show: 0, displays: [sleeves] },
    coatForeNear: { at: 'foreNear', new: true, show: 0, displays: [sleeves] },
    shui_s_01: { at: 'hat', new: true, displays: [drop(-26, -132, -140) + drop(34, -136, 140) + drop(6, -146, 180)] },
    shui_s_02: {
      at: 'hat',
      new: true,
      displays: [
        flat('M-36 -104q40 -20 78 0q2 22 -8 22t-10 -12q-8 18 -18 2q-4 26 -16 22t-8 -22q-16 8 -18 -12Z', water),
      ],
    },
    shui_s_03: { at: 'ground', new: true, displays: [puddle(0, 0, 84)] },
    woman_bq: { at: 'brows', new: true, displays: [drop(-84, -10) + drop(-88, 26, 0, 0.8) + drop(82, -20, 0, 0.9)] },
  },
  detail: 1.2,
});

export const butler: Look = {
  ...people.partner3,
  build: 'normal',
  hair: 'slick',
  beard: 'moustacheTwirl',
  glasses: 'monocle',
  top: 'tuxedo',
  colour: '#3a3458',
  trim: '#d8384c',
  legs: '#3a3458',
  mittens: '#ffffff',
};
/**
 * It stands on about y = 0, and the plate is drawn last, over the lower edge of the dome.
 */
export const cloche =
  part('M-30 -4Q-30 -38 0 -38T30 -4Z', '#c4d0e8', line('M8 -30q12 4 14 18', '#fffbe0', 3)) +
  flat(oval(0, -41, 5), brass) +
  flat(box(-38, -5, 76, 7, 3), '#e8ecf6');
/**
 * The cloche is drawn from its plate upward, so it is shifted by 14, -34 to stand clear of the
 * point it is carried by.
 */
export const serving: Act = {
  do: 'idle proud',
  lean: -3,
  near: { to: [6, -50] },
  far: { to: [90, -84], grip: 'give' },
  carries: at(14, -34, cloche),
};

export const ex: Look = {
  skull: 'long',
  nose: 'long',
  eyes: 'droopy',
  hair: 'slick',
  hairColour: '#7a4424',
  beard: 'pencil',
  top: 'suit',
  colour: '#9a58c0',
  trim: '#ffd45e',
  legs: '#f4e8d0',
  shoes: 'shoes',
};
/** He has brought his own, a large one. */
export const riceBowl =
  rod('M-6 -14L20 -62M4 -14L34 -56', '#d8384c', 3) +
  part('M-42 -18H42Q40 16 16 20v7h-32v-7Q-40 16 -42 -18Z', '#ffffff', line('M-42 -6H42', '#4a78c4', 6, 1, '10 9'));

// The door, around the middle of its threshold. He looks in through its round window.

export const doorway = box(-86, -376, 172, 376);
/**
 * The centre at -268 and the radius of 64 are written out again in the leaf below, which cuts the
 * hole; the ring and the hole fit only as long as both agree.
 */
export const porthole = oval(0, -268, 64);
/** The window is left out: its outline runs the other way round. */
const leaf = `${doorway}M-64 -268a64 64 0 1 0 128 0a64 64 0 1 0 -128 0Z`;
/**
 * The window's lower edge is at -268 + 64 = -204. The middle ray ends there, -14 - 190, and the
 * dark band starts there, drawn over the rays to leave a plain strip behind the handle. The frame
 * comes last; at 10 wide its inner edge lies at 87, just outside the leaf's 86.
 */
export const fineDoor = [
  form(leaf, onyx, [
    line(rays(0, -14, 30, 190, 11), brass, 3, 0.9),
    fill(box(-86, -204, 172, 60), onyx) + flat(oval(0, -8, 34), brass),
    line(box(-76, -366, 152, 356), brass, 3),
  ]),
  rod(porthole, brass, 7) + rod('M64 -196v64', brass, 8),
  rod('M-92 0V-382H92V0', brass, 10),
].join('');
/**
 * The posts and the lintel are a few units off straight, which makes the frame look crooked beside
 * the fine one. It is exported on its own as well as being part of the old door.
 */
export const oldFrame = rod('M-92 0L-90 -384M-102 -378L100 -386M92 -392L94 0', '#8a6444', 12);
/**
 * The two planks come after the leaf so that they lie across it. The upper one, turned by -14,
 * stays below the window's edge at -204, so the view through it is kept free. The frame is drawn
 * over the ends.
 */
export const oldDoor = [
  form(leaf, '#b88c5c', line('M-44 -376V0M0 -376V0M44 -376V0', '#6a4834', 3) + dot(62, -160, 6, '#4a3040')),
  rod(porthole, '#8a6444', 6),
  at(0, -150, plank(160, 26, '#d8b484'), -14) + at(0, -56, plank(164, 26, '#d8b484'), 8),
  oldFrame,
].join('');
