import { Component } from '#engine';
import { Log } from '#framework';
import { md5Of, toBase64 } from '#sdk/client/SdkCipher.ts';

type Reply = (error: unknown, result?: { status?: number; ts?: unknown; uid?: unknown; sign?: string }) => void;

/** What the host's script puts on the page as `__XCgs`. */
interface HostSdk {
  call(name: 'init'): (appKey: string, reply: Reply) => void;
  call(name: 'playRewardAd'): (reply: Reply) => void;
}

/** A browser takes a hash that it can't read for none, and runs the script unchecked. */
const integrityHash = /^(sha256-[A-Za-z\d+/]{43}=|sha384-[A-Za-z\d+/]{64}|sha512-[A-Za-z\d+/]{86}==)$/;

/** On a scene's canvas: fetches the host app's script, and plays its rewarded videos. */
export class DodaZivav extends Component {
  /** Only once the host has proved itself by its signature. */
  #sdk?: HostSdk;

  onLoad(): void {
    const src: string = import.meta.env.VITE_DODA_SCRIPT_URL ?? '';
    const integrity: string = import.meta.env.VITE_DODA_SCRIPT_HASH ?? '';
    if (!src) return;
    if (!src.startsWith('https://') || !integrityHash.test(integrity))
      return Log.error('DodaZivav takes its script only from an https address, with an integrity hash');
    const script = Object.assign(document.createElement('script'), { integrity, crossOrigin: 'anonymous', src });
    script.onerror = () => script.remove();
    script.onload = () => {
      script.remove();
      this.#init();
    };
    document.body.append(script);
  }

  /** Without the host's script there is no video yet, and the script is fetched for the next. */
  playRewaredVideo(done: () => void, fail?: (how: 'closed' | 'none') => void): void {
    if (!this.#sdk) {
      this.onLoad();
      return fail?.('none');
    }
    this.#sdk.call('playRewardAd')((error, result) => {
      if (error) {
        this.#sdk = undefined;
        Log.error('播放失败****', error);
        fail?.('none');
      } else if (result?.status === 1) {
        Log.log('广告成功返回****', JSON.stringify(result));
        done();
      } else fail?.('closed');
    });
  }

  get_signature(appKey: string, appSecret: string, ts: unknown, uid: unknown): string {
    return toBase64(md5Of(`appkey=${appKey}&appsecret=${appSecret}&ts=${ts}&uid=${uid}`));
  }

  #init(): void {
    const sdk = (globalThis as { __XCgs?: HostSdk }).__XCgs;
    const [appKey, appSecret] = [import.meta.env.VITE_DODA_APP_KEY, import.meta.env.VITE_DODA_APP_SECRET];
    if (!appKey || !appSecret) return;
    sdk?.call('init')(appKey, (error, result) => {
      const isSigned = !error && result?.sign === this.get_signature(appKey, appSecret, result?.ts, result?.uid);
      this.#sdk = isSigned ? sdk : undefined;
      if (isSigned) Log.log('DodaZivav is ready');
      else Log.error('DodaZivav', error ?? 'got a wrong signature');
    });
  }
}
