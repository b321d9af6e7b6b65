import { ChnVerList, DaskUtils } from '#framework';
import { installNative } from '../shared/NativePlatform.ts';

export const install = (): void => {
  installNative();
  DaskUtils.hostChannel = ChnVerList.ios;
};
