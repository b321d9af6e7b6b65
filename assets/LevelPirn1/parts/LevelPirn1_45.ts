// What the figures and the pictures of office 14 share.
import { at, box, dot, each, fill, flat, fluff, form, line, oval, patch, shade, star } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import type { Act, Look } from '#art/people/person.ts';

/**
 * Destructured by position, so a colour added or moved in the array shifts each name after it.
 */
export const [gold, pink, rose, cream, lilac] = ['#ffc83d', '#ffb4c8', '#f0608c', '#fff6e6', '#a884e8'];

/**
 * `r` scales the whole flower: the gold heart is 0.34 of it, so the blanket's blossoms of 6.5 get
 * a heart of about 2.2.
 */
export const blossom = (x: number, y: number, r: number, colour: string) =>
  flat(fluff(x, y, r, r, 5), colour, 1.4) + dot(x, y, r * 0.34, gold);

/**
 * `scarf: undefined` has to follow the spread, or the scarf of `people.girl` would win.
 */
const dreamer: Look = { ...people.girl, scarf: undefined, hairColour: '#5a3028', lips: '#d8707c', legs: '#5c74b0' };
/**
 * Both looks spread `dreamer` first, so the face and the legs stay the same person's and later
 * keys win: `dreaming` swaps the lips.
 */
export const she = {
  awake: { ...dreamer, hair: 'bob', top: 'sweater', colour: '#f09a28', trim: '#fbe6c8', poor: true },
  dreaming: {
    ...dreamer,
    hair: 'wavy',
    top: 'jacket',
    colour: '#2fb4b8',
    trim: gold,
    rich: true,
    lips: '#e04860',
    earring: gold,
  },
} satisfies Record<string, Look>;

/** Her chin on her hand, her eyes on her thoughts. */
export const musing: Act = { do: 'sprawl think calm up', far: { to: [84, -40] } };

/** Beside her head: a pink house under a palm. */
export const daydream =
  flat(oval(74, -44, 5), '#ffffff') +
  flat(oval(86, -62, 8), '#ffffff') +
  at(96, -124, [
    form(
      fluff(0, 0, 58, 42, 10),
      '#ffffff',
      fill(box(-70, -60, 140, 80), '#c4ecff') + fill(box(-70, 20, 140, 40), '#48c0e8') + dot(-38, -20, 9, '#ffd83d'),
      { by: [2, -3], lip: 0, lean: '#8fa8e0' },
    ),
    flat(box(-28, -8, 46, 30), pink, 1.4) +
      flat('M-34 -8L-5 -30L24 -8Z', gold, 1.4) +
      flat('M-11 22V8q6 -10 12 0V22Z', rose, 1),
    line('M-20 2v7M10 2v7', '#ffffff', 5) +
      line('M38 22q3 -18 -2 -34', '#b9784a', 4) +
      flat(star(36, -14, 5, 16, 5), '#3fb068', 1.2),
  ]);

/** From her waist over her feet, and down the front of what she sits on. */
export const blanket = (isNew: boolean) => {
  const colour = isNew ? lilac : '#b8605c';
  const cloth =
    'M-62 -8Q-60 -42 -28 -46Q30 -58 70 -50Q92 -50 106 -62Q146 -78 196 -58Q204 -24 198 22Q150 34 120 24T60 26T0 24Q-36 32 -66 16Z';
  // New: 13 blossoms 17 apart, from x -20 to 184, even ones at y -32 and odd ones at -2. The gold
  // line runs through the same points as the lower edge of `cloth`, from the other end, so the two
  // must be changed together.
  const pattern = isNew
    ? each(13, i => blossom(-20 + i * 17, i % 2 ? -2 : -32, 6.5, pink)) +
      line('M-66 16Q-36 32 0 24T60 26T120 24T200 22', gold, 14)
    : each(6, i => line(`M${-20 + i * 38} -80q-8 50 0 110`, '#e8c8a0', 7, 0.5)) +
      line('M-48 -28Q60 -40 204 -34M-48 2H204', '#e8c8a0', 7, 0.5) +
      patch(70, -8, 32, 26, '#7a8ec4', -8);
  // Shaded twice from `colour`, so the folds suit either blanket. They come after the pattern and
  // lie over it.
  const folds = line('M104 -56q-10 30 -4 60M40 -46q-8 20 -2 40', shade(shade(colour)), 2.4, 0.5);
  return form(cloth, colour, pattern + folds, { by: [4, -8] });
};
