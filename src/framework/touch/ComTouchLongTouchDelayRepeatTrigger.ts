/*
 * Turns a hold on the node into repeated calls of the trigger. The touch listeners only set state;
 * a scheduled tick hands the elapsed time to a break timer while the finger is down and counts the
 * triggers. That count decides at release whether the end callback is told. `initialize` has to
 * come before `onStart`, which reads both times.
 */
import type { TouchEvent } from '#engine';
import { WEvent } from '../core/WEvent.ts';
import { BreakTimeTool } from '../time/BreakTimeTool.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';

type Tell = (event: TouchEvent) => void;

/** A button that repeats while it is held; a short tap is told at its end. */
export class ComTouchLongTouchDelayRepeatTrigger extends BaseComponent {
  #delay = 0;
  #tick = 0;
  #trigger?: () => void;
  #begin?: Tell;
  #end?: Tell;
  #isTouching = false;
  #count = 0;
  #rest = new BreakTimeTool();

  initialize(delaySec: number, tickSec: number, trigger: () => void, begin?: Tell, end?: Tell): void {
    this.#delay = delaySec;
    this.#tick = tickSec;
    this.#trigger = trigger;
    this.#begin = begin;
    this.#end = end;
  }
  getDelayTime(): number {
    return this.#delay;
  }

  onStart(): void {
    this.#rest.initialize(this.#delay);
    const { node } = this;
    node.on('touch-start', this.#start, this);
    node.on('touch-end', this.#release, this);
    node.on('touch-cancel', this.#cancel, this);
    this.schedule(this.onTick, this.#tick);
    // A reward video ends the hold by itself, so the trigger doesn't go on if no release arrives
    // meanwhile.
    this.eventOn(WEvent.ShowRewardVideo, () => {
      this.#isTouching = false;
    });
  }
  onDestroy(): void {
    this.node.offReceiver(this);
  }

  onTick(elapsed: number): void {
    if (!this.#isTouching) return;
    this.#rest.onTick(elapsed);
    this.#rest.check(() => {
      this.#count++;
      this.#trigger?.();
    });
  }

  #start(event: TouchEvent): void {
    this.#isTouching = true;
    this.#rest.resetBreakTime();
    this.#begin?.(event);
  }
  #release(event: TouchEvent): void {
    // Read before `#cancel` zeroes the count; afterwards every release would pass for a tap.
    const isTap = !this.#count;
    this.#cancel();
    if (isTap) this.#end?.(event);
  }
  #cancel(): void {
    this.#isTouching = false;
    this.#count = 0;
  }
}
