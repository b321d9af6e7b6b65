/*
 * Follows one burst of money from ring to counter on a stepped clock, then starts a second to see
 * the pieces reused.
 */
import { expect, test } from 'vitest';
import { loop, Node, Sprite } from '#engine';
import { playHall } from '../../../tests/play.ts';
import { ComFlyMoney } from '../index.ts';

test('money bursts in a ring, flies to the counter and is used again', async () => {
  const game = await playHall();
  const canvas = game.find('Canvas')!;
  const [layer, sprMoney, endNode] = ['layer', 'sprMoney', 'end'].map(name => canvas.addChild(new Node(name)));
  sprMoney.addComponent(Sprite);
  sprMoney.active = false;
  // Halves the end's place in the layer: 200, 600 becomes 100, 300.
  layer.scale = 2;
  endNode.position = { x: 200, y: 600 };
  const flight = canvas.addComponent(ComFlyMoney, { parentNode: layer, sprMoney, endNode });
  await game.run(0.1);

  const ring = new Set<number>();
  flight.playFlyMoneyAnim();
  const pieces = [...layer.children];
  expect(pieces).toHaveLength(10);
  for (let i = 0; i < 60; i++) {
    loop.step(0.005);
    for (const piece of pieces) ring.add(Math.round(Math.hypot(piece.x, piece.y)));
  }
  expect(ring).toContain(180);
  // With the 0.3 s above this makes 0.68 s, just over the longest flight of 0.27 + 0.1 + 0.3 =
  // 0.67 s.
  await game.run(0.38, 0.01);
  for (const piece of layer.children) {
    expect(piece.x).toBeCloseTo(100);
    expect(piece.y).toBeCloseTo(300);
  }
  await game.run(0.1);
  expect(layer.children).toEqual([]);

  flight.playFlyMoneyAnim(null, { totalMoneyNum: 12, radius: 100, maxRadius: 120 });
  expect(layer.children).toHaveLength(12);
  // Ten come from the pool, two are new copies.
  expect(layer.children.filter(piece => pieces.includes(piece))).toHaveLength(10);
});
