/*
 * Casts a stout figure with a twirled moustache, seen from the waist up, and gives it three
 * animations: cheerful talk, a wink with a fan in hand, and an angry point.
 */
import { cast, waistUp } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';

export default waistUp(
  cast(
    {
      build: 'stout',
      skull: 'jowly',
      nose: 'round',
      eyes: 'bead',
      hair: 'cropped',
      beard: 'moustacheTwirl',
      hat: 'skullcap',
      hatColour: '#2f5c8c',
      top: 'tunic',
      colour: '#e8a630',
      trim: '#b8303a',
      rich: true,
    },
    {
      animations: {
        idle: { do: 'talk happy', gaze: [1, 1] },
        idle_2: { do: 'give wink', holds: props.fan },
        angry: 'point',
      },
      detail: 1.5,
    },
  ),
);
