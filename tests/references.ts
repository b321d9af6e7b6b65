/*
 * Lists which table row names what: a row of another table, or a company, view, level, picture or
 * prefab. `names` does this for one column, by taking the picked value of each row, flattening it
 * and making one reference of each name left. `references` joins the results for the columns it
 * lists. Nothing is looked up here: whether a target exists is for the caller to find out, and a
 * column without an entry is not covered.
 */
import { records, type TableData, tables } from '#data';
import { MiniTaskType } from '../src/framework/tasks/MiniTaskType.ts';

type Tables = typeof tables;
/**
 * Finds the row type of a table from its name, so that a `pick` that reads a column the table
 * doesn't have fails to compile.
 */
type RowOf<K extends keyof Tables> = Tables[K] extends TableData<infer Row> ? Row : never;
type Name = string | number;

export interface Reference {
  /**
   * The table with the row's id, such as "JobConfig 12", or with its position counted from 1, such
   * as "JobConfig row 3", when the row has no id.
   */
  from: string;
  /** What kind of thing it names: a table, or `company`, `view`, `level`, `picture`, `prefab`. */
  to: string;
  /**
   * Kept as the pick returns it, so 5 and "5" are different names. Columns that hold ids as text
   * are therefore turned into numbers with `+` in their picks.
   */
  name: Name;
}

/**
 * A pick may return one name, nothing, or lists within lists. It needn't filter out what is
 * absent: `row.reward && +row.reward[0]` gives undefined for a row whose reward is undefined, and
 * `names` drops that.
 */
type Names = Name | null | undefined | Names[];

/**
 * The picked value is wrapped in a list first, so that one name and many take the same path: [[5,
 * 6], null, ''] ends as two references, to 5 and 6. Only null, undefined and the empty string are
 * dropped. A 0 stays a name, which is why some picks turn it into null themselves with `|| null`
 * or a `> 0` test. NaN stays as well, so text that isn't a number shows up as a reference instead
 * of vanishing. The cast in `flat` only keeps the type simple; at run time nine levels are
 * flattened.
 */
const names = <K extends keyof Tables>(table: K, to: string, pick: (row: RowOf<K>) => Names): Reference[] =>
  records(tables[table] as unknown as TableData<RowOf<K>>).flatMap((row, i) =>
    [pick(row)]
      .flat(9 as 1)
      .filter(name => name != null && name !== '')
      .map(name => ({ from: `${table} ${(row as { id?: Name }).id ?? `row ${i + 1}`}`, to, name: name as Name })),
  );

/**
 * These five share the columns `itemId` and `conditionList`, and one loop reads both. `as const`
 * keeps the literal names, so a table added here without either column fails to compile.
 */
const draws = ['FishConfig', 'HuntingConfig', 'RubbishConfig', 'ThrowCircleConfig', 'UnderWaterConfig'] as const;

/** What the parameters of a condition or a sub-task name, by its type. */
const conditionTargets: Record<number, string> = {
  3: 'JobConfig',
  4: 'ChatConfig',
  7: 'TodoConfig',
  8: 'MainTaskConfig',
  9: 'MainTaskConfig',
  10: 'BuyCompanyConfig',
};
/**
 * `Object.entries` gives the types back as text, hence the `+type` where they are compared with
 * `row.type`. For each entry the whole table is read once, and rows of other types give null. A
 * type that isn't listed adds nothing from here. ContractBusiness has a line of its own below,
 * because its names stand in `taskParamStr` and not in `taskParamNum`.
 */
const miniTaskTargets: Record<number, string> = {
  [MiniTaskType.FinishChat]: 'ChatConfig',
  [MiniTaskType.GetItemList]: 'ItemConfig',
  [MiniTaskType.ChatWithMerchant]: 'StoryTalkSceneConfig',
  [MiniTaskType.BaoZa1]: 'ItemConfig',
  [MiniTaskType.MarketUnLockGrid]: 'MarketConfig',
  [MiniTaskType.ObtainCarBrands]: 'CarBrandConfig',
};

