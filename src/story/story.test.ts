/*
 * Checks how main tasks, talks, incidents, rewards, notices and the shopping list work together in
 * a running game. Tests start from a saved state with start or playHall, mock managers with answer
 * or raise events with tell, let game time pass, and look at what is shown or stored. One walks
 * the whole chain of tasks, using a table of chores that fulfils each type of sub-task; the others
 * take single cases such as a failing manager, a restart, a wrong place or a covered screen. Mocks
 * are lifted after each test, but within a test they stay.
 */
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { tables } from '#data';
import { type EventName, type GBigNum, Item2DUtils, MiniTaskType, qel, tbl, ViewInfo, WEvent } from '#framework';
import { enterLevel } from '../../tests/levels.ts';
import { expectErrors } from '../../tests/log.ts';
import { type Game, play, playHall, restart, until } from '../../tests/play.ts';
import { pastPrologue } from '../../tests/saves.ts';
import { hearTalk } from './talks/player.ts';

/** A manager's answers, as if the player had done what they ask. */
const answer = <K extends keyof typeof qel>(manager: K, answers: Partial<(typeof qel)[K]>) => {
  // Methods left out of answers keep their real behaviour, and a second call for the same method
  // replaces the earlier answer.
  for (const [name, said] of Object.entries(answers))
    vi.spyOn(qel[manager] as Record<string, () => unknown>, name).mockImplementation(said as () => unknown);
};
afterEach(() => vi.restoreAllMocks());
const yes = () => true;
const tell = (name: EventName, ...args: any[]) => (qel.EventLemb.emit as (...args: any[]) => void)(name, ...args);
const hold = (ids: number[]) => {
  for (const id of ids) qel.ItemGameMgr.requireAddItem(id, 1);
};

/** What a player does for each type of sub-task. */
const chores: Record<number, (numbers: number[], texts: string[]) => void> = {
  [MiniTaskType.HomeWarming]: () => answer('Home1Mgr', { isWarming: yes }),
  [MiniTaskType.HomeChangeLamp]: () => answer('Home1Mgr', { isLightFinish: yes }),
  // Answers for this one chat alone: the walk through the chain keeps earlier answers, and a plain
  // yes would make a later chat task look done before its turn.
  [MiniTaskType.FinishChat]: ([chat]) => answer('ChatMgr', { isChatFinish: id => id === chat }),
  [MiniTaskType.ToStreeShopSellTV]: () => answer('StreetStallMgr', { getSellOutItemCountById: () => 1 }),
  [MiniTaskType.GetItemList]: hold,
  // Reading the talk is the whole task, so nothing is left to do.
  [MiniTaskType.ChatWithMerchant]: () => {},
  [MiniTaskType.BuyBabyBed]: () => answer('Home1Mgr', { isUseBabyBed: yes }),
  [MiniTaskType.DragMoney]: () => answer('Home3Mgr', { isDragMoneyFinish: yes }),
  [MiniTaskType.ModifyCarTimes]: () => tell('CarModifyAddTimesSucc'),
  [MiniTaskType.LegWashing]: () => answer('Home3Mgr', { isFinishLegWashing: yes }),
  [MiniTaskType.ContractBusiness]: (_, [viewName]) => {
    qel.ItemGameMgr.requireAddItem(1, qel.BuyCompanyMgr.getPrice(viewName));
    qel.BuyCompanyMgr.requireBuyCompany(viewName);
  },
  [MiniTaskType.MarketUnLockGrid]: () => answer('MarketMgr', { isUnlockGridById: yes }),
  [MiniTaskType.LoseBabyToCheckRoom]: () => answer('Home3Mgr', { isCheckRoomFinish: yes }),
  [MiniTaskType.ComposeToLevelScore]: ([score]) => answer('ComposeNumberMgr', { getScore: () => score }),
  [MiniTaskType.ExchangeHallExchangeTime]: ([times]) => answer('ExchangeHallMgr', { getExchangeTime: () => times }),
  [MiniTaskType.FinishStaffTraining]: () => answer('StoryPlotDataMgr', { isFinishPlot: plot => plot === 100 }),
  [MiniTaskType.GraduateSchoolPassLevelTimes]: ([times]) => {
    for (let i = 0; i < times; i++) tell('GraduateSchoolEventPassLevel', 1);
  },
  // The table holds a percentage and the manager gives a fraction: 51 becomes 0.51.
  [MiniTaskType.GroupGuCtrlStock]: ([percent]) => answer('GroupGuMgr', { getMyStockPrecent: () => percent / 100 }),
  [MiniTaskType.GroupLiUnlockCount]: ([count]) => answer('GroupLiMgr', { getUnlockCount: () => count }),
  [MiniTaskType.StoryPlotFinished]: ([plot]) => answer('StoryPlotDataMgr', { isFinishPlot: id => id === plot }),
};

