/*
 * Describes in types what a mini-game host offers; nothing of it remains at run time. HostCalls is
 * the table from which the asynchronous side is derived: an entry pairs what a call takes with
 * what it answers, Asked and Answer read the two halves, and Calls turns the entries into methods
 * with callbacks. MiniGameHost adds the synchronous calls and the listeners. A new asynchronous
 * call needs an entry in the table, or just its name in PlainCall.
 */
import type { Answers } from '../ZindoSDK.ts';

/**
 * Each field may be absent, so {} is valid; SdkSession falls back on that when the host passes no
 * options.
 */
export interface LaunchOptions {
  scene?: string;
  from?: string;
  /**
   * Typed as a record, though SdkSession.inviteBind also accepts a JSON text here.
   */
  query?: Record<string, string>;
  referrerInfo?: object;
}

/**
 * Texts<'a' | 'b'> is { a?: string; b?: string }, so whoever reads such a field must allow for
 * undefined.
 */
type Texts<Name extends string> = { [Each in Name]?: string };
type Numbers<Name extends string> = { [Each in Name]?: number };
export type SystemInfo = Texts<'platform' | 'system' | 'brand' | 'model' | 'language' | 'theme'> &
  Texts<'appName' | 'version' | 'SDKVersion'> &
  Numbers<'screenWidth' | 'screenHeight' | 'windowWidth' | 'windowHeight' | 'statusBarHeight' | 'pixelRatio'> &
  Numbers<'fontSizeSetting' | 'benchmarkLevel'>;

/** A host may hand out the same object for each ad. */
export interface HostVideo {
  onLoad(fn: () => void): void;
  /**
   * May be absent, as may offClose, offError and destroy, so call it with ?. only. Where one
   * object serves several ads, a listener left on it would hear the next ad as well.
   */
  offLoad?(fn: unknown): void;
  /**
   * The result and its fields may all be missing, so a caller has to decide what a bare close
   * means.
   */
  onClose(fn: (result?: { isEnded?: boolean; count?: number }) => void): void;
  offClose?(fn: unknown): void;
  onError(fn: (error?: { errCode?: number; errMsg?: string }) => void): void;
  offError?(fn: unknown): void;
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  destroy?(): void;
}

export interface HostRecorder {
  onStart(fn: () => void): void;
  /**
   * The recording's path arrives here; stop() itself returns nothing.
   */
  onStop(fn: (result: { videoPath: string }) => void): void;
  onError(fn: (error: unknown) => void): void;
  start(options: { duration: number }): void;
  stop(): void;
  pause(): void;
  resume(): void;
  recordClip(options: { timeRange: number[] }): void;
  /**
   * Answers through callbacks in its options, but belongs to the recorder and not to HostCalls, so
   * ask doesn't cover it.
   */
  clipVideo(options: { path: string; timeRange: number[] } & Answers<{ videoPath: string }>): void;
}

export type Dialog = { title: string; content: string; showCancel?: boolean } & Texts<'confirmText' | 'cancelText'>;
/** The host's word on a player, signed for the service. */
export type Profile = Texts<'rawData' | 'signature' | 'encryptedData' | 'iv'> & { userInfo?: Texts<'avatarUrl'> };
/**
 * Keyed by scope, such as 'scope.userInfo'. The login treats a missing scope like a false one and
 * calls authorize.
 */
type Permissions = { authSetting?: Record<string, boolean> };
type Card = Texts<'title' | 'desc' | 'channel' | 'templateId' | 'query'> & { extra?: object };
/** Another game, as the host launches it. */
export type Launch = Texts<'appId' | 'query'> & { extraData?: unknown };

