import { afterAll, beforeAll, expect, test } from 'vitest';
import { call, type Game, openGame } from '../tools/browser.ts';

let game: Game;
const complaints: string[] = [];
beforeAll(async () => {
  game = await openGame(text => complaints.push(text));
});
afterAll(() => game?.close());

test('the page opens on a phone and draws its first scene', async () => {
  const page = await game.open();
  await call(page, '/tools/door.ts', 'ready');
  expect(await call(page, '/tests/player.ts', 'isShown', 'Canvas')).toBe(true);
  const colours = await page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!;
    const copy = new OffscreenCanvas(64, 64).getContext('2d')!;
    await new Promise(requestAnimationFrame);
    copy.drawImage(await createImageBitmap(canvas), 0, 0, 64, 64);
    return new Set(new Uint32Array(copy.getImageData(0, 0, 64, 64).data.buffer)).size;
  });
  expect(colours).toBeGreaterThan(4);
  expect(complaints).toEqual([]);
});
