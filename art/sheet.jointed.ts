/*
 * Calls the makers of effects, tools and guide signs and exports the results by name.
 */
import { cloud, explosion, fire, guide, tool } from './jointed/things.ts';

export default {
  fire: fire(),
  cloud: cloud(),
  explosion: explosion(),
  hammer: tool(),
  pick: tool('pick'),
  guideHand: guide.hand(),
  guideRing: guide.ring(),
  guideArrow: guide.arrow(),
};
