/*
 * Spins its node without end, on load or on call, until it is told to stop.
 */
import { type Animation, animate, by, Component, forever, settings } from '#engine';

/** A full turn every two seconds. */
export class WriteLevel_Rotate360degrees extends Component {
  static settings = settings('loadPlay', 'isCounterclockwise');
  loadPlay = false;
  isCounterclockwise = false;
  #spin: Animation | null = null;

  onLoad(): void {
    if (this.loadPlay) this.playAnimation();
  }
  playAnimation(): void {
    // A call while it turns keeps the running spin, which stays the one to stop.
    this.#spin ??= animate(this.node, forever(by(2, { angle: this.isCounterclockwise ? 360 : -360 })));
  }
  stopAnimation(): void {
    this.#spin?.stop();
    this.#spin = null;
  }
}
