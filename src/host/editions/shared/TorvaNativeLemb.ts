import { clock } from '#engine';
import { Log, looseEqual, qel } from '#framework';
import { type InitResult, zindo } from '#sdk';
import type { VideoRequest } from '../../ads/AdLemb.ts';
import { BaseTorvaHostLemb } from './BaseTorvaHostLemb.ts';
import { locOf } from './TorvaAds.ts';

/** Milliseconds after which the game begins without the client. What that says later still counts. */
const patience = 10_000;

/** The controller in a native app, on the client that its wrapper brings. */
export class TorvaNativeLemb extends BaseTorvaHostLemb {
  protected guideKey = 'guideID';

  /** The wrapper's client knows its servers itself. */
  protected initSdk(chn: string, done: (result: unknown) => void): void {
    Log.log('sdk初始化');
    const params = { chn, debug: false, host: '', debugHost: '', resourceHost: '' };
    this.keepTrying('初始化失败', (sdk, answers) => sdk.init?.({ ...params, ...answers }), done);
    clock.after(patience, () => this.announce());
  }

  protected acceptPlayer({ hashed_uid, conf }: InitResult): void {
    Log.log('初始化登陆成功：');
    qel.ServerLemb.setUUID(hashed_uid);
    if (conf) qel.ServerLemb.setElderIn(looseEqual(conf.audit_status, 1));
    else Log.error('BaseTorvaInitLemb 找不到配置 audit_status = null');
  }

  showRewardVideo(
    request: VideoRequest,
    onClose?: (isRewarded: boolean) => void,
    onError?: (error: any) => void,
  ): void {
    const loc = locOf(request);
    if (!loc) return;
    let isVerified = false;
    zindo()?.showRewardVideo?.({
      loc,
      onAdverify: () => (isVerified = true),
      onClose: () => onClose?.(isVerified),
      onError: error => onError?.(error),
    });
  }
}
