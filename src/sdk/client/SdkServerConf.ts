import type { GameConfigEntry } from '#framework';
import type { ServerConf } from './replies.ts';

/** The fields of reports by which the service drops some. */
export type Reported = 'guide_id' | 'stage' | 'module';

/** Whether a list names a value. Its items may be ranges: [[3, 5], 7] names 3, 4, 5 and 7. */
const isIn = (list: unknown[], value: unknown): boolean =>
  list.some(item => {
    if (!Array.isArray(item)) return item === value;
    const [from, to] = item;
    return from && to && typeof value === 'number' && from <= value && value <= to;
  });

/** The last that was set for a place. */
const lookUp = <Entry extends { loc: string }>(entries: Entry[], loc?: string): Partial<Entry> | undefined =>
  loc ? entries.findLast(entry => entry.loc === loc) : {};

/** What the service has set for this game. Each login adds to it, and replaces what it names again. */
export class SdkServerConf {
  /** 1 while the host reviews the game. */
  auditStatus?: number | string;
  shareStatus?: number;
  banner?: unknown;
  targetAppInfo: ServerConf['target_app_info'] = {};
  gameValue: Record<string, GameConfigEntry> = {};
  /** What is not to be reported, by the field of the report. */
  #ignored: Record<Reported, unknown[]> = { guide_id: [], stage: [], module: [] };
  #shares: ServerConf['share_conf'] = [];
  #ads: ServerConf['ad_conf'] = [];
  #locations: ServerConf['loc_conf'] = [];

  initConf(conf: ServerConf): void {
    this.#shares.push(...conf.share_conf);
    this.#ads.push(...conf.ad_conf);
    this.#locations.push(...conf.loc_conf);
    for (const entry of conf.game_conf ?? []) this.gameValue[entry.key] = entry;
    this.auditStatus = conf.audit_status;
    this.shareStatus = conf.share_status;
    this.banner = conf.banner_conf;
    this.targetAppInfo = conf.target_app_info;
  }
  setIgnoreModuleEvents(): void {
    const listOf = (key: string, earlier: unknown[]): unknown[] => {
      const list = this.gameValue[key]?.value?.[key];
      return Array.isArray(list) ? list : earlier;
    };
    const { guide_id, stage, module } = this.#ignored;
    this.#ignored = {
      guide_id: listOf('ignore_new_user_guide', guide_id),
      stage: listOf('ignore_stage', stage),
      module: listOf('ignore_module_events', module),
    };
  }
  isIgnored(field: Reported, value: unknown): boolean {
    return isIn(this.#ignored[field], value);
  }

  getGameConf = (keys: string[]): Record<string, unknown> =>
    Object.fromEntries(keys.filter(key => this.gameValue[key]).map(key => [key, this.gameValue[key].value]));
  get locArr(): string[] {
    return this.#locations.map(({ loc }) => loc);
  }
  getShareConfig = (loc?: string) => lookUp(this.#shares, loc);
  getADConfig = (loc?: string) => lookUp(this.#ads, loc);
  getLocConfig = (loc?: string) => lookUp(this.#locations, loc);
}
