/*
 * Sets up the work that goes on beside the game: reports, the invitation link, the share menu,
 * updates. watchLoading comes before the login and begin after it; each registers its host
 * listeners once, behind a flag of its own. From then on the host drives the code: a return stores
 * the new launch options and binds the invitation again, a hide reports the stay since #shownAt.
 * Requests to the service run in the background, so their failure doesn't stop the start.
 */
import { clock, guarded } from '#engine';
import type { LaunchOptions } from './host.ts';
import { SdkConst } from './SdkConst.ts';
import { SdkPart } from './SdkPart.ts';
import { wholeNow } from './values.ts';

/** What the client does by itself for the rest of the run. A second start, as after a data reset, adds nothing. */
export class SdkSession extends SdkPart {
  #isWatching = false;
  #hasBegun = false;
  #knowsUpdates = false;
  /**
   * Start of the current stay, set by begin and by each return; the report at the next hide
   * measures from it.
   */
  #shownAt = 0;

  /** Who leaves while the game loads is reported as having skipped it. */
  watchLoading(): void {
    const { host, api, util, reports } = this.core;
    if (this.#isWatching) return;
    this.#isWatching = true;
    // The listener stays on after loading, so each hide checks anew: without a token or a
    // beginLoadTimestamp nothing is reported.
    const skipped = () => {
      if (!api.token) return util.consoleData('token 还未初始化，跳过上报 ');
      if (!reports.beginLoadTimestamp) return;
      // Only a stored false makes this a later load; undefined, as after a failed read, counts as
      // the first.
      const end = { isFirstLoad: util.getStorage('isFirstLoad') !== false, result: SdkConst.LOAD_ERROR_CODE.SKIPPED };
      util.inBackground('recordLoadingTimeEndForSDK', reports.recordLoadingTimeEnd(end));
    };
    guarded('onHide', () => host.onHide(skipped));
  }

  begin(verifiesRealName: boolean): void {
    const { host, util } = this.core;
    // Stands before the guard, so that a second start also begins a new stay, though it registers
    // nothing.
    this.#shownAt = wholeNow();
    if (this.#hasBegun) return;
    this.#hasBegun = true;
    util.tell('showShareMenu', {});
    guarded('onShow', () => host.onShow(options => this.#shown(options)));
    guarded('onHide', () => host.onHide(options => this.#hidden(options?.mode === 'close')));
    if (verifiesRealName && !util.getStorage('isReprtUserVerify'))
      util.inBackground('realName', this.#verifyRealName());
    this.#flushEachMinute();
  }

  /** Tells the service by which link the player came. */
  inviteBind(): void {
    const { config, api, share, util } = this.core;
    const bind = async ({ scene, query, referrerInfo }: LaunchOptions) => {
      config.setHttpHeaderScene(scene);
      const link = { scene: scene || '', query: typeof query === 'string' ? JSON.parse(query) : query || {} };
      share.wxShareClickExites({ ...(await api.inviteBind({ ...link, referrer_info: referrerInfo || {} })), ...link });
    };
    // bind is async, so a query text that JSON.parse refuses becomes a rejection, caught here, and
    // doesn't throw into the caller.
    util.inBackground('inviteBind', bind(config.launchOptions));
  }

  /** What the host's own share menu sends. */
  async offerShare(): Promise<void> {
    const options = await this.core.share.defaultShare(true);
    // 'a,b' gives ['a', 'b']; without video_topics the list is empty.
    const topics = options.shareParamsObj.video_topics?.split(',') ?? [];
    const extra = { videoTopics: topics, hashtag_list: topics, withVideoId: true };
    // The options are prepared beforehand, so the listener can answer at once. A request without a
    // channel gets undefined.
    this.core.host.onShareAppMessage(request => (request?.channel ? { ...options, extra } : undefined));
  }

  #shown(options: LaunchOptions = {}): void {
    this.#shownAt = wholeNow();
    // Must come before inviteBind, which reads the scene and query from config.
    this.core.config.launchOptions = options;
    guarded('getUpdateManager', () => this.#watchUpdates());
    this.inviteBind();
    this.core.moreGames.setMoreGamesInfo();
    this.core.video.comeBack();
  }
  #hidden(isClosing: boolean): void {
    const { util, reports, archive, video } = this.core;
    // Only the mode 'close' counts as an exit; a hide without options is 'enter_bg'.
    util.inBackground('reportPageStay', reports.reportPageStay(isClosing ? 'exit' : 'enter_bg', this.#shownAt));
    archive.uploadLastCopy();
    video.goAway();
  }

  /**
   * The first flush comes at once, and each sets the timer for the next. #hasBegun in begin keeps
   * a second chain from starting.
   */
  #flushEachMinute(): void {
    this.core.reports.autoReportUserAction();
    clock.after(60_000, () => this.#flushEachMinute());
  }

  async #verifyRealName(): Promise<void> {
    // A refusal becomes the answer, so both outcomes are marked and reported. The mark is saved
    // before the report goes out: if that fails, the player still isn't asked again.
    const answer = await this.ask('authenticateRealName', {}).catch(refusal => refusal);
    this.core.util.saveStorage('isReprtUserVerify', true);
    await this.core.api.reportDebugInfo({ info: { ...answer, report_key: 'check_realname' } });
  }

  /** From the first return on; once, so that one update brings one dialog. */
  #watchUpdates(): void {
    const { host, util } = this.core;
    if (this.#knowsUpdates) return;
    // Set before the manager is fetched, so if that throws, later returns don't try again.
    this.#knowsUpdates = true;
    const updates = host.getUpdateManager();
    updates.onUpdateReady(async () => {
      if (await util.confirm({ title: '更新提示', content: '新版本已经准备好，是否重启应用？' })) updates.applyUpdate();
    });
    updates.onUpdateFailed(() => util.confirm({ title: '更新提示', content: '新版本下载失败', showCancel: false }));
  }
}
