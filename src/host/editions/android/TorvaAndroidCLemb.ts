import { TorvaAds } from '../shared/TorvaAds.ts';
import { TorvaNativeLemb } from '../shared/TorvaNativeLemb.ts';

/** The controller of the Android edition without ads. */
export class TorvaAndroidCLemb extends TorvaNativeLemb {
  ads = new TorvaAds();

  initialize(): void {
    this.initSdk(import.meta.env.VITE_CHANNEL ?? '', result => this.acceptInitResult(result));
  }

  refreshBanner(): void {}
}
