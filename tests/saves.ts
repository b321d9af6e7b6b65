import { type ChatRow, records, tables } from '#data';
import { GuideInfoArr } from '#story/guide/GuideInfoArr.ts';
import { MiniTaskType } from '../src/framework/tasks/MiniTaskType.ts';

/** How a manager's memory lies on the device. */
export const record = (field: string, value: unknown): string =>
  JSON.stringify({ original: {}, secret: { [field]: value } });

/** Of a newcomer who has seen the prologue and nothing else. */
export const pastPrologue = { StoryPlotDataMgr: record('info', { finishArr: [1] }) };

/** A named point of the game. */
export interface Point {
  /** The main task that has just begun. */
  task?: number;
  /** The guide's step that comes next; without one the guide is over. */
  guide?: number;
  /** Amounts by item id, instead of what the player has by then; Gold is item 1, and from task 14 on pocket money. */
  items?: Record<number, number>;
  /** Texts by key, instead of the point's own. */
  storage?: Record<string, string>;
}

const neverOffered = 1;
const tasks = records(tables.MainTaskConfig).filter(row => row.state !== neverOffered);
const subTasks = records(tables.MiniTaskConfig);
const chats = records(tables.ChatConfig);
const { FinishChat, GetItemList, ChatWithMerchant, ContractBusiness } = MiniTaskType;
const clueTalks = [12, 13, 14, 15, 16];
/** By task: what it pays besides Gold, and what the incident after it takes. */
const paid: Record<number, number> = { 17: 516, 39: 553, 58: 518 };
const taken = [514, 559, 567];
/** What these tasks asked for, of one type. */
const asked = (rows: typeof tasks, type: number) =>
  subTasks.filter(own => own.type === type && rows.some(row => row.miniTaskIdList?.includes(own.id)));

/** The chats that a player has read by then: those of his tasks, and those that no task asks for as they came. */
export const chatsReadBy = (task: number): number[] => {
  const chatsOf = (rows: typeof tasks) => asked(rows, FinishChat).map(own => own.taskParamNum![0]);
  const done = tasks.filter(row => row.id < task);
  const hasCome = ({ id, triggerConditionList: [condition] }: ChatRow) =>
    !chatsOf(tasks).includes(id) && done.some(row => condition === `完成任务${row.id}`);
  return [...chatsOf(done), ...chats.filter(hasCome).map(row => row.id)];
};
/** The records of a player who has read these chats. */
export const savedChats = (read: number[]): Record<string, string> => ({
  ChatMgr: record('ChatMgr_info', { hadTriggerChatIdList: read, finishNoConditionChatIdList: read }),
  ChatContentShowMgr: record('info', {
    contentIdListWithHadShowWordContentId: chats.flatMap(row => (read.includes(row.id) ? row.chatIdList : [])),
  }),
});

/**
 * What lies on the device of a player who has got so far, and has heard the talk that opens his task. The test of the
 * road holds this against a game that was played.
 */
export const savedAt = ({ task = 3, guide, items, storage }: Point = {}): Record<string, string> => {
  const done = tasks.filter(row => row.id < task);
  const current = tasks.filter(row => row.id === task);
  /** 1 when that task is done. */
  const after = (id: number) => +(task > id);
  /** A chore of the first room: 0 before its task, 1 during it, 2 after it. */
  const chore = (id: number) => Math.sign(task - id) + 1;

  const heard = [...done, ...(asked(current, ChatWithMerchant).length ? [] : current)].map(row => row.storyId);
  if (after(31)) heard.push(...clueTalks);
  const companies = asked(done, ContractBusiness).map(own => own.taskParamStr![0]);
  const partners = [5, 4, 3, 2, 1].slice(0, 4 * after(49) + after(51));
  const kept = [
    ...asked(done, GetItemList).flatMap(own => own.taskParamNum!),
    ...done.flatMap(row => paid[row.id] ?? []),
  ];
  const screwWins = 2 * after(56) + 18 * after(62);
  const stages = after(46) + 3 * after(62);
  const bag = {
    1: [500, 300, 2300, 52_300, 1990, 52_300][[2, 4, 7, 9, 13].filter(after).length],
    ...Object.fromEntries(kept.map(id => [id, +!taken.includes(id)])),
    ...items,
  };
  const infos = {
    MainTaskMgr: { lastTaskId: done.at(-1)?.id ?? null, taskInfo: { id: task }, finishIdList: done.map(row => row.id) },
    StoryTalkMgr: { talkingStoryId: null, finishIdList: heard.filter(Boolean) },
    GuideCtrl: {
      version: 3,
      versionMap: { 3: Object.fromEntries(GuideInfoArr.map(({ id, times }) => [id, id < (guide ?? 0) ? times : 0])) },
      isFinish: +!guide,
    },
    IncidentMgr: { finishIdList: [4, 17, 42, 58].filter(after).map((_, i) => i + 1) },
    StoryPlotDataMgr: { finishArr: [1, ...[100, 201, 202].filter((_, i) => after([45, 53, 64][i]))] },
    GameClockMgr: { days: 1, time: 9 * 3600 },
    StreetStallMgr: { sellMap: after(4) ? { 20: 1 } : {} },
    NPCCollectMgr: { uploadIdList: [1, 2, 3, 4, 5, 7].filter((_, i) => after([13, 19, 22, 27, 35, 44][i])) },
    MarketMgr: {
      marketMap: Object.fromEntries(after(29) ? records(tables.MarketConfig).map(({ id }) => [id, { state: 2 }]) : []),
    },
    CarModify: { modifyTimes: after(37) + 6 * after(39) + 23 * after(62) },
    ExchangeHallMgr: { exchangeTime: 20 * after(47) },
    GroupLiMgr: { rankMap: after(62) ? { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1 } : {} },
    GraduateSchoolMgr: { passArr: [], passCount: screwWins },
    GroupGuMgr: { controlIdList: partners, talkingProgress: partners.map(id => [id, 100]) },
    IQMgr: { iq: 10 + screwWins },
    ComposeNumberMgr: { isNewHand: 1 - after(46), rank: 1 + stages, score: 10 * stages },
    RoleCtrl: { hasFetchInitRes: 1 },
    BuyCompanyMgr: {
      hadBuyCompanyIdList: records(tables.BuyCompanyConfig)
        .filter(row => companies.includes(row.viewName))
        .map(row => row.id),
    },
    Home1Mgr: {
      windowState: chore(1),
      bedState: 2 * after(1),
      lightState: chore(2),
      TVState: after(3),
      TVHadFetch: after(4),
      babyBedState: chore(15),
    },
    Home3Mgr: {
      isFinishLegWashing: after(10),
      hadReplaceFurnitureNameList: after(20) ? ['bed', 'Girl', 'dresser', 'window', 'bg'] : [],
      isLoseBaby: after(31),
      isCheckRoomFinish: after(31),
    },
  };
  return {
    ...Object.fromEntries(Object.entries(infos).map(([key, info]) => [key, record('info', info)])),
    ItemBNCtrl: record(
      'ItemList',
      Object.entries(bag).flatMap(([id, num]) => (num ? { id: Number(id), num, power: 0 } : [])),
    ),
    ...(after(2) && { skeFireActive: 'true' }),
    ...savedChats(chatsReadBy(task)),
    ...storage,
  };
};
