/*
 * Reports a page's opens, activities and ads to addresses of its own, each record carrying all the
 * common params. The constructor loads the params kept under `key`, and `watchPage` may send the
 * first open only once `apply` has completed them. Later changes pass through `apply` too, which
 * rebuilds the params and keeps them; a new region or province also sends an open.
 */
import { clock } from '#engine';
import { parsedAs, pick } from '../client/values.ts';
import { type Kind, merged, Openway, type OwnFields, type Params, type VorgOptions } from './BaseVorg.ts';
import { BrowserVorg, named, read, write } from './BrowserVorg.ts';

const key = 'HW_COMMON_PARAMS';
const platform = 7;
const paths: Partial<Record<Kind, string>> = {
  open: '/plavost/h5/open',
  act: '/plavost/h5/activity',
  ad: '/gamefunction_logs/h5/advlog',
};

/**
 * The name must stand at the start or after `; `, so `_fbp` isn't found inside a longer name that
 * ends in it.
 */
const cookie = (name: string) => document.cookie.match(`(?:^|; )${name}=([^;]*)`)?.[1];
const timezone = (): string => {
  const minutes = new Date(clock.now()).getTimezoneOffset();
  // The offset counts minutes behind UTC, so its sign is turned. `floor` acts before `abs`: -330
  // is -5.5 hours and gives `+6`, 210 is 3.5 and gives `-3`.
  return `${minutes > 0 ? '-' : '+'}${Math.abs(Math.floor(minutes / 60))}`;
};

/** The analytics client of a plain page for the publisher's second service, which also asks where the player is. */
export class Vorg extends BrowserVorg {
  // biome-ignore format: many on a line
  protected settable: (keyof Params)[] = [
    'accid', 'apptypeid', 'appcqid', 'appver', 'userinfo', 'srcinfo', 'region', 'province', 'uid', 'platform',
  ];

  constructor(options?: VorgOptions) {
    super(options);
    this.params = parsedAs(read(key), {}) ?? {};
    this.apply({ ...this.filter(this.options.commonParams ?? {}), obatchid: this.obatchid });
    this.watchPage();
  }

  setParams(params?: Params): void {
    if (params) this.replaceParams(this.filter(params));
  }
  replaceParams(params: Params): void {
    // Compared before `apply` overwrites the old values. An empty or missing name is no move.
    const hasMoved = (['region', 'province'] as const).some(name => params[name] && params[name] !== this.params[name]);
    this.apply(params);
    if (hasMoved) this.open(Openway.moved);
  }
  ad(fields: OwnFields<'ad'> & { adfrom?: string }): void {
    this.sendOwn('ad', fields, 'adfrom');
  }

  protected open(openway: number): void {
    this.send('open', { klim: this.version, url_from: document.referrer, openway });
  }
  protected apply(change: Params): void {
    this.tell('_updateCommonParams', change);
    const ua = encodeURI(navigator.userAgent);
    const fresh = { ...this.device, uid: this.uid, appcqid: 'organic', ua, timezone: timezone() };
    const userinfo = this.userinfoWith(`${change.userinfo || '{}'}`, pick(change, 'platform'));
    const page = { url: encodeURI(location.href), network: this.network };
    // Device and defaults give way to the kept params, those to the change, and the page's present
    // url and network stand over them all.
    this.keep(merged({ ...fresh, ...this.params }, { platform, ...change, userinfo, ...page }));
  }
  protected baseInfo(): object {
    // The order matters: Edge's user agent also holds `Chrome/`, and in the next list Chrome's
    // also holds `AppleWebKit/`.
    const [browser, browserversion] = named({
      Edge: /Edg\w*\/([\d.]+)/,
      Firefox: /Firefox\/([\d.]+)/,
      Chrome: /(?:Chrome|CriOS)\/([\d.]+)/,
      Safari: /Version\/([\d.]+)/,
    });
    const [engine, engineversion] = named({
      Blink: /Chrome\/([\d.]+)/,
      WebKit: /AppleWebKit\/([\d.]+)/,
      Gecko: /rv:([\d.]+)/,
    });
    return {
      ...{ lang: navigator.language, browser, browserversion, engine, engineversion, platform },
      querystring: this.querystring,
      ...{ fbc: cookie('_fbc'), fbp: cookie('_fbp'), ttp: cookie('_ttp') },
    };
  }
  protected store(text: string): void {
    write(key, text);
  }
  protected recordOf(own: object): object {
    return { ...this.params, ...own };
  }
  protected urlOf(kind: Kind): string {
    const own = this.options.isPro ? import.meta.env.VITE_LOG_HW_URL : import.meta.env.VITE_LOG_HW_TEST_URL;
    // An address given for a kind wins over the build's. It needs its scheme, since only the path
    // is added.
    const base = this.options.domain?.[kind] ?? own;
    return base ? base + paths[kind] : '';
  }
}
