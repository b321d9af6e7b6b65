/*
 * Builds the object that a game calls, for one host: it creates the core and exposes the methods
 * of its parts under the game's names. Operations that return promises go through answering, which
 * serves the game's success and fail; those in afterStart are refused until api.isReady is set
 * during init, those in anyTime are not. Getters read the core afresh, because the login fills in
 * their values later. Many methods are handed over detached from their part, so they must work
 * without being called on it.
 */
import { guarded } from '#engine';
import { ask } from '../ask.ts';
import type { Answers } from '../ZindoSDK.ts';
import type { Answer, Asked, HostCall, MiniGameHost } from './host.ts';
import { SdkConst, tooEarly } from './SdkConst.ts';
import { SdkCore } from './SdkCore.ts';
import type { SdkRequest } from './SdkHttp.ts';
import type { InitParams } from './SdkLogin.ts';
import { pick } from './values.ts';

/**
 * The default any lets one record hold operations with different options; with unknown, strict
 * checking of function parameters would refuse them.
 */
type Operation<Options = any, Result = unknown> = (options: Options) => Promise<Result>;
/**
 * Adds the callbacks to an operation's options and replaces its promise by void; the type that
 * success hears is inferred from that promise. A member that is no operation becomes never, so it
 * can't be called.
 */
type WithCallbacks<Operations> = {
  [Name in keyof Operations]: Operations[Name] extends Operation<infer Options, infer Result>
    ? (options: Options & Answers<Result>) => void
    : never;
};

/** Inside the client operations are promises, so that each answers once; the game passes `success` and `fail`. */
const answering = <Operations extends Record<string, Operation>>(
  operations: Operations,
  refusal?: (name: string) => unknown,
): WithCallbacks<Operations> => {
  // Both handlers are given to a single then, so that one call leads to success or to fail: an
  // error out of the success handler can't set off fail as well.
  const entries = Object.entries(operations).map(([name, operation]) => [
    name,
    (options: Answers = {}) => {
      // Asked at each call, not when the table is built, so an operation opens up as soon as the
      // api is ready. A truthy refusal goes to fail, and the operation doesn't run.
      const refused = refusal?.(name);
      (refused ? Promise.reject(refused) : operation(options)).then(
        result => guarded(name, () => options.success?.(result)),
        error => guarded(name, () => options.fail?.(error)),
      );
    },
  ]);
  // fromEntries yields any for these untyped pairs, so the compiler doesn't check them against the
  // declared return type.
  return Object.fromEntries(entries);
};

/** For those whose one `callback` hears every outcome. */
const callingBack =
  <Options, Result>(operation: Operation<Options, Result>) =>
  (options: Options & { callback?: (result: Result) => void }): void =>
    void operation(options).then(result => guarded('A callback', () => options.callback?.(result)));

/** Two refusals word the operation's name in their own way. */
const refusedAs: Record<string, string> = {
  getGameConfByNetwork: 'getGameConf',
  userPartialAssetBatchAtomicInc: 'userPartialAssetBatchAtomicInc ',
};

