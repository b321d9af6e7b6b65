import { ChnVerList, DaskUtils, Log } from '#framework';
import { AppConst } from '../../AppConst.ts';
import { Platform2DUtils, PlatformUtils } from '../../PlatformUtils.ts';
import { BaseTorvaPlatformLemb } from '../../torva/BaseTorvaPlatformLemb.ts';
import { installMiniGame } from '../shared/miniGame.ts';
import { TorvaAds } from '../shared/TorvaAds.ts';
import { TorvaMiniGameLemb } from '../shared/TorvaMiniGameLemb.ts';

/** It sends neither feedback nor the steps of modules. */
export class TorvaWXLemb extends TorvaMiniGameLemb {
  ads = new TorvaAds();
  feedbackBevo = BaseTorvaPlatformLemb.prototype.feedbackBevo;

  dotModuleIndex(module: string, index: number, printKey = ''): void {
    Log.pLog('BaseTorvaPlatformLemb dotModuleIndex Subclass override', module, index, printKey);
  }
}

export const install = (): void => {
  PlatformUtils.isWechat = Platform2DUtils.isWechat = () => true;
  DaskUtils.hostChannel = ChnVerList.wx;
  installMiniGame('wx', { ...AppConst.MulPlatformConfig.MUVO, versionKey: 'wx' }, TorvaWXLemb);
};
