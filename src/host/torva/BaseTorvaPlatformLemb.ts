/*
 * Describes what can be asked of the publisher's service and gives the controllers of the hosts a
 * common base. The base remembers that it was initialized and declares the operations as partial,
 * so a subclass adds those its host supports and a caller has to reckon with the others being
 * undefined. Feedback is the exception: it has a default that reports failure.
 */
import { EventSingleton, Log } from '#framework';
import type { VideoRequest } from '../ads/AdLemb.ts';

/**
 * One record serves a stage from start to end: RecorderLemb writes martLevel into it, and the
 * host's controller reads it from there.
 */
export interface StageRecord {
  gameId: number;
  level: number;
  /**
   * Has a meaning only at the end of a stage, where leaving it out counts as not won.
   */
  isWin?: boolean;
  /** The stage's number in the publisher's statistics. */
  martLevel?: number;
}

interface FirstLoad {
  isFirstLoad: boolean;
}

type Fail = (error: any) => void;
type RankRequest = (data: Record<string, unknown>, onSuccess?: (result: unknown) => void, onFail?: Fail) => void;
type ModuleReport = (moduleName?: string, printKey?: string) => void;
/**
 * Unlike a plain module report, a step cannot do without its module and index.
 */
type ModuleStep = (moduleName: string, index: number, printKey?: string) => void;

/**
 * Both callbacks are optional, so an implementation must call them conditionally.
 */
export interface FeedbackRequest {
  type: string;
  detail: string;
  filePath: string[];
  success?: (result: unknown) => void;
  fail?: Fail;
}
export interface ImageRequest {
  success?: (result: { tempFilePaths: string[] }) => void;
  fail?: Fail;
}

/** Everything that the game may ask of the publisher's service. A host's controller has what its host offers. */
export interface TorvaOperations {
  showBanner(request: VideoRequest, onShown?: () => void): void;
  hideBanner(request: VideoRequest, onHidden?: () => void): void;
  refreshBanner(): void;
  /**
   * Closing and failing are separate outcomes: onClose also comes for a video that earned nothing,
   * with isRewarded false.
   */
  showRewardVideo(request: VideoRequest, onClose: (isRewarded: boolean) => void, onError: Fail): void;
  showInterstitial(request: VideoRequest): void;
  showFullVideo(request: VideoRequest): void;
  showSplash(request: VideoRequest): void;
  reportEnterStage(stage: StageRecord): void;
  reportEndStage(stage: StageRecord): void;
  reportUserGuide(guide: { id: number }): void;
  recordLoadingTimeStart(load: FirstLoad): void;
  recordLoadingTimeEnd(load: FirstLoad): void;
  dotLevelEnter(gameId: number, level: number): void;
  dotLevelSuccess(gameId: number, level: number, lostTime: number): void;
  dotGameEnter(gameId: number): void;
  dotGameExit(gameId: number): void;
  dotLoadGameResFinish(value: unknown): void;
  feedBack(): void;
  reportModuleEnter: ModuleReport;
  reportModuleAction: ModuleStep;
  reportModuleExit: ModuleReport;
  reportModule: ModuleReport;
  dotModuleIndex: ModuleStep;
  bignumRankUpload: RankRequest;
  bignumRankDownLoad: RankRequest;
  bignumMyDailyRankDownLoad: RankRequest;
  feedbackBevo(request: FeedbackRequest): void;
  chooseFeedbackImageBevo(request: ImageRequest): void;
}

/** The controller of one host; what it lacks does nothing, but nobody waits for feedback that cannot be sent. */
export class BaseTorvaPlatformLemb extends EventSingleton implements Partial<TorvaOperations> {
  #isInitialized = false;

  /**
   * Sets the flag that isInitializeFinishUseByPlayerRestartGame returns; nothing here sets it
   * back, so it holds for the life of the object. A subclass that overrides this has to call super
   * to keep the flag right.
   */
  initialize(): void {
    this.#isInitialized = true;
  }
  isInitializeFinishUseByPlayerRestartGame(): boolean {
    return this.#isInitialized;
  }

  /**
   * Fails at once, within the call, so that a form waiting for the result can go on. A subclass
   * that can send feedback replaces it.
   */
  feedbackBevo({ fail }: FeedbackRequest): void {
    Log.log('BaseTorvaPlatformLemb feedbackBevo Subclass override');
    fail?.(new Error('未实现'));
  }
  /**
   * Answers through fail as feedbackBevo does; success is never called from here.
   */
  chooseFeedbackImageBevo({ fail }: ImageRequest): void {
    Log.log('BaseTorvaPlatformLemb chooseFeedbackImageBevo Subclass override');
    fail?.(new Error('未实现'));
  }
}
