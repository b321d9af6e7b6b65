/*
 * Plays a sample level through real touches and checks the rules of board, bar, props and labels.
 * `start` deals the same game each time and returns helpers that tap tiles by kind, waiting after
 * each tap until the bar has settled. The last test needs no level and checks the places of thrown
 * tiles alone.
 */
import { expect, test, vi } from 'vitest';
import { middleOf, type Node, touch } from '#engine';
import { RandomUtils } from '#framework';
import { AdUtils } from '#host';
import type { LevelTiles } from '../../../../assets/samples/levels/parts/LevelTiles.ts';
import { untilPlayable } from '../../../../tests/levels.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, press, run } from '../../../../tests/player.ts';
import { gridOf } from './EliminateGridInfo.ts';
import { thrownPlace } from './rules.ts';

const kindsOf = (tiles: Node[]) => tiles.map(tile => gridOf(tile).kind);

/** The sample, dealt without shuffling, so that every run is the same game. */
const start = async () => {
  const shuffle = vi.spyOn(RandomUtils, 'randSortArray').mockReturnValue();
  const { level } = await playLevel<LevelTiles>('LevelTiles');
  shuffle.mockRestore();
  const free = () => level.allItemArr.filter(tile => gridOf(tile).isCanTouch);
  const take = async (...kinds: number[]) => {
    for (const kind of kinds) {
      touch.tap(free().find(tile => gridOf(tile).kind === kind)!);
      // Outlasts the glide of 0.12 seconds as well as the 0.2 + 0.3 seconds in which a triple
      // vanishes.
      await run(0.6);
    }
  };
  /** Never makes a triple. */
  const fillBar = async (count: number) => {
    while (level.allOptionArr.length < count) {
      const bar = kindsOf(level.allOptionArr);
      // Takes only a kind of which the bar holds fewer than two.
      await take(kindsOf(free()).find(kind => bar.filter(other => other === kind).length < 2)!);
    }
  };
  return { level, free, take, fillBar };
};

test('triples vanish until the board is clear', async () => {
  const { level, free, take } = await start();
  expect(level.allItemArr).toHaveLength(36);
  while (level.allItemArr.length) {
    // Tiles in the bar count double, so that begun triples are finished first: two in the bar and
    // one free make 5, three free ones only 3.
    const all = kindsOf([...level.allOptionArr, ...level.allOptionArr, ...free()]);
    const worth = (kind: number) => all.filter(other => other === kind).length;
    expect(level.touchSwitch).toBe(true);
    await take(kindsOf(free()).sort((a, b) => worth(b) - worth(a))[0]);
  }
  expect([level.playedResultType, level.optionLayer.children.length]).toEqual(['Win', 0]);
});

test('a covered tile stays, as does one that the finger leaves; the others join their kind', async () => {
  const { level, free, take } = await start();
  const covered = level.allItemArr[1];
  touch.press(middleOf(covered), covered).release();
  // The finger lets go away from the tile, which is put down at its normal size but not played.
  touch.drag(free()[0], level.optionLayer);
  expect([covered.color, free()[0].scale, level.allOptionArr]).toEqual([0x959494, 1, []]);
  await take(1, 5, 1);
  expect(level.allOptionArr.map(tile => [gridOf(tile).kind, tile.x])).toEqual([
    [1, 0],
    [1, 90],
    [5, 180],
  ]);
});

test('a seventh tile that makes a triple does not lose', async () => {
  const { level, free, take, fillBar } = await start();
  await fillBar(6);
  const bar = kindsOf(level.allOptionArr);
  // First and last index differ only for a kind that is there twice, so this tap completes a
  // triple and 7 - 3 = 4 remain.
  await take(kindsOf(free()).find(kind => bar.indexOf(kind) !== bar.lastIndexOf(kind))!);
  expect([level.touchSwitch, level.allOptionArr.length]).toEqual([true, 4]);
});

test('a full bar is forgiven once, for a video watched to its end', async () => {
  const { level, fillBar } = await start();
  await fillBar(7);
  // Together with the 0.6 seconds after the last tap this passes the 1.5 that the popup waits.
  await run(1);
  // The first video counts as not watched to its end, so the popup must stay and touch remain
  // closed.
  vi.spyOn(AdUtils, 'showVideoLevelTips').mockImplementationOnce(watched => watched?.(false));
  await press('bubbleBtnOk_fail');
  expect([isShown('popupFailLayer'), level.touchSwitch]).toEqual([true, false]);
  await press('bubbleBtnOk_fail');
  expect([isShown('popupFailLayer'), level.allOptionArr.length, level.allItemThrowArr.length]).toEqual([false, 4, 3]);
  // The one revive is used up, so this loss leads to a replay.
  await fillBar(7);
  await untilPlayable(level);
});

test('props come from the store first; a shuffle leaves the bar, the thrown tiles and all places alone', async () => {
  const { level, free, take } = await start();
  await take(1, 5);
  await press('propsThrowThree');
  await take(2);
  // The stored prop is spent and the plus shows, yet no video has been counted.
  expect([isShown('iconAddThrow'), level._curCountPropsThrow]).toEqual([true, 0]);
  const board = level.getAllNormalItemArr();
  const [kinds, places] = [kindsOf(board), board.map(tile => tile.position)];
  // The second press and the tap after it fall into the running shuffle and must have no effect.
  await press('propsDerange', 'propsDerange');
  touch.tap(free()[0]);
  while (!level.touchSwitch) await run(1 / 30);
  expect(board.map(tile => tile.position)).toEqual(places);
  expect(kindsOf(board)).not.toEqual(kinds);
  // Sorted, the kinds are the same as before: they were only redistributed.
  expect(kindsOf(board).sort()).toEqual(kinds.sort());
  expect([kindsOf(level.allItemThrowArr), kindsOf(level.allOptionArr)]).toEqual([[1, 5], [2]]);
  expect(level._curCountPropsDerange).toBe(0);
  // The store is empty now, so this throw comes from a video and raises the count to 1.
  await press('propsThrowThree');
  expect([level.allOptionArr, level._curCountPropsThrow]).toEqual([[], 1]);
});

test('ten labels rise one after another, and begin at their place again when they are reused', async () => {
  const { level } = await start();
  const [layer, done] = [level.particleLayer, vi.fn()];
  for (const round of [1, 2]) {
    level.showMorePrefabLabel(layer, { x: 0, y: 40 }, done);
    await run(0.3);
    // After 0.3 seconds the first label has risen 232 * 0.3 / 0.6 = 116, from 40 to 156; the
    // second, 0.1 seconds later, has risen 77, and the fourth is just starting.
    expect(layer.children.map(({ y }) => y).slice(0, 5)).toEqual(
      [156, 117, 79, 40, 40].map(y => expect.closeTo(y, -1.5)),
    );
    // Brings the time to 1.6 seconds, past the 1.5 at which the last label ends.
    await run(1.3);
    expect([layer.children.length, done.mock.calls.length]).toEqual([0, 10 * round]);
  }
});

test('the third line of thrown tiles lies on the first', () => {
  // Index 5 closes the second line; index 6 opens the third, back in the first cell but one layer
  // up.
  expect([5, 6].map(index => thrownPlace(index, 3))).toEqual([
    { col: 2, line: 1, pair: 0 },
    { col: 0, line: 0, pair: 1 },
  ]);
});
