import type { Figure } from '#art/figure.ts';
import { people } from '#art/people/cast.ts';
import { type Look, person } from '#art/people/person.ts';

export default Object.fromEntries(
  Object.entries(people).map(([name, look]: [string, Look]): [string, Figure] => [name, person(look)]),
);
