import { type AssetTypes, Component, settings, sound } from '#engine';
import { Log, UserUtils } from '#framework';

export type Clip = AssetTypes['sound'];
const none = -1;

/** Plays a list of clips by the last part of their paths. The music switch alone silences all of them. */
export class ComMountAuido extends Component {
  static settings = settings({ audiosClip: 'sound' });

  audiosClip: Clip[] = [];
  #music = none;
  #voice = none;
  #loops = new Set<number>();

  initAudio(clips = this.audiosClip): void {
    this.audiosClip = clips;
    this.#music = this.#voice = none;
    this.#loops.clear();
  }

  #find(name: string): Clip | null {
    // one whose file has not come leaves a gap
    return this.audiosClip.find(clip => clip?.assetPath.endsWith(`/${name}`)) ?? null;
  }
  getClipByName(name: string): Clip | null {
    const clip = this.#find(name);
    if (!clip) Log.error(`ComMountAuido - getClipByName >>>>>>>> ${name} is miss`);
    return clip;
  }
  getAuidoDuration(name?: string | null, otherwise = 0): number {
    return name ? (this.getClipByName(name)?.seconds ?? otherwise) : otherwise;
  }

  #play(name: string, loop: boolean): number {
    const clip = this.#find(name);
    return clip && UserUtils.getBool('IS_OPEN_MUSIC', true) ? sound.playEffect(clip, { loop }) : none;
  }
  playAudio(name: string, loop = false): number {
    const id = this.#play(name, loop);
    if (id === none) return id;
    if (loop) this.#loops.add(id);
    this.#voice = loop ? none : id;
    return id;
  }
  playMusic(name: string): number {
    sound.stop(this.#music);
    return (this.#music = this.#play(name, true));
  }

  stop(id: number): void {
    sound.stop(id);
    this.#loops.delete(id);
  }
  pasueOrStopMusic(stops: boolean): void {
    sound[stops ? 'stop' : 'pause'](this.#music);
  }
  pauseOrStopCurrAudio(stops: boolean): void {
    sound[stops ? 'stop' : 'pause'](this.#voice);
  }
  resumeCurrAudio(): void {
    sound.resume(this.#voice);
  }
  pauseRepeatAudio(): void {
    for (const id of this.#loops) sound.pause(id);
  }
  resumeRepeatAudio(): void {
    for (const id of this.#loops) sound.resume(id);
  }
  stopRepeatAudio(): void {
    for (const id of this.#loops) this.stop(id);
  }
  stopAllAudio(): void {
    this.pasueOrStopMusic(true);
    this.stopRepeatAudio();
    this.pauseOrStopCurrAudio(true);
  }
}
