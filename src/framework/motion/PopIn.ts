import { animate, Component, settings, stopAnimations, to } from '#engine';

/** Springs up to its size whenever it appears. */
export class PopIn extends Component {
  static settings = settings('delay');

  delay = 0;
  #size: number | null = null;

  onEnable(): void {
    this.#size ??= this.node.scale;
    animate(this.node, this.delay, to(0.3, { scale: this.#size }, 'backOut')).tag = PopIn;
    this.node.scale = 0;
  }
  onDisable(): void {
    stopAnimations(this.node, PopIn);
    this.node.scale = this.#size!;
  }
}
