/*
 * Builds the two people of the level, each cast in the plain look with garment slots that can
 * switch to the fine one. The slots come from the shared wardrobe table, so both people get the
 * same slot names. Their acts mix a base pose with small shared motions, where keys spread later
 * win.
 */
import { at, flat, line, oval, part, sparkle } from '#art/brush.ts';
import { personOf } from '#art/people/look.ts';
import { drawn } from '#art/people/parts.ts';
import { type Act, cast, type Look, type Scene } from '#art/people/person.ts';
import { wardrobe } from '#levels/find/LevelVosk1_91/places.ts';
import { careful, he, reckoning, she, tag } from './parts/LevelVosk1_91.ts';

/** Display 0 of each garment is the plain one, display `outfit` the fine one. */
const clothes = (
  { plain, fine }: Record<'plain' | 'fine', Look>,
  outfit: number,
  tags: Record<string, string>,
): Scene['slots'] =>
  Object.fromEntries(
    Object.entries(wardrobe).map(([slot, piece]) => {
      // The garment is drawn from the fine look and its price tag, if the piece has one, is
      // appended to the same drawing, so the two switch together.
      const tagged = drawn(personOf(fine), {}, piece) + (tags[piece] ?? '');
      // The nulls pad the list so that the fine garment lands at index `outfit`: 1 gives [plain,
      // tagged], 2 gives [plain, null, tagged]. An outfit of 0 would throw, as the array length
      // would be -1.
      return [slot, { at: piece, show: outfit, displays: [plain, ...Array(outfit - 1).fill(null), tagged] }];
    }),
  );

/**
 * Spread into an act, this brings its own time and keys and leaves the pose to the act.
 */
const nodding: Act = { time: 1.1, keys: [{ tilt: -4 }, { tilt: 8 }, { tilt: -4 }, { tilt: 8 }] };
const starting: Act = { time: 1, keys: [{}, { tilt: -10, breath: 5 }, { tilt: -6, breath: 3 }] };
/**
 * The strap is drawn twice, 12 wide in the dark colour and then 8 wide in the light one, which
 * leaves a dark edge of 2 on either side.
 */
const glint =
  line('M10 36Q34 44 30 22', '#a86a14', 12) +
  line('M10 36Q34 44 30 22', '#ffc83d', 8) +
  at(17, 42, part(oval(0, 0, 15), '#ffc83d') + flat(oval(0, 0, 10), '#fffaf0', 1) + line('M-6 0H0V6', '#4a3040', 2)) +
  sparkle(38, 54, 15);

/**
 * In `easy` the empty `far` replaces the one from `reckoning`, if it has one; the other settings
 * of that pose stay.
 */
export default {
  he: cast(he.plain, {
    animations: {
      idle: reckoning,
      gasp: { ...reckoning, ...starting, do: 'idle surprised' },
      easy: { ...reckoning, do: 'idle calm ahead', far: {} },
      nod: { do: 'thumb glad', ...nodding },
      free: { do: 'laugh', lean: -2 },
    },
    slots: clothes(he, 1, { scarf: tag(40, -84, -8, 0.95) }),
  }),
  she: cast(she.plain, {
    animations: {
      idle: careful('idle worried'),
      gasp: careful('idle surprised', starting),
      caught: careful('idle shy', { time: 1.6, tilt: 8 }),
      easy: careful('idle calm ahead'),
      nod: careful('idle glad', nodding),
      free: 'clap loving',
    },
    slots: {
      ...clothes(she, 2, { skirt: at(-14, 12, tag(0, 0, -8), 0, -1) }),
      shouhuan: { at: 'foreNear', new: true, displays: [line('M-15 42H15', '#4fc08a', 7)] },
      glint: { at: 'handFar', new: true, show: 0, displays: [at(0, -34, glint)] },
    },
  }),
};
