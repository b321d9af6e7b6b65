/*
 * Passes requests for ads on to the client. Interstitial, splash and full-screen video need a
 * place from `locOf` and stop without one. The feed goes by a key instead, so `initFeed` has to be
 * answered before the feed can be shown or closed. Where the client lacks a call, `?.` drops the
 * request and no callback follows.
 */
import { Log, qel, WEvent } from '#framework';
import { zindo } from '#sdk';
import type { VideoRequest } from '../../ads/AdLemb.ts';
import { BaseTorvaIosBannerLemb } from './BaseTorvaIosBannerLemb.ts';

const nothing = () => {};

/** What the service calls the place of a request; a request without one is only logged. */
export const locOf = (request: VideoRequest | undefined, complaint = '参数错误'): string | undefined => {
  if (!request?.type?.locName) Log.error(complaint, JSON.stringify(request));
  return request?.type?.locName;
};

/** Banner, feed, splash, interstitial and full-screen video. Only the native clients have them: others are not asked. */
export class TorvaAds {
  banner: BaseTorvaIosBannerLemb;
  #feedKey?: string;
  #isShowing = false;

  /**
   * A host can hand in a banner with another height or one that can be refreshed.
   */
  constructor(banner = new BaseTorvaIosBannerLemb()) {
    this.banner = banner;
  }

  showInterstitial(request: VideoRequest): void {
    const loc = locOf(request);
    if (!loc) return;
    zindo()?.showInteraction?.({
      loc,
      success: () => Log.log('插屏广告显示成功'),
      fail: error => Log.error('插屏广告显示失败:', error),
    });
  }
  showSplash(request: VideoRequest): void {
    const loc = locOf(request);
    if (loc) zindo()?.showSplashAd?.({ loc, onShow: nothing, onClose: nothing, onError: nothing });
  }

  showFullscreenVideo(request: VideoRequest): void {
    const loc = locOf(request);
    if (!loc) return;
    if (this.#isShowing) return Log.error('全屏视屏正在显示中');
    zindo()?.showFullscreenVideo?.({
      loc,
      onShow: () => this.setShowing(true),
      onClose: () => this.setShowing(false),
      onError: error => {
        // Without this, every later video would be refused as still showing. It bypasses
        // `setShowing`, so an override of that hears only of `onShow` and `onClose`.
        this.#isShowing = false;
        Log.error('全屏视屏报错:', error);
        qel.EventLemb.emit(WEvent.FullScreenShowError, request);
      },
    });
  }
  /**
   * An override must call this one too, because the flag is private to this class.
   */
  protected setShowing(isShowing: boolean): void {
    this.#isShowing = isShowing;
  }

  initFeed(): void {
    zindo()?.getFeed?.({
      loc: 'game_over_feed',
      callback: ({ feedKey }) => {
        this.#feedKey = feedKey;
        // Loading needs the key, so it starts here and not beside `getFeed`.
        this.loadFeedAd();
      },
      loadCallback: nothing,
      showCallback: nothing,
      closeCallback: nothing,
    });
  }
  loadFeedAd(): void {
    zindo()?.loadFeedAd?.({ feedKey: this.#feedKey, width: 1000, height: 600 });
  }
  showFeedAd(): void {
    zindo()?.showFeedAd?.({ feedKey: this.#feedKey, x: 0, y: 300 });
  }
  closeFeedAd(): void {
    zindo()?.closeFeedAd?.({ feedKey: this.#feedKey });
  }
}
