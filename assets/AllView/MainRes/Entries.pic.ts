/*
 * Draws three small round buttons. Each sign is drawn around 0, 0, and `medal` lays it on a cream
 * face of radius 28 above a shadow, so larger drawings are scaled to 0.72 first.
 */
import { at, box, dot, down, each, fill, flat, form, line, oval, part, poly } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { gift, phone } from '#art/things/signs.ts';
import { night } from '../../skin/parts/paint.ts';

/**
 * Drawn upright; `message` tilts it by 35.
 */
const pencil = [
  part(box(-4.5, -18, 9, 25, 2), '#ffc83d', fill(box(-5, -18, 10, 6), '#ee4b3c')),
  flat(poly([-4.5, 7, 4.5, 7, 0, 16], 1), '#fff3dc', 1.6),
].join('');
/**
 * The two lines of writing are 18 and 11 long, at y -7 and 2.
 */
const message = [
  part('M-12 -17H10Q20 -17 20 -7V1Q20 11 10 11H-4L-14 19V11Q-22 9 -22 1V-7Q-22 -17 -12 -17Z', '#58b0f0'),
  each([18, 11], (length, i) => line(`M-14 ${i * 9 - 7}h${length}`, '#ffffff', 3.6)),
  at(13, 0, pencil, 35, 0.85),
].join('');
/**
 * The plus is centred on 12, 8, the middle of its green badge, so they must move together.
 */
const shortcut = at(0, 0, phone, 0, 0.72) + flat(oval(12, 8, 9), '#4fc45a') + line('M12 3v10M7 8h10', '#ffffff', 3);

/** A small sibling of the round buttons below. */
const medal = (thing: string) =>
  picture(
    76,
    76,
    [
      dot(38, 40, 36, night.shadow, 0.35),
      at(38, 37, [
        form(oval(0, 0, 34), '#ffb838', '', { by: [2, -3], lip: 0.7 }),
        line(oval(0, 0, 28), '#c66a17', 3),
        fill(oval(0, 0, 28), down('#fffaf0', '#f4e2c2')),
        at(0, -3, thing),
      ]),
    ].join(''),
  );

export default {
  feedback: medal(message),
  welfare: medal(at(0, 0, gift, 0, 0.72)),
  desktop: medal(shortcut),
} satisfies Pictures;
