import { Log } from '#framework';
import { WriteLevel_Utils_Audio } from '../../mixins/sounds/WriteLevel_Utils_Audio.ts';
import type { SpeakingLevel } from './sayRows.ts';

/** Plays a level's clips by name, after a delay: one that cuts off the last of its kind, or one over all others. */
export class LevelQEL30ZhaoCha_SoundMgr_Parent {
  readonly level: SpeakingLevel;
  protected readonly _audioCom: WriteLevel_Utils_Audio | null;
  #id = -1;

  constructor(level: SpeakingLevel) {
    this.level = level;
    this._audioCom = level.getComponent(WriteLevel_Utils_Audio);
  }

  /** For levels with music of their own. */
  playBG(): void {}
  playOldBG(): void {
    this.level.playDefaultBG();
  }

  _playAudio(name: string, delay = 0, loop = false): void {
    this.level.scheduleOnce(() => {
      this.stopCurIdAudio();
      this.#id = this.#play(name, loop);
    }, delay);
  }
  _playAudioNoneBreak(name: string, delay = 0, loop = false): void {
    this.level.scheduleOnce(() => this.#play(name, loop), delay);
  }
  #play(name: string, loop: boolean): number {
    Log.pLog(`LevelQEL30ZhaoCha_SoundMgr_Parent >>>>>>>> --------------------------- 播放音效: ${name}`);
    return this._audioCom?.playAudio(name, loop) ?? -1;
  }

  stopCurIdAudio(): void {
    this._audioCom?.stop(this.#id);
  }
  stopRepeatAudio(): void {
    this._audioCom?.stopRepeatAudio();
  }
}
