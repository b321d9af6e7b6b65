/*
 * Turns game events into short tips on screen. A table pairs event names with handlers, and the
 * manager subscribes every pair in onMade, so a new tip needs an entry in that table. Most wording
 * comes from TipsTable; a missing text is warned about and shows nothing. A missing item may bring
 * its own text, and for missing conditions one is chosen and worded by its type.
 */
import type { ConditionRow, TipId } from '#data';
import { type EventName, EventSingleton, GBigNum, Item2DUtils, Log, qel, TipsUtils, tbl } from '#framework';

/**
 * A missing row and an empty word are treated alike: both are warned about, and callers show
 * nothing.
 */
const wordOf = (id: TipId): string | undefined => {
  const word = tbl.TipsTable.findById(id)?.word;
  if (!word) Log.warn('GameTipsMgr has no text, id = ', id);
  return word;
};
/**
 * Only the id is bound when the module loads; the text is looked up each time the event fires.
 */
const plain = (id: TipId) => () => {
  const word = wordOf(id);
  if (word) TipsUtils.showTips(word);
};
/** What came or went, by name and amount. */
const change = (id: TipId) => (itemId: number, amount: GBigNum | number) => {
  // Events may bring a plain number; as a GBigNum it is formatted the same way as the large
  // amounts.
  const count = typeof amount === 'number' ? new GBigNum(amount) : amount;
  // String patterns are literal, so the brackets need no escaping and the first match of each is
  // replaced. Without a text the whole chain stops and no tip appears.
  const word = wordOf(id)?.replace('[name]', Item2DUtils.getName(itemId)).replace('[N]', count.formatString());
  if (word) TipsUtils.showTips(word);
};
/** Many items say themselves where they can be had. */
const itemNotEnough = (itemId?: number) => {
  // No id is looked up as 0. An item without a text of its own, or with an empty one, gets the
  // general words.
  const word = Item2DUtils.getConfig(itemId ?? 0)?.tips || wordOf('ItemNotEnought');
  if (word) TipsUtils.showTipsWithAnim(word);
};

/** Tasks still to finish, as the player counts them. */
const countTasks = (taskId: number): number => {
  const { MainTaskMgr, MainTaskNextTaskMgr, MainTaskDescTaskIdMgr } = qel;
  // A disabled task can't be the goal, so the one that NextTaskMgr maps it to stands in.
  const goal = MainTaskMgr.isTaskDisabled(taskId) ? MainTaskNextTaskMgr.getNextTaskIdByMap(taskId) : taskId;
  const numberOf = (id: number) => MainTaskDescTaskIdMgr.getDescTaskId(id) ?? 0;
  // Counts by the tasks' described numbers and not by their ids: a goal numbered 12 with 9 as the
  // furthest finished leaves 3. A task without a number counts as 0.
  return numberOf(goal) - numberOf(MainTaskMgr.getMaxFinishTaskId());
};

const described = ({ id }: ConditionRow): string => qel.ConditionMgr.getConditionDescListString([id]);
/** How each type of condition says what is missing. */
const ConditionTipsClass: Record<number, (row: ConditionRow) => string | undefined> = {
  1: described,
  2: described,
  3: described,
  // Only the first N in the text is replaced, so three open tasks put a 3 in its place.
  9: ({ param1 }) => wordOf('ConditionNotEnought9')?.replace('N', `${countTasks(param1![0])}`),
  2000: () => '玩法待更新',
};

const conditionNotEnough = (names: string[] | null) => {
  // The smallest sort wins; a type without a tips row or sort goes to the end.
  const sortOf = ({ type }: ConditionRow) =>
    tbl.TipsTable.findById(`ConditionNotEnought${type}` as TipId)?.sort ?? Number.MAX_VALUE;
  // For A, B, C with sorts 2, 1, 1 the reversed list is C, B, A. The sort is stable, so C stays
  // before B and is the one shown.
  const [row] = qel.ConditionMgr.getConditionList(names ?? undefined, false)
    .map(name => tbl.ConditionTable.findById(name)!)
    // of equals the later comes first
    .reverse()
    .sort((a, b) => sortOf(a) - sortOf(b));
  if (!row) return Log.warn('GameTipsConditionNotEnought: nothing is missing', names);
  const tips = ConditionTipsClass[row.type];
  if (!tips) return Log.error('GameTipsConditionNotEnought has no text for the type ', row.type);
  const word = tips(row);
  if (word) TipsUtils.showTips(word);
};

/**
 * The mapped type holds each handler to the arguments of its own event.
 */
const EventToTipsReferrent: { [Name in EventName]?: (...args: GameEvents[Name]) => void } = {
  GoldNotEnough: plain('GoldNotEngouht'),
  ItemNotEnough: itemNotEnough,
  ConditionNotEnough: conditionNotEnough,
  AutoClickGoing: plain('AutoClickingGoing'),
  MulRadioGoing: plain('MulIncomingGoing'),
  GameTipsAdTipsAutoClickSuc: plain('AdTipsAutoClickSuc'),
  GameTipsAdTipsMulRadioSuc: plain('AdTipsMulRadioSuc'),
  GameTipsAdTipsRepeatClick: plain('AdTipsRepeatClick'),
  GameTipsAdTipsRedPacket: plain('AdTipsRedPacket'),
  GameTipsAdTipsUpgradeTips: plain('AdTipsUpgradeTips'),
  GameTipsAdTipsWorkerUpgradeTips: plain('AdTipsWorkerUpgradeTips'),
  GameTipsAdTipsOffLineRewardTips: plain('GameTipsAdTipsOffLineRewardTips'),
  GameRecoreScreenErrorForToShortTime: plain('GameRecoreScreenErrorForToShortTime'),
  GameRecoreScreenErrorForToLongTime: plain('GameRecoreScreenErrorForToLongTime'),
  ChatRewardItem: change('ChatRewardItem'),
  ChatRemoveItem: change('ChatLoseItem'),
};

/** Words the refusals and small results that others only announce. */
export class GameTipsMgr extends EventSingleton {
  onMade(): void {
    // Object.entries loses the link between a name and its handler's arguments, hence the casts.
    for (const [name, show] of Object.entries(EventToTipsReferrent))
      this.eventOn(name as EventName, show as (...args: any[]) => void);
  }
}
