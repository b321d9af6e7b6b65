/*
 * Draws the crates of the weapon shop: four with a weapon's pieces in the straw and one empty.
 * packed arranges the pieces, and crate paints the back, then the content, then the front straw
 * and boards, so whatever is put in looks sunk into the crate.
 */
import {
  at,
  box,
  contact,
  dark,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  pale,
  part,
  poly,
  star,
} from '#art/brush.ts';
import { picture } from '#art/picture.ts';
import { type Weapon, weapons } from '../../../parts/weapons.ts';

const straw = '#f7d070';

/**
 * Takes only three of a weapon's five drawings. Each has its own turn and scale, so they look like
 * loose parts, and the lower ends may reach behind the crate's front, which is painted later.
 */
const packed = ({ frame, stock, magazine }: Weapon) =>
  at(-34, -40, stock, 72, 0.46) + at(-6, -124, frame, -34, 0.46) + at(84, -172, magazine, 10, 0.56);

/** An open crate with something in its straw. */
const crate = (colour: string, content = '') =>
  picture(
    320,
    250,
    at(160, 226, [
      contact(0, 0, 126),
      form(
        poly([-118, -112, -132, -196, 132, -196, 118, -112], 6),
        colour,
        fill(poly([-104, -112, -115, -182, 115, -182, 104, -112]), dark(colour, 0.45)),
      ),
      flat(poly([-118, -116, 118, -116, 136, -88, -136, -88]), dark(colour, 0.6)),
      form(fluff(0, -102, 116, 22, 16), straw),
      content,
      each([-84, 0, 84], x => part(fluff(x, -90, 44, 13, 9), straw)),
      each(16, i =>
        line(
          `M${i * 15 - 114} -90l${luck(i) * 24 - 12} -${10 + luck(i + 9) * 14}`,
          i % 2 ? '#d89a3c' : pale(straw, 0.5),
          2.6,
        ),
      ),
      form(box(-136, -88, 272, 88, 7), colour, line('M-136 -58H136M-136 -29H136', edge(colour), 2, 0.5)),
      each(
        [-1, 1],
        side =>
          part(box(side * 118 - 14, -91, 28, 94, 4), '#c4cce0') +
          each([-76, -12], y => flat(star(side * 118, y, 3, 5, 5), '#6a6c90', 1)),
      ),
    ]),
  );

/**
 * The keys serve as frame names: a crate is asked for by its position number and a sold one as
 * empty. The empty crate relies on the default content, an empty drawing.
 */
export default {
  1: crate('#4a9ae0', packed(weapons.carbine)),
  2: crate('#3fa070', packed(weapons.drum)),
  3: crate('#8a68d8', packed(weapons.coil)),
  4: crate('#e0584a', packed(weapons.dragon)),
  empty: crate('#94849c'),
};
