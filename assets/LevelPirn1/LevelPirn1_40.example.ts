import { type Move, officeExample } from '../../tests/office.ts';

const pay = (onto: string): Move => ({ drag: 'card', onto });

/** Tips 1 to 11. */
// biome-ignore format: many on a line
const open = [
  'nan', 'nv', 'level67_fan_1', 'level67_plane', 'level67_kitchen_1', 'level67_table_1', 'level67_floor_1',
  'level67_jiu', 'level67_gold', 'level67_wok_1', 'level67_bonsai_1',
].map(pay);
/** The tray lies outside the map, so it is this touch that starts the clock. */
const uncover: Move = { slide: 'level67_draw', by: { x: -80, y: 0 } };
const savings = pay('level67_money');

export default officeExample(
  {
    'by its tips': [uncover, ...open, savings],
    'from the savings back, while all else still takes a card': [uncover, savings, ...open.toReversed()],
  },
  { 'by handing it in with the savings still hidden': [...open, { tap: 'btnCommit' }] },
);
