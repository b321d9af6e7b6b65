import { type AssetTypes, Component, settings, sound } from '#engine';
import { AudioManager, Log } from '#framework';

export type Clip = AssetTypes['sound'];

const silence = { id: -1, name: '' };

/** A level's own clips, played by their names; they fall silent with it. One made with `new` has to be destroyed. */
export class WriteLevel_Utils_Audio extends Component {
  static settings = settings({ audiosClip: 'sound' });

  audiosClip: Clip[] = [];
  /** The last sound that doesn't loop. */
  currentAudioData = silence;
  repeatAudioData: (typeof silence)[] = [];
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

  /** A clip that could not be loaded leaves a gap in the list. */
  #find(name: string): Clip | null {
    return this.audiosClip.find(clip => clip?.assetPath.endsWith(`/${name}`)) ?? null;
  }
  getClipByName(name: string): Clip | null {
    const clip = this.#find(name);
    if (!clip) Log.error('WriteLevel_Utils_Audio >> getClipByName ', name, ' is miss');
    return clip;
  }
  getDuration(id: number): number {
    return sound.length(id);
  }
  getDurationByName(name: string): number {
    return this.#find(name)?.seconds ?? 0;
  }

  /** Answers the sound's id; −1 when effects are off or there is no such clip. */
  playAudio(name: string, loop = false): number {
    const clip = this.#find(name);
    if (!clip || !AudioManager.Instance.isOpenEffect()) return -1;
    const id = sound.playEffect(clip, { loop });
    Log.pLog('WriteLevel_Utils_Audio name = ', name);
    this.#started = [...this.#started.filter(other => sound.length(other)), id];
    this.currentAudioData = loop ? silence : { id, name };
    if (loop) this.repeatAudioData.push({ id, name });
    return id;
  }

  stop(id: number): void {
    sound.stop(id);
    this.repeatAudioData = this.repeatAudioData.filter(other => other.id !== id);
  }
  stopRepeatAudio(): void {
    for (const { id } of this.repeatAudioData) this.stop(id);
  }
  pauseRepeatAudio(): void {
    for (const { id } of this.repeatAudioData) sound.pause(id);
  }
  resumeRepeatAudio(): void {
    for (const { id } of this.repeatAudioData) sound.resume(id);
  }
  pause_or_stopCurrentAudio(stop = false): void {
    sound[stop ? 'stop' : 'pause'](this.currentAudioData.id);
    if (stop) this.currentAudioData = silence;
  }
  resumeCurrentAudio(): void {
    sound.resume(this.currentAudioData.id);
  }
  stopAllAudio(): void {
    this.stopRepeatAudio();
    this.pause_or_stopCurrentAudio(true);
  }
}
