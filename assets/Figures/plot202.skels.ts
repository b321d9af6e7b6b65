import { mirrored } from '#art/figure.ts';
import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';

const visitor = (look: (typeof people)[keyof typeof people], proud: string) =>
  mirrored(
    cast(look, {
      animations: { idle: 'idle', idle2: 'sad', idle3: proud, say: 'talk happy', say2: 'talk sad', walk: 'walk' },
    }),
  );

export default {
  DaYe: visitor(people.grandpa, 'happy'),
  LaoRen: visitor(people.hermit, 'fist'),
  NvGui: visitor(people.ghost, 'laugh shy'),
  YaoJing: visitor(people.goblin, 'laugh'),
};
