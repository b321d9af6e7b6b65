import { ChnVerList, DaskUtils } from '#framework';
import { PlatformUtils, QelConst } from '../../PlatformUtils.ts';
import { torvaHosts } from '../../torva/TorvaLemb.ts';
import { installNative } from '../shared/NativePlatform.ts';
import { TorvaAndroidCLemb } from './TorvaAndroidCLemb.ts';

/** One edition for live shows, one without ads. */
export const install = (edition: 'android' | 'android_live'): void => {
  installNative();
  if (edition === 'android_live') {
    QelConst.IsAndroidZhiBo = true;
    DaskUtils.hostChannel = ChnVerList.androiddylive;
  } else {
    QelConst.IsEmptyPackage = true;
    DaskUtils.hostChannel = { ...ChnVerList.native, chn: import.meta.env.VITE_CHANNEL ?? '' };
    torvaHosts.push({ isHere: PlatformUtils.isAndroid, controller: TorvaAndroidCLemb });
  }
};
