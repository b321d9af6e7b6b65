// The square on the same night, where her friends wait under the lamps.
import { box, clip, down, each, fill, line, oval, spot } from '#art/brush.ts';
import { house } from '#art/places/buildings.ts';
import { byNight } from '#art/places/light.ts';
import { garland, lampPost, lantern, snowman } from '#art/places/props.ts';
import { skies } from '#art/places/sky.ts';
import { drift, peak, tracks } from '#art/places/terrain.ts';
import { pine, shrub } from '#art/places/trees.ts';

/**
 * Back to front: peaks, snow, trees, then houses. The colours here are those of day; the square
 * joins the list into one string and tints it for the night in a single step.
 */
const far = [
  peak(-300, -150, 300, 330) + peak(280, -150, 340, 280),
  fill(box(-510, -170, 1020, 1100), '#f4f8ff'),
  pine(-150, -130, 1.7) + pine(190, -130, 1.5),
  house(-20, -110, 1.5, '#c4584c', 3),
  house(-440, -60, 1.7, '#5c9cc4', 2) + house(400, -60, 1.7, '#e0964c', 2),
  house(-260, -80, 1.4, '#e8b45c') + house(220, -84, 1.3, '#7cb48c'),
];

/** Cut out of its own pool of light, whose steps show at this size. */
const lamp = (x: number) =>
  spot(x, -296, 130, 130, '#ff9a5c', 0.55) +
  spot(x, 76, 220, 70, '#ffd8b8', 0.9) +
  clip(
    [box(x - 110, -420, 220, 300), box(x - 13, -130, 26, 160), box(x - 25.5, 16, 51, 60, 12)],
    byNight(lampPost(x, 70, 3.2), '#d8d4ff'),
  );

/**
 * The three garlands meet at -150 and 156, the same x as the two lamps, so they seem to hang from
 * post to post; move a lamp and those ends must follow. The violet haze over the ground starts
 * clear at -50 and reaches 0.8 at 30% of its height, about 244, so it has no hard upper edge
 * across the houses. Lamps, garlands and lanterns come after it and are not dulled by it.
 */
export const square = [
  fill(box(-510, -920, 1020, 780), skies.night),
  byNight(far.join(''), '#989ce8'),
  fill(box(-510, -50, 1020, 980), down([0, '#c8c4f8', 0], [0.3, '#c8c4f8', 0.8], [1, '#8c90dc', 0.8])),
  spot(0, 360, 620, 330, '#f4c4dc', 0.9) + spot(0, 400, 440, 220, '#fff0dc'),
  each([260, 380], r => line(oval(0, 440, r, r * 0.3), '#b4a4e0', 9, 0.35, '34 22')),
  each([-150, 156], lamp),
  byNight(
    garland([-520, -470], [-150, -370], 40, 9) +
      garland([-150, -370], [156, -370], 44, 8) +
      garland([156, -370], [520, -470], 40, 9),
    '#ffffff',
  ),
  byNight(lantern(-330, -372, 1.7) + lantern(336, -372, 1.7), '#ffffff'),
  tracks([60, 700], [20, 530]),
  snowman(276, 530, 2.2) + shrub(-300, 520, 2),
  drift(-380, 790, 620, 220) + drift(400, 800, 600, 200),
];