/**
 * An empty icon is returned as it is and then dropped by `names`; with the folder put before it,
 * it would become a reference to a picture without a name. An icon "a1" gives
 * "Texture/IconHead/a1".
 */
const head = ({ icon }: { icon: string }) => icon && `Texture/IconHead/${icon}`;
/**
 * Folder of the CarBrandConfig pictures: an icon 7 is looked for as "part_7" in it.
 */
const weaponParts = 'AllView/CarModifyRes/assets/Bundle3UI/RefittedVehicleUI/licence_plate';

/** Everything that the tables name in each other and in the rest of the game; tests look whether it is there. */
export const references = (): Reference[] => [
  ...draws.flatMap(table => [
    ...names(table, 'ItemConfig', row => row.itemId),
    ...names(table, 'ConditionConfig', row => row.conditionList),
  ]),
  ...names('CarBrandConfig', 'ItemConfig', row => row.itemId),
  ...names('ComposeNumberConfig', 'ItemConfig', row => +row.param1[0]),
  ...names('FishShopConfig', 'ItemConfig', row => row.item[0]),
  ...names('FunctionStatusConfig', 'ItemConfig', row => row.doorLimit && +row.doorLimit[1]),
  ...names('HouseConfig', 'ItemConfig', row => row.itemList[0]),
  ...names('HungUpConfig', 'ItemConfig', row => +row.passReward[0]),
  ...names('IncidentEffectConfig', 'ItemConfig', row => row.paramStrList && +row.paramStrList[0]),
  ...names('JobConfig', 'ItemConfig', row => row.reward && +row.reward[0]),
  ...names('MarketConfig', 'ItemConfig', row => row.unlockList[0]),
  ...names('NPCCollectConfig', 'ItemConfig', row => row.itemList.map(([id]) => +id)),
  ...names('OldStuffConfig', 'ItemConfig', row => row.realRewardItem[0]),
  ...names('RedPacket', 'ItemConfig', row => +row.itemList[0]),
  ...names('RewardConfig', 'ItemConfig', row => +row.param1[0]),
  ...names('StoreConfig', 'ItemConfig', row => [row.itemParam[0], row.type]),
  ...names('SysCostConfig', 'ItemConfig', row => [row.cost || null, row.output || null]),
  ...names('TaskRewardConfig', 'ItemConfig', row => +row.param1[0]),
  ...names('TCRewardConfig', 'ItemConfig', row => row.itemId),

  ...names('BuyCompanyConfig', 'ConditionConfig', row => row.activeCondition),
  ...names('ChatConfig', 'ConditionConfig', row => row.triggerConditionList),
  ...names('FunctionStatusConfig', 'ConditionConfig', row => [row.conditionList, row.showConditionList]),
  ...names('IncidentConfig', 'ConditionConfig', row => row.conditionList),
  ...names('JobConfig', 'ConditionConfig', row => row.condition),
  ...names('NPCCollectConfig', 'ConditionConfig', row => row.conditionList),
  ...names('RedPacket', 'ConditionConfig', row => row.conditionList),
  ...names('StoreConfig', 'ConditionConfig', row => row.conditionList),
  ...names('TodoConfig', 'ConditionConfig', row => row.conditionList),
  ...names('WorkerConfig', 'ConditionConfig', row => [row.additionCondition, row.upGradeCondition]),

  ...Object.entries(conditionTargets).flatMap(([type, to]) =>
    names('ConditionConfig', to, row => (row.type === +type ? row.param1 : null)),
  ),
  ...names('ConditionConfig', 'RoleConfig', row => (row.type === 1 ? row.param1![0] : null)),
  ...Object.entries(miniTaskTargets).flatMap(([type, to]) =>
    names('MiniTaskConfig', to, row => (row.type === +type ? row.taskParamNum : null)),
  ),
  ...names('MiniTaskConfig', 'company', row => (row.type === MiniTaskType.ContractBusiness ? row.taskParamStr : null)),
  ...names('CarBrandConfig', 'MainTaskConfig', row => row.taskId),
  ...names('MainTaskConfig', 'MainTaskConfig', row => (row.nextTask > 0 ? row.nextTask : null)),
  ...names('MainTaskConfig', 'MiniTaskConfig', row => row.miniTaskIdList),
  ...names('MainTaskConfig', 'TaskRewardConfig', row => row.finishRewardIdList),
  ...names('MainTaskConfig', 'StoryTalkSceneConfig', row => row.storyId || null),
  ...names('StoryLineConfig', 'MainTaskConfig', row => row.mainTaskId),
  ...names('StoryTalkConfig', 'StoryTalkSceneConfig', row => row.storyId),
  ...names('StoryTalkSceneConfig', 'StoryTalkConfig', row => row.id),
  ...names('GroupLiConfig', 'MiniTaskConfig', row => row.param1),
  ...names('IncidentConfig', 'IncidentEffectConfig', row => row.effect),

  ...names('BuyCompanyConfig', 'FunctionStatusConfig', row => row.viewName),
  ...names('BuyCompanyConfig', 'SecretaryConfig', row => row.secretaryIdList),
  ...names('SecretaryConfig', 'AnimationConfig', row => row.animation),
  ...names('ChatConfig', 'ChatRoleConfig', row => row.targetId),
  ...names('ChatConfig', 'ChatContentConfig', row => row.chatIdList),
  ...names('ChatContentConfig', 'ChatPlaceConfig', row => row.placeId || null),
  ...names('GodTreeConfig', 'GodTreeEventConfig', row => row.eventList),
  ...names('GroupGuPartnerConfig', 'GroupGuEventConfig', row => row.eventGroupList),
  ...names('HouseConfig', 'HouseFixConfig', row => row.fixturesList),
  ...names('HungUpConfig', 'RoleConfig', row => row.animationId),
  ...names('OldStuffConfig', 'OldStuffWordConfig', row => [
    row.perfactWordIdList,
    row.defectWordIdList,
    row.fakeWordIdList,
  ]),
  ...names('PlayerConfig', 'RoleConfig', row => row.id),
  ...names('TCContainerConfig', 'TCRewardConfig', row => row.rewardIdList),
  ...names('TCPlaceConfig', 'TCContainerConfig', row => row.containerIdList),
  ...names('WorkerConfig', 'RoleConfig', row => row.id),

  ...names('FunctionStatusConfig', 'view', row => row.id),
  ...names('ChatPlaceConfig', 'view', row => (row.jumpType === 1 ? row.jumpParam : null)),
  ...names('ChatPlaceConfig', 'level', row => (row.jumpType === 3 ? row.jumpParam : null)),
  ...names('OfficeConfig', 'level', row => row.levelName),
  ...names('TodoConfig', 'level', row => row.levelName),
  ...names('ItemConfig', 'picture', row => `Texture/Icon/${row.icon}`),
  ...names('RoleConfig', 'picture', row => row.icon && `Texture/Icon/${row.icon}`),
  ...names('EHTypeConfig', 'picture', row => `AllView/ExchangeHallRes/Texture/Icon/${row.icon}`),
  ...names('CarBrandConfig', 'picture', row => `${weaponParts}/part_${row.icon}`),
  ...names('TCRewardConfig', 'picture', row => `AllView/ThrowCircleRes/Texture/ThrowCircleView/${row.icon}`),
  ...names('ChatRoleConfig', 'picture', head),
  ...names('GroupGuPartnerConfig', 'picture', head),
  ...names('StoryTalkConfig', 'picture', head),
  ...names('AnimationConfig', 'prefab', row => `${row.bundleName}/${row.path}`),
  ...names('GroupLiConfig', 'prefab', row => `AllView/AllRichRes/GroupLiRes/Animation/Prefab/${row.prefabName}`),
];
