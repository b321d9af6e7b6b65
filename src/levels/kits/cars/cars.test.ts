/*
 * Plays the sample car levels with simulated strokes and checks what the player would see: wins,
 * losses, swaps, turning cars and growing flocks. Most tests load a level, draw lines by node name
 * or coordinates, then let time run until a plate or a state appears. Mirroring, long routes and
 * speed matching are checked by direct calls, because exact numbers matter there.
 */
import { expect, test, vi } from 'vitest';
import { Node, touch } from '#engine';
import { ProductConfig } from '#framework';
import type { LevelCars } from '../../../../assets/samples/levels/parts/LevelCars.ts';
import type { LevelFlock } from '../../../../assets/samples/levels/parts/LevelFlock.ts';
import { untilPlayable } from '../../../../tests/levels.ts';
import { playLevel } from '../../../../tests/play.ts';
import { find, isShown, run, tap, text, until } from '../../../../tests/player.ts';
import { strokeThrough } from '../rope/player.ts';
import { matchedSpeeds } from './routes.ts';

/**
 * The settings are assigned once the level is loaded, so only those that are read later have an
 * effect.
 */
const playCars = async (settings: Partial<LevelCars> = {}) =>
  Object.assign((await playLevel<LevelCars>('LevelCars')).level, settings);
/**
 * Leads pair A round by the left and the top, which leaves the straight way between the points of
 * B free.
 */
const roundA = () => strokeThrough('numA_1', [-300, 0], [-300, 320], [170, 320], 'numA_2');
const won = () => until(() => isShown('UserVictoryPlate'), 15);

test.each([false, true])(
  'lines that do not cross win, also drawn backwards (replay mode: %s)',
  async runAc_after_replay => {
    const level = await playCars({ runAc_after_replay });
    // A tap must leave no point behind that the next line would begin with.
    tap('numA_2');
    roundA();
    // One settled pair of two must not start the cars.
    expect(level.moveAction).toBe(false);
    // Drawn from the second point, so the path has to be reversed before the car can follow it.
    strokeThrough('numB_2', 'numB_1');
    await won();
    expect(find('numB_1')!.position).toEqual(find('numB_2')!.position);
  },
);

test('cars whose lines cross meet there, however long their ways are', async () => {
  const level = await playCars();
  // This line runs across at a height of -60, in the way of the straight line of pair B.
  strokeThrough('numA_1', [-320, -310], [-320, -60], [170, -60], 'numA_2');
  strokeThrough('numB_1', 'numB_2');
  await until(() => level.is_fail);
  // Noted at the moment of failure; the same x after another 1.3 shows that the car has stopped.
  const { x } = find('numA_1')!;
  await run(1.3);
  expect([find('numA_1')!.x, isShown('explode'), isShown('FailPlate')]).toEqual([x, true, true]);
});

test('a line stops at a barrier, and one that ends short loses', async () => {
  const level = await playCars();
  const finger = touch.press(find('numA_1')!.worldPosition);
  // The step to -60 is accepted. The one to 60 would pass the barrier, so the path keeps only the
  // start at -170 and the point at -60.
  for (const x of [-60, 60]) finger.moveTo(level.mainLayer.toWorld({ x, y: -330 }));
  expect(level.all_path_arr[0].map(({ x }) => x)).toEqual([-170, -60]);
  finger.release();
  // Outside the replay mode, lifting short of the partner loses at once and empties the path.
  expect([level.playedResultType, level.all_path_arr[0]]).toEqual(['Lose', []]);
  await until(() => isShown('FailPlate'));
});

test('in the replay mode the cars start with one pair joined and one not, and lose on arrival', async () => {
  const level = await playCars({ runAc_after_replay: true });
  roundA();
  strokeThrough('numB_1', [170, -100]);
  await run(0.4);
  // Both pairs are settled, though one is short, so the car is on its way and nothing is lost yet.
  expect([find('numB_1')!.y > -300, level.gameOver]).toEqual([true, false]);
  await run(1);
  // After the loss the car is at -310 again, no longer on its line.
  expect([find('numB_1')!.y, level.playedResultType]).toEqual([-310, 'Lose']);
  await until(() => isShown('FailPlate'));
});

test('the wand wipes the lines and swaps the ends', async () => {
  const level = await playCars();
  roundA();
  strokeThrough('magic_wand', [0, 0]);
  // Long enough for the swap, which takes 0.3.
  await run(0.6);
  expect([find('numA_2')!.x, isShown('magic_wand')]).toEqual([-170, false]);
  strokeThrough('numB_1', 'numB_2');
  // Had the wiped line of pair A still counted, this one would be the second and start the cars.
  expect(level.moveAction).toBe(false);
  strokeThrough('numA_1', 'numA_2');
  await won();
});

