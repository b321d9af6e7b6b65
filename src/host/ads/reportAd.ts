import { TimeUtils } from '#framework';
import { type AdReport, log } from '#sdk';
import { edition } from '../edition.ts';
import { AdData } from './AdData.ts';

/** Tells the statistics how far a rewarded video has come. */
export const reportAd = (type: AdReport['type']): void => {
  AdData.ADCount ||= TimeUtils.getCurTimeStr();
  log.ad({
    type,
    code: '0',
    codeinfo: '0',
    pagetype: AdData.ADStr,
    gametype: '',
    adslot: '激励',
    adunitid: edition.adUnit,
    adbatchid: AdData.ADCount,
    ecpm: '',
  });
};
