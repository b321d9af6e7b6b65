import { animate, Component, isLastPictureKept, settings, stopAnimations, to } from '#engine';

/** Fades in and springs to its size whenever it appears; what comes with a new place or scene is there with it. */
export class PopIn extends Component {
  static settings = settings('delay', 'stagger', 'from', 'isSolid', 'rest');

  delay = 0;
  /** How much later than its neighbour each in a row comes. */
  stagger = 0;
  /** Its first size, as a part of its own. */
  from = 0;
  /** It doesn't fade: for what takes another picture's place. */
  isSolid = false;
  /** How it looks afterwards: as in the prefab; a copy that is made on the way there knows it too. */
  rest: { scale: number; opacity: number } | null = null;

  onEnable(): void {
    const { node, delay, stagger, from } = this;
    const { scale, opacity } = node;
    this.rest ??= { scale, opacity };
    if (isLastPictureKept()) return;
    const turn = stagger && node.parent!.children.indexOf(node);
    const end = () => (node.fadesWhole = false);
    animate(node, delay + stagger * turn, to(0.3, this.rest, 'backOut'), end).tag = PopIn;
    node.scale = from * this.rest.scale;
    if (this.isSolid) return;
    node.opacity = 0;
    node.fadesWhole = true;
  }
  onDisable(): void {
    stopAnimations(this.node, PopIn);
    Object.assign(this.node, this.rest, { fadesWhole: false });
  }
}
