// What the shop and the appraisers' room share.
import { at, blend, box, dark, each, fill, flat, form, line, oval, part, rod, spot } from '#art/brush.ts';
import { type Picture, picture } from '#art/picture.ts';
import { gold } from '#art/places/paints.ts';
import { lantern } from '#art/places/props.ts';

export const [side, high] = [501, 917];
export const [rosewood, lacquer, gloom] = ['#6a2c30', '#c0362f', '#241238'];

/** From `top` to `bottom` of the largest window, whose middle is 0, 0. */
export const strip = (top: number, bottom: number, body: string[]): Picture =>
  picture(2 * side, bottom - top, at(side, -top, body));

/** A band of golden frets across the room. */
export const frets = (y: number, ground = lacquer) =>
  form(
    box(-side - 10, y, 2 * side + 20, 46),
    ground,
    each(24, i => line(`M${i * 44 - 528} ${y + 35}h34v-24h-24v14h13`, gold, 3.4)),
    { by: [0, -6] },
  );

export const litLantern = (x: number, y: number, size = 2.6) =>
  line(`M${x} ${-high}V${y}`, dark(gold), 3) +
  blend('screen', spot(x, y + size * 13, size * 54, size * 54, '#ff7a1a', 0.6)) +
  lantern(x, y, size);

export const tassel = (x: number, y: number) =>
  line(`M${x} ${y}v24`, gold, 3) + part(`M${x - 5} ${y + 26}h10l6 42h-22Z`, gold) + flat(oval(x, y + 22, 8), '#46c584');

/** A carved stand with a cushion, on which something stands at 0, 0. */
export const stand = (half: number, cushion: string) =>
  each([-1, 1], way =>
    at(0, 0, part(`M${half - 44} 24h36q14 20 -2 34q-16 8 -26 -2q10 -12 -8 -22Z`, rosewood), 0, way),
  ) +
  form(
    `M${-half} 0v22Q0 ${22 + half * 0.44} ${half} 22V0Z`,
    rosewood,
    line(`M${-half} 12Q0 ${12 + half * 0.44} ${half} 12`, gold, 3, 1, '10 7'),
  ) +
  form(oval(0, 0, half, half * 0.23), cushion, spot(0, 0, half * 0.7, half * 0.16, gloom, 0.35), { by: [0, -4] }) +
  rod(oval(0, 0, half, half * 0.23), gold, 3);

/** A piece of porcelain, about 100 high, in one of three shapes. */
export const porcelain = (shape: number, glaze: string, paint = gold) =>
  form(
    [
      'M-12 -100H12Q8 -84 22 -80C50 -70 30 -24 20 0H-20C-30 -24 -50 -70 -22 -80Q-8 -84 -12 -100Z',
      'M-8 -104H8V-92C30 -84 26 -64 14 -58C50 -44 40 -6 18 0H-18C-40 -6 -50 -44 -14 -58C-26 -64 -30 -84 -8 -92Z',
      'M-6 -86H6L24 -72V-62C54 -52 46 -12 26 0H-26C-46 -12 -54 -52 -24 -62V-72Z',
    ][shape],
    glaze,
    line('M-50 -60H50M-50 -10H50', paint, 4) + each([-20, 0, 20], x => fill(oval(x, -35, 6, 11), paint)),
  );
