/*
 * Builds a cradle figure whose two animations choose between two drawings of the baby. The baby
 * and the front part hang on the back, so rocking the back carries both.
 */
import { at, contact } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { people } from '#art/people/cast.ts';
import { posed } from '#art/people/person.ts';
import { cradle } from '#art/rooms/index.ts';

const { back, front } = cradle();
/**
 * The order in the part's draw list gives the index: show 0 picks this one, show 1 the next.
 */
const asleep = at(0, -104, posed(people.baby, { do: 'sleep', blanket: '#f8c868' }));
const awake = at(0, -62, posed(people.baby, 'happy'));

/** The baby in its cradle: rocked and fast asleep, or up and crowing. */
export default jointed(
  {
    shadow: { draw: contact(0, -4, 110) },
    back: { draw: back, pivot: [0, -60] },
    '4057_bb': { draw: [asleep, awake], on: 'back', pivot: 'bottom' },
    front: { draw: front, on: 'back' },
  },
  {
    idle: [3.2, { back: { angle: [-3, 3, -3] }, '4057_bb': { show: 0, scaleY: [1, 1.03, 1] } }],
    awake: [1.6, { back: { angle: [-2, 2, -2] }, '4057_bb': { show: 1, y: [0, 10, 0, 10, 0] } }],
  },
);
