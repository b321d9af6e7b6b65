/*
 * Plays the dressing level by hand and by itself, and checks what the figures wear by the display
 * of their slots, where -1 is empty. The test by hand follows the first three pairs; the others
 * run the level to both of its ends and draw many losing answers.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import { DBone2DUtils } from '#framework';
import { expectErrors } from '../../../../tests/log.ts';
import { playMove } from '../../../../tests/office.ts';
import { playLevel, until } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import type { LevelVosk2_8 } from './LevelVosk2_8.ts';

const enter = async () => (await playLevel<LevelVosk2_8>('LevelVosk2_8', { task: 40 })).level;
const worn = (figure: Node, ...slots: string[]) => slots.map(slot => DBone2DUtils.getSlot(figure, slot)!.displayIndex);

test('of a pair only the first tap counts, and her sleeves follow her arms', async () => {
  const level = await enter();
  const sleeves = () => worn(level.skeWoman2, 'neiyishou_1', 'neiyishou_7', 'neiyishou_3', 'neiyishou_5');
  await run(3.5);
  await playMove({ tap: 'pair1/itemLeft' });
  // The pair has been answered by now, so this tap must change nothing: she keeps the summer hair,
  // display 0, and no item is complete.
  await playMove({ tap: 'pair1/itemRight', wait: 4 });
  expect([worn(level.skeWoman2, 'toufa_1'), level.getItemAmountByCompletType()]).toEqual([[0], 0]);
  // She has no jumper before the second pair, so all her sleeves are empty.
  expect([isShown('pair2'), sleeves()]).toEqual([true, [-1, -1, -1, -1]]);
  await playMove({ tap: 'pair2/itemRight', wait: 1 });
  // The right side raises her second arm and lets the first hang, and both sleeves show the warm
  // jumper, 1.
  expect(sleeves()).toEqual([-1, 1, 1, -1]);
  await run(3);
  await playMove({ tap: 'pair3/itemLeft', wait: 1 });
  // The left coat is the summer one, 2, now with the first arm raised. Two seconds later both arms
  // hang in the same coat.
  expect(sleeves()).toEqual([2, -1, -1, 2]);
  await run(2);
  expect(sleeves()).toEqual([-1, 2, -1, 2]);
});

// An outfit has 1 for a warm thing, but the shoes are the other way round. So all sides right ends
// in 0, and in the second row the wrong last side ends in 1.
test.for([
  { sides: [1, 1, 1, 0, 0, 1, 1], outfit: [1, 1, 1, 1, 1, 1, 0], panel: 'MiniGameWinPnl' },
  { sides: [0, 1, 0, 1, 0, 1, 0], outfit: [0, 1, 0, 0, 1, 1, 1], panel: 'MiniGameFailPnl' },
])('playing itself to $panel, she goes out in what was picked', async ({ sides, outfit, panel }) => {
  const level = await enter();
  level.openAiForTest(panel === 'MiniGameWinPnl', sides);
  expectErrors(/bar2/);
  await until(() => isShown('autoPlayButton'));
  expect(isShown('testNode')).toBe(false);
  await until(() => isShown(panel), 60);
  expect(worn(level.skePeople, 'toufa_1', 'dadi_1', 'yifu_1', 'wazi_1', 'bao_1', 'kuai_1', 'xie_1')).toEqual(outfit);
  expect(level.getTimeMgr().getCurTime()).toBeLessThan(180);
});

test('answers that are meant to lose never win by chance', async () => {
  const level = await enter();
  // The losing sides are drawn by chance, so a single draw would prove little.
  const drawn = Array.from({ length: 1000 }, () => level.getAnswerData(false).join(''));
  expect(drawn).not.toContain(level.getAnswerData(true).join(''));
});
