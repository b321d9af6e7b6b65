// What the figures and the pictures of office 9 share: the couple, and the wreck that they set out in.
import { at, box, cap, dot, each, fill, flat, fluff, form, line, oval, part, patch, rod, shade } from '#art/brush.ts';
import type { Act, Look } from '#art/people/person.ts';
import { icicles, plank, rust } from '#art/rooms/index.ts';

/**
 * The face that both his looks share. Hair is left to them, since it goes from shaggy to slick.
 */
const man: Look = { skull: 'square', nose: 'round', brows: 1.6, skin: '#f0b98e' };
/**
 * Her hair colour is set here, so it holds for the braid and for the waves.
 */
const woman: Look = { build: 'slim', skull: 'heart', eyes: 'round', lashes: true, brows: 0.8, hairColour: '#5a2e24' };

/**
 * The shared face is spread first, so a key written after it would win.
 */
export const he = {
  poor: { ...man, poor: true, hair: 'shaggy', marks: ['stubble'], top: 'jacket', colour: '#2e9a4a' },
  rich: { ...man, warm: true, hair: 'slick', top: 'jacket', colour: '#2f62c8', trim: '#ffffff' },
} satisfies Record<string, Look>;

export const she = {
  poor: { ...woman, poor: true, cold: true, hair: 'braid', top: 'sweater', colour: '#d0508a' },
  rich: {
    ...woman,
    warm: true,
    hair: 'wavy',
    hat: 'earmuffs',
    hatColour: '#ffffff',
    lips: '#e0405a',
    top: 'parka',
    colour: '#ffc02e',
    trim: '#ffffff',
  },
} satisfies Record<string, Look>;

/**
 * The mood becomes the second word of the action: driving('happy') gives 'idle happy'. Any string
 * is accepted here, so a misspelt mood isn't caught by the type. Both hands are fists 82 apart, at
 * x -6 and 76, turned 20 in opposite directions as if on a wheel.
 */
export const driving = (mood: string): Act => ({
  do: `idle ${mood}`,
  gaze: [4, 0],
  near: { to: [-6, -16], grip: 'fist', turn: -20 },
  far: { to: [76, -36], grip: 'fist', turn: 20 },
});

/**
 * The numbers are left edges: with a width of 114 the tyres cover -300 to -186 and 186 to 300,
 * even about the middle. The tread goes down, across and up again in one path, which gives four
 * grooves at x + 26, 47, 68 and 89. They are drawn down to y 500, past the tyre's foot at 492, so
 * no gap is left there. Their colour is derived from the one passed in, so it follows any tyre
 * colour.
 */
export const tyres = (colour: string) =>
  each([-300, 186], x =>
    form(
      box(x, 370, 114, 122, 34),
      colour,
      line(`M${x + 26} 380v120m21 0v-120m21 0v120m21 0v-120`, shade(shade(colour)), 5),
    ),
  );

/**
 * It spans y 442 to 514, around the foot of the tyres at 492, and has to be drawn before them. The
 * wreck does so, and any other car that uses the tyres must add it itself.
 */
export const shadowOfCar = fill(oval(10, 478, 350, 36), '#3c3c9a', 0.3);

/** Mended more often than it has been washed. */
export const tarpaulin = [
  form(
    'M-304 -130Q-300 -196 -236 -212Q-120 -228 0 -208Q130 -228 236 -212Q300 -196 304 -130l-30 -12l-22 14l-36 -16l-40 12l-34 -14l-42 14l-38 -16l-50 12l-44 -14l-36 16l-44 -14l-38 14l-40 -14l-32 16l-36 -14Z',
    '#a8925c',
    [
      line('M-150 -220q-16 40 -10 84M140 -220q16 40 12 84', shade('#a8925c'), 4),
      patch(-214, -174, 62, 42, '#d86a54', -10) + patch(96, -178, 54, 40, '#6f94d4', 8),
      patch(228, -172, 44, 38, '#e8d070', 14),
      flat('M-84 -180l20 -18l14 10l24 -12l4 16l20 8l-22 14l-22 -6l-18 10Z', '#3a2c44'),
    ],
  ),
  cap(-250, -212, 130, 22) + cap(60, -214, 170, 22),
  icicles(-70, -142, 70, 24),
].join('');

