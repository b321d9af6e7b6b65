import { animate, Component, Label, screen, settings, stopAnimations, to } from '#engine';
import { MathUtils } from '#framework';

const padding = { x: 26, y: 18 };
/** From the tail's tip to the ground's lower edge. */
const tail = 22;
/** The tail keeps this far from the ground's corners, and the ground from the screen's edges. */
const margin = { tail: 46, screen: 12 };

/** A bubble that pops up from its tail's tip, as large as its text and wholly on the screen. */
export class SpeechBubble extends Component {
  static settings = settings('widest', 'lean');
  widest = 440;
  /** Where the ground lies over the tail: from −1, to its left, to 1. */
  lean = 0;
  #text: string | null = null;

  onEnable(): void {
    this.#text = null;
    this.lateUpdate();
  }

  lateUpdate(): void {
    const label = this.node.find('bubbleLabel')!.getComponent(Label)!;
    if (label.text === this.#text) return;
    this.#text = label.text;
    this.#fit(label);
    stopAnimations(this.node, this);
    this.node.scale = 0.6;
    animate(this.node, to(0.22, { scale: 1 }, 'backOut')).tag = this;
  }

  #fit(label: Label): void {
    const { node: text } = label;
    Object.assign(label, { overflow: 'none', follows: 'both' });
    // lines of about one length read better than a full one and a stub
    const lines = Math.ceil(text.width / (this.widest - 2 * padding.x));
    if (lines > 1) {
      text.width = text.width / lines + label.size;
      label.overflow = 'grow';
    }
    const ground = this.node.find('bubbleGround')!;
    ground.setSize(Math.max(2 * margin.tail, text.width + 2 * padding.x), text.height + 2 * padding.y);
    const [half, tip] = [ground.width / 2, this.node.worldPosition.x];
    const reach = half - margin.tail;
    const onScreen = [margin.screen + half - tip, screen.width - margin.screen - half - tip];
    const x = MathUtils.fixNumberInRange(MathUtils.fixNumberInRange(this.lean * reach, onScreen), [-reach, reach]);
    ground.position = { x, y: tail + ground.height / 2 };
    text.position = { x, y: ground.y + 1 };
  }
}
