import { clock, guarded } from '#engine';
import type { HostVideo } from '../client/host.ts';
import { SdkConst } from '../client/SdkConst.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { elapsed, now, spare, unanswered, within } from '../client/values.ts';
import { longestSilence } from '../ZindoSDK.ts';

const { FAIL, SUCCESS, CLOSE_BEFORE_FINISH } = SdkConst.VIDEO_STATUS;
/** For so many seconds a request keeps others away. */
const busyFor = 5;
/** Who leaves the game within so many seconds of a video's start has left the video. */
const usualLength = 15;

export interface VideoRequest {
  loc?: string;
  /** Called just before the ad is made. */
  preCallback?: () => void;
  /** Offers further videos after the first, with these words and so often. */
  multiton?: boolean;
  multitonRewardMsg?: string[];
  multitonRewardTimes?: number;
}
/** A `VIDEO_STATUS`, with the location's words for it. */
type VideoAnswer = { status: number; tips?: string; count?: number; extra?: unknown };

/** How a video ended; the first word on it holds. */
interface Ending {
  result: 'end' | 'not_end' | 'error';
  isCounted: boolean;
  count?: number;
  error?: unknown;
  /** The error, where the ad itself reported it. */
  extra?: unknown;
}

/** Plays the host's rewarded video of a location, and tells the service how long it was on the screen. */
export class SdkVideoAd extends SdkPart {
  #busySince?: number;
  /** Ends the last video, in case it is still awaited. */
  #giveUp = () => {};
  #vid?: string;
  #startVideoTime = 0;
  #awayTime = 0;
  #totalAwayTime = 0;

  Video = async (request: VideoRequest): Promise<VideoAnswer> => {
    const { host, util } = this.core;
    if (this.#busySince !== undefined && elapsed() - this.#busySince <= busyFor) {
      util.tell('showToast', { title: '视频加载中，请稍后' });
      return unanswered();
    }
    if (!request.loc) return { status: FAIL, tips: '请传入广告位' };
    if (!host) return { status: FAIL, tips: '非头条平台无法播放视频' };
    if (!host.createRewardedVideoAd) return { status: FAIL, tips: '版本过低，请升级版本' };
    const since = (this.#busySince = elapsed());
    return this.#play(request).finally(() => {
      if (this.#busySince === since) this.#busySince = undefined;
    });
  };

  async #play(request: VideoRequest): Promise<VideoAnswer> {
    const { conf, locations, util } = this.core;
    const { ad_id = '', success_tips, no_ad_tips, failed_tips } = conf.getADConfig(request.loc) ?? {};
    const strategy = locations.getCountManager(request.loc);
    const { result, isCounted, count, error, extra } = await this.#show(ad_id, request);
    if (isCounted || (result === 'not_end' && strategy?.adCountType !== 'success')) strategy?.videoAddCount();
    if (result === 'error') strategy?.closeVideo();
    const reported = this.#report({ loc: request.loc, ad_id }, result, error);
    if (result === 'end') return { status: SUCCESS, tips: success_tips, count };
    await util.inBackground('videoReport', within(spare, reported));
    if (result === 'error' && no_ad_tips) return { status: FAIL, tips: no_ad_tips, ...(extra ? { extra } : {}) };
    return { status: CLOSE_BEFORE_FINISH, tips: failed_tips };
  }

  /** Leaves nothing on the ad, since a host may hand the same one to the next request. */
  #show(adUnitId: string, { preCallback, multiton, ...more }: VideoRequest): Promise<Ending> {
    this.#giveUp();
    return new Promise(resolve => {
      let ad: HostVideo | undefined;
      const end = (ending: Ending) => {
        callOff();
        resolve(ending);
        const ended = ad;
        ad = undefined;
        guarded('The end of an ad', () => {
          ended?.offClose?.(onClose);
          ended?.offError?.(onError);
          ended?.destroy?.();
        });
      };
      const onClose: Parameters<HostVideo['onClose']>[0] = ({ isEnded = false, count = 0 } = {}) =>
        end({ result: isEnded ? 'end' : 'not_end', isCounted: isEnded, count });
      const onError = (error?: unknown) => end({ result: 'error', isCounted: false, error, extra: error });
      this.#giveUp = () => end({ result: 'error', isCounted: false });
      const callOff = clock.after(longestSilence, this.#giveUp);
      const play = async () => {
        preCallback?.();
        ad = this.core.host.createRewardedVideoAd({ adUnitId, ...(multiton && furtherVideos(more)) });
        ad.onError(onError);
        ad.onClose(onClose);
        await ad.load();
        if (!ad) return;
        await ad.show();
        this.#startVideoTime = now();
      };
      play().catch(error => end({ result: 'error', isCounted: true, error }));
    });
  }

  async #report(unit: { loc?: string; ad_id: string }, result: Ending['result'], ext: unknown = {}): Promise<void> {
    const { api, util } = this.core;
    await util.inBackground(
      'getVideoId',
      api.getVideoId(unit).then(({ vid }) => (this.#vid = vid)),
    );
    const stay = this.#startVideoTime && now() - this.#startVideoTime;
    const times = { stay_time: stay.toFixed(2), display_time: (stay - this.#totalAwayTime).toFixed(2) };
    this.#totalAwayTime = 0;
    await util.inBackground('videoReport', api.videoReportResult({ ...unit, vid: this.#vid, result, ...times, ext }));
  }

  goAway(): void {
    const since = now() - this.#startVideoTime;
    this.#awayTime = since >= 0 && since <= this.#totalAwayTime + usualLength ? now() : 0;
  }
  comeBack(): void {
    if (this.#awayTime) this.#totalAwayTime += now() - this.#awayTime;
    this.#awayTime = 0;
  }
}

const furtherVideos = ({ multitonRewardMsg, multitonRewardTimes }: VideoRequest) => ({
  multiton: true,
  multitonRewardMsg: multitonRewardMsg ?? ['再看一次获得更多奖励'],
  multitonRewardTimes: multitonRewardTimes ?? 1,
  progressTip: true,
});
