import { Component, type Node, settings } from '#engine';

/** Lies over the picture, and is moved and enlarged with it. */
export class Overlay extends Component {
  static settings = settings({ over: 'node' });
  over!: Node;

  lateUpdate(): void {
    const { position, scale } = this.over;
    Object.assign(this.node, { position, scale });
  }
}
