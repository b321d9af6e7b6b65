/*
 * Maps button names to head cards, each made from a person, a mood and that person's ground
 * colour. One card is extended with a relic.
 */
import { at } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import type { Mood } from '#art/people/moods.ts';
import { headIcon } from '#art/people/person.ts';
import type { Pictures } from '#art/picture.ts';
import { relic } from '../../../StoryScene/parts/relic.ts';

/**
 * The keys also limit whom `card` accepts, and each must exist in `people`.
 */
const grounds = { hero: '#ffb43c', girl: '#f7a0b4', lady: '#a898e8', man: '#6ca8e8' };
const card = (who: keyof typeof grounds, mood: Mood) => headIcon({ ...people[who], mood }, grounds[who], 100);
/**
 * Kept apart because its body is used again, with the relic appended to lie on top.
 */
const finder = card('girl', 'glad');

/** The cards of the return: four to drag, and four that are found. */
export default {
  end_button_3: card('hero', 'stern'),
  end_button_4: card('girl', 'calm'),
  end_button_5: card('lady', 'worried'),
  end_button_6: card('man', 'stern'),
  end_button_8: card('man', 'angry'),
  end_button_9: card('lady', 'crying'),
  end_button_10: card('hero', 'angry'),
  end_button_11: { ...finder, body: finder.body + at(30, 79, relic, -10, 0.52) },
} satisfies Pictures;
