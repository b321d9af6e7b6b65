import type { Brought, Made } from '#framework';
import { AdLemb } from './ads/AdLemb.ts';
import { CheckUpdateLemb } from './CheckUpdateLemb.ts';
import { DebugSpacePackageLemb } from './DebugSpacePackageLemb.ts';
import { CommentLemb } from './feedback/CommentLemb.ts';
import { FeedBackBevoLemb } from './feedback/FeedBackBevoLemb.ts';
import { FeedBackLemb } from './feedback/FeedBackLemb.ts';
import { NewHandLemb } from './labels/NewHandLemb.ts';
import { SdkTagMgr } from './labels/SdkTagMgr.ts';
import { TagLemb } from './labels/TagLemb.ts';
import { OnlineLemb } from './OnlineLemb.ts';
import { PlatformFactory } from './Platform.ts';
import { RecordScreenLemb } from './recording/RecordScreenLemb.ts';
import { RecorderLemb } from './reports/RecorderLemb.ts';
import { ServerLemb } from './ServerLemb.ts';
import { ShortcutAutoLemb } from './system/ShortcutAutoLemb.ts';
import { SystemKSInfoLemb } from './system/SystemKSInfoLemb.ts';
import { SystemLemb } from './system/SystemLemb.ts';
import { SystemTTInfoLemb } from './system/SystemTTInfoLemb.ts';
import { TorvaLemb } from './torva/TorvaLemb.ts';
import { WalfareLemb } from './welfare/WalfareLemb.ts';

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
  RecordScreenLemb,
  WalfareLemb,
  FeedBackLemb,
  FeedBackBevoLemb,
  CommentLemb,
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
