import { guarded } from '#engine';
import { DataLemb, Log, looseEqual } from '#framework';
import type { BaseTorvaPlatformLemb, TorvaOperations } from './BaseTorvaPlatformLemb.ts';
import { TorvaDebugLemb } from './TorvaDebugLemb.ts';

/** The hosts with the publisher's service; the first that is here gives the controller. */
export const torvaHosts: { isHere: () => boolean; controller: typeof BaseTorvaPlatformLemb }[] = [];

type Arguments<Name extends keyof TorvaOperations> = Parameters<TorvaOperations[Name]>;

/** The game's one way to the publisher's service: what is asked before it has started waits, and keeps its order. */
export class TorvaLemb extends DataLemb {
  #controller!: BaseTorvaPlatformLemb & Partial<TorvaOperations>;
  #waiting: (() => void)[] | null = [];
  #reportedGuides: number[] = [];

  onMade(): void {
    super.onMade();
    this.#reportedGuides = this.init('TorvaLemb').getValue('GuideIdList', this.#reportedGuides);
    this.eventOn('TorvaSdkInitFinish', () => {
      const held = this.#waiting ?? [];
      this.#waiting = null;
      for (const call of held) guarded('A held call', call);
    });
    const host = torvaHosts.find(({ isHere }) => isHere());
    this.#controller = (host?.controller ?? TorvaDebugLemb).getInstance();
    this.#controller.initialize();
  }
  destroy(): void {
    this.#controller.destroy();
    (this.#controller.constructor as typeof BaseTorvaPlatformLemb).destroyInstance();
    super.destroy();
  }

  #call<Name extends keyof TorvaOperations>(name: Name, ...args: Arguments<Name>): void {
    const operation = this.#controller[name] as ((...args: Arguments<Name>) => void) | undefined;
    if (operation) operation.apply(this.#controller, args);
    else Log.pLog('TorvaLemb', name, ...args);
  }
  #callWhenReady<Name extends keyof TorvaOperations>(name: Name, ...args: Arguments<Name>): void {
    if (this.#waiting) this.#waiting.push(() => this.#call(name, ...args));
    else this.#call(name, ...args);
  }

  isGuideHadReport(id: number | string): boolean {
    return this.#reportedGuides.some(guide => looseEqual(guide, id));
  }
  /** Counts from now on, whether the service has started or not. */
  dotRecordLoadingTimeStart(...args: Arguments<'recordLoadingTimeStart'>): void {
    this.#call('recordLoadingTimeStart', ...args);
  }
  dotRecordLoadingTimeEnd(...args: Arguments<'recordLoadingTimeEnd'>): void {
    this.#callWhenReady('recordLoadingTimeEnd', ...args);
  }

  showRewardVideo(...args: Arguments<'showRewardVideo'>): void {
    this.#callWhenReady('showRewardVideo', ...args);
  }
  showBanner(...args: Arguments<'showBanner'>): void {
    this.#callWhenReady('showBanner', ...args);
  }
  hideBanner(...args: Arguments<'hideBanner'>): void {
    this.#callWhenReady('hideBanner', ...args);
  }
  refreshBanner(...args: Arguments<'refreshBanner'>): void {
    this.#callWhenReady('refreshBanner', ...args);
  }
  showInterstitial(...args: Arguments<'showInterstitial'>): void {
    this.#callWhenReady('showInterstitial', ...args);
  }
  showFullVideo(...args: Arguments<'showFullVideo'>): void {
    this.#callWhenReady('showFullVideo', ...args);
  }
  showSplash(...args: Arguments<'showSplash'>): void {
    this.#callWhenReady('showSplash', ...args);
  }
  reportEnterStage(...args: Arguments<'reportEnterStage'>): void {
    this.#callWhenReady('reportEnterStage', ...args);
  }
  reportEndStage(...args: Arguments<'reportEndStage'>): void {
    this.#callWhenReady('reportEndStage', ...args);
  }
  reportUserGuide(...args: Arguments<'reportUserGuide'>): void {
    this.#callWhenReady('reportUserGuide', ...args);
  }
  dotLevelEnter(...args: Arguments<'dotLevelEnter'>): void {
    this.#callWhenReady('dotLevelEnter', ...args);
  }
  dotLevelSuccess(...args: Arguments<'dotLevelSuccess'>): void {
    this.#callWhenReady('dotLevelSuccess', ...args);
  }
  dotGameEnter(...args: Arguments<'dotGameEnter'>): void {
    this.#callWhenReady('dotGameEnter', ...args);
  }
  dotGameExit(...args: Arguments<'dotGameExit'>): void {
    this.#callWhenReady('dotGameExit', ...args);
  }
  dotLoadGameResFinish(...args: Arguments<'dotLoadGameResFinish'>): void {
    this.#callWhenReady('dotLoadGameResFinish', ...args);
  }
  feedBack(...args: Arguments<'feedBack'>): void {
    this.#callWhenReady('feedBack', ...args);
  }
  reportModuleEnter(...args: Arguments<'reportModuleEnter'>): void {
    this.#callWhenReady('reportModuleEnter', ...args);
  }
  reportModuleAction(...args: Arguments<'reportModuleAction'>): void {
    this.#callWhenReady('reportModuleAction', ...args);
  }
  reportModuleExit(...args: Arguments<'reportModuleExit'>): void {
    this.#callWhenReady('reportModuleExit', ...args);
  }
  reportModule(...args: Arguments<'reportModule'>): void {
    this.#callWhenReady('reportModule', ...args);
  }
  dotModuleIndex(...args: Arguments<'dotModuleIndex'>): void {
    this.#callWhenReady('dotModuleIndex', ...args);
  }
  bignumRankUpload(...args: Arguments<'bignumRankUpload'>): void {
    this.#callWhenReady('bignumRankUpload', ...args);
  }
  bignumRankDownLoad(...args: Arguments<'bignumRankDownLoad'>): void {
    this.#callWhenReady('bignumRankDownLoad', ...args);
  }
  bignumMyDailyRankDownLoad(...args: Arguments<'bignumMyDailyRankDownLoad'>): void {
    this.#callWhenReady('bignumMyDailyRankDownLoad', ...args);
  }
  feedbackBevo(...args: Arguments<'feedbackBevo'>): void {
    this.#callWhenReady('feedbackBevo', ...args);
  }
  chooseFeedbackImageBevo(...args: Arguments<'chooseFeedbackImageBevo'>): void {
    this.#callWhenReady('chooseFeedbackImageBevo', ...args);
  }
}
