import type { GameConfigEntry } from '#framework';
import type { ServerConf } from './replies.ts';

/** A list whose items may be ranges: [[3, 5], 7] gives 3, 4, 5, 7. */
const expanded = (list: unknown[]): unknown[] =>
  list.flatMap(item => {
    if (!Array.isArray(item)) return [item];
    const [from, to] = item;
    return from && to ? Array.from({ length: to - from + 1 }, (_, i) => from + i) : [];
  });

/** The settings by their locations. A later login replaces some, and keeps the others. */
class ByLoc<Entry extends { loc: string }> {
  #entries = new Map<string, Entry>();

  add(entries: Entry[]): void {
    for (const entry of entries) this.#entries.set(entry.loc, entry);
  }
  get = (loc?: string): Partial<Entry> | undefined => (loc ? this.#entries.get(loc) : {});
}

/** What the service has set for this game. It comes with each login. */
export class SdkServerConf {
  /** 1 while the host reviews the game. */
  auditStatus?: number | string;
  shareStatus?: number;
  banner?: unknown;
  targetAppInfo: ServerConf['target_app_info'] = {};
  locArr: string[] = [];
  gameValue: Record<string, GameConfigEntry> = {};
  /** What is not to be reported, by the field of the report. */
  ignored: Record<'guide_id' | 'stage' | 'module', unknown[]> = { guide_id: [], stage: [], module: [] };
  #shares = new ByLoc<ServerConf['share_conf'][number]>();
  #ads = new ByLoc<ServerConf['ad_conf'][number]>();
  #locations = new ByLoc<ServerConf['loc_conf'][number]>();

  initConf(conf: ServerConf): void {
    this.#shares.add(conf.share_conf);
    this.#ads.add(conf.ad_conf);
    this.#locations.add(conf.loc_conf);
    for (const entry of conf.game_conf ?? []) this.gameValue[entry.key] = entry;
    this.locArr.push(...conf.loc_conf.map(({ loc }) => loc));
    this.auditStatus = conf.audit_status;
    this.shareStatus = conf.share_status;
    this.banner = conf.banner_conf;
    this.targetAppInfo = conf.target_app_info;
  }
  setIgnoreModuleEvents(): void {
    const listOf = (key: string, earlier: unknown[]): unknown[] => this.gameValue[key]?.value?.[key] ?? earlier;
    const { guide_id, stage, module } = this.ignored;
    this.ignored = {
      guide_id: expanded(listOf('ignore_new_user_guide', guide_id)),
      stage: expanded(listOf('ignore_stage', stage)),
      module: listOf('ignore_module_events', module),
    };
  }

  getGameConf = (keys: string[]): Record<string, unknown> =>
    Object.fromEntries(keys.filter(key => this.gameValue[key]).map(key => [key, this.gameValue[key].value]));
  getShareConfig = this.#shares.get;
  getADConfig = this.#ads.get;
  getLocConfig = this.#locations.get;
}
