import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';

export default {
  lady: cast(people.lady, {
    animations: {
      idle: 'angry',
      idle2: 'idle',
      say: 'point',
      'po-shui': { do: 'throw', holds: props.bucket },
    },
  }),
  man: cast(people.man, { animations: { idle: 'idle', idle2: 'laugh gloating', say: 'point', 'ti-ren': 'kick' } }),
  girl: cast(people.girl, { animations: { idle: 'sad', idle2: 'beg', girl_hited: 'hurt', ku2: 'cry' } }),
  boy: cast(people.hero, { animations: { idle: 'idle stern', idle2: 'sad', shengqi: 'hurt', shengqi2: 'fist' } }),
  enemy: cast(people.enemy, { animations: { idle: 'laugh gloating', idle2: 'idle', say: 'talk sly' } }),
};
