/*
 * Plays a plot's clips through ClipPlayer and keeps the id of the music apart, so that the music
 * can be paused or stopped on its own, while stopAllAudio ends it together with the rest.
 */
import { sound } from '#engine';
import { ClipPlayer, silence, UserUtils } from '#framework';

/** A plot's clips, its music among them. The music switch alone silences all of them. */
export class ComMountAuido extends ClipPlayer {
  protected readonly missing = 'ComMountAuido - getClipByName >>>>>>>> ';
  #music = silence.id;
  pauseOrStopCurrAudio = this.pause_or_stopCurrentAudio;
  resumeCurrAudio = this.resumeCurrentAudio;

  initAudio(clips = this.audiosClip): void {
    this.audiosClip = clips;
    this.#music = silence.id;
    this.currentAudioData = silence;
    this.repeatAudioData = [];
  }
  protected isHeard(): boolean {
    return UserUtils.getBool('IS_OPEN_MUSIC', true);
  }
  getAuidoDuration(name?: string | null, otherwise = 0): number {
    return name ? (this.getClipByName(name)?.seconds ?? otherwise) : otherwise;
  }

  playMusic(name: string): number {
    // The old music has to stop first: its id is overwritten next, and nothing could reach that
    // sound afterwards.
    sound.stop(this.#music);
    return (this.#music = this.play(name, true));
  }
  pasueOrStopMusic(stops: boolean): void {
    sound[stops ? 'stop' : 'pause'](this.#music);
  }
  stopAllAudio(): void {
    this.pasueOrStopMusic(true);
    super.stopAllAudio();
  }
}
