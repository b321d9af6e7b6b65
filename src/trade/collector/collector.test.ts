/*
 * Plays the street buyer's request from start to end in a running game: a set of items is listed,
 * the price may be raised by videos, and the whole set is delivered for gold. Tests enter through
 * goOut, which starts at a chosen task with no gold, so what is held afterwards comes from the
 * sale. Prices follow one rule throughout: the base sum times 1.1, plus 0.4 of the base for each
 * granted raise, five at most. Restarts check what is saved, and held videos check late answers.
 */
import { expect, test, vi } from 'vitest';
import { touch } from '#engine';
import { qel, TipsUtils, ViewInfo } from '#framework';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { playHall, restart, until } from '../../../tests/play.ts';
import { press, scrollTo } from '../../../tests/player.ts';
import { record } from '../../../tests/saves.ts';
import { holdVideos } from '../../../tests/videos.ts';
import { sellToBuyer } from './player.ts';

const Gold = 1;
const goldSet = { 509: 1, 510: 1, 511: 1 };
const held = (id: number) => qel.ItemGameMgr.getItemAmount(id).getSimpleNumber();
const listed = () => qel.ShoppingListMgr.getShoppingList().map(({ id }) => id);

/**
 * The given items are spread last, so a test may override the empty purse, while storage puts
 * saved records in place before the start.
 */
const goOut = async (task: number, items = {}, storage = {}) => {
  const game = await playHall({ task, items: { [Gold]: 0, ...items }, storage });
  await press('btnGoout');
  return game;
};

// For task 13 the base is 300,000: without raises 300,000 × 1.1 = 330,000, and with five 300,000 ×
// (1.1 + 5 × 0.4) = 930,000.
test.each([
  [13, [509, 511], 0, 330_000],
  [13, [509, 511], 5, 930_000],
  [19, [519, 522], 1, 1_200_000],
  [22, [523, 526], 0, 2_145_000],
  [27, [527, 531], 5, 12_400_000],
  [35, [540, 546], 0, 31_900_000],
  [44, [560, 564], 2, 4_560_000_000],
])('task %i: the set %j with %i raises brings %i, once', async (task, [first, last], raises, pay) => {
  const set = Array.from({ length: last - first + 1 }, (_, i) => first + i);
  // Two of each are given, so that a second delivery would be possible and would show up as a
  // count below one.
  let game = await goOut(task, Object.fromEntries(set.map(id => [id, 2])));
  expect(listed()).toEqual(set);
  await sellToBuyer(raises);
  expect([game.isShown('NPCCollectView'), game.isShown('btnNPCCollect')]).toEqual([false, false]);
  game = await restart(game);
  const gains = vi.fn();
  qel.EventLemb.eventOn('NPCCollectUploadItem', gains);
  // Asked again after the restart, the delivery must neither report a gain nor pay, which shows
  // that it was saved as done.
  qel.NPCCollectMgr.requireUploadItem();
  expect(gains).not.toHaveBeenCalled();
  expect(held(Gold)).toBe(pay);
  expect(set.map(held)).toEqual(set.map(() => 1));
  expect([listed(), qel.NPCCollectMgr.getUpPrecent()]).toEqual([[], 0.1]);
});

test('the gold set pays for the ice cave, and that ends task 13', async () => {
  await goOut(13, goldSet);
  // Two raises make 300,000 × 1.9 = 570,000, the only gold there is for the purchase that follows.
  await sellToBuyer(2);
  await press('btnUnderWater', 'btnSign');
  await until(() => qel.MainTaskMgr.isTaskFinish(13));
});

test('the list tells what is missing and where it is found; half a set is refused', async () => {
  const game = await goOut(13, { 509: 1 });
  await press('btnNPCCollect');
  const rows = game.find('NPCCollectView/content')!.children;
  const texts = ['labName', 'labCur', 'labNeed', 'labPrice', 'labCollectPrice', 'labUpPrecent', 'labDesc'];
  expect(texts.map(name => game.text(`NPCCollectView/row/${name}`))).toEqual([
    '黄金项链',
    '0',
    '/1',
    '10万',
    '11万',
    '+10%',
    '垃圾站产出',
  ]);
  // Only the first item is in the bag, so its count has one colour and the two missing ones share
  // the other.
  expect(rows.map(row => row.find('labCur')!.color)).toEqual([0x53a233, 0xe15737, 0xe15737]);
  // After the second tap only the third row may show its place, so opening one hint has to close
  // the one before.
  for (const asked of [rows[0], rows[2]]) {
    touch.tap(asked.find('btnAsk')!);
    expect(rows.filter(row => row.find('nodeCollectPlace')!.active).map(row => rows.indexOf(row))).toEqual([
      rows.indexOf(asked),
    ]);
  }
  const tips = vi.spyOn(TipsUtils, 'showTips');
  await press('btnUploadItem');
  expect(tips).toHaveBeenCalledWith('道具不足');
  expect([held(509), held(Gold), game.isShown('NPCCollectView')]).toEqual([1, 0, true]);
});

