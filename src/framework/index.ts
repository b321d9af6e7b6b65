export { BasePrefaber } from './assets/BasePrefaber.ts';
export { HttpUtils } from './assets/HttpUtils.ts';
export { ImageManager } from './assets/ImageManager.ts';
export { Loader2DUtils } from './assets/Loader2DUtils.ts';
export { LoaderUtils } from './assets/LoaderUtils.ts';
export { MountResComp } from './assets/MountResComp.ts';
export { NodePools } from './assets/NodePools.ts';
export { PoolCtrl, PoolUtils } from './assets/PoolCtrl.ts';
export { PrefabInfo, type PrefabRow } from './assets/PrefabShowLemb.ts';
export { ResRequirer } from './assets/ResRequirer.ts';
export { ResUtils, ResUtils_Ext_Levels2 } from './assets/ResUtils.ts';
export { Sprite2DUtils } from './assets/Sprite2DUtils.ts';
export { SpriteUtils } from './assets/SpriteUtils.ts';
export { SuperConfigLoader, SuperConfigLocalLoader, SuperConfigWebLoader } from './assets/SuperConfigLoader.ts';
export { AudioInfo, AudioName, type ClipName } from './audio/AudioInfo.ts';
export { AudioManager } from './audio/AudioManager.ts';
export { type Clip, ClipPlayer, silence } from './audio/ClipPlayer.ts';
export { clickSound } from './audio/clickSound.ts';
export { BundleConst } from './core/BundleConst.ts';
export { BundleUtils } from './core/BundleUtils.ts';
export { Dask } from './core/Dask.ts';
export { EventSingleton } from './core/EventSingleton.ts';
export * from './core/GMCtrlConst.ts';
export { Log } from './core/Log.ts';
export { qel } from './core/qel.ts';
export { Singleton } from './core/Singleton.ts';
export { StdBool, StdConst } from './core/StdBool.ts';
export { Table } from './core/Table.ts';
export { TblMgr, tbl } from './core/tbl.ts';
export { tryLater } from './core/tryLater.ts';
export { type EventName, WEvent } from './core/WEvent.ts';
export { BonesAnimDog } from './effects/BonesAnimDog.ts';
export { ComFlyMoney, type FlyOptions } from './effects/ComFlyMoney.ts';
export { ComMoneyEffect } from './effects/ComMoneyEffect.ts';
export { ComSAnimation } from './effects/ComSAnimation.ts';
export { DrawUtils } from './effects/DrawUtils.ts';
export { showFrameRate } from './effects/showFrameRate.ts';
export { CoordinateSystem } from './geometry/CoordinateSystem.ts';
export { Math2DUtils } from './geometry/Math2DUtils.ts';
export { MathLineUtils } from './geometry/MathLineUtils.ts';
export { MathUtils } from './geometry/MathUtils.ts';
export { minus, plus } from './geometry/mathCore.ts';
export { PointUtils } from './geometry/PointUtils.ts';
export { Rect2DUtils } from './geometry/Rect2DUtils.ts';
export { RectUtils } from './geometry/RectUtils.ts';
export { Vector2DUtils } from './geometry/Vector2DUtils.ts';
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
export { MoreBelow } from './lists/MoreBelow.ts';
export { PageView2DUtils } from './lists/PageView2DUtils.ts';
export { PageViewUtils } from './lists/PageViewUtils.ts';
export { ScrollView2DUtils } from './lists/ScrollView2DUtils.ts';
export { ScrollviewUtils } from './lists/ScrollviewUtils.ts';
export { SliderUtils } from './lists/SliderUtils.ts';
export type { Fill } from './lists/TemplateList.ts';
export { ToolPageView, ToolPageViewForTargetPage } from './lists/ToolPageView.ts';
export * from './members.ts';
export { BigNum } from './money/BigNum.ts';
export { GBigNum, type MathPowNumber } from './money/GBigNum.ts';
export { GBigNumFormater, setUnits } from './money/GBigNumFormater.ts';
export { GBigNumFormater2 } from './money/GBigNumFormater2.ts';
export { sum } from './money/sum.ts';
export { Action2DUtils } from './motion/Action2DUtils.ts';
export { ActionUtils } from './motion/ActionUtils.ts';
export { ActionUtilsExt } from './motion/ActionUtilsExt.ts';
export { ComAutoCircle, ComAutoRotationLight } from './motion/ComAutoCircle.ts';
export { ComAutoFloat } from './motion/ComAutoFloat.ts';
export { ComAutoOpacity } from './motion/ComAutoOpacity.ts';
export { ComAutoShake } from './motion/ComAutoShake.ts';
export { ComBubbleScaleAnim } from './motion/ComBubbleScaleAnim.ts';
export { ComCameraFollow, MapBorderTpye } from './motion/ComCameraFollow.ts';
export { FollowUtils } from './motion/FollowUtils.ts';
export { LActionUtils } from './motion/LActionUtils.ts';
export { PopIn } from './motion/PopIn.ts';
export { TimeSpaceScaleComp } from './motion/TimeSpaceScaleComp.ts';
export { TimeSpaceScaleCompV2 } from './motion/TimeSpaceScaleCompV2.ts';
export { TimeSpaceScaleCompV3 } from './motion/TimeSpaceScaleCompV3.ts';
export { Align2DUtils } from './nodes/Align2DUtils.ts';
export { ColorUtils } from './nodes/ColorUtils.ts';
export { Com2DUtils } from './nodes/Com2DUtils.ts';
export { ComUtils } from './nodes/ComUtils.ts';
export { ConfigNodeUtils } from './nodes/ConfigNodeUtils.ts';
export { DistanceUtils } from './nodes/DistanceUtils.ts';
export { Label2DUtils } from './nodes/Label2DUtils.ts';
export { LabelUtils, LabelUtils as LLabelUtils } from './nodes/LabelUtils.ts';
export { LNodeUtils } from './nodes/LNodeUtils.ts';
export { Node2DUtils } from './nodes/Node2DUtils.ts';
export { NodePosUtils } from './nodes/NodePosUtils.ts';
export { NodeUtils, nodeMap } from './nodes/NodeUtils.ts';
export { WriteLevel_NodePosFor9Pos } from './nodes/WriteLevel_NodePosFor9Pos.ts';
export { ColliderUtils, cornersOf } from './physics/ColliderUtils.ts';
export { Collision2DUtils } from './physics/Collision2DUtils.ts';
export { CollisionPhy2DUtils } from './physics/CollisionPhy2DUtils.ts';
export { isCrossing, isInBox, LCollisionUtils } from './physics/LCollisionUtils.ts';
export { Physical2DUtils } from './physics/Physical2DUtils.ts';
export { PhysicalExtUtils } from './physics/PhysicalExtUtils.ts';
export { PhysicalSwitch } from './physics/PhysicalSwitch.ts';
export { PhysicalUtils } from './physics/PhysicalUtils.ts';
export { RoleAdType, RoleEnum, RoleType, RoleUpgradeUseResource } from './roles/RoleConst.ts';
export { RoleUtils, roleAdTypes } from './roles/RoleUtils.ts';
export { CountingConst } from './saves/CountingLemb.ts';
export { DataLemb, isSaveRecord, type SaveRecord } from './saves/DataLemb.ts';
export {
  fresh,
  idOf,
  listOf,
  mapOf,
  maybe,
  mended,
  savedAmount,
  savedNum,
  savedPower,
  tupleOf,
  where,
  within,
} from './saves/shape.ts';
export { User2DUtils } from './saves/User2DUtils.ts';
export { UserUtils } from './saves/UserUtils.ts';
export { NodeManager } from './scenes/NodeManager.ts';
export { PlayerPlaceConst } from './scenes/PlayerPlaceConst.ts';
export { PlotEvent, PlotID } from './scenes/PlotConst.ts';
export { SceneEvent, ScenePlotConst, type ScenePlotRow } from './scenes/SceneConst.ts';
export { SceneTranformBlackHoleView } from './scenes/SceneTranformBlackHoleView.ts';
export { SceneTransformMgr } from './scenes/SceneTransformMgr.ts';
export { BonesAnimWinTitle } from './skeletons/BonesAnimWinTitle.ts';
export { ComDBoneAniList } from './skeletons/ComDBoneAniList.ts';
export { ComSpine } from './skeletons/ComSpine.ts';
export { DBone2DUtils } from './skeletons/DBone2DUtils.ts';
export { DragonBonesUtils } from './skeletons/DragonBonesUtils.ts';
export { SpineUtils } from './skeletons/SpineUtils.ts';
export { type ChnVer, ChnVerList } from './start/ChnVerList.ts';
export { DaskUtils, type GameConfigEntry } from './start/DaskUtils.ts';
export { LoadingConst, type ResourceRow } from './start/LoadingConst.ts';
export { Main2Scene } from './start/Main2Scene.ts';
export { ProductConfig } from './start/ProductConfig.ts';
export { warmHall, warmStart } from './start/warmStart.ts';
export { GuideConst } from './tasks/GuideConst.ts';
export { MainTaskConst } from './tasks/MainTaskConst.ts';
export { MiniTaskType } from './tasks/MiniTaskType.ts';
export { BreakTimeCounterTool, BreakTimeTool } from './time/BreakTimeTool.ts';
export { CoolDownTool } from './time/CoolDownTool.ts';
export { CycConst, CycMgr } from './time/CycMgr.ts';
export { GameClockEvent, type GameDaysInfo, GameDayType } from './time/GameClockMgr.ts';
export { OfflineCounterMgr } from './time/OfflineCounterMgr.ts';
export { QueueBase, QueueConst } from './time/QueueLemb.ts';
export { Time2DUtils } from './time/Time2DUtils.ts';
export { ClockType } from './time/TimeClockCtrl.ts';
export { TimeBreakerCtrl, TimeBreakName, TimeCtrl } from './time/TimeCtrl.ts';
export { TimeUtils } from './time/TimeUtils.ts';
export { ToolOverTime } from './time/ToolOverTime.ts';
export { WriteLevel_OverTimeRecorder } from './time/WriteLevel_OverTimeRecorder.ts';
export { AccelerometerUtil } from './touch/AccelerometerUtil.ts';
export { ComCloseToScreenLeftRightEdgeAtNoTouch } from './touch/ComCloseToScreenLeftRightEdgeAtNoTouch.ts';
export { ComTouchItemBase } from './touch/ComTouchItemBase.ts';
export { ComTouchLongTouchDelayRepeatTrigger } from './touch/ComTouchLongTouchDelayRepeatTrigger.ts';
export { ComTouchMoveIsClickWithinSomePix, ComTouchMoveIsMoveMoreThanSomePix } from './touch/ComTouchMove.ts';
export { LTouchUtils } from './touch/LTouchUtils.ts';
export { Touch2DUtils } from './touch/Touch2DUtils.ts';
export { TouchUtils } from './touch/TouchUtils.ts';
export { Adapt2DUtils, Adapt2dConst } from './ui/Adapt2DUtils.ts';
export { AdapterUtils } from './ui/AdapterUtils.ts';
export { BaseComponent } from './ui/BaseComponent.ts';
export { BasePopup, BasePopupView, type PanelRow, PopupInfo } from './ui/BasePopup.ts';
export { ComAdaptScreen } from './ui/ComAdaptScreen.ts';
export { ComGameVersion } from './ui/ComGameVersion.ts';
export { ComScreenScaleBaseW750 } from './ui/ComScreenScaleBaseW750.ts';
export { ComUserUuid } from './ui/ComUserUuid.ts';
export { canvasOf } from './ui/canvas.ts';
export { keepTrying } from './ui/keepTrying.ts';
export { LComponent, SComponent } from './ui/LComponent.ts';
export type { ShowOptions } from './ui/PopupLemb.ts';
export { PriceTag } from './ui/PriceTag.ts';
export { QComponent } from './ui/QComponent.ts';
export { ResolutionPolicyUtils } from './ui/ResolutionPolicyUtils.ts';
export { type LayerName, SceneLayerInfoList, SceneLayerMap } from './ui/SceneLayers.ts';
export { type ConfirmOptions, TipsHelper } from './ui/TipsHelper.ts';
export { TipsUtils } from './ui/TipsUtils.ts';
export { UIDView } from './ui/UIDView.ts';
export {
  ViewDisplaySttgBackOut,
  ViewDisplaySttgFadeIn,
  ViewDisplaySttgRightNow,
  ViewDisplaySttgScale,
} from './ui/ViewDisplaySttg.ts';
export { type ArgsOf, type UIData, ViewInfo, type ViewKey, ViewzIndex } from './ui/ViewInfo.ts';
export { Array2DUtils } from './values/Array2DUtils.ts';
export { ArrayUtils } from './values/ArrayUtils.ts';
export { Data2DUtils } from './values/Data2DUtils.ts';
export { looseEqual } from './values/looseEqual.ts';
export { Map2DUtils } from './values/Map2DUtils.ts';
export { MapUtils } from './values/MapUtils.ts';
export { MatrixUtils } from './values/MatrixUtils.ts';
export { ObjectUtils } from './values/ObjectUtils.ts';
export { PriorityQueue } from './values/PriorityQueue.ts';
export { parsed } from './values/parsed.ts';
export { Random2DUtils } from './values/Random2DUtils.ts';
export { RandomUtils } from './values/RandomUtils.ts';
export { Sort2DUtils } from './values/Sort2DUtils.ts';
export { SortUtils } from './values/SortUtils.ts';
export { Utils } from './values/Utils.ts';
export { UuidUtils } from './values/UuidUtils.ts';
export { EncryUtils } from './words/EncryUtils.ts';
export { Hauffman } from './words/Hauffman.ts';
export { LangConst } from './words/LangConst.ts';
export { LangLemb } from './words/LangLemb.ts';
export { LangTextDataLemb } from './words/LangTextDataLemb.ts';
export { LangUtils } from './words/LangUtils.ts';
export { MLangNumUtils } from './words/MLangNumUtils.ts';
export { MLangUtils } from './words/MLangUtils.ts';
export { Num2DUtils } from './words/Num2DUtils.ts';
export { NumUtils } from './words/NumUtils.ts';
export { String2DUtils } from './words/String2DUtils.ts';
export { StringUtils } from './words/StringUtils.ts';
