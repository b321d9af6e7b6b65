import { clock, guarded } from '#engine';
import { Log, looseEqual, qel, WEvent } from '#framework';
import { type Answers, type InitResult, initResult, received, type Zindo, zindo } from '#sdk';
import type { VideoRequest } from '../../ads/AdLemb.ts';
import { RecorderConst } from '../../reports/RecorderConst.ts';
import { BaseTorvaPlatformLemb, type StageRecord } from '../../torva/BaseTorvaPlatformLemb.ts';
import type { TorvaAds } from './TorvaAds.ts';

const firstPause = 1000;
const longestPause = 60_000;

/** The controller of a host with the publisher's service: what all of them make of its start, and their reports. */
export abstract class BaseTorvaHostLemb extends BaseTorvaPlatformLemb {
  /** The ads besides the rewarded video, where the host has them. */
  ads?: TorvaAds;
  /** What the client calls the id of a guide's step. */
  protected abstract guideKey: string;
  #callOff?: () => void;
  #hasEnded = false;
  #isAnnounced = false;

  /** Who plays, and whether the game is under review. */
  protected abstract acceptPlayer(result: InitResult): void;

  destroy(): void {
    super.destroy();
    this.#hasEnded = true;
    this.#callOff?.();
  }

  /**
   * Asks the client until it succeeds, each pause twice as long as the last. Each attempt has one outcome, and not within
   * the call: the managers that it needs are still being made.
   */
  protected keepTrying(
    failure: string,
    attempt: (sdk: Partial<Zindo>, answers: Answers) => void,
    done: (result: unknown) => void,
    pause = firstPause,
  ): void {
    new Promise((success, fail) => {
      const sdk = zindo();
      if (sdk) attempt(sdk, { success, fail });
      else fail('ZindoSDK == null');
    }).then(
      result => this.#hasEnded || guarded(failure, () => done(result)),
      error => {
        if (this.#hasEnded) return;
        Log.error(this.constructor.name, failure, error);
        const again = () => this.keepTrying(failure, attempt, done, Math.min(2 * pause, longestPause));
        this.#callOff = clock.after(pause, again);
      },
    );
  }

  /** Everybody who hears of the start finds its results in place. The result carries the session: it is never logged. */
  protected acceptInitResult(answer: unknown): void {
    const result = received('ZindoSDK', answer, initResult);
    this.acceptPlayer(result);
    this.#acceptStrategy(result);
    this.#acceptGameConfig(result);
    // the service's copy goes into the mirror alone: the save on the device stays the save
    if (result.userConf) qel.UserDataCtrl.setUserData(result.userConf.asset);
    else Log.error('初始化用户数据失败:', 'userConf == null');
    this.announce(result);
    Log.log('sdk初始化完成');
  }
  /** Lets everybody go on who waits for the service. */
  protected announce(result?: InitResult): void {
    if (this.#isAnnounced || this.#hasEnded) return;
    this.#isAnnounced = true;
    qel.EventLemb.emit(WEvent.TorvaSdkInitFinish, result);
    qel.RecorderLemb.dotLoadSdkFinish();
  }
  #acceptStrategy({ conf, userConf }: InitResult): void {
    for (const { key, value } of conf?.game_conf ?? userConf?.conf?.game_conf ?? []) {
      if (key !== 'game_control') continue;
      if (!value) return Log.warn('BaseTorvaInitLemb  element.value == null,element = ', key);
      qel.ServerLemb.setTorvaShield(looseEqual(value.strategy_configure, 0));
    }
  }
  #acceptGameConfig({ userConf }: InitResult): void {
    const missing = !userConf ? 'userConf' : !userConf.conf ? 'userConf.conf' : 'userConf.conf.game_conf';
    if (userConf?.conf?.game_conf) qel.ServerLemb.initGaneConfig(userConf.conf.game_conf);
    else Log.error(`BaseTorvaInitLemb !res.${missing} == null`);
  }

  showBanner(request: VideoRequest, onShown?: () => void): void {
    this.ads?.banner.showBanner(request, onShown);
  }
  hideBanner(request: VideoRequest, onHidden?: () => void): void {
    this.ads?.banner.hideBanner(request, onHidden);
  }
  refreshBanner(): void {
    this.ads?.banner.refreshBanner();
  }
  showInterstitial(request: VideoRequest): void {
    this.ads?.showInterstitial(request);
  }
  showFullVideo(request: VideoRequest): void {
    this.ads?.showFullscreenVideo(request);
  }
  showSplash(request: VideoRequest): void {
    this.ads?.showSplash(request);
  }

  reportUserGuide({ id }: { id?: number } = {}): void {
    report('reportUserGuide', { [this.guideKey]: id });
  }
  recordLoadingTimeStart(): void {
    zindo()?.recordLoadingTimeStart?.();
  }
  recordLoadingTimeEnd({ isFirstLoad }: { isFirstLoad: boolean }): void {
    report('recordLoadingTimeEnd', { isFirstLoad, result: 0 });
  }
  reportEnterStage({ martLevel }: StageRecord): void {
    report('reportEnterStage', { stage: martLevel });
  }
  reportEndStage({ martLevel, isWin }: StageRecord): void {
    report('reportEndStage', { stage: martLevel, status: isWin ? 0 : 1 });
  }

  dotGameEnter(gameId: number): void {
    report('reportModuleEnter', { module: `${gameId}` });
  }
  dotLevelEnter(gameId: number, level: number): void {
    if (level >= 100) Log.log('TorvaAndroidDyLReportLemb 关卡大于100,不打点');
    else report('reportModuleAction', { module: `${gameId}`, index: level });
  }
  dotGameExit(gameId: number): void {
    report('reportModuleExit', { module: `${gameId}` });
  }

  reportModuleEnter(module = '', printKey = ''): void {
    if (isSent(module, printKey)) report('reportModuleEnter', { module });
  }
  reportModuleAction(module: string, index: number, printKey = ''): void {
    if (!isSent(module, printKey)) return;
    if (index >= 100) Log.log('TorvaIosReportLemb index大于100,不打点', module, index);
    else report('reportModuleAction', { module, index });
  }
  reportModuleExit(module = '', printKey = ''): void {
    if (isSent(module, printKey)) report('reportModuleExit', { module });
  }
  reportModule(module = '', printKey = ''): void {
    this.reportModuleEnter(module, printKey);
    this.reportModuleExit(module, printKey);
  }
}

/** A report that fails is not sent again. */
const report = <Name extends Extract<keyof Zindo, `report${string}` | 'recordLoadingTimeEnd'>>(
  name: Name,
  fields: Omit<Parameters<Zindo[Name]>[0], keyof Answers>,
): void =>
  (zindo() as Partial<Record<Name, (options: Answers) => void>> | undefined)?.[name]?.({
    ...fields,
    success: () => Log.pLog('BaseTorvaReportLemb', name),
    fail: error => Log.pWarn('BaseTorvaReportLemb', name, error),
  });

const isSent = (module: string, printKey: string): boolean => {
  const isForbidden = (RecorderConst.ForbiddenDotMudule as string[]).includes(module);
  Log.pLog('BaseTorvaReportLemb', module, printKey, isForbidden ? 'forbidden' : '');
  return !isForbidden;
};
