/*
 * Writes with one tool and reads with its twin, so a passing test also shows that both look into
 * the same storage.
 */
import { expect, test } from 'vitest';
import { User2DUtils } from './User2DUtils.ts';
import { UserUtils } from './UserUtils.ts';

test('texts, numbers and flags; the twins read an empty flag differently', () => {
  User2DUtils.setVal('flag', '');
  expect([UserUtils.getBool('flag', true), User2DUtils.getBool('flag', true)]).toEqual([true, false]);
  UserUtils.setBool('flag', true);
  expect([UserUtils.getBool('flag'), User2DUtils.getBool('flag')]).toEqual([true, true]);

  expect([UserUtils.getFloatVal('volume'), UserUtils.getFloatVal('volume', 0.5)]).toEqual([0, 0.5]);
  // The 0 is stored as the text "0", which isn't empty, so it wins over the fallback of 0.5.
  UserUtils.setFloatVal('volume', 0);
  expect(UserUtils.getFloatVal('volume', 0.5)).toBe(0);

  UserUtils.setVal('', 'lost');
  expect(User2DUtils.getVal('')).toBeNull();
});
