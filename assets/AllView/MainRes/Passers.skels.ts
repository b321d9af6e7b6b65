/*
 * Makes the small figures that walk the maps, from the shared cast, with less `detail` set on
 * copies of their pictures so that the originals stay as they are.
 */
import type { Figure } from '#art/figure.ts';
import { animals } from '#art/jointed/animals.ts';
import { people } from '#art/people/cast.ts';
import { cast, type Look } from '#art/people/person.ts';

/** They are seen from afar, and do one thing each. */
const far = ({ data, pictures }: Figure, detail: number): Figure => ({
  data,
  pictures: Object.fromEntries(Object.entries(pictures).map(([name, drawn]) => [name, { ...drawn, detail }])),
});
/**
 * The animation must be called `idle`, since that is the name `Passer` plays.
 */
const doing = (look: Look, idle: string) => far(cast(look, { animations: { idle } }), 0.32);

export default {
  child: doing(people.child, 'happy'),
  worker: doing(people.worker, 'wave happy'),
  landlord: doing(people.landlord, 'talk happy'),
  lady: doing(people.lady, 'idle content'),
  dog: far(animals.dog(), 0.45),
};
