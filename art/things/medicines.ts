/*
 * Draws medicine icons as strings of SVG markup, built once when the module loads. Pieces are
 * joined in paint order, so a later one lies on top, and reordering a list changes what hides
 * what. Coordinates run from the icon's corner with the middle at 48, 48; a thing drawn around 0,
 * 0 is moved into place by `at`. The glass vessels share `flask`, which lays down the liquid, a
 * paler strip at its surface and then `inside`.
 */
import { at, box, dot, each, fill, flat, fluff, form, line, oval, pale, part, sparkle } from '../brush.ts';
import { emoji, gloss } from '../icon.ts';

/**
 * x, y is the middle; each stroke is two thirds of `size` long and a third thick. Size 24 at 49,
 * 61 gives strokes from 41 to 57 and from 53 to 69, 8 thick.
 */
const cross = (x: number, y: number, size: number, colour: string) =>
  line(`M${x - size / 3} ${y}h${size / 1.5}M${x} ${y - size / 3}v${size / 1.5}`, colour, size / 3);
/** Glass, filled from `level` down. */
const flask = (d: string, colour: string, level: number, inside = '') =>
  form(
    d,
    '#e6f4fb',
    fill(box(-48, level, 144, 96), colour) + fill(box(-48, level, 144, 4), pale(colour, 0.45)) + inside,
    { by: [5, -4] },
  );

/** A squat bottle with a cross. */
export const antidote = [
  part(box(36, 18, 24, 14), '#8fe0b4'),
  form(box(17, 28, 62, 63, 16), '#46c584', fill(box(17, 45, 62, 32), '#f7fff9') + cross(49, 61, 24, '#2fa567')),
  part(box(30, 5, 36, 17, 5), '#2e9460', line('M39 9v9M48 9v9M57 9v9', '#1d6545', 1.6)),
  gloss('M60 35q9 0 11 5', 3),
].join('');

/**
 * A piece of a ring around 0, 0 between radius 7.5 and 17.5, about 62 degrees wide, so three of
 * them at 120 degrees leave nearly equal gaps.
 */
const blade = fill('M-4.5 -6L-9 -15A17.5 17.5 0 0 1 9 -15L4.5 -6A7.5 7.5 0 0 0 -4.5 -6Z', '#3a2a40');
/** A sealed metal flask with the sign of rays. */
export const rays = [
  part(box(38, 4, 20, 12, 4), '#aab4d0'),
  form(box(22, 18, 52, 70, 6), '#ffd23a'),
  part(box(20, 12, 56, 14, 5) + box(20, 81, 56, 12, 5), '#6f7aa0'),
  each(3, i => at(49, 55, blade, i * 120)) + dot(49, 55, 4, '#3a2a40'),
].join('');

/**
 * Uses the flask's own coordinates, below its liquid level of -20. The rungs come first so that
 * the strands cover their ends; the strands mirror each other in x and cross at 0, 5.
 */
const helix = [
  line('M-7 -8H7M-5 14H5M-7 24H7', '#ffffff', 2),
  line('M-9 -10Q-8 0 0 5T9 22Q8 30 0 35', '#ff6d9f', 4) + line('M9 -10Q8 0 0 5T-9 22Q-8 30 0 35', '#ffffff', 4),
].join('');
/** A test tube with a double helix. */
export const genes = at(
  48,
  48,
  [flask('M-16 -38H16V28A16 16 0 0 1 -16 28Z', '#4f9af5', -20, helix), part(box(-20, -43, 40, 12, 5), '#8a7ce0')],
  24,
);

export const adrenaline = emoji('syringe', 48, 48, 92, {
  '#AEDDFF': '#ffc9c0',
  '#0074BA': '#b5322e',
  '#5092FF': '#e8413a',
});

/** A round flask with a fire in it. */
export const dragonBreath = [
  flask('M38 14H58V31A31 31 0 1 1 38 31Z', '#d8382f', 46, emoji('fire', 49, 62, 44)),
  part(box(34, 4, 28, 14, 4), '#b9784a') + gloss('M65 41Q73 48 73 58'),
].join('');

/**
 * Lies wholly below the liquid level of 50, since `flask` paints it over the liquid.
 */
const bubbles =
  dot(32, 76, 5, '#dccbff') + dot(58, 82, 3.4, '#dccbff') + dot(64, 70, 3, '#dccbff') + sparkle(48, 68, 11);
/** A pointed flask; nobody says what is in it. */
export const specialPotion = [
  flask('M38 12H58V36L84 80Q87 90 76 91H20Q9 90 12 80L38 36Z', '#9a62ee', 50, bubbles),
  part(box(32, 5, 32, 10, 5), '#d5dcf0') + gloss('M58 46L72 70', 3),
].join('');

/** A tub for tired feet. */
export const footBath = [
  line('M22 36q-7 -8 0 -15q6 -7 0 -13M38 30q-7 -8 0 -14q5 -6 1 -10', '#7fb8e0', 4),
  part(oval(48, 52, 42, 11), '#8d5431') + fill(oval(48, 54, 36, 8), '#7fd0ef'),
  emoji('foot', 62, 32, 54, { '#FFC83D': '#ffd0ac', '#D67D00': '#d9907a' }),
  form(
    'M6 52Q48 72 90 52L81 86Q48 98 15 86Z',
    '#c98a52',
    line('M28 56V94M48 56V94M68 56V94', '#8d5431', 2) + line('M6 70Q48 88 90 70', '#6f7aa0', 6),
  ),
  part(fluff(22, 52, 12, 7, 6), '#ffffff') + part(fluff(78, 53, 9, 6, 5), '#ffffff'),
].join('');

/** A small bottle with a dropper and a rose. */
export const roseOil = [
  part(box(40, 3, 16, 22, 8), '#5a4a78'),
  flask('M36 30H60Q76 38 76 54V82Q76 92 66 92H30Q20 92 20 82V54Q20 38 36 30Z', '#f2628f', 42),
  part(box(33, 19, 30, 13, 3), '#ffc83d'),
  flat(oval(48, 67, 19), '#fff3f6', 1.2) + emoji('rose', 48, 67, 32),
].join('');

/**
 * The corner radius of 19 is half the height, which rounds the ends. The second colour is a
 * square-cornered half that relies on `form` to trim it.
 */
export const capsule = [
  at(
    48,
    48,
    form(box(-44, -19, 88, 38, 19), '#46d9cf', fill(box(0, -19, 44, 38), '#8a5ee8')) + gloss('M-28 -10H28'),
    -42,
  ),
  sparkle(20, 22, 13, '#ffb02e') + sparkle(80, 76, 9, '#ffb02e'),
].join('');

/**
 * The loose strip comes first so that the roll hides where it starts. The cross sits at 80.5,
 * 79.5, the middle of its 15 wide patch; move both together.
 */
export const tape = [
  part('M42 68H92V90H42Z', '#f0bc90'),
  form(oval(43, 48, 40), '#f7cfa6'),
  flat(oval(43, 48, 24), '#fbfdff') + part(oval(43, 48, 15), '#8f9cc0'),
  flat(box(73, 72, 15, 15, 3), '#ffffff', 1.2) + cross(80.5, 79.5, 11, '#e8413a') + gloss('M52 17Q66 21 72 34'),
].join('');
