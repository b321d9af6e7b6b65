import type { Node, Point } from '#engine';
import type { VideoRequest } from '#host';
import type { InitResult } from '#sdk';
import type { ItemChange } from '../items/ItemConst.ts';
import type { GBigNum, MathPowNumber } from '../money/GBigNum.ts';
import type { GameConfigEntry } from '../start/DaskUtils.ts';
import type { UIData } from '../ui/ViewInfo.ts';

/** How an antique is judged: at each step one bid and one remark of either appraiser. */
interface Appraisal {
  id: number;
  isReal: boolean;
  goodInfoList: { isDefective: boolean; price: MathPowNumber }[][];
  wordIdList: number[][];
  priceBase: GBigNum;
}

/** One event with the values that travel with it. */
const event = <Args extends unknown[] = []>() => null as unknown as Args;

/** The events that several features share; each feature adds those of its own to `GameEvents`. */
const events = {
  // start-up, configuration and loading
  LoadConfigFinish: event(),
  DASKGameLembLazyInitializeEvent: event(),
  LoadingFinish: event(),
  LoadLocalConfigFinish: event(),
  LoadLocalConfigFinishLazy: event(),
  LoadRemoteConfigProgressFinish: event(),
  LoadRemoteConfigFinish: event(),
  InitConfigFinish: event(),
  TimeToInitGameConfig: event<[list: GameConfigEntry[], isFromSdk: boolean]>(),
  GameInitReadyFinishFirst: event(),
  GameInitReadyFinish: event(),
  GameInitReadyFinishLazy: event(),
  LazyInit: event(),
  SyncOffLineTime: event<[seconds: number]>(),
  // save data, counters and test tools
  ClearUserData: event(),
  ClearCache: event(),
  NoSaveData: event(),
  ClearFileData: event(),
  GMRequireImportData: event(),
  CountingChange: event<[name: string]>(),
  ShowGMView: event<[closeSettings: () => void]>(),
  DebugNoVideo: event<[isNoVideo: boolean]>(),
  KeyBoardUp: event<[keyCode: number]>(),
  // views, scenes and input
  ShowViewBegin: event<[row: UIData]>(),
  ShowViewFinish: event<[row: UIData]>(),
  ShowView: event<[row: UIData]>(),
  HideViewBegin: event<[row: UIData]>(),
  HideViewFinish: event<[row: UIData]>(),
  CloseViewBefore: event<[row: UIData]>(),
  CloseView: event<[row: UIData]>(),
  CloseViewLazy: event<[row: UIData]>(),
  TouchInputBlockSec: event<[seconds: number, reason: string]>(),
  TouchInputBlockLoading: event<[reason: string]>(),
  TouchInputBlockRemoveLoading: event<[reason: string]>(),
  UserClick: event(),
  LoadScene: event(),
  SceneInfoSceneChange: event(),
  SceneInfoViewChange: event(),
  EnterBeginScene: event(),
  EnterChapterSelectScene: event(),
  OpenMusic: event<[on: boolean]>(),
  OpenEffect: event<[on: boolean]>(),
  // host platform, publisher sdk, ads, recording and welfare
  GameShow: event(),
  GameHide: event(),
  TTAppInfoRefresh: event(),
  TTAppInfoRefreshLazy: event(),
  LaunchInfoChange: event(),
  TorvaSdkInitFinish: event<[result?: InitResult]>(),
  SdkInitKolTagFinish: event(),
  IsDaRenWeb: event<[answer: (isDaRenWeb: boolean) => void]>(),
  GameExistANewVersion: event<[exists: boolean]>(),
  ShowRewardVideo: event(),
  CloseRewardVideo: event(),
  FullScreenShowError: event<[request: VideoRequest]>(),
  BannerShowError: event(),
  BannerSdkShowSuccess: event(),
  BannerSdkBannerClose: event(),
  GameRecoreScreenOnVideoReady: event(),
  GameRecoreScreenErrorForToShortTime: event(),
  GameRecoreScreenErrorForToLongTime: event(),
  ShareVideoSuccess: event(),
  AddDesktopSuccess: event(),
  WalfareFetch: event(),
  // levels, chapters and level tips
  LevelOnReady: event<[level: string]>(),
  LevelEnter: event(),
  LevelExit: event(),
  LevelGameWin: event(),
  LevelGameFail: event(),
  GameEnterBefore: event(),
  GameEnterAfter: event(),
  GameLose: event(),
  LevelShowTips: event(),
  LevelShowAnswer: event(),
  LevelShowImageAnswer: event<[address: string]>(),
  LevelShowAnswerTips: event(),
  LevelShowSceneTips: event(),
  LevelShowMisdirectHint: event<[hint: string]>(),
  LevelShowTipsAndContinueBtnView: event<[text: string]>(),
  SplitTipLevelOperate: event<[level: string, step: string]>(),
  LevelRequirePause: event(),
  LevelRequireGoOn: event(),
  LevelAskAddTimeSecond: event<[answer: (seconds: number) => void]>(),
  LevelRequireAddTime: event(),
  LevelTimeOut: event<[isWin?: boolean]>(),
  LevelNeedAddTimeBtn: event(),
  LevelNeedAddStepBtn: event(),
  LevelRequireAddStep: event(),
  LevelHideTopBarBottom: event(),
  LevelTopBarBottomData: event<[type: string, worldPosition: Point]>(),
  LevelForceHideTopBar: event(),
  LevelTipsBar3RegisterLevelContent: event<[key: string, content: unknown]>(),
  LevelTipsBar3RequireShowTips: event(),
  LevelContentRequireClearLevelContent: event(),
  SetPoWuTipsPosition: event<[worldPosition: Point]>(),
  JiSuResetData: event(),
  JiSuUploadScore: event(),
  JiSuLastLevelSceneWin: event(),
  AddTipsCard: event<[count: number]>(),
  // items, money, conditions and the hall
  ItemChange: event(),
  ItemNotEnough: event<[itemId?: number]>(),
  BagItemBNChange: event<[change: ItemChange]>(),
  GoldNotEnough: event(),
  ConditionChange: event(),
  ConditionNotEnough: event<[conditions: string[] | null]>(),
  PlayerPlaceChange: event<[place: number]>(),
  HallTopUIFlyMoney: event<[from?: Node]>(),
  FlyMoneyByAutoClick: event(),
  GetOutAreaBuildReward: event(),
  // roles, income and boosts
  RoleInitFinish: event(),
  RoleNotFind: event(),
  UpgradeRoleSuccess: event<[roleId: number]>(),
  RoleIncomeSpeedChange: event(),
  BuyStarSuccess: event<[roleId: number]>(),
  RefreshStarIncome: event(),
  StarCollectSuccess: event(),
  AddClickIncome: event(),
  AddClickIncomeByAutoClick: event<[income: GBigNum]>(),
  JobRequireUpgradeSuccess: event(),
  RepeatReachChange: event(),
  RepeatReachMaxCount: event(),
  AutoClickGoing: event(),
  MulRadioGoing: event(),
  MulIncomeChange: event(),
  // ad tips and red packets
  GameTipsAdTipsAutoClickSuc: event(),
  GameTipsAdTipsMulRadioSuc: event(),
  GameTipsAdTipsRedPacket: event(),
  GameTipsAdTipsRepeatClick: event(),
  GameTipsAdTipsUpgradeTips: event(),
  GameTipsAdTipsWorkerUpgradeTips: event(),
  GameTipsAdTipsOffLineRewardTips: event(),
  // tasks, chat and phone
  MainTaskTaskFinish: event<[taskId: number]>(),
  TodoNewTaske: event(),
  TodoFinishTaske: event(),
  ChatTriggerNewChat: event(),
  ChatNewChatMarkOld: event(),
  ChatReplayWord: event<[command: { type: string; contentStr?: string }]>(),
  ChatFinish: event<[chatId: number]>(),
  ChatRewardItem: event<[itemId: number, amount: GBigNum | number]>(),
  ChatContentRewardSuccess: event<[contentId: number]>(),
  ChatRemoveItem: event<[itemId: number, amount: GBigNum]>(),
  ChatItemSizeChange: event(),
  ChatDefriend: event<[chatId: number]>(),
  ChatFixRelationship: event<[chatId: number]>(),
  PhoneAppExit: event(),
  // antiques appraisal
  OldStuffInfo: event<[info: { isCoolDownFinish: boolean }]>(),
  OldStuffSelectOldStuff: event(),
  OldStuffSelectOldStuffInfo: event<[slot: number]>(),
  OldStuffRefreshOldStuff: event(),
  OldStuffClearStuff: event(),
  OldStuffAmountChange: event(),
  OldStuffCheckUpInfo: event<[info: Appraisal]>(),
  OldStuffPreResult: event<[price: GBigNum, speaker: number]>(),
  OldStuffUpOldStuffSuccess: event(),
  OldStuffFastBuy: event(),
};

type Shared = typeof events;

declare global {
  /** Every event name with its arguments. */
  interface GameEvents extends Shared {}
}

export type EventName = keyof GameEvents;

/** The shared event names. */
export const WEvent = {
  ...(Object.fromEntries(Object.keys(events).map(name => [name, name])) as { [Name in keyof Shared]: Name }),
  LevelHideTopBarBottomNode: 'LevelHideTopBarBottom',
} as const;
