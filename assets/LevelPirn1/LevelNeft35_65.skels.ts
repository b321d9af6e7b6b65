/*
 * Builds the figures for the level: an old porter, two women with many outfits, a suitor, a
 * pecking rooster and a car crash. Extra slots laid over body parts hold the things that come and
 * go, such as a padded coat, a wig or a sleep mask. Skins then change the look, and for the pyjama
 * skins `resting` also changes what those slots hold. The timelines of `jiafa` are patched right
 * after casting, before the figure is exported.
 */
import { at, box, dot, each, flat, fluff, form, line, oval, part, rod, shade, snow } from '#art/brush.ts';
import type { Figure } from '#art/figure.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { shoes } from '#art/people/limbs.ts';
import { type Act, cast, type Look, type SceneSlot, waistUp } from '#art/people/person.ts';
import { gold, white } from '#art/places/paints.ts';
import { padded } from '#levels/find/LevelNeft35_65/places.ts';
import {
  book,
  braid,
  farmGirl,
  hairDryer,
  hungry,
  miss,
  paternityTest,
  posing,
  rooster,
  scissors,
  sportsCar,
  waiting,
} from './parts/LevelNeft35_65.ts';

/** A slot of its own over a part, and whether it is seen from the start. */
const over = (part: string, displays: SceneSlot['displays'], isShown = false): SceneSlot => ({
  at: part,
  new: true,
  displays,
  show: isShown ? 0 : -1,
});

/** In these skins, each slot that has a second display shows that. */
const resting = (figure: Figure, skins: string[], slots: string[]): Figure => {
  // The skin's entry becomes a list of one, so display index 0 means the second drawing while that
  // skin is worn. That is how the sleep mask works: its index 0 is null in other skins and the
  // mask in these. The figure is changed in place, and each skin named must already exist on it.
  for (const { name, displays } of figure.data.slots)
    if (slots.includes(name)) for (const skin of skins) figure.data.skins![skin][name] = [displays[1]];
  return figure;
};
const pyjamas = {
  top: 'tee',
  colour: '#f4faff',
  trim: '#5c9ce8',
  legs: '#8cbcf0',
  scarf: '#5c9ce8',
  mood: 'tired',
} satisfies Look;
/**
 * Shown from the start but with null first, so it stays unseen until a skin treated by `resting`
 * puts the mask at index 0.
 */
const sleepMask = over(
  'hat',
  [
    null,
    line('M-68 -40Q0 -66 66 -56', '#2f62c8', 7) +
      part('M-30 -62Q20 -84 68 -66Q76 -36 44 -36Q24 -48 8 -34Q-34 -26 -30 -62Z', '#8fd0ff') +
      line('M-16 -54q10 12 22 -2M32 -58q10 12 22 0', '#27406b', 3.4),
  ],
  true,
);

/**
 * Returns two displays of one shape. The index serves as the flag: 0 gives turquoise cloth with
 * thin seams, 1 gives white cloth with seams 11 wide, which read as stripes in the colours of the
 * pyjamas.
 */
const quilted = (d: string, seams: string) =>
  [
    ['#2cc0d8', shade('#2cc0d8')],
    ['#f4faff', '#5c9ce8'],
  ].map(([cloth, seam], isStriped) => form(d, cloth, line(seams, seam, isStriped ? 11 : 3), { by: [10, -7] }));
const sleeve = quilted(box(-23, -18, 46, 62, 22), 'M-24 4q24 10 48 0M-24 26q24 10 48 0');
/** Down from the rooster, sewn into a coat as round as a ball. */
const coat = quilted(
  'M-30 -96Q-66 -92 -68 -58Q-88 -42 -82 -16Q-98 6 -86 28Q-92 58 -62 68Q4 88 68 68Q96 58 90 28Q102 6 86 -16Q90 -42 70 -58Q66 -92 36 -96Z',
  'M-70 -58Q6 -38 72 -58M-84 -16Q6 8 88 -16M-88 28Q6 54 92 28',
).map(cloth => cloth + line('M20 -84Q34 -10 28 76', gold, 4));
/**
 * Each padded part gets a slot named after it with `Down` added: the big coat for the skirt, a
 * sleeve for the rest. They start hidden.
 */
