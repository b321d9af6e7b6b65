import type { Fields, HostVideo } from '../client/host.ts';
import { SdkConst } from '../client/SdkConst.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { now, unanswered } from '../client/values.ts';

const { FAIL, SUCCESS, CLOSE_BEFORE_FINISH } = SdkConst.VIDEO_STATUS;
/** For so many seconds a request keeps others away. */
const busyFor = 5;
/** Who leaves the game within so many seconds of a video's start has left the video. */
const usualLength = 15;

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
  #vid?: string;
  #startVideoTime = 0;
  #awayTime = 0;
  #totalAwayTime = 0;

  /** Gives a `VIDEO_STATUS` with the location's words for it. */
  Video = async (options: Fields): Promise<Fields> => {
    const { host } = this.core;
    if (this.#busySince !== undefined && now() - this.#busySince <= busyFor) {
      host.showToast({ title: '视频加载中，请稍后' });
      return unanswered();
    }
    if (!options.loc) return { status: FAIL, tips: '请传入广告位' };
    if (!host) return { status: FAIL, tips: '非头条平台无法播放视频' };
    if (!host.createRewardedVideoAd) return { status: FAIL, tips: '版本过低，请升级版本' };
    this.#busySince = now();
    return this.#play(options).finally(() => (this.#busySince = undefined));
  };

  async #play({ loc, preCallback, multiton, multitonRewardMsg, multitonRewardTimes }: Fields): Promise<Fields> {
    const { host, conf, locations } = this.core;
    const { ad_id, success_tips, no_ad_tips, failed_tips } = conf.getADConfig(loc) ?? {};
    const strategy = locations.getCountManager(loc);
    const more = multiton && {
      multiton,
      multitonRewardMsg: multitonRewardMsg ?? ['再看一次获得更多奖励'],
      multitonRewardTimes: multitonRewardTimes ?? 1,
      progressTip: true,
    };
    let ad: HostVideo | undefined;
    const show = async (end: (ending: Ending) => void) => {
      preCallback?.();
      ad = host.createRewardedVideoAd({ adUnitId: ad_id, ...more });
      ad.onError(error => end({ result: 'error', isCounted: false, error, extra: error }));
      ad.onClose(({ isEnded, count = 0 }) =>
        end({ result: isEnded ? 'end' : 'not_end', isCounted: isEnded || strategy?.adCountType !== 'success', count }),
      );
      await ad.load();
      await ad.show();
      this.#startVideoTime = now();
    };
    const { result, isCounted, count, error, extra } = await new Promise<Ending>(end =>
      show(end).catch(error => end({ result: 'error', isCounted: true, error })),
    );
    if (isCounted) strategy?.videoAddCount();
    if (result === 'error') strategy?.closeVideo();
    // before the report, since a host may hand the same ad to the next request
    ad?.destroy?.();
    const reported = this.#report({ loc, ad_id }, result, error);
    if (result === 'end') return { status: SUCCESS, tips: success_tips, count };
    await reported;
    if (result === 'error' && no_ad_tips) return { status: FAIL, tips: no_ad_tips, ...(extra ? { extra } : {}) };
    return { status: CLOSE_BEFORE_FINISH, tips: failed_tips };
  }

  async #report(unit: Fields, result: string, ext: unknown = {}): Promise<void> {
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
