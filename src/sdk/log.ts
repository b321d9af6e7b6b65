export interface AdReport {
  type: 'preload' | 'load' | 'show' | 'close' | 'cancel';
  code: string;
  codeinfo: string;
  pagetype: string;
  gametype: string;
  adslot: string;
  adunitid: string;
  adbatchid: string;
  ecpm: string;
}

/** The publisher's statistics. This edition has no address for them, so nothing is sent. */
export const log = {
  setParams(_params: Record<string, string>): void {},
  ad(_report: AdReport): void {},
};
