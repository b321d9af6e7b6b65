import type { Answers } from '../ZindoSDK.ts';

/** A record from a host or a server: read field by field, handed on as it came. */
export type Fields = Record<string, any>;

export interface LaunchOptions {
  scene?: string;
  from?: string;
  query?: Record<string, string>;
  referrerInfo?: Fields;
}

export interface HostVideo {
  onLoad(fn: () => void): void;
  onClose(fn: (result: { isEnded?: boolean; count?: number }) => void): void;
  onError(fn: (error: { errCode?: number; errMsg?: string }) => void): void;
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  destroy?(): void;
}

export interface HostRecorder {
  onStart(fn: () => void): void;
  onStop(fn: (result: { videoPath: string }) => void): void;
  onError(fn: (error: unknown) => void): void;
  start(options: { duration: number }): void;
  stop(): void;
  pause(): void;
  resume(): void;
  recordClip(options: { timeRange: number[] }): void;
  clipVideo(options: { path: string; timeRange: number[] } & Answers<{ videoPath: string }>): void;
}

/** The host's calls that take one record and answer through its `success` or `fail`. */
export type HostCall =
  | ('login' | 'checkSession' | 'getUserInfo' | 'authenticateRealName' | 'getSetting' | 'openSetting' | 'authorize')
  | ('request' | 'uploadFile' | 'getNetworkType' | 'getStorage' | 'setUserCloudStorage' | 'chooseImage')
  | ('showModal' | 'showToast' | 'vibrateLong' | 'vibrateShort' | 'showShareMenu' | 'shareAppMessage')
  | ('addShortcut' | 'checkShortcut' | 'showFavoriteGuide' | 'joinGroup' | 'requestSubscribeMessage')
  | ('checkFollowAwemeState' | 'openAwemeUserProfile' | 'showMoreGamesModal')
  | ('setImRankData' | 'getImRankList' | 'getImRankData');

/** What an app that holds mini-games offers to them. */
export interface MiniGameHost extends Record<HostCall, (options: Fields & Answers<Fields>) => void> {
  getSystemInfoSync(): Fields;
  getLaunchOptionsSync(): LaunchOptions;
  getStorageSync(key: string): any;
  setStorageSync(key: string, value: unknown): void;
  removeStorageSync(key: string): void;
  onShow(fn: (options: LaunchOptions) => void): void;
  onHide(fn: (options?: { mode?: string }) => void): void;
  onShareAppMessage(fn: (request?: { channel?: string }) => Fields | undefined): void;
  getUpdateManager(): {
    applyUpdate(): void;
    onUpdateReady(fn: () => void): void;
    onUpdateFailed(fn: () => void): void;
  };
  createRewardedVideoAd(options: { adUnitId: string }): HostVideo;
  getGameRecorderManager(): HostRecorder;
  createGridGamePanel(options: Fields): { show(): Promise<unknown>; hide(): void };
  createMoreGamesButton(options: Fields): unknown;
  createMoreGamesBanner?(options: Fields): unknown;
  setMoreGamesInfo?(options: Fields): void;
  onNavigateToMiniProgram(fn: (result: { errCode: number }) => void): void;
}

/** One of the host's calls as a promise; a call that the host lacks fails like any other. */
export const ask = (host: MiniGameHost, name: HostCall, options: Fields = {}): Promise<Fields> =>
  new Promise((success, fail) => host[name]({ ...options, success, fail }));
