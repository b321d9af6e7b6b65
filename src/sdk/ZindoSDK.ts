import { type GameConfigEntry, Log, listOf, maybe, mended } from '#framework';
import type { createZindoSDK } from './client/facade.ts';

export interface Answers<Result = unknown> {
  success?: (result: Result) => void;
  fail?: (error: unknown) => void;
}

/** What came from outside, held against its shape as a record of a save is; whatever doesn't fit counts as missing. */
export const received = <T>(from: string, value: unknown, shape: T): T =>
  mended(value, shape, () => Log.warn(`${from} sent what doesn't fit`));
/** The members of a shape that are taken as they come: nothing breaks on another type. */
export const asSent = <Members extends object>(): Partial<Members> => ({});

/** Milliseconds after which a host that was asked for a video, and said nothing, had none. */
export const longestSilence = 180_000;

/** How the service has set the game for this player; 1 is the status while the host reviews the game. */
export const accountConf = {
  ...asSent<{ audit_status: number | string }>(),
  game_conf: maybe(listOf({ key: '' } as GameConfigEntry)),
  user_labels: maybe(listOf('')),
};
export const labelList = { labels: listOf('') };
/** What the service hands over when it has started. It carries the session: never log it whole. */
export const initResult = {
  ...asSent<{ hashed_uid: string }>(),
  conf: maybe(accountConf),
  userConf: maybe({ ...asSent<{ hashed_uid: string; asset: unknown }>(), conf: maybe(accountConf) }),
};
export type InitResult = typeof initResult;

interface AdEvents {
  loc: string;
  onShow?: () => void;
  onClose?: () => void;
  onError?: (error: unknown) => void;
}
/** An ad that is asked for once, and then goes by its key. */
interface KeyedAd<Key> {
  loc: string;
  callback: (key: Key) => void;
  loadCallback: (result: { c: number }) => void;
  showCallback: () => void;
  closeCallback: () => void;
}

/** What only the native wrappers' clients have. */
interface NativeZindo {
  login(options: Answers): void;
  showRewardVideo(options: AdEvents & { onAdverify: () => void }): void;
  showFullscreenVideo(options: AdEvents): void;
  showSplashAd(options: AdEvents): void;
  showInteraction(options: { loc: string } & Answers): void;
  getBanner(options: KeyedAd<{ bannerKey: string }>): void;
  loadBannerAd(options: { bannerKey?: string; width: number; height: number }): void;
  showBannerAd(options: { bannerKey?: string; x: number; y: number }): void;
  closeBannerAd(options: { bannerKey?: string }): void;
  getFeed(options: KeyedAd<{ feedKey: string }>): void;
  loadFeedAd(options: { feedKey?: string; width: number; height: number }): void;
  showFeedAd(options: { feedKey?: string; x: number; y: number }): void;
  closeFeedAd(options: { feedKey?: string }): void;
  feedbackApply(options: { rating: string; feedbackType: string }): void;
  checkAndroidUpdate(options: Answers<{ download_url: string; description: string } | null | undefined>): void;
  getRecentActiveTime(options: Answers<{ c: number; d?: { active_time?: number } }>): void;
}

/** The publisher's service. Which operations its client has depends on the host. */
export type Zindo = ReturnType<typeof createZindoSDK> & NativeZindo;

/** The edition or its native wrapper supplies the client; a plain page has none. */
export const zindo = (): Partial<Zindo> | undefined => (globalThis as { ZindoSDK?: Partial<Zindo> }).ZindoSDK;
