import { guarded } from '#engine';
import { Log } from '#framework';
import type { ClickBack } from '../share/SdkShareManager.ts';
import type { Answers } from '../ZindoSDK.ts';
import type { LaunchOptions, Profile } from './host.ts';
import type { Account, Archive } from './replies.ts';
import type { EnvParams } from './SdkEnvConfig.ts';
import { SdkPart } from './SdkPart.ts';
import { elapsed, now, pause, spare, within } from './values.ts';

/** The reply to the login, with what the device knows of it. */
export interface User extends Partial<Account> {
  code?: string;
  archive?: Archive | null;
}
export interface InitParams
  extends EnvParams,
    Answers<{ launchOptions: LaunchOptions; userConf: User; archive: Archive }> {
  isShowRealNameVerify?: boolean;
  onInitApiSuccess?: () => void;
  onLoadProgress?: (step: number, total: number) => void;
  onAuthorizeInfo?: (profile: NonNullable<Profile['userInfo']> & { userinfo_status: boolean }) => void;
  /** Whether the player has something to do without the login. */
  isBusy?: () => boolean;
  /** Hears what the service says of the link that opened the game. */
  onShowPage?: (reply: ClickBack) => void;
}

/** How the player got in, and how long that took, for the statistics. */
const timed = (way: 'cs' | 'reg' | 'login', timestamp: number) => ({
  timestamp,
  action: `sdk_init__${way}`,
  ext: { cost: now() - timestamp, res: 0 },
});

type TimeCost = ReturnType<typeof timed>;

/** Names the step that failed and logs why, but not the answer itself: that may hold a code or the session. */
const failed = (step: string, error: unknown): string => {
  const { errCode, errMsg, c, m, message } = (error ?? {}) as Record<string, unknown>;
  Log.error('登录失败', step, JSON.stringify({ errCode, errMsg, c, m, message }));
  return step;
};

/** Seconds after which a login has failed, and a stored session is given up for a new one. */
const [patience, resumePatience] = [10, 4];
const before = <T>(end: number, answer: Promise<T>): Promise<T> => within(end - elapsed(), answer);

/** Seconds until a closed dialog comes back. */
const rest = 3;

/** Seconds for which the service keeps a profile. */
const authDurationTime = 1_800_000;
const lastStep = 24;
const reasons = [
  '关于获取授权失败：',
  '1.当前连接的网络不稳定',
  '2.服务器受到网络波动',
  '3.授权用户信息失败',
  '4.点击“重新登录”尝试重连，意见反馈点击“客服”按钮',
].join('\n');

/** The client's start: with the stored session while service and host accept it, else by the host's login. */
export class SdkLogin extends SdkPart {
  /** The login record of the last complete start. */
  userConf?: User;
  asksForProfile = true;
  #params: InitParams = {};
  #isUnderWay = false;