const readTalk = async (game: Game, task: number) => {
  // Stops as soon as the task changes, since the talk then on screen may be the next task's. The
  // limit of thirty taps keeps a talk that does not close from hanging the test.
  for (let taps = 0; game.isShown('StoryTalkRes') && qel.MainTaskMgr.isCurTaskId(task) && taps < 30; taps++) {
    await game.tap('btnFast');
    await game.run(0.15);
  }
};

const start = async (storage?: Record<string, string>) => {
  // Entries in storage override those of pastPrologue, so a test can go on from an earlier game's
  // save.
  const game = await play({ storage: { ...pastPrologue, ...storage } });
  await game.run(6);
  qel.PopupLemb.show(ViewInfo.HallTopUIView);
  await game.run(1);
  return game;
};

test('every main task leads to the next, pays once, and leaves nothing waiting', async () => {
  const game = await start();
  answer('PlayerPlaceMgr', { isPlace: yes });
  const accepted: number[] = [];
  const rewards: string[] = [];
  let described = 0;
  qel.EventLemb.eventOn('MainTaskAcceptMainTask', id => accepted.push(id));
  qel.EventLemb.eventOn('MainTaskShowMainTaskDesc', () => described++);
  qel.EventLemb.eventOn(WEvent.ChatRewardItem, (id, amount) =>
    rewards.push(`${id}: ${(amount as GBigNum).formatString()}`),
  );
  qel.ItemGameMgr.requireAddItem(1, 8000);

  expect(qel.MainTaskMgr.getCurrMainTaskId()).toBe(null);
  await game.tap('StoryLineView/btnSure');
  await game.run(0.5);
  // The rows of state 0 in the order of the table; the walk expects that to be the order of play
  // as well.
  const chain = tbl.MainTaskTable.VOList.filter(row => row.state === 0).map(row => row.id);
  for (const id of chain) {
    expect(qel.MainTaskMgr.getCurrMainTaskId()).toBe(id);
    await game.run(0.2);
    await readTalk(game, id);
    for (const subTask of tbl.MainTaskTable.findById(id)!.miniTaskIdList ?? []) {
      const { type, taskParamNum, taskParamStr } = tbl.MiniTaskTable.findById(subTask)!;
      // Asked before the chore is done, this shows that no leftover answer had fulfilled the
      // sub-task already. A talk is left out, as it has been read by then.
      if (type !== MiniTaskType.ChatWithMerchant)
        expect(qel.MainTaskMgr.isMiniTaskCanFinish(subTask), `${id} before it is done`).toBe(false);
      chores[type](taskParamNum ?? [], taskParamStr ?? []);
    }
    // back from wherever it was done
    if (qel.MainTaskMgr.isCurTaskId(id)) tell('CloseViewBefore', ViewInfo.PhoneView);
    await game.run(0.5);
    if (game.isShown('IncidentView')) {
      // An open incident covers the screen and would hold back the next talk, so it is confirmed
      // first.
      await game.tap('IncidentView/btnSure');
      await game.run(0.5);
    }
  }
  expect(accepted).toEqual(chain);
  // a task that is no more than its talk is over before it could be described
  const isTalk = (id: number) => tbl.MiniTaskTable.findById(id)?.type === MiniTaskType.ChatWithMerchant;
  // The search covers the whole table and not just rows of state 0, so the subtraction below holds
  // as long as every row found here is also in the chain.
  const talks = tbl.MainTaskTable.findAll(row => !!row.miniTaskIdList?.some(isTalk));
  expect(described).toBe(chain.length - talks.length);
  expect(rewards).toEqual(['1: 5万', '516: 1', '553: 1', '518: 1']);
  expect([1, 2, 3, 4].map(id => qel.IncidentMgr.isIncidentFinish(id))).toEqual([true, true, true, true]);
  expect(qel.QueueLemb.actionList).toEqual([]);
  expect(qel.ShoppingListMgr.getShoppingList()).toEqual([]);
});

