import { TimeUtils } from './TimeUtils.ts';

/** A cool-down by the device's clock. */
export class CoolDownTool {
  #seconds = 0;
  #end = 0;

  initialize(seconds: number): void {
    this.#seconds = seconds;
  }
  beginCoolDown(): void {
    this.#end = TimeUtils.getTimeSec() + this.#seconds;
  }
  isCoolDown(): boolean {
    return this.#end > 0 && TimeUtils.getTimeSec() <= this.#end;
  }
}
