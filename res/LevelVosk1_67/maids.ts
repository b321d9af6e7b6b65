// The 123 who hide, as they are found.
import {
  at,
  type Body,
  box,
  clip,
  dot,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  oval,
  pairs,
  rimmed,
} from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { type Act, bust, headIcon, type Look, posed } from '#art/people/person.ts';
import { shine } from '#art/rooms/index.ts';
import { gold, jaggedRim, vermilion } from '../../assets/LevelPirn1/parts/LevelVosk1_67.ts';

/**
 * Turns plain numbers into maids and poses them at their hiding places. One function derives the
 * whole look from a number, so the same number with the same hair gives the same maid in hiding,
 * at the curtain call and on an icon. Crowds reuse seven busts made once, varied by tilt,
 * mirroring and scale. Clipping hides whatever the furniture should cover, and the shining rim
 * goes on last, around the clipped shape.
 */
const robes = [
  ['#ff8fae', '#fff0f4'],
  ['#62cfae', '#fff6dc'],
  ['#ffc45a', '#e2604a'],
  ['#7fb8f4', '#ffffff'],
  ['#c69af0', '#fff0c0'],
];
/**
 * Robe, eyes and hair colour repeat after 5, 3 and 2, so looks recur after 30 numbers. Number 4
 * gets the fifth robe, round eyes and the darker hair. A negative number would find no robe and
 * fail.
 */
const maid = (i: number, hair: Look['hair'] = 'palace'): Look => {
  const [colour, trim] = robes[i % 5];
  const eyes = (['almond', 'round', 'sharp'] as const)[i % 3];
  // The princess is spread first, so that the fields after her replace her own.
  return { ...people.princess, eyes, hair, colour, trim, hatColour: colour, hairColour: i % 2 ? '#54302a' : '#35212f' };
};

/** Whoever can be tapped shines. */
const lit = (body: Body) => rimmed(body, shine, 5);
/** Behind something whose upper edge is at y. */
const above = (y: number, body: Body) => clip(box(-500, -600, 1000, y + 600), body);

/** For crowds: hair that hides nobody behind it, and faces that keep still. */
const extras = (['happy', 'wink', 'shy', 'content', 'happy', 'calm', 'wink'] as const).map(
  (mood, i) =>
    bust(maid(i, 'neat'), { mood, gaze: [0, 0] }) +
    form(fluff(-50, -112, 19, 19, 5), robes[i % 5][0], dot(-50, -112, 7, gold), { by: [2, -2] }),
);
/**
 * Tilt and mirroring ask luck for different numbers, i and i + 50, so that one doesn't follow from
 * the other. A negative scale mirrors the bust.
 */
const extra = (i: number, x: number, y: number, scale: number) =>
  at(x, y, extras[i % 7], luck(i) * 16 - 8, luck(i + 50) < 0.5 ? scale : -scale);

/**
 * The middle of the lower edge lies at x, y, so a turn swings the card around its foot. That lets
 * three cards at one point make a fan.
 */
export const card = (x: number, y: number, turn: number, colour = vermilion) =>
  at(x, y, flat(box(-13, -38, 26, 38, 4), '#ffffff') + fill('M0 -29l7 10l-7 10l-7 -10Z', colour), turn);
const hand = at(0, 0, card(0, 0, -26) + card(0, 0, 0, '#35212f') + card(0, 0, 26), 0, 1.7);
/**
 * One reach serves both players, because the second is mirrored as a whole by her negative scale.
 */
const playing = (mood: Act['mood']): Act => ({ do: 'kneel', mood, far: { to: [84, -66], grip: 'hold', holds: hand } });

/**
 * Right of the middle she is mirrored; at 0 she would not be.
 */
const caught = (i: number, x: number, y: number, act: string) => at(x, y, bust(maid(i), act), 0, x > 0 ? -0.54 : 0.54);
const leaping = (i: number, x: number, y: number) => lit(at(x, y, posed(maid(i), 'happy wink'), 0, 0.52));

