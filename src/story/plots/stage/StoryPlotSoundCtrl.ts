/*
 * Plays a level's clips through one audio component that it adds to the level's node. Its delays
 * and line endings are timers of the game play, which also puts up the block that keeps touches
 * away during a voice that may not be cut. Only a voice that may be cut is remembered, for
 * `stopPreAudioID` to stop.
 */
import { Log } from '#framework';
import { ComMountAuido } from './ComMountAuido.ts';
import type { Done, SayEntry } from './configs.ts';
import type { StoryPlotGamePlayBase } from './StoryPlotGamePlayBase.ts';
import type { StoryPlotLevelBase } from './StoryPlotLevelBase.ts';

const rule = 'StoryPlotSoundCtrl >>>>>>>> ---------------------------';

/** A plot's music, voices and effects, from its level's own clips. */
export class StoryPlotSoundCtrl {
  readonly #gamePlay: StoryPlotGamePlayBase;
  readonly #audio: ComMountAuido;
  /** The voice that a tap may cut. */
  #voice = -1;

  constructor(level: StoryPlotLevelBase, gamePlay: StoryPlotGamePlayBase) {
    this.#gamePlay = gamePlay;
    this.#audio = level.node.addComponent(ComMountAuido);
    this.#audio.initAudio(level.audiosClip);
  }

  getAuidoCom(): ComMountAuido {
    return this.#audio;
  }
  getAuidoDurationWithName(name?: string | null): number {
    return this.#audio.getAuidoDuration(name);
  }

  playBgMusic(name: string, delay = 0): void {
    Log.log(`${rule} 播放背景音乐: ${name}`);
    this.#gamePlay.scheduleOnce(() => this.#audio.playMusic(name), delay);
  }
  stopBgMusic(): void {
    this.#audio.pasueOrStopMusic(true);
  }

  /** Calls a breath after the voice has ended; a line without a clip has no end. */
  playSound({ name, isBreak, soundTime }: SayEntry, done: Done): void {
    // Without a clip `done` is not called, so such a line lasts until something cuts it.
    if (!name) return;
    const id = this.#play(name);
    // The id is kept for cuttable lines alone. The others cover the stage with the block instead,
    // and this method doesn't take it down.
    if (isBreak) this.#voice = id;
    else this.#gamePlay.showSayBlockView();
    this.#gamePlay.scheduleOnce(done, soundTime + 0.15);
  }
  stopPreAudioID(): void {
    this.#audio.stop(this.#voice);
  }

  playSoundEffect(name: string): void {
    this.#play(name);
  }
  playAudio(name: string, delay = 0, loop = false): void {
    this.#gamePlay.scheduleOnce(() => this.#play(name, loop), delay);
  }
  playAudioNoneBreak(name: string, delay = 0, done?: Done): void {
    // `done` still runs under the block, which is lifted right after it. With a delay of 1 s and a
    // clip of 3 s that is after 4 s.
    const end = () => {
      done?.();
      this.#gamePlay.hideSayBlockView();
    };
    this.#gamePlay.showSayBlockView();
    this.playAudio(name, delay);
    this.#gamePlay.scheduleOnce(end, delay + this.getAuidoDurationWithName(name));
  }
  stopAllAudio(): void {
    this.#audio.stopAllAudio();
  }

  #play(name: string, loop = false): number {
    if (name) return this.#audio.playAudio(name, loop);
    // An empty name is logged and gives -1, the value `#voice` starts with.
    Log.error(`${rule} 播放音效失败: ${name}`);
    return -1;
  }
}
