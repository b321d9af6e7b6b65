import { clock, http, storage } from '#engine';
import { BaseVorg, newId, Openway, type Params } from './BaseVorg.ts';

type Place = 'localStorage' | 'sessionStorage';

/** A browser may refuse its storage altogether. */
const inStorage = <T>(place: Place, use: (its: Storage) => T): T | undefined => {
  try {
    return use(globalThis[place]);
  } catch {
    return undefined;
  }
};
export const read = (key: string, place: Place = 'localStorage') => inStorage(place, its => its.getItem(key));
/** Only the page that has the save writes anything. */
export const write = (key: string, text: string, place: Place = 'localStorage'): void =>
  inStorage(place, its => (storage.isTaken ? undefined : its.setItem(key, text)));

/** Made the first time, and the same from then on. */
const keptId = (key: string, place?: Place): string => {
  const id = read(key, place) || newId();
  write(key, id, place);
  return id;
};

/** The first of these patterns that the user agent holds gives a name, and its group a version. */
export const named = (patterns: Record<string, RegExp>): [name?: string, version?: string] => {
  const [name, pattern] = Object.entries(patterns).find(([, it]) => it.test(navigator.userAgent)) ?? [];
  return [name, pattern?.exec(navigator.userAgent)?.[1]?.replaceAll('_', '.')];
};

/** What the two analytics clients for a plain page share. */
export abstract class BrowserVorg extends BaseVorg {
  protected uid = keptId('XYZ_LOG_UID');
  protected obatchid = keptId('XYZ_LOG_BATCH_ID', 'sessionStorage');
  /** Not decoded. */
  protected querystring: object = Object.fromEntries(
    (location.href.split('?')[1]?.split('&') ?? []).map(piece => piece.split('=')),
  );

  protected abstract open(openway: number): void;

  protected get device(): Params {
    const [os, osversion] = named({
      iOS: /OS ([\d_]+) like Mac/,
      Android: /Android ([\d.]+)/,
      Windows: /Windows NT ([\d.]+)/,
      'Mac OS': /Mac OS X ([\d_.]+)/,
      Linux: /Linux/,
    });
    const [maker, device] = named({
      Apple: /(iPhone|iPad|Macintosh)/,
      other: /Android [^;]*; ([^;)]+?)(?: Build|[;)])/,
    });
    const devicebrand = maker === 'Apple' ? maker : device?.split(/[ -]/)[0];
    return { os, osversion, device, devicebrand, pixel: `${window.screen.width}*${window.screen.height}` };
  }
  protected get network(): string {
    const { type, effectiveType } =
      (navigator as { connection?: { type?: string; effectiveType?: string } }).connection ?? {};
    return type || effectiveType || 'other';
  }

  /** The window's name outlives a reload. */
  protected watchPage(): void {
    this.open(window.name === 'isReload' ? Openway.show : Openway.cold);
    window.name ||= 'isReload';
    document.addEventListener('visibilitychange', () => {
      if (!document.hidden) this.apply({ network: this.network });
      this.open(document.hidden ? Openway.hide : Openway.show);
    });
  }

  /** The service expects the name of a callback, and answers with a script: that is neither read nor run. */
  protected deliver(url: string, record: object): void {
    const pairs = Object.entries({ ...record, jsonp: `__jsonp_cb_${clock.now()}__` });
    http.request(`${url}?${pairs.map(pair => pair.map(part => encodeURIComponent(part ?? '')).join('=')).join('&')}`);
  }
}
