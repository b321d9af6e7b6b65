/*
 * Calls the builder of each jointed thing once at load and exports the results under the names of
 * their skeletons.
 */
import { car, casement, cloud, door, explosion, fire, guide, smoke, steam, tool } from '#art/jointed/things.ts';

export default {
  door: door(),
  window: casement(),
  fire: fire(),
  smoke: smoke(),
  steam: steam(),
  cloud: cloud(),
  explosion: explosion(),
  hammer: tool(),
  pick: tool('pick'),
  car: car(),
  guideHand: guide.hand(),
  guideRing: guide.ring(),
  guideArrow: guide.arrow(),
};
