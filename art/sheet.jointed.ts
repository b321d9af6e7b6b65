import { casement, door } from './jointed/hinged.ts';
import { cloud, explosion, fire, guide, smoke, steam, tool } from './jointed/things.ts';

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
  guideHand: guide.hand(),
  guideRing: guide.ring(),
  guideArrow: guide.arrow(),
};
