import { Component, settings } from '../component.ts';
import { Sprite } from '../display/sprite.ts';
import type { Node } from '../node.ts';

/** Shows a share of its bar: by what a filled picture shows, otherwise by the bar's length. */
export class ProgressBar extends Component {
  static settings = settings('vertical', 'length', 'progress', { bar: 'node' });

  vertical = false;
  /** The bar's whole length; without one that which it has at first. */
  length = 0;
  #bar: Node | null = null;
  #progress = 1;

  get bar(): Node | null {
    return this.#bar;
  }
  set bar(bar: Node | null) {
    this.#bar = bar;
    if (bar) this.length ||= this.vertical ? bar.height : bar.width;
    this.#show();
  }

  get progress(): number {
    return this.#progress;
  }
  set progress(progress: number) {
    this.#progress = Math.min(1, Math.max(0, progress));
    this.#show();
  }

  #show(): void {
    const bar = this.#bar;
    if (!bar) return;
    const sprite = bar.getComponent(Sprite);
    if (sprite?.mode === 'bar' || sprite?.mode === 'radial') sprite.fillRange = this.#progress;
    else if (this.vertical) bar.height = this.length * this.#progress;
    else bar.width = this.length * this.#progress;
  }
}
