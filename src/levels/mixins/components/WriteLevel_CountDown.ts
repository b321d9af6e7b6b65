/*
 * Drives a label from a schedule of one second. startCount registers the tick, and each tick takes
 * a second off, redraws the label and reports to countDownCallback. Setting, adding, subtracting
 * and resetting all go through init, which stores the time as the new maximum too and redraws at
 * once.
 */
import { Component } from '#engine';
import { LabelUtils, Log, TimeUtils } from '#framework';

export type Tick = (finished: boolean, secondsLeft: number) => void;

/** Counts whole seconds down on its node's label. A second after 0 it stands at −1 and stops. */
export class WriteLevel_CountDown extends Component {
  /** At each start and each second. */
  countDownCallback: Tick = () => {};
  /** Its owner's: asked before each second. */
  isOver = (): boolean => false;
  #time = 0;
  #max = 0;
  #isCounting = false;
  #needFormat = false;
  #prefix = '';
  #suffix = '';

  init(seconds: number): void {
    this.#time = this.#max = seconds;
    this.#write();
  }
  addTime(seconds: number): void {
    // The maximum moves along: with 40 of 60 seconds left, adding 10 makes both 50, and a later
    // reset returns to 50.
    this.init(this.#time + seconds);
    if (!this.#isCounting) this.startCount();
  }
  subTime(seconds: number): void {
    this.init(Math.max(0, this.#time - seconds));
  }
  reset(): void {
    this.init(this.#max);
  }
  getCurTime(): number {
    return this.#time;
  }
  getMaxTime(): number {
    return this.#max;
  }

  /** Minutes and seconds. */
  setNeedFormat(needFormat: boolean): void {
    // Like the prefix and the suffix, this shows only from the next time the label is written.
    this.#needFormat = needFormat;
  }
  setPrefixStr(text: string): void {
    this.#prefix = text;
  }
  setSuffixStr(text: string): void {
    this.#suffix = text;
  }
  show(): void {
    this.node.active = true;
  }
  hide(): void {
    this.node.active = false;
  }

  startCount(): void {
    this.init(this.#time);
    if (this.#time <= 0) return Log.pLog('0秒不需要倒计时');
    Log.pLog('WriteLevel_CountDown >> 计时启动：', '总次数：', this.#max, '当前值：', this.#time);
    this.show();
    // Takes off a tick that is still scheduled, so a restart does not leave two of them counting.
    this.stopCount();
    this.#isCounting = true;
    this.schedule(this.#tick, 1);
    this.countDownCallback(false, this.#time);
  }
  stopCount(): void {
    this.#isCounting = false;
    this.unschedule(this.#tick);
  }

  #tick(): void {
    // isOver is asked first, so no second is lost when it ends the count. From 2 the callback
    // hears 2 at the start, then 1, then 0 as finished; the tick after that stops without calling
    // it.
    if (this.isOver() || --this.#time < 0) return this.stopCount();
    this.#write();
    this.countDownCallback(this.#time === 0, this.#time);
  }
  #write(): void {
    const seconds = Math.max(0, this.#time);
    const time = this.#needFormat ? TimeUtils.formatTimeMS(seconds) : seconds;
    LabelUtils.setString(this.node, `${this.#prefix}${time}${this.#suffix}`);
  }
}
