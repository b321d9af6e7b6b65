/*
 * Takes a banner from request to screen through the client's callbacks: `getBanner` yields a key,
 * the key loads the banner, and a successful load shows it if it is still wanted. Later calls to
 * show or hide need only the key. The rest of the game follows along through the events for shown,
 * failed and closed.
 */
import { clock, screen } from '#engine';
import { Log, qel, WEvent } from '#framework';
import { zindo } from '#sdk';
import type { VideoRequest } from '../../ads/AdLemb.ts';
import { TorvaConst } from './TorvaConst.ts';

const { BannerInitState, BannerState } = TorvaConst;

/** Not every client tells when its banner is gone. */
const closesWithin = 1500;

/** The banner along the bottom: asked for once, then shown and closed by its key. Sizes are device pixels. */
export class BaseTorvaIosBannerLemb {
  /** What the client last told of it. */
  state = BannerState.Null;
  #initState = BannerInitState.Null;
  #height: number;
  /**
   * Only then is the last request kept; without it `refreshBanner` ends at the logged error in
   * `initBanner`.
   */
  #canRefresh: boolean;
  #key?: string;
  #last?: { request: VideoRequest; onShown?: () => void };
  /** It may be hidden again before it has loaded. */
  #isWanted = false;

  constructor({ height = 300, canRefresh = false } = {}) {
    this.#height = height;
    this.#canRefresh = canRefresh;
  }

  isBannerInitFinish(): boolean {
    return this.#initState === BannerInitState.InitFinish;
  }
  showBanner(request: VideoRequest, onShown?: () => void): void {
    this.#isWanted = true;
    if (!this.isBannerInitFinish()) return this.initBanner(request, onShown);
    // With the key at hand the caller is told at once; on the first request `onShown` waits for
    // `showCallback`.
    onShown?.();
    this.#show();
  }
  hideBanner(_request: VideoRequest, onHidden?: () => void): void {
    this.#isWanted = false;
    onHidden?.();
    // Without a key there is nothing to close, so the banner counts as closed right away.
    // `#loaded` deals with a load that ends later.
    if (this.isBannerInitFinish()) this.#close();
    else this.#closed();
  }
  refreshBanner(): void {
    this.initBanner(this.#last?.request, this.#last?.onShown);
  }

  initBanner(request?: VideoRequest, onShown?: () => void): void {
    if (!request) return Log.error('BaseTorvaIosBannerLemb param == null');
    if (this.#canRefresh) this.#last = { request, onShown };
    zindo()?.getBanner?.({
      loc: 'banner',
      callback: ({ bannerKey }) => {
        this.#key = bannerKey;
        this.#initState = BannerInitState.InitFinish;
        // The width is converted to device pixels, while `#height` already is in them.
        zindo()?.loadBannerAd?.({ bannerKey, width: screen.window.width * screen.density, height: this.#height });
      },
      loadCallback: result => this.#loaded(result),
      showCallback: () => {
        this.state = BannerState.ShowFinish;
        onShown?.();
        qel.EventLemb.emit(WEvent.BannerSdkShowSuccess);
      },
      closeCallback: this.#closed,
    });
  }
  #loaded(result: { c: number }): void {
    if (!this.#isWanted) return this.#close();
    this.state = result.c === 0 ? BannerState.LoadFinish : BannerState.Null;
    if (result.c === 0) return this.#show();
    Log.error('BaseTorvaIosBannerLemb 加载广告失败,无法显示广告', JSON.stringify(result));
    qel.EventLemb.emit(WEvent.BannerShowError);
  }
  #show(): void {
    // `y` is the top edge: a window 800 high at density 3 gives 2400, less 300 is 2100.
    zindo()?.showBannerAd?.({ bannerKey: this.#key, x: 0, y: screen.window.height * screen.density - this.#height });
  }
  #close(): void {
    // Set before the client is asked, so the close is reported even where `closeBannerAd` does not
    // exist.
    clock.after(closesWithin, this.#closed);
    zindo()?.closeBannerAd?.({ bannerKey: this.#key });
  }
  /**
   * An arrow function, since the clock and the client call it without its object.
   */
  #closed = (): void => {
    this.state = BannerState.Close;
    qel.EventLemb.emit(WEvent.BannerSdkBannerClose);
  };
}