/** The publisher's service as a game sees it, in one host. */
export const createZindoSDK = (host: MiniGameHost) => {
  // Each call builds a core of its own. The parts are taken from it once, below, so a part
  // replaced on the core later would go unnoticed here.
  const core = new SdkCore(host);
  const { api, conf, util, login, archive, reports, recorder, share, locations, video, features } = core;
  const { recommend, moreGames } = core;
  const { LOC_STATUS, FAKE_CALLBACK, VIDEO_STATUS, SHARE_STATUS, APP_ENV, PRAX_VER } = SdkConst;
  // Turns a host call into an operation that forwards the fields named here. They are checked
  // against what the call takes: 'pageNum' compiles for getImRankData, but not for addShortcut,
  // whose options have no known fields.
  const passing =
    <Name extends HostCall>(name: Name, ...fields: (keyof Asked<Name>)[]): Operation<Asked<Name>, Answer<Name>> =>
    options =>
      ask(host, name, pick(options, ...fields));

  // The keys are what the game calls, and they can differ from the method behind them, as
  // getRankInfo does from fetchWorldRankInfo. A refusal uses the key too, unless refusedAs words
  // it otherwise. An operation that needs the service's setup belongs here, as the table decides
  // whether it can be refused.
  const afterStart = {
    getUserArchive: archive.getUserArchive,
    updateUserArchive: archive.updateUserArchive,
    getGameConfByNetwork: api.getGameConf,
    getWxUserInfo: api.getWxUserInfo,
    getLuckyUsers: api.fetchLuckyUsers,
    qualifiedLevel: api.qualifiedLevel,
    setUserPartialAsset: api.setUserPartialAsset,
    getUserPartialAsset: api.getUserPartialAsset,
    userPartialAssetBatchAtomicInc: api.userPartialAssetBatchAtomicInc,

    reportUserGuide: reports.reportUserGuide,
    reportSkipGuide: reports.reportSkipGuide,
    reportEnterStage: reports.reportEnterStage,
    reportEndStage: reports.reportEndStage,
    reportCustomEvent: reports.reportCustomEvent,
    reportErrorEvent: reports.reportErrorEvent,
    reportModuleEnter: reports.reportModuleEnter,
    reportModuleAction: reports.reportModuleAction,
    reportModuleExit: reports.reportModuleExit,
    recordLoadingTimeEnd: reports.recordLoadingTimeEnd,
    recordTimeCostEnd: reports.recordTimeCostEnd,

    getInviteRecords: api.getInviteRecords,
    getClientIp: api.getClientIp,
    getIpAndRegion: api.getIpAndRegion,
    getServeTime: features.getServeTime,
    getDailyCount: api.getDailyCount,
    incrDailyCount: api.incrDailyCount,
    setUserLabels: features.setUserLabels,
    updateRankInfo: api.updateWorkRankInfo,
    getRankInfo: api.fetchWorldRankInfo,
    dailySignInfo: api.dailySignInfo,
    addDailySign: api.addDailySign,

    getRecommendList: recommend.getRecommendList,
    getRecommendListData: recommend.getRecommendListData,
    reportAppClick: recommend.reportAppClick,
    getJsonConf: api.getJsonConf,
  };
  const anyTime = {
    // Called through an arrow, so customRequest runs with api as its this.
    request: (request: SdkRequest) => api.customRequest(request),
    getTTUserInfo: archive.getUserInfo,
    showShareOrAdByLoc: locations.showShareOrAdByLoc,
    getUserLabels: features.getUserLabels,
    addShortcut: passing('addShortcut'),
    checkShortcut: passing('checkShortcut'),
    showFavoriteGuide: passing('showFavoriteGuide', 'type', 'content', 'position'),
    checkFollowAwemeState: passing('checkFollowAwemeState'),
    openAwemeUserProfile: passing('openAwemeUserProfile'),
    getImRankData: passing('getImRankData', 'relationType', 'dataType', 'rankType', 'pageNum', 'pageSize'),
    joinGroup: features.joinGroup,
    setImRankData: features.setImRankData,
    getImRankList: features.getImRankList,
    requestSubscribeMessage: features.requestSubscribeMessage,
    chooseImage: features.chooseImage,
    feedback: features.feedback,
    showMoreGamesModal: moreGames.showMoreGamesModal,
  };

  // Later keys win, so a member written below would hide an operation of the same name from the
  // two tables.
  return {
    ...{ LOC_STATUS, FAKE_CALLBACK, VIDEO_STATUS, SHARE_STATUS, APP_ENV, PRAX_VER },
    ...answering(afterStart, name => !api.isReady && tooEarly(refusedAs[name] ?? name)),
    ...answering(anyTime),
    instance: core,
    // Needs no wrapping, as login.init calls success and fail from the params itself. A call while
    // a start is under way returns at once, and its params are ignored.
    init: (params: InitParams) => login.init(params),
    // The login reads this after it has succeeded, so false must be set before then to keep the
    // start from fetching the profile.
    addUserInfoButton: (show: boolean) => void (login.asksForProfile = show),
    showConsole: (flag: boolean) => void (util.showConsole = flag),
    // The scene of the latest launch or return, since the session replaces launchOptions whenever
    // the game is shown.
    getScene: () => core.config.launchOptions.scene,
    // Undefined until a start is complete. A plain property would keep the value from when this
    // object was built, and copying the object by spread would freeze this and the other getters
    // likewise.
    get getUserConf() {
      return login.userConf;
    },
    get shareStatus() {
      return conf.shareStatus;
    },
    // A new array at each read. A place can appear twice after a second login, as initConf appends
    // to the list.
    get locArr() {
      return conf.locArr;
    },
    // The live record, not a copy: what a game changes in it shows up in getGameConf too.
    get gameValue() {
      return conf.gameValue;
    },
    get banner() {
      return conf.banner;
    },
    getGameConf: conf.getGameConf,
    getShareConfig: conf.getShareConfig,
    getADConfig: conf.getADConfig,
    getLocConfig: conf.getLocConfig,

    // This call and the next two answer by promise, with no check for readiness here; after a
    // failure they resolve to undefined and don't reject.
    TestCrypto: (fields: object = {}) => util.inBackground('测试接口异常', api.testCrypto(fields)),
    getTest: () => util.inBackground('测试服务端拿到的请求头信息异常', api.getTest({})),
    clearAllData: (fields: object = {}) => util.inBackground('游戏数据删除异常', api.clearAllData(fields)),

    reportUserAction: reports.reportUserAction,
    recordLoadingTimeStart: reports.recordLoadingTimeStart,
    recordTimeCostStart: reports.recordTimeCostStart,

    startGameRecorder: recorder.startGameRecorder,
    stopGameRecorder: recorder.stopGameRecorder,
    recordClip: recorder.recordClip,
    pauseRecorder: recorder.pause,
    resumeRecorder: recorder.resume,

    showShareMenu: callingBack(share.share),
    showAdVideo: callingBack(video.Video),
    getShareOrAdStatusByLoc: callingBack(locations.getShareOrAdStatusByLoc),
    // Fills the same slot as onShowPage in init, and the last one set wins: a callback given
    // before init is replaced there, even by undefined.
    onShareExit: (callback: InitParams['onShowPage']) => void (share.onShareExitCB = callback),

    isAdWhiteList: features.isAdWhiteList,
    showGridGamePanel: features.showGridGamePanel,
    hideGridGamePanel: features.hideGridGamePanel,

    createMoreGameButton: moreGames.createMoreGameButton,
    createMoreGamesBanner: moreGames.createMoreGamesBanner,
    setMoreGamesInfo: moreGames.setMoreGamesInfo,
    secondNavigateToMiniProgram: recommend.secondNavigateToMiniProgram,
  };
};
