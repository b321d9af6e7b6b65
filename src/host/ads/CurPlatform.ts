import { edition } from '../edition.ts';

/** The bridge to a native wrapper, where there is none: no ad is ever shown. */
export class DefaultPlatform {
  ShowVideoAD(done?: (isRewarded: boolean) => void): void {
    done?.(false);
  }
  ShowInterstitialAd(): void {}
  ShowInterstitialAd2(): void {}
  ShowFullVideo(): void {}
  ShowFeedAd(): void {}
  DestroyFeedAd(): void {}
  vibrateShort(): void {
    navigator.vibrate?.(400);
  }
}

const none = new DefaultPlatform();

export const CurPlatform = { getInstance: (): DefaultPlatform => edition.wrapper ?? none };

// what screens call as they open and close, without asking where the game runs
export const ShowInterstitialAd = (): void => CurPlatform.getInstance().ShowInterstitialAd();
export const ShowInterstitialAd2 = (): void => CurPlatform.getInstance().ShowInterstitialAd2();
export const ShowFullVideo = (): void => CurPlatform.getInstance().ShowFullVideo();
export const ShowFeedAd = (): void => CurPlatform.getInstance().ShowFeedAd();
export const DestroyFeedAd = (): void => CurPlatform.getInstance().DestroyFeedAd();
