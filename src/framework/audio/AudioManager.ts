import { sound } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { WEvent } from '../core/WEvent.ts';
import { UserUtils } from '../saves/UserUtils.ts';
import { AudioName } from './AudioInfo.ts';

const keys = {
  isOpenMusic: 'IS_OPEN_MUSIC',
  isOpenEffect: 'IS_OPEN_EFFECT',
  musicVoice: 'MUSCI_VOICE',
  effectVoice: 'EFFECT_VOICE',
};

/** Fetches clips when they are wanted and plays them as loud as the player has set. */
export class AudioManager extends Singleton {
  static readonly AudioName: Record<string, string> = AudioName;
  static get Instance(): AudioManager {
    return AudioManager.getInstance();
  }

  /** The music last asked for. Without it the next request for the same starts it anew. */
  _musicPath: string | null = null;
  #musicId = 0;
  /** Counts what was asked of the music channel: a clip that comes too late stays silent. */
  #musicRequest = 0;
  #isMusicHeld = false;
  #keyed = new Map<string, number[]>();
  #isOpenMusic = UserUtils.getBool(keys.isOpenMusic, true);
  #isOpenEffect = UserUtils.getBool(keys.isOpenEffect, true);
  #musicVoice = UserUtils.getFloatVal(keys.musicVoice, 1);
  #effectVoice = UserUtils.getFloatVal(keys.effectVoice, 1);

  setOpenMusic(on: boolean): void {
    if (on === this.#isOpenMusic) return;
    this.#isOpenMusic = on;
    UserUtils.setBool(keys.isOpenMusic, on);
    this.setMusicVoice(on ? 1 : 0);
    qel.EventLemb.emit(WEvent.OpenMusic, on);
  }
  setOpenEffect(on: boolean): void {
    if (on === this.#isOpenEffect) return;
    this.#isOpenEffect = on;
    UserUtils.setBool(keys.isOpenEffect, on);
    this.setEffectVoice(on ? 1 : 0);
    qel.EventLemb.emit(WEvent.OpenEffect, on);
  }
  isOpenMusic(): boolean {
    return this.#musicVoice === 1;
  }
  isOpenEffect(): boolean {
    return this.#effectVoice === 1;
  }
  getMusicVoice(): number {
    return this.#musicVoice;
  }
  setMusicVoice(volume: number): void {
    this.#musicVoice = volume;
    UserUtils.setFloatVal(keys.musicVoice, volume);
    sound.setVolume(this.#musicId, volume);
  }
  getEffectVoice(): number {
    return this.#effectVoice;
  }
  /** Effects that already play keep their volume. */
  setEffectVoice(volume: number): void {
    this.#effectVoice = volume;
    UserUtils.setFloatVal(keys.effectVoice, volume);
  }

  /** Music that is switched off plays on unheard. */
  playMusicByBundle(bundleName: string, path: string): void {
    if (path !== this._musicPath) this.#playMusic(bundleName, path, true);
  }
  playMusicWX(path: string | null | undefined, callback?: ((id: number) => void) | null, loop = true): void {
    if (!path) return;
    if (path === this._musicPath) Log.log('AudioManager 相同的音乐,不需要重复播放:', path);
    else this.#playMusic('AllView', path, loop, callback);
  }
  playCurrentMusicWX(): void {
    this.playMusicWX(this._musicPath);
  }
  #playMusic(bundleName: string, path: string, loop: boolean, callback?: ((id: number) => void) | null): void {
    this._musicPath = path;
    const request = ++this.#musicRequest;
    qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, 'sound', (error, clip) => {
      if (!clip) return Log.error('playMusicByBundle err:', error);
      if (request !== this.#musicRequest) return;
      this.#musicId = sound.playMusic(clip, { loop, volume: this.#musicVoice });
      callback?.(this.#musicId);
    });
  }
  pauseMusic(): void {
    sound.pauseMusic();
  }
  resumeMusic(): void {
    if (!this.#isMusicHeld) sound.resumeMusic();
  }
  /** For a scene that has its own, or none. What else pauses and resumes meanwhile, like a hidden page, changes nothing. */
  holdMusic(isHeld: boolean): void {
    this.#isMusicHeld = isHeld;
    if (isHeld) sound.pauseMusic();
    else sound.resumeMusic();
  }
  stopMusic(): void {
    this.#musicRequest++;
    sound.stopMusic();
  }

  playEffectByBundle(bundleName: string, path: string, loop = false, started?: (id: number) => void): void {
    if (!this.#isOpenEffect) return;
    qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, 'sound', (error, clip) => {
      if (!clip) return Log.error('playResEffect err:', error);
      const id = sound.playEffect(clip, { loop, volume: this.#effectVoice });
      started?.(id);
    });
  }
  playLoopSoundWithTime(bundleName: string, path: string, callback: (id: number) => void, loop = false): void {
    this.playEffectByBundle(bundleName, path, loop, callback);
  }
  playEffectByBundleWithKey(bundleName: string, path: string, loop: boolean, key: string): void {
    const ids = this.#keyed.get(key) ?? [];
    this.#keyed.set(key, ids);
    this.playEffectByBundle(bundleName, path, loop, id => {
      // the key was stopped while the clip still came
      if (this.#keyed.get(key) === ids) ids.push(id);
      else sound.stop(id);
    });
  }
  stopEffectWithKey(key: string): void {
    for (const id of this.#keyed.get(key) ?? []) sound.stop(id);
    this.#keyed.delete(key);
  }
  /** So that it is heard at once when it is played. */
  preloadEffectByBundle(bundleName: string, path: string): void {
    qel.BundleLemb.loadBundleInnerResByBundleName(bundleName, path, 'sound', (_, clip) => clip && sound.prepare(clip));
  }

  /** A level's clip, by one of the short names or by its path. */
  playEffectWX(name: string, _ignored?: unknown, loop = false): void {
    this.playMultitonEffectWX(name, undefined, loop);
  }
  playMultitonEffectWX(name: string, callback?: (id: number) => void, loop = false): void {
    if (!name) return Log.warn('AudioManager keyPath == null');
    this.playEffectByBundle('AllView', AudioManager.AudioName[name] ?? name, loop, callback);
  }

  pauseAllEffects(): void {
    sound.pauseEffects();
  }
  resumeAllEffects(): void {
    sound.resumeEffects();
  }
  stopAllEffects(): void {
    sound.stopEffects();
  }
  pauseEffect(id: number): void {
    sound.pause(id);
  }
  resumeEffect(id: number): void {
    sound.resume(id);
  }
  stopEffect(id: number): void {
    sound.stop(id);
  }
}
