/*
 * Repeats the random deal and checks what must hold for each outcome, not particular colours.
 */
import { expect, test } from 'vitest';
import { expectErrors } from '../../../../tests/log.ts';
import { LevelOxlo422_LSXC_colorCtrl } from './LevelOxlo422_LSXC_colorCtrl.ts';

const deal = (allNailCount: number) => {
  const colors = Object.assign(new LevelOxlo422_LSXC_colorCtrl({ className: 'Board' }), { allNailCount });
  colors.initData();
  return colors;
};

test.each([9, 30, 60])(
  '%i screws come in threes with a box each, the first three of few colours and near the top',
  count => {
    for (let i = 0; i < 200; i++) {
      const { nailList, boxList, curColorList } = deal(count);
      expect(nailList.toSorted()).toEqual(boxList.flatMap(color => [color, color, color]).sort());
      expect(boxList.some((color, at) => color === boxList[at - 1])).toBe(false);
      expect(curColorList.slice(0, 4)).toContain(nailList[0]);
      // The first three are dealt while four of the ten colours are in play, so both partners lie
      // below ceil(count * 4 / 10): with 9 screws, at indexes 1 to 3.
      const near = nailList.slice(0, Math.ceil(count * 0.4));
      expect(near.filter(color => color === boxList[0]).length).toBeGreaterThanOrEqual(3);
    }
  },
);

test('six layers in a row have six tints; a count that is no multiple of three is told', () => {
  expectErrors('钉子数量错误');
  const { layerColorList, nailList } = deal(10);
  // Ten screws make three threes and one left over, which still gets a colour.
  expect([new Set(layerColorList.slice(2, 8)).size, nailList.length]).toEqual([6, 10]);
});
