/*
 * Checks that poly turns number pairs into a closed path and throws on an odd count.
 */
import { expect, test } from 'vitest';
import { poly } from './brush.ts';

test('an outline that lacks a number is an error, not another shape', () => {
  expect(poly([0, 0, 40, 0, 40, 30])).toBe('M0 0L40 0L40 30Z');
  expect(() => poly([0, 0, 40, 0, 40])).toThrow();
});
