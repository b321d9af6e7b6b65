import { clock } from '#engine';
import { CountingConst, EventSingleton, Log, qel, TimeUtils, Toast, ToolOverTime, WEvent } from '#framework';
import { type AdReport, log } from '#sdk';
import { AppConst } from '../AppConst.ts';
import { Global2DUtils } from '../Global2DUtils.ts';
import { PlatformUtils } from '../PlatformUtils.ts';
import { launchOptions } from '../runtime.ts';
import { AdConst, type Placement } from './AdConst.ts';
import { AdData } from './AdData.ts';
import { type AdVideoBase, createVideo } from './AdVideoBase.ts';
import { playHostVideo } from './hostVideo.ts';

export interface VideoRequest {
  type?: Placement;
  /** Hears whether the reward is due. Some hosts say nothing when the video was closed early. */
  callback?: (isRewarded: boolean) => void;
  /** Tells the player first what the video is for. */
  showTips?: boolean;
}

/** Ways to a video besides those of this file: a native wrapper's, which goes before all others, and one host app's. */
export const videoRoutes: Partial<Record<'native' | 'dodaZivav', (done: (isRewarded: boolean) => void) => void>> = {};

/** The game whose levels are counted one by one. */
const defaultGameId = 4076;

/** The one entry to all rewarded videos. */
export class AdLemb extends EventSingleton {
  #video!: AdVideoBase;
  #guard = new ToolOverTime();
  #isNoVideo = false;

  onMade(): void {
    const host = hostOfEdition();
    if (host) log.setParams({ srcqid: launchOptions(host, 'AdLemb').query?.channel || 'null' });
    this.#video = createVideo();
    this.#guard.setTimeout(2);
    this.eventOn(WEvent.DebugNoVideo, isNoVideo => {
      this.#isNoVideo = isNoVideo;
    });
  }

  requireShowVideoAd(request: VideoRequest): void {
    const reward = () => request.callback?.(true);
    if (videoRoutes.native) return videoRoutes.native(isRewarded => request.callback?.(isRewarded));
    this.#report('preload');
    const host = hostOfEdition();
    if (host) return playHostVideo(host, AppConst.adUnit, step => this.#report(step), reward);
    if (AdData.DodaZivav) return this.#playDodaZivav(reward);
    if (this.#isNoVideo || Global2DUtils.isNoAd()) {
      Log.warn('AdLemb 不用看视频');
      return reward();
    }
    if (qel.TagLemb.isKOL()) return reward();
    if (!this.#guard.isOverTimeAndIfTrueThenAutoReset()) {
      request.callback?.(false);
      return Log.log('AdLemb 限定2秒内不重复触发');
    }
    if (!request.type && qel.LevelLemb.getCurGameId() === defaultGameId && qel.LevelLemb.getCurLevel() <= 50)
      request.type = AdConst.Type.GameTipsReplaceLevel;
    if (request.showTips === false) return this.#start(request);
    if (!PlatformUtils.isIOS()) Toast.show('看完广告即可获得奖励', 1);
    clock.after(1, () => this.#start(request));
  }

  #start(request: VideoRequest): void {
    if (qel.SceneLemb.isSceneInLevel()) qel.RecorderLemb.dotRecordRewardAdInLevelBegin();
    Log.log('AdLemb 观看激励视频');
    this.#video.show(request);
    qel.CountingLemb.addCounting(CountingConst.RewardVideoRewardCount);
  }

  #playDodaZivav(reward: () => void): void {
    videoRoutes.dodaZivav?.(isRewarded => {
      if (!isRewarded) return;
      Log.log('播放激励视频完成');
      try {
        reward();
      } catch (error) {
        Log.error('播放激励视频失败', error);
      }
    });
  }

  #report(type: AdReport['type']): void {
    AdData.ADCount ||= TimeUtils.getCurTimeStr();
    log.ad({
      type,
      code: '0',
      codeinfo: '0',
      pagetype: AdData.ADStr,
      gametype: '',
      adslot: '激励',
      adunitid: AppConst.adUnit,
      adbatchid: AdData.ADCount,
      ecpm: '',
    });
  }
}

const hostOfEdition = () => {
  const { isTT, isKS, ks_tavik, ks_lunor, ks_pesk } = AdData;
  return isTT ? 'tt' : isKS || ks_tavik || ks_lunor || ks_pesk ? 'ks' : undefined;
};
