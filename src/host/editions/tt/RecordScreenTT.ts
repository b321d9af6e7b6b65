import { Log, qel, TimeUtils } from '#framework';
import { longestClip, RecordScreenBase } from '../../recording/RecordScreenBase.ts';
import { runtime } from '../../runtime.ts';

/** Records with the host's recorder, and shares through the host. */
export class RecordScreenTT extends RecordScreenBase {
  protected _lockVideoReadyTime = TimeUtils.getTotalTimeSec();
  #recorder = runtime('tt')!.getGameRecorderManager();
  #isGone = false;
  /** The clip that the host still prepares; nobody waits for it once it is given up, or the next one has begun. */
  #coming: 'none' | 'wanted' | 'outdated' = 'none';

  onMade(): void {
    super.onMade();
    // the host keeps its listeners over a data reset
    this.#recorder.onStop(({ videoPath }) => this.#isGone || this.#receive(videoPath));
  }
  destroy(): void {
    super.destroy();
    this.#isGone = true;
  }

  isSupport = (): boolean => true;
  startRecordVideo(seconds: number): boolean {
    if (!super.startRecordVideo(seconds)) return false;
    if (this.#coming === 'wanted') this.#coming = 'outdated';
    this.#recorder.start({ duration: seconds || longestClip });
    return true;
  }
  stopRecordVideo(): boolean {
    if (!super.stopRecordVideo()) return false;
    this.#coming = 'wanted';
    this.#recorder.stop();
    return true;
  }
  cancelShareRecordVideo(): void {
    super.cancelShareRecordVideo();
    if (this.#coming === 'wanted') this.#coming = 'outdated';
  }
  #receive(videoPath: string): void {
    const isOutdated = this.#coming === 'outdated';
    this.#coming = 'none';
    // its echo is dropped with it
    if (isOutdated) this._lockVideoReadyTime = TimeUtils.getTotalTimeSec();
    else this.stopped(videoPath);
  }

  shareVideo(success?: () => void, fail?: (error: unknown) => void): void {
    runtime('tt')!.shareAppMessage({
      channel: 'video',
      extra: { videoPath: this.getVideoPath(), videoTopics: qel.Platform.getTopic() },
      success: () => {
        Log.log('ShareTT 分享成功 ');
        success?.();
      },
      fail: error => {
        Log.log('ShareTT 分享失败 ', JSON.stringify(error));
        fail?.(error);
      },
    });
  }
}
