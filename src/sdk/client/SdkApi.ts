/*
 * Makes one async function for each path of the service. A call goes from an endpoint field
 * through `#at`, which picks the body and the options, into `send` of SdkHttp, which adds time and
 * token, enciphers, and throws a reply whose `c` is not 0. What comes back is put through its
 * shape, if there is one, or handed on; wrappers around `#at` react to certain codes or mend
 * counts. Two things change between calls: the inherited token and the last click that was let
 * through. The paths can be set up before the start, since channel, token and headers are read at
 * each call.
 */
import { clock } from '#engine';
import { ask } from '../ask.ts';
import { asSent, labelList, received } from '../ZindoSDK.ts';
import type { Profile } from './host.ts';
import { type Archive, account, archive, type Game, gameLists } from './replies.ts';
import { SdkHttp, type SdkRequest } from './SdkHttp.ts';
import { getUUID, now, omit, parsedAs, pick, withoutEmpty } from './values.ts';

type Endpoint<Request, Reply> = (request: Request) => Promise<Reply>;

/** The fields of requests; each holds the same in all of them. */
type Sent = Record<'code' | 'anonymous_code' | 'ad_params' | 'loc' | 'scene' | 'ad_id' | 'vid' | 'video_id', string> &
  Record<'status' | 'stay_time' | 'display_time' | 'category' | 'content' | 'counter_key' | 'group', string> &
  Record<'template_id' | 'list_code' | 'raid' | 'launch_type' | 'platform' | 'tid' | 'target_chn', string> &
  Record<'page' | 'page_size' | 'size' | 'start' | 'end' | 'start_timestamp' | 'end_timestamp', number> &
  Record<'score' | 'rank_type' | 'sort_type' | 'qualified_level' | 'template_type', number> &
  Record<'list_item_id' | 'require_stay_time', number> &
  Record<'shuffled', 1> &
  Record<'keys' | 'labels' | 'screenshot_ids' | 'raids', (string | undefined)[]> &
  Record<'query', string | object> &
  Record<'referrer_info' | 'extra' | 'attach' | 'operations' | 'ext_info', object> &
  Record<'result' | 'ext' | 'list_item_ids', unknown>;
type Fields<Name extends keyof Sent> = Partial<Pick<Sent, Name>>;
/**
 * Lets through the named fields alone, so callbacks or stray fields in a request never reach the
 * service; without names the body starts empty.
 */
const only =
  <Name extends keyof Sent = never>(...names: Name[]) =>
  (request: Fields<Name>): object =>
    pick(request, ...names);
/**
 * Drops the two callbacks and sends the rest unchecked, so whatever the caller puts in goes out.
 */
const everything = <Any extends object>(request: Any): object => omit(request, 'success', 'fail');

export interface ArchiveUpdate extends Archive {
  takeSnapshot?: boolean;
  snapshotRemark?: string;
}

const withoutId = { hasId: false };
/**
 * Switches off the enciphered POST of `#at`. Such a request needs no session and carries no token,
 * because `send` leaves it out of a GET, but it is still refused while there is no host to send
 * to.
 */
const plainGet = { method: 'GET', crypto: false } as const;
const Code = { wrongClock: 10009, sessionExpired: 12004 };

/** Every path of the service. Unless told otherwise, a request is an enciphered POST with an id of its own. */
export class SdkApi extends SdkHttp {
  /**
   * The last click let through, not the last one tried: a refused click leaves it alone, so
   * repeated clicks still pass about once a second.
   */
  #lastClick: Fields<'list_code' | 'raid'> & { time: number } = { time: 0 };

