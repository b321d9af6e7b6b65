/*
 * Decides for a place whether its reward takes a share or a video, carries that out, and resolves
 * only when the reward is due. `initCountManager` has to run first, since it builds the strategy
 * of each place from the configuration and the stored counters. `showShareOrAdByLoc` asks the
 * strategy through `getShareOrAdStatusByLoc`, then hands over to `#share` or `#watch`, which turn
 * the result into a `Reward` or throw one of the same shape.
 */
import { mapOf } from '#framework';
import { SdkConst } from '../client/SdkConst.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { parsedAs, unanswered } from '../client/values.ts';
import type { ShareRequest } from '../share/SdkShareManager.ts';
import { type LocConf, type LocCount, SdkLocStrategy } from './SdkLocStrategy.ts';
import type { VideoRequest } from './SdkVideoAd.ts';

const { LOC_STATUS, VIDEO_STATUS, SHARE_STATUS, FAKE_CALLBACK } = SdkConst;
const { CLOSE, SHARE, VIDEO_AD, BOTH } = LOC_STATUS;

/** Where a place allows both, a `defaultChoice` of 1 takes the share and one of 2 the video. */
type Choice = { loc: string; defaultChoice?: number };
/** The type is a `LOC_STATUS`. */
type Reward = { tips?: string; type: number; count?: number };

/** The places of a game that give a reward for a share or a video. One that the service doesn't know gives no answer. */
export class SdkLocations extends SdkPart {
  /** The counters of all of them, as they are stored. */
  locCount: Record<string, LocCount> = {};
  #strategies = new Map<string | undefined, SdkLocStrategy>();

  initCountManager(): void {
    const { conf, util } = this.core;
    // The counters must be in place before the loop, because each strategy reads its own from
    // `locCount` as it is constructed.
    this.locCount =
      parsedAs(util.getStorage('locCount'), mapOf<LocCount>({})) ??
      Object.fromEntries(conf.locArr.map(loc => [loc, { share: {}, video: {} }]));
    for (const loc of conf.locArr)
      this.#strategies.set(loc, new SdkLocStrategy(this.core, conf.getLocConfig(loc) as LocConf));
  }
  getCountManager(loc?: string): SdkLocStrategy | undefined {
    return this.#strategies.get(loc);
  }

  getShareOrAdStatusByLoc = async ({ loc, defaultChoice, isForbidLoad }: Choice & { isForbidLoad?: boolean }) => {
    const { conf, config } = this.core;
    // Asking can change the answer: with AD_SHARE_IN_TURN, a limit that has been reached resets
    // its counter and passes the turn on.
    const allowed = this.getCountManager(loc)?.getShareOrVideo();
    if (allowed === undefined) return unanswered();
    if (allowed === VIDEO_AD && conf.auditStatus) return { status: VIDEO_AD, tips: '播放广告' };
    if (allowed === VIDEO_AD && !isForbidLoad) config.isVideoRunout = false;
    // The caller's choice matters only where both are allowed: BOTH with a choice of 2 becomes the
    // video. With no valid choice it stays BOTH, which `showShareOrAdByLoc` treats as a share.
    const isChosen = allowed === BOTH && (defaultChoice === SHARE || defaultChoice === VIDEO_AD);
    const status = isChosen ? defaultChoice : allowed;
    // The status is the index into this list, so its order must follow the values of `LOC_STATUS`.
    const tips = ['操作失败，请稍后再试', '可分享', conf.getADConfig(loc)?.success_tips, '可分享或视频'];
    return { status, tips: tips[status] };
  };

  /** Succeeds only when the reward is due. */
  showShareOrAdByLoc = async (options: Choice & ShareRequest & VideoRequest): Promise<Reward> => {
    const { loc, defaultChoice } = options;
    const { status, tips } = await this.getShareOrAdStatusByLoc({ loc, defaultChoice });
    if (status === CLOSE) throw { tips, type: CLOSE };
    return status === VIDEO_AD ? this.#watch(options) : this.#share(options);
  };

  async #share({ loc, extra, channel }: ShareRequest): Promise<Reward> {
    const { share_status, fake_callback_status, tips } = await this.core.share.share({ loc, extra, channel });
    if (share_status === SHARE_STATUS.SHARE_FIRST_GROUP || fake_callback_status === FAKE_CALLBACK.SUCCESS)
      return { tips, type: SHARE };
    // A refusal carries a type too, often the same SHARE as a success, so the type alone doesn't
    // tell whether the reward is due.
    throw { tips, type: fake_callback_status === FAKE_CALLBACK.EXCEED_LIMIT ? LOC_STATUS.SHARE_EXCEED_LIMIT : SHARE };
  }

  async #watch(options: VideoRequest): Promise<Reward> {
    const { userData, conf, video } = this.core;
    // Comparing as text accepts both 1 and "1"; the reward is then given without playing a video.
    if (`${userData.skip_ad}` === '1') return { tips: conf.getADConfig(options.loc)?.success_tips, type: VIDEO_AD };
    const { status, ...told } = await video.Video(options);
    if (status === VIDEO_STATUS.SUCCESS) return { ...told, type: VIDEO_AD };
    // Any status other than SUCCESS or FAIL is told as a video closed before its end.
    throw { ...told, type: status === VIDEO_STATUS.FAIL ? VIDEO_AD : LOC_STATUS.VIDEO_AD_CLOSE_BEFORE_FINISH };
  }
}
