/** How a manager's memory lies on the device. */
export const record = (field: string, value: unknown): string =>
  JSON.stringify({ original: {}, secret: { [field]: value } });
const upTo = (last: number) => Array.from({ length: last }, (_, i) => i + 1);

/** What lies on the device of a player who has got so far: chores done, talks heard, and these items in the bag. */
export const savedAt = (task: number, items: Record<number, number>): Record<string, string> => ({
  MainTaskMgr: record('info', { lastTaskId: task - 1, taskInfo: { id: task }, finishIdList: upTo(task - 1) }),
  StoryTalkMgr: record('info', { talkingStoryId: null, finishIdList: upTo(20) }),
  IncidentMgr: record('info', { finishIdList: upTo(4) }),
  Home1Mgr: record('info', { windowState: 2, bedState: 2, lightState: 2, TVState: 1, TVHadFetch: 1, babyBedState: 0 }),
  RoleCtrl: record('info', { hasFetchInitRes: 1 }),
  ItemBNCtrl: record(
    'ItemList',
    Object.entries(items).map(([id, num]) => ({ id: Number(id), num, power: 0 })),
  ),
});
