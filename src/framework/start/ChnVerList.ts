const versions = {
  ios: '1.3.9',
  androiddylive: '1.57.0',
  /** Any other Android app; its edition's settings name the channel. */
  native: '1.20.0',
  wx: '1.83.1',
  tt: '2.6.2',
  webKol2: '1.57.0',
  webKol: '2.6.2',
  kuaishou: '1.2.2',
  debug: '1.0.0',
};

export interface ChnVer {
  chn: string;
  version: string;
}

/** The channels that the game is published in, each with the version that it shows there. */
export const ChnVerList = Object.fromEntries(
  Object.entries(versions).map(([chn, version]) => [chn, { chn, version }]),
) as Record<keyof typeof versions, ChnVer>;

export const DefaultChnVerKey = 'debug';
