import { clock } from '#engine';
import {
  BundleLemb,
  CountingLemb,
  EventLemb,
  GameClockMgr,
  GameConfig,
  GameConfigStatics,
  GameInitEventMgr,
  LightLemb,
  LoadingMgr,
  OnlineConfig,
  OperationLemb,
  PopupLemb,
  PopupQueueLemb,
  PublicMgr,
  QueueLemb,
  qel,
  RemoteConfigRequireMgr,
  RemoteMgr,
  SBMgr,
  SceneLemb,
  SceneMgr,
  SettingMgr,
  Singleton,
  TblMgr,
  TimeClockCtrl,
  TimeLemb,
  Toast,
  UIDCtrl,
  UIDViewLemb,
  UserDataCtrl,
} from '#framework';

/** Tells that the publisher's service is ready, as its client does on a page without one. */
class TorvaLemb extends Singleton {
  #callOff?: () => void;
  onMade(): void {
    this.#callOff = clock.after(1000, () => qel.EventLemb.emit('TorvaSdkInitFinish'));
  }
  destroy(): void {
    this.#callOff?.();
  }
}

/** The answers of members that are not written yet; a feature that brings one takes its line away. */
const standIns = {
  Platform: {
    getSdkConfig: (): { logoName?: string; showRuanZhu?: boolean; ruanZhu?: string } => ({ logoName: '' }),
    getVersionKey: () => 'dodazivav',
    getVersion: () => '1.0.1',
  },
  TorvaLemb,
  ServerLemb: { getUUID: () => '8888', isElderIn: () => false },
  RecorderLemb: {
    dotLoadingAny(_module: string, _step: number): void {},
    dotNewerLoadingGuide(_step: number): void {},
    dotRecordLoadingTimeStart(): void {},
    dotRecordLoadingTimeEnd(): void {},
    reportScene(_scene: { sceneId: number }): void {},
  },
  FeedBackLemb: { isFeedBackVisible: () => false, isCanFeedVisibleWithScene: () => false },
  /** The prologue counts as seen until it can be. */
  StoryPlotDataMgr: { isFinishPlot: (plot: number) => plot === 1 },
  GuideCtrl: { requireReportGuide(_id: number): void {} },
  HallViewMgr: { requireShowHallView(): void {} },
  HomeMgr: {
    getCurHomePrefabInfo: () => ({ bundleName: 'AllView', path: '' }),
    preloadHomeRelyOneByOne: (_home: unknown, done: () => void) => done(),
  },
  LevelGameMgr: { isInnerLevel: () => false },
};

/** All members of the registry, in the order in which they are made and hear events. A feature adds its line here. */
export const managers = {
  ...standIns,
  EventLemb,
  EventCtrl: EventLemb,
  BundleLemb,
  GameInitEventMgr,
  PopupLemb,
  PopupQueueLemb,
  Tbl: TblMgr,
  SBMgr,
  RemoteConfigRequireMgr,
  RemoteMgr,
  UserDataCtrl,
  Toast,
  GameConfig,
  GameConfigStatics,
  OnlineConfig,
  TimeLemb,
  SceneLemb,
  LightLemb,
  CountingLemb,
  QueueLemb,
  OperationLemb,
  LoadingMgr,
  SettingMgr,
  PublicMgr,
  TimeClockCtrl,
  GameClockMgr,
  SceneMgr,
  UIDViewLemb,
  UIDCtrl,
};
