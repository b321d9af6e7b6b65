/*
 * Takes a save through a whole round in the browser: cheat Gold in, download the record, clear the
 * Gold, paste the file back and compare what is stored.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { call } from '../tools/browser.ts';
import { lookingPage } from './page.ts';

const open = lookingPage();

test('F2 opens the cheats, Gold is typed, and a save goes out as a file and is pasted in', async () => {
  const { page, errors, run, tap, text } = await open('HallTopUIView', { task: 13, items: { 1: 100 } });
  const tester = (name: string, words: string) => call(page, '/src/debug/player.ts', name, words);

  await page.keyboard.press('F2');
  await run(1);
  await tap('goldEditBox');
  // Read as 6 with power 2, that is 600; with the 100 from the start it makes 700, saved below as
  // 7 with power 2.
  await page.keyboard.type('6|2');
  await tap('btnAddGold0');
  expect(await text('GMView/labMoney')).toBe('700');

  // The wait begins before the cheat, or the download could be missed.
  const [file] = await Promise.all([page.waitForEvent('download'), tester('cheat', '获取当前数据')]);
  const save = readFileSync(await file.path(), 'utf8');
  expect(file.suggestedFilename()).toMatch(/^DataFimb/);
  expect(JSON.parse(save).ItemBNCtrl.secret.ItemList).toContainEqual({ id: 1, num: 7, power: 2 });

  await tester('cheat', '清理金币');
  await tester('editBeside', '导入数据(手机)');
  await page.keyboard.insertText(save);
  await tester('cheat', '导入数据(手机)');
  const stored = await page.evaluate(() => sessionStorage.getItem('ItemBNCtrl'));
  expect([JSON.parse(stored!), errors]).toEqual([JSON.parse(save).ItemBNCtrl, []]);
});
