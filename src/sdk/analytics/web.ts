/*
 * Reports a plain page's opens and events, with the id kept in the browser sent as the openid.
 */
import type { OwnFields, Params, VorgOptions } from './BaseVorg.ts';
import { BrowserVorg, read, write } from './BrowserVorg.ts';

const key = 'XYZ_LOG_COMMON_PARAMS';

/** The analytics client on a plain page, where the browser stands for the player. */
export class Vorg extends BrowserVorg {
  /**
   * `openid` is left out, so a caller can't replace the browser's id.
   */
  protected settable: (keyof Params)[] = ['accid', 'apptypeid', 'appcqid', 'srcqid', 'appver', 'userinfo'];

  constructor(options?: VorgOptions) {
    super(options);
    // Must come before `watchPage`, which sends the first open at once.
    this.begin({ ...this.device, openid: this.uid }, read(key), { obatchid: this.obatchid, network: this.network });
    this.watchPage();
  }

  event(fields: OwnFields<'event'>): void {
    this.sendOwn('event', fields);
  }

  protected open(openway: number): void {
    this.send('open', { openway, klim: this.version });
  }
  protected baseInfo(): object {
    return { querystring: this.querystring };
  }
  protected store(text: string): void {
    write(key, text);
  }
}