/** From the back: a hundred in all. */
const rows = [19, 17, 16, 14, 12, 10, 7, 5];
/**
 * The rows add up to 100 and are painted from the back, so nearer heads cover farther ones.
 * Another row needs another height in the list below.
 */
const hundred = each(rows, (count, row) => {
  const y = [-424, -411, -395, -376, -354, -327, -294, -254][row];
  // Heads are centred on 11, the middle of the opening in the wall, and shrink as a row fills: 19
  // give a scale of about 0.1, 5 give 0.39.
  return each(count, i => extra(i + row * 3, 11 + ((i + 0.5) / count - 0.5) * 274, y, 1.95 / count));
});

/**
 * For girl_10 the torn rim is moved by 292 and -56, point by point: a pair 10 4 becomes 302 -52.
 * The plus before x matters, as it would otherwise be joined on as text, and the pattern expects
 * whole numbers parted by one space. The curtain call is painted from the outside in, so the
 * middle maid stands in front; -1 % 2 is -1, which also counts as true, so both her neighbours
 * wave.
 */
export const maids = {
  girl_2: lit([
    at(-52, -64, posed(maid(0), playing('wink')), 0, 0.44),
    at(74, -64, posed(maid(2), playing('shy')), 0, -0.44),
  ]),
  girl_4: lit(
    above(
      -36,
      each(10, i => extra(i, i % 2 ? -240 : -312, -294 + i * 26.5, 0.44)),
    ),
  ),
  girl_7: lit(
    above(
      480,
      each(pairs([-52, 414, 38, 414, -98, 456, -8, 460, 82, 456]), ([x, y], i) => extra(i + 2, x, y, 0.46)),
    ),
  ),
  girl_9: lit(clip(box(-130, -450, 282, 210), hundred)),
  girl_14: lit(at(62, 262, posed(maid(1, 'bun'), 'sprawl eat'), 0, 0.4)),
  girl_8: lit(above(208, at(-120, 186, bust(maid(3, 'bun'), { mood: 'asleep', tilt: 10 }), 0, 0.52))),
  girl_10: lit(
    clip(
      `${jaggedRim.replace(/(-?\d+) (-?\d+)/g, (_, x, y) => `${+x + 292} ${y - 56}`)}H380V-200H204V-36Z`,
      caught(0, 296, -66, 'wave'),
    ),
  ),
  girl_11: leaping(0, 292, 30),
  girl_12: lit(above(-308, caught(4, 296, -334, 'wave wink'))),
  girl_13: leaping(4, 286, -240),
  girl_5: lit(above(-160, caught(2, -280, -188, 'wave shy'))),
  girl_6: leaping(2, -276, -100),
  /** She stayed away, and sent her likeness. */
  xin_2: lit(
    form(box(-180, -280, 360, 450, 10), '#fff6dc', [
      line(box(-164, -264, 328, 418, 4), vermilion, 4),
      fill(oval(0, -62, 116), '#ffdcd0'),
      clip(oval(0, -62, 116), at(0, -8, bust(maid(1), 'wave wink'), 0, 0.76)),
      line(oval(0, -62, 116), gold, 5),
      line('M-130 88H130M-130 122H50', '#8a6a70', 6, 0.8, '26 12 10 12'),
      flat(box(92, 104, 38, 38, 5), vermilion) +
        fill(fluff(111, 123, 10, 10, 5), '#fff6dc') +
        dot(111, 123, 4, vermilion),
    ]),
  ),
  curtainCall: each([-2, 2, -1, 1, 0], (place, i) =>
    at(
      place * 128,
      92 - Math.abs(place) * 4,
      posed(maid(i), place % 2 ? 'wave glad' : 'happy'),
      0,
      place > 0 ? -0.6 : 0.6,
    ),
  ),
};

/**
 * The field after the spread wins over one of the same name from headIcon.
 */
export const icon = (i: number, hair?: Look['hair']) => ({
  ...headIcon({ ...maid(i, hair), mood: 'happy' }, '#f0b868', 84),
  shrinks: false,
});
