/*
 * Turns a clip's name into its bundle and path by way of `AudioInfo` and hands the work to
 * `AudioManager`, which loads, plays and remembers the switches. It keeps no state of its own, so
 * what is playing, held or switched off is known there.
 */
import { Singleton } from '../core/Singleton.ts';
import { AudioInfo, type ClipName } from './AudioInfo.ts';
import { AudioManager } from './AudioManager.ts';

/** Plays the clips of the table by their names. */
export class AudioCtrl extends Singleton {
  onMade(): void {
    // The first click needs no wait for its clip.
    this.preloadAudio('Click');
  }
  /** The next game begins with the sounds of a first start. */
  destroy(): void {
    // Stopping also outdates a piece still being fetched. The manager goes last: the next
    // `Instance` reads the saved switches afresh.
    AudioManager.Instance.stopMusic();
    AudioManager.Instance.stopAllEffects();
    AudioManager.destroyInstance();
  }

  isOpenMusic(): boolean {
    return AudioManager.Instance.isOpenMusic();
  }
  isOpenSound(): boolean {
    return AudioManager.Instance.isOpenEffect();
  }
  openMusic(on: boolean): void {
    AudioManager.Instance.setOpenMusic(on);
  }
  openSound(on: boolean): void {
    AudioManager.Instance.setOpenEffect(on);
  }

  playMusic(name: ClipName): void {
    const { bundleName, path } = AudioInfo[name];
    AudioManager.Instance.playMusicByBundle(bundleName, path);
  }
  playCurrMusic(): void {
    AudioManager.Instance.playCurrentMusicWX();
  }
  stopMusic(): void {
    AudioManager.Instance.stopMusic();
  }
  pauseMusic(): void {
    AudioManager.Instance.pauseMusic();
  }
  /**
   * Does nothing while `holdMusic(true)` is in force.
   */
  resumeMusic(): void {
    AudioManager.Instance.resumeMusic();
  }

  playSound(name: ClipName, loop = false): void {
    const { bundleName, path } = AudioInfo[name];
    AudioManager.Instance.playEffectByBundle(bundleName, path, loop);
  }
  /** Plays until the key is stopped or the clip is over. */
  playSoundWithKey(name: ClipName, loop: boolean, key: string): void {
    const { bundleName, path } = AudioInfo[name];
    // With an empty key nothing plays, for there would be no name to stop it by.
    if (key) AudioManager.Instance.playEffectByBundleWithKey(bundleName, path, loop, key);
  }
  stopSoundWithKey(key: string): void {
    AudioManager.Instance.stopEffectWithKey(key);
  }
  preloadAudio(name: ClipName): void {
    const { bundleName, path } = AudioInfo[name];
    AudioManager.Instance.preloadEffectByBundle(bundleName, path);
  }
}
