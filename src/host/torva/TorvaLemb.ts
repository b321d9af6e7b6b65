/*
 * Forwards calls by name to one controller, which onMade takes from the edition or, failing that,
 * from the debug class. Until TorvaSdkInitFinish arrives the wrappers made by `#held` queue their
 * calls; the event empties the queue, and from then on they go straight to `#call`. Nothing is
 * handed back to the caller, whether the operation ran, was missing or is still queued.
 */
import { guarded } from '#engine';
import { DataLemb, Log, listOf, looseEqual, WEvent } from '#framework';
import { edition } from '../edition.ts';
import type { BaseTorvaPlatformLemb, TorvaOperations } from './BaseTorvaPlatformLemb.ts';
import { TorvaDebugLemb } from './TorvaDebugLemb.ts';

type Arguments<Name extends keyof TorvaOperations> = Parameters<TorvaOperations[Name]>;

/** The game's one way to the publisher's service: what is asked before it has started waits, and keeps its order. */
export class TorvaLemb extends DataLemb {
  #controller!: BaseTorvaPlatformLemb & Partial<TorvaOperations>;
  /**
   * An array means the service hasn't started; null means it has, and there is no way back to
   * waiting.
   */
  #waiting: (() => void)[] | null = [];
  #reportedGuides: number[] = [];

  onMade(): void {
    this.#reportedGuides = this.init('TorvaLemb').getValue('GuideIdList', listOf(0));
    this.eventOn(WEvent.TorvaSdkInitFinish, () => {
      const held = this.#waiting ?? [];
      // Cleared before the loop, so that a call made from inside a held one runs at once instead
      // of joining a list that nobody reads again. A second event finds null and replays nothing.
      this.#waiting = null;
      for (const call of held) call();
    });
    this.#controller = (edition.controller ?? TorvaDebugLemb).getInstance();
    // Comes after the subscription above, so a controller that finishes starting within initialize
    // is heard too.
    this.#controller.initialize();
  }
  destroy(): void {
    this.#controller.destroy();
    (this.#controller.constructor as typeof BaseTorvaPlatformLemb).destroyInstance();
    super.destroy();
  }

  #call<Name extends keyof TorvaOperations>(name: Name, args: Arguments<Name>): void {
    const operation = this.#controller[name] as ((...args: Arguments<Name>) => void) | undefined;
    // the client may lack what it should have, or throw
    if (operation) guarded(name, () => operation.apply(this.#controller, args));
    else Log.pLog(`BaseTorvaPlatformLemb ${name} Subclass override`, ...args);
  }
  /**
   * Defaults go by position and replace null as well as undefined: reportModuleAction called with
   * two arguments gets an empty string as its third. They are filled in when the call is made, not
   * when it is replayed.
   */
  #held<Name extends keyof TorvaOperations>(name: Name, ...defaults: unknown[]) {
    return (...args: Arguments<Name>): void => {
      for (const [i, fallback] of defaults.entries()) (args as unknown[])[i] ??= fallback;
      if (this.#waiting) this.#waiting.push(() => this.#call(name, args));
      else this.#call(name, args);
    };
  }

  showRewardVideo = this.#held('showRewardVideo');
  showBanner = this.#held('showBanner');
  hideBanner = this.#held('hideBanner');
  refreshBanner = this.#held('refreshBanner');
  showInterstitial = this.#held('showInterstitial');
  showFullVideo = this.#held('showFullVideo');
  showSplash = this.#held('showSplash');
  reportEnterStage = this.#held('reportEnterStage');
  reportEndStage = this.#held('reportEndStage');
  reportUserGuide = this.#held('reportUserGuide');
  dotLevelEnter = this.#held('dotLevelEnter');
  dotLevelSuccess = this.#held('dotLevelSuccess');
  dotGameEnter = this.#held('dotGameEnter');
  dotGameExit = this.#held('dotGameExit');
  dotLoadGameResFinish = this.#held('dotLoadGameResFinish');
  feedBack = this.#held('feedBack');
  reportModuleEnter = this.#held('reportModuleEnter', '', '');
  reportModuleAction = this.#held('reportModuleAction', undefined, undefined, '');
  reportModuleExit = this.#held('reportModuleExit', '', '');
  reportModule = this.#held('reportModule', '', '');
  dotModuleIndex = this.#held('dotModuleIndex', undefined, undefined, '');
  bignumRankUpload = this.#held('bignumRankUpload');
  bignumRankDownLoad = this.#held('bignumRankDownLoad');
  bignumMyDailyRankDownLoad = this.#held('bignumMyDailyRankDownLoad');
  feedbackBevo = this.#held('feedbackBevo');
  chooseFeedbackImageBevo = this.#held('chooseFeedbackImageBevo');
  /**
   * The public name differs from the controller's operation, which has no "dot" in front.
   */
  dotRecordLoadingTimeEnd = this.#held('recordLoadingTimeEnd');

  /** Counts from now on, whether the service has started or not. */
  dotRecordLoadingTimeStart(...args: Arguments<'recordLoadingTimeStart'>): void {
    // Skips the queue but still needs the controller, so onMade must have run.
    this.#call('recordLoadingTimeStart', args);
  }
  isGuideHadReport(id: number | string): boolean {
    // The list holds numbers while callers may pass a string, hence the loose comparison.
    return this.#reportedGuides.some(guide => looseEqual(guide, id));
  }
}
