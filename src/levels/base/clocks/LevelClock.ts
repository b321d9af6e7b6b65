/*
 * Puts the rules of a level's clock around a countdown on a label. The constructor gives the
 * countdown two functions: one to ask whether the owner is finished, one to pass each report on to
 * the subclass's `tick`. First touch and resuming both go through `startCount`, which refuses when
 * the clock is forbidden or its owner finished.
 */
import type { Node } from '#engine';
import { ComUtils } from '#framework';
import { WriteLevel_CountDown } from '../../mixins/components/WriteLevel_CountDown.ts';
import type { Subscriber } from '../../mixins/Subscriptions.ts';

/** A level or a board. */
export interface ClockOwner extends Subscriber {
  isGameFinish?(): boolean;
}

/** What the clocks of levels share. Once its owner is finished, nothing makes a clock run again. */
export abstract class LevelClock {
  readonly level: ClockOwner;
  protected readonly count: WriteLevel_CountDown;
  protected isForbidden = false;
  /**
   * Tells a stopped clock from one that never ran; it isn't reset by a stop.
   */
  #wasStarted = false;
  isFirstTouch = false;
  protected initTime = 0;

  constructor(level: ClockOwner, timeLabelNode: Node) {
    this.level = level;
    this.count = ComUtils.touch(timeLabelNode, WriteLevel_CountDown);
    this.count.isOver = () => this.isOver;
    this.count.countDownCallback = (finished, seconds) => this.tick(finished, seconds);
  }

  protected abstract tick(finished: boolean, secondsLeft: number): void;

  protected get isOver(): boolean {
    // An owner without this method counts as not finished.
    return !!this.level.isGameFinish?.();
  }

  fristTouch(): void {
    // A touch while forbidden doesn't use up the first touch, so a later one can still start the
    // clock.
    if (this.isFirstTouch || this.isForbidden) return;
    this.isFirstTouch = true;
    this.startCount();
  }
  startCount(): void {
    if (this.isForbidden || this.isOver) return;
    // Set only past the checks, so a refused start doesn't make a later resume possible.
    this.#wasStarted = true;
    this.count.startCount();
  }
  stopCount(): void {
    if (!this.isForbidden) this.count.stopCount();
  }
  /** One that never ran stays as it is. */
  resumeCountDown(): void {
    if (this.#wasStarted) this.startCount();
  }
  /** It also starts the clock. */
  addTime(seconds: number): void {
    if (this.isOver) return;
    // Added time can be what first sets the clock going, and `resumeCountDown` has to work after
    // that too.
    this.#wasStarted = true;
    this.count.addTime(seconds);
  }
  setInitTime(seconds: number): void {
    this.initTime = seconds;
    this.count.init(seconds);
  }
  getCurTime(): number {
    return this.count.getCurTime();
  }

  setNeedFormat(needFormat: boolean): void {
    this.count.setNeedFormat(needFormat);
  }
  setPrefixStr(text: string): void {
    this.count.setPrefixStr(text);
  }
  setSuffixStr(text: string): void {
    this.count.setSuffixStr(text);
  }
  getCountDownCom(): WriteLevel_CountDown {
    return this.count;
  }
}
