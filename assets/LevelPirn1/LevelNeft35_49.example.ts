/*
 * Lists orders of moves for the level with true and false notes: a first group that spends true
 * notes only, and a second in which a false one is spent. The moves are built once by tip and then
 * reordered.
 */
import { type Move, officeExample } from '../../tests/office.ts';

const pay = (onto: string, tip: number): Move => ({ drag: 'moneyDragBox1', onto, tip });
// nobody has a line for the false money
const cheat = (onto: string): Move => ({ drag: 'moneyDragBox2', onto, logs: 'sayByID ==> id 错误' });

// biome-ignore format: many on a line
const byTips = [
  'box_car', 'box_nan', 'box_nan2', 'level334_car_2_4', 'box_nv', 'box_jiao', 'box_nv2', 'level334_box_2',
  'level334_map_3', 'box_xiangLian',
].map((spot, i) => pay(spot, i + 1));
/**
 * Names follow the order of the tips; the gap skips the ninth, which is not needed by name.
 */
const [car, man, hisBelt, roof, woman, feet, herBelt, cardboard, , neck] = byTips;
/**
 * While the old car stands, tips 9 and 6 are met on other spots than in the list by tips.
 */
const inOldCar = [pay('level334_map_1', 9), woman, pay('box_jiao_3', 6), man, neck];

/**
 * `with` and `filter` return copies, so the list by tips stays whole for the other examples.
 */
export default officeExample(
  {
    'by its tips': byTips,
    'with the car as late as can be': [...inOldCar, car, cardboard, herBelt, roof, hisBelt],
    'with the socks last': [...byTips.filter(move => move !== feet), feet],
  },
  {
    'by a false note for the last thing': byTips.with(9, cheat('box_xiangLian')),
    'by a false note for the car, which keeps four things from showing': [cheat('box_car'), ...inOldCar],
  },
);
