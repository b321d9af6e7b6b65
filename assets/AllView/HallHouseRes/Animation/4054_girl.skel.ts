import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';

export default cast(people.girl, {
  slots: { '4054_girl': 'top' },
  animations: { ku: 'sit crying', idle1: 'sit', idle2: 'sit happy', idle3: 'idle', angry: 'angry' },
});
