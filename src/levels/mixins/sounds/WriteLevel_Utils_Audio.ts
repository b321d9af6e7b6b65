import { sound } from '#engine';
import { AudioManager, ClipPlayer, Log, silence } from '#framework';

/** A level's clips; they fall silent with it. One made with `new` has to be destroyed. */
export class WriteLevel_Utils_Audio extends ClipPlayer {
  protected readonly missing = 'WriteLevel_Utils_Audio >> getClipByName ';
  #started: number[] = [];

  onLoad(): void {
    this.init_data();
  }
  onDestroy(): void {
    for (const id of this.#started) sound.stop(id);
  }

  /** So that each clip is heard at once. */
  init_data(): void {
    for (const clip of this.audiosClip) if (clip) sound.prepare(clip);
  }
  protected isHeard(): boolean {
    return AudioManager.Instance.isOpenEffect();
  }

  getDuration(id: number): number {
    return sound.length(id);
  }
  getDurationByName(name: string): number {
    return this.find(name)?.seconds ?? 0;
  }

  playAudio(name: string, loop = false): number {
    const id = super.playAudio(name, loop);
    if (id === silence.id) return id;
    Log.pLog('WriteLevel_Utils_Audio name = ', name);
    this.#started = [...this.#started.filter(other => sound.length(other)), id];
    return id;
  }
}
