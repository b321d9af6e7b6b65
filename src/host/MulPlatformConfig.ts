/** What is known about the game in one host's edition. */
export interface AppConfig {
  name: string;
  appId: string;
  /** The publisher's channel and servers; their client gets them at its start. */
  chn: string;
  host: string;
  debugHost: string;
  resourceHost: string;
  showBeiAn: boolean;
  beiAnStr: string;
  shareTopic: string[];
  versionKey: keyof typeof Version;
  logoName: string;
  welfareNodeName?: string;
  welfareViewName?: 'WelfareView' | 'WelfareKsView';
  /** The line of a software registration on the launch picture. */
  showRuanZhu?: boolean;
  ruanZhu?: string;
}

export const Version = {
  tt: '1.6.4',
  muvo: '5.0.3',
  dodazivav: '1.0.1',
  debug: '9.9.9',
  wx: '1.0.0',
  default: '1.0.0',
};

const common = {
  name: '雪岭镇',
  appId: '',
  chn: '',
  host: '',
  debugHost: '',
  resourceHost: '',
  showBeiAn: true,
  beiAnStr: '',
  shareTopic: ['小游戏', '雪岭镇'],
  welfareViewName: 'WelfareView' as const,
};

export const MulPlatformConfig = {
  TT: { ...common, versionKey: 'tt', logoName: 'sprLogo', welfareNodeName: 'nodeTT' },
  MUVO: { ...common, versionKey: 'muvo', logoName: '', welfareNodeName: 'nodeMUVO' },
  DODAZIVAV: { ...common, versionKey: 'dodazivav', logoName: '', welfareNodeName: 'nodeMUVO' },
  Debug: {
    ...common,
    appId: 'Debug',
    host: 'Debug',
    debugHost: 'Debug',
    resourceHost: 'Debug',
    versionKey: 'debug',
    logoName: 'sprLogo',
    welfareViewName: undefined,
  },
} satisfies Record<string, AppConfig>;
