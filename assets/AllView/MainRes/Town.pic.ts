// What the street and the rich district share.
import { at, box, cap, dot, fill, form, line, oval, part, rod, sparkle } from '#art/brush.ts';
import { cropped } from '#art/figure.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { bark, gold, red, steel, white } from '#art/places/paints.ts';
import { lampPost } from '#art/places/props.ts';
import { cloud, firework, moon, skies, sun } from '#art/places/sky.ts';
import { withLights } from '#art/places/standing.ts';

/**
 * Drawn around 0, 0 and moved to 30, 30. The shadow sits 3 lower with a radius of 28, so it
 * reaches down to 30 + 3 + 28 = 61, which is why the picture is 62 high but 60 wide.
 */
const padlock = at(30, 30, [
  dot(0, 3, 28, '#1b2450', 0.35) + dot(0, 0, 26, '#44548c') + line(oval(0, 0, 26), '#eef4ff', 3.4),
  rod('M-7 -3v-6a7 7 0 0 1 14 0v6', steel, 3) + part(box(-13, -5, 26, 21, 5), gold),
  dot(0, 3, 3.2, bark) + line('M0 4v6', bark, 3),
]);
/**
 * The white line is 10 wide, half of it outside the box: it spans 1 to 111 across and 1 to 89
 * down, just inside the picture of 112 by 90.
 */
const poster = box(6, 6, 100, 78, 10);
const forSale =
  line(poster, white, 10) +
  form(poster, '#fffaf0', fill(box(0, 0, 112, 45), red), { by: [0, -4], lean: '#7a1c1c' }) +
  cap(1, 8, 32, 9);

/**
 * The firework is white so that each node can tint it. The lamp goes through `withLights` because
 * `Standing` looks for "lampLights".
 */
export default {
  // both are stretched over the whole sky
  day: picture(8, 200, fill(box(0, 0, 8, 200), skies.day)),
  night: picture(8, 200, fill(box(0, 0, 8, 200), skies.night)),
  sun: cropped(sun(0, 0)).picture,
  moon: cropped(moon(0, 0)).picture,
  cloud: cropped(cloud(0, 0)).picture,
  star: cropped(sparkle(0, 0, 8)).picture,
  firework: cropped(firework(0, 0, 52, white)).picture,
  padlock: picture(60, 62, padlock),
  frozenSign: picture(
    98,
    58,
    form(box(4, 9, 90, 42, 10), '#6c7cac', '', { by: [0, -5] }) + cap(0, 9, 40, 11),
    [44, 0, 18, 0],
  ),
  forSale: picture(112, 90, forSale),
  ...withLights({ lamp: lampPost(0, 0) }),
} satisfies Pictures;
