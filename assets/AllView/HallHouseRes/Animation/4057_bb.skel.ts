import { at, contact } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { people } from '#art/people/cast.ts';
import { posed } from '#art/people/person.ts';
import { cradle } from '#art/rooms/index.ts';

const { back, front } = cradle();

/** The baby, rocked in its cradle and fast asleep. */
export default jointed(
  {
    shadow: { draw: contact(0, -4, 110) },
    back: { draw: back, pivot: [0, -60] },
    '4057_bb': {
      draw: at(0, -104, posed(people.baby, { do: 'sleep', blanket: '#f8c868' })),
      on: 'back',
      pivot: 'bottom',
    },
    front: { draw: front, on: 'back' },
  },
  { idle: [3.2, { back: { angle: [-3, 3, -3] }, '4057_bb': { scaleY: [1, 1.03, 1] } }] },
);
