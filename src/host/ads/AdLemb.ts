import { clock, guarded } from '#engine';
import { CountingConst, EventSingleton, Log, qel, Toast, ToolOverTime, WEvent } from '#framework';
import { longestSilence } from '#sdk';
import { edition, type VideoNews } from '../edition.ts';
import { Global2DUtils } from '../Global2DUtils.ts';
import { PlatformUtils } from '../PlatformUtils.ts';
import { AdConst, type Placement } from './AdConst.ts';
import { type AdVideoBase, createVideo, noVideo } from './AdVideoBase.ts';
import { reportAd } from './reportAd.ts';

export interface VideoRequest {
  type?: Placement;
  /** Hears whether the reward is due: once, but for a host that said it had no video and showed one after all. */
  callback?: (isRewarded: boolean) => void;
  /** Tells the player first what the video is for. */
  showTips?: boolean;
}

/** The game whose levels are counted one by one. */
const defaultGameId = 4076;
/** For so many milliseconds at most touches wait for a video. */
const longestHold = 5000;

const answer = ({ callback }: VideoRequest, isRewarded: boolean): void =>
  guarded('播放激励视频失败', () => callback?.(isRewarded));

/** While a video is on its way nobody leaves what it is for. The answer lets touches through again. */
const holdTouches = (): (() => void) => {
  const { SBMgr } = qel;
  let isHeld = true;
  const release = () => {
    if (isHeld) SBMgr.removeBlock('AdLemb');
    isHeld = false;
  };
  SBMgr.addBlock('AdLemb');
  clock.after(longestHold, release);
  return release;
};

/** The one entry to all rewarded videos. */
export class AdLemb extends EventSingleton {
  #video!: AdVideoBase;
  #guard = new ToolOverTime();
  #isNoVideo = false;
  /** The host's last video, as long as it may still bring a reward. */
  #ofHost?: { request: VideoRequest; isUnderWay: boolean };

  onMade(): void {
    this.#video = createVideo();
    this.#guard.setTimeout(2);
    this.eventOn(WEvent.DebugNoVideo, isNoVideo => {
      this.#isNoVideo = isNoVideo;
    });
  }
  destroy(): void {
    super.destroy();
    this.#ofHost = undefined;
  }

  requireShowVideoAd(request: VideoRequest): void {
    const reward = () => request.callback?.(true);
    reportAd('preload');
    if (edition.playVideo) return this.#playOfHost(edition.playVideo, request);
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

  /** One video pays one request: the last that asked, since a host may play the first and refuse the others. */
  #playOfHost(play: NonNullable<typeof edition.playVideo>, request: VideoRequest): void {
    const earlier = this.#ofHost;
    const mine = { request, isUnderWay: true };
    this.#ofHost = mine;
    if (earlier?.isUnderWay) answer(earlier.request, false);
    let hasPaid = false;
    const release = holdTouches();
    const tell = (how: VideoNews) => {
      release();
      if (how === 'shown') return;
      const due = this.#ofHost;
      const isWatched = how === 'watched';
      if (!due || (isWatched ? hasPaid : due !== mine || !mine.isUnderWay)) return;
      hasPaid = isWatched;
      due.isUnderWay = false;
      if (how === 'none') Toast.show(noVideo, 2);
      else this.#ofHost = undefined;
      answer(due.request, isWatched);
    };
    clock.after(longestSilence, () => tell('none'));
    try {
      play(tell);
    } catch (error) {
      Log.error('播放激励视频失败', error);
      tell('none');
    }
  }

  #start(request: VideoRequest): void {
    if (qel.SceneLemb.isSceneInLevel()) qel.RecorderLemb.dotRecordRewardAdInLevelBegin();
    Log.log('AdLemb 观看激励视频');
    const release = holdTouches();
    this.#video.show({
      ...request,
      callback: isRewarded => {
        release();
        request.callback?.(isRewarded);
      },
    });
    qel.CountingLemb.addCounting(CountingConst.RewardVideoRewardCount);
  }
}