/** The host's calls that take one record, and answer through its `success` or `fail`: what each takes and answers. */
interface HostCalls extends Record<PlainCall, [object, unknown]> {
  /**
   * Either code may be missing; the login then sends an empty text for code.
   */
  login: [{ force?: boolean }, Texts<'code' | 'anonymousCode'>];
  getUserInfo: [{ withCredentials: boolean }, Profile];
  authenticateRealName: [object, object];
  getSetting: [object, Permissions];
  openSetting: [object, Permissions];
  authorize: [{ scope: string }, unknown];
  getNetworkType: [object, Texts<'networkType'>];
  request: [{ url: string; method?: string; header?: object; data?: object }, { data?: unknown }];
  uploadFile: [{ url: string; filePath: string; name: string; header: object; formData: object }, { data?: unknown }];
  getStorage: [{ key: string }, { data?: unknown }];
  setUserCloudStorage: [{ KVDataList: { key: string; value: string }[] }, unknown];
  chooseImage: [{ count: number; sourceType: string[] }, { tempFilePaths: string[] }];
  /**
   * Closing the dialog can be a success too, so the answer's confirm must be read to know whether
   * the player agreed.
   */
  showModal: [Dialog, { confirm?: boolean; cancel?: boolean; errMsg?: string }];
  showToast: [{ title: string; icon?: string; duration?: number }, unknown];
  shareAppMessage: [Card, Texts<'errMsg' | 'videoId'>];
  showFavoriteGuide: [Texts<'type' | 'content' | 'position'>, { isFavorited?: boolean }];
  joinGroup: [Texts<'groupid' | 'sessionFrom' | 'extraInfo'>, unknown];
  /** TT tells it by its status, KS by `installed`. */
  checkShortcut: [object, { status?: { exist: boolean }; installed?: boolean }];
  reportScene: [{ sceneId: number }, unknown];
  setClipboardData: [{ data: string }, unknown];
  checkScene: [{ scene: string }, { isExist?: boolean }];
  navigateToScene: [{ scene: string }, unknown];
  requestSubscribeMessage: [{ tmplIds: string[] }, Record<string, string>];
  showMoreGamesModal: [{ appLaunchOptions: Launch[] }, unknown];
  getImRankData: [
    { relationType?: string; dataType?: number; rankType?: string } & Numbers<'pageNum' | 'pageSize'>,
    unknown,
  ];
}
/**
 * Calls that are typed only as taking some object and answering something unknown. The Record that
 * HostCalls extends gives them their entries; a call whose fields matter gets its own line in the
 * table.
 */
type PlainCall =
  | ('checkSession' | 'vibrateLong' | 'vibrateShort' | 'showShareMenu' | 'addShortcut' | 'addCommonUse')
  | ('showRevisitGuide' | 'checkFollowAwemeState' | 'openAwemeUserProfile' | 'setImRankData' | 'getImRankList');
export type HostCall = keyof HostCalls;
/**
 * Position 0 of an entry is what the call takes, position 1 what it answers: Asked<'authorize'> is
 * { scope: string }.
 */
export type Asked<Name extends HostCall> = HostCalls[Name][0];
export type Answer<Name extends HostCall> = HostCalls[Name][1];
/**
 * Options and callbacks share one record, and the method returns nothing, so an answer comes only
 * through the callbacks.
 */
export type Calls = { [Name in HostCall]: (options: Asked<Name> & Answers<Answer<Name>>) => void };

/** What an app that holds mini-games offers to them. */
export interface MiniGameHost extends Calls {
  getSystemInfoSync(): SystemInfo;
  getLaunchOptionsSync(): LaunchOptions;
  canIUse(name: string): boolean;
  /**
   * The value is unknown because the type of what was stored isn't vouched for; SdkUtil.getStorage
   * asserts it by key.
   */
  getStorageSync(key: string): unknown;
  setStorageSync(key: string, value: unknown): void;
  removeStorageSync(key: string): void;
  onShow(fn: (options: LaunchOptions) => void): void;
  onHide(fn: (options?: { mode?: string }) => void): void;
  onShareAppMessage(fn: (request?: { channel?: string }) => object | undefined): void;
  getUpdateManager(): {
    applyUpdate(): void;
    onUpdateReady(fn: () => void): void;
    onUpdateFailed(fn: () => void): void;
  };
  createRewardedVideoAd(options: { adUnitId: string }): HostVideo;
  getGameRecorderManager(): HostRecorder;
  createGridGamePanel(options: object): { show(): Promise<unknown>; hide(): void };
  createMoreGamesButton(options: object): unknown;
  /**
   * Optional, like setMoreGamesInfo below, so it needs a check before the call;
   * createMoreGamesButton is required of each host.
   */
  createMoreGamesBanner?(options: object): unknown;
  setMoreGamesInfo?(options: { appLaunchOptions: Launch[] }): void;
  onNavigateToMiniProgram(fn: (result: { errCode: number }) => void): void;
}
