import type { Figure } from '#art/figure.ts';
import { cloud } from '#art/jointed/things.ts';
import { wad } from '../parts/belongings.ts';
import { dragHand } from '../parts/dragHand.ts';
import { places } from '../parts/places.ts';

const puff = cloud(170);
const { play } = puff.data.animations;

export default {
  payHand: dragHand(wad, places.money),
  /** Something comes out of it renewed, or healed by one of the four remedies. */
  puff: {
    ...puff,
    data: { ...puff.data, animations: { play, 'dj-1': play, 'dj-2': play, 'dj-3': play, 'dj-4': play } },
  },
} satisfies Record<string, Figure>;
