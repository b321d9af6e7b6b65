import type { Howl, Howler } from 'howler';
import type { SoundClip } from './assetTypes.ts';
import { soundBudget } from './budget.ts';
import { clock } from './clock.ts';
import { fetchFile } from './files.ts';
import { report } from './log.ts';
import { loop } from './loop.ts';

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
  /** It must not be heard any more, also when its file only comes now. */
  isStopped?: boolean;
  /** The same began just before, so that this one is silent. */
  isEcho?: boolean;
  /** Calls off the end that is to come. */
  stopWaiting?: () => void;
  howl?: Howl;
  howlId?: number;
}

/** A short sound that comes later than this is worse than none. */
const latest = 0.6;
/** Milliseconds until a loop that can't be had is asked for again. */
const pause = 5000;
/** Milliseconds of silence that the encoder puts before every sound; a loop would stumble over them. */
export const encoderDelay = 34.5;
/** Within so many milliseconds equal sounds only add up to one that is too loud. */
const together = 40;
/** No sound has fewer bytes a second; a file that has broke off. */
const leastRate = 6000;
/** Milliseconds in which what is stopped falls silent: a wave that is cut clicks. */
const fadeOf = (loops: boolean): number => (loops ? 400 : 30);

/** Until the player's first tap browsers are silent, and a sound system would only cost time. */
const firstTap = (): Promise<void> =>
  new Promise(done => {
    if (navigator.userActivation?.hasBeenActive !== false) done();
    else for (const name of ['pointerup', 'keydown']) addEventListener(name, () => done(), { once: true });
  });

/** Howler's own, whose types don't know what it takes its state for. */
let system: (typeof Howler & { state?: string }) | undefined;

/** A file with one clip or several. It is decoded when it is wanted, and freed by the budget. */
class Track {
  bytes = 0;
  /** What was asked of it so far. Howler looks them up here, so that one serves them all. */
  #parts: Record<string, [from: number, length: number, loops: boolean]> = {};
  #howl: Promise<Howl> | null = null;
  #hasFailed = false;

  /** Answers the part's name. */
  part({ from, seconds }: SoundClip, loops: boolean): string {
    const name = `${from} ${seconds} ${loops}`;
    // an excerpt goes on while it fades
    const length = seconds * 1000 + (from === undefined ? 0 : fadeOf(loops));
    this.#parts[name] = [encoderDelay + (from ?? 0) * 1000, length, loops];
    return name;
  }

  /** Null when it can't be had; it is tried again the next time. */
  load(clip: SoundClip): Promise<Howl | null> {
    return (this.#howl ??= this.#decode(clip)).catch(reason => {
      if (!this.#hasFailed) report.error(`The sound "${clip.assetPath}" can't be played`, reason);
      this.#hasFailed = true;
      return (this.#howl = null);
    });
  }

  async #decode({ url, from = 0, seconds }: SoundClip): Promise<Howl> {
    const [{ Howl, Howler }] = await Promise.all([import('howler'), firstTap()]);
    system = Howler;
    // made before its file comes: some phones allow sound only from within the tap itself
    const src = [url];
    const howl = new Howl({ src, format: ['mp3'], sprite: this.#parts, preload: false });
    try {
      src[0] = await fetchFile(url, file => {
        if (file.size < leastRate * (from + seconds)) throw new Error(`What lies at ${url} is no whole sound`);
        return URL.createObjectURL(file);
      });
      await new Promise((done, failed) => {
        howl.once('load', done).once('loaderror', (_, reason) => failed(reason));
        howl.load();
      });
    } catch (reason) {
      howl.unload();
      throw reason;
    } finally {
      URL.revokeObjectURL(src[0]);
    }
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
  /** False in tests: everything is silent. */
  hasSpeakers = false;
  #playing = new Map<number, Playing>();
  /** Over for the game, and still heard for a moment. */
  #fading = new Set<Playing>();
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

  /** At a touch: a call or another app has taken the sound away, and howler doesn't notice. */
  regain(): void {
    if (system?.state === 'running') system.ctx.resume();
  }

  /** Fetches the file, so that it can be heard at once when it is played. */
  async prepare(clip: SoundClip): Promise<void> {
    if (this.hasSpeakers) await this.#load(clip);
  }
  /** Prepares an effect, and has it freed only after all others. Answers how to release it. */
  hold(clip: SoundClip): () => void {
    this.prepare(clip);
    return soundBudget.hold(this.#trackOf(clip));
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
    this.#playing.delete(id);
    this.#fade(playing);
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
    playing.isEcho = !loops && [...this.#playing.values()].some(other => this.#drowns(other, clip));
    this.#playing.set(id, playing);
    this.#goOn(playing);
    if (this.hasSpeakers && !playing.isEcho) this.#sing(playing);
    return id;
  }
  #drowns({ id, clip, loops, isEcho }: Playing, { url, from }: SoundClip): boolean {
    return clip.url === url && clip.from === from && !loops && !isEcho && this.time(id) * 1000 < together;
  }

  #goOn(playing: Playing): void {
    if (!this.#runs(playing)) return;
    const { id, clip, loops, played, howl, howlId } = playing;
    playing.since = clock.elapsed();
    const end = () => (clip.from === undefined ? this.#playing.delete(id) : this.stop(id));
    if (!loops) playing.stopWaiting = clock.after((clip.seconds - played) * 1000, end);
    if (howl && !howl.playing(howlId)) howl.play(howlId);
  }
  #halt(playing: Playing): void {
    if (!this.#runs(playing)) return;
    playing.played = this.time(playing.id);
    playing.stopWaiting?.();
    playing.howl?.pause(playing.howlId);
  }
  #fade(playing: Playing): void {
    const { howl, howlId, loops, volume } = playing;
    if (!howl) return;
    const end = () => {
      howl.stop(howlId);
      this.#fading.delete(playing);
    };
    if (!this.#runs(playing)) return end();
    this.#fading.add(playing);
    howl.fade(volume, 0, fadeOf(loops), howlId);
    clock.after(fadeOf(loops), end);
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
    if (playing.isStopped || isLate) return;
    // what goes on for long may still begin
    if (!howl) return void (loops && clock.after(pause, () => this.#sing(playing)));
    const howlId = howl.play(this.#trackOf(clip).part(clip, loops));
    howl.volume(playing.volume, howlId);
    Object.assign(playing, { howl, howlId });
    if (!this.#runs(playing)) howl.pause(howlId);
  }

  async #load(clip: SoundClip, loops = false): Promise<Howl | null> {
    const track = this.#trackOf(clip);
    track.part(clip, loops);
    const howl = await track.load(clip);
    const heard = [...this.#playing.values(), ...this.#fading].map(({ clip }) => this.#trackOf(clip));
    // one that is still on its way has no size yet
    if (howl) soundBudget.use(new Set([...heard, track].filter(({ bytes }) => bytes)));
    return howl;
  }

  #trackOf({ url }: SoundClip): Track {
    if (!this.#tracks.has(url)) this.#tracks.set(url, new Track());
    return this.#tracks.get(url)!;
  }
}

export const sound = new Sound();
