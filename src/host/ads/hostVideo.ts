import { Log } from '#framework';
import type { AdReport } from '#sdk';
import { runtime } from '../runtime.ts';

/** A host that keeps failing is not asked for ever. */
const mostRetries = 5;
const noAdToFill = 50002;

/** Plays a host app's own rewarded video. It answers only when the video was watched to its end. */
export const playHostVideo = (
  host: 'tt' | 'ks',
  adUnitId: string,
  report: (step: AdReport['type']) => void,
  done: () => void,
): void => {
  const video = runtime(host)!.createRewardedVideoAd({ adUnitId });
  const show = (fail: (error: any) => void, success?: (result: unknown) => void) => video.show().then(success, fail);
  video.onLoad(() => report('load'));
  video.onClose(({ isEnded }) => {
    video.destroy?.();
    if (isEnded) {
      report('close');
      done();
    } else if (host === 'ks') report('cancel');
  });
  const fail = (error: any) => Log.error('广告组件加载出现问题', error);
  let retries = 0;
  if (host === 'ks')
    video.onError(({ errCode, errMsg }) => {
      Log.error('AdLemb', errCode, errMsg);
      if (retries++ < mostRetries) show(fail, result => Log.log('广告加载成功', result));
    });
  report('show');
  show(
    host === 'ks' ? fail : error => Log.error(error?.errCode === noAdToFill ? '没有可用的广告' : '视频显示失败', error),
  );
};
