import type { Brought, Made } from '#framework';
import { AdLemb } from './ads/AdLemb.ts';
import { CheckUpdateLemb } from './CheckUpdateLemb.ts';
import { DebugSpacePackageLemb } from './DebugSpacePackageLemb.ts';
import { NewHandLemb } from './labels/NewHandLemb.ts';
import { SdkTagMgr } from './labels/SdkTagMgr.ts';
import { TagLemb } from './labels/TagLemb.ts';
import { OnlineLemb } from './OnlineLemb.ts';
import { PlatformFactory } from './Platform.ts';
import { RecorderLemb } from './reports/RecorderLemb.ts';
import { ServerLemb } from './ServerLemb.ts';
import { ShortcutAutoLemb } from './system/ShortcutAutoLemb.ts';
import { SystemKSInfoLemb } from './system/SystemKSInfoLemb.ts';
import { SystemLemb } from './system/SystemLemb.ts';
import { SystemTTInfoLemb } from './system/SystemTTInfoLemb.ts';
import { TorvaLemb } from './torva/TorvaLemb.ts';

export const members = {
  Platform: { getInstance: PlatformFactory.createPlatform },
  NewHandLemb,
  AdLemb,
  TorvaLemb,
  ServerLemb,
  DebugSpacePackageLemb,
  CheckUpdateLemb,
  SystemLemb,
  SystemTTInfoLemb,
  SystemKSInfoLemb,
  TagLemb,
  OnlineLemb,
  SdkTagMgr,
  ShortcutAutoLemb,
  RecorderLemb,
  // stands in until it is written
  FeedBackLemb: { isFeedBackVisible: () => false, isCanFeedVisibleWithScene: () => false },
  // stands in until it is written
  RecordScreenLemb: {
    startRecordVideo: (): boolean => false,
    startRecordVideoIfNotMarkAtStopStartRecord(): void {},
    isRecordVideoStarting: (): boolean => false,
    stopRecordVideo(): void {},
    cancelShareRecordVideo(): void {},
    getVideoPath: (): string | null => null,
    shareVideo(_shared: () => void): void {},
    clearVideo(): void {},
  },
  // stands in until it is written
  CommentLemb: { tryShowCommentView(): void {} },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
