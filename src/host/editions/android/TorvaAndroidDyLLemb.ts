import { zindo } from '#sdk';
import { BaseTorvaIosBannerLemb } from '../shared/BaseTorvaIosBannerLemb.ts';
import { TorvaAds } from '../shared/TorvaAds.ts';
import { TorvaNativeLemb } from '../shared/TorvaNativeLemb.ts';

/** For the client of the live shows, which logs in apart from its start. The live edition plays without it so far. */
export class TorvaAndroidDyLLemb extends TorvaNativeLemb {
  ads = new TorvaAds(new BaseTorvaIosBannerLemb({ height: 250 }));

  initialize(): void {
    this.initSdk('', () => this.requireLogin());
  }
  requireLogin(): void {
    this.keepTrying(
      '登录失败',
      (sdk, answers) => sdk.login?.(answers),
      result => this.acceptInitResult(result),
    );
  }

  feedBack(): void {
    zindo()?.feedbackApply?.({ rating: '', feedbackType: 'FEEDBACK' });
  }
}