const paddedCoat = Object.fromEntries(
  padded.map(part => [`${part}Down`, over(part, part === 'skirt' ? coat : sleeve)]),
);

const { hairColour } = miss;
/**
 * Each curl is a large arc of radius 11 that turns into a small one of radius 6. The hair colour
 * is shaded twice so that the lines stand out from the wig.
 */
const curls = (...places: [x: number, y: number][]) =>
  each(places, ([x, y]) => line(`M${x} ${y}a11 11 0 1 1 12 10a6 6 0 0 1 -2 -11`, shade(shade(hairColour)), 3));
/**
 * Only `dryer` has a second display, so it is the only one of the three handed to `resting`;
 * either wig would get an undefined display there.
 */
const blowDry = {
  wigBack: over('hairBack', [form(fluff(-6, -34, 98, 86, 13), hairColour, curls([-92, -30], [-80, 20], [66, -40]))]),
  wig: over('hair', [form(fluff(0, -74, 72, 32, 10), hairColour, curls([-44, -74], [-4, -88], [32, -74]))]),
  dryer: over('heldFar', [
    at(-10, -22, hairDryer, 24, -0.7),
    at(0, -12, part(box(-17, -26, 34, 38, 7), white, line('M-18 -14h36', '#4cba72', 6))),
  ]),
};

/**
 * Used both to define these skins as pyjamas and to swap their slot displays, so a skin added here
 * gets both.
 */
const atRest = ['fujianv-binghaofu', 'fujianv-binghaofu2', 'fujianvbinghaofu-duan'];
/**
 * In `jiafa` the far hand is raised to hold, replacing any `far` in `posing`, while the rest of
 * the pose is kept. The first `boot` display is an empty change, so index 0 leaves her shoes alone
 * and index 1 puts on the bootees.
 */
const pampered = cast(miss, {
  animations: { idle: posing, jiafa: { ...posing, far: { to: [104, -84], grip: 'hold' } } },
  slots: {
    ...paddedCoat,
    ...blowDry,
    sleepMask,
    boot: { at: 'footNear', displays: [{}, { shoes: 'bootees', shoeColour: '#ff6a8a' }] },
    qinzijianding02: over('item', [at(-30, 10, paternityTest, -10, 0.8)]),
  },
  skins: { 'fujianv-pang-duantui': { mood: 'worried' }, ...Object.fromEntries(atRest.map(skin => [skin, pyjamas])) },
});
// The wig and the dryer start hidden, so this animation sets each of them to display 0 from its
// beginning. `slots` must already exist on the animation, or this throws while loading.
for (const slot of Object.keys(blowDry)) pampered.data.animations.jiafa.slots![slot] = { display: [[0, 0]] };

const fed = { poor: false, warm: true, mood: 'happy' } satisfies Look;
const courier = {
  ...fed,
  top: 'jacket',
  colour: '#ff7a1e',
  trim: white,
  hat: 'cap',
  hatColour: '#ff7a1e',
} satisfies Look;
/**
 * The order of the spreads matters: the pyjamas come last, so the mood is `tired` and not `happy`.
 */
const inBed = { ...fed, ...pyjamas } satisfies Look;
const heiress = {
  ...fed,
  top: 'gown',
  colour: '#e8304a',
  trim: gold,
  scarf: '#fffaf0',
  hat: 'crown',
  hatColour: gold,
  mood: 'glad',
} satisfies Look;

/**
 * The hand goes back and forth three times, between (-84, -66) and (-98, -56).
 */
const snipping: Act = {
  time: 1.5,
  tilt: 8,
  near: { reversed: true, grip: 'hold', holds: at(-8, -10, scissors, -30, 0.8) },
  keys: [0, 1, 0, 1, 0, 1].map(out => ({ near: { to: [-84 - out * 14, -66 + out * 10] } })),
};
/**
 * Skin `05` uses this alone over her hungry look, while `04` puts it on top of `fed`.
 */
const showingOff = { glasses: 'dark', mood: 'happy' } satisfies Look;

/**
 * For the third flower i >> 1 is 1, which lifts it by 16 to y = -74. It is drawn last, in front of
 * the other two at -58.
 */
