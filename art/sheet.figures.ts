import { people } from './people/cast.ts';
import { moods } from './people/moods.ts';
import { plays } from './people/moves.ts';
import { cast } from './people/person.ts';

/** The hero in every mood, then in every move. */
export default cast(people.hero, {
  animations: Object.fromEntries([
    ...Object.keys(moods).map(mood => [`idle ${mood}`, `idle ${mood}`]),
    ...Object.keys(plays).map(play => [play, play]),
  ]),
});