// The sets of tasks 13 and 22 have three and four items and fit; those of 27 and 35 have five and
// seven, and need the hint.
test.each([
  [13, 0],
  [22, 0],
  [27, 255],
  [35, 255],
])('task %i: a list that is longer than its window says so, until its end is seen', async (task, opacity) => {
  const game = await goOut(task);
  await press('btnNPCCollect');
  const more = game.find('NPCCollectView/nodeMore')!;
  expect(more.opacity).toBe(opacity);
  await scrollTo(game.find('NPCCollectView/content')!.children.at(-1)!);
  expect(more.opacity).toBeLessThan(60);
});

test('only a watched video raises the price, five at most, also when it answers late', async () => {
  const game = await goOut(13);
  await press('btnNPCCollect');
  const answers = holdVideos();
  // All presses come before the first answer, so a limit checked only at the press would let too
  // many raises through.
  await press(...Array(7).fill('btnAdUpPrice'));
  answers.shift()!(false);
  expect(game.text('labTotal')).toBe('收购总价: 33万');
  answers.shift()!(true);
  expect(game.text('labTotal')).toBe('收购总价: 45万');
  await press('NPCCollectView/btnClose');
  // The popup is closed by now, yet the answers still count. Emptying the array here lets the last
  // check prove that one more press asks for no further video.
  for (const answer of answers.splice(0)) answer(true);
  const tips = vi.spyOn(TipsUtils, 'showTips');
  await press('btnNPCCollect', 'btnAdUpPrice');
  expect([game.text('labTotal'), answers]).toEqual(['收购总价: 93万', []]);
  expect(tips).toHaveBeenCalledWith('不能再增加钱了');
});

test.each([
  ['its own', 13, 1, [509, 510, 511]],
  ['a later', 19, 2, [519, 520, 521, 522]],
  ['an idle', 14, null, []],
])('raises survive a start during %s task', async (_, task, request, items) => {
  // Two saved raises give 0.1 + 2 × 0.4 = 0.9, whichever request the task brings, and even when it
  // brings none.
  await playHall({ task, storage: { NPCCollectMgr: record('info', { collectId: 1, adTime: 2 }) } });
  expect([qel.NPCCollectMgr.getCurrCollectId(), listed()]).toEqual([request, items]);
  expect(qel.NPCCollectMgr.getUpPrecent()).toBeCloseTo(0.9);
});

test('the dot shows until the request was seen, and again after a restart', async () => {
  let game = await goOut(13);
  expect(game.isShown('dotNPCCollect')).toBe(true);
  await press('btnNPCCollect', 'NPCCollectView/btnClose');
  expect(game.isShown('dotNPCCollect')).toBe(false);
  game = await restart(game);
  await press('btnGoout');
  expect(game.isShown('dotNPCCollect')).toBe(true);
});

test.each([
  [44, true],
  [35, false],
])('task %i: the bazaar has a dot only for the antiques', async (task, isShown) => {
  const game = await playHall({ task });
  qel.PopupLemb.showView(ViewInfo.HallRichView);
  await game.run(0.6);
  expect(game.find('dotOldStuff')!.active).toBe(isShown);
});

test('the monkey sells the set at most once', async () => {
  const game = await goOut(13, { 509: 2, 510: 2 });
  await press('btnNPCCollect');
  const monkey = new Monkey(dice(2));
  // One kind of the set is missing, so no amount of tapping may sell anything.
  await monkey.play(40, 'btnClose');
  expect([held(509), held(Gold)]).toEqual([2, 0]);
  qel.ItemGameMgr.requireAddItem(511, 2);
  while (!qel.NPCCollectMgr.hadUpload(1)) await monkey.play(0.01, 'btnClose');
  // One more of each item is left after the first sale, so the monkey goes on for a while to try
  // for a second one.
  await monkey.play(10);
  await monkey.leave();
  expect([held(509), game.isShown('NPCCollectView'), monkey.faults]).toEqual([1, false, []]);
});
