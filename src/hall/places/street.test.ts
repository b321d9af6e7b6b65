/*
 * Checks the street as a picture: the car on its round, and the tint and lights of the night. Each
 * game begins at task 6 at a chosen hour and goes straight outside.
 */
import { expect, test } from 'vitest';
import { type Node, Sprite } from '#engine';
import { qel } from '#framework';
import { playHall } from '../../../tests/play.ts';
import { record } from '../../../tests/saves.ts';
import { HallItemCar } from './HallItemCar.ts';

const goOut = async (hour: number) => {
  // The clock is saved in seconds of the day, so hour 9 becomes 32400.
  const game = await playHall({ task: 6, storage: { GameClockMgr: record('info', { days: 1, time: hour * 3600 }) } });
  qel.HallViewMgr.requireGoOutside();
  await game.run(1);
  return game;
};
/** What is drawn of a node and all in it. */
const pictures = (node: Node): Node[] =>
  node.active ? [...(node.getComponent(Sprite) ? [node] : []), ...node.children.flatMap(pictures)] : [];

test('the car shows all its sides, shrinks with the distance and keeps clear of the signs', async () => {
  const game = await goOut(9);
  const car = game.find('car')!;
  const signs = pictures(game.find('HallOutsideView')!).filter(node => node.name === 'sign');
  expect(signs).toHaveLength(10);
  const [headings, scales, hit] = [new Set<string>(), [] as number[], new Set<string>()];
  // Some 500 samples over 50 seconds, so that the round is looked at from near and far.
  for (let seconds = 0; seconds < 50; seconds += 0.1) {
    await game.run(0.1, 0.1);
    const shown = car.children.find(side => side.active)!;
    headings.add(shown.name);
    scales.push(car.scale);
    // its body, without the picture's empty margin
    const body = [-60, 0, 60].flatMap(x => [10, 70].map(y => car.toWorld({ x, y })));
    for (const sign of signs) {
      const { x, y, width, height } = sign.worldBox;
      const isHit = body.some(at => at.x > x && at.x < x + width && at.y > y && at.y < y + height);
      // Keeps the name two levels above the sign, so that a failing list tells which one was hit.
      if (isHit) hit.add(sign.parent!.parent!.name);
    }
  }
  expect([...hit]).toEqual([]);
  expect(headings.size).toBe(4);
  expect(Math.min(...scales)).toBeLessThan(Math.max(...scales) / 4);
});

test('a stopped car stands at the same place, wherever it was on its round', async () => {
  // Every call plays a game of its own, and the results are compared without tolerance, so the
  // stop must end on exactly the same numbers.
  const stopAfter = async (seconds: number) => {
    const game = await goOut(9);
    await game.run(seconds, 0.1);
    const car = game.find('car')!;
    car.getComponent(HallItemCar)!.stopCar();
    await game.run(1, 0.1);
    return [car.x, car.y, car.scale];
  };
  expect(await stopAfter(9)).toEqual(await stopAfter(2));
});

test('night tints the land and lights the open places only', async () => {
  const game = await goOut(12);
  const lights = (door: string) =>
    pictures(game.find(door)!)
      .filter(node => node.name === 'lights')
      .map(node => node.opacity);
  // White means no tint. A list of [0] is a lights picture that is active but transparent, while
  // [] means that no active one was found.
  const look = () => [
    game.find('HallOutsideView/background')!.color === 0xffffff,
    lights('btnRubbish'),
    lights('btnFish'),
  ];
  expect(look()).toEqual([true, [0], []]);
  qel.GameClockMgr.setTimeTest(22, 0);
  // The change is not checked at once: the lights get 1.5 seconds to reach full opacity.
  await game.run(1.5);
  expect(look()).toEqual([false, [255], []]);
  expect(['sprDay', 'sprNight'].filter(game.isShown)).toEqual(['sprNight']);
});