  /** ":game" in a path stands for the channel up to its first hyphen. A reply without a shape goes to the game as it is. */
  #at<Request, Reply = unknown>(
    path: string,
    body: (request: Request) => object,
    { hasId = true, reply: shape, ...how }: Partial<SdkRequest> & { hasId?: boolean; reply?: Reply } = {},
  ): Endpoint<Request, Reply> {
    return async request => {
      // The channel is read here and not when the field is made, because the start fills it in
      // later. With the channel "abc-def", "/api/:game/share/params" becomes
      // "/api/abc/share/params". `how` stands after the defaults to replace them, and before
      // `data`, which it can't replace.
      const reply = await this.send({
        url: path.replace(':game', `${this.config.httpHeader.chn}`.split('-')[0]),
        method: 'POST',
        crypto: true,
        ...how,
        data: { ...body(request), ...(hasId && { req_id: getUUID() }) },
      });
      // With a shape, missing data counts as an empty object. Without one, data that is 0, null or
      // an empty text gives the whole envelope instead, which `#counting` relies on.
      return shape ? received(path, reply.d || {}, shape) : ((reply.d || reply) as Reply);
    };
  }
  #onCode<Request, Reply>(code: number, act: () => void, endpoint: Endpoint<Request, Reply>): Endpoint<Request, Reply> {
    // The act is a side effect only: the same error is thrown again, so the caller still hears of
    // the failure.
    return request =>
      endpoint(request).catch(error => {
        // An empty reply is thrown as it is, so the error may be undefined; hence the `?.`.
        if (error?.c === code) act();
        throw error;
      });
  }
  /** An expired session is renewed for the next request; this one still fails. */
  #renewing<Request, Reply>(endpoint: Endpoint<Request, Reply>): Endpoint<Request, Reply> {
    // The renewal isn't awaited, so the failure reaches the caller without waiting for a new
    // login.
    return this.#onCode(Code.sessionExpired, () => this.util.inBackground('refresh', this.#refreshSession()), endpoint);
  }
  /** For counts: the envelope takes a 0 for no data. */
  #counting<Request>(endpoint: Endpoint<Request, any>): Endpoint<Request, unknown> {
    // A count of 3 comes as 3 and passes. A count of 0 comes as `{ c: 0, d: 0 }`, since `#at`
    // takes 0 for no data, and is turned back into 0 here.
    return request => endpoint(request).then(result => (result.c === 0 && result.d === 0 ? 0 : result));
  }

  userLogin = this.#at('/api/auth/toutiao/login_v2', only('code', 'anonymous_code', 'ad_params'), { reply: account });
  checkSession = this.#at('/api/auth/check_session/v2', only(), { reply: account });
  refreshWxSession = this.#at('/api/auth/session_key/refresh', only('code'), { reply: { token: '' } });
  /**
   * Renames the host's profile fields to those of the service. The watermark takes `now()` as it
   * is, while the `t` of the envelope is rounded up.
   */
  userInfo = this.#at(
    '/api/auth/toutiao/authorize',
    ({ rawData, signature, encryptedData, iv }: Profile) => ({
      raw_data: rawData,
      signature,
      encrypted_data: encryptedData,
      iv,
      watermark: { timestamp: now() },
    }),
    { reply: asSent<{ token: string }>() },
  );
  getUserInfo = this.#at('/api/user/info', only(), withoutId);
  getWxUserInfo = this.#at('/api/user/pf_userinfo', only());

  infoFetch = this.#at('/api/user/asset', only(), { reply: archive });
  /**
   * The remark goes out only together with `takeSnapshot`; without that flag it is dropped
   * silently.
   */
  infoUpdate = this.#at('/api/user/asset/update', ({ version, ext, takeSnapshot, snapshotRemark }: ArchiveUpdate) => ({
    version,
    ext,
    use_client_version: false,
    ...(takeSnapshot && { take_snapshot: 1, snapshot_remark: snapshotRemark }),
  }));
  setUserPartialAsset = this.#at(
    '/api/user/partial_asset/set',
    ({ partialAsset }: { partialAsset?: unknown }) => ({ partial_asset: partialAsset }),
    withoutId,
  );
  getUserPartialAsset = this.#at('/api/user/partial_asset/get', only('keys'), withoutId);
  userPartialAssetBatchAtomicInc = this.#at('/api/user/partial_asset/batch_atomic_inc', only('operations'), withoutId);
  getGameConf = this.#at('/api/conf/game_conf/value', only('keys'));
  fetchLuckyUsers = this.#at('/api/lottery/lucky_users', only('size'));
  qualifiedLevel = this.#at('/api/user/set_qualified_level', only('qualified_level'));
  /**
   * Only the method is replaced, so this GET is still enciphered and needs a session, but has no
   * token in its body.
   */
  clearAllData = this.#at('/api/clear_all_data', everything, { method: 'GET' });

  statEvent = this.#at('/api/stat/event', everything<{ event_id: string; data: object[] }>);
  statEventOut = this.#at('/api/stat/event', everything<{ event_id: string; data: object[] }>, withoutId);
  /**
   * Goes past `send`, so it works without a session and in the clear. It makes its own `req_id`,
   * as `debugPost` adds none.
   */
  reportDebugInfo = ({ info }: { info: object }) =>
    this.debugPost('/api/stat/report_debug_info', { info, req_id: getUUID() });

  inviteBind = this.#at('/api/:game/invite/bind', only('scene', 'query', 'referrer_info'), {
    reply: asSent<{ click_status: number }>(),
  });
  /**
   * On the code for a wrong clock the player is told to set the time right and restart. The
   * caller's request fails all the same.
   */
  shareParams = this.#onCode(
    Code.wrongClock,
    () =>
      this.util.confirm({
        title: '登录失败',
        content: '请检查是否更改过手机时间更改时间将导致无法登录游戏，请修改正确时间后并重启游戏',
        confirmText: '确认',
      }),
    this.#at('/api/:game/share/params', everything<{ loc: string; extra?: object }>, { reply: { query: '' } }),
  );
  shareReport = this.#at('/api/:game/share/report', only('query', 'status', 'stay_time'), {
    reply: asSent<{ share_status: number; fake_callback_status: number; tips: string }>(),
  });
  reportVideoClip = this.#at(
    '/api/toutiao/report_video_clip',
    only('loc', 'stay_time', 'query', 'extra', 'result', 'ext', 'video_id'),
    withoutId,
  );
  /**
   * The page fields are always passed on, while the filters must first get through `withoutEmpty`.
   */
  getInviteRecords = this.#at(
    '/api/user/invite_records',
    ({ page, page_size, ...chosen }: Fields<'page' | 'page_size' | 'loc' | 'start_timestamp' | 'end_timestamp'>) => ({
      page,
      page_size,
      ...withoutEmpty(pick(chosen, 'loc', 'start_timestamp', 'end_timestamp')),
    }),
  );
  collectTask = this.#at('/api/task/add_fav', only());

  getVideoId = this.#at('/api/video/request_video', only('loc', 'ad_id'), { reply: asSent<{ vid: string }>() });
  videoReportResult = this.#at(
    '/api/video/report_video_result',
    only('loc', 'ad_id', 'vid', 'result', 'stay_time', 'display_time', 'ext'),
  );

  getClientIp = this.#at('/api/ip', only(), plainGet);
  getIpAndRegion = this.#at('/api/ip_region', only(), plainGet);
  getServeTime = this.#at('/api/timestamp', only(), plainGet);
  getDailyCount = this.#counting(this.#at('/api/lottery/get_daily_count', only('counter_key')));
  incrDailyCount = this.#counting(this.#at('/api/lottery/incr_daily_count', only('counter_key')));
  getUserLabels = this.#at('/api/user/labels', only(), { ...withoutId, reply: labelList });
  setUserLabels = this.#at('/api/user/set_labels', only('labels'), { reply: labelList });
  feedbackSend = this.#at('/api/feedback/send', only('category', 'content', 'screenshot_ids'), withoutId);
  userTTSubscribeAdd = this.#at(
    '/api/user/tt_subscribe/add',
    only('template_id', 'template_type', 'result'),
    withoutId,
  );
  updateWorkRankInfo = this.#at(
    '/api/:game/world-rank-info',
    only('group', 'score', 'ext_info', 'rank_type', 'sort_type'),
  );
  fetchWorldRankInfo = this.#at('/api/:game/world-rank', only('group', 'start', 'end', 'rank_type', 'sort_type'));
  dailySignInfo = this.#at('/api/:game/daily_sign_info', only());
  addDailySign = this.#at('/api/:game/add_daily_sign', only());

  getAllRecommendList = this.#at('/api/conf/recommend', only('shuffled'), { reply: gameLists });
  /**
   * Shares its guarded path with the list above. A given `code` changes the fingerprint in
   * SdkHttp, so neither request is dropped as a repeat of the other.
   */
  getRecommendListByCode = this.#at('/api/conf/recommend', only('code', 'shuffled'), { reply: gameLists });
  recommendList = this.#at('/api/conf/recommend/fetch', everything);
  reportAppDisplay = this.#renewing(
    this.#at('/api/recommend/report_app_display', only('list_code', 'raids', 'list_item_ids')),
  );
  recommendTicket = this.#renewing(
    this.#at('/api/recommend/mp_ticket', everything<Partial<Sent> & Omit<Game, 'id' | 'ext_id'>>, {
      ...withoutId,
      reply: asSent<{ tid: string }>(),
    }),
  );
  /**
   * Private, so that clicks from outside have to pass the limit in `reportAppClick`.
   */
  #click = this.#renewing(this.#at('/api/recommend/report_app_click', everything<Partial<Sent>>));
  getJsonConf = this.#at('/api/:game/json_conf', everything);

  testCrypto = this.#at('/api/req_decode', everything);
  getTest = this.#at('/api/req_info', only(), plainGet);

  async reportAppClick(click: Partial<Sent>): Promise<unknown> {
    const { time, list_code, raid } = this.#lastClick;
    // After a click at 5000 ms, the same list and raid at 5600 is refused, and at 6000 passes.
    // Another raid at 5600 passes and becomes the one remembered, so changing between two raids is
    // not held back.
    if (clock.elapsed() - time < 1000 && click.list_code === list_code && click.raid === raid)
      throw { c: 100403, m: '过高频率调用接口 reportAppClick，请确认代码逻辑是否存在问题' };
    // Noted before sending, so a click whose request fails counts too.
    this.#lastClick = { time: clock.elapsed(), list_code: click.list_code, raid: click.raid };
    return this.#click(click);
  }

  /** Gives the id of the uploaded picture. */
  async uploadFile(filePath: string): Promise<string | undefined> {
    // An upload doesn't go through `send`: the token travels as a form field, and nothing is
    // enciphered.
    const { data } = await ask(this.host, 'uploadFile', {
      url: this.addressOf('/api/upload_file_plain'),
      filePath,
      name: 'file',
      header: this.config.httpHeader,
      formData: { category: 'user_feedback', token: this.token },
    });
    return parsedAs(data, { d: asSent<{ file_id: string }>() })?.d.file_id;
  }

  async #refreshSession(): Promise<void> {
    const login = () => ask(this.host, 'login', {});
    // Tries the host's login up to three times at once; the third failure ends the renewal.
    const { code } = await login().catch(login).catch(login);
    // This endpoint isn't wrapped in `#renewing`, so an expired session here can't start another
    // renewal.
    const { token } = await this.refreshWxSession({ code });
    // Without a new token, both the stored user and the token in use stay as they were.
    if (!token) return;
    const user = this.util.getStorage('user');
    // Spreads the stored user first, so that its session and other fields outlive the new token.
    // Nothing is stored for a player who had no token there.
    if (user?.token) this.util.saveStorage('user', { ...user, token });
    // `send` reads the token for each request, so the next one already carries this.
    this.token = token;
  }
}
