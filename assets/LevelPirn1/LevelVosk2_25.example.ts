import { type Move, officeExample } from '../../tests/office.ts';

const pay = (onto: string, tip: number): Move => ({ drag: 'moneyLayer/money', onto, tip });
/** The money is hers to spend when both have spoken. */
const listen: Move = { tap: 'boxWoman', wait: 4.5 };
const door = pay('boxDoor', 11);

/** Tips 1 to 10. */
// biome-ignore format: many on a line
const things = [
  'boxWoman', 'boxSofa', 'boxCar', 'boxFish', 'boxButler', 'boxFood', 'boxKitchen', 'boxTree', 'boxLight', 'boxFloor',
].map((spot, i) => pay(spot, i + 1));

export default officeExample(
  {
    'by its tips': [listen, ...things, door],
    backwards: [listen, ...things.with(9, pay('boxLintel', 10)).toReversed(), door],
    'by the wall behind the fish': [listen, ...things.with(9, pay('boxWall', 10)), door],
  },
  {
    'by the door at once': [listen, door],
    'by the door one thing early': [listen, ...things.slice(1), door],
  },
);
