/*
 * Draws a room, a column of mercury and ten things, each thing from the emoji of the same name.
 */
import { box, each, fill, form } from '#art/brush.ts';
import { emoji } from '#art/icon.ts';
import { type Pictures, picture } from '#art/picture.ts';

/**
 * A name added here gets its picture without further code, but it has to be an emoji's name.
 */
const things = ['coat', 'socks', 'basket', 'window', 'ice', 'fire', 'hammer', 'books', 'teddy-bear', 'red-apple'];
/**
 * The stripes are 50 wide and start every 100, the last at 1300. They end at 540, where the floor
 * begins.
 */
const wall = fill(box(0, 0, 1400, 720), '#f6d9a8') + each(14, i => fill(box(i * 100, 0, 50, 540), '#f0c98e'));

export default {
  ...Object.fromEntries(things.map(name => [name, picture(150, 150, emoji(name, 75, 75, 140))])),
  room: { ...picture(1400, 720, wall + form(box(-20, 540, 1440, 220), '#b9784a')), detail: 1 / 2 },
  mercury: picture(30, 280, form(box(2, 2, 26, 276, 13), '#ee4b3c')),
} satisfies Pictures;
