import { clock } from '#engine';
import { Log } from '#framework';
import { videoRoutes } from '../../ads/AdLemb.ts';
import { CurPlatform, DefaultPlatform } from '../../ads/CurPlatform.ts';
import { device } from '../../PlatformUtils.ts';

/** What the wrapper puts on the page as `control`. */
type Control = Record<
  | `show${'Video' | 'FullVideo' | 'Interstitial' | 'Interstitial2'}`
  | `${'show' | 'destroy'}${'Banner' | 'FeedAd' | 'FeedAd2'}`,
  () => void
>;

/** Does it, unless it was done less than so many seconds ago. */
const spaced = (seconds: number, act: () => void): (() => void) => {
  let last = 0;
  return () => {
    const now = Math.floor(clock.now() / 1000);
    if (now - last < seconds) return;
    last = now;
    act();
  };
};

/** The bridge to a wrapper that shows the ads itself, and answers through `JsCallBack`. */
export class NativePlatform extends DefaultPlatform {
  #control: Control;
  #video?: { done?: (isRewarded: boolean) => void; isRewarded: boolean };

  constructor(control: Control) {
    super();
    this.#control = control;
  }

  Listener(): void {
    const JsCallBack = {
      onReward: () => {
        if (this.#video) this.#video.isRewarded = true;
      },
      onCloseAd: () => this.#end(!!this.#video?.isRewarded),
      onVideoPlayError: () => this.#end(false),
      onAdFailed: (error: unknown) => Log.error('NativePlatform onAdFailed', error),
      onShowAd() {},
      onLoginFail() {},
    };
    Object.assign(globalThis, { JsCallBack });
  }

  /** Who asks while a video is under way takes its outcome over. */
  ShowVideoAD(done?: (isRewarded: boolean) => void): void {
    const isLoading = !!this.#video;
    this.#video = { isRewarded: false, ...this.#video, done };
    if (!isLoading) this.#control.showVideo();
  }
  #end(isRewarded: boolean): void {
    const done = this.#video?.done;
    // first, since the reward may ask for the next video
    this.#video = undefined;
    done?.(isRewarded);
  }

  ShowInterstitialAd = () => this.#control.showInterstitial();
  ShowInterstitialAd2 = spaced(30, () => this.#control.showInterstitial2());
  ShowFullVideo = spaced(60, () => this.#control.showFullVideo());
  ShowBannerAd = () => this.#control.showBanner();
  DestroyBannerAd = () => this.#control.destroyBanner();
  HideBannerAd = this.DestroyBannerAd;
  ShowFeedAd = () => this.#control.showFeedAd();
  DestroyFeedAd = () => this.#control.destroyFeedAd();
  ShowFeedAd2 = () => this.#control.showFeedAd2();
  DestroyFeedAd2 = () => this.#control.destroyFeedAd2();
}

/** What the native editions share. A wrapper without `control` shows no ads. */
export const installNative = (): void => {
  device.isNative = true;
  const { control } = globalThis as { control?: Control };
  if (!control) return;
  const bridge = new NativePlatform(control);
  bridge.Listener();
  CurPlatform.getInstance = () => bridge;
  videoRoutes.native = done => bridge.ShowVideoAD(done);
};
