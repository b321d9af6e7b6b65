// What the figures and the pictures of office 20 share.
import { at, box, dot, each, fill, flat, form, line, oval, part, rod, star } from '#art/brush.ts';
import type { Act, Look } from '#art/people/person.ts';

/**
 * The four names match the four colours by place, so add or move them in pairs.
 */
export const [teal, marble, gold, straw] = ['#1f9a9c', '#eef6f8', '#ffc83d', '#f0c860'];

export const father: Look = {
  build: 'stout',
  skull: 'plump',
  nose: 'broad',
  brows: 1.7,
  hair: 'slick',
  beard: 'pencil',
  top: 'suit',
  colour: '#8e3a62',
  trim: gold,
  legs: '#4a3054',
  shoes: 'shoes',
};

/** Twins have one hair colour, and freckles. */
const twin: Look = { hairColour: '#6a3622', marks: ['freckles'], skin: '#fbd0ac' };
/**
 * What the boy and the youth share. Age and top are missing because those are what tells the two
 * apart.
 */
const brother: Look = { ...twin, hair: 'spiky', colour: '#ff8a2c', trim: '#fff4e0', legs: '#35487c', shoes: 'shoes' };
/**
 * Her hat colour is a default: the daughter's look, which does wear a hat, replaces it with teal.
 */
const sister: Look = {
  ...twin,
  lashes: true,
  colour: '#2f7ce0',
  trim: '#fff4e0',
  hatColour: '#f0463a',
  legs: '#7a3c50',
};
/**
 * Spread after sister and with no key in common, so it adds build, face and braid without undoing
 * anything of hers.
 */
const grown: Look = { build: 'slim', skull: 'heart', brows: 0.85, hair: 'braid' };

/**
 * The later key wins: the student's blue '#1c6cf0' replaces the sister's '#2f7ce0'. Set before the
 * spreads, it would be lost. The twins' hair colour and freckles are touched nowhere here and so
 * last through all the ages.
 */
export const twins = {
  boy: { ...brother, age: 'child', top: 'waistcoat' },
  youth: { ...brother, top: 'jacket' },
  girl: { ...sister, age: 'child', hair: 'bunches', top: 'apron' },
  student: { ...sister, ...grown, top: 'tunic', colour: '#1c6cf0', poor: true },
  daughter: {
    ...sister,
    ...grown,
    top: 'coat',
    colour: '#f0463a',
    scarf: '#fff4e0',
    hat: 'knitted',
    hatColour: teal,
    warm: true,
  },
} satisfies Record<string, Look>;

/**
 * Wrap, head and face are laid in this order around x. The wrap is 19 to each side, so the two on
 * the certificate, at -22 and 22, cover -41 to -3 and 3 to 41 and leave a gap of 6. The
 * certificate is built at load and needs this above it.
 */
const infant = (x: number, colour: string) =>
  at(x, -4, [
    flat(oval(0, 12, 19, 24), colour),
    flat(oval(0, -4, 15), '#fbd2b0', 1.6),
    dot(-5, -5, 2, '#5a3040') + dot(5, -5, 2, '#5a3040') + line('M-4 2q4 4 8 0M0 -19q6 -6 2 -9', '#8a4038', 2),
  ]);
/** Two babies under one seal. */
export const certificate = form(box(-58, -74, 116, 148, 6), '#fffdf0', [
  line(box(-50, -66, 100, 132, 3), '#e0a232', 3),
  line('M-28 -48h56', '#d8343c', 9),
  infant(-22, '#58a8f0') + infant(22, '#ff8aa8'),
  line('M-38 46h34M-38 56h24', '#9a8aa8', 3.4),
  line(oval(26, 48, 16), '#e0342c', 3.4) + fill(star(26, 48, 5, 10, 4), '#e0342c'),
]);

/** From the university: red, with a scholar's cap. */
export const letter = form(box(-58, -42, 116, 84, 6), '#e8383c', [
  line(box(-51, -35, 102, 70, 3), gold, 2.6),
  flat('M-18 -2V16Q0 26 18 16V-2Z', '#f0a824') + flat('M-34 -8L0 -24L34 -8L0 8Z', gold),
  line('M28 -6V16', '#fff4e0', 3),
]);

/** Held at 0, 0. */
export const broom =
  rod('M0 -90V70', '#a8642c', 9) +
  form('M-12 52H12Q34 90 40 136l-14 -6l-10 9l-14 -8l-12 8l-14 -8l-16 5Q-34 90 -12 52Z', '#ffdc6a', [
    line('M-6 70L-22 132M0 70V132M6 70L20 132', '#c8862c', 2.4),
    line('M-22 72H22M-26 83H26', '#e0342c', 5),
  ]);

/**
 * The size goes to the broom and not to the arms, so people of different height can share the pose
 * with a broom that fits. Between the two keys the far hand goes from x 76 to 88 while the body
 * leans from 4 to 10, and the near hand keeps its place.
 */
export const sweeping = (size: number): Act => ({
  do: 'idle happy down',
  time: 0.7,
  near: { to: [44, -50], grip: 'fist' },
  far: { grip: 'hold', holds: at(0, 0, broom, -14, size) },
  keys: [
    { lean: 4, far: { to: [76, -48] } },
    { lean: 10, far: { to: [88, -44], turn: -14 } },
  ],
});

/**
 * Moved 6 left and 6 up, so the hand's 0, 0 falls right of and below its middle.
 */
export const gamepad = at(-6, -6, [
  part('M-34 -14H34Q48 20 32 22L16 10H-16L-32 22Q-48 20 -34 -14Z', '#4a4078'),
  line('M-28 0h14M-21 -7v14', '#ffffff', 4) + dot(18, 2, 4, '#ff6a5a') + dot(28, -4, 4, '#5fe0b0'),
]);

/**
 * Lying flat on y 0, 22 thick and centred on x, so books stack in steps of 22. The pages begin 12
 * from the left, which leaves the spine, and end at the right edge: for w 100 they run from -38 to
 * 50. A width of 12 or less would leave them none.
 */
export const book = (w: number, colour: string) =>
  part(box(-w / 2, -22, w, 22, 4), colour, fill(box(12 - w / 2, -17, w - 12, 12), '#fffaf0'));

/**
 * The outline is free but the weave is not: five dashed rows at y -4, 7, 18, 29 and 40, from x -80
 * to 80. A basket that reaches beyond them stays plain there.
 */
export const wicker = (d: string) =>
  form(
    d,
    '#d89a48',
    line(
      each(5, i => `M-80 ${i * 11 - 4}H80`),
      '#9a6228',
      3,
      1,
      '10 6',
    ),
  );
