/*
 * Finds a row by name or id and passes it to the inherited `playByData`; if there is none, that
 * gets null and just logs a warning.
 */
import { looseEqual } from '#framework';
import { LevelOxlo42_SoundMgr } from './LevelOxlo42_SoundMgr.ts';
import type { SayId, SayRow } from './sayRows.ts';

/** Keeps the lines whose clips it plays. */
export class LevelQELZC_SoundMgr extends LevelOxlo42_SoundMgr {
  #rows: readonly SayRow[] = [];

  setSoundCfg(rows: readonly SayRow[]): void {
    // Rows are taken as they are, so one without `isBreak` plays over the others.
    this.#rows = rows;
  }
  getDataByKey(value: unknown, field: keyof SayRow): SayRow | null {
    return this.#rows.find(row => looseEqual(row[field], value)) ?? null;
  }
  playByName(name: string): void {
    this.playByData(this.getDataByKey(name, 'name'));
  }
  playById(id: SayId): void {
    this.playByData(this.getDataByKey(id, 'id'));
  }
}
