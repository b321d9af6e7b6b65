export { BundleLemb } from './core/BundleLemb.ts';
export { DataLemb, type SaveRecord } from './core/DataLemb.ts';
export { Dask } from './core/Dask.ts';
export { EventLemb } from './core/EventLemb.ts';
export { EventSingleton } from './core/EventSingleton.ts';
export { type Qel, qel } from './core/qel.ts';
export { Singleton } from './core/Singleton.ts';
export { StdBool, StdConst } from './core/StdBool.ts';
export { Table } from './core/Table.ts';
export { TblMgr, tbl } from './core/tbl.ts';
export { type EventName, WEvent } from './core/WEvent.ts';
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
export { GameClockEvent, GameClockMgr, GameDayType, type GameDaysInfo } from './time/GameClockMgr.ts';
export { OperationLemb } from './time/OperationLemb.ts';
export { QueueBase, QueueConst, QueueLemb } from './time/QueueLemb.ts';
export { ClockType, TimeClockCtrl } from './time/TimeClockCtrl.ts';
export { TimeLemb } from './time/TimeLemb.ts';
export { BreakTimeCounterTool, BreakTimeTool, CoolDownTool } from './time/tools.ts';
export { BaseComponent, nodeMap, onTap } from './ui/BaseComponent.ts';
export { BasePopup, BasePopupView, type PanelRow, PopupInfo } from './ui/BasePopup.ts';
export { canvasOf } from './ui/canvas.ts';
export { PopupLemb, type ShowOptions } from './ui/PopupLemb.ts';
export { PopupQueueLemb } from './ui/PopupQueueLemb.ts';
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
