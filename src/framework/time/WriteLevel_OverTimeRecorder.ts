import { TimeUtils } from './TimeUtils.ts';

/** Tells whether more than a set time has passed between two marks. */
export class WriteLevel_OverTimeRecorder {
  readonly #seconds: number;
  #last: number | null = null;
  constructor(seconds: number) {
    this.#seconds = seconds;
  }

  /** False for the first mark. */
  mark(): boolean {
    const last = this.#last;
    this.#last = TimeUtils.getTotalTimeSec();
    return last !== null && this.#last - last > this.#seconds;
  }
  clear(): void {
    this.#last = null;
  }
}
