import type { Figure } from '#art/figure.ts';
import { secretaries } from '#art/people/cast.ts';
import { cast, type Look } from '#art/people/person.ts';

export default Object.fromEntries(
  Object.entries(secretaries).map(([name, look]: [string, Look]): [string, Figure] => [
    name,
    cast(look, { animations: { idle: 'idle happy', talk: 'talk happy', wave: 'wave' } }),
  ]),
);
