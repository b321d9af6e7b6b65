import { Log, qel, Time2DUtils } from '#framework';
import { runtime } from '../runtime.ts';
import { longestClip, RecordScreenBase } from './RecordScreenBase.ts';

/** Records with the host's recorder, and shares through the host. */
export class RecordScreenTT extends RecordScreenBase {
  protected _lockVideoReadyTime = Time2DUtils.getTimeSec();
  #recorder = runtime('tt')!.getGameRecorderManager();
  #isGone = false;
  /** The clip that the host still prepares; it is outdated once the next recording has begun. */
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
  #receive(videoPath: string): void {
    const isOutdated = this.#coming === 'outdated';
    this.#coming = 'none';
    // its echo is dropped with it
    if (isOutdated) this._lockVideoReadyTime = Time2DUtils.getTimeSec();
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
