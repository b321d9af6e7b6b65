/*
 * Opens a level in a browser page, counts the colours of its captured picture, of which a blank
 * one would have few, and types feedback with the page's keyboard.
 */
import { expect, test } from 'vitest';
import { call } from '../tools/browser.ts';
import { lookingPage } from './page.ts';

const open = lookingPage();

test('a level has a picture of the screen, and feedback is typed over it', async () => {
  const { page, errors, text, tap } = await open('level:LevelVosk2_7');
  expect(await call(page, '/src/hall/social/player.ts', 'capturedColours')).toBeGreaterThan(1000);

  await tap('btnFly', 1);
  await tap('editDetail', 1);
  await page.keyboard.type('stuck');
  await tap('btnSubmit', 1);
  expect([await text('editDetail'), errors]).toEqual(['stuck', []]);
});
