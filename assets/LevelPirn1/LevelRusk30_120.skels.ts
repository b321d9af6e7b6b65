/*
 * Defines the crew, the captain and the moving parts of the seat. People are cast from looks with
 * named acts, while seat, screws and screwdriver are jointed drawings with short tracks. Figures
 * that stand in for each other share names or end values, so that one can take over from the
 * other.
 */
import { at, box, each, flat, line, oval, part, rod } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { type Act, cast, type Scene } from '#art/people/person.ts';
import {
  captain,
  gold,
  he,
  herNap,
  hisNap,
  mask,
  scarf,
  screwdriver,
  seat,
  she,
  steel,
} from './parts/LevelRusk30_120.ts';

/**
 * The mask has two displays, one in place and one 52 higher, tilted and a little smaller. Both the
 * sleeping and the standing man use this slot, so an index means the same on either.
 */
const yan: Scene['slots'] = { yan: { at: 'hat', new: true, show: 0, displays: [mask, at(0, -52, mask, -5, 0.9)] } };

/** A sleeper smiles at each step, and starts up when the captain shouts. */
const dozing = (idle: Act) => ({
  idle,
  cheer: { ...idle, mood: 'content', time: 0.6 } satisfies Act,
  caught: { ...idle, do: 'sit surprised', lean: 0, time: 0.3 } satisfies Act,
});
/**
 * Uses the names cheer and caught just as dozing does, so the same call works on a sleeper and on
 * a stander; greet exists only for those standing.
 */
const awake = { cheer: 'clap', caught: 'frightened', greet: 'wave' };

/**
 * The head is drawn at the origin and the point hangs below it, so x and y say where the head sits
 * and turn leans the shaft.
 */
const screw = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    part(
      'M-7 0V30L0 42L7 30V0Z',
      steel,
      each(4, i => line(`M-8 ${10 + i * 7}l16 -4`, '#66749a', 2)),
    ) +
      flat(oval(0, -2, 17, 13), gold) +
      line('M-9 -2H9M0 -9V5', '#8a5a2c', 3.4),
    turn,
  );
/**
 * Five bends of 14 each carry the coil from -88 up to -158; the flat box added in seat covers its
 * lower end.
 */
const spring = rod('M20 -88q26 -6 0 -14q-22 -8 6 -14q26 -6 0 -14q-20 -8 8 -14q20 -4 4 -14', '#e8ecf8', 3);

/**
 * In seat, play_2 swings the back from 23 past upright to -5 and settles at 0, while the spring is
 * pressed flat from its lower end. That is the state idle_2 holds, so the change between them does
 * not jump. The right screw in play and the tool in play_3 travel the same -14 and -60 within one
 * second; keep these equal, or the screw parts from the screwdriver.
 */
export default {
  girl: cast(she.napping, { animations: dozing(herNap), detail: 0.9 }),
  girlStand: cast(she.onDuty, {
    animations: { idle: { do: 'idle calm ahead', near: { to: [16, -30] }, far: { to: [40, -34] } }, ...awake },
    slots: { weibo: { at: 'scarf', new: true, displays: [at(10, -90, scarf, 0, 0.95)] } },
    detail: 0.9,
  }),
  man: cast(he.napping, { animations: dozing(hisNap), slots: yan }),
  manStand: cast(he.onDuty, { animations: { idle: 'idle calm ahead', ...awake }, slots: yan }),
  captain: cast(captain, {
    animations: { come: 'idle stern', idle: 'thumb happy', idle_2: 'point' },
    slots: { yan: { at: 'glasses', displays: [{ glasses: 'dark' }] } },
    detail: 1.1,
  }),
  seat: jointed(
    {
      back: { draw: seat.back, pivot: seat.hinge },
      base: { draw: seat.base + seat.arm },
      spring: { draw: spring + flat(box(2, -92, 40, 10, 5), '#34305c'), pivot: 'bottom' },
    },
    {
      idle: [1.2, { back: { angle: [21, 26, 21] }, spring: { angle: [-8, 8, -8] } }],
      play_2: [1, { back: { angle: [23, 18, 10, -5, 0] }, spring: { scaleY: [1, 0] } }],
      idle_2: [1, { back: { angle: 0 }, spring: { opacity: 0 } }],
    },
  ),
  screws: jointed(
    { left: { draw: screw(-56, -104, -34) }, right: { draw: screw(-6, -148, 16) } },
    {
      idle: [0.8, { left: { angle: [-8, 8, -8] }, right: { y: [0, 7, 0] } }],
      play: [1, { left: { x: [0, 16], y: [0, -30] }, right: { y: [0, -60], x: [0, -14] } }],
    },
  ),
  screwdriver: jointed(
    { tool: { draw: at(-6, -150, screwdriver, 16), pivot: [-6, -150] } },
    { play_3: [1, { tool: { y: [0, -60], x: [0, -14], angle: [0, 14, -10, 14, -10, 14, 0] } }] },
  ),
};
