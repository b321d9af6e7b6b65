import { type AssetTypes, Component, settings, sound } from '#engine';
import { Log } from '../core/Log.ts';

export type Clip = AssetTypes['sound'];

/** Stands for a sound that isn't there. */
export const silence = { id: -1, name: '' };

/** A scene's own clips, played by the last part of their paths. */
export abstract class ClipPlayer extends Component {
  static settings = settings({ audiosClip: 'sound' });

  audiosClip: Clip[] = [];
  /** The last sound that doesn't loop. */
  currentAudioData = silence;
  repeatAudioData: (typeof silence)[] = [];

  /** How the log line about a clip that isn't there begins. */
  protected abstract readonly missing: string;
  /** What the player's switches say. */
  protected abstract isHeard(): boolean;

  /** A clip that could not be loaded leaves a gap in the list. */
  protected find(name: string): Clip | null {
    return this.audiosClip.find(clip => clip?.assetPath.endsWith(`/${name}`)) ?? null;
  }
  getClipByName(name: string): Clip | null {
    const clip = this.find(name);
    if (!clip) Log.error(`${this.missing}${name} is miss`);
    return clip;
  }

  protected play(name: string, loop: boolean): number {
    const clip = this.find(name);
    return clip && this.isHeard() ? sound.playEffect(clip, { loop }) : silence.id;
  }
  /** Answers the sound's id; −1 when it is switched off or there is no such clip. */
  playAudio(name: string, loop = false): number {
    const id = this.play(name, loop);
    if (id === silence.id) return id;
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
