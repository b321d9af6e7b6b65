import type { AssetKind, AssetTypes, Point } from '#engine';
import { WEvent } from '#framework';

/** A table whose values are its keys. */
export const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { [Key in Name]: Key };

const event = <Args extends unknown[] = []>() => null as unknown as Args;
/** Whoever answers calls back within the emit; without an answer the asker keeps its default. */
const request = <Answer extends unknown[] = []>() => event<[answer: (...answer: Answer) => void]>();

const events = {
  GetWenZiTimeData: request<[initSeconds: number, videoSeconds: number]>(),
  LevelDynamicTipsTexts: request<[text: string]>(),
  // the top bar
  TopBarShowBlockInput: event(),
  TopBarHideBlockInput: event(),
  SetTopBarBottomType: event<[type: string]>(),
  SetCliclPlateType: event<[type: string]>(),
  // levels of several boards
  SubLevelPrefabNameList: event<[level: string, answer: (names: Record<number, string> | null) => void]>(),
  SubLevelMaxID: event<[count: number]>(),
  SubLevelID: event<[index: number]>(),
  LevelSlotBtn: event<[lockedSlots: number | false]>(),
  SubLevelGameWin: event(),
  SubLevelOnReady: event(),
  LevelSlotPlate: event(),
  PushSubLevelAssets: event<[level: string, asset: AssetTypes[AssetKind]]>(),
  LevelRequireRestart: event(),
  LevelRequireSkip: event(),
  LevelRequireSlotting: event(),
  LevelRequireRevoke: event(),
  // screw boards
  LevelAddHole: request<[isFull: boolean]>(),
  LevelRemoveBlock: event(),
  LevelClearTopHole: event(),
  LevelCanAddHole: request<[can: boolean]>(),
  LevelCanRemoveBlock: request<[can: boolean]>(),
  LevelCanClearTopHole: request<[can: boolean]>(),
  LevelUnLockBox: event<[watched: () => void]>(),
  LevelUnLockBoxRevive: event<[revive: () => void]>(),
  LevelClearTopHoleBoxRevive: event<[revive: () => void]>(),
  LevelFinishNailRemove: event<[left: number, all: number, box?: Point]>(),
  // the merge game
  SaveLevelDataToServer: event<[key: string, record: unknown]>(),
  GetLevelDataFromServer: event<[key: string, answer: (record: unknown) => void]>(),
  GetDataFromLevel: event<unknown[]>(),
  SarvEnterOneLevel: event<[target: number]>(),
  SarvPassOneLevel: event<[target: number]>(),
  SarvPassStage: event<[first: number, last: number]>(),
  LevelSupplementPlate: event(),
  LevelSupplementing: event(),
  // questions to the host
  AllowVibrate: request<[isAllowed: boolean]>(),
  IsTester: request<[isTester: boolean]>(),
  GetDataFromDuiHua: request<[isNormal: boolean, canWin: boolean, showTime?: number]>(),
  GetDataFromChoose: request<[isNormal: boolean, canWin: boolean, showTime?: number]>(),
};
type Own = typeof events;

declare global {
  interface GameEvents extends Own {}
}

/** The words in which a level and its host talk. */
// biome-ignore format: many on a line
export const LOEventName = {
  ...named(...(Object.keys(events) as (keyof Own)[])),
  ...named(
    'LevelGameWin', 'LevelGameFail', 'LevelTimeOut', 'LevelRequirePause', 'LevelRequireGoOn', 'LevelRequireAddTime',
    'LevelAskAddTimeSecond', 'LevelNeedAddTimeBtn', 'LevelShowAnswerTips', 'LevelTipsBar3RegisterLevelContent',
    'LevelTopBarBottomData', 'SplitTipLevelOperate', 'LevelShowMisdirectHint', 'SetPoWuTipsPosition',
    'LevelShowTipsAndContinueBtnView', 'LevelForceHideTopBar', 'IsDaRenWeb', 'OpenMusic', 'OpenEffect',
  ),
  LevelHideTopBarBottomNode: WEvent.LevelHideTopBarBottomNode,
  // no level of ours speaks these
  ...named(
    'LevelRequireAddStep', 'LevelNeedAddStepBtn', 'SubLevelSerialNumber', 'SubLevelWinToNext', 'SetLevelTopBarData',
    'LevelAnimalRevoke', 'LevelAnimalFlip', 'LevelCatchAnimal', 'LevelAnimalFlyBack', 'LevelFeiDaoRevive',
    'LevelRevivePlate', 'LevelLineUpunlock', 'LevelLineUpChange', 'LevelLineUpClear', 'LevelDeleteAGroup',
    'LevelSlotPlate2', 'SaveLevelDataByDunskGuan', 'GetLevelDataByDunskGuan', 'LevelProgressYes', 'LevelProgressNo',
    'LevelNeedProgressCheck', 'GameLoseHurn', 'LevelGameWinHurn', 'SubLevelRestartFromOrigine',
    'SubLevelRestartFromCur', 'GetDataFromOnline',
  ),
};

export const LOTipType = named('TypePoWu');

// biome-ignore format: many on a line
export const LOLevelConst = {
  ContentKey: named('LevelBaseKeyRule', 'LevelTipsSingleWord', 'LevelTipsWordAndImage'),
  TopBarType: { RuleAndTips: 3, IncreasingDifficulty: 4, TipWithSublevel: 5 },
  ClickPlateSkeType: { Default: 'cloneSke', SortNut: 'SortNut' },
  TopBarBottomType: named(
    'SortNut', 'EatFruit', 'BigSword', 'HelpAnimal', 'HelpAnimal2', 'LineUp', 'LineUp2', 'FeiDao', 'Add5Step', 'Paint',
    'SortNut2', 'DynamicTips', 'DynamicTipsV2', 'DynamicTipsV3', 'DynamicTipsNoAddTime', 'DynamicTipsForPoWu',
    'Replay', 'Petal', 'Empty',
  ),
  TopBarDataKey: named('nodeBottomActive'),
  SaveDataType: {
    ...named('SarvCurrentID', 'Wisk_Hurn'),
    Dunsk: 'Sarv', DunskV2: 'Sarv2', Wisk_Hurn_GameData: 'game', Wisk_Hurn_UpgradleData: 'upgradle',
    Wisk_Hurn_SubLevelData: 'subLevel', Wisk_Hurn_WaiWeiUiData: 'waiWeiUi', Wisk_Hurn_FreeTipsData: 'freeTips',
    Wisk_Hurn_GuideData: 'guide', Wisk_Hurn_propCountData: 'prop', Wisk_Hurn_OssReqData: 'oss',
  },
  GetDataType: named('Wisk_Hurn_PROPS'),
} as const;

const place = (name: string, what: string) => ({ name, locName: name, cname: `科研合成-${what}` });

/** Where in a level a video was asked for. */
export const LOAdConst = {
  LocType: { GameKestraCardslot: place('fk_cardslot', '卡槽'), GameKestraShuffle: place('fk_shuffle', '洗牌') },
};

export const ZIndexConst = { PlatezIndex: 25 };
