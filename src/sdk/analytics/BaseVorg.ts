import { clock } from '#engine';
import { Log } from '#framework';
import type { Fields } from '../client/host.ts';
import { parsed, pick, randomText, withoutEmpty } from '../client/values.ts';

export type Kind = 'open' | 'event' | 'act' | 'ad' | 'online';

export interface VorgOptions {
  /** Instead of the build's own host of each kind of log. */
  domain?: Partial<Record<Kind, string>>;
  commonParams?: Fields;
  /** False takes the test service. */
  isPro?: boolean;
  sendOpenLog?: boolean;
  consoleLog?: boolean;
}

export const Openway = { cold: 0, show: 1, hide: 5, moved: 6 };
export const newId = (): string => randomText(18);

/** The fields of each kind of log. */
export const ownFields = {
  event: ['event1', 'event2', 'event3', 'event4', 'value1', 'value2', 'value3', 'value4'],
  act: ['actentryid', 'subactid', 'type'],
  ad: ['type', 'code', 'codeinfo', 'pagetype', 'gametype', 'adslot', 'adunitid', 'adbatchid', 'ecpm'],
};
/** What is left out goes as an empty text. */
export const filled = (names: string[], given: Fields): Fields =>
  Object.fromEntries(names.map(name => [name, given[name] || '']));

/** An empty value never blanks a known one. */
export const merged = (current: Fields, change: Fields): Fields => ({ ...change, ...current, ...withoutEmpty(change) });

const paths = { open: 'open', event: 'event', act: 'activity', ad: 'adv', online: 'onlineTime' };
const twoDigits = (part: number | string): string => `${part}`.padStart(2, '0');
/** The channel with today's date as yyMMdd. */
const dated = (channel: string): string => {
  const date = new Date(clock.now());
  return channel + [date.getFullYear() % 100, date.getMonth() + 1, date.getDate()].map(twoDigits).join('');
};

/** What all builds of the publisher's analytics client share: the parameters that go with each log, and its sending. */
export abstract class BaseVorg {
  readonly version = '3.4.1';
  protected options: VorgOptions;
  protected params: Fields = {};
  /** The parameters that a caller may set. */
  protected abstract settable: string[];

  constructor(options: VorgOptions = {}) {
    this.options = { isPro: true, sendOpenLog: true, consoleLog: true, ...options };
  }

  /** What `userinfo` always holds. */
  protected abstract baseInfo(): Fields;
  protected abstract store(text: string): void;
  protected abstract deliver(url: string, record: Fields, kind: Kind): void;

  get commonParams(): Readonly<Fields> {
    return this.params;
  }
  setParams(params?: Fields): void {
    if (!params) return;
    this.tell('setParams', params);
    this.apply(this.filter(params));
  }
  act(fields: Fields): void {
    this.send('act', filled(ownFields.act, fields));
  }

  /** The device's own values, under those of the last run, under the caller's. */
  protected begin(fresh: Fields, stored: unknown, change: Fields): void {
    const own = { platform: 7, appcqid: 'organic', ...fresh };
    this.params = { ...own, ...parsed(stored) };
    const { appcqid } = this.params;
    this.apply({ appcqid, userinfo: '{}', ...this.filter(this.options.commonParams ?? {}), ...change });
  }
  protected filter(params: Fields): Fields {
    return withoutEmpty(pick(params, ...this.settable));
  }
  protected apply(given: Fields): void {
    this.tell('_updateCommonParams', given);
    const change = { ...given };
    if (change.userinfo) change.userinfo = this.userinfoWith(change.userinfo);
    if (change.appcqid) change.appqid = dated(change.appcqid);
    if (change.appver) change.appverint = change.appver.split?.('.').map(twoDigits).join('') ?? '';
    this.keep(merged(this.params, change));
  }
  protected keep(params: Fields): void {
    this.params = params;
    this.store(JSON.stringify(params));
  }
  protected userinfoWith(text: string, more?: Fields): string {
    const change = parsed(text);
    if (!change) Log.error('[VORG] The parameter "userinfo" is not in JSON string format!');
    return JSON.stringify({ ...this.baseInfo(), ...parsed(this.params.userinfo), ...change, ...more });
  }

  protected recordOf(own: Fields): Fields {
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
  protected send(kind: Kind, own: Fields): void {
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
