/*
 * Casts the shared girl for the home, adding two skins and mapping animation names to phrases of
 * poses. Her detail follows the chair's depth.
 */
import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';
import { depth } from '#art/rooms/index.ts';
import { places } from '../parts/places.ts';

export default cast(people.girl, {
  detail: depth(places.chair[1]),
  slots: { '4054_girl': 'top' },
  skins: { cold: { mood: 'sad' }, sore: { mood: 'worried', shoeColour: '#a4c8f4' } },
  animations: { ku: 'sit cry', idle1: 'sit', idle2: 'sit content', idle3: 'idle', cheer: 'sit clap', clap: 'clap' },
});
