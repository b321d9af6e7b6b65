/*
 * Gathers the host's classes in one module by re-export and adds an object that leads to the
 * platform factory. The recording code reaches RecordScreenLemb and Platform under these same
 * names on qel.
 */
import { PlatformFactory } from './Platform.ts';

export { AdLemb } from './ads/AdLemb.ts';
export { CheckUpdateLemb } from './CheckUpdateLemb.ts';
export { DebugSpacePackageLemb } from './DebugSpacePackageLemb.ts';
export { CommentLemb } from './feedback/CommentLemb.ts';
export { FeedBackBevoLemb } from './feedback/FeedBackBevoLemb.ts';
export { FeedBackLemb } from './feedback/FeedBackLemb.ts';
export { NewHandLemb } from './labels/NewHandLemb.ts';
export { SdkTagMgr } from './labels/SdkTagMgr.ts';
export { TagLemb } from './labels/TagLemb.ts';
export { OnlineLemb } from './OnlineLemb.ts';
export { RecordScreenLemb } from './recording/RecordScreenLemb.ts';
export { RecorderLemb } from './reports/RecorderLemb.ts';
export { ServerLemb } from './ServerLemb.ts';
export { ShortcutAutoLemb } from './system/ShortcutAutoLemb.ts';
export { SystemKSInfoLemb } from './system/SystemKSInfoLemb.ts';
export { SystemLemb } from './system/SystemLemb.ts';
export { SystemTTInfoLemb } from './system/SystemTTInfoLemb.ts';
export { TorvaLemb } from './torva/TorvaLemb.ts';
export { WalfareLemb } from './welfare/WalfareLemb.ts';

/**
 * The function is handed over uncalled, so this line creates no platform. Called through here, it
 * gets this object as its receiver, not PlatformFactory.
 */
export const Platform = { getInstance: PlatformFactory.createPlatform };
