// The whole game by touches, from empty storage. `npm run pace` prints the tables; with SAVES=<folder> it also writes
// the storage at the beginning of each task.
import { expect, test } from 'vitest';
import { records, tables } from '#data';
import { ItemConst, qel, tbl } from '#framework';
import { startHall } from './play.ts';
import { gold, task } from './road/town.ts';
import { paceTable, playRoad, type Stretch, seedChance, writeSaves } from './road/watch.ts';
import { savedAt } from './saves.ts';

const timeout = 600_000;
/**
 * The first test fills this and the second reads it, so their order matters. It is assigned before
 * the first expectation, so the second test still has a road when a time limit is missed.
 */
let road: Stretch[] = [];

test('who takes every video comes through all tasks, each within its time', { timeout }, async () => {
  seedChance();
  road = await playRoad({ isEager: true });
  // The saves are written before anything is expected, so a road that fails below still leaves
  // them to look at.
  if (process.env.SAVES) writeSaves(road, process.env.SAVES);
  console.log(paceTable('With every video that brings the task nearer', road));

  const offered = records(tables.MainTaskConfig).filter(({ id }) => id !== 25);
  // Both lists must agree in order too, so a task that was skipped or begun twice fails here. The
  // leading 0 is the way to the first task, and the road must not stop at 25.
  expect(road.map(own => own.task)).toEqual([0, ...offered.map(({ id }) => id)]);
  // The limit is 3600 seconds of play, or 10800 for task 62, and exactly that much still passes.
  // Comparing task numbers with an empty list lets a failure name the slow ones.
  expect(road.filter(own => own.seconds > (own.task === 62 ? 3 : 1) * 3600).map(own => own.task)).toEqual([]);
});

/** How far the running game is, in all that doesn't depend on luck. A talk or a chat counts once it has come. */
const standing = () => {
  // Ids stay in the order of their table, so two snapshots of the same state give equal lists.
  const those = <Id>(rows: readonly { id: Id }[], holds: (id: Id) => unknown) => rows.map(({ id }) => id).filter(holds);
  // the ring toss may give a battery twice
  const isKept = (id: number) =>
    tbl.ItemTable.findById(id)!.type === ItemConst.ItemType.TaskItem && !qel.MarketMgr.isItemSpent(id);
  const { ChatMgr, Home1Mgr, Home3Mgr, StoryTalkMgr, MainTaskMgr } = qel;
  return {
    task: task(),
    tasks: those(tbl.MainTaskTable.VOList, id => MainTaskMgr.isTaskFinish(id)),
    talks: those(
      tbl.StoryTalkSceneTable.VOList,
      id => StoryTalkMgr.isStoryFinish(id) || id === MainTaskMgr.getCurTaskStoryId(),
    ),
    chats: those(tbl.ChatTable.VOList, id => ChatMgr.hadTriggerChat(id)),
    incidents: those(tbl.IncidentTable.VOList, id => qel.IncidentMgr.isIncidentFinish(id)),
    plots: [1, 100, 201, 202].filter(id => qel.StoryPlotDataMgr.isFinishPlot(id)),
    doors: those(tbl.FunctionStatusTable.VOList, id => qel.FunctionStatusMgr.isFunctionOpenWithCondition(id)),
    home: qel.HomeMgr.getCurHomePrefabInfo().path,
    chores: [Home1Mgr.isWarming(), Home1Mgr.isLightFinish(), Home1Mgr.isVaseHadFetch(), Home1Mgr.isUseBabyBed()],
    rooms: [Home3Mgr.isFinishLegWashing(), Home3Mgr.isDragMoneyFinish(), Home3Mgr.isLoseBaby()],
    items: those(tbl.ItemTable.VOList, id => isKept(id) && qel.ItemGameMgr.has(id)),
    wanted: those(tbl.ItemTable.VOList, id => qel.ShoppingListMgr.isItemNeeded(id)),
    sets: those(tbl.NPCCollectTable.VOList, id => qel.NPCCollectMgr.hadUpload(id)),
    companies: qel.BuyCompanyMgr.getHadBuyCompanyIdList().sort(),
    machines: those(tbl.MarketTable.VOList, id => qel.MarketMgr.isUnlockGridById(id)),
    weapons: qel.CarModifyMgr.getAddCarModifyTimes(),
    merge: [
      qel.ComposeNumberMgr.getIsNewHand(),
      qel.ComposeNumberMgr.getCurrSubLevel(),
      qel.ComposeNumberMgr.getScore(),
    ],
    // those who earn at the exchange sell more often
    profits: Math.min(20, qel.ExchangeHallMgr.getExchangeTime()),
    share: qel.GroupGuMgr.getMyStockPrecent(),
    screwWins: qel.GraduateSchoolMgr.getPassCount(),
    prestige: qel.IQMgr.getIQ(),
    industries: qel.GroupLiMgr.getUnlockCount(),
    gold: task() <= 13 ? gold() : 'whatever he has earned',
  };
};

test('the named points have what the road has at their tasks', { timeout }, async () => {
  // Without this an empty road, as when the first test didn't run, would compare nothing and pass.
  expect(road.length, 'the road was played').toBeGreaterThan(1);
  for (const { task, storage } of road.slice(1)) {
    await startHall(storage);
    // Taken before the next start, since the snapshot reads whichever game is running.
    const played = standing();
    await startHall(savedAt({ task }));
    // A soft expectation lets the loop go on, so one run shows the later tasks that differ too.
    expect.soft(standing(), `task ${task}`).toEqual(played);
  }
});
