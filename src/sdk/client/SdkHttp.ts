import { clock } from '#engine';
import { Log } from '#framework';
import { ask, type Fields, type MiniGameHost } from './host.ts';
import { SdkCipher } from './SdkCipher.ts';
import { tooEarly } from './SdkConst.ts';
import type { SdkEnvConfig } from './SdkEnvConfig.ts';
import type { SdkUtil } from './SdkUtil.ts';
import { now, omit, unanswered } from './values.ts';

export interface SdkRequest extends Fields {
  /** A path at the service, or a full address. */
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  data?: Fields;
  header?: Fields;
  /** Enciphers the body and deciphers the reply. */
  crypto?: boolean;
  /** Only deciphers the reply. */
  resCrypto?: boolean;
}

/** While one of these is under way, the same again within a second is dropped. */
const guardedPaths = [
  '/api/auth/toutiao/login_v2',
  '/api/conf/recommend',
  '/api/recommend/report_app_display',
  '/api/recommend/mp_ticket',
  '/api/recommend/report_app_click',
  '/api/recommend/app_click_result',
  '/api/video/request_video',
  '/api/video/report_video_result',
];
const notReady = { c: 10014, m: '平台有误或者参数没有初始化完成' };
const noSession = { c: 10015, m: 'session不存在，请确认seesion获取是否存在' };

/** The envelope of every request. It gives a reply's data `d`, and fails with a reply whose code `c` is not 0. */
export class SdkHttp {
  token = '';
  /** The headers are made. */
  isReady = false;
  protected host: MiniGameHost;
  protected config: SdkEnvConfig;
  protected util: SdkUtil;
  #underWay = new Map<string, { time: number; fingerprint: string }>();

  constructor(host: MiniGameHost, config: SdkEnvConfig, util: SdkUtil) {
    this.host = host;
    this.config = config;
    this.util = util;
  }

  async customRequest({ url: path, data = {}, crypto, resCrypto, ...rest }: SdkRequest): Promise<any> {
    const url = this.addressOf(path);
    if (guardedPaths.includes(path) && this.#isRepeated(url, data)) {
      this.util.consoleData(`请勿频繁连续请求:${url}`);
      return unanswered();
    }
    const isReplyEnciphered = (crypto || resCrypto) && !url.includes('/api/req_decode');
    if (crypto || isReplyEnciphered) this.#needSession(url);
    // the reply comes under the key of its request, even when a login has changed the session meanwhile
    const key = SdkCipher.getXXteaSecretKey(this.config.httpHeader);
    const body = { ...data, t: Math.ceil(now()), ...(rest.method !== 'GET' && { token: this.token }) };
    const reply = await ask(this.host, 'request', {
      header: { ...this.config.httpHeader },
      ...rest,
      url,
      data: crypto ? SdkCipher.encryptoByXXtea(body, key) : body,
    }).finally(() => this.#underWay.delete(url));
    return dataOf(isReplyEnciphered ? SdkCipher.decryptoByXXtea(reply.data, key) : reply.data);
  }

  /** In the clear, without the token and the device's headers. */
  async debugPost(path: string, fields: Fields): Promise<any> {
    const [header, data] = [{ chn: this.config.httpHeader.chn }, { ...fields, t: Math.ceil(now()) }];
    return dataOf((await ask(this.host, 'request', { url: this.addressOf(path), method: 'POST', header, data })).data);
  }

  /** Refuses while there is nowhere to send to. */
  protected addressOf(path: string): string {
    if (this.isReady && this.config.host) return path.startsWith('/') ? this.config.host + path : path;
    Log.error(notReady.m);
    throw notReady;
  }

  #isRepeated(url: string, data: Fields): boolean {
    const fingerprint = JSON.stringify(omit(data, 't', 'token', 'req_id'));
    const last = this.#underWay.get(url);
    if (last?.fingerprint === fingerprint && clock.now() - last.time < 1000) return true;
    this.#underWay.set(url, { time: clock.now(), fingerprint });
    return false;
  }

  #needSession(url: string): void {
    const { hasSession, isFinish } = this.config;
    if (hasSession) return;
    Log.error(isFinish ? noSession.m : `调用顺序错误！请确认调用 ${url} 是在初始化成功回调之后！`);
    throw isFinish ? noSession : tooEarly(url);
  }
}

const dataOf = (reply?: Fields): unknown => {
  if (reply?.c !== 0) throw reply;
  return reply.d || reply;
};
