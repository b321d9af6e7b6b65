/*
 * Counts down on a label once a second and tells two hooks, empty here, about each change and the
 * end. Starting shows the label and schedules the tick; the last tick unschedules itself and hides
 * the label. An active label also marks a running count, so a second start does nothing.
 */
import type { Node } from '#engine';
import { LabelUtils } from '#framework';
import type { Class } from '../../mixins/mixin.ts';
import type { LevelJeftBase } from '../LevelJeftBase.ts';

/** A few seconds on the label "countdown_times"; a second after 0 they are over. */
export const ShortCountdown = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    /** Where it starts; 0 switches it off. */
    isON_countdown_times = 5;
    cur_countdown_times = 0;
    countdown_times: Node | null = null;

    countdown_times_label_changeFn(_now: number, _before: number): void {}
    countdown_times_label_endFn(): void {}

    start_on_countdown_times(): void {
      if (this.gameReplay || this.gameOver || !this.isON_countdown_times) return;
      const label = (this.countdown_times = this.find_node('countdown_times', this.level_mainLayer));
      if (!label || label.active) return;
      label.active = true;
      // With 5 the change hook hears (5, 5) at once, then (4, 5) a second later, and (0, 1) last.
      this.#show(this.isON_countdown_times, this.isON_countdown_times);
      this.schedule(this.countdown_timesFn, 1);
    }
    countdown_timesFn(): void {
      // The tick stays scheduled, but the number stands still.
      if (this.gameReplay || this.gameOver) return;
      if (this.cur_countdown_times) return this.#show(this.cur_countdown_times - 1, this.cur_countdown_times);
      // Runs while 0 is still shown. A hook can't restart the count from here, as the stop that
      // follows would end it.
      this.countdown_times_label_endFn();
      this.stop_countdown_times();
    }
    #show(now: number, before: number): void {
      this.cur_countdown_times = now;
      LabelUtils.setString(this.countdown_times!, now);
      this.countdown_times_label_changeFn(now, before);
    }

    stop_countdown_times(): void {
      this.unschedule(this.countdown_timesFn);
      this.hide_countdown_times_label();
    }
    reset_on_countdown_times(): void {
      // Stopping hides the label, without which the start would return early.
      this.stop_countdown_times();
      this.start_on_countdown_times();
    }
    hide_countdown_times_label(): void {
      if (this.countdown_times) this.countdown_times.active = false;
    }
  };
