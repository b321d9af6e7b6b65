export { BundleLemb } from './core/BundleLemb.ts';
export { Dask } from './core/Dask.ts';
export { DataLemb, type SaveRecord } from './core/DataLemb.ts';
export { EventLemb } from './core/EventLemb.ts';
export { EventSingleton } from './core/EventSingleton.ts';
export { type Qel, qel } from './core/qel.ts';
export { Singleton } from './core/Singleton.ts';
export { StdBool, StdConst } from './core/StdBool.ts';
export { Table } from './core/Table.ts';
export { TblMgr, tbl } from './core/tbl.ts';
export { type EventName, WEvent } from './core/WEvent.ts';
export { BagDataMgr } from './items/BagDataMgr.ts';
export { type GetPropInfo, GetPropUtils } from './items/GetPropUtils.ts';
export { Item2DUtils } from './items/Item2DUtils.ts';
export { type ExcelItem, type ItemChange, ItemConst } from './items/ItemConst.ts';
export { SysCostSysName, SysCostSysNameArr } from './items/SysCostSysName.ts';
export { ComPageView } from './lists/ComPageView.ts';
export {
  ComPageViewHorizontalLoop,
  ComPageViewHorizontalLoopQueue,
  ComPageViewHorizontalLoopQueueV2,
  type LoopOptions,
} from './lists/ComPageViewHorizontalLoop.ts';
export { ComPageViewQueue, type PageOptions } from './lists/ComPageViewQueue.ts';
export { ComQScrollviewSingleItem } from './lists/ComQScrollviewSingleItem.ts';
export { ComQScrollviewSplitFrame } from './lists/ComQScrollviewSplitFrame.ts';
export { ComScrollViewHorizontalLoop } from './lists/ComScrollViewHorizontalLoop.ts';
export { ComScrollview } from './lists/ComScrollview.ts';
export { ComScrollviewVShowInInnerMask } from './lists/ComScrollviewVShowInInnerMask.ts';
export { LayoutGridUtils } from './lists/LayoutGridUtils.ts';
export { LayoutSortBySlibling } from './lists/LayoutSortBySlibling.ts';
export { LayoutGridLemb, type LevelGrid, PageViewLemb } from './lists/levelGrids.ts';
export { PageView2DUtils } from './lists/PageView2DUtils.ts';
export { PageViewUtils } from './lists/PageViewUtils.ts';
export { ScrollView2DUtils } from './lists/ScrollView2DUtils.ts';
export { ScrollviewUtils } from './lists/ScrollviewUtils.ts';
export { SliderUtils } from './lists/SliderUtils.ts';
export type { Fill } from './lists/TemplateList.ts';
export { ToolPageView, ToolPageViewForTargetPage } from './lists/ToolPageView.ts';
export { ComAutoCircle, ComAutoRotationLight } from './motion/ComAutoCircle.ts';
export { ComAutoFloat } from './motion/ComAutoFloat.ts';
export { ComAutoOpacity } from './motion/ComAutoOpacity.ts';
export { ComAutoShake } from './motion/ComAutoShake.ts';
export { ComBubbleScaleAnim } from './motion/ComBubbleScaleAnim.ts';
export { ComCameraFollow, MapBorderTpye } from './motion/ComCameraFollow.ts';
export { ComCloseToScreenLeftRightEdgeAtNoTouch } from './motion/ComCloseToScreenLeftRightEdgeAtNoTouch.ts';
export { ComTouchItemBase } from './motion/ComTouchItemBase.ts';
export { ComTouchLongTouchDelayRepeatTrigger } from './motion/ComTouchLongTouchDelayRepeatTrigger.ts';
export { ComTouchMoveIsClickWithinSomePix, ComTouchMoveIsMoveMoreThanSomePix } from './motion/ComTouchMove.ts';
export { TimeSpaceScaleComp } from './motion/TimeSpaceScaleComp.ts';
export { TimeSpaceScaleCompV2 } from './motion/TimeSpaceScaleCompV2.ts';
export { TimeSpaceScaleCompV3 } from './motion/TimeSpaceScaleCompV3.ts';
export { RoleAdType, RoleEnum, RoleType, RoleUpgradeUseResource } from './roles/RoleConst.ts';
export { RoleUtils } from './roles/RoleUtils.ts';
export { SceneEvent, ScenePlotConst, type ScenePlotRow } from './scenes/SceneConst.ts';
export { SceneLemb } from './scenes/SceneLemb.ts';
export { SceneMgr } from './scenes/SceneMgr.ts';
export { SceneTranformBlackHoleView } from './scenes/SceneTranformBlackHoleView.ts';
export { SceneTransformMgr } from './scenes/SceneTransformMgr.ts';
export { AdData } from './start/AdData.ts';
export { DaskUtils, type GameConfigEntry } from './start/DaskUtils.ts';
export { GameInitEventMgr } from './start/GameInitEventMgr.ts';
export { LoadingConst, type ResourceRow, warmHall } from './start/LoadingConst.ts';
export { LoadingMgr } from './start/LoadingMgr.ts';
export { Main2Scene } from './start/Main2Scene.ts';
export { ProductConfig } from './start/ProductConfig.ts';
export { RemoteConfigRequireMgr } from './start/RemoteConfigRequireMgr.ts';
export { RemoteMgr } from './start/RemoteMgr.ts';
export { ComGameVersion } from './stores/ComGameVersion.ts';
export { ComUserUuid } from './stores/ComUserUuid.ts';
export { CountingConst, CountingLemb } from './stores/CountingLemb.ts';
export { GameConfig, GameConfigStatics } from './stores/GameConfig.ts';
export { LightLemb } from './stores/LightLemb.ts';
export { OnlineConfig } from './stores/OnlineConfig.ts';
export { PublicMgr } from './stores/PublicMgr.ts';
export { SettingMgr } from './stores/SettingMgr.ts';
export { UIDCtrl } from './stores/UIDCtrl.ts';
export { UserDataCtrl } from './stores/UserDataCtrl.ts';
export { GameClockEvent, GameClockMgr, type GameDaysInfo, GameDayType } from './time/GameClockMgr.ts';
export { OperationLemb } from './time/OperationLemb.ts';
export { QueueBase, QueueConst, QueueLemb } from './time/QueueLemb.ts';
export { ClockType, TimeClockCtrl } from './time/TimeClockCtrl.ts';
export { TimeLemb } from './time/TimeLemb.ts';
export { BreakTimeCounterTool, BreakTimeTool, CoolDownTool } from './time/tools.ts';
export { BaseComponent, nodeMap, onTap } from './ui/BaseComponent.ts';
export { BasePopup, BasePopupView, type PanelRow, PopupInfo } from './ui/BasePopup.ts';
export { ComAdaptScreen } from './ui/ComAdaptScreen.ts';
export { ComingView } from './ui/ComingView.ts';
export { ComScreenScaleBaseW750 } from './ui/ComScreenScaleBaseW750.ts';
export { canvasOf } from './ui/canvas.ts';
export { LComponent, SComponent } from './ui/LComponent.ts';
export { PopupLemb, type ShowOptions } from './ui/PopupLemb.ts';
export { PopupQueueLemb } from './ui/PopupQueueLemb.ts';
export { PriceTag } from './ui/PriceTag.ts';
export { QComponent } from './ui/QComponent.ts';
export { SBMgr } from './ui/SBMgr.ts';
export { type LayerName, SceneLayerInfoList, SceneLayerMap } from './ui/SceneLayers.ts';
export { Toast } from './ui/Toast.ts';
export { UIDViewLemb } from './ui/UIDViewLemb.ts';
export {
  ViewDisplaySttgBackOut,
  ViewDisplaySttgFadeIn,
  ViewDisplaySttgRightNow,
  ViewDisplaySttgScale,
} from './ui/ViewDisplaySttg.ts';
export { type UIData, ViewInfo, type ViewKey } from './ui/ViewInfo.ts';
export * from './utils/index.ts';
