/*
 * Puts one recorder, chosen at construction, behind the calls the game makes, and holds no
 * recording state of its own. Starting and stopping check for support first; the rest is passed
 * straight on. The share button's function works on top of this through qel.
 */
import { DataLemb, Log, qel, TipsUtils, WEvent } from '#framework';
import { edition } from '../edition.ts';
import { longestClip, type RecordScreenBase } from './RecordScreenBase.ts';
import { RecordScreenDebug } from './RecordScreenDebug.ts';

/** The game's one way to record the screen and to share the clip. */
export class RecordScreenLemb extends DataLemb {
  /**
   * Must stay the first field, because the fields below read from it while the object is built.
   */
  #recorder: RecordScreenBase = edition.recorder?.() ?? new RecordScreenDebug();

  onMade(): void {
    this.#recorder.onMade();
  }
  destroy(): void {
    super.destroy();
    this.#recorder.destroy();
  }

  /**
   * Can be copied without a wrapper because the recorder declares it as an arrow function, bound
   * to itself. Prototype methods such as getVideoPath would lose their receiver, hence the
   * wrappers below.
   */
  isSupport = this.#recorder.isSupport;
  startRecordVideo(seconds = longestClip): boolean {
    return this.isSupport() && this.#recorder.startRecordVideo(seconds);
  }
  /** What can't begin now begins when the running recording has stopped. */
  startRecordVideoIfNotMarkAtStopStartRecord(seconds = longestClip): void {
    if (!this.startRecordVideo(seconds)) this.#recorder.markOnStopStart(seconds);
  }
  stopRecordVideo(): boolean {
    // Without support this counts as stopped; otherwise false means that nothing was running.
    return !this.isSupport() || this.#recorder.stopRecordVideo();
  }

  getStatue = this.#recorder.getStatue;
  isRecordVideoStarting = this.#recorder.isRecordVideoStarting;
  isShowRecordVideoStarting = this.#recorder.isRecordVideoStarting;
  getRecordScreenTime = this.#recorder.getRecordScreenTime;
  isOverMinRecordTime = this.#recorder.isOverMinRecordTime;
  isOverMaxRecordTime = this.#recorder.isOverMaxRecordTime;
  removeOnStopStartMarkMark = (): void => this.#recorder.removeOnStopStartMarkMark();
  getVideoPath = (): string | null => this.#recorder.getVideoPath();
  shareVideo = (success?: () => void, fail?: (error: unknown) => void): void =>
    this.#recorder.shareVideo(success, fail);
  clearVideo = (): void => this.#recorder.clearVideo();
  cancelShareRecordVideo = (): void => this.#recorder.cancelShareRecordVideo();
}

/** What a share button does. False while the host still prepares the clip. */
export const shareRecording = (asker: string): boolean => {
  const { RecordScreenLemb: recorder } = qel;
  if (!recorder.getVideoPath()) {
    Log.error(`${asker}  qel.RecordScreenLemb.getVideoPath() == null`);
    TipsUtils.showTips('录屏准备中...');
    return false;
  }
  recorder.shareVideo(() => qel.EventLemb.emit(WEvent.ShareVideoSuccess));
  // Comes after the share call, which needs the path; a second press then finds no clip.
  recorder.clearVideo();
  return true;
};
