/*
 * Checks the list, sorting, default, map, queue and text tools on small data with known results.
 * Tools that work in place run through after, which applies the change and returns the same list,
 * so the expectation sees the changed list and not the tool's return value.
 */
import { expect, test } from 'vitest';
import { EncryUtils } from '../words/EncryUtils.ts';
import { Hauffman } from '../words/Hauffman.ts';
import { Array2DUtils } from './Array2DUtils.ts';
import { ArrayUtils } from './ArrayUtils.ts';
import { Data2DUtils } from './Data2DUtils.ts';
import { Map2DUtils } from './Map2DUtils.ts';
import { ObjectUtils } from './ObjectUtils.ts';
import { PriorityQueue } from './PriorityQueue.ts';
import { Sort2DUtils } from './Sort2DUtils.ts';
import { SortUtils } from './SortUtils.ts';

/** The list after a change in place. */
const after = <T>(list: T[], change: (list: T[]) => unknown): T[] => {
  change(list);
  return list;
};

test('lists are split, with and without filling up', () => {
  const list = [1, 2, 3, 4, 5];
  expect(ArrayUtils.splitArray(list, 2)).toEqual([[1, 2], [3, 4], [5]]);
  expect(Array2DUtils.splitArray(list, 2)).toEqual([
    [1, 2],
    [3, 4],
    [5, undefined],
  ]);
  // Compares identity: a size of 1 makes no copy.
  expect(ArrayUtils.splitArray(list)).toBe(list);
});

test('lists are changed in place', () => {
  expect(after(['a', 'b', 'c'], ArrayUtils.pop)).toEqual(['b', 'c']);
  // The number 2 and the text "2" count as equal, and the first one stays.
  expect(after<unknown>([1, 1, 1, 2, '2'], ArrayUtils.removeRepeat)).toEqual([1, 2]);
  // The third object is a different one with the same JSON, so the set of seen texts does not grow
  // and it is dropped.
  expect(after([{ a: 1 }, { a: 2 }, { a: 1 }], ArrayUtils.removeRepeatObj)).toEqual([{ a: 1 }, { a: 2 }]);
  expect(after([...'abcde'], list => Array2DUtils.removeFronIndex(list, 2)).join('')).toBe('cde');
  // The end -2 means index 3, and that element is kept as well.
  expect(after([...'abcde'], list => Array2DUtils.removeFronIndex(list, 1, -2)).join('')).toBe('bcd');
  // Indexes 0 and 2 go. The test would fail if indexes moved up while elements were being removed.
  expect(after([1, 2, 3, 4], list => ArrayUtils.safeRemove(list, index => index % 2 === 0))).toEqual([2, 4]);
  // Asking for more than there is empties the list. Without the clamp to 0, splice(-2) would leave
  // the 1.
  expect(after([1, 2, 3], list => ArrayUtils.removeFromLast(list, 5))).toEqual([]);
  expect(after([1, 2, 3], list => ArrayUtils.removeVal(list, 9))).toEqual([1, 2, 3]);
  expect(ArrayUtils.isInside(['3'], 3)).toBe(true);
  expect(ArrayUtils.keyOf([], 3)).toBeNull();
});

test('sorts', () => {
  const rows = ['b1', 'a1', 'b2', 'a2'];
  // The comparison looks at the letter alone, so the digits show that equal elements keep their
  // order.
  expect(Sort2DUtils.insertionSort([...rows], (previous, current) => previous[0] > current[0])).toEqual([
    'a1',
    'a2',
    'b1',
    'b2',
  ]);
  // The two sorts get opposite conditions: swapping when the earlier is smaller sorts downwards,
  // when it is larger upwards.
  expect(after([2, 3, 1], list => SortUtils.BubbleSort(list, (a, b) => a < b))).toEqual([3, 2, 1]);
  expect(ArrayUtils.bubbleSort([2, 3, 1], (left, right) => left > right)).toEqual([1, 2, 3]);
});

test('reads with defaults', () => {
  expect([0, Number.NaN, null, undefined].map(value => Data2DUtils.getSafeValue(value, 5))).toEqual([0, 5, 5, 5]);
  const counts = ObjectUtils.createDict(0);
  // The increment reads the default 0 and then stores 1 as an own key.
  counts.apple++;
  // An inherited name such as toString also reads as 0, and reading it adds no key.
  expect([counts.apple, counts.toString, Object.keys(counts)]).toEqual([1, 0, ['apple']]);
});

test('clears what is absent at every depth', () => {
  const record = { a: null, b: { c: undefined, d: 0 }, e: [1, null] };
  Map2DUtils.clearAllNull(record);
  // The deleted list entry is a hole, which JSON writes as null; this shows that the list kept its
  // length.
  expect(JSON.stringify(record)).toBe('{"b":{"d":0},"e":[1,null]}');
});

test('a queue serves the lowest priority first, equal ones as they came', () => {
  const queue = new PriorityQueue<{ name: string }>();
  for (const [name, priority] of [
    ['a', 2],
    ['b', 1],
    ['c', 2],
    ['d', 0],
  ] as const)
    queue.insert({ name }, priority);
  // This entry has the lowest priority and would otherwise come out first.
  queue.removeItemByName('d');
  expect([queue.pop(), queue.pop(), queue.pop()].map(entry => entry?.ele.name)).toEqual(['b', 'a', 'c']);
});

test('packs and unpacks texts', () => {
  const packer = new Hauffman();
  // The tree takes 19 bits: 0 for the root, then 1 and eight bits for b and the same for a. The
  // letters add 110, and two zeros fill the 22 bits up to three characters.
  expect([...packer.compress('aab')].map(letter => letter.charCodeAt(0))).toEqual([88, 172, 56]);
  const text = 'the quick brown fox jumps over the lazy dog, '.repeat(20);
  expect(packer.compress(text).length).toBeLessThan(text.length * 0.65);
  // The length cuts off letters that the filling bits might add.
  expect(packer.decompress(packer.compress(text), text.length)).toBe(text);
});

test('reads marked texts', () => {
  const key = 'abcdefghijk';
  // XOR is its own inverse, so the test hides the text the way it is read. Its 13 letters outrun
  // the key of 11, which also tests the repetition.
  const hidden = [...'hello, people'].map((letter, i) => letter.charCodeAt(0) ^ key.charCodeAt(i % 11));
  const text = `MARK1234567${key}1234567890123${String.fromCharCode(...hidden)}`;
  expect(EncryUtils.decryptV2(text, 'MARK')).toBe('hello, people');
  expect(
    EncryUtils.decryptV2ByBytes(
      [...text].map(letter => letter.charCodeAt(0)),
      'MARK',
    ),
  ).toBe('hello, people');
  // A different mark returns the text unchanged.
  expect(EncryUtils.decryptV2(text, 'OTHER')).toBe(text);
});
