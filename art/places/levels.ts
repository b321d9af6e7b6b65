// Behind levels that have no place of their own. They are calm in the middle, where the puzzle stands.
import { backdrop } from './backdrop.ts';
import { house } from './buildings.ts';
import { byNight } from './light.ts';
import { fence } from './props.ts';
import { birds, cloud, moon, sky, stars } from './sky.ts';
import { drift, field, peak } from './terrain.ts';
import { forest, pines, shrub } from './trees.ts';

/**
 * The skies, the peaks and the forest's edge take their height from this one number, so they move
 * together; the fields and what stands on them have heights of their own.
 */
const horizon = 1060;
/**
 * Later strings paint over earlier ones, so the list runs from the far peaks to the near pines.
 */
const valley = [
  peak(380, horizon, 240, 170, '#c8c8f4') + peak(70, horizon, 300, 270, '#b4b4ec') + peak(720, horizon, 300, 300),
  forest(horizon - 6, 46) + field([1050, 1036, 1054, 1040, 1046], '#eef2ff', '#c4d2f6'),
  house(620, 1110, 0.6) + pines([540, 1090, 0.45], [730, 1124, 0.7], [120, 1100, 0.55], [50, 1130, 0.8]),
  field([1170, 1150, 1200, 1176, 1160]),
  fence(90, 1290, 6, 3, 1.4) + shrub(610, 1280, 1.3) + drift(400, 1420, 200, 36),
  pines([-10, 1340, 1.7], [770, 1380, 1.9], [-90, 1520, 1.8], [690, 1570, 1.6]),
].join('');

export const morning = backdrop([
  sky('dawn', horizon),
  cloud(90, 180, 1.4) + cloud(660, 60, 1.7) + cloud(700, 520, 0.9) + cloud(260, -110, 1.2) + birds(140, 640),
  valley,
]);

/**
 * The sky, stars and moon stay outside byNight, which would multiply their colours by the
 * moonlight too.
 */
export const evening = backdrop([sky('dusk', horizon), stars(70, 560), moon(640, 230), byNight(valley)]);
