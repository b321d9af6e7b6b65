import { clock } from '#engine';
import { Log } from '#framework';
import { parsedAs, pick, randomText, withoutEmpty } from '../client/values.ts';

export type Kind = 'open' | 'event' | 'act' | 'ad' | 'online';

type Name =
  | ('platform' | 'os' | 'osversion' | 'device' | 'devicebrand' | 'pixel' | 'network' | 'obatchid' | 'userinfo')
  | ('openid' | 'unionid' | 'accid' | 'apptypeid' | 'appcqid' | 'appqid' | 'srcqid' | 'appver' | 'appverint')
  // of the second service
  | ('uid' | 'ua' | 'timezone' | 'url' | 'srcinfo' | 'region' | 'province');
/** What goes with each log; `userinfo` is a record of its own, as a JSON text. */
export type Params = { [Each in Name]?: string | number };

export interface VorgOptions {
  /** Instead of the build's own host of each kind of log. */
  domain?: Partial<Record<Kind, string>>;
  commonParams?: Params;
  /** False takes the test service. */
  isPro?: boolean;
  sendOpenLog?: boolean;
  consoleLog?: boolean;
}

export const Openway = { cold: 0, show: 1, hide: 5, moved: 6 };
export const newId = (): string => randomText(18);

/** The fields of each kind of log. */
const ownFields = {
  event: ['event1', 'event2', 'event3', 'event4', 'value1', 'value2', 'value3', 'value4'],
  act: ['actentryid', 'subactid', 'type'],
  ad: ['type', 'code', 'codeinfo', 'pagetype', 'gametype', 'adslot', 'adunitid', 'adbatchid', 'ecpm'],
} as const;
export type OwnFields<Own extends keyof typeof ownFields> = { [Field in (typeof ownFields)[Own][number]]?: string };

/** An empty value never blanks a known one. */
export const merged = (current: Params, change: Params): Params => ({ ...change, ...current, ...withoutEmpty(change) });

const paths = { open: 'open', event: 'event', act: 'activity', ad: 'adv', online: 'onlineTime' };
const twoDigits = (part: number | string): string => `${part}`.padStart(2, '0');
/** The channel with today's date as yyMMdd. */
const dated = (channel: Params['appcqid'] = ''): string => {
  const date = new Date(clock.now());
  return `${channel}${[date.getFullYear() % 100, date.getMonth() + 1, date.getDate()].map(twoDigits).join('')}`;
};

/** What all builds of the publisher's analytics client share: the parameters that go with each log, and its sending. */
export abstract class BaseVorg {
  readonly version = '3.4.1';
  protected options: VorgOptions;
  protected params: Params = {};
  /** The parameters that a caller may set. */
  protected abstract settable: Name[];

  constructor(options: VorgOptions = {}) {
    this.options = { isPro: true, sendOpenLog: true, consoleLog: true, ...options };
  }

  /** What `userinfo` always holds. */
  protected abstract baseInfo(): object;
  protected abstract store(text: string): void;
  protected abstract deliver(url: string, record: object, kind: Kind): void;

  get commonParams(): Readonly<Params> {
    return this.params;
  }
  setParams(params?: Params): void {
    if (!params) return;
    this.tell('setParams', params);
    this.apply(this.filter(params));
  }
  act(fields: OwnFields<'act'>): void {
    this.sendOwn('act', fields);
  }

  /** The device's own values, under those of the last run, under the caller's. */
  protected begin(fresh: Params, stored: unknown, change: Params): void {
    const own = { platform: 7, appcqid: 'organic', ...fresh };
    this.params = { ...own, ...parsedAs(stored, {}) };
    const { appcqid } = this.params;
    this.apply({ appcqid, userinfo: '{}', ...this.filter(this.options.commonParams ?? {}), ...change });
  }
  protected filter(params: Params): Params {
    return withoutEmpty(pick(params, ...this.settable));
  }
  protected apply(given: Params): void {
    this.tell('_updateCommonParams', given);
    const change = { ...given };
    if (change.userinfo) change.userinfo = this.userinfoWith(`${change.userinfo}`);
    if (change.appcqid) change.appqid = dated(change.appcqid);
    if (change.appver) change.appverint = `${change.appver}`.split('.').map(twoDigits).join('');
    this.keep(merged(this.params, change));
  }
  protected keep(params: Params): void {
    this.params = params;
    this.store(JSON.stringify(params));
  }
  protected userinfoWith(text: string, more?: object): string {
    const change = parsedAs(text, {});
    if (!change) Log.error('[VORG] The parameter "userinfo" is not in JSON string format!');
    return JSON.stringify({ ...this.baseInfo(), ...parsedAs(this.params.userinfo, {}), ...change, ...more });
  }

  protected recordOf(own: object): object {
    return { ...this.params, appqid: dated(this.params.appcqid), ...own };
  }
  /** Empty where the build has no host for this kind. */
  protected urlOf(kind: Kind): string {
    const hosts = {
      open: import.meta.env.VITE_LOG_OPEN_HOST,
      event: import.meta.env.VITE_LOG_EVENT_HOST,
      ad: import.meta.env.VITE_LOG_AD_HOST,
      act: import.meta.env.VITE_LOG_ACT_HOST,
      online: import.meta.env.VITE_LOG_ACT_HOST,
    };
    const host = this.options.domain?.[kind] ?? (this.options.isPro ? hosts[kind] : import.meta.env.VITE_LOG_TEST_HOST);
    return host ? `https://${host}/gamefunction_logs/applet/${paths[kind]}` : '';
  }
  /** What is left out goes as an empty text. */
  protected sendOwn<Own extends keyof typeof ownFields>(kind: Own, given: OwnFields<Own>, ...more: string[]): void {
    const names: string[] = [...ownFields[kind], ...more];
    this.send(kind, Object.fromEntries(names.map(name => [name, (given as Record<string, string>)[name] || ''])));
  }
  protected send(kind: Kind, own: object): void {
    const url = this.urlOf(kind);
    if (!url || (kind === 'open' && !this.options.sendOpenLog)) return;
    const record = this.recordOf(own);
    this.tell(`PARAMS(${kind.toUpperCase()})`, record);
    this.deliver(url, record, kind);
  }
  protected tell(text: string, ...values: unknown[]): void {
    if (this.options.consoleLog) Log.log(`[VORG] ${text}`, ...values);
  }
}
