/*
 * Casts the hero and five partners from the waist up, each with animations for waiting, for the
 * talk going up or down, and for the deal. Three partners' worth of shared reactions and more come
 * from one helper, while the hero and partner1 have their own.
 */
import { at, each } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { cast, type Look, waistUp } from '#art/people/person.ts';
import { note } from '#art/things/money.ts';

const detail = 1.3;
/**
 * Each note is first moved 34 outwards and then turned, so the three fan out from one point, 24
 * degrees apart.
 */
const wad = each([-128, -104, -80], turn => at(0, 0, at(34, 0, note(), 0, 0.85), turn));
/**
 * The overrides must follow the spread, or the hero's usual clothes and scarf would win.
 */
const suited = { ...people.hero, top: 'suit', colour: '#e0902c', trim: '#c8302c', scarf: undefined } satisfies Look;

/** Each waits in a way of their own; "rise" and "fall" answer the talk's progress. */
const partner = (look: Look, idle: string) =>
  waistUp(
    cast(look, { animations: { idle, rise: 'think surprised', fall: 'shrug stern', deal: 'clap glad' }, detail }),
  );

/**
 * Seated finds a figure by its key. The first partner's moods run against the hero's: frightened
 * on a rise, gloating on a fall. Only the hero has "chair", which GroupGuView plays.
 */
export default {
  hero: waistUp(
    cast(suited, {
      animations: {
        idle: { do: 'give', holds: wad },
        rise: 'thumb happy',
        fall: 'shrug worried',
        deal: 'happy',
        chair: 'thumb happy',
      },
      detail,
    }),
  ),
  partner1: waistUp(
    cast(people.man, {
      animations: {
        idle: { do: 'think gloating', lean: -5 },
        rise: 'frightened',
        fall: { do: 'point gloating', time: 1.4 },
        deal: 'sad crying',
      },
      detail,
    }),
  ),
  partner2: partner(people.partner2, 'talk stern'),
  partner3: partner(people.partner3, 'think'),
  partner4: partner(people.partner4, 'talk proud'),
  partner5: partner(people.partner5, 'talk sly'),
};
