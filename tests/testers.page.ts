import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { call, type Game, openGame } from '../tools/browser.ts';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

test('F2 opens the cheats, Gold is typed, and a save goes out as a file and is pasted in', {
  timeout: 180_000,
}, async () => {
  const errors: string[] = [];
  const page = await game.open(() => {}, '?look=&still');
  page.on('pageerror', error => errors.push(error.message));
  await call(page, '/tools/look/door.ts', 'show', 'HallTopUIView', { task: 13, items: { 1: 100 } }, 1);
  const player = <T>(name: string, ...args: unknown[]) => call<T>(page, '/tests/player.ts', name, ...args);
  const tester = (name: string, words: string) => call(page, '/src/debug/player.ts', name, words);
  const touch = async (name: string) => {
    const { x, y } = await player<{ x: number; y: number }>('placeOf', name);
    await page.touchscreen.tap(x, y);
    await player('run', 0.3);
  };

  await page.keyboard.press('F2');
  await player('run', 1);
  await touch('goldEditBox');
  await page.keyboard.type('6|2');
  await touch('btnAddGold0');
  expect(await player('text', 'GMView/labMoney')).toBe('700');

  const [file] = await Promise.all([page.waitForEvent('download'), tester('cheat', '获取当前数据')]);
  const text = readFileSync(await file.path(), 'utf8');
  expect(file.suggestedFilename()).toMatch(/^DataFimb/);
  expect(JSON.parse(text).ItemBNCtrl.secret.ItemList).toContainEqual({ id: 1, num: 7, power: 2 });

  await tester('cheat', '清理金币');
  await tester('editBeside', '导入数据(手机)');
  await page.keyboard.insertText(text);
  await tester('cheat', '导入数据(手机)');
  const stored = await page.evaluate(() => sessionStorage.getItem('ItemBNCtrl'));
  expect([JSON.parse(stored!), errors]).toEqual([JSON.parse(text).ItemBNCtrl, []]);
});
