/*
 * Makes simple placeholder-like shapes for a small board game: discs, slabs, and two three-frame
 * animations.
 */
import { at, box, form, oval, star } from '#art/brush.ts';
import { emoji } from '#art/icon.ts';
import { type Pictures, picture } from '#art/picture.ts';

/**
 * The radius stops 3 short of the edge to leave room for the outline: a side of 96 gives 45.
 */
const disc = (side: number, colour: string) =>
  picture(side, side, form(oval(side / 2, side / 2, side / 2 - 3), colour));
const slab = (width: number, height: number, colour: string, radius = 16) =>
  picture(width, height, form(box(3, 3, width - 6, height - 6, radius), colour));
/**
 * Nine points repeat every 40 degrees, so turns of 0, 14 and 28 are nearly even steps of a loop.
 * The emoji stays upright, as only the star is turned.
 */
const brawl = (turn: number) =>
  picture(
    200,
    200,
    at(100, 100, form(star(0, 0, 9, 94, 58, 4), '#ffb82e'), turn) + emoji('anger-symbol', 100, 100, 80),
  );
const rain = (rotate: number) => picture(120, 120, emoji('cloud-with-rain', 60, 60, 104, {}, { rotate }));

export default {
  grid: slab(110, 110, '#d9a066'),
  animal_1: disc(96, '#fbf0d9'),
  bg: slab(620, 500, '#35558e', 30),
  common_river: slab(620, 64, '#5ab8f0'),
  close: slab(200, 36, '#b8926a'),
  fight_1: brawl(0),
  fight_2: brawl(14),
  fight_3: brawl(28),
  common_button: slab(48, 36, '#ffffff', 12),
  seat: disc(100, '#fbf0d9'),
  common_blue_water: disc(44, '#4aa8f0'),
  common_red_water: disc(44, '#f0604a'),
  animation_cloud_rain_1: rain(-8),
  animation_cloud_rain_2: rain(0),
  animation_cloud_rain_3: rain(8),
} satisfies Pictures;
