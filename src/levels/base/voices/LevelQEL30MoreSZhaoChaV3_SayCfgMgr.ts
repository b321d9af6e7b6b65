/*
 * Completes a level's spoken lines in place and finds them again by id or name. The default bubble
 * has to be known first, because it is written into the rows as they are set.
 */
import type { Component, Node } from '#engine';
import { Log, looseEqual } from '#framework';
import { WriteLevel_Utils_Audio } from '../../mixins/sounds/WriteLevel_Utils_Audio.ts';
import { type SayId, type SayRow, usualSeconds } from './sayRows.ts';

const noSuchClip = '音效名字错误!!! 当soundTime等于-2时, name必须是有效的音效名字。———— 暂时使用默认值，请立即改正';
const noClips = '音效名字为空, 或者没有“WriteLevel_Utils_Audio”组件!!! ———— 暂时使用默认值，请立即改正';

/** The spoken lines of a level, with all that they leave out filled in. */
export class LevelQEL30MoreSZhaoChaV3_SayCfgMgr {
  readonly #audio: WriteLevel_Utils_Audio | null;
  #rows: SayRow[] = [];
  #defaultBubble: Node | null = null;

  constructor(level: Component) {
    this.#audio = level.getComponent(WriteLevel_Utils_Audio);
  }

  /** Before the rows. */
  setDefaultBubble(bubble: Node | null = null): void {
    this.#defaultBubble = bubble;
  }
  setSayCfg(rows: SayRow[]): void {
    // These are the caller's own objects, not copies, so whatever is later changed in a found row
    // stays changed.
    this.#rows = rows;
    for (const row of rows) {
      row.id ??= null;
      row.delay ??= 0;
      row.needShowBubble ??= true;
      row.isLoop ??= false;
      row.isBreak ??= true;
      row.bubble ??= this.#defaultBubble;
      // Turns −2 into the clip's length here, so later lookups with the row's time just get the
      // number back.
      row.soundTime = this.getSafeSoundTime(row.id, row.soundTime, row.name);
    }
  }
  getSayCfg(): SayRow[] {
    return this.#rows;
  }

  getDataByID(id: SayId | null | undefined): SayRow | null {
    return this._getDataByKey(id, 'id');
  }
  getDataByName(name: string): SayRow | null {
    return this._getDataByKey(name, 'name');
  }
  _getDataByKey(value: unknown, field: keyof SayRow): SayRow | null {
    // Of several rows with the same value the first wins.
    const row = this.#rows.find(row => looseEqual(row[field], value));
    if (!row) Log.warn('LevelQEL30MoreSZhaoChaV3_SayCfgMgr >> _getDataByKey: ', value, ' is null');
    return row ?? null;
  }

  getSafeSoundTime(id: SayRow['id'], soundTime?: number | null, name?: string, fallback = usualSeconds): number {
    // −2 asks for the length of the clip; a missing time or −1 gets the fallback; the rest, 0
    // included, pass unchanged.
    if (soundTime !== -2) return soundTime == null || soundTime === -1 ? fallback : soundTime;
    const seconds = name && this.#audio?.getDurationByName(name);
    if (!seconds) Log.error('id:', id, name && this.#audio ? noSuchClip : noClips);
    // A length of 0 counts as no clip and gets the fallback too.
    return seconds || fallback;
  }
}
