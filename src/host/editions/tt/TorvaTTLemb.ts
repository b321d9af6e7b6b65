/*
 * The TT controller takes its ads from `TorvaAds`, only logs a request for an interstitial, and
 * passes the choice of a feedback image to the client.
 */
import { Log } from '#framework';
import { zindo } from '#sdk';
import type { VideoRequest } from '../../ads/AdLemb.ts';
import type { ImageRequest } from '../../torva/BaseTorvaPlatformLemb.ts';
import { TorvaAds } from '../shared/TorvaAds.ts';
import { lacking, TorvaMiniGameLemb } from '../shared/TorvaMiniGameLemb.ts';

export class TorvaTTLemb extends TorvaMiniGameLemb {
  ads = new TorvaAds();

  showInterstitial(request: VideoRequest): void {
    Log.log('TorvaTTInterstitial', request);
  }

  chooseFeedbackImageBevo({ success, fail }: ImageRequest): void {
    const sdk = zindo();
    // No client and a client without this call end alike in `fail`.
    if (!sdk?.chooseImage) return fail?.(lacking('chooseImage'));
    sdk.chooseImage({
      success,
      fail: error => {
        Log.error('TorvaTTLemb 选择图片错误,err = ', error);
        fail?.(error);
      },
    });
  }
}
