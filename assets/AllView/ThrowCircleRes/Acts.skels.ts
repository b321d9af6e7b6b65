/*
 * Defines the moving figures of the ring toss: two people and a chain of five rings. The keeper
 * and the child answer to the same four animation names, so one name can set both going, and they
 * share the pose for `watch`.
 */
import { at } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { people } from '#art/people/cast.ts';
import { type Act, cast } from '#art/people/person.ts';
import { brights } from '#art/places/paints.ts';
import { hoop } from './parts/drawings.ts';

const hoping: Act = { do: 'beg happy down', talks: false };

const keeper = cast(
  {
    lashes: true,
    eyes: 'round',
    skull: 'round',
    hair: 'bob',
    hairColour: '#7a432e',
    hat: 'knitted',
    hatColour: '#e5483c',
    top: 'apron',
    colour: '#3fa060',
    trim: '#f2862e',
    scarf: '#fff0cf',
    mittens: '#ffc83d',
    warm: true,
  },
  {
    detail: 0.8,
    animations: {
      idle: { do: 'wave', time: 1.6, far: { grip: 'hold' }, holds: at(30, -8, hoop('#ffbf2e'), 0, 0.44, 0.7) },
      watch: hoping,
      cheer: 'clap',
      pity: 'shrug worried',
    },
  },
);

const child = cast(people.child, {
  detail: 0.8,
  animations: { idle: 'idle happy', watch: hoping, cheer: 'happy', pity: 'sad' },
});

/** One after the other they whirl in and hook into a chain. */
const links = brights.map((colour, i) => {
  // The rings come to rest at -232, -116, 0, 116 and 232. The tracks below are offsets from there,
  // so one that starts at `-x` brings its ring in from the middle.
  const x = (i - 2) * 116;
  // Pads a track so that each ring starts one key after the one before, yet all have equally many
  // keys. For the second ring, `scale` becomes 0, 0, 0.8, 1.3, 0.94, 1 and then four more ones:
  // ten keys, as for every other ring.
  const late = (waiting: number, ...values: number[]) => [
    ...Array<number>(i + 1).fill(waiting),
    ...values,
    ...Array<number>(5 - i).fill(values.at(-1)!),
  ];
  // The waiting value of 0 keeps a ring unseen until its turn.
  const scale = late(0, 0.8, 1.3, 0.94, 1);
  return {
    name: `ring${i + 1}`,
    part: { draw: at(x, (i - 2) ** 2 * 16, hoop(colour), (i - 2) * 14, 0.95) },
    move: {
      x: late(-x, -x / 2, 0),
      y: late(-460, -120, 40, 0),
      angle: late(200, 90, -14, 0),
      scaleX: scale,
      scaleY: scale,
    },
  };
});
const fiveRings = jointed(Object.fromEntries(links.map(({ name, part }) => [name, part])), {
  play: [0.9, Object.fromEntries(links.map(({ name, move }) => [name, move]))],
});

export default { keeper, child, fiveRings };
