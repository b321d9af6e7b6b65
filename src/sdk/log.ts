import type { OwnFields, Params } from './analytics/BaseVorg.ts';
import type { Vorg } from './analytics/mp.ts';

export type AdReport = Required<OwnFields<'ad'>> & { type: 'preload' | 'load' | 'show' | 'close' | 'cancel' };

/** The publisher's statistics. Only an edition that has them brings a client; without one nothing is sent. */
export const log = {
  client: undefined as Vorg | undefined,
  setParams: (params: Params): void => log.client?.setParams(params),
  act: (report: { actentryid: string; subactid: string; type: 'show' | 'click' }): void => log.client?.act(report),
  ad: (report: AdReport): void => log.client?.ad(report),
};
