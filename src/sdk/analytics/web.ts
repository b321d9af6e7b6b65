import type { Fields } from '../client/host.ts';
import { filled, ownFields, type VorgOptions } from './BaseVorg.ts';
import { BrowserVorg, read, write } from './BrowserVorg.ts';

const key = 'XYZ_LOG_COMMON_PARAMS';

/** The analytics client on a plain page, where the browser stands for the player. */
export class Vorg extends BrowserVorg {
  protected settable = ['accid', 'apptypeid', 'appcqid', 'srcqid', 'appver', 'userinfo'];

  constructor(options?: VorgOptions) {
    super(options);
    this.begin({ ...this.device, openid: this.uid }, read(key), { obatchid: this.obatchid, network: this.network });
    this.watchPage();
  }

  event(fields: Fields): void {
    this.send('event', filled(ownFields.event, fields));
  }

  protected open(openway: number): void {
    this.send('open', { openway, klim: this.version });
  }
  protected baseInfo(): Fields {
    return { querystring: this.querystring };
  }
  protected store(text: string): void {
    write(key, text);
  }
}