/**
 * One colour for the window posts, the bonnet and the lid over the left lamp, so that they stay
 * one car when it is changed.
 */
const paint = '#6fa8a0';
/**
 * The seat is centred on x and 184 wide. The patch goes to one side and the burst stuffing as far
 * to the other: seat(-196, 70) puts them at -126 and -266, on a seat from -288 to -104. An offset
 * above 92 would put both points beyond its edges. The stuffing is added after the form and not
 * inside it, so it lies on top of the cover.
 */
const seat = (x: number, stuffing: number) =>
  form(box(x - 92, 20, 184, 200, 40), '#8a6248', patch(x + stuffing, 70, 30, 34, '#c8a870', 10)) +
  flat(fluff(x - stuffing, 40, 16, 11, 6), '#fff6e0', 1.4);
/**
 * All is reckoned from x, y, the glint too: for the left lamp at -228, 332 it starts at -248, 324.
 * That lets the hanging eye draw a lamp at 0, 0 and leave it to the placing around it to move and
 * shrink it to 0.86. It must stand above the wreck, which calls it while the module loads.
 */
const lamp = (x: number, y: number, glass: string) =>
  part(oval(x, y, 47), '#b8bcc8') + part(oval(x, y, 36), glass, line(`M${x - 20} ${y - 8}q4 -14 18 -16`, '#ffffff', 5));

/** Seen from the front, hindmost first. */
export const wreck = {
  wheels: shadowOfCar + tyres('#5a5468') + patch(-244, 466, 40, 28, '#d86a54', 12),
  cabin: [
    form('M-280 210L-262 -140H262L280 210Z', '#55486a', flat(box(-200, -116, 400, 130, 26), '#d4e6fa')),
    line('M-176 -110l26 40l-18 24M-150 -70l34 6M190 -40l-30 -20l6 -40', '#7f9ad0', 2.4),
    form(box(-250, 30, 500, 180, 24), '#6e5048'),
    seat(-196, 70) + seat(190, 74),
    rod('M-298 214L-284 30L-292 -20L-280 -140M298 214L280 -140', paint, 20),
    line('M-304 -14l26 -10M-302 0l28 -10M-300 14l28 -10', '#e8dcb8', 6),
    tarpaulin,
  ].join(''),
  front: [
    form(
      'M-306 222H306Q340 250 338 330L330 424H-330L-340 340L-322 306L-334 272Q-326 240 -306 222Z',
      paint,
      [
        line('M-170 240q-24 30 -22 60H192q2 -30 -22 -60', shade(shade(paint)), 3),
        rust(-296, 392, 34) + rust(286, 268, 28) + rust(130, 278, 18) + rust(-130, 404, 20) + rust(310, 396, 22),
        at(
          -84,
          276,
          each([-30, 30], turn => at(0, 0, flat(box(-34, -9, 68, 18, 2), '#efe0b4'), turn)),
        ),
        line('M-290 256q20 20 6 40M40 262l20 12l-8 10l22 8', shade(shade(paint)), 3),
      ],
      { by: [10, -12] },
    ),
    // the grille is a mouth, and it hangs
    form(
      'M-130 398Q-120 320 0 320Q120 320 130 398Q0 366 -130 398Z',
      '#3a2c44',
      rod('M-90 330v70M-54 320l8 70M22 320v30M58 320v70M94 330l-10 70', '#b8bcc8', 8),
    ),
    lamp(-228, 332, '#f0e4a8') + part('M-266 322A38 38 0 0 1 -196 308Z', shade(paint)),
    flat(oval(228, 332, 42), '#3a2c44'),
  ].join(''),
  bumper:
    at(0, 436, plank(600, 34, '#d0a878'), 3) + line('M-226 404l6 38m8 -38l6 38M204 424l6 42m8 -42l6 42', '#efe0b4', 6),
  /** It hangs out of its socket. */
  eye:
    line('M228 326q22 6 4 14q26 4 6 14q26 4 8 16', '#e8ecf8', 4) +
    at(256, 392, lamp(0, 0, '#c4cce0') + line('M-8 -34l10 26l-14 12l18 14M2 -8l28 -4', '#55547a', 2.4), 0, 0.86) +
    dot(228, 326, 4, '#e8ecf8'),
};