  /** Answers once. After a failed login it is the player who says, in the host's dialog, whether to try again. */
  async init(params: InitParams): Promise<void> {
    if (this.#isUnderWay) return;
    this.#params = params;
    this.core.share.onShareExitCB = params.onShowPage;
    this.#isUnderWay = true;
    try {
      await this.#initSdk();
      if (this.core.config.onMiniGame) await this.#login();
    } catch (error) {
      Log.error('SdkLogin', error);
      params.fail?.(error);
    } finally {
      this.#isUnderWay = false;
    }
  }

  async #initSdk(): Promise<void> {
    const { host, config, api, session } = this.core;
    try {
      this.#progress(1);
      await config.init(host, this.#params);
      this.#progress(2);
      api.isReady = true;
      this.#progress(3);
      session.watchLoading();
      this.#params.onInitApiSuccess?.();
    } catch (error) {
      Log.error('SdkLogin initSdk', error);
      this.#progress(0);
    }
  }

  async #login(): Promise<void> {
    this.#progress(4);
    this.core.userData = {};
    const began = elapsed();
    const way =
      (await this.#resume(began + resumePatience).catch(() => undefined)) ?? (await this.#loginAnew(began + patience));
    if (typeof way !== 'string') return this.#finish(way);
    await this.#askToRetry(way);
    return this.#login();
  }

  /** Only the dialog's button tries again. Who closes the dialog sees it again as soon as he can't go on without. */
  async #askToRetry(way: string): Promise<void> {
    const { util } = this.core;
    const dialog = { title: '登录失败', content: `${reasons}\r\n${way}`, confirmText: '重新登录', cancelText: '关闭' };
    while (!(await util.confirm(dialog))) {
      util.consoleData('登录失败', '关闭');
      do await pause(rest);
      while (this.#params.isBusy?.());
    }
  }

  async #resume(end: number): Promise<TimeCost | undefined> {
    const { util, api, config } = this.core;
    const began = now();
    const { token, session } = util.getStorage('user') || {};
    if (!token || !session) return;
    api.token = token;
    config.setHttpSession(session);
    this.#progress(5);
    const reply = await before(end, api.checkSession({}));
    this.#progress(6);
    await before(end, this.ask('checkSession', {})).finally(() => this.#progress(7));
    if (!reply.ttl) return;
    const way = timed('cs', began);
    this.#progress(8);
    const { data: user } = await before(end, this.ask('getStorage', { key: 'user' }));
    this.#progress(9);
    this.#accept({ ...reply, ...(user as User) });
    this.#progress(10);
    return way;
  }

  /** A text tells which step failed, and with which code. */
  async #loginAnew(end: number): Promise<TimeCost | string> {
    const { util, api, config } = this.core;
    const began = now();
    this.#progress(8);
    const answer = await before(end, this.ask('login', { force: false })).catch(error =>
      failed('tt.login 12001', error),
    );
    if (typeof answer === 'string') return answer;
    const { code = '', anonymousCode } = answer;
    const asked = now();
    this.#progress(9);
    this.#progress(10);
    try {
      const { ad_params } = config.launchOptions.query ?? {};
      const reply = await before(end, api.userLogin({ code, anonymous_code: anonymousCode, ad_params }));
      this.#progress(11);
      this.#accept({ ...reply, code });
      util.saveStorage('user', { token: reply.token, session: reply.session, code });
      this.#progress(12);
      return reply.register ? timed('reg', asked) : timed('login', began);
    } catch (error) {
      return failed(`login_v3 ${(error as { c?: number } | undefined)?.c || 500}`, error);
    }
  }

  #accept(user: User): void {
    const { core } = this;
    if (!user.token || !user.conf) throw new Error('The login is incomplete');
    core.conf.initConf(user.conf);
    core.userData = { ...user, archive: user.asset };
    core.api.token = user.token;
    core.config.setHttpSession(user.session);
  }

  async #finish(way: TimeCost): Promise<void> {
    const { util, config, conf, session, locations, archive, reports } = this.core;
    locations.initCountManager();
    session.inviteBind();
    // the player is in, with or without his profile
    if (this.asksForProfile && this.core.userData.user_type !== 'anonymous')
      await util.inBackground('userInfo', this.#fetchProfile());
    this.#progress(18);
    session.begin(!!this.#params.isShowRealNameVerify);
    this.#progress(21);
    await util.inBackground(
      'defaultShare',
      within(spare, session.offerShare()).then(() => this.#progress(22)),
    );
    this.#progress(23);
    config.isFinish = true;
    util.inBackground('initEventReport', reports.initEventReport([way]));

    const userConf = { ...this.core.userData };
    const { asset } = userConf;
    const copy = asset
      ? archive.merge(asset)
      : ((await util.inBackground('archive', within(spare, archive.getUserArchive({})))) ?? {});
    this.userConf = userConf;
    guarded('The start', () =>
      this.#params.success?.({ launchOptions: config.launchOptions, userConf, archive: copy }),
    );
    guarded('The lists of ignored reports', () => conf.setIgnoreModuleEvents());
  }

  async #fetchProfile(): Promise<void> {
    const { userData, conf, api } = this.core;
    const { onAuthorizeInfo } = this.#params;
    this.#progress(11);
    if (!(await this.ask('getSetting', {})).authSetting?.['scope.userInfo']) {
      this.#progress(12);
      await this.ask('authorize', { scope: 'scope.userInfo' }).then(
        () => this.#progress(13),
        () => this.#progress(14),
      );
    }
    this.#progress(16);
    const isFresh = userData.userinfo_status && now() - (userData.last_auth_time ?? 0) < authDurationTime;
    if (isFresh && conf.auditStatus !== 1) return onAuthorizeInfo?.({ userinfo_status: true });
    const profile = await this.ask('getUserInfo', { withCredentials: true }).catch(() => null);
    if (!profile) return this.#progress(lastStep);
    this.#progress(17);
    onAuthorizeInfo?.({ ...profile.userInfo, userinfo_status: false });
    const reply = await api.userInfo(profile);
    if (profile.userInfo?.avatarUrl) api.token = Object.assign(userData, profile.userInfo, reply).token ?? '';
  }

  #progress(step: number): void {
    if (!this.core.config.isFinish) this.#params.onLoadProgress?.(step, lastStep);
  }
}
