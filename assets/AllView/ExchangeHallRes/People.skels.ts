/*
 * Casts the hall's figures, cut off at the waist: a broker in two moods and a bidder who holds out
 * money. Both brokers come from one function, which moves the pointing hand between two keys.
 */
import { at, each } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { type Act, cast, waistUp } from '#art/people/person.ts';
import { note } from '#art/things/money.ts';

/**
 * Four notes fanned around the hand, each pushed out by 26 and then turned, at -120, -96, -72 and
 * -48 degrees.
 */
const wad = each(4, i => at(0, 0, at(26, 0, note(), 0, 0.8), i * 24 - 120));

/** He points at the board as far up or down as its curve goes. */
const broker = (mood: Act['mood'], height: number) =>
  waistUp(
    cast(people.exchangeOwner, {
      animations: {
        idle: {
          mood,
          time: 1.8,
          near: { to: [14, -52], grip: 'fist', holds: wad },
          far: { grip: 'point' },
          keys: [
            { lean: 2, far: { to: [102, height + 8] } },
            { lean: 5, tilt: -3, breath: 2, far: { to: [110, height] } },
          ],
        },
        cheer: 'happy',
      },
    }),
  );

/**
 * The broker's height is that of the raised hand: -128 points high for the rising chart, -92 lower
 * for the falling one.
 */
export default {
  brokerUp: broker('happy', -128),
  brokerDown: broker('worried', -92),
  bidder: waistUp(
    cast(
      {
        ...people.landlord,
        colour: '#f0b030',
        trim: '#b0342c',
        rich: true,
        glasses: 'dark',
      },
      {
        animations: {
          idle: {
            do: 'give',
            mood: 'gloating',
            holds: wad,
            keys: [{ far: { to: [98, -92] } }, { lean: 4, far: { to: [106, -104] } }],
          },
        },
      },
    ),
  ),
};
