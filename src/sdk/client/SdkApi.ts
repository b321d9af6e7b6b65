import { clock } from '#engine';
import { ask, type Fields } from './host.ts';
import { SdkHttp, type SdkRequest } from './SdkHttp.ts';
import { getUUID, now, omit, parsed, pick } from './values.ts';

type Endpoint = (options?: Fields) => Promise<any>;
/** The names of the fields that are sent, or how the body is made from the caller's record. */
type Body = string[] | ((options: Fields) => Fields);

const everything = (options: Fields): Fields => omit(options, 'success', 'fail');
const shuffling = ({ shuffled }: Fields) => shuffled === 1 && { shuffled };
const withoutId = { hasId: false };
const plainGet = { method: 'GET', crypto: false } as const;
const Code = { wrongClock: 10009, sessionExpired: 12004 };

/** Every path of the service. Unless told otherwise, a request is an enciphered POST with an id of its own. */
export class SdkApi extends SdkHttp {
  #lastClick = { time: 0, code: '', raid: '' };

  /** ":game" in a path stands for the channel up to its first hyphen. */
  #at(path: string, body: Body = [], { hasId = true, ...how }: Partial<SdkRequest> = {}): Endpoint {
    return (options = {}) =>
      this.customRequest({
        url: path.replace(':game', this.config.httpHeader.chn?.split('-')[0]),
        method: 'POST',
        crypto: true,
        ...how,
        data: {
          ...(Array.isArray(body) ? pick(options, ...body) : body(options)),
          ...(hasId && { req_id: getUUID() }),
        },
      });
  }
  #onCode(code: number, act: () => void, endpoint: Endpoint): Endpoint {
    return options =>
      endpoint(options).catch(error => {
        if (error?.c === code) act();
        throw error;
      });
  }
  /** An expired session is renewed for the next request; this one still fails. */
  #renewing(endpoint: Endpoint): Endpoint {
    return this.#onCode(Code.sessionExpired, () => this.util.inBackground('refresh', this.#refreshSession()), endpoint);
  }
  /** For counts: the envelope takes a 0 for no data. */
  #counting(endpoint: Endpoint): Endpoint {
    return options => endpoint(options).then(result => (result.c === 0 && result.d === 0 ? 0 : result));
  }

  userLogin = this.#at('/api/auth/toutiao/login_v2', ['code', 'anonymous_code', 'ad_params']);
  checkSession = this.#at('/api/auth/check_session/v2');
  refreshWxSession = this.#at('/api/auth/session_key/refresh', ['code']);
  /** Takes the host's answer about the player's profile. */
  userInfo = this.#at('/api/auth/toutiao/authorize', ({ rawData, signature, encryptedData, iv }) => ({
    raw_data: rawData,
    signature,
    encrypted_data: encryptedData,
    iv,
    watermark: { timestamp: now() },
  }));
  getUserInfo = this.#at('/api/user/info', [], withoutId);
  getWxUserInfo = this.#at('/api/user/pf_userinfo');

  infoFetch = this.#at('/api/user/asset');
  infoUpdate = this.#at('/api/user/asset/update', ({ version, ext, takeSnapshot, snapshotRemark }) => ({
    version,
    ext,
    use_client_version: false,
    ...(takeSnapshot && { take_snapshot: 1, snapshot_remark: snapshotRemark }),
  }));
  setUserPartialAsset = this.#at('/api/user/partial_asset/set', it => ({ partial_asset: it.partialAsset }), withoutId);
  getUserPartialAsset = this.#at('/api/user/partial_asset/get', ['keys'], withoutId);
  userPartialAssetBatchAtomicInc = this.#at('/api/user/partial_asset/batch_atomic_inc', ['operations'], withoutId);
  getGameConf = this.#at('/api/conf/game_conf/value', ['keys']);
  fetchLuckyUsers = this.#at('/api/lottery/lucky_users', ['size']);
  qualifiedLevel = this.#at('/api/user/set_qualified_level', ['qualified_level']);
  clearAllData = this.#at('/api/clear_all_data', everything, { method: 'GET' });

  statEvent = this.#at('/api/stat/event', everything);
  statEventOut = this.#at('/api/stat/event', everything, withoutId);
  reportDebugInfo: Endpoint = ({ info } = {}) =>
    this.debugPost('/api/stat/report_debug_info', { info, req_id: getUUID() });

  inviteBind = this.#at('/api/:game/invite/bind', ['scene', 'query', 'referrer_info']);
  shareParams = this.#onCode(
    Code.wrongClock,
    () =>
      this.util.confirm({
        title: '登录失败',
        content: '请检查是否更改过手机时间更改时间将导致无法登录游戏，请修改正确时间后并重启游戏',
        confirmText: '确认',
      }),
    this.#at('/api/:game/share/params', everything),
  );
  shareReport = this.#at('/api/:game/share/report', ['query', 'st_iv', 'st_encrypted_data', 'status', 'stay_time']);
  reportVideoClip = this.#at('/api/toutiao/report_video_clip', everything, withoutId);
  getInviteRecords = this.#at('/api/user/invite_records', it =>
    pick(it, 'page', 'page_size', ...['loc', 'start_timestamp', 'end_timestamp'].filter(name => it[name])),
  );
  collectTask = this.#at('/api/task/add_fav');

  getVideoId = this.#at('/api/video/request_video', ['loc', 'ad_id']);
  videoReportResult = this.#at('/api/video/report_video_result', everything);

  getClientIp = this.#at('/api/ip', [], plainGet);
  getIpAndRegion = this.#at('/api/ip_region', [], plainGet);
  getServeTime = this.#at('/api/timestamp', [], plainGet);
  getDailyCount = this.#counting(this.#at('/api/lottery/get_daily_count', ['counter_key']));
  incrDailyCount = this.#counting(this.#at('/api/lottery/incr_daily_count', ['counter_key']));
  getUserLabels = this.#counting(this.#at('/api/user/labels', [], withoutId));
  setUserLabels = this.#counting(this.#at('/api/user/set_labels', ['labels']));
  feedbackSend = this.#at(
    '/api/feedback/send',
    ({ category, content, ids }) => ({ category, content, screenshot_ids: ids }),
    withoutId,
  );
  userTTSubscribeAdd = this.#at(
    '/api/user/tt_subscribe/add',
    ({ templateID, templateType, result }) => ({ template_id: templateID, template_type: templateType, result }),
    withoutId,
  );
  updateWorkRankInfo = this.#at('/api/:game/world-rank-info', ['group', 'score', 'ext_info', 'rank_type', 'sort_type']);
  fetchWorldRankInfo = this.#at('/api/:game/world-rank', ['group', 'start', 'end', 'rank_type', 'sort_type']);
  dailySignInfo = this.#at('/api/:game/daily_sign_info');
  addDailySign = this.#at('/api/:game/add_daily_sign');

  getAllRecommendList = this.#at('/api/conf/recommend', it => ({ ...shuffling(it) }));
  getRecommendListByCode = this.#at('/api/conf/recommend', it => ({ code: it.code, ...shuffling(it) }));
  recommendList = this.#at('/api/conf/recommend/fetch', everything);
  reportAppDisplay = this.#renewing(
    this.#at('/api/recommend/report_app_display', ({ code, ...shown }) => ({ list_code: code, ...shown })),
  );
  recommendTicket = this.#renewing(this.#at('/api/recommend/mp_ticket', everything, withoutId));
  #click = this.#renewing(
    this.#at('/api/recommend/report_app_click', ({ code, ...click }) => ({ list_code: code, ...click })),
  );
  getJsonConf = this.#at('/api/:game/json_conf', everything);

  testCrypto = this.#at('/api/req_decode', everything);
  getTest = this.#at('/api/req_info', [], plainGet);

  async reportAppClick(click: Fields): Promise<unknown> {
    const { time, code, raid } = this.#lastClick;
    if (clock.now() - time < 1000 && click.code === code && click.raid === raid)
      throw { c: 100403, m: '过高频率调用接口 reportAppClick，请确认代码逻辑是否存在问题' };
    this.#lastClick = { time: clock.now(), code: click.code, raid: click.raid };
    return this.#click(click);
  }

  /** Gives the id of the uploaded picture. */
  async uploadFile(filePath: string): Promise<string | undefined> {
    const { data } = await ask(this.host, 'uploadFile', {
      url: this.addressOf('/api/upload_file_plain'),
      filePath,
      name: 'file',
      header: this.config.httpHeader,
      formData: { category: 'user_feedback', token: this.token },
    });
    return parsed(data)?.d?.file_id;
  }

  async #refreshSession(): Promise<void> {
    const login = () => ask(this.host, 'login');
    const { code } = await login().catch(login).catch(login);
    const { token } = await this.refreshWxSession({ code });
    if (!token) return;
    const user = this.util.getStorage('user');
    if (user?.token) this.util.saveStorage('user', { ...user, token });
    this.token = token;
  }
}
