import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';

export default {
  man: cast(people.man, {
    animations: { idle: 'angry', p201_raise_fist: 'fist', 'p201_bei-da': 'hurt', p201_idle3: 'frightened' },
    /** The relic that the girl takes back. */
    slots: { slot_bb: { at: 'heldNear', new: true, displays: [props.vase], show: 0 } },
  }),
  lady: cast(people.lady, { animations: { idle: 'idle', p201_idle3: 'sad', p201_say: 'kneel talk' } }),
  boy: cast(people.hero, {
    animations: { idle: 'idle stern', walk: 'walk', 'da-ren': 'hit', 'ti-ren': 'kick', 'da-xiao': 'laugh' },
  }),
  girl: cast(people.girl, {
    animations: {
      idle: 'idle happy',
      idle2: 'idle shy',
      walk: 'walk',
      'duo-hui': { do: 'give happy', holds: props.vase },
    },
  }),
};
