/*
 * Casts the four workers, each with an idle and a caught animation. The hand positions and props
 * are shared constants spread into both acts, so a worker who is caught changes face and bearing
 * but not the place of the thing in hand.
 */
import { at } from '#art/brush.ts';
import { onHip } from '#art/people/moves.ts';
import { type Act, cast } from '#art/people/person.ts';
import { bricks, desk, looks, things } from './parts/LevelPirn1_46.ts';

// whatever their faces do, their hands keep the things where the hot spots are
const sipping = {
  near: onHip,
  far: { to: [112, -158], from: 'ground', grip: 'give', holds: at(2, -52, things.tea, 0, 1.05) },
} satisfies Act;
/**
 * Sets the far hand only, so the mason's raised near hand in idle survives the spread.
 */
const filming = { far: { to: [112, -104], grip: 'hold', holds: at(14, -48, things.phone, 8, 1.3) } } satisfies Act;
const typing = { near: { to: [60, -44] }, far: { to: [112, -48] } } satisfies Act;
const load = at(2, 34, bricks(2, 2), 0, 1.25);

/**
 * While idle the clerk types by lifting one hand at a time by 10: the near one from -44 to -54,
 * then the far one from -48 to -58.
 */
export default {
  skeOverseer: cast(looks.overseer, {
    animations: {
      idle: { do: 'idle stern', lean: -3, ...sipping },
      start: { do: 'idle surprised', time: 0.5, keys: [{ lean: -4 }, { lean: -9, tilt: -7 }], ...sipping },
      caught: { do: 'idle shy', tilt: 5, ...sipping },
    },
  }),
  skePorter: cast(looks.porter, {
    detail: 0.86,
    animations: { idle: { do: 'carry happy', carries: load }, caught: { do: 'carry worried', carries: load } },
  }),
  skeMason: cast(looks.mason, {
    detail: 0.6,
    animations: {
      idle: { do: 'idle wink', lean: -5, near: { to: [-88, -118], grip: 'open', reversed: true }, ...filming },
      caught: { do: 'idle frightened', lean: -5, ...filming },
    },
  }),
  skeClerk: cast(looks.clerk, {
    detail: 0.76,
    animations: {
      idle: { do: 'sit down', time: 0.4, ...typing, keys: [{ near: { to: [60, -54] } }, { far: { to: [112, -58] } }] },
      caught: { do: 'sit shy', ...typing },
    },
    slots: { desk: { at: 'ground', new: true, show: 0, displays: [desk] } },
  }),
};
