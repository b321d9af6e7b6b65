/*
 * Puts a label in the canvas's lower left corner that counts updates and shows their rate about
 * once a second.
 */
import { Component, Label, Node, Widget } from '#engine';
import { canvasOf } from '../ui/canvas.ts';

/** Frames a second, in its node's label. */
class FrameRate extends Component {
  #frames = 0;

  start(): void {
    this.schedule(seconds => {
      // Divides by the time passed, so 63 frames in 1.05 seconds still read 60.
      this.getComponent(Label)!.text = `${Math.round(this.#frames / seconds)} fps`;
      this.#frames = 0;
    }, 1);
  }
  update(): void {
    this.#frames++;
  }
}

/** For testers, until the scene changes. */
export const showFrameRate = (): void => {
  const canvas = canvasOf();
  // The node's name guards against a second counter.
  if (!canvas || canvas.child('stats')) return;
  const stats = new Node('stats');
  stats.setSize(160, 40);
  stats.zIndex = Number.MAX_SAFE_INTEGER;
  stats.addComponent(Label, { outline: 0x16223a });
  stats.addComponent(Widget, { left: 0, bottom: 0 });
  stats.addComponent(FrameRate);
  canvas.addChild(stats);
};
