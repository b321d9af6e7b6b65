import { clock } from '#engine';
import { Log } from '#framework';
import { ask } from '../ask.ts';
import type { MiniGameHost } from './host.ts';
import { SdkCipher } from './SdkCipher.ts';
import { tooEarly } from './SdkConst.ts';
import type { SdkEnvConfig } from './SdkEnvConfig.ts';
import type { SdkUtil } from './SdkUtil.ts';
import { now, omit, unanswered } from './values.ts';

export interface SdkRequest {
  /** A path at the service, or a full address. */
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  data?: object;
  header?: object;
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

interface Reply {
  c: 0;
  d?: unknown;
}

/** The envelope of every request. A reply whose code `c` is not 0 is a failure. */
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

  protected async send({ url: path, data = {}, crypto, resCrypto, ...rest }: SdkRequest): Promise<Reply> {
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
    return accepted(isReplyEnciphered ? SdkCipher.decryptoByXXtea(reply.data, key) : reply.data);
  }

  /** Gives the reply's data, or all of it where that is empty. */
  async customRequest(request: SdkRequest): Promise<unknown> {
    const reply = await this.send(request);
    return reply.d || reply;
  }

  /** In the clear, without the token and the device's headers. */
  async debugPost(path: string, fields: object): Promise<unknown> {
    const [header, data] = [{ chn: this.config.httpHeader.chn }, { ...fields, t: Math.ceil(now()) }];
    return accepted(
      (await ask(this.host, 'request', { url: this.addressOf(path), method: 'POST', header, data })).data,
    );
  }

  /** Refuses while there is nowhere to send to. */
  protected addressOf(path: string): string {
    if (this.isReady && this.config.host) return path.startsWith('/') ? this.config.host + path : path;
    Log.error(notReady.m);
    throw notReady;
  }

  #isRepeated(url: string, data: object): boolean {
    const fingerprint = JSON.stringify(omit(data, 't', 'token', 'req_id'));
    const last = this.#underWay.get(url);
    if (last?.fingerprint === fingerprint && clock.elapsed() - last.time < 1000) return true;
    this.#underWay.set(url, { time: clock.elapsed(), fingerprint });
    return false;
  }

  #needSession(url: string): void {
    const { hasSession, isFinish } = this.config;
    if (hasSession) return;
    Log.error(isFinish ? noSession.m : `调用顺序错误！请确认调用 ${url} 是在初始化成功回调之后！`);
    throw isFinish ? noSession : tooEarly(url);
  }
}

const accepted = (reply: unknown): Reply => {
  if ((reply as Reply | undefined)?.c !== 0) throw reply;
  return reply as Reply;
};
