import { DataLemb, Log, qel, TimeUtils, TipsUtils, ViewInfo, WEvent } from '#framework';

export const RecordScreenConst = {
  ReocordVideoStatusEnum: { Idle: 1, Start: 2, Stop: 3, Stopping: 4, ForceStop: 5, Error: 6 },
} as const;
const { Idle, Start } = RecordScreenConst.ReocordVideoStatusEnum;

/** All in seconds. */
export const longestClip = 300;
const shortestClip = 5;
/** A host may tell twice of one clip. */
const echoTime = 5;

/** One recording at a time: how long it has run, and what becomes of its clip. Alone it stands for a host without a recorder. */
export class RecordScreenBase extends DataLemb {
  protected _lockVideoReadyTime = Number.NEGATIVE_INFINITY;
  #status: number = Idle;
  #remainMinRecordTime = shortestClip;
  #beginRecordTimeSec = 0;
  #maxTime = longestClip;
  #maxTimeCur = 0;
  #videoPath: string | null = null;
  /** The length of the recording that is to follow this one. */
  #restart: number | null = null;

  onMade(): void {
    this.registerTimer(this.onTick, this, 0.5);
  }
  onTick(dt: number): void {
    if (!this.isRecordVideoStarting()) return;
    this.#remainMinRecordTime -= dt;
    this.#maxTimeCur += dt;
  }

  isSupport = (): boolean => false;
  startRecordVideo(seconds: number): boolean {
    if (this.isRecordVideoStarting()) {
      Log.error('视频状态播放中,不能重复播放');
      return false;
    }
    this.#status = Start;
    this.#remainMinRecordTime = shortestClip;
    this.#beginRecordTimeSec = TimeUtils.getTotalTimeSec();
    this.#maxTime = seconds;
    this.#maxTimeCur = 0;
    this.clearVideo();
    return true;
  }
  stopRecordVideo(): boolean {
    const wasRunning = this.isRecordVideoStarting();
    // no fault: results and the data reset stop whatever may run
    if (!wasRunning) Log.warn('视频不是播放中,不能停止');
    this.#status = Idle;
    return wasRunning;
  }

  /** The recorder has stopped, asked or by itself. */
  protected stopped(videoPath?: string): void {
    const now = TimeUtils.getTotalTimeSec();
    if (Math.abs(now - this._lockVideoReadyTime) < echoTime)
      return Log.warn('RecordScreenTT 5秒内,重复回调了视屏准备完成');
    this.#status = Idle;
    if (!this.isOverMinRecordTime()) return TipsUtils.showTips(`录屏时间不能低于 ${shortestClip} 秒，请重新录屏,`);
    const restart = this.getMarkOnStopStartTime();
    if (restart !== null) {
      Log.warn('RecordScreenTT 因为标记,重复开始录屏');
      this.removeOnStopStartMarkMark();
      this.startRecordVideo(restart);
      return;
    }
    this.#videoPath = videoPath || null;
    if (!this.getVideoPath()) return Log.error('RecordScreenTT 录屏失败');
    qel.EventLemb.emit(WEvent.GameRecoreScreenOnVideoReady);
    this._lockVideoReadyTime = now;
    this.offerClip();
  }
  protected offerClip(): void {
    qel.PopupLemb.show(ViewInfo.ShareView);
  }

  markOnStopStart(seconds: number): void {
    Log.warn('RecordScreenBase 标记 重复录屏标记');
    this.#restart = seconds;
  }
  removeOnStopStartMarkMark(): void {
    Log.warn('RecordScreenBase 清除 重复录屏标记');
    this.#restart = null;
  }
  isMarkOnStopStart = (): boolean => this.#restart !== null;
  getMarkOnStopStartTime = (): number | null => this.#restart;

  getStatue = (): number => this.#status;
  isRecordVideoStarting = (): boolean => this.#status === Start;
  getRecordScreenTime = (): number => Math.max(0, TimeUtils.getTotalTimeSec() - this.#beginRecordTimeSec);
  getRemainMinRecordTime = (): number => this.#remainMinRecordTime;
  isOverMinRecordTime = (): boolean => this.#remainMinRecordTime < 0;
  isOverMaxRecordTime = (): boolean => this.#maxTimeCur >= this.#maxTime;

  getVideoPath(): string | null {
    return this.#videoPath;
  }
  shareVideo(success?: () => void, _fail?: (error: unknown) => void): void {
    Log.log('[RecordScreenBase] 分享录屏');
    success?.();
  }
  clearVideo(): void {
    this.#videoPath = null;
  }
  /** The host's recorder is not told. */
  cancelShareRecordVideo(): void {
    this.clearVideo();
    this.#status = Idle;
  }
}
