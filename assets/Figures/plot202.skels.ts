/*
 * Builds a village head and three visitors who come in disguise, and mirrors the finished figures.
 * The visitors go through one builder, which turns two moods into a full set of animations, hangs
 * a clue at the belt, and puts the items on offer into one slot of the far hand. The true self is
 * a second skin on the same figure, so the animations serve both looks. The first mood colours the
 * idle and walking acts, the second the bold talk and the laugh.
 */
import { at } from '#art/brush.ts';
import { mirrored } from '#art/figure.ts';
import { people } from '#art/people/cast.ts';
import type { Mood } from '#art/people/moods.ts';
import { type Act, cast, type Look } from '#art/people/person.ts';
import { comb, dagger, edict, mirror, mirrorFrame, pendant, seal, sheath, sword } from '../StoryScene/parts/handed.ts';
import { disguised } from '../StoryScene/parts/visitors.ts';

const detail = 1.3;

/**
 * The far hand sways between two keys, 6 further out and 14 higher in the second, while the head
 * tilts from -3 to 3. The grip stands outside the keys, so the item stays held throughout.
 */
const holding = (words: string): Act => ({
  do: words,
  time: 1.6,
  far: { grip: 'hold' },
  keys: [
    { tilt: -3, far: { to: [104, -62] } },
    { tilt: 3, lean: 3, far: { to: [110, -76] } },
  ],
});

/** `clue` is worn at the belt, and tells which of the `items` brings out the true self. */
const visitor = (look: Look, unmasked: Look, clue: string, items: string[], [meek, bold]: Mood[]) =>
  mirrored(
    cast(look, {
      detail,
      animations: {
        idle: holding(`idle ${meek} out`),
        walk: `walk ${meek} out`,
        say2: holding(`talk ${meek} ahead`),
        idle2: holding(`idle ${meek} ahead`),
        say: holding(`talk ${bold} out`),
        idle3: { do: `laugh ${bold} out`, time: 0.5, far: { to: [112, -92], grip: 'hold' } },
      },
      slots: {
        clue: { at: 'skirt', new: true, displays: [clue], show: 0 },
        handed: { at: 'heldFar', new: true, displays: items.map(item => at(0, 0, item, 12)) },
      },
      skins: { unmasked },
    }),
  );

/**
 * The order of a visitor's items is the order of the displays in `handed`, so for LaoRen index 0
 * is the sword and 1 the dagger. The goblin's beard is set to undefined after the spread, since
 * before it the spread would bring the beard back.
 */
export default {
  DaYe: mirrored(
    cast(people.villageHead, {
      detail,
      animations: { idle: 'idle out', say: 'talk out', walk: 'walk' },
    }),
  ),
  LaoRen: visitor(
    disguised.LaoRen,
    {
      colour: '#3d3858',
      trim: '#d8342c',
      hairColour: '#35262a',
      beard: 'chinMoustache',
      marks: ['scar'],
      scarf: '#d8342c',
    },
    at(-12, 4, sheath, 70),
    [sword, dagger],
    ['calm', 'gloating'],
  ),
  NvGui: visitor(disguised.NvGui, people.ghost, at(14, 16, mirrorFrame, 8, 0.7), [comb, mirror], ['shy', 'gloating']),
  YaoJing: visitor(
    disguised.YaoJing,
    { ...people.goblin, beard: undefined },
    at(20, -10, edict, -8, 0.85),
    [pendant, seal],
    ['sly', 'gloating'],
  ),
};
