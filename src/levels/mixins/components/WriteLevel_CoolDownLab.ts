/*
 * Counts down once a second by a repeating animation on its node and hands each value to the
 * owner's render and tick callbacks. The owner sets these before the count starts, and the node
 * needs a Label or nothing is rendered.
 */
import { animate, Component, forever, Label, stopAnimations } from '#engine';
import { Log } from '#framework';

type Tick = (component: WriteLevel_CoolDownLab, secondsLeft: number, max: number, finished: boolean) => void;

/** A count whose owner writes the label. */
export class WriteLevel_CoolDownLab extends Component {
  #time = 0;
  #max = 0;
  #tick?: Tick;
  #render?: (secondsLeft: number) => void;

  initialize(seconds: number, tick?: Tick): void {
    this.#time = this.#max = seconds;
    this.#tick = tick;
  }
  setRenderLabelCallback(render: (secondsLeft: number) => void): void {
    this.#render = render;
  }
  start(): void {
    this.setTime(this.#time);
  }
  /**
   * Only draws the given value; the running count is left as it is.
   */
  setTime(seconds: number): void {
    if (this.getComponent(Label)) this.#render?.(seconds);
    else Log.error('WriteLevel_CoolDownLab com == null');
  }

  startCoolDown(): void {
    const count = () => {
      this.setTime(--this.#time);
      // Stops before the tick is told, so from 3 the owner hears 2, 1 and 0, the last one as
      // finished, and may start a new count from inside that call.
      if (this.#time <= 0) this.stopCoolDown();
      this.#tick?.(this, this.#time, this.#max, this.#time <= 0);
    };
    animate(this.node, forever(1, count));
  }
  stopCoolDown(): void {
    stopAnimations(this.node);
  }
}
