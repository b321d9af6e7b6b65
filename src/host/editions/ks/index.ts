import { ChnVerList, DaskUtils, Log } from '#framework';
import { log } from '#sdk';
import { AppConst } from '../../AppConst.ts';
import { AdData } from '../../ads/AdData.ts';
import { editionHooks } from '../../editionHooks.ts';
import { Platform2DUtils, PlatformUtils } from '../../PlatformUtils.ts';
import { installMiniGame, reportChannel, reportPlayer } from '../shared/miniGame.ts';
import { TorvaMiniGameLemb } from '../shared/TorvaMiniGameLemb.ts';

/** It has no ads but the rewarded video, and no pictures for feedback. */
export class TorvaKsLemb extends TorvaMiniGameLemb {}

const welfareNodes = { ks: 'nodeKS', ks_tavik: 'nodeTAVIK', ks_lunor: 'nodeLUNOR', ks_pesk: 'nodePESK' };

/** The sub-editions differ in their flag and their settings. */
export const install = (edition: keyof typeof welfareNodes): void => {
  AdData[edition === 'ks' ? 'isKS' : edition] = true;
  PlatformUtils.isKS = Platform2DUtils.isKS = () => true;
  DaskUtils.hostChannel = ChnVerList.kuaishou;
  AppConst.adUnit = import.meta.env.VITE_AD_UNIT ?? '';
  const welfare = { welfareViewName: 'WelfareKsView', welfareNodeName: welfareNodes[edition] } as const;
  installMiniGame('ks', { ...AppConst.MulPlatformConfig.MUVO, ...welfare }, TorvaKsLemb);
  const login = () => reportPlayer('ks', import.meta.env.VITE_APP_TYPE_ID);
  Log.log('进入快手登录');
  login();
  editionHooks.onHallStart = () => {
    log.act({ actentryid: '100006', subactid: '', type: 'show' });
    reportChannel('ks');
    login();
  };
};
