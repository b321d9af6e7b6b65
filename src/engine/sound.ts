import type { Howl } from 'howler';
import type { SoundClip } from './assetTypes.ts';
import { clock } from './clock.ts';
import { report } from './log.ts';
import { loop } from './loop.ts';
import { screen } from './screen.ts';

export interface SoundOptions {
  loop?: boolean;
  /** 0 to 1. */
  volume?: number;
}

/** A clip that plays, heard or not. */
interface Playing {
  id: number;
  clip: SoundClip;
  loops: boolean;
  volume: number;
  isPaused: boolean;
  /** Seconds that were over when it last went on, and when that was. */
  played: number;
  since: number;
  /** By someone, not at its end. */
  isStopped?: boolean;
  /** Calls off the end that is to come. */
  stopWaiting?: () => void;
  howl?: Howl;
  howlId?: number;
}

/** A short sound that comes later than this is worse than none. */
const latest = 0.6;
/** Milliseconds of silence that the encoder puts before every sound; a loop would stumble over them. */
const encoderDelay = 34.5;
/** An excerpt of a longer file ends this softly. */
const fadeOut = 0.06;

/** Until the player's first tap browsers are silent, and a sound system would only cost time. */
const firstTap = (): Promise<void> =>
  new Promise(done => {
    if (navigator.userActivation?.hasBeenActive !== false) done();
    else for (const name of ['pointerup', 'keydown']) addEventListener(name, () => done(), { once: true });
  });

/**
 * One music channel and any number of effects, each with an id. Without a screen, before the player's first tap and
 * when a file fails, everything takes the same time, only silently.
 */
class Sound {
  #playing = new Map<number, Playing>();
  #howls = new Map<string, Promise<Howl>>();
  #broken = new Set<string>();
  #lastId = 0;
  #musicId = 0;
  #isHidden = false;

