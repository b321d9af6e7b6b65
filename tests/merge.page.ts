/*
 * Plays the opening lesson of the merge game in a browser by tapping where the guiding hand
 * points, and checks the stacks or the hint after each stretch. The level opens with an empty
 * save.
 */
import { expect, test } from 'vitest';
import { call } from '../tools/browser.ts';
import { lookingPage } from './page.ts';

const open = lookingPage();

test('a real finger that follows the hand gets through the tutorial of the merge game', async () => {
  const { page, errors, text, tap, isShown } = await open('level:LevelOxlo81_103', { task: 46, storage: {} });
  const touch = async (name: string, times = 1) => {
    for (let i = 0; i < times; i++) await tap(name, 1.3);
  };
  const stacks = () => call<string[]>(page, '/src/levels/merge/player.ts', 'stacks');

  expect(await text('$text')).toBe('点击选择。');
  await touch('sdl_game_hand', 4);
  // Level times count: '2*5' is five cards of level 2.
  expect(await stacks()).toEqual(['2*5', '2*3', '2*2', '', '']);
  await touch('sdl_game_hand', 5);
  expect([await stacks(), await text('$text')]).toEqual([['', '', '3*2', '', ''], '这是本关的合成目标！']);
  await touch('gridLayer');
  await touch('sdl_game_hand');
  expect((await stacks()).filter(Boolean).length).toBeGreaterThan(3);
  expect([await isShown('newPlayer'), errors]).toEqual([false, []]);
});
