import { qel } from '#framework';
import { PlatformUtils } from '../PlatformUtils.ts';
import { RecordScreenBase } from './RecordScreenBase.ts';

const clipSeconds = 60;

/** Where there is no recorder: a clip is always there, and every share succeeds. */
export class RecordScreenDebug extends RecordScreenBase {
  isSupport = (): boolean => PlatformUtils.isDebug();
  startRecordVideo(): boolean {
    if (super.startRecordVideo(clipSeconds)) this.testAutoStop(clipSeconds);
    return true;
  }
  testAutoStop(seconds: number): void {
    this.registerTimer(() => this.stopped(), this, seconds, 1);
  }
  protected offerClip(): void {
    if (qel.LevelGameMgr.isInnerLevel()) super.offerClip();
  }
  getVideoPath(): string {
    return 'window:录屏测试路径';
  }
}
