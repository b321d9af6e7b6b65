import type { GameConfigEntry } from '#framework';

export interface Answers<Result = unknown> {
  success?: (result: Result) => void;
  fail?: (error: unknown) => void;
}

interface AccountConf {
  /** 1 while the host reviews the game. */
  audit_status?: number | string;
  game_conf?: GameConfigEntry[];
  user_labels?: string[];
}

/** What the service hands over when it has started. It carries the session: never log it whole. */
export interface InitResult {
  hashed_uid?: string;
  conf?: AccountConf;
  userConf?: { hashed_uid?: string; conf?: AccountConf; asset?: any };
}

/** The publisher's service. Which operations its client has depends on the host. */
export interface Zindo {
  reportEnterStage(options: { stage: number } & Answers): void;
  reportEndStage(options: { stage: number; status: 0 | 1 } & Answers): void;
  reportModuleEnter(options: { module: string } & Answers): void;
  reportModuleAction(options: { module: string; index: number } & Answers): void;
  reportModuleExit(options: { module: string } & Answers): void;
  request(options: { method: 'GET' | 'POST'; url: string; data: unknown; crypto: boolean } & Answers): void;
  getServeTime(options: Answers<number | string>): void;
  getUserLabels(options: Answers<{ labels?: string[] }>): void;
  getIpAndRegion(options: Answers): void;
  getRecentActiveTime(options: Answers<{ c: number; d?: { active_time?: number } }>): void;
}

/** The host or its wrapper supplies the client; a plain page has none. */
export const zindo = (): Partial<Zindo> | undefined => (globalThis as { ZindoSDK?: Partial<Zindo> }).ZindoSDK;
