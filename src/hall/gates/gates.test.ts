/*
 * Checks the condition lists and the gates against a freshly started hall. Task progress is faked
 * through one spy, while items, purchases and bindings go through the game's own managers. The
 * second test is a single story: its taps build on what earlier steps finished, bought or added,
 * so their order matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { DoorId } from '#data';
import { loop, Node } from '#engine';
import { BaseComponent, ItemConst, qel, ViewInfo, WEvent } from '#framework';
import { type Game, playHall } from '../../../tests/play.ts';

const { Gold } = ItemConst.ItemId;
/**
 * A later call replaces the earlier list of tasks instead of adding to it. Ids are compared as
 * numbers, so '18' matches 18.
 */
const finishTasks = (...tasks: number[]) =>
  vi.spyOn(qel.MainTaskMgr, 'isTaskFinish').mockImplementation(task => tasks.includes(Number(task)));

let game: Game;
beforeEach(async () => {
  vi.restoreAllMocks();
  game = await playHall();
});

test('conditions: all of a list, any of a list', () => {
  finishTasks(1);
  const { isConditionEnoughtWithConditionList: all, isConditionEnoughAnyOnetWithConditionList: any } = qel.ConditionMgr;
  // Each case holds the names, then the answer for all and for any. Null passes both, an empty
  // list only the first; an unknown name fails all without spoiling any.
  const cases: [string[] | null, boolean, boolean][] = [
    [null, true, true],
    [[], true, false],
    [[''], true, false],
    [['完成任务1'], true, true],
    [['完成任务1', '完成任务2'], false, true],
    [['完成任务1', 'nobody knows it'], false, true],
    [['预览错'], true, true],
    [['玩法待更新'], false, false],
  ];
  // The names stand on both sides so that a failing case shows its list.
  for (const [names, isAll, isAny] of cases) expect([names, all(names), any(names)]).toEqual([names, isAll, isAny]);
  // Passing false asks for the unmet ones: task 1 is finished, and the unknown name is left out.
  expect(qel.ConditionMgr.getConditionList(['完成任务1', '完成任务2', 'nobody knows it'], false)).toEqual([
    '完成任务2',
  ]);
});

test('a gate shows its button, offers the company first, then asks for the task and the letter', async () => {
  const com = new Node('hall').addComponent(BaseComponent);
  loop.scene!.addChild(com.node);
  const opened: string[] = [];
  const bind = (key: DoorId) => {
    const btn = new Node(`btn${key}`);
    btn.setSize(60, 60);
    com.node.addChild(btn);
    qel.FunctionStatusMgr.onClick(com, btn, key, () => opened.push(key));
    return btn;
  };
  const tap = async (btn: Node) => {
    await game.run(0.2);
    btn.emit('touch-end', {} as never);
  };
  const refused = vi.fn();
  qel.EventLemb.eventOn(WEvent.ConditionNotEnough, refused);
  expect([bind('ExpressView').active, bind('HillView').active]).toEqual([false, true]);

  finishTasks();
  const fish = bind('FishView');
  await tap(fish);
  expect([opened, refused.mock.calls]).toEqual([[], [[['完成任务18']]]]);
  finishTasks(18, 35);
  // Replaced so that the offer is recorded but not opened.
  const shown = vi.spyOn(qel.PopupLemb, 'showView').mockImplementation(() => {});
  await tap(fish);
  expect(shown.mock.calls).toEqual([[ViewInfo.BuyCompanyView, 'FishView']]);
  qel.ItemGameMgr.requireAddItem(Gold, 2_500_000);
  qel.BuyCompanyMgr.requireBuyCompany('FishView');
  await tap(fish);
  expect(opened).toEqual(['FishView']);

  const rich = bind('HallRichView');
  await tap(rich);
  // Without item 553 the door stays shut and the list keeps its one entry.
  expect(opened).toEqual(['FishView']);
  qel.ItemGameMgr.requireAddItem(553, 1);
  await tap(rich);
  expect(opened).toEqual(['FishView', 'HallRichView']);
  // The door only looks for the item, so passing must not have spent it.
  expect(qel.ItemGameMgr.has(553)).toBe(true);
});
