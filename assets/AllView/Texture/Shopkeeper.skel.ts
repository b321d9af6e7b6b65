import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';

/** She offers her shelves, and cheers at a sale. */
export default cast(people.shopkeeper, {
  detail: 1.25,
  animations: {
    idle: {
      time: 3.2,
      mood: 'happy',
      gaze: [0, 2],
      near: { to: [24, -52], grip: 'rest' },
      far: { grip: 'give' },
      keys: [
        { tilt: -4, far: { to: [104, -72] } },
        { tilt: 3, lean: 2, far: { to: [110, -84], turn: -10 } },
      ],
    },
    happy: 'happy',
  },
});
