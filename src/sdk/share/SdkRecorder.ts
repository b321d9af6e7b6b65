/*
 * Sets the handlers on the host's recorder, starts it, and once it stops has a clip cut from the
 * recording; `success` is called only after that cut. `SdkShareManager` reads `videoPath` from
 * here when it shares or reports a video.
 */
import type { HostRecorder } from '../client/host.ts';
import { SdkPart } from '../client/SdkPart.ts';
import type { Answers } from '../ZindoSDK.ts';

type Told = { c: number; m: string };
type Recording = Answers<Told> & { duration?: number; timeRange?: number[]; onStart?: (told: Told) => void };

/** Records the screen with the host's recorder, and keeps the last clip for a share. */
export class SdkRecorder extends SdkPart {
  videoPath = '';
  #recorder?: HostRecorder;

  startGameRecorder = (recording: Recording = {}): void => {
    try {
      this.#start(recording);
    } catch (error) {
      // Errors thrown while setting up or starting end here; later ones come through `onError` or
      // the `fail` of the cut.
      recording.fail?.(error);
    }
  };
  #start({ duration = 10, timeRange = [16, 0], onStart, success, fail }: Recording): void {
    const recorder = (this.#recorder = this.core.host.getGameRecorderManager());
    recorder.onStart(() => onStart?.({ c: 0, m: '开始录屏' }));
    recorder.onError(error => fail?.(error));
    recorder.onStop(({ videoPath }) => {
      // Kept before the cutting begins, so a failed cut still leaves the whole recording to share;
      // `keep` then puts the clip in its place.
      this.videoPath = videoPath;
      const keep = (clip: { videoPath: string }) => {
        this.videoPath = clip.videoPath;
        success?.({ c: 0, m: '视频剪辑成功' });
      };
      recorder.clipVideo({ path: videoPath, timeRange, success: keep, fail });
    });
    recorder.start({ duration });
  }
  stopGameRecorder = (): void => this.#recorder?.stop();
  pause = (): void => this.#recorder?.pause();
  resume = (): void => this.#recorder?.resume();
  /** Marks a highlight: so many seconds before and after this moment. */
  recordClip = ({ timeRange = [3, 3] }: { timeRange?: number[] } = {}): void =>
    this.#recorder?.recordClip({ timeRange });
}
