/*
 * Builds the figures of a story scene by giving each person a table from animation name to act. An
 * act is either a short string of words, or an object that starts from such words in `do` and adds
 * its own lean, hands, timing or keys. Lady and man share one scold object, so a change to it
 * shows in both. The table is read while the module loads, so the pieces it uses stand above it.
 */
import { at, box, part } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { plays } from '#art/people/moves.ts';
import { type Act, cast } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { diary } from '../StoryScene/parts/diary.ts';

const onHip = plays.point.near;
/** From the gate, at those below. */
const scold = {
  do: 'point gloating down',
  keys: [
    { lean: 3, far: { to: [100, -44] } },
    { lean: 8, far: { to: [112, -44] } },
  ],
} satisfies Act;
/**
 * The diary is drawn first and a flap in the man's colour after it, so the flap hides the diary
 * from y 8 down and the rest seems to stick out of a pocket.
 */
const pocket = at(-16, 12, [at(0, 0, diary, -12, 0.9), part(box(-25, 8, 52, 30, 7), people.man.colour)]);
/**
 * Taken by position, so the order of the kick's keys matters. The man's kick copies the third key
 * and overrides only its shift, which leaves the shared key as it was.
 */
const [stand, windUp, kick, land] = plays.kick.keys;

/**
 * The last two keys of `duck` are the same object, so nothing moves between them and the crouch is
 * held.
 */
export default {
  lady: cast(people.lady, {
    animations: {
      idle: { do: 'idle stern down', lean: -3, near: onHip, far: { to: [70, -20], holds: props.bucket, grip: 'hold' } },
      idle2: { do: 'idle sly down', lean: -5, near: onHip },
      say: scold,
      'po-shui': { do: 'throw', time: 0.7, holds: props.bucket },
      walk: 'walk sly down',
    },
  }),
  man: cast(people.man, {
    animations: {
      idle: { do: 'idle sly down', lean: -3, near: { to: [20, -70], grip: 'fist' } },
      idle2: 'laugh gloating down',
      say: scold,
      'ti-ren': { do: 'kick', time: 1.05, keys: [stand, windUp, { ...kick, shift: [64, -30] }, land] },
      walk: 'walk sly down',
    },
    slots: { diary: { at: 'skirt', new: true, displays: [pocket], show: 0 } },
  }),
  girl: cast(people.girl, {
    animations: {
      idle: { do: 'beg up', talks: false },
      idle2: { do: 'beg up', talks: false },
      say: 'talk worried up',
      girl_hited: 'hurt',
      ku2: 'cry',
      shy: { do: 'cry worried down', time: 1.4 },
      cold: 'cold',
      walk: 'walk worried up',
      hopeful: { do: 'beg shy back', talks: false },
    },
  }),
  boy: cast(people.hero, {
    animations: {
      idle: { do: 'idle stern up', feet: [[-16], [16]], near: { grip: 'fist' }, far: { grip: 'fist' } },
      duck: { do: 'idle surprised', time: 0.8, keys: [{}, ...Array(2).fill({ hip: [-16, 72], lean: 10, tilt: 12 })] },
      shengqi: 'hurt',
      shengqi2: 'fist stern up',
      walk: 'walk stern up',
      amazed: 'idle surprised',
      say: 'fist talk up',
    },
  }),
  enemy: cast(people.enemy, {
    animations: {
      idle: 'laugh gloating down',
      idle2: 'idle sly down',
      say: 'talk gloating down',
      walk: 'walk sly down',
    },
  }),
};
