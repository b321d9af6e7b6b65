/*
 * Draws what this plot needs besides its backdrop: the packed trunk, a sign on a plank, and three
 * neighbours in fixed poses.
 */
import { at, box, contact, each, flat, form, line, oval, part, rod } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { type Look, posed } from '#art/people/person.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { gold } from '#art/places/paints.ts';
import { plank } from '#art/rooms/wear.ts';

/** Packed in a hurry. */
const trunk = [
  contact(0, 0, 66, '#4a50c0', 0.4) + rod('M-20 -92v-14h40v14', gold, 6),
  form(box(-64, -92, 128, 90, 14), '#8a4a9c', [
    line('M-38 -92V0M38 -92V0', '#f6e9ee', 11) + line('M-64 -62H64', '#4a2458', 3),
    part(box(-10, -72, 20, 22, 4), gold),
  ]),
  part('M46 -62q30 -4 30 24l-4 26l-10 8l-9 -10l3 -24q-2 -10 -12 -12Z', '#d8342c'),
].join('');

/**
 * Stands the figure at 120, 316, the middle of the picture and 14 above its lower edge. A negative
 * size mirrors it.
 */
const neighbour = (look: Look, act: string, size: number) => picture(240, 330, at(120, 316, posed(look, act), 0, size));

/**
 * The enemy's -0.62 makes him face the other way from the other two.
 */
export default {
  trunk: picture(180, 140, at(90, 116, trunk)),
  falseSign: picture(
    270,
    100,
    at(135, 50, plank(250, 76, '#d8c0a0') + each([-108, 102], x => flat(oval(x, -18, 5), '#8b9ab8'))),
  ),
  villageHead: neighbour(people.villageHead, 'clap', 0.76),
  shopkeeper: neighbour(people.shopkeeper, 'happy', 0.68),
  enemy: neighbour(people.enemy, 'thumb', -0.62),
} satisfies Pictures;
