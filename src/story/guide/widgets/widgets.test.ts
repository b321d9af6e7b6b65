/*
 * Plays the tapping and the dragging finger for set times and checks where each stands. Both take
 * their places through initialize before the first frame runs.
 */
import { expect, test } from 'vitest';
import { Node } from '#engine';
import { playHall } from '../../../../tests/play.ts';
import { find, run } from '../../../../tests/player.ts';
import { GuideFingerClick, GuideFingerMove } from './fingers.ts';

const newFinger = async (): Promise<Node> => {
  await playHall({ task: 10 });
  // The parent comes first, as the dragging finger converts its end point through it on start.
  return Object.assign(new Node('finger'), { parent: find('HallTopUIView') });
};
const near = (x: number, y: number) => ({ x: expect.closeTo(x), y: expect.closeTo(y) });

test('a plain finger taps beside its target', async () => {
  const finger = await newFinger();
  const target = find('btnPhone')!;
  finger.addComponent(GuideFingerClick).initialize(target, { x: 10, y: -20 });
  // Down, up and down take 1.8 seconds and the rest lasts until 2.8, so at 2.3 the finger is held
  // at -30.
  await run(2.3);
  expect(finger.worldPosition).toMatchObject(near(target.worldPosition.x + 10, target.worldPosition.y - 20));
  expect(finger.angle).toBeCloseTo(-30);
});

test('a plain finger drags between two places of the world, again and again', async () => {
  const finger = await newFinger();
  finger.addComponent(GuideFingerMove).initialize({ x: 100, y: 200 }, { x: 400, y: 200 }, { x: 0, y: 50 });
  await run(0.85);
  expect(finger.worldPosition).toMatchObject(near(400, 250));
  // One round is 0.6 of moving and 0.5 of waiting; at 1.3 the second round is 0.2 old, near x 200.
  await run(0.45);
  expect(finger.worldPosition.x).toBeLessThan(300);
  expect(finger.worldPosition.y).toBeCloseTo(250);
});
