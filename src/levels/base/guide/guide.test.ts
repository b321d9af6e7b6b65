/*
 * Plays a guided level at two screen widths and checks that touches still meet the right targets.
 */
import { expect, onTestFinished, test } from 'vitest';
import { design, screen, touch } from '#engine';
import { enterLevel } from '../../../../tests/levels.ts';
import { playHall } from '../../../../tests/play.ts';
import { find, run } from '../../../../tests/player.ts';

test('the lit holes keep to their targets when the screen changes its shape', async () => {
  onTestFinished(() => screen.resize(design.width, design.height));
  await playHall();
  await enterLevel('LevelGuided');
  for (const [name, width] of [
    ['gift', 820],
    ['crown', 400],
  ] as const) {
    screen.resize(width, 1180);
    await run(1.1);
    // The trophy is not what the step asks for: this tap must do nothing, so the trophy is still
    // there at the end.
    touch.tap(find('trophy')!);
    touch.tap(find(name)!);
    await run(0.1);
  }
  expect(find('things')!.children.map(({ name }) => name)).toEqual(['mail', 'trophy']);
});
