/*
 * Plays a new player's first tasks in a browser with touches and mouse moves at screen
 * coordinates. The functions of tests/player.ts run inside the page: one tells where a node is,
 * another lets game time pass. Each gesture is followed by such a run, so that the game has dealt
 * with it before the next place is asked for.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { call, type Game, openGame } from '../tools/browser.ts';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

const player = <T>(page: Page, name: string, ...args: unknown[]) => call<T>(page, '/tests/player.ts', name, ...args);
/** In long frames: each is drawn, which takes its time here. */
const run = (page: Page, seconds: number) => player(page, 'run', seconds, 0.1);
const placeOf = (page: Page, name: string) => player<{ x: number; y: number }>(page, 'placeOf', name);

test('fingers mend the room and find the store', async () => {
  const errors: string[] = [];
  const page = await game.open(() => {}, '?look=&still');
  page.on('pageerror', error => errors.push(error.message));
  await call(page, '/tools/look/door.ts', 'ready', 0);
  await run(page, 8);

  const tap = async (name: string, seconds = 0.6) => {
    const { x, y } = await placeOf(page, name);
    await page.touchscreen.tap(x, y);
    await run(page, seconds);
  };
  const drag = async (from: string, to: string) => {
    // Both places are read before the press, as the plank moves with the pointer afterwards.
    const [start, end] = [await placeOf(page, from), await placeOf(page, to)];
    await page.mouse.move(start.x, start.y);
    await page.mouse.down();
    await page.mouse.move(end.x, end.y, { steps: 8 });
    await page.mouse.up();
    await run(page, 2.5);
  };
  const readTalk = async () => {
    // Expects talks of two lines, and gives each 4 seconds to be written out before going on.
    for (let line = 0; line < 2; line++) {
      await run(page, 4);
      await tap('StoryTalkRes/btnFast');
    }
  };

  await tap('StoryLineView/btnSure');
  await readTalk();
  await drag('sprWoodBed', 'boxBadBed');
  await drag('sprWoodWindow', 'boxWindow');
  await readTalk();
  await tap('btnGoout');
  await tap('btnStore');
  expect(await player(page, 'isShown', 'StoreView')).toBe(true);
  expect(errors).toEqual([]);
});
