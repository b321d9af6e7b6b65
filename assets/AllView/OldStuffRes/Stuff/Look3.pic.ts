// A jewel on its stand, or a light bulb.
import { box, each, fill, form, line, oval, part, rod, sparkle, spot } from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { gold } from '#art/places/paints.ts';
import { buried } from '../parts/dirt.ts';

/**
 * The arc is half an ellipse, 160 wide and 156 high on each side of its centre at y -54, so the
 * top is at -210. Below it the shape narrows to a neck of 144, which serves as the jewel's stand
 * and as the bulb's cap.
 */
const outline =
  'M-72 104C-84 70 -160 40 -160 -54A160 156 0 0 1 160 -54C160 40 84 70 72 104V170Q72 200 40 200H-40Q-72 200 -72 170Z';
/**
 * Shared by jewel and bulb, so the highlight sits in the same place on both.
 */
const shine = gloss('M50 -176Q112 -156 130 -96', 14);

/**
 * The golden claws are painted after the red stand and cover its upper edge. In the bulb, the
 * glass stem ends at y 110 and the cap begins at 102, so the cap must come later to hide the
 * joint. Its three threads lie 24 apart and rise by 12 from left to right, which makes them look
 * wound.
 */
export default buried(3, {
  outline,
  relief: 'M-76 100Q0 120 76 100M-72 134Q0 154 72 134M-72 166Q0 186 72 166M-110 -60A110 110 0 0 1 0 -166',
  coat: '#9c7cf0',
  real: [
    fill(outline, '#5a6ee0') + spot(10, -60, 180, 180, '#8fe4ff') + spot(-70, 10, 100, 70, '#e890f0', 0.8),
    line('M-120 -70C-80 -170 90 -150 80 -50C70 10 -40 10 -40 -50C-36 -90 24 -90 24 -56', '#ffffff', 12, 0.35),
    shine + sparkle(0, -56, 60, '#ffffff') + sparkle(-84, -110, 20) + sparkle(92, -14, 16),
    form(
      box(-80, 110, 160, 96),
      '#a83a34',
      line('M-80 176H80', gold, 10) + each([-40, 0, 40], x => line(oval(x, 148, 11), gold, 4)),
    ),
    form('M-164 -20Q-120 50 -84 20Q-60 70 -30 52L0 22L30 52Q60 70 84 20Q120 50 164 -20L130 110Q0 140 -130 110Z', gold),
    part(oval(0, 82, 20, 23), '#e8413a') + each([-60, 60], x => part(oval(x, 82, 11), '#46c584')),
  ],
  fake: [
    fill(outline, '#dfe6e4') + spot(0, -50, 150, 150, '#fff8d0') + spot(-40, -170, 90, 50, '#8c80a8', 0.5),
    part('M-26 110L-14 24H14L26 110Z', '#c4d2dc'),
    rod('M-10 26L-56 -70M10 26L56 -70', '#8b9ab8', 4),
    line('M-56 -70q8 -34 18 0q8 -34 18 0q6 -20 10 14M56 -70q-8 -34 -18 0q-8 -34 -18 -6', '#b8683a', 5) + shine,
    form(
      box(-80, 102, 160, 104),
      '#aab6cc',
      each(3, i => rod(`M-80 ${122 + i * 24}L80 ${110 + i * 24}`, '#d5dcf0', 10)),
    ),
    part(box(-60, 182, 120, 24), '#4a4058'),
  ],
});
