/*
 * Builds the two moving figures of the shop: the buyer, a merchant cut at the waist with her moods
 * mapped to stock gestures, and a pair of scales that rocks without end.
 */
import { at, contact, form, line, oval, part, rod } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { people } from '#art/people/cast.ts';
import { cast, waistUp } from '#art/people/person.ts';
import { gold } from '#art/places/paints.ts';
import { ingot, nugget } from '#art/things/money.ts';

const brass = '#e8a030';
const pan = (x: number, load: string) => ({
  draw:
    line(`M${x - 34} -52L${x} -130L${x + 34} -52`, gold, 2.4) +
    at(x - 29, -98, load, 0, 0.6) +
    part(`M${x - 38} -52H${x + 38}Q${x} -18 ${x - 38} -52Z`, brass),
});

/**
 * The pans are not fixed to the beam, so their paths must follow its ends: 62 from the pivot, a
 * turn of 6 degrees lifts or lowers an end by 62 × sin 6° ≈ 6.5. First and last values are equal,
 * so the loop closes without a jump.
 */
export default {
  buyer: waistUp(
    cast(people.merchant, {
      animations: { idle: 'talk sly', pleased: 'clap glad', startled: 'shrug surprised', refuse: 'shrug stern' },
      detail: 1.36,
    }),
  ),
  scales: jointed(
    {
      stand: {
        draw: contact(0, 0, 44) + rod('M0 -10V-140', brass, 8) + form('M-36 2Q-30 -22 0 -22Q30 -22 36 2Z', brass),
      },
      left: pan(-62, nugget),
      right: pan(62, ingot),
      beam: { draw: rod('M-62 -130Q0 -144 62 -130', brass, 6) + part(oval(0, -138, 10), '#dc463a'), pivot: [0, -136] },
    },
    { idle: [3, { beam: { angle: [6, -6, 6] }, left: { y: [-6.5, 6.5, -6.5] }, right: { y: [6.5, -6.5, 6.5] } }] },
  ),
};
