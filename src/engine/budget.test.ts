/*
 * Drives a budget with things of 10 bytes, named by letters, and reads the order in which they
 * were freed as one string. Each word given to `use` is one moment, with all its letters in use
 * together.
 */
import { expect, test } from 'vitest';
import { Budget } from './budget.ts';

const setUp = (limit: number) => {
  const budget = new Budget(limit);
  const freed: string[] = [];
  const things = Object.fromEntries([...'abcde'].map(name => [name, { bytes: 10, free: () => freed.push(name) }]));
  const use = (...moments: string[]) => {
    for (const names of moments) budget.use(new Set([...names].map(name => things[name])));
  };
  return { budget, things, use, freed: () => freed.join('') };
};

// In the second row a is used again, which leaves the order b, c, a, d at 40 bytes; freeing b
// brings that to 30.
test.each([
  ['nothing goes while all fits', 'a b c', '', 30],
  ['what was used longest ago goes, and no more than it takes', 'a b c a d', 'b', 30],
  ['what is in use stays beyond the limit', 'e abcd', 'e', 40],
  ['and goes when it no longer is', 'abcd d', 'a', 30],
  ['what was freed may come again', 'a b c d a', 'ab', 30],
])('%s', (_, moments, gone, bytes) => {
  const { budget, use, freed } = setUp(30);
  use(...moments.split(' '));
  expect([freed(), budget.bytes]).toEqual([gone, bytes]);
});

test("what can't be freed takes room until its owner removes it", () => {
  const { budget, use, freed } = setUp(30);
  const letters = { bytes: 20 };
  budget.add(letters);
  use('a', 'b');
  expect(freed()).toBe('a');
  budget.freeAll();
  expect([freed(), budget.bytes]).toEqual(['ab', 20]);
  budget.remove(letters);
  expect(budget.bytes).toBe(0);
});

test('what is held goes last, until all its holders have released it', () => {
  const { budget, things, use, freed } = setUp(20);
  const [first, second] = [budget.hold(things.a), budget.hold(things.a)];
  first();
  // The same release counts once, else it would end the second hold as well.
  first();
  use('a', 'b', 'c');
  expect(freed()).toBe('b');
  second();
  use('d');
  expect(freed()).toBe('ba');
  // the limit holds all the same
  budget.hold(things.d);
  // b and e are needed and fill the 20 bytes, so c goes first and then d, though it is held.
  use('be');
  expect([freed(), budget.bytes]).toEqual(['bacd', 20]);
});
