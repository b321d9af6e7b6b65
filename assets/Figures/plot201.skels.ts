/*
 * Builds four figures for a scene in which a relic and a child change hands, both drawn as extra
 * displays in slots or as things held. Hand positions that recur are constants, placed straight
 * into an act or spread into it, so that one animation passes into the next without the hand
 * jumping. The girl's acts share one far arm and differ mainly in what the near arm does, from
 * cradling through showing to carrying. The relic is drawn separately for the man's slot and for
 * the girl's hand, so the two can be shown independently.
 */
import { at, dot, each, form, line } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { plays } from '#art/people/moves.ts';
import { type Act, bust, cast } from '#art/people/person.ts';
import { relic } from '../StoryScene/parts/relic.ts';

/**
 * Given to all four casts, so that they share one level of detail.
 */
const detail = 1.12;
const onHip = plays.point.near;
/**
 * The const assertion keeps `to` a pair and `grip` a literal; without it they would widen to an
 * array of numbers and a plain string.
 */
const clutching = { to: [-4, -46], grip: 'hold', reversed: false, turn: 0 } as const;
/**
 * By position, as in the kick itself. The boy's version lists the kick key twice, so the leg stays
 * out for a while before he lands.
 */
const [stand, windUp, kick, land] = plays.kick.keys;

/** The child rides in a sling on the girl's front. */
const sling = at(62, -6, [
  at(0, -8, bust(people.baby, 'wave'), 6, 0.9),
  form('M-84 -46Q-30 22 40 10Q50 62 2 64Q-44 62 -84 -22Z', '#f8c868', [
    each(6, i => dot(i * 17 - 52, 18 + Math.min(i, 3) * 6 + (i % 2) * 10, 4, '#ef6a57')),
    line('M-84 -46Q-30 22 40 10', '#fff3e0', 9),
  ]),
]);
const cradling = { to: [28, -26] } as const;
/**
 * The relic lies 24 above the hand and a tenth larger than drawn, so that it stands out while it
 * is shown.
 */
const showing = { to: [-92, -84], grip: 'hold', reversed: true, holds: at(0, -24, relic, 0, 1.1) } as const;
const carrying = { to: [-40, -30], grip: 'hold', holds: at(-6, 20, relic) } as const;
/**
 * Sets the far arm only, so it can be spread after a near arm without overwriting it.
 */
const hugging: Act = { far: { to: [92, -30] } };

/**
 * In `duo-hui` the girl's third key repeats the second with a shift of -26, which is upwards since
 * y counts down here, and the fourth drops it again: a single hop with the relic held out.
 */
export default {
  man: cast(people.man, {
    detail,
    animations: {
      idle: { do: 'idle stern', lean: -4, near: clutching },
      p201_raise_fist: { do: 'fist talk back', near: clutching },
      'p201_bei-da': { do: 'hurt', near: clutching },
      p201_idle3: { do: 'frightened', near: clutching },
      tumble: { do: 'frightened', turn: -20, near: clutching },
    },
    slots: { slot_bb: { at: 'heldNear', new: true, displays: [at(12, -16, relic, -8)], show: 0 } },
  }),
  lady: cast(people.lady, {
    detail,
    animations: {
      idle: { do: 'idle worried', lean: -4, near: onHip, far: { to: [40, 34], from: 'mouth', grip: 'fist' } },
      p201_idle3: 'kneel sad up',
      p201_say: { do: 'kneel crying talk', time: 2.8 },
      tumble: { do: 'frightened', turn: -20 },
    },
  }),
  boy: cast(people.hero, {
    detail,
    animations: {
      idle: { do: 'idle stern ahead', feet: [[-16], [16]], lean: -2, near: onHip, far: { grip: 'fist' } },
      walk: 'walk happy',
      'da-ren': {
        do: 'hit',
        time: 0.76,
        far: { grip: 'open' },
        keys: [{}, { lean: -10 }, { lean: 2, far: { to: [118, -134] } }, { far: { to: [110, -90] } }],
      },
      'ti-ren': { do: 'kick', time: 0.5, keys: [stand, windUp, kick, kick, land] },
      'da-xiao': { do: 'laugh loving', time: 0.5, lean: -2, near: onHip, far: { to: [60, -6] } },
    },
  }),
  girl: cast(people.girl, {
    detail,
    animations: {
      wait: { do: 'idle stern ahead', near: cradling, ...hugging },
      'duo-hui': {
        do: 'idle glad',
        time: 0.8,
        ...hugging,
        keys: [
          { lean: 12, near: { to: [60, -90] } },
          { near: showing },
          { shift: [0, -26], lean: -6, near: showing },
          { near: showing },
        ],
      },
      idle: { do: 'idle happy down', near: carrying, ...hugging },
      walk: { do: 'haul happy', carries: '', near: carrying, ...hugging },
      idle2: { do: 'idle shy ahead', lean: 3, near: carrying, ...hugging },
    },
    slots: { child: { at: 'skirt', new: true, displays: [sling], show: 0 } },
  }),
};
