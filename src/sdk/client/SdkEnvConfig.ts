import { ask, launchOptionsOf, systemInfoOf } from '../ask.ts';
import type { LaunchOptions, MiniGameHost, SystemInfo } from './host.ts';
import { SdkConst } from './SdkConst.ts';
import { omit, randomText, spare, within } from './values.ts';

export interface EnvParams {
  chn?: string;
  version?: string;
  /** Takes `debugHost` instead of `host`. */
  debug?: boolean;
  host?: string;
  debugHost?: string;
  resourceHost?: string;
}

/** The headers that tell of the device, and the host's names for them. */
const systemHeaders: Record<string, keyof SystemInfo> = {
  brand: 'brand',
  model: 'model',
  language: 'language',
  'pixel-ratio': 'pixelRatio',
  'screen-width': 'screenWidth',
  'screen-height': 'screenHeight',
  'window-width': 'windowWidth',
  'window-height': 'windowHeight',
  'status-bar-height': 'statusBarHeight',
  'font-size-setting': 'fontSizeSetting',
  'tt-ver': 'version',
  'os-ver': 'system',
  'sdk-ver': 'SDKVersion',
  'app-env-ver': 'version',
  'app-env-sdk-ver': 'SDKVersion',
  'app-env-name': 'appName',
};

// half a sign can't be encoded
const encoded = (value?: string | number): string => encodeURIComponent(`${value ?? ''}`.replace(/\p{Cs}/gu, ''));
// a header holds ASCII alone, and anybody can write a launch link: a line break in it would begin a header of his own
const inText = (text?: string): string =>
  `${text ?? ''}`.replace(/[\p{Cc}\p{Cs}]/gu, '').replace(/[^ -~]+/g, encodeURIComponent);
const inJson = (value?: object): string =>
  JSON.stringify(value ?? {}).replace(/[^ -~]/g, sign => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Where the client runs, and the headers that tell the service so. */
export class SdkEnvConfig {
  onMiniGame = false;
  debug = 0;
  host = '';
  launchOptions: LaunchOptions = {};
  /** The first login is complete. */
  isFinish = false;
  /** A video has failed, and none was looked for since. */
  isVideoRunout = false;
  /** `dk` and `dv` are parts of the session, and made up until there is one. */
  httpHeader: Record<string, string | number> = { dk: randomText(8), dv: randomText(16) };

  async init(app: MiniGameHost, { chn = '', version = '1.4.0', debug, host, debugHost }: EnvParams): Promise<void> {
    this.onMiniGame = navigator.userAgent.includes('MiniGame');
    this.debug = debug ? 1 : 0;
    if (!this.onMiniGame) return;
    this.host = (debug ? debugHost : host) ?? '';
    const launch = launchOptionsOf(app, 'SdkEnvConfig');
    const system = systemInfoOf(app);
    const network = await within(spare, ask(app, 'getNetworkType', {})).catch(() => undefined);
    const query = omit(launch.query ?? {}, 'videoTopics', 'hashtag_list');
    this.launchOptions = { ...launch, query };
    for (const [name, field] of Object.entries(systemHeaders)) this.httpHeader[name] = encoded(system[field]);
    Object.assign(this.httpHeader, {
      platform: encoded(system.platform).toLowerCase(),
      chn,
      'app-env': SdkConst.APP_ENV,
      'channel-class': inText(query.channel_class),
      'channel-entry': inText(query.channel_entry),
      network: encoded(network?.networkType),
      'app-ver': encoded(version),
      'prax-ver': encoded(SdkConst.PRAX_VER),
      debug: this.debug,
      'referrer-info': inJson(launch.referrerInfo),
      'mp-query': inJson(omit(query, 'ad_params')),
      ev: '2',
    });
    this.setHttpHeaderScene(launch.scene);
  }

  get hasSession(): boolean {
    return !!(this.httpHeader.dk && this.httpHeader.dv);
  }
  setHttpSession(session?: string): void {
    if (session) Object.assign(this.httpHeader, { dk: session.slice(0, 8), dv: session.slice(8, 24) });
  }
  setHttpHeaderScene(scene?: string): void {
    this.httpHeader.scene = scene ?? 0;
  }
}
