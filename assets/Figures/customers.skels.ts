/*
 * Builds the skeletons of the stall's customers. `customer` casts a look, mirrors the result and
 * gives it two animations: an idle of its own and the shared walk. Further looks become the skins
 * `other1`, `other2` and so on, in the order they are passed, so putting a new one in front
 * renumbers the rest.
 */
import { mirrored } from '#art/figure.ts';
import { people } from '#art/people/cast.ts';
import { cast, type Look } from '#art/people/person.ts';

/**
 * They come from the right, and each waits at the stall in a way of their own. Several of a kind may be about at once:
 * each is somebody else, by clothes, hair and hat.
 */
const customer = (look: Look, idle: string, ...others: Look[]) =>
  mirrored(
    cast(look, {
      animations: { idle, walk: 'walk' },
      skins: Object.fromEntries(others.map((other, i) => [`other${i + 1}`, other])),
      detail: 0.72,
    }),
  );
/**
 * A frog is one colour from hat to legs, mittens included, and the trim also colours the shoes.
 * The first one below is thus orange with cream shoes.
 */
const frog = (colour: string, trim: string): Look => ({
  colour,
  trim,
  hatColour: colour,
  legs: colour,
  mittens: colour,
  shoeColour: trim,
});

/**
 * The keys are the skeletons' names: `Customer` loads `Figures/customers/child` for the name
 * child. They need not match the cast's own, as `popo` is drawn from `people.granny`, so rename
 * them only together with their users. `korvin` passes no further looks and gets an empty set of
 * skins; whoever picks a skin must not count on `other1` being there.
 */
export default {
  walker: customer(
    people.walker,
    'talk happy down',
    { colour: '#c8553f', hat: 'earflaps', hatColour: '#7d5a3c', hairColour: '#35211f', beard: 'walrus' },
    { colour: '#4f9a6a', hat: 'cap', hatColour: '#ffc83d', hairColour: '#c8803c', glasses: 'round' },
  ),
  student: customer(
    people.student,
    'clap loving',
    {
      colour: '#5fa8d8',
      scarf: '#ffd45e',
      hair: 'ponytail',
      hairColour: '#a8582f',
      hat: 'knitted',
      hatColour: '#ffd45e',
    },
    { colour: '#8f76c8', scarf: '#f7b6c8', hair: 'braid', hairColour: '#e0b868', hat: 'beret', hatColour: '#d8486a' },
  ),
  worker: customer(
    people.worker,
    'point happy down',
    {
      colour: '#4a86c8',
      trim: '#e8d8c0',
      legs: '#3f72b0',
      hatColour: '#ffffff',
      hairColour: '#b8642c',
      beard: 'walrus',
    },
    {
      colour: '#5c9a58',
      trim: '#c8553f',
      legs: '#4d8550',
      hat: 'knitted',
      hatColour: '#c8553f',
      beard: 'chin',
      glasses: 'square',
    },
  ),
  child: customer(
    people.child,
    'happy',
    {
      colour: '#4fa8d0',
      scarf: '#ef6a57',
      hair: 'bunches',
      hairColour: '#c8803c',
      hat: 'earmuffs',
      hatColour: '#ffffff',
    },
    { colour: '#7cb84f', scarf: '#ffffff', hair: 'short', hat: 'knitted', hatColour: '#ffc83d' },
  ),
  grandpa: customer(
    people.grandpa,
    'think down',
    { colour: '#a8684a', hat: 'earflaps', hatColour: '#6d4a38', beard: 'walrus' },
    { colour: '#6a8a5c', hat: 'skullcap', hatColour: '#4a3c62', beard: 'longBeard', glasses: 'round' },
  ),
  korvin: customer(people.korvin, 'idle proud'),
  baozugong: customer(
    people.landlord,
    'think sly down',
    { colour: '#3f6a9a', hat: 'fedora', hatColour: '#4a4058', beard: 'pencil' },
    { colour: '#4f7f5a', hat: 'skullcap', hatColour: '#a02a28', glasses: 'dark' },
  ),
  qingWa: customer(people.frog, 'happy', frog('#f5a84a', '#fff0c8'), frog('#6ab0e0', '#e8f6ff')),
  popo: customer(
    people.granny,
    'talk happy down',
    { colour: '#4a8f8c', hatColour: '#e8a03c', glasses: 'round' },
    { colour: '#c8704a', hat: 'knitted', hatColour: '#6a8ac8' },
  ),
};
