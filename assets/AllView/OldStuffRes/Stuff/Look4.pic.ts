// A sceptre of jade on its rest, or a toothbrush.
import { at, box, each, fill, fluff, form, line, oval, part, rod, sparkle, spot } from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { gold } from '#art/places/paints.ts';
import { buried } from '../parts/dirt.ts';

/**
 * An open path without a closing Z: it ends at 50, 34, and `handle` and `outline` each go on from
 * there. Moving its start or end means adjusting both.
 */
const top =
  'M-196 92C-236 84 -232 24 -186 22C-120 16 -90 -26 -20 -26Q20 -26 48 -34L42 -112C20 -150 56 -186 86 -168C96 -206 150 -206 160 -172C196 -184 220 -146 200 -116L214 -40Q220 10 170 16Q100 20 50 34';
const handle = `${top}Q0 40 -50 52C-110 66 -140 100 -196 92Z`;
/**
 * Takes the way down around the rest before it joins the underside of the handle at -50, 52, the
 * same point and the same last curve as in `handle`.
 */
const outline = `${top}Q30 110 60 148Q130 150 130 200H-130Q-130 150 -60 148Q-34 110 -50 52C-110 66 -140 100 -196 92Z`;
/**
 * Serves as relief in the dirt and as the golden inlay on the real sceptre, so the one hints at
 * the other.
 */
const spine = 'M-186 56C-120 54 -90 10 -10 8T90 -14';
/**
 * One half of the scroll on the head; the other is the same line placed with a negative scale.
 */
const curl = 'M0 -50C-70 -80 -86 30 -32 34C-6 34 -8 0 -30 4';
/**
 * The golden setting is always 9 larger than the stone: a stone of 18 sits in one of 27.
 */
const setStone = (x: number, y: number, r: number) =>
  part(fluff(x, y, r + 9, r + 9, 9), gold) + part(oval(x, y, r), '#e8413a');

/**
 * The toothbrush's bristles alternate white and blue, beginning and ending with white. Their upper
 * ends lie at y -118, and the toothpaste, whose lower edge waves around that height, is painted
 * last to cover them.
 */
export default buried(4, {
  outline,
  relief: `${spine}M-50 52Q0 40 50 34M-60 148H60`,
  coat: '#3cc08c',
  real: [
    fill(outline, '#a83a34') + line('M-130 182H130M-60 148H60', gold, 7) + line(oval(0, 98, 16, 26), gold, 5),
    form(handle, '#3cb878', spot(-60, 20, 130, 60, '#b8f8cc', 0.8) + rod(spine, gold, 5)),
    form(fluff(124, -98, 74, 84, 5), '#7fe0ac', spot(130, -110, 90, 90, '#eaffea', 0.8)),
    at(
      124,
      -94,
      each([1, -1], side => at(0, 0, line(curl, '#2a9a64', 7), 0, side * 0.9)),
    ) + setStone(124, -100, 18),
    setStone(-190, 56, 13) + setStone(-30, 10, 13) + sparkle(170, -150, 30) + sparkle(-110, 34, 20),
  ],
  fake: [
    fill(outline, '#ffd45e') + each([-80, -28, 28, 80], x => fill(oval(x, 178, 9), '#ffffff')),
    form(
      box(30, -130, 190, 110),
      '#c4d2e8',
      each(7, i => rod(`M${54 + i * 24} -30L${50 + i * 23} -118`, i % 2 ? '#62c4f5' : '#ffffff', 16)),
    ),
    form('M-240 0L48 -34L220 -44V20L50 34Q0 40 -50 52C-110 66 -140 100 -240 110Z', '#ff86a8'),
    fill('M-110 10Q-80 -30 30 -32V0Z', '#ff86a8') +
      rod('M-150 52Q-100 22 -40 14', '#ffffff', 20) +
      part(oval(-198, 58, 10), '#a8446c'),
    form(
      'M20 -118Q70 -100 120 -122Q170 -104 220 -122V-210H20Z',
      '#5fdcb4',
      gloss('M44 -140Q84 -128 120 -156Q160 -130 200 -148', 10, 1),
    ),
  ],
});
