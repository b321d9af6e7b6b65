import { guarded } from '#engine';
import { Log, qel, TimeUtils } from '#framework';
import { ask, type HostRecorder } from '#sdk';
import type { Edition } from '../../edition.ts';
import { longestClip, RecordScreenBase } from '../../recording/RecordScreenBase.ts';
import { runtime } from '../../runtime.ts';

/** Records with the host's recorder, and shares through the host. */
class RecordScreenTT extends RecordScreenBase {
  protected _lockVideoReadyTime = TimeUtils.getTotalTimeSec();
  #recorder: HostRecorder;
  #isGone = false;
  /** The clip that the host still prepares; nobody waits for it once it is given up, or the next one has begun. */
  #coming: 'none' | 'wanted' | 'outdated' = 'none';

  constructor(recorder: HostRecorder) {
    super();
    this.#recorder = recorder;
  }
  destroy(): void {
    super.destroy();
    this.#isGone = true;
  }

  isSupport = (): boolean => true;
  startRecordVideo(seconds: number): boolean {
    if (!super.startRecordVideo(seconds)) return false;
    if (this.#coming === 'wanted') this.#coming = 'outdated';
    try {
      this.#recorder.start({ duration: seconds || longestClip });
      return true;
    } catch (error) {
      Log.error('RecordScreenTT start', error);
      super.cancelShareRecordVideo();
      return false;
    }
  }
  stopRecordVideo(): boolean {
    if (!super.stopRecordVideo()) return false;
    this.#coming = 'wanted';
    guarded('RecordScreenTT stop', () => this.#recorder.stop());
    return true;
  }
  cancelShareRecordVideo(): void {
    super.cancelShareRecordVideo();
    if (this.#coming === 'wanted') this.#coming = 'outdated';
  }
  receive(videoPath?: string): void {
    if (this.#isGone) return;
    const isOutdated = this.#coming === 'outdated';
    this.#coming = 'none';
    // its echo is dropped with it
    if (isOutdated) this._lockVideoReadyTime = TimeUtils.getTotalTimeSec();
    else this.stopped(videoPath);
  }

  shareVideo(success?: () => void, fail?: (error: unknown) => void): void {
    const extra = { videoPath: this.getVideoPath(), videoTopics: qel.Platform.getTopic() };
    ask(runtime('tt'), 'shareAppMessage', { channel: 'video', extra }).then(
      () => {
        Log.log('ShareTT 分享成功 ');
        success?.();
      },
      error => {
        Log.log('ShareTT 分享失败 ', JSON.stringify(error));
        fail?.(error);
      },
    );
  }
}

/** Not every app of this host has a recorder. The host keeps what listens to it over a data reset: that is asked for once. */
export const recorderOfTT = (): Edition['recorder'] => {
  let current: RecordScreenTT | undefined;
  try {
    const recorder = runtime('tt')!.getGameRecorderManager();
    recorder.onStop(result => current?.receive(result?.videoPath));
    return () => (current = new RecordScreenTT(recorder));
  } catch (error) {
    Log.warn('RecordScreenTT', error);
    return () => new RecordScreenBase();
  }
};