test('a car that turns faces along its line', async () => {
  const level = await playCars({ need_to_rotate_by_car: true, need_to_rotate_by_car_horizontal_flip: false });
  const [start, car] = [find('numA_1')!, level.prefab_carr_Arr[0]];
  roundA();
  strokeThrough('numB_2', 'numB_1');
  // Up the left side the car faces 90 degrees, and on the way across 0.
  await until(() => start.y > 150);
  expect(car.angle).toBeCloseTo(90);
  await until(() => start.x > 0);
  expect(car.angle).toBeCloseTo(0);
  await won();
  // The last leg goes down. The sine is compared because -90 and 270 are the same direction.
  expect(Math.sin((car.angle * Math.PI) / 180)).toBeCloseTo(-1);
});

test('a wrapper that looks left is mirrored to go right, but not by a tremble', async () => {
  const level = await playCars();
  const car = new Node();
  const wrapper = Object.assign(car.addChild(new Node('wrapper')), { scaleX: 2 });
  // At 10 and 20 it is within 15 of the first reference, 10. At 40 it is 30 away and flips, and
  // the reference becomes 20. The step to 38 is too short, and 10 is again too near.
  const xs = [0, 10, 20, 40, 38, 10];
  const scales = xs.slice(1).map((x, i) => {
    level.rotate_car_3(car, { x, y: 0 }, { x: xs[i], y: 0 });
    return wrapper.scaleX;
  });
  expect([scales, car.scaleX]).toEqual([[2, 2, -2, -2, -2], 1]);
  // Now 40 from the reference and going left, so the scale turns positive again.
  level.rotate_car_3(car, { x: -20, y: 0 }, { x: 10, y: 0 });
  expect(wrapper.scaleX).toBe(2);
});

test.each([false, true])("the frame rate shows in the testers' build only (%s)", async testLevel => {
  // Mocked before the level loads, so that the value is there from the start.
  vi.spyOn(ProductConfig, 'testLevel', 'get').mockReturnValue(testLevel);
  await playCars();
  expect(isShown('stats')).toBe(testLevel);
});

test('a route of more than a thousand points is driven leg by leg', async () => {
  const level = await playCars();
  const [elementNode, left] = [level.node.addChild(new Node()), [] as number[]];
  // 2002 points make 2001 legs, driven in runs of 1000, 1000 and 1. The indices show that no leg
  // is lost or repeated where the runs join.
  const pointArr = Array.from({ length: 2002 }, (_, x) => ({ x, y: 0 }));
  level.moveToTarget_3({ elementNode, pointArr, speed: 3000, moveCallback: (_next, _current, i) => left.push(i) });
  await run(1);
  expect([elementNode.x, left]).toEqual([2001, [...pointArr.keys()].slice(0, -1)]);
});

test('speeds are matched only for a crossing far from both starts', () => {
  // The ways are counted to the end of the crossed segments, 400 and 200, so the first car needs
  // twice the base speed. With 250 as the safe distance, 200 is too close to a start; the line
  // that ends at -20 never crosses.
  const across = [0, 400].map(x => ({ x, y: 0 }));
  const upTo = (y: number) => [y - 200, y].map(y => ({ x: 50, y }));
  expect(matchedSpeeds([across, upTo(20)], 200, 120)).toEqual([400, 200]);
  expect(matchedSpeeds([across, upTo(20)], 200, 250)).toEqual([200, 200]);
  expect(matchedSpeeds([across, upTo(-20)], 200, 120)).toEqual([200, 200]);
});

test.each([false, true])('a flock grows by those it beats and by gates (no portal: %s)', async off_portal_action => {
  const { level } = await playLevel<LevelFlock>('LevelFlock');
  Object.assign(level, { off_portal_action });
  strokeThrough('numA_1', 'car0', 'car1', 'car2', 'numA_2');
  await won();
  expect(text('numA_1/level')).toBe('11');
  // The leader counts towards its level, so 11 means ten followers.
  expect(level.teammate.children).toHaveLength(10);
  for (const { y } of level.teammate.children) expect(y).toBeGreaterThan(150);
});

test('a stronger enemy turns the flock over, and the level begins anew', async () => {
  const { level } = await playLevel<LevelFlock>('LevelFlock');
  strokeThrough('numA_1', [-240, 120], 'car2', 'numA_2');
  await until(() => level.gameReplay);
  // Nodes scaled to 0 are left out, so only the followers still to be seen are compared.
  const looks = level.teammate.children.filter(node => node.scale).map(({ data }) => data.getData!().dragonNodeName);
  expect([looks, level.loseTime]).toEqual([['black_sheep', 'black_sheep'], 1]);
  await untilPlayable(level);
});
