import { animate, forever, type Step, stopAnimations } from '#engine';
import { BaseComponent } from '../ui/BaseComponent.ts';

/** Moves its node by itself, for ever. */
export abstract class AutoMotion extends BaseComponent {
  /** One round, from how the node is now. */
  protected abstract round(): Step[];

  onStart(): void {
    this.resume();
  }
  resume(): void {
    this.stop();
    animate(this.node, forever(...this.round()));
  }
  stop(): void {
    stopAnimations(this.node);
  }
}

/** The same, but only while its node is seen. */
export abstract class AutoMotionWhenSeen extends AutoMotion {
  onStart(): void {}
  onEnable(): void {
    this.playAnim();
  }
  onDisable(): void {
    this.stopAnim();
  }
  playAnim(): void {
    this.resume();
  }
  stopAnim(): void {
    this.stop();
  }
}
