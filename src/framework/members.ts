import { CacheCounterMgr } from './assets/CacheCounterMgr.ts';
import { IconMgr } from './assets/IconMgr.ts';
import { PrefabLoadAss } from './assets/PrefabLoadAss.ts';
import { PrefabPreloader } from './assets/PrefabPreloader.ts';
import { PrefabShowLemb } from './assets/PrefabShowLemb.ts';
import { PreloadLemb } from './assets/PreloadLemb.ts';
import { AudioCtrl } from './audio/AudioCtrl.ts';
import { BundleLemb } from './core/BundleLemb.ts';
import { BundleLoadStateLemb } from './core/BundleLoadStateLemb.ts';
import { EventLemb } from './core/EventLemb.ts';
import type { Brought, Made } from './core/qel.ts';
import { TblMgr } from './core/tbl.ts';
import { CountingLemb } from './saves/CountingLemb.ts';
import { GameConfig, GameConfigStatics } from './saves/GameConfig.ts';
import { LightLemb } from './saves/LightLemb.ts';
import { OnlineConfig } from './saves/OnlineConfig.ts';
import { PublicMgr } from './saves/PublicMgr.ts';
import { SettingMgr } from './saves/SettingMgr.ts';
import { UIDCtrl } from './saves/UIDCtrl.ts';
import { UserDataCtrl } from './saves/UserDataCtrl.ts';
import { SceneLemb } from './scenes/SceneLemb.ts';
import { SceneMgr } from './scenes/SceneMgr.ts';
import { GameInitEventMgr } from './start/GameInitEventMgr.ts';
import { LoadingMgr } from './start/LoadingMgr.ts';
import { RemoteConfigRequireMgr } from './start/RemoteConfigRequireMgr.ts';
import { RemoteMgr } from './start/RemoteMgr.ts';
import { GameClockMgr } from './time/GameClockMgr.ts';
import { OperationLemb } from './time/OperationLemb.ts';
import { QueueLemb } from './time/QueueLemb.ts';
import { TimeClockCtrl } from './time/TimeClockCtrl.ts';
import { TimeLemb } from './time/TimeLemb.ts';
import { BlockView } from './ui/BlockView.ts';
import { PopupLemb } from './ui/PopupLemb.ts';
import { PopupQueueLemb } from './ui/PopupQueueLemb.ts';
import { SBMgr } from './ui/SBMgr.ts';
import { Toast } from './ui/Toast.ts';
import { UIDViewLemb } from './ui/UIDViewLemb.ts';

export const members = {
  EventCtrl: EventLemb,
  Tbl: TblMgr,
  EventLemb,
  BundleLemb,
  BundleLoadStateLemb,
  GameInitEventMgr,
  PopupLemb,
  PopupQueueLemb,
  SBMgr,
  RemoteConfigRequireMgr,
  RemoteMgr,
  UserDataCtrl,
  Toast,
  BlockView,
  GameConfig,
  GameConfigStatics,
  OnlineConfig,
  TimeLemb,
  SceneLemb,
  PreloadLemb,
  LightLemb,
  CountingLemb,
  QueueLemb,
  PrefabShowLemb,
  PrefabPreloader,
  OperationLemb,
  LoadingMgr,
  SettingMgr,
  PublicMgr,
  IconMgr,
  TimeClockCtrl,
  GameClockMgr,
  PrefabLoadAss,
  AudioCtrl,
  SceneMgr,
  UIDViewLemb,
  UIDCtrl,
  CacheCounterMgr,
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
