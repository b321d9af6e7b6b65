import type { Fields } from './host.ts';

/** A list whose items may be ranges: [[3, 5], 7] gives 3, 4, 5, 7. */
const expanded = (list: unknown[]): unknown[] =>
  list.flatMap(item => {
    if (!Array.isArray(item)) return [item];
    const [from, to] = item;
    return from && to ? Array.from({ length: to - from + 1 }, (_, i) => from + i) : [];
  });

/** What the service has set for this game. It comes with each login; a "loc" is a place that gives a reward. */
export class SdkServerConf {
  /** 1 while the host reviews the game. */
  auditStatus?: number;
  shareStatus?: number;
  banner?: Fields;
  targetAppInfo: Fields = {};
  locArr: string[] = [];
  gameValue: Record<string, Fields> = {};
  /** What is not to be reported, by the field of the report. */
  ignored: Record<'guide_id' | 'stage' | 'module', unknown[]> = { guide_id: [], stage: [], module: [] };
  #byLoc = { share_conf: new Map(), ad_conf: new Map(), loc_conf: new Map() };

  initConf(conf: Fields): void {
    for (const [list, entries] of Object.entries(this.#byLoc))
      for (const entry of conf[list] ?? []) entries.set(entry.loc, entry);
    for (const entry of conf.game_conf ?? []) this.gameValue[entry.key] = entry;
    for (const { loc } of conf.loc_conf ?? []) this.locArr.push(loc);
    this.auditStatus = conf.audit_status;
    this.shareStatus = conf.share_status;
    this.banner = conf.banner_conf;
    this.targetAppInfo = conf.target_app_info ?? {};
  }
  setIgnoreModuleEvents(): void {
    const listOf = (key: string, earlier: unknown[]) => this.gameValue[key]?.value?.[key] ?? earlier;
    const { guide_id, stage, module } = this.ignored;
    this.ignored = {
      guide_id: expanded(listOf('ignore_new_user_guide', guide_id)),
      stage: expanded(listOf('ignore_stage', stage)),
      module: listOf('ignore_module_events', module),
    };
  }

  getGameConf = (keys: string[]): Fields =>
    Object.fromEntries(keys.filter(key => this.gameValue[key]).map(key => [key, this.gameValue[key].value]));
  getShareConfig = (loc?: string): Fields | undefined => (loc ? this.#byLoc.share_conf.get(loc) : {});
  getADConfig = (loc?: string): Fields | undefined => (loc ? this.#byLoc.ad_conf.get(loc) : {});
  getLocConfig = (loc?: string): Fields | undefined => (loc ? this.#byLoc.loc_conf.get(loc) : {});
}