test.each([
  ['ShortcutAutoLemb', 'autoAddShortcutOrCommonUse'],
  ['TaskRewardMgr', 'fetchRewardById'],
  ['RecorderLemb', 'dotTaskBegin'],
  ['StoryTalkMgr', 'requireTriggerStoryTalk'],
] as const)('the next task comes, though %s.%s throws at the end of one', async (manager, operation) => {
  expectErrors('broken');
  const game = await playHall({ task: 7, items: { 1: 0 } });
  const fail = () => {
    throw new Error('broken');
  };
  answer(manager, { [operation]: fail });
  const next = vi.fn();
  qel.EventLemb.eventOn('MainTaskNextTask', next);
  qel.MainTaskMgr.getMiniTaskById(7)!.isTaskCanFinish = yes;
  tell('StoryTalkFinishLazy');
  await game.run(0.1);
  // Task 8 is current and was announced exactly once, so the failing step neither stopped nor
  // repeated the change.
  expect([qel.MainTaskMgr.getCurrMainTaskId(), next.mock.calls.length]).toEqual([8, 1]);
  // Starting from no money, 2000 in hand means the reward was paid; only where paying is what
  // throws must it be missing.
  expect(qel.ItemGameMgr.isItemEngouht(1, 2000)).toBe(manager !== 'TaskRewardMgr');
});

test('after a task that leads to no other the chain waits to be triggered, also after a restart', async () => {
  const column = tables.MainTaskConfig.fields.indexOf('nextTask');
  const cells = tables.MainTaskConfig.values.find(([id]) => id === 13) as unknown[];
  // Registered before the cell is changed, so the table is put back to -1 even if the test fails.
  onTestFinished(() => void (cells[column] = -1));
  cells[column] = 0;
  expectErrors('the tasks lead back');
  const game = await playHall({ task: 13, items: { 1: 500_000 } });
  chores[MiniTaskType.ContractBusiness]([], ['UnderWaterView']);
  await game.run(1);
  await restart(game);
  expect([qel.MainTaskMgr.isTaskFinish(13), qel.MainTaskMgr.getCurrMainTaskId()]).toEqual([true, null]);
  qel.MainTaskMgr.triggerMainTask(20);
  expect(qel.MainTaskMgr.isCurTaskId(20)).toBe(true);
});

test('a talk waits for its place, through a reload, and lets others pass', async () => {
  let game = await start();
  let place = 2;
  const beAt = (now: number) => {
    place = now;
    tell('PlayerPlaceChange', place);
  };
  // Reads place at each call, so beAt moves the player without a new mock.
  answer('PlayerPlaceMgr', { isPlace: asked => asked === place });
  const wrong = vi.fn();
  qel.EventLemb.eventOn('StoryExistStoryButSceneWrong', wrong);
  await game.tap('StoryLineView/btnSure');
  // it waits for its turn behind the task's description, and an incident behind both
  qel.ItemGameMgr.requireAddItem(514, 1);
  qel.ItemGameMgr.requireAddItem(559, 1);
  qel.IncidentMgr.triggerIncident(2);
  await game.run(0.5);
  expect(game.isShown('StoryTalkRes')).toBe(false);
  expect(wrong).toHaveBeenCalled();

  // The new game starts from what the first one stored, with its talk and current task still open.
  game = await start(Object.fromEntries(game.storage));
  answer('PlayerPlaceMgr', { isPlace: asked => asked === place });
  qel.IncidentMgr.triggerIncident(3);
  await game.run(0.5);
  expect(qel.MainTaskMgr.getCurrMainTaskId()).toBe(1);
  expect(qel.IncidentMgr.isIncidentFinish(2)).toBe(true);
  beAt(1);
  await game.run(0.5);
  expect(game.isShown('StoryTalkRes')).toBe(true);
  await readTalk(game, 1);
  await game.run(0.5);
  await game.tap('IncidentView/btnSure');
  await game.run(0.5);
  expect(qel.StoryTalkMgr.isStoryFinish(1)).toBe(true);
  expect(qel.QueueLemb.actionList).toEqual([]);
});

test('who comes back from a case to the street hears no talk for home on the way', async () => {
  const game = await playHall({ task: 32 });
  await game.tap('btnGoout');
  await game.run(1);
  qel.StoryTalkMgr.requireTriggerStoryTalk(11);
  await enterLevel('LevelVosk2_7');
  await game.tap('LevelTopBarText/btnClose');
  await until(() => game.isShown('OfficeView'));
  await game.run(1);
  const open = () => ['StoryTalkRes', 'OfficeView'].filter(game.isShown);
  // He passes through home on the way back, where talk 11 belongs, but isAway keeps it from
  // opening there.
  expect(open()).toEqual(['OfficeView']);
  await game.tap('OfficeView/btnClose');
  await game.run(1);
  // Closing the view makes the talk try again, but he is in the street, so it still waits.
  expect(open()).toEqual([]);
  await game.tap('btnBackHome');
  await game.run(1);
  expect(open()).toEqual(['StoryTalkRes']);
});

