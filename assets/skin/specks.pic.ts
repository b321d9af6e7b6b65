import { circle, path, round, town } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';

/** What flies about. */
const specks: Pictures = {
  flake: picture(16, 16, circle(8, 8, 7, round([0, '#ffffff'], [0.6, town.snow, 0.95], [1, town.snow, 0]))),
  puff: picture(64, 64, circle(32, 32, 31, round([0, '#ffffff', 0.9], [0.55, '#ffffff', 0.6], [1, '#ffffff', 0]))),
  spark: picture(32, 32, path('M16 1 Q18 14 31 16 Q18 18 16 31 Q14 18 1 16 Q14 14 16 1Z', '#fff3b0')),
};
export default specks;
