import { ChnVerList, DaskUtils } from '#framework';
import { AppConst } from '../../AppConst.ts';
import { AdData } from '../../ads/AdData.ts';
import { editionHooks } from '../../editionHooks.ts';
import { PlatformUtils } from '../../PlatformUtils.ts';
import { installMiniGame, reportChannel, reportPlayer } from '../shared/miniGame.ts';
import { TorvaTTLemb } from './TorvaTTLemb.ts';

export const install = (): void => {
  AdData.isTT = true;
  PlatformUtils.isTT = () => true;
  DaskUtils.hostChannel = ChnVerList.tt;
  AppConst.adUnit = import.meta.env.VITE_AD_UNIT ?? '';
  installMiniGame('tt', AppConst.MulPlatformConfig.TT, TorvaTTLemb);
  reportPlayer('tt');
  editionHooks.onHallStart = () => reportChannel('tt');
};
