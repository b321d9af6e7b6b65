/*
 * Gathers tops, hats, hair and shoes into one record of pictures, keyed by kind and name, so that
 * a hat and a top of the same name don't overwrite each other.
 */
import { tops } from './people/clothes.ts';
import { hairs } from './people/hair.ts';
import { hats } from './people/hats.ts';
import { shoes } from './people/limbs.ts';
import { garment, type Look } from './people/person.ts';

const all = (pieces: object, look: (name: any) => Look, what: Parameters<typeof garment>[1]) =>
  Object.keys(pieces).map(name => [`${what} ${name}`, garment(look(name), what)]);

/**
 * `none` and `bare` get no picture.
 */
const { none, ...wigs } = hairs;
const { bare, ...pairs } = shoes;
/** What people can wear, as pictures of their own. */
export default Object.fromEntries([
  ...all(tops, top => ({ top }), 'clothes'),
  ...all(hats, hat => ({ hat }), 'hat'),
  ...all(wigs, hair => ({ hair }), 'hair'),
  ...all(pairs, shoes => ({ shoes }), 'shoes'),
]);
