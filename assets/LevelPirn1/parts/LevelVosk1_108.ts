// What the figures and the pictures of office 21 share.

import { at, dot, each, flat, fluff, form, line, oval, part, rod, shade } from '#art/brush.ts';
import { onHip } from '#art/people/moves.ts';
import type { Act, Look } from '#art/people/person.ts';

/**
 * Matched by position: the order of the names and that of the colours must change together.
 */
export const [gold, red, lacquer, straw] = ['#ffc83d', '#e2302c', '#a82420', '#dcb868'];

/** A ball of red silk with two tails. */
export const rosette = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    [
      part('M-4 8L-24 54l14 -4l6 12L6 10ZM4 8L24 52l-14 -2l-6 10Z', red, line('M-20 44l14 6M20 42l-14 6', gold, 4)),
      part(fluff(0, 0, 23, 22, 8), '#ff5a48'),
      flat(fluff(0, 0, 12, 11, 6), red, 1.6) + dot(0, 0, 5, gold),
    ],
    0,
    size,
  );

/**
 * Six crumbs run from x = -15 to 15 in steps of 6, at heights that alternate between -5 and 1.
 * Passing undefined for the colour keeps the default, which lets a caller set the turn alone, as
 * the offering below does.
 */
export const flatbread = (x: number, y: number, colour = '#f0b858', turn = 0) =>
  at(
    x,
    y,
    part(oval(0, 0, 30, 17), colour, [
      line(oval(0, -2, 20, 9), shade(colour), 2),
      each(6, i => dot(i * 6 - 15, (i % 2) * 6 - 5, 1.4, '#fff6dc')),
    ]),
    turn,
  );

/** Gripped at 0, 0. */
export const broom =
  rod('M0 -70V70', '#c9a060', 8) +
  form('M-9 56H9Q30 96 38 136l-14 -6l-8 10l-12 -8l-12 8l-8 -10l-20 4Q-28 94 -9 56Z', straw, [
    line('M-4 66L-20 132M0 66V132M4 66L20 132', shade(straw), 2.4),
    line('M-16 70H16M-22 82H22', '#8a5440', 4),
  ]);

/**
 * Shared by all three characters. It is checked with satisfies and not annotated, so its exact
 * fields stay known where it is spread.
 */
const robed = { top: 'robe', shoes: 'shoes', shoeColour: '#35262a' } satisfies Look;
/**
 * Spread after a character's own fields, so that its red and gold win in the rich looks of the
 * couple.
 */
const festive = { colour: red, trim: gold, warm: true } satisfies Look;

const he = { ...robed, skull: 'round', nose: 'round', eyes: 'droopy', brows: 1.9, beard: 'pencil' } satisfies Look;
/**
 * The poor look replaces the robe that came with robed by an apron, while the rich one keeps the
 * robe. The face comes from he in both, so a change there reaches both.
 */
export const groom = {
  poor: { ...he, hair: 'topknot', hatColour: '#4a86c8', top: 'apron', colour: '#3a80d8', trim: '#fff0d0', poor: true },
  rich: { ...he, ...festive, hat: 'official', hatColour: '#38283c' },
} satisfies Record<string, Look>;

const she = {
  ...robed,
  build: 'willowy',
  skull: 'heart',
  nose: 'small',
  skin: '#fad0b2',
  lashes: true,
  brows: 0.8,
  lips: '#d8405a',
} satisfies Look;
/**
 * Both looks keep the robe and the face from she. The poor one repeats a single green for robe and
 * kerchief; the rich one gets its red robe from festive and names red again for the hat.
 */
export const bride = {
  poor: { ...she, hair: 'long', hat: 'kerchief', hatColour: '#38b8a0', colour: '#38b8a0', trim: '#f4ecd0', poor: true },
  rich: { ...she, ...festive, hair: 'palace', hatColour: red, earring: gold },
} satisfies Record<string, Look>;

/**
 * Unlike the couple's, the rich look here holds only what differs: it has no age, build, face or
 * robe. It makes the whole person only when laid over the poor look, and the explicit poor: false
 * is there to switch that flag off when it is.
 */
export const matchmaker = {
  poor: {
    ...robed,
    age: 'old',
    build: 'plump',
    skull: 'jowly',
    nose: 'button',
    lashes: true,
    lips: '#c8284a',
    marks: ['mole'],
    hair: 'bun',
    hat: 'headscarf',
    hatColour: '#e8b048',
    colour: '#b060c8',
    trim: '#8a6a58',
    poor: true,
  },
  rich: { poor: false, rich: true, hat: 'kerchief', hatColour: '#f0508c', colour: '#2a9c84', trim: '#ff9ab8' },
} satisfies Record<string, Look>;

/**
 * Things in a hand are placed relative to the grip. The broom is drawn with its grip at 0, 0 and
 * goes in as it is, while the flatbread is drawn around its middle and has to be lifted by 16 to
 * lie on the palm. The offering sways between two keys: the hand moves from 80, -44 to 86, -52
 * while he leans in by 3.
 */
export const acts = {
  /** A flatbread is all that he has to offer. */
  offering: {
    do: 'give worried',
    holds: flatbread(4, -16, undefined, -14),
    keys: [{ far: { to: [80, -44] } }, { lean: 3, far: { to: [86, -52] } }],
  },
  waiting: { do: 'beg shy', talks: false, time: 3, keys: [{ tilt: -2 }, { tilt: 2, lean: 2 }] },
  sweeping: {
    mood: 'stern',
    gaze: [-5, 0],
    near: onHip,
    far: { to: [88, -62], grip: 'fist', holds: broom },
  },
} satisfies Record<string, Act>;
