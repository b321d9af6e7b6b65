import { line, oval } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';

const ring = (colour: string, dash = '') =>
  picture(120, 120, line(oval(60, 60, 51), '#ffffff', 14, 1, dash) + line(oval(60, 60, 51), colour, 8, 1, dash));

/** Around an answer that is still to find, and around one that was found. */
export default { circleTip: ring('#3fbf5a', '22 18.06'), circleRight: ring('#f0463a') } satisfies Pictures;
