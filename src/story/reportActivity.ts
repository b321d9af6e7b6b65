import { AdData } from '#host';
import { log } from '#sdk';

/** Some hosts' editions count who comes to an entry and what is tapped there. */
export const reportActivity = (actentryid: string, type: 'show' | 'click', subactid: number | '' = ''): void => {
  const { isKS, isTT, ks_tavik, ks_lunor, ks_pesk } = AdData;
  if (isKS || isTT || ks_tavik || ks_lunor || ks_pesk) log.act({ actentryid, subactid: `${subactid}`, type });
};
