/*
 * Gathers the framework's classes under their public names and derives the global Members
 * interface from that same list. The exported name counts, not the name of the class: TblMgr
 * appears only as Tbl, and EventLemb appears twice, also as EventCtrl.
 */
import type { Made } from './core/qel.ts';

export { CacheCounterMgr } from './assets/CacheCounterMgr.ts';
export { IconMgr } from './assets/IconMgr.ts';
export { PrefabLoadAss } from './assets/PrefabLoadAss.ts';
export { PrefabPreloader } from './assets/PrefabPreloader.ts';
export { PrefabShowLemb } from './assets/PrefabShowLemb.ts';
export { PreloadLemb } from './assets/PreloadLemb.ts';
export { AudioCtrl } from './audio/AudioCtrl.ts';
export { BundleLemb } from './core/BundleLemb.ts';
export { BundleLoadStateLemb } from './core/BundleLoadStateLemb.ts';
export { EventLemb, EventLemb as EventCtrl } from './core/EventLemb.ts';
export { TblMgr as Tbl } from './core/tbl.ts';
export { CountingLemb } from './saves/CountingLemb.ts';
export { GameConfig, GameConfigStatics } from './saves/GameConfig.ts';
export { LightLemb } from './saves/LightLemb.ts';
export { OnlineConfig } from './saves/OnlineConfig.ts';
export { PublicMgr } from './saves/PublicMgr.ts';
export { SettingMgr } from './saves/SettingMgr.ts';
export { UIDCtrl } from './saves/UIDCtrl.ts';
export { UserDataCtrl } from './saves/UserDataCtrl.ts';
export { SceneLemb } from './scenes/SceneLemb.ts';
export { SceneMgr } from './scenes/SceneMgr.ts';
export { GameInitEventMgr } from './start/GameInitEventMgr.ts';
export { LoadingMgr } from './start/LoadingMgr.ts';
export { RemoteConfigRequireMgr } from './start/RemoteConfigRequireMgr.ts';
export { RemoteMgr } from './start/RemoteMgr.ts';
export { GameClockMgr } from './time/GameClockMgr.ts';
export { OperationLemb } from './time/OperationLemb.ts';
export { QueueLemb } from './time/QueueLemb.ts';
export { TimeClockCtrl } from './time/TimeClockCtrl.ts';
export { TimeLemb } from './time/TimeLemb.ts';
export { BlockView } from './ui/BlockView.ts';
export { PopupLemb } from './ui/PopupLemb.ts';
export { PopupQueueLemb } from './ui/PopupQueueLemb.ts';
export { SBMgr } from './ui/SBMgr.ts';
export { Toast } from './ui/Toast.ts';
export { UIDViewLemb } from './ui/UIDViewLemb.ts';

declare global {
  // The module takes the type of its own exports, so a new export line above is enough to extend
  // Members, and removing or renaming one changes the type for everything that uses it. This is
  // type information only and adds nothing at run time. As an interface it can also be merged with
  // further declarations of Members.
  interface Members extends Made<typeof import('./members.ts')> {}
}
