/*
 * Hands a row's clip to the inherited players, which wait for its delay, and plays the level's
 * music only if it is named and switched on.
 */
import { Log } from '#framework';
import { LevelQEL30ZhaoCha_SoundMgr_Parent } from './LevelQEL30ZhaoCha_SoundMgr_Parent.ts';
import type { SayRow } from './sayRows.ts';

/** Plays the clips of spoken lines, and the level's own music. */
export class LevelOxlo42_SoundMgr extends LevelQEL30ZhaoCha_SoundMgr_Parent {
  #bgName = '';

  setBGName(name = ''): void {
    this.#bgName = name;
  }
  playBG(): void {
    if (this.#bgName && this.level.getMusicSwitch())
      this.level.playBGByClip(this._audioCom?.getClipByName(this.#bgName) ?? null);
  }

  playByData(row: SayRow | null): void {
    if (!row) return Log.warn('LevelQELZC_SoundMgr >> _playByData: data is null');
    const { name = '', delay, isLoop } = row;
    // "435_Tongyong" passes and "Tongyong435" is logged, but either is still played.
    if (!/^\d+\D+$/.test(name)) Log.error('name: ', name, '请使用原音效文件名字');
    if (row.isBreak) this._playAudio(name, delay, isLoop);
    else this._playAudioNoneBreak(name, delay, isLoop);
  }
}
