import { fluff, form } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';

export default {
  /** Where a piece of a sentence has just been. */
  puff: jointed(
    { cloud: { draw: form(fluff(0, 0, 70, 50), '#ffffff') } },
    { yanwu: [0.4, { cloud: { scaleX: [0.5, 1.1, 1.3], scaleY: [0.5, 1.1, 1.3], opacity: [255, 220, 0] } }] },
  ),
};
