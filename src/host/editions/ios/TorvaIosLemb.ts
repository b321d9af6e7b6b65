import { Log, qel } from '#framework';
import { zindo } from '#sdk';
import { BaseTorvaIosBannerLemb } from '../shared/BaseTorvaIosBannerLemb.ts';
import { TorvaAds } from '../shared/TorvaAds.ts';
import { TorvaNativeLemb } from '../shared/TorvaNativeLemb.ts';

/** Here a full-screen video doesn't silence the game by itself. */
class TorvaIosAds extends TorvaAds {
  showInterstitial(): void {
    Log.error('此平台没有插屏广告');
  }
  protected setShowing(isShowing: boolean): void {
    super.setShowing(isShowing);
    if (isShowing) qel.AudioCtrl.pauseMusic();
    else qel.AudioCtrl.resumeMusic();
  }
}

/** For the iOS client, which never says that it has started. The launch would wait for ever, so no edition takes it. */
export class TorvaIosLemb extends TorvaNativeLemb {
  ads = new TorvaIosAds(new BaseTorvaIosBannerLemb({ canRefresh: true }));

  initialize(): void {
    zindo()?.init?.({});
  }

  dotGameEnter(): void {}
  dotLevelEnter(): void {}
}
