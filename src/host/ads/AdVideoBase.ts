/*
 * Plays a rewarded video and hands its outcome to the request's callback. createVideo chooses the
 * player: the base class goes through TorvaLemb and ends in onClose or onError, the debug one goes
 * directly to onClose with a reward.
 */
import { clock } from '#engine';
import { Log, qel, Toast } from '#framework';
import { PlatformUtils, QelConst } from '../PlatformUtils.ts';
import type { VideoRequest } from './AdLemb.ts';

export const noVideo = '广告还在准备中，请稍后再试';

/** Plays videos through the publisher's service, which answers each request once. */
export class AdVideoBase {
  show(request: VideoRequest): boolean {
    qel.TorvaLemb.showRewardVideo(
      request,
      isRewarded => this.onClose(request, isRewarded),
      error => this.onError(request, error),
    );
    return true;
  }

  protected onClose({ callback }: VideoRequest, isRewarded: boolean): void {
    Log.log('AdVideoBase onClose', isRewarded);
    try {
      callback?.(isRewarded);
      // Comes after the callback, so a callback that throws leaves the end unrecorded; the error
      // is logged below.
      if (isRewarded) this.#endInLevel();
    } catch (error) {
      Log.error('AdVideoBase ************ onClose error: ', error);
    }
  }
  protected onError({ callback }: VideoRequest, error?: { tips?: string } | null): void {
    Log.log('AdVideoBase 广告报错：', error);
    // The game hears of the refusal before the player sees the toast. Without an error, or with
    // empty tips, the toast shows the general text.
    callback?.(false);
    if (error) this.#endInLevel();
    Toast.show(error?.tips || noVideo, 2);
  }
  #endInLevel(): void {
    if (qel.SceneLemb.isSceneInLevel()) qel.RecorderLemb.dotRecordRewardAdInLevelEnd();
  }
}

/** Where there are no videos, each one counts as watched a moment later. */
class AdVideoDebug extends AdVideoBase {
  show(request: VideoRequest): boolean {
    clock.after(0, () => this.onClose(request, true));
    return true;
  }
}

export const createVideo = (): AdVideoBase => {
  const { isDebug, isKS, isWechat, isTT, isIOS, isAndroid } = PlatformUtils;
  // The checks can be taken out of PlatformUtils and called bare because they do not use this. One
  // true answer is enough, but the empty package gets no videos even on Android.
  const hasVideos = !QelConst.IsEmptyPackage && !isDebug() && [isKS, isWechat, isTT, isIOS, isAndroid].some(is => is());
  return hasVideos ? new AdVideoBase() : new AdVideoDebug();
};
