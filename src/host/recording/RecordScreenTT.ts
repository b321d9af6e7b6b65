import { Log, qel, Time2DUtils } from '#framework';
import { runtime } from '../runtime.ts';
import { longestClip, RecordScreenBase } from './RecordScreenBase.ts';

/** Records with the host's recorder, and shares through the host. */
export class RecordScreenTT extends RecordScreenBase {
  protected _lockVideoReadyTime = Time2DUtils.getTimeSec();
  #recorder = runtime('tt')!.getGameRecorderManager();
  #isGone = false;

  onMade(): void {
    super.onMade();
    // the host keeps its listeners over a data reset
    this.#recorder.onStop(({ videoPath }) => this.#isGone || this.stopped(videoPath));
  }
  destroy(): void {
    super.destroy();
    this.#isGone = true;
  }

  startRecordVideo(seconds: number): boolean {
    const isBegun = super.startRecordVideo(seconds);
    if (isBegun) this.#recorder.start({ duration: seconds || longestClip });
    return isBegun;
  }
  stopRecordVideo(): boolean {
    const wasRunning = super.stopRecordVideo();
    if (wasRunning) this.#recorder.stop();
    return wasRunning;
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