const roses =
  part('M0 20L-34 -52H34Z', '#fff0cf') +
  each([-24, 24, 0], (x, i) =>
    part(fluff(x, -58 - (i >> 1) * 16, 17, 15, 6), '#f0284a', dot(x, -60 - (i >> 1) * 16, 5, '#a01030')),
  );

/**
 * Takes its colour from `miss`, so the boot left in the snow matches the ones she wears.
 */
const lostBoot = at(22, -98, shoes.boots(miss.shoeColour), -14, 1.1);

/**
 * `nvsheng-binghaofu` and `01` are both bed skins, so both are given to `resting`. In `zhuangche`
 * the tracks have six keys each and must stay aligned: the car reaches x = 0 on the third, and on
 * the fourth it tilts to -14 while the drift bulges and the boot and splash appear. The boot sits
 * on the drift and so moves with it.
 */
export default {
  porter: cast(
    {
      age: 'old',
      hair: 'balding',
      beard: 'tuft',
      brows: 'bushy',
      glasses: 'round',
      top: 'coat',
      colour: '#e09a3c',
      trim: white,
    },
    {
      animations: {
        idle: 'talk worried',
        handup: 'frightened worried',
        hangdown: 'sad worried',
      },
    },
  ),
  // each woman is one figure for both of her nodes, which so share their pictures
  miss: resting(pampered, atRest, [...Object.keys(paddedCoat), 'dryer', 'sleepMask']),
  farmGirl: resting(
    cast(
      { ...farmGirl, ...hungry },
      {
        animations: { idle: waiting, idle2: { ...waiting, tilt: -6 }, jiantoufa: snipping },
        slots: { braid: over('hairBack', [braid], true), shu: over('item', [at(-16, 12, book, 12, -0.7)]), sleepMask },
        skins: {
          'nvsheng-zang': fed,
          'nvzhu-meituan': courier,
          'nvsheng-binghaofu': inBed,
          gongzhuqun: heiress,
          '01': inBed,
          '02': heiress,
          '03': courier,
          '04': { ...fed, ...showingOff },
          '05': showingOff,
        },
      },
    ),
    ['nvsheng-binghaofu', '01'],
    ['sleepMask'],
  ),
  suitor: waistUp(
    cast(
      {
        skull: 'pointed',
        hair: 'slick',
        beard: 'pencil',
        eyes: 'narrow',
        top: 'tuxedo',
        colour: '#2a6a9c',
        trim: '#f0284a',
      },
      { animations: { idle: { do: 'give loving', holds: roses } }, detail: 0.7 },
    ),
  ),
  rooster: jointed(
    {
      legs: { draw: rod('M-6 -20V-4h10M16 -20V-4h10', gold, 3) },
      body: { draw: at(0, -66, rooster, 0, 1.1), pivot: [4, -18] },
    },
    { idle: [1.2, { body: { angle: [0, 0, -26, 0, -26, 0] } }] },
  ),
  crash: jointed(
    {
      car: { draw: at(-62, 0, sportsCar, 0, 1.1), pivot: [-20, -20] },
      drift: {
        draw: snow('M-40 12Q-40 -34 -14 -48Q-4 -92 36 -84Q80 -84 88 -48Q106 -30 100 12Q30 26 -40 12Z', { w: 2 }),
        pivot: 'bottom',
      },
      boot: { draw: lostBoot, pivot: 'bottom', on: 'drift' },
      splash: {
        draw: each(5, i => flat(oval(i * 34 - 70, -100 - 30 * Math.sin(i * 0.8), 9), white, 1.4)),
        pivot: [0, -40],
      },
    },
    {
      zhuangche: [
        1,
        {
          car: { x: [-420, -210, 0, -10, 0, 0], angle: [0, 0, 0, -14, -5, -7] },
          drift: { scaleY: [1, 1, 1, 1.2, 0.94, 1] },
          boot: { opacity: [0, 0, 0, 255, 255, 255], y: [0, 0, 0, 70, 20, 0] },
          splash: { opacity: [0, 0, 0, 255, 200, 0], scaleY: [0.4, 0.4, 0.4, 1, 1.3, 1.2] },
        },
      ],
    },
  ),
};
