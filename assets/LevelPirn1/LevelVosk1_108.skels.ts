/*
 * Casts the three people of the level and a fire. Groom and bride each merge a poor and a rich
 * look into one figure, with differently named moves for each. The matchmaker stays one cast and
 * changes by swapping what her slots display.
 */
import { dot, form, line, oval, rod } from '#art/brush.ts';
import { fire } from '#art/jointed/things.ts';
import { cast } from '#art/people/person.ts';
import { outfits } from '#art/scenes.ts';
import { dressSlots } from '#levels/find/LevelVosk1_108/places.ts';
import { acts, bride, broom, gold, groom, matchmaker, red, rosette } from './parts/LevelVosk1_108.ts';

const roundFan =
  rod('M0 16V-24', gold, 5) + form(oval(0, -50, 30), '#fff0d0', dot(0, -50, 24, red) + dot(0, -50, 9, gold));
/**
 * The gold line repeats the right and lower curves of the outline, so both paths must be changed
 * together.
 */
const handkerchief = form(
  'M0 0Q40 -10 54 20Q36 30 34 58Q10 44 -8 50Q6 24 0 0Z',
  red,
  line('M54 20Q36 30 34 58Q10 44 -8 50', gold, 8),
);

/**
 * Displays are picked by index. `lian_1` starts at 0, which is null, so the bride shows no extra
 * face until 1 or 2 is chosen. For the matchmaker, index 0 of a dress slot is her own look and 1
 * the rich one; `guaizhang` has the stick at 0 and the broom at 1.
 */
export default {
  groom: outfits(
    cast(groom.poor, { animations: { idle: acts.offering, thanks: 'clap' } }),
    cast(groom.rich, {
      animations: { idle_2: { do: 'thumb glad', far: { to: [84, -66] } } },
      slots: { rosette: { at: 'scarf', new: true, show: 0, displays: [rosette(22, -62, 1.1)] } },
    }),
  ),
  bride: outfits(
    cast(bride.poor, {
      animations: { waiting: acts.waiting },
      slots: { lian_1: { at: 'brows', new: true, show: 0, displays: [null, 'happy', 'surprised'] } },
    }),
    cast(bride.rich, {
      animations: {
        idle: {
          mood: 'loving',
          tilt: -4,
          near: { to: [20, -44] },
          far: { to: [84, -56], grip: 'hold', holds: roundFan },
        },
      },
    }),
  ),
  matchmaker: cast(matchmaker.poor, {
    animations: { idle: acts.sweeping, idle_2: { do: 'wave glad', near: { to: [-10, -50], holds: handkerchief } } },
    slots: {
      ...Object.fromEntries(
        Object.entries(dressSlots).map(([slot, part]) => [slot, { at: part, displays: [{}, matchmaker.rich] }]),
      ),
      guaizhang: { at: 'heldFar', displays: [rod('M-18 -14Q0 -36 0 -8V136', '#8a5440', 8), broom] },
      lian: { at: 'brows', new: true, displays: ['surprised'] },
    },
  }),
  flames: fire(44),
};
