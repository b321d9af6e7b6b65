import { Log } from '#framework';
import type { Answers } from '#sdk';

export interface LaunchOptions {
  scene?: string;
  from?: string;
  query?: Record<string, string>;
}

interface HostVideo {
  onLoad(fn: () => void): void;
  onClose(fn: (result: { isEnded?: boolean }) => void): void;
  onError(fn: (error: { errCode?: number; errMsg?: string }) => void): void;
  show(): Promise<unknown>;
  destroy(): void;
}

/** What the apps that can hold the game offer to it; each has a part of this. */
export interface HostRuntime {
  getSystemInfoSync(): { appName?: string; platform?: string; version?: string };
  getLaunchOptionsSync(): LaunchOptions;
  onShow(fn: (options: LaunchOptions) => void): void;
  getUpdateManager(): { applyUpdate(): void };
  showModal(
    options: { title: string; content: string; showCancel: boolean } & Answers<{
      confirm?: boolean;
      cancel?: boolean;
      errMsg?: string;
    }>,
  ): void;
  showToast(options: { title: string }): void;
  vibrateLong(options: Answers): void;
  vibrateShort(options: Answers): void;
  reportScene(options: { sceneId: number } & Answers): void;
  setClipboardData(options: { data: string } & Answers): void;
  createRewardedVideoAd(options: { adUnitId: string }): HostVideo;
  checkShortcut(options: Answers<{ status?: { exist: boolean }; installed?: boolean }>): void;
  addShortcut(options: Answers): void;
  addCommonUse(options: Answers): void;
  canIUse(name: string): boolean;
  showFavoriteGuide(
    options: { type: string; content?: string; position?: string } & Answers<{ isFavorited?: boolean }>,
  ): void;
  showRevisitGuide(options: Answers): void;
  shareAppMessage(options: Record<string, unknown> & Answers): void;
}

export type HostName = 'tt' | 'ks' | 'wx';

export const runtime = (host: HostName): HostRuntime | undefined =>
  (globalThis as { [Name in HostName]?: HostRuntime })[host];

/** What the host started the game with. Some hosts throw when they are asked. */
export const launchOptions = (host: HostName, asker: string): LaunchOptions => {
  try {
    return runtime(host)!.getLaunchOptionsSync();
  } catch (error) {
    Log.error(`${asker} >> checkLaunchOptionsSync: `, error);
    return {};
  }
};
