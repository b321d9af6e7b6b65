/*
 * Lists the screens as rows of data: where the prefab lies, the layer, the way of appearing and
 * flags for whoever opens it. A helper fills in what the rows have in common, and each row
 * overrides what differs. The rows are checked against the row type yet keep their literal paths,
 * from which the type of a screen's opening arguments is looked up. Popup code receives a row as
 * it is, as TipsHelper does with its confirmations and warnings. Rows are built once, when the
 * module loads, so their display strategies serve every showing.
 */
import { type LayerName, SceneLayerMap } from './SceneLayers.ts';
import { ViewDisplaySttgFadeIn, ViewDisplaySttgRightNow } from './ViewDisplaySttg.ts';

/** One screen: where its prefab lies, on which layer it stands and how it comes and goes. */
export interface UIData<Path extends string = string> {
  /** One view of a name at a time; also the name of the prefab's root node and of its script. */
  name: string;
  /**
   * Its type is the exact text, not just string, because ArgsOf looks it up among the keys of
   * Screens. For 'CommonRes/View/WarnView' it gives the args declared under that key, or unknown
   * if there is no such key. A row typed as plain UIData has only a string here and so always
   * gives unknown.
   */
  path: Path;
  /**
   * The helper below sets 'AllView'. DebugView, CommentPlate and ClickPlate name a bundle of their
   * own and empty relyBundleList as well, so they do not ask for Script1 first.
   */
  bundleName: string;
  /**
   * Must be a key of the table in SceneLayers, so a misspelt layer does not compile. Rows built
   * with the helper have one; for a row without it zIndexOf answers 0.
   */
  parentName?: LayerName;
  /** Its z-order when it stands on the canvas itself. */
  zIndex?: number;
  /**
   * Many rows, such as BagView, leave this out, so code that shows a view must allow for
   * undefined. The base class serves as the type because the other strategies extend it.
   */
  sttg?: ViewDisplaySttgRightNow;
  /** Bundles that load before the prefab. */
  relyBundleList?: string[];
  /** The game clock stands still while it is shown. */
  isPauseTime?: boolean;
  /** It covers the whole window: the hall below is not drawn meanwhile. */
  isFullMidWindow?: boolean;
  /** It comes by itself, and nothing goes on without it: a network that is away only delays it. */
  isNeeded?: boolean;
}

/** What a row's screen is opened with, as its script says. */
export type ArgsOf<Row extends UIData> = Row['path'] extends keyof Screens ? Screens[Row['path']]['args'] : unknown;

/**
 * Builds a row from the usual values. `more` is spread last and so wins over everything before it:
 * StoryTalkView passes its own name first, but ends up with the name 'StoryTalkRes' from `more`.
 * Lists are replaced, not merged, so a row that gives relyBundleList must repeat 'Script1' if it
 * still needs it. UIData<never> makes a path in `more` a type error, which leaves the third
 * argument as the only source of the literal path type.
 */
const view = <Path extends string>(
  name: string,
  parentName: LayerName,
  path: Path,
  more: Partial<UIData<never>> = {},
): UIData<Path> => ({
  name,
  path,
  bundleName: 'AllView',
  parentName,
  relyBundleList: ['Script1'],
  ...more,
});
/**
 * Makes a separate object for each row, which the row then keeps. Sharing between showings does no
 * harm, as its one field is the read-only time. With this strategy `done` runs before showViewSttg
 * returns, so the caller must have everything ready by then; getShowTime still answers the default
 * 0.3.
 */
const atOnce = () => new ViewDisplaySttgRightNow();
/**
 * Fades the panel alone, not the backdrop. A view without a panel counts as shown at once, while
 * its closing still takes the full time, because that delay runs on the view itself.
 */
const fadeIn = () => new ViewDisplaySttgFadeIn();

/** Z-orders of what stands on the canvas itself. */
export const ViewzIndex = { MidPlate: 21, HightPlate: 22, TransitionShelter: 50, CommentPlate: 51, ClickPlate: 60 };

