/*
 * Plays each screw board to its win while a watcher looks at the planks on every frame, then plays
 * ten dealt games with a careful player who may lose. Each test begins in a freshly opened hall.
 * The landing listener and the watcher are set up after the board is entered but before it is
 * played, so they see the whole game.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, loop } from '#engine';
import { qel } from '#framework';
import { playHall } from '../../../tests/play.ts';
import { screwLevels } from '../entry/MiniGameConfig.ts';
import { careful, enterBoard, playBoard } from './player.ts';

beforeEach(async () => void (await playHall()));

test.each(screwLevels.map((_, i) => i + 1))('board %i is won by touch, soon after its last screw', async number => {
  const { blocks } = (await enterBoard(number)).VeRuvArGame;
  let lastLanding = 0;
  qel.EventLemb.on('moveToByHole_nail_LiftDown', () => (lastLanding = clock.now()));
  // a plank's hole that has slipped off its screw, or a plank that has sunk into one of its own layer
  let [slip, sinkings] = [0, 0];
  loop.everyFrame(() => {
    const shown = blocks.filter(({ node }) => node.activeInHierarchy);
    for (const block of shown.filter(moving => moving.getRigidBody()!.awake))
      for (const { node, nail } of block.blockJointMgr.getHoleJointList()) {
        // A hole without a screw is compared with itself, so it adds a distance of 0.
        const [hole, screw] = [node.worldPosition, (nail?.node ?? node).worldPosition];
        slip = Math.max(slip, Math.hypot(hole.x - screw.x, hole.y - screw.y));
        if (shown.some(other => other !== block && other.groupId === block.groupId && other.isIntersectByPoint(hole)))
          sinkings++;
      }
  });
  await playBoard();
  // Measured from the last landing event; if none came, `lastLanding` would still be 0.
  expect(clock.now() - lastLanding).toBeLessThan(3000);
  expect(slip).toBeLessThan(12);
  expect([sinkings, blocks.filter(block => !block.isDestory).length]).toEqual([0, 0]);
});

test('a careful player seldom needs a video', async () => {
  let losses = 0;
  // Deals 2 to 11 enter boards 8, 12 and so on up to 44; two losses still pass.
  for (let deal = 2; deal < 12; deal++) {
    await enterBoard(deal * 4, deal);
    losses += await playBoard(careful, false);
  }
  expect(losses).toBeLessThan(3);
});
