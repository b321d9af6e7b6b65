import { animate, Component, Label, type Node, screen, settings, stopAnimations, to } from '#engine';
import { MathUtils } from '#framework';

const within = MathUtils.fixNumberInRange;
const padding = { x: 26, y: 18 };
/** From the tail's tip to the ground's lower edge. */
const tail = 22;
/** The tail keeps this far from the ground's corners, and the ground from the edges of the screen and what lies there. */
const margin = { tail: 46, side: 12, top: 240, bottom: 160 };

/**
 * A bubble that pops up from its tail's tip, as large as its text. An enlarged picture doesn't enlarge it, and when the
 * speaker is off the screen it stays at the edge.
 */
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
    const [saying] = this.node.children;
    const [ground, , text] = saying.children;
    const label = text.getComponent(Label)!;
    if (label.text !== this.#text) {
      this.#text = label.text;
      this.#fit(label, ground);
      stopAnimations(this.node, this);
      this.node.scale = 0.6;
      animate(this.node, to(0.22, { scale: 1 }, 'backOut')).tag = this;
    }
    const [{ x, y }, half] = [this.node.worldPosition, ground.width / 2];
    const zoom = this.node.parent!.worldMatrix.a;
    const side = margin.side + margin.tail;
    const highest = screen.height - margin.top - tail - ground.height;
    // a scene that isn't enlarged has its bubbles in good places
    const tip = { x: within(x, [side, screen.width - side]), y: zoom > 1 ? within(y, [margin.bottom, highest]) : y };
    saying.scale = 1 / zoom;
    saying.position = this.node.toLocal(tip);
    ground.x = text.x = within(this.lean * (half - margin.tail), [
      margin.side + half - tip.x,
      screen.width - margin.side - half - tip.x,
    ]);
  }

  #fit(label: Label, ground: Node): void {
    const { node: text } = label;
    Object.assign(label, { overflow: 'none', follows: 'both' });
    // lines of about one length read better than a full one and a stub
    const lines = Math.ceil(text.width / (this.widest - 2 * padding.x));
    if (lines > 1) {
      text.width = text.width / lines + label.size;
      label.overflow = 'grow';
    }
    ground.setSize(Math.max(2 * margin.tail, text.width + 2 * padding.x), text.height + 2 * padding.y);
    ground.y = tail + ground.height / 2;
    text.y = ground.y + 1;
  }
}
