import type { Howl } from 'howler';
import type { SoundClip } from './assetTypes.ts';
import { soundBudget } from './budget.ts';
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

/** A clip as it is played once or in a loop. It is decoded when it is wanted, and freed by the budget. */
class Track {
  bytes = 0;
  #clip: SoundClip;
  #loops: boolean;
  #howl: Promise<Howl> | null = null;
  #hasFailed = false;

  constructor(clip: SoundClip, loops: boolean) {
    this.#clip = clip;
    this.#loops = loops;
  }

  /** Null when it can't be had; it is tried again the next time. */
  load(): Promise<Howl | null> {
    return (this.#howl ??= this.#decode()).catch(reason => {
      if (!this.#hasFailed) report.error(`The sound "${this.#clip.assetPath}" can't be played`, reason);
      this.#hasFailed = true;
      return (this.#howl = null);
    });
  }

  async #decode(): Promise<Howl> {
    // some phones allow sound only from within the tap itself
    const [{ Howl, Howler }] = await Promise.all([import('howler'), firstTap()]);
    const howl = await new Promise<Howl>((done, failed) => {
      const made: Howl = new Howl({
        src: [this.#clip.url],
        format: ['mp3'],
        sprite: { all: [encoderDelay, this.#clip.seconds * 1000, this.#loops] },
        onload: () => done(made),
        onloaderror: (_, reason) => {
          made.unload();
          failed(reason);
        },
      });
    });
    // one channel of floats, at the rate of the device
    this.bytes = Math.ceil(howl.duration() * (Howler.ctx?.sampleRate ?? 0)) * 4;
    return howl;
  }

  free(): void {
    this.#howl?.then(howl => howl.unload());
    this.#howl = null;
    this.bytes = 0;
  }
}

/**
 * One music channel and any number of effects, each with an id. Without a screen, before the player's first tap and
 * when a file fails, everything takes the same time, only silently.
 */
class Sound {
  #playing = new Map<number, Playing>();
  #tracks = new Map<string, Track>();
  #lastId = 0;
  #musicId = 0;
  #isHidden = false;

  constructor() {
    loop.always('hide', () => this.#hide(true));
    loop.always('show', () => this.#hide(false));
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
  async prepare(clip: SoundClip): Promise<void> {
    if (screen.isDrawn) await this.#load(clip, false);
  }
  /** Prepares an effect, and has it freed only after all others. Answers how to release it. */
  hold(clip: SoundClip): () => void {
    this.prepare(clip);
    return soundBudget.hold(this.#trackOf(clip, false));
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
    const seconds = playing.played + (this.#runs(playing) ? (clock.elapsed() - playing.since) / 1000 : 0);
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
    const playing: Playing = { id, clip, loops, volume, isPaused: false, played: 0, since: clock.elapsed() };
    this.#playing.set(id, playing);
    this.#goOn(playing);
    if (screen.isDrawn) this.#sing(playing);
    return id;
  }

  #goOn(playing: Playing): void {
    if (!this.#runs(playing)) return;
    const { id, clip, loops, played, howl, howlId } = playing;
    playing.since = clock.elapsed();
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
    const howl = await this.#load(clip, loops);
    const isLate = !loops && clock.elapsed() - since > latest * 1000;
    if (!howl || playing.isStopped || isLate) return;
    const howlId = howl.play('all');
    howl.volume(playing.volume, howlId);
    Object.assign(playing, { howl, howlId });
    if (!this.#runs(playing)) howl.pause(howlId);
    if (howl.duration() > clip.seconds + 0.1 && !loops)
      clock.after((clip.seconds - fadeOut) * 1000, () => howl.fade(playing.volume, 0, fadeOut * 900, howlId));
  }

  async #load(clip: SoundClip, loops: boolean): Promise<Howl | null> {
    const track = this.#trackOf(clip, loops);
    const howl = await track.load();
    const heard = [...this.#playing.values()].map(({ clip, loops }) => this.#trackOf(clip, loops));
    // one that is still on its way has no size yet
    if (howl) soundBudget.use(new Set([...heard, track].filter(({ bytes }) => bytes)));
    return howl;
  }

  #trackOf(clip: SoundClip, loops: boolean): Track {
    const key = `${clip.url} ${clip.seconds} ${loops}`;
    if (!this.#tracks.has(key)) this.#tracks.set(key, new Track(clip, loops));
    return this.#tracks.get(key)!;
  }
}

export const sound = new Sound();
