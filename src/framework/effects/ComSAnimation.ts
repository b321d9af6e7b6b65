import { FrameAnimation } from '#engine';
import { QComponent } from '../ui/QComponent.ts';

/** Plays a node's pictures and tells when they are over. */
export class ComSAnimation extends QComponent {
  playDefaultWithFinishCallback(cb: () => void): void {
    const animation = this._node.getComponent(FrameAnimation)!;
    animation.onFinished = cb;
    animation.play();
  }
}
