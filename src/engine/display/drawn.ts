import { Component } from '../component.ts';
import { life } from '../life.ts';
import { report } from '../log.ts';
import type { Painter } from '../node.ts';
import { screen } from '../screen.ts';
import type { Piece } from './view.ts';

/** What draws a node's own picture: changes are gathered and laid out once a frame, or when the node's size is read. */
export abstract class Drawn extends Component implements Painter {
  isStale = false;
  #isWaiting = false;
  #isSizing = false;

  /** Gives the node the size that the picture asks for. */
  protected abstract measure(): void;
  protected abstract draw(): readonly Piece[];

  onMade(): void {
    if (this.node.painter)
      report.error(`Node "${this.node.name}" already shows something: ${this.constructor.name} needs its own`);
    this.node.painter = this;
    this.changed();
  }
  // not onDestroy, which only comes to what was awake once
  end(): void {
    super.end();
    if (this.node.painter !== this || !this.node.isValid) return;
    this.node.painter = null;
    this.node.view.show([]);
  }

  changed(): void {
    this.isStale = true;
    if (this.#isWaiting) return;
    this.#isWaiting = true;
    life.stale.push(this);
  }

  nodeChanged(what: 'size' | 'anchor' | 'color'): void {
    if (this.#isSizing) return;
    if (what === 'size') this.sizeGiven();
    this.changed();
  }
  /** Someone else has set the node's size. */
  protected sizeGiven(): void {}

  fitNode(): void {
    this.isStale = false;
    if (!this.isValid) return;
    this.#isSizing = true;
    this.measure();
    this.#isSizing = false;
  }
  settle(): void {
    this.#isWaiting = false;
    if (this.isStale) this.fitNode();
    if (this.isValid && screen.isDrawn) this.node.view.show(this.enabled ? this.draw() : []);
  }
}