test('a talk that waits behind a question is held once, whatever closes meanwhile', async () => {
  const game = await playHall({ task: 60 });
  qel.PopupQueueLemb.showView(ViewInfo.ComfirmView, { desc: '' });
  await game.run(0.5);
  qel.StoryTalkMgr.requireTriggerStoryTalk(12);
  // This notice closes by itself while the question is open, and its closing makes the waiting
  // talk try again with the screen still covered.
  qel.PopupLemb.show(ViewInfo.TipsBlueView, { content: '', time: 0.1 });
  await game.run(3);
  await game.tap('ComfirmView/btnYes');
  await game.run(1);
  await hearTalk();
  await game.run(1);
  expect(game.isShown('StoryTalkRes')).toBe(false);
});

test('what an incident took is told after the next start, once, and is not taken again', async () => {
  let game = await playHall({ task: 4, items: { 1: 10_000 } });
  const state = () => [qel.ItemGameMgr.getItemAmount(1).getSimpleNumber(), game.isShown('IncidentView')];
  qel.IncidentMgr.triggerIncident(1);
  // Only a thirtieth of a second passes before the restart, so the loss must be stored when the
  // incident is triggered and not when it is confirmed.
  await game.run(1 / 30);
  game = await restart(game);
  // 10,000 less the 8000 taken leaves 2000, and the incident is shown because nobody has confirmed
  // it yet.
  expect(state()).toEqual([2000, true]);
  expect(game.text('IncidentView/labDesc')).toBe(tbl.IncidentTable.findById(1)!.desc);
  await game.tap('IncidentView/btnSure');
  await game.run(0.5);
  game = await restart(game);
  expect(state()).toEqual([2000, false]);
});

test('refusals and gains are worded', async () => {
  const game = await playHall({ task: 13 });
  await game.run(3);
  // Task 13 is current and counts itself: 13 to 18 makes 6. Up to 26 it would be 14, and without
  // 25 it is 13.
  const cases: [EventName, unknown[], string][] = [
    ['ConditionNotEnough', [['完成任务18']], '再完成6个任务开启'],
    // 25 is never offered: the one after it counts
    ['ConditionNotEnough', [['完成任务26']], '再完成13个任务开启'],
    ['ItemNotEnough', [], '道具不足'],
    ['ItemNotEnough', [501], Item2DUtils.getTips(501)],
    ['ChatRewardItem', [1, 50000], '获得钞票*5万'],
  ];
  for (const [name, args, text] of cases) {
    tell(name, ...args);
    await game.run(0.1);
    expect(game.text('Tips/Toast')).toBe(text);
    await game.run(1.5);
  }
  // Three gains in one go: after 1.1 seconds the toast shows the last, not the first.
  for (const amount of [1, 2, 3]) tell('ChatRewardItem', 1, amount);
  await game.run(1.1);
  expect(game.text('Tips/Toast')).toBe('获得钞票*3');
});

test('what a task needs is on the shopping list and marks the door where it is sold', async () => {
  const game = await start();
  qel.MainTaskMgr.debugChangeTaskInfoById(2);
  qel.PopupLemb.show(ViewInfo.HallOutsideView);
  await game.run(0.5);
  const { ShoppingListMgr } = qel;
  ShoppingListMgr.setShoppingList('NPCCollect', [{ id: 501, amount: 2 }]);
  ShoppingListMgr.setShoppingList('NPCCollect', [{ id: 502, amount: 1 }]);
  // The task itself asks for 1 and the collection for 2, which the second setShoppingList under
  // the same key did not replace.
  expect(ShoppingListMgr.getItemNeedAmount(501)).toBe(3);
  // 502 comes first but is passed over; once enough of 501 is owned the answer is null, though 502
  // is still lacking.
  expect(ShoppingListMgr.getOneCertainObtainItemIdThatIHasNone([502, 501])).toBe(501);
  const dots = () => ['dotStore', 'dotFish', 'dotStreetStall'].filter(game.isShown);
  expect(dots()).toEqual(['dotStore']);
  qel.ItemGameMgr.requireAddItem(501, 3);
  expect(dots()).toEqual([]);
  expect(ShoppingListMgr.getOneCertainObtainItemIdThatIHasNone([502, 501])).toBe(null);
  ShoppingListMgr.clearShoppingList('NPCCollect');
  // Clearing takes away the collection's share and leaves the task's own 1.
  expect(ShoppingListMgr.getShoppingList()).toEqual([{ id: 501, amount: 1 }]);
});
