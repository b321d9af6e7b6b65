/*
 * Lists the places a player can enter, by name, with what shows or closes each. Status and
 * conditions are separate columns: `RubbishView` has status 1 and still names 完成任务5. The entries
 * of `conditionList` are ids of `ConditionConfig`, and `BuyCompanyConfig` points back here by
 * `viewName`.
 */
import type { Conditions, ItemPair } from './cells.ts';
import { type IdOf, namedRows } from './rows.ts';

export interface FunctionStatusRow {
  id: string;
  /** 0 hidden, 1 open, 2 and 3 shown but closed. */
  status: 0 | 1 | 2 | 3;
  conditionList: Conditions;
  showConditionList: Conditions;
  /** Entering asks for an item: the kind of check, the item and its amount. */
  doorLimit: [kind: string, ...ItemPair] | null;
  tipsWord: string;
}

/**
 * `HallRichView` alone has a `doorLimit`: kind 2, item 553, amount 1. Four rows wait on 玩法待更新, the
 * condition of type 2000, and of these only `ExpressView` is also hidden by status 0.
 */
export const FunctionStatusConfig = namedRows<FunctionStatusRow, 'RegionOpen'>()(
  ['id', 'status', 'conditionList', 'showConditionList', 'doorLimit', 'tipsWord'],
  ['Lottery', 1, null, null, null, ''],
  ['AreaRoleRank', 1, null, null, null, ''],
  ['WorkerTask', 1, null, null, null, ''],
  ['MiniGameJob', 1, null, null, null, ''],
  ['OldStuffView', 1, ['完成任务36'], null, null, ''],
  ['BrickView', 1, null, null, null, ''],
  ['PlantTreeView', 1, null, null, null, ''],
  ['WelfareView', 1, null, null, null, ''],
  ['HallOutsideView', 1, null, null, null, ''],
  ['HallRichView', 1, ['完成任务35'], null, ['2', '553', '1'], ''],
  ['ExpressView', 0, ['玩法待更新'], null, null, ''],
  ['GameListView', 1, ['玩法待更新'], null, null, ''],
  ['HuntingView', 1, ['完成任务10'], null, null, ''],
  ['RubbishView', 1, ['完成任务5'], null, null, ''],
  ['ThrowCircleView', 1, ['完成任务21'], null, null, ''],
  ['FixCarView', 1, ['完成任务34'], null, null, ''],
  ['StreetStallView', 1, ['完成任务3'], null, null, ''],
  ['NPCCollectView', 1, ['完成任务5'], null, null, ''],
  ['OfficeView', 1, null, null, null, ''],
  ['StoreView', 1, ['完成任务1'], null, null, ''],
  ['UnderWaterView', 1, ['完成任务12'], null, null, ''],
  ['FishView', 1, ['完成任务18'], null, null, ''],
  ['MarketView', 1, ['完成任务26'], null, null, ''],
  ['ExchangeHallView', 1, ['完成任务46'], null, null, ''],
  ['ComposeNumber', 1, ['完成任务43'], null, null, ''],
  ['GraduateSchool', 1, ['完成任务54'], null, null, ''],
  ['HillView', 1, ['玩法待更新'], null, null, ''],
  ['HouseLiView', 1, ['玩法待更新'], null, null, ''],
  ['GroupLiView', 1, ['完成任务59'], null, null, ''],
  ['GroupGuView', 1, ['完成任务48'], null, null, ''],
  ['HouseGuView', 1, ['完成任务52'], null, null, ''],
);
/**
 * Taken from the table itself, so code that names a door is checked against the ids above.
 */
export type DoorId = IdOf<typeof FunctionStatusConfig>;
