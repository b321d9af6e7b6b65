import { ChnVerList } from '#framework';
import type { Edition } from '../../edition.ts';
import { native } from '../shared/NativePlatform.ts';
import { TorvaAndroidCLemb } from './TorvaAndroidCLemb.ts';

/** One edition for live shows, one without ads. */
export const install = (name: 'android' | 'android_live'): Edition => ({
  ...native(),
  name,
  ...(name === 'android_live'
    ? { channel: ChnVerList.androiddylive, controller: undefined }
    : {
        channel: { ...ChnVerList.native, chn: import.meta.env.VITE_CHANNEL ?? '' },
        controller: TorvaAndroidCLemb,
      }),
});
