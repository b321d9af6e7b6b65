/*
 * Starts the client in a mini-game host and serves the game's requests for videos, reports, ranks
 * and feedback. `initialize` gives `init` to the inherited `keepTrying`; a success goes through
 * `acceptInitResult`, which calls `acceptPlayer` before it announces the start.
 */
import { Log, looseEqual, qel } from '#framework';
import { type InitResult, zindo } from '#sdk';
import type { VideoRequest } from '../../ads/AdLemb.ts';
import { PlatformUtils } from '../../PlatformUtils.ts';
import type { FeedbackRequest, TorvaOperations } from '../../torva/BaseTorvaPlatformLemb.ts';
import { BaseTorvaHostLemb } from './BaseTorvaHostLemb.ts';
import { locOf } from './TorvaAds.ts';

/** Where a place allows both a share and a video, the game takes the video. */
const video = 2;

/**
 * Builds the error without throwing it, so that it can go to a `fail` callback.
 */
export const lacking = (name: string): Error => new Error(`ZindoSDK.${name} is not supported`);

/** The controller in a mini-game host, on our own client. */
export class TorvaMiniGameLemb extends BaseTorvaHostLemb {
  /**
   * With this key step 5 is reported as `{ guide_id: 5 }`.
   */
  protected guideKey = 'guide_id';

  initialize(): void {
    super.initialize();
    Log.log('sdk初始化');
    const { chn, host, debugHost, resourceHost } = qel.Platform.getSdkConfig();
    const version = qel.Platform.getVersion();
    this.keepTrying(
      '初始化失败',
      (sdk, answers) => {
        sdk.addUserInfoButton?.(false);
        // A function, so the client can learn the state of the moment and not that of the start.
        const isBusy = () => !qel.LoadingMgr.isAwaited;
        sdk.init?.({ chn, debug: false, version, host, debugHost, resourceHost, isBusy, ...answers });
      },
      result => this.acceptInitResult(result),
    );
  }

  protected acceptPlayer(result: InitResult): void {
    const { userConf } = result;
    // The outer `conf` wins over the one inside `userConf`. Without either, the flag below keeps
    // its value.
    const conf = result.conf ?? userConf?.conf;
    qel.ServerLemb.setUUID(userConf?.hashed_uid);
    if (conf) qel.ServerLemb.setElderIn(looseEqual(conf.audit_status, 1));
    const labels = userConf?.conf?.user_labels;
    if (labels && !PlatformUtils.isWechat()) qel.ServerLemb.setIsTestER(labels.includes('TESTER'));
  }

  showRewardVideo(
    request: VideoRequest,
    onClose?: (isRewarded: boolean) => void,
    onError?: (error: any) => void,
  ): void {
    const loc = locOf(request, 'TorvaTTRewardVideoLemb param == null,');
    if (!loc) return;
    const fail = (error: unknown) => {
      Log.error('TorvaTTRewardVideoLemb err = ', error);
      onError?.(error);
    };
    zindo()?.showShareOrAdByLoc?.({ loc, defaultChoice: video, success: () => onClose?.(true), fail });
  }

  /**
   * Reports a whole visit in one go. From index 100 on the action is left out, and only the entry
   * and the exit are sent.
   */
  dotModuleIndex(module: string, index: number, printKey = ''): void {
    this.reportModuleEnter(module, printKey);
    this.reportModuleAction(module, index, printKey);
    this.reportModuleExit(module, printKey);
  }

  /**
   * `askRank` is defined below the class. That works because fields are set when an instance is
   * made, after the module has run.
   */
  bignumRankUpload = askRank('report_score');
  bignumRankDownLoad = askRank('get_ranks');
  bignumMyDailyRankDownLoad = askRank('get_my_recent_days_ranking');

  feedbackBevo(request: FeedbackRequest): void {
    const sdk = zindo();
    if (sdk?.feedback) sdk.feedback(request);
    else request.fail?.(lacking('feedback'));
  }
}

const askRank =
  (path: string): TorvaOperations['bignumRankUpload'] =>
  (data, success, fail) => {
    // Only these two fields are logged, not the whole of `data`.
    Log.log(`BaseTorvaReportLemb ${path}`, data.category, data.key_format);
    zindo()?.request?.({ method: 'POST', url: `/api/bignum_rank/${path}`, crypto: true, data, success, fail });
  };
