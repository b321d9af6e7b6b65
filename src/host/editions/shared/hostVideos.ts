import { Log } from '#framework';
import { reportAd } from '../../ads/reportAd.ts';
import type { Edition } from '../../edition.ts';
import { runtime } from '../../runtime.ts';

/** A host that keeps failing is not asked for ever. */
const mostRetries = 5;
const noAdToFill = 50002;

/** The rewarded videos of TT and KS, which may hand out the same ad object each time. */
export const hostVideos = (host: 'tt' | 'ks', adUnitId: string): Edition['playVideo'] => {
  let forgetLast = () => {};
  return tell => {
    forgetLast();
    const video = runtime(host)!.createRewardedVideoAd({ adUnitId });
    let isOver = false;
    let shows = 0;
    const show = async () => {
      const number = ++shows;
      try {
        Log.log('广告加载成功', await video.show());
        tell('shown');
      } catch (error) {
        const hasNone = (error as { errCode?: number } | undefined)?.errCode === noAdToFill;
        Log.error(host === 'ks' ? '广告组件加载出现问题' : hasNone ? '没有可用的广告' : '视频显示失败', error);
        // an error that the ad itself reported has begun another try
        if (number === shows) tell('none');
      }
    };
    const onLoad = () => isOver || reportAd('load');
    const onClose = (result?: { isEnded?: boolean }) => {
      if (isOver) return;
      forgetLast();
      if (result?.isEnded) reportAd('close');
      else if (host === 'ks') reportAd('cancel');
      tell(result?.isEnded ? 'watched' : 'closed');
    };
    const onError = (error: unknown) => {
      if (isOver) return;
      Log.error('AdLemb', error);
      if (shows <= mostRetries) show();
      else tell('none');
    };
    forgetLast = () => {
      if (isOver) return;
      isOver = true;
      video.offLoad?.(onLoad);
      video.offClose?.(onClose);
      video.offError?.(onError);
      video.destroy?.();
    };
    video.onLoad(onLoad);
    video.onClose(onClose);
    if (host === 'ks') video.onError(onError);
    reportAd('show');
    show();
  };
};
