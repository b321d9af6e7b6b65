import { animate, Component, settings, stopAnimations, to } from '#engine';

/** Fades in and springs to its size whenever it appears. */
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
    const turn = stagger && node.parent!.children.indexOf(node);
    animate(node, delay + stagger * turn, to(0.3, this.rest, 'backOut')).tag = PopIn;
    node.scale = from * this.rest.scale;
    if (!this.isSolid) node.opacity = 0;
  }
  onDisable(): void {
    stopAnimations(this.node, PopIn);
    Object.assign(this.node, this.rest);
  }
}
