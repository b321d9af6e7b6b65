import { clock, guarded } from '#engine';
import { Log } from '#framework';
import { longestSilence } from '#sdk';
import { DefaultPlatform } from '../../ads/CurPlatform.ts';
import { type Edition, plainPage } from '../../edition.ts';

/** What the wrapper puts on the page as `control`. */
type Control = Record<Ad, () => void>;
type Ad =
  | `show${'Video' | 'FullVideo' | 'Interstitial' | 'Interstitial2'}`
  | `${'show' | 'destroy'}${'Banner' | 'FeedAd' | 'FeedAd2'}`;

/** Does it, unless it was done less than so many seconds ago. */
const spaced = (seconds: number, act: () => void): (() => void) => {
  let last = Number.NEGATIVE_INFINITY;
  return () => {
    const now = Math.floor(clock.elapsed() / 1000);
    if (now - last < seconds) return;
    last = now;
    act();
  };
};

interface Video {
  done?: (isRewarded: boolean) => void;
  fail?: () => void;
  shown?: () => void;
  isRewarded: boolean;
}

/** The bridge to a wrapper that shows the ads itself, and answers through `JsCallBack`. */
export class NativePlatform extends DefaultPlatform {
  #control: Control;
  #video?: Video;
  /** When the wrapper was asked for the video that it still loads or plays. */
  #askedAt = Number.NEGATIVE_INFINITY;

  constructor(control: Control) {
    super();
    this.#control = control;
  }

  Listener(): void {
    const JsCallBack = {
      onReward: () => {
        if (this.#video) this.#video.isRewarded = true;
      },
      onCloseAd: () => this.#end(({ done, isRewarded }) => done?.(isRewarded)),
      onVideoPlayError: () => this.#end(({ fail }) => fail?.()),
      onAdFailed: (error: unknown) => this.#refused(error),
      onShowAd: () => this.#video?.shown?.(),
      onLoginFail() {},
    };
    Object.assign(globalThis, { JsCallBack });
  }

  /** Who asks while a video is under way takes its outcome over. */
  ShowVideoAD(done?: (isRewarded: boolean) => void, fail?: () => void, shown?: () => void): void {
    const isUnderWay = clock.elapsed() - this.#askedAt < longestSilence;
    this.#video = { isRewarded: isUnderWay && !!this.#video?.isRewarded, done, fail, shown };
    if (isUnderWay) return;
    this.#askedAt = clock.elapsed();
    try {
      this.#control.showVideo();
    } catch (error) {
      this.#refused(error);
    }
  }
  /** It may have been another ad: if the video comes all the same, it counts. */
  #refused(error: unknown): void {
    Log.error('NativePlatform onAdFailed', error);
    this.#askedAt = Number.NEGATIVE_INFINITY;
    this.#video?.fail?.();
  }
  #end(tell: (video: Video) => void): void {
    const video = this.#video;
    // first, since the reward may ask for the next video
    this.#video = undefined;
    this.#askedAt = Number.NEGATIVE_INFINITY;
    if (video) tell(video);
  }

  /** Screens ask as they open and close, and do so without the ad. */
  #asking = (ad: Ad) => () => guarded(ad, () => this.#control[ad]());
  ShowInterstitialAd = this.#asking('showInterstitial');
  ShowInterstitialAd2 = spaced(30, this.#asking('showInterstitial2'));
  ShowFullVideo = spaced(60, this.#asking('showFullVideo'));
  ShowBannerAd = this.#asking('showBanner');
  DestroyBannerAd = this.#asking('destroyBanner');
  HideBannerAd = this.DestroyBannerAd;
  ShowFeedAd = this.#asking('showFeedAd');
  DestroyFeedAd = this.#asking('destroyFeedAd');
  ShowFeedAd2 = this.#asking('showFeedAd2');
  DestroyFeedAd2 = this.#asking('destroyFeedAd2');
}

/** What the native editions share. A wrapper without `control` shows no ads. */
export const native = (): Omit<Edition, 'name' | 'channel' | 'controller'> => {
  const { control } = globalThis as { control?: Control };
  const bridge = control && new NativePlatform(control);
  bridge?.Listener();
  return {
    ...plainPage,
    place: 'native',
    wrapper: bridge,
    playVideo:
      bridge &&
      (tell =>
        bridge.ShowVideoAD(
          isRewarded => tell(isRewarded ? 'watched' : 'closed'),
          () => tell('none'),
          () => tell('shown'),
        )),
  };
};
