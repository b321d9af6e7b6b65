/*
 * Plays the climb floor by floor, twice to the end and twice only as far as the fourth floor.
 * floors holds the right things for each floor, and upward turns them into a run that starts by
 * listening.
 */
import { type Move, officeExample } from '../../tests/office.ts';

/** Nothing can be taken while she calls for help. */
const listen: Move = { tap: 'role', wait: 3 };
const build = (floor: number, ...things: [name: string, tip?: number][]): Move[] =>
  things.map(([drag, tip]) => ({ drag, onto: `scene${floor}`, tip, wait: 3.5 }));
const care: Move = { drag: 'level89_cosmetic', onto: 'nv2Click' };

const floors = [
  build(1, ['barbell', 1], ['level89_mop', 21]),
  build(2, ['level89_foot', 2], ['level89_water_pipe', 22]),
  build(3, ['level89_curtain', 23], ['brush', 3]),
  build(4, ['box_level89_clothes_drying_pole_2', 24], ['toufa', 25]),
  build(5, ['level89_air_conditioner_2', 6], ['level89_vine', 7]),
  build(6, ['level89_clothes_1', 8], ['level89_line', 26]),
];
/**
 * Puts the care move straight before the hair (tip 25) wherever that falls, so it also works when
 * a floor is played backwards.
 */
const upward = (floors: Move[][]) => [
  listen,
  ...floors.flat().flatMap(move => (move.tip === 25 ? [care, move] : move)),
];
const toFourth = upward(floors.slice(0, 3));

export default officeExample(
  { 'by its tips': upward(floors), 'the other way on each floor': upward(floors.map(floor => floor.toReversed())) },
  {
    'by the braid': [...toFourth, ...build(4, ['bianzi'])],
    'by the bottle, over a good stair': [...toFourth, floors[3][0], ...build(4, ['level89_cosmetic'])],
  },
);
