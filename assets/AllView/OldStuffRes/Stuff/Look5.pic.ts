// A gold coin, or one of chocolate.
import { at, box, dot, each, fill, flat, form, line, oval, part, poly, sparkle, spot, star } from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { gold } from '#art/places/paints.ts';
import { buried } from '../parts/dirt.ts';

/**
 * The centre is at y 12 so that the coin's lower edge falls on 200, where the outlines of the
 * other pieces end too.
 */
const outline = oval(0, 12, 188);
const field = oval(0, 12, 146);
/**
 * Drawn around 0, 0, so that it can be moved out to 88 and then turned to the four sides.
 */
const cloud = 'M-36 8C-52 -18 -20 -30 -14 -12C-14 -42 14 -42 14 -12C20 -30 52 -18 36 8Q0 22 -36 8Z';

/**
 * The 32 dots are 11.25 degrees apart, which closes the circle, and their radius of 167 is midway
 * between field and edge. The green stones are turned by 45 degrees to fall between the clouds. In
 * the fake, the silver strip repeats the first eight points of the golden foil, its torn edge;
 * change them in both places or the strip comes away.
 */
export default buried(5, {
  outline,
  relief: field + box(-44, -32, 88, 88, 8),
  coat: '#ffc23a',
  real: [
    fill(outline, gold) + form(field, '#f5a81e', spot(40, -30, 150, 150, '#fff0a0', 0.9), { by: [-8, 8] }),
    at(0, 12, [
      each(32, i => at(0, 0, dot(0, -167, 5, '#c9781a'), i * 11.25)),
      each(4, i => at(0, 0, at(0, -88, part(cloud, '#ffe07a'), 0, 1.2), i * 90)),
      each(4, i => at(0, 0, part(oval(0, -112, 11), '#46c584'), i * 90 + 45)),
      form(box(-48, -48, 96, 96, 10), '#ffe07a') + form(box(-32, -32, 64, 64, 6), '#e8413a', gloss('M4 -20H20V-4', 6)),
    ]),
    gloss('M70 -146Q130 -118 156 -62', 10) + sparkle(116, -92, 44) + sparkle(-118, 100, 24),
  ],
  fake: [
    fill(outline, '#7a4430') + form(field, '#6a3828', '', { by: [-8, 8] }),
    each(9, i => form(box((i % 3) * 76 - 108, Math.floor(i / 3) * 76 - 104, 66, 66, 8), '#96583c')),
    form(
      poly([-200, -70, -120, -30, -84, -44, -40, 30, 10, 24, 50, 90, 110, 80, 190, 140, 0, 260, -220, 160]),
      '#e8bc48',
      [
        line(field, '#b88a2c', 5) + flat(star(-56, 104, 5, 46, 22, 4), '#f6d878'),
        line('M-170 20l40 20l-10 40M10 120l30 30l-14 36M-100 170l30 -10', '#fff3b0', 4),
      ],
    ),
    part(
      poly([
        -200, -70, -120, -30, -84, -44, -40, 30, 10, 24, 50, 90, 110, 80, 190, 140, 90, 122, 30, 128, -14, 62, -70, 60,
        -110, 4, -150, 4,
      ]),
      '#e6ecf8',
    ),
  ],
});
