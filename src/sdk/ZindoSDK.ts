import type { GameConfigEntry } from '#framework';
import type { createZindoSDK } from './client/facade.ts';

export interface Answers<Result = unknown> {
  success?: (result: Result) => void;
  fail?: (error: unknown) => void;
}

interface AccountConf {
  /** 1 while the host reviews the game. */
  audit_status?: number | string;
  game_conf?: GameConfigEntry[];
  user_labels?: string[];
}

/** What the service hands over when it has started. It carries the session: never log it whole. */
export interface InitResult {
  hashed_uid?: string;
  conf?: AccountConf;
  userConf?: { hashed_uid?: string; conf?: AccountConf; asset?: any };
  launchOptions?: object;
  archive?: object;
}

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
  login(options: Answers<InitResult>): void;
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
