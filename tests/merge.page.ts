import { afterAll, beforeAll, expect, test } from 'vitest';
import { call, type Game, openGame } from '../tools/browser.ts';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

test('a real finger that follows the hand gets through the tutorial of the merge game', {
  timeout: 180_000,
}, async () => {
  const errors: string[] = [];
  const page = await game.open(() => {}, '?look=&still');
  page.on('pageerror', error => errors.push(error.message));
  await call(page, '/tools/look/door.ts', 'show', 'level:LevelOxlo81_103', { task: 46, storage: {} }, 1);
  const player = <T>(name: string, ...args: unknown[]) => call<T>(page, '/tests/player.ts', name, ...args);
  const touch = async (name: string, times = 1) => {
    for (let i = 0; i < times; i++) {
      const { x, y } = await player<{ x: number; y: number }>('placeOf', name);
      await page.touchscreen.tap(x, y);
      await player('run', 1.3, 0.1);
    }
  };
  const stacks = () => call<string[]>(page, '/src/levels/merge/player.ts', 'stacks');

  expect(await player('text', '$text')).toBe('点击选择。');
  await touch('sdl_game_hand', 4);
  expect(await stacks()).toEqual(['2*5', '2*3', '2*2', '', '']);
  await touch('sdl_game_hand', 5);
  expect([await stacks(), await player('text', '$text')]).toEqual([['', '', '3*2', '', ''], '这是本关的合成目标！']);
  await touch('gridLayer');
  await touch('sdl_game_hand');
  expect((await stacks()).filter(Boolean).length).toBeGreaterThan(3);
  expect([await player('isShown', 'newPlayer'), errors]).toEqual([false, []]);
});
