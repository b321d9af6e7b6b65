/*
 * Looks at the game in a browser as a player would: whether a picture is there, whether it
 * outlasts changes of size, and whether a finger can close a screen. A picture is judged by its
 * number of different colours after shrinking, as an empty canvas has hardly any. The tests share
 * one opened game but take a page each; the last one serves the built game itself.
 */
import type { Page } from 'playwright-core';
import { preview } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { call, type Game, openGame, patience } from '../tools/browser.ts';
import { handOn } from './page.ts';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

/** How many colours the game shows at the moment, seen from afar. */
const countColours = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    await new Promise(requestAnimationFrame);
    const picture = await createImageBitmap(document.querySelector('canvas')!);
    const copy = new OffscreenCanvas(64, 64).getContext('2d')!;
    copy.drawImage(picture, 0, 0, 64, 64);
    // Reads the four bytes of a pixel as one number, so the set holds each colour once: 1 for a
    // blank canvas, at most 64 × 64 = 4096.
    return new Set(new Uint32Array(copy.getImageData(0, 0, 64, 64).data.buffer)).size;
  });

test('a phone shows the launch picture, all of it', async () => {
  const complaints: string[] = [];
  const page = await game.open(text => complaints.push(text), '?look=main/MainScene.scene');
  await call(page, '/tools/look/door.ts', 'ready', 1);
  expect(await call(page, '/tests/player.ts', 'isShown', 'Canvas')).toBe(true);
  expect(await countColours(page)).toBeGreaterThan(100);
  expect(complaints).toEqual([]);
});

test('the picture stays when bars slide in and out and when the phone is turned', async () => {
  const page = await game.open(() => {}, '?look=main/MainScene.scene');
  await call(page, '/tools/look/door.ts', 'ready', 1);
  // observes after the game does, so that it sees what that has done to the canvas
  await page.evaluate(() => {
    const copy = new OffscreenCanvas(64, 64).getContext('2d')!;
    const colours: number[] = [];
    new ResizeObserver(() => {
      copy.drawImage(document.querySelector('canvas')!, 0, 0, 64, 64);
      colours.push(new Set(new Uint32Array(copy.getImageData(0, 0, 64, 64).data.buffer)).size);
    }).observe(document.getElementById('game')!);
    // The strings evaluated below see only the page's globals, so the list has to become one.
    Object.assign(globalThis, { colours });
  });
  const sizes = [
    [390, 844],
    [390, 744],
    [390, 844],
    [844, 390],
  ];
  for (const [i, [width, height]] of sizes.entries()) {
    await page.setViewportSize({ width, height });
    // Waits until there are more records than earlier sizes, at i = 2 at least three. Without a
    // wait, quick changes could melt into one notice.
    await page.waitForFunction(`colours.length > ${i}`);
  }
  // The smallest count decides, so a single blank moment fails the test.
  expect(await page.evaluate('Math.min(...colours)')).toBeGreaterThan(100);
});

test("a finger's tap closes a screen", async () => {
  const page = await game.open(() => {}, '?look=AllView/StoryLineDescView');
  await call(page, '/tools/look/door.ts', 'ready', 1);
  const { isShown, tap } = await handOn(page);
  expect(await isShown('StoryLineDescView')).toBe(true);
  await tap('StoryLineDescView/btnClose', 1);
  expect(await isShown('StoryLineDescView')).toBe(false);
});

test('the built game runs from any folder of a plain web server', async () => {
  // Serves the finished build, which must therefore exist already. Port 0 lets the system choose a
  // free one, and resolvedUrls tells which.
  const server = await preview({ base: '/some/folder/', preview: { host: '127.0.0.1', port: 0 }, logLevel: 'warn' });
  const complaints: string[] = [];
  const page = await game.browser.newPage();
  page.on('pageerror', error => complaints.push(error.message));
  page.on('requestfailed', request => complaints.push(request.url()));
  // Goes on as soon as the server has answered; the poll below does the waiting for the picture.
  await page.goto(server.resolvedUrls!.local[0], { waitUntil: 'commit' });
  await expect.poll(() => countColours(page), { timeout: patience }).toBeGreaterThan(100);
  expect(complaints).toEqual([]);
  await page.close();
  await server.close();
});
