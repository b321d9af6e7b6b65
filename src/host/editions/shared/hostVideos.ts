import { guarded } from '#engine';
import { Log } from '#framework';
import { reportAd } from '../../ads/reportAd.ts';
import type { Edition, VideoNews } from '../../edition.ts';
import { runtime } from '../../runtime.ts';

/** A host that keeps failing is not asked for ever. */
const mostRetries = 5;
const noAdToFill = 50002;

interface Ad {
  isRefused: boolean;
  forget(): void;
}

/** The rewarded videos of TT and KS, which may hand out the same ad object each time. */
export const hostVideos = (host: 'tt' | 'ks', adUnitId: string): Edition['playVideo'] => {
  /** Those that may still be watched: a host may play an earlier one, and refuse the last. */
  const open = new Set<Ad>();
  let tellLast: (how: VideoNews) => void;
  return tell => {
    tellLast = tell;
    for (const ad of open) if (ad.isRefused) ad.forget();
    const video = runtime(host)!.createRewardedVideoAd({ adUnitId });
    let shows = 0;
    const refuse = () => {
      ad.isRefused = true;
      tell('none');
    };
    const show = async () => {
      const number = ++shows;
      try {
        Log.log('广告加载成功', await video.show());
        tell('shown');
      } catch (error) {
        const hasNone = (error as { errCode?: number } | undefined)?.errCode === noAdToFill;
        Log.error(host === 'ks' ? '广告组件加载出现问题' : hasNone ? '没有可用的广告' : '视频显示失败', error);
        // an error that the ad itself reported has begun another try
        if (number === shows) refuse();
      }
    };
    const isLast = () => open.has(ad) && tellLast === tell;
    const onLoad = () => isLast() && reportAd('load');
    const onClose = (result?: { isEnded?: boolean }) => {
      if (!open.has(ad)) return;
      for (const each of open) each.forget();
      if (result?.isEnded) reportAd('close');
      else if (host === 'ks') reportAd('cancel');
      tellLast(result?.isEnded ? 'watched' : 'closed');
    };
    const onError = (error: unknown) => {
      if (!isLast()) return;
      Log.error('AdLemb', error);
      if (shows <= mostRetries) show();
      else refuse();
    };
    const ad: Ad = {
      isRefused: false,
      forget() {
        open.delete(ad);
        guarded('Forgetting an ad', () => {
          video.offLoad?.(onLoad);
          video.offClose?.(onClose);
          video.offError?.(onError);
          video.destroy?.();
        });
      },
    };
    open.add(ad);
    video.onLoad(onLoad);
    video.onClose(onClose);
    if (host === 'ks') video.onError(onError);
    reportAd('show');
    show();
  };
};