  constructor() {
    loop.events.on('hide', () => this.#hide(true));
    loop.events.on('show', () => this.#hide(false));
  }

  /** Takes the place of the music before. */
  playMusic(clip: SoundClip, { loop: loops = true, volume = 1 }: SoundOptions = {}): number {
    this.stopMusic();
    this.#musicId = this.#play(clip, loops, volume);
    return this.#musicId;
  }
  pauseMusic(): void {
    this.pause(this.#musicId);
  }
  resumeMusic(): void {
    this.resume(this.#musicId);
  }
  stopMusic(): void {
    this.stop(this.#musicId);
  }

  playEffect(clip: SoundClip, { loop: loops = false, volume = 1 }: SoundOptions = {}): number {
    return this.#play(clip, loops, volume);
  }
  pauseEffects(): void {
    for (const id of this.#effects) this.pause(id);
  }
  resumeEffects(): void {
    for (const id of this.#effects) this.resume(id);
  }
  stopEffects(): void {
    for (const id of this.#effects) this.stop(id);
  }
  get #effects(): number[] {
    return [...this.#playing.keys()].filter(id => id !== this.#musicId);
  }

  /** Fetches the file, so that it can be heard at once when it is played. */
  prepare(clip: SoundClip): void {
    if (screen.isDrawn) this.#load(clip, false).catch(() => {});
  }

  // for music and effects alike; an id that is over is ignored

  pause(id: number): void {
    const playing = this.#playing.get(id);
    if (!playing || playing.isPaused) return;
    this.#halt(playing);
    playing.isPaused = true;
  }
  resume(id: number): void {
    const playing = this.#playing.get(id);
    if (!playing?.isPaused) return;
    playing.isPaused = false;
    this.#goOn(playing);
  }
  stop(id: number): void {
    const playing = this.#playing.get(id);
    if (!playing) return;
    playing.isStopped = true;
    playing.stopWaiting?.();
    playing.howl?.stop(playing.howlId);
    this.#playing.delete(id);
  }
  setVolume(id: number, volume: number): void {
    const playing = this.#playing.get(id);
    if (!playing) return;
    playing.volume = volume;
    playing.howl?.volume(volume, playing.howlId!);
  }
  /** False when it is paused or over. */
  isPlaying(id: number): boolean {
    return this.#playing.get(id)?.isPaused === false;
  }
  isPaused(id: number): boolean {
    return this.#playing.get(id)?.isPaused === true;
  }
  /** Seconds into the clip; 0 when it is over. */
  time(id: number): number {
    const playing = this.#playing.get(id);
    if (!playing) return 0;
    const seconds = playing.played + (this.#runs(playing) ? (clock.now() - playing.since) / 1000 : 0);
    return playing.loops ? seconds % playing.clip.seconds : Math.min(seconds, playing.clip.seconds);
  }
  /** The clip's length; 0 when it is over. */
  length(id: number): number {
    return this.#playing.get(id)?.clip.seconds ?? 0;
  }

  #runs({ isPaused }: Playing): boolean {
    return !isPaused && !this.#isHidden;
  }

  #play(clip: SoundClip, loops: boolean, volume: number): number {
    const id = ++this.#lastId;
    const playing: Playing = { id, clip, loops, volume, isPaused: false, played: 0, since: clock.now() };
    this.#playing.set(id, playing);
    this.#goOn(playing);
    if (screen.isDrawn) this.#sing(playing);
    return id;
  }

  #goOn(playing: Playing): void {
    if (!this.#runs(playing)) return;
    const { id, clip, loops, played, howl, howlId } = playing;
    playing.since = clock.now();
    if (!loops) playing.stopWaiting = clock.after((clip.seconds - played) * 1000, () => this.#playing.delete(id));
    if (howl && !howl.playing(howlId)) howl.play(howlId);
  }
  #halt(playing: Playing): void {
    if (!this.#runs(playing)) return;
    playing.played = this.time(playing.id);
    playing.stopWaiting?.();
    playing.howl?.pause(playing.howlId);
  }
  #hide(hidden: boolean): void {
    if (hidden === this.#isHidden) return;
    if (hidden) for (const playing of this.#playing.values()) this.#halt(playing);
    this.#isHidden = hidden;
    if (!hidden) for (const playing of this.#playing.values()) this.#goOn(playing);
  }

  async #sing(playing: Playing): Promise<void> {
    const { clip, loops, since } = playing;
    // browsers are silent until the player's first tap: short sounds from before it are not made up for
    if (!loops && navigator.userActivation?.hasBeenActive === false) return;
    const howl = await this.#load(clip, loops).catch(() => null);
    const isLate = !loops && clock.now() - since > latest * 1000;
    if (!howl || playing.isStopped || isLate) return;
    const howlId = howl.play('all');
    howl.volume(playing.volume, howlId);
    Object.assign(playing, { howl, howlId });
    if (!this.#runs(playing)) howl.pause(howlId);
    if (howl.duration() > clip.seconds + 0.1 && !loops)
      clock.after((clip.seconds - fadeOut) * 1000, () => howl.fade(playing.volume, 0, fadeOut * 900, howlId));
  }

  #load({ url, seconds, assetPath }: SoundClip, loops: boolean): Promise<Howl> {
    const key = `${url} ${seconds} ${loops}`;
    let howl = this.#howls.get(key);
    if (!howl) {
      howl = Promise.all([import('howler'), firstTap()]).then(
        ([{ Howl }]) =>
          new Promise((done, failed) => {
            const made: Howl = new Howl({
              src: [url],
              format: ['mp3'],
              sprite: { all: [encoderDelay, seconds * 1000, loops] },
              onload: () => done(made),
              onloaderror: (_, reason) => failed(reason),
            });
          }),
      );
      this.#howls.set(key, howl);
      howl.catch(reason => {
        if (!this.#broken.has(url)) report.error(`The sound "${assetPath}" can't be played`, reason);
        this.#broken.add(url);
        // tried again the next time it is wanted
        this.#howls.delete(key);
      });
    }
    return howl;
  }
}

export const sound = new Sound();