/** All screens of the hall and its features. Callers pass these very rows, not copies. */
// biome-ignore format: one line each
export const ViewInfo = {
  HallOutsideView: view('HallOutsideView', 'Bottom', 'MainRes/HallOutsideView', { sttg: atOnce() }),
  HallRichView: view('HallRichView', 'Bottom', 'MainRes/HallRichView', { sttg: atOnce() }),
  HallHouseView: view('HallHouseView', 'Bottom', 'HallHouseRes/View/HallHouseView', { sttg: atOnce() }),
  HallTopUIView: view('HallTopUIView', 'Bottom1', 'MainRes/HallTopUIView', { sttg: atOnce(), isNeeded: true }),
  PhoneView: view('PhoneView', 'Mid', 'PhoneView', { sttg: atOnce() }),
  PhoneQuickChatView: view('PhoneQuickChatView', 'Mid', 'PhoneQuickChatView', { sttg: atOnce() }),
  RubbishView: view('RubbishView', 'Mid', 'RubbishView', { sttg: atOnce(), isPauseTime: true }),
  HuntingView: view('HuntingView', 'Mid', 'HuntingView', { sttg: atOnce(), isPauseTime: true }),
  StoryTalkView: view('StoryTalkView', 'Mid', 'CommonRes/View/StoryTalkView', { name: 'StoryTalkRes', sttg: atOnce(), isNeeded: true }),
  MainTaskView: view('MainTaskView', 'Mid', 'MainTaskRes/View/MainTaskView', { sttg: atOnce() }),
  StreetStallView: view('StreetStallView', 'Mid', 'StreetStallView', { sttg: atOnce(), isPauseTime: true }),
  MarketView: view('MarketView', 'Mid', 'MarketRes/View/MarketView', { sttg: atOnce(), isPauseTime: true, isFullMidWindow: true }),
  OfficeView: view('OfficeView', 'Mid', 'OfficeView', { sttg: atOnce(), isPauseTime: true, isFullMidWindow: true }),
  ThrowCircleView: view('ThrowCircleView', 'Mid', 'ThrowCircleRes/View/ThrowCircleView', { sttg: fadeIn(), isPauseTime: true, isFullMidWindow: true }),
  StoreView: view('StoreView', 'Mid', 'StoreView', { sttg: fadeIn(), isPauseTime: true }),
  FishView: view('FishView', 'Mid', 'FishView', { sttg: fadeIn(), isPauseTime: true }),
  UnderWaterView: view('UnderWaterView', 'Mid', 'UnderWaterView', { sttg: fadeIn(), isPauseTime: true }),
  OldStuffView: view('OldStuffView', 'Mid', 'OldStuffRes/View/OldStuffView', { sttg: fadeIn(), isPauseTime: true, isFullMidWindow: true }),
  OldStuffCheckUpView: view('OldStuffCheckUpView', 'Mid', 'OldStuffRes/View/OldStuffCheckUpView', { sttg: fadeIn(), isFullMidWindow: true }),
  GroupGuView: view('GroupGuView', 'Mid', 'AllRichRes/GroupGuRes/View/GroupGuView', { sttg: fadeIn(), isFullMidWindow: true }),
  GroupGuTalkView: view('GroupGuTalkView', 'Mid', 'AllRichRes/GroupGuRes/View/GroupGuTalkView', { sttg: fadeIn() }),
  GroupGuEventView: view('GroupGuEventView', 'Mid', 'AllRichRes/GroupGuRes/View/GroupGuEventView', { sttg: fadeIn() }),
  GroupLiView: view('GroupLiView', 'Mid', 'AllRichRes/GroupLiRes/View/GroupLiView', { sttg: fadeIn(), isFullMidWindow: true }),
  DragMoneyStaffTrainingView: view('DragMoneyStaffTrainingView', 'Mid', 'DragMoneyStaffTrainingRes/View/DragMoneyStaffTrainingView', { sttg: fadeIn() }),
  SettingView: view('SettingView', 'Mid', 'CommonRes/View/SettingView'),
  SettingWarnView: view('SettingWarnView', 'Mid', 'CommonRes/View/SettingWarnView'),
  WelfareView: view('WelfareView', 'Mid', 'WelfareView'),
  WelfareKsView: view('WelfareKsView', 'Mid', 'WelfareKsView'),
  JobView: view('JobView', 'Mid', 'JobRes/View/JobView'),
  GMView: view('GMView', 'Mid', 'CommonRes/View/GMView'),
  GMKolView: view('GMKolView', 'Mid', 'CommonRes/View/GMKolView'),
  DebugView: view('DebugView', 'Mid', 'prefab/DebugView', { bundleName: 'DebugView', relyBundleList: [] }),
  UpGradeView: view('UpGradeView', 'Mid', 'UpGradeRes/View/UpGradeView'),
  PlantTreeView: view('PlantTreeView', 'Mid', 'PlantTreeRes/View/PlantTreeView', { isPauseTime: true, isFullMidWindow: true }),
  AcceptPropWithDoubleView: view('AcceptPropWithDoubleView', 'Mid', 'CommonRes/View/AcceptPropWithDoubleView', { isNeeded: true }),
  BagView: view('BagView', 'Mid', 'BagView'),
  StoreBuyGoodView: view('StoreBuyGoodView', 'Mid', 'StoreBuyGoodView'),
  NPCCollectView: view('NPCCollectView', 'Mid', 'NPCCollectView'),
  StoryLineView: view('StoryLineView', 'Mid', 'StoryLineView', { isNeeded: true }),
  StoryLineDescView: view('StoryLineDescView', 'Mid', 'StoryLineDescView'),
  StoryTipView: view('StoryTipView', 'Mid', 'CommonRes/View/StoryTipView'),
  StreetStallStoreView: view('StreetStallStoreView', 'Mid', 'StreetStallStoreView'),
  BuyCompanyView: view('BuyCompanyView', 'Mid', 'BuyCompanyView'),
  ExchangeHallView: view('ExchangeHallView', 'Mid', 'ExchangeHallRes/View/ExchangeHallView'),
  ExchangeHallSellOutView: view('ExchangeHallSellOutView', 'Mid', 'ExchangeHallRes/View/ExchangeHallSellOutView'),
  CarMModifyView: view('CarMModifyView', 'Mid1', 'CarModifyRes/CarModifyView', { name: 'CarModifyView', sttg: atOnce(), relyBundleList: [] }),
  CarMSelectView: view('CarMSelectView', 'Mid1', 'CarModifyRes/CarMSelectView', { sttg: atOnce(), isPauseTime: true, relyBundleList: [] }),
  PrestigeIncomeView: view('PrestigeIncomeView', 'Mid1', 'CommonRes/View/PrestigeIncomeView', { sttg: atOnce(), isPauseTime: true, isFullMidWindow: true }),
  GetPropView: view('GetPropView', 'Mid1', 'CommonRes/View/GetPropView'),
  AcceptPropView: view('AcceptPropView', 'Mid1', 'CommonRes/View/AcceptPropView'),
  CarMBuyView: view('CarMBuyView', 'Mid1', 'CarModifyRes/CarMBuyView', { relyBundleList: [] }),
  BrickView: view('BrickView', 'Mid1', 'BrickRes/View/BrickView', { isPauseTime: true }),
  SecretaryView: view('SecretaryView', 'Mid2', 'SecretaryView', { sttg: fadeIn() }),
  BrickRewardView: view('BrickRewardView', 'Mid2', 'BrickRes/View/BrickRewardView'),
  FailPlate: view('FailPlate', 'Mid', 'MiniGameRes/Panel/MiniGameFailPnl'),
  UserVictoryPlate: view('UserVictoryPlate', 'Mid', 'MiniGameRes/Panel/MiniGameWinPnl'),
  CommentPlate: view('CommentPlate', 'Mid', 'prefab/CommentPlate', { bundleName: 'CommentPlate', zIndex: ViewzIndex.CommentPlate, relyBundleList: [] }),
  ClickPlate: view('ClickPlate', 'Debug', 'prefab/ClickPlate', { bundleName: 'ClickPlate', zIndex: ViewzIndex.ClickPlate, relyBundleList: [], sttg: atOnce() }),
  ShareView: view('ShareView', 'MidMiniGameUITop', 'CommonRes/View/ShareView'),
  GuideView: view('GuideView', 'Guide01', 'GuideView', { sttg: atOnce() }),
  TipsBlueView: view('TipsBlueView', 'Tips', 'CommonRes/View/TipsBlueView', { sttg: atOnce() }),
  ComfirmView: view('ComfirmView', 'Tips', 'CommonRes/View/ComfirmView', { sttg: atOnce() }),
  WarnView: view('WarnView', 'Tips', 'CommonRes/View/WarnView', { sttg: atOnce() }),
  SceneTranformBlackHoleView: view('SceneTranformBlackHoleView', 'Tips', 'CommonRes/View/SceneTranformBlackHoleView', { sttg: atOnce() }),
  StreetStallListingView: view('StreetStallListingView', 'Tips', 'StreetStallListingView', { sttg: atOnce() }),
  IncidentView: view('IncidentView', 'TopSpecial', 'CommonRes/View/IncidentView', { isNeeded: true }),
  IncidentNoConditionView: view('IncidentNoConditionView', 'TopSpecial', 'CommonRes/View/IncidentNoConditionView'),
  StreetStallEventView: view('StreetStallEventView', 'TopSpecial', 'StreetStallEventView'),
  FeedBackView: view('FeedBackView', 'Feedback', 'CommonRes/View/FeedBackView'),
  FeedBackFlyBtnView: view('FeedBackFlyBtnView', 'Feedback', 'CommonRes/View/FeedBackFlyBtnView', { sttg: atOnce() }),
  UIDView: view('UIDView', 'Debug', 'CommonRes/View/UIDView', { sttg: atOnce() }),
} satisfies Record<string, UIData>;

/**
 * These are the keys of the rows, which can differ from the names inside them: the key
 * CarMModifyView leads to a view named 'CarModifyView'. A row's name is therefore no substitute
 * for its key.
 */
export type ViewKey = keyof typeof ViewInfo;

/**
 * Answers the z-order of the row's layer: TipsBlueView on Tips gives 105, and BagView and
 * SettingView, both on Mid, give 31. The row's own zIndex plays no part, so CommentPlate, also on
 * Mid, gives 31 and not 51. Without a layer the answer is 0, which is below the lowest layer,
 * Bottom with 10. The result suits isBetween, which compares such numbers with named layers.
 */
export const zIndexOf = (row: UIData): number => (row.parentName ? SceneLayerMap[row.parentName].zIndex : 0);
