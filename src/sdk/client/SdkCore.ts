/*
 * Puts one client together: host, settings, requests, and the features built on them. Each part is
 * given this object and finds the others through it when needed, so parts can refer to each other
 * in any direction. The settings are a single object shared with the helpers and the requests, so
 * headers changed in it count for the next request.
 */
import { SdkArchive } from '../archive/SdkArchive.ts';
import { SdkHostFeatures } from '../features/SdkHostFeatures.ts';
import { SdkMoreGames } from '../promotion/SdkMoreGames.ts';
import { SdkRecommend } from '../promotion/SdkRecommend.ts';
import { SdkEventReport } from '../reports/SdkEventReport.ts';
import { SdkRecorder } from '../share/SdkRecorder.ts';
import { SdkShareManager } from '../share/SdkShareManager.ts';
import { SdkLocations } from '../videos/SdkLocations.ts';
import { SdkVideoAd } from '../videos/SdkVideoAd.ts';
import type { MiniGameHost } from './host.ts';
import { SdkApi } from './SdkApi.ts';
import { SdkEnvConfig } from './SdkEnvConfig.ts';
import { SdkLogin, type User } from './SdkLogin.ts';
import { SdkServerConf } from './SdkServerConf.ts';
import { SdkSession } from './SdkSession.ts';
import { SdkUtil } from './SdkUtil.ts';

/** One client of the publisher's service in one host. Its parts reach each other through it. */
export class SdkCore {
  host: MiniGameHost;
  util: SdkUtil;
  api: SdkApi;
  config = new SdkEnvConfig();
  conf = new SdkServerConf();
  /** What the login gave. It holds the token and the session: never log it. */
  userData: User = {};

  /**
   * Fields are set up before the constructor's body runs, so `host`, `util` and `api` are still
   * undefined here. A part may keep the core in its constructor but must not use those three yet.
   */
  login = new SdkLogin(this);
  session = new SdkSession(this);
  archive = new SdkArchive(this);
  reports = new SdkEventReport(this);
  recorder = new SdkRecorder(this);
  share = new SdkShareManager(this);
  locations = new SdkLocations(this);
  video = new SdkVideoAd(this);
  features = new SdkHostFeatures(this);
  recommend = new SdkRecommend(this);
  moreGames = new SdkMoreGames(this);

  constructor(host: MiniGameHost) {
    this.host = host;
    this.util = new SdkUtil(host, this.config);
    // Comes after `util`, which it takes.
    this.api = new SdkApi(host, this.config, this.util);
  }
}
