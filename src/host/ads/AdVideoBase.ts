import { clock } from '#engine';
import { Log, qel, Toast } from '#framework';
import { PlatformUtils, QelConst } from '../PlatformUtils.ts';
import type { VideoRequest } from './AdLemb.ts';

/** Plays videos through the publisher's service; the answer goes to the latest request. */
export class AdVideoBase {
  #request: VideoRequest = {};

  show(request: VideoRequest): boolean {
    this.#request = request;
    this.play(request);
    return true;
  }
  protected play(request: VideoRequest): void {
    qel.TorvaLemb.showRewardVideo(
      request,
      isRewarded => this.onClose(isRewarded),
      error => this.onError(error),
    );
  }

  protected onClose(isRewarded: boolean): void {
    Log.log('AdVideoBase onClose', isRewarded);
    try {
      this.#request.callback?.(isRewarded);
      if (isRewarded) this.#endInLevel();
    } catch (error) {
      Log.error('AdVideoBase ************ onClose error: ', error);
    }
  }
  protected onError(error?: { tips?: string } | null): void {
    Log.log('AdVideoBase 广告报错：', error);
    this.#request.callback?.(false);
    if (error) this.#endInLevel();
    Toast.show(error?.tips || '广告还在准备中，请稍后再试', 2);
  }
  #endInLevel(): void {
    if (qel.SceneLemb.isSceneInLevel()) qel.RecorderLemb.dotRecordRewardAdInLevelEnd();
  }
}

/** Where there are no videos, each one counts as watched a moment later. */
class AdVideoDebug extends AdVideoBase {
  protected play(): void {
    clock.after(0, () => this.onClose(true));
  }
}

export const createVideo = (): AdVideoBase => {
  const { isDebug, isKS, isWechat, isTT, isIOS, isAndroid } = PlatformUtils;
  const hasVideos = !QelConst.IsEmptyPackage && !isDebug() && [isKS, isWechat, isTT, isIOS, isAndroid].some(is => is());
  return hasVideos ? new AdVideoBase() : new AdVideoDebug();
};
