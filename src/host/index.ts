export { AppConst } from './AppConst.ts';
export { AdConst, type Placement } from './ads/AdConst.ts';
export { AdData } from './ads/AdData.ts';
export { AdLemb, type VideoRequest } from './ads/AdLemb.ts';
export { AdUtils } from './ads/AdUtils.ts';
export { AdVideoLimitTimeLemb } from './ads/AdVideoLimitTimeLemb.ts';
export {
  DestroyFeedAd,
  ShowFeedAd,
  ShowFullVideo,
  ShowInterstitialAd,
  ShowInterstitialAd2,
} from './ads/CurPlatform.ts';
export { watchVideo } from './ads/watchVideo.ts';
export { BignumRanLemb } from './BignumRanLemb.ts';
export { CaptureLemb } from './CaptureLemb.ts';
export { DebugSpacePackageLemb } from './DebugSpacePackageLemb.ts';
export { edition, missingOnPage, setEdition } from './edition.ts';
export { FeedBackEvent } from './feedback/FeedBackBevoLemb.ts';
export { Global2DUtils } from './Global2DUtils.ts';
export { LocationUtils } from './LocationUtils.ts';
export { NewHandConst, NewHandLemb } from './labels/NewHandLemb.ts';
export { SdkTagMgr } from './labels/SdkTagMgr.ts';
export { TagLemb } from './labels/TagLemb.ts';
export { OnlineLemb } from './OnlineLemb.ts';
export { PlatformFactory } from './Platform.ts';
export { device, Platform2DUtils, PlatformUtils, QelConst } from './PlatformUtils.ts';
export { longestClip, RecordScreenConst } from './recording/RecordScreenBase.ts';
export { shareRecording } from './recording/RecordScreenLemb.ts';
export { RecorderConst } from './reports/RecorderConst.ts';
export { RecorderLemb } from './reports/RecorderLemb.ts';
export { runtime, tellHost } from './runtime.ts';
export { ServerLemb, shieldKey } from './ServerLemb.ts';
export { RealTimeCtrl, ServerTimeCtrl } from './serverTime.ts';
export { ComShortcutAndFavorite } from './system/ComShortcutAndFavorite.ts';
export { ShortcutAutoLemb } from './system/ShortcutAutoLemb.ts';
export { SystemKSInfoLemb } from './system/SystemKSInfoLemb.ts';
export { SystemLemb } from './system/SystemLemb.ts';
export { SystemTTInfoLemb } from './system/SystemTTInfoLemb.ts';
export { UniqueAPIPreviewUtils } from './system/uniqueApi.ts';
export {
  BaseTorvaPlatformLemb,
  type FeedbackRequest,
  type ImageRequest,
  type StageRecord,
} from './torva/BaseTorvaPlatformLemb.ts';
export { TorvaLemb } from './torva/TorvaLemb.ts';
export { WalfareUtils } from './welfare/WalfareLemb.ts';
