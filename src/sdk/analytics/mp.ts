/*
 * Reports a mini-game's opens, events, ads and time on the screen through the host found on the
 * global object. The constructor fills the params with `begin` before the first open, which is
 * sent with them; after that the host's show and hide events drive the reports. A hide sends the
 * span begun at `#startTime`, and a span that the host refuses to send stays in its storage until
 * a show. Host calls go through `#use`, or in `#openWithNetwork` through a try of its own.
 */
import { clock } from '#engine';
import { Log } from '#framework';
import type { LaunchOptions, MiniGameHost, SystemInfo } from '../client/host.ts';
import { BaseVorg, type Kind, newId, Openway, type OwnFields, type Params, type VorgOptions } from './BaseVorg.ts';

/** The hosts that it looks for, in this order, and the service's code for each. */
const platforms = { tt: 2, ks: 3, swan: 4, qq: 5, wx: 1, my: 7, jd: 7 };
const waitingKey = 'ONLINE_BACH_DATA';

/** Some hosts name their events after the app, and tell the query of each return. */
interface Host extends MiniGameHost {
  onAppShow?: MiniGameHost['onShow'];
  onAppHide?: MiniGameHost['onHide'];
  getEnterOptionsSync?(): LaunchOptions;
}

/** The analytics client in a mini-game host. Nothing that goes wrong in it reaches the caller. */
export class Vorg extends BaseVorg {
  // biome-ignore format: on one line
  protected settable: (keyof Params)[] = ['openid', 'unionid', 'accid', 'apptypeid', 'appcqid', 'srcqid', 'appver', 'userinfo'];
  #host?: Host;
  #system: SystemInfo;
  #startTime = clock.now();
  #isColdStartUp = true;

