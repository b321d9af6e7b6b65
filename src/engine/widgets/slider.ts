import { Component, settings } from '../component.ts';
import type { Node } from '../node.ts';
import type { TouchEvent } from '../touch.ts';

/** A handle on its way along the node; the node emits "slide" while the player moves it. */
export class Slider extends Component {
  static settings = settings('vertical', 'progress', { handle: 'node' });

  vertical = false;
  #handle: Node | null = null;
  #progress = 0;

  get handle(): Node | null {
    return this.#handle;
  }
  set handle(handle: Node | null) {
    this.#handle = handle;
    this.#place();
  }

  /** 0 to 1, from the left or the bottom. */
  get progress(): number {
    return this.#progress;
  }
  set progress(progress: number) {
    this.#progress = Math.min(1, Math.max(0, progress));
    this.#place();
  }

  onEnable(): void {
    this.#place();
    this.node.on('size-changed', this.#place, this);
    // at either end half of the handle lies outside the node
    for (const part of [this.node, this.#handle])
      for (const name of ['touch-start', 'touch-move']) part?.on(name, this.#slide, this);
  }
  onDisable(): void {
    this.node.offReceiver(this);
    this.#handle?.offReceiver(this);
  }

  #place(): void {
    const { x, y, width, height } = this.node.ownBox;
    if (!this.#handle) return;
    if (this.vertical) this.#handle.y = y + height * this.#progress;
    else this.#handle.x = x + width * this.#progress;
  }

  #slide(event: TouchEvent): void {
    // a list around it doesn't scroll meanwhile; what the handle has taken comes by the node too
    if (!event.takeOver()) return;
    const { x, y, width, height } = this.node.ownBox;
    const point = this.node.toLocal(event.touch.current);
    this.progress = this.vertical ? (point.y - y) / height : (point.x - x) / width;
    this.node.emit('slide', this);
  }
}
