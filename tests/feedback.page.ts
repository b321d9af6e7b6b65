import { afterAll, beforeAll, expect, test } from 'vitest';
import { call, type Game, openGame } from '../tools/browser.ts';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

test('a level has a picture of the screen, and feedback is typed over it', { timeout: 180_000 }, async () => {
  const errors: string[] = [];
  const page = await game.open(() => {}, '?look=&still');
  page.on('pageerror', error => errors.push(error.message));
  await call(page, '/tools/look/door.ts', 'show', 'level:LevelVosk2_7', {}, 1);
  const player = <T>(name: string, ...args: unknown[]) => call<T>(page, '/tests/player.ts', name, ...args);
  const touch = async (name: string) => {
    const { x, y } = await player<{ x: number; y: number }>('placeOf', name);
    await page.touchscreen.tap(x, y);
    await player('run', 1);
  };
  expect(await call(page, '/src/hall/social/player.ts', 'capturedColours')).toBeGreaterThan(1000);

  await touch('btnFly');
  await touch('editDetail');
  await page.keyboard.type('stuck');
  await touch('btnSubmit');
  expect([await player('text', 'editDetail'), errors]).toEqual(['stuck', []]);
});