  constructor(options?: VorgOptions) {
    // The private fields exist only after this returns, so the base constructor must not call
    // `baseInfo` or `store`, which need them.
    super(options);
    const page = globalThis as { [Name in keyof typeof platforms]?: Host };
    // The order decides where a page has several: with `tt` and `wx` both there, `tt` is taken.
    const name = (Object.keys(platforms) as (keyof typeof platforms)[]).find(name => page[name]);
    this.#host = name && page[name];
    if (this.#host) this.tell('小程序对象：', name);
    else Log.error('[VORG] 日志SDK初始化失败，当前环境为非小程序环境!');
    const system = (this.#system = this.#use('getSystemInfoSync', host => host.getSystemInfoSync()) ?? {});
    const device = {
      platform: name ? platforms[name] : 7,
      os: system.platform,
      osversion: system.system?.split(' ')[1],
      device: system.model,
      devicebrand: system.brand,
      pixel: `${system.screenWidth}*${system.screenHeight}`,
    };
    // Passed last to `begin`, so that this start's id stands over the one kept from the start
    // before.
    const obatchid = newId();
    this.#write('BATCH_ID', obatchid);
    this.begin(device, this.#read('COMMON_PARAMS'), { obatchid });
    this.#openWithNetwork(Openway.cold);
    this.#use('onAppShow or onAppHide', host => {
      host[host.onAppShow ? 'onAppShow' : 'onShow']!(() => this.#shown());
      host[host.onAppHide ? 'onAppHide' : 'onHide']!(() => this.#hidden());
    });
  }

  /** Another player behind the device counts as a new start. */
  setParams(params?: Params): void {
    // Taken before `super` changes them. If either id then differs, the open carries 1 when the
    // call named an openid, even if the unionid changed too, and 2 when it didn't.
    const { openid, unionid } = this.params;
    super.setParams(params);
    if (this.params.openid !== openid || this.params.unionid !== unionid)
      this.#open(Openway.cold, params!.openid ? 1 : 2);
  }
  event(fields: OwnFields<'event'>): void {
    this.sendOwn('event', fields);
  }
  ad(fields: OwnFields<'ad'>): void {
    this.sendOwn('ad', fields);
  }

  protected baseInfo(): object {
    const { language, version, SDKVersion, benchmarkLevel, theme } = this.#system;
    // A level of 0 or none goes out as -1.
    return { language, wxVersion: version, SDKVersion, benchmarkLevel: benchmarkLevel || -1, theme };
  }
  protected store(text: string): void {
    this.#write('COMMON_PARAMS', text);
  }
  protected deliver(url: string, data: object, kind: Kind, onFail?: () => void): void {
    const header = { 'content-type': kind === 'ad' ? 'application/json' : 'application/x-www-form-urlencoded' };
    const success = (reply: unknown) => this.tell(`SUCCESS: ${url}`, data, reply);
    const fail = (error: unknown) => {
      this.tell(`FAIL: ${url}`, data, error);
      onFail?.();
    };
    this.#use('request', host => host.request({ url, data, method: 'POST', header, success, fail }));
  }

  #shown(): void {
    this.tell('onAppShow');
    // some hosts report a show at the launch
    if (!this.#isColdStartUp) this.#openWithNetwork(Openway.show);
    // Without this the time spent off the screen would count into the next span.
    this.#startTime = clock.now();
    const waiting = this.#read(waitingKey);
    if (Array.isArray(waiting) && waiting.length) this.#sendOnline(waiting);
  }
  #hidden(): void {
    this.tell('onAppHide');
    this.#isColdStartUp = false;
    this.#open(Openway.hide);
    // In milliseconds: shown at 1000 and hidden at 6250 gives an `onlinetime` of `5250`.
    const [start, end] = [this.#startTime, clock.now()];
    this.#sendOnline([this.recordOf({ onlinetime: `${end - start}`, endtime: `${end}`, starttime: `${start}` })]);
  }
  /** What doesn't get through waits for the next show. */
  #sendOnline(records: object[]): void {
    const url = this.urlOf('online');
    if (!url) return;
    this.tell('PARAMS(ONLINE)', records);
    // Emptied before the request, as `fail` may answer within the call, and emptying afterwards
    // would wipe what it had put back.
    this.#write(waitingKey, '');
    this.deliver(url, { batch: JSON.stringify(records) }, 'online', () => this.#write(waitingKey, records));
  }

  #openWithNetwork(openway: number): void {
    // The host's answer leads here with its type, a refusal or a throw with `none`. Without a host
    // nothing is opened.
    const open = (network = 'none') => {
      this.apply({ network });
      this.#open(openway);
    };
    try {
      this.#host?.getNetworkType({ success: ({ networkType }) => open(networkType), fail: () => open() });
    } catch (error) {
      Log.error('[VORG] getNetworkType error', error);
      open();
    }
  }
  #open(openway: number, isreturn = 0): void {
    // The options of this return come first, those of the launch where the host can't tell them.
    // If asking fails, the open still goes out, with an empty `wakeway`.
    const { query, scene } =
      this.#use('getEnterOptionsSync', host => host.getEnterOptionsSync?.() ?? host.getLaunchOptionsSync()) ?? {};
    if (query) this.apply({ userinfo: JSON.stringify({ querystring: query }) });
    this.send('open', { wakeway: scene || '', openway, isreturn, klim: this.version });
  }

  #read(key: string): unknown {
    return this.#use('getStorageSync', host => host.getStorageSync(`XYZ_LOG_${key}`));
  }
  #write(key: string, value: unknown): void {
    this.#use('setStorageSync', host => host.setStorageSync(`XYZ_LOG_${key}`, value));
  }
  /**
   * Gives undefined both when there is no host and when the call throws, so callers need a
   * fallback. It can't catch what a callback throws later.
   */
  #use<Result>(what: string, call: (host: Host) => Result): Result | undefined {
    try {
      return this.#host && call(this.#host);
    } catch (error) {
      Log.error(`[VORG] ${what} error`, error);
    }
  }
}
