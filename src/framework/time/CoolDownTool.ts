import { TimeUtils } from './TimeUtils.ts';

/** A cool-down that begins when it is told to. */
export class CoolDownTool {
  #seconds = 0;
  #end = 0;

  initialize(seconds: number): void {
    this.#seconds = seconds;
  }
  beginCoolDown(): void {
    this.#end = TimeUtils.getTotalTimeSec() + this.#seconds;
  }
  isCoolDown(): boolean {
    return this.#end > 0 && TimeUtils.getTotalTimeSec() <= this.#end;
  }
}
